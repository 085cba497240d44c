/*
 * Draws a buffalo's head from the front, with a bird perched on it. Most paired parts are given
 * for the left side and mirrored about x 75, so a change to one side carries over to the other.
 * `buffalo` adds the parts from back to front, and the phase moves the ears, eyelids, bird and
 * breath while head, muzzle and horns keep still. The outline comes last because it has to go
 * round everything.
 */
#include "media/paint/Clay.h"
#include "media/parts/Eyes.h"
#include "media/parts/Fur.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_cadrivex/Palette.h"
#include "media/slots/games/slot_cadrivex/Symbols.h"

namespace art::slot_cadrivex {

static const Colour chestnut = 0xe07848, coffee = 0xa83e2a, night = 0x481424;
static const Colour hornPale = 0xf0dcb4, hornGrey = 0xa08a80;

static void ear(Figure& figure, bool right, double droop) {
    const Point root{46, 60};
    auto place = [&](Shape shape) {
        // The ear turns about its root before it is mirrored. Turning the mirrored shape about
        // this left root would swing the right ear across the head.
        Shape turnedEar = turned(shape, root, -droop * .25);
        return right ? mirrored(turnedEar) : turnedEar;
    };
    // The five tufts go in before the ear, so that it covers their roots and they show as a fringe
    // below. Their tips run from {12, 86} to {36, 94}.
    for (int i = 0; i < 5; i++) {
        Point tip{12. + i * 6, 86. + i * 2};
        figure.add(matter::fur, place(leaf({30. + i * 3, 66}, tip, 4, 2)), down(66, 92, {{0, coffee}, {1, 0xf8a070}}));
    }
    figure.add(matter::fur, place(leaf(root, {8, 76}, 11, 3)), along(root, {8, 76}, {{0, night}, {1, chestnut}}));
    figure.add(matter::fur, place(leaf({42, 64}, {14, 76}, 5.5, 2)), along(root, {8, 76}, {{0, night}, {1, 0xe0a890}}));
}

static void paintHead(cairo_t* c) {
    // Calling the gradient makes it the cairo source, and `cairo_paint` then fills with the
    // current source. The two lines must stay together and in this order.
    down(34, 126, {{0, chestnut}, {.5, coffee}, {1, night}})(c);
    cairo_paint(c);
    hairs(900, {40, 34}, {110, 104}, {{{0, 0xf09a68}, {.4, chestnut}, {1, night}}, 6, .4, .26, awayFrom({75, 48})})(c);
    painted(oval({75, 68}, 10, 26), around({75, 68}, 24, {{0, {0xffb088, .45}}, {1, {0xffb088, 0}}}))(c);
}

static void head(Figure& figure) {
    Shape skull = blob("75,32 96,36 107,50 106,66 98,84 95,100 88,112 75,115 62,112 55,100 52,84 44,66 43,50 54,36");
    Shape muzzle = blob("75,92 92,92 101,101 99,114 88,123 75,125 62,123 51,114 49,101 58,92");
    Shape socket = oval({56, 65}, 10, 8), brow = oval({57, 56}, 11, 5, -.25);
    Clay clay(figure);
    clay.mass(skull, .6).mass(muzzle, .9);
    // Negative heights press the eye sockets in, positive ones raise the brows and the bridge of
    // the nose. All the shaping has to be done before `finish`, which adds the coat.
    clay.swell(socket, -4)
        .swell(mirrored(socket), -4)
        .swell(brow, 4)
        .swell(mirrored(brow), 4)
        .swell(oval({75, 76}, 11, 24), 3);
    clay.finish(matter::fur, paintHead);
}

static void noseAndMouth(Figure& figure) {
    Matter wet{.depth = .7, .ambient = .66, .diffuse = .5, .gloss = .8, .focus = 16, .rim = .6};
    Shape nose = blob("75,94 91,95 94,103 86,111 75,112.5 64,111 56,103 59,95");
    figure.add(wet, nose, down(94, 112, {{0, 0x7c6a80}, {.5, 0x45344c}, {1, 0x1c1020}}));
    Shape nostril = blob("60.5,101 65,98.5 69,102 66,106.5 62,105.5");
    figure.mark(together({nostril, mirrored(nostril)}), 0x0c0610);
    figure.mark(
        drawn(together({curve({{75, 112}, {75, 116}}), curve("75,116 66,120 57,116"), curve("75,116 84,120 93,116")}),
              0x140810, 1.5));
}

static void eyes(Figure& figure, double closed) {
    for (bool right : {false, true}) {
        Eye eye{.centre = {right ? 93. : 57., 65},
                .radius = 5.6,
                .bright = 0xff9a3c,
                .dark = 0x6a240c,
                .lid = coffee,
                .rim = 0x12080c,
                .pupil = .56,
                .closed = closed};
        // The opening is given for the left eye, from x 48.5 to 66, and mirrored for the right.
        // The centre in `eye` is not mirrored but written out for each side, so 57 and 93 must
        // keep adding up to 150.
        Shape opening = almond({66, 69}, {48.5, 63.5}, 6, 5);
        eyeIn(figure, eye, right ? mirrored(opening) : opening);
    }
}

// The two horns meet on the forehead in one heavy boss, sweep down and curl up again.
static void horns(Figure& figure) {
    const Line line = "64,38 46,45 30,54 17,46 15,26 25,10";
    for (bool right : {false, true}) {
        auto side = [&](Shape s) { return right ? mirrored(s) : s; };
        Drawing grooves = drawn(side(rungs(line, 36, 2, 16, -.2)), {0x4a3230, .55}, 1.1);
        // Only the shapes pass through `side`, so the gradient has to choose its own end: x 5 on
        // the left, 145 on the right. Both lie 70 from the middle, which gives the horns the same
        // tones at the same distance.
        figure.add(matter::horn, side(strand(line, 33, 1.8)),
                   along({right ? 75. : 75., 40}, {right ? 145. : 5., 20},
                         {{0, hornGrey}, {.4, mix(hornPale, hornGrey, .3)}, {.8, hornPale}, {1, 0x5a4440}}),
                   grooves);
    }
    Shape boss = blob("75,24 86,20 98,25 103,36 97,47 85,48 75,42 65,48 53,47 47,36 52,25 64,20");
    Drawing cracks =
        drawn(together({curve("75,24 74,33 75,42"), curve("60,24 57,34 60,44"), mirrored(curve("60,24 57,34 60,44")),
                        curve("67,24 66,34 68,42"), mirrored(curve("67,24 66,34 68,42"))}),
              {0x4a3230, .6}, 1);
    // The boss is added after both horns because it has to hide their blunt, 33 wide beginnings.
    figure.add(matter::horn, boss, down(20, 48, {{0, hornPale}, {.6, hornGrey}, {1, 0x6a5454}}), cracks);
}

// A little bird that picks the buffalo's ears clean.
static void bird(Figure& figure, double hop) {
    // All the bird's points are offsets from x and y, so a hop lifts it as a whole: y goes from 31
    // at rest to 24 at a hop of 1.
    const double x = 118, y = 31 - 7 * hop;
    Shape tail = leaf({x + 6, y + 4}, {x + 21, y + 13}, 3);
    Shape body = blob({{x - 9, y - 10},
                       {x - 1, y - 13},
                       {x + 8, y - 4},
                       {x + 9, y + 6},
                       {x, y + 10},
                       {x - 9, y + 5},
                       {x - 12, y - 3}});
    figure.add(matter::feather, tail, 0x6a4a2a);
    figure.add(matter::feather, body, down(y - 13, y + 10, {{0, 0xc89a5c}, {.5, 0xffd88a}, {1, 0xfff0c0}}));
    // The wing turns about its shoulder in step with the hop, so it is spread furthest when the
    // bird is highest.
    Shape wing = turned(leaf({x - 2, y - 4}, {x + 13, y + 7}, 5.5), {x - 2, y - 4}, -1.1 * hop);
    figure.add(matter::feather, wing, 0x8a5c30);
    // The tones change between .5 and .6 only, which on a beak 12 long is a stretch of 1.2. This
    // gives a coral tip with a nearly hard edge.
    figure.add(matter::horn, leaf({x - 8, y - 5}, {x - 20, y - 2}, 2.8),
               along({x - 8, y}, {x - 20, y}, {{0, sunYellow}, {.5, sunYellow}, {.6, coral}, {1, coral}}));
    roundEye(figure, {.centre = {x - 6, y - 7},
                      .radius = 2.7,
                      .bright = sunYellow,
                      .dark = 0xd87a10,
                      .lid = chestnut,
                      .rimWidth = .6});
}

void buffalo(Figure& figure, double phase) {
    figure.view({4, 2}, 142);
    figure.light = duskLight();
    // The ears come before the head, whose fur then covers their roots.
    for (bool right : {false, true}) ear(figure, right, swing(phase, 2));
    head(figure);
    noseAndMouth(figure);
    eyes(figure, moment(phase, .45, .25));
    horns(figure);
    // The beads lie along the lower edge of the boss and hide where it meets the forehead, so they
    // have to follow `horns`.
    beadString(figure, "53,48 63,52 75,53 87,52 97,48", 2.1, beadColours);
    sunDisc(figure, {75, 50}, 8, metal::copper, sunYellow);
    bird(figure, pulse(phase, 2));
    for (const double side : {-1., 1.})  // breath from the nostrils
        for (const double far : {0., 1., 2.}) {
            // The breath never fades out fully while the pulse stays between 0 and 1, as `blown`
            // then runs from .5 to 1. At 1 the three puffs on a side lie 14, 23 and 32 from the
            // middle, each larger and fainter than the last, with opacities of .62, .46 and .3.
            const double blown = .5 + .5 * pulse(phase, 2);
            figure.smudge(disc({75 + side * (14 + far * 9 * blown), 108 + far * 2.4}, 4.4 + far * 2.4), {0xfff4e8, (.62 - far * .16) * blown}, 1.6);
        }
    figure.outline({0x140810, .95}, 1.1);
}

}  // namespace art::slot_cadrivex
