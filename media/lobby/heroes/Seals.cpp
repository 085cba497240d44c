#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/critters.h"
#include "media/paint/Noise.h"
#include "media/parts/Water.h"

namespace art::greeter {

namespace floe {

constexpr Finish sleek{.gloss = .4, .focus = 36, .fuzz = .35, .flesh = .35};
constexpr Colour silver = 0x6c9cd8, snow = 0xf8fcff, spot = 0x3c6098;

struct SealHead {
    Joint joint;
    double size;
    Colour coat;
    bool blissful = false;
    double laugh = .9;
};

void sealHead(Sculpture& seal, const SealHead& of) {
    Mass& skin = beastHead(seal, {.joint = of.joint, .size = of.size, .coat = of.coat, .mask = snow, .nose = 0x281c30, .iris = 0x4a2c1c, .muzzle = .3, .broad = 1.2, .cheeks = 0, .ears = Ears::none,
                                  .eye = 1.5, .closed = of.blissful ? 1. : -.25, .laugh = of.laugh, .jaw = of.laugh > 0 ? .06 : 0, .fur = sleek});
    Mass& whiskers = seal.mass(finish::horn, 0).on(of.joint);
    skin.on(of.joint);
    for (const double side : {-1., 1.})
        for (int i = 0; i < 3; i++) {
            const Vec root = skin.front({side * .36 * of.size, (.36 + i * .08) * of.size}), way = Vec{side * .34, .02 + i * .08, .05} * of.size;
            whiskers.chain({{root, .024 * of.size}, {root + way, .02 * of.size}, {root + way * 2 + Vec{0, .1, 0} * of.size, .008 * of.size}}, white);
        }
}

void freckle(Mass& skin, const Area& within, int count) {
    Dice dice(7);
    for (int i = 0; i < count; i++)
        skin.dye(skin.front({dice.between(within.x, within.x + within.w), dice.between(within.y, within.y + within.h)}), Vec{1, 1, 1} * dice.between(4, 9), alpha(spot, .6), .4);
}

// Its edge is turned by `tilt` from upright.
void paddle(Mass& skin, Vec shoulder, Vec wrist, double tilt, double length, Colour coat) {
    skin.blend(12).limb(shoulder, length * .36, wrist, length * .24, coat);
    skin.ball(wrist + Vec{std::sin(tilt), -std::cos(tilt), 0} * (length * .42), {length * .27, length * .56, length * .13}, coat, tilt);
    for (int i = -2; i <= 2; i++) {  // and its toes
        const double way = tilt + i * .17;
        skin.blend(3).ball(wrist + Vec{std::sin(way), -std::cos(way), 0} * (length * (.92 - .035 * i * i)), {length * .07, length * .13, length * .07}, coat, way);
    }
}

void flukes(Mass& skin, Vec at, double way, double length, Colour coat) {
    for (const double side : {-1., 1.}) skin.blend(6).ball(at + Vec{std::cos(way + side * .5), std::sin(way + side * .5), 0} * (length * .6), {length * .6, length * .22, length * .12}, coat, way + side * .5);
}

}  // namespace floe

// It leaps out of the water and claps, a ball of northern light on its nose.
void jugglingSeal(Figure& p) {
    using namespace floe;
    for (int i = -5; i <= 5; ++i) {  // the water that rises with it
        const double way = i * .21;
        const Point root{20 + i * 11., 8}, tip = root + dial(way, i % 2 ? 104 - 9. * std::abs(i) : 70);
        p.add(matter::glass, leaf(root, tip, 9, i * 3.6), down(-96, 10, {0xf4ffff, 0x5ac8e8}));
        p.add(matter::glass, disc(tip + dial(way * 1.4, 9), i % 2 ? 5 : 3.4), 0xe8fcff);
    }
    Sculpture seal;
    Mass& skin = seal.mass(sleek, 16);
    skin.chain({{{26, -36, 0}, 42}, {{26, -70, 0}, 52}, {{12, -122, 0}, 66}, {{0, -166, 0}, 54}, {{-4, -204, 0}, 36}, {{-6, -240, 0}, 36}}, silver);
    skin.limb({-40, -162, 10}, 26, {-92, -142, 20}, 19, silver);
    paddle(skin, {-92, -142, 20}, {-102, -166, 26}, -.26, 74, silver);
    skin.limb({42, -160, 10}, 26, {94, -142, 20}, 19, silver);
    paddle(skin, {94, -142, 20}, {106, -166, 26}, .26, 74, silver);
    skin.dye({-2, -130, 66}, {46, 96, 46}, snow, .4, .1);
    freckle(skin, {-46, -170, 110, 140}, 30);
    const Joint skull({-6, -266, 26}, {.turn = .14, .nod = -.16, .tilt = -.07});
    sealHead(seal, {skull, 70, silver});
    const Vec ball{-12, -378, 60};
    seal.mass({.gloss = .9, .focus = 60, .fuzz = .4, .flesh = .3, .glow = .3}, 0).on(Joint(ball, {.turn = .3, .tilt = .4})).ball({}, 46, white).pattern([](Vec at, Colour) {
        const double wave = std::sin(at.y * .1 + 1.3 * std::sin(at.x * .06));
        return wave > .35 ? Colour(0xf4fffc) : mix(mix(0x20e890, 0x1890f8, smooth(-30, 20, at.y)), 0xb04af0, smooth(10, 46, at.y));
    });
    seal.put(p);
    p.lamp({ball.x, ball.y}, 82, {0x5affc0, .4});
    foam(p, {{-44, 4}, {26, 12}, {100, 4}}, 13, 5);
    for (const auto& [x, y, size] : {std::tuple{-56., -60., 6.}, {-72., -92., 4.}, {112., -70., 6.}, {124., -104., 4.}}) p.add(matter::glass, disc({x, y}, size), 0xd0f4ff);
}

// On its back, clapping; 240 wide and 170 high.
void clappingSeal(Figure& p) {
    using namespace floe;
    Sculpture seal;
    Mass& skin = seal.mass(sleek, 14);
    skin.chain({{{-60, -48, 0}, 42}, {{-10, -54, 0}, 52}, {{50, -46, 0}, 46}, {{102, -32, 0}, 22}}, silver);
    flukes(skin, {100, -34, 0}, -.2, 54, silver);
    paddle(skin, {-28, -84, 24}, {-32, -110, 40}, .3, 56, silver);
    paddle(skin, {26, -84, 24}, {22, -110, 40}, -.3, 56, silver);
    skin.dye({6, -96, 30}, {84, 44, 50}, snow, .5);
    freckle(skin, {-60, -60, 150, 44}, 22);
    sealHead(seal, {Joint({-84, -84, 34}, {.turn = .1, .nod = -.06, .tilt = -.34}), 54, silver, true, 1});
    seal.put(p);
    for (const double way : {-.9, -.3, .3, .9}) p.mark(drawn(curve({Point{-5, -160} + dial(way, 12), Point{-5, -160} + dial(way, 28)}), white, 4));
}

// It slides down a rock to the left.
void sealPup(Figure& p) {
    using namespace floe;
    constexpr Colour down = 0xe8f0ff;
    Sculpture seal;
    Mass& skin = seal.mass(sleek, 12);
    skin.chain({{{-30, -36, 0}, 32}, {{20, -38, 0}, 34}, {{66, -34, 0}, 16}}, down);
    flukes(skin, {66, -36, 0}, -.2, 36, down);
    paddle(skin, {-14, -30, 24}, {4, -14, 34}, 2.3, 34, down);
    sealHead(seal, {Joint({-44, -70, 22}, {.turn = -.1, .nod = .04, .tilt = -.12}), 42, down});
    seal.put(p);
}

// Fast asleep on its flippers.
void dozingPup(Figure& p) {
    using namespace floe;
    Sculpture seal;
    Mass& skin = seal.mass(sleek, 10);
    skin.chain({{{-20, -22, 0}, 22}, {{18, -27, 0}, 26}, {{58, -20, 0}, 11}}, snow);
    flukes(skin, {56, -20, 0}, 0, 32, snow);
    paddle(skin, {-8, -16, 20}, {-22, -8, 30}, -1.5, 30, snow);
    sealHead(seal, {Joint({-44, -38, 20}, {.turn = .15, .nod = .16, .tilt = -.3}), 35, snow, true, 0});
    seal.put(p);
}

// It laughs, and spouts.
void whale(Figure& p) {
    using namespace floe;
    constexpr Colour hide = 0x2c88f0;
    Sculpture beast;
    Mass& skin = beast.mass(sleek, 16);
    skin.chain({{{-44, -34, 0}, 54}, {{6, -28, 0}, 50}, {{56, -20, 0}, 30}, {{88, -38, 0}, 15}, {{102, -66, 0}, 9}}, hide);
    for (const double side : {-1., 1.}) skin.blend(8).ball({102 + side * 24, -76, 0}, {27, 10, 7}, hide, side * -.4);
    skin.blend(10).ball({14, -4, 44}, {30, 11, 9}, hide * .9, .3).dye({-44, 6, 30}, {74, 34, 70}, snow, .25);
    skin.blend(0).hollow(plate(-140, 4, 280, 90), 90, -90, hide);  // below the water
    const Joint face({-50, -42, 0}, {.turn = -.3});
    skin.on(face).blend(1.5).hollow(blob("-36,0 | -16,9 0,10 16,9 | 36,-2 | 25,20 0,28 -25,20"), 80, 34, 0x7a1838);
    beast.mass({.gloss = .6, .focus = 40, .flesh = .5, .glow = .3}, 0).on(face).ball({0, 21, 37}, {19, 7, 14}, 0xf8708a);
    eyes(beast, skin, face, {.at = {27, -17, 38}, .radius = 14, .iris = 0x1c4a9a, .lid = hide, .gaze = {.3, 0}, .open = .95, .lower = .82, .stern = -.1, .size = .82});
    Mass& spout = beast.mass({.gloss = .9, .focus = 60, .fuzz = .5, .glow = .25}, 3);
    for (const double way : {-.95, -.45, 0., .45, .95}) {
        const Vec top = Vec{-24 + std::sin(way) * 24, -88 - std::cos(way) * 42, 0}, fall = top + Vec{std::sin(way) * 20, 10 * std::abs(way), 0};
        spout.chain({{{-24, -86, 0}, 4}, {top, 5}, {fall, 6}}, 0xc8f0ff);
    }
    beast.put(p);
    foam(p, {{-104, 2}, {-10, 6}, {84, 2}}, 9, 3);
}

}  // namespace art::greeter
