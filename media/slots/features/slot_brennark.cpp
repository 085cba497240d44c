// Its march, its logo, and the fever: fire, night, and the scroll that shows the symbol.
#include "records/slots/games/slot_brennark.h"

#include "media/parts/Flames.h"
#include "media/parts/Motion.h"
#include "media/parts/Scenery.h"
#include "media/slots/RunningLight.h"
#include "media/slots/SlotFeatures.h"
#include "media/slots/games/slot_brennark/Symbols.h"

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
        headline(c, look, look.title, {width / 2, height * .62}, 31, width - 70);
    });
}

// ---- the fever

static void addFires(Gallery& gallery) {
    constexpr int bursts = 12, flickers = 8;
    gallery.addClip(record::logoFire.clip.prefix, bursts, [](cairo_t* c, const Wanted& wanted) {
        const auto [width, height] = wanted.size;
        const double t = (wanted.frame + .5) / bursts, grown = std::sin(pi * t);
        glowSpot(c, {width / 2, height / 2}, height * .5 * grown, {0xff8020, .8});
        Figure fire(c, wanted.size);
        for (int i = 0; i < 9; i++) flame(fire, {width * (i + .5) / 9, height - 2}, height * grown * (i % 2 ? .72 : .95), swing(t * 3 + i * .37));
        fire.canvas.put(c);
    });
    // They stand at the stage's edge, so that the cells stay free.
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
        Line way;
        for (double angle = 0; angle <= drawnTo + .01; angle += fullTurn / 48) {
            const double grown = .94 + .04 * std::sin(angle * .5);
            way.push_back(Point{width / 2 + (width / 2 - 7) * grown * std::sin(angle - .5), height / 2 - (height / 2 - 7) * grown * std::cos(angle - .5)});
        }
        Figure ring(c, wanted.size);
        ring.add(matter::wax, strand(way, 9, 3.5), 0xff2818);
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

// It unrolls from its right end, `open` from 0 to 1.
static void scroll(cairo_t* c, const SymbolArt& symbol, double open, Size size) {
    const double right = size.w - rollWidth / 2, left = right - open * (size.w - rollWidth);
    const Area sheet{left, 22, right - left, size.h - 44};
    if (open > .02) {
        Figure paper(c, size);
        paper.add(matter::paper, plate(sheet), down(sheet.y, sheet.y + sheet.h, {0xfff4d0, 0xe8c488}), all({drawn(plate(sheet.grown(-9)), 0xb02818, 3), drawn(plate(sheet.grown(-14)), 0xd89838, 1.4)}));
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

static void addScroll(Gallery& gallery, const SlotGame& game) {
    constexpr int falls = 8, unrolls = 6, flies = 6;
    const double height = record::boardSize.height;
    gallery.addClip(record::boardDrops.clip.prefix, falls, [height](cairo_t* c, const Wanted& wanted) {
        const double t = (wanted.frame + 1.) / falls, fall = t < .6 ? t / .6 : 1, bounce = t < .6 ? 0 : std::sin(pi * (t - .6) / .4) * 16;
        Figure scroll(c, wanted.size);
        roll(scroll, wanted.size.w / 2 - rollWidth / 2, height * (2 * fall * fall - 1) + 4 - bounce, height - 8, .5 * (1 - fall));
        place(c, scroll.canvas, 3);
    });
    for (const record::Voice& voice : record::voices)
        for (const bool closes : {false, true})
            gallery.addClip(record::boardOf(record::boardMoves[closes], voice.name), unrolls, [=](cairo_t* c, const Wanted& wanted) {
                const double open = smooth(0, 1, (wanted.frame + 1.) / unrolls);
                scroll(c, game.artOf({voice.code, {}}), closes ? 1 - open : open, {wanted.size.w, wanted.size.h});
            });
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

SlotFeatures describe() {
    return {.pictures = [](Gallery& gallery, const SlotGame& game) {
        gallery.add(record::plate.key, [](cairo_t* c, const Wanted& wanted) {
            filled(around({wanted.size.w / 2, wanted.size.h / 2}, wanted.size.w * .66, {0xd86830, 0x90281c, 0x480c10}))(c);
        });
        addMarchers(gallery);
        addLogo(gallery, game.look);
        addFires(gallery);
        addCircle(gallery);
        addScroll(gallery, game);
        addRunningLight(gallery, game, slots::slot_brennark_bonusGame, {look::shield, look::shieldAflame, look::torchLeft});
    }};
}

}  // namespace art::features::slot_brennark
