/*
 * Paints a crane from back to front: golden crown, fanned wing feathers, neck, beak, head, eye and
 * bead collar. The phase is turned into separate movements for crown and wings, beak and eyelid,
 * and each is handed to its part as a plain number. Later parts hide the roots and edges of
 * earlier ones, so the calls in crane must keep their order.
 */
#include "media/paint/Clay.h"
#include "media/parts/Eyes.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/cadrivex/Palette.h"
#include "media/slots/cadrivex/Symbols.h"

namespace art::cadrivex {

static const C slate = hex(0x6a8ac4), mist = hex(0xdceaff), velvet = hex(0x2a2250), scarlet = hex(0xf4342a);
static const P crownRoot{86, 48};

// Golden bristles stand like rays behind the head; they open when the crane dances.
static void crown(Figure& figure, double spread) {
    // An odd count leaves one bristle exactly in the middle: the integer half is 12, so offMiddle
    // runs from -12 to 12.
    const int count = 25;
    for (int i = 0; i < count; i++) {
        double offMiddle = i - count / 2;
        // The middle bristle stays at -.7 while the others turn away from it. The outermost stand
        // 12 * .104 = 1.248 from the middle at spread 0 and 1.344 at spread 1.
        double angle = -.7 + offMiddle * (.104 + .008 * spread);
        P tip = polar(crownRoot, angle, i & 1 ? 41 : 36);
        figure.part(matter::metal(GOLD), painted(strand({crownRoot, between(crownRoot, tip, .5), tip}, 3.4, 1.4), plain(hex(0xffffff))));
        figure.part(matter::metal(GOLD), painted(disc(tip, 2.1), plain(hex(0xffffff))));
    }
}

// White, gold and chestnut feathers of the folded wings fan out under the collar.
static void shoulders(Figure& figure, double lift) {
    struct Row {
        double length, width;
        C tone;
    };
    // The longest row comes first, so that each shorter one covers it and leaves only the tips in
    // sight.
    const Row rows[] = {{60, 7, hex(0x8a2a1c)}, {50, 7, hex(0xe87a1c)}, {40, 6.5, hex(0xffc23a)}, {31, 6, hex(0xfff6e4)}};
    for (auto& row : rows)
        for (int i : {-4, 4, -3, 3, -2, 2, -1, 1, 0}) {
            // The loop goes from the outer feathers to the middle one, which therefore lies on
            // top. For i = 0 the feather points straight down; lift widens the step and so raises
            // the outer tips.
            double angle = PI / 2 - i * (.27 + .03 * lift);
            // The fan is stretched sideways and flattened: in the row of length 60 the middle tip
            // lies at y 88 + 43.2 = 131.2, while the outermost tips reach about 57 to either side.
            P root{78 + i * 3., 92}, tip{78 + std::cos(angle) * row.length * 1.08, 88 + std::sin(angle) * row.length * .72};
            feather(figure, {root, tip, row.width, mul(row.tone, .8), mix(row.tone, hex(0xffffff), .3)});
        }
}

static void neck(Figure& figure) {
    Shape shape = blob({{60, 54}, {84, 50}, {97, 62}, {99, 78}, {104, 96}, {96, 108}, {78, 112}, {60, 108}, {54, 96}, {66, 82}, {70, 70}});
    Draw feathers = plumage({50, 60}, {106, 114}, 7, 6, [](P at) { return mix(mist, slate, smooth(60, 102, at.x)); });
    figure.part(matter::feather(), painted(shape, plain(slate), feathers));
}

static void beak(Figure& figure, double open) {
    // Only the lower half moves, about a pivot near its root. Its tip is some 38 away, so an open
    // of 1 moves it by nearly 8. The upper half is painted afterwards and covers the joint.
    Shape lower = turned(blob({{62, 62, corner}, {60, 69}, {40, 70}, {22, 69, corner}, {40, 63}}), {60, 64}, -open * .2);
    figure.part(matter::horn(), painted(lower, down(62, 71, {{0, hex(0x4a4464)}, {1, hex(0x221c34)}})));
    Shape upper = blob({{62, 50, corner}, {48, 53}, {32, 60}, {15, 69, corner}, {36, 67}, {62, 66, corner}});
    figure.part(matter::horn(), painted(upper, down(50, 69, {{0, hex(0xc4c0dc)}, {.45, hex(0x6a6488)}, {1, hex(0x2a2440)}})));
    figure.flat(painted(oval({47, 58}, 3.4, 1, -.35), plain(hex(0x120e1e))));
}

static void head(Figure& figure) {
    Shape pouch = blob({{62, 66}, {73, 68}, {76, 79}, {71, 93}, {64, 87}, {60, 76}});
    figure.part(matter::wax(), painted(pouch, down(66, 92, {{0, hex(0xff6a48)}, {1, hex(0xb40c20)}})));
    Shape skull = blob({{54, 53}, {57, 36}, {70, 25}, {87, 27}, {98, 41}, {97, 58}, {84, 70}, {66, 70}, {57, 64}});
    Clay clay(figure);
    clay.mass(skull, .8).swell(oval({70, 36}, 13, 9, -.3), 3);
    // The gradient only sets the source; cairo_paint is what lays it down, so it has to follow.
    clay.finish(figure, matter::fur(), all({down(25, 70, {{0, hex(0x6a5ca8)}, {.4, velvet}, {1, hex(0x100a20)}}), cairo_paint}));
    Shape cheek = blob({{76, 50}, {87, 43}, {97, 48}, {96, 60}, {85, 69}, {75, 64}});
    figure.part(matter::fur(), painted(cheek, down(43, 70, {{0, hex(0xffffff)}, {1, hex(0xf0dce8)}})));
    Shape patch = blob({{80, 43}, {88, 38}, {96, 43}, {94, 49}, {84, 50}});
    figure.part(matter::wax(), painted(patch, down(37, 50, {{0, hex(0xff7a5c)}, {1, scarlet}})));
}

Layer crane(double scale, double phase) {
    Figure figure = cellFigure(scale, {3, 2, 147});
    figure.li = duskLight();
    // Crown and wings get the same pulse, so that they open together.
    crown(figure, pulse(phase, 2));
    shoulders(figure, pulse(phase, 2));
    neck(figure);
    beak(figure, pulse(phase, 4));
    head(figure);
    roundEye(figure,
        {.centre = {68, 48},
            .radius = 7,
            .bright = hex(0xb4f4ff),
            .dark = hex(0x2a84d0),
            .lid = velvet,
            .rim = hex(0x0c0818),
            .closed = moment(phase, .5, .2)});
    collar(figure, {{54, 88}, {78, 96}, {102, 86}}, {{46, 104}, {78, 115}, {111, 101}}, 3);
    figure.outline(hex(0x0e0a26, .95), 1.1);
    // A figure that was made with a frame of its own goes through backToCell last, when all parts
    // and the outline are in it.
    backToCell(figure);
    return std::move(figure.acc);
}

}  // namespace art::cadrivex
