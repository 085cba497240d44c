// The egg in its nest, which is worth most.
#include "media/paint/Noise.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/sculpt/Sculpture.h"
#include "media/slots/games/slot_lamberosk/Symbols.h"

namespace art::slot_lamberosk {

// The profile is only the right half of the egg, from 0,-48 to 0,48, and is turned round its
// upright axis. `size` scales the profile and the spots alike, so they keep their places on the
// shell.
void speckledEgg(Figure& figure, Point centre, double size, double turn) {
    Sculpture egg;
    Mass& shell = egg.mass({.gloss = .8, .focus = 40, .fuzz = .2, .flesh = .3}, 1).on(Joint({centre.x, centre.y, 0}, {.turn = .3, .tilt = turn}));
    shell.turnery(scaled(blob("0,-48 | 10,-46 23,-34 37,4 27,36 12,46 0,48 |"), {0, 0}, size, size), {}, 0xfff2cc);
    int number = 0;
    // The order matters: the first seven points become large spots, the other five small ones. The
    // running number also turns each spot differently, and it may step on only after the radius
    // has been chosen.
    for (const Point at : Line("-10,-30 14,-20 -22,-6 2,0 26,10 -14,22 10,30 -32,14 6,-42 -4,-15 17,-3 -4,40")) {
        const double r = (number < 7 ? 7.4 : 3.4) * size;
        shell.dye(Vec{at.x, at.y, 34} * size, {r, r * .8, 34 * size}, 0x10a8c8, .15, number++);
    }
    egg.put(figure);
}

static void nest(Figure& figure) {
    Dice random(5);
    // Two rows of eight twigs, sagging in the middle: twig 11 is column 3 of the second row, so x
    // is 55 and y about 107.9. Twigs are 30 long but start 11 apart, so they overlap.
    for (int i = 0; i < 16; i++) {
        const double x = 22 + i % 8 * 11, y = 92 + i / 8 * 9 + 7 * std::sin(pi * (i % 8 + .5) / 8);
        figure.add(matter::wood, wire({{x, y + random.between(-5, 5)}, {x + 15, y + 3}, {x + 30, y + random.between(-7, 4)}}, 5),
                   mix(0x905820, 0xe8b860, random.between(0, 1)));
    }
}

void egg(Figure& figure, double phase) {
    speckledEgg(figure, {75, 56}, 1.04, .16 * swing(phase, 3));
    nest(figure);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 119});
    figure.outline({0x241404, .95});
    figure.halo({75, 58}, 64, {{0, {0xfff0a0, .9}}, {1, {0xfff0a0, 0}}});
}

// The shell bursts, and its upper half flies off before the hunter's jaws.
void hatching(Figure& figure, double t) {
    // Both halves are cut along this one line, so their edges match. It runs left to right and the
    // remaining corners run back right to left, which closes each outline without crossing itself.
    const Line crack = "30,64 50,56 58,68 68,54 78,68 88,54 98,66 120,58";
    const double out = smooth(.15, .8, t);
    const auto half = [](const Line& edge, const char* rest) {
        return clipped(facet(joined({edge, rest})), [](cairo_t* c) {
            Figure egg(c, Area{0, -20, 150, 170});
            speckledEgg(egg, {75, 56}, 1.04);
            egg.canvas.put(c);
        });
    };
    // The hunter comes before the lower shell and the nest, so he seems to rise from inside, from
    // y 76 to 44.
    if (out > 0) hunter(figure, {75, 76 - 32 * out}, 24, .7 * out);
    figure.stamp(half(crack, "120,120 30,120"));
    figure.stamp(placed(half(crack, "120,0 30,0"), Point{52 * out, 6 - 17 * out}, 1 - .5 * out));
    nest(figure);
    figure.outline({0x241404, .95});
    if (out > 0) figure.halo({75, 58}, 64, {{0, {0xfff8b0, out}}, {.6, {0xffd850, .8 * out}}, {1, {0xffc030, 0}}});
}

}  // namespace art::slot_lamberosk
