/*
 * Draws the places and prizes of the realm: a tower, a castle keep made from three such towers, a
 * crown on a heap of coins, and a treasure map. The tower is measured from the middle of its foot
 * and takes its size and colours from the caller, so it also serves for castles outside the
 * symbols. The other three take a phase, which drives the gate, the crown or the width of the map,
 * and finish with an outline.
 */
#include "media/paint/Noise.h"
#include "media/parts/Coins.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_sarvenith/Symbols.h"

namespace art::slot_sarvenith {

void tower(Figure& figure, Point foot, double width, double height, Colour stone, Colour window) {
    // Bricks, battlements and window are measured in courses, a fifth of the width, so they grow
    // with the tower's width. A greater height alone gives more rows of bricks.
    const double left = foot.x - width / 2, top = foot.y - height, course = width / 5;
    const Paint wall = along({left, 0}, {left + width, 0}, {{0, stone * 1.35}, {.4, stone}, {1, stone * .55}});
    figure.add(matter::stone, plate(left, top, width, height), wall, [&](cairo_t* c) {
        int row = 0;
        // A brick is two courses long and one high. Odd rows start one course further left, which
        // shifts the joints by half a brick; row goes up once for each row, where x is set.
        for (double y = top; y < foot.y; y += course)
            for (double x = left - (row++ % 2) * course; x < left + width; x += 2 * course) drawn(plate(x, y, 2 * course, course), {0x080410, .4}, .9)(c);
    });
    std::vector<Shape> crown{plate(left - width * .12, top - course * .4, width * 1.24, course * 1.4)};
    // The three merlons start at -.12, .35 and .82 of the width and are .3 wide. The last one ends
    // at 1.12, flush with the ledge, which juts out by .12 on both sides.
    for (int i = 0; i < 3; i++) crown.push_back(plate(left + width * (i * .47 - .12), top - course * 1.6, width * .3, course * 1.4));
    figure.add(matter::stone, together(crown), wall);
    const Point pane{foot.x, top + course * 3.2};
    // The corner radius is half the pane's width, so its ends are round.
    figure.mark(plate(pane.x - width * .11, pane.y - course, width * .22, course * 2.2, width * .11), window);
    figure.shine(pane, width * .5, alpha(window, .4));
}

void keep(Figure& figure, double phase) {
    // This one colour lights the windows of the three towers and the top of the glow in the gate,
    // so they flicker together.
    const Colour window = mix(0xffb428, 0xfff8c0, pulse(phase, 3)), stone = 0x585478;
    figure.add(matter::enamel, disc({75, 62}, 54), down(8, 116, {0x283cb0, 0x58a0f0, 0xffd8a0}));
    figure.add(matter::cloth, together({wire("75,34 75,5", 2),
        blob({{75, 5, corner}, {88, 5 + 2 * swing(phase, 3)}, {104, 10, corner}, {88, 15 + 2 * swing(phase, 3)}, {75, 17, corner}})}), 0xffc020);
    tower(figure, {75, 112}, 38, 76, stone, window);
    figure.add(matter::stone, together({plate(34, 82, 82, 36), plate(50, 76, 9, 8), plate(64, 76, 9, 8), plate(78, 76, 9, 8),
                                        plate(92, 76, 9, 8)}), stone * .8);
    for (const double x : {32., 118.}) tower(figure, {x, 118}, 26, 56, stone, window);
    const Shape gate = blob("62,118 | 62,100 75,88 | 88,100 88,118 |");
    figure.mark(painted(gate, down(88, 118, {{0, 0xff7018}, {1, window}}), [&](cairo_t* c) {
        // The bars keep their upper ends at 86 while the lower ends rise from 114 to 100 as pulse
        // goes from 0 to 1. The crossbars below must rise by the same 14, or the grating would
        // come apart.
        for (double x = 65; x < 88; x += 6.6) drawn(curve({{x, 86}, {x, 114 - 14 * pulse(phase)}}), 0x181020, 1.8)(c);
        for (const double y : {100., 108.}) drawn(curve({{60, y - 14 * pulse(phase)}, {90, y - 14 * pulse(phase)}}), 0x181020, 1.8)(c);
    }));
    figure.add(matter::stone, facet("6,129 14,116 44,118 60,116 90,116 108,118 136,116 144,129"), 0x48784c);
    figure.outline({0x0c0818, .95});
}

void treasure(Figure& figure, double phase) {
    figure.add(matter::cast(metal::gold), blob("8,124 | 30,98 75,76 120,98 142,124 |"), 0xc89040);
    // The seed is fixed and the generator is made anew in each call, so the coins do not jump from
    // frame to frame. One more draw from it before or among the coins would shift those that
    // follow.
    SeededRandom random(4);
    // Rows widen downwards: at y = 88 x runs from 53 to 95 and gives four coins, at y = 120 it
    // starts at 17.8 and gives nine.
    for (double y = 88; y < 124; y += 8)
        for (double x = 75 - (y - 68) * 1.1; x <= 75 + (y - 66) * 1.1; x += 14)
            figure.stamp([&](cairo_t* c) { starCoin(c, {x, y + random.between(-2, 2)}, 9, {random.between(.6, 1.1), pi / 2 + random.between(-.6, .6)}); });
    // The crown's parts share this turn and lift and so move as one. The two cut gems further down
    // do not use it and lie still on the heap.
    const auto worn = [&](const Shape& shape) { return moved(turned(shape, {75, 80}, -.1 + .12 * swing(phase, 2)), {0, -5 * pulse(phase, 2)}); };
    figure.add(matter::silk, worn(blob("44,70 42,42 75,28 108,42 106,70")), down(28, 70, {0xb060ff, 0x4818a0}));
    figure.add(matter::forged(metal::gold, 4), worn(blob("42,80 | 30,34 | 46,54 56,26 | 66,50 75,18 | 84,50 94,26 | 104,54 120,34 | 108,80 | 75,86")));
    figure.add(matter::fur, worn(wire("42,82 75,88 108,82", 12)), white,
               painted(worn(together({oval({52, 85}, 1.6, 3), oval({67, 88}, 1.6, 3), oval({83, 88}, 1.6, 3), oval({98, 85}, 1.6, 3)})), 0x181020));
    for (const Point at : Line("30,32 56,24 75,16 94,24 120,32")) figure.add(matter::pearl, worn(disc(at, 4.6)), 0xfff2ea);
    figure.add(matter::gem, worn(facet("75,52 84,65 75,77 66,65")), 0xf01848);
    for (const double x : {53., 97.}) figure.add(matter::gem, worn(oval({x, 67}, 5, 6)), 0x20b0f8);
    cutGem(figure, "22,108 32,104 38,114 30,124 20,119", 0x20d880);
    cutGem(figure, "112,110 122,103 131,112 126,124 114,122", 0x38a0ff);
    figure.outline({0x2c1404, .95});
}

void map(Figure& figure, double phase) {
    // The sheet's ends and the rollers use the same open, so the rollers stay 2 outside the paper:
    // at a pulse of 1 the ends are at 20 and 130, the rollers at 18 and 132. What is drawn on the
    // map keeps its place.
    const double open = 4 * pulse(phase, 2);
    figure.add(matter::paper, blob({{24 - open, 24, corner}, {56, 28}, {92, 22}, {126 + open, 26, corner}, {126 + open, 104, corner},
                                    {92, 102}, {56, 108}, {24 - open, 104, corner}}),
               around({75, 64}, 66, {0xfff4d0, 0xf0d498, 0xc08c48}), [&](cairo_t* c) {
        painted(blob("20,70 40,72 48,86 66,94 70,112 20,112"), 0x68b8d0)(c);
        for (const Point at : Line("46,52 58,48 104,78")) painted(facet({at + Point{-9, 6}, at + Point{0, -10}, at + Point{9, 6}}), 0x8c6840)(c);
        for (const Point at : Line("76,42 84,46 108,92 100,94")) painted(together({disc(at, 4), plate(at.x - 1, at.y, 2, 7)}), 0x489048)(c);
        for (const Point at : placesAlong("44,68 62,72 78,62 92,60 100,50", 7)) painted(disc(at, 1.7), 0xa01818)(c);
        drawn(together({curve("99,35 113,49"), curve("113,35 99,49")}), 0xe01828, 4.4 + open / 3)(c);
    });
    for (const double x : {22 - open, 128 + open}) {
        figure.add(matter::cast(metal::gold), together({wire({{x, 12}, {x, 118}}, 5), disc({x, 11}, 5.4), disc({x, 119}, 5.4)}));
        figure.add(matter::cloth, plate(x - 9, 19, 18, 92, 5), 0xf4dca4);
    }
    // The ribbon is mirrored about x = 78, the middle of the seal, and goes in first so that the
    // wax covers its upper ends.
    for (const double side : {-1., 1.}) figure.add(matter::silk, scaled(facet("70,104 78,108 66,131 62,123 54,124"), {78, 0}, side, 1), 0x2878e8);
    figure.add(matter::wax, together({disc({78, 102}, 15), star({78, 102}, 9, 18, 14)}), 0xe82038,
               drawn(together({disc({78, 102}, 10), facet("73,107 73,98 76,101 78,96 80,101 83,98 83,107")}), 0x800818, 1.6));
    figure.outline({0x2c1408, .95});
}

}  // namespace art::slot_sarvenith
