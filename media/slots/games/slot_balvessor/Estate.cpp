#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_balvessor/Symbols.h"

namespace art::slot_balvessor {

Shape crest(Point centre, double radius) {
    std::vector<Shape> grains{disc(centre, radius * .17)};
    for (int i = 0; i < 5; i++) grains.push_back(oval(centre + dial(i * fullTurn / 5, radius * .6), radius * .25, radius * .38, i * fullTurn / 5));
    return together(grains);
}

void riceEar(Figure& figure, const Line& stalk, double grain) {
    figure.add(matter::leaf, strand(stalk, grain * .36, grain * .2), 0x98b838);
    const Line places = placesAlong(stalk, grain * .62);
    std::vector<Shape> grains[2];
    for (std::size_t i = places.size() * 2 / 5; i < places.size(); i++) {
        const double angle = angleOf(places[i - 1], places[i]) + (i % 2 ? .55 : -.55);
        grains[i % 2].push_back(oval(polar(places[i], angle, grain * .5), grain * .62, grain * .32, angle));
    }
    for (const auto& side : grains) figure.add(matter::horn, together(side), 0xffe070);
}

void riceBale(Figure& figure, double phase) {
    const double hop = -5 * pulse(phase, 2), sway = 3 * swing(phase, 2);
    for (const double side : {-1., 1.}) {
        greenLeaf(figure, {75, 60}, {75 + side * 34, 6}, 4.4, summerGreen, side * 5);
        riceEar(figure, {{75, 56}, {75 + side * 20, 22}, {75 + side * 44, 13 + sway}, {75 + side * 62, 30 + sway}}, 8);
    }
    const auto laid = [&](const Shape& shape) { return moved(shape, {0, hop}); };
    figure.add(matter::silk, laid(blob("40,42 | 80,35 122,44 | 134,74 122,104 | 80,111 40,106 |")),
               down(36, 110, {0xfff4a0, 0xf8c030, 0xb06c0c}), [&](cairo_t* c) {
        for (double y = 42; y < 110; y += 4.6) drawn(laid(curve({{30, y}, {82, y + (y - 74) * .16}, {136, y}})), {0x8c4c08, .45}, 1)(c);
    });
    for (const double x : {66., 88., 110.}) {
        const Line rope{{x, 37}, {x + 11, 73}, {x, 109}};
        figure.add(matter::cloth, laid(wire(rope, 6.4)), 0xe82818, drawn(laid(rungs(rope, 6.4, 6.4, 16)), 0x780810, 1));
    }
    figure.add(matter::silk, laid(oval({40, 74}, 25, 33)), 0xf8c838, drawn(laid(scaled(star({40, 74}, 22, 36, 10), {40, 74}, .76, 1)), {0x8c4c08, .6}, 1));
    figure.add(matter::enamel, laid(oval({39, 74}, 15, 20)), 0xd82018, painted(laid(scaled(crest({39, 74}, 17), {39, 74}, .76, 1)), 0xfff4d8));
    figure.shine({40 + 80 * phase, 56}, 34, {0xffffff, .6 * pulse(phase)});
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 118});
    figure.outline({0x301404, .95});
}

void whiteCastle(Figure& figure, Point foot, double size, Colour wall, Colour window) {
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    figure.add(matter::stone, laid(blob("-46,-22 | 46,-22 | 50,-10 58,0 | -58,0 | -50,-10")), wall * .62,
               leather(foot - Point{60, 24} * size, foot + Point{60, 0} * size, 8 * size, 0x181828, .7));
    for (int floor = 0; floor < 3; floor++) {
        const double half = 42. - floor * 11, top = -44. - floor * 25, rise = floor == 2 ? 15 : 10;
        figure.add(matter::paper, laid(plate(-half, top, 2 * half, 23)), wall, [&](cairo_t* c) {
            for (double x = 7 - half; x < half - 8; x += 11) painted(laid(plate(x, top + 8, 5, 8)), window)(c);
        });
        const Shape roof = laid(blob({{-half - 17, top - 5, corner}, {-half, top - 3}, {12 - half, top - rise, corner},
                                      {half - 12, top - rise, corner}, {half, top - 3}, {half + 17, top - 5, corner},
                                      {half + 4, top + 4, corner}, {-half - 4, top + 4, corner}}));
        figure.add(matter::lacquer(1.5), roof, mix(0x209898, wall * .3, .3), [&](cairo_t* c) {
            for (double x = -half - 8; x < half + 10; x += 5) drawn(laid(curve({{x * .8, top - rise}, {x, top + 4}})), {0x042830, .5}, size)(c);
        });
        if (floor < 2)
            figure.add(matter::paper, laid(facet({{-15, top + 2}, {0, top - 12}, {15, top + 2}})), wall,
                       drawn(laid(curve({{-16, top + 2}, {0, top - 12, corner}, {16, top + 2}})), 0x106068, 5 * size));
    }
    for (const double side : {-1., 1.}) figure.add(matter::cast(metal::gold), laid(strand({{side * 6, -108}, {side * 11, -112}, {side * 8, -118}}, 5, 1.5)));
}

void castle(Figure& figure, double phase) {
    figure.add(matter::enamel, disc({75, 60}, 52), down(8, 112, {0x3070e0, 0x98d8ff}));
    whiteCastle(figure, {75, 126}, 1.02, white, mix(0x283050, 0xffc030, pulse(phase, 2)));
    int number = 0;
    for (const Point at : Line("16,112 28,122 14,96 134,112 122,123 137,97")) blossom(figure, at, 9 + 2 * pulse(phase, 2), 0xffa0c8, 5, number++);
    figure.outline({0x101428, .95});
}

}  // namespace art::slot_balvessor
