/*
 * Draws two reel symbols in polished jade, the toad marked SCATTER and the carp marked WILD, at a
 * moment given by phase. Their motion comes from phase alone, through swing, pulse and moment, and
 * no state is kept between drawings. jadeCarp adds waves, a nameplate and an outline to carpAlone,
 * which stays bare so that other drawings can paste in just the fish.
 */
#include "media/parts/Eyes.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_quorravin/Ornaments.h"
#include "media/slots/games/slot_quorravin/Symbols.h"

namespace art::slot_quorravin {

static constexpr Matter polished{.depth = .8, .ambient = .76, .diffuse = .52, .gloss = .9, .focus = 22, .rim = .9, .bump = 1};

void jadeToad(Figure& figure, double phase) {
    const Paint jade = around({62, 34}, 90, {0xa8f8b8, 0x28b868, 0x0a6440});
    // Drives belly and coin together: as puff goes from 0 to 1, the pale belly widens from 25 to
    // 29 and the coin on it sinks 3 units.
    const double puff = pulse(phase, 2);
    for (double x : {18., 132., 36., 114.}) cashCoin(figure, {x, x < 20 || x > 130 ? 92. : 99.}, 14);
    figure.addPair(polished, oval({31, 74}, 17, 25, -.35), jade);
    figure.add(polished, oval({75, 74}, 44, 34), jade, painted(oval({75, 84}, 25 + 4 * puff, 24), {0xe8ffd8, .8}));
    figure.addPair(polished, together({strand("44,68 40,86 47,99", 17, 11), wire("47,99 36,104", 6), wire("47,99 47,106", 6), wire("47,99 58,104", 6)}), jade);
    figure.add(polished, together({blob("75,20 104,25 122,46 108,67 75,73 42,67 28,46 46,25"), disc({52, 22}, 15), disc({98, 22}, 15)}), jade,
               all({drawn(curve("33,46 50,55 75,57 100,55 117,46"), 0x064028, 2.6), painted(together({disc({69, 39}, 1.6), disc({81, 39}, 1.6)}), 0x064028)}));
    for (double x : {52., 98.}) {
        figure.add(matter::cast(metal::gold), disc({x, 23}, 11.5));
        // The lid rests at .14 and, since .14 + .86 = 1, shuts fully when moment reaches 1.
        roundEye(figure, {.centre = {x, 23}, .radius = 8.6, .bright = 0xffe070, .dark = 0xc06808, .lid = 0x38c070, .pupil = .6,
                          .closed = .14 + .86 * moment(phase, .5, .25)});
    }
    for (double x : {69., 75., 81.}) bead(figure, {x, x == 75 ? 26. : 29.}, 2.2, 0xffd060);
    cashCoin(figure, {75, 69 + 3 * puff}, 16);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x04241a, .95});
}

// The carp, made of pale jade. It leaps with its head and tail high.
void carpAlone(Figure& figure, double phase) {
    const Matter gold = matter::cast(metal::gold);
    const double beat = 6 * swing(phase, 2), gape = 3 * pulse(phase, 2);
    const auto fin = [&](Point from, Point to, double half, double bend) { figure.add(gold, leaf(from, to, half, bend), white,
                                                                                      drawn(curve({from, to}), {0x8c4c08, .6}, 1.4)); };
    // The three tail fins hinge on this point while beat moves their tips. They are painted before
    // the body, which hides their roots.
    const Point root{124, 46};
    fin(root, {122 + beat, 4}, 11, -5);
    fin(root, {146, 16 + beat}, 10, 5);
    fin(root, {147, 52 + beat * .6}, 9, 5);
    // The tips of the first three spines stay between y 34 and 35, then the rest fall away to 48
    // at i = 5, which slopes the back fin towards the tail.
    for (int i = 0; i < 6; i++) fin({62. + i * 8, 54. + 2.4 * std::sin(i * .6)}, {70. + i * 9, 30. + i * 2.4 + std::abs(i - 2.) * 2}, 6, 2);
    // The lips move with gape, the upper at 36 - gape and the lower at 48 + gape. These are also
    // the top and bottom of the mouth oval around y 42 below, so change them together.
    figure.add(polished, blob({{6, 36 - gape}, {20, 22}, {42, 24}, {64, 44}, {90, 54}, {112, 48}, {128, 36, corner}, {134, 50, corner}, {122, 74}, {96, 94},
                               {62, 96}, {32, 82}, {14, 62}, {8, 48 + gape}}),
               along({30, 20}, {80, 100}, {0xffffff, 0x88f4dc, 0x18a8a0, 0x086470}),
               clipped(blob("46,20 | 140,20 | 140,100 | 40,100 | 54,62"),
                       scales({40, 22}, {136, 100}, 10, .3, [](Point at) { return mix(0xd8fff0, 0x18a0a0, smooth(44, 96, at.y)); })));
    figure.mark(drawn(curve("46,30 56,56 44,84"), 0xd09028, 3));
    fin({58, 78}, {90, 100}, 11, -5);
    figure.mark(oval({9, 42}, 5, 6 + gape, -.3), 0x8c2c30);
    figure.add(gold, drawn(oval({9, 42}, 5.6, 6.6 + gape, -.3), white, 3));
    for (const Line& whisker : {Line{{16, 30}, {8, 14}, {20, 4 + beat * .5}}, Line{{14, 56}, {4, 70}, {14, 82 - beat * .5}}}) figure.add(gold,
            strand(whisker, 4, 1.4));
    roundEye(figure, {.centre = {31, 44}, .radius = 9, .bright = 0xffe070, .dark = 0xd0600c, .lid = 0x9af0e0, .pupil = .62,
                      .closed = .16 + .84 * moment(phase, .5, .2)});
}

void jadeCarp(Figure& figure, double phase) {
    // The waves go in first, so that the carp leaps in front of them.
    for (double x = 4; x < 140; x += 26) figure.add(matter::enamel, moved(waveScroll(27, 24), {x, 110}), down(84, 112, {0xe8ffff, 0x2c84f0}));
    carpAlone(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 118});
    figure.outline({0x04242c, .95});
}

}  // namespace art::slot_quorravin
