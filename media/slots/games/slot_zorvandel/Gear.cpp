/*
 * Draws five symbols that move with phase (a flag, a cup, a helmet, a wheel and a spanner), a tool
 * box in two states, and a chequered pattern that other drawings reuse. A symbol is built up from
 * back to front and outlined last, so that the outline takes in all its parts. toolBox makes its
 * own figure instead: openBox or boxLeftAjar paints the lid and the contents, then the front goes
 * over their lower part and the result is placed on the given canvas.
 */
#include "media/parts/Coins.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_zorvandel/Symbols.h"

namespace art::slot_zorvandel {

Drawing chequers(Area over, double size) {
    return [=](cairo_t* c) {
        // Squares aren't cut at the edge of the area: 28 by 21 with a size of 6 is painted across
        // to 30 and down to 24, so the shape that is decorated has to bound them. The size must be
        // above 0, or the loops don't end.
        for (int row = 0; row * size < over.h; row++)
            for (int column = row % 2; column * size < over.w; column += 2)
                painted(plate(over.x + column * size, over.y + row * size, size, size), 0x1c1c2c)(c);
    };
}

void greenFlag(Figure& figure, double phase) {
    // The sway grows from 0 at the pole, x = 26, to at most 7.7 at x = 134, so the cloth stays
    // fixed there. Phase shifts the sine by two full turns, so phase 1 looks like phase 0.
    const auto wave = [&](double x, double y) { return Point{x + (90 - y) * .08, y + (x - 26) / 14 * std::sin(x / 17 - fullTurn * 2 * phase)}; };
    Line top, foot;
    // The lower edge is filled from the front and so runs from right to left; appended to the
    // upper edge, it closes the outline without crossing it.
    for (double x = 26; x < 136; x += 12) top.push_back(wave(x, 14)), foot.insert(foot.begin(), wave(x, 84));
    Line cloth = top;
    // This has to happen before the foot is appended, while cloth.back() is still the upper right
    // corner. The flags keep the four ends sharp in an otherwise smooth outline.
    cloth.front().corner = cloth.back().corner = foot.front().corner = foot.back().corner = true;
    cloth.insert(cloth.end(), foot.begin(), foot.end());
    figure.add(matter::silk, blob(cloth), down(10, 92, {0x78f868, 0x14a838}), [&](cairo_t* c) {
        // The angle is the same as in wave, so the dark bands travel with the folds. Their opacity
        // stays between 0 and .4.
        for (double x = 26; x < 146; x += 2) painted(plate(x, 0, 2, 100), {0x044820, .2 + .2 * std::cos(x / 17 - fullTurn * 2 * phase)})(c);
        painted(star(wave(80, 50), 5, 22, 9), white)(c);
    });
    figure.add(matter::cast(metal::chrome), wire("32,10 22,112", 6));
    figure.add(matter::cast(metal::gold), disc({32, 8}, 6));
    nameplate(figure, "SCATTER", scatterViolet, metal::chrome, {75, 118});
    figure.outline({0x04240c, .95});
}

void goldenCupAlone(Figure& figure, double phase) {
    const auto held = [&](const Shape& shape) { return turned(shape, {75, 100}, .1 * swing(phase, 2)); };
    for (const Shape& handle : {wire("44,22 22,18 20,40 52,60", 6.4), mirrored(wire("44,22 22,18 20,40 52,60", 6.4))})
        figure.add(matter::cast(metal::gold), held(handle));
    figure.add(matter::cast(metal::gold), held(blob("68,66 | 82,66 | 81,82 94,92 | 56,92 | 69,82")));
    figure.add(matter::cast(metal::gold), held(blob("39,12 | 111,12 | 107,44 92,66 75,72 58,66 43,44")));
    figure.add(matter::forged(metal::gold, 2.4), held(plate(35, 7, 80, 8, 4)));
    figure.add(matter::enamel, held(star({75, 39}, 5, 17, 7.4)), 0xe82418);
    figure.add(matter::lacquer(2), held(plate(46, 91, 58, 16, 2)), white, chequers({40, 89, 72, 21}, 7));
    figure.shine({30 + 90 * phase, 36}, 34, {0xffffff, .7 * pulse(phase)});
    figure.outline({0x3c1c04, .95});
}

void goldenCup(Figure& figure, double phase) {
    goldenCupAlone(figure, phase);
    // goldenCupAlone has outlined the cup already; the second outline below takes in the nameplate
    // too.
    nameplate(figure, "WILD", wildGreen, metal::chrome, {75, 118});
    figure.outline({0x3c1c04, .95});
}

void helmet(Figure& figure, double phase) {
    const Paint leather = down(6, 126, {0xe09850, 0xa85824, 0x6c3010});
    figure.mark(oval({75, 74}, 38, 26), 0x30140c);
    for (const double side : {-1., 1.}) {
        // For side -1 the shape is first mirrored at x = 75, so the stud at 115 lands at 35, and
        // then turned about that side's own hinge, (35, 60). The sign of the angle makes the flaps
        // swing as mirror images. The cap is drawn later and covers their upper ends.
        const auto flap = [&](const Shape& shape) { return turned(scaled(shape, {75, 0}, side, 1), {75 + side * 40, 60}, -side * .2 * pulse(phase, 2)); };
        figure.add(matter::hide, flap(wire("108,104 102,126", 8)), 0x7c3c18);
        figure.add(matter::fur, flap(blob("98,58 124,56 124,94 108,114 94,98")), 0xfff0d0);
        figure.add(matter::hide, flap(blob("103,54 128,54 128,92 112,112 101,94")), leather);
        figure.add(matter::cast(metal::brass), flap(disc({115, 86}, 5)));
    }
    figure.add(matter::hide, blob("22,70 | 26,34 48,11 75,5 102,11 124,34 128,70 | 75,66"), leather, [](cairo_t* c) {
        for (const Line& seam : {Line("75,5 75,66"), Line("62,7 46,30 42,68"), Line("88,7 104,30 108,68")}) drawn(curve(seam), {0x40180c, .7}, 1.5)(c);
    });
    figure.add(matter::cloth, wire("23,54 75,48 127,54", 12), 0x28283c);
    for (const double x : {53., 97.}) {
        figure.add(matter::cast(metal::chrome), oval({x, 48}, 22, 18));
        figure.add(matter::glass, oval({x, 48}, 16.5, 12.5), down(35, 61, {0xd0faff, 0x2098e8}),
                   drawn(curve({{x - 10, 54}, {x + 2, 38}}), {0xffffff, .7}, 4));
    }
    figure.outline({0x241008, .95});
}

void pramWheel(Figure& figure, double phase) {
    figure.add(matter::lacquered, strand("10,78 22,30 75,7 128,30 140,78", 11, 11), 0x2080f0);
    // A radius of 55 gives 16 spokes, so this quarter turn also covers four gaps and the movement
    // closes.
    spokedWheel(figure, {75, 75}, 55, phase * pi / 2);
    figure.add(matter::cast(metal::chrome), disc({75, 75}, 5));
    figure.outline({0x10142c, .95});
}

void spanner(Figure& figure, double phase) {
    const Point nut{110, 34};
    // The jaw and the nut are both drawn around the origin, so turning before moving makes the
    // spanner pivot on the nut.
    const auto turn = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, .78 + .14 * swing(phase, 2)), nut); };
    figure.add(matter::forged(metal::chrome, 3),
               turn(together({blob("-12,-24 | -12,6 | 0,13 | 12,6 | 12,-24 | 25,-10 24,12 10,28 | 8,96 | -8,96 | -10,28 | -24,12 -25,-10"),
                              ring({0, 106}, 17, 8)})));
    figure.add(matter::lacquered, turn(plate(-11, 38, 22, 48, 7)), 0xffc818, drawn(turn(rungs("0,42 0,82", 22, 22, 5)), 0xa85808, 1.6));
    figure.add(matter::chased(metal::brass, 3), turn(facet("0,-16 11,-9 11,4 0,11 -11,4 -11,-9")));
    figure.mark(turn(disc({0, -2.5}, 5)), 0x3c2408);
    figure.outline({0x10142c, .95});
}

static void coinRow(Figure& figure, Point first, int count) {
    for (int i = 0; i < count; i++)
        figure.stamp([=](cairo_t* c) { starCoin(c, first + Point{i * 16., i % 2 * 3.}, 10, {.12 * (i % 3), .3 * i, 0}); });
}

static void openBox(Figure& figure) {
    figure.add(matter::lacquer(4), plate(18, 42, 164, 78, 10), 0xc01c14);
    figure.add(matter::forged(metal::gold, 2), drawn(plate(21, 45, 158, 76, 8), white, 5));
    figure.mark(painted(plate(27, 51, 146, 72, 6), around({100, 118}, 96, {0xfffce0, 0xffc038, 0xc04010}), [](cairo_t* c) {
        for (const double angle : {-1.1, -.6, -.1, .4, .9}) painted(leaf({100, 120}, Point{100, 120} + dial(angle, 112), 11), {0xfffff0, .6})(c);
    }));
    figure.add(matter::cast(metal::chrome), together({wire("40,124 26,66", 8), ring({24, 58}, 12, 5), wire("160,124 176,64", 6), ring({178, 56}, 9, 4)}));
    figure.add(matter::lacquered, wire("168,98 174,76", 11), 0xffc818);
    coinRow(figure, {52, 104}, 7);
    for (const Point at : Line("58,26 98,14 138,28 78,56 122,60")) figure.stamp([at](cairo_t* c) { starCoin(c, at, 12, {.5, at.x, at.y}); });
    coinRow(figure, {36, 119}, 9);
}

// The upper part of a tool box that doesn't shut, since it is too full.
static void boxLeftAjar(Figure& figure) {
    figure.add(matter::cast(metal::gold), wire("66,26 68,9 | 122,9 | 124,26", 6));
    figure.add(matter::wax, wire("80,9 110,9", 10), 0x28283c);
    figure.mark(plate(17, 38, 156, 30), down(40, 60, {0xffb828, 0xfffce0}));
    for (const double x : {40., 95., 150.}) figure.lamp({x, 50}, 30, {0xffd060, .45});
    // The front of the box, which toolBox draws later from y 58 down, hides the lower part of
    // these coins, so they peep out of the gap.
    coinRow(figure, {31, 55}, 9);
    figure.add(matter::lacquer(6), blob("10,42 | 14,28 30,19 | 160,19 | 176,28 180,42 |"), down(19, 42, {0xffa080, 0xf03018, 0xa01410}));
    figure.add(matter::forged(metal::gold, 2), plate(8, 39, 174, 7, 3));
}

void toolBox(cairo_t* c, bool open) {
    Figure figure(c, Size{198, 180});
    if (!open) cairo_scale(figure.canvas, .88, .88);  // so that the last box doesn't reach beyond the stage's edge
    open ? openBox(figure) : boxLeftAjar(figure);
    const Point foot = open ? Point{5, 66} : Point{};
    // This is the upper edge of the front. The lower edge stays at 108 in both states, since the
    // height is 108 - lip; an open box is then moved down by 66 to make room for the lid.
    const double lip = open ? 52 : 58;
    const auto low = [&](const Shape& shape) { return moved(shape, foot); };
    figure.add(matter::lacquer(5), low(plate(12, lip, 166, 108 - lip, 7)), down(foot.y + 30, foot.y + 110, {0xff6848, 0xd82014, 0x8c0c0c}), [&](cairo_t* c) {
        // The band doesn't go through low, so it adds foot itself. Its 168 by 14 hold 24 by 2
        // squares of 7.
        const Area band{foot.x + 12, foot.y + 86, 168, 14};
        painted(plate(band), white, chequers(band, 7))(c);
    });
    for (const double x : {10., 162.}) figure.add(matter::forged(metal::gold, 3), low(plate(x, 92, 18, 18, 4)));
    for (const double x : {40., 134.}) figure.add(matter::forged(metal::gold, 2), low(plate(x, lip + 3, 16, 16, 3)));
    figure.add(matter::forged(metal::gold, 3), low(disc({95, 77}, 19)));
    figure.add(matter::gem, low(star({95, 77}, 5, 15, 7)), 0xf01838);
    figure.outline({0x2c0408, .95});
    place(c, figure.canvas, 2);
}

}  // namespace art::slot_zorvandel
