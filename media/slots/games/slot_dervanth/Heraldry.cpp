/*
 * Draws the heraldic pieces: a swan, a shield over crossed swords that bears this swan, and a
 * pennant in the wind. Shapes are laid out in fixed coordinates and passed through a small local
 * function that scales, turns or bends them, so the parts of one object move together. `phase`
 * drives shield and pennant, while the swan gets its place, size and wing lift from the caller.
 */
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_dervanth/Symbols.h"

namespace art::slot_dervanth {

void swan(Figure& figure, Point breast, double size, double wings) {
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), breast); };
    const Paint plumes = down(breast.y - 40 * size, breast.y + 18 * size, {0xffffff, 0xd0dcf8});
    figure.add(matter::lacquer(1), laid(facet("-19,-40 -31,-31 -18,-33")), 0xff9018);
    figure.add(matter::porcelain, laid(together({blob("-24,4 -12,-6 10,-4 31,-8 | 22,12 0,18 -18,15"),
                                                 strand("-17,6 -17,-10 -8,-24 -8,-36 -15,-39", 13, 7), oval({-15, -37}, 6.4, 5)})), plumes);
    // Lifting the wings turns the first feather most: at `wings` 1 it goes from -1.05 to -1.25,
    // the fourth only from -.27 to -.32.
    for (int i = 0; i < 4; i++)
        figure.add(matter::porcelain, laid(leaf({-5, 8}, polar({-5, 8}, -1.05 + i * .26 - wings * (4 - i) * .05, 38 - i * 1.5), 6, -2)), plumes);
    figure.mark(laid(disc({-16, -38}, 1.3)), 0x101830);
}

void shield(Figure& figure, double phase) {
    // The same upright sword is turned both ways about the middle of the shield. The pair goes
    // first because the shield must cover the crossing.
    for (const double side : {-1., 1.}) {
        const auto laid = [&](const Shape& shape) { return turned(shape, {75, 68}, side * (.78 + .08 * pulse(phase, 2))); };
        figure.add(matter::chased(metal::silver, 4), laid(facet("70,20 80,20 80,136 75,148 70,136")));
        figure.add(matter::cast(metal::gold), laid(together({wire("62,12 88,12", 5), wire("75,12 75,-4", 5.6), disc({75, -7}, 5)})));
    }
    const Shape heater = blob("75,8 | 94,15 116,15 | 116,62 102,102 75,128 | 48,102 34,62 34,15 | 56,15");
    figure.add(matter::forged(metal::gold, 4), heater);
    figure.add(matter::enamel, scaled(heater, {75, 64}, .86, .88), down(14, 124, {0x48a0ff, 0x1c58d8, 0x0c288c}), [](cairo_t* c) {
        for (const double y : {97., 106.}) drawn(curve({{40, y}, {52, y - 3}, {63, y + 1}, {75, y - 3}, {87, y + 1}, {98, y - 3}, {110, y}}), 0xc8ecff, 3)(c);
    });
    swan(figure, {75, 73}, 1.02, pulse(phase, 2));
    figure.shine({40 + 70 * phase, 50}, 30, {0xffffff, .5 * pulse(phase)});
    figure.outline({0x0c1434, .95});
}

void pennant(Figure& figure, double phase) {
    const auto blown = [&](Line line) {
        // The shift is nil at x 30, by the pole, and grows with the distance, up to 9 at x 150.
        // The wave makes two whole turns per phase, so phases 0 and 1 give the same cloth.
        for (LinePoint& at : line) at.y += (at.x - 30) * .075 * std::sin(at.x / 15 - phase * 2 * fullTurn);
        return line;
    };
    figure.add(matter::lacquered, wire("20,128 33,22", 7), white, [](cairo_t* c) {
        for (double y = 20; y < 134; y += 16) drawn(curve({{12, y + 10}, {42, y}}), 0x1c58d8, 7)(c);
    });
    figure.add(matter::chased(metal::gold, 3), leaf({33, 26}, {36, 2}, 6.4));
    const Shape cloth = blob(blown("34,24 | 54,25 76,27 98,30 120,33 144,38 | 122,48 100,61 | 120,76 140,92 | 118,92 96,92 74,92 50,92 26,92 |"));
    figure.add(matter::silk, cloth, down(24, 96, {0xff5848, 0xc80c28}), [&](cairo_t* c) {
        painted(blob(blown("20,59 | 50,59 76,60 100,61 150,62 | 150,120 | 20,120 |")), down(58, 98, {0xffe868, 0xf0a418}))(c);
        // Strips of 3.2 at steps of 3 overlap and leave no gaps. Their shade depends on the same x
        // and phase as the wave, so it travels with the folds.
        for (double x = 40; x < 150; x += 3) painted(plate(x, 10, 3.2, 100), {0x300418, .16 + .16 * std::cos(x / 15 - phase * 2 * fullTurn)})(c);
        drawn(cloth, 0xfff4d0, 4)(c);
    });
    // Bent like the cloth, so that the rose rides the same wave.
    const Point middle = blown("60,59").front();
    for (int i = 0; i < 5; i++) greenLeaf(figure, middle, middle + dial(i * fullTurn / 5, 23), 5);
    rose(figure, middle, 16, 0xfff4f4);
    figure.add(matter::silk, strand({{27, 92}, {42, 104}, {58, 104 + 3 * swing(phase, 2)}, {76, 118}}, 6, 3), 0x3888f8);
    figure.add(matter::cast(metal::gold), together({disc({25, 93}, 5.4), disc({33, 25}, 5)}));
    figure.outline({0x2c0814, .95});
}

}  // namespace art::slot_dervanth
