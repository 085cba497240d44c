/*
 * Paints a rhinoceros head seen from the side, in flat and modelled layers from back to front. The
 * far ear comes before the head and the near ear after the horns, which gives the head its depth.
 * The collar is laid over the neck near the end and hides where it stops. Only the ears and the
 * eyelid follow the phase; the head itself stays still.
 */
#include "media/paint/Clay.h"
#include "media/parts/Eyes.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_cadrivex/Palette.h"
#include "media/slots/games/slot_cadrivex/Symbols.h"

namespace art::slot_cadrivex {

static const Colour pale = 0xd8c4e8, lilac = 0x9880b8, plum = 0x4a3468;

static void rhinoEar(Figure& figure, Point root, Point tip, double twitch) {
    Shape outer = turned(leaf(root, tip, 9, 1), root, twitch * .3);
    // The inner ear runs from .15 to .88 of the outer one, so a rim of hide stays visible all
    // round. Both turn about the same root and keep together.
    Shape inner = turned(leaf(between(root, tip, .15), between(root, tip, .88), 4.6, 1), root, twitch * .3);
    figure.add(matter::hide, outer, along(root, tip, {{0, plum}, {.5, lilac}, {1, pale}}));
    figure.add(matter::hide, inner, along(root, tip, {{0, 0x4a2038}, {1, 0xe0a0b0}}));
}

static void horn(Figure& figure, const Line& line, double width) {
    // A cushion of rough skin, so that the horn grows out of the head.
    double turn = angleOf(line[0], line[1]) + pi / 2;
    // The cushion lies across the first stretch of the line, so a horn needs at least two points
    // and its first one must rest on the skin.
    figure.add(matter::hide, oval(line[0], width * .6, width * .24, turn), mix(lilac, pale, .3));
    Drawing rings = drawn(rungs(line, width, 2, 9, -.25), {0x6a4a3a, .5}, .9);
    figure.add(matter::horn, strand(line, width, 1.4),
               along(line.front(), line.back(), {{0, 0x8a6450}, {.35, 0xe0bc90}, {1, 0xfff6e0}}), rings);
}

static void paintHide(cairo_t* c) {
    // The gradient and the leather cover everything first; the soft pink at the muzzle goes over
    // them and fades to nothing at its edge.
    down(24, 124, {{0, pale}, {.35, mix(pale, lilac, .6)}, {.7, lilac}, {1, plum}})(c);
    cairo_paint(c);
    leather({10, 20}, {150, 126}, 5.5, plum, .22)(c);
    painted(oval({26, 90}, 22, 14), around({26, 90}, 22, {{0, {0xd89ab8, .5}}, {1, {0xd89ab8, 0}}}))(c);
}

static void rhinoHead(Figure& figure) {
    Shape neck = blob("96,34 116,27 136,34 146,54 146,88 136,112 112,118 90,108 86,70");
    Shape face =
        blob("104,36 88,38 72,47 56,56 38,63 22,74 13,86 15,96 25,99 34,107 54,112 78,110 98,104 114,84 116,54");
    Shape folds = together({curve("110,34 117,56 112,84 98,110"), curve("122,32 129,60 123,94 112,114"),
                            curve("16,95 32,99 46,98 57,91"), curve("85,70 79,77 67,76"), curve("91,63 91,76 80,84"),
                            curve("64,60 72,56 84,58"), curve({{50, 74}, {54, 82}}), curve({{44, 76}, {46, 84}})});
    Clay clay(figure);
    clay.mass(neck, .5).mass(face, .7);
    clay.swell(oval({92, 84}, 18, 20, .3), 5).swell(oval({75, 64}, 9, 7), -3).swell(oval({26, 84}, 11, 9), 3);
    // The same folds are used twice, pressed into the clay here and drawn in plum below. Sharing
    // one shape keeps the dark lines in their grooves.
    clay.crease(drawn(folds, 0xffffff, 2), 2.4, 1);
    clay.finish(matter::hide, all({paintHide, drawn(folds, alpha(plum, .55), 1.2)}));
    figure.mark(blob("25,79 31,77 33,81 28,84"), 0x22122e);
}

void rhinoceros(Figure& figure, double phase) {
    figure.view({10, 0}, 145);
    figure.light = duskLight();
    // The two ears get this value with opposite signs, so they twitch against each other.
    const double nod = swing(phase, 2);
    rhinoEar(figure, {112, 40}, {124, 8}, nod);
    rhinoHead(figure);
    horn(figure, {{71, 51}, {67, 37}, {57, 24}}, 18);
    // The front horn comes after the smaller one, so it lies on top where they meet.
    horn(figure, {{42, 67}, {31, 49}, {21, 30}, {20, 5}}, 26);
    rhinoEar(figure, {98, 44}, {94, 10}, -nod);
    Eye eye{.centre = {75, 65},
            .radius = 5.2,
            .bright = 0xffc04a,
            .dark = 0x8a4410,
            .lid = lilac,
            .rim = 0x22122e,
            .pupil = .55,
            .closed = moment(phase, .5, .25)};
    eyeIn(figure, eye, almond({67.5, 68}, {83, 65}, 6, 4.5));
    // Four points follow the cut of the neck. The second pair is 149 - 136 = 13 apart, so each of
    // the three rows is 4.33 wide.
    collar(figure, {{124, 30}, {136, 54}, {134, 86}, {116, 116}}, {{140, 28}, {149, 54}, {148, 92}, {130, 124}}, 3);
    figure.outline({0x160a24, .95}, 1.1);
}

}  // namespace art::slot_cadrivex
