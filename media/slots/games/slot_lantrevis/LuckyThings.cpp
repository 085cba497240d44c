/*
 * Draws the rainbow, clover, pot, gold and hat that the symbols, the scenes and the frame share.
 * Most shapes are described in units of their own size around a natural anchor, such as the middle
 * of a pot's mouth, and then scaled, turned and moved into place. Colour gradients and line widths
 * do not pass through that step, so they are worked out from the size separately.
 */
#include "media/slots/games/slot_lantrevis/LuckyThings.h"

#include "media/paint/Noise.h"

namespace art::slot_lantrevis {

// `radius` is the outer edge. A line is centred on its path, so the path runs half a width further
// in: radius 69 and width 23 give a path at 57.5 that covers 46 to 69. The angles pi to 2 * pi are
// the upper half, as y grows downwards.
Drawing rainbow(Point centre, double radius, double width) {
    return drawn(arc(centre, radius - width / 2, pi, 2 * pi),
                 around(centre, radius - width, radius, {0x9a48f0, 0x3c6cff, 0x28d0f0, 0x48e048, 0xfff038, 0xff9a20, 0xff3838}), width);
}

void clover(Figure& figure, Point centre, double radius, int leaves, double turn) {
    // With fewer than four leaves there is more room between them, so each becomes a fifth wider.
    const double wide = leaves == 4 ? 1 : 1.2;
    for (int i = 0; i < leaves; i++) {
        const auto placed = [&](const Shape& shape) {
            // The leaf points up from its stalk at the origin. It has to be turned there before it
            // moves, so that all leaves meet at `centre`; with a turn of 0 the first one stands
            // upright.
            return moved(turned(scaled(shape, {0, 0}, radius * wide, radius), {0, 0}, turn + i * 2 * pi / leaves), centre);
        };
        figure.add(matter::leaf, placed(blob("0,0 | -.3,-.36 -.48,-.68 -.36,-.95 -.12,-.98 0,-.84 | .12,-.98 .36,-.95 .48,-.68 .3,-.36")),
                   around(centre, radius, {0x0a6428, 0x28b838, 0x90f050}),
                   all({drawn(placed(curve("-.3,-.44 -.14,-.6 0,-.52 | .14,-.6 .3,-.44")), {0xe8ffc8, .55}, radius * .06),
                        drawn(placed(curve("0,0 0,-.82")), {0x064a1c, .6}, radius * .025)}));
    }
}

// One unit is half the width of the mouth, so a pot of 40 reaches about 53 below its mouth, and
// its feet 56. Feet and handles come first and the body hides where they join. Gold that should
// look as if it lies inside has to be drawn before the pot.
void pot(Figure& figure, Point mouth, double halfWidth, const Tones& metal) {
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, halfWidth, halfWidth), mouth); };
    const Matter body = matter::cast(metal), gold = matter::cast(metal::gold);
    for (double side : {-1., 1.}) {
        figure.add(body, placed(strand({{side * .5, 1}, {side * .64, 1.4}}, .34, .18)));
        figure.add(gold, placed(ring({side * 1.02, .44}, .22, .12)));
    }
    figure.add(body, placed(blob("-.7,0 | -.96,.36 -.98,.8 -.6,1.2 0,1.32 .6,1.2 .98,.8 .96,.36 .7,0 |")));
    figure.add(body, placed(wire("-.8,0 0,.1 .8,0", .22)));
    figure.add(matter::forged(metal::gold, halfWidth * .05), placed(disc({0, .7}, .36)));
    // This repeats by hand the centre {0, .7} of the gold disc above, because `clover` takes
    // picture coordinates. Both must change together.
    clover(figure, mouth + Point{0, .7} * halfWidth, halfWidth * .29, 4, pi / 4);
}

void goldHeap(Figure& figure, Point mouth, double halfWidth, double risen) {
    // The fixed seed gives the coins the same tilts in each frame. Otherwise they would jitter
    // while the symbol moves.
    SeededRandom random(5);
    for (int row = 3; row >= 0; row--)
        for (int i = 0; i < 6 - row - row / 3; i++) {
            // Subtracting half of the count less one centres the row: six coins reach from -.65 to
            // .65. `risen` changes the height alone.
            const Point at = mouth + Point{(i - (5 - row - row / 3) / 2.) * .26, -.04 - row * .14 * risen} * halfWidth;
            const double turn = random.between(-.6, .6);
            figure.add(matter::forged(metal::gold, halfWidth * .05), oval(at, halfWidth * .19, halfWidth * .13, turn), white,
                       drawn(oval(at, halfWidth * .11, halfWidth * .07, turn), 0xc88a30, halfWidth * .025));
        }
}

void greenHat(Figure& figure, Point brim, double halfWidth, double tilt) {
    const auto placed = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, halfWidth, halfWidth), {0, 0}, tilt), brim); };
    // The gradient runs across the brim in picture coordinates and is shared by brim and crown, so
    // their shading matches. It does not follow the tilt.
    const Paint felt = along(brim - Point{halfWidth, 0}, brim + Point{halfWidth, 0}, {0x0c7a2c, 0x54dc48, 0x1ca034, 0x085424});
    figure.add(matter::cloth, placed(blob("-1,-.1 -.6,-.12 0,-.16 .6,-.12 1,-.1 .8,.12 0,.2 -.8,.12")), felt);
    figure.add(matter::cloth, placed(blob("-.54,-.04 | -.56,-.45 -.68,-.82 | 0,-.92 .68,-.82 | .56,-.45 .54,-.04 | 0,.05")), felt);
    figure.add(matter::silk, placed(blob("-.56,-.3 | 0,-.23 .56,-.3 | .55,-.04 | 0,.05 -.55,-.04 |")), 0x2c2030);
    figure.add(matter::forged(metal::gold, 2), placed(plate(-.21, -.3, .42, .38, .06)));
    figure.mark(placed(plate(-.11, -.21, .22, .2, .03)), 0x1c1420);
}

}  // namespace art::slot_lantrevis
