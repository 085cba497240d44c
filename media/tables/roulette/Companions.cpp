#include "media/tables/roulette/Companions.h"

namespace art::roulette {

void sittingCat(cairo_t* c, const Cat& head, const Hue& bow) {
    Figure cat(c, Area{-60, -60, 120, 120});
    const auto coat = [&](Point from, double radius) { return around(from, radius, head.coat); };
    cat.add(matter::fur, wire("18,43 38,44 45,32 40,20", 9), coat({34, 28}, 30));
    cat.add(matter::fur, blob("-20,6 0,2 20,6 29,26 | 27,47 | 0,50 -27,47 | -29,26"), coat({-10, 8}, 48), painted(oval({0, 30}, 13, 17), {0xfffaf4, .9}));
    cat.add(matter::forged(metal::gold, 2), oval({-17, 46}, 14, 5));
    cat.add(matter::lacquered, oval({-17, 43}, 14, 5), bow.body, drawn(oval({-17, 43}, 9, 2.8), {0xffffff, .9}, 1.2));
    for (const double x : {-15., 12.}) cat.add(matter::fur, oval({x, x < 0 ? 39. : 45.}, 9, 6.5), coat({x - 3, 37}, 14));
    laughingCat(cat, head);
    for (const double side : {-1., 1.})
        cat.add(matter::silk, blob({{0, 12}, {side * 17, 4, corner}, {side * 19, 12}, {side * 17, 21, corner}}), glazed(4, 21, bow));
    cat.add(matter::silk, disc({0, 12.5}, 4.6), bow.light);
    cat.outline({0x1c0a08, .9}, 1.5);
    cat.canvas.put(c);
}

}  // namespace art::roulette
