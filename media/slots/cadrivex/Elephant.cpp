/*
 * Paints an elephant seen from the front. Ears, tusks, eyes and bead strings are given for the
 * left side and reflected about x = 75, while the skull and the curling trunk are modelled as one
 * piece. The two centre lines at file level tie things together: the trunk's shape, creases and
 * painted rings all follow one of them, the tusks and their rings the other. Ears and tusks have
 * to be painted before the head, which covers their roots.
 */
#include "media/paint/Clay.h"
#include "media/parts/Eyes.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/cadrivex/Palette.h"
#include "media/slots/cadrivex/Symbols.h"

namespace art::cadrivex {

static const C pale = hex(0xb4c8ee), blue = hex(0x7088c0), deep = hex(0x36427c), rose = hex(0xd890a4);

static void ear(Figure& figure, bool right, double flap) {
    const P root{50, 40};
    // Reflection comes last, so both ears are worked out in left-hand coordinates and flap as
    // mirror images. Outline, hollow and folds must all pass through here, or they would drift
    // apart as the ear moves.
    auto place = [&](Shape shape) {
        // A flap of 1 or -1 turns the ear by .1 either way but narrows it to 78 percent in both
        // cases, so it is widest at 0.
        Shape flapped = scaled(turned(shape, root, flap * .1), root, 1 - .22 * std::abs(flap), 1);
        return right ? mirrored(flapped) : flapped;
    };
    Shape outer = blob({{56, 22}, {38, 9}, {16, 10}, {3, 26}, {2, 50}, {10, 74}, {22, 92}, {34, 97}, {44, 84}, {54, 66}});
    Shape inner = blob({{52, 32}, {36, 20}, {20, 21}, {11, 34}, {11, 52}, {18, 71}, {27, 83}, {36, 84}, {44, 70}});
    Shape folds =
        together({curve({{52, 42}, {34, 30}, {16, 34}}), curve({{52, 50}, {32, 46}, {13, 54}}), curve({{52, 58}, {36, 62}, {22, 74}})});
    Clay clay(figure);
    clay.mass(place(outer), .3).swell(place(inner), -5).crease(drawn(place(folds), hex(0xffffff), 1.6), 2, 1);
    clay.finish(figure, matter::hide(),
        all({down(8, 98, {{0, pale}, {.5, blue}, {1, deep}}), cairo_paint,
            painted(place(inner), down(18, 86, {{0, mix(rose, blue, .2)}, {.6, mix(rose, deep, .35)}, {1, deep}}))}));
}

static const std::vector<P> trunkLine{{75, 52}, {75, 76}, {73, 95}, {79, 112}, {95, 119}, {112, 112}, {121, 98}};

static const std::vector<P> tuskLine{{57, 74}, {50, 92}, {37, 102}, {22, 100}, {13, 90}};

static void tusk(Figure& figure, bool right) {
    Shape shape = strand(tuskLine, 11, .6);
    // The rings follow the same line as the tusk and are a little wider, 12 to 1 against 11 to .6,
    // so that they cross it from edge to edge.
    Shape rings = rungs(tuskLine, 12, 1, 4);
    auto side = [&](Shape s) { return right ? mirrored(s) : s; };
    figure.part(matter::horn(),
        painted(side(shape), down(72, 106, {{0, hex(0xd8b078)}, {.35, hex(0xfff2d4)}, {1, hex(0xfffdf4)}}),
            drawn(side(rings), hex(0xb88a50, .35), .6)));
}

static void paintHead(cairo_t* c) {
    down(8, 124, {{0, pale}, {.3, mix(pale, blue, .55)}, {.7, blue}, {1, mix(blue, deep, .35)}})(c);
    cairo_paint(c);
    for (bool right : {false, true}) {
        Shape shade = oval({44, 62}, 16, 30);
        // A gradient is no shape and cannot go through mirrored, so its middle is reflected by
        // hand: 150 - 44 = 106.
        painted(right ? mirrored(shade) : shade, around({right ? 106. : 44., 62}, 28, {{0, al(deep, .7)}, {1, al(deep, 0)}}))(c);
    }
    leather({44, 6}, {106, 70}, 6, deep, .16)(c);
    drawn(rungs(trunkLine, 38, 13, 17, .2), al(deep, .42), .9)(c);
}

static void head(Figure& figure) {
    Shape skull = blob({{75, 15}, {86, 9}, {98, 14}, {104, 30}, {103, 50}, {97, 66}, {87, 78}, {75, 82}, {63, 78}, {53, 66}, {47, 50},
        {46, 30}, {52, 14}, {64, 9}});
    Shape socket = oval({55, 53}, 9, 8), temple = oval({61, 24}, 11, 13);
    Clay clay(figure);
    // Skull and trunk go into the same clay, so that the trunk grows out of the face. Its line
    // starts at y 52, well inside the skull.
    clay.mass(skull, .62).mass(strand(trunkLine, 38, 12), 1);
    clay.swell(temple, 4).swell(mirrored(temple), 4).swell(socket, -4).swell(mirrored(socket), -4);
    // The last two numbers match those of the rings in paintHead, so that the dark lines fall into
    // these creases; change both together.
    clay.crease(drawn(rungs(trunkLine, 40, 14, 17, .2), hex(0xffffff), 1.3), 1.1);
    Mat matter = matter::hide();
    // This changes a copy, so the ears keep the hide as it is.
    matter.bump = .35;
    clay.finish(figure, matter, paintHead);
    figure.flat(painted(oval({121.6, 97.4}, 4.4, 2.2, .45), plain(mix(rose, deep, .5))));
    // The second opening lies lower by the slope of the trunk's end: 3.4 * .45 puts it at about y
    // 98.1 against 96.6.
    for (double x : {120., 123.4}) figure.flat(painted(oval({x, 96.6 + (x - 120) * .45}, 1.1, .9), plain(hex(0x2a1430))));
}

static void eyes(Figure& figure, double closed) {
    for (bool right : {false, true}) {
        Eye eye{.centre = {right ? 94. : 56., 52.5},
            .radius = 5.4,
            .bright = hex(0xffb648),
            .dark = hex(0x8a3c10),
            .lid = blue,
            .rim = hex(0x1c1638),
            .pupil = .55,
            .closed = closed};
        Shape opening = almond({64, 55}, {48.5, 52}, 6.5, 4.5);
        Shape folds = together({curve({{47, 46}, {56, 42.5}, {65, 47}}), curve({{49, 59}, {56, 62}, {64, 60}})});
        // The folds go under the eye, which is painted over them.
        figure.flat(drawn(right ? mirrored(folds) : folds, al(deep, .7), 1));
        eyeIn(figure, eye, right ? mirrored(opening) : opening);
    }
}

static void headdress(Figure& figure) {
    for (bool right : {false, true}) {
        double side = right ? -1 : 1;
        // The side is 1 on the left and -1 on the right, so this string starts at x 48 or 102. All
        // strings end less than 9 from {75, 38}, where the disc painted after them hides their
        // ends.
        beadString(figure, {{75 - side * 27, 26}, {75 - side * 15, 33}, {75 - side * 4, 41}}, 2.1, beadColours);
        beadString(figure, {{75 - side * 22, 15}, {75 - side * 12, 24}, {75 - side * 3, 34}}, 2.1, beadColours);
    }
    beadString(figure, {{75, 14}, {75, 30}}, 2.1, beadColours);
    sunDisc(figure, {75, 38}, 9, COPPER, coral);
    bead(figure, {75, 50.5}, 2.6, turquoise);
}

Layer elephant(double scale, double phase) {
    Figure figure = cellFigure(scale, {-3, -2, 156});
    figure.li = duskLight();
    for (bool right : {false, true}) ear(figure, right, swing(phase, 2));
    for (bool right : {false, true}) tusk(figure, right);
    head(figure);
    eyes(figure, moment(phase, .5, .25));
    headdress(figure);
    figure.outline(hex(0x100c2c, .95), 1.1);
    backToCell(figure);
    return std::move(figure.acc);
}

}  // namespace art::cadrivex
