/*
 * Draws two symbols, a lion's head and a laughing mask, from flat layers in which later parts
 * cover earlier ones. Each symbol adds its head first, then the nameplate, and calls outline last,
 * when both are in the figure. Movement depends on the phase alone, so the same phase gives the
 * same picture. A few offsets computed at the top of each head are shared by several parts, which
 * keeps a moving jaw or lip together with what is fixed to it.
 */
#include "media/parts/Eyes.h"
#include "media/parts/Fur.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_orvissant/Symbols.h"

namespace art::slot_orvissant {

// A strip of white fur, tufted on both sides.
static void furTrim(Figure& figure, const Line& line, double width) {
    std::vector<Shape> tufts;
    int number = 0;
    // Tufts stand .55 of the width apart but reach .72 of it, so neighbours overlap: at width 9
    // the middles are 4.95 apart and each reaches 6.48. The running number turns each star
    // differently, so that the trim doesn't look stamped.
    for (const Point at : placesAlong(line, width * .55)) tufts.push_back(star(at, 7, width * .72, width * .5, number++));
    figure.addPair(matter::fur, together(tufts), 0xfffaf0);
}

void lionHead(Figure& figure, double phase) {
    const double gape = 6 * pulse(phase, 2), blink = moment(phase, .5, .3);
    mane(figure, {.centre = {75, 62}, .width = 70, .top = 52, .bottom = 54, .inner = .6, .count = 22, .halfWidth = 10,
                  .rootColour = 0xe86808, .tipColour = 0xffe048, .sway = 3 * swing(phase, 2)});
    figure.addPair(matter::lacquered, leaf({42, 36}, {18, 8 + gape}, 12), 0x18a878, painted(leaf({40, 33}, {24, 15 + gape}, 5), 0xffe890));
    // The upper edge stays at 76 and only the lower points take gape, so the mouth stretches open
    // instead of sliding down. The face is added later and overlaps its top.
    figure.add(matter::lacquered, blob({{38, 76}, {112, 76}, {108, 98 + gape}, {75, 106 + gape}, {42, 98 + gape}}), 0x50040c,
               painted(oval({75, 99 + gape}, 19, 9), 0xff5868));
    furTrim(figure, {{38, 88}, {50, 102 + gape}, {75, 107 + gape}}, 9);
    // Only the left teeth are given. The innermost ends at 66 + 8.4 = 74.4, just short of the
    // middle at 75, so it doesn't run into its mirrored partner.
    for (const double x : {51., 60., 69.}) figure.addPair(matter::porcelain, plate(x - 3, 78, 8.4, x < 55 ? 14 : 11, 3), white);
    figure.add(matter::lacquered, blob("75,16 104,22 120,46 122,72 104,81 75,78 46,81 28,72 30,46 46,22"),
               down(16, 82, {0xffd838, 0xff9810, 0xf05010}), [](cairo_t* c) {
        for (const double x : {40., 110.}) painted(disc({x, 66}, 7), 0xd80c28, drawn(disc({x, 66}, 3), 0xffe890, 1.8))(c);
    });
    furTrim(figure, "28,72 42,80 60,78 75,75", 8);
    for (const double x : {54., 96.}) {
        figure.add(matter::enamel, disc({x, 48}, 16), 0x10a070);
        // The eyes sit 8% of the way towards the middle, 55.68 instead of 54 on the left, so that
        // both look at the viewer.
        eyeIn(figure, {.centre = {x + (75 - x) * .08, 49}, .radius = 7.4, .bright = 0x6a3810, .dark = 0x140404, .lid = 0xe01830,
                       .closed = blink}, disc({x, 48}, 12));
    }
    furTrim(figure, "33,44 42,31 56,28 67,36", 9);
    figure.add(matter::cast(metal::gold), blob("75,1 | 82,14 82,22 68,22 68,14"));
    cabochon(figure, {75, 29}, 7, 7, 0xb8e8ff, metal::gold);
    figure.add(matter::lacquered, together({oval({75, 63}, 11, 9), disc({64, 66}, 6), disc({86, 66}, 6)}), 0xe01028);
    for (const double side : {-1., 1.}) bead(figure, {75 + side * 24, 14 - gape * .6}, 6.4, 0xff4890);
}

void dancingLion(Figure& figure, double phase) {
    lionHead(figure, phase);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 120});
    figure.outline({0x380804, .95});
}

void maskHead(Figure& figure, double phase) {
    const double laugh = 3 * pulse(phase, 3), hop = 3 * pulse(phase, 2);
    const Paint paper = around({68, 54}, 62, {0xffe4c4, 0xf6c090, 0xd08858});
    // The inner end of the wire is fixed while the outer one takes hop, as does the oval at its
    // tip. Both must use the same offset or they come apart.
    figure.addPair(matter::cast(metal::gold), wire({{44, 36}, {22, 32 + hop}}, 3.4));
    figure.addPair(matter::enamel, oval({18, 32 + hop}, 13, 8), 0x14a078, drawn(oval({18, 32 + hop}, 13, 8), 0xffd860, 4));
    figure.addPair(matter::wax, oval({32, 74}, 8, 15), paper);
    figure.add(matter::wax, blob("75,28 104,36 117,66 114,94 75,112 36,94 33,66 46,36"), paper);
    figure.markPair(painted(disc({47, 78}, 13), fading({47, 78}, 13, 0xff4860)));
    figure.markPair(drawn(curve("48,65 57,58 66,65"), 0x2c1010, 3.4));
    figure.markPair(painted(leaf({44, 55}, {67, 51}, 2.6, -4), 0x2c1010));
    figure.add(matter::wax, oval({75, 73}, 7.4, 5.6), 0xf0a078);
    // The corners of the mouth and the upper teeth stay still; the lower lip and the tongue move
    // down by the same laugh.
    figure.mark(painted(blob({{55, 82, corner}, {75, 85}, {95, 82, corner}, {87, 96 + laugh}, {75, 100 + laugh}, {63, 96 + laugh}}), 0x780818,
                        all({painted(oval({75, 101 + laugh}, 12, 8), 0xff6878), painted(oval({75, 83}, 18, 5.4), white)})));
    figure.addPair(matter::silk, strand({{73, 80}, {58, 79}, {46, 88}, {40, 100 - laugh}}, 5, 1), 0x20101c);
    figure.add(matter::silk, blob("38,48 | 42,30 75,22 108,30 112,48 | 75,41"), down(22, 48, {0x28c890, 0x087050}),
               drawn(curve("38,48 75,41 112,48"), 0xffd860, 6));
    ingot(figure, {75, 20 - hop * .6}, 30, metal::gold);
}

void laughingMask(Figure& figure, double phase) {
    maskHead(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 119});
    figure.outline({0x380c08, .95});
}

}  // namespace art::slot_orvissant
