/*
 * Paints the crane symbol in flat layers from back to front: crown, folded wings, neck, beak,
 * head, eye and collar. The order matters because later layers cover the ends of earlier ones,
 * such as the bristle roots behind the skull. The phase reaches the helpers as ready amounts of
 * spread, lift and beak opening, so they hold no timing of their own.
 */
#include "media/paint/Clay.h"
#include "media/parts/Eyes.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_cadrivex/Palette.h"
#include "media/slots/games/slot_cadrivex/Symbols.h"

namespace art::slot_cadrivex {

static const Colour slate = 0x6a8ac4, paleGrey = 0xdceaff, velvet = 0x2a2250, scarlet = 0xf4342a;
static const Point crownRoot{86, 48};

// Golden bristles stand like rays behind the head; they open when the crane dances.
static void crown(Figure& figure, double spread) {
    const int count = 25;
    for (int i = 0; i < count; i++) {
        // Integer division makes the middle 12, so offsets run from -12 to 12 and the fan is even
        // about -.7. With spread 0 the outermost bristle stands 12 * .104 = 1.248 from the middle,
        // with spread 1 it stands 1.344.
        double offMiddle = i - count / 2;
        double angle = -.7 + offMiddle * (.104 + .008 * spread);
        Point tip = polar(crownRoot, angle, i & 1 ? 41 : 36);
        figure.add(matter::cast(metal::gold), strand({crownRoot, between(crownRoot, tip, .5), tip}, 3.4, 1.4));
        figure.add(matter::cast(metal::gold), disc(tip, 2.1));
    }
}

// White, gold and chestnut feathers of the folded wings fan out under the collar.
static void shoulders(Figure& figure, double lift) {
    struct Row {
        double length, width;
        Colour tone;
    };
    const Row rows[] = {{60, 7, 0x8a2a1c}, {50, 7, 0xe87a1c}, {40, 6.5, 0xffc23a}, {31, 6, 0xfff6e4}};
    // Rows run from longest to shortest, so each row leaves the tips of the longer one showing.
    // Within a row the outer pairs come first and the middle feather ends on top.
    for (auto& row : rows)
        for (int i : {-4, 4, -3, 3, -2, 2, -1, 1, 0}) {
            // Angle pi / 2 points down, as y grows downwards. For i = 0 in the first row the tip
            // is at 78, 88 + 60 * .72 = 131.2.
            double angle = pi / 2 - i * (.27 + .03 * lift);
            Point root{78 + i * 3., 92},
                tip{78 + std::cos(angle) * row.length * 1.08, 88 + std::sin(angle) * row.length * .72};
            feather(figure, {root, tip, row.width, row.tone * .8, mix(row.tone, 0xffffff, .3)});
        }
}

static void craneNeck(Figure& figure) {
    Shape shape = blob("60,54 84,50 97,62 99,78 104,96 96,108 78,112 60,108 54,96 66,82 70,70");
    Drawing feathers =
        plumage({50, 60}, {106, 114}, 7, 6, [](Point at) { return mix(paleGrey, slate, smooth(60, 102, at.x)); });
    figure.add(matter::feather, shape, slate, feathers);
}

static void beak(Figure& figure, double open) {
    // Only the lower half turns, about a hinge at 60,64 near the face. The upper half is laid over
    // it, and the skull later covers the base of both.
    Shape lower = turned(blob("62,62 | 60,69 40,70 22,69 | 40,63"), {60, 64}, -open * .2);
    figure.add(matter::horn, lower, down(62, 71, {{0, 0x4a4464}, {1, 0x221c34}}));
    Shape upper = blob("62,50 | 48,53 32,60 15,69 | 36,67 62,66 |");
    figure.add(matter::horn, upper, down(50, 69, {{0, 0xc4c0dc}, {.45, 0x6a6488}, {1, 0x2a2440}}));
    figure.mark(oval({47, 58}, 3.4, 1, -.35), 0x120e1e);
}

static void craneHead(Figure& figure) {
    Shape pouch = blob("62,66 73,68 76,79 71,93 64,87 60,76");
    figure.add(matter::wax, pouch, down(66, 92, {{0, 0xff6a48}, {1, 0xb40c20}}));
    Shape skull = blob("54,53 57,36 70,25 87,27 98,41 97,58 84,70 66,70 57,64");
    Clay clay(figure);
    clay.mass(skull, .8).swell(oval({70, 36}, 13, 9, -.3), 3);
    clay.finish(matter::fur, filled(down(25, 70, {{0, 0x6a5ca8}, {.4, velvet}, {1, 0x100a20}})));
    Shape cheek = blob("76,50 87,43 97,48 96,60 85,69 75,64");
    figure.add(matter::fur, cheek, down(43, 70, {{0, 0xffffff}, {1, 0xf0dce8}}));
    Shape patch = blob("80,43 88,38 96,43 94,49 84,50");
    figure.add(matter::wax, patch, down(37, 50, {{0, 0xff7a5c}, {1, scarlet}}));
}

void crane(Figure& figure, double phase) {
    figure.view({3, 2}, 147);
    figure.light = duskLight();
    crown(figure, pulse(phase, 2));
    shoulders(figure, pulse(phase, 2));
    craneNeck(figure);
    beak(figure, pulse(phase, 4));
    craneHead(figure);
    roundEye(figure, {.centre = {68, 48},
                      .radius = 7,
                      .bright = 0xb4f4ff,
                      .dark = 0x2a84d0,
                      .lid = velvet,
                      .rim = 0x0c0818,
                      .closed = moment(phase, .5, .2)});
    collar(figure, {{54, 88}, {78, 96}, {102, 86}}, {{46, 104}, {78, 115}, {111, 101}}, 3);
    figure.outline({0x0e0a26, .95}, 1.1);
}

}  // namespace art::slot_cadrivex
