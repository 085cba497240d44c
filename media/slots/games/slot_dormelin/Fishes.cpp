#include "media/parts/Creatures.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_dormelin/Symbols.h"

namespace art::slot_dormelin {

// Fins stand upright along a fish, which swims towards its joint's z: x of their outline runs from nose to tail.
static Joint upright(const Joint& fish, double bend = 0) { return fish.at({}, {.turn = pi / 2 + bend}); }

void shark(Figure& figure, double phase) {
    const Colour blue = 0x3890f4, pale = 0xf4f8ff, tipped = 0x1c3c90;
    const double beat = swing(phase, 2);
    const Joint fish({56, 70, 10}, {.turn = -.78, .nod = .06, .tilt = .06 + .04 * beat});
    Sculpture sculpture;
    Mass& skin = sculpture.mass(finish::skin, 10).on(fish);
    skin.ball({0, 0, 6}, {31, 30, 40}, blue).limb({0, -4, 20}, 26, {0, -10, 46}, 14, blue).ball({0, 15, 22}, {21, 13, 24}, blue).chain({{{0, 0, -10}, 28}, {{0, -2, -50}, 17}, {{beat * 4, -6, -84}, 7}}, blue);
    skin.blend(3).on(upright(fish)).plate(blob("-8,-22 | 18,-64 | 22,-42 34,-20 |"), 0, 7, 3, blue);
    skin.on(fish.at({0, 0, -66}, {.turn = pi / 2 + .3 * beat})).plate(blob("4,-8 | 26,-50 38,-54 | 34,-24 30,-4 | 38,16 46,34 | 24,24 8,4 |"), 0, 7, 3, blue);
    for (const double side : {-1., 1.})
        skin.on(fish.at({side * 22, 14, 4}, {.turn = side * .5, .tilt = side * (.7 + .16 * beat)})).plate(blob(side > 0 ? Line("-6,-10 | 22,-8 42,6 | 22,10 -4,12 |") : Line("6,-10 | -22,-8 -42,6 | -22,10 4,12 |")), 0, 7, 3, blue);
    skin.on(fish).dye({0, 30, 20}, {36, 27, 76}, pale, .14).dye({0, -62, -14}, {30, 18, 40}, tipped, .3);
    grin(sculpture, skin, fish, {.at = {0, 5}, .half = 18, .open = .6 + .2 * pulse(phase, 2), .teeth = 6, .deep = .6});
    sideEyes(sculpture, skin, fish, {.at = {20, -11, 27}, .radius = 10, .iris = 0x2860c8, .lid = blue * .8, .gaze = {-.1, 0}, .open = .84, .lower = .66, .stern = .3, .size = .74}, .6);
    sculpture.put(figure);
    figure.outline({0x061438, .95});
}

void angelfish(Figure& figure, double phase) {
    const Colour gold = 0xffcc14;
    const double beat = swing(phase, 3);
    const Joint fish({62, 67, 0}, {.turn = -.84, .tilt = .03 * beat});
    Sculpture sculpture;
    Mass& skin = sculpture.mass(finish::scales, 7).on(fish);
    skin.ball({0, 0, 0}, {21, 38, 42}, gold).ball({0, 4, 32}, {14, 16, 20}, gold);
    skin.pattern([](Vec p, Colour before) {
        for (const double at : {16., -6., -28.}) {
            const double off = std::abs(p.z - at + .004 * p.y * p.y);
            if (off < 3.2) return Colour(0x1c60f0);
            if (off < 5.2) return Colour(0xeefcff);
        }
        return before;
    });
    Mass& fins = sculpture.mass(finish::silk, 2).on(upright(fish));
    for (const double side : {-1., 1.}) {
        const double sway = 3 * beat;
        fins.plate(blob({{-10, side * 32, true}, {16, side * 56}, {50, side * 62}, {78 + sway, side * 58, true}, {60, side * 40}, {36, side * 16, true}}), 0, 5, 2.4, 0xffa010);
    }
    fins.on(fish.at({0, 0, -36}, {.turn = pi / 2 + .3 * beat})).plate(blob("0,-8 | 26,-26 46,-30 | 38,0 46,30 | 26,26 0,8 |"), 0, 5, 2.4, 0xffa010);
    fins.pattern([](Vec p, Colour before) { return std::sin(std::atan2(p.y, p.x + 30) * 44) > .3 ? mix(before, 0xffe048, .8) : before; });
    sculpture.mass(finish::silk, 2).on(fish.at({21, 10, 2}, {.turn = .7, .tilt = .3 + .3 * beat})).ball({12, 0, 0}, {14, 8, 2.4}, 0xff8a18);
    sculpture.mass(finish::skin, 3).on(fish).ring({0, 6, 51}, 4.6, 3, 0xff6a5c);
    sideEyes(sculpture, skin, fish, {.at = {15, -7, 21}, .radius = 10, .iris = 0x1880f0, .lid = 0xf0a810, .gaze = {-.1, 0}, .open = .9, .lower = .74, .size = .74}, .8);
    sculpture.put(figure);
    figure.outline({0x1c1c40, .95});
    for (int i = 0; i < 2; i++) bubble(figure, {14. + i * 6, 40 - i * 16 - 8 * pulse(phase)}, 3.4 + i * 1.6);
}

}  // namespace art::slot_dormelin
