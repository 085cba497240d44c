#include "media/lobby/heroes/Plumes.h"
#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Eyeballs.h"

namespace art::greeter {

namespace witch {

constexpr Colour plume = 0x8a48e8, pale = 0xd8b4ff, cream = 0xffe8d0, felt = 0x42208c, slime = 0x5aea2c, amber = 0xffb020;

void body(Sculpture& owl) {
    for (const double side : {-1., 1.})
        wingOfPlumes(owl, Joint({side * 50, -150, -24}), {.shoulder = {side * -4, 10, 0}, .wrist = {side * 36, -44, 0}, .from = side * .42, .to = side * 2.1, .length = 122, .width = 30,
                                                         .rows = {plume * .8, plume, mix(plume, pale, .6), pale}, .count = 7, .tips = felt});
    Mass& down = owl.mass(finish::feather, 14).on({});
    for (const double way : {-.3, 0., .3}) down.limb({0, -40, -30}, 22, {std::sin(way) * 70, 14, -34}, 8, plume * .8);  // her tail
    down.ball({0, -104, 0}, {74, 84, 62}, plume).ball({0, -96, 18}, {56, 66, 50}, cream);
    breast(owl, down, {}, {.within = {-56, -166, 112, 128}, .width = 18, .above = cream, .below = mix(cream, pale, .6)});
}

void broom(Sculpture& owl) {
    const Joint stick({0, -14, 44}, {.turn = .12, .tilt = -.12});
    owl.mass(finish::wood, 3).on(stick).chain({{{-104, 4, 0}, 8}, {{0, 4, 0}, 7.5}, {{80, -2, 0}, 7}, {{158, -18, 0}, 6}}, 0xa8602c);
    Mass& straw = owl.mass(finish::hair, 1.5).on(stick);
    for (int i = 0; i < 15; i++) {
        const double angle = i * 2.4, far = .35 + .65 * std::sqrt(i / 15.), y = std::sin(angle) * far, z = std::cos(angle) * far;
        straw.chain({{{-92, 4 + y * 8, z * 8}, 5}, {{-124, 5 + y * 24, z * 20}, 6.5}, {{-172. + i % 3 * 9, 8 + y * 27, z * 22}, 2.4}}, i % 2 ? 0xffc048 : 0xd88c28);
    }
    owl.mass(finish::silk, 0).on(stick.at({-97, 4, 0}, {.turn = pi / 2})).ring({}, 11, 5, slime);
    for (const double side : {-1., 1.})  // her toes around it
        for (const int toe : {-1, 0, 1})
            owl.mass(finish::horn, 2).on(stick).chain({{{side * 28 + toe * 11., -18, 2}, 7}, {{side * 28 + toe * 12., -4, 12}, 7}, {{side * 28 + toe * 12., 14, 8}, 2.4}}, amber);
    const Joint lantern(stick.out({146, -12, 0}));
    owl.mass(gilded, 1).on(lantern).limb({0, 0, 0}, 1.6, {0, 20, 0}, 1.6, amber).turnery(blob("0,18 | 14,28 | 0,30 |"), {}, amber).turnery(blob("0,56 | 13,56 | 11,63 | 0,63 |"), {}, amber);
    owl.mass({.gloss = .7, .focus = 60, .glow = 1.6}, 0).on(lantern).ball({0, 42, 0}, {15, 16, 15}, 0xffa420).dye({0, 43, 15}, {9, 11, 9}, 0xfff8c8, .9);
}

void hat(Sculpture& owl, const Joint& on) {
    Mass& cloth = owl.mass(finish::cloth, 5).on(on);
    cloth.turnery(blob("0,-14 | 50,-10 86,-3 | 92,4 | 50,6 0,4 |"), {}, felt);
    cloth.blend(8).chain({{{0, -8, 0}, 46}, {{-2, -40, 0}, 33}, {{4, -76, 0}, 21}, {{26, -104, 4}, 12}, {{52, -98, 10}, 4}}, felt);
    owl.mass(finish::silk, 0).on(on.at({0, -16, 0}, {.nod = pi / 2})).ring({}, 45, 9, slime);
    owl.mass(gilded, 1).on(on).plate(plate(-15, -29, 30, 26, 4), 52, 7, 3, amber).plate(plate(-8, -22, 16, 12, 2), 54, 7, 1, felt);
}

void head(Sculpture& owl, const Joint& at) {
    Mass& down = owl.mass(finish::feather, 14).on(at);
    down.ball({}, {84, 62, 62}, plume);
    for (const double side : {-1., 1.}) {
        down.blend(10).limb({side * 54, -36, 6}, 20, {side * 96, -76, -2}, 3, plume).dye({side * 100, -80, 0}, {34, 30, 60}, felt, .6);
        down.blend(5).ball({side * 36, 2, 32}, {49, 48, 28}, pale).dye({side * 37, 2, 50}, {42, 41, 40}, cream, .14);
    }
    eyes(owl, down, at, {.at = {32, -2, 42}, .radius = 28, .iris = 0xffb010, .lid = mix(plume, pale, .4), .gaze = {.1, .06}, .open = .94, .lower = .86, .stern = .1, .size = .78});
    Mass& beak = owl.mass(finish::horn, 3).on(at);
    beak.chain({{{0, 10, 62}, 10}, {{0, 22, 76}, 9}, {{0, 38, 72}, 2}}, amber);
    // The key to the crypt.
    Mass& key = owl.mass(gilded, 1).on(at.at({2, 46, 76}, {.turn = .1, .tilt = .16}));
    key.ring({}, 11, 3.4, 0xffac14).limb({0, 11, 0}, 3.4, {0, 52, 0}, 3.4, 0xffac14).limb({0, 40, 0}, 3, {13, 40, 0}, 3, 0xffac14).limb({0, 50, 0}, 3, {15, 50, 0}, 3, 0xffac14);
}

}  // namespace witch

// She rides her broom, the key to the crypt in her beak.
void witchOwl(Figure& p) {
    using namespace witch;
    Sculpture owl;
    body(owl);
    broom(owl);
    const Joint skull({0, -206, 22}, {.turn = .16, .nod = .06, .tilt = -.12});
    head(owl, skull);
    hat(owl, skull.at({0, -54, -4}, {.nod = -.16, .tilt = -.06}));
    owl.put(p);
    p.lamp({142, -8}, 70, {0xffb030, .6});
    p.shine({0, 10}, 130, {0x5aff6a, .3});
}

}  // namespace art::greeter
