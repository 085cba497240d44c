// Symbols: things that appear on the meadow in the course of a year.
#include "media/parts/Cloth.h"
#include "media/parts/Eyes.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_yennavor/Symbols.h"

namespace art::slot_yennavor {

void sundial(Figure& figure, double phase) {
    const Point middle{75, 60};
    figure.add(matter::chased(metal::gold, 5), star(middle, 16, 59, 49));
    figure.add(matter::lacquer(4), disc(middle, 47), white, [&](cairo_t* c) {
        // Each quarter is a triangle with arms of 80, far longer than the radius of 47. Its outer
        // edge then passes about 56.6 from the middle, so it still covers the rounded rim; arms of
        // 47 would leave gaps there.
        for (int i = 0; i < 4; i++) painted(facet({middle, middle + dial(i * pi / 2, 80), middle + dial((i + 1) * pi / 2, 80)}), hueOf(Season(i)).body)(c);
        painted(disc(middle, 35), around(middle, 35, {0xfffcf0, 0xf0dcb0}))(c);
        for (int i = 0; i < 12; i++) drawn(curve({middle + dial(i * pi / 6, 26), middle + dial(i * pi / 6, 33)}), 0x5a3414, 2.4)(c);
    });
    figure.add(matter::cast(metal::gold), ring(middle, 37, 34.5));
    // The shadow starts at 2 radians and makes exactly one full turn, so the end of the cycle
    // meets its beginning without a jump. It is marked before the copper pointer, which therefore
    // stands on top of it.
    figure.mark(strand({middle + Point{0, 6}, middle + dial(2 + 2 * pi * smooth(0, 1, phase), 33)}, 13, 1), {0x301c40, .55});
    figure.add(matter::chased(metal::copper, 5), blob("62,76 | 88,16 | 86,48 90,76 |"));
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x341804, .95});
}

void kingfisher(Figure& figure, double phase) {
    const Paint blue = along({60, 10}, {120, 110}, {0x58f8f0, 0x14b0e8, 0x0c58c0});
    figure.add(matter::wood, strand("10,122 70,112 142,120", 10, 6), 0x8a5428);
    greenLeaf(figure, {30, 118}, {10, 98}, 7);
    figure.add(matter::feather, leaf({100, 88}, {134, 128}, 10), blue);
    figure.add(matter::wax, together({wire("76,100 73,114", 4), wire("88,100 86,115", 4)}), 0xf03820);
    figure.add(matter::feather, blob("56,52 90,46 110,72 108,98 82,106 58,90"), around({64, 68}, 48, {0xffc060, 0xff7c18, 0xd0440c}));
    figure.add(matter::feather, turned(blob("80,56 100,50 120,76 130,110 | 100,100 82,80"), {88, 56}, -.5 * pulse(phase, 3)), blue,
               spots(22, {84, 52}, {118, 90}, 1, 1.8, 0xd0ffff));
    // Only the lower half of the beak moves: its tip drops from y 44 by up to 5 at a full pulse.
    // The head is added afterwards and covers the root of both halves.
    figure.add(matter::horn, together({facet("54,30 4,43 54,41"), facet({{54, 41}, {7, 44 + 5 * pulse(phase, 2)}, {56, 48}})}), 0x383848);
    figure.add(matter::feather, blob("48,34 58,14 80,9 100,22 103,46 84,58 58,54"), blue,
               all({spots(26, {56, 8}, {100, 24}, 1, 1.8, 0xd0ffff), painted(strand("48,36 70,36 92,42", 8, 12), 0xff8420),
                    painted(together({oval({94, 44}, 9, 6, .5), oval({60, 53}, 13, 6, .3)}), white)}));
    roundEye(figure, {.centre = {68, 32}, .radius = 6, .bright = 0x784828, .dark = 0x140804, .lid = 0x14b0e8, .closed = moment(phase, .5, .2)});
    figure.outline({0x081c34, .95});
}

void pumpkin(Figure& figure, double phase) {
    const double squash = .05 * swing(phase, 2);
    // Scaling about the foot at (75, 126) keeps the pumpkin on the ground while it bounces. Width
    // and height change in opposite ways, so its bulk hardly varies: a squash of .05 gives 1.05 by
    // .95, or .9975 of the area.
    const auto placed = [&](const Shape& shape) { return scaled(shape, {75, 126}, 1 + squash, 1 - squash); };
    const Paint rind = down(34, 126, {0xffc040, 0xff8410, 0xd0440c});
    figure.addPair(matter::wax, placed(oval({38, 80}, 26, 40, .08)), rind);
    figure.addPair(matter::wax, placed(oval({55, 81}, 23, 44)), rind);
    figure.add(matter::wood, placed(strand("75,44 76,24 88,10", 19, 10)), 0x587824);
    // The middle rib comes after the stem and reaches up to y 40, so it hides the stem's lower end
    // at y 44.
    figure.add(matter::wax, placed(oval({75, 83}, 20, 43)), rind);
    greenLeaf(figure, {72, 36}, {26, 22 + 60 * squash}, 14);
    figure.add(matter::leaf, placed(wire("84,34 102,26 116,30 114,38 106,34 112,20 126,18", 3)), 0x68c038);
    figure.outline({0x3c1404, .95});
}

void sledge(Figure& figure, double phase) {
    // Everything that belongs to the sledge itself goes through this turn, so it rocks as one
    // piece. The snow beneath is added without it and stays still.
    const auto placed = [&](const Shape& shape) { return turned(shape, {75, 90}, -.14 + .08 * swing(phase, 2)); };
    figure.add(matter::pearl, blob("6,124 | 26,112 70,108 120,98 144,106 140,126 |"), 0xe8f4ff);
    figure.add(matter::cast(metal::gold),
               placed(together({wire("14,106 80,106 118,104 138,88 138,70 126,68 124,78", 6), wire("40,88 34,106", 5), wire("92,88 98,106", 5)})));
    figure.add(matter::silk, placed(blob("26,60 30,26 48,22 58,44 100,52 100,70 |")), 0x28a860);
    const Shape body = placed(blob("10,22 | 26,24 36,48 56,62 84,60 102,46 116,38 124,46 | 116,74 98,92 | 36,92 18,70 16,42"));
    figure.add(matter::lacquer(6), body, down(22, 96, {0xff5048, 0xd8142c, 0x900820}), drawn(body, 0xffd058, 6));
    // A snowflake with six equal arms looks the same after a sixth of a turn, so pi / 3 is enough
    // for a cycle that repeats without a visible jump.
    emblemOf(figure, Season::winter, {66, 77}, 11, pi / 3 * smooth(0, 1, phase));
    emblemOf(figure, Season::winter, {84, 22 + 4 * swing(phase)}, 13, .3);
    figure.outline({0x280818, .95});
}

void cherries(Figure& figure, double phase) {
    const Point fork{84, 14};
    for (double side : {1., -1.}) {
        // Multiplying the swing by side sends the cherries in opposite directions, apart and
        // together again. At rest they hang at pi - .21 and pi + .45 from the fork, and the left
        // one, drawn second, overlaps the right.
        const Point fruit = fork + dial(pi - side * .33 + .12 + .09 * swing(phase, 2) * side, side < 0 ? 88 : 76);
        figure.add(matter::lacquered, together({oval(fruit - Point{7, 0}, 25, 29), oval(fruit + Point{7, 0}, 25, 29)}),
                   around(fruit - Point{10, 10}, 44, {0xff6060, 0xe00c2c, 0x700420}));
        figure.add(matter::leaf, strand({fork, between(fork, fruit, .35) + Point{side * 5, 0}, fruit - Point{0, 22}}, 4, 5), 0x78b030);
    }
    greenLeaf(figure, fork, {26, 26}, 14);
    greenLeaf(figure, fork, {130, 24}, 10);
    figure.outline({0x30040c, .95});
}

void kite(Figure& figure, double phase) {
    const double wave = 5 * swing(phase, 2);
    const auto placed = [&](const Shape& shape) { return turned(shape, {88, 48}, .5 + wave * .025); };
    // The tail is not turned with the kite. Its start is chosen to fit the middle position: at a
    // turn of .5 the lower tip (88, 112) comes to about (57, 104), close to (58, 100). The sails
    // are added later and cover the join.
    figure.add(matter::silk, wire({{58, 100}, {60, 120 + wave * .5}, {36, 120}, {22, 98 - wave}, {10, 70}}, 2.4), 0xfff0d0);
    // The colour is chosen from the resting height, 123, 104 or 78, and not from the moved one, so
    // a bow keeps its colour while it sways.
    for (Point at : Line("50,123 25,104 13,78")) bow(figure, at + Point{0, wave * .3}, 10, at.y > 110 ? 0xff4060 : at.y > 90 ? 0xffd028 : 0x58e060);
    // Counts through the colours in step with the sails; both lists hold four, and a further sail
    // would need a further colour.
    int number = 0;
    for (const char* sail : {"88,42 88,0 46,42", "88,42 88,0 130,42", "88,42 88,112 46,42", "88,42 88,112 130,42"})
        figure.add(matter::silk, placed(facet(sail)), std::array<Colour, 4>{0xb050ff, 0xffd828, 0xff58a8, 0x48e068}[std::size_t(number++)]);
    figure.add(matter::wood, placed(together({wire("88,0 88,112", 3.4), wire("46,42 130,42", 3.4)})), 0xfff0d0);
    figure.outline({0x200c34, .95});
}

}  // namespace art::slot_yennavor
