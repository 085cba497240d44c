// What the marsh lends to the ball.
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_fennoric/Symbols.h"

namespace art::slot_fennoric {

Shape lilyPad(Point centre, double rx, double ry) {
    Line edge{{0, 0, corner}};
    for (int i = 0; i <= 8; i++) edge.push_back({polar({0, 0}, 1.1 + i * (fullTurn - .4) / 8, 1), i % 8 == 0});
    return moved(scaled(blob(edge), {0, 0}, rx, ry), centre);
}

void bulrush(Figure& figure, Point foot, Point tip, double width) {
    figure.add(matter::leaf, together({strand({foot, tip}, width * .4, width * .2),
                                       leaf(foot, between(foot, tip, .7) + Point{width * 2, 0}, width * .4, -width * .5)}), 0x68b838);
    figure.add(matter::fur, wire({between(foot, tip, 1 - width * 4 / distance(foot, tip)),
                                  between(foot, tip, 1 - width * 1.2 / distance(foot, tip))}, width), 0xa85828);
}

void fireflyLantern(Figure& figure, double phase) {
    const Matter brass = matter::forged(metal::gold, 2.4);
    figure.add(matter::cast(metal::gold), ring({75, 14}, 12, 8));
    for (const double side : {-1., 1.}) greenLeaf(figure, {75 + side * 20, 104}, {75 + side * 66, 66}, 13, summerGreen, side * 5);
    figure.add(matter::glass, oval({75, 67}, 39, 37), around({75, 70}, 42, {0x389858, 0x145858, 0x0c3048}));
    for (int i = 0; i < 5; i++) {
        const Point at = polar({75, 68}, i * fullTurn / 5 + .6 * swing(phase), i % 2 ? 15 : 24);
        figure.shine(at + Point{0, 2}, 15, {0xf0ff40, .7 + .3 * pulse(phase, 2 + i % 2)});
        figure.mark(together({oval(at + Point{-5, -4}, 5, 2.4, .4), oval(at + Point{5, -4}, 5, 2.4, -.4)}), {0xc8f0ff, .8});
        figure.mark(oval(at + Point{0, 1}, 4, 5.4), 0xffff80);
        figure.mark(oval(at + Point{0, -5}, 2.6, 3), 0xe87828);
    }
    figure.twins(matter::cast(metal::gold), wire("54,36 37,54 37,80 54,100", 3.6));
    figure.add(brass, blob("44,40 | 56,26 75,19 94,26 106,40 | 96,36 | 86,42 | 75,37 | 64,42 | 54,36 |"));
    figure.add(brass, plate(50, 98, 50, 10, 3));
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 119});
    figure.outline({0x102008, .95});
    figure.halo({75, 64}, 70, {{0, {0xe0ff60, .8 + .2 * pulse(phase, 2)}}, {1, {0xc8f04a, 0}}});
}

void lilyDrum(Figure& figure, double) {
    figure.add(matter::lacquered, blob("24,60 | 126,60 | 124,108 | 75,127 26,108 |"), down(60, 126, {0xff88b8, 0xe03078}),
               drawn(curve("26,70 | 36,112 | 48,80 | 62,120 | 75,84 | 88,120 | 102,80 | 114,112 | 124,70"), 0xfff4d8, 2.6));
    figure.add(matter::cast(metal::gold), together({wire("25,107 46,119 75,123 104,119 125,107", 7), oval({75, 63}, 56, 23)}));
    figure.add(matter::leaf, lilyPad({75, 59}, 55, 22), around({75, 58}, 56, {0xb8f058, 0x38a038}),
               drawn(scaled(star({75, 59}, 11, 60, 0), {75, 59}, 1, .4), {0x186828, .6}, 1.3));
    for (const double side : {-1., 1.}) {
        const Point from{75 + side * 62, 8}, to{75 + side * 10, 48};
        figure.add(matter::leaf, wire({from, to}, 4), 0xe8e078);
        figure.add(matter::fur, wire({between(from, to, .62), to}, 11), 0xb86028);
    }
    blossom(figure, {30, 72}, 17, 0xfff0f8, 8);
    figure.outline({0x20081c, .95});
}

void microphone(Figure& figure, double) {
    for (const auto& [foot, tip] : {std::pair{Point{72, 120}, Point{26, 70}}, {{78, 120}, {126, 76}}})
        greenLeaf(figure, foot, tip, 7, summerGreen, tip.x < 75 ? 8 : -8);
    figure.add(matter::leaf, lilyPad({75, 120}, 36, 10), 0x58c040);
    figure.add(matter::leaf, together({wire("75,120 75,84", 7), strand("75,16 75,1", 5, 2)}), 0x98d848);
    figure.add(matter::fur, plate(54, 11, 42, 68, 21), down(10, 80, {0xf0a050, 0xa85020}), drawn(rungs("75,12 75,78", 46, 46, 9, .16), {0x481c08, .7}, 2));
    figure.add(matter::cast(metal::silver),
               together({wire("47,46 49,72 75,88 101,72 103,46", 5.4), wire("48,48 75,52 102,48", 7), wire("75,12 75,78", 3.6),
                         disc({46, 47}, 6), disc({104, 47}, 6)}));
    for (const Point at : Line("22,40 122,34"))
        figure.add(matter::enamel, moved(together({oval({0, 8}, 7.4, 5.6, -.4), wire("6,7 6,-16", 3), leaf({6, -17}, {18, -4}, 3.4)}), at),
                   at.x < 75 ? 0xc8f04a : 0x68e0ff);
    figure.outline({0x1c1008, .95});
}

}  // namespace art::slot_fennoric
