/*
 * Paints a train rushing at the viewer out of a tunnel of light. Background, streaks and rails
 * share one vanishing point, which makes the speed and depth agree; the nose is drawn over them,
 * and its lamps light the picture after it is in place. The scenes before the lobby use a
 * different tunnel.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/places/places.h"
#include "media/paint/Noise.h"
#include "media/parts/Scenery.h"

namespace art::hall {

namespace express {

constexpr Point vanishing{480, 236};

// What rushes past: long thin wedges that all come from one point.
void streaks(Layer& picture) {
    Dice dice(11);
    Layer lights = picture.blank();
    for (int i = 0; i < 90; ++i) {
        // All four values are drawn before the test below, so a skipped streak still uses up its
        // share of the sequence. Separate declarators also fix the order of the draws.
        const double way = dice.between(0, 2 * pi), from = dice.between(90, 360), length = dice.between(120, 460), half = dice.between(.0016, .007);
        // The limit .24 drops ways within about 14 degrees of the vertical, roughly 15 in 100 of
        // them.
        if (std::abs(std::sin(way)) < .24) continue;  // nothing runs straight up or down
        // The first test wins: i = 21 divides by both 7 and 3 and turns out orange, not pale.
        const Colour light = i % 7 == 0 ? Colour(0xffb060) : i % 3 ? Colour(0x4a9aff) : Colour(0xc8f0ff);
        // The width is an angle, so a streak widens with distance: at the farthest, 360 + 460 =
        // 820 from the point, a half of .007 gives nearly 6 on each side.
        painted(facet({vanishing + dial(way, from), vanishing + dial(way - half, from + length), vanishing + dial(way + half, from + length)}),
                along(vanishing + dial(way, from), vanishing + dial(way, from + length), {{0, alpha(light, 0)}, {1, alpha(light, dice.between(.25,
                        .8))}}))(lights);
    }
    blur(lights, .8);
    lights.put(picture, 1, CAIRO_OPERATOR_ADD);
}

void track(Layer& picture) {
    for (const double side : {-1., 1.})
        for (const auto& [foot, half] : {std::pair{300., 5.}, {520., 7.}}) {
            // The inner rails reach the bottom at x = 180 and 780, the outer ones at -40 and 1000,
            // beyond the picture's sides.
            const Point end{480 + side * foot, 640};
            painted(facet({vanishing + Point{side * 2, 14}, end - Point{half, 0}, end + Point{half, 0}}),
                    along(vanishing, end, {{0, {0x8ac8ff, 0}}, {.5, {0x8ac8ff, .3}}, {1, {0xe8f8ff, .95}}}))(picture);
        }
}

// Its nose, from the front: white over blue, a dark window, two lamps that blaze.
void nose(Layer& picture) {
    // The nose is centred on x = 485, not on the 480 of the rails: the lamps, hull and side lines
    // all mirror about it. Moving one means moving the others. The later tests against 480 only
    // tell the left lamp from the right.
    const Point lamps[] = {{322, 592}, {648, 592}};
    for (const Point at : lamps) glowSpot(picture, at, 190, {0x4a9aff, .5});
    Figure p(picture, {200, 360, 570, 330});
    const Shape hull = blob({{264, 690, corner}, {270, 610}, {292, 552}, {338, 498}, {400, 452}, {485, 436}, {570, 452}, {632, 498}, {678, 552}, {700, 610},
                             {706, 690, corner}});
    p.add(matter::porcelain, hull, along({264, 0}, {706, 0}, {{0, 0x08144c}, {.16, 0x2450b8}, {.42, 0x4a86ec}, {.7, 0x1c48b0}, {1, 0x081244}}),
          [](cairo_t* c) {
        painted(blob({{240, 700, corner}, {250, 632}, {360, 612}, {485, 634}, {610, 612}, {720, 632}, {730, 700, corner}}), down(610, 660, {0x2a8aff,
                0x0c3ac0}))(c);
        drawn(curve("250,625 330,618 485,638 640,618 720,625"), 0xffd040, 5)(c);
        for (const double side : {-1., 1.})
            drawn(curve({{485 + side * 128, 470}, {485 + side * 150, 540}, {485 + side * 108, 612}}), {0xe8f4ff, .9}, 6)(c);
    });
    const Shape window = blob("372,700 | 374,612 400,578 | 485,564 | 570,578 596,612 | 598,700 |");
    p.add(matter::glass, window, down(564, 660, {0x1c3470, 0x080f2c, 0x0c1c4c}), [](cairo_t* c) {
        painted(facet("404,560 440,560 400,700 360,700"), {0xa8e0ff, .3})(c);
        painted(facet("580,560 592,560 566,700 552,700"), {0xa8e0ff, .2})(c);
    });
    // The frame strokes the same shape as the glass, so the two stay together if the window
    // changes.
    p.add(matter::cast(metal::chrome), drawn(window, white, 4));
    for (const Point at : lamps) {
        p.add(matter::cast(metal::chrome), oval(at, 35, 22, at.x < 480 ? -.24 : .24));
        p.mark(oval(at, 28, 16, at.x < 480 ? -.24 : .24), around(at, 28, {0xffffff, 0xffffff, 0xbfe8ff}));
    }
    p.outline({0x040c2c, .95}, 1.4);
    place(picture, p.canvas, 10);
    // The glare waits until the nose is placed, so that it spills over the metal; the wide glow at
    // the start lies behind it. The beams spread outwards, from 322 to 92 on the left and from 648
    // to 878 on the right.
    for (const Point at : lamps) {
        glowSpot(picture, at, 84, {0xd8f0ff, .7});
        added(painted(oval(at, 130, 2.4), fading(at, 130, {0xd8f0ff, .8})))(picture);
        beam(picture, at, 34, {at.x + (at.x < 480 ? -230 : 230), 690}, 190, {0xa8d8ff, .34}, 8);
    }
}

}  // namespace express

void expressLine(Layer& picture, Scene scene) {
    if (beforeLobby(scene)) return lightTunnel(picture, scene);
    filled(around(express::vanishing, 620, {{0, 0x3a86e8}, {.16, 0x1c4cb4}, {.45, 0x0c2468}, {1, 0x040a2a}}))(picture);
    express::streaks(picture);
    limelight(picture, 0x020618);
    express::track(picture);
    express::nose(picture);
    // Grading comes last so that it takes in the nose and its lights along with the background.
    grade(picture, .08, 1.1, 0);
}

}  // namespace art::hall
