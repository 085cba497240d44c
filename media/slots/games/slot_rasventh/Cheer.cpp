// She has passed, and her master drinks to it.
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Dolls.h"
#include "media/parts/Folk.h"
#include "media/parts/Fur.h"
#include "media/parts/Hair.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_rasventh/Symbols.h"

namespace art::slot_rasventh {

// Builds the pupil from back to front: hair, sash ends and sword first, then the body that hides
// parts of them, the head, and at last the arms.
static void cheeringPupil(Figure& figure) {
    constexpr Hue hair{0x606888, 0x242840, 0x0c0c1c}, coat{0xffffff, 0xdce4f4, 0x7080b0};
    const Face her{.centre = {84, 132}, .size = 38, .skin = 0xffcca0, .lips = 0xc02840, .iris = 0x38803c, .lidColour = 0xc89070, .eyeSize = .88, .brows = 1.3,
                   .mood = Mood::laughing, .turn = .26, .nod = -.08, .frown = .2};
    tail(figure, {{76, 78}, {44, 58}, {16, 82}, {10, 140}, {26, 190}}, 30, 6, hair);
    // The second end of the sash hangs lower than the first: its tip is at 18, 204 instead of 6
    // further right and 40 higher.
    for (const double far : {0., 1.}) figure.add(matter::silk, strand({{54, 96}, {24 - far * 6, 108 + far * 22}, {6, 164 + far * 40}}, 10, 15), 0xe83028);
    const RaisedArm left{{{44, 226}, {4, 246}, {58, 222}}, 28, coat, her.skin, 0xe83028}, right{{{126, 226}, {164, 246}, {112, 222}}, 28, coat, her.skin,
            0xe83028, Palm::clenched};
    // The sword is on her back: she greets her master, fist in palm.
    figure.add(matter::lacquered, wire("70,250 138,132", 22), 0x283050);
    // The sword rises 118 units while it goes 68 to the right, which is .52 radians from upright.
    // The guard is turned by the same angle and so stands square to it; change both together.
    figure.add(matter::cast(metal::gold), turned(oval({142, 126}, 21, 7), {142, 126}, .52));
    figure.add(matter::cloth, wire("145,120 164,87", 12), 0x902020, drawn(rungs("145,120 164,87", 14, 14, 7), 0xffc850, 2));
    figure.add(matter::cast(metal::gold), disc({166, 84}, 8));
    trunk(figure, {.face = her, .cloth = coat}, 340, drawn(together({curve("58,190 88,240 120,290"), curve("108,190 86,232")}), 0xe83028, 10));
    figure.add(matter::silk, plate(40, 270, 90, 32, 7), 0xe83028, drawn(rungs("84,272 84,300", 90, 90, 3, .05), {0x700810, .5}, 2));
    {
        // The block ends the life of `head` before the arms are drawn, so whatever it sets up for
        // the head does not reach them.
        const LargeHead head(figure, her, .95);
        ears(figure, her);
        face(figure, her);
        partedHair(figure, her, hair, .4);
        knot(figure, {82, 76}, 19, 15, hair);
        figure.add(matter::silk, wire("44,104 84,92 126,106", 8), 0xe83028);
    }
    // The clenched right hand goes first, so that the left one lies over it where they meet.
    raisedArm(figure, right);
    raisedArm(figure, left);
}

static void merryMaster(Figure& figure) {
    const Face he{.centre = {84, 134}, .size = 42, .skin = 0xf0b484, .blush = 0xf04c38, .iris = 0x604020, .lashes = 0xc8c8d8, .closed = 1, .man = true,
                  .jaw = 1.1, .mood = Mood::laughing, .turn = .2, .nod = -.06};
    const Hue coat{0x90b0ff, 0x3858b0, 0x141c50};
    // Brows and moustache share this gradient, which is fixed to heights in the figure, so lower
    // hair is darker whichever strand it belongs to.
    const Paint hair = down(70, 320, {0xffffff, 0xe4e8f8, 0xa8b0d0});
    const RaisedArm left{{{34, 232}, {-2, 262}, {54, 236}}, 32, coat, he.skin, 0xf0c050, Palm::clenched},
            right{{{134, 234}, {166, 206}, {160, 166}}, 31, coat, he.skin,
            0xf0c050, Palm::clenched};
    trunk(figure, {.face = he, .cloth = coat});
    ears(figure, he);
    figure.add(matter::fur, oval({80, 74}, 18, 15), 0xf4f6ff);
    face(figure, he);
    for (const double side : {-1., 1.}) {
        figure.add(matter::fur, strand({onHead(he, side * .12, -.38), onHead(he, side * .6, -.62), onHead(he, side * 1.16, -.86)}, 13, 2), hair);
    }
    figure.smudge(oval(onHead(he, .04, .36), 10, 8), {0xf03820, .65}, 3);
    for (int i = 0; i < 9; i++) {
        // `out` runs from -1.2 to 1.2 and places the roots on an arc below the face. The middle
        // lock falls 88 units and the outer ones about 45, which rounds the beard; the constant 22
        // sweeps it all to the right.
        const double out = (i - 4) * .3;
        const Point root = Point{86, 146} + dial(pi - out, 40);
        lock(figure, {root, root + Point{out * 12 + 22, 88 - std::abs(out) * 36}, 11, -8, 0xd0d8f0, 0xffffff});
    }
    // The mouth follows the beard, which would cover it otherwise, and the moustache then lies
    // over both.
    laughingMouth(figure, onHead(he, .02, .86), 19, .8);
    for (const double side : {-1., 1.}) figure.add(matter::fur, strand({onHead(he, 0, .62), onHead(he, side * .5, .7), onHead(he, side * 1.05, .5)}, 13, 2),
                                                   hair);
    raisedArm(figure, left);  // strokes it, well content
    figure.add(matter::wood, wire("52,78 110,70", 5), 0xc03020);
    // The cup hangs on the grip of the raised arm, so its colours, the tea and the steam follow
    // when the pose changes.
    const Point cup = gripOf(right) - Point{0, 24};
    raisedArm(figure, right);
    figure.add(matter::porcelain, moved(blob("-22,-16 | 22,-16 | 16,10 0,17 -16,10"), cup), down(cup.y - 16, cup.y + 16, {0xb8fff0, 0x28a8a0}));
    // The tea is 17 wide in an opening of 22 and lies one unit lower, which leaves a pale rim
    // showing.
    figure.add(matter::porcelain, oval(cup - Point{0, 16}, 22, 6), 0xf0fff8, painted(oval(cup - Point{0, 15}, 17, 4), 0x78b030));
    steam(figure, cup - Point{0, 22}, 40, .3);
}

// The light sits .4 sizes up and left of the middle. For a size of 21 that is 8.4 units each way,
// with a radius of 54.6.
static Paint pandasWhite(Point middle, double size) { return around(middle - Point{.4, .4} * size, 2.6 * size, {0xffffff, 0xf4f4ff, 0xb8bcd8}); }
// The smaller radius lets the black fur reach its darkest tone sooner than the white.
static Paint pandasBlack(Point middle, double size) { return around(middle - Point{.4, .4} * size, 2 * size, {0x585870, 0x282838, 0x101018}); }

// The head is drawn around the origin in units of `size`, which `put` scales and moves into place.
// Anything that does not pass through `put`, such as the eyes and line widths, has to be
// multiplied by `size` by hand.
void pandaHead(Figure& figure, Point middle, double size, bool asleep) {
    const auto put = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), middle); };
    const Paint black = pandasBlack(middle, size);
    // The ears come before the skull, which covers their lower part.
    for (const double side : {-1., 1.}) figure.add(matter::fur, put(disc({side * .76, -.7}, .32)), black);
    figure.add(matter::fur, put(oval({0, 0}, 1.04, .86)), pandasWhite(middle, size));
    for (const double side : {-1., 1.}) {
        const Point eye = middle + Point{side * .44, -.02} * size;
        figure.add(matter::fur, put(oval({side * .46, .04}, .25, .33, side * .5)), black);
        // A sleeping eye is the lower arc of a circle, in white because it lies on the black
        // patch.
        if (asleep) figure.mark(drawn(arc(eye, size * .14, .3, pi - .3), 0xffffff, size * .07));
        else livelyEye(figure, eye, size * .17, 0x885030, 0x282838, {.1, .2}, .06);
        figure.smudge(put(oval({side * .68, .4}, .16, .1)), {0xff7088, .55}, size * .05);
    }
    figure.mark(put(oval({0, .24}, .13, .09)), 0x181018);
    // Two arcs of radius .1 around x -.1 and .1 nearly touch in the middle, under the nose.
    figure.mark(drawn(put(together({arc({-.1, .36}, .1, .1, pi - .1), arc({.1, .36}, .1, .1, pi - .1)})), 0x181018, size * .05));
}

void panda(Figure& figure, Point seat, double size, bool asleep) {
    const auto put = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), seat); };
    const Paint black = pandasBlack(seat - Point{0, .8} * size, size);
    figure.add(matter::fur, put(oval({0, -.9}, 1, .96)), pandasWhite(seat - Point{0, 1.4} * size, size));
    // The black band over the shoulders must precede the head, which overlaps it.
    figure.add(matter::fur, put(blob("-.8,-1.8 .8,-1.8 1,-1.3 0,-1.16 -1,-1.3")), black);
    for (const double side : {-1., 1.}) {
        figure.add(matter::fur, put(oval({side * .72, -.26}, .42, .34, side * -.3)), black);
        figure.mark(put(together({oval({side * .74, -.2}, .2, .16), disc({side * .74 - .2, -.44}, .07), disc({side * .74, -.5}, .07),
                                  disc({side * .74 + .2, -.44}, .07)})), 0xffa0a8);
    }
    pandaHead(figure, seat - Point{0, 2.4} * size, size, asleep);
    const Point twig = seat + Point{-.86, -.7} * size, tip = seat + Point{.5, -1.86} * size;
    bambooCane(figure, twig, tip, size * .16);
    bambooLeaves(figure, tip, -.7, size * .7);
    // The arms come last, because the paws have to lie in front of the twig.
    for (const double side : {-1., 1.}) figure.add(matter::fur, put(strand({{side * .9, -1.5}, {side * .78, -1}, {side * .22, -1.22}}, .4, .36)), black);
}

// Only the companion is mirrored: the master is drawn looking to the right and so turns to the
// left here.
void cheer(SlotLook& look) {
    look.winner = cheering(cheeringPupil, 0x141420);
    look.companion = mirrored(cheering(merryMaster, 0x141428), 150);
}

}  // namespace art::slot_rasventh
