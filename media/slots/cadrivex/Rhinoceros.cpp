/*
 * Paints a rhinoceros from the side, with neck and face modelled as one piece of clay and two
 * horns set on the snout. The swing of the phase moves the ears and a separate moment closes the
 * eye; all else stands still. One ear goes behind the head and one in front of it, so the head has
 * to be painted between the two calls. The collar comes last and covers the edge of the neck.
 */
#include "media/paint/Clay.h"
#include "media/parts/Eyes.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/cadrivex/Palette.h"
#include "media/slots/cadrivex/Symbols.h"

namespace art::cadrivex {

static const C pale = hex(0xd8c4e8), lilac = hex(0x9880b8), plum = hex(0x4a3468);

static void ear(Figure& figure, P root, P tip, double twitch) {
    Shape outer = turned(leafShape(root, tip, 9, 1), root, twitch * .3);
    // The inner ear runs from 15 to 88 percent of the length: for {112, 40} to {124, 8} that is
    // from {113.8, 35.2} to about {122.6, 11.8}. It turns about the same root by the same angle as
    // the outer one, so it stays inside.
    Shape inner = turned(leafShape(between(root, tip, .15), between(root, tip, .88), 4.6, 1), root, twitch * .3);
    figure.part(matter::hide(), painted(outer, along(root, tip, {{0, plum}, {.5, lilac}, {1, pale}})));
    figure.part(matter::hide(), painted(inner, along(root, tip, {{0, hex(0x4a2038)}, {1, hex(0xe0a0b0)}})));
}

static void horn(Figure& figure, const std::vector<P>& line, double width) {
    // A cushion of rough skin, so that the horn grows out of the head.
    double turn = angleOf(line[0], line[1]) + PI / 2;
    // The cushion lies across the horn, at a right angle to its first stretch, so the line needs
    // at least two points. It reaches .6 of the width to each side where the horn reaches .5: 15.6
    // against 13 for a width of 26.
    figure.part(matter::hide(), painted(oval(line[0], width * .6, width * .24, turn), plain(mix(lilac, pale, .3))));
    Draw rings = drawn(rungs(line, width, 2, 9, -.25), hex(0x6a4a3a, .5), .9);
    figure.part(matter::horn(),
        painted(strand(line, width, 1.4), along(line.front(), line.back(), {{0, hex(0x8a6450)}, {.35, hex(0xe0bc90)}, {1, hex(0xfff6e0)}}),
            rings));
}

static void paintHide(cairo_t* c) {
    // The gradient becomes the source and the next call spreads it; the leather and the rosy patch
    // go on top and must come after.
    down(24, 124, {{0, pale}, {.35, mix(pale, lilac, .6)}, {.7, lilac}, {1, plum}})(c);
    cairo_paint(c);
    leather({10, 20}, {150, 126}, 5.5, plum, .22)(c);
    painted(oval({26, 90}, 22, 14), around({26, 90}, 22, {{0, hex(0xd89ab8, .5)}, {1, hex(0xd89ab8, 0)}}))(c);
}

static void head(Figure& figure) {
    Shape neck = blob({{96, 34}, {116, 27}, {136, 34}, {146, 54}, {146, 88}, {136, 112}, {112, 118}, {90, 108}, {86, 70}});
    Shape face = blob({{104, 36}, {88, 38}, {72, 47}, {56, 56}, {38, 63}, {22, 74}, {13, 86}, {15, 96}, {25, 99}, {34, 107}, {54, 112},
        {78, 110}, {98, 104}, {114, 84}, {116, 54}});
    // These lines serve twice, once pressed into the clay and once drawn in plum over the hide, so
    // that the colour always lies in the grooves.
    Shape folds = together({curve({{110, 34}, {117, 56}, {112, 84}, {98, 110}}), curve({{122, 32}, {129, 60}, {123, 94}, {112, 114}}),
        curve({{16, 95}, {32, 99}, {46, 98}, {57, 91}}), curve({{85, 70}, {79, 77}, {67, 76}}), curve({{91, 63}, {91, 76}, {80, 84}}),
        curve({{64, 60}, {72, 56}, {84, 58}}), curve({{50, 74}, {54, 82}}), curve({{44, 76}, {46, 84}})});
    Clay clay(figure);
    clay.mass(neck, .5).mass(face, .7);
    // Positive amounts raise the jaw and the muzzle, the negative one sinks the hollow in which
    // the eye is set.
    clay.swell(oval({92, 84}, 18, 20, .3), 5).swell(oval({75, 64}, 9, 7), -3).swell(oval({26, 84}, 11, 9), 3);
    clay.crease(drawn(folds, hex(0xffffff), 2), 2.4, 1);
    clay.finish(figure, matter::hide(), all({paintHide, drawn(folds, al(plum, .55), 1.2)}));
    figure.flat(painted(blob({{25, 79}, {31, 77}, {33, 81}, {28, 84}}), plain(hex(0x22122e))));
}

Layer rhinoceros(double scale, double phase) {
    Figure figure = cellFigure(scale, {10, 0, 145});
    figure.li = duskLight();
    const double nod = swing(phase, 2);
    ear(figure, {112, 40}, {124, 8}, nod);
    head(figure);
    horn(figure, {{71, 51}, {67, 37}, {57, 24}}, 18);
    horn(figure, {{42, 67}, {31, 49}, {21, 30}, {20, 5}}, 26);
    // The opposite sign turns this ear against the other: at a nod of 1 they stand at .3 and -.3.
    ear(figure, {98, 44}, {94, 10}, -nod);
    Eye eye{.centre = {75, 65},
        .radius = 5.2,
        .bright = hex(0xffc04a),
        .dark = hex(0x8a4410),
        .lid = lilac,
        .rim = hex(0x22122e),
        .pupil = .55,
        .closed = moment(phase, .5, .25)};
    eyeIn(figure, eye, almond({67.5, 68}, {83, 65}, 6, 4.5));
    // The rows get their width from the second nodes, here 149 - 136 = 13, so each of the three is
    // about 4.3 wide.
    collar(figure, {{124, 30}, {136, 54}, {134, 86}, {116, 116}}, {{140, 28}, {149, 54}, {148, 92}, {130, 124}}, 3);
    figure.outline(hex(0x160a24, .95), 1.1);
    backToCell(figure);
    return std::move(figure.acc);
}

}  // namespace art::cadrivex
