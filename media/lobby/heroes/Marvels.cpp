// Fantastic beasts: a laughing whale, a friendly ghost, a paper donkey full of sweets.
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/critters.h"
#include "media/parts/Faces.h"
#include "media/parts/Water.h"

namespace art::greeter {

void whale(Figure& p) {
    constexpr Hue hide{0xc0ecff, 0x3c8ce8, 0x143c84};
    p.add(matter::hide, strand({{48, -24}, {90, -24}, {104, -56}}, 40, 12), lit({84, -30}, 50, hide));
    for (const double angle : {-1.1, 1.1}) p.add(matter::hide, leaf({104, -52}, Point{104, -52} + dial(angle, 40), 11, angle * 6), lit({104, -66}, 40, hide));
    // Lies inside the outline of the body, which comes later and so hides the roots of the jets.
    const Point hole{-14, -66};
    // The outer jets go first and the middle one last, so it lies over the rest. Length shrinks
    // with the angle: 66 for the middle jet, 66 - 16 * .95 = 50.8 for the outer two.
    for (const double angle : {-.95, .95, -.5, .5, 0.}) {  // the spout opens like a fan and falls
        const Point tip = hole + dial(angle, 66 - 16 * std::abs(angle));
        p.add(matter::porcelain, leaf(hole, tip, 7, angle * -12), along(hole, tip, {0xffffff, 0xa8e4fc, 0xe4fbff}));
        p.mark(disc(tip + Point{angle * 9, 5}, 2.6), {0xe8fcff, .9});
    }
    Clay(p).mass(blob("-92,-24 -80,-60 -30,-78 30,-66 76,-30 84,2 | -84,2 |"), .85).finish(matter::hide, all({filled(lit({-20, -44}, 96, hide)),
            dab({-52, 2}, 54, 20, white)}));
    for (const double x : {-66., -50., -34., -18.}) p.mark(drawn(curve({{x, -12}, {x + 3, 0}}), {0x5a8ac8, .6}, 2));
    laugh(p, {.lip = "-88,-26 -74,-17 -56,-18 -44,-26", .depth = 13, .teeth = 0});
    merryEye(p, {.at = {-40, -46}, .size = 12, .iris = 0x1c4a9a, .lid = hide.body, .gaze = {.05, 0}, .hooded = .03});
    p.smudge(oval({-28, -28}, 8, 5), {0xff7a9a, .6}, 2.6);
    p.add(matter::hide, leaf({6, -18}, {40, 4}, 11, 5), lit({20, -12}, 30, hide));
    // Comes last because it has to cover the lower edge of the body, which ends at y 2.
    foam(p, {{-96, 2}, {0, 6}, {96, 2}}, 9, 3);
}

void ghost(Figure& p) {
    constexpr Hue sheet{0xffffff, 0xf0fff8, 0x90d4c8};
    // The whole lantern is placed from this point. Its ring, 28 higher at 62,-56, lies beneath the
    // right hand at 62,-60, so moving the flame means moving that hand as well.
    const Point flame{62, -28};  // the flame of the ghost's lantern
    p.lamp(flame, 60, {0xffb040, .6});
    p.add(matter::cast(metal::brass), ring(flame - Point{0, 28}, 11, 8));
    p.add(matter::glass, plate(flame.x - 11, flame.y - 16, 22, 30, 4), around(flame, 20, {0xffffff, 0xffe890, 0xff9a2a}));
    p.add(matter::cast(metal::brass), together({blob({{flame + Point{-15, -15}, corner}, flame + Point{0, -25}, {flame + Point{15, -15}, corner}}),
                                                plate(flame.x - 14, flame.y + 12, 28, 7, 2), plate(flame.x - 1.5, flame.y - 16, 3, 30)}));
    for (const double side : {-1., 1.}) {
        const double hand = side < 0 ? -88 : -60;  // one hand waves
        // The arms are added after the lantern, so that a hand closes over the ring, and before
        // the sheet, which hides their roots at x 30 on either side.
        p.add(matter::wax, together({strand({{side * 30, -62}, {side * 50, -58}, {side * 62, hand}}, 26, 17), disc({side * 62, hand}, 8.6)}),
              lit({side * 50, -64}, 26, sheet));
    }
    Clay(p).mass(blob("0,-120 32,-108 44,-72 46,-30 52,4 | 36,-8 | 20,8 | 4,-6 | -12,9 | -28,-6 | -50,6 | -46,-30 -44,-72 -32,-108"), .8)
        .finish(matter::wax, filled(lit({-4, -74}, 84, sheet)));
    for (const double side : {-1., 1.}) {
        merryEye(p, {.at = {side * 15, -82}, .size = 10, .iris = 0x7a3ae8, .lid = sheet.deep, .gaze = {-.2, .1}, .hooded = .2});
        p.smudge(oval({side * 28, -62}, 7, 4.6), {0xff6a9a, .6}, 2.4);
    }
    laugh(p, {.lip = "-14,-58 0,-53 14,-58", .depth = 15, .teeth = 0});
}

void pinata(Figure& p) {
    constexpr std::uint32_t papers[] = {0xf0288a, 0x18b8d8, 0xffffff, 0x7a3ae8, 0x38c048};
    // One drawing in figure coordinates serves legs, body, ears and tail, so the paper bands run
    // on from part to part.
    const Drawing fringes = [&](cairo_t* c) {
        // Each strip is filled from y -160 down to its own edge, so the lowest must be painted
        // first; the other way round, row 15 would cover the rest. About 9 units of a row stay
        // visible below the next one up.
        for (int row = 15; row >= 0; --row) {
            Line edge{{-130, -160}, {130, -160}};
            // Odd steps hang 4 lower and give the zigzag. For a negative odd i the remainder is
            // -1, which still counts as true, so both halves match.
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
