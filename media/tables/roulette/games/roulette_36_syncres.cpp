// A large café where many players share one wheel. Cups are woven into the cloth.
#include "media/tables/Chips.h"
#include "media/tables/roulette/RouletteArt.h"
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Noise.h"
#include "media/parts/Cheering.h"
#include "media/tables/RouletteWheel.h"
#include "media/tables/SharedTables.h"

namespace art::roulette_36_syncres {

namespace {

// Paints a café theme for a roulette that many players share. look() describes one table and then
// derives a second from it that differs in cloth colours, while tile() supplies names and a
// picture of six players at one wheel. The bear has no place as a croupier here: it is drawn
// through the number fields, on the zero. Larger pictures are built on a Figure, outlined as a
// whole and then put on their target, so the outline has to follow the last part.
const Tones mahogany{0xc0683c, 0x7c2c18, 0x380e08};

void steamingCup(cairo_t* c) {
    painted(together({blob("38,60 | 80,60 | 76,80 66,88 | 52,88 | 42,80"), ring({84, 70}, 9, 5), oval({59, 93}, 30, 3.6)}), woven)(c);
    // Three wisps at 11 apart, centred on x = 59 like the saucer below.
    for (const double x : {48., 59., 70.}) drawn(curve({{x, 53}, {x - 4, 44}, {x + 3, 35}, {x - 1, 25}}), woven, 3.4)(c);
}

// A cup of coffee from above, with a leaf drawn in its milk.
void coffee(cairo_t* c) {
    painted(disc({}, 50), around({-14, -18}, {}, 54, {0xffffff, 0xf4ecdc, 0xb8a48c}))(c);
    drawn(disc({}, 46), 0xd8a040, 1.8)(c);
    drawn(disc({}, 39), {0x6a4a30, .5}, 3)(c);
    // The coffee ends at 37, inside the cup's shadow line at 39, and the bubbles keep to its rim
    // between 27 and 36.
    painted(disc({}, 37), around({}, 37, {{0, 0xc88044}, {.7, 0x9a5a28}, {1, 0x542a0c}}))(c);
    SeededRandom chance(2);
    for (int i = 0; i < 90; i++) drawn(disc(polar({}, chance.between(0, 7), chance.between(27, 36)), chance.between(.4, 1.3)), {0xffe0b0, .4}, .5)(c);
    const Colour milk = 0xfff4e0;
    for (int i = 0; i < 8; i++) {  // layers that bend around the stem, beginning with the outermost
        // Half widths grow over the first layers, 16, 20, 24 and 27, and then shrink by 4.4 each
        // down to 9.4, which gives the leaf its belly. Each layer sits 5.4 higher than the last.
        const double y = 20 - i * 5.4, wide = (i < 3 ? 16 + i * 4 : 27 - (i - 3) * 4.4);
        drawn(curve({{-wide, y - 8}, {-wide * .5, y}, {0, y + 3}, {wide * .5, y}, {wide, y - 8}}), milk, 3.4)(c);
    }
    painted(heart({0, -25}, 5.4), milk)(c);
    // The stem has the coffee's own middle tone and comes after the milk, so it reads as a cut
    // that parts the leaf in two.
    drawn(curve("0,28 0,-20"), 0x9a5a28, 1.8)(c);
    drawn(arc({}, 42, 3.6, 5.2), {0xffffff, .9}, 2.4)(c);
}

// A bear cub in an apron, who serves coffee.
void waiter(cairo_t* c) {
    Figure bear(c, Area{-60, -60, 120, 120});
    const Tones coat{0xe8a868, 0xb06c34, 0x6c3814};
    // Ears and feet go in before body and head, which then cover their inner edges.
    for (const double side : {-1., 1.}) {
        bear.add(matter::fur, disc({side * 22, -36}, 11), coat[1].colour, painted(disc({side * 22, -35}, 6), 0xffc8a0));
        bear.add(matter::fur, oval({side * 17, 45}, 13, 9), coat[0].colour);
    }
    bear.add(matter::fur, blob("0,0 24,8 31,30 26,48 | 0,51 -26,48 | -31,30 -24,8"), around({-10, 14}, 48, coat));
    bear.add(matter::cloth, blob("-15,10 | 0,13 15,10 | 22,24 20,46 | 0,49 -20,46 | -22,24"), down(10, 48, {0xffffff, 0xd8e4ec}),
        drawn(curve("-18,26 0,29 18,26"), 0xe03838, 2.4));
    bear.add(matter::fur, oval({0, -17}, 31, 25), around({-10, -28}, 48, coat));
    bear.add(matter::fur, oval({0, -7}, 15, 11), 0xffe8cc);
    for (const double side : {-1., 1.}) {
        bear.smudge(oval({side * 22, -8}, 6, 4), {0xff6a60, .55}, 1.6);
        livelyEye(bear, {side * 12.5, -20}, 8, 0x5a3010, coat[1].colour, {.25, .1}, .06);
        // Two mirrored triangles share the point {0, 8} and so make a bow.
        bear.add(matter::silk, blob({{0, 8}, {side * 13, 2, corner}, {side * 13, 14, corner}}), 0xe03838);
    }
    bear.mark(painted(blob("-8,-5 | 0,-3 8,-5 | 4,3 -4,3"), 0x7a1c20));
    bear.add(matter::wax, oval({0, -12}, 5, 3.6), 0x3a1c10);
    bear.add(matter::porcelain, together({blob("6,22 | 30,22 | 28,34 22,39 | 14,39 | 8,34"), ring({31, 28}, 5, 3)}), 0xffffff);
    bear.mark(oval({18, 23}, 10, 2), 0x6a3a18);
    for (const double x : {14., 22.}) bear.mark(drawn(curve({{x, 19}, {x - 2, 15}, {x + 2, 11}, {x, 7}}), {0xffffff, .85}, 1.8));
    // The paws come after the cup, so the one at {8, 36} overlaps its left side and seems to hold
    // it.
    for (const Point paw : {Point{8, 36}, {-24, 30}}) bear.add(matter::fur, oval(paw, 8, 6.5, .3), coat[0].colour);
    bear.outline({0x2c1008, .9}, 1.5);
    bear.canvas.put(c);
}

void waiterOnZero(cairo_t* c, const Area& field, int number) {
    // Fields other than zero get no picture. The feet reach 45 + 9 = 54 below the bear's origin,
    // so this offset stands it on the field's lower edge.
    if (number == 0) placed(waiter, {field.middle().x, field.y + field.h - 54}, 1)(c);
}

// Pastries and coffee in a row between the bets and the rail.
void pastries(Layer& cloth) {
    constexpr Hue shells[] = {{0xffc0dc, 0xf070a8, 0xa83870}, {0xd0ffb0, 0x80cc68, 0x3c7c34}, {0xfff0a0, 0xf0bc40, 0xa87418}};
    for (int i = 0; i < 13; i++) {
        // Thirteen treats, 58 apart, run from x = 132 to 828 and so are centred on 480. The
        // remainder of i by 3 picks the kind.
        const Point at{132 + i * 58., 545};
        Figure treat(cloth, Area{at.x - 26, at.y - 20, 52, 40});
        if (i % 3 == 0) {
            // Only each third treat is a macaron, so i is divided by 3 first: treats 0, 3, 6, 9
            // and 12 take shells 0, 1, 2, 0 and 1.
            const Hue& shell = shells[i / 3 % 3];
            treat.add(matter::wax, oval(at, 14, 6), 0xfff8e8);
            for (const double side : {-1., 1.}) treat.add(matter::wax, oval(at + Point{0, side * 5.4}, 15.5, 6.2), glazed(at.y - 14, at.y + 12, shell));
        } else if (i % 3 == 1) {
            const Line roll{at + Point{-17, 8}, at + Point{-10, 0}, at + Point{0, -2}, at + Point{10, 0}, at + Point{17, 8}};
            // Goes from both ends to the middle, so the middle piece lies on top. The cast to
            // double matters: part is unsigned, and 0 - 2 would wrap to a huge number instead of
            // tilting the piece by -.8.
            for (std::size_t part : {0, 4, 1, 3, 2}) treat.add(matter::wax, oval(roll[part], part == 2 ? 7.4 : 6.4, part % 4 ? 8 : 4.6, (double(part) - 2) * .4),
                around(roll[part] - Point{3, 4}, 14, {0xffe0a0, 0xe89838, 0x9c5010}));
        } else {
            treat.add(matter::porcelain, oval(at + Point{0, 9}, 20, 4.6), white);
            treat.add(matter::porcelain, together({ring(at + Point{13, -1}, 6, 3.4), moved(blob("-13,-9 | 13,-9 | 11,3 5,9 -5,9 -11,3"), at)}), white);
            treat.mark(oval(at + Point{0, -8.4}, 11.4, 2.4), 0x6a3818);
        }
        treat.outline({0x2c1008, .85}, 1);
        place(cloth, treat.canvas, 3);
    }
}

// The tile's picture: the wheel from above, and six hands with chips in six colours.
void hero(Figure& figure) {
    constexpr Point hub{90, 64};
    constexpr ChipColour colours[] = {ChipColour::red,   ChipColour::blue, ChipColour::green,
                                      ChipColour::amber, ChipColour::pink, ChipColour::violet};
    figure.stamp([=](cairo_t* c) { rouletteWheel(c, hub, 54, salonRoulette(), .4, 7); });
    // The angles mirror three players on the right to three on the left. Each one takes an entry
    // of colours, so both lists must keep the same length.
    for (int player = 0; const double angle : {-.62, 0., .62, pi - .62, pi, pi + .62}) {
        const auto at = [&](double far) { return Point{hub.x + std::cos(angle) * far, hub.y + std::sin(angle) * far * .96}; };
        playersHand(figure, at(76), at(50), player);
        // The counter moves on here, after playersHand() has used it. Centre and colour are
        // captured by value, since the next round changes the counter.
        figure.stamp([middle = at(48), colour = colours[player++]](cairo_t* c) { chip(c, middle, 10, "", colour); });
    }
}

}  // namespace

TileLook tile() { return {"roulette_36_syncres", "Roulette Together", 0x0f7f86, 0xffd24a, metal::gold, hero, typeface::romance, "多人轮盘",
                          "Roulette Chung Bàn", "Roulette Bersama", "รูเล็ต ร่วมโต๊ะ"}; }

roulette::Look look() {
    roulette::Look first{{"roulette_36_syncres", 0xa05a30, 0x48200e, 0xffd24a, &metal::brass, wooden({0x6a3a1c, 0x3c1c0c, 0x1c0c06}), steamingCup,
        typeface::romance},
                         mahogany, coffee, {}, {.engraving = waiterOnZero, .outside = {0x58d0c8, 0x12827e, 0x064446}}, pastries};
    // The copy is made before the assignment, so the second table starts with an empty list of
    // other tables and does not contain itself.
    first.otherTables = {copyWith(first, [](roulette::Look& second) { second.cloth = 0x2a8668, second.shade = 0x0c3c30; })};
    return first;
}

}  // namespace art::roulette_36_syncres
