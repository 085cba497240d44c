// A chariot and four horses, head-on.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Gems.h"

namespace art::slot_amberquist {

static void racer(Figure& figure, double x, double out, Colour coat) {
    const auto put = [&](const Shape& shape) { return moved(shape, {x, 6 - std::abs(out) * 3}); };
    const auto head = [&](const Shape& shape) { return put(turned(shape, {0, 50}, -out * .2)); };
    const Paint hide = down(40, 124, {{0, coat}, {1, coat * .7}});
    figure.add(matter::hide, put(together({strand("-8,96 -9,110 -8,121", 11, 6), strand("8,96 12,104 8,112", 11, 7),
                                           blob("0,48 11,56 18,88 12,102 -12,102 -18,88 -11,56")})), hide);
    figure.add(matter::cast(metal::gold), put(wire("-16,84 0,94 16,84", 4.4)));
    figure.add(matter::hide, head(together({leaf({-7, 48}, {-12, 30}, 3.6), leaf({7, 48}, {12, 30}, 3.6),
                                            blob("0,40 11,45 12,58 7,72 7,82 0,86 -7,82 -7,72 -12,58 -11,45")})), hide,
               all({painted(head(oval({0, 83}, 9, 7)), 0x5a4048),
                    drawn(head(together({curve("-12,50 0,52 12,50"), curve("-8,72 0,73 8,72")})), 0xd81c2c, 2.4)}));
    figure.mark(head(together({oval({-8.6, 58}, 2.2, 2.8), oval({8.6, 58}, 2.2, 2.8), disc({-3.2, 81}, 1.4), disc({3.2, 81}, 1.4)})), 0x140808);
    figure.add(matter::feather, head(leaf({0, 48}, {0, 24}, 4.4)), 0xb064ff);
}

static void quadriga(Figure& figure) {
    figure.mark(star({90, 58}, 16, 58, 46), around({90, 58}, 58, {0xfff4c0, 0xffc030, 0xf07814}));
    figure.add(matter::cloth, blob("72,44 | 76,28 104,28 108,44 |"), 0xd81c2c);
    figure.add(matter::skin, oval({90, 21}, 7.4, 9), 0xf0b888);
    figure.add(matter::cast(metal::gold), blob("80,24 | 81,12 90,7 99,12 100,24 | 96,16 84,16"));
    figure.add(matter::cast(metal::gold), blob("56,100 | 58,52 72,38 108,38 122,52 124,100 |"));
    cabochon(figure, {90, 48}, 5, 6, 0xb064ff, metal::gold);
    for (double out : {-1.5, 1.5, -.5, .5}) racer(figure, 90 + out * 38, out, std::abs(out) > 1 ? 0xc87038 : 0xfffaf4);
}

GameLook tile() { return {"slot_amberquist", "Amber Charioteers", 0x9c5806, 0xb064ff, metal::gold, quadriga, typeface::history, "琥珀战车"}; }

}  // namespace art::slot_amberquist
