#include "media/parts/Faces.h"
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_amberquist/Symbols.h"

namespace art::slot_amberquist {

// At full speed: the driver leans into the reins, and his cloak flies behind him.
void chariot(Figure& figure, double phase) {
    const Matter gold = matter::cast(metal::gold);
    const Point hub{60, 96}, jolt{0, -2.5 * pulse(phase, 3)};
    const double wind = 4 * swing(phase, 2);
    const auto put = [&](const Shape& shape) { return moved(shape, jolt); };
    const Face him{.centre = Point{70, 30} + jolt, .size = 15, .skin = 0xe8a878, .iris = 0x503018, .smile = .9, .man = true, .jaw = 1.1, .turn = .45,
                   .frown = 1};
    figure.add(matter::silk, put(blob({{62, 46, corner}, {36, 38 + wind}, {4, 46 - wind, corner}, {14, 58}, {2, 74 + wind, corner}, {36, 74},
                                       {62, 72, corner}})),
               down(38, 76, {0xff5040, 0xa80c20}));
    figure.add(matter::wood, put(strand("104,92 128,88 146,70", 8, 5)), 0x8c4c20);
    figure.add(matter::cloth, put(blob("48,80 | 50,56 60,46 80,46 | 92,58 92,80 |")), 0xfff4e0);
    figure.add(gold, put(blob("50,58 | 60,48 82,48 | 90,60 88,76 52,76 |")));
    neck(figure, him, 50 + jolt.y, 12);
    face(figure, him);
    for (int i = 0; i < 7; i++)
        figure.add(matter::feather, put(leaf({70, 14}, Point{70, 14} + dial(-1.9 + i * .34, 17), 4.6)), i % 2 ? 0xff6a48 : 0xe02020);
    figure.add(matter::forged(metal::gold, 2), put(blob("53,34 | 52,20 60,11 72,9 84,13 88,24 | 88,34 | 83,24 70,21 58,25 | 57,42 |")));

    const Shape car = put(blob("6,92 | 10,84 30,80 48,70 | 84,66 104,52 112,32 | 122,30 128,40 124,66 112,94 |"));
    figure.add(matter::enamel, car, around({84, 74}, 70, {0xff7058, 0xd01c28, 0x680818}));
    figure.add(gold, put(wire("8,86 30,80 48,70 84,66 104,52 112,31 123,31", 6.4)));
    figure.add(gold, put(wire("8,93 112,94 126,64", 5)));
    sunDisc(figure, Point{104, 74} + jolt, 13, metal::gold, 0xffa018);
    figure.add(matter::hide, put(wire("90,60 112,58 148,52", 2.6)), 0x5c2c10);
    figure.add(matter::skin, put(disc({92, 60}, 6.4)), him.skin);
    for (int i = 0; i < 8; i++) figure.add(gold, strand({hub, hub + dial(i * pi / 4 + .7 * swing(phase), 30)}, 6.4, 4));
    figure.add(matter::lacquered, ring(hub, 36, 27), 0x2c54d8);
    figure.add(gold, ring(hub, 37, 33));
    cabochon(figure, hub, 8, 8, 0xffa018, metal::gold);
    figure.outline({0x241004, .95});
}

}  // namespace art::slot_amberquist
