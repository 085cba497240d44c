// The egg in its nest, which is worth most.
#include "media/paint/Noise.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/sculpt/Sculpture.h"
#include "media/slots/games/slot_lamberosk/Symbols.h"

namespace art::slot_lamberosk {

void speckledEgg(Figure& figure, Point centre, double size, double turn) {
    Sculpture egg;
    Mass& shell = egg.mass({.gloss = .8, .focus = 40, .fuzz = .2, .flesh = .3}, 1).on(Joint({centre.x, centre.y, 0}, {.turn = .3, .tilt = turn}));
    shell.turnery(scaled(blob("0,-48 | 10,-46 23,-34 37,4 27,36 12,46 0,48 |"), {0, 0}, size, size), {}, 0xfff2cc);
    int number = 0;
    for (const Point at : Line("-10,-30 14,-20 -22,-6 2,0 26,10 -14,22 10,30 -32,14 6,-42 -4,-15 17,-3 -4,40")) {
        const double r = (number < 7 ? 7.4 : 3.4) * size;
        shell.dye(Vec{at.x, at.y, 34} * size, {r, r * .8, 34 * size}, 0x10a8c8, .15, number++);
    }
    egg.put(figure);
}

static void nest(Figure& figure) {
    Dice random(5);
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

// It trembles, and its tip flies off: fire gems lie in it.
void hatching(Figure& figure, double t) {
    const double open = smooth(.35, 1, t);
    if (open == 0) {
        speckledEgg(figure, {75, 56}, 1.04, .12 * std::sin(60 * t));
    } else {
        const Line crack{"30,46 | 42,54 | 52,44 | 63,55 | 75,45 | 87,56 | 98,45 | 108,54 | 120,46 |"};
        const auto half = [&](const char* rest, Point by, double turn) {
            figure.stamp([&](cairo_t* c) {
                Figure shell(c);
                cairo_translate(shell.canvas, by.x, by.y);
                clipped(turned(facet(joined({crack, rest})), {75, 40}, turn), [&](cairo_t* within) {
                    Figure whole(within);
                    speckledEgg(whole, {75, 56}, 1.04, turn);
                    whole.canvas.put(within);
                })(shell.canvas);
                shell.canvas.put(c);
            });
        };
        figure.lamp({75, 50}, 60 * open, {0xffc840, .8});
        Sculpture gems;
        Mass& amber = gems.mass({.gloss = 1.1, .focus = 60, .flesh = .5, .glow = .6}, 0);
        for (const auto& [x, lean, high] : {std::tuple{-12., -.4, 20.}, {12., .4, 22.}, {0., 0., 30.}})
            amber.limb({75 + x, 62, 0}, 11, {75 + x + std::sin(lean) * high, 60 - high * open, 4}, 3, x == 0 ? 0xff7a1c : 0xffb02c);
        gems.put(figure);
        half("120,120 30,120", {}, 0);
        half("120,-20 30,-20", {26 * open, -20 * open}, .5 * open);
    }
    nest(figure);
    figure.outline({0x241404, .95});
}

}  // namespace art::slot_lamberosk
