#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/places/Motifs.h"
#include "media/parts/Wings.h"

namespace art::greeter {

static constexpr Hue breast{0x8af0ff, 0x1460e0, 0x100c7a};

// Breast, neck and head; he looks to the left.
static void proudNeck(Figure& p) {
    const Point head{20, -272};
    const auto blue = [](Point at) { return mix(mix(0x6ae8ff, 0x1450e0, smooth(-40, 50, at.x)), 0x0ca08a, smooth(-150, -70, at.y) * .8); };
    Clay(p).mass(blob("-44,-118 -20,-146 30,-146 74,-118 80,-86 44,-62 -4,-62 -38,-86"), .9)
        .mass(strand({{-8, -96}, {-24, -140}, {-10, -190}, {14, -232}, {21, -268}}, 74, 26), .9).finish(matter::feather, all({
            filled(lit({-14, -160}, 120, breast)), plumage({-60, -290}, {90, -50}, 8, 6, blue)}));
    for (int i = 0; i < 26; ++i) {  // short feathers catch the light
        const double t = i / 25.;
        const Point at = between({-36, -104}, {4, -236}, t) + Point{-12 * std::sin(t * pi) + i % 3 * 7., 0};
        p.mark(leaf(at, at + dial(pi + .25, 12), 2.6), {0xb0fff8, .75});
    }
    for (int i = -2; i <= 2; ++i) {
        p.mark(drawn(curve({head + Point{4, -14}, head + Point{8 + i * 10., -46}}), 0x2ac8e0, 2));
        p.add(matter::silk, disc(head + Point{8 + i * 11., -50 + std::abs(i) * 3.}, 6), 0x28f0d8);
    }
    Clay(p).mass(oval(head, 25, 21), .9).finish(matter::feather, filled(lit(head, 26, breast)));
    p.add(matter::horn, blob({{head + Point{-18, -7}, corner}, head + Point{-34, -6}, {head + Point{-47, 5}, corner}, head + Point{-32, 5},
                              {head + Point{-15, 3}, corner}}), lit(head + Point{-30, 0}, 16, {0xfff4d0, 0xffc050, 0x9a5a14}));
    p.add(matter::horn, blob({{head + Point{-15, 5}, corner}, head + Point{-30, 9}, {head + Point{-39, 11}, corner}, head + Point{-26, 16},
                              {head + Point{-13, 12}, corner}}), 0xc87a24);
    p.mark(drawn(curve({head + Point{-18, 5}, head + Point{-12, 3}, head + Point{-8, -2}}), 0x2a1450, 2.2));  // he smiles
    p.mark(oval(head + Point{-2, -4}, 16, 12), white);
    merryEye(p, {.at = head + Point{-3, -5}, .size = 10, .iris = 0xb8580c, .lid = breast.body, .gaze = {-.1, 0}, .hooded = .05, .lean = -.1});
}

// Slim enough for the edge of a lobby: he looks in.
void curiousPeacock(Figure& p) { proudNeck(p); }

// He strides to the right and looks back; his wheel is 400 wide.
void stridingPeacock(Figure& p) {
    constexpr Hue shank{0xe8e4e0, 0x9a949c, 0x4a4450};
    const Point root{-6, -128};
    for (const auto& [reach, count, eye] : {std::tuple{214., 19, 19.}, {178., 17, 17.}, {138., 15, 15.}, {100., 11, 13.}})
        for (int i = 0; i < count; ++i) {
            const double t = i / (count - 1.) * 2 - 1, way = t * 1.75 - .1;
            motif::eyedFeather(p, root, way, reach * (1 - .06 * (i % 2) - .07 * t * t), eye);
        }
    for (const auto& [hip, knee, foot] : {std::tuple{Point{34, -66}, Point{40, -36}, Point{34, -2}}, {{4, -62}, {-4, -34}, {-2, -2}}}) {
        p.add(matter::horn, strand({between(hip, knee, .5), knee, foot}, 8, 6), lit(knee, 20, shank));
        for (const double x : {-18., -2., 14.}) p.add(matter::horn, strand({foot, foot + Point{x, 6}}, 6, 3), shank.body);
        p.add(matter::feather, leaf(hip - Point{0, 14}, knee + Point{0, 6}, 16), lit(hip, 26, {0xffd8a0, 0xc8803a, 0x5a2c14}));
    }
    proudNeck(p);
    for (int row = 0; row < 3; ++row)  // a folded wing
        for (int i = 5; i >= 0; --i)
            feather(p, {{10 + row * 5., -134. + i * 6}, {102 - row * 26. - i * i * 2.2, -112. + i * 10 + row * 3}, 10, row == 2 ? 0x0c5a8au : 0x5a2c0cu,
                        row == 2 ? 0x4ad0e8u : row ? 0xffd890u : 0xe09a4au});
}

}  // namespace art::greeter
