/*
 * Draws the goods of the fair as symbols, each for one moment of its movement, given by `phase`.
 * The functions don't call each other; they share only paintedBerries(), which decorates the
 * samovar, the sleigh and the cake. Each one adds its parts from back to front and then outlines
 * the figure as a whole. Parts that move together go through a common lambda or turn about a
 * common point, so that their details don't slip while they swing.
 */
#include "media/parts/Cloth.h"
#include "media/parts/Eyes.h"
#include "media/parts/Folk.h"
#include "media/parts/Fur.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_kolvenna/Symbols.h"

namespace art::slot_kolvenna {

void samovar(Figure& figure, double phase) {
    figure.addPair(matter::cast(metal::gold), wire("44,48 24,44 20,62 42,74", 5));
    figure.add(matter::cast(metal::gold), blob("66,88 | 84,88 | 86,98 102,108 | 48,108 | 64,98"));
    figure.add(matter::cast(metal::gold), blob("46,38 | 104,38 | 113,60 100,84 75,94 50,84 37,60"));
    figure.add(matter::enamel, blob("39,50 | 75,54 111,50 | 110,68 | 75,73 40,68 |"), 0x1860d0);
    paintedBerries(figure, {75, 62}, 8, pi);
    figure.add(matter::forged(metal::gold, 2), together({plate(44, 33, 62, 8, 4), plate(61, 27, 28, 8, 2)}));
    figure.add(matter::cast(metal::silver), together({wire("98,80 118,82 122,92", 6), wire("114,74 114,82", 4)}));
    // The pot rocks about {75, 28}, where its foot, at 18 + 11 = 29, meets the plate below. The
    // star is turned by the same lambda, or it would slide over the china.
    const auto pot = [&](const Shape& shape) { return turned(shape, {75, 28}, .14 * swing(phase, 3)); };
    figure.add(matter::porcelain, pot(together({oval({75, 18}, 16, 11), disc({75, 6}, 3.4), strand("88,20 96,16 101,8", 6, 3),
                                                ring({57, 17}, 7, 4)})), white, painted(pot(star({75, 18}, 6, 7, 3.6)), 0xe82030));
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 119});
    figure.outline({0x301404, .95});
    // Steam and halo follow the outline, so that no dark line runs round them. The second wisp is
    // .4 of a phase ahead, so the two don't rise in step.
    steam(figure, {122, 40}, 36, phase);
    steam(figure, {28, 36}, 30, phase + .4);
    figure.halo({75, 62}, 70, {{0, {0xfff0b0, .85}}, {1, {0xfff0b0, 0}}});
}

void sleigh(Figure& figure, double phase) {
    figure.view({0, 4 * swing(phase, 2)}, 150);
    figure.add(matter::cast(metal::gold),
               drawn(together({curve("8,118 60,120 116,118 140,102 138,82 126,84 128,94"), curve("36,98 32,119"), curve("98,98 104,119")}), white, 6));
    figure.add(matter::lacquer(2), turned(plate(62, 34, 32, 34, 3), {78, 50}, .2 + .15 * swing(phase)), 0x30b850, drawn(curve("81,28 74,70"), 0xffe060, 5));
    bow(figure, {82, 32}, 13, 0xffe060);
    figure.add(matter::fur, blob("22,30 46,30 62,54 96,62 60,80 26,70"), 0xfffaf0);
    // From 28,18 to 116,44 these are the points of the hull's upper edge below. A change to one
    // needs the same change in the other, or the golden trim leaves the edge.
    const Line rim = "20,30 8,26 12,14 28,18 38,52 66,70 100,66 116,44 128,42";
    figure.add(matter::lacquered, blob("16,22 | 28,18 38,52 66,70 100,66 116,44 128,44 | 124,76 104,102 | 32,102 | 16,74"),
               down(20, 102, {0x48b8f8, 0x1040b0}));
    figure.add(matter::cast(metal::gold), drawn(together({curve(rim), curve("32,101 104,101")}), white, 4.6));
    for (const Point at : Line("40,80 72,86 103,81")) paintedBerries(figure, at, 6.4, pi);
    // It turns about a point just above its upper edge, and so swings as if it hung there.
    figure.add(matter::cast(metal::gold), turned(blob("126,50 | 136,52 140,66 | 122,68 |"), {128, 46}, .4 * swing(phase, 3)));
    figure.outline({0x0c1438, .95});
}

void firebird(Figure& figure, double phase) {
    const Point root{66, 92};
    for (int i = 0; i < 6; i++) {
        // The feathers fan out from nearly upright, at -1.35, to -1.35 - 5 * .36 = -3.15, which is
        // level to the left, and shrink from 86 to 61. The swing is multiplied by i: the first
        // feather stands still and the last moves by up to five times as much as the second, so
        // the fan opens and closes.
        const Point tip = polar(root, -1.35 - i * (.36 + .025 * swing(phase)), 86 - i * 5.);
        figure.add(matter::lacquer(3), leaf(root, tip, 12, 5), along(root, tip, {0xe82010, 0xff9010, 0xffe860}),
                   all({painted(disc(between(root, tip, .68), 6.4), 0x108878), painted(disc(between(root, tip, .68), 3), 0x90f8ff)}));
    }
    figure.add(matter::wood, together({plate(82, 108, 8, 18), oval({86, 126}, 26, 6)}), 0xe0a050);
    figure.add(matter::lacquered, blob("54,92 78,78 100,72 102,46 114,34 127,44 122,64 126,92 106,114 74,112"), down(34, 114, {0xffd840, 0xff7010, 0xd82010}));
    figure.add(matter::lacquer(3), turned(blob("108,88 100,104 78,106 52,88 | 80,84 98,80"), {104, 88}, .35 * pulse(phase, 2)), 0x18a898,
               plumage({50, 70}, {110, 110}, 10, 9, [](Point) { return Colour(0x30c8b8); }));
    figure.add(matter::lacquer(1), facet("125,42 142,50 124,54"), 0xffe880);
    for (const Point tip : Line("100,18 113,12 126,18")) figure.add(matter::lacquered, together({wire({{114, 36}, tip}, 2.4), disc(tip, 4.6)}), 0xffc020);
    roundEye(figure, {.centre = {116, 46}, .radius = 4, .bright = 0x2080a0, .dark = 0x081828, .lid = 0xffb030});
    figure.outline({0x380c04, .95});
}

void feltBoots(Figure& figure, double phase) {
    // The boot behind is drawn first, 40 to the right, 8 higher and in greyer felt; the front one
    // then overlaps it.
    for (const double step : {1., 0.}) {
        // Each boot tips about a point on its sole, at y 124 near the heel, and is shifted only
        // afterwards, so that the pivot goes along with it. The front boot is timed by .3 and the
        // back one by .7, so they don't tap at the same moment.
        const auto placed = [&](const Shape& shape) { return moved(turned(shape, {36, 124}, -.16 * moment(phase, .3 + .4 * step, .5)), {40 * step, -8 * step}); };
        figure.add(matter::fur, placed(blob("16,28 | 64,28 | 62,76 72,92 98,100 100,122 | 20,124 | 17,104 21,80")),
                   down(20, 124, step > 0 ? Tones{0xd8dce8, 0x8890b0} : Tones{0xffffff, 0xb8c0d8}),
                   all({drawn(placed(curve("18,52 | 26,44 | 34,52 | 42,44 | 50,52 | 58,44 | 64,50")), 0xe82030, 3),
                        painted(placed(star({42, 76}, 8, 14, 6)), 0x1870d8), painted(placed(disc({42, 76}, 4)), 0xffc838),
                        painted(placed(plate(10, 116, 96, 10)), 0x583020)}));
        figure.add(matter::fur, placed(plate(11, 17, 58, 20, 10)), 0xb87038,
                   hairs(90, {8, 4}, {112, 40}, {.colours = {0xffe0b0, 0x502810}, .length = 5, .direction = awayFrom({50, -40})}));
        figure.add(matter::fur, placed(disc({68, 48}, 6.4)), 0xf02838);
    }
    figure.outline({0x181428, .95});
}

void honeyCake(Figure& figure, double phase) {
    figure.add(matter::porcelain, oval({75, 108}, 70, 21), white, drawn(oval({75, 108}, 63, 17), 0x1870d8, 3));
    figure.add(matter::paper, blob("22,52 | 128,52 | 128,100 | 106,113 75,117 44,113 22,100 |"), 0xc87828, [](cairo_t* c) {
        for (double y = 62; y < 104; y += 12) drawn(curve({{20, y}, {44, y + 12}, {75, y + 16}, {106, y + 12}, {130, y}}), 0xfff0c8, 5)(c);
    });
    // Only the first and the third drip grow with `run`. All four begin inside the pool of honey,
    // so no seam shows: the first starts at y 60, while the pool's edge at x 36 is near 65.
    const double run = 9 * pulse(phase);
    figure.add(matter::glass, together({oval({75, 52}, 54, 19), wire({{36, 60}, {36, 78 + run}}, 9), wire({{62, 66}, {62, 82}}, 10),
                                        wire({{92, 66}, {92, 92 + run}}, 9), wire({{116, 60}, {116, 74}}, 8)}), down(34, 100, {0xffe050, 0xf09808}));
    figure.add(matter::wood, wire("78,34 132,8", 6), 0xe8b070);
    figure.add(matter::glass, oval({74, 37}, 18, 13, -.45), 0xe89818, drawn(rungs("60,44 88,30", 28, 28, 4), {0x783808, .8}, 2));
    paintedBerries(figure, {46, 48}, 8, pi + .3 * swing(phase));
    figure.outline({0x301404, .95});
}

void threeStringedLute(Figure& figure, double phase) {
    // The lute is drawn upright, and what goes through `placed` leans as one about {75, 70}. The
    // ribbon doesn't, and flutters on its own.
    const auto placed = [&](const Shape& shape) { return turned(shape, {75, 70}, .62 + .08 * swing(phase, 2)); };
    figure.add(matter::cast(metal::gold), placed(together({wire("63,2 87,2", 4), wire("63,10 75,10", 4)})));
    figure.add(matter::lacquer(2), placed(together({plate(69, 8, 12, 60), plate(67, -6, 16, 22, 4)})), 0x603018,
               drawn(placed(rungs("75,18 75,62", 12, 12, 6, 0)), 0xffe0a0, 1));
    figure.add(matter::lacquer(4), placed(blob("75,48 | 102,78 122,112 | 75,117 28,112 | 48,78")), down(40, 130, {0xffe8a0, 0xf0a840}),
               all({painted(placed(together({disc({27, 113}, 21), disc({123, 113}, 21), disc({75, 46}, 15)})), 0x18884c),
                    painted(placed(star({75, 82}, 10, 15, 11)), 0xe82030), painted(placed(disc({75, 82}, 8)), 0x301008)}));
    figure.add(matter::wood, placed(plate(63, 101, 24, 5, 2)), 0x402010);
    // The ends of the strings are fixed and only the middle point shifts, by 2 * swing, so they
    // tremble. They spread from 3 apart at the top to 7 at the bridge.
    for (const double x : {-1., 0., 1.}) figure.mark(drawn(placed(curve({{75 + x * 3, 6}, {75 + x * 5 + 2 * swing(phase, 5), 60}, {75 + x * 7, 104}})), white, 1));
    ribbon(figure, {{112, 26}, {126, 44}, {122 + 4 * swing(phase), 62}, {134, 80}}, 6, 0x30c8e0);
    figure.outline({0x281004, .95});
}

}  // namespace art::slot_kolvenna
