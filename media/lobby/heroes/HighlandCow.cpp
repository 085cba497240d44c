#include "media/lobby/heroes/Plumes.h"
#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/critters.h"
#include "media/paint/Noise.h"

namespace art::greeter {

namespace highland {

constexpr Colour coat = 0xd8742c, light = 0xf8a850, rose = 0xf8a8a0, ivory = 0xfff0d0, hoof = 0x4a3028, wool = 0xfffaf6, skin = 0xffdcc0;
constexpr Finish shaggy{.gloss = .12, .focus = 12, .fuzz = .45, .flesh = .25, .relief = 1.6, .width = 2.6, .length = 26};

// Some 100 units high when `u` is 1.
void lamb(Sculpture& s, const Joint& on, double u) {
    const auto at = [u](double x, double y, double z) { return Vec{x, y, z} * u; };
    for (const double side : {-1., 1.})
        for (const double deep : {-10., 16.})
            s.mass(finish::hide, 2 * u).on(on).limb(at(side * 17, -30, deep), 7.5 * u, at(side * 18, -10, deep + 4), 7 * u, skin).limb(at(side * 18, -8, deep + 5), 7.5 * u, at(side * 18, -5, deep + 8), 7.5 * u, 0x5a3448);
    curls(s.mass(curly, 3 * u).on(on), at(0, -40, 0), at(33, 24, 26), 9 * u, wool);
    const Joint skull = on.at(at(0, -74, 18), {.turn = .1, .nod = .04, .tilt = .06});
    BeastHead face{.joint = skull, .size = 28 * u, .coat = skin, .mask = 0xfff0e0, .nose = 0xf0788c, .iris = 0x6a4020, .muzzle = .3, .broad = .95, .cheeks = 0, .ears = Ears::none, .eye = 1.25, .closed = -.3, .laugh = .8, .jaw = .04};
    face.fur = finish::hide;
    Mass& head = beastHead(s, face).on(skull);
    for (const double side : {-1., 1.}) head.blend(3 * u).ball(at(side * 37, -6, -4), at(15, 7, 5), skin, side * .3).blend(u).hollow(at(side * 38, -5, 1), at(9, 3.4, 4), 0xffa0a8, side * .3);
    curls(s.mass(curly, 3 * u).on(skull), at(0, -24, -4), at(22, 13, 19), 8 * u, wool);
}

// Locks hang from a ball, longest where it is widest.
void locks(Sculpture& s, const Joint& on, Vec middle, Vec radii, int rows, double length, int seed) {
    Dice dice(seed);
    Mass& hair = s.mass(shaggy, 1.5).on(on);
    for (int row = 0; row < rows; row++)
        for (int i = 0; i < 11; i++) {
            const double way = (i - 5 + (row % 2) * .5) * .29, up = 1.05 - row * 1.5 / rows, out = std::cos(up);
            const auto place = [&](double drop, double far) { return middle + Vec{std::sin(way) * out * radii.x * far, -std::sin(up) * radii.y + drop, std::cos(way) * out * radii.z * far}; };
            const double fall = length * dice.between(.8, 1.15);
            hair.chain({{place(0, .96), 9}, {place(fall * .5, 1.06), 8.5}, {place(fall, 1.04), 1.6}}, mix(coat, light, dice.between(0, .9)));
        }
}

void body(Sculpture& cow) {
    cow.mass(shaggy, 20).ball({0, -104, 0}, {96, 94, 74}, coat);
    locks(cow, {}, {0, -104, 0}, {96, 94, 74}, 6, 40, 3);
    for (const double side : {-1., 1.}) {  // she sits, both soles towards the player
        const Joint leg({side * 96, -34, 56}, {.turn = side * .42, .tilt = side * .2});
        cow.mass(shaggy, 10).on(leg).limb({0, 0, -30}, 36, {0, 6, 24}, 31, coat);
        Mass& fetlock = cow.mass(shaggy, 1.5).on(leg);
        for (int i = 0; i < 12; i++) {
            const Vec out{std::sin(i * pi / 6), -std::cos(i * pi / 6), 0};
            fetlock.limb(out * 25 + Vec{0, 6, 14}, 10, out * 30 + Vec{0, 6, 36}, 6, i % 2 ? light : coat);
        }
        cow.mass(finish::horn, 4).on(leg).ball({-12, 6, 42}, {16, 29, 15}, hoof).ball({12, 6, 42}, {16, 29, 15}, hoof);
    }
}

void head(Sculpture& cow, const Joint& at) {
    Mass& fur = cow.mass(shaggy, 16).on(at);
    fur.ball({}, {66, 62, 54}, coat).ball({0, 26, 14}, {54, 46, 48}, coat);
    for (const double side : {-1., 1.}) {
        cow.mass(finish::horn, 3).on(at).chain({{{side * 42, -40, -8}, 18}, {{side * 88, -48, -4}, 15}, {{side * 116, -82, 2}, 10}, {{side * 108, -128, 6}, 2.4}}, ivory).dye({side * 108, -132, 6}, {26, 40, 30}, 0x9a6a48, 1);
        fur.blend(8).ball({side * 84, -8, -6}, {34, 16, 10}, coat, side * .22).blend(2).hollow({side * 86, -5, 4}, {22, 7, 8}, rose, side * .22);
        Mass& fringe = cow.mass(shaggy, 1.5).on(at);
        for (int i = 0; i < 5; i++) fringe.chain({{{side * (66 + i * 10.), -4. + i * 2.4, 0}, 7}, {{side * (68 + i * 11.), 20. + i * 2, 4}, 6}, {{side * (70 + i * 12.), 38. + i % 2 * 7, 4}, 1.4}}, i % 2 ? light : coat);
    }
    // A broad pink muzzle.
    Mass& muzzle = cow.mass(finish::hide, 12).on(at);
    muzzle.ball({0, 44, 44}, {48, 30, 32}, rose).ball({0, 62, 38}, {38, 20, 28}, rose);
    muzzle.blend(3).hollow({-20, 38, 76}, {8, 6, 10}, 0x8a3040, -.4).hollow({20, 38, 76}, {8, 6, 10}, 0x8a3040, .4);
    muzzle.blend(1.5).hollow(blob("-36,52 | -18,62 0,63 18,62 | 36,52 | 26,76 0,84 -26,76"), 120, 46, 0x7a1832);
    cow.mass({.gloss = .6, .focus = 40, .flesh = .5, .glow = .3}, 0).on(at).ball({0, 78, 50}, {21, 8, 16}, 0xf8607a);
    eyes(cow, fur, at, {.at = {32, -6, 42}, .radius = 21, .iris = 0x8a4a18, .lid = coat, .gaze = {0, .05}, .open = .86, .lower = .8, .stern = -.14, .size = .82, .wing = .6});
    // Her fringe parts just above her eyes.
    Mass& fringe = cow.mass(shaggy, 1.5).on(at);
    for (const int i : {-5, 5, -4, 4, -3, 3, -2, 2, -1, 1, 0}) {
        const double x = i * 8.4;
        fringe.chain({{{x * .5, -62. + std::abs(i) * 1.5, 14. + std::abs(i)}, 10}, {{x * 1.05, -52. + std::abs(i) * 1.6, 54. - std::abs(i) * 3}, 10.5}, {{x * 1.5, -22. + i % 2 * 4 + std::abs(i) * 3, 66. - std::abs(i) * 5}, 1.6}}, i % 2 ? light : mix(coat, light, .35));
    }
}

}  // namespace highland

void lamb(Figure& p) {
    Sculpture one;
    highland::lamb(one, {}, 1);
    one.put(p);
}

// She holds a lamb in her lap.
void highlandCow(Figure& p) {
    using namespace highland;
    Sculpture cow;
    body(cow);
    highland::lamb(cow, Joint({8, -32, 96}, {.tilt = .05}), 1.02);
    for (const double side : {-1., 1.}) {
        cow.mass(shaggy, 6).chain({{{side * 76, -150, 20}, 30}, {{side * 102, -112, 64}, 27}, {{side * 62, -92, 112}, 21}}, mix(coat, light, .5));
        cow.mass(finish::horn, 4).ball({side * 48, -94, 122}, {15, 12, 13}, 0xa87050).ball({side * 46, -80, 120}, {14, 10, 12}, 0xa87050);
    }
    cow.mass(finish::leather, 0).on(Joint({0, -176, 18}, {.nod = pi / 2 - .34})).ring({}, 70, 8, 0xe02440);
    head(cow, Joint({0, -236, 44}, {.turn = -.22, .nod = .05, .tilt = -.06}));
    cow.put(p);
}

}  // namespace art::greeter
