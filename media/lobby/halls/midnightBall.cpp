/*
 * Paints a ballroom at night between two red curtains. The room is completed first, with its
 * windows, blurred lights and strings of glass, and is then mirrored in its own floor. Darker
 * edges and a beam of light follow, and the curtains hang in front of all that. Scenes before the
 * lobby are handed to mirrorHall.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/HallLight.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/paint/Noise.h"
#include "media/parts/Cloth.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art::hall {

namespace ball {

// A blue hall with tall windows, behind which distant lights are blurred. Strings of cut glass hang between the tiles.
void ballroom(Layer& picture) {
    // The windows end and the floor begins at this height, and the mirror starts 14 below it, so
    // the three stay together when it is changed.
    constexpr double floor = 506;
    filled(around({480, 330}, 620, {0x3642ac, 0x1e247c, 0x0c0e3c}))(picture);
    Figure windows(picture, {0, 60, 960, 470});
    for (const double x : {153., 371., 589., 807.}) {
        const Shape arch = blob({{x - 62, floor, corner}, {x - 62, 240, corner}, {x - 53, 170}, {x, 112}, {x + 53, 170}, {x + 62, 240, corner},
                                 {x + 62, floor, corner}});
        windows.mark(arch, down(112, floor, {0x0c1040, 0x2a2c88, 0x8a6ab0}));
        for (const double pane : {-21., 21.}) windows.mark(drawn(curve({{x + pane, 140}, {x + pane, floor}}), {0x5a62c8, .7}, 3));
        for (double y = 230; y < floor; y += 92) windows.mark(drawn(curve({{x - 62, y}, {x + 62, y}}), {0x5a62c8, .7}, 3));
        windows.mark(drawn(arch, {0x8a90f0, .6}, 5));
    }
    // Put down at .62, so the blue of the hall shows through and the windows stay in the
    // background.
    windows.canvas.put(picture, .62);
    SeededRandom random(6);
    for (int i = 0; i < 46; ++i) {
        const Point at{random.between(40, 920), random.between(120, 560)};
        const double size = random.between(4, 19), strength = random.between(.1, .3);
        // The rim at .85 is half as strong again as the middle, .3 against .2 for example, and
        // then fades to nothing. That makes a light look out of focus instead of merely soft.
        painted(disc(at, size), around(at, size, {{0, {0xffa828, strength}}, {.85, {0xffc040, strength * 1.5}}, {1, {0xffc040, 0}}}))(picture);
    }
    // Some of the lights lie as low as 560. The floor goes over them and hides whatever falls
    // below its upper edge.
    painted(plate(0, floor, 960, 140), down(floor, 640, {0x2c3490, 0x0c0e3c}))(picture);
    Figure p(picture, {0, 60, 960, 560});
    // Each string hangs midway between two windows: 262 lies between 153 and 371. Its glow goes
    // straight into the picture while the glass waits in the figure, so the light ends up behind
    // the glass.
    for (const double x : {262., 480., 698.}) {
        glowSpot(picture, {x, 320}, 120, {0xffb850, .26});
        p.add(matter::cast(metal::gold), strand({{x, 60}, {x, 486}}, 2, 2));
        for (int drop = 0; drop < 8; ++drop) {
            // Eight hooks at steps of 52 run from 116 to 480, just above the string's end at 486.
            const Point hook{x, 116 + drop * 52.};
            motif::crystal(p, hook, pi, 34, 8, drop % 2 ? 0xd0a0e0 : 0xe8c890);
            p.add(matter::cast(metal::gold), disc(hook, 4));
        }
    }
    p.outline({0x14184c, .8}, 1);
    p.canvas.put(picture, .8);
    // Comes last, because only what is already in the picture can be mirrored.
    reflect(picture, floor + 14, .5, 0);
}

// A curtain from ceiling to floor, gathered in folds. `side` is 1 or -1, towards the hall's middle.
void drape(Layer& picture, double edge, double side) {
    // Measures inwards from the curtain's edge, so one set of numbers draws both curtains: 70 in
    // is x 40 for the edge at -30 and x 920 for the edge at 990.
    const auto x = [&](double in) { return edge + side * in; };
    Figure p(picture, {0, 60, 960, 520});
    const Shape cloth = blob({{x(-20), 60, corner}, {x(70), 60, corner}, {x(62), 160}, {x(40), 262}, {x(58), 430}, {x(66), 580, corner}, {x(-20), 580,
            corner}});
    p.add(matter::silk, cloth, along({x(0), 0}, {x(70), 0}, {0x5a0416, 0xb81030, 0xf0304a}), [&](cairo_t* c) {
        // Each fold is a dark line with a light one 5 further in. The factors draw the folds
        // together at y 300, to .74 of their distance, where the cloth is gathered. The lines
        // start above the cloth and stop below it, so their ends do not show.
        for (int i = 0; i < 6; ++i) {
            const double in = 4 + i * 11.5;
            drawn(curve({{x(in), 50}, {x(in * .94), 200}, {x(in * .74), 300}, {x(in * .86), 430}, {x(in * .96), 590}}), {0x2a0010, .62}, 6)(c);
            drawn(curve({{x(in + 5), 50}, {x((in + 5) * .94), 200}, {x((in + 5) * .74), 300}, {x((in + 5) * .86), 430}, {x((in + 5) * .96), 590}}), {0xff90a0,
                    .4}, 2.4)(c);
        }
    });
    // Repeats the inner side of the cloth's outline, point by point. A change to one has to be
    // made in the other, or the gold trim leaves the edge.
    const Line hem{{x(70), 60}, {x(62), 160}, {x(40), 262}, {x(58), 430}, {x(66), 580}};
    for (const Point at : placesAlong(hem, 8)) p.add(matter::cast(metal::gold), strand({at, at + Point{side * 9, 7}}, 5, 3));
    p.add(matter::cast(metal::gold), strand(hem, 6, 6));
    p.outline({0x14020a, .9}, 1);
    // The offset follows `side`, so both curtains throw their shadow towards the middle of the
    // hall.
    shadow(picture, p.canvas, {0x02020c, .8}, {side * 8, 4}, 9);
    p.canvas.put(picture);
}

}  // namespace ball

void midnightBall(Layer& picture, Scene scene) {
    if (beforeLobby(scene)) return mirrorHall(picture, scene);
    ball::ballroom(picture);
    shadeEdges(picture, 0x04061c, .6);
    beam(picture, {480, 110}, 380, {480, 600}, 820, {0xffc878, .16}, 24);
    ball::drape(picture, -30, 1);
    ball::drape(picture, 990, -1);
    grade(picture, .08, 1.1, 0);
}

}  // namespace art::hall
