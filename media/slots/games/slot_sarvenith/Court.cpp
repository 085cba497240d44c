/*
 * Draws a knight, a falcon and a lady as stacks of flat shapes, later shapes painted over earlier
 * ones, so the calls run from back to front. Knight and lady turn a phase into small angles, lifts
 * and blinks, and end by outlining what has been added. The falcon takes a spread in place of a
 * phase and has no outline of its own. It is drawn at fixed coordinates and set in place by its
 * caller, as the lady does when she puts it on her glove.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Dolls.h"
#include "media/parts/Eyes.h"
#include "media/parts/Gems.h"
#include "media/parts/Hair.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_sarvenith/Symbols.h"

namespace art::slot_sarvenith {

void knight(Figure& figure, double phase) {
    const Matter steel = matter::cast(metal::silver);
    // Blade, hilt and glove must go through this same turn, or they would come apart. The pivot
    // lies on the grip and within the glove's plate, so the hand stays put while the blade swings.
    // Where pulse gives 0 the angle is .1, and where it gives 1 it is .1 - .34 = -.24.
    const auto swung = [&](const Shape& shape) { return turned(shape, {124, 108}, .1 - .34 * pulse(phase, 2)); };
    figure.add(matter::silk, blob("50,52 26,76 12,128 | 118,128 | 108,78 88,52"), down(50, 128, {0x38b8f0, 0x1448b0}),
               folds({68, 20}, 1.2, 120, 10, {0x081c60, .4}, {0xffffff, .2}));
    figure.add(steel, blob("38,129 | 40,102 68,92 96,102 98,129 |"));
    figure.add(matter::enamel, facet("52,104 84,104 84,129 52,129"), white, painted(together({plate(64, 100, 8, 30), plate(50, 113, 36, 7)}), 0x1c68d8));
    for (const double side : {-1., 1.})
        for (int lame = 1; lame >= 0; lame--) {
            // Drawn for the left shoulder, then mirrored about x = 68 when side is -1: x = 20
            // becomes 116. Lame 1 lies 2 further out and 10 lower and comes first, so that lame 0
            // overlaps it. In this loop the name plate is a shape and hides the function plate().
            const Shape plate = scaled(moved(blob("20,116 | 24,100 38,93 52,100 | 46,112 34,113"), {-lame * 2., lame * 10.}), {68, 0}, side, 1);
            // The gold copy sits 2 lower and beneath the steel, so a thin gold rim shows under the
            // plate.
            figure.add(matter::cast(metal::gold), moved(plate, {0, 2}));
            figure.add(steel, plate);
        }
    // Counting down lays the outer feathers under the inner ones. Before the pulse is taken off,
    // feather 3 has the angle .62 + .78 = 1.40 and the length 35, feather 0 the angle .62 and the
    // length 44.
    for (const double side : {-1., 1.})
        for (int i = 3; i >= 0; i--)
            feather(figure, {{68 + side * 8, 44},
                             Point{68 + side * 8, 44} + dial(side * (.62 + i * .26 - .2 * pulse(phase, 2)), 44. - i * 3), 7, 0xa8c4f0, white, side * 3});
    figure.add(steel, blob("68,38 88,44 94,62 | 92,92 | 68,102 | 44,92 | 42,62 | 48,44"));
    figure.add(matter::forged(metal::gold, 2), together({facet("42,58 68,62 94,58 94,73 68,77 42,73"), plate(64.5, 44, 7, 57, 2)}));
    figure.mark(together({facet("46,63 64,66 64,72 46,69"), facet("90,63 72,66 72,72 90,69")}), 0x0c1028);
    for (const Point at : Line("51,81 57,83 51,87 57,89 85,81 79,83 85,87 79,89")) figure.mark(disc(at, 1.4), 0x0c1028);
    // The beak goes in before the bird's head, whose oval then covers the beak's root.
    figure.add(matter::lacquer(1), facet("58,8 44,16 59,15"), 0xff9018);
    figure.add(matter::porcelain, together({oval({68, 43}, 15, 8), strand("66,42 64,32 73,20 71,9 62,10", 14, 8), oval({62, 11}, 7, 5.4)}), white);
    figure.mark(disc({61, 10}, 1.4), 0x101830);
    figure.add(matter::chased(metal::silver, 5), swung(facet("118,96 118,28 124,14 130,28 130,96")));
    figure.add(matter::cast(metal::gold), swung(together({wire("109,94 124,98 139,94", 5.4), wire("124,98 124,122", 5), disc({124, 124}, 5)})));
    figure.add(steel, swung(plate(115, 102, 17, 16, 6)));
    figure.outline({0x0c1030, .95});
}

void falcon(Figure& figure, double spread) {
    for (int i = 0; i < 3; i++) feather(figure, {{120, 80}, {124. + i * 6, 110}, 4.4, 0x8894b8, 0x384060});
    // With spread 0 the four feathers share the angle 2.6 and lie folded on one another. With
    // spread 1 they fan out to .4, .8, 1.2 and 1.6, while their lengths fall from 34 to 28.
    for (int i = 0; i < 4; i++) feather(figure, {{122, 62}, Point{122, 62} + dial(2.6 - spread * (2.2 - i * .4), 34. - i * 2), 6, 0x8894b8, 0x384060, 2});
    figure.add(matter::feather, blob("114,44 128,52 131,74 120,92 107,82 103,60"), 0xfff0d8, spots(22, {104, 60}, {128, 90}, 1, 1.8, 0x684828));
    figure.add(matter::feather, blob("120,54 131,58 136,78 132,96 | 121,78"), down(54, 96, {0x98a4c8, 0x384060}));
    figure.add(matter::horn, blob("106,40 | 98,44 98,53 | 106,49 |"), 0xffc020);
    figure.add(matter::feather, oval({114, 45}, 11, 11), 0x586488, painted(oval({112, 56}, 9, 7), 0xfff0d8));
    roundEye(figure, {.centre = {110, 43}, .radius = 3.2, .bright = 0xffc838, .dark = 0x804010, .lid = 0x586488, .rimWidth = .8});
}

void lady(Figure& figure, double phase) {
    const Face her{.centre = {58, 55}, .size = 25, .skin = 0xffc89c, .lips = 0xd02838, .iris = 0x2c98e0, .lidColour = 0x3c9870, .eyeSize = .82,
                   .closed = moment(phase, .5, .25), .smile = .75, .skull = Skull::slender, .jaw = .94, .chin = .12, .slant = .07, .brows = 1.2, .turn = glance(.46, phase),
                   .gaze = {.3, -.05},
                   .frown = .1, .wing = 1.3, .rouge = .25};
    const Hue copper{0xffb050, 0xd04414, 0x6c1c0c};
    // The hair is made of locks, each a shape of its own.
    for (const auto& [spine, width] : {std::pair{Line("76,28 50,19 22,38 16,74 24,100 18,118"), 20.}, {Line("72,30 44,24 27,44 24,72 36,96 32,116"), 19.},
            {Line("44,28 70,20 92,38 98,70 90,98 94,116"), 17.}})
        hairTail(figure, spine, width, 4, copper);
    hairBehind(figure, her, {copper, Haircut::bob});
    neck(figure, her, 108, 10);
    figure.add(matter::skin, blob("26,110 42,95 74,95 92,110 58,126"), her.skin);
    figure.add(matter::silk, blob("4,131 | 12,110 32,97 | 42,112 58,120 76,112 84,97 | 104,108 112,131 |"),
               along({8, 100}, {110, 130}, {0x78f8b0, 0x109858, 0x044830}), [](cairo_t* c) {
        // These points repeat the neckline of the gown's blob, so the gold edge follows the cloth.
        // Change both together.
        drawn(curve("32,97 42,112 58,120 76,112 84,97"), 0xffd860, 7)(c);
        for (const Point at : Line("38,106 48,114 58,117 69,114 79,106")) painted(disc(at, 1.9), 0xd82030)(c);
        for (const double side : {-1., 1.}) drawn(curve({{58 + side * 34, 112}, {58 + side * 38, 120}, {58 + side * 33, 128}}), 0xffd860, 2)(c);
    });
    figure.mark(drawn(curve("46,94 58,106 72,94"), 0xe0a028, 1.6));
    cabochon(figure, {59, 108}, 4, 5, 0xf02040, metal::gold);
    {
        // The braces bound the life of this object: face, hair, crown and bead are drawn while it
        // exists, the glove and the falcon after it has gone.
        const LargeHead head(figure, her, 1.01, .15);
        face(figure, her);
        figure.shine({36, 70}, 17, {0xff7020, .5});  // the lava's light on one cheek
        hairBefore(figure, her, {copper, Haircut::waves, -.2});
        figure.add(matter::cast(metal::gold), together({wire("30,40 44,33 58,35 | 72,32 86,39", 3.8), leaf({58, 38}, {58, 15}, 6)}));
        bead(figure, {58, 29}, 3.6, 0x20d080);
    }
    figure.add(matter::hide, together({strand("108,131 117,104", 25, 18), plate(104, 90, 27, 18, 8)}), 0xb87030, drawn(curve("94,120 124,128"), 0xffd860, 4));
    // The falcon's point {118, 90} is laid on {120, 94}, which is inside the glove's cuff. The
    // bird comes after the glove and so stands before it.
    zoomed(figure, {118, 90}, {120, 94}, 1.14, [phase](Figure& it) { falcon(it, pulse(phase, 2)); });
    figure.outline({0x24080c, .95});
}

}  // namespace art::slot_sarvenith
