#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Fur.h"
#include "media/parts/Hair.h"

namespace art::greeter {

// She trots up the path to the left, her fringe in the wind.
void highlandCow(Figure& p) {
    constexpr Hue coat{0xffd890, 0xd87828, 0x6a2410}, horn{0xfffbe8, 0xf0d8a8, 0x8a6440}, nose{0xffd0c8, 0xe88888, 0x8a3c4c};
    const auto shaggy = [&](Point from, Point to, int seed) {
        const auto wind = [](Point at) { return 1.9 + std::sin(at.x * .03 + at.y * .02) * .4; };
        return hairs(900, from, to, {.colours = {0x8a3410, 0xe08a34, 0xffd080}, .length = 26, .thickness = 1.6, .strength = .55, .direction = wind}, seed);
    };
    p.add(matter::fur, strand({{100, -186}, {128, -168}, {136, -112}}, 13, 9), coat.body);
    tail(p, {{136, -118}, {146, -88}, {134, -58}}, 24, 4, coat);
    // Far legs, then the near ones: one lifted.
    for (const auto& [hip, knee, foot] : {std::tuple{Point{88, -96}, Point{104, -52}, Point{106, -8}}, {{-20, -96}, {-12, -50}, {-12, -8}},
                                          {{58, -90}, {62, -46}, {58, 0}}, {{-52, -100}, {-84, -78}, {-80, -34}}}) {
        p.add(matter::fur, strand({hip, knee, foot}, 52, 29), lit(knee, 50, coat), shaggy(knee - Point{40, 60}, knee + Point{40, 60}, 4));
        p.add(matter::horn, blob({foot + Point{-17, -10}, foot + Point{17, -10}, {foot + Point{21, 9}, corner}, {foot + Point{-22, 9}, corner}}),
              lit(foot, 18, {0x9a8078, 0x4a3430, 0x1c1014}));
    }
    Clay(p).mass(blob({{-60, -200}, {20, -216}, {98, -200}, {118, -140}, {96, -76}, {20, -64}, {-56, -74}, {-78, -130}}), .7).finish(matter::fur,
            all({filled(lit({20, -150}, 110, coat)), shaggy({-90, -230}, {130, -50}, 7)}));
    for (int i = 0; i < 13; ++i)
        lock(p, {.root = {-60 + i * 13., -96}, .tip = {-44 + i * 13. + i % 3 * 7, -38 - i * 7 % 5 * 8.}, .halfWidth = 11, .bend = 6, .rootColour = coat.body,
                 .tipColour = i % 2 ? coat.light : coat.deep});
    // A bell hangs from her neck, below the chin.
    const Point bell{-10, -72};
    p.add(matter::wax, strand({{-70, -160}, {-44, -108}, {-10, -92}, {26, -108}, {44, -148}, {44, -205}}, 13, 13), 0xd8283c);
    p.add(matter::cast(metal::brass), moved(blob("-24,20 | -17,6 -15,-12 0,-22 15,-12 17,6 24,20 |"), bell));
    p.add(matter::cast(metal::brass), disc(bell + Point{0, 24}, 7));
    // A broad head, lowered.
    const Point brow{-38, -238};
    for (const double side : {-1., 1.}) {
        p.add(matter::horn, strand({brow + Point{side * 42, -12}, brow + Point{side * 92, -18}, brow + Point{side * 116, -52}, brow + Point{side * 108, -92}},
                                   29, 3), across(brow + Point{side * 60, -60}, brow + Point{side * 110, 0}, horn));
        p.add(matter::fur, leaf(brow + Point{side * 46, 6}, brow + Point{side * 104, 30}, 20, side * 10), lit(brow + Point{side * 70, 10}, 40, coat));
        for (int i = 0; i < 5; ++i)
            lock(p, {.root = brow + Point{side * (58 + i * 9.), 16 + i * 2.6}, .tip = brow + Point{side * (60 + i * 10.), 40 + i % 2 * 6. + i * 1.4}, .halfWidth = 7,
                     .rootColour = coat.body, .tipColour = coat.light});
    }
    Clay(p).mass(blob({brow + Point{-48, -34}, brow + Point{0, -50}, brow + Point{48, -34}, brow + Point{54, 16}, brow + Point{38, 70}, brow + Point{-38, 70},
                       brow + Point{-54, 16}}), .75).mass(oval(brow + Point{0, 80}, 47, 33), .8)
        .finish(matter::fur, all({filled(lit(brow + Point{0, 10}, 80, coat)), shaggy(brow - Point{60, 60}, brow + Point{60, 70}, 9),
                                  dab(brow + Point{0, 82}, 60, 36, nose.body), dab(brow + Point{0, 82}, 52, 32, nose.body)}));
    laugh(p, {.lip = {brow + Point{-32, 92}, brow + Point{0, 99}, brow + Point{34, 90}}, .depth = 23, .teeth = .24});
    p.add(matter::wax, blob({brow + Point{10, 102}, brow + Point{26, 99}, brow + Point{33, 124}, brow + Point{20, 132}, brow + Point{9, 120}}),
          lit(brow + Point{20, 110}, 20, {0xffc0c8, 0xff6a80, 0xa82c4a}));
    for (const double side : {-1., 1.}) p.mark(oval(brow + Point{side * 20, 74}, 9, 6, side * .5), 0x4a1420);
    p.smudge(oval(brow + Point{-10, 62}, 16, 5), {0xffffff, .8}, 2.4);
    merryEye(p, {.at = brow + Point{30, 16}, .size = 17, .iris = 0x8a4a1c, .lid = coat.body, .gaze = {-.15, 0}, .hooded = .06, .lean = .35});
    merryEye(p, {.at = brow + Point{-30, 18}, .size = 15, .iris = 0x8a4a1c, .lid = coat.body, .hooded = 1});
    // Her fringe, blown to the left; one eye looks through.
    for (int i = 0; i < 11; ++i) {
        const Point root = brow + Point{44 - i * 9., -46 + std::abs(i - 5) * 1.6};
        tail(p, {root, root + Point{-8 - i * 2., 24}, root + Point{-26 - i * 2.4, 46 + i % 3 * 7.}, root + Point{-48 - i * 2., 48 + i % 2 * 14.}}, 22, 2,
             {mix(coat.light, white, .2), i % 2 ? coat.body : mix(coat.body, coat.light, .4), coat.deep});
    }
    // A bumblebee on her horn.
    const Point bee = brow + Point{112, -104};
    for (const double side : {-1., 1.}) p.add(matter::glass, oval(bee + Point{side * 6 + 2, -13}, 6, 11, side * .5), {0xe8f8ff, .85});
    p.add(matter::fur, oval(bee, 15, 11), 0xffc82a, [&](cairo_t* c) {
        for (const double x : {-4., 5.}) painted(plate(bee.x + x - 2, bee.y - 14, 5, 28), 0x2a1810)(c);
    });
    p.mark(disc(bee + Point{-10, -2}, 2.6), 0x14080c);
}

}  // namespace art::greeter
