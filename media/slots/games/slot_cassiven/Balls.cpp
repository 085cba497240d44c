/*
 * Draws three symbols of a billiards game: a golden ball, crossed cues behind a ball, and a racked
 * triangle. Each function derives its movement from the phase, paints from back to front and
 * closes with an outline round all that it has drawn. The cues and the numbered balls come from
 * the shared drawings in Billiards.h, while the golden ball has its own, richer shading.
 */
#include "media/paint/Typeface.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_cassiven/Billiards.h"
#include "media/slots/games/slot_cassiven/Symbols.h"

namespace art::slot_cassiven {

// The scatter: a golden billiard ball with the number 8.
void goldenBall(Figure& figure, double phase) {
    const Point middle{75, 55 - 4 * pulse(phase, 2)};
    const double roll = .3 * swing(phase);
    const Point spot = middle + Point{2 + roll * 54, 2};
    figure.add(matter::lacquered, disc(middle, 55), around(middle - Point{16, 20}, 84, {0xfff8a8, 0xffd028, 0xe88408, 0x7c3404}));
    // The dark spot narrows as it moves off centre, as it would on a sphere: with `roll` at .3 it
    // shifts by 16.2 and its half width drops from 29 to about 27.7.
    figure.add(matter::enamel, oval(spot, 29 * std::sqrt(1 - roll * roll), 29), 0x181424);
    figure.add(matter::cast(metal::gold), lettering("8", typeface::saloon.at(54), spot));
    figure.shine(painted(oval(middle + Point{-20, -32}, 19, 10, -.6), {0xffffff, .9}), 1.6);
    figure.shine({middle.x - 70 + 140 * phase, middle.y}, 34, {0xffffff, .7 * pulse(phase)});
    nameplate(figure, "SCATTER", scatterViolet, metal::gold);
    figure.outline({0x3a1c02, .95});
}

void crossedCues(Figure& figure, double phase) {
    // The butts stay in place and just the tips move, each by `clash` towards the middle.
    const double clash = 7 * pulse(phase, 2);
    figure.add(matter::forged(metal::brass, 4), blob("75,10 | 94,19 116,18 | 117,56 104,90 75,112 | 46,90 33,56 34,18 | 56,19"));
    figure.add(matter::enamel, blob("75,17 | 93,25 110,25 | 110,56 99,86 75,104 | 51,86 40,56 40,25 | 57,25"),
               around({75, 50}, 60, {0xff5a48, 0xc0142c, 0x5a0414}));
    cue(figure, {12, 112}, {134 - clash, 6}, 13);
    cue(figure, {138, 112}, {16 + clash, 6}, 13);
    poolBall(figure, {75, 60}, 26, 8, .4 * swing(phase));
    nameplate(figure, "WILD", wildGreen, metal::gold);
    figure.outline({0x200a04, .95});
}

void ballTriangle(Figure& figure, double phase) {
    // Around each of three corner centres, 50 units from the middle, an arc runs from -60 to 60
    // degrees. Its two end points are marked sharp, so the sides between the arcs stay straight.
    // Sizes 24 and 16 share the centres, which leaves a frame 8 units thick.
    const auto rack = [](double size) {
        Line edge;
        for (int side = 0; side < 3; side++)
            for (double a : {-1., -.5, 0., .5, 1.})
                edge.push_back({Point{75, 82} + dial(side * 2 * pi / 3, 50) + dial(side * 2 * pi / 3 + a * pi / 3, size), std::abs(a) == 1});
        return blob(edge);
    };
    figure.add({.relief = Relief::bevelled, .edge = 4, .gloss = .5, .rim = .6}, rack(24), along({30, 10}, {120, 130}, {0xf0b060, 0xb86428, 0x7a3414}));
    figure.mark(rack(16), 0x04301c);
    const int numbers[] = {1, 10, 3, 5, 8, 14};
    // `i` runs on across the rows, so each ball takes the next number and hops a little later.
    // Balls are 38 apart and 37.2 wide, which keeps them from overlapping.
    for (int row = 0, i = 0; row < 3; row++)
        for (int column = 0; column <= row; column++, i++)
            poolBall(figure, {75 + (column - row / 2.) * 38, 38 + row * 33 - 5 * moment(phase, .2 + i * .12, .3)}, 18.6, numbers[i]);
    figure.outline({0x241004, .95});
}

}  // namespace art::slot_cassiven
