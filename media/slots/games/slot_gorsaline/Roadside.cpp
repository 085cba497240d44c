/*
 * Draws two of the reel symbols as stacks of parts in which later ones lie over earlier ones. Each
 * motion is worked out afresh from `phase`, with no state kept between calls, so any phase can be
 * drawn on its own. The outline comes last in both, so that it goes round everything.
 */
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_gorsaline/Symbols.h"

namespace art::slot_gorsaline {

void trafficLight(Figure& figure, double phase) {
    for (double y : {10., 42., 74.})
        figure.addPair(matter::lacquer(2), facet({{54, y}, {24, y}, {54, y + 26}}), 0xffc81c, drawn(curve({{30, y - 4}, {60, y + 16}}), 0x181420, 5));
    figure.add(matter::forged(metal::chrome, 3), plate(49, 2, 52, 110, 14));
    figure.add(matter::lacquer(3), plate(53, 6, 44, 102, 11), 0x20243c);
    int number = 0;
    for (const Colour colour : {0xff2838, 0xffc020, 0x28f060}) {
        const Point lens{75, 24. + number * 32};
        // `number` is raised here, after `lens` has used it. The lamps get the moments .2, .48 and
        // .76, so they light up from top to bottom.
        const double lit = moment(phase, .2 + .28 * number++, .36);
        figure.add(matter::gem, disc(lens, 14.5), around(lens, 15, {{0, mix(colour, white, .6 + .4 * lit)}, {.5, colour}, {1, colour * .7}}));
        figure.lamp(lens, 22 + 16 * lit, alpha(colour, .35 + .6 * lit));
    }
    nameplate(figure, "SCATTER", scatterViolet, metal::chrome, {75, 119});
    figure.outline({0x080818, .95});
}

void lemonade(Figure& figure, double phase) {
    figure.add(matter::glass, wire("98,52 122,52 128,76 120,102 98,106", 11), 0xb8e8f8);
    const Line straw{{72, 60}, {82, 14 - 2 * pulse(phase, 2), corner}, {104, 6}};
    figure.add(matter::lacquered, wire(straw, 6.5), white, drawn(rungs(straw, 9, 9, 9), neonPink, 3.4));
    figure.add(matter::glass, blob("30,34 | 104,34 | 102,118 96,128 | 38,128 | 32,118"), 0xc8f0ff);
    figure.add(matter::lacquer(9), plate(36, 42, 62, 76, 6), down(42, 118, {0xfffa90, 0xffe024, 0xf0a810}), [&](cairo_t* c) {
        for (double x : {48., 67., 86.}) drawn(curve({{x, 70}, {x, 108}}), {0xffffff, .3}, 9)(c);
        // The bubbles rise as `phase` grows and start again at the bottom. The first is at y 45 at
        // phase 0, at 41 at .05 and at 117 at .1. A whole phase shifts them by 80, the length of
        // their path, so the loop has no seam.
        for (int i = 0; i < 14; i++)
            painted(disc({40. + i * 23 % 54, 40 + std::fmod(i * 31 + 5 + 80 * (1 - phase), 80)}, 1.5 + i % 3 * .6), {0xffffff, .85})(c);
    });
    for (double x : {52., 72., 88.})
        figure.add(matter::lacquer(3), turned(plate(x - 10, 28 + int(x) % 7, 20, 20, 4), {x, 40}, x + .2 * swing(phase, 2)), 0xe8fcff);
    figure.add(matter::glass, wire("30,35 66,38 104,35", 5), 0xe0f8ff);
    figure.add(matter::wax, disc({32, 32}, 23), 0x88d828, painted(disc({32, 32}, 19.5), 0xfaffe0));
    // The wedges are pi / 4, about .785, apart but only .64 wide; the gaps show the pale flesh
    // between them.
    for (int i = 0; i < 8; i++)
        figure.mark(facet({Point{32, 32} + dial(i * pi / 4, 2.5), Point{32, 32} + dial(i * pi / 4 - .32, 18),
                           Point{32, 32} + dial(i * pi / 4 + .32, 18)}), 0xd0ec38);
    figure.mark(spots(40, {34, 96}, {100, 126}, .7, 1.4, {0xffffff, .7}));
    figure.outline({0x0c2838, .95});
}

}  // namespace art::slot_gorsaline
