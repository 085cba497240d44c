#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/heroes.h"
#include "media/paint/Noise.h"
#include "media/parts/Eyeballs.h"

namespace art::greeter {

namespace mount {

constexpr Colour hide = 0x8f9cf0, rose = 0xff9cc0, silk = 0xe82440, gold = 0xffac14, ivory = 0xfff4dc;
constexpr Finish skin{.gloss = .12, .focus = 12, .fuzz = .35, .flesh = .35, .relief = .6, .width = 7, .length = 3.4};

void legs(Sculpture& elephant, Mass& body) {
    for (const double side : {-1., 1.}) {
        body.blend(8).limb({side * 34, -84, -34}, 30, {side * 34, -14, -34}, 27, hide * .8).limb({side * 50, -104, 26}, 34, {side * 52, -14, 34}, 30, hide);
        for (const double toe : {-1., 0., 1.}) elephant.mass(finish::horn, 0).ball({side * 52 + toe * 17, -4, 62 - std::abs(toe) * 6}, {8, 8, 5}, ivory);
        elephant.mass(gilded, 0).on(Joint({side * 52, -34, 33}, {.nod = pi / 2 - .12})).ring({}, 32, 5, gold);
    }
}

// A string of blossoms on its breast.
void garland(Sculpture& elephant) {
    Mass& flowers = elephant.mass({.gloss = .05, .fuzz = .5, .flesh = .4, .relief = 1.4, .width = 3, .length = 3}, 1);
    for (int i = -8; i <= 8; i++) {
        const double t = i / 8.;
        flowers.ball({t * 74, -76 - t * t * 70, 84 - t * t * 34}, i % 4 ? 9.5 : 11.5, i % 4 ? 0xffa414u : 0xfffaf4u);
    }
    flowers.ball({0, -62, 88}, 13, 0xff4a8c).limb({0, -50, 87}, 6, {0, -32, 84}, 9, 0xfffaf4);
}

// A temple's roof in small.
void crown(Sculpture& elephant, const Joint& on) {
    Mass& metal = elephant.mass(gilded, 1).on(on);
    metal.turnery(blob("0,-106 | 3,-74 9,-58 | 16,-56 | 12,-46 15,-42 | 25,-40 | 20,-28 23,-24 | 35,-21 | 28,-10 30,-4 | 42,0 | 40,8 | 0,8 |"), {}, gold);
    for (const auto& [y, half] : {std::pair{-1., 42.}, {-22., 35.}, {-41., 25.}})
        for (int i = -2; i <= 2; i++)
            elephant.mass(finish::wet, 0).on(on).ball({std::sin(i * .62) * half, y + 3, std::cos(i * .62) * half}, 4.4, i % 2 ? 0x10c8d8u : 0xf0286au);
}

void head(Sculpture& elephant, const Joint& at) {
    for (const double side : {-1., 1.}) {
        const Joint ear = at.at({side * 60, -10, -16}, {.turn = side * -.3, .tilt = side * .1});
        elephant.mass(skin, 10).on(ear).ball({side * 32, 2, 0}, {42, 66, 12}, hide).ball({side * 20, 40, 0}, {30, 44, 11}, hide).blend(5)
            .ball({side * 32, 4, 8}, {29, 50, 9}, rose).ball({side * 21, 38, 7}, {18, 32, 8}, rose);
    }
    Mass& face = elephant.mass(skin, 18).on(at);
    for (const double side : {-1., 1.}) face.ball({side * 20, -26, 0}, {46, 46, 50}, hide).ball({side * 30, 26, 12}, {36, 32, 40}, hide);
    face.ball({0, 4, 10}, {62, 56, 52}, hide).blend(10).ball({0, 62, 20}, {48, 32, 42}, hide);
    face.blend(2).hollow(blob("-46,36 | -24,46 0,46 24,46 | 46,36 | 34,66 0,78 -34,66"), 110, 34, 0x7a1432);
    elephant.mass({.gloss = .6, .focus = 40, .flesh = .5, .glow = .3}, 0).on(at).ball({0, 72, 40}, {26, 10, 16}, 0xf8708a);
    for (const double side : {-1., 1.})
        elephant.mass({.gloss = .6, .focus = 40, .fuzz = .1, .flesh = .4, .glow = .12}, 0).on(at).chain({{{side * 42, 30, 48}, 10}, {{side * 54, 62, 66}, 9}, {{side * 76, 82, 84}, 3}}, ivory);
    face.blend(12).chain({{{0, 0, 46}, 28}, {{6, 18, 80}, 25}, {{38, 36, 96}, 22}, {{76, 26, 92}, 19}, {{94, -8, 84}, 17}, {{88, -44, 80}, 15}, {{98, -76, 78}, 14}}, hide);
    face.blend(3).ball({100, -84, 78}, {17, 9, 15}, rose, .3).hollow({103, -92, 80}, {9, 7, 8}, 0x8a3058, .3);
    eyes(elephant, face, at, {.at = {37, -16, 44}, .radius = 22, .iris = 0x9a5a20, .lid = hide, .gaze = {.1, .05}, .open = .92, .lower = .78, .stern = -.14, .size = .82, .wing = .5});
    // A cloth on its forehead.
    const Joint brow = at.at({0, -50, 40}, {.nod = -.42});
    elephant.mass(gilded, 1).on(brow).plate(blob("-40,-24 | 0,-36 40,-24 | 26,6 0,36 | -26,6"), 8, 6, 2, gold, {-10, -5});
    elephant.mass(finish::silk, 1).on(brow).plate(blob("-33,-20 | 0,-30 33,-20 | 21,4 0,28 | -21,4"), 11, 6, 2, silk, {-7, -4});
    elephant.mass(finish::wet, 0).on(brow).ball({0, -6, 16}, {9, 10, 6}, 0x10c8d8);
}

void flower(Mass& petals, const Joint& at, double size, Colour colour) {
    for (int i = 0; i < 5; i++) {
        const double way = i * 2 * pi / 5;
        petals.on(at).ball(Vec{std::sin(way), -std::cos(way), .15} * (size * .62), {size * .34, size * .5, size * .2}, colour, way);
    }
    petals.ball({0, 0, size * .14}, size * .26, 0xffd040);
}

}  // namespace mount

// It comes to meet the player, and throws blossoms out of its trunk.
void templeElephant(Figure& p) {
    using namespace mount;
    Sculpture elephant;
    Mass& body = elephant.mass(skin, 16);
    body.ball({0, -124, -6}, {88, 84, 82}, hide);
    legs(elephant, body);
    garland(elephant);
    const Joint skull({-6, -196, 46}, {.turn = .14, .nod = .05, .tilt = -.05});
    head(elephant, skull);
    crown(elephant, skull.at({0, -72, -2}, {.nod = -.1}));
    Mass& petals = elephant.mass({.gloss = .1, .fuzz = .4, .flesh = .4, .glow = .1}, .6);
    Dice dice(5);
    constexpr std::uint32_t colours[] = {0xff4a9c, 0xfff4fa, 0xffa81a};
    for (int i = 0; i < 12; i++) {
        const double way = dice.between(-.9, .1), far = 18 + i * 7.6;
        flower(petals, Joint(Vec{98 + std::sin(way) * far, -284 - std::cos(way) * far, 110}, {.turn = dice.between(-.7, .7), .nod = dice.between(-.6, .6), .tilt = way}), 9 + i * .6, colours[i % 3]);
    }
    elephant.put(p);
}

}  // namespace art::greeter
