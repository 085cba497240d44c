#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_jorrelin2/Symbols.h"

namespace art::slot_jorrelin2 {

// Bow on, before the moon.
void goldenSails(Figure& figure, double phase) {
    const double roll = .07 * swing(phase), wind = 3 * pulse(phase, 2);
    const auto put = [&](const Shape& shape) { return turned(shape, {75, 104}, roll); };
    figure.add(matter::pearl, disc({75, 56}, 50), down(6, 106, {0x7890e0, 0x283c90}));
    figure.add(matter::wood, put(wire("75,4 75,90", 4)), 0x6a3418);
    figure.add(matter::silk, put(blob({{75, 3, corner}, {86, 2 + wind}, {98, 6, corner}, {86, 9 + wind}, {75, 11, corner}})), 0xe82840);
    for (const auto& [y, half] : {std::pair{50., 52.}, {29., 38.}, {13., 23.}}) {
        const double deep = half * .62;
        figure.add(matter::silk, put(blob({{75 - half * .86, y, corner}, {75 + half * .86, y, corner}, {75 + half + wind, y + deep * .5},
                                           {75 + half, y + deep, corner}, {75, y + deep * .74 - wind},
                                           {75 - half, y + deep, corner}, {75 - half - wind, y + deep * .5}})),
                   down(y, y + deep, {0xfff4a8, 0xffc030, 0xe08810}), [&](cairo_t* c) {
                       for (double i = -2; i <= 2; i++)
                           drawn(put(curve({{75 + i * half * .3, y}, {75 + i * half * .38, y + deep / 2},
                                            {75 + i * half * .36, y + deep}})), {0xa85808, .45}, 1.3)(c);
                   });
        figure.add(matter::wood, put(wire({{75 - half * .94, y}, {75 + half * .94, y}}, 3)), 0x6a3418);
    }
    figure.add(matter::lacquered, put(blob("75,72 | 92,80 108,80 | 103,98 90,112 | 60,112 | 47,98 42,80 | 58,80")), down(72, 112, {0xb85828, 0x4a1c0c}),
               drawn(put(together({curve("42,84 58,85 75,78 | 92,85 108,84"), curve("46,96 60,97 75,91 | 90,97 104,96"),
                                   curve("75,72 75,112")})), 0xffc850, 2.4));
    for (const double x : {44., 106.}) figure.add(matter::gem, put(disc({x, 76}, 4)), x < 75 ? 0x40f080 : 0xff4040);
    foam(figure, "26,104 50,107 75,104 100,107 124,104", 5 + wind * .3);
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 119});
    figure.outline({0x0c1030, .95});
}

void seaweed(Figure& figure, const Line& stem, double width) {
    std::vector<Shape> blades{strand(stem, width, width * .4)};
    const Line places = placesAlong(stem, width * 1.7);
    for (std::size_t i = 1; i < places.size(); i++)
        blades.push_back(leaf(places[i - 1], polar(places[i], angleOf(places[i - 1], places[i]) + (i % 2 ? 1 : -1), width * 2), width * .8, i % 2 ? 2 : -2));
    figure.add(matter::leaf, together(blades), along(stem.front(), stem.back(), {0x189858, 0x98e858}));
}

void anchor(Figure& figure, double) {
    const auto put = [](const Shape& shape) { return turned(shape, {75, 70}, .16); };
    const Matter iron = matter::forged(metal::silver, 5);
    const Shape fluke = facet("20,66 42,88 31,88 26,98 14,96");
    figure.add(matter::cast(metal::gold), put(ring({75, 17}, 13, 7)));
    figure.add(iron, put(together({strand("75,26 75,116", 12, 17), strand("75,117 44,110 24,84", 17, 9),
                                   strand("75,117 106,110 126,84", 17, 9), fluke, mirrored(fluke), facet("62,118 88,118 75,131")})), 0xa8d0e0);
    figure.add(matter::wood, put(wire("42,40 108,40", 12)), 0xc87c38);
    for (const double x : {46., 72., 98.}) figure.add(matter::cast(metal::gold), put(plate(x, 33, 6, 14, 2)));
    for (const Point at : Line("38,100 46,106 55,111 72,84 74,92 106,115 113,110")) figure.add(matter::fur, star(at, 9, 8, 5.6, at.x), 0x58b838);
    seaweed(figure, "104,46 110,60 102,74 106,86", 4.4);
    seaweed(figure, "84,52 70,62 80,74 64,86", 4.4);
    figure.add(matter::hide, star({68, 113}, 5, 12, 5, .4), 0xff7848);
    figure.outline({0x081820, .95});
}

void shipsWheel(Figure& figure, double) {
    const Point hub{75, 67};
    const Paint mahogany = down(4, 130, {0xf09050, 0xb04820});
    for (int i = 0; i < 8; i++) {
        const double angle = i * pi / 4 + pi / 8;
        figure.add(matter::lacquered, together({wire({hub, polar(hub, angle, 58)}, 5.6), oval(polar(hub, angle, 25), 7, 5, angle),
                                                oval(polar(hub, angle, 59), 9, 5.6, angle)}), mahogany);
    }
    figure.add(matter::lacquer(4), ring(hub, 49, 35), mahogany);
    figure.add(matter::cast(metal::gold), ring(hub, 44, 40));
    for (int i = 0; i < 8; i++) rivet(figure, polar(hub, i * pi / 4 + pi / 8, 42), 3.8, metal::gold);
    figure.add(matter::forged(metal::gold, 3), disc(hub, 17));
    figure.add(matter::enamel, disc(hub, 12), 0x203890);
    figure.add(matter::cast(metal::silver), crescent(hub, 9, -.4, .4));
    figure.outline({0x240c04, .95});
}

}  // namespace art::slot_jorrelin2
