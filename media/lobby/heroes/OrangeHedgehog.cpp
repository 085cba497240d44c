#include "media/lobby/heroes/Props.h"
#include "media/lobby/heroes/heroes.h"

namespace art::greeter {

namespace hedgehog {

constexpr Colour coat = 0xffd49c, pale = 0xfff4e0, bark = 0x6a3414, tip = 0xffe4b0;

void orange(Sculpture& s, Vec at, double radius) {
    s.mass({.gloss = .35, .focus = 30, .fuzz = .2, .flesh = .5, .relief = .4, .width = 2, .length = 2}, 0).ball(at, radius, 0xff8408);
    s.mass(finish::silk, radius * .06).on(Joint(at + Vec{radius * .2, -radius * .98, radius * .2}, {.tilt = .5})).ball({radius * .5, 0, 0}, {radius * .5, radius * .2, radius * .08}, 0x2cae28, -.3);
}

// What fell from the tree stays where it fell.
void spines(Sculpture& s) {
    Mass& quills = s.mass({.gloss = .25, .focus = 20, .fuzz = .3, .flesh = .2}, 1);
    const Vec heart{0, -158, -20};
    quills.ball(heart, {104, 118, 54}, bark);
    constexpr int count = 300;
    for (int i = 0; i < count; i++) {
        const double y = 1 - 2 * (i + .5) / count, out = std::sqrt(1 - y * y), way = i * 2.39996;
        const Vec to{out * std::cos(way), y, out * std::sin(way)};
        if (to.z > .6 || to.z < -.7 || to.y > .72) continue;
        quills.limb(heart + Vec{to.x * 94, to.y * 106, to.z * 50}, 9, heart + Vec{to.x * 160, to.y * 176, to.z * 90}, 1.4, bark);
    }
    quills.pattern([=](Vec at, Colour before) { return mix(before, tip, smooth(126, 160, std::hypot(at.x - heart.x, (at.y - heart.y) * .92, (at.z - heart.z) * 1.6))); });
    for (const auto& [way, reach, size] : {std::tuple{-1.3, 140., 28.}, {-.62, 150., 25.}, {.1, 164., 29.}, {.8, 146., 26.}, {1.46, 138., 29.}})
        orange(s, heart + Vec{std::sin(way) * reach, -std::cos(way) * reach, 34}, size);
}

// Its fringe is of spines, too.
void fringe(Sculpture& s, const Joint& skull) {
    Mass& quills = s.mass({.gloss = .25, .focus = 20, .fuzz = .3, .flesh = .2}, 1).on(skull);
    for (int row = 0; row < 4; row++)
        for (int i = -5 + row / 2; i <= 5 - row / 2; i++) {
            const double way = (i + row % 2 * .5) * .22, up = .78 + row * .22;
            const Vec root{std::sin(way) * 74, -72 * std::sin(up) + std::abs(way) * 12, 66 * std::cos(up) * std::cos(way)};
            quills.limb(root, 9, root + Vec{std::sin(way) * 30, -30. - row * 4, 16 - row * 8.}, 1.4, bark);
        }
    quills.pattern([](Vec at, Colour before) { return mix(before, tip, smooth(92, 112, length(at))); });
}

}  // namespace hedgehog

// It gathers oranges on its spines, and hugs the one that it can reach.
void orangeHedgehog(Figure& p) {
    using namespace hedgehog;
    Sculpture s;
    spines(s);
    sitting(s, {.coat = coat, .belly = pale, .foot = coat, .pad = 0xf08a78});
    orange(s, {0, -88, 92}, 46);
    for (const double side : {-1., 1.})
        paw(s, {}, {.from = {side * 56, -142, 14}, .elbow = {side * 82, -100, 54}, .to = {side * 38, -84, 128}, .width = 38, .coat = coat, .foot = coat, .way = {-side, -.15, .1}});
    const Joint skull({0, -200, 34}, {.turn = .2, .nod = .03, .tilt = .08});
    fringe(s, skull);
    beastHead(s, {.joint = skull, .size = 74, .coat = coat, .mask = pale, .nose = 0x3a1c1c, .iris = 0x8a4a18, .muzzle = .46, .broad = .85, .cheeks = 0,
                  .ears = Ears::round, .ear = .62, .within = 0xff9a88, .eye = 1.45, .closed = -.2, .laugh = .8, .jaw = .05});
    s.put(p);
}

}  // namespace art::greeter
