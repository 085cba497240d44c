#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/Triumph.h"
#include "media/slots/games/slot_quorravin/Study.h"
#include "media/slots/games/slot_quorravin/Symbols.h"

namespace art::slot_quorravin {

// It leaps the dragon's gate.
static void leapingCarp(Figure& figure) {
    for (int i = 0; i < 11; i++) {
        const double way = -1.15 + i * .24, far = 70 + 40 * std::abs(std::sin(i * 1.9));
        const Point from{92, 300}, tip = from + dial(way, far);
        figure.add(matter::glass, together({strand({from, from + dial(way * .8, far * .6), tip}, 22, 7), disc(tip, 8 - i % 3)}), along(from, tip, {0x2c84f0, 0x90e4ff, 0xffffff}));
    }
    figure.stamp(mirrored([](cairo_t* c) {
        Figure carp(c, triumphArea);
        stampSymbol(carp, carpAlone, {88, 146}, 1.5, 1.3);
        carp.canvas.put(c);
    }, 90));
    for (double x = -12; x < 130; x += 36) figure.add(matter::enamel, moved(waveScroll(37, 40), {x, 300}), down(262, 304, {0xe8ffff, 0x2c84f0}));
    for (const Point at : Line("20,120 168,120 152,44 14,200 172,200")) drop(figure, at, 17, 0x90e0ff);
}

static void gladToad(Figure& figure) {
    compass(figure, {84, 116}, 82, .9);
    constexpr Matter polished{.depth = .8, .ambient = .76, .diffuse = .52, .gloss = .9, .focus = 22, .rim = .9, .bump = 1};
    const Paint jade = around({60, 170}, 190, {0xc0ffc8, 0x30c070, 0x086038});
    const auto arm = [&](const Line& bones) {
        std::vector<Shape> parts{strand(bones, 30, 18)};
        for (const double spread : {-.8, 0., .8}) {
            const Point tip = polar(bones.back(), -pi / 2 + spread, 24);
            parts.push_back(wire({bones.back(), tip}, 9));
            parts.push_back(disc(tip, 8));
        }
        figure.add(polished, together(std::move(parts)), jade);
    };
    arm({{40, 270}, {8, 250}, {18, 196}});
    figure.add(polished, oval({86, 296}, 74, 66), jade, painted(oval({86, 310}, 46, 48), {0xe8ffd8, .85}));
    arm({{132, 270}, {166, 246}, {158, 194}});
    figure.add(polished, together({blob("86,168 130,176 158,206 142,240 86,252 30,240 14,206 42,176"), disc({52, 170}, 24), disc({120, 170}, 24)}), jade);
    laughingMouth(figure, {86, 212}, 48, .62);
    cashCoin(figure, {86, 226}, 20);
    livelyEye(figure, {52, 168}, 17, 0xe04020, 0x48c878, {.2, .1}, .06);
    livelyEye(figure, {120, 168}, 17, 0xe04020, 0x48c878, {.2, .1}, .06);
    for (const double x : {78., 94.}) figure.mark(oval({x, 192}, 2.6, 2), 0x064028);
}

void cheer(SlotLook& look) {
    look.winner = winner(leapingCarp, 0x04242c);
    look.companion = companion(gladToad, 0x04241a);
}

}  // namespace art::slot_quorravin
