#include "media/parts/Motion.h"
#include "media/slots/games/slot_lissoma/Palette.h"
#include "media/slots/games/slot_lissoma/Symbols.h"

namespace art::slot_lissoma {

static const Colour royal = 0x3a5cf4;

static void lid(Figure& figure) {
    Shape board = blob("28,80 | 26,36 44,10 75,3 106,10 124,36 122,80 |");
    Shape velvet = blob("34,80 | 32,38 48,16 75,9 102,16 118,38 116,80 |");
    Shape mirror = scaled(velvet, {75, 60}, .74, .78);
    figure.add(matter::forged(metal::roseGold, 4), board);
    figure.add(matter::cloth, velvet, down(8, 80, {{0, 0xc0306c}, {1, 0x5a0c38}}));
    figure.add(matter::forged(metal::roseGold, 1.4), scaled(mirror, {75, 60}, 1.06, 1.06));
    figure.add({.depth = .1, .ambient = .95, .diffuse = .2, .gloss = .3, .rim = 0}, mirror,
               along({50, 12}, {100, 78},
                     {{0, 0xffffff}, {.3, 0xe4d8ff}, {.5, 0xb8a0f4}, {.52, 0xf4ecff}, {.75, 0xc4b0f8}, {1, 0x8a70d8}}));
}

// She turns with the music: `facing` is 1 from the front, 0 from the side.
static void ballerina(Figure& figure, double facing) {
    const double w = .45 + .55 * std::abs(facing);
    const Point axis{75, 60};
    auto place = [&](const Shape& shape) { return scaled(shape, axis, w, 1); };
    const Colour skin = 0xffdcc4, dress = 0xff7ab8;
    figure.add(matter::skin, place(strand("75,58 75.5,70 75,84", 4.6, 2.4)), skin);
    figure.add(matter::skin, place(strand("76,58 88,64 76,70", 4.4, 2.6)), skin);
    for (int layer = 0; layer < 3; layer++)
        for (int i = -4; i <= 4; i++) {
            double angle = pi / 2 + i * .34;
            Point tip{75 + std::cos(angle) * (27 - layer * 5), 55 + std::sin(angle) * (9 - layer) + std::abs(i) * -.6};
            figure.add(matter::silk, place(leaf({75, 51}, tip, 4.6)),
                       along({75, 51}, tip, {{0, dress}, {1, mix(dress, white, .35 + .25 * layer)}}));
        }
    figure.add(matter::silk, place(blob("69.5,39 75,41 80.5,39 79,48 80,54 70,54 71,48")),
               down(38, 54, {{0, mix(dress, white, .3)}, {1, dress}}));
    for (int side : {-1, 1})
        figure.add(
            matter::skin,
            place(strand({{75. + side * 5, 40}, {75. + side * 16, 29}, {75. + side * 10, 15}, {75. + side * 1, 12}},
                         3.8, 2)),
            skin);
    figure.add(matter::skin, place(strand({{75, 42}, {75, 34}}, 3.6, 3.6)), skin);
    figure.add(matter::skin, place(oval({75, 29}, 6.4, 7.2)), skin);
    figure.add(matter::fur,
               place(together({blob("68,30 67.4,23 75,19.6 82.6,23 82,30 79,26 71,26"), disc({75, 18.6}, 4)})),
               0x5a2418);
    if (facing > .2)
        for (int side : {-1, 1}) figure.mark(place(oval({75 + side * 2.6, 29.4}, .95, 1.3)), 0x2a1018);
}

static void box(Figure& figure, double crank) {
    figure.add(matter::forged(metal::roseGold, 3), facet("14,88 28,76 122,76 136,88"));
    figure.add(matter::cloth, facet("21,87 32,79 118,79 129,87"), down(78, 88, {{0, 0x5a0c38}, {1, 0xc0306c}}));
    figure.add(matter::forged(metal::roseGold, 2), oval({75, 83.5}, 19, 4.6));
    figure.add(matter::forged(metal::roseGold, 3.4), plate(12, 87, 126, 40, 6));
    figure.add(matter::enamel, plate(18, 92, 114, 30, 3), down(92, 122, {{0, 0x7a9cff}, {.5, royal}, {1, 0x14207c}}));
    for (int side : {-1, 1}) {
        Shape scroll = curve({{75. + side * 18, 107},
                              {75. + side * 30, 98},
                              {75. + side * 42, 106},
                              {75. + side * 36, 114},
                              {75. + side * 32, 107}});
        figure.add(matter::cast(metal::roseGold), drawn(scroll, white, 2));
        figure.add(matter::forged(metal::roseGold, 2), disc({75. + side * 50, 107}, 3));
    }
    goldHeart(figure, {75, 107}, 12.5);
    for (double x : {22., 128.}) figure.add(matter::cast(metal::roseGold), oval({x, 128.4}, 7, 4));
    // The crank at the side.
    const Point hub{142, 106}, grip = polar(hub, crank, 12);
    figure.add(matter::cast(metal::roseGold), plate(136, 102.5, 8, 7, 2));
    figure.add(matter::cast(metal::roseGold), drawn(curve({hub, grip}), white, 3.4));
    figure.add(matter::cast(metal::roseGold), disc(hub, 3.4));
    bead(figure, grip, 3.6, crimson);
}

static void notes(Figure& figure, double phase) {
    if (phase <= 0 || phase >= 1) return;
    for (int i = 0; i < 4; i++) {
        double t = std::fmod(phase * 1.5 + i * .25, 1), x = (i & 1 ? 128 : 22) + 6 * std::sin(t * 9 + i),
               y = 70 - 62 * t;
        Shape note = together({oval({x, y}, 3.6, 2.7, -.4), plate(x + 2.2, y - 13, 1.5, 13, .6),
                               facet({{x + 2.2, y - 13}, {x + 9, y - 9}, {x + 9, y - 6}, {x + 2.2, y - 10}})});
        figure.mark(note, {0xffe8a0, std::sin(pi * t)});
    }
}

void musicBox(Figure& figure, double phase) {
    figure.view({8, 0}, 153);
    figure.light = candleLight();
    lid(figure);
    box(figure, -.9 + fullTurn * phase);
    ballerina(figure, std::cos(fullTurn * phase));
    figure.outline({0x14082e, .95}, 1.1);
    notes(figure, phase);
}

}  // namespace art::slot_lissoma
