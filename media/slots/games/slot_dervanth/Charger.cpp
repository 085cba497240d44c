#include "media/parts/Fur.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_dervanth/Symbols.h"

namespace art::slot_dervanth {

void charger(Figure& figure, double phase) {
    const double toss = .08 * swing(phase, 2);
    const auto head = [&](const Shape& shape) { return turned(shape, {88, 60}, toss); };
    const Paint coat = down(20, 110, {0xd8884c, 0x9c5024, 0x5c2c14}), cloth = down(20, 130, {0x58a8ff, 0x2060e0, 0x1434a0});
    for (int i = 7; i >= 0; i--) {
        const Point root = polar({66, 92}, -1.35 + i * .17, 62);
        lock(figure, {root, polar(root, -.5 + i * .19 + toss * 2, 22), 7.5, -3, 0x1c1014, 0x6a4438});
    }
    figure.add(matter::hide, blob("62,40 84,28 110,44 126,84 132,126 | 52,126 | 66,98 68,76"), coat);
    figure.add(matter::silk, blob("78,52 | 100,36 | 118,60 129,96 134,128 | 123,120 | 113,129 | 102,120 | 92,129 | 81,120 | 70,129 | 60,120 | 48,128 | 64,100 68,78"), cloth, [](cairo_t* c) {
        drawn(curve("134,128 | 123,120 | 113,129 | 102,120 | 92,129 | 81,120 | 70,129 | 60,120 | 48,128"), 0xffd860, 6)(c);
        drawn(curve("78,52 100,36"), 0xffd860, 6)(c);
    });
    swan(figure, {98, 102}, .58);
    figure.add(matter::hide, head(leaf({66, 32}, {62, 7}, 5.4)), 0x6c3418);
    figure.add(matter::hide, head(blob("72,24 88,36 90,60 78,76 58,80 40,94 24,94 16,80 26,62 48,34")), coat,
               painted(head(oval({24, 86}, 18, 15)), {0x34201c, .8}));
    figure.add(matter::hide, head(leaf({78, 34}, {82, 7}, 6)), coat, painted(head(leaf({78, 30}, {81, 13}, 2.4)), 0x3c1810));
    figure.add(matter::forged(metal::silver, 3), head(blob("68,23 | 70,34 | 52,44 40,62 31,74 | 20,68 | 46,33")));
    figure.add(matter::lacquer(1.5), head(together({wire("28,70 38,80 43,92", 4.4), wire("80,34 72,62 40,82", 4.4), wire("40,84 62,100 86,78", 3)})), 0xd81c38);
    for (const Point at : Line("39,82 73,58")) figure.add(matter::cast(metal::gold), head(disc(at, 4.6)));
    figure.mark(head(oval({61, 50}, 5.6, 4.6, -.5)), 0x140808);
    figure.mark(head(disc({59.6, 48.6}, 1.6)), white);
    figure.mark(head(together({oval({23, 80}, 2.4, 3.6, .4), wire("22,90 32,87", 1.2)})), 0x0c0408);
    for (int i = -1; i <= 1; i++) feather(figure, {{64, 26}, Point{64, 26} + dial(-.9 + i * .45 + toss * 3, 26), 6, 0xa8c4f0, white, -2});
    figure.outline({0x140c20, .95});
}

}  // namespace art::slot_dervanth
