// A lily pond, by day and at dusk, and a board of driftwood on it.
#include "media/boards/games/race_zanterrow/Parts.h"
#include "media/boards/lights/LightArt.h"
#include "media/paint/Noise.h"
#include "media/paint/Words.h"
#include "media/parts/Buttons.h"
#include "media/parts/Plants.h"

namespace art::race_zanterrow {

namespace pond = boards::pond;

const Texts lastFive{"LAST 5", "近五场", "5 VÁN TRƯỚC", "5 TERAKHIR", "5 รอบล่าสุด"};

static void putFrog(cairo_t* c, int racer, Point middle, double size, double breath = 0) {
    constexpr double hat = 6;  // how far a frog's hat rises above the heads of frogs without one
    // Room for the hat makes the sketch 6 units taller at the top, which would push the frog down
    // by half of that. Moving the middle up by size * 6 / 200 undoes it: 3.06 at a size of 102.
    putSketch(c, [=](Figure& figure) {
        cairo_translate(figure.canvas, 0, hat);
        sittingFrog(figure, skinOf(racer), racer, breath);
    }, middle - Point{0, size * hat / 200}, size, 0, {100, 90 + hat});
}

// The phase is the frame divided by the count, so four frames give 0, .25, .5 and .75. It stops
// short of 1, which would show the first frame twice. The cast avoids a division of whole numbers.
static void addMoving(Gallery& gallery, const std::string& prefix, int frames, std::function<void(Figure&, double phase)> draw) {
    gallery.addClip(prefix, frames, [=](cairo_t* c, const Wanted& wanted) {
        putSketch(c, [&](Figure& figure) { draw(figure, double(wanted.frame) / frames); }, middleOf(wanted), wanted.size.w, 0, wanted.size);
    });
}

static void addPond(Gallery& gallery) {
    // The drawing is copied into the one that the gallery keeps, so it may be a temporary. The
    // wanted size is ignored: these drawings use fixed coordinates.
    const auto add = [&](std::string_view name, Drawing draw) { gallery.add(name, [=](cairo_t* c, const Wanted&) { draw(c); }); };
    add(pond::bed.key, pondBed);
    add(pond::ripples.key, ripples);
    add(pond::wave.key, wave);
    add(pond::whirlpool.key, whirlpool);
    add(pond::tongue.key, painted(together({plate(4, 3, 56, 8), disc({7, 7}, 7)}), down(0, 14, {0xffa0b4, 0xe03060})));
    // The flag counts as 0 or 1, so the day gets number 1 and the dusk number 2.
    for (const bool dusk : {false, true}) {
        add(numbered(pond::surface.key, 1 + dusk), [dusk](cairo_t* c) { surface(c, dusk); });
        add(numbered(pond::banks.key, 1 + dusk), [dusk](cairo_t* c) { banks(c, dusk); });
    }
    for (int i = 1; i <= pond::leaves; ++i)
        addSketch(gallery, numbered(pond::leaf.key, i), [i](Figure& figure) {
            // Each leaf gets another turn, so that they don't look like copies. The odd ones bear
            // a blossom, yellow on the third and pink on the others.
            lilyPad(figure, {54, 44}, 50, i * 1.3, .72);
            if (i % 2) waterLily(figure, {90, 24}, 15, i == 3 ? 0xffd060 : 0xff7ab8);
        });
    // The colours in fish() cover four kinds, so a larger count needs more of them there first.
    for (int kind = 1; kind <= pond::fishKinds; ++kind)
        addMoving(gallery, numbered(pond::fish.key, kind), 4, [kind](Figure& figure, double phase) { fish(figure, kind, phase); });
    // Two frames give the phases 0 and .5, which are the two positions of the wings.
    addMoving(gallery, std::string(pond::fly.key), 2, fly);
}

static void addFrogs(Gallery& gallery) {
    // The racer counts along with the colours, so their order must be that of the skins, and there
    // may be no more than five. The drawings capture the number by value, because it goes on
    // changing.
    for (int racer = 1; const std::string_view colour : pond::colours) {
        gallery.addClip(boards::named(pond::swimming.key, colour), 8, [racer](cairo_t* c, const Wanted& wanted) {
            const double phase = wanted.frame / 8.;
            // The wake must lie beneath the frog and the splash above it, so each has its own
            // layer. All three use the same phase, or the water would not follow the legs.
            Layer under(c), over(c);
            wake(under, phase), splash(over, phase);
            under.put(c);
            putSketch(c, [=](Figure& figure) { swimmingFrog(figure, skinOf(racer), racer, phase); }, middleOf(wanted), wanted.size.w, 0, wanted.size);
            over.put(c);
        });
        gallery.add(boards::named(pond::leap.key, colour), [racer](cairo_t* c, const Wanted& wanted) {
            // The light follows the middle of the wanted picture, while leapingFrog draws around x
            // = 190. They meet when the picture is 380 wide.
            const Point middle = middleOf(wanted);
            painted(disc(middle, 188), fading(middle, 188, {0xfff4a0, .95}))(c);
            starburst(c, middle, 189, 22, 0xffe860, racer), starburst(c, middle, 189, 16, 0xffffff, racer + 7);
            leapingFrog(c, racer);
        });
        gallery.addClip(boards::named(pond::standing.key, colour), 4, [racer](cairo_t* c, const Wanted& wanted) {
            // The four frames give a breath of 0, 1.4, 0 and -1.4, so the frog swells, rests,
            // shrinks and rests.
            putFrog(c, racer, {43, 40.5}, 69, 1.4 * std::sin(wanted.frame * pi / 2));
        });
        gallery.addClip(numbered(pond::number.key, racer), 2, [racer](cairo_t* c, const Wanted& wanted) {
            // Twelve points stand 30 degrees apart, and the second frame turns the star by 15. Its
            // points then stand where the gaps were, which makes it twinkle.
            painted(star({26, 26}, 12, 26, 20, wanted.frame * pi / 12), wanted.frame ? 0xffffff : 0xffe040)(c);
            numberDisc(c, racer, wanted.frame ? hue::red : skinOf(racer), {26, 26}, 21);
        });
        ++racer;
    }
    for (const std::string_view rare : pond::rareFrogs) {
        const bool gold = rare == "gold";
        // Both pictures below share this sketch, and each holds a copy of it.
        const Sketch frog = [gold](Figure& figure) {
            const Paint skin = gold ? down(0, 90, {0xfffbd0, 0xffc828, 0xe09410, 0xffd45c})
                : along({14, 6}, {86, 84}, {0xff3c4c, 0xffa020, 0xffec40, 0x40d860, 0x30a0ff, 0xa050f0});
            // Racer 0 means the plain frog with no headgear, which leaves its head free for the
            // crown. The amber hue is for the details that the skin does not reach.
            sittingFrog(figure, hue::amber, 0, 0, &skin);
            figure.add(matter::chased(metal::gold, 2), facet("41,17 39,3 45,9 50,1 55,9 61,3 59,17"));
        };
        gallery.add(boards::named(pond::rareFrog.key, rare),
                    [=](cairo_t* c, const Wanted& wanted) { putSketch(c, frog, middleOf(wanted) - Point{0, 6}, 232, 0, {100, 90}); });
        gallery.add(rare, [=](cairo_t* c, const Wanted& wanted) {
            starburst(c, middleOf(wanted), 100, 24, 0xffe070, 2);
            putSketch(c, frog, middleOf(wanted), 160, 0, {100, 90});
        });
        gallery.add(boards::named(pond::rareLight.key, rare), [=](cairo_t* c, const Wanted& wanted) {
            filled(fading(middleOf(wanted), 240, gold ? 0xffe070 : 0xffffff))(c);
            // For gold the five bursts have one colour. Otherwise each takes the skin of one
            // racer, so all five colours shine through each other.
            for (int i = 1; i <= 5; ++i) starburst(c, middleOf(wanted), 256, 26, alpha(gold ? Colour(0xffd040) : skinOf(i).body, .4), i);
        });
    }
}

// The drawings keep references to the spec and the look, so both must live as long as the gallery
// is in use.
static void addMarks(Gallery& gallery, const boards::BoardSpec& spec, const RaceLook& look) {
    const auto mark = [&](std::string_view kind) {
        // The kind is copied, as it is a parameter that is gone once this returns. The spec and
        // the look stay references.
        return [&, kind](cairo_t* c, const Wanted& wanted) {
            // The plaque keeps its shape of 340 x 90 and is centred, whatever the width of the
            // picture.
            const double width = wanted.size.h * 340 / 90;
            racePlaque(c, spec, look, kind, wanted.language, {(wanted.size.w - width) / 2, 0, width, wanted.size.h});
            // The stars appear in the second frame alone, so the plaque sparkles as the clip
            // alternates. They stand 52 units apart, in turn near the bottom and the top.
            for (int i = 0; wanted.frame == 1 && i < 6; ++i) painted(star({36. + 52 * i, i % 2 ? 12. : 64.}, 4, 11, 2.4), white)(c);
        };
    };
    gallery.add(pond::multiplied.key, mark("multiplier"));
    // The plaque lies at the right, since the winning frog covers the left.
    gallery.add(pond::jackpot.key, [&](cairo_t* c, const Wanted& wanted) {
        // A height of 54 gives a width of 204.
        constexpr double height = 54, width = height * 340 / 90;
        racePlaque(c, spec, look, "jackpot", wanted.language, {wanted.size.w - width, (wanted.size.h - height) / 2, width, height});
    });
    gallery.addClip(pond::freeFrog.key, 2, mark("multiwin"));
    gallery.addClip(pond::freeAll.key, 2, mark("jokerwin"));
    for (const int multiplier : boards::raceMultipliers)
        gallery.add(numbered(pond::times.key, multiplier), [multiplier](cairo_t* c, const Wanted& wanted) {
            metalLabel(c, "x" + std::to_string(multiplier), typeface::sweet.at(84), middleOf(wanted), {.lineWidth = 4, .edge = 3});
        });
}

// The pitch is the height of one plank. Planks are laid from the top until the area is full, and
// the last may reach past the lower edge: 380 units at 56.3 take seven.
static void planks(Figure& figure, const Area& area, double corner, double pitch) {
    figure.add(copyWith(matter::wood, [](Matter& wood) { wood.relief = Relief::bevelled; }), plate(area, corner), 0xa87040, [=](cairo_t* c) {
        // The seed is fixed, so the wood has the same grain in each picture of the same size.
        SeededRandom random(7);
        for (double y = area.y; y < area.y + area.h; y += pitch) {
            // The last tenth of each plank darkens quickly and reads as the gap before the next.
            painted(plate(area.x, y, area.w, pitch), down(y, y + pitch, {{0, 0xc08a50}, {.9, Colour(0x96602c) * random.between(.85, 1.1)}, {1, 0x3a1c0c}}))(c);
            for (int i = 0; i < 26; ++i) {
                // The grain may start up to 60 units left of the area, so that some lines run in
                // from the edge. In height it keeps clear of the gap, 3 units below the top and 5
                // above the bottom of the plank.
                const Point at{area.x + random.between(-60, area.w), y + random.between(3, pitch - 5)};
                painted(leaf(at, at + Point{random.between(60, 200), 0}, .8, 1.5), {0x4a2410, .3})(c);
            }
        }
    });
}

static void addBoard(Gallery& gallery, const boards::BoardSpec& spec, const RaceLook& look) {
    gallery.add("bet_bg", [](cairo_t* c, const Wanted& wanted) {
        putSketch(c, [](Figure& figure) {
            planks(figure, {8, 36, 697, 380}, 24, 56.3);
            // The dark strip runs from y = 290 to 390, and the words written after it are set near
            // its middle, at 338.
            figure.mark(plate(22, 290, 669, 100, 16), {0x241004, .55});
            for (const Point at : Line{"24,376 692,52"}) lilyPad(figure, at, 20, at.x);
            waterLily(figure, {24, 374}, 17, 0xff7ab8);
        }, middleOf(wanted), wanted.size.w, 0, wanted.size);
        // The words are chosen when the picture is drawn, as they depend on the wanted language.
        // Longer ones get a smaller font to stay within 128 units.
        const std::string words = in(lastFive, wanted.language);
        label(c, words, fitted(words, typeface::sweet.at(34, 1, wanted.language), 128), {98, 338},
              {.fill = {0xffffff, 0xc0f03a}, .line = 0x1c1004, .lineWidth = 2.4});
    });
    // The logo stands on a wooden sign.
    gallery.add("logo", [title = gallery.find("logo")->draw](cairo_t* c, const Wanted& wanted) {
        // The title is the logo that the gallery already held, copied before this drawing takes
        // its name. A logo must therefore be there before addBoard runs. The pitch of 34.4 is just
        // over a third of 103, so the sign has exactly three planks; a slightly smaller one would
        // add a sliver of a fourth.
        putSketch(c, [](Figure& figure) { planks(figure, {3, 6, 188, 103}, 18, 34.4); }, middleOf(wanted), wanted.size.w, 0, wanted.size);
        title(c, wanted);
    });
    gallery.add("bonusBg", [&look](cairo_t* c, const Wanted& wanted) {
        putSketch(c, [](Figure& figure) { lilyPad(figure, {80, 60}, 75, -.9, .6); }, middleOf(wanted), wanted.size.w, 0, wanted.size);
        // The field stays empty here, and the words stand above it.
        field(c, {20, 78, 140, 34}, 12, look.table.panelHue());
        const Words words = wordsOf("lobbyjackpot", wanted.language);
        const Font font = fitted(words.text, words.in(typeface::sweet, 32, 1), Size{134, 34});
        metalLabel(c, words.text, font, words.place(font, {81, 56}), {.lineWidth = 2.6, .edge = 1.6});
    });
    // The place of a box in the spec decides its racer: the first box is racer 1. The list may
    // hold no more than five, the number of skins.
    for (int racer = 1; const boards::Box& box : spec.boxes) {
        // The racer is copied because it changes with the loop. The box stays a reference into the
        // spec, which must therefore outlive the gallery.
        gallery.add(box.picture(), [&, racer](cairo_t* c, const Wanted&) {
            boxGround(c, box, look.table, skinOf(racer));
            // The order is glow, leaf, frog, number, so the frog sits on the leaf and the number
            // stays readable.
            painted(disc({63, 78}, 58), fading({63, 78}, 58, alpha(skinOf(racer).light, .8)))(c);
            putSketch(c, [](Figure& figure) { lilyPad(figure, {50, 50}, 49, .9, .4); }, {63, 112}, 108);
            putFrog(c, racer, {63, 80}, 102);
            numberDisc(c, racer, skinOf(racer), {63, 20}, 16);
        });
        gallery.add(boards::named(spec.row.winner.key, box.id), [racer](cairo_t* c, const Wanted&) {
            putFrog(c, racer, {41, 40}, 68);
            numberDisc(c, racer, skinOf(racer), {68, 61}, 13);
        });
        ++racer;
    }
}

// A jetty with leaves and blossoms at both ends. At the right end they leave room for the frog who waits behind the
// jetty.
static void jetty(Figure& figure) {
    // Leaves and blossoms are left out up to the number in free. At the left, -1 keeps all nine
    // leaves and all five blossoms. At the right, 2 keeps the leaves at 3 and 4 steps from the
    // middle, and the blossoms at 2 steps since their distance counts double.
    for (const auto& [middle, free] : {std::pair{70., -1}, {884., 2}}) {
        for (int i = -4; i <= 4; ++i) {
            // The roots are 13 units apart. Outer leaves lean farther out and are shorter: 38 high
            // in the middle and 26 at the ends.
            const Point root{middle + 13. * i, 66};
            if (std::abs(i) > free) figure.add(matter::leaf, leaf(root, root + Point{7. * i, -38. + std::abs(i) * 3}, 11, i * 2), i % 2 ? 0x3c9c34 : 0x64c040);
        }
        for (int i = -2; i <= 2; ++i)
            if (2 * std::abs(i) > free) blossom(figure, {middle + 26 * i, i % 2 ? 40. : 52.}, i % 2 ? 12 : 14, i % 2 ? 0xffffff : i ? 0xffd040 : 0xff7ab8);
    }
    // The planks come last and start at y = 62, so they hide the roots of the leaves at 66.
    planks(figure, {-20, 62, 1000, 100}, 0, 30);
}

static void addBar(Gallery& gallery, const boards::BarSpec& bar, const RaceLook& look) {
    addSketch(gallery, bar.ground.picture.key, jetty);
    gallery.add(bar.win.frame.picture.key, [&look](cairo_t* c, const Wanted&) { panel(c, {2, 3, 198, 76}, 18, look.table.panelHue(), look.table.rim(3)); });
    for (const boards::BoardButton& one : bar.buttons) {
        using enum boards::ButtonAct;
        // Starting and opening a new game share one colour, clearing has its own, and any other
        // act falls back to the colour for again.
        const Hue& hue = one.act == start || one.act == newGame ? act::start : one.act == clear ? act::clear : act::again;
        // The hue is copied into the drawing, which is used after the loop has moved on.
        gallery.addButton(one.picture.key, [hue](cairo_t* c, const Wanted& wanted, bool pressed) {
            button(c, {2, 2, wanted.size.w - 4, wanted.size.h - 8}, {.hue = hue, .pressed = pressed, .corner = 20});
        }, one.picture.ending);
    }
    // The second value is the colour at the foot of the figures: white for the bet, yellow for the
    // bonus.
    for (const auto& [name, foot] : {std::pair{"frogbet_Num", 0xffffffu}, {"frogbonus_Num", 0xffd040u}}) {
        // The button is only as wide as the largest chip, so its figures are narrow.
        const bool onButton = name == std::string_view("frogbet_Num");
        // The comparison goes through a string_view because the name is a plain pointer, and
        // comparing two of those would compare addresses instead of letters.
        const Font figures{onButton ? "Noto Sans Display ExtraCondensed Bold" : typeface::figures, 40, -2};
        const Ink ink{.fill = {0xffffff, foot}, .line = 0x06282c, .lineWidth = 1.8};
        // The gallery gets the same font that draws the letters, so that spacing and shapes agree.
        gallery.addFont(name, {figures, [=](cairo_t* c, const std::string& letter, Point at) { label(c, letter, figures, at, ink, 0); }});
    }
}

static void leapForTheFly(Figure& figure) {
    lilyPad(figure, {122, 118}, 46, 2.4, .36);
    // The tongue goes down before the frog and the fly are stamped, so the frog covers its root
    // and the fly sits on its tip at (28, 28).
    figure.add(matter::wax, together({wire("52,52 38,36 28,28", 5), disc({28, 28}, 4.6)}), 0xf0406c);
    figure.stamp([](cairo_t* c) {
        // A phase of .36 gives a kick of about .82, so the legs are nearly stretched, as in a
        // leap.
        putSketch(c, [](Figure& frog) { swimmingFrog(frog, skinOf(5), 5, .36); }, {104, 80}, 152, .55, {155, 111});
        putSketch(c, [](Figure& one) { fly(one, 0); }, {24, 24}, 50, 0, {70, 70});
    });
}

// The layers go from the bottom up: bed, water, banks.
static void pondAtNoon(Layer& scene) {
    pondBed(scene);
    surface(scene, false);
    banks(scene, false);
}

TileLook tile() { return {"race_zanterrow", "Five-Frog Regatta", 0x1ba39c, 0xc0f03a, metal::gold, leapForTheFly, typeface::sweet, "五蛙竞渡"}; }

Gallery gallery(const boards::BoardSpec& spec, std::size_t) {
    // The look is static because the drawings added below keep references to it after this
    // function has returned.
    static const RaceLook look{
        {"race_zanterrow", 0x1ba39c, 0x0c5a60, 0xc0f03a, &metal::gold, {}, {}, typeface::sweet}, tile(), pondBed,
        {"Every box is a frog. It wins when that frog is first across the pond.", "每格是一只青蛙；它最先游过池塘即中奖。",
         "Mỗi ô là một con ếch. Ô thắng khi con ếch đó qua ao trước.", "Tiap kotak adalah seekor katak. Menang bila ia menyeberangi kolam paling dulu.",
         "แต่ละช่อง คือกบหนึ่งตัว ชนะเมื่อ กบตัวนั้น ข้ามบ่อได้ก่อน"},
        {Texts{"A whirlpool takes a frog, and the win is multiplied by 2, 3 or 5.", "漩涡卷走一只青蛙，奖金乘以2、3或5。",
               "Xoáy nước cuốn một con ếch, tiền thắng nhân 2, 3 hoặc 5.",
               "Pusaran menelan seekor katak, dan kemenangan dikali 2, 3, atau 5.", "น้ำวน ดูดกบไปหนึ่งตัว เงินรางวัล คูณ 2, 3 หรือ 5"},
         {"The golden frog picks another lane. Its box wins too.", "金蛙再选一条泳道，该格也中奖。", "Ếch vàng chọn thêm một làn. Ô của làn đó cũng thắng.",
          "Katak emas memilih jalur lain. Kotaknya ikut menang.", "กบทองคำ เลือกอีกหนึ่งลู่ ช่องนั้นชนะด้วย"},
         {"The rainbow frog comes. Every box wins.", "彩虹蛙出现，所有投注格都中奖。", "Ếch cầu vồng xuất hiện. Mọi ô đều thắng.",
          "Katak pelangi datang. Semua kotak menang.", "กบสายรุ้งปรากฏ ทุกช่องชนะ"}}};
    // This must come first, since addBoard takes up the logo that is already in the gallery.
    Gallery all = raceGallery(spec, look);
    addPond(all);
    addFrogs(all);
    addMarks(all, spec, look);
    addBoard(all, spec, look);
    addBar(all, spec.bar, look);
    // The scale of .66 brings the 380 units of the leaping frog down to about 251.
    const auto leaping = [](int racer) { return placed([racer](cairo_t* c) { leapingFrog(c, racer); }, {-12, 84}, .66); };
    Award award{tile(), {ornament::fan(17, ornament::petal({0xe0388e, 0xff90c8, 0xffe0f0})), signs::rounded}, pondAtNoon, leaping(1), leaping(3), {}, {100, 90}};
    // Each frog copies its number, since the sketches are drawn later. The size of {100, 90} in
    // the award fits the units of the sitting frog.
    for (const int racer : {5, 2, 3, 4}) award.things.push_back([racer](Figure& figure) { sittingFrog(figure, skinOf(racer), racer); });
    addAward(all, award);
    return all;
}

}  // namespace art::race_zanterrow
