/*
 * Paints the dancing cat for one moment of her dance, given by phase. A single value, step, drives
 * tail, feet, skirt, arms and head, which keeps them in time with one another. Tail and feet are
 * drawn before the body starts to lean, so they stay on the ground while the rest sways. Then come
 * skirt, bodice and belt, the two arms with their fans, and last the head with its ornaments.
 */
#include "media/paint/Noise.h"
#include "media/parts/Faces.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_norvessa/Symbols.h"

namespace art::slot_norvessa {

// Spreads the pleats evenly about heading. With heading -2 and spread 1.5 a pleat is .167 wide,
// and the fan runs from -2.75 to -1.25. The stops at .3 and .32 lie so close that the sticks end
// in a sharp edge where the paper begins.
static void foldingFan(Figure& figure, Point pivot, double radius, double heading, double spread, Colour paper) {
    constexpr int pleats = 9;
    for (int i = 0; i < pleats; i++) {
        const double from = heading + spread * (i / double(pleats) - .5), to = from + spread / pleats;
        figure.mark(facet({pivot, polar(pivot, from, radius), polar(pivot, to + .02, radius)}),
                    around(pivot, radius, {{0, 0x602018}, {.3, 0x602018}, {.32, 0xfff8e8}, {.6, paper * (i % 2 ? 1 : .85)},
                                           {.88, paper * (i % 2 ? 1 : .85)}, {.9, 0xffd858}, {1, 0xffd858}}));
    }
    blossom(figure, polar(pivot, heading, radius * .62), radius * .2, 0xffe0ec);
}

// A ginger cat in silk. One fan rises as the other sinks, and so do her feet.
void fanDancer(Figure& figure, double phase) {
    const double step = swing(phase);
    const Paint ginger = down(10, 130, {0xffc060, 0xf08828}), silk = down(100, 350, {0xb088ff, 0x7040e0, 0x381890});
    // The seed is set inside the drawing, so the petals fall on the same spots for every piece of
    // silk and at every phase. Seeded outside, they would flicker during the dance.
    const Drawing petals = [](cairo_t* c) {
        Dice random(2);
        for (int i = 0; i < 46; i++) painted(star({random.between(4, 146), random.between(110, 340)}, 5, 7.4, 4, i), {0xffc0dc, .95})(c);
    };
    figure.add(matter::fur, strand({{96, 306}, {138, 312}, {142 - 6 * step, 262}, {124 - 8 * step, 236}}, 16, 11), ginger,
               drawn(rungs({{96, 306}, {138, 312}, {142 - 6 * step, 262}, {124 - 8 * step, 236}}, 18, 13, 9), 0xb04808, 4));
    for (const double side : {-1., 1.}) {
        // max() lets one foot rise at a time: with step at 1 the right paw is at 348 and the left
        // stays at 368; with step at -1 they change places.
        const Point paw{75 + side * 24, 368 - 20 * std::max(0., side * step)};
        figure.add(matter::fur, together({wire({{75 + side * 18, 318}, paw}, 18), oval(paw, 17, 9)}), white,
                   drawn(together({curve({paw + Point{-5, 0}, paw + Point{-5, 7}}), curve({paw + Point{5, 0}, paw + Point{5, 7}})}), 0xc09898, 1.4));
    }
    // The lean hangs on the life of this named object, which lasts to the end of the function. The
    // head's own lean is therefore added to that of the body.
    const Leaning body(figure, {.centre = {75, 330}, .size = 0}, .03 * step);
    figure.add(matter::silk, blob({{50, 196, corner}, {100, 196, corner}, {114, 262}, {130 + 9 * step, 338, corner}, {78 + 6 * step, 350},
                                   {20 + 9 * step, 338, corner}, {36, 262}}), silk,
               all({petals, drawn(curve({{86, 200}, {92, 270}, {66 + 6 * step, 348}}), 0xffd8ec, 5),
                    drawn(curve({{16 + 9 * step, 335}, {78 + 6 * step, 346}, {134 + 9 * step, 335}}), 0xff5898, 11)}));
    figure.add(matter::silk, blob("32,116 60,96 | 75,114 | 90,96 | 118,116 106,200 | 44,200 |"), silk,
               all({petals, drawn(together({curve("58,94 76,122 94,160"), curve("92,94 76,120")}), 0xfff4fa, 8)}));
    figure.add(matter::silk, plate(42, 160, 66, 40, 6), 0xffd050, painted(plate(40, 176, 70, 8), 0xf03070));
    blossom(figure, {75, 180}, 15, 0xffffff, 5, .3 * step);

    const auto arm = [&](double side, double rise, double heading, double spread, Colour paper) {
        // The paw moves by the full rise, the hem of the sleeve by half of it, so the sleeve hangs
        // longer as the arm goes up. At rise 0 the paw is at 172 and the hem at 236; at rise 70
        // they are at 102 and 201.
        const Point elbow{75 + side * 49, 152}, paw{75 + side * 36, 172 - rise};
        figure.add(matter::silk, together({blob({elbow + Point{side * 12, -4}, paw + Point{-side * 10, 0}, {paw.x - side * 8, 236 - rise * .5},
                                                 {elbow.x + side * 8, 244 - rise * .5}}),
                                           wire({{75 + side * 32, 118}, elbow, paw}, 25)}), silk, petals);
        // The fan comes before the paw, which hides the pivot.
        foldingFan(figure, paw, 50, heading, spread, paper);
        figure.add(matter::fur, oval(paw, 15, 13.5), down(paw.y - 13, paw.y + 13, {0xffffff, 0xf0dcd8}));
        for (const double toe : {-8., 0., 8.})  // they close around the fan's handle
            figure.add(matter::fur, oval(paw + Point{toe, 5 - std::abs(toe) * .2}, 5, 7), white);
    };
    // Step enters the two calls with opposite signs. At 1 both paws are at height 154; at -1 the
    // left one is at 206 and the right one at 102. The spreads change in the same way, 1.9 against
    // 1.3 at step 1.
    arm(-1, 26 * step - 8, -2. - .2 * step, 1.5 + .4 * step, 0x38b8f8);
    arm(1, 44 - 26 * step, -1.2 + .2 * step, 1.7 - .4 * step, 0xf03050);

    const Leaning head(figure, {.centre = {75, 90}, .size = 0}, .1 - .18 * step);
    figure.add(matter::fur, wire("75,78 75,112", 30), white);
    Sculpture cat;
    // The head is built in a Sculpture and reaches the figure only with put(), so the blossoms and
    // the gold pin have to come after that call to lie on top.
    catsHead(cat, {.joint = Joint({75, 66, 0}, {.turn = .2 * step}), .size = 44, .coat = 0xffa030, .stripes = 0xb84c08, .iris = 0x3888f0,
                   .closed = moment(phase, .25, .35), .laugh = .8});
    cat.put(figure);
    for (const Point at : Line("104,22 118,36")) blossom(figure, at, at.x < 110 ? 13 : 9, 0xff70a8, 5, .3 * step);
    figure.add(matter::cast(metal::gold), wire("116,12 96,26", 3));
}

}  // namespace art::slot_norvessa
