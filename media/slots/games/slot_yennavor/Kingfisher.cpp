/*
 * Models a kingfisher on a branch from solid masses, then puts him into the figure as one
 * sculpture. Wing and head hang on joints, so their shapes are given relative to the joint, and
 * phase moves them by changing its angles. The sculpture has to be complete before it is put; the
 * flat leaf follows, so that it lies over the branch.
 */
#include "media/parts/Fowl.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_yennavor/Symbols.h"

namespace art::slot_yennavor {

void kingfisher(Figure& figure, double phase) {
    constexpr Colour blue = 0x10a8f0, deep = 0x0c50d0, orange = 0xff7c14, spark = 0x90f8ff;
    const double lift = pulse(phase, 3);
    Sculpture bird;
    bird.mass(finish::wood, 3).chain({{{10, 122, 4}, 4}, {{60, 116, 8}, 6}, {{142, 120, 4}, 4}}, 0x9a6030);
    Mass& body = bird.mass(finish::feather, 8);
    body.ball({86, 82, 0}, {27, 32, 24}, orange).dye({108, 70, -6}, {18, 44, 40}, blue, .2);
    for (const double side : {0., 1.}) bird.mass(finish::feather, 2)
        .limb({104, 96, -6}, 8, {124 + side * 8, 128 - side * 5, -8}, 3.5, side > 0 ? blue : deep);
    const Joint shoulder({98, 68, 16}, {.turn = .3, .tilt = -.18 - .45 * lift});
    // The feathers share the shoulder with the cover made after them, so the wing swings as one.
    // From i = 3 to 0 they step from (5, 12, -3) to (-1, 24, 3), each fanned .14 radians from the
    // next.
    for (int i = 3; i >= 0; i--) bird.mass(finish::feather, 2).on(shoulder)
        .ball({i * 2. - 1, 24. - i * 4, 3. - i * 2}, {7.5, 25, 5}, i % 2 ? deep : blue, -.14 * i);
    Mass& cover = bird.mass(finish::feather, 4).on(shoulder).ball({0, 6, 4}, {13, 17, 8}, blue);
    for (const Point at : Line("-5,-2 3,-4 -1,5 7,4 -6,10 3,13")) cover.dye({at.x, at.y, 10}, {2, 2, 9}, spark, .3);
    for (const double x : {78., 92.})
        for (const double toe : {-4., 0., 4.}) bird.mass(finish::horn, 1).limb({x + toe * .4, 110, 10}, 3, {x + toe, 118, 14}, 2.2, 0xf04020);
    const Joint neck({72, 40, 12}, {.turn = -.7 + .15 * pulse(phase), .nod = .06, .tilt = -.05});
    Mass& head = fowlHead(bird, {.joint = neck, .size = 29, .plumage = blue, .beak = 0x303a50, .length = 1.95, .deep = .34,
                                 .open = .5 * pulse(phase, 2), .iris = 0x8a4c1c, .closed = moment(phase, .5, .2), .stern = .08});
    for (const double side : {-1., 1.}) {
        head.dye({side * 25, 6, 12}, {16, 9, 14}, orange, .2).dye({side * 27, 12, -8}, {14, 9, 12}, white, .2);
        // The x of a spot is its distance from the middle of the head, and side mirrors it, so
        // five points give ten spots.
        for (const Point at : Line("6,-24 14,-20 21,-14 7,-14 25,-5")) head.dye({side * at.x, at.y, 12}, {2.2, 2.2, 16}, spark, .3);
    }
    head.dye({0, 24, 18}, {18, 10, 14}, white, .3);
    head.blend(4).limb({0, -24, -8}, 8, {0, -30, -34}, 2, deep);
    bird.put(figure);
    greenLeaf(figure, {30, 118}, {8, 98}, 7);
    figure.outline({0x081c34, .95});
}

}  // namespace art::slot_yennavor
