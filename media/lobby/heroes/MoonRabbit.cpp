#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/places/Motifs.h"
#include "media/parts/Cloth.h"

namespace art::greeter {

// It pounds the moon's dust in a mortar.
void moonRabbit(Figure& p) {
    constexpr Hue coat{0xffffff, 0xf4f0ff, 0xa8a8dc}, inner{0xffd8e0, 0xff9ab8, 0xc85a8a}, robe{0x9ac0ff, 0x2a50d8, 0x101c74},
        gold{0xfff4b0, 0xffc030, 0x9a5a10};
    const auto fluffy = [&](const Line& line, double size) {
        for (const Point at : placesAlong(line, size * .62)) p.add(matter::fur, star(at, 14, size, size * .86, at.x), lit(at, size * 2, coat));
    };
    p.add(matter::fur, blob("-54,-306 | -92,-352 -98,-420 -76,-436 -44,-400 | -22,-322 |"), lit({-70, -380}, 60, coat));
    p.add(matter::fur, blob("-54,-318 | -80,-356 -84,-408 -74,-416 -50,-388 | -34,-328 |"), lit({-64, -370}, 50, inner));
    p.add(matter::fur, blob("0,-318 | 8,-400 34,-436 58,-430 68,-392 56,-346 | 34,-306 |"), lit({32, -380}, 60, coat));
    p.add(matter::fur, blob("12,-322 | 18,-392 36,-418 50,-412 56,-386 46,-348 | 28,-314 |"), lit({32, -370}, 50, inner));
    p.add(matter::silk, blob("-58,-190 0,-206 46,-190 | 76,-110 92,0 | -100,0 | -84,-110 |"), across({-80, -190}, {80, -20}, robe),
          all({folds({-6, -280}, .7, 300, 10, alpha(robe.deep, .7), alpha(robe.light, .4)), [&](cairo_t* c) {
        for (const Point at : Line{"-56,-40 0,-24 54,-44 -36,-96 36,-100"}) motif::cloudCurls(at, 18, {0xffd870, .9})(c);
    }}));
    p.add(matter::silk, strand({{-98, -8}, {0, 2}, {92, -8}}, 14, 14), gold.body);
    p.add(matter::silk, strand({{-34, -196}, {4, -150}, {-8, -112}}, 13, 13), gold.body);
    p.add(matter::silk, strand({{40, -196}, {4, -150}}, 13, 13), gold.light);
    p.add(matter::silk, strand({{-82, -112}, {0, -98}, {76, -112}}, 24, 24), 0xe8304a);
    ribbon(p, {{-40, -104}, {-56, -70}, {-44, -36}}, 16, 0xe8304a);
    for (const double x : {-52., 46.}) p.add(matter::fur, oval({x, -4}, 34, 15), lit({x, -8}, 30, coat));
    // The mortar, its dust glowing.
    const Point bowl{58, -48};
    p.lamp(bowl - Point{0, 44}, 90, {0xffe8a0, .9});
    p.add(matter::cast(metal::gold), wire({{116, -330}, {66, -90}}, 17));
    p.add(matter::cast(metal::gold), wire({{120, -346}, {112, -306}}, 28));
    p.add(matter::stone, blob("12,-88 | 58,-78 104,-88 | 96,-46 78,-22 84,0 | 32,0 | 38,-22 20,-46 |"), across({16, -80}, {100, -10},
            {0xe8f0ff, 0x8a9cd0, 0x3a4888}));
    p.add(matter::stone, strand({{8, -88}, {58, -76}, {108, -88}}, 12, 12), 0xc8d4f8);
    for (int i = 0; i < 26; i += 2) {
        const Point at = bowl + Point{std::sin(i * 2.4) * (14 + i * 2.2), -46 - i * 5.};
        p.lamp(at, 8, {0xffe08a, .8});
        p.mark(star(at, 4, 3 + i % 4 * 2., 1.2, i), 0xfffbe0);
    }
    for (const auto& [shoulder, elbow, paw] : {std::tuple{Point{-48, -176}, Point{-20, -132}, Point{70, -152}}, {{42, -180}, {92, -176}, {104, -232}}}) {
        p.add(matter::silk, strand({shoulder, elbow, between(elbow, paw, .6)}, 48, 56), across(shoulder - Point{30, 20}, elbow + Point{30, 40}, robe));
        const double way = angleOf(elbow, paw) + pi / 2;
        const Point cuff = between(elbow, paw, .6);
        p.add(matter::silk, wire({polar(cuff, way, 26), polar(cuff, way, -26)}, 9), gold.body);
        p.add(matter::fur, strand({cuff, paw}, 30, 28), coat.light);
        p.add(matter::fur, disc(paw, 19), lit(paw, 19, coat));
        for (const double side : {-5., 5.})  // between its fingers
            p.mark(drawn(curve({polar(polar(paw, way, side), way - pi / 2, 5), polar(polar(paw, way, side * 1.3), way - pi / 2, 16)}), {0x8a8ac0, .8}, 2));
    }
    p.add(matter::silk, strand({{-46, -202}, {-8, -188}, {34, -202}}, 22, 22), gold.light);
    Clay(p).mass(oval({-8, -262}, 62, 56), .8).mass(oval({-40, -240}, 34, 28), .8).mass(oval({28, -238}, 36, 29), .8)
        .finish(matter::fur, filled(lit({-8, -262}, 76, coat)));
    fluffy({{-22, -314}, {-4, -322}, {12, -316}}, 13);
    for (const double x : {-46., 44.}) p.smudge(oval({x, -240}, 13, 9), {0xff6a94, .6}, 4);
    merryEye(p, {.at = {-31, -268}, .size = 19, .iris = 0x6a3ad0, .lid = coat.body, .gaze = {.15, .1}, .hooded = .1});
    merryEye(p, {.at = {26, -268}, .size = 19, .iris = 0x6a3ad0, .lid = coat.body, .gaze = {.15, .1}, .hooded = .1});
    laugh(p, {.lip = "-24,-234 -10,-228 2,-236 14,-228 28,-234", .depth = 25, .teeth = .1});
    p.add(matter::porcelain, plate(-4, -233, 13, 14, 3), white);
    p.mark(drawn(curve("2,-232 2,-220"), 0xa898c0, 1.4));
    p.add(matter::petal, blob("-8,-250 | 2,-254 12,-250 | 2,-238"), 0xff5a8a);
}

}  // namespace art::greeter
