#include "media/parts/Gems.h"
#include "media/parts/Labels.h"
#include "media/slots/games/slot_jorrelin2/Symbols.h"

namespace art::slot_jorrelin2 {

// Seen from a corner, its round lid ajar.
void hoard(Figure& figure, Point foot, double size) {
    const auto put = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    const Matter silver = matter::forged(metal::silver, 2 * size);
    const Drawing planks = drawn(put(together({curve("-60,-34 | 22,-26 | 60,-42 |"), curve("-60,-20 | 22,-12 | 60,-28 |"),
                                               curve("-56,-76 24,-74"), curve("-50,-88 30,-87")})), {0x140828, .7}, 1.4 * size);
    figure.mark(put(facet("-56,-66 22,-62 58,-64 58,-54 22,-38 -58,-46")), 0xfff8c0);
    for (const Point at : Line("-48,-50 -34,-53 -20,-51 -6,-52 8,-49 24,-50 38,-54 50,-57 -40,-46 -24,-45 -10,-44 16,-42 32,-46"))
        figure.add(matter::forged(metal::gold, 2 * size), put(oval(at, 8, 5, std::sin(at.x))));
    figure.add(matter::lacquer(3), put(facet("22,-40 58,-56 55,-14 21,3")), 0x48206c, planks);
    figure.add(matter::lacquer(3), put(facet("-58,-47 22,-40 21,3 -55,-6")), 0x8844b8, planks);
    figure.add(matter::lacquer(3), put(blob("22,-62 | 26,-86 42,-97 55,-84 58,-62 |")), 0x542880);
    figure.add(matter::lacquer(5), put(blob("-58,-64 | -52,-88 -36,-99 | 42,-97 | 27,-86 22,-62 |")), 0xa058d0, planks);
    figure.add(silver, put(together({wire("-57,-64 | 22,-62 | 58,-62", 6), wire("-57,-45 | 22,-38 | 57,-54", 6),
                                     wire("-54,-7 | 21,1 | 54,-15", 6), wire("22,-38 21,1", 7), wire("-56,-45 -54,-7", 6),
                                     wire("-56,-64 -50,-87 -36,-97", 6), wire("22,-62 27,-86 42,-96 54,-84 57,-62", 6), wire("-18,-63 -13,-86 2,-97", 7)})));
    figure.add(matter::forged(metal::gold, 2 * size), put(blob("-29,-42 | -5,-40 | -6,-22 -17,-13 | -28,-24")));
    figure.mark(put(together({disc({-17, -31}, 3.4), wire("-17,-30 -17,-22", 3)})), 0xfff8c0);
    figure.shine(foot + Point{-6, -54} * size, 56 * size, {0xffd860, .5});
}

void glowingChest(Figure& figure, double) {
    hoard(figure, {75, 106}, 1);
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 119});
    figure.outline({0x140828, .95});
    figure.halo({75, 56}, 78, {{0, {0xffd860, 1}}, {.5, {0xffc040, .8}}, {1, {0xffb030, 0}}});
}

void dagger(Figure& figure, double) {
    const auto put = [](const Shape& shape) { return moved(turned(shape, {0, 0}, -.72), {58, 82}); };
    const auto at = [](double along, double aside) { return polar(polar({58, 82}, -.72, along), pi / 2 - .72, aside); };
    figure.add(matter::chased(metal::silver, 12), put(blob("0,-12 | 34,-10 70,-12 108,-4 | 80,14 40,17 0,12 |")));
    figure.mark(drawn(put(curve("8,0 40,2 72,0")), {0x4868b0, .7}, 2.4));
    figure.add(matter::silk, put(plate(-42, -9, 42, 18, 7)), 0xc81840, drawn(put(rungs("-42,0 0,0", 22, 22, 5, .4)), 0xffd060, 2));
    figure.add(matter::cast(metal::gold), put(together({wire("14,-32 2,-24 0,0 -2,24 -14,32", 9), disc({14, -32}, 7), disc({-14, 32}, 7)})));
    cabochon(figure, at(0, 0), 11, 11, 0x18d880, metal::gold);
    cabochon(figure, at(-48, 0), 12, 12, 0xf82050, metal::gold);
    for (const double side : {-1., 1.}) bead(figure, at(-side * 14, side * 32), 4, 0x38a8ff);
    figure.outline({0x0c1028, .95});
    figure.mark(star(at(66, -11), 4, 14, 2.4), white);
}

void tornMap(Figure& figure, double) {
    const Shape sheet = facet("22,16 56,11 62,22 68,12 128,16 126,44 133,52 124,60 131,76 120,84 126,96 112,104 114,118 80,121 74,110 68,122 22,118");
    figure.add(matter::paper, sheet, around({72, 62}, 76, {0xfff4d0, 0xf0d090, 0xc08840}), [&](cairo_t* c) {
        const Shape isle = blob("46,40 70,32 92,42 112,40 112,66 100,78 104,100 80,98 60,106 44,92 54,70");
        drawn(isle, {0x48b0c8, .7}, 13)(c);
        painted(isle, 0x98c060)(c);
        drawn(isle, 0x6a4820, 1.6)(c);
        for (const Point peak : Line("66,42 78,46 57,48")) painted(facet({peak, peak + Point{8, 13}, peak + Point{-8, 13}}), 0x7a5428)(c);
        for (const Point step : placesAlong("54,94 68,88 66,74 80,72 88,64", 7)) painted(disc(step, 1.9), 0x6a1810)(c);
        drawn(together({curve("88,50 104,66"), curve("104,50 88,66")}), 0xe01820, 5.4)(c);
        painted(star({42, 28}, 4, 11, 3), 0x7a3818)(c);
        drawn(sheet, {0x6a3410, .7}, 4)(c);
    });
    figure.add(matter::cloth, plate(12, 8, 19, 118, 6), 0xf8dca0);
    figure.add(matter::silk, together({plate(10, 62, 23, 8, 2), strand("20,68 12,84 14,96", 6, 4)}), 0xd82030);
    figure.outline({0x301404, .95});
}

}  // namespace art::slot_jorrelin2
