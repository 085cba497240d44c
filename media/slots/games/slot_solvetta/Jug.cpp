/*
 * Draws a glazed jug that tilts to pour a drop. Handle and foot go first, so that the body covers
 * their joints, and the mouth goes last. Every part of the jug turns through `placed`, while the
 * drop stays outside it and falls straight down.
 */
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_solvetta/Lemons.h"
#include "media/slots/games/slot_solvetta/Symbols.h"

namespace art::slot_solvetta {

void glazedJug(Figure& figure, double phase) {
    const double tilt = pulse(phase);
    const auto placed = [&](const Shape& shape) { return turned(shape, {74, 84}, -.22 * tilt); };
    figure.add(matter::porcelain, placed(strand("92,28 114,20 131,36 126,64 106,84", 11, 9)), 0xff9a28);
    figure.add(matter::porcelain, placed(oval({72, 122}, 27, 7)), 0xff9a28);
    // The pattern is drawn in the figure's units, so each of its shapes needs `placed` too, or the
    // glaze would slide over the tilting body.
    const Drawing pattern = [&](cairo_t* c) {
        for (double y : {44., 110.}) drawn(placed(curve({{25, y - 4}, {72, y + 3}, {119, y - 4}})), 0xffc828, 7)(c);
        for (double y : {51., 103.}) drawn(placed(curve({{25, y - 4}, {72, y + 3}, {119, y - 4}})), glaze, 1.8)(c);
        for (int i = 0; i < 8; i++) painted(placed(leaf(polar({70, 80}, i * pi / 4, 5), polar({70, 80}, i * pi / 4, 21), 5)), glaze)(c);
        painted(placed(disc({70, 80}, 5.4)), 0xff8a1c)(c);
        for (double side : {-1., 1.}) drawn(placed(moved(scaled(curve("22,8 31,10 37,0 33,-9 27,-6 29,0"), {0, 0}, side, 1), {71, 79})), 0x9ad8ff, 2.6)(c);
    };
    figure.add(matter::porcelain, placed(blob("30,10 | 60,14 98,11 | 92,28 96,46 113,70 110,98 92,120 | 52,120 | 34,98 31,70 48,46 48,28")),
               around({58, 60}, 76, {0x4c8cff, 0x1c44d0, 0x101c7c}), pattern);
    figure.add(matter::porcelain, placed(blob("27,9 | 50,6 80,6 100,10 82,17 54,18")), glaze, painted(placed(oval({68, 11}, 25, 3)), 0x3a2a3c));
    // The drop exists only while the jug leans enough, and its size grows with the tilt, from just
    // over 3 units. Its height follows the phase: 37 at phase .5.
    if (tilt > .2) drop(figure, {14, 22 + 30 * phase}, 15 * tilt, 0xffe850);
    figure.outline({0x080c3c, .95});
}

}  // namespace art::slot_solvetta
