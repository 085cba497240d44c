/*
 * Draws a painted jar with an olive twig, and moves its dolphins and twig by the same swing of
 * `phase`. `jar` adds the handles before the body, so the belly covers their inner ends. `body`
 * models belly and neck as one piece of clay and hands `paintJar` to the finish as its surface,
 * then sets lip and foot on top.
 */
#include "media/paint/Clay.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Reef.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_gelvanor/Palette.h"
#include "media/slots/games/slot_gelvanor/Symbols.h"

namespace art::slot_gelvanor {

static const Colour paint = 0x123a7c;

// A band that runs around the jar's belly: its ends rise, as seen from slightly above.
static Shape bandAround(double y, double thickness, double sag) {
    // With `y` 104, thickness 30 and sag 5 the band runs from 99 to 129 at its ends and from 104
    // to 134 in the middle.
    return blob({{0, y - sag, corner},
                 {75, y},
                 {150, y - sag, corner},
                 {150, y - sag + thickness, corner},
                 {75, y + thickness},
                 {0, y - sag + thickness, corner}});
}

static void paintJar(cairo_t* c, double swim) {
    // The gradient becomes the source and fills the whole ground, so it has to come before the
    // bands and figures.
    down(6, 130, {{0, 0xfff4dc}, {.5, 0xffe6c0}, {1, 0xe8b888}})(c);
    cairo_paint(c);
    painted(bandAround(30, 7, 1), clay)(c);
    painted(bandAround(104, 30, 5), paint)(c);
    painted(bandAround(98, 3.4, 5), clay)(c);
    painted(bandAround(45, 3.4, 4), paint)(c);
    // Running waves under the shoulder and dolphins over them.
    for (int i = 0; i < 8; i++)
        painted(moved(waveScroll(15, 9), {16. + i * 15, 97 - std::abs(i - 3.5) * 1.1}), azure)(c);
    const Point dolphins[] = {{50, 71}, {101, 70}, {75, 59}, {18, 68}, {133, 68}};
    for (int i = 0; i < 5; i++) {
        // Odd dolphins rise while even ones sink, by the same amount on either side of the swing.
        // At `swim` 1 the second goes from {101, 70} to {104, 67.6}.
        Point at{dolphins[i].x + 3 * swim, dolphins[i].y - 2.4 * std::abs(swim) * (i & 1 ? 1 : -1)};
        painted(dolphinShape(at, i == 2 ? 27 : 36, (i & 1 ? .2 : -.2) + .12 * swim), i == 2 ? azure : paint)(c);
        // The eye follows the dolphin's place but not its tilt, and sits nearer the centre on the
        // smaller middle one.
        painted(disc({at.x + (i == 2 ? 7.4 : 9.6), at.y - .9}, 1), chalk)(c);
    }
    for (int i = 0; i < 12; i++) painted(leaf({12. + i * 12, 118}, {17. + i * 12, 107}, 2.2), chalk)(c);
}

static void handle(Figure& figure, bool right) {
    Shape shape = strand("59,21 38,17 26,30 29,47 38,53", 8, 9);
    figure.add(matter::wax, right ? mirrored(shape) : shape, down(16, 54, {{0, 0xf08a48}, {1, 0xa03c18}}));
}

static void body(Figure& figure, double swim) {
    Shape belly = blob(
        "61,30 58,38 40,47 24,64 25,86 44,110 59,122 60,127 | 90,127 | 91,122 106,110 125,86 126,64 110,47 92,38 "
        "89,30");
    Clay clayBody(figure);
    clayBody.mass(belly, .85).mass(plate(59, 12, 32, 32, 5), .8);
    clayBody.finish({.depth = .8, .ambient = .7, .diffuse = .6, .gloss = .45, .focus = 18, .rim = 1},
                    [=](cairo_t* c) { paintJar(c, swim); });
    // Lip and foot come after the clay, as they cover the neck's upper edge at 12 and the belly's
    // lower edge at 127.
    figure.add(matter::wax, plate(53, 7, 44, 9, 4), down(7, 16, {{0, 0xf89a58}, {1, 0xb04a20}}));
    figure.add(matter::wax, plate(53, 122, 44, 9, 3), down(122, 131, {{0, 0xf08a48}, {1, 0x8a3414}}));
    figure.smudge(oval({47, 67}, 5, 15, .35), {0xffffff, .6}, 1.2);
}

void jar(Figure& figure, double phase) {
    figure.view({0, -7}, 159);
    figure.light = seaLight();
    for (bool right : {false, true}) handle(figure, right);
    body(figure, swing(phase, 2));
    // An olive twig leans in the mouth of the jar.
    sprig(figure, "80,10 94,6 112,9 127,18", 15, olive, swing(phase, 2));
    for (Point at : {Point{101, 14}, {116, 20}}) bead(figure, at, 3.6, 0x5a7a2c);
    figure.outline({0x1c0c14, .95}, 1.1);
}

}  // namespace art::slot_gelvanor
