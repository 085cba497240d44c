/*
 * Draws an orange half being pressed on a glass juicer, with drops thrown outwards and a nameplate
 * in front. One pulse of the phase drives the orange and the drops, so the juice flies furthest
 * when the fruit is lowest. The dish and cone stand still and are drawn first, behind the moving
 * parts.
 */
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_vessarop/Fruit.h"
#include "media/slots/games/slot_vessarop/Symbols.h"

namespace art::slot_vessarop {

static void dish(Figure& figure) {
    constexpr Hue green{0xb8ffb0, 0x28b050, 0x086030};
    figure.add(matter::lacquered, ring({128, 84}, 16, 9.5), green.body);
    figure.add(matter::lacquered, blob("30,72 | 16,68 5,62 | 11,80 30,94 |"), green.body);
    figure.add(matter::lacquered, blob("22,74 | 28,96 50,109 75,112 100,109 120,96 126,74 |"), down(74, 112, {{0, green.light}, {.45, green.body}, {1, green.deep}}), [&](cairo_t* c) {
        // Seven ribs that draw together towards the foot: the one for x -40 runs from 28 through
        // 34 to 46.
        for (double x = -40; x <= 40; x += 13.3) drawn(curve({{74 + x * 1.15, 84}, {74 + x, 100}, {74 + x * .7, 112}}), alpha(green.deep, .6), 1.6)(c);
    });
    figure.add(matter::lacquered, oval({74, 75}, 54, 14), green.light);
    figure.add(matter::enamel, oval({74, 75.5}, 48, 10), down(66, 86, {0xd8500a, 0xff9a1c, 0xffc850}));
}

// The ribbed cone of a juicer. The ribs are drawn from the edges to the middle.
static void cone(Figure& figure) {
    // Ribs are 13 wide at the base and at most 12 apart, so they overlap without gaps. The base
    // rises with the distance from the middle, which makes the cone look round.
    for (double x : {-26., 26., -17., 17., -6., 6.})
        figure.add(matter::glass,
                   blob({{74, 30, corner}, {74 + x * .75 - 5, 50}, {74 + x - 6.5, 79 - std::abs(x) * .14, corner},
                         {74 + x + 6.5, 79 - std::abs(x) * .14, corner}, {74 + x * .75 + 5, 50}}),
                   down(30, 80, {0xf8fff8, 0xa0f0c0}));
}

static void halfOrange(Figure& figure, double pressed) {
    // The fruit drops first and then turns about a fixed point, from -.2 to .1 as pressed goes
    // from 0 to 1. The shading and the leaf below do not use this helper and add the 13
    // themselves, so keep them in step.
    const auto placed = [&](const Shape& shape) { return turned(moved(shape, {0, 13 * pressed}), {74, 34}, -.2 + .3 * pressed); };
    figure.add(pulp, placed(oval({74, 36}, 31, 9)), 0xfff2c8, painted(placed(oval({74, 37}, 26, 6)), 0xffa81c));
    figure.add(rind, placed(blob("42,35 | 48,17 62,7 74,5 86,7 100,17 106,35 | 74,32")), around({64, 12 + 13 * pressed}, 46, {0xffd04a, 0xff8a14, 0xd8480a}),
               spots(150, {40, 0}, {110, 52}, .4, .9, {0xc84a04, .4}));
    greenLeaf(figure, {70, 8 + 13 * pressed}, {104, 4 + 17 * pressed}, 6, summerGreen, -3);
}

void juicer(Figure& figure, double phase) {
    const double pressed = pulse(phase, 2);
    dish(figure);
    cone(figure);
    halfOrange(figure, pressed);
    for (double angle : {-2.9, -2.45, -.55, -.1})
        flyingDrop(figure, polar({74, 52}, angle, 46 + 14 * pressed), angle, 3.4 + pressed, 0xffa018);
    nameplate(figure, "SCATTER", scatterViolet, metal::silver);
    figure.outline({0x3a1402, .95});
}

}  // namespace art::slot_vessarop
