#include "media/lobby/heroes/Plumes.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Eyeballs.h"

namespace art::greeter {

namespace marsh {

constexpr Colour snow = 0xf4f6ff, slate = 0x6c86c8, ink = 0x20305c, amber = 0xff9a14, rubber = 0xe82c30;

void boots(Sculpture& heron) {
    for (const double side : {-1., 1.}) {
        const Joint foot({8 + side * 33, 0, side * -14}, {.turn = .5 + side * .2});
        heron.mass(finish::horn, 4).on(foot).limb({0, -126, 0}, 8, {0, -84, 0}, 6.5, amber).ball({0, -82, 0}, 9.5, amber).limb({0, -80, 0}, 6.5, {0, -40, 0}, 7, amber);
        heron.mass(finish::lacquer, 9).on(foot).limb({0, -46, 0}, 20, {0, -20, 0}, 17, rubber).limb({0, -15, 0}, 16, {0, -13, 36}, 17, rubber);
        heron.mass(finish::leather, 0).on(foot.at({0, -52, 0}, {.nod = pi / 2})).ring({}, 19, 5, 0xfff0e0);
        heron.mass(finish::leather, 2).on(foot).limb({0, -2, -4}, 15, {0, -2, 38}, 16, 0x6a1420);
    }
}

void body(Sculpture& heron) {
    const Joint trunk({-4, -188, 0}, {.turn = .4, .tilt = .16});
    Mass& down = heron.mass(finish::feather, 16).on(trunk);
    down.ball({0, 0, 0}, {76, 68, 70}, slate).ball({0, -8, 30}, {58, 58, 52}, snow);
    breast(heron, down, trunk, {.within = {-52, -44, 104, 82}, .width = 18, .above = snow, .below = mix(snow, slate, .45)});
    wingOfPlumes(heron, Joint({-58, -204, -16}), {.shoulder = {10, 0, 0}, .wrist = {-34, -72, 0}, .from = .26, .to = -1.7, .length = 150, .width = 27, .rows = {slate * .8, slate, mix(slate, snow, .5), snow}, .tips = ink});
    wingOfPlumes(heron, Joint({56, -196, 34}, {.turn = .3}), {.shoulder = {-6, -14, 0}, .wrist = {16, 22, 10}, .from = 2.7, .to = 3.5, .length = 104, .width = 26, .rows = {slate * .8, slate, mix(slate, snow, .4)}, .count = 5, .tips = ink});
}

// Silver, and rather surprised.
void fish(Sculpture& heron, const Joint& at) {
    Mass& scales = heron.mass({.gloss = .9, .focus = 40, .fuzz = .2, .flesh = .2, .relief = .5, .width = 4, .length = 4}, 5).on(at);
    scales.ball({4, 0, 0}, {44, 22, 13}, 0x1c90e0).limb({-20, 0, 0}, 13, {-50, 0, 0}, 6, 0x1c90e0).dye({0, 16, 0}, {60, 14, 30}, 0xe8f8ff, .5);
    scales.blend(3).plate(blob("-46,0 | -76,-27 | -66,0 | -76,27 |"), 0, 5, 2.4, 0xff6a3c).plate(blob("-20,-12 | -6,-34 12,-30 | 14,-14 |"), 0, 5, 2.4, 0xff6a3c).plate(blob("-16,12 | -18,30 | 6,16 |"), 0, 5, 2.4, 0xff6a3c);
    scales.hollow({48, 6, 2}, {7, 5, 8}, 0x5a1430);
    eye(heron, scales, at, {.at = {28, -5, 6}, .radius = 9, .iris = 0x203048, .lid = 0x1c90e0, .open = 1, .lower = .95, .size = .6}, 1);
}

void head(Sculpture& heron, const Joint& at, std::vector<Mass::Bead> neck) {
    Mass& down = heron.mass(finish::feather, 12);
    neck.push_back({at.out({0, 14, -6}), 22});
    down.chain(neck, snow);
    down.on(at).ball({}, {44, 40, 44}, snow).dye({0, -48, -18}, {70, 32, 66}, ink, .2);
    for (const double side : {-1., 1.}) down.dye({side * 38, -14, -14}, {22, 14, 38}, ink, .3);
    eyes(heron, down, at, {.at = {24, -10, 26}, .radius = 22, .iris = 0xffb414, .lid = snow, .gaze = {-.7, .1}, .open = .9, .lower = .78, .stern = .06, .size = .72});
    Mass& crest = heron.mass(finish::feather, 2).on(at);
    for (const double side : {-1., 0., 1.}) crest.chain({{{side * 8, -32, 0}, 10}, {{side * 14, -54 - side * 4, -40}, 8}, {{side * 20, -48 - side * 12, -92}, 1.2}}, ink);
    Mass& beak = heron.mass(finish::horn, 3).on(at);
    beak.limb({0, 8, 34}, 16, {0, 16, 148}, 3, amber);
    beak.limb({0, 22, 30}, 12, {0, 42, 128}, 3, 0xe87810);
}

}  // namespace marsh

// It fishes in rubber boots, and has caught something.
void fishingHeron(Figure& p) {
    using namespace marsh;
    Sculpture heron;
    boots(heron);
    body(heron);
    const Joint skull({54, -352, 40}, {.turn = .8, .nod = .12, .tilt = .04});
    head(heron, skull, {{{24, -222, 34}, 40}, {{58, -262, 44}, 27}, {{40, -304, 34}, 21}});
    fish(heron, Joint(skull.out({0, 32, 112}) + Vec{0, 0, -10}, {.turn = -.2, .tilt = 1.75}));
    heron.put(p);
}

// On its way to work, its boots trailing behind.
void risingHeron(Figure& p) {
    using namespace marsh;
    Sculpture heron;
    const Joint trunk({-20, -120, 0}, {.turn = .3, .tilt = -.14});
    Mass& down = heron.mass(finish::feather, 14).on(trunk).ball({}, {74, 42, 44}, slate).ball({16, 8, 16}, {54, 32, 34}, snow);
    breast(heron, down, trunk, {.within = {-34, -20, 96, 50}, .width = 15, .above = snow, .below = mix(snow, slate, .45)});
    for (const double side : {-1., 1.}) {
        const Vec heel{-124, -96 + side * 9, side * 16};
        heron.mass(finish::horn, 3).limb({-70, -110, side * 14}, 8, heel, 7, amber);
        heron.mass(finish::lacquer, 7).limb(heel, 16, heel + Vec{-46, 8, 0}, 14, rubber).limb(heel + Vec{-50, 8, 0}, 13, heel + Vec{-56, 32, 6}, 13, rubber);
    }
    const std::vector<Colour> rows{slate * .8, slate, mix(slate, snow, .5), snow};
    wingOfPlumes(heron, Joint({10, -146, -34}), {.shoulder = {-14, 6, 0}, .wrist = {22, -56, 0}, .from = .7, .to = -.9, .length = 130, .width = 25, .rows = rows, .tips = ink});
    wingOfPlumes(heron, Joint({-30, -146, 30}), {.shoulder = {24, 6, 0}, .wrist = {-22, -60, 0}, .from = .1, .to = -1.6, .length = 146, .width = 27, .rows = rows, .tips = ink});
    head(heron, Joint({94, -196, 40}, {.turn = .7, .nod = .06, .tilt = -.05}), {{{26, -122, 16}, 34}, {{74, -118, 30}, 26}, {{88, -150, 34}, 21}});
    heron.put(p);
}

}  // namespace art::greeter
