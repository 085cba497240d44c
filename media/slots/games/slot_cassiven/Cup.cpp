/*
 * Paints a silver cup in layers, each later shape over those before it: handles and stand first,
 * then stem and bowl, then wreath, star and ribbons. Only the bows and the moving light depend on
 * phase; the rest of the picture is the same in every frame.
 */
#include "media/parts/Cloth.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_cassiven/Billiards.h"
#include "media/slots/games/slot_cassiven/Symbols.h"

namespace art::slot_cassiven {

void silverCup(Figure& figure, double phase) {
    const Matter silver = matter::cast(metal::silver);
    figure.addPair(silver, strand("46,28 30,17 16,24 17,44 34,59 54,66", 8, 5));
    figure.addPair(silver, disc({45, 27}, 5));
    figure.add(matter::lacquer(3), plate(43, 108, 64, 21, 3), down(108, 129, mahogany));
    figure.add(matter::forged(metal::brass, 1.5), plate(59, 113, 32, 11, 2));
    figure.add(silver, blob("69,76 | 70,94 62,102 51,109 | 99,109 | 88,102 80,94 81,76 |"));
    figure.add(silver, oval({75, 87}, 12, 5));
    figure.add(silver, blob("38,16 | 42,44 54,70 75,81 96,70 108,44 112,16 |"));
    figure.add(matter::forged(metal::silver, 3), oval({75, 15}, 40, 9));
    figure.mark(oval({75, 14.5}, 34, 5), along({40, 0}, {110, 0}, {0x5a3406, 0xe0a030, 0xfff0b0, 0xb87418}));
    // Mirrored by side, five leaves lie on either half of a circle of radius 19 about the star.
    // Their place angle runs from 2.8 down to 1.12 (2.8 - 4 * .42).
    for (double side : {-1., 1.})
        for (int i = 0; i < 5; i++) {
            const Point at = Point{75, 46} + dial(side * (2.8 - i * .42), 19);
            figure.add(matter::cast(metal::gold), leaf(at, at + dial(side * (1.5 - i * .42), 11), 3));
        }
    figure.add(matter::chased(metal::gold, 4), star({75, 46}, 5, 12, 5.2));
    for (double x : {22., 128.}) bow(figure, {x, 54}, 15, 0xe01c34, swing(phase, 2));
    figure.shine({30 + 90 * phase, 44}, 30, {0xffffff, .7 * pulse(phase)});
    figure.outline({0x10182c, .95});
}

}  // namespace art::slot_cassiven
