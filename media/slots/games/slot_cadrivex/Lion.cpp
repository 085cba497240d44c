/*
 * Paints the lion as the wild symbol, with the head modelled in clay between layers of mane. Wide,
 * dark wreaths lie at the back and a narrow, bright one nearer the front; then come head, fringe,
 * muzzle, eyes, beads and nameplate. One sway value moves all the hair, in smaller shares towards
 * the face. Features in pairs are described for the left side and reflected about x = 75.
 */
#include "media/paint/Clay.h"
#include "media/parts/Eyes.h"
#include "media/parts/Fur.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_cadrivex/Palette.h"
#include "media/slots/games/slot_cadrivex/Symbols.h"

namespace art::slot_cadrivex {

static const Colour gold = 0xffb846, tan = 0xe8892a, cream = 0xfff0d4, umber = 0x5a1c0c;

static void ears(Figure& figure, double twitch) {
    for (bool right : {false, true}) {
        auto side = [&](Shape shape) { return right ? mirrored(shape) : shape; };
        // Outer and inner ear turn about the same point, 48,32, so they stay together. The turn
        // comes before the reflection, which makes the ears twitch in opposite directions.
        Shape outer = turned(oval({40, 24}, 14, 13), {48, 32}, -twitch * .2);
        Shape inner = turned(oval({42, 26}, 8.5, 8), {48, 32}, -twitch * .2);
        figure.add(matter::fur, side(outer), down(10, 38, {{0, gold}, {1, tan}}));
        figure.add(matter::fur, side(inner), down(14, 36, {{0, 0x6a2a1c}, {1, 0xe8a878}}));
    }
}

// The outline is symmetrical about x = 75, as the reflected cheeks, brows and sockets in lionHead
// expect.
static const Shape headShape =
    blob("75,20 91,22 104,33 108,50 103,66 97,80 88,95 75,101 62,95 53,80 47,66 42,50 46,33 59,22");

static void paintFace(cairo_t* c) {
    // Later coats cover earlier ones: ground colour, shaded cheeks, hairs, then the pale markings.
    // If the hairs came last they would run over the muzzle and the whisker spots.
    down(20, 100, {{0, gold}, {.5, 0xf8a43a}, {1, tan}})(c);
    cairo_paint(c);
    // The cheeks are darker, since they turn away from the lamp.
    for (bool right : {false, true}) {
        // The gradient needs its own centre on each side, 38 or 112, matching the oval it fills.
        double x = right ? 112 : 38;
        painted(oval({x, 62}, 22, 40), around({x, 62}, 34, {{0, {0xb04a14, .75}}, {1, {0xb04a14, 0}}}))(c);
    }
    // The hairs point away from 75,58, the middle of the face, so they seem to grow outwards from
    // the nose.
    hairs(900, {36, 16}, {114, 100}, {{{0, 0xffdc90}, {.5, gold}, {1, 0xb85a1c}}, 6, .35, .35, awayFrom({75, 58})})(c);
    painted(blob("69,40 81,40 85,70 75,80 65,70"),
            along({75, 38}, {75, 78}, {{0, {0xffd88a, 0}}, {.4, {0xffdc98, .8}}, {1, {0xffd88a, .7}}}))(c);
    // Pale muzzle and the pale spots under the eyes.
    painted(blob("75,76 88,74 99,82 97,94 86,101 75,104 64,101 53,94 51,82 62,74"),
            down(74, 102, {{0, cream}, {1, 0xeed0b0}}))(c);
    for (bool right : {false, true}) {
        Shape patch = leaf({66, 64}, {47, 58}, 5, -2);
        painted(right ? mirrored(patch) : patch, alpha(cream, .85))(c);
        Shape stripe = leaf({68, 42}, {60, 25}, 2.4, 1);
        painted(right ? mirrored(stripe) : stripe, alpha(umber, .45))(c);
    }
    for (int i = 0; i < 6; i++) {
        // Both divisions by 3 are whole-number ones and give the row, while the remainder gives
        // the column. For i = 4 the dot is at 59 + 2.6 - 1 = 60.6 and 86 + 3.4 + .7 = 90.1. Each
        // dot is then reflected, which makes twelve in all.
        Point dot{59 + 2.6 * (i % 3) - i / 3, 86 + 3.4 * (i / 3) + .7 * (i % 3)};
        painted(together({disc(dot, .9), mirrored(disc(dot, .9))}), alpha(umber, .8))(c);
    }
}

static void lionHead(Figure& figure) {
    Clay clay(figure);
    clay.mass(headShape, .55);
    clay.swell(blob("66,36 84,36 87,72 75,80 63,72"), 5);
    Shape cheek = oval({63, 87}, 13, 10), brow = oval({58, 42}, 13, 6, .2), socket = oval({57, 54}, 11, 8);
    clay.swell(cheek, 5).swell(mirrored(cheek), 5).swell(brow, 3).swell(mirrored(brow), 3);
    // Negative heights press the eye sockets in, while cheeks, brows and chin bulge out. The
    // colour follows in finish, over the whole modelled form.
    clay.swell(socket, -4).swell(mirrored(socket), -4).swell(oval({75, 98}, 10, 7), 3);
    clay.finish(matter::fur, paintFace);
}

// Short locks over the edge of the forehead.
static void fringe(Figure& figure, double sway) {
    // The locks go from the outside to the middle, so each overlaps its outer neighbour and number
    // 4 lies on top.
    for (int i : {0, 8, 1, 7, 2, 6, 3, 5, 4}) {
        double away = i - 4;
        // The squares of the distance bend the row into an arch. The outermost lock on the left,
        // away = -4, has its root at 54.2, 34.6 and its tip at 39, 24 before sway. The roots never
        // move.
        Point root{75 + away * 5.2, 29 + away * away * .35}, tip{75 + away * 9 + sway, 12 + away * away * .75};
        lock(figure, {root, tip, 6.5, away * .5, 0xb44c12, 0xffb848});
    }
}

static void lionMuzzle(Figure& figure) {
    Shape smile = together({curve({{75, 83}, {75, 89}}), curve("75,89 69,94 60,92.5"), curve("75,89 81,94 90,92.5")});
    figure.mark(drawn(smile, umber, 1.7));
    Matter wet{.depth = .8, .ambient = .66, .diffuse = .5, .gloss = .8, .focus = 20, .rim = .4};
    Shape nose = blob("75,71.5 86,70.5 88.5,74 83,80 75,84.5 67,80 61.5,74 64,70.5");
    figure.add(wet, nose, down(70, 84, {{0, 0xc8605a}, {.6, 0x8a2c30}, {1, 0x4c1018}}));
    // The nostrils tilt towards each other with opposite signs, chosen by which side of 75 they
    // are on.
    for (double x : {69.5, 80.5}) figure.mark(oval({x, 78}, 2.2, 1.4, x < 75 ? .5 : -.5), 0x2a060c);
}

static void lionEyes(Figure& figure, double closed) {
    for (bool right : {false, true}) {
        Eye eye{.centre = {right ? 92. : 58., 54},
                .radius = 7,
                .bright = 0xffd23c,
                .dark = 0xb4560a,
                .lid = 0xe89a3c,
                .rimWidth = 1.5,
                .closed = closed};
        Shape opening = almond({66.5, 58}, {48.5, 51}, 8, 5);
        Shape tear = strand("64,57 67.5,62 68,69", 2.6, .6);
        // The dark tear line comes before the eye, so that the eye covers its upper end.
        figure.mark(right ? mirrored(tear) : tear, {0x2c0c0a, .9});
        eyeIn(figure, eye, right ? mirrored(opening) : opening);
    }
}

void lion(Figure& figure, double phase) {
    figure.light = duskLight();
    // A sway of 2.5 reaches the outer wreath whole, the next as 1.5, the innermost as .75 and the
    // fringe as 1. The unequal shares keep the layers from sliding as one piece.
    const double sway = 2.5 * swing(phase, 2);
    mane(figure, {.centre = {75, 56},
                  .width = 71,
                  .top = 50,
                  .bottom = 66,
                  .inner = .5,
                  .count = 26,
                  .halfWidth = 10,
                  .rootColour = 0x4a1208,
                  .tipColour = 0xd84e14,
                  .sway = sway});
    mane(figure, {.centre = {75, 56},
                  .width = 60,
                  .top = 45,
                  .bottom = 56,
                  .inner = .5,
                  .count = 24,
                  .halfWidth = 9,
                  .offset = .5,
                  .rootColour = 0x6a1c0a,
                  .tipColour = 0xf27a1e,
                  .sway = sway * .6});
    // The ears go between the second and the innermost wreath, so their roots vanish in the bright
    // hair while the darker hair stays behind them.
    ears(figure, pulse(phase, 3));
    mane(figure, {.centre = {75, 58},
                  .width = 48,
                  .top = 42,
                  .bottom = 50,
                  .inner = .55,
                  .count = 24,
                  .halfWidth = 8,
                  .rootColour = 0x8a2c0c,
                  .tipColour = 0xffa838,
                  .sway = sway * .3});
    lionHead(figure);
    fringe(figure, sway * .4);
    lionMuzzle(figure);
    lionEyes(figure, moment(phase, .5, .3));
    beadString(figure, "48,33 60,37 75,38.5 90,37 102,33", 2.1, beadColours);
    sunDisc(figure, {75, 36}, 7.5, metal::copper, turquoise);
    nameplate(figure, "WILD", wildGreen, metal::copper);
    figure.outline({0x240806, .95}, 1.1);
}

}  // namespace art::slot_cadrivex
