// The gear of the armies: blade, banner, fan and bow, and the general's white charger.
#include "media/parts/Busts.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Horses.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Treasure.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_brennark/Symbols.h"

namespace art::slot_brennark {

// A broad sabre that still glows from the forge. It fills its cell from corner to corner.
void crescentBlade(Figure& figure, double phase) {
    const double swung = .1 * swing(phase);
    // The sabre is designed upright and then shrunk, tilted and shifted as one, so its parts stay
    // together while it swings. The pivot {75, 70} ends up at {67, 66}.
    const auto held = [&](const Shape& shape) { return moved(turned(scaled(shape, {75, 70}, .8, .8), {75, 70}, .74 + swung), {-8, -4}); };
    const Shape steel = held(blob("64,84 | 60,50 50,14 52,-22 | 74,-30 98,-20 104,-8 | 92,0 88,28 90,56 | 86,84 |"));
    figure.add(matter::wood, held(wire("75,92 75,134", 13)), 0xb01c1c, drawn(held(rungs("75,92 75,134", 14, 14, 6)), 0xffc850, 2.4));
    figure.add(matter::cast(metal::gold), held(disc({75, 139}, 8.4)));
    figure.add(matter::chased(metal::silver, 9), steel);
    // Three faint lines lie on top of each other, so the glow is strongest along the middle: .13
    // three times adds up to about .34, against .13 at the outside. The clip keeps it on the
    // steel.
    figure.mark(clipped(steel, [&](cairo_t* c) {
        for (const double width : {40., 28., 16.}) drawn(held(curve("54,-22 54,14 64,52 66,84")), {0xffa040, .13}, width)(c);
    }));
    figure.mark(drawn(held(curve("82,76 82,40 78,10 80,-12")), {0x405070, .7}, 2.6));
    // The guard comes after the blade and the handle and hides the joint between them.
    figure.add(matter::forged(metal::gold, 3), held(blob("52,82 | 50,98 62,94 | 88,94 | 100,98 98,82 | 75,76")));
    // The stone is placed by its own point and not through held, so the moved pivot and the tilt
    // are worked out again here. If held changes, this line must change too, or the stone leaves
    // the guard.
    cabochon(figure, Point{67, 66} + dial(pi + .74 + swung, 14), 6.4, 6.4, 0xff3020, metal::gold);
    figure.shine({30 + 90 * phase, 50}, 30, {0xffffff, .9 * pulse(phase)});
    nameplate(figure, "SCATTER", scatterViolet, metal::bronze, {75, 118});
    figure.outline({0x181024, .95});
}

void warFlag(Figure& figure, double phase) {
    // The wave grows with the distance from the pole: at most .14 at x 32 but 7.56 at x 138, so
    // the cloth stays fixed where it is tied. Phase counts twice, so a loop holds two whole waves
    // and ends as it began.
    const auto blown = [&](double x, double y, bool sharp = false) { return LinePoint(x, y + (x - 30) * .07 * std::sin(fullTurn * (x / 70 - 2 * phase)), sharp); };
    const Shape cloth = blob({blown(32, 12, true), blown(60, 12), blown(95, 12), blown(136, 18, true), blown(118, 46, true),
                              blown(138, 84, true), blown(95, 92), blown(60, 92), blown(32, 90, true)});
    figure.add(matter::silk, cloth, along({32, 0}, {138, 0}, {0xff6038, 0xe02018, 0xa80c18}), [&](cairo_t* c) {
        // The emblem rises and falls as a whole and does not bend with the cloth, so it stays easy
        // to read.
        const double rise = 3 * swing(phase, 2);
        painted(disc({78, 51 + rise}, 25), 0xffd860)(c);
        painted(disc({78, 51 + rise}, 20), 0xb01018)(c);
        painted(together({facet({{78, 34 + rise}, {92, 58 + rise}, {64, 58 + rise}}), plate(74, 52 + rise, 8, 17)}), 0xffe890)(c);
        drawn(cloth, 0xffd050, 7)(c);
    });
    // The pole comes after the cloth and reaches to x 32.5, which covers the cloth's edge at 32.
    figure.add(matter::wood, wire("29,6 29,130", 7), 0xb87838);
    figure.add(matter::forged(metal::gold, 2), facet("29,-9 36,4 29,12 22,4"));
    silkTassel(figure, {25, 14}, 26, 0xffc040, .4 * swing(phase, 2));
    nameplate(figure, "WILD", wildGreen, metal::bronze, {75, 118});
    figure.outline({0x2c0608, .95});
}

void charger(Figure& figure, double phase) {
    const double toss = .07 * swing(phase, 2);
    // Head, face plate and bridle share this placement, so they toss together. The collar below
    // uses the coordinates of the cell and stays still.
    const Placement poll{{77, 37}, .72, -.34 + toss, true};
    horseHead(figure, {.coat = {0xffffff, 0xeef0fa, 0x98a0c8}, .mane = {0xfff0b0, 0xe8b04c, 0x8c5418}, .muzzle = 0xa88890, .gape = .6 * pulse(phase, 2),
                       .wind = .3 + swing(phase, 2)}, poll);
    figure.add(matter::forged(metal::bronze, 3), poll(blob("30,12 | 46,28 66,50 | 60,58 44,46 | 34,30 |")));
    bridle(figure, poll, 0xd02018, metal::gold);
    figure.add(matter::hide, blob("52,110 | 78,118 106,110 | 110,126 78,136 46,126 |"), 0xd02018, drawn(curve("49,118 78,127 108,118"), 0xffc850, 3));
    for (const double x : {64., 92.}) silkTassel(figure, {x, 122}, 16, 0xffb030, .4 * swing(phase, 2));
    endBelow(figure, 134);
    figure.outline({0x141830, .95});
}

void featherFan(Figure& figure, double phase) {
    const Point grip{75, 94};
    const double wave = .16 * swing(phase, 2);
    // The long outer row comes first, and the shorter one, 60 instead of 84 long, lies over it.
    // Each row has nine feathers, spread evenly to both sides of straight up.
    for (const double row : {1., .72})
        for (int i = -4; i <= 4; i++) {
            // The angle -pi / 2 points up. The wave is added to all angles alike, so the fan turns
            // about the grip without spreading.
            const double angle = -pi / 2 + i * (row == 1 ? .25 : .23) + wave;
            feather(figure, {polar(grip, angle, 18), polar(grip, angle, 84 * row), row == 1 ? 7.6 : 6.8, row == 1 ? 0x5c88a8 : 0xc8dce8,
                             row == 1 ? 0xe8fcff : 0xffffff, i * .8});
        }
    // The silk covers the roots of the feathers, which start 18 from the grip, at about y 76.
    figure.add(matter::silk, blob({{75, 72}, {94, 84}, {88, 102, corner}, {75, 106}, {62, 102, corner}, {56, 84}}), down(72, 106, {0x38a0b8, 0x0c4868}));
    cabochon(figure, {75, 87}, 9, 8, 0x60f0b8, metal::bronze);
    figure.add(matter::wood, wire("75,102 75,128", 9), 0x6c3818);
    silkTassel(figure, {80, 124}, 12, 0xf04830, .4 * swing(phase, 2));
    figure.outline({0x0c1c2c, .95});
}

void hornBow(Figure& figure, double phase) {
    // One value bends the whole bow. At a pull of 15 the upper tip moves from {48, 4} to {45, 10},
    // while the string's middle goes back from x 47 to 32.
    const double pull = 15 * pulse(phase);
    // The limb is symmetrical about y 67, the height of the arrow. Points changed in one half need
    // the same change in the other.
    const Line limb{{48 - pull * .2, 4 + pull * .4}, {70, 8}, {104, 34}, {100, 67}, {104, 100}, {70, 126}, {48 - pull * .2, 130 - pull * .4}};
    const Point nock{47 - pull, 67};
    figure.mark(drawn(together({curve({limb.front(), nock}), curve({nock, limb.back()})}), 0xfff4d8, 2));
    figure.add(matter::horn, strand(limb, 13, 13), along({44, 0}, {110, 0}, {0x40200c, 0xb86828, 0xf0b060}),
               drawn(rungs(limb, 13, 13, 22), {0x281004, .55}, 1.4));
    // The tips tilt in opposite directions; y 67 tells the upper from the lower.
    for (const Point tip : {limb.front(), limb.back()}) figure.add(matter::cast(metal::bronze), oval(tip, 7, 5, tip.y < 67 ? .5 : -.5));
    figure.add(matter::cloth, wire("101,48 100,67 101,86", 16), 0xc02020, drawn(rungs("101,48 100,67 101,86", 16, 16, 6), {0xffc850, .9}, 2));
    // Both ends of the shaft move with the pull, so the arrow keeps its length of 83. Head and
    // feathers follow in the same way.
    figure.add(matter::wood, wire({nock, {130 - pull, 67}}, 4), 0xe8c078);
    figure.add(matter::chased(metal::steel, 3), facet({{146 - pull, 67}, {126 - pull, 58}, {130 - pull, 67}, {126 - pull, 76}}));
    for (const double side : {-1., 1.})
        figure.add(matter::feather, facet({{nock.x, 67}, {nock.x - 12, 67 + side * 9}, {nock.x + 8, 67 + side * 9}, {nock.x + 19, 67}}), 0xf04030);
    figure.outline({0x1c0c04, .95});
}

}  // namespace art::slot_brennark
