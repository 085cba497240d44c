#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/critters.h"
#include "media/paint/Noise.h"
#include "media/parts/Eyeballs.h"

namespace art::greeter {

namespace pond {

constexpr Colour leaf = 0x4cc828, belly = 0xf0ffa8, pad = 0x2c9a48;
constexpr Finish moist{.gloss = .45, .focus = 50, .fuzz = .25, .flesh = .35};

void webbed(Mass& skin, Vec palm, double way, double reach) {  // each toe ends in a pad
    for (const double off : {-.9, -.3, .3, .9}) {
        const Vec tip = palm + Vec{std::cos(way + off), std::sin(way + off), .25} * reach;
        skin.blend(3).limb(palm, reach * .2, tip, reach * .14, leaf).ball(tip, reach * .25, leaf);
    }
}

void limbs(Mass& skin) {
    for (const double side : {-1., 1.}) {
        skin.blend(8).ball({side * 46, -32, 6}, {27, 30, 36}, leaf, side * .4).limb({side * 58, -14, 20}, 11, {side * 48, -6, 42}, 9, leaf);
        webbed(skin, {side * 50, -5, 44}, side > 0 ? .2 : pi - .2, 26);
    }
    skin.blend(6).chain({{{36, -66, 14}, 12}, {{52, -44, 34}, 10}, {{24, -34, 50}, 9}}, leaf);
    webbed(skin, {22, -32, 52}, 2.7, 16);
    skin.blend(6).chain({{{-36, -68, 10}, 12}, {{-68, -62, 20}, 10}, {{-82, -96, 28}, 9}}, leaf);  // waves
    webbed(skin, {-83, -101, 28}, -1.8, 22);
}

}  // namespace pond

// He sits on his leaf and waves to the left.
void frogKing(Figure& p) {
    using namespace pond;
    Sculpture frog;
    frog.mass(finish::silk, 4).on(Joint({2, 2, 0}, {.nod = .36})).ball({}, {98, 9, 62}, pad).hollow({14, -4, 62}, {9, 20, 44}, pad * .7, .1);
    Mass& skin = frog.mass(moist, 12).on({});
    skin.ball({0, -46, 0}, {46, 44, 40}, leaf).ball({0, -42, 14}, {34, 36, 31}, belly);
    limbs(skin);
    const Joint skull({-4, -98, 18}, {.turn = -.3, .tilt = -.06});
    skin.on(skull).blend(10).ball({0, 0, 0}, {58, 36, 44}, leaf).ball({0, 14, 6}, {56, 22, 42}, leaf);
    for (const double side : {-1., 1.}) skin.blend(8).ball({side * 29, -28, 12}, 21, leaf);
    skin.blend(6).ball({0, 22, 10}, {46, 17, 38}, belly);
    skin.blend(1.5).hollow(blob("-48,-2 | -24,10 0,12 24,10 | 48,-2 | 34,24 0,34 -34,24"), 90, 20, 0x7a1428);
    frog.mass({.gloss = .6, .focus = 40, .flesh = .5, .glow = .25}, 0).on(skull).ball({0, 29, 24}, {27, 9, 20}, 0xf8708a);
    eyes(frog, skin, skull, {.at = {29, -29, 18}, .radius = 19, .iris = 0xffa010, .lid = leaf, .gaze = {.1, .1}, .open = .94, .lower = .8, .stern = -.1, .size = .78});
    for (const double side : {-1., 1.}) {
        skin.on(skull).dye({side * 46, 2, 30}, {10, 8, 20}, {0xff8a5a, .6}, 1);
        frog.mass(finish::cloth, 0).on(skull).ball(skin.front({side * 6, -8}), {2.4, 1.8, 1.4}, leaf * .35);
    }
    Dice dice(4);
    for (int i = 0; i < 26; i++) skin.on({}).dye({dice.between(-70, 70), dice.between(-134, -10), dice.between(-10, 30)}, Vec{1, 1, 1} * dice.between(4, 9), {0x148a2c, .7}, .4);
    crown(frog, skull.at({0, -38, 0}, {.nod = -.16, .tilt = .08}), 24, 30);
    frog.put(p);
}

}  // namespace art::greeter
