#include "media/parts/Fittings.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_talmerosk/Symbols.h"

namespace art::slot_talmerosk {

void ringedPlanet(Figure& figure, Point centre, double radius, double tilt) {
    const auto put = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, radius, radius), {0, 0}, tilt), centre); };
    const Shape rings = put(scaled(together({ring({0, 0}, 1.66, 1.42), ring({0, 0}, 1.36, 1.18)}), {0, 0}, 1, .32));
    const Paint ice = along(centre - Point{radius * 1.6, 0}, centre + Point{radius * 1.6, 0}, {0x3fe8ff, 0xf0ffff, 0xffe060});
    figure.add(matter::enamel, rings, ice);
    figure.add(matter::pearl, disc(centre, radius), down(centre.y - radius, centre.y + radius, {0xff88d8, 0xe030b0, 0x5818a8}), [&](cairo_t* c) {
        for (int i = 0; i < 5; i++) {
            const double y = -.76 + i * .36;
            drawn(put(curve({{-1.1, y}, {0, y + .16}, {1.1, y}})), i % 2 ? Colour{0x6018b0, .55} : Colour{0xffd070, .8}, radius * (.08 + .05 * (i % 3)))(c);
        }
    });
    figure.add(matter::enamel, clipped(put(plate(-2, 0, 4, 1)), painted(rings, ice)));
}

void comet(Figure& figure, Point head, Point tail, double radius) {
    for (double spread : {-.16, .16, 0.})
        figure.mark(strand({head, polar(head, angleOf(head, tail) + spread, distance(head, tail) * (1 - std::abs(spread)))}, radius * 2.1, 1),
                    along(head, tail, {{0, 0xf0ffff}, {.35, {0x3fe8ff, .85}}, {1, {0xb040ff, .1}}}));
    figure.add(matter::gem, star(head, 7, radius, radius * .84), around(head, radius, {0xffffff, 0x8ce8ff}));
}

void scatterPlanet(Figure& figure, double phase) {
    ringedPlanet(figure, {75, 56}, 43, -.3 + .14 * swing(phase));
    figure.add(matter::pearl, disc({22, 20 + 5 * swing(phase)}, 8), 0xb8f8ff);
    figure.mark(star({128, 88}, 4, 9 + 4 * pulse(phase, 2), 2.4), 0xfff4b0);
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 118});
    figure.outline({0x10062c, .95});
}

void tug(Figure& figure, double phase) {
    const double thrust = 6 * pulse(phase, 3);
    const Matter steel = matter::cast(metal::silver);
    for (double y : {68., 90.}) {
        figure.mark(leaf({28, y}, {8 - thrust, y}, 7), along({28, y}, {2, y}, {0xffffff, 0x3fe8ff, 0x8848ff}));
        figure.add(steel, blob({{22, y - 10, corner}, {44, y - 6, corner}, {44, y + 6, corner}, {22, y + 10, corner}}));
    }
    figure.add(matter::lacquer(4), facet("48,56 44,20 64,18 68,56"), 0xffc828, painted(facet("40,28 70,25 70,34 40,37"), 0x282440));
    for (Point puff : Line("48,11 34,8")) figure.add(matter::glass, disc(puff, puff.x / 8 + thrust / 5), 0xb8f4ff);
    figure.add(steel, together({wire("98,28 98,9", 2.2), disc({98, 8}, 3.4)}));
    figure.add(matter::porcelain, blob("70,62 | 72,28 | 112,28 | 122,62 |"), 0xf4f8ff);
    figure.add(matter::lacquered, plate(67, 22, 51, 9, 4.5), 0xff4838);
    figure.add(matter::glass, together({plate(77, 35, 15, 16, 4), blob("96,35 | 110,35 | 114,51 | 96,51 |")}), down(35, 51, {0xd8ffff, 0x18a8e8}));
    figure.add(matter::lacquered, blob("34,58 | 90,60 144,48 | 138,82 110,104 56,104 36,90"), down(50, 104, {0xff7848, 0xd81c38}),
               painted(blob("20,88 | 90,88 150,76 | 150,110 | 20,110 |"), 0x38306c));
    figure.add(steel, wire("34,58 90,60 143,48", 6));
    for (Point fender : Line("58,75 84,76 110,73")) {
        figure.add(matter::lacquered, ring(fender, 10, 5), 0x302c48);
        figure.add(matter::glass, disc(fender, 5.4), 0xfff090);
    }
}

}  // namespace art::slot_talmerosk
