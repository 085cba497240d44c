// Draws the soldiers who march above the reels, the logo, the duel with which the player can double a win, and the
// fever: a bonus with further spins, in which each cell that shows a certain symbol keeps it.
#include "records/slots/games/slot_brennark.h"

#include "media/paint/Text.h"
#include "media/parts/Buttons.h"
#include "media/parts/Flames.h"
#include "media/parts/Motion.h"
#include "media/parts/Scenery.h"
#include "media/slots/Logo.h"
#include "media/slots/RunningLight.h"
#include "media/slots/SlotFeatures.h"
#include "media/slots/games/slot_brennark/Symbols.h"
#include "media/slots/words.h"

#include <tuple>

namespace art::features::slot_brennark {

namespace record = slots::brennark;
namespace look = art::slot_brennark;

static void addMarchers(Gallery& gallery) {
    constexpr int steps = 6;
    for (const bool captain : {false, true})
        for (const bool night : {false, true})
            for (const bool run : {false, true})
                gallery.addClip(record::marchers[captain].clips[night][run], steps, [=](cairo_t* c, const Wanted& wanted) {
                    Figure march(c, wanted.size);
                    (captain ? look::captainsGuard : look::spearmen)(march, double(wanted.frame) / steps, run, night);
                    place(c, march.canvas, 1.5);
                });
}

// The title between two torches.
static void addLogo(Gallery& gallery, const SlotLook& look) {
    constexpr int flickers = 6;
    gallery.addClip(record::logo.clip.prefix, flickers, [&look](cairo_t* c, const Wanted& wanted) {
        const auto [width, height] = wanted.size;
        const double phase = double(wanted.frame) / flickers;
        Figure torches(c, wanted.size);
        for (const double x : {16., width - 16}) {
            torches.add(matter::wood, wire({{x, height - 8}, {x, height * .5}}, 8), 0x6c3c18);
            bonfire(torches, {x, height * .52}, 18, 42, swing(phase + x / width));
        }
        torches.canvas.put(c);
        logo(c, look, look.title, {34, height * .3, width - 68, height * .66});
    });
}

// ---- the fever

static void addFires(Gallery& gallery) {
    constexpr int bursts = 12, flickers = 6;
    gallery.addClip(record::logoFire.clip.prefix, bursts, [](cairo_t* c, const Wanted& wanted) {
        const auto [width, height] = wanted.size;
        const double t = (wanted.frame + .5) / bursts, grown = std::sin(pi * t);
        glowSpot(c, {width / 2, height / 2}, height * .5 * grown, {0xff8020, .8});
        Figure fire(c, wanted.size);
        for (int i = 0; i < 9; i++) flame(fire, {width * (i + .5) / 9, height - 2}, height * grown * (i % 2 ? .72 : .95), swing(t * 3 + i * .37));
        fire.canvas.put(c);
    });
    // The fires stand at the stage's edges, so that they don't hide the cells.
    for (const bool right : {false, true})
        gallery.addClip(record::sideFires[right].clip.prefix, flickers, [right](cairo_t* c, const Wanted& wanted) {
            const auto [width, height] = wanted.size;
            const double phase = double(wanted.frame) / flickers;
            const auto x = [&](double from) { return right ? width - from : from; };
            Figure fire(c, wanted.size);
            bonfire(fire, {x(24), height + 6}, 120, 330, .7 * swing(phase));
            bonfire(fire, {x(30), height + 6}, 150, 190, .7 * swing(phase + .4));
            fire.canvas.put(c);
        });
}

static void addCircle(Gallery& gallery) {
    constexpr int strokes = 8;
    gallery.addClip(record::circle.prefix, strokes, [](cairo_t* c, const Wanted& wanted) {
        const auto [width, height] = wanted.size;
        const double drawnTo = fullTurn * (wanted.frame + 1) / strokes;
        Line path;
        for (double angle = 0; angle <= drawnTo + .01; angle += fullTurn / 48) {
            const double grown = .94 + .04 * std::sin(angle * .5);
            path.push_back(Point{width / 2 + (width / 2 - 7) * grown * std::sin(angle - .5), height / 2 - (height / 2 - 7) * grown * std::cos(angle - .5)});
        }
        Figure ring(c, wanted.size);
        ring.add(matter::wax, strand(path, 9, 3.5), 0xff2818);
        place(c, ring.canvas, 1.5);
    });
}

constexpr double rollWidth = 40;

static void roll(Figure& scroll, double x, double top, double height, double turn = 0) {
    const Point middle{x, top + height / 2};
    const auto turnedRoll = [&](const Shape& shape) { return turned(shape, middle, turn); };
    scroll.add(matter::cloth, turnedRoll(plate(x - 15, top + 14, 30, height - 28, 4)), along({x - 15, 0}, {x + 15, 0}, {0xc89850, 0xfff0c4, 0xa87030}));
    scroll.add(matter::lacquer(4), turnedRoll(together({plate(x - 17, top + 8, 34, 18, 6), plate(x - 17, top + height - 26, 34, 18, 6)})), 0xb02818);
    scroll.add(matter::cast(metal::gold), turnedRoll(together({disc({x, top + 6}, 6), disc({x, top + height - 6}, 6)})));
}

// The scroll that shows the symbol. It unrolls from its right end, with `open` from 0 to 1.
static void scroll(cairo_t* c, const SymbolArt& symbol, double open, Size size) {
    const double right = size.w - rollWidth / 2, left = right - open * (size.w - rollWidth);
    const Area sheet{left, 22, right - left, size.h - 44};
    if (open > .02) {
        Figure paper(c, size);
        paper.add(matter::paper, plate(sheet), down(sheet.y, sheet.y + sheet.h, {0xfff4d0, 0xe8c488}),
                  all({drawn(plate(sheet.grown(-9)), 0xb02818, 3), drawn(plate(sheet.grown(-14)), 0xd89838, 1.4)}));
        place(c, paper.canvas, 3);
        clipped(plate(sheet), placed([&](cairo_t* c) {
                    painted(star({size.w / 2, size.h / 2}, 16, 150, 56), {0xf08030, .35})(c);
                    placed([&](cairo_t* c) { symbolAt(c, symbol, 0, {size.h, size.h - 56}); }, {(size.w - size.h) / 2, 28})(c);
                }, {0, 0}))(c);
    }
    Figure rolls(c, size);
    for (const double x : {left, right}) roll(rolls, x, 4, size.h - 8);
    place(c, rolls.canvas, 3);
}

// A lacquered beam with a row of shields, above the bar.
static void beamOfShields(cairo_t* c, double top) {
    constexpr double height = 34, pitch = 60;
    const double middle = top + height / 2;
    Figure beam(c, Area{-20, top - 6, 1000, height + 12});
    beam.add(matter::lacquer(3), plate(-20, top, 1000, height, 3), down(top, top + height, {0xc84028, 0x8c1c14, 0x480c0c}));
    beam.add(matter::cast(metal::bronze), together({plate(-20, top, 1000, 4), plate(-20, top + height - 4, 1000, 4)}));
    std::vector<Shape> spears, shields, bosses;
    for (double x = pitch / 2; x < 960; x += pitch) {
        shields.push_back(disc({x, middle}, 11.5));
        bosses.push_back(disc({x, middle}, 4.6));
        spears.push_back(facet({{x + 17, middle}, {x + 30, middle - 5}, {x + 43, middle}, {x + 30, middle + 5}}));
    }
    beam.add(matter::cast(metal::gold), together(spears));
    beam.add(matter::forged(metal::gold, 3), together(shields));
    beam.add(matter::enamel, together(bosses), 0xf04a30);
    beam.canvas.put(c);
}

static void addBackgrounds(Gallery& gallery, const SlotGame& game) {
    for (const slots::Element& element : game.spec.scene) {
        if (element.role != slots::Role::back && element.role != slots::Role::freeBack) continue;
        gallery.add(element.art.key, [game, freeGames = element.role == slots::Role::freeBack](cairo_t* c, const Wanted&) {
            placed([&](cairo_t* c) { cabinet(c, game, [&](cairo_t* c) { game.look.scene(c, freeGames); }); }, {0, 0})(c);
            beamOfShields(c, 455);
        });
    }
}

static void addScroll(Gallery& gallery, const SlotGame& game) {
    constexpr int falls = 6, flies = 6;
    const double height = record::boardSize.height;
    gallery.addClip(record::boardDrops.clip.prefix, falls, [height](cairo_t* c, const Wanted& wanted) {
        const double t = (wanted.frame + 1.) / falls, fall = t < .6 ? t / .6 : 1, bounce = t < .6 ? 0 : std::sin(pi * (t - .6) / .4) * 16;
        Figure scroll(c, wanted.size);
        roll(scroll, wanted.size.w / 2 - rollWidth / 2, height * (2 * fall * fall - 1) + 4 - bounce, height - 8, .5 * (1 - fall));
        place(c, scroll.canvas, 3);
    });
    for (const record::FeverSymbol& voice : record::feverSymbols)
        for (const bool closes : {false, true}) {
            const int moves = closes ? 2 : 4;
            gallery.addClip(record::boardOf(record::boardMoves[closes], voice.name), moves, [=](cairo_t* c, const Wanted& wanted) {
                const double open = smooth(0, 1, (wanted.frame + 1.) / moves);
                scroll(c, game.artOf({voice.code, {}}), closes ? 1 - open : open, {wanted.size.w, wanted.size.h});
            });
        }
    gallery.addClip(record::boardFlies.clip.prefix, flies, [height](cairo_t* c, const Wanted& wanted) {
        const double t = (wanted.frame + 1.) / flies;
        cairo_push_group(c);
        Figure scroll(c, wanted.size);
        roll(scroll, wanted.size.w - rollWidth / 2 - 200 * t * t, 4 - height * t * t, height - 8, -.9 * t);
        place(c, scroll.canvas, 3);
        cairo_pop_group_to_source(c);
        cairo_paint_with_alpha(c, 1 - t * t);
    });
}

// ---- the duel

constexpr double barTop = 460;  // the bar covers the arena from here on

constexpr Texts fightWord{"FIGHT!", "开战！", "CHIẾN!", "TARUNG!", "สู้!"}, drawWord{"DRAW", "平手", "HÒA", "SERI", "เสมอ"};

static void addDuelists(Gallery& gallery) {
    for (const bool axeman : {false, true})
        for (int deed = 0; deed < int(std::size(record::deeds)); deed++) {
            const int frames = deed == record::fights ? 5 : 3;
            const bool loops = record::deeds[deed].loops;
            gallery.addClip(record::fighters[axeman].clips[deed], frames, [=](cairo_t* c, const Wanted& wanted) {
                look::duelist(c, wanted.size, axeman, look::Deed(deed), loops ? double(wanted.frame) / frames : (wanted.frame + 1.) / frames);
            });
        }
}

// A pennant with a fighter's portrait or, with `weapon`, the fighter's weapon. A fighter's two pennants hang
// one beneath the other like a single banner, and side by side once the fighter has won.
static void pennant(cairo_t* c, bool axeman, bool weapon, const Hue& hue, Size size) {
    const double right = size.w - 4, foot = size.h - 1;
    const Shape cloth = plate(4, 4, right - 4, foot - 4, 2);
    Figure banner(c, size);
    banner.add(matter::cloth, cloth, around({size.w / 2, size.h * .45}, size.w * .7, {{0, mix(hue.light, white, .4)}, {.6, hue.body}, {1, hue.deep}}));
    banner.mark(together({plate(7, 8, 2.4, foot - 10), plate(right - 5.4, 8, 2.4, foot - 10)}), 0xd89838);
    banner.add(matter::cast(metal::gold), wire({{3, 5}, {size.w - 3, 5}}, 6));
    place(c, banner.canvas, 2);
    clipped(plate(10, 8, right - 16, foot - 8), [&](cairo_t* c) { (weapon ? look::weaponOf : look::portrait)(c, size, axeman); })(c);
}

// The silk behind the duel's words, between two spears.
static void silkBanner(cairo_t* c, Size size) {
    const double top = 34, foot = size.h - 26, right = size.w - 22;
    Figure banner(c, size);
    const Shape cloth = blob({{22, top, corner}, {size.w * .27, top + 9}, {size.w * .5, top}, {size.w * .73, top - 8}, {right, top, corner}, {right, foot, corner},
                              {size.w * .73, foot - 8}, {size.w * .5, foot}, {size.w * .27, foot + 9}, {22, foot, corner}});
    banner.add(matter::silk, cloth, along({22, 0}, {right, 0}, {0x580810, 0x9c181c, 0x680c14, 0xa01c1c, 0x680c14, 0x9c181c, 0x580810}),
               all({drawn(cloth, 0xe8a838, 13), drawn(cloth, 0x70101c, 4)}));
    for (const double x : {18., size.w - 18}) {
        banner.add(matter::wood, wire({{x, size.h - 6}, {x, 26}}, 9), 0x8c5428);
        banner.add(matter::chased(metal::gold, 3), facet({{x, 2}, {x + 9, 22}, {x, 34}, {x - 9, 22}}));
    }
    banner.outline({0x200408, .9}, 1.4);
    place(c, banner.canvas, 4);
}

static void banner(cairo_t* c, const SlotLook& look, const Texts& words, const Wanted& wanted) {
    metalLabel(c, in(words, wanted.language), fitted(in(words, wanted.language), look.face.at(wanted.size.h * .62, 2, wanted.language), wanted.size.w - 40),
               {wanted.size.w / 2, wanted.size.h / 2}, {.line = 0x380408, .lineWidth = 6, .edge = 4});
}

static void addDuel(Gallery& gallery, const SlotGame& game) {
    const SlotLook& look = game.look;
    addDuelists(gallery);
    gallery.add(game.spec.total.frame.key, [&look](cairo_t* c, const Wanted&) {
        placed([&](cairo_t* c) { amountBoard(c, look, {660, 330}); }, {150, 106})(c);
    });
    gallery.add(game.spec.total.titles[0].art.key, [&look](cairo_t* c, const Wanted& wanted) { numberPlate(c, look, wanted); });
    gallery.add(game.spec.doubleUp.background.key, [&look](cairo_t* c, const Wanted& wanted) {
        constexpr Texts who{"WHO WILL WIN?", "谁会获胜？", "AI SẼ THẮNG?", "SIAPA MENANG?", "ใครจะชนะ?"};
        look::arena(c);
        painted(plate(0, barTop, 960, 570 - barTop), down(barTop, 570, {0x541c14, 0x1c0808}))(c);
        beamOfShields(c, barTop);
        headline(c, look, in(who, wanted.language), {480, 108}, 32, 330, wanted.language);
    });
    const Hue white{0xffffff, 0xd8d0c0, 0x8c7868}, red = hue::red, steel = hue::steel;
    for (const bool axeman : {false, true})
        for (const bool weapon : {false, true})
            gallery.add(record::fighters[axeman].plates[weapon].key, [axeman, weapon, hue = axeman ? red : white](cairo_t* c, const Wanted& wanted) {
                pennant(c, axeman, weapon, hue, wanted.size);
            });
    for (const auto& [sign, words, hue, side] : {std::tuple{"Tessalin", Texts{"TESSALIN", "泰莎琳", "TESSALIN", "TESSALIN", "เทสซาลิน"}, white, "tessa"},
                                                 {"Corbaxe", Texts{"CORBAXE", "科巴斧", "CORBAXE", "CORBAXE", "คอร์แบกซ์"}, red, "corb"},
                                                 {"Draw", drawWord, steel, "draw"}}) {
        const slots::GuessPanelSpec& table = *game.spec.doubleUp.guess();
        const std::string up = std::string("btn_") + sign, past = std::string("circle_") + side;
        const auto choice = std::ranges::find(table.choices, past, &slots::GuessPanelSpec::Choice::past);
        const std::string factor = numbered("×#", choice->factor);
        for (const bool pressed : {false, true})
            gallery.add(up + (pressed ? "" : "_down"), [&look, words, hue, factor, pressed](cairo_t* c, const Wanted& wanted) {
                const Area area{4, 3, wanted.size.w - 8, wanted.size.h - 11};
                const std::string name = in(words, wanted.language);
                button(c, area, {.hue = hue, .pressed = pressed, .metal = look.metal, .corner = 18, .sign = [&](cairo_t* c) {
                    label(c, name, fitted(name, look.face.at(24, 1, wanted.language), area.w - 24),
                          {area.middle().x, area.y + area.h * .34}, {.line = 0x300808, .lineWidth = 2});
                    metalLabel(c, factor, {typeface::figures, 27}, {area.middle().x, area.y + area.h * .72}, {.line = 0x300808, .lineWidth = 2.4, .edge = 1.4});
                }});
            });
        gallery.add(past, [hue, initial = std::string(sign).substr(0, 1)](cairo_t* c, const Wanted& wanted) {
            const Point middle{wanted.size.w / 2, wanted.size.h / 2};
            Figure medal(c, wanted.size);
            medal.add(matter::forged(metal::bronze, 4), disc(middle, wanted.size.w * .46));
            medal.add(matter::enamel, disc(middle, wanted.size.w * .36), hue.body);
            place(c, medal.canvas, 2);
            label(c, initial, {typeface::heavy, wanted.size.w * .42}, middle, {.line = 0x200808, .lineWidth = 2});
        });
    }
    static constexpr Hue sunk{0xa04830, 0x38100c, 0x1c0606}, raised{0xff9458, 0xb02c30, 0x5c1024};
    gallery.add("frame2", [&look](cairo_t* c, const Wanted& wanted) { panel(c, {2, 2, wanted.size.w - 4, wanted.size.h - 5}, 9, sunk, look.rim(1.6)); });
    const auto board = [&look](cairo_t* c, const Wanted& wanted) { panel(c, {2, 2, wanted.size.w - 4, wanted.size.h - 5}, 14, raised, look.rim(3)); };
    // The bar needs no background, since the arena ends at a beam of its own.
    gallery.add("bgBtm", [](cairo_t*, const Wanted&) {});
    // A socket with crossed blades waits for the medal of each duel to come.
    gallery.add("historybar", [&look, board, &history = game.spec.doubleUp.guess()->history](cairo_t* c, const Wanted& wanted) {
        board(c, wanted);
        const ::Area& first = history.first;
        for (int i = 0; i < history.length; i++) {
            const Point middle{first.x + first.width / 2 + i * history.pitch - 226, first.y + first.height / 2};
            painted(disc(middle, 21), around(middle, 21, {{0, sunk.body}, {.8, sunk.deep}, {1, sunk.deep * .6}}))(c);
            drawn(disc(middle, 21), alpha(toneAt(*look.metal, .8), .5), 1.4)(c);
            for (const double side : {-1., 1.}) {
                const auto at = [&](double x, double y) { return middle + Point{side * x, y}; };
                painted(facet({at(-11, -12), at(-6, -9), at(6, 5), at(4, 7), at(-8, -6)}), {0xe89060, .75})(c);
                drawn(curve({at(1, 9), at(8, 2)}), {0xe89060, .75}, 2.4)(c);
                drawn(curve({at(5, 6), at(10, 11)}), {0xe89060, .75}, 2.8)(c);
            }
        }
    });
    addWordedButton(gallery, look, game.spec.doubleUp.guess()->take.up.key, words::collect, act::collect);
    gallery.add(record::versus.key, [](cairo_t* c, const Wanted& wanted) {
        metalLabel(c, "VS", {typeface::heavy, 74}, {wanted.size.w / 2, wanted.size.h / 2}, {.line = 0x380408, .lineWidth = 6, .edge = 4});
    });
    gallery.add(record::wordBanner.key, [](cairo_t* c, const Wanted& wanted) { silkBanner(c, wanted.size); });
    for (const auto& [art, words] : {std::pair{record::fightWord, fightWord}, {record::winWord, words::win}, {record::drawWord, drawWord}})
        gallery.add(art.key, [&look, words](cairo_t* c, const Wanted& wanted) { banner(c, look, words, wanted); });
    for (const auto& [key, words] : {std::pair{"txt_totalBet", words::totalBet}, {"txt_win", words::win}})
        gallery.add(key, [&look, words](cairo_t* c, const Wanted& wanted) {
            valueName(c, look, in(words, wanted.language), 21, {wanted.size.w / 2, wanted.size.h / 2}, wanted.size.w - 6);
        });
}

constexpr Texts duelRule{"After a win you may stake it on a duel: Tessalin or Corbaxe doubles it, and a draw pays eight times. A wrong guess loses it.",
                         "赢奖后可投注决斗：猜中泰莎琳或科巴斧翻倍，平手赔八倍。猜错则失去奖金。",
                         "Sau khi thắng, bạn có thể đặt tiền thắng vào trận đấu: Tessalin hoặc Corbaxe nhân đôi, hòa trả gấp tám. Đoán sai là mất.",
                         "Setelah menang, kemenangan bisa dipertaruhkan pada duel: Tessalin atau Corbaxe menggandakannya, seri membayar delapan kali. Tebakan salah menghanguskannya.",
                         "หลังชนะ นำรางวัลไปเดิมพันการดวลได้: เทสซาลินหรือคอร์แบกซ์ได้สองเท่า เสมอได้แปดเท่า ทายผิดเสียรางวัล"};

static void duelInSmall(cairo_t* c, Size size) {
    for (const bool axeman : {false, true})
        placed([&](cairo_t* c) { look::duelist(c, {348, 476}, axeman, look::Deed::isReady, 0); }, {axeman ? size.w * .5 : size.w * .04, 0}, size.h / 476)(c);
}

SlotFeatures describe() {
    return {.rules = {{"A", words::ruleFever, record::fever.leastCells}, {slots::scatter, words::ruleLight, 30}},
            .pictures = [](Gallery& gallery, const SlotGame& game) {
        gallery.add(record::shade.key, [](cairo_t* c, const Wanted& wanted) {
            const Colour dark = 0x28040a;
            filled(around({wanted.size.w / 2, wanted.size.h / 2}, wanted.size.w * .66, {{0, alpha(dark, 0)}, {.62, alpha(dark, 0)}, {1, alpha(dark, .75)}}))(c);
        });
        addBackgrounds(gallery, game);
        addMarchers(gallery);
        addLogo(gallery, game.look);
        addFires(gallery);
        addCircle(gallery);
        addScroll(gallery, game);
        addDuel(gallery, game);
        addRunningLight(gallery, game, record::runningLight, {look::shield, look::shieldAflame, look::remainingTorch});
    }, .doubleUp = duelRule, .doubleUpPicture = duelInSmall};
}

}  // namespace art::features::slot_brennark
