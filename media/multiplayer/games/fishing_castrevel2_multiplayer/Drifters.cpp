#include "media/multiplayer/games/fishing_castrevel2_multiplayer/Flesh.h"
#include "media/multiplayer/games/fishing_castrevel2_multiplayer/Swimmers.h"
#include "media/parts/Motion.h"

namespace art::fishing_castrevel2_multiplayer {

// It shoots ahead with its mantle first; in a thrust the arms close behind it.
void squid(Figure& figure, double phase) {
    Sculpture squid;
    const double spread = 1 - .75 * pulse(phase);
    Mass& arms = squid.mass(sleek, 2);
    for (int i = 0; i < 6; ++i) {
        const double side = (i - 2.5) / 2.5, wave = 2 * std::sin(fullTurn * phase + i), reach = 42 + 6 * std::cos(i * 2.);
        arms.chain({{{52, 24 + 6 * side, 2}, 4.4}, {{52 - reach * .5, 24 + side * (8 + 8 * spread) + wave, 4. * (i % 2)}, 3}, {{52 - reach, 24 + side * (5 + 14 * spread) - wave, 0}, 1.7}}, i % 2 ? 0xff78dc : 0xd83cc0);
    }
    Mass& body = squid.mass(sleek, 5).chain({{{60, 24, 0}, 12}, {{82, 24, 0}, 13.5}, {{102, 24, 0}, 8}, {{115, 24, 0}, 2}}, 0xe030c0).ball({53, 24, 0}, {11, 12, 11}, 0xe030c0);
    for (const double side : {-1., 1.}) body.blend(3).ball({98, 24 + side * 11, -2}, {11, 8, 3}, 0xff70dc, side * .6);
    for (const Vec& spot : {Vec{74, 16, 10}, {84, 22, 13}, {93, 17, 9}, {80, 30, 12}, {96, 27, 9}, {70, 24, 13}}) body.dye(spot, {2.6, 2.2, 5}, 0xffd8f8, .2);
    sideEye(squid, body, {{53, 21, 8}, 7.6, 0xffb820, 0xd83cc0, 0, moment(phase, .6, .16)});
    squid.put(figure);
}

// A lampshade from the hall that has learnt to swim: its light never went out.
void jellyfish(Figure& figure, double phase) {
    Sculpture lamp;
    const double squeeze = pulse(phase), half = 37 - 6 * squeeze, top = 5 - 2 * squeeze, rim = 48 + 5 * squeeze;
    Mass& threads = lamp.mass({.gloss = .6, .focus = 30, .fuzz = .3, .glow = .3}, 0);
    for (int i = 0; i < 7; ++i) {
        const double share = (i - 3) / 3., x = 42 + share * half * .78, drift = 3.4 * std::sin(fullTurn * phase + i * 1.3);
        threads.chain({{{x, rim - 6, 0}, 3}, {{x + drift, rim + 18, 4}, 2.6}, {{x - drift, rim + 34, 2}, 2.2}, {{x + drift * .6, rim + 42 + 7 * std::cos(i * 2.), 0}, 1.2}}, i % 2 ? 0xfff0b0 : 0xffa038);
    }
    Mass& shade = lamp.mass({.gloss = .9, .focus = 40, .fuzz = .4, .flesh = .5, .glow = .22}, 3);
    shade.ball({42, rim, 0}, {half, rim - top, half * .8}, 0xff9a28).hollow({42, rim + 30, 0}, {half * 1.6, 30, half * 1.6}, 0xb02c50);
    shade.pattern([=](Vec at, Colour before) {
        const double side = std::atan2(at.x - 42, std::max(1., at.z)), height = (rim - at.y) / (rim - top);
        const Colour silk = mix(before, height > .6 ? 0xfff0a0 : 0xe83c58, height > .6 ? (height - .6) * 2 : .7 * (1 - height / .6));
        return mix(silk, 0x9a1c38, .6 * std::pow(.5 + .5 * std::cos(side * 8), 8));
    });
    Mass& gold = lamp.mass(finish::metal, 0).ball({42, top, 0}, 4, 0xffb01c);
    for (int i = -3; i <= 3; ++i) gold.ball({42 + half * std::sin(i * .5), rim + 2, half * .8 * std::cos(i * .5)}, 3.2, 0xffb01c);
    lamp.put(figure);
    figure.lamp({42, rim - 12}, 40, {0xffb040, .3});
}

// A hunting horn with somebody at home.
void nautilus(Figure& figure, double phase) {
    Sculpture horn;
    const double breath = swing(phase);
    Mass& arms = horn.mass(sleek, 2);
    for (int i = 0; i < 5; ++i) {
        const double y = 54 + 6 * i, wave = 4 * std::sin(fullTurn * phase + i * .9);
        arms.chain({{{78, y, 4}, 4.4}, {{91, y + wave * .4 + i - 3, 6}, 3.2}, {{104 + 3 * breath, y + wave + 2 * (i - 2), 4}, 1.8}}, i % 2 ? 0xffb0a8 : 0xf06a88);
    }
    Mass& shell = horn.mass({.gloss = .9, .focus = 50, .fuzz = .3, .flesh = .3}, 6).ball({46, 46, 0}, {43, 42, 26}, 0xfff4e0);
    shell.blend(8).ball({72, 32, 4}, {18, 20, 22}, 0xfff4e0).pattern([](Vec at, Colour before) {
        const double x = at.x - 48, y = at.y - 44, far = std::hypot(x, y), angle = std::atan2(y, x);
        if (far < 13) return std::sin(angle - far * .55) > .3 ? mix(before, 0xc84818, .85) : before;
        if (x > 0 && y > -8) return before;
        return std::sin(angle * 9 + far * .07) > .1 - far * .004 ? Colour(0xf0501c) : before;
    });
    Mass& head = horn.mass(sleek, 4).ball({78, 63, 6}, {13, 20, 18}, 0xf0688c);
    horn.mass(finish::metal, 0).chain({{{80, 45, 22}, 3}, {{92, 40, 14}, 3}, {{91, 27, 8}, 2.8}}, 0xffb01c);
    sideEye(horn, head, {{80, 60, 19}, 8.4, 0x48a828, 0xf0688c, 0, moment(phase, .5, .16)});
    horn.put(figure);
}

}  // namespace art::fishing_castrevel2_multiplayer
