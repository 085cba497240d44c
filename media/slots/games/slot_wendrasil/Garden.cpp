/*
 * Draws the gardener, his hat, his watering can and a flower. The hat is a building block without
 * phase or outline, so that other pictures can use it; here the gardener puts it on, together with
 * a butterfly. The three drawings that take a phase lay their parts from back to front and close
 * with a single outline.
 */
#include "media/parts/Faces.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_wendrasil/Symbols.h"

namespace art::slot_wendrasil {

void gardenHat(Figure& figure, Point brim, double size) {
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), brim); };
    // Shapes are scaled and moved by laid, but a paint is not, so the gradient has to work out its
    // own ends from brim and size.
    const Paint straw = down(brim.y - 30 * size, brim.y + 12 * size, {0xfff0b0, 0xe0a848});
    figure.add(matter::cloth, laid(blob("-64,6 -40,-9 0,-14 40,-9 64,6 38,8 0,4 -38,8")), straw,
               drawn(laid(together({oval({0, -2}, 40, 7), oval({0, -1}, 52, 10)})), {0x986020, .5}, size));
    figure.add(matter::cloth, laid(blob("-28,-6 | -23,-26 0,-32 23,-26 28,-6 | 0,-3")), straw,
               painted(laid(blob("-30,-15 | 0,-12 30,-15 | 30,0 | -30,0 |")), 0xf04898));
    blossom(figure, brim + Point{-22, -10} * size, 10 * size, 0xfff4f8);
}

void gardener(Figure& figure, double phase) {
    const Face him{.centre = {75, 58}, .size = 23, .skin = 0xf8c098, .iris = 0x58a040, .lashes = 0x786860, .eyeSize = 1.05,
                   .closed = moment(phase, .5, .25), .smile = .9, .man = true, .turn = .08};
    figure.add(matter::cloth, blob("22,116 | 32,94 75,84 118,94 128,116 |"), 0xfff4e4, [](cairo_t* c) {
        for (double offset = 2; offset < 134; offset += 12) all({painted(plate(offset, 80, 5, 40), {0xe04030, .5}), painted(plate(0, offset, 150, 5), {0xe04030, .5})})(c);
    });
    figure.addPair(matter::cloth, facet("44,89 55,86 60,116 48,116"), 0x2868c8);
    figure.addPair(matter::fur, oval({50, 54}, 8, 15), 0xf0f0f8);
    {
        // The lean lasts until the closing brace, so face, beard, hat and butterfly tip together
        // and the nameplate after it stays level. The cosine is the same at phase 0 and 1, so the
        // motion joins up.
        const Leaning head(figure, him, .08 * std::cos(fullTurn * phase));
        face(figure, him);
        figure.add(matter::fur, blob("52,64 | 60,76 75,85 90,76 98,64 | 98,86 75,104 52,86"), 0xf8f8ff);
        figure.addPair(matter::fur, leaf({76, 71}, {55, 78}, 4.6, 2), white);
        gardenHat(figure, {75, 36}, 1.02);
        butterfly(figure, {123, 68 - 5 * pulse(phase)}, .3, .4, 1 - .6 * pulse(phase, 3), 0xff6830);
    }
    nameplate(figure, "WILD", wildGreen, metal::copper, {75, 119});
    figure.outline({0x28180c, .95});
}

void wateringCan(Figure& figure, double phase) {
    const auto laid = [&](const Shape& shape) { return turned(shape, {88, 84}, -.1 - .16 * pulse(phase)); };
    const Paint enamel = down(30, 124, {0x98e8ff, 0x28a0e8, 0x1060b8});
    figure.add(matter::cast(metal::copper), laid(wire("72,46 82,18 112,16 137,48 134,84 118,102", 7)));
    figure.add(matter::lacquered, laid(strand("66,104 44,76 27,46", 17, 8)), enamel);
    figure.add(matter::cast(metal::copper), laid(facet("26,56 35,48 32,26 8,44")));
    figure.add(matter::forged(metal::copper, 2), laid(oval({20, 35}, 16, 7, -.64)), white,
               painted(laid(together({disc({12, 41}, 1.4), disc({17, 37}, 1.4), disc({23, 33}, 1.4), disc({28, 29}, 1.4)})), 0x280c08));
    figure.add(matter::lacquered, laid(blob("62,44 | 90,40 118,44 | 124,118 | 90,124 56,118 |")), enamel);
    figure.add(matter::cast(metal::copper), laid(together({wire("62,45 90,49 118,45", 5), wire("56,117 90,122 124,117", 5)})));
    // Leaves, blossom and drops do not pass through laid, so the can tips without them. The
    // blossom still seems fixed to it, because it sits less than 3 units from the pivot.
    for (const double side : {-1., 1.}) greenLeaf(figure, {90, 92}, {90 + side * 26, 102}, 6, hothouse);
    blossom(figure, {90, 82}, 19, 0xfff4f8, 6, .4 * swing(phase));
    for (const Point at : Line("10,64 20,80 9,92 24,102")) drop(figure, at + Point{0, 6 * pulse(phase, 2)}, 13, 0x88e0ff);
    figure.outline({0x0c2040, .95});
}

void passionFlower(Figure& figure, double phase) {
    const Point heart{75, 67};
    // The whole-number division i / 5 adds one step to the last five petals. Petals 0 to 4 stand
    // at 0, 72, 144, 216 and 288 degrees, and 5 to 9 at 36, 108 and so on, over the gaps of the
    // first ring.
    for (int i = 0; i < 10; i++)
        petal(figure, heart, (i * 2 + i / 5) * pi / 5, {8, 63 - 3 * pulse(phase, 2), 14, i < 5 ? Tones{0xe858b8, 0xffb0e0} : Tones{0xffb8e8, 0xffffff}});
    // In one cycle the star makes a tenth of a turn, which is four of its 40 points, so the end of
    // the cycle meets the beginning without a jump.
    figure.add(matter::silk, star(heart, 40, 47, 24, phase * fullTurn / 10),
               around(heart, 47, {{.3, 0xe8ffc0}, {.44, 0xc0e888}, {.5, 0xa030b0}, {.56, white}, {.66, white}, {.72, 0x5838f0}, {1, 0x3018c0}}));
    figure.add(matter::wax, disc(heart, 12), 0xc8f078);
    for (int i = 0; i < 5; i++)
        figure.add(matter::wax, together({wire({heart, heart + dial(i * fullTurn / 5, 17)}, 3),
                                          oval(heart + dial(i * fullTurn / 5, 18), 7, 3, i * fullTurn / 5)}), 0xf8e838);
    for (int i = 0; i < 3; i++) figure.add(matter::wax, strand({heart, heart + dial(1 + i * fullTurn / 3, 13)}, 2.4, 6.4), 0x801858);
    figure.outline({0x300c38, .95});
}

}  // namespace art::slot_wendrasil
