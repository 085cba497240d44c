#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/places/Motifs.h"
#include "media/parts/Scales.h"

namespace art::greeter {

// Young and cheeky; he looks to the left, over a crystal.
void dragon(Figure& p) {
    constexpr Hue hide{0xffc0f8, 0xd048d8, 0x54188a}, belly{0xfff8d8, 0xffd880, 0xc8803a}, skin{0xfff0a0, 0xff8a3c, 0xa82c5a},
        horn{0xfff4c8, 0xffc850, 0xa86018};
    const auto plated = [&](cairo_t* c) { scales({-140, -360}, {140, 10}, 13, pi / 2, [&](Point at) { return mix(mix(hide.light, hide.body, .6), hide.deep,
            smooth(-60, 130, at.x + at.y * .2 + 40)); })(c); };
    // Light shines through his wings.
    const auto wing = [&](const Line& outline, Point shoulder, std::initializer_list<Point> tips) {
        p.add({.depth = .3, .ambient = 1, .diffuse = .25, .gloss = .3, .rim = .6}, blob(outline),
              around(shoulder, 170, {{0, skin.deep}, {.4, skin.body}, {1, skin.light}}));
        for (const Point tip : tips) p.add(matter::hide, strand({shoulder, between(shoulder, tip, .5) + Point{0, -12}, tip}, 12, 3), hide.body);
    };
    wing({{30, -196, corner}, {64, -290}, {98, -372, corner}, {96, -330}, {138, -306, corner}, {118, -270}, {146, -232, corner}, {112, -222},
          {124, -170, corner}, {80, -178}}, {34, -196}, {{98, -372}, {138, -306}, {146, -232}, {124, -170}});
    wing({{-30, -204, corner}, {-58, -290}, {-74, -360, corner}, {-84, -320}, {-118, -310, corner}, {-104, -270}, {-122, -240, corner}, {-80, -214}},
         {-30, -204}, {{-74, -360}, {-118, -310}, {-122, -240}});
    p.add(matter::hide, strand({{50, -40}, {110, -14}, {140, -60}, {118, -112}, {132, -140}}, 48, 8), lit({100, -60}, 90, hide));
    p.add(matter::horn, blob({{118, -132, corner}, {112, -160}, {136, -184, corner}, {152, -158}, {142, -132, corner}}), lit({134, -156}, 22, skin));
    for (const auto& [x, y, way] : {std::tuple{66., -190., 1.2}, {78., -150., 1.4}, {82., -108., 1.6}})
        p.add(matter::horn, leaf({x - 14, y}, Point{x, y} + dial(way, 22), 12), lit({x, y}, 20, skin));
    Clay(p).mass(blob({{-34, -214}, {30, -214}, {66, -160}, {84, -90}, {70, -20}, {0, -2}, {-62, -20}, {-70, -90}, {-56, -160}}), .7).mass(oval({62, -46}, 40,
            46), .8).mass(oval({-54, -44}, 36, 42), .8)
        .finish(matter::hide, all({filled(lit({0, -110}, 110, hide)), plated}));
    p.add(matter::wax, blob("-30,-206 10,-208 34,-150 36,-80 18,-14 -26,-14 -46,-80 -44,-150"), lit({-8, -120}, 90, belly), [](cairo_t* c) {
        for (double y = -186; y < -10; y += 21) drawn(curve({{-56, y - 6}, {-6, y + 7}, {44, y - 6}}), {0xb8682a, .6}, 3)(c);
    });
    for (const double x : {-56., 62.}) {
        p.add(matter::hide, oval({x, -12}, 38, 20), lit({x, -14}, 34, hide));
        for (const int i : {-1, 0, 1}) p.add(matter::horn, leaf({x + i * 20., -14}, {x + i * 25. - 3, 8}, 7), lit({x + i * 20., -10}, 12, horn));
    }
    motif::crystal(p, {-92, 4}, -.24, 112, 23, 0x4ff2ff);
    motif::crystal(p, {-64, 6}, .2, 78, 17, 0x9a7aff);
    // One paw on his hip, the other on the crystal's tip.
    for (const Line& arm : {Line{{-44, -178}, {-92, -152}, {-104, -114}}, {{44, -176}, {88, -136}, {54, -104}}}) {
        p.add(matter::hide, strand(arm, 40, 27), lit(arm[1], 50, hide));
        const Point paw = arm.back();
        p.add(matter::hide, disc(paw, 19), lit(paw, 19, hide));
        for (const int i : {-1, 0, 1}) p.add(matter::horn, leaf(paw + Point{i * 11., 8}, paw + Point{i * 15. - 2, 27}, 5), lit(paw, 20, horn));
    }
    // Head: a blunt snout to the left.
    for (const double x : {-26., 32.})
        p.add(matter::horn, strand({{x, -300}, {x * 1.2 + 10, -340}, {x * 1.5 + 34, -366}}, 22, 2), lit({x + 10, -340}, 30, horn));
    p.add(matter::petal, blob("40,-276 | 74,-316 112,-312 | 96,-290 106,-268 | 80,-262 78,-240 | 50,-246 |"), lit({76, -280}, 40, skin));
    for (const auto& [x, y] : {std::pair{-6., -330.}, {10., -324.}, {26., -312.}})
        p.add(matter::horn, leaf({x, y + 16}, {x + 8, y - 18}, 10), lit({x, y}, 18, skin));
    Clay(p).mass(disc({6, -274}, 53), .8).mass(oval({-42, -252}, 50, 32, .12), .8).mass(oval({24, -246}, 34, 28), .8).swell(oval({-74, -266}, 12, 10),
            7).swell(oval({-52, -270}, 12, 10), 7)
        .finish(matter::hide, all({filled(lit({-6, -266}, 72, hide)), clipped(oval({28, -292}, 44, 40), plated)}));
    laugh(p, {.lip = "-88,-246 -60,-236 -20,-234 16,-240 38,-258", .depth = 34, .teeth = .22, .fangs = true});
    for (const Point at : {Point{-78, -268}, {-56, -272}}) p.mark(oval(at, 5, 3.6, .3), 0x3a0c4a);
    merryEye(p, {.at = {-30, -298}, .size = 17, .iris = 0x14c8a0, .lid = hide.body, .gaze = {-.2, 0}, .hooded = .06, .lean = .12});
    merryEye(p, {.at = {14, -292}, .size = 20, .iris = 0x14c8a0, .lid = hide.body, .gaze = {-.2, 0}, .hooded = .16, .lean = -.14});
    p.add(matter::hide, strand({{-50, -318}, {-30, -326}, {-14, -318}}, 7, 5), hide.deep);
    p.add(matter::hide, strand({{-4, -318}, {16, -328}, {38, -314}}, 7, 5), hide.deep);
    p.smudge(oval({44, -254}, 13, 9), {0xff4a7a, .5}, 4);
}

}  // namespace art::greeter
