// The small dragon, and the egg of the next one.
#include "media/parts/BeastHead.h"
#include "media/parts/Creatures.h"
#include "media/parts/DragonHead.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/cslot_tarquessel/Symbols.h"

namespace art::cslot_tarquessel {

static constexpr Colour jade = 0x20d890, cream = 0xffeca8, flame = 0xff8820;

void youngHead(Sculpture& sculpture, const Joint& head, double u, double closed, double laugh) {
    const auto at = [&](double x, double y, double z) { return Vec{x, y, z} * u; };
    beastHead(sculpture, {.joint = head, .size = u, .coat = jade, .mask = 0x98ffc8, .nose = 0x0c7858, .iris = 0xffa010, .muzzle = .3, .broad = 1.3, .cheeks = 0, .ears = Ears::none, .eye = 1.24, .closed = closed,
                          .laugh = laugh, .fangs = .7, .fur = finish::scales});
    Mass& horns = sculpture.mass(finish::horn, .02 * u).on(head);
    Mass& fins = sculpture.mass(finish::silk, .06 * u).on(head);
    for (const double side : {-1., 1.}) {
        horns.chain({{at(side * .4, -.7, 0), .18 * u}, {at(side * .62, -1.1, -.1), .13 * u}, {at(side * .58, -1.5, 0), .03 * u}}, 0xffd040);
        for (int i = 0; i < 3; i++) fins.limb(at(side * .84, -.16 + i * .2, -.1), .17 * u, at(side * (1.56 - i * .14), -.5 + i * .4, -.3), .03 * u, i % 2 ? 0xffb030 : flame);
    }
    for (const double x : {-.22, 0., .22}) fins.limb(at(x, -.8, .3), .13 * u, at(x * 1.3, -1.24 + std::abs(x) * .5, .3), .03 * u, flame);
    Mass& whiskers = sculpture.mass(finish::metal, 0).on(head);
    for (const double side : {-1., 1.})
        whiskers.chain({{at(side * .4, .36, 1.02), .05 * u}, {at(side * .9, .5, 1.1), .045 * u}, {at(side * 1.26, .26, 1), .03 * u}, {at(side * 1.5, .4, .9), .02 * u}}, 0xffc838);
}

void smallDragon(Figure& figure, double phase) {
    const double lift = .16 * swing(phase, 3);
    Sculpture sculpture;
    for (const double side : {-1., 1.})  // far too small for him
        dragonWing(sculpture, {.shoulder = Joint({75 + side * 22, 88, -10}, {.turn = side * .2, .tilt = side * (.36 + lift)}), .length = 50, .side = side, .skin = 0xffa028, .bones = 0x18b078});
    sculpture.mass(finish::scales, 8).ball({75, 98, -4}, {28, 28, 22}, jade).dye({77, 98, 20}, {16, 30, 14}, cream, .12);
    youngHead(sculpture, Joint({75, 54, 10}, {.turn = .2, .nod = -.04, .tilt = -.05 + .05 * swing(phase)}), 33, moment(phase, .5, .2), .5 + .4 * pulse(phase, 2));
    sculpture.put(figure);
    nameplate(figure, "WILD", wildGreen, metal::gold);
    figure.outline({0x04241c, .95});
}

// His wings have grown at last: he circles over the clouds with his first pearl.
void flyingDragon(Figure& figure) {
    Sculpture sculpture;
    const std::vector<Mass::Bead> tail{{{214, 262, -20}, 26}, {{236, 304, -10}, 20}, {{196, 322, 0}, 15}, {{152, 304, 8}, 10}, {{140, 272, 10}, 6}};
    std::vector<Vec> line;
    for (const auto& bead : tail) line.push_back(bead.at);
    Mass& body = sculpture.mass(finish::scales, 12).chain(tail, jade).pattern(ringed(line, 16, 40, jade * .5, .5));
    for (const double turn : {-.6, 0., .6}) sculpture.mass(finish::silk, 2).limb({140, 270, 10}, 5, Vec{140 + 30 * std::sin(turn), 270 - 30 * std::cos(turn), 10}, 1, flame);
    body.ball({216, 236, 0}, {44, 48, 36}, jade).dye({214, 236, 36}, {27, 46, 24}, cream, .1);
    for (const double side : {-1., 1.}) {
        dragonWing(sculpture, {.shoulder = Joint({214 + side * 26, 204, -20}, {.turn = side * .2, .tilt = side * .1}), .length = 96, .side = side, .skin = 0xffa028, .bones = 0x18b078});
        body.blend(8).chain({{{216 + side * 28, 264, 10}, 20}, {{216 + side * 44, 284, 26}, 16}, {{216 + side * 36, 302, 32}, 13}}, jade).ball({216 + side * 38, 304, 42}, {17, 10, 15}, jade);
        paw(sculpture, {}, {.from = {216 + side * 36, 210, 14}, .elbow = {216 + side * 52, 238, 34}, .to = {216 + side * 26, 242, 54}, .width = 22, .coat = jade, .foot = jade, .way = {-side * .9, 0, .3}, .claws = true}, finish::scales);
    }
    sculpture.mass({.gloss = 1, .focus = 60, .fuzz = .6, .glow = .35}, 0).ball({216, 240, 54}, 20, 0xe8e0ff);
    youngHead(sculpture, Joint({214, 150, 24}, {.turn = -.2, .nod = -.04, .tilt = .06}), 50, 0, .8);
    sculpture.put(figure);
}

void dragonEgg(Figure& figure, double phase) {
    const double rock = .09 * swing(phase, 3);
    const auto rocked = [&](const Shape& shape) { return turned(shape, {75, 104}, rock); };
    const Shape egg = rocked(blob("75,4 98,20 111,52 108,84 75,104 42,84 39,52 52,20"));
    for (int i = 0; i < 9; ++i)
        figure.add(matter::leaf, strand({{75, 108}, {75. + (i - 4) * 9, 98}, {75. + (i - 4) * 15, 88 - 2. * (i % 3)}}, 8, 2), i % 2 ? 0xe8b850 : 0xb87820);
    figure.add(matter::porcelain, egg, around({60, 34}, 84, {0xffffff, 0x8cd0ff, 0x2464d8, 0x102c7c}),
               scales({36, 0}, {116, 110}, 15, -pi / 2, [](Point at) { return mix(0xbfe8ff, 0x2048b0, std::clamp((at.y - 4) / 100, 0., 1.)); }));
    const double crack = pulse(phase);
    figure.mark(drawn(rocked(curve(Line{{50, 40, corner}, {62, 50, corner}, {70, 38, corner}, {82, 54, corner}, {92, 42, corner},
                                        {102, 52, corner}})), {0x081c4c, .3 + .7 * crack}, 2 + 2.4 * crack));
    figure.lamp({76, 46}, 30, {0xffd860, .35 + .6 * crack});
    nameplate(figure, "SCATTER", scatterViolet, metal::gold);
    figure.outline({0x081438, .95});
}

}  // namespace art::cslot_tarquessel
