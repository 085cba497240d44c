/*
 * Draws the two building blocks of the pool, a lotus and a lily pad, and four symbols for the
 * reels. The picture is built up in layers from back to front, so the order of the calls decides
 * what covers what. Three of the symbols reuse the lotus, and one of these sets it on pads. In the
 * symbols, phase drives the movement, and the outline follows once the shapes have been added.
 */
#include "media/parts/Flames.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_bervasque/Symbols.h"

namespace art::slot_bervasque {

// Builds the flower from behind to in front: upright back petals, the yellow star, wide side
// petals, then the short front ones. The star must stay between the groups, or the front petals
// could not hide its lower part.
void lotus(Figure& figure, Point foot, double size, Colour tips, double open) {
    const auto petals = [&](std::initializer_list<double> angles, double length, double shade) {
        for (const double angle : angles)
            for (const double side : {-1., 1.}) {
                // At angle 0 both sides would give the same petal, so the second is skipped; drawn
                // twice, its translucent lines would come out too strong.
                if (angle == 0 && side > 0) continue;
                // A bud keeps 14 percent of each angle and a full flower has the whole of it: a
                // petal of angle 1.5 leans .21 at open 0 and 1.5 at open 1.
                const double turn = side * angle * (.14 + .86 * open);
                // The petal is drawn one unit high with its foot at the origin. Scaling and
                // turning work about that origin, so the move to foot must come last.
                const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size * .92, size * length), {0, 0}, turn), foot); };
                figure.add(matter::petal, laid(blob("0,0 | .17,-.22 .23,-.52 .14,-.8 0,-1 | -.14,-.8 -.23,-.52 -.17,-.22")),
                           along(foot, foot + dial(turn, size * length),
                                 {{0, Colour(0xfff0b8) * shade}, {.4, mix(tips, white, .8) * shade}, {1, tips * shade}}),
                           drawn(laid(together({curve("0,0 0,-1"), curve("0,0 .11,-.5 0,-1"), curve("0,0 -.11,-.5 0,-1")})),
                                 alpha(tips * .8, .3), size * .012));
            }
    };
    petals({.8, .42, 0}, 1, .92);
    if (open > .5)
        figure.add(matter::wax, scaled(star(foot - Point{0, size * .52}, 18, size * .24, size * .15), foot - Point{0, size * .52}, 1, .66), 0xffd028);
    petals({1.5, 1.08}, .74, .96);
    petals({.6}, .68, 1);
    // The front petal shrinks from .8 to .5 of the size as the flower opens, which uncovers the
    // middle.
    petals({0}, lerp(.8, .5, open), 1);
}

// The rim starts at the middle and goes round to both sides of a gap, so the closed shape has a
// notch that points in the direction notch, in radians.
void lilyPad(Figure& figure, Point middle, double radius, double flatness, double notch) {
    Line rim{{middle, corner}};
    std::vector<Shape> veins;
    for (int i = 0; i <= 14; i++) {
        // Fifteen points cover a full turn less .32, starting .16 past the notch, so the gap is
        // centred on it. Odd points lie at .96 of the radius and make the edge wavy; the two ends
        // of the gap are sharp corners.
        const Point outwards = polar({0, 0}, notch + .16 + i * (fullTurn - .32) / 14, radius * (i % 2 ? .96 : 1));
        rim.push_back({middle + Point{outwards.x, outwards.y * flatness}, i == 0 || i == 14});
        veins.push_back(curve({middle, rim.back()}));
    }
    // Small pads keep veins .8 wide, since radius 25 would give only .55. At radius 66 the veins
    // are 1.45 wide.
    figure.add(matter::leaf, blob(rim), around(middle, radius, {0xb0f078, 0x38b058, 0x188050}),
               drawn(together(veins), {0xe0ffb0, .5}, std::max(.8, radius * .022)));
}

void whiteLotus(Figure& figure, double phase) {
    lotus(figure, {75, 96}, 86, 0xe0ecff, .86 + .14 * pulse(phase, 2));
    nameplate(figure, "SCATTER", scatterViolet, metal::roseGold, {75, 116});
    figure.outline({0x202858, .95});
    figure.halo({75, 64}, 66, {{0, {0xd8f4ff, .7 + .3 * pulse(phase, 2)}}, {1, {0xa8d8ff, 0}}});
}

void pinkLotus(Figure& figure, double phase) {
    // The notches, at pi / 2 - 1 on the left and pi / 2 + 1 on the right, mirror each other and
    // point down and inwards.
    for (const double side : {-1., 1.}) lilyPad(figure, {75 + side * 36, 100}, 37, .4, pi / 2 + side);
    lotus(figure, {75, 98}, 94, lotusPink, 1 - .3 * pulse(phase));
    nameplate(figure, "WILD", wildGreen, metal::roseGold, {75, 118});
    figure.outline({0x480828, .95});
    figure.shine({75, 52}, 36, {0xfff0b0, .6 * pulse(phase, 2)});
}

void candleBoat(Figure& figure, double phase) {
    // Only the paper boat rocks, about a point near the waterline; the water, the candle and the
    // flame do not go through this turn.
    const auto laid = [&](const Shape& shape) { return turned(shape, {75, 104}, .07 * swing(phase, 2)); };
    figure.add(matter::enamel, oval({75, 116}, 64, 13), down(104, 130, {0x68e0e8, 0x1888b8}), drawn(oval({75, 115}, 52, 8), {0xffffff, .7}, 1.8));
    figure.add(matter::paper, laid(facet("6,62 75,78 144,62 75,104")), 0xc85818);
    // Candle and flame come after the back sheet and before the front ones, so the folded paper
    // hides the candle's foot. Both take the same swing and so move together.
    candle(figure, {75, 92}, 46, 24, 0xfff4e0, swing(phase, 3));
    flame(figure, {75, 46}, 40, swing(phase, 3));
    figure.add(matter::paper, laid(facet("6,62 75,92 75,118 36,116")), down(62, 118, {0xffe068, 0xff9828}));
    figure.add(matter::paper, laid(facet("144,62 75,92 75,118 114,116")), down(62, 118, {0xffb840, 0xe87018}));
    figure.add(matter::paper, laid(facet("75,80 104,117 46,117")), down(80, 118, {0xfff4b8, 0xffc048}));
    figure.outline({0x381404, .95});
    figure.halo({75, 34}, 34, {{0, {0xffd070, .8}}, {1, {0xffa040, 0}}});
}

void padUmbrella(Figure& figure, double phase) {
    const auto laid = [&](const Shape& shape) { return turned(shape, {76, 110}, -.16 + .1 * swing(phase, 2)); };
    figure.add(matter::leaf, laid(wire("84,50 84,112 78,125 66,125 60,114", 7)), 0xa8e060);
    figure.add(matter::leaf, laid(oval({84, 64}, 58, 13)), 0x106840);
    // The underside of the leaf has just covered the stem, so its upper part is drawn again here.
    // The canopy then hides the top end.
    figure.add(matter::leaf, laid(wire("84,56 84,84", 7)), 0xa8e060);
    const Shape canopy = laid(blob("84,12 118,22 140,46 147,68 | 130,60 116,68 | 100,58 84,66 | 68,58 52,68 | 38,60 21,68 | 28,46 50,22"));
    figure.add(matter::leaf, canopy, around({64, 22}, 84, {0xd8ff88, 0x58d058, 0x189050}), [&](cairo_t* c) {
        // The ribs must go through laid to follow the tilt. The canopy was already turned when it
        // was made, so its pink edge must not be turned again.
        for (const double x : {24., 52., 84., 116., 144.}) drawn(laid(curve({{84, 12}, {lerp(84, x, .7), 34}, {x, 68}})), {0xf0ffc8, .8}, 1.8)(c);
        drawn(canopy, 0xff9ccb, 3.4)(c);
    });
    lotus(figure, {67, 22}, 20, lotusPink, .5);
    for (const Point at : Line("20,86 34,100 130,68 118,88 134,98")) drop(figure, at + Point{0, 6 * pulse(phase, 2)}, 16, 0x88e8ff);
    figure.outline({0x04281c, .95});
}

}  // namespace art::slot_bervasque
