/*
 * Draws a bouquet as leaves, wrapping paper, nine roses and a bow with a heart, painted in that
 * order so that later parts cover the stems and edges of earlier ones. The phase is turned into
 * one swing value, which moves the leaf tips, the roses and the bow together, while the paper and
 * the heart stay still.
 */
#include "media/parts/Cloth.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_lissoma/Palette.h"
#include "media/slots/games/slot_lissoma/Symbols.h"

namespace art::slot_lissoma {

static void wrapping(Figure& figure) {
    Shape cone = blob("30,66 | 75,84 120,66 | 104,94 90,112 97,131 | 75,126 53,131 | 60,112 46,94");
    figure.add(matter::cloth, cone, down(66, 132, {{0, 0xffffff}, {.6, 0xffd8ec}, {1, 0xe898c8}}),
               folds({75, 112}, 2.2, -60, 11, {0xd070a8, .4}, {0xffffff, .6}));
    figure.add(matter::cast(metal::roseGold), drawn(curve("31,67 | 75,85 119,67 |"), 0xffffff, 1.8));
}

void bouquet(Figure& figure, double phase) {
    figure.view({-2, 0}, 154);
    figure.light = candleLight();
    const double nod = swing(phase, 2);
    const Point heartOfIt{75, 70};
    for (int i = 0; i < 11; i++) {
        // The eleven leaves span half a circle plus .28 at either end. Leaf 5 points straight up
        // with length 69, so at rest its tip would be at y 1, and the limit holds it at 3.
        double angle = -pi - .28 + i * (pi + .56) / 10;
        Point tip = polar(heartOfIt, angle + .04 * nod, i & 1 ? 69 : 62);
        greenLeaf(figure, polar(heartOfIt, angle, 26), {tip.x, std::max(3., tip.y)}, 9);
    }
    wrapping(figure);
    struct Bloom {
        Point at;
        double radius;
        uint32_t colour;
    };
    const Bloom blooms[] = {{{48, 30}, 23, 0xff86b4}, {{103, 30}, 23, 0xfff0e4}, {{75, 22}, 21, 0xf0386a},
                            {{30, 60}, 21, 0xfff0e4}, {{120, 60}, 21, 0xff86b4}, {{53, 62}, 24, 0xf0386a},
                            {{98, 62}, 24, 0xff86b4}, {{75, 74}, 19, 0xffa8c8},  {{76, 48}, 25, 0xe8203c}};
    int index = 0;
    for (auto& bloom : blooms) {
        // The sine gives the roses different shares of the swing; the first has index 0 and stays
        // in place.
        double sway = 1.6 * nod * std::sin(index * 2.);
        rose(figure, {bloom.at.x + sway, bloom.at.y}, bloom.radius, bloom.colour, index * 1.1);
        index++;
    }
    bow(figure, {75, 107}, 27, 0x9a4af0, nod);
    goldHeart(figure, {75, 107}, 6.4);
    figure.outline({0x2a0620, .95}, 1.1);
}

}  // namespace art::slot_lissoma
