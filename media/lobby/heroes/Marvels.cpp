// Who are never seen anywhere else: a laughing whale, a donkey full of sweets.
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/critters.h"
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
    constexpr std::uint32_t papers[] = {0xf0288a, 0x18b8d8, 0xffffff, 0x7a3ae8, 0x38c048};
    const Drawing fringes = [&](cairo_t* c) {
        for (int row = 15; row >= 0; --row) {
            Line edge{{-130, -160}, {130, -160}};
            for (int i = 26; i >= -26; --i) edge.push_back({i * 5., -132. + row * 9 + (i % 2 ? 4 : 0)});
            painted(facet(edge), papers[row % 5])(c);
        }
    };
    p.mark(drawn(curve("0,-70 0,-200"), 0x7a2c3a, 3));
    p.add(matter::paper, strand({{-42, -66}, {-64, -58}, {-70, -34}}, 7, 17), white, fringes);
    for (const double x : {-36., -20., 18., 34.}) p.add(matter::paper, strand({{x, -40}, {x, 0}}, 17, 19), white, fringes);
    for (const double tip : {40., 64.}) p.add(matter::paper, leaf({54, -98}, {tip, -134}, 8), white, fringes);
    p.add(matter::paper, together({plate(-48, -78, 94, 46, 17), strand({{34, -56}, {56, -98}}, 34, 30), strand({{52, -96}, {90, -80}}, 36, 27)}),
          white, fringes);
    merryEye(p, {.at = {62, -98}, .size = 9, .iris = 0x3a2010, .lid = papers[0], .gaze = {.1, 0}, .hooded = .03});
    laugh(p, {.lip = "72,-80 82,-76 94,-80", .depth = 9, .teeth = .3});
}

}  // namespace art::greeter
