/*
 * Paints the elephant in two poses that share the same ears, tusks, head, eyes and headdress. The
 * trunk line passed to elephantHead is what sets the poses apart: the modelled form, the wrinkles,
 * the shading and the nostrils are all worked out from it. Paired parts are described once for the
 * left side and reflected about x = 75 for the right. Ears and tusks go in before the head, so
 * that the skull hides their roots.
 */
#include "media/paint/Clay.h"
#include "media/parts/Eyes.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_cadrivex/Palette.h"
#include "media/slots/games/slot_cadrivex/Symbols.h"

namespace art::slot_cadrivex {

static const Colour paleHide = 0xb4c8ee, blue = 0x7088c0, deep = 0x36427c, rose = 0xd890a4;

static void elephantEar(Figure& figure, bool right, double flap) {
    const Point root{50, 40};
    auto place = [&](Shape shape) {
        // The ear narrows by the size of the flap, whichever way it swings, as if it turned away
        // from the viewer. A flap of .3 gives a width of 1 - .22 * .3 = .934. Turning and
        // narrowing happen before the reflection, so both ears move as a matching pair.
        Shape flapped = scaled(turned(shape, root, flap * .1), root, 1 - .22 * std::abs(flap), 1);
        return right ? mirrored(flapped) : flapped;
    };
    Shape outer = blob("56,22 38,9 16,10 3,26 2,50 10,74 22,92 34,97 44,84 54,66");
    Shape inner = blob("52,32 36,20 20,21 11,34 11,52 18,71 27,83 36,84 44,70");
    Shape folds = together({curve("52,42 34,30 16,34"), curve("52,50 32,46 13,54"), curve("52,58 36,62 22,74")});
    Clay clay(figure);
    // Every shape goes through place, so the hollow and the folds stay fixed to the ear while it
    // flaps.
    clay.mass(place(outer), .3).swell(place(inner), -5).crease(drawn(place(folds), 0xffffff, 1.6), 2, 1);
    clay.finish(
        matter::hide,
        all({filled(down(8, 98, {{0, paleHide}, {.5, blue}, {1, deep}})),
             painted(place(inner), down(18, 86, {{0, mix(rose, blue, .2)}, {.6, mix(rose, deep, .35)}, {1, deep}}))}));
}

// Both lines start at 75,52 on the face, so either one joins the same skull. The last two points
// also give the direction of the trunk's tip, so moving either of them turns the nostrils.
static const Line hangingTrunk = "75,52 75,76 73,95 79,112 95,119 112,112 121,98", raisedTrunk = "75,52 78,72 92,82 108,70 110,44 104,18 108,-6 122,-16";

static const Line tuskLine = "57,74 50,92 37,102 22,100 13,90";

static void tusk(Figure& figure, bool right) {
    Shape shape = strand(tuskLine, 11, .6);
    Shape rings = rungs(tuskLine, 12, 1, 4);
    auto side = [&](Shape s) { return right ? mirrored(s) : s; };
    figure.add(matter::horn, side(shape), down(72, 106, {{0, 0xd8b078}, {.35, 0xfff2d4}, {1, 0xfffdf4}}),
               drawn(side(rings), {0xb88a50, .35}, .6));
}

static Drawing headPaint(const Line& trunk) {
    // The drawing keeps a reference to the trunk, so the line must live at least as long as the
    // drawing. Both trunk lines are static.
    return [&trunk](cairo_t* c) {
        down(8, 124, {{0, paleHide}, {.3, mix(paleHide, blue, .55)}, {.7, blue}, {1, mix(blue, deep, .35)}})(c);
        cairo_paint(c);
        for (bool right : {false, true}) {
            Shape shade = oval({44, 62}, 16, 30);
            // The shade shape is reflected but the gradient is not, so its centre is given for
            // each side: 106 is 150 - 44.
            painted(right ? mirrored(shade) : shade,
                    around({right ? 106. : 44., 62}, 28, {{0, alpha(deep, .7)}, {1, alpha(deep, 0)}}))(c);
        }
        leather({44, 6}, {106, 70}, 6, deep, .16)(c);
        drawn(rungs(trunk, 38, 13, 17, .2), alpha(deep, .42), .9)(c);
    };
}

static void elephantHead(Figure& figure, const Line& trunk) {
    Shape skull = blob("75,15 86,9 98,14 104,30 103,50 97,66 87,78 75,82 63,78 53,66 47,50 46,30 52,14 64,9");
    Shape socket = oval({55, 53}, 9, 8), temple = oval({61, 24}, 11, 13);
    Clay clay(figure);
    clay.mass(skull, .62).mass(strand(trunk, 38, 12), 1);
    clay.swell(temple, 4).swell(mirrored(temple), 4).swell(socket, -4).swell(mirrored(socket), -4);
    clay.crease(drawn(rungs(trunk, 40, 14, 17, .2), 0xffffff, 1.3), 1.1);
    Matter matter = matter::hide;
    matter.bump = .35;
    clay.finish(matter, headPaint(trunk));
    // The line needs at least two points here, because the one before the last gives the angle.
    // The nostrils sit 1.7 to either side of the tip, at right angles to that direction, and so
    // follow the trunk in both poses.
    const Point tip = trunk.back();
    const double angle = angleOf(trunk[trunk.size() - 2], tip);
    figure.mark(oval(tip, 4.4, 2.2, angle + pi / 2), mix(rose, deep, .5));
    for (double side : {-1.7, 1.7}) figure.mark(disc(polar(tip, angle + pi / 2, side), 1), 0x2a1430);
}

static void elephantEyes(Figure& figure, double closed) {
    for (bool right : {false, true}) {
        Eye eye{.centre = {right ? 94. : 56., 52.5},
                .radius = 5.4,
                .bright = 0xffb648,
                .dark = 0x8a3c10,
                .lid = blue,
                .rim = 0x1c1638,
                .pupil = .55,
                .closed = closed};
        Shape opening = almond({64, 55}, {48.5, 52}, 6.5, 4.5);
        Shape folds = together({curve("47,46 56,42.5 65,47"), curve("49,59 56,62 64,60")});
        figure.mark(drawn(right ? mirrored(folds) : folds, alpha(deep, .7), 1));
        eyeIn(figure, eye, right ? mirrored(opening) : opening);
    }
}

static void headdress(Figure& figure) {
    for (bool right : {false, true}) {
        // The sign reflects the strings about x = 75: the outer end 75 - side * 27 is 48 on the
        // left and 102 on the right.
        double side = right ? -1 : 1;
        beadString(figure, {{75 - side * 27, 26}, {75 - side * 15, 33}, {75 - side * 4, 41}}, 2.1, beadColours);
        beadString(figure, {{75 - side * 22, 15}, {75 - side * 12, 24}, {75 - side * 3, 34}}, 2.1, beadColours);
    }
    beadString(figure, {{75, 14}, {75, 30}}, 2.1, beadColours);
    sunDisc(figure, {75, 38}, 9, metal::copper, coral);
    bead(figure, {75, 50.5}, 2.6, turquoise);
}

void elephant(Figure& figure, double phase) {
    figure.view({-3, -2}, 156);
    figure.light = duskLight();
    for (bool right : {false, true}) elephantEar(figure, right, swing(phase, 2));
    for (bool right : {false, true}) tusk(figure, right);
    elephantHead(figure, hangingTrunk);
    elephantEyes(figure, moment(phase, .5, .25));
    headdress(figure);
    figure.outline({0x100c2c, .95}, 1.1);
}

void trumpetingElephant(Figure& figure) {
    figure.light = duskLight();
    for (bool right : {false, true}) elephantEar(figure, right, .3);
    for (bool right : {false, true}) tusk(figure, right);
    // The lower jaw and the open mouth must come before the head. The skull reaches down to 82 and
    // covers their upper edges, which start at 66 and 70, and the raised trunk leaves the rest in
    // view.
    figure.add(matter::hide, blob("54,66 | 96,66 | 94,92 86,108 75,113 64,108 56,92"), down(70, 112, {0x7088c0, 0x46508c}));
    figure.mark(painted(blob("60,70 | 90,70 | 88,90 75,104 62,90"), 0x701428, painted(oval({75, 98}, 11, 11), 0xf87890)));
    elephantHead(figure, raisedTrunk);
    elephantEyes(figure, 0);
    headdress(figure);
}

}  // namespace art::slot_cadrivex
