#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_amberquist/Symbols.h"

namespace art::slot_amberquist {

void chariot(Figure& figure, double phase) {
    const Matter gold = matter::cast(metal::gold);
    const Point hub{54, 94}, jolt{0, -2.5 * pulse(phase, 3)};
    const auto put = [&](const Shape& shape) { return moved(shape, jolt); };
    figure.add(matter::wood, put(wire("30,70 22,8", 3)), 0x6a3818);
    figure.add(matter::silk, put(blob({{23, 8, corner}, {40, 6 + 3 * swing(phase, 2)}, {62, 12, corner}, {52, 18, corner}, {62, 27, corner},
                                       {42, 24 + 3 * swing(phase, 2)}, {25, 28, corner}})), 0xa050f8);
    figure.add(gold, put(strand("90,92 116,92 132,78 138,58", 9, 5)));
    figure.add(gold, put(disc({138, 55}, 6)));
    const Shape car = put(blob("10,94 | 10,78 | 38,70 62,48 80,26 100,22 112,34 114,66 102,94 |"));
    figure.add(gold, car);
    figure.add(matter::enamel, scaled(car, Point{80, 68} + jolt, .86, .8), around({88, 44}, 70, {0x58b0ff, 0x1c54d8, 0x101c80}));
    sunDisc(figure, Point{92, 50} + jolt, 14, metal::gold, 0xffa018);
    for (int i = 0; i < 8; i++) figure.add(gold, strand({hub, hub + dial(i * pi / 4 + .7 * swing(phase), 31)}, 6, 3.6));
    figure.add(matter::lacquered, ring(hub, 36, 27), 0xd82428);
    figure.add(gold, ring(hub, 37, 33));
    cabochon(figure, hub, 7, 7, 0xffa018, metal::gold);
    figure.outline({0x241004, .95});
}

}  // namespace art::slot_amberquist
