/*
 * Builds the sword, star, coin and smoke pictures out of simple shapes, which are added from back
 * to front, so the order of the calls decides what covers what. The functions keep nothing between
 * calls: the phase, turn or t that is passed in fixes the whole picture. The crossed swords are
 * two calls of longSword, the thrown star lays its trails under spinningStar, and the ball and the
 * burst share the ring of puffs.
 */
#include "media/parts/Cloth.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_emberlund/Symbols.h"

namespace art::slot_emberlund {

void longSword(Figure& figure, Point pommel, Point tip) {
    const double unit = distance(pommel, tip) / 140;
    // The sword is laid out along the x axis, 140 units from pommel to point. It is scaled and
    // turned about the origin first and moved last; moved earlier, it would swing round the
    // origin. From (17, 108) to (133, 6) the distance is about 154.5, so one unit becomes about
    // 1.1.
    const auto placed = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, unit, unit), {0, 0}, angleOf(pommel, tip)), pommel); };
    figure.add(matter::chased(metal::silver, 4 * unit), placed(blob("38,-4.6 | 90,-3.6 140,-9 | 128,2 90,6 38,4.6 |")));
    figure.add(matter::silk, placed(plate(0, -5, 37, 10, 3)), 0xc81424, [&](cairo_t* c) {
        for (double x = 8; x < 34; x += 7.5) painted(placed(star({x, 0}, 4, 3.4, 2.4)), 0xfff0d8)(c);
    });
    figure.add(matter::cast(metal::gold), placed(together({oval({38, 0}, 3.4, 12), plate(-2, -5.6, 5, 11.2, 2)})));
}

void crossedSwords(Figure& figure, double phase) {
    figure.add(matter::forged(metal::gold, 3), star({75, 58}, 8, 52, 45));
    figure.add(matter::enamel, disc({75, 58}, 41), around({75, 50}, 46, {0x48d8e8, 0x1468c8, 0x0c2468}));
    // At 0 the pommels stand at x 17 and 133, at 9 they stand at 26 and 124; the tips move as far
    // inwards, so the cross grows narrower.
    const double open = 9 * pulse(phase, 2);
    for (double side : {-1., 1.}) longSword(figure, {75 + side * (58 - open), 108}, {75 - side * (58 - open), 6});
    nameplate(figure, "BONUS", hue::blue, metal::silver, {75, 118});
    figure.lamp({75, 56}, 10 + 26 * pulse(phase, 2), {0xfff0c0, .9});
    figure.outline({0x0c1020, .95});
}

void spinningStar(Figure& figure, double turn) {
    for (int i = 0; i < 4; i++)
        figure.add(matter::chased(metal::silver, 12), turned(blob("56,60 | 62,30 88,4 | 84,34 98,56 | 75,72 |"), {75, 67}, turn + i * pi / 2));
    figure.add(matter::forged(metal::steel, 4), disc({75, 67}, 22));
    figure.add(matter::gem, ring({75, 67}, 15, 7), 0xff4818);
    figure.mark(disc({75, 67}, 7), 0x100c14);
}

void throwingStar(Figure& figure, double phase) {
    const double turn = .35 + 2 * pi * smooth(0, 1, phase);
    for (int i = 0; i < 4; i++)
        figure.add(matter::glass, strand({Point{75, 67} + dial(turn + i * pi / 2 + .1, 52),
            Point{75, 67} + dial(turn + i * pi / 2 - .45, 53), Point{75, 67} + dial(turn + i * pi / 2 - 1, 48)}, 13, 1), 0xff7828);
    spinningStar(figure, turn);
    figure.outline({0x0c0c18, .95});
}

void squareHoledCoin(Figure& figure, double phase) {
    const auto placed = [&](const Shape& shape) { return scaled(shape, {75, 67}, 1 - .55 * pulse(phase, 2), 1); };
    figure.add(matter::forged(metal::gold, 5), placed(disc({75, 67}, 57)));
    figure.add(matter::lacquer(2), placed(disc({75, 67}, 47)), around({64, 50}, 64, {0xe8a830, 0x9a540c}));
    // Each ornament is turned before the squeeze; the other way round, the four would be squashed
    // in different directions.
    for (int i = 0; i < 4; i++)
        figure.add(matter::cast(metal::gold),
                   placed(turned(together({wire("60,36 67,29 75,36 83,29 90,36", 4), wire("63,44 69,39 75,44 81,39 87,44", 3.4)}), {75, 67}, i * pi / 2)));
    figure.add(matter::forged(metal::gold, 3), placed(plate(57, 49, 36, 36, 2)));
    figure.mark(placed(plate(63, 55, 24, 24)), 0x180c14);
    // The ribbon is not squeezed with the coin, but it still meets the hole, since the squeeze
    // leaves x 75 where it is.
    figure.add(matter::silk, wire("75,58 77,30 75,9", 7), 0xe01c2c);
    bow(figure, {75, 13}, 15, 0xe01c2c, swing(phase, 2));
    figure.outline({0x301402, .95});
}

static void puffs(Figure& figure, Point middle, double reach, double size, double turn) {
    for (int i = 0; i < 9; i++) {
        const Point at = middle + dial(turn + i * 2 * pi / 9, reach);
        figure.add(matter::petal, disc(at, size * (1 + .14 * (i % 3 - 1))), around(at - Point{4, 6}, size * 1.5, {0xffffff, 0xd0b8f0, 0x8868c0}));
    }
}

void smokeBall(Figure& figure, double phase) {
    puffs(figure, {75, 66}, 40 + 3 * pulse(phase, 2), 18, .2 * swing(phase));
    figure.add(matter::wood, wire("88,36 96,20 110,20", 4.4), 0xe0c088);
    figure.add(matter::forged(metal::gold, 2), turned(plate(78, 28, 20, 14, 2), {88, 35}, .45));
    figure.add(matter::lacquered, disc({73, 70}, 37), around({60, 54}, 56, {0x9858f8, 0x4414a0, 0x180840}),
               drawn(together({curve("36,60 70,78 110,72"), curve("80,32 62,68 66,108")}), 0xffc850, 3.4));
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 118});
    figure.outline({0x180830, .95});
    figure.mark(star({113, 19}, 8, 14 + 4 * pulse(phase, 5), 5, 2 * pi * phase), around({113, 19}, 16, {0xffffff, 0xffd030, 0xff5010}));
}

void smokeBurst(Figure& figure, double t) {
    // The square root throws the smoke out quickly: at t .25 half of the 34 units are already
    // covered. The t must not be negative, as it has no real root then.
    puffs(figure, {75, 67}, 14 + 34 * std::sqrt(t), 20 * smooth(1.5, .3, t), t);
    if (t < .7) figure.mark(star({75, 67}, 10, 60 * smooth(.8, .2, t), 22 * smooth(.8, .2, t), t), around({75, 67}, 50, {0xffffff, 0xffd030, 0xff5010}));
}

}  // namespace art::slot_emberlund
