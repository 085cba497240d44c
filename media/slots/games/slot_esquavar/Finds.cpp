/*
 * Paints four of the slot's symbols, and a flower that the frame, the background and the win
 * scenery draw as well. The painters keep no state: phase alone decides how far the parts turn,
 * sway or gleam. Shapes are laid from back to front, so moving an add earlier can hide it under
 * what follows, and the outline comes after the shapes it is to enclose. The flower takes its
 * place, size and turn from its caller and leaves the outline to it.
 */
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_esquavar/Symbols.h"

namespace art::slot_esquavar {

void stoneWheel(Figure& figure, double phase) {
    const Point middle{75, 58};
    // As phase goes from 0 to 1 the star turns by pi / 4, the distance between two of its 8
    // points, so the end matches the start.
    figure.add(matter::chased(metal::gold, 4), star(middle, 8, 58, 40, phase * pi / 4));
    figure.add(matter::stone, disc(middle, 47), around({62, 40}, 70, {0xe8e0b8, 0x989070}), drawn(disc(middle, 32), 0x484028, 2));
    // The 12 plates turn the other way, by two places per unit of phase; one place would swap the
    // two alternating colours where the loop closes.
    for (int i = 0; i < 12; i++)
        figure.add(matter::lacquer(1.4), turned(plate(70, 14, 10, 10, 1.5), middle, (i - 2 * phase) * pi / 6), i % 2 ? 0x20c8a8 : 0xe84828);
    figure.add(matter::forged(metal::gold, 5), disc(middle, 28));
    figure.addPair(matter::gem, plate(58, 46, 12, 9, 3), 0x20d8b0);
    figure.mark(drawn(together({curve("55,42 | 72,42 | 71,62 | 79,62 | 78,42 | 95,42"), plate(63, 67, 24, 9, 4), curve("71,67 71,76"),
                                curve("79,67 79,76")}), 0x603008, 2));
    figure.shine(middle, 40, {0xfff0a0, .6 * pulse(phase)});
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 119});
    figure.outline({0x241804, .95});
    figure.halo(middle, 72, {{0, {0xffe880, .9}}, {1, {0xffe880, 0}}});
}

void cocoaPod(Figure& figure, double phase) {
    for (const Point tip : Line("6,52 110,6 144,34")) greenLeaf(figure, {52, 16}, tip, 12, summerGreen, 4);
    // Pod and ribs both go through this, so they swing as one about {52, 14}, a point on the
    // stalk, which stays still.
    const auto placed = [&](const Shape& shape) { return turned(shape, {52, 14}, .12 * swing(phase)); };
    figure.add(matter::wood, wire("44,5 52,14 52,24", 6), 0x704020);
    figure.add(matter::wax, placed(blob("52,18 | 76,38 82,74 68,108 50,128 | 30,104 20,70 28,36")), down(18, 128, {0xffd838, 0xff8818, 0xc82828}),
               drawn(placed(together({curve("52,18 36,68 50,128"), curve("52,18 52,68 50,128"), curve("52,18 68,70 50,128")})), {0x782008, .55}, 2.6));
    figure.add(matter::wax, leaf({132, 50}, {86, 130}, 25), 0xf08018, painted(leaf({128, 57}, {90, 123}, 18), 0xfff4dc));
    for (int i = 0; i < 4; i++)
        for (const double side : {-1., 1.}) figure.add(matter::wax, oval(Point{119. - i * 6.6, 72. + i * 12} + Point{6, 3.4} * side, 6.4, 5, .5), 0x703420);
    figure.outline({0x280c04, .95});
}

void obsidianMirror(Figure& figure, double phase) {
    const Point middle{75, 68};
    for (int i = 0; i < 14; i++) feather(figure, {middle, polar(middle, i * pi / 7 + .06 * swing(phase), 65), 11, 0x086860, i % 2 ? 0x48f0d0u : 0xffc830u});
    figure.add(matter::forged(metal::gold, 4), disc(middle, 47));
    // The teeth reach from 37 to 45 units off the middle, between the gem's rim at 35 and the
    // gold's at 47.
    for (int i = 0; i < 16; i++) figure.mark(turned(facet("70,31 80,31 75,23"), middle, i * pi / 8), 0xc82818);
    const double gleam = 30 * swing(phase);
    figure.add(matter::gem, disc(middle, 35), around({62, 52}, 56, {0x6848a8, 0x201438, 0x080410}),
               painted(moved(together({facet("34,84 88,26 100,30 40,94"), facet("48,96 104,36 107,40 52,99")}), {gleam, 0}), {0xe0d8ff, .45}));
    figure.lamp({60 + gleam * .5, 50}, 11, white);
    figure.outline({0x081818, .95});
}

void hibiscusFlower(Figure& figure, Point heart, double radius, double turn) {
    for (int i = 0; i < 5; i++) {
        const double angle = turn + i * 2 * pi / 5;
        // The oval spans .06 to 1.02 of the radius along its angle. Its shading is centred on the
        // heart, not on the petal, so the five share one dark throat.
        figure.add(matter::petal, oval(polar(heart, angle, radius * .54), radius * .48, radius * .4, angle + .3),
                   around(heart, radius, {0x700830, 0xf82858, 0xff7090, 0xffa8b0}), [&](cairo_t* c) {
            for (const double vein : {-.3, 0., .3}) drawn(curve({heart, polar(heart, angle + vein, radius * .8)}), {0x900830, .35}, radius * .025)(c);
        });
    }
    const Point tip = polar(heart, turn - .3, radius * .85);
    figure.add(matter::wax, strand({heart, tip}, radius * .12, radius * .06), 0xffe8d0);
    for (int i = 0; i < 6; i++) bead(figure, polar(tip, i * 1.2, radius * .12), radius * .06, 0xffd820);
}

void hibiscus(Figure& figure, double phase) {
    for (const Point tip : Line("6,112 142,116 14,18")) greenLeaf(figure, {75, 72}, tip, 17, {0x186828, 0x98e850});
    hibiscusFlower(figure, {75, 68}, 56 + 3 * pulse(phase), -.5 + .15 * swing(phase));
    figure.outline({0x300414, .95});
}

}  // namespace art::slot_esquavar
