#include "media/parts/Eyes.h"
#include "media/parts/Gems.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_quorravin/Study.h"
#include "media/slots/games/slot_quorravin/Symbols.h"

namespace art::slot_quorravin {

static constexpr Matter polished{.depth = .8, .ambient = .76, .diffuse = .52, .gloss = .9, .focus = 22, .rim = .9, .bump = 1};

void jadeToad(Figure& figure, double phase) {
    const Paint jade = around({62, 34}, 90, {0xa8f8b8, 0x28b868, 0x0a6440});
    const double puff = pulse(phase, 2);
    for (double x : {18., 132., 36., 114.}) cashCoin(figure, {x, x < 20 || x > 130 ? 92. : 99.}, 14);
    figure.twins(polished, oval({31, 74}, 17, 25, -.35), jade);
    figure.add(polished, oval({75, 74}, 44, 34), jade, painted(oval({75, 84}, 25 + 4 * puff, 24), {0xe8ffd8, .8}));
    figure.twins(polished, together({strand("44,68 40,86 47,99", 17, 11), wire("47,99 36,104", 6), wire("47,99 47,106", 6), wire("47,99 58,104", 6)}), jade);
    figure.add(polished, together({blob("75,20 104,25 122,46 108,67 75,73 42,67 28,46 46,25"), disc({52, 22}, 15), disc({98, 22}, 15)}), jade,
               all({drawn(curve("33,46 50,55 75,57 100,55 117,46"), 0x064028, 2.6), painted(together({disc({69, 39}, 1.6), disc({81, 39}, 1.6)}), 0x064028)}));
    for (double x : {52., 98.}) {
        figure.add(matter::cast(metal::gold), disc({x, 23}, 11.5));
        roundEye(figure, {.centre = {x, 23}, .radius = 8.6, .bright = 0xff7a58, .dark = 0xa00c1c, .lid = 0x38c070, .closed = moment(phase, .5, .25)});
    }
    for (double x : {69., 75., 81.}) bead(figure, {x, x == 75 ? 26. : 29.}, 2.2, 0xffd060);
    cashCoin(figure, {75, 69 + 3 * puff}, 16);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x04241a, .95});
}

// Of pale blue jade, leaping.
void jadeCarp(Figure& figure, double phase) {
    const Paint jade = along({40, 6}, {100, 100}, {0xf0fffa, 0x78e8d8, 0x1c98a8});
    const Matter gold = matter::cast(metal::gold);
    const double beat = .2 * swing(phase, 2);
    for (double x = 10; x < 135; x += 26) figure.add(matter::enamel, moved(waveScroll(27, 20), {x, 108}), down(86, 110, {0xd8f4ff, 0x2c6ce0}));
    for (double a : {-.75, .75, -.25, .25}) figure.add(gold, leaf({118, 66}, Point{118, 66} + dial(pi - .1 + a + beat, 24 + 18 * std::abs(a)), 8, a * 4));
    for (int i = 4; i >= 0; i--) figure.add(gold, leaf({62. + i * 9, 26. + i * 2}, {78. + i * 11, 4. + i * i * 1.2}, 6));
    figure.add(polished, blob("12,68 18,44 42,22 76,15 106,28 122,52 123,72 | 113,72 | 100,58 78,58 54,72 28,80"), jade,
               clipped(blob("42,10 | 130,10 | 130,80 | 52,80 | 56,46"),
                       scales({40, 10}, {130, 80}, 8, .3, [](Point at) { return mix(0xc8fff0, 0x30b0b8, at.y / 75); })));
    figure.mark(drawn(curve("44,26 55,46 51,70"), 0xe0a838, 2.2));
    figure.add(gold, turned(leaf({56, 62}, {78, 86}, 8, -3), {56, 62}, beat));
    figure.add(gold, oval({15, 71}, 5, 7.4, -.6));
    figure.add(gold, strand("22,72 24,84 16,90 10,85", 3, 1.4));
    roundEye(figure, {.centre = {33, 51}, .radius = 6.6, .bright = 0xffd060, .dark = 0xb8540c, .lid = 0x9af0e0});
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 118});
    figure.outline({0x04242c, .95});
}

}  // namespace art::slot_quorravin
