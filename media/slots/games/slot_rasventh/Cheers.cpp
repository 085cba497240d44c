// The figures that cheer beside the amount won: Tessalin, who leaps, and her old master, who raises a cup. Also the
// pandas of the background.
#include "media/parts/Garments.h"
#include "media/parts/Beards.h"
#include "media/parts/Cheering.h"
#include "media/parts/Menswear.h"
#include "media/parts/Strides.h"
#include "media/slots/games/slot_rasventh/Symbols.h"

namespace art::slot_rasventh {

static void victoriousTessalin(Figure& figure) {
    // The symbol's drawing is animated, but a cheering figure takes no phase; the fixed .1 holds
    // her in one moment of the leap.
    pasted(figure, {150, 402}, {84, 200}, 1.04, [](Figure& it) { tessalinStriking(it, .1); });
}

// Draws the master from back to front. The cup and the raised arm come first, the coat covers
// where that arm begins, then follow the head and beard, and the second arm ends up on top.
void merryMaster(Figure& figure) {
    constexpr Hue coat{0x90b0ff, 0x3858b0, 0x141c50}, snow{0xffffff, 0xe4e8f8, 0xa8b0d0};
    constexpr Colour gold = 0xf0c050;
    // The size of his face is also the measure for the sash, bun and pin: the sash is .6 of it, or
    // 13.2 units thick. A change here rescales these too, but not the cup, which has fixed
    // numbers.
    constexpr double u = 22;
    const Actor he{.face = {.centre = {94, 110}, .size = u, .skin = 0xe8a878, .blush = 0xf04c38, .iris = 0x604020, .lashes = 0xc8c8d8, .eyeSize = .8, .man = true,
                            .skull = Skull::round, .nose = Nose::broad, .mood = Mood::laughing, .turn = .3, .frown = -.3},
                   .tilt = .05, .hips = {-.1, 4.5}, .build = 1.36};
    // Both arms get the same sleeve, so only their poses differ.
    const auto arm = [&](const ArmPose& pose) { return sleevedArm(figure, he, pose, {.9, coat, gold, 1.4}); };
    // The pose is kept in a variable because it is needed twice: to find where the cup belongs
    // and, after the cup is painted, to draw the arm. In this order the fingers close over the
    // porcelain.
    const ArmPose toast{.side = 1, .hand = {2.6, -.9}, .grasp = Grasp::closed};
    const Point cup = gripOf(he, toast) - Point{0, 20};
    figure.add(matter::porcelain, moved(blob("-19,-14 | 19,-14 | 14,9 0,14 -14,9"), cup), down(cup.y - 14, cup.y + 14, {0xb8fff0, 0x28a8a0}));
    figure.add(matter::porcelain, oval(cup - Point{0, 14}, 19, 5), 0xf0fff8, painted(oval(cup - Point{0, 13}, 15, 3.4), 0x78b030));
    steam(figure, cup - Point{0, 18}, 34, .3);
    arm(toast);
    longCoat(figure, he, coat, gold);
    figure.add(matter::silk, wire({he.at(-.98, .8), he.at(0, .86), he.at(.98, .8)}, u * .6), 0xc02c28);
    {
        // `leaning` lives until the end of the block, so the head is drawn under it and the
        // stroking arm is not.
        const Leaning leaning(figure, he.face, he.tilt);
        // Counts in face sizes from the middle of the face, with negative y upwards: on(0, -1.5)
        // is x 94, y 77.
        const auto on = [&](double x, double y) { return LinePoint(he.face.centre + Point{x, y} * u); };
        ears(figure, he.face);
        // The bun comes before the face and hair, so they overlap its base; the pin is laid across
        // it at once.
        hairBun(figure, on(0, -1.5), u * .5, u * .42, snow);
        figure.add(matter::wood, wire({on(-.9, -1.4), on(.9, -1.66)}, u * .13), 0xc03020);
        face(figure, he.face);
        partedHair(figure, he.face, snow);
        beard(figure, he.face, snow, 1.5);
    }
    // Must stay after the beard, or the hand would vanish behind it.
    arm({.side = -1, .hand = {-.3, 2.4}, .grasp = Grasp::closed});  // he strokes his beard
}

// The first tone lies at the upper left of the shape, so `middle` should be the middle of the part
// being painted, not of the whole panda.
static Paint pandasWhite(Point middle, double size) { return around(middle - Point{.4, .4} * size, 2.6 * size, {0xffffff, 0xf4f4ff, 0xb8bcd8}); }
static Paint pandasBlack(Point middle, double size) { return around(middle - Point{.4, .4} * size, 2 * size, {0x585870, 0x282838, 0x101018}); }

// Shapes are given for a head of size 1 around the origin. The order of scaling before moving
// matters: the other way round, `middle` would be scaled as well.
void pandaHead(Figure& figure, Point middle, double size, bool asleep) {
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), middle); };
    const Paint black = pandasBlack(middle, size);
    for (const double side : {-1., 1.}) figure.add(matter::fur, placed(disc({side * .76, -.7}, .32)), black);
    figure.add(matter::fur, placed(oval({0, 0}, 1.04, .86)), pandasWhite(middle, size));
    for (const double side : {-1., 1.}) {
        const Point eye = middle + Point{side * .44, -.02} * size;
        // The tilt takes the sign of `side`, which makes the two patches mirror images. The eye
        // goes on top of its patch.
        figure.add(matter::fur, placed(oval({side * .46, .04}, .25, .33, side * .5)), black);
        if (asleep) figure.mark(drawn(arc(eye, size * .14, .3, pi - .3), 0xffffff, size * .07));
        else livelyEye(figure, eye, size * .17, 0x885030, 0x282838, {.1, .2}, .06);
        figure.smudge(placed(oval({side * .68, .4}, .16, .1)), {0xff7088, .55}, size * .05);
    }
    figure.mark(placed(oval({0, .24}, .13, .09)), 0x181018);
    figure.mark(drawn(placed(together({arc({-.1, .36}, .1, .1, pi - .1), arc({.1, .36}, .1, .1, pi - .1)})), 0x181018, size * .05));
}

// Places everything by `seat` and `size` alone, so the scene can use one drawing for large and
// small pandas.
void panda(Figure& figure, Point seat, double size, bool asleep) {
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), seat); };
    // One gradient serves shoulders, legs and arms, so the black parts are lit as one body. The
    // head makes its own.
    const Paint black = pandasBlack(seat - Point{0, .8} * size, size);
    figure.add(matter::fur, placed(oval({0, -.9}, 1, .96)), pandasWhite(seat - Point{0, 1.4} * size, size));
    figure.add(matter::fur, placed(blob("-.8,-1.8 .8,-1.8 1,-1.3 0,-1.16 -1,-1.3")), black);
    for (const double side : {-1., 1.}) {
        figure.add(matter::fur, placed(oval({side * .72, -.26}, .42, .34, side * -.3)), black);
        // The sole of a foot: one broad pad and three toes, spaced .2 sizes apart with the middle
        // one a little higher.
        figure.mark(placed(together({oval({side * .74, -.2}, .2, .16), disc({side * .74 - .2, -.44}, .07), disc({side * .74, -.5}, .07),
                                     disc({side * .74 + .2, -.44}, .07)})), 0xffa0a8);
    }
    pandaHead(figure, seat - Point{0, 2.4} * size, size, asleep);
    // The twig rises from the lower left to the right of the chin, and its leaves grow from the
    // upper end. It follows the head, so it passes in front of it.
    const Point twig = seat + Point{-.86, -.7} * size, tip = seat + Point{.5, -1.86} * size;
    bambooCane(figure, twig, tip, size * .16);
    bambooLeaves(figure, tip, -.7, size * .7);
    for (const double side : {-1., 1.}) figure.add(matter::fur, placed(strand({{side * .9, -1.5}, {side * .78, -1}, {side * .22, -1.22}}, .4, .36)), black);
}

// Sets the winner and the companion and leaves the rest of the look alone; dress() calls it first.
void setCheeringFigures(SlotLook& look) {
    look.winner = cheering(victoriousTessalin, 0x141420);
    look.companion = mirrored(cheering(merryMaster, 0x141428), 150);
}

}  // namespace art::slot_rasventh
