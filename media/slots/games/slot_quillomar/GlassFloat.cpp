/*
 * Draws a glass ball in a net of rope. The glass comes first, the ropes and their knots go over
 * it, and the highlights come last, so that they also fall on the rope. The ball and the net share
 * one centre and radius, which keeps the ropes on the glass when either is changed.
 */
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_quillomar/Palette.h"
#include "media/slots/games/slot_quillomar/Symbols.h"

namespace art::slot_quillomar {

static const Point centre{75, 68};
static const double radius = 53;
static const Colour hemp = 0xf0cc90, hempDark = 0x8a5a2c;

static void ball(Figure& figure) {
    Tones glass{{0, 0xd8ffb8}, {.35, 0x4ee08a}, {.7, 0x0f9a6a}, {.92, 0x065a50}, {1, 0x7affc8}};
    figure.add({.depth = .8, .ambient = .84, .diffuse = .42, .gloss = 1, .focus = 34, .rim = 1.4}, disc(centre, radius),
               around({centre.x + 12, centre.y + 18}, radius * 1.5, glass));
    // The remainder of x gives the bubbles sizes from 3 to 5: x 62 leaves 2 and gives 5, x 84
    // leaves 0 and gives 3.
    for (Point at : {Point{62, 88}, {92, 96}, {100, 70}, {52, 62}, {84, 48}, {70, 104}})
        bubble(figure, at, 3 + std::fmod(at.x, 3), 0xc8ffd8);
}

// A twisted rope: a pale strand with dark lines across.
static void rope(Figure& figure, const Line& line, double width) {
    // The count of dark lines follows the straight distance between the ends: 40 at width 4 gives
    // 15 + 6 = 21. The loop at the top ends where it starts, so its distance is 0 and only the 6
    // remain. The line must not be empty.
    Drawing twist = drawn(rungs(line, width, width, int(distance(line.front(), line.back()) / width * 1.5) + 6, .6),
                          alpha(hempDark, .7), width * .2);
    figure.add(matter::cloth, strand(line, width, width), hemp, twist);
}

static void knot(Figure& figure, Point at, double size) {
    figure.add(
        matter::cloth, oval(at, size, size * .85, .4), around(at, size, {{0, hemp}, {1, mix(hemp, hempDark, .5)}}),
        drawn(curve({{at.x - size, at.y + size * .4}, {at.x, at.y - size * .2}, {at.x + size, at.y - size * .5}}),
              alpha(hempDark, .7), size * .2));
}

static void net(Figure& figure) {
    // A point on the ball. The ropes of the net run over it like meridians.
    auto onBall = [](double u, double v) {
        // The cosine narrows the net towards the top and bottom of the ball.
        return Point{centre.x + radius * std::sin(u) * std::cos(v), centre.y + radius * std::sin(v)};
    };
    for (int direction : {-1, 1})
        for (int i = -2; i <= 2; i++) {
            Line line;
            // The limit is a little over 1.35 so that rounding in the sum can't drop the last
            // point.
            for (double v = -1.35; v <= 1.36; v += .27) line.push_back(onBall(i * .62 + direction * v * .55, v));
            rope(figure, line, 3.4);
        }
    // Rope i leaning one way meets rope i + 1 leaning the other way halfway between them, where
    // .55 * v = .31, so v is about .56. A new spacing or slant moves these crossings.
    for (int i = -2; i <= 2; i++)
        for (double v : {-.56, .56}) knot(figure, onBall(i * .62 + .31 * (i < 2 ? 1 : 0), v), 4);
    for (int i = -2; i <= 2; i++) knot(figure, onBall(i * .62, 0), 4.2);
}

void glassFloat(Figure& figure, double phase) {
    figure.view({4, -3}, 143);
    figure.light = moonLight();
    ball(figure);
    net(figure);
    rope(figure, {{75, 18}, {66, 10}, {70, 3}, {80, 3}, {84, 10}, {75, 18}}, 4);
    knot(figure, {75, 17}, 6.5);
    knot(figure, {75, 120}, 7);
    figure.smudge(oval({52, 44}, 15, 8, -.8), {0xffffff, .8}, .8);
    const double sweep = moment(phase, .5, .9);
    // The gleam crosses from left to right with the phase and is at the ball's middle, x 75, at
    // phase .5.
    if (sweep > 0) figure.shine({lerp(30, 120, phase), 68}, 34, {0xe0fff0, .8 * sweep});
    figure.outline({0x042a28, .95}, 1.1);
}

}  // namespace art::slot_quillomar
