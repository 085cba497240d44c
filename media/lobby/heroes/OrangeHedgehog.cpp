/*
 * Paints a hedgehog with fruit stuck on his spines and one more orange hugged to his belly. The
 * spines fan out behind everything else from one shared point, heart, and spine turns an angle and
 * a reach into a place on that fan for needles, oranges and blossoms alike. orangeHedgehog then
 * adds feet, furry body and face, and ends with the hugged orange and the two paws over it.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Citrus.h"
#include "media/parts/Faces.h"
#include "media/parts/Fur.h"
#include "media/parts/Plants.h"

namespace art::greeter {

namespace hedgehog {

constexpr Hue coat{0xfff6e0, 0xffdcac, 0xc8844c};
constexpr Point heart{0, -168};

// Angle 0 points straight up and positive angles lean to the right. Heights are stretched by 1.12,
// so the fan is taller than it is wide: spine(0, 100) lies at {0, -168 - 112}, which is {0, -280}.
Point spine(double angle, double reach) { return heart + Point{std::sin(angle) * reach, -std::cos(angle) * reach * 1.12}; }

// The hedgehog's spines, on which oranges, leaves and blossoms are stuck.
void spines(Figure& p) {
    // The longest row goes first and the shorter ones cover it, with reaches of 158, 141, 124 and
    // 107. Odd rows are shifted by half a step to fill the gaps. An even row spans 11 * .235 =
    // 2.585 radians to either side, which leaves the bottom open for the feet.
    for (int row = 0; row < 4; ++row) {
        const double reach = 158. - row * 17;
        for (int i = -11; i <= 11; ++i) {
            const double angle = (i + row % 2 * .5) * .235;
            p.add(matter::horn, leaf(spine(angle, reach * .4), spine(angle, reach), 10, i * .3), along(spine(angle, reach * .5), spine(angle, reach), {{0, 0x4a2412}, {.6, row % 2 ? 0x9a5a2c : 0x7a4020}, {1, 0xffe8bc}}));
        }
    }
    for (const auto& [angle, reach, size] : {std::tuple{-2.02, 128., 25.}, {-1.3, 134., 29.}, {-.56, 138., 27.}, {.14, 132., 31.}, {.86, 138., 27.}, {1.54, 132., 29.}, {2.18, 124., 23.}}) {
        const Point at = spine(angle, reach);
        // The needle starts at the heart and ends 1.25 sizes beyond the orange's centre. Painted
        // before the fruit, it is hidden in the middle and shows its tip, as if it had gone
        // through.
        p.add(matter::horn, leaf(heart, spine(angle, reach + size * 1.25), 9), along(at, spine(angle, reach + size * 1.25), {0x7a4020, 0xffe8bc}));
        greenLeaf(p, at - Point{0, size * .8}, at + Point{size * 1.1, -size * 1.5}, size * .3);
        orange(p, at, size);
    }
    for (const auto& [angle, reach] : {std::pair{-1.66, 138.}, {-.9, 150.}, {.5, 148.}, {1.2, 146.}}) blossom(p, spine(angle, reach), 14, white, 5, angle);
}

void face(Figure& p) {
    const Point at{0, -196};
    for (const double side : {-1., 1.}) p.add(matter::fur, disc(at + Point{side * 58, -44}, 19), lit(at + Point{side * 54, -52}, 24, coat), painted(disc(at + Point{side * 58, -41}, 11), 0xffa08a));
    Clay(p).mass(blob({at + Point{-60, -34}, at + Point{0, -62}, at + Point{60, -34}, at + Point{70, 12}, at + Point{40, 50}, at + Point{-40, 50}, at + Point{-70, 12}}), .75)
        .mass(oval(at + Point{-26, 22}, 36, 27), .8).mass(oval(at + Point{26, 22}, 36, 27), .8).mass(oval(at + Point{0, 8}, 24, 20), .9)
        .finish(matter::fur, all({filled(lit(at - Point{10, 16}, 92, coat)), dab(at + Point{0, 26}, 56, 26, coat.light)}));
    for (int i = -4; i <= 4; ++i)  // the hedgehog's fringe is of spines, too
        p.add(matter::horn, leaf(at + Point{i * 11., -66 + std::abs(i) * 3.4}, at + Point{i * 13., -34 + std::abs(i) * 2. + i % 2 * 5}, 8), along(at + Point{0, -66}, at + Point{0, -32}, {0x5a2c14, 0xb8743c, 0xffe0a8}));
    for (const double side : {-1., 1.}) {
        merryEye(p, {.at = at + Point{side * 28, -12}, .size = 18, .iris = 0x7a4418, .lid = coat.body, .gaze = {.1, .02}, .hooded = .04});
        p.smudge(oval(at + Point{side * 50, 16}, 12, 8), {0xff6a50, .5}, 3);
    }
    laugh(p, {.lip = {at + Point{-26, 25}, at + Point{-13, 31}, at + Point{0, 27}, at + Point{13, 31}, at + Point{26, 25}}, .depth = 22, .teeth = 0});
    p.add(matter::wax, oval(at + Point{0, 5}, 15, 12), lit(at + Point{-4, 1}, 18, {0x8a6a70, 0x34181c, 0x100608}));
}

// The last bone point is the paw itself, and the one before the bend sets where the arm begins;
// the code reads bones[1] for light and direction, so at least two points are needed. The outer
// fingers reach 13 - 9 * .3 = 10.3, the middle one 13.
void paw(Figure& p, const Line& bones) {
    const Point at = bones.back();
    p.add(matter::fur, together({disc(bones[0], 16), strand(bones, 34, 25), disc(at, 15)}), lit(bones[1] - Point{4, 10}, 50, coat));
    const double angle = angleOf(bones[1], at);
    for (const double aside : {-9., 0., 9.}) {
        const Point root = polar(at, angle + pi / 2, aside);
        p.add(matter::fur, wire({root, polar(root, angle, 13 - std::abs(aside) * .3)}, 9.5), lit(root, 16, coat));
    }
}

}  // namespace hedgehog

// A hedgehog who gathers oranges on his spines, and hugs the one that he can reach.
void orangeHedgehog(Figure& p) {
    using namespace hedgehog;
    spines(p);
    for (const double side : {-1., 1.}) {
        p.add(matter::fur, oval({side * 42, -12}, 33, 17, side * .12), lit({side * 36, -20}, 36, coat));
        for (const double toe : {-10., 0., 10.}) p.mark(drawn(curve({{side * 48 + toe, -10}, {side * 50 + toe * 1.1, 2}}), alpha(coat.deep, .8), 2));
    }
    Clay(p).mass(blob("-46,-170 46,-170 74,-100 70,-40 40,-10 -40,-10 -70,-40 -74,-100"), .8).finish(matter::fur, all({filled(lit({-14, -110}, 110, coat)), dab({0, -70}, 54, 60, alpha(coat.light, .9)),
        hairs(1500, {-80, -175}, {80, 0}, {.colours = {{0, coat.deep}, {1, white}}, .length = 13, .thickness = .8, .strength = .55, .direction = awayFrom({0, -220})})}));
    face(p);
    orange(p, {0, -86}, 42);
    // Both paws have to come after the orange to lie on it. They end at x -38 and 38, some 38.2
    // from its centre, within its size of 42.
    paw(p, {{-54, -138}, {-70, -96}, {-38, -82}});
    paw(p, {{54, -138}, {70, -96}, {38, -82}});
}

}  // namespace art::greeter
