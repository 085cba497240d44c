#include "media/parts/Fowl.h"
#include "media/parts/Cloth.h"
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/parts/Goldsmith.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_ovanthe/Symbols.h"

namespace art::slot_ovanthe {

void jewelledEgg(Figure& figure, double phase) {
    constexpr Colour enamel = 0xe82c90, gilt = 0xffb070;
    const Joint seam({75, 64, 0}, {.turn = .1 * swing(phase), .nod = .14}), lid = seam.at({0, -9 * pulse(phase), 0});
    const auto trellis = [](Vec at, Colour before) {
        const double around = std::atan2(at.x, at.z) / pi * 6, up = at.y / 17;
        const double one = around + up, other = around - up;
        return std::min(std::abs(one - std::round(one)), std::abs(other - std::round(other))) < .07 ? gilt : before;
    };
    Sculpture egg;
    egg.mass(finish::metal, 1).on(seam).turnery(blob("0,34 | 10,36 | 24,44 | 0,44 |"), {}, gilt);
    egg.mass(finish::lacquer, 0).on(seam).turnery(blob("37,0 | 33,22 20,37 | 0,40 | 0,0 |"), {}, enamel).pattern(trellis);
    egg.mass(finish::lacquer, 0).on(lid).turnery(blob("0,-52 | 12,-49 28,-32 37,0 | 0,0 |"), {}, enamel).pattern(trellis);
    egg.mass({.fuzz = .3, .glow = .8}, 0).on(seam).ball({0, -2, 0}, {33, 9, 33}, 0xfff0a0);  // it shines where it opens
    for (const Joint& edge : {seam, lid}) egg.mass(finish::metal, 0).on(edge.at({0, 0, 0}, {.nod = pi / 2})).ring({}, 37, 2.4, gilt);
    Mass& pearls = egg.mass(finish::lacquer, 0).on(seam);
    for (int i = 0; i < 18; i++) pearls.ball({38 * std::sin(i * pi / 9), 5, 38 * std::cos(i * pi / 9)}, 2.8, 0xfff4ec);
    jewel(egg, seam, {0, 6, 40}, 8, 0x2878ff, gilt);
    for (const double x : {-.5, .5}) jewel(egg, lid.at({}, {.turn = x}), {0, -24, 31}, 4, 0x58e0d0, gilt);
    egg.mass(finish::lacquer).on(lid).ball({0, -54, 0}, 5.4, 0xfff4f0);
    egg.put(figure);
    figure.shine({75, 58}, 44, {0xfff0b0, .7 * pulse(phase)});
    nameplate(figure, "SCATTER", scatterViolet, metal::roseGold, {75, 118});
    figure.outline({0x38082c, .95});
    figure.halo({75, 60}, 64, {{0, {0xffd2ea, .9}}, {1, {0xffd2ea, 0}}});
}

// The key alone: two great rings and a bit, seen from afar.
void windingKey(Figure& figure, double phase) {
    const auto wound = [&](const Shape& shape) { return scaled(shape, {75, 0}, 1 - .25 * pulse(phase, 2), 1); };
    figure.add(matter::cast(metal::gold), together({wire("75,46 75,112", 17), plate(60, 74, 30, 9, 4)}));
    for (const double x : {40., 110.}) figure.add(matter::cast(metal::gold),
                                                  wound(together({ring({x, 36}, 35, 16), wire({{lerp(x, 75, .55), 44}, {75, 50}}, 18)})));
    cabochon(figure, {75, 46}, 15, 16, 0xff3c88, metal::gold);
    figure.shine({30 + 90 * phase, 30}, 30, {0xffffff, .8 * pulse(phase)});
    nameplate(figure, "WILD", wildGreen, metal::roseGold, {75, 118});
    figure.outline({0x3c1408, .95});
}

void cage(Figure& figure, Point hook, double size, bool open, double turn) {
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, turn), hook); };
    if (!open) {
        Sculpture bird;
        const Joint joint({hook.x, hook.y, 0}, {.tilt = turn});
        const auto at = [size](double x, double y, double z) { return Vec{x, y, z} * size; };
        bird.mass(finish::wood, 0).on(joint).limb(at(-26, 91, 0), 1.8 * size, at(26, 91, 0), 1.8 * size, 0xb87040);
        Mass& body = bird.mass(finish::lacquer, 5 * size).on(joint).ball(at(2, 76, 0), Vec{17, 13.4, 12} * size, 0xffd828, .3);
        body.limb(at(14, 78, -2), 5 * size, at(34, 74, -4), 2.4 * size, 0xf8a018).blend(size).ball(at(8, 77, 10), Vec{12, 6.4, 4} * size, 0xf8a018, .2);
        fowlHead(bird, {.joint = joint.at(at(-8, 61, 6), {.turn = -.5, .tilt = -.04}), .size = 12 * size, .plumage = 0xffe038, .beak = 0xf06818, .length = .7, .deep = .24, .open = 0, .iris = 0x6a3a14, .eye = 1.15, .plumes = finish::lacquer});
        bird.put(figure);
    }
    std::vector<Shape> bars{ring({0, 6}, 7, 4), disc({0, 16}, 5), wire("-40,50 0,47 40,50", 3)};
    for (const double x : {-42., -30., -16., 0., 16., 30., 42.}) {
        const bool door = std::abs(x) < 20;
        bars.push_back(door ? wire({{0, 18}, {x * .7, 28}, {x, 48}}, 2.4) : wire({{0, 18}, {x * .7, 28}, {x, 56}, {x, 104}}, 2.8));
    }
    if (open) bars.push_back(wire("-16,48 | -50,56 | -50,104 | -16,100", 2.4));
    figure.add(matter::cast(metal::gold), laid(together(bars)));
    figure.add(matter::porcelain, laid(plate(-47, 100, 94, 20, 7)), white, [&](cairo_t* c) {
        for (double x = -36; x < 40; x += 18) painted(laid(star({x, 110}, 6, 7.4, 3)), cobalt)(c);
    });
}

void birdcage(Figure& figure, double phase) {
    const double turn = .1 * swing(phase, 2);
    figure.mark(turned(blob("33,108 | 33,60 46,33 75,23 104,33 117,60 117,108 |"), {75, 5}, turn), down(22, 108, {0x9848d8, 0x401878}));
    cage(figure, {75, 5}, 1.02, false, turn);
    bow(figure, {75, 24}, 15, 0xff68a8, swing(phase, 2));
    figure.outline({0x241030, .95});
}

void paintedFeather(Figure& figure, double phase) {
    const auto laid = [&](const Shape& shape) { return turned(shape, {75, 70}, .72 + .14 * swing(phase, 2)); };
    const Shape vane = blob("75,-8 | 96,10 104,40 | 96,48 | 103,54 98,78 | 88,82 | 94,88 75,114 | 56,92 50,72 | 58,68 | 47,60 47,34 56,8");
    figure.add(matter::porcelain, laid(vane), along({116, 16}, {46, 104}, {0xff8838, 0xffd848, 0xfff8e8}), [&](cairo_t* c) {
        for (double y = 30; y < 116; y += 8) drawn(laid(curve({{44, y - 26}, {75, y, corner}, {106, y - 26}})), {0xc04810, .55}, 1.2)(c);
        for (const auto& [radius, colour] : {std::pair{19., 0x18b8a8u}, {13., 0xfff0c0u}, {9., 0x2040c8u}})
            painted(laid(oval({75, 26}, radius * .9, radius * 1.15)), colour)(c);
    });
    figure.add(matter::cast(metal::roseGold), laid(strand("75,146 75,110 75,46", 6, 1.5)));
    figure.outline({0x381408, .95});
}

}  // namespace art::slot_ovanthe
