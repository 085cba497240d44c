// Robin, otter and griffin: half beast, half what they live in.
#include "media/parts/BeastHead.h"
#include "media/parts/Fowl.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/cslot_tarquessel/Symbols.h"

namespace art::cslot_tarquessel {

void ironRobin(Figure& figure, double phase) {
    const Finish iron{.gloss = .8, .focus = 30, .fuzz = .15};
    const Colour steel = 0x7c94c8, red = 0xff4820;
    const double hop = 5 * pulse(phase, 2);
    figure.view({-4, -12}, 162);
    Sculpture sculpture;
    Mass& legs = sculpture.mass(finish::metal, 0);
    for (const double x : {66., 86.}) {
        legs.limb({x, 104 - hop, 0}, 2.6, {x - 2, 125, 4}, 2.4, 0xd8c090);
        for (const double toe : {-9., 0., 9.}) legs.limb({x - 2, 126, 4}, 2.6, {x - 3 + toe, 129, 16}, 2, 0xd8c090);
    }
    const Joint body({80, 82 - hop, 0}, {.turn = -.5, .tilt = .05 * swing(phase, 2)});
    Mass& plates = sculpture.mass(iron, 8).on(body);
    plates.ball({0, 0, 0}, {34, 31, 40}, steel).dye({0, 2, 36}, {27, 28, 30}, red, .1);
    for (int i = -1; i <= 1; i++) plates.blend(3).limb({i * 7., -2, -34}, 9, {i * 17., -16, -72}, 5.4, i ? steel : 0xa8bce8);
    for (const double side : {-1., 1.})
        for (int i = 0; i < 3; i++) sculpture.mass(iron, 1).on(body.at({side * (33 - i * 1.4), -6 + i * 9., -6 - i * 4.}, {.turn = side * .12})).ball({0, 0, 0}, {5, 8, 26. - i * 3}, i == 1 ? 0xa8bce8 : steel);
    Mass& rivets = sculpture.mass(finish::metal, 0).on(body);
    for (const double y : {-6., 5., 16.}) rivets.ball(plates.front({0, y}), 3, 0xffc838);
    const Joint head({58, 40 - hop, 14}, {.turn = -.44, .tilt = .16 * swing(phase)});
    fowlHead(sculpture, {.joint = head, .size = 28, .plumage = steel, .face = red, .beak = 0xffc030, .length = .8, .deep = .22, .open = .5 * pulse(phase, 3), .iris = 0x20b8f0, .eye = 1.2, .closed = moment(phase, .5, .2), .plumes = iron});
    sculpture.mass(finish::metal, 0).on(head).ring({6, -36, -8}, 9, 2.6, 0xffc838).limb({0, -22, -4}, 4, {4, -30, -6}, 3, 0xffc838);
    sculpture.put(figure);
    figure.outline({0x141a2c, .95});
}

// On its back in its own wave, hugging a fish.
void waterOtter(Figure& figure, double phase) {
    const Finish water{.gloss = 1, .focus = 50, .fuzz = .4, .flesh = .3, .glow = .12};
    const Colour blue = 0x30a8ff, pale = 0xd8f8ff;
    const double ripple = 3 * swing(phase, 2), roll = .05 * swing(phase, 2);
    Sculpture sculpture;
    Mass& wave = sculpture.mass(water, 10);
    for (int i = 0; i < 7; i++) wave.ball({20. + i * 18.4, 116 + ripple * (i % 2 ? 1 : -1), -6. + (i % 2) * 10}, {15, 13, 20}, 0x1868e0);
    const Joint lying({82, 88, 0}, {.tilt = roll + .06});
    Mass& body = sculpture.mass(water, 9).on(lying);
    body.ball({0, 4, 0}, {38, 26, 27}, blue).dye({-2, -8, 18}, {30, 18, 24}, pale, .3).chain({{{30, 6, -4}, 14}, {{50, -6, -6}, 9}, {{58, -26, -8}, 7}, {{50, -40, -8}, 4}}, blue);
    for (const double x : {20., 36.}) body.blend(4).ball({x, -20, 16}, {8, 11, 7}, blue, .3);
    const Joint fish = lying.at({4, -18, 26}, {.turn = -.2, .tilt = -.1 + .1 * swing(phase, 4)});
    sculpture.mass(finish::scales, 4).on(fish).ball({0, 0, 0}, {27, 13, 9}, 0xff8c18).plate(blob("18,0 | 34,-14 42,-15 | 37,0 42,15 | 34,14 |"), 0, 5, 2, 0xffb828).ball({-2, 5, 2}, {20, 7, 8}, 0xffd860);
    sculpture.mass(finish::wet, 0).on(fish).ball({-17, -3, 7}, 3.2, 0x200c08);
    for (const double side : {-1., 1.}) body.on(lying).blend(4).chain({{{-22, 2, 16}, 8}, {{-12 + side * 10, 6, 34}, 7}, {{4 + side * 12, -10, 38}, 6.4}}, blue);
    beastHead(sculpture, {.joint = Joint({42, 52, 20}, {.turn = .16, .tilt = -.2 + roll}), .size = 34, .coat = blue, .mask = pale, .nose = 0x10305c, .iris = 0x7a4818, .muzzle = .26, .broad = 1.2, .cheeks = 0, .ears = Ears::round,
                          .ear = .62, .within = 0x1c70d8, .eye = 1.18, .closed = moment(phase, .5, .25), .laugh = .7, .fur = water});
    sculpture.put(figure);
    foam(figure, {{14, 112 + ripple}, {30, 106}, {52, 116}}, 7, 2);
    foam(figure, {{98, 116}, {122, 110}, {136, 106 - ripple}}, 7, 5);
    figure.outline({0x081c50, .95});
}

// Half eagle, half lion, and proud of both halves.
void griffinCub(Figure& figure, double phase) {
    const Colour gold = 0xffb838, pale = 0xfff0c8;
    const double flap = .16 * swing(phase, 2), u = 33;
    Sculpture sculpture;
    for (const double side : {-1., 1.})
        fowlWing(sculpture, Joint({75, 92, -20}), {.shoulder = {side * 18, 0, 0}, .length = 66, .side = side, .angle = 1.2 + flap, .spread = 1.3, .near = 0xffe8a0, .middle = 0xffa820, .far = 0xe0601c, .feathers = 6});
    Mass& body = sculpture.mass(finish::fur, 8);
    body.ball({75, 106, 0}, {27, 26, 24}, gold).dye({76, 104, 22}, {15, 22, 18}, pale, .3).chain({{{96, 120, -10}, 6}, {{116, 122, -8}, 5}, {{126, 108, -6}, 4.4}}, gold).ball({127, 100, -6}, {7, 10, 7}, 0xd85818);
    for (const double side : {-1., 1.}) body.blend(4).ball({75 + side * 20, 124, 20}, {13, 8, 14}, pale);
    paw(sculpture, {}, {.from = {54, 96, 12}, .elbow = {48, 112, 24}, .to = {62, 114, 32}, .width = 13, .coat = gold, .foot = pale, .way = {.4, .8, .3}});
    paw(sculpture, {}, {.from = {96, 96, 12}, .elbow = {114, 104, 24}, .to = {118, 86, 32}, .width = 13, .coat = gold, .foot = pale, .way = {.2, -1, .1}});
    const Joint head({75, 52, 14}, {.turn = -.24, .tilt = .05 + .06 * swing(phase)});
    Mass& plumes = fowlHead(sculpture, {.joint = head, .size = u, .plumage = 0xffffff, .beak = 0xffa818, .length = .6, .deep = .32, .hook = .9, .open = .2 + .5 * pulse(phase, 2), .iris = 0x20a878, .eye = 1.12, .closed = moment(phase, .5, .2),
                                        .stern = .2});
    for (int i = -1; i <= 1; i++) plumes.blend(.1 * u).limb(Vec{i * .2, -.7, 0} * u, .2 * u, Vec{i * .5, -1.36 + std::abs(i) * .16, -.1} * u, .04 * u, gold);
    for (const double side : {-1., 1.})
        for (const double low : {0., 1.}) plumes.limb(Vec{side * .76, .3 + low * .26, 0} * u, .22 * u, Vec{side * (1.24 - low * .2), .56 + low * .34, -.1} * u, .03 * u, 0xffffff);
    sculpture.put(figure);
    figure.outline({0x34180a, .95});
}

}  // namespace art::cslot_tarquessel
