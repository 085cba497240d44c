/*
 * Draws the two river symbols, a golden hall and a boat full of fruit, over shared moving ripples.
 * The hall is a separate function without an outline, because the background also uses it in other
 * sizes and tints. Each symbol draws its object first, then the water that hides its foot, and the
 * outline last.
 */
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_korvellon/Symbols.h"

namespace art::slot_korvellon {

static void ripples(Figure& figure, double y, double phase) {
    for (int row = 0; row < 2; row++) {
        Line wave;
        // Points alternate 2 above and 2 below the line and swap twice in each phase, so the wave
        // at phase 1 joins the one at 0. The second row lies 7 lower, is narrower (27 to 123
        // instead of 11 to 139) and moves the opposite way.
        for (int i = 0; i <= 8; i++) wave.push_back({75 + (i - 4) * (16 - row * 4.), y + row * 7 + (i % 2 ? 2 : -2) * std::cos(4 * pi * phase + row * pi)});
        figure.add(matter::glass, wire(wave, 8), row ? 0x1888c8 : 0x48d8e8);
    }
}

// A steep gable whose edges end in flames.
static void gable(Figure& figure, double top, double foot, double halfWidth) {
    // The middle point lies .62 of the way down but only .4 of the way out, which bends the roof
    // inwards. For the upper gable that is {64.6, 54.8}.
    const Line edge{{75, top}, {75 - halfWidth * .4, lerp(top, foot, .62)}, {75 - halfWidth, foot}};
    figure.add(matter::enamel, blob(joined({edge, {edge.back(), {75 + halfWidth, foot}},
                                            {{75 + halfWidth, foot}, {75 + halfWidth * .4, lerp(top, foot, .62)}, {75, top}}})),
               down(top, foot, {0xff5838, 0xa80c28}));
    figure.addPair(matter::cast(metal::gold),
                   together({strand(edge, 5, 6), strand({edge.back(), {67 - halfWidth, foot - 4}, {67 - halfWidth, foot - 16}}, 6, 1)}));
}

void goldenHall(Figure& figure) {
    figure.add(matter::lacquer(2), plate(14, 106, 122, 9, 2), 0xfff4e8);
    figure.mark(plate(26, 76, 98, 30), around({75, 96}, 54, {0xffe890, 0xe87828, 0x5a1420}));
    for (double x : {26., 42., 60., 90., 108., 124.}) figure.add(matter::porcelain, plate(x - 3, 76, 6, 31), white);
    figure.add(matter::cast(metal::gold), together({strand("75,44 75,22 75,2", 20, .5), oval({75, 26}, 8, 2.6), oval({75, 19}, 5.6, 2)}));
    for (int tier = 0; tier < 2; tier++) {
        // The upper tier is 18 narrower on each side and stands 18 higher, exactly on the top edge
        // of the lower roof. The shading of the scales repeats every 18 as well, so both tiers get
        // the same run of colours. A new roof height must be changed in all these places.
        const double out = 65 - tier * 18, y = 80 - tier * 18;
        figure.add(matter::lacquer(2), facet({{75 - out, y}, {89 - out, y - 18}, {61 + out, y - 18}, {75 + out, y}}), 0xffb828,
                   scales({5, 40}, {145, 82}, 4, pi / 2, [](Point at) { return mix(0xffe060, 0xf09818, std::fmod(at.y, 18) / 18); }));
        figure.addPair(matter::cast(metal::gold), strand({{79 - out, y}, {70 - out, y - 4}, {69 - out, y - 15}}, 5, 1));
        figure.add(matter::enamel, plate(75 - out, y - 3, out * 2, 4), 0x14a868);
    }
    // The upper gable goes in first, so that the lower one stands in front of it.
    gable(figure, 30, 70, 26);
    gable(figure, 48, 84, 25);
    figure.add(matter::chased(metal::gold, 2), star({75, 73}, 8, 8, 4));
}

void riverHall(Figure& figure, double phase) {
    goldenHall(figure);
    ripples(figure, 118, phase);
    // The shine crosses from x 10 to 140 in one phase, and its strength follows the pulse.
    figure.shine({10 + 130 * phase, 56}, 34, {0xfff8c0, .7 * pulse(phase)});
    figure.outline({0x301004, .95});
}

void fruitBoat(Figure& figure, double phase) {
    // Everything on board takes this same offset, so the boat rocks as one piece. The ripples
    // don't take it and stay level.
    const Point bob{0, 2.5 * swing(phase, 2)};
    const auto placed = [&](const Shape& shape) { return moved(shape, bob); };
    figure.add(matter::wood, placed(wire("70,84 62,20", 3)), 0x7a4420);
    // The strips of the sail go from the outside in, with the middle one on top. They are all
    // turned about {62, 20}, the top of the mast, so they stay hung from it.
    for (double x : {-40., 40., -21., 21., 0.})
        figure.add(matter::silk, placed(turned(blob({{62, 9, corner}, {62 + x * .7 - 9, 22}, {62 + x - 11, 38, corner}, {62 + x, 41},
                                                     {62 + x + 11, 38, corner}, {62 + x * .7 + 9, 22}}), {62, 20}, -.12)),
                   std::abs(x) == 21 ? 0xffe8b8 : 0x18b8a8);
    for (double a : {.2, .7, 1.2}) greenLeaf(figure, Point{98, 70} + bob, Point{98, 70} + bob + dial(a, 32), 6);
    const Colour fruit[] = {0xff9a14, 0xf02848, 0x98d830, 0xffd820, 0xa038d0};
    int number = 0;
    for (Point at : Line("66,60 84,60 48,71 102,71 66,75 85,75 34,82 116,82 52,86 75,88 98,86"))
        figure.add(matter::lacquered, placed(disc(at, 11)), fruit[number++ * 2 % 5]);
    // The hull follows the fruit and covers its lower part, so the fruit seems to lie inside.
    figure.add(matter::lacquer(4), placed(blob("5,58 | 20,82 48,92 102,92 130,80 144,46 | 143,84 124,110 100,118 50,118 24,108 8,84")),
               down(60, 118, {0xe89040, 0x9a4818, 0x5a200c}),
               all({drawn(placed(curve("4,66 20,89 48,99 102,99 131,87 146,56")), 0xd81c38, 7),
                    drawn(placed(curve("4,73 20,95 48,104 102,104 133,92 147,66")), 0xffc850, 2)}));
    orchid(figure, Point{135, 70} + bob, 11);
    ripples(figure, 117, phase);
    figure.outline({0x280c08, .95});
}

}  // namespace art::slot_korvellon
