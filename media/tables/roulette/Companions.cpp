/*
 * Paints a cat that holds something up, and a ball with streaks beneath it. The cat is built from
 * back to front in one Figure, tail and legs first and the raised arm last, so that a part covers
 * those added before it. What it holds is a drawing that the caller passes in.
 */
#include "media/tables/roulette/Companions.h"

namespace art::roulette {

void croupierCat(cairo_t* c, const Cat& head, const Hue& waistcoat, const Drawing& treasure) {
    Figure cat(c, Area{-64, -120, 128, 180});
    const auto coat = [&](Point from, double radius) { return around(from, radius, head.coat); };

    cat.add(matter::fur, wire("14,36 34,44 44,32 40,16 46,6", 9), coat({34, 28}, 34));
    cat.add(matter::fur, strand("-9,22 -13,34 -12,44", 20, 15), coat({-16, 26}, 34));
    cat.add(matter::fur, strand("10,22 18,32 16,44", 20, 15), coat({6, 26}, 34));
    for (const Point foot : {Point{-17, 45}, {21, 45}}) cat.add(matter::fur, oval(foot, 12, 6), coat(foot - Point{4, 4}, 18));
    cat.add(matter::fur, blob("4,-12 22,-4 26,14 18,30 0,33 -19,30 -24,12 -14,-6"), coat({-10, -4}, 50));
    cat.add(matter::silk, blob("-15,-6 | 4,12 24,-4 | 27,14 21,30 | 6,35 | 2,30 -4,35 | -21,29 -25,12"), glazed(-8, 40, waistcoat),
        drawn(curve("4,12 2,32"), {0, .35}, 1.2));
    for (const double y : {17., 25.}) cat.add(matter::cast(metal::gold), disc({6.5, y}, 2.2));
    cat.add(matter::fur, strand("20,0 36,10 24,21", 13, 11), coat({24, 0}, 30));
    cat.add(matter::fur, oval({22, 21}, 7, 6), coat({18, 17}, 12));

    laughingCat(cat, head);
    // Mirrors one half of the bow around x 5; the disc added next hides the point where the halves
    // meet.
    for (const double side : {-1., 1.})
        cat.add(matter::silk, blob({{5, 0}, {5 + side * 15, -7, corner}, {5 + side * 17, 0}, {5 + side * 15, 8, corner}}), glazed(-7, 8, waistcoat));
    cat.add(matter::silk, disc({5, .5}, 4), waistcoat.light);

    // The treasure goes in before the raised arm, so the paw can cover its lower end. From its
    // origin at -34,-88 the figure's area leaves 32 units upwards and 30 to the left, which limits
    // its size.
    cat.stamp(placed(treasure, {-34, -88}));
    cat.add(matter::fur, strand("-14,2 -36,-6 -38,-34 -35,-66", 16, 11), coat({-40, -40}, 50));
    cat.add(matter::fur, oval({-35, -70}, 9.5, 8.5), coat({-39, -75}, 16));
    for (const double x : {-39., -35., -31.}) cat.mark(drawn(curve({{x, -77}, {x, -73}}), {0x5a2418, .6}, 1.2));
    cat.outline({0x1c0a08, .9}, 1.5);
    cat.canvas.put(c);
}

void tossedBall(cairo_t* c) {
    for (const double x : {-6., 0., 6.}) drawn(curve({{x, -1.}, {x, 5 - std::abs(x) / 2}}), 0xffe070, 2.4)(c);
    painted(disc({0, -14}, 11), around({-3, -18}, 14, {0xffffff, 0xfaf4ec, 0xc0a890}))(c);
}

}  // namespace art::roulette
