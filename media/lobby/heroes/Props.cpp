#include "media/lobby/heroes/Props.h"

namespace art {

namespace {

constexpr Colour bright = 0xffac14, deep = 0xec800a;

}  // namespace

void goldCoin(Mass& gold, const Joint& at, double radius) {
    gold.on(at).blend(0).plate(disc({0, 0}, radius * .9), 0, radius * .16, radius * .03, deep);
    gold.blend(radius * .06).ring({}, radius * .9, radius * .12, bright);
    gold.plate(star({0, 0}, 5, radius * .62, radius * .28), radius * .1, radius * .12, radius * .05, 0xffd850);
}

void crown(Sculpture& sculpture, const Joint& at, double radius, double high) {
    constexpr Colour jewels[]{0xff2a5a, 0x14c8e0, 0x2ac85a};
    Mass& metal = sculpture.mass(gilded, radius * .06);
    Mass& gems = sculpture.mass({.gloss = 1.2, .focus = 60, .flesh = .6, .glow = .35}, 0);
    const auto place = [&](int i, double out) { return Vec{std::sin(i * pi / 4), 0, std::cos(i * pi / 4)} * (radius * out); };
    for (int i = 0; i < 8; i++) {
        const Joint side = at.at(place(i, 1), {.turn = i * pi / 4});
        const double half = radius * .42;
        metal.on(side).plate(blob({{-half, 0, corner}, {-half, -high * .42, corner}, {0, -high, corner}, {half, -high * .42, corner}, {half, 0, corner}}), 0, radius * .1,
                             radius * .04, bright);
        metal.ball({0, -high * 1.04, 0}, radius * .11, bright);
        gems.on(side).ball({0, -high * .4, radius * .05}, {radius * .12, radius * .15, radius * .08}, jewels[i % 3]);
    }
    metal.on(at.at({}, {.nod = pi / 2})).ring({}, radius * 1.04, radius * .09, bright);
}

void stripe(Mass& fur, const Stripes& of) {
    fur.pattern([=](Vec place, Colour before) {
        const Vec way = of.to - of.from, off = place - of.from;
        const double share = dot(off, way) / dot(way, way);
        const Vec beside = off - way * share;
        const double aside = std::hypot(beside.x, beside.y) / (of.width / 2);
        if (share < 0 || share > 1 || aside > 1.3) return before;
        const double wave = share * of.count - std::floor(share * of.count) - .5;
        return mix(before, of.colour, smooth(0, .06, .3 * smooth(.1, 1, aside) - std::abs(wave + .2 * (1 - aside))));
    });
}

}  // namespace art
