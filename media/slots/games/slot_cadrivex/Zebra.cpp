/*
 * Draws the zebra symbol in profile, facing right, for a given phase of its animation. `zebra`
 * stacks the parts from back to front: far ear, mane, head and neck, near ear, halter, eye and
 * collar, then one outline around them all. Head and neck are modelled together as one piece of
 * clay, and the striped coat is painted over that relief. One swing value moves both ears and the
 * mane, so they stay in step, while the eye closes on its own moment of the phase.
 */
#include "media/paint/Clay.h"
#include "media/parts/Eyes.h"
#include "media/parts/Fur.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_cadrivex/Palette.h"
#include "media/slots/games/slot_cadrivex/Symbols.h"

namespace art::slot_cadrivex {

static const Colour snow = 0xfffaf2, shade = 0xc8b8d4, ink = 0x241c34;

static void ear(Figure& figure, Point root, Point tip, double twitch) {
    // Both layers of the ear turn about the same root, so the inner leaf stays in place on the
    // outer one and the base does not leave the head.
    auto place = [&](Shape shape) { return turned(shape, root, twitch * .25); };
    figure.add(matter::fur, place(leaf(root, tip, 8)), along(root, tip, {{0, snow}, {.55, snow}, {.6, ink}, {1, ink}}));
    figure.add(matter::fur, place(leaf(between(root, tip, .12), between(root, tip, .85), 4)),
               along(root, tip, {{0, 0xe8a8a0}, {1, 0x4a2c3c}}));
}

static void mohawk(Figure& figure, double sway) {
    const Line crest = "90,20 74,17 56,26 40,44 28,68 20,96";
    const auto places = placesAlong(crest, 7.2);
    // Counts down, so the locks are laid from the foot of the neck up to the forehead and each
    // overlaps the one behind it. The test lowers the unsigned `i` only after comparing, which
    // ends the loop correctly at 0 and skips an empty list.
    for (size_t i = places.size(); i-- > 0;) {
        // The direction comes from the previous place on the crest; the first has none and gets a
        // fixed angle. Locks shorten from 19 at the forehead to nearly 14 at the neck.
        double away = i == 0 ? -1.2 : angleOf(places[i - 1], places[i]) + 1.25;
        Point root = places[i], tip = polar(root, away + sway * .12, 19 - 5. * double(i) / double(places.size()));
        // Each lock starts 7 behind its root, inside the neck, where the coat painted later hides
        // its end.
        Point inside = polar(root, away + pi, 7);
        bool dark = i & 1;
        lock(figure, {inside, tip, 5.2, 1, dark ? ink : shade, dark ? 0x4c3c64 : snow});
    }
}

// Each stripe is thickest in its middle and ends in two points.
static void stripes(cairo_t* c) {
    // The stripe is a closed outline through four points: sharp corners at `a` and `b`, and two
    // smooth points half a width to either side of `middle`, at right angles to the line from `a`
    // to `b`. Moving `middle` off that line bends the stripe.
    auto paint = [&](Point a, Point middle, Point b, double width) {
        double angle = angleOf(a, b);
        Point out = polar(middle, angle - pi / 2, width / 2), in = polar(middle, angle + pi / 2, width / 2);
        painted(blob({{a.x, a.y, corner}, {out.x, out.y}, {b.x, b.y, corner}, {in.x, in.y}}), ink)(c);
    };
    // Stripes down the neck.
    paint({58, 30}, {78, 56}, {90, 60}, 6);
    paint({45, 44}, {66, 70}, {88, 78}, 9);
    paint({35, 58}, {58, 86}, {86, 94}, 10);
    paint({27, 76}, {52, 102}, {86, 110}, 10);
    paint({20, 96}, {50, 118}, {84, 124}, 9);
    // Stripes around the cheek.
    paint({84, 40}, {83, 60}, {92, 80}, 5);
    paint({91, 46}, {92, 66}, {100, 84}, 4.6);
    paint({100, 62}, {101, 74}, {108, 87}, 4);
    // Stripes along the forehead to the nose.
    paint({84, 22}, {104, 40}, {122, 66}, 3.6);
    paint({92, 21}, {112, 42}, {125, 62}, 3.2);
    paint({80, 28}, {88, 34}, {95, 38}, 3.2);
    paint({104, 54}, {113, 64}, {120, 74}, 3.2);
    paint({108, 50}, {117, 60}, {122, 69}, 2.6);
}

// Fills the whole surface with the base colour first, then the stripes, then the muzzle. The
// muzzle's gradient begins fully transparent, so the stripes fade into the dark nose instead of
// stopping at an edge.
static void paintCoat(cairo_t* c) {
    along({60, 20}, {90, 126}, {{0, snow}, {.6, snow}, {1, shade}})(c);
    cairo_paint(c);
    stripes(c);
    painted(blob("122,62 136,70 142,88 132,104 114,104 108,92 116,78"),
            along({112, 80}, {132, 90}, {{0, Colour(0x6a5070, 0)}, {.35, 0x584468}, {1, 0x2a2038}}))(c);
}

static void headAndNeck(Figure& figure) {
    Shape neck = blob("84,22 60,26 42,44 28,70 22,96 20,108 50,124 86,116 87,100 94,84");
    Shape face = blob("76,26 90,18 104,26 116,44 128,62 137,78 136,91 128,100 116,101 106,92 94,88 82,78 74,58");
    Clay clay(figure);
    clay.mass(neck, .45).mass(face, .7);
    clay.swell(oval({88, 64}, 12, 17, -.4), 3).swell(oval({100, 47}, 8, 6, .7), -3).swell(oval({127, 86}, 9, 9), 3);
    Matter matter = matter::fur;
    // `matter` is a copy, so this setting applies to the zebra's coat alone and not to the shared
    // fur.
    matter.bump = .25;
    clay.finish(matter, paintCoat);
    figure.mark(oval({131, 82}, 3, 2, 1), 0x100a18);
    figure.mark(drawn(curve("133,96 124,94 115,88"), 0x100a18, 1.3));
}

static void halter(Figure& figure) {
    beadString(figure, "118,48 114,64 112,78 108,93", 2, beadColours);
    beadString(figure, "111,76 98,66 84,60 72,46", 2, beadColours);
    sunDisc(figure, {111, 77}, 6.4, metal::copper, turquoise);
}

void zebra(Figure& figure, double phase) {
    figure.view({-6, -4}, 155);
    figure.light = duskLight();
    const double nod = swing(phase, 2);
    ear(figure, {90, 30}, {102, 5}, nod);
    mohawk(figure, nod);
    headAndNeck(figure);
    // The near ear gets the opposite sign of the far one, so the two turn against each other. It
    // must follow the head, which would otherwise cover its root.
    ear(figure, {78, 35}, {74, 6}, -nod);
    halter(figure);
    Eye eye{.centre = {99.5, 47},
            .radius = 5.6,
            .bright = 0xd88a3c,
            .dark = 0x5a2410,
            .lid = snow,
            .rim = 0x140c1c,
            .pupil = .6,
            .closed = moment(phase, .5, .25)};
    eyeIn(figure, eye, almond({108, 52}, {92, 46}, 6, 4.5));
    collar(figure, {{24, 92}, {52, 108}, {88, 104}}, {{16, 112}, {50, 130}, {90, 122}}, 4);
    figure.outline({0x120c1e, .95}, 1.1);
}

}  // namespace art::slot_cadrivex
