/*
 * Draws three dinosaurs as flat, painted shapes laid over one another, each for a given phase of
 * its movement. Later shapes cover earlier ones, so the order runs from far to near: spikes and
 * far legs come before the body, the head and eyes towards the end. In each drawing a wag, toss or
 * swing is worked out from the phase, and parts that belong together must use the same value or
 * they come apart. The outline comes last, when the whole beast is there to be traced.
 */
#include "media/parts/Eyes.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_lamberosk/Symbols.h"

namespace art::slot_lamberosk {

// `foot` is only a height: the leg stands straight below the hip, with a rounded top reaching 12
// above it and hard corners at the sole. The claws reach 1 below the sole.
static void stumpyLeg(Figure& figure, Point hip, double foot, const Paint& hide) {
    figure.add(matter::hide, blob({hip + Point{-12, 0}, hip + Point{0, -12}, hip + Point{12, 0}, {hip.x + 10, foot, corner},
                                   {hip.x - 12, foot, corner}}), hide);
    figure.add(matter::horn, together({disc({hip.x - 8, foot - 2}, 3), disc({hip.x - 1, foot - 2}, 3), disc({hip.x + 6, foot - 2}, 3)}), 0xfff4d8);
}

// The iris sits .15 of the radius left of the eye's middle, so the gaze goes slightly to that
// side; at radius 8.6 that is 1.3.
static void mildEye(Figure& figure, Point at, double radius, Colour lid, double phase) {
    eyeIn(figure, {.centre = at - Point{radius * .15, 0}, .radius = radius * .66, .bright = 0xc07828, .dark = 0x301008, .lid = lid,
                   .rimWidth = 1, .closed = moment(phase, .5, .25)}, disc(at, radius));
}

void platedDinosaur(Figure& figure, double phase) {
    const Paint hide = down(50, 126, {0x70d0ff, 0x2880e8, 0x1848a8});
    const double wag = 5 * swing(phase, 2);
    for (int i = 0; i < 6; i++) {
        // Height falls off on both sides of 2.6, so the fourth plate is the tallest at 38 and the
        // first only 27 before the swelling is added.
        const double angle = -1.05 + i * .4, tall = 40 - std::abs(i - 2.6) * 5 + 4 * moment(phase, .2 + i * .12, .3);
        const Point root = Point{80, 96} + dial(angle, 38);
        // The plate is shaped upright at the origin, turned there and only then moved to its root.
        // Moving it first would swing it round the figure's corner.
        figure.add(matter::horn, moved(turned(facet({{-7, 4}, {-13, -tall * .5}, {0, -tall}, {13, -tall * .5}, {7, 4}}), {0, 0}, angle),
                                       root), around({80, 96}, 40, 80, {0xffe060, 0xf04818}));
    }
    for (const double x : {66., 108.}) stumpyLeg(figure, {x, 100}, 123, 0x1c58b8);
    for (const Point tip : Line("128,54 146,56")) figure.add(matter::horn, strand({{138, 76 + wag}, tip + Point{0, wag}}, 6, 1), 0xfff4d8);
    // Body, tail and neck are joined into one shape, so no outline or shading separates them, and
    // the belly and spots are painted across the whole.
    figure.add(matter::hide, together({oval({80, 84}, 41, 31), strand({{104, 88}, {128, 96}, {140, 72 + wag}}, 34, 5),
                                       strand("56,86 38,92 26,84", 32, 20)}), hide,
               all({painted(oval({76, 118}, 50, 13), 0xd8f4ff), spots(14, {54, 56}, {112, 84}, 2, 4, {0x103890, .5})}));
    for (const double x : {56., 96.}) stumpyLeg(figure, {x, 102}, 128, hide);
    // Head, mouth and eye all shift by -.4 of the wag; a change to one must be made to all three.
    figure.add(matter::hide, moved(blob("4,84 10,72 28,66 40,78 34,94 14,95"), {0, -wag * .4}), hide,
               drawn(moved(curve("5,86 16,89 25,85"), {0, -wag * .4}), 0x081c50, 1.5));
    mildEye(figure, {24, 76 - wag * .4}, 5.6, 0x48a8f0, phase);
    figure.outline({0x081438, .95});
}

void hornedDinosaur(Figure& figure, double phase) {
    const Paint hide = down(40, 128, {0xd8a0ff, 0x9858e8, 0x6030b0});
    const double toss = -4 * pulse(phase, 2);
    // The horns start 48 from the middle, and the shield added next covers their roots.
    for (int i = -4; i <= 4; i++) figure.add(matter::horn, strand({Point{75, 72} + dial(i * .44, 48), Point{75, 72} + dial(i * .44, 68)}, 17, 1), 0xfff0c8);
    figure.add(matter::hide, blob("75,15 114,28 132,66 122,98 75,108 28,98 18,66 36,28"), 0x8848d8, [&](cairo_t* c) {
        for (int i = -3; i <= 3; i++)
            painted(leaf(Point{75, 72} + dial(i * .52, 26), Point{75, 72} + dial(i * .52, 53), 8), mix(0xff8840, 0xffe060, pulse(phase, 2)))(c);
    });
    // Lifts a shape by the toss, up to 4. The eyes are given as points, so they add the same toss
    // themselves.
    const auto head = [&](const Shape& shape) { return moved(shape, {0, toss}); };
    figure.add(matter::hide, head(blob("75,42 100,50 110,78 102,106 75,124 48,106 40,78 50,50")), hide, leather({40, 38}, {110, 124}, 7, 0x381078));
    figure.add(matter::hide, head(oval({75, 103}, 25, 19)), 0xc898ff, drawn(head(curve("52,104 62,114 75,117 88,114 98,104")), 0x300860, 1.8));
    figure.add(matter::horn, head(blob("63,106 | 75,103 87,106 | 75,128 |")), 0xffc838);
    for (const double x : {57., 93.}) mildEye(figure, {x, 77 + toss}, 8.6, 0xa870f0, phase);
    figure.addPair(matter::horn, head(strand("60,62 50,44 46,16", 15, 1.5)), white);
    figure.add(matter::horn, head(blob("66,96 | 71,84 75,72 | 79,84 84,96 | 75,99")), white);
    figure.outline({0x1c0840, .95});
}

void clubTailedDinosaur(Figure& figure, double phase) {
    const Paint hide = down(50, 126, {0xffe070, 0xf0a830, 0xb86c18});
    const Point club{112 - 14 * pulse(phase, 2), 26 + 3 * pulse(phase, 2)};
    for (const double x : {60., 108.}) stumpyLeg(figure, {x, 102}, 123, 0xb86c18);
    figure.add(matter::hide, strand({{108, 94}, {134, 78}, {134, 46}, club}, 26, 9), hide);
    // The disc of 15 hides the star's inner corners at 12, so only the seven points, reaching to
    // 24, stick out of the club.
    figure.add(matter::horn, star(club, 7, 24, 12), 0xfff4d8);
    figure.add(matter::hide, disc(club, 15), 0xa85828);
    figure.add(matter::hide, oval({78, 94}, 46, 21), hide);
    for (const double x : {52., 98.}) stumpyLeg(figure, {x, 106}, 128, hide);
    // These spikes go in before the shell, which hides their roots; the row along the rim is added
    // after it and lies on top.
    for (int i = -2; i <= 2; i++) figure.add(matter::horn, strand({Point{78, 98} + dial(i * .46, 38), Point{78, 98} + dial(i * .46, 60)}, 13, 1), 0xfff4d8);
    figure.add(matter::horn, blob("32,96 | 44,64 78,52 112,64 124,96 | 78,102"), 0x884018, [](cairo_t* c) {
        for (const Point at : Line("58,66 78,62 98,66 44,85 67,82 89,82 112,85")) painted(star(at, 3, 11, 11), 0xd07838)(c);
    });
    for (const Point at : placesAlong("42,97 78,101 118,96", 15)) figure.add(matter::horn, strand({at - Point{0, 2}, at + Point{2, 11}}, 10, 1), 0xfff4d8);
    figure.add(matter::horn, strand("32,80 40,62", 10, 1), 0xfff4d8);
    figure.add(matter::hide, blob("4,96 10,82 28,75 42,86 38,104 16,108"), hide, drawn(curve("5,98 16,102 27,98"), 0x482004, 1.5));
    mildEye(figure, {24, 88}, 6, 0xf0b840, phase);
    figure.outline({0x281004, .95});
}

}  // namespace art::slot_lamberosk
