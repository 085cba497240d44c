/*
 * Draws a scooter from back to front, so the order of the calls decides what hides what. `phase`
 * drives the motion: the wheels turn on fixed hubs, while body, crate and lemons bounce above them
 * by one shared offset, `bump`. The helper `part` moves a shape by it; lemons, blue stripes and
 * headlight glow bypass the helper and have to add it themselves.
 */
#include "media/parts/Motion.h"
#include "media/slots/games/slot_solvetta/Lemons.h"
#include "media/slots/games/slot_solvetta/Symbols.h"

namespace art::slot_solvetta {

static void scooterWheel(Figure& figure, Point hub, double turn) {
    figure.add(matter::hide, disc(hub, 19), 0x30303c);
    figure.add(matter::porcelain, disc(hub, 13), glaze);
    figure.add(matter::cast(metal::silver), disc(hub, 9), white, [&](cairo_t* c) {
        for (int i = 0; i < 5; i++) painted(disc(hub + dial(turn + i * 2 * pi / 5, 5.6), 1.3), 0x30384c)(c);
    });
}

void scooter(Figure& figure, double phase) {
    const Point bump{0, -3 * pulse(phase, 3)};
    const Matter steel = matter::cast(metal::silver);
    const Paint paint = down(30, 112, {0xc0f0ff, 0x58c4f8, 0x1c7cd0});
    const auto part = [&](const Matter& of, const Shape& shape, const Paint& tone = white) { figure.add(of, moved(shape, bump), tone); };
    // Two full turns while phase runs from 0 to 1, so the wheels match up when it starts again.
    for (double x : {36., 123.}) scooterWheel(figure, {x, 109}, phase * 4 * pi);
    part(steel, wire("123,108 116,84", 5));
    // The lemons jump 1.8 times as far as the crate, 5.4 against 3 at a full pulse. They come
    // before it so that it hides their lower ends.
    for (Point at : {Point{13, 44}, {27, 44}, {20, 35}}) lemon(figure, at + bump * 1.8, 9, at.x);
    part(matter::wood, facet("4,46 36,46 33,64 8,64"), down(46, 64, {0xe8b060, 0xa8642c}));
    part(matter::lacquered, blob("52,64 | 72,66 | 68,82 74,96 92,96 99,76 98,46 100,30 | 110,30 | 114,56 114,82 104,104 90,110 | 50,110 |"), paint);
    part(matter::lacquered, blob("6,104 | 10,82 28,66 52,65 66,80 68,104 | 38,106"), paint);
    part(steel, wire("14,93 36,91 58,93", 2.6));
    for (double y : {78., 83.}) figure.mark(drawn(moved(curve({{28, y}, {46, y}}), bump), 0x145a9c, 1.8));
    part(matter::lacquered, blob("101,100 | 106,84 122,79 139,86 146,101 | 124,96"), paint);
    part(matter::wax, blob("33,60 38,52 56,55 76,54 80,62 72,67 38,67"), down(52, 68, {0xe8743c, 0x8a2c14}));
    part(steel, wire("102,24 96,12 92,9", 2.2));
    part(steel, oval({90, 8}, 4, 5.4));
    part(matter::hide, wire("104,26 84,29", 6), 0xf4e0c0);
    part(matter::lacquered, blob("96,26 102,18 118,16 | 118,36 | 102,34"), paint);
    part(steel, oval({118, 26}, 5, 11.5));
    part(matter::glass, oval({120, 26}, 4.4, 8.6), 0xfff8b0);
    figure.lamp(Point{126, 26} + bump, 20, {0xfff0a0, .25 + .5 * pulse(phase, 2)});
    figure.outline({0x0a2040, .95});
}

}  // namespace art::slot_solvetta
