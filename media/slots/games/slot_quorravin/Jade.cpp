// The toad and the carp, cut from jade and polished.
#include "media/parts/Amphibians.h"
#include "media/parts/Carps.h"
#include "media/parts/Cheering.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_quorravin/Study.h"
#include "media/slots/games/slot_quorravin/Symbols.h"

namespace art::slot_quorravin {

static constexpr Finish jade{.gloss = 1, .focus = 60, .fuzz = .4, .flesh = .5};
static constexpr Colour green = 0x18b860, pale = 0xd0ffc0, gold = 0xffc030;

static AmphibianHead headOf(const Joint& joint, double size, double closed, double laugh) {
    return {.joint = joint, .size = size, .skin = green, .throat = pale, .spots = gold, .closed = closed, .laugh = laugh, .finish = jade};
}

void jadeToad(Figure& figure, double phase) {
    const double puff = pulse(phase, 2);
    for (double x : {18., 132., 36., 114.}) cashCoin(figure, {x, x < 20 || x > 130 ? 92. : 99.}, 14);
    Sculpture toad;
    Mass& body = toad.mass(jade, 10);
    body.ball({75, 92, -10}, {46, 36, 32}, green).dye({75, 98, 20}, {28 + 3 * puff, 28, 26}, pale, .3);
    for (const double side : {-1., 1.}) {
        body.blend(8).ball({75 + side * 42, 92, -6}, {18, 24, 20}, green, side * -.3);
        webbedFoot(toad, {{{75 + side * 32, 82, 16}, 10}, {{75 + side * 40, 98, 24}, 8}, {{75 + side * 30, 108, 30}, 6}}, {side * .3, .9, .2}, green,
                   jade);
    }
    amphibianHead(toad, headOf(Joint({75, 50, 14}, {.turn = .22 - .44 * pulse(phase), .nod = .02, .tilt = .04 * swing(phase)}), 1,
                               moment(phase, .5, .25), .1 + .3 * puff));
    toad.put(figure);
    cashCoin(figure, {75 + 6 * std::cos(phase * fullTurn), 74 + 3 * puff}, 14);
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x04241a, .95});
}

static void jadeFish(Figure& figure, double phase) {
    Sculpture carp;
    leapingCarp(carp, {.coat = 0xb8fff0, .patch = 0x10a8a0, .fin = 0xffb020, .beat = swing(phase, 2), .closed = moment(phase, .5, .2)});
    carp.put(figure);
}

void jadeCarp(Figure& figure, double phase) {
    for (double x = 4; x < 140; x += 26) figure.add(matter::enamel, moved(waveScroll(27, 24), {x, 110}), down(84, 112, {0xe8ffff, 0x2c84f0}));
    zoomed(figure, {75, 67}, {76, 58}, .94, [phase](Figure& carp) { jadeFish(carp, phase); });
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 118});
    figure.outline({0x04242c, .95});
}

// It leaps the dragon's gate.
void leapingCarp(Figure& figure) {
    for (int i = 0; i < 11; i++) {
        const double way = -1.15 + i * .24, far = 70 + 40 * std::abs(std::sin(i * 1.9));
        const Point from{92, 300}, tip = from + dial(way, far);
        figure.add(matter::glass, together({strand({from, from + dial(way * .8, far * .6), tip}, 22, 7), disc(tip, 8 - i % 3)}),
                   along(from, tip, {0x2c84f0, 0x90e4ff, 0xffffff}));
    }
    figure.stamp(mirrored([](cairo_t* c) {
        Figure carp(c, Area{-20, 0, 220, 340});
        zoomed(carp, {75, 67}, {92, 156}, 1.24, [](Figure& it) { jadeFish(it, .1); }, .3);
        carp.canvas.put(c);
    }, 90));
    for (double x = -12; x < 130; x += 36) figure.add(matter::enamel, moved(waveScroll(37, 40), {x, 300}), down(262, 304, {0xe8ffff, 0x2c84f0}));
    for (const Point at : Line("20,90 152,40 14,220 172,220")) drop(figure, at, 17, 0x90e0ff);
}

void gladToad(Figure& figure) {
    Sculpture toad;
    Mass& body = toad.mass(jade, 14);
    body.ball({216, 300, -10}, {76, 68, 46}, green).dye({212, 306, 30}, {48, 52, 40}, pale, .25);
    webbedFoot(toad, {{{262, 264, 10}, 17}, {{288, 280, 22}, 14}, {{276, 306, 30}, 10}}, {0, 1, .1}, green, jade);
    webbedFoot(toad, {{{168, 264, 14}, 17}, {{142, 252, 28}, 14}, {{144, 210, 34}, 10}}, {0, -1, .1}, green, jade);
    amphibianHead(toad, headOf(Joint({214, 208, 24}, {.turn = -.26, .nod = -.06, .tilt = -.06}), 1.5, 0, 1));
    toad.put(figure);
    cashCoin(figure, {142, 176}, 23);  // one coin in its hand, one in its mouth
    cashCoin(figure, {204, 244}, 19);
}

}  // namespace art::slot_quorravin
