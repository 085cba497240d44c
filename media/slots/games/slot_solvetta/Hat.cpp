/*
 * Draws a straw hat that rocks in the breeze. Brim, dome and band, with the plaits on them, go
 * through `placed`, which turns them as one about a point in the hat. Ribbons, leaf and blossom
 * are drawn upright in the figure's own units, and only the ribbons' lower points move, so that
 * their knot stays put.
 */
#include "media/parts/Cloth.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_solvetta/Lemons.h"
#include "media/slots/games/slot_solvetta/Symbols.h"

namespace art::slot_solvetta {

void strawHat(Figure& figure, double phase) {
    const double breeze = swing(phase, 2);
    const auto placed = [&](const Shape& shape) { return turned(shape, {75, 70}, -.24 + .08 * breeze); };
    const Matter straw{.depth = .5, .ambient = .78, .diffuse = .52, .gloss = .15, .focus = 10, .rim = .5, .bump = 1.8};
    const auto plait = [&](Point middle, double rx, double ry) -> Drawing {
        // The numbers are copied because the drawing runs after `plait` has returned. The copied
        // `placed` still refers to `breeze`, so these drawings must not outlive strawHat.
        return [=](cairo_t* c) {
            drawn(placed(oval(middle, rx, ry)), {0x8a5014, .55}, 1)(c);
            // Dividing by rx keeps the stitches about 5.5 units apart at any size: rx 40 gives
            // steps of .1375 and so 46 stitches.
            for (double a = 0; a < 2 * pi; a += 5.5 / rx) {
                const Point at = middle + Point{std::cos(a) * (rx - 2.5), std::sin(a) * (ry - 1.5)};
                drawn(placed(curve({at - Point{1, 1.2}, at + Point{1, 1.2}})), {0xfff4c8, .5}, 1.1)(c);
            }
        };
    };
    std::vector<Drawing> brim, dome;
    for (double r = 36; r < 74; r += 5.4) brim.push_back(plait({75, 74}, r, r * .54));
    for (double y = 8; y < 52; y += 5.4) dome.push_back(plait({75, y}, 40, 13));
    figure.add(straw, placed(blob("5,76 16,52 46,39 80,37 118,44 144,68 136,94 106,106 76,113 42,108 16,96")),
               around({60, 60}, 90, {0xffe4a0, 0xeab458, 0xb87428}), all(brim));
    figure.add(matter::fur, placed(blob("42,72 | 44,42 56,24 75,20 94,24 106,42 108,72 | 75,84")),
               around({62, 32}, 62, {0xfff0b8, 0xf0c068, 0xc08030}), all(dome));
    // The band comes after the dome and covers the line where it meets the brim.
    figure.add(matter::silk, placed(blob("42,57 | 75,68 108,57 | 109,73 | 75,86 41,73 |")), along({40, 0}, {110, 0}, {0xc01c74, 0xff68b0, 0xa01064}));
    ribbon(figure, {{104, 72}, {112, 96}, {108 + 5 * breeze, 112}, {118 + 8 * breeze, 126}}, 9, 0xf03c98);
    ribbon(figure, {{104, 72}, {122, 86}, {128 + 4 * breeze, 104}, {139 + 3 * breeze, 112}}, 9, 0xf03c98);
    greenLeaf(figure, {102, 70}, {130, 52}, 7, lemonGreen);
    blossom(figure, {103, 69}, 14, 0xfff4f8);
    figure.outline({0x3c1c04, .95});
}

}  // namespace art::slot_solvetta
