/*
 * Draws the game's aircraft: a biplane that can be placed anywhere, a symbol in which it rolls
 * before a ring of smoke, and a seaplane on the water. The biplane is built around its nose at the
 * origin and then scaled, turned and moved, in that order. The seaplane is drawn in place and
 * rocks about one point.
 */
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_jurrevain/Symbols.h"

namespace art::slot_jurrevain {

void biplane(Figure& figure, Point nose, double size, double bank, double phase) {
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, bank), nose); };
    const auto both = [&](const Shape& shape) { return laid(together({shape, mirrored(shape, 0)})); };
    // These tones are tied to the nose and the size but not to the bank, so the light keeps coming
    // from above while the plane rolls.
    const Paint red = down(nose.y - 50 * size, nose.y + 40 * size, {0xff7050, 0xe81c20, 0xa80c18});
    const Matter steel = matter::cast(metal::silver);
    // The lower wing, the pilot's head and the upper wing follow from back to front. The upper one
    // spans 63 to each side plus half its thickness of 14, which gives 140 at size 1.
    const auto wing = [&](double y, double half) {
        figure.add(matter::lacquered, laid(wire({{-half, y - 2}, {0, y}, {half, y - 2}}, 14)), red, painted(both(plate(half - 16, y - 12, 8, 24)), 0xfff4dc));
    };
    figure.add(steel, both(wire("10,16 25,38", 3.6)));
    figure.add(matter::hide, both(plate(21, 28, 10, 22, 5)), 0x303040);
    figure.add(steel, both(together({wire("47,-34 43,10", 3.4), wire("45,-32 20,8", 1.4), wire("20,-32 43,8", 1.4), wire("18,-34 12,-14", 2.6)})));
    wing(12, 54);
    figure.add(matter::hide, laid(disc({0, -24}, 9)), 0x985828, painted(both(disc({4, -25}, 3.4)), 0xb8f0ff));
    wing(-39, 63);
    figure.add(matter::lacquered, laid(oval({0, 2}, 23, 24)), red);
    figure.add(steel, laid(disc({0, 2}, 17)));
    figure.mark(painted(laid(disc({0, 2}, 13.5)), 0x181c28, painted(laid(star({0, 2}, 7, 13, 6)), 0x8894a8)));
    figure.mark(laid(disc({0, 2}, 35)), {0xffffff, .14});
    // The propeller makes two whole turns while the phase goes from 0 to 1, so it ends where it
    // began. The faint disc beneath shows the circle that it sweeps.
    figure.add(matter::wood, laid(turned(together({leaf({0, 2}, {37, 2}, 5), leaf({0, 2}, {-37, 2}, 5)}), {0, 2}, -.9 + phase * 2 * fullTurn)), 0xffc868);
    figure.add(matter::lacquered, laid(disc({0, 2}, 6)), 0xffd828);
}

void loopingBiplane(Figure& figure, double phase) {
    const Point middle{75, 60};
    figure.mark(disc(middle, 52), down(8, 112, {0x38a8ff, 0xc8f0ff}));
    std::vector<Shape> trail;
    // The puffs are about 12.3 apart and two neighbouring radii add up to 13, so the ring has no
    // gaps. An even count keeps large and small alternating where it closes.
    for (int i = 0; i < 26; i++) trail.push_back(disc(polar(middle, i * fullTurn / 26, 51), i % 2 ? 5.6 : 7.4));
    figure.add(matter::porcelain, together(trail), white);
    // One full turn is added over the phase, so the plane ends at the tilt of -.22 from which it
    // started. It shrinks from .96 to .76 as pulse goes from 0 to 1.
    biplane(figure, middle + Point{0, 3}, .96 - .2 * pulse(phase), -.22 + fullTurn * smooth(0, 1, phase), phase);
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 119});
    figure.outline({0x141830, .95});
}

void seaplane(Figure& figure, double phase) {
    // The water and the foam are drawn without this turn, so the sea stays level while the plane
    // rocks.
    const auto laid = [&](const Shape& shape) { return turned(shape, {75, 70}, .1 + .05 * swing(phase, 2)); };
    const Paint yellow = down(26, 90, {0xfff478, 0xffc810, 0xe08808});
    const Matter steel = matter::cast(metal::silver);
    figure.add(matter::enamel, blob("12,118 40,108 80,112 122,106 142,116 118,129 70,131 30,128"), down(106, 131, {0x78f0ff, 0x1888e0}));
    // This wing lies behind the body and has to come before it; the near wing is added after the
    // body.
    figure.add(matter::lacquered, laid(blob("48,44 | 22,22 30,15 46,18 80,42 |")), yellow, painted(laid(disc({26, 16}, 13)), 0x1858c8));
    figure.add(steel, laid(together({wire("44,78 40,102", 3.4), wire("76,78 84,102", 3.4), wire("46,80 82,102", 2)})));
    figure.add(matter::lacquered, laid(blob("108,54 | 122,22 136,17 141,28 138,60 |")), yellow, painted(laid(plate(128, 10, 20, 60)), 0x1858c8));
    figure.add(matter::lacquered, laid(blob("14,64 20,52 38,49 | 50,37 | 80,38 104,50 140,54 | 138,62 | 92,78 48,85 22,80")), yellow,
               all({painted(laid(together({facet("42,53 52,41 62,41 62,54"), plate(66, 44, 13, 11, 3)})),
                            down(38, 56, {0xe0faff, 0x2878d0})), drawn(laid(curve("16,68 80,67 140,57")), 0x1858c8, 4.6)}));
    figure.add(matter::lacquered, laid(blob("52,36 | 82,34 | 122,74 120,82 104,81 |")), yellow, painted(laid(disc({120, 82}, 16)), 0x1858c8));
    figure.add(steel, laid(blob("12,103 34,98 80,99 116,99 | 90,112 36,115")));
    figure.add(matter::lacquered, laid(oval({14, 66}, 7, 7.4)), 0xe82828);
    // Seen from the side, the turning propeller is a thin oval whose half height shrinks from 29
    // to 13.
    figure.add(matter::wood, laid(oval({11, 66}, 3, 29 - 16 * pulse(phase, 3))), 0xf0e0c8);
    foam(figure, "14,112 50,120 90,119 126,110", 5);
    figure.outline({0x141830, .95});
}

}  // namespace art::slot_jurrevain
