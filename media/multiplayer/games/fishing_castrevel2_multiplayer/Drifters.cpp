/*
 * Paints a squid, a jellyfish and a nautilus into the caller's figure, each for one moment of its
 * swimming cycle. `phase` gives that moment; the waves are sines of a full turn times it, so they
 * join up when the phase passes from 1 back to 0. Each animal is built from back to front: arms
 * first, then the body that covers their roots, then trimmings and eyes. Nothing is kept between
 * calls, so frames can be drawn in any order.
 */
#include "media/multiplayer/games/fishing_castrevel2_multiplayer/Swimmers.h"
#include "media/parts/Eyes.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"

namespace art::fishing_castrevel2_multiplayer {

// The squid shoots ahead, mantle first. With each thrust its arms close behind it.
void squid(Figure& figure, double phase) {
    // A pulse of 1 brings the spread down to .25, and the outermost arms then end 9.75 from the
    // axis instead of 21.
    const double spread = 1 - .75 * pulse(phase);
    for (int i = 0; i < 8; ++i) {
        // `side` runs through -1, -1/3, 1/3 and 1 twice, which gives two sets of four arms. Adding
        // `i` to the angle keeps them from waving in step.
        const double side = (i % 4 - 1.5) / 1.5, wave = std::sin(fullTurn * phase + i);
        // The first two arms are long feelers; the cosine varies the others between 28 and 36.
        const double reach = i < 2 ? 46 : 32 + 4 * std::cos(i);
        const Line arm{{52, 24 + 6 * side}, {52 - reach * .5, 24 + side * (8 + 9 * spread) + wave}, {52 - reach, 24 + side * (6 + 15 * spread) - 2 * wave}};
        figure.add(matter::wax, strand(arm, 6, 1.8), along({8, 0}, {52, 0}, {0xffc8f0, 0xd048b8}));
    }
    for (const double side : {-1., 1.})
        figure.add(matter::silk, blob({{112, 24, corner}, {100, 24 + side * 19}, {84, 24 + side * 13}, {88, 24, corner}}),
                   along({84, 0}, {112, 0}, {0xff8ae0, 0xa02ca8}));
    figure.add(matter::wax, blob("117,24 102,15 78,11 56,13 | 52,24 | 56,35 78,37 102,33"), down(10, 38, {{0, 0xff9ae8}, {.45, 0xd83cc0}, {1, 0x7a1c90}}),
               spots(30, {60, 12}, {112, 36}, .8, 2.2, {0xffe0fa, .7}));
    figure.add(matter::wax, oval({54, 24}, 10, 11), down(12, 36, {0xf070d8, 0x9a2ca0}));
    roundEye(figure, {.centre = {53, 22}, .radius = 6, .bright = 0xfff06a, .dark = 0xd07a10, .lid = 0xd83cc0});
}

// A jellyfish that looks like a lit lampshade from the sunken hall.
void jellyfish(Figure& figure, double phase) {
    // All parts hang on these three values, so they stay joined as the bell moves. Squeezed fully,
    // it is narrower and taller: half its width falls from 38 to 32, the top rises from 5 to 3 and
    // the rim sinks from 48 to 53.
    const double squeeze = pulse(phase), half = 38 - 6 * squeeze, top = 5 - 2 * squeeze, rim = 48 + 5 * squeeze;
    for (int i = 0; i < 9; ++i) {
        const double x = 42 + (i - 4) * half * .21, drift = 3.4 * std::sin(fullTurn * phase + i * 1.3);
        // Each thread starts 2 above the rim, where the shade painted next hides its root.
        figure.add(matter::glass, strand({{x, rim - 2}, {x + drift, rim + 18}, {x - drift, rim + 34},
                                          {x + drift * .6, rim + 40 + 9 * std::cos(i * 2.)}}, i % 2 ? 2.2 : 3.6, 1),
                   down(rim, 104, {{0, 0xffb040}, {1, {0xffe8c0, .7}}}));
    }
    const Shape shade = blob({{42 - half, rim, corner}, {42 - half * .82, rim - 20}, {42 - half * .42, top + 4}, {42, top},
                              {42 + half * .42, top + 4}, {42 + half * .82, rim - 20}, {42 + half, rim, corner}, {42, rim + 6}});
    figure.add({.depth = .6, .ambient = .92, .diffuse = .34, .gloss = .7, .focus = 20, .rim = 1.2}, shade,
               around({42, rim - 10}, 48, {{0, 0xfffbe0}, {.3, 0xffd060}, {.7, 0xf07028}, {1, 0xb02c50}}), [&](cairo_t* c) {
                   for (int rib = -3; rib <= 3; ++rib)
                       drawn(curve({{42 + rib * 2., top}, {42 + rib * half * .24, rim - 24}, {42 + rib * half * .32, rim + 8}}), {0x8a1c30, .4}, 1.3)(c);
               });
    for (int i = 0; i <= 8; ++i) {
        // `share` goes from -1 to 1 across the rim. The parabola lets the beads follow its sagging
        // edge: 1 below it at both ends, 6 below in the middle.
        const double share = i / 4. - 1;
        figure.add(matter::cast(metal::gold), disc({42 + half * share, rim + 1 + 5 * (1 - share * share)}, 2.5));
    }
    figure.add(matter::cast(metal::gold), disc({42, top}, 3.6));
    figure.lamp({42, rim - 12}, 40, {0xffb040, .35});
}

// A nautilus whose shell has a golden rim, like a hunting horn.
void nautilus(Figure& figure, double phase) {
    const double breath = swing(phase);
    for (int i = 0; i < 7; ++i) {
        const double y = 52 + 4.4 * i, wave = 4 * std::sin(fullTurn * phase + i * .9);
        figure.add(matter::wax, strand({{76, y}, {90, y + wave * .4 + i - 4}, {103 + 4 * breath, y + wave + 2 * (i - 3)}}, 6, 2),
                   along({76, 0}, {106, 0}, {0xd85a7a, 0xffd0c0}));
    }
    figure.add(matter::hide, oval({78, 62}, 14, 20), 0xe0708a);
    figure.add(matter::pearl, blob("80,86 52,90 20,80 4,52 10,22 38,4 68,8 88,28 92,46 | 82,56 |"),
               around({52, 36}, 62, {0xfffaf0, 0xfff0dc, 0xe8c0a0}), [](cairo_t* c) {
        // Stripes .2 wide at steps of .36 leave gaps of .16. Thirteen of them cover about 4.5
        // radians, and the rest stays plain. They run to a radius of 62, past the shell's edge, so
        // that none ends short.
        for (int i = 0; i < 13; ++i) {
            const double angle = -.7 - i * .36, next = angle - .2;
            painted(blob({{48, 42, corner}, polar({48, 42}, angle, 30), polar({48, 42}, angle - .06, 62), polar({48, 42}, next, 62),
                          polar({48, 42}, next + .05, 30)}), 0xd8481c)(c);
        }
        painted(disc({50, 44}, 15), {0xfff4e4, .9})(c);
        Line spiral;
        for (double turn = 0; turn < 2.6 * pi; turn += .5) spiral.push_back(polar({50, 44}, -turn, 2 + 3 * turn));
        drawn(curve(spiral), {0x8a2c10, .8}, 2)(c);
    });
    // The golden rim follows the shell, whose edge it covers; the eye comes last.
    figure.add(matter::cast(metal::gold), drawn(curve("81,56 93,45 90,30"), white, 4.4));
    roundEye(figure, {.centre = {80, 62}, .radius = 5.6, .bright = 0xa8f06a, .dark = 0x2c7a20, .lid = 0xe0708a, .slit = .5});
}

}  // namespace art::fishing_castrevel2_multiplayer
