// Who are never seen anywhere else: a laughing whale, a donkey full of sweets.
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/critters.h"
#include "media/parts/Eyeballs.h"
#include "media/parts/Faces.h"
#include "media/parts/Water.h"

namespace art::greeter {

void whale(Figure& p) {
    constexpr Hue hide{0xc0ecff, 0x3c8ce8, 0x143c84};
    p.add(matter::hide, strand({{48, -24}, {90, -24}, {104, -56}}, 40, 12), lit({84, -30}, 50, hide));
    for (const double way : {-1.1, 1.1}) p.add(matter::hide, leaf({104, -52}, Point{104, -52} + dial(way, 40), 11, way * 6), lit({104, -66}, 40, hide));
    const Point hole{-14, -66};
    for (const double way : {-.95, .95, -.5, .5, 0.}) {  // the spout opens like a fan and falls
        const Point tip = hole + dial(way, 66 - 16 * std::abs(way));
        p.add(matter::porcelain, leaf(hole, tip, 7, way * -12), along(hole, tip, {0xffffff, 0xa8e4fc, 0xe4fbff}));
        p.mark(disc(tip + Point{way * 9, 5}, 2.6), {0xe8fcff, .9});
    }
    Clay(p).mass(blob("-92,-24 -80,-60 -30,-78 30,-66 76,-30 84,2 | -84,2 |"), .85).finish(matter::hide, all({filled(lit({-20, -44}, 96, hide)),
            dab({-52, 2}, 54, 20, white)}));
    for (const double x : {-66., -50., -34., -18.}) p.mark(drawn(curve({{x, -12}, {x + 3, 0}}), {0x5a8ac8, .6}, 2));
    laugh(p, {.lip = "-88,-26 -74,-17 -56,-18 -44,-26", .depth = 13, .teeth = 0});
    merryEye(p, {.at = {-40, -46}, .size = 12, .iris = 0x1c4a9a, .lid = hide.body, .gaze = {.05, 0}, .hooded = .03});
    p.smudge(oval({-28, -28}, 8, 5), {0xff7a9a, .6}, 2.6);
    p.add(matter::hide, leaf({6, -18}, {40, 4}, 11, 5), lit({20, -12}, 30, hide));
    foam(p, {{-96, 2}, {0, 6}, {96, 2}}, 9, 3);
}

void pinata(Figure& p) {
    constexpr Finish fringes{.gloss = .03, .fuzz = .5, .flesh = .3, .relief = 2, .width = 2.4, .length = 5};
    Sculpture donkey;
    donkey.mass(finish::cloth, 0).limb({0, -60, 0}, 1.6, {0, -200, 0}, 1.6, 0x8a3444);
    Mass& paper = donkey.mass(fringes, 5);
    paper.limb({-32, -56, 0}, 22, {28, -58, 0}, 23, white).limb({30, -66, 0}, 18, {52, -92, 4}, 16, white).limb({52, -96, 6}, 19, {80, -84, 14}, 14, white);
    for (const double x : {-36., 30.})
        for (const double near : {-12., 12.}) paper.limb({x + near * .5, -40, near}, 9, {x + near * .6, -4, near}, 10, white);
    paper.chain({{{-48, -66, 0}, 5}, {{-66, -58, 0}, 6}, {{-70, -32, 0}, 9}}, white);
    for (const double near : {-1., 1.}) paper.blend(3).limb({46 + near * 6, -108, near * 8}, 7, {40 + near * 14, -138, near * 12}, 3, white);
    paper.on({}).pattern([](Vec at, Colour) {
        constexpr std::uint32_t papers[] = {0xf0288a, 0x18b8d8, 0xfffaf0, 0x7a3ae8, 0x38c048};
        return Colour(papers[int((at.y + 400 + 3 * std::sin(at.x * .9)) / 9) % 5]);
    });
    const Joint skull({58, -97, 8}, {.turn = .5});
    eyes(donkey, paper, skull, {.at = {11, -4, 14}, .radius = 9, .iris = 0x4a2a10, .lid = 0xf0288a, .open = .95, .lower = .85, .size = .8});
    donkey.put(p);
}

}  // namespace art::greeter
