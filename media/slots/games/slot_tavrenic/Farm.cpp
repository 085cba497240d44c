// Symbols from the farmers' valley: a kite, a straw cape under its hat, a rain jar, a rooster and a bowl of rice.
#include "media/paint/Noise.h"
#include "media/parts/Cloth.h"
#include "media/parts/Eyes.h"
#include "media/parts/Folk.h"
#include "media/parts/Fur.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_tavrenic/Symbols.h"

namespace art::slot_tavrenic {

// The sail and its face turn as one piece, because each of their shapes goes through placed. The
// tail does not: it hangs from a fixed point and only waves.
void kite(Figure& figure, double phase) {
    const double sway = .12 * swing(phase);
    const Point heart{75, 52};
    const auto placed = [&](const Shape& shape) { return turned(shape, heart, sway); };
    const double wave = 9 * swing(phase, 2);
    // Neighbouring points move in opposite directions, so the zigzag opens and closes: a wave of 9
    // gives x = 69, 69, 63, and -9 gives 51, 87, 45. The first point stays put and is covered by
    // the sail, which is added later.
    const Line tail{{75, 96}, {60 + wave, 108}, {78 - wave, 120}, {54 + wave, 132}};
    figure.add(matter::silk, strand(tail, 5, 3), 0xfff0d0);
    // Point 0 gets no bow, since it lies under the sail.
    for (const std::size_t i : {1u, 2u, 3u}) bow(figure, tail[i], 10, i % 2 ? 0x28c8f0 : 0xffd030, swing(phase, 2));
    // The whole diamond is pink; yellow is then painted over the upper left quarter and purple
    // over the lower right, which leaves the other two pink.
    figure.add(matter::silk, placed(facet("75,2 132,50 75,102 18,50")), down(2, 102, {0xff70c0, 0xe01888}), [&](cairo_t* c) {
        painted(placed(facet("75,2 75,50 18,50")), 0xffc828)(c);
        painted(placed(facet("75,102 75,50 132,50")), 0x7c28d8)(c);
        painted(placed(disc({75, 51}, 22)), white)(c);
        drawn(placed(together({curve("75,2 75,102"), curve("18,50 132,50")})), {0x702048, .7}, 2.4)(c);
    });
    figure.add(matter::silk, placed(disc({75, 51}, 20)), 0xfff8e8);
    for (const double side : {-1., 1.}) figure.mark(placed(disc({75 + side * 7.4, 47}, 3.4)), 0x501030);
    figure.mark(drawn(placed(curve("65,55 75,62 85,55")), 0xe01868, 3.4));
    figure.outline({0x340824, .95});
}

void strawCape(Figure& figure, double phase) {
    // From the lowest layer to the highest, so that each overlaps the one below it. Layer 2 runs
    // from y = 90 to 130 and layer 1 from 70 to 110, which makes an overlap of 20.
    for (int layer = 2; layer >= 0; layer--) {
        const double top = 50 + layer * 20, foot = top + 40, half = 34 + layer * 12;
        for (int i = 0; i <= 14; i++) {
            // x runs from -1 to 1 across the layer; the 7. keeps the division from being done in
            // whole numbers. The phase shifts a little with each straw and layer, so the bend
            // travels through the cape like a gust.
            const double x = (i - 7) / 7., bend = 3 * swing(phase + i * .07 + layer * .2);
            // Roots stand at .72 of the half width and tips 6 beyond it, so the straws fan out.
            // The square lifts the outer tips: in layer 2 the middle straw ends at y = 130, the
            // outermost at 124.
            figure.add(matter::fur, leaf({75 + x * half * .72, top}, {75 + x * (half + 6) + bend, foot - 6 * x * x}, 5.6),
                       i % 3 == 0 ? 0xffd868 : i % 3 == 1 ? 0xe8a838 : 0xc87c20);
        }
    }
    figure.add(matter::cloth, wire("46,60 75,70 104,60", 5), 0xe02828);
    bow(figure, {75, 72}, 12, 0xe02828, swing(phase, 2));
    const double nod = .04 * swing(phase);
    const auto hat = [&](const Shape& shape) { return turned(shape, {75, 40}, nod); };
    figure.add(matter::wood, hat(blob("10,50 | 44,24 75,0 | 106,24 140,50 | 75,64")),
               along({10, 0}, {140, 0}, {0xffe898, 0xf0b848, 0xa86418}), [&](cairo_t* c) {
        // Each ring is the same curve scaled by r from the hat's point at (75, 0), so the rings
        // keep the slope of the brim. They pass through hat too, or they would slide when it nods.
        for (const double r : {.35, .62, .88}) drawn(hat(curve({{75 - 66 * r, 50 * r}, {75, 62 * r}, {75 + 66 * r, 50 * r}})), {0x8c4c10, .6}, 2)(c);
        for (double x = 20; x < 140; x += 13) drawn(hat(curve({{75, 0}, {x, 60}})), {0x8c4c10, .35}, 1.4)(c);
    });
    figure.outline({0x381c04, .95});
}

void rainJar(Figure& figure, double phase) {
    const double ripple = 2 * swing(phase, 2);
    figure.add(matter::porcelain, blob("36,34 | 14,60 16,98 44,128 | 106,128 | 134,98 136,60 114,34 |"),
               along({14, 0}, {136, 0}, {0x90fff0, 0x10a8a0, 0x044c58}));
    figure.mark(drawn(together({curve("17,66 45,76 75,66 105,76 134,66"), curve("18,84 45,94 75,84 105,94 132,84")}), {0xe0fff8, .8}, 4));
    figure.add(matter::porcelain, oval({75, 34}, 46, 15), 0x0c7880);
    // Smaller than the oval before it, 39 by 11 inside 46 by 15, so that a rim stays visible
    // around the water.
    figure.add(matter::glass, oval({75, 35}, 39, 11), around({66, 32}, 40, {0xe0ffff, 0x58c8ff, 0x1868d0}));
    figure.mark(drawn(together({oval({75, 35}, 12 + ripple, 3.4), oval({75, 35}, 26 + ripple, 7)}), {0xffffff, .9}, 1.6));
    // Water that runs over the jar's rim.
    figure.add(matter::glass, blob("98,42 | 116,36 118,48 114,66 116,82 | 108,90 102,82 | 104,60"), down(36, 90, {0xe0ffff, 0x48b8ff}));
    for (int i = 0; i < 3; i++) {
        // The drops are a third of a fall apart, and each falls twice while phase goes from 0 to
        // 1, so the end of the loop meets its start. At phase 0 the ages are 0, 1/3 and 2/3.
        const double age = std::fmod(phase * 2 + i / 3., 1);
        // The square speeds up the fall: y is -4 at the start, 3.5 at half age and nearly 26 at
        // the end, just over the water.
        drop(figure, {58 + i * 17., -4 + 30 * age * age}, 17, 0x68d0ff);
    }
    figure.outline({0x04242c, .95});
}

void rooster(Figure& figure, double phase) {
    const double crow = pulse(phase, 2);
    const Colour tail[] = {0x0c8870, 0x18b888, 0x2070d0, 0x7838d8, 0xe03878, 0xff8020};
    // Each feather is turned .26 radians further back and is 3 units shorter than the last. The
    // tail is added first, so that the body covers the roots.
    for (int i = 0; i < 6; i++) {
        const Point tip = polar({48, 84}, -2.0 - i * .26 + .05 * swing(phase + i * .1), 62 - i * 3.);
        figure.add(matter::feather, leaf({58, 92}, tip, 11, -16), along({58, 92}, tip, {{0, tail[i] * .7}, {1, mix(tail[i], white, .3)}}));
    }
    figure.add(matter::horn, together({wire("70,112 68,132 58,133", 5), wire("84,112 84,132 74,133", 5)}), 0xffb020);
    figure.add(matter::feather, blob("40,86 | 54,104 76,120 | 100,112 110,90 108,60 | 96,52 84,60 74,76"),
               along({100, 50}, {50, 116}, {0xffffff, 0xfff0d8, 0xd89858}));
    figure.add(matter::feather, leaf({94, 88}, {50, 96}, 15, 8), along({94, 88}, {50, 96}, {0xff9838, 0xc03c18}));
    // Comb, beak, wattle, eye and neck feathers are all placed from this point, so they rise
    // together by up to 5 units at a full crow.
    const Point head{102, 40 - 5 * crow};
    for (int i = 0; i < 7; i++) figure.add(matter::feather, leaf(head + Point{-4, 8}, polar(head, 1.0 + i * .26, 42), 8), i % 2 ? 0xffd048 : 0xff9c28);
    figure.add(matter::lacquered, together({disc(head + Point{-12, -18}, 7), disc(head + Point{-2, -24}, 8.4),
                                            disc(head + Point{9, -21}, 7), disc(head + Point{16, -14}, 5)}), 0xf02028);
    figure.add(matter::feather, disc(head, 18), around(head - Point{6, 8}, 26, {0xffffff, 0xffe8b8}));
    // The tips of the two beak halves are 5 units apart at rest and 15 at crow 1: this one rises
    // by 7 and the lower one sinks by 3.
    figure.add(matter::horn, facet({head + Point{14, -5 - 5 * crow}, head + Point{35, 1 - 7 * crow}, head + Point{15, 4}}), 0xffc028);
    figure.add(matter::horn, facet({head + Point{14, 2}, head + Point{31, 6 + 3 * crow}, head + Point{12, 9}}), 0xe89010);
    figure.add(matter::lacquered, oval(head + Point{10, 19}, 6, 9), 0xf02028);
    roundEye(figure, {.centre = head + Point{5, -3}, .radius = 4.6, .bright = 0xffb020, .dark = 0x702808, .lid = 0xffe0b0, .closed = moment(phase, .25, .2)});
    figure.outline({0x28100c, .95});
}

void riceBowl(Figure& figure, double phase) {
    // The fixed seed puts the grains in the same places for every phase; otherwise the rice would
    // flicker. Adding or reordering random calls moves the grains that follow.
    SeededRandom random(5);
    figure.add(matter::wax, blob("22,64 | 34,34 56,20 75,17 96,20 116,34 128,64 |"), down(16, 66, {0xffffff, 0xe8e4d8}), [&](cairo_t* c) {
        for (int i = 0; i < 90; i++) {
            const Point at{random.between(24, 126), random.between(18, 66)};
            painted(oval(at, 4.6, 2, random.between(-1, 1)), i % 2 ? white : Colour(0xd0ccc0))(c);
        }
    });
    figure.add(matter::lacquered, together({wire("92,40 140,4", 5), wire("98,46 146,14", 5)}), 0xd02020);
    figure.add(matter::porcelain, blob("14,60 | 20,92 44,118 | 106,118 | 130,92 136,60 |"),
               along({14, 0}, {136, 0}, {0xffffff, 0xe8f0ff, 0x98a8d8}), [](cairo_t* c) {
        // The lone arcs at x + 13 stand half a step aside and 16 units higher, which makes the
        // rows interlock like scales.
        for (double x = 6; x < 150; x += 26)
            drawn(together({arc({x, 100}, 17, pi, 2 * pi), arc({x, 100}, 10, pi, 2 * pi), arc({x + 13, 84}, 13, pi, 2 * pi)}), 0x2058d0, 3)(c);
        painted(plate(10, 58, 130, 9), 0x2058d0)(c);
    });
    figure.add(matter::porcelain, plate(50, 115, 50, 13, 4), 0xd8e4ff);
    figure.outline({0x10183c, .95});
    steam(figure, {62, 24}, 34, phase);
}

}  // namespace art::slot_tavrenic
