#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/places/Motifs.h"
#include "media/parts/Wings.h"

namespace art::greeter {

// He strides to the right and looks back; his wheel is 400 wide.
void stridingPeacock(Figure& p) {
    constexpr Hue neck{0x8af0ff, 0x1460e0, 0x100c7a}, shank{0xe8e4e0, 0x9a949c, 0x4a4450};
    const Point root{-6, -128};
    for (const auto& [reach, count, eye] : {std::tuple{214., 19, 19.}, {178., 17, 17.}, {138., 15, 15.}, {100., 11, 13.}})
        for (int i = 0; i < count; ++i) {
            const double t = i / (count - 1.) * 2 - 1, way = t * 1.75 - .1;
            motif::eyedFeather(p, root, way, reach * (1 - .06 * (i % 2) - .07 * t * t), eye);
        }
    for (const auto& [hip, knee, foot] : {std::tuple{Point{-16, -62}, Point{-20, -34}, Point{-24, -2}}, {{14, -62}, {22, -36}, {20, -4}}}) {
        p.add(matter::horn, strand({hip, knee, foot}, 9, 6), lit(knee, 20, shank));
        for (const double x : {-14., 2., 18.}) p.add(matter::horn, strand({foot, foot + Point{x, 6}}, 6, 3), shank.body);
    }
    for (int row = 0; row < 2; ++row)
        for (int i = 0; i < 6; ++i)
            feather(p, {{-30 + row * 14., -130 + i * 5.}, {-92 + row * 26. + i * 4, -100 + i * 11.}, 11, row ? 0x8a4a14 : 0x5a2c0c, row ? 0xffd890 : 0xe09a4a});
    Clay(p).mass(blob("-38,-140 10,-160 48,-136 50,-94 14,-58 -28,-66 -48,-100"), .9).finish(matter::feather, all({filled(lit({4, -112}, 60, neck)),
        plumage({-50, -170}, {60, -50}, 13, 10, [&](Point at) { return mix(mix(neck.light, neck.body, .5), mix(neck.deep, 0x0c8a6a, .4),
                                                                           smooth(-40, 50, at.x + at.y * .3 + 40)); })}));
    const Line spine{{34, -118}, {58, -164}, {28, -204}, {44, -244}, {28, -268}};
    p.add(matter::feather, strand(spine, 56, 26), along({10, 0}, {74, 0}, {0x8af0ff, 0x1468e8, 0x140c80}), plumage({0, -280}, {90, -100}, 9, 7,
            [&](Point at) { return mix(0x4ac8ff, 0x141c9a, smooth(16, 66, at.x)); }));
    const Point head{20, -272};
    for (int i = -2; i <= 2; ++i) {
        p.mark(drawn(curve({head + Point{4, -14}, head + Point{8 + i * 10., -46}}), 0x2ac8e0, 2));
        p.add(matter::silk, disc(head + Point{8 + i * 11., -50 + std::abs(i) * 3.}, 6), 0x28f0d8);
    }
    Clay(p).mass(oval(head, 25, 21), .9).finish(matter::feather, filled(lit(head, 26, neck)));
    p.add(matter::horn, blob({{head + Point{-18, -6}, corner}, head + Point{-34, -4}, {head + Point{-46, 6}, corner}, head + Point{-30, 6},
                              {head + Point{-17, 8}, corner}}), lit(head + Point{-30, 0}, 16, {0xfff4d0, 0xffc050, 0x9a5a14}));
    p.add(matter::horn, blob({{head + Point{-18, 8}, corner}, head + Point{-30, 10}, {head + Point{-38, 14}, corner}, {head + Point{-16, 15}, corner}}),
          0xc87a24);
    p.mark(oval(head + Point{-2, -2}, 17, 11, -.2), white);
    merryEye(p, {.at = head + Point{-3, -3}, .size = 10, .iris = 0xb8580c, .lid = neck.body, .gaze = {-.1, 0}, .hooded = .28, .lean = .2});
}

}  // namespace art::greeter
