/*
 * Draws the dragon and the volcano, the two symbols with a nameplate, from a wing and a head that
 * can be placed at any point and size. Wing and head are written in their own units around {0, 0},
 * and a local function turns, scales and moves their shapes into the figure. In both symbols one
 * pulse of the phase drives the moving parts, so they swell and sink together. The nameplate is
 * added after the picture and before the outline.
 */
#include "media/parts/Eyes.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_sarvenith/Symbols.h"

namespace art::slot_sarvenith {

void dragonWing(Figure& figure, Point shoulder, double size, double turn, double side) {
    // The turn comes before the mirroring, so two wings with the same turn and opposite sides stay
    // mirror images. The colours below do not pass through here; they run from 64 * size above the
    // shoulder to 10 * size below it, whatever the turn.
    const auto laid = [&](const Shape& shape) { return moved(scaled(turned(shape, {0, 0}, turn), {0, 0}, size * side, size), shoulder); };
    figure.add(matter::hide, laid(blob("0,0 | 4,-36 18,-62 | 34,-66 52,-58 | 44,-48 54,-32 | 42,-26 48,-6 | 34,-6 28,10 |")),
               down(shoulder.y - 64 * size, shoulder.y + 10 * size, {0xffc848, 0xf06820, 0x981c18}));
    figure.add(matter::horn, laid(together({strand("0,0 4,-36 18,-62", 8, 4), strand("18,-62 36,-65 52,-58", 4, 1.5), strand("18,-62 40,-50 54,-32", 3.4, 1.5),
                                            strand("18,-62 34,-38 48,-6", 3.4, 1.5), strand("18,-62 14,-72", 5, 1)})), 0x8c3414);
}

void dragonHead(Figure& figure, Point at, double size, double gape) {
    // Only shapes can go through laid. Colour runs, the field of scales and the eye's centre and
    // radius need at and size worked in by hand, or they would stay behind when the head is moved
    // or resized.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), at); };
    // The jaw turns about {10, 10} in the head's own units before it is laid. The lower teeth and
    // the tongue use the same turn and so stay in the jaw, while the dark mouth behind them keeps
    // still.
    const auto jaw = [&](const Shape& shape) { return laid(turned(shape, {10, 10}, -gape)); };
    const Paint ivory = down(at.y - 46 * size, at.y, {0xfff8dc, 0xd8a858});
    figure.add(matter::horn, laid(strand("2,-18 14,-34 34,-46", 10, 1.5)), 0xb88c50);
    for (const char* spike : {"16,-6 46,-14", "16,4 46,4", "12,12 38,22"}) figure.add(matter::horn, laid(strand(spike, 14, 1)), 0x20b8a0);
    figure.mark(laid(facet("12,6 -44,4 -34,24 6,18")), 0x580818);
    // The lower teeth come before the jaw's hide, which covers their roots at y = 14 and leaves
    // the tips at y = 5 showing.
    for (const double x : {-38., -29., -20.}) figure.add(matter::horn, jaw(facet({{x - 3, 14}, {x, 5}, {x + 3, 14}})), white);
    figure.add(matter::wax, jaw(strand("0,11 -16,8 -32,9", 6, 2)), 0xff6880);
    figure.add(matter::hide, jaw(blob("20,6 | -10,13 -44,12 | -42,20 | -34,30 | -28,22 -2,26 16,22")), down(at.y, at.y + 34 * size, {0xf8a048, 0xb84c18}));
    // The foremost tooth, at x = -44, reaches down to 17 and the others to 13. The skull is added
    // next and hides their roots.
    for (const double x : {-44., -34., -25., -16.}) figure.add(matter::horn, laid(facet({{x - 3.4, 4}, {x, x < -40 ? 17. : 13.}, {x + 3.4, 4}})), white);
    figure.add(matter::hide, laid(blob("24,-8 12,-22 -8,-24 -20,-14 -36,-13 -46,-17 -53,-7 -50,6 | -24,7 -2,8 | 8,16 22,10")),
               down(at.y - 24 * size, at.y + 16 * size, {0xffc070, 0xe87428, 0xb04414}),
               clipped(laid(disc({18, 0}, 22)), scales(at - Point{10, 30} * size, at + Point{30, 20} * size, 5 * size, 0,
                                                       [](Point) { return Colour(0xe87428); })));
    figure.add(matter::horn, laid(strand("10,-14 28,-26 52,-30", 12, 1.5)), ivory);
    figure.add(matter::horn, laid(strand("-38,-12 -36,-22 -30,-28", 7, 1)), ivory);
    eyeIn(figure, {.centre = at + Point{-9, -8} * size, .radius = 5.4 * size, .bright = 0xd8ff60, .dark = 0x20a838, .lid = 0xe87428,
                   .white = 0xffe860, .slit = .4},
          laid(almond({-18, -5}, {1, -12}, 5.4, 5.4)));
    figure.add(matter::hide, laid(strand("-21,-10 -8,-17 6,-17", 3, 6)), 0xa83c14);
    figure.mark(laid(oval({-45, -8}, 3, 2, -.6)), 0x380808);
}

void dragon(Figure& figure, double phase) {
    const double roar = pulse(phase, 2);
    // As roar goes from 0 to 1 the wing's turn goes from .05 to -.17, the gape from .14 to .38 and
    // the fire's size from .8 to 1.
    dragonWing(figure, {102, 86}, .82, .05 - .22 * roar);
    const Line neck = "74,44 96,62 92,88 80,114";
    // The spikes are added before the neck, so that its hide covers their inner ends.
    for (const Point at : placesAlong("96,48 110,68 108,92 102,108", 13)) figure.add(matter::horn, leaf(at - Point{8, 0}, at + Point{11, -3}, 6), 0x20b8a0);
    figure.add(matter::hide, strand(neck, 32, 52), 0xe87428, [](cairo_t* c) {
        scales({50, 30}, {122, 122}, 6, 1.5, [](Point at) { return mix(0xf89040, 0xa83c14, smooth(60, 124, at.x)); })(c);
        const Line belly = "66,56 80,70 74,90 60,114";
        painted(strand(belly, 14, 26), 0xffe0a0)(c);
        drawn(rungs(belly, 14, 26, 9), 0xb86820, 1.2)(c);
    });
    dragonHead(figure, {68, 48}, .98, .14 + .24 * roar);
    // The three flames are scaled about their shared root, the largest first, so the paler ones
    // lie inside. The root {34, 62} is in the open mouth of the head at {68, 48}; move one and the
    // other must follow.
    figure.mark(placed([&](cairo_t* c) {
        for (const auto& [colour, reach] : {std::pair{0xff5410u, 1.}, {0xffb428u, .74}, {0xfff8c0u, .44}})
            painted(scaled(blob("0,0 | -14,0 -30,8 | -24,12 -32,28 | -22,25 -18,42 | -10,26 -4,28 | -3,12"), {0, 0}, reach, reach), colour)(c);
    }, {34, 62}, .8 + .2 * roar));
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 118});
    figure.outline({0x240604, .95});
}

void volcano(Figure& figure, double phase) {
    const double burst = pulse(phase, 2);
    for (const Point at : Line("44,30 106,30 58,18 92,18 75,16"))
        figure.add(matter::cloth, together({disc(at, 13 + burst), disc(at + Point{-9, 6}, 9), disc(at + Point{9, 6}, 9)}),
                   down(2, 46, {0xa898c0, 0x584868, 0xd06040}));
    // Even flames are 42 long and odd ones 32, plus up to 7 while burst is at most 1. In C++ -3 %
    // 2 is -1, which still counts as odd here, so both sides match. The cone is added later and
    // covers the flames' root.
    for (int i = -3; i <= 3; i++)
        figure.add(matter::wax, leaf({75, 56}, Point{75, 56} + dial(i * .3, (i % 2 ? 32 : 42) + 7 * burst), 5.4, i),
                   down(10, 56, {0xff5410, 0xffb428, 0xfff8c0}));
    const Shape cone = blob("57,48 | 66,52 75,49 84,52 93,48 | 106,78 142,114 | 8,114 | 44,78");
    figure.add(matter::stone, cone, along({30, 60}, {120, 100}, {0x8c7ca8, 0x504068, 0x282038}), [](cairo_t* c) {
        for (const char* gully : {"62,54 50,86 30,114 46,114", "88,54 100,88 112,114 126,114", "76,60 72,114 84,114"}) painted(facet(gully), {0x140c28, .4})(c);
    });
    figure.add(matter::wax, together({strand("56,49 75,53 94,49", 7, 7), strand("63,52 60,70 50,84 44,104", 9, 3),
                                      strand("76,52 78,68 72,82 76,100", 11, 4), strand("88,52 94,70 104,90", 8, 3)}),
               down(46, 106, {0xfff4a0, 0xffa018, 0xf03c0c}));
    // Sparks rise and drift away from the middle at x = 75. At burst 1 the one at {22, 56} moves
    // by {-5.3, -8}, to {16.7, 48}.
    for (const Point at : Line("22,56 128,54 34,70 118,72")) figure.add(matter::wax, disc(at + Point{(at.x - 75) * .1 * burst, -8 * burst}, 3.6), 0xffb428);
    figure.shine({75, 50}, 40, {0xffa030, .3 + .4 * burst});
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x140618, .95});
    figure.halo({75, 56}, 62, {{0, {0xffc040, .8}}, {1, {0xffa020, 0}}});
}

}  // namespace art::slot_sarvenith
