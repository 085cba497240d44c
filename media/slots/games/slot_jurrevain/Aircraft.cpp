/*
 * Paints two aircraft that move with the phase: a biplane that flies a full loop and a seaplane
 * that rocks on the water. Each is described level in simple coordinates, and a local function
 * tilts every part by the same amount, so the parts stay joined. What belongs to the surroundings,
 * such as sea, foam and nameplate, does not pass through it and stays level. Parts go from back to
 * front, and the outline comes last.
 */
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_jurrevain/Symbols.h"

namespace art::slot_jurrevain {

// A biplane, seen from the front and without the wires of a real one: two wings, a radial engine, and the pilot who
// looks over it.
void biplane(Figure& figure, Point nose, double size, double bank, double phase) {
    // The size is applied first, then the bank about the origin, then the move, so the plane
    // always turns about its nose. A mirrored pair is made before this, while the axis is still
    // upright at x 0.
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, bank), nose); };
    const auto both = [&](const Shape& shape) { return laid(together({shape, mirrored(shape, 0)})); };
    const Paint red = 0xf02a20;
    // The tips lie 4 units higher than the middle, which gives the wings a slight V. The light
    // bands are placed from the tip, at half - 20, so they suit both spans.
    const auto wing = [&](double y, double half, double thick) {
        figure.add(matter::lacquer(5), laid(blob({{-half, y - 4 - thick / 2, corner}, {0, y - thick / 2}, {half, y - 4 - thick / 2, corner}, {half + 6, y - 3},
                                                  {half, y - 4 + thick / 2, corner}, {0, y + thick / 2}, {-half, y - 4 + thick / 2, corner},
                                                  {-half - 6, y - 3}})), red,
                   painted(both(plate(half - 20, y - 16, 11, 32)), 0xfff4dc));
    };
    figure.add(matter::cast(metal::silver), both(wire("9,18 26,38", 5)));
    figure.add(matter::hide, both(plate(20, 28, 14, 23, 6)), 0x282834);
    // The struts run from y -48 to 10, so both ends disappear under the wings that are added after
    // them.
    figure.add(matter::wood, both(wire("45,-48 42,10", 5.4)), 0xffd088);
    wing(14, 52, 15);
    // The pilot, in his cap and goggles.
    const auto his = [&](const Shape& shape) { return laid(moved(scaled(shape, {0, 0}, 1.4, 1.4), {0, 10})); };
    figure.add(matter::cloth, his(blob("0,-20 | 16,-24 34,-32 | 30,-18 10,-12")), 0xfff4e0);  // his scarf
    figure.add(matter::skin, his(oval({0, -30}, 12.6, 13)), 0xffcca0);
    figure.add(matter::hide, his(blob("-14,-30 | -13,-41 0,-46 13,-41 14,-30 | 7,-38 -7,-38")), 0x8c4c20);
    // The ends of the gradient are scaled and moved by hand but not banked, so the gleam keeps its
    // direction while the plane rolls.
    figure.add(matter::glass, his(together({disc({5.6, -33}, 5), disc({-5.6, -33}, 5)})),
               along(nose - Point{14, 46} * size, nose - Point{-8, 26} * size, {0xffffff, 0x58d0ff, 0x1878c8}));
    figure.mark(his(wire("-6,-24 0,-26 6,-24", 3.4)), 0x5c2c10);  // his moustache
    wing(-52, 62, 16);
    figure.add(matter::lacquered, laid(disc({0, 3}, 25)), red);
    figure.add(matter::cast(metal::silver), laid(disc({0, 3}, 18)));
    figure.mark(painted(laid(disc({0, 3}, 14)), 0x181c28, painted(laid(star({0, 3}, 7, 13.6, 6)), 0x98a4b8)));
    // Makes two whole turns while the phase goes from 0 to 1 and so ends where it began. It turns
    // about {0, 3}, the centre of the engine, before the bank is applied.
    figure.add(matter::wood, laid(turned(together({leaf({0, 3}, {40, 3}, 6.4), leaf({0, 3}, {-40, 3}, 6.4)}), {0, 3}, -.5 + phase * 2 * fullTurn)), 0xffd070);
    figure.add(matter::lacquered, laid(disc({0, 3}, 7)), 0xffd828);
}

void loopingBiplane(Figure& figure, double phase) {
    // The bank grows by one full turn, so the last position matches the first.
    biplane(figure, {75, 65 - 4 * pulse(phase, 2)}, .92 - .1 * pulse(phase), -.13 + fullTurn * smooth(0, 1, phase), phase);
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 119});
    figure.outline({0x141830, .95});
}

void seaplane(Figure& figure, double phase) {
    const auto laid = [&](const Shape& shape) { return turned(shape, {75, 70}, .1 + .05 * swing(phase, 2)); };
    const Paint yellow = down(26, 90, {0xfff478, 0xffc810, 0xe08808});
    const Matter steel = matter::cast(metal::silver);
    // The sea is not tilted, and neither is the foam that later covers the float, so the plane
    // rocks against a level surface.
    figure.add(matter::enamel, blob("12,118 40,108 80,112 122,106 142,116 118,129 70,131 30,128"), down(106, 131, {0x78f0ff, 0x1888e0}));
    figure.add(matter::lacquered, laid(blob("48,44 | 22,22 30,15 46,18 80,42 |")), yellow, painted(laid(disc({26, 16}, 13)), 0x1858c8));
    figure.add(steel, laid(together({wire("44,78 40,102", 3.4), wire("76,78 84,102", 3.4), wire("46,80 82,102", 2)})));
    figure.add(matter::lacquered, laid(blob("108,54 | 122,22 136,17 141,28 138,60 |")), yellow, painted(laid(plate(128, 10, 20, 60)), 0x1858c8));
    figure.add(matter::lacquered, laid(blob("14,64 20,52 38,49 | 50,37 | 80,38 104,50 140,54 | 138,62 | 92,78 48,85 22,80")), yellow,
               all({painted(laid(together({facet("42,53 52,41 62,41 62,54"), plate(66, 44, 13, 11, 3)})),
                            down(38, 56, {0xe0faff, 0x2878d0})), drawn(laid(curve("16,68 80,67 140,57")), 0x1858c8, 4.6)}));
    figure.add(matter::lacquered, laid(blob("52,36 | 82,34 | 122,74 120,82 104,81 |")), yellow, painted(laid(disc({120, 82}, 16)), 0x1858c8));
    figure.add(steel, laid(blob("12,103 34,98 80,99 116,99 | 90,112 36,115")));
    figure.add(matter::lacquered, laid(oval({14, 66}, 7, 7.4)), 0xe82828);
    // The propeller is seen from the side, so its spin shows as a change of height: 29 at rest and
    // 13 when the pulse is 1.
    figure.add(matter::wood, laid(oval({11, 66}, 3, 29 - 16 * pulse(phase, 3))), 0xf0e0c8);
    foam(figure, "14,112 50,120 90,119 126,110", 5);
    figure.outline({0x141830, .95});
}

}  // namespace art::slot_jurrevain
