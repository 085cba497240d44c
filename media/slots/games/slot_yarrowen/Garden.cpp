/*
 * Draws the symbols of a Japanese garden, each as one function that turns a phase into a complete
 * picture. The phase goes through swing, pulse and moment into a few offsets, which are added to
 * the points that move, while the other points stay fixed. Parts are added from back to front, so
 * later ones hide the joints of earlier ones. The outline comes last in each function, after the
 * nameplate where there is one.
 */
#include "media/parts/Eyes.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/parts/Water.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_yarrowen/Symbols.h"

namespace art::slot_yarrowen {

void stoneLantern(Figure& figure, double phase) {
    const Paint granite = down(0, 110, {0xe4e4dc, 0xa8b0b0, 0x6c7880});
    // The same grain and gradient serve several blocks, so that they look cut from one stone.
    const Drawing grain = spots(70, {20, 4}, {130, 110}, .5, 1.3, {0x38444c, .5});
    figure.add(matter::stone, blob("52,80 | 98,80 | 112,94 118,112 | 100,112 | 90,98 75,94 60,98 50,112 | 32,112 | 38,94"), granite, grain);
    figure.add(matter::stone, plate(50, 42, 50, 36, 2), granite, grain);
    // The light in the window and the lamp further down use the same pulse and have to be changed
    // together, or the glow outside would no longer follow the flame.
    figure.mark(plate(58, 51, 34, 21, 3), around({75, 63}, 22 + 8 * pulse(phase, 3), {0xffffe0, 0xffc838, 0xe86410}));
    figure.mark(together({plate(68, 51, 2, 21), plate(80, 51, 2, 21), plate(58, 60, 34, 2)}), 0x6c3410);
    figure.add(matter::stone, facet("40,74 110,74 102,85 48,85"), granite, grain);
    figure.add(matter::stone, blob("66,18 | 84,18 | 104,32 134,32 | 124,46 | 26,46 | 16,32 | 46,32"), granite, grain);
    figure.add(matter::fur, blob("64,19 76,19 70,28 58,31 48,37 36,34 50,29"), 0x58a838);
    figure.add(matter::stone, blob("75,2 | 84,12 80,20 70,20 66,12"), granite);
    figure.lamp({75, 62}, 26 + 22 * pulse(phase, 3), {0xffc850, .5});
    nameplate(figure, "SCATTER", scatterViolet, metal::seaSilver, {75, 118});
    figure.outline({0x141c24, .95});
}

// A heron before the evening sun. Only its head, neck and folded wing are visible.
void heron(Figure& figure, double phase) {
    // The dip belongs to everything on the head: the end of the neck, the roots of the crest,
    // beak, cap and eye. A part without it would come loose from the head. The lower points of the
    // neck lack it on purpose, so the neck bends.
    const double lift = pulse(phase, 2), dip = 4 * swing(phase, 2);
    figure.add(matter::enamel, disc({84, 54}, 50), around({74, 40}, 76, {0xffd070, 0xff6c40, 0xd02830}));
    figure.add(matter::feather, blob("52,114 | 58,88 82,72 116,78 140,96 149,114 |"), down(70, 114, {0xf4f8ff, 0x98acd0}));
    // The lift moves only the tips. The last feather keeps its root at (99, 90), while its tip
    // goes from (143, 119) to (139, 103) as lift goes from 0 to 1.
    for (int i = 0; i < 6; i++)
        feather(figure, {{84. + i * 3, 80. + i * 2}, {128. + i * 3 - 4 * lift, 84. + i * 7 - 16 * lift}, 9, 0x7488b4, i < 3 ? 0x26345cu : 0xd4e0f4u});
    figure.add(matter::feather, strand({{86, 112}, {62, 94}, {60, 68}, {82, 52}, {78, 28 + dip}}, 36, 17),
               along({50, 0}, {100, 0}, {0xffffff, 0xf0f4ff, 0xa8b8d8}),
               drawn(curve({{56, 96}, {50, 72}, {70, 54}}), 0x38466c, 3));
    for (int i = 0; i < 4; i++) figure.add(matter::feather, leaf({60. + i * 6, 88}, {50. + i * 10, 116}, 4.4), white);
    for (const double side : {0., 1.})
        figure.add(matter::feather, strand({{74, 16 + dip}, {100, 6 + dip + side * 5}, {136, 16 + side * 13 - 6 * lift}}, 8, 1.4), 0x1c2850);
    figure.add(matter::horn, facet({{60, 17 + dip}, {2, 36 + dip}, {60, 32 + dip}}), along({2, 36}, {62, 20}, {0xff8c18, 0xffd040}),
               drawn(curve({{6, 35.4 + dip}, {60, 25 + dip}}), 0x9c4808, 1.8));
    figure.add(matter::feather, oval({72, 24 + dip}, 20, 14, -.12), around({66, 16 + dip}, 26, {0xffffff, 0xf0f4ff, 0xb8c8e8}),
               painted(leaf({56, 17 + dip}, {92, 12 + dip}, 5, -3), 0x1c2850));
    roundEye(figure, {.centre = {67, 24 + dip}, .radius = 6.4, .bright = 0xfff060, .dark = 0xf09010, .lid = 0xe0e8f8, .pupil = .5,
                      .closed = moment(phase, .5, .2)});
    nameplate(figure, "WILD", wildGreen, metal::seaSilver, {75, 118});
    figure.outline({0x141830, .95});
}

static void bamboo(Figure& figure, Point from, Point to, double width) {
    figure.add(matter::lacquered, wire({from, to}, width), along(from, to, {0xc8e060, 0x58a830, 0xa8d048}),
               drawn(rungs({from, to}, width, width, 3), 0x2c5c18, 2));
}

void waterSpout(Figure& figure, double phase) {
    // Tilts the pipe about its axle. As pulse goes from 0 to 1, the tilt goes from .3 to -.32 and
    // the mouth sinks from about y = 52 to y = 80, close to the water at 85.
    const double tip = .3 - .62 * pulse(phase);
    const Point axle{92, 44}, mouth = polar(axle, pi - .45 + tip, 52);
    for (const double x : {84., 102.}) bamboo(figure, {x, 108}, {x, 24}, 12);
    figure.add(matter::stone, blob("14,84 | 84,84 | 84,100 70,112 28,112 14,100"), down(84, 112, {0xb8c0c0, 0x586470}));
    figure.add(matter::glass, oval({49, 85}, 32, 8), down(77, 93, {0xb8f4ff, 0x1c90d8}));
    // The stream hangs from the moving mouth and ends in the basin, with its middle point always
    // halfway down, so it shortens as the pipe sinks. The pipe comes after it and covers its upper
    // end.
    figure.add(matter::glass, strand({mouth, {mouth.x - 4, (mouth.y + 85) / 2}, {mouth.x - 3, 86}}, 5, 7 + 4 * pulse(phase)), 0x98e4ff);
    // The two ends lie half a turn apart as seen from the axle, so the pipe stays straight at any
    // tilt.
    bamboo(figure, polar(axle, -.45 + tip, 44), mouth, 18);
    figure.add(matter::wood, oval(mouth, 6, 9, tip - .2), 0xf4e8a8, painted(oval(mouth, 3.6, 6, tip - .2), 0x3c3010));
    figure.add(matter::wood, disc(axle, 4.4), 0x6c3818);
    for (const double side : {-1., 1.}) drop(figure, {mouth.x - 3 + side * (14 + 8 * pulse(phase, 2)), 68 - 6 * pulse(phase, 2)}, 11, 0x78d8ff);
    nameplate(figure, "BONUS", hue::amber, metal::seaSilver, {75, 118});
    figure.outline({0x102410, .95});
}

void carp(Figure& figure, double phase) {
    const double beat = 7 * swing(phase, 2);
    // The tail root takes .4 of the beat and the tail fins all of it, so the tail whips. The
    // body's rear corners are built from this point and stay joined to the fins; the front half
    // does not move.
    const Point root{108 + beat * .4, 100};
    for (const double radius : {46., 60.}) figure.mark(drawn(arc({72, 70}, radius + 4 * pulse(phase), 1.5, 3), {0xa8ecff, .9}, 2.6));
    const auto fin = [&](Point from, Point to, double half) {
        figure.add(matter::silk, leaf(from, to, half, 3), along(from, to, {0xff7c30, 0xffd8b0, 0xffffff}), drawn(curve({from, to}), {0xc84810, .5}, 1));
    };
    fin(root, {72 + beat, 128}, 11);
    fin(root, {126 + beat, 131}, 11);
    fin({48, 52}, {34 - beat * .5, 90}, 11);
    fin({62, 24}, {96, 4 + beat * .3}, 9);
    fin({92, 34}, {136, 62}, 9);
    const Shape body = blob({{12, 30}, {30, 16}, {64, 16}, {100, 34}, {119, 66}, {root.x + 6, 104, corner}, {root.x - 7, 102, corner},
                             {94, 76}, {70, 62}, {38, 56}, {16, 44}});
    figure.add(matter::pearl, body, 0xfffaf2, [](cairo_t* c) {
        painted(together({oval({34, 24}, 17, 12), blob("60,14 92,24 104,48 84,54 66,40"), oval({110, 78}, 14, 11)}), 0xf04814)(c);
        painted(together({oval({96, 60}, 7, 5), oval({62, 52}, 6, 4)}), 0x20203c)(c);
        // Every other column of scales is shifted by half a row: x = 54 starts at y = 19, x = 62
        // at 23 and x = 70 at 19 again. They begin behind the gill line.
        for (double x = 54; x < 120; x += 8)
            for (double y = 16 + std::fmod(x, 16) / 2; y < 100; y += 8) drawn(arc({x, y}, 4.6, -.7, 1.7), {0x8c2c08, .3}, .9)(c);
        drawn(curve("46,20 51,36 44,54"), {0x8c2c08, .6}, 1.5)(c);
    });
    figure.add(matter::skin, oval({13, 36}, 3.6, 5 + 2 * pulse(phase, 2)), 0xff9c78);
    figure.mark(drawn(curve("17,42 12,52 17,60"), 0xffc8a0, 1.8));
    figure.add(matter::glass, disc({29, 37}, 5), 0xffe070, painted(disc({28.5, 37}, 3), 0x10101c));
    figure.outline({0x3c1008, .95});
}

void iris(Figure& figure, double phase) {
    const double sway = 3 * swing(phase), open = .16 * pulse(phase, 2);
    // Only the tips sway; the leaves stay rooted at the foot of the stem.
    for (const Point tip : Line("20,72 128,62 42,88 112,92")) greenLeaf(figure, {75, 131}, tip + Point{sway, 0}, 6);
    const Point heart{75 + sway, 56};
    figure.add(matter::leaf, wire({{75, 130}, heart}, 6), 0x38a048);
    // The middle petal comes last so that it lies over the two at the sides. The lower petals
    // follow the same order.
    for (const double side : {-1., 1., 0.})
        petal(figure, heart, -pi / 2 + side * (.55 + open), {0, 52 - 6 * std::abs(side), 13, {0x6428c8, 0xa878ff, 0xe0ccff}});
    for (const double side : {-1., 1., 0.}) {
        const double angle = pi / 2 + side * (1.25 + open);
        petal(figure, heart, angle, {0, 46 + 10 * std::abs(side), 20, {0xb898ff, 0x6c30e8, 0x4014b0}});
        // The white mark goes under a shorter and narrower yellow one and shows as a rim around
        // it.
        figure.mark(leaf(polar(heart, angle, 4), polar(heart, angle, 32), 6), 0xfff8e0);
        figure.mark(leaf(polar(heart, angle, 4), polar(heart, angle, 28), 3.6), 0xffc818);
    }
    figure.outline({0x140c3c, .95});
}

void dwarfPine(Figure& figure, double phase) {
    const Paint bark = down(20, 108, {0xa87048, 0x5c3420});
    figure.add(matter::fur, oval({75, 106}, 42, 8), 0x68b038);
    figure.add(matter::wood, strand("66,108 84,86 62,62 78,30", 20, 7), bark, drawn(curve("64,104 80,86 60,62"), {0x2c1408, .6}, 1.4));
    figure.add(matter::wood, together({strand("82,86 100,76 118,72", 9, 4), strand("64,66 48,60 30,60", 8, 4), strand("70,48 90,48 106,44", 7, 4)}), bark);
    int number = 0;
    for (const Point place : Line("118,68 32,54 106,40 68,22")) {
        // Neighbouring cushions sway in opposite directions. They hide the ends of the branches,
        // which do not move, so the shift has to stay small against their half width of 27.
        const Point at = place + Point{2.4 * swing(phase, 2) * (++number % 2 ? 1 : -1), 0};
        figure.add(matter::fur, together({oval(at, 27, 10), disc(at + Point{-12, -5}, 9), disc(at + Point{1, -8}, 11), disc(at + Point{13, -4}, 9)}),
                   down(at.y - 18, at.y + 10, {0x98e868, 0x28a050, 0x0c5838}), [at](cairo_t* c) {
                       // Thirteen needles spread upwards: the outermost starts 15.6 from the
                       // middle and ends 26.4 from it, still within the cushion's width.
                       for (int i = -6; i <= 6; i++) drawn(curve({at + Point{i * 2.6, 7}, at + Point{i * 4.4, -14}}), {0xd8ffa0, .4}, 1)(c);
                   });
    }
    figure.add(matter::porcelain, together({facet("28,108 122,108 112,127 38,127"), plate(42, 125, 12, 6), plate(96, 125, 12, 6)}),
               down(108, 130, {0x3c78e8, 0x142c8c}));
    // The rim follows the bowl and covers its upper edge and the foot of the trunk.
    figure.add(matter::porcelain, plate(24, 105, 102, 7, 3), 0x6ca0ff);
    figure.outline({0x081c14, .95});
}

}  // namespace art::slot_yarrowen
