/*
 * Draws a bunch of three bananas that hang from one shared point and spread and close with the
 * phase. The same fruit is posed three times about that pivot, and the stalk then covers the place
 * where they meet.
 */
#include "media/parts/Motion.h"
#include "media/slots/games/slot_vessarop/Fruit.h"
#include "media/slots/games/slot_vessarop/Symbols.h"

namespace art::slot_vessarop {

static constexpr Point stalkAt{38, 19};

static void banana(Figure& figure, double turn, double size) {
    const auto placed = [&](const Shape& shape) { return turned(scaled(shape, stalkAt, size, size), stalkAt, turn); };
    // The gradient does not go through placed(), so its far end has to be turned and scaled by
    // hand. At turn 0 and size 1 it lands near 130,99, by the dark end of the fruit.
    const Point tip = polar(stalkAt, .72 + turn, 122 * size);
    figure.add(rind, placed(blob("34,18 | 34,32 29,48 35,76 60,101 96,111 124,105 132,98 | 118,89 90,83 65,67 51,45 43,31 42,18 |")),
               along(stalkAt, tip, {{0, 0x5a9a1c}, {.16, 0xc8d82c}, {.34, 0xffe63c}, {.85, 0xffd028}, {1, 0xb8b020}}),
               all({painted(placed(blob("36,30 | 38,56 52,81 82,98 130,99 | 110,120 40,120 15,60")), {0xe08a08, .38}),
                    drawn(placed(curve("38,32 38,56 52,81 82,97 128,99")), {0xa86a08, .5}, 1.3),
                    drawn(placed(curve("45,46 55,68 76,84 104,91")), {0xfffbd0, .75}, 3)}));
    figure.add(matter::wood, placed(oval({131, 98}, 4.4, 3.6, -.4)), 0x4a2a10);
}

void bananas(Figure& figure, double phase) {
    // The outer two turn apart by this amount while the middle one keeps its angle.
    const double fan = .09 * pulse(phase, 2);
    banana(figure, -.5 - fan, .86);
    banana(figure, -.16, .96);
    banana(figure, .2 + fan, .94);
    figure.add(matter::wood, blob("27,11 | 44,7 | 49,20 44,27 33,28 28,22"), down(7, 28, {0x6a4418, 0x6a8a20}));
    figure.mark(oval({35.5, 9.5}, 8.5, 2.6, -.22), 0x3a2210);
    figure.outline({0x3c2402, .95});
}

}  // namespace art::slot_vessarop
