// Things that stand or lie on the stage.
#include "media/paint/Text.h"
#include "media/parts/Cloth.h"
#include "media/parts/Eaves.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_undravelplus/Symbols.h"

namespace art::slot_undravelplus {

void inn(Figure& figure, double phase) {
    // The light in the doorway breathes but doesn't go out: with pulse at 0 the shine below has
    // strength .5 * .55 = .275, with pulse at 1 it has .5.
    const double glow = .55 + .45 * pulse(phase, 2);
    figure.add(matter::wood, plate(24, 46, 102, 80, 2), 0x8c4420, drawn(rungs("24,86 126,86", 84, 84, 9, 0), {0x401808, .6}, 1.8));
    for (const double x : {32., 94.}) {
        figure.mark(plate(x, 58, 24, 34, 2), down(58, 92, {0xfff4b0, 0xffb040}));
        figure.mark(drawn(together({plate(x, 58, 24, 34, 2), curve({{x + 12, 58}, {x + 12, 92}}), curve({{x, 69}, {x + 24, 69}}),
                                    curve({{x, 80}, {x + 24, 80}})}), 0x5c2410, 2.2));
    }
    figure.mark(plate(61, 62, 28, 64), down(60, 126, {0xffe070, 0xff8820}));
    figure.add(matter::silk, blob("60,60 | 90,60 | 90,84 | 83,80 75,84 67,80 60,84 |"), 0x2060d0);
    const Font sign{"Noto Serif CJK SC Bold", 17};
    figure.mark(lettering("酒", sign, centred("酒", sign, {75, 70})), white);
    // The lower roof comes first so that the narrower upper one stands on it. The lamps follow
    // both and so hang in front of the eaves.
    tiledRoof(figure, {75, 54}, 72, 22, 0x30a878);
    tiledRoof(figure, {75, 29}, 44, 22, 0x30a878);
    for (const double x : {18., 132.}) paperLamp(figure, {x + 2 * swing(phase, 2), 78}, 12, 0xff3020, true);
    figure.shine({75, 90}, 60, {0xffc050, .5 * glow});
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 121});
    figure.outline({0x200c08, .95});
}

void plaque(Figure& figure, double phase) {
    for (const double x : {16., 134.}) silkTassel(figure, {x, 78}, 28, 0xff3048, 3 * swing(phase, 2));
    const Shape board = blob("22,22 | 36,20 40,10 | 75,4 110,10 | 114,20 128,22 | 132,56 128,92 | 75,98 22,92 | 18,56");
    figure.add(matter::forged(metal::gold, 5), board);
    figure.add(matter::enamel, plate(33, 28, 84, 54, 7), down(26, 84, {0x28b8a0, 0x0c6470, 0x083c50}), drawn(plate(37, 32, 76, 46, 5), 0xffd860, 1.6));
    const Font brush{"Noto Serif CJK SC Bold", 43};
    const Shape sign = lettering("金牌", brush, centred("金牌", brush, {75, 55}));
    // The characters are filled and also stroked in the same white, 1.6 wide, which makes them .8
    // thicker on each side before the metal is forged from them.
    figure.add(matter::forged(metal::gold, 1.2), [&](cairo_t* c) { all({painted(sign, white), drawn(sign, white, 1.6)})(c); });
    // The gleam runs from x = 30 to x = 120 during one phase and then starts again at the left;
    // its strength comes from moment, apart from its place.
    figure.shine({30 + 90 * phase, 50}, 26, {0xffffff, .8 * moment(phase, .5, .9)});
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 117});
    figure.outline({0x301804, .95});
}

void wineJar(Figure& figure, double phase) {
    // Every shape of the jar goes through this, so that the jar rocks as one body about a point
    // just under its foot. At a swing of 1 the top of the cloth, 124 units above that point, moves
    // by about 6. The gradients aren't turned and stay where they are.
    const auto placed = [&](const Shape& shape) { return turned(shape, {75, 130}, .05 * swing(phase, 2)); };
    figure.add(matter::porcelain, placed(blob("52,38 | 26,52 20,80 34,114 50,128 | 100,128 | 116,114 130,80 124,52 98,38 |")),
               along({20, 0}, {130, 0}, {0x8c3c14, 0xe08038, 0xb85420, 0x5c2008}),
               drawn(placed(together({curve("27,56 75,64 123,56"), curve("28,106 75,114 122,106")})), 0x481c08, 3));
    figure.add(matter::silk, placed(blob("44,44 | 42,26 58,10 75,6 92,10 108,26 106,44 | 98,50 88,44 75,51 62,44 52,50")),
               around({64, 18}, 60, {0xff7080, 0xe81c38, 0x900818}),
               drawn(placed(together({curve("62,12 56,42"), curve("75,8 75,46"), curve("88,12 94,42")})), {0x780414, .6}, 2));
    figure.add(matter::cast(metal::gold), placed(wire("45,37 75,43 105,37", 5)));
    figure.add(matter::paper, placed(turned(plate(52, 62, 46, 46, 2), {75, 85}, pi / 4)), 0xff3040,
               drawn(placed(turned(plate(55, 65, 40, 40, 1), {75, 85}, pi / 4)), 0xffd050, 1.8));
    const Font brush{"Noto Serif CJK SC Bold", 34};
    figure.mark(placed(lettering("酒", brush, centred("酒", brush, {75, 84}))), 0x280808);
    figure.outline({0x280c04, .95});
}

void shoes(Figure& figure, double phase) {
    for (const int which : {0, 1}) {
        // The far shoe, drawn first, lies 16 units to the left of the near one and 44 above it.
        // Each is lifted at its own time in the phase, so that they seem to step in turn.
        const Point at = which == 0 ? Point{-12, -24 - 9 * moment(phase, .3, .4)} : Point{4, 20 - 9 * moment(phase, .7, .4)};
        const auto placed = [&](const Shape& shape) { return moved(shape, at); };
        figure.add(matter::cloth, placed(blob("16,78 | 18,92 40,97 90,96 118,92 124,80 |")), 0xfff8e8);
        figure.add(matter::silk, placed(blob("14,50 | 12,78 40,88 90,88 124,82 | 138,62 134,50 | 122,58 104,60 | 84,56 70,46 | 50,64 30,64 22,52 |")), down(44, 90, {0xff88c8, 0xe81880, 0x980c54}), all({drawn(placed(curve("14,52 30,66 50,66 70,48 84,58 104,62 122,60")), 0xffe070, 4), drawn(placed(curve("38,80 52,72 60,82 74,74 82,82")), 0x50f0b8, 3)}));
        figure.add(matter::silk, placed(oval({37, 57}, 17, 5)), 0x5c0c38);
        // blossom and leaf take points, not a shape for placed, so the offset is added by hand;
        // without it they would stay behind when the shoe lifts.
        blossom(figure, at + Point{102, 74}, 11, 0xffe060);
        for (int i = 0; i < 3; i++)
            figure.add(matter::silk, leaf(at + Point{132, 54}, at + Point{134. + (i - 1) * 8, 38. - (i == 1) * 4}, 5), i == 1 ? 0x58f8d8 : 0x18b8a0);
    }
    figure.outline({0x300420, .95});
}

void foldingFan(Figure& figure, double phase) {
    const Point pivot{75, 116};
    const double half = .88 - .24 * pulse(phase, 2);
    // Turns a share of the opening, -1 to 1 from one guard to the other, and a distance from the
    // pivot into a point. Sticks, paper, bough and flowers all go through it, so they close
    // together when half shrinks from .88 towards .64.
    const auto at = [&](double share, double far) { return pivot + dial(share * half, far); };
    std::vector<LinePoint> edge;
    // Seventeen points run along the outer edge and seventeen come back along the inner one, so
    // that the outline doesn't cross itself. Odd points lie 4 units nearer the pivot, which gives
    // both edges their zigzag of pleats.
    for (int i = 0; i <= 16; i++) edge.push_back({at(i / 8. - 1, i % 2 ? 86. : 90.), corner});
    for (int i = 16; i >= 0; i--) edge.push_back({at(i / 8. - 1, i % 2 ? 36. : 40.), corner});
    // Nine sticks, one under each even point of the edge. They come before the paper and end at
    // 84, short of its rim, so they show between the pivot and the paper.
    for (int i = 0; i <= 8; i++) figure.add(matter::wood, wire({pivot, at(i / 4. - 1, 84)}, 4), 0x7c3414);
    Line rim;
    for (const LinePoint& node : edge) rim.push_back(node);
    figure.add(matter::paper, facet(rim), around(pivot, 90, {{.4, 0xffffff}, {.75, 0xfff0c8}, {1, 0xf8c050}}), [&](cairo_t* c) {
        for (int i = 0; i <= 16; i++) drawn(curve({at(i / 8. - 1, 35), at(i / 8. - 1, 92)}), {0xa86828, i % 2 ? .5 : .2}, 1.6)(c);
    });
    // A plum bough is painted across the fan.
    figure.mark(drawn(curve({at(-.8, 50), at(-.3, 64), at(.2, 56), at(.75, 74)}), 0x502418, 3.6));
    for (const auto& [share, far, size] : {std::tuple{-.66, 66., 9.}, {-.24, 74., 11.}, {.14, 66., 8.}, {.48, 58., 9.}, {.74, 78., 8.}})
        blossom(figure, at(share, far), size, 0xf83060, 5, share);
    for (const double end : {-1., 1.}) figure.add(matter::lacquered, wire({pivot, at(end, 92)}, 7), 0xc02818);
    figure.add(matter::cast(metal::gold), disc(pivot, 6));
    silkTassel(figure, pivot + Point{0, 5}, 13, 0x28c0a0);
    figure.outline({0x301008, .95});
}

void hairpin(Figure& figure, double phase) {
    const double tremble = 2 * swing(phase, 3);
    figure.add(matter::gem, strand("128,126 96,92 58,50", 4, 12), along({128, 126}, {58, 50}, {0x88ffc0, 0x18a868, 0xb0ffd0}));
    for (const double x : {40., 62., 84.}) beadString(figure, {{x, 60 + x * .3}, {x + tremble, 88 + x * .32}}, 3.6, {0xfff4f0, 0x68e8b0, 0xfff4f0, 0xff5878});
    // A phoenix of jade.
    for (int i = 0; i < 5; i++) {
        // Five feathers, .36 apart. The middle one is longest with 60, then come 56 and 52 towards
        // the sides.
        const Point tip = polar({62, 52}, -.35 - i * .36, 60 - std::abs(i - 2) * 4.);
        figure.add(matter::gem, leaf({60, 54}, tip, 9, 6), along({60, 54}, tip, {0x0c8858, 0x58f0a8, 0xd8ffe0}));
        figure.add(matter::cast(metal::gold), disc(between({60, 54}, tip, .86), 3.4));
    }
    // The body comes after the feathers and covers their roots; the red stone is then set on top
    // at the joint.
    figure.add(matter::gem, blob("66,62 52,68 36,58 30,40 | 22,34 | 34,26 46,32 52,46 66,48"), down(26, 68, {0xc0ffd8, 0x20b070}));
    figure.add(matter::cast(metal::gold), together({leaf({23, 34}, {9, 40}, 4), leaf({38, 28}, {34, 10}, 3.4), leaf({42, 28}, {46, 11}, 3.4)}));
    figure.mark(disc({34, 34}, 2.6), 0x082818);
    cabochon(figure, {60, 56}, 9, 9, 0xff3060, metal::gold);
    figure.shine({60, 50}, 50, {0xe0fff0, .5 * pulse(phase)});
    figure.outline({0x04281c, .95});
}

}  // namespace art::slot_undravelplus
