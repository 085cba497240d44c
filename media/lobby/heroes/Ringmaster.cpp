#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/heroes.h"
#include "media/paint/Noise.h"

namespace art::greeter {

namespace circus {

constexpr Colour coat = 0xff9a20, pale = 0xfff0d8, mane = 0xc8480c, red = 0xe01c30, blue = 0x2450d8;

void drum(Sculpture& s) {
    s.mass(finish::lacquer, 2).turnery(blob("0,-116 | 104,-116 | 92,0 | 0,0 |"), {}, red).pattern([](Vec at, Colour) {
        const double around = std::atan2(at.x, at.z) / pi * 6, zigzag = std::abs(around - std::floor(around) - .5) * 2;
        return mix(blue, 0xfff4e0, smooth(-.04, .04, zigzag - .12 - .76 * (at.y + 106) / 96));
    });
    Mass& rims = s.mass(gilded, 0);
    for (const auto& [y, radius] : {std::pair{-114., 106.}, {-6., 95.}}) rims.on(Joint({0, y, 0}, {.nod = pi / 2})).ring({}, radius, 8, 0xffac14);
    for (int i = -2; i <= 2; i++) rims.on({}).ball({std::sin(i * .6) * 105, -96, std::cos(i * .6) * 105}, 7, 0xffac14);
}

void head(Sculpture& s, const Joint& at, double u) {
    Mass& locks = s.mass({.gloss = .16, .focus = 10, .fuzz = .4, .flesh = .4, .relief = 1.2, .width = 2.4, .length = 22}, 7).on(at);
    locks.ball({0, 2, -26}, {u * 1.22, u * 1.2, u * .7}, mane);
    for (const auto& [count, reach, deep] : {std::tuple{13, 1.6, -26.}, {11, 1.34, -4.}})
        for (int i = 0; i < count; i++) {
            const double way = (i + .5) * 2 * pi / count;
            const Point root = dial(way, u * .92), middle = dial(way, u * reach * .8), tip = dial(way + .12 * std::sin(way), u * reach);
            locks.chain({{{root.x, root.y, deep}, u * .27}, {{middle.x, middle.y, deep + 8}, u * .23}, {{tip.x, tip.y, deep}, u * .03}}, i % 2 ? mane : Colour(0xe0681c));
        }
    Mass& fur = beastHead(s, {.joint = at, .size = u, .coat = coat, .mask = pale, .nose = 0x7a2c34, .iris = 0x2aa84a, .muzzle = .36, .broad = 1.25, .high = 1.1, .cheeks = 0,
                              .ears = Ears::round, .ear = 1.05, .eye = 1.2, .gaze = {.12, 0}, .closed = -.1, .stern = -.14, .laugh = .8, .jaw = .08});
    for (const double side : {-1., 1.}) fur.on(at).dye(Vec{side * .38, -.56, .5} * u, Vec{.2, .07, .8} * u, mane, .15, side * .24);
    for (const double x : {-.2, 0., .2}) locks.on(at).chain({{Vec{x, -.8, .3} * u, u * .2}, {Vec{x * 1.6, -1.1, .62} * u, u * .17}, {Vec{x * 3, -.74, .86} * u, u * .03}}, 0xe0681c);
}

void uniform(Sculpture& s) {
    s.mass(finish::cloth, 14).ball({0, -150, 0}, {62, 66, 46}, red).ball({0, -196, 0}, {64, 34, 40}, red)
        .dye({0, -140, 50}, {26, 90, 40}, 0xfff6e8, .08);
    Mass& gold = s.mass(gilded, 1);
    for (const double side : {-1., 1.}) {
        for (const double y : {-186., -164., -142.}) {
            gold.limb({side * 28, y, 42 - std::abs(y + 160) * .1}, 3.4, {side * 50, y - 5, 28}, 3.4, 0xffac14);
            gold.ball({side * 27, y, 43}, 6, 0xffc030);
        }
        gold.ball({side * 66, -214, 4}, {26, 9, 24}, 0xffac14, side * .3);  // on his shoulders
        for (int i = 0; i < 7; i++) {
            const double way = -1.2 + i * .4;
            const Vec from{side * (66 + std::cos(way) * 21), -210 + std::cos(way) * 7, 4 + std::sin(way) * 21};
            gold.limb(from, 4.2, from + Vec{side * 4, 16, 0}, 3.4, 0xffc030);
        }
    }
    bowTie(s, Joint({0, -204, 48}, {.nod = -.2}), 30, blue);
}

}  // namespace circus

// The lion has taken over the ring, and shares what it earns.
void ringmaster(Figure& p) {
    using namespace circus;
    Sculpture s;
    drum(s);
    uniform(s);
    const Vec cane{-104, -128, 62};
    s.mass(finish::lacquer, 0).limb(cane + Vec{-4, 112, 0}, 5, cane + Vec{2, -46, 0}, 5, 0x3a1820);
    s.mass(gilded, 0).ball(cane + Vec{2, -56, 0}, 12, 0xffc030);
    sleeve(s, fist({-60, -200, 6}, {-114, -196, 0}, cane, 38, coat), finish::cloth, red, 0xfff6e8);
    const Joint hat({112, -336, 20}, {.turn = .2, .nod = .3, .tilt = pi + .3});
    topHat(s, hat, 34, 0x2c2a60, red);
    sleeve(s, fist({60, -200, 6}, {112, -206, 20}, {116, -282, 30}, 38, coat), finish::cloth, red, 0xfff6e8);
    head(s, Joint({-4, -272, 30}, {.turn = .2, .nod = .02, .tilt = .08}), 56);
    Mass& gold = s.mass(gilded, 1);
    Dice dice(5);
    for (const auto& [x, y] : {std::pair{100., -352.}, {126., -356.}, {84., -384.}, {113., -386.}, {142., -380.}, {70., -416.}, {100., -426.}, {132., -420.}})  // it pours out of his hat
        goldCoin(gold, Joint({x, y, 20 + dice.between(-8, 8)}, {.turn = dice.between(-.8, .8), .nod = dice.between(-.8, .8), .tilt = dice.between(0, 6)}), 15);
    s.put(p);
}

}  // namespace art::greeter
