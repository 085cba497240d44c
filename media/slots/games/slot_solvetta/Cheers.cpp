// The figures that cheer beside the amount won: a crowned lemon with an accordion, and his sweetheart on a scooter.
#include "media/parts/Cheering.h"
#include "media/parts/JollyFace.h"
#include "media/parts/Limbs.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_solvetta/Lemons.h"
#include "media/slots/games/slot_solvetta/Symbols.h"

namespace art::slot_solvetta {

// Stacks the player from back to front: lemon, sunglasses, accordion, arms. It uses
// crownedLemonAlone because crownedLemon would add the nameplate and an outline of its own. The
// fixed phases make this a still pose.
void lemonPlays(Figure& figure) {
    zoomed(figure, {75, 74}, {92, 128}, 1.28, [](Figure& lemon) { crownedLemonAlone(lemon, .25); });
    const auto glass = [](double x) { return blob({{x - 18, 104}, {x, 100}, {x + 18, 105}, {x + 13, 126}, {x - 2, 131}, {x - 15, 123}}); };
    figure.add(matter::lacquered, wire("50,110 92,106 136,111", 5), 0xf02c48);
    for (const double x : {74., 114.}) {
        figure.add(matter::lacquered, glass(x), 0xf02c48);
        // The lens is the frame's own outline shrunk about 114, so that a red rim of even look
        // remains round it.
        figure.add(matter::glass, scaled(glass(x), {x, 114}, .78, .74), down(102, 128, {0x4058a8, 0x0c1030}));
        figure.mark(turned(plate(x - 8, 106, 4, 16), {x, 114}, .5), {0xffffff, .7});
    }
    zoomed(figure, {75, 70}, {92, 232}, .92, [](Figure& box) { accordion(box, 0); });
    const Colour sleeve = 0x2f7cff;
    for (const double side : {-1., 1.}) {
        const Point shoulder{92 + side * 64, 150}, elbow{92 + side * 84, 196}, hand{92 + side * 60, 226};
        // The disc of radius 9 rounds the elbow, where two strands 18 wide meet. The fist is set 5
        // units back towards the elbow and so overlaps the end of the sleeve.
        figure.add(matter::cloth, together({strand({shoulder, elbow}, 20, 18), disc(elbow, 9), strand({elbow, hand}, 18, 16)}), sleeve,
                   drawn(together({curve({shoulder + Point{-14, 14}, shoulder + Point{14, 10}}), curve({elbow + Point{-14, -4}, elbow + Point{14, -4}})}),
                         white, 5));
        figure.add(matter::wax, fist({polar(hand, angleOf(elbow, hand), -5), angleOf(elbow, hand), 28, 0xffe048, side}));
    }
}

// The crowned lemon's sweetheart, on 150 x 200 units. Her scooter fills the lower part.
static void sweetheartRides(Figure& figure) {
    // Size 1 and a step from y 67 to y 133 move the scooter down by 66 without scaling it, which
    // leaves the space above for the rider.
    zoomed(figure, {75, 67}, {75, 133}, 1, [](Figure& it) { scooter(it, .2); });
    // Nothing is moved or scaled here; the call serves to give her a figure on which the outline
    // at the end is set. Scarf ends and leg come before the lemon, which hides where they join,
    // and the arm comes after it, in front of the body.
    zoomed(figure, {0, 0}, {0, 0}, 1, [](Figure& her) {
        const Colour shirt = 0xff4c78;
        const Point body{48, 96};
        for (const double turn : {.1, .55})  // the ends of her scarf
            her.add(matter::silk, leaf({16, 92}, Point{16, 92} + dial(-pi / 2 - turn, 30), 7, 5), 0xf02c48);
        her.add(matter::cloth, strand({{58, 116}, {78, 130}, {76, 156}}, 11, 9), shirt);
        her.add(matter::lacquered, oval({81, 161}, 10, 6), 0xfff4e0);
        lemon(her, body, 38, -.1);
        her.add(matter::silk, blob("10,92 | 14,78 30,67 52,64 72,70 84,86 | 66,80 46,80 28,86 |"), 0xf02c48, spots(14, {10, 64}, {84, 92}, 2.4, 2.6, white));
        jollyFace(her, {.middle = body + Point{6, 4}, .size = 16, .blush = 0xff7020, .laughs = 1});
        her.add(matter::cloth, strand({{76, 104}, {88, 112}, {95, 99}}, 10, 8), shirt);
        her.add(matter::wax, disc({96, 95}, 6.4), 0xffe048);
        her.outline({0x3c2802, .95});
    });
}

void scooterLeaps(Figure& figure) {
    // The first entry fixes the tuple's type for the whole list, so its numbers need their decimal
    // points. The lemons go in before the scooter and so lie behind it.
    for (const auto& [at, size, turn] : {std::tuple{Point{20, 110}, 17., .5}, {Point{16, 60}, 15., 1.2}, {Point{62, 30}, 17., 0.}})
        lemonTwig(figure, at, turn, size);
    // 150 x 200 must match the units on which sweetheartRides draws.
    pasted(figure, {150, 200}, {92, 158}, 1.36, sweetheartRides, -.3);
}

}  // namespace art::slot_solvetta
