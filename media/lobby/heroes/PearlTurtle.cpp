#include "media/lobby/heroes/heroes.h"
#include "media/parts/Eyeballs.h"

namespace art::greeter {

namespace turtle {

constexpr Colour skin = 0x24c8a8, pale = 0xe0ffd8, shell = 0xf0682c, rim = 0xffb050, plastron = 0xffdc90, horn = 0xffd878, lustre = 0xfff4fa;
constexpr Finish wet{.gloss = .45, .focus = 40, .fuzz = .3, .flesh = .35}, nacre{.gloss = .9, .focus = 30, .fuzz = .6, .flesh = .5, .glow = .05};

// Scales in darker green, where `above` says so.
void mottle(Mass& hide, double above = 1e3) {
    hide.on({}).pattern([=](Vec at, Colour before) {
        const double row = std::floor((at.y + 400) / 15), x = (at.x + at.z * .5 + 400) / 17 + std::fmod(row, 2) * .5, off = std::hypot(x - std::floor(x) - .5, ((at.y + 400) / 15 - row - .5) * .9);
        return at.y < above && before.r < .4 ? mix(before, 0x08787c, .62 * smooth(.42, .3, off)) : before;
    });
}

void trunk(Sculpture& beast) {
    beast.mass(finish::horn, 10).ball({0, -156, -30}, {138, 146, 48}, shell).pattern([](Vec at, Colour before) {
        const double out = std::hypot(at.x / 138, (at.y + 156) / 146), share = std::atan2(at.x, at.y + 156) * 11 / pi;
        return out > .8 ? mix(rim, 0xa83818, smooth(.42, .5, std::abs(share - std::floor(share) - .5))) : before;
    });
    beast.mass(finish::horn, 0).on(Joint({0, -156, -22})).ring({}, 128, 14, rim).pattern([](Vec at, Colour before) {
        const double share = std::atan2(at.x, at.y) * 11 / pi;
        return mix(0xa83818, before, smooth(.04, .09, std::abs(share - std::round(share))));
    });
    beast.mass(finish::hide, 12).ball({0, -142, 6}, {92, 112, 44}, plastron).pattern([](Vec at, Colour before) {
        const double row = (at.y + 250) / 44;
        return row - std::floor(row) < .07 || std::abs(at.x) < 1.6 ? before * .72 : before;
    });
    Mass& feet = beast.mass(wet, 10);
    for (const double side : {-1., 1.}) feet.limb({side * 50, -40, 10}, 26, {side * 84, -18, 44}, 24, skin).ball({side * 96, -14, 56}, {30, 16, 26}, skin, side * .2);
    mottle(feet);
}

// Broad and flat, around what it holds.
void flipper(Sculpture& beast, double side) {
    Mass& hide = beast.mass(wet, 10);
    hide.chain({{{side * 58, -208, 14}, 24}, {{side * 104, -170, 46}, 20}, {{side * 92, -136, 84}, 18}}, skin);
    hide.ball({side * 66, -112, 110}, {21, 52, 11}, skin, side * .9);
    mottle(hide);
}

void head(Sculpture& beast, const Joint& at) {
    Mass& hide = beast.mass(wet, 14);
    hide.limb({0, -216, 0}, 46, {0, -262, 12}, 44, skin);
    hide.on(at).ball({}, {64, 66, 60}, skin).ball({0, 24, 24}, {50, 36, 52}, skin);
    hide.blend(8).ball({0, 46, 26}, {38, 20, 42}, pale);
    hide.blend(5).ball({0, 18, 70}, {24, 17, 20}, horn).ball({0, 32, 84}, {8, 10, 7}, horn);  // its beak
    hide.blend(1.5).hollow(blob("-38,20 | -20,34 -8,35 0,44 8,35 20,34 | 38,20 | 26,50 0,60 -26,50"), 110, 36, 0x7a1838);
    beast.mass({.gloss = .6, .focus = 40, .flesh = .5, .glow = .3}, 0).on(at).ball({0, 54, 46}, {18, 7, 16}, 0xf8708a);
    eyes(beast, hide, at, {.at = {29, -14, 40}, .radius = 21, .iris = 0x9a4af0, .lid = skin, .gaze = {.05, .06}, .open = .92, .lower = .8, .stern = -.12, .size = .8, .wing = .6});
    for (const double side : {-1., 1.}) {
        hide.on(at).dye({side * 46, 14, 44}, {16, 11, 26}, {0xff7a9a, .7}, 1.2);
        beast.mass(finish::cloth, 0).on(at).ball(hide.front({side * 7, 12}), {2.6, 3.4, 1.6}, skin * .35);
    }
    mottle(hide, -330);
    for (const int i : {-3, -2, -1, 1, 2, 3}) beast.mass(nacre, 0).on(at).ball(hide.front({i * 15., -46. + i * i * 2.2}) + Vec{0, 0, 3}, 8.5 - std::abs(i) * .6, lustre);
    const Joint brow = at.at({0, -58, 40}, {.nod = -.45});
    beast.mass({.gloss = .2, .focus = 20, .fuzz = .4, .flesh = .5, .relief = 1, .width = 3, .length = 3}, 3).on(brow).plate(star({0, 0}, 5, 31, 14), 2, 13, 6, 0xff7038);
    beast.mass(nacre, 0).on(brow).ball({0, 0, 10}, 8, lustre);
}

}  // namespace turtle

// It has found the largest pearl of the sea, and won't let go.
void pearlTurtle(Figure& p) {
    using namespace turtle;
    Sculpture beast;
    trunk(beast);
    beast.mass(nacre, 0).ball({0, -122, 72}, 68, 0xf4e0f0).dye({34, -84, 120}, {64, 56, 80}, {0xff80c8, .7}, 1.4).dye({-44, -92, 110}, {44, 64, 80}, {0x70c0ff, .7}, 1.4);
    for (const double side : {-1., 1.}) flipper(beast, side);
    head(beast, Joint({0, -300, 30}, {.turn = .16, .nod = .05, .tilt = .07}));
    for (int i = -5; i <= 5; i++) beast.mass(nacre, 0).ball({i * 11., -214 - i * i * 1.2, 62 - i * i * .9}, 8.5, lustre);
    beast.put(p);
    for (const auto& [x, y, size] : {std::tuple{-30., -160., 20.}, {40., -98., 12.}}) p.mark(star({x, y}, 4, size, size * .16), white);
}

}  // namespace art::greeter
