// Birds of the marsh and of the mountains.
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Faces.h"
#include "media/parts/Wings.h"

namespace art::greeter {

// It fishes to the right: 400 high, its beak 190 from its foot.
void fishingHeron(Figure& p) {
    constexpr Hue plume{0xffffff, 0xb8c8e8, 0x4a5a90}, horn{0xfff0a0, 0xf0a020, 0x8a4808}, throat{0xffffff, 0xf8f8ff, 0xa8b4d8};
    p.add(matter::horn, strand({{-2, 0}, {2, -70}, {-8, -140}}, 8, 10), lit({0, -70}, 60, horn));
    for (const double toe : {-22., 4., 26.}) p.add(matter::horn, strand({{-2, -2}, {toe, 6}}, 7, 3), horn.body);
    p.add(matter::horn, strand({{-20, -140}, {38, -112}, {16, -62}}, 10, 7), lit({20, -100}, 50, horn));  // the other leg is lifted
    for (const double toe : {-12., 2., 16.}) p.add(matter::horn, strand({{16, -62}, {18 + toe, -38}}, 6, 3), horn.body);
    for (int i = 0; i < 7; ++i) feather(p, {{-52, -176. + i * 6}, {-108 - i % 3 * 8., -118. + i * 9}, 11, 0x2c3a64, i % 2 ? 0x8aa0d0 : 0x5a6ea4});
    Clay(p).mass(blob("-72,-170 -50,-214 0,-234 44,-222 56,-188 30,-152 -20,-136 -58,-144"), .9).finish(matter::feather, filled(lit({-10, -186}, 70, plume)));
    for (int row = 2; row >= 0; --row)
        for (int i = 7; i >= 0; --i)
            feather(p, {{34. - i * 11, -210. + row * 13 + i * 3}, {-14. - i * 13 + row * 6, -164. + row * 9 - i * 1.}, 12, mix(0x3a4c80, 0x8aa0d0, row * .2),
                        i % 2 ? 0xc8d8f4 : mix(0x7a90c4, 0xe8f0ff, row * .24)});
    const Line neck{{32, -206}, {76, -226}, {70, -278}, {26, -304}, {34, -350}, {72, -368}};
    p.add(matter::feather, strand(neck, 50, 24), along({20, 0}, {84, 0}, {0xffffff, 0xe8eefc, 0x8a9cc8}), [&](cairo_t* c) {
        for (const Point at : placesAlong({{52, -216}, {88, -236}, {80, -286}, {40, -308}, {46, -344}}, 11))
            painted(leaf(at, at + Point{-3, 13}, 3.4), 0x2a3458)(c);
    });
    for (int i = 0; i < 6; ++i) feather(p, {{38. + i * 5, -206}, {52. + i * 7, -154 - i * 4.}, 5, 0xa8b8e0, white, 4});  // plumes on its breast
    for (const auto& [dx, dy] : {std::pair{-84., -22.}, {-96., 0.}, {-78., 16.}})
        p.add(matter::feather, strand({{80, -382}, {80 + dx * .5, -386 + dy * .2}, {80 + dx, -376 + dy}}, 9, 1.6), 0x1c2444);
    Clay(p).mass(oval({82, -370}, 29, 20, .16), .9).finish(matter::feather, filled(lit({80, -372}, 30, throat)));
    p.add(matter::feather, blob("58,-380 | 80,-394 108,-380 | 84,-378 |"), 0x1c2444);
    // A silver fish in the tip of its beak.
    const auto laid = [](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, .8, .8), {0, 0}, -1.2), {172, -340}); };
    p.add(matter::gem, laid(blob("-20,0 | -42,-15 | -34,0 | -42,15 |")), 0x6ab0d8);
    p.add(matter::gem, laid(blob("-26,0 -4,-13 20,-8 30,2 16,10 -8,11")), across({158, -360}, {186, -320}, {0xffffff, 0xa8d8f0, 0x3a70a8}));
    p.mark(laid(disc({17, -1}, 4)), white);
    p.mark(laid(disc({18, -1}, 2.4)), 0x0c1428);
    p.add(matter::horn, blob("100,-380 | 136,-374 192,-346 | 140,-356 102,-360 |"), along({100, -380}, {190, -346}, {0xffe890, 0xff9a20, 0xc85a10}));
    p.add(matter::horn, blob("102,-362 | 134,-354 172,-330 | 130,-342 100,-354 |"), 0xd87814);
    merryEye(p, {.at = {92, -373}, .size = 8.5, .iris = 0xffc81c, .lid = throat.body, .gaze = {.3, .2}, .hooded = .12, .lean = .2});
}

// She has landed, her chest to us, and looks to the left; the far wing is still open.
void perchedFalcon(Figure& p) {
    constexpr Hue slate{0xc8d4f4, 0x5a6ca0, 0x1c2444}, breast{0xffffff, 0xffecd0, 0xb88a60}, horn{0xfff4a0, 0xffb818, 0x9a5408};
    for (int row = 0; row < 3; ++row)
        for (int i = 9 - row; i >= 0; --i) {
            const double way = -.3 - 1.4 * i / 9, reach = 206 * (1 - row * .3) * (1 - .03 * i);
            feather(p, {Point{-14, -262} + dial(way, 12), Point{-14, -262} + dial(way, reach), 22 - row * 2., row == 0 ? Colour(0x1c1c30) : slate.deep,
                        row == 0 ? (i % 2 ? 0x6a5a70 : 0x8a7480) : i % 2 ? slate.body : mix(slate.body, slate.light, .5), -16});
        }
    for (int i = -2; i <= 2; ++i) feather(p, {{36, -110}, {74. + i * 13, 44. - std::abs(i) * 5}, 14, slate.deep, i % 2 ? slate.body : 0x8a94b8});
    for (const double x : {-34., 22.}) {  // in feathered trousers
        p.add(matter::horn, strand({{x, -44}, {x, -10}}, 18, 16), horn.body);
        for (const double toe : {-30., -10., 12., 30.}) {
            p.add(matter::horn, strand({{x, -12}, {x + toe * .7, -12}, {x + toe, -2}}, 15, 11), lit({x, -8}, 26, horn));
            p.add(matter::horn, strand({{x + toe, -5}, {x + toe * 1.25, 0}, {x + toe * 1.25, 13}}, 10, 1.6), 0x14121c);
        }
        for (int i = -2; i <= 2; ++i) feather(p, {{x + i * 7., -96}, {x + i * 11., -32. - std::abs(i) * 7}, 13, breast.deep, breast.light});
    }
    Clay(p).mass(blob("-34,-300 -84,-262 -96,-196 -78,-122 -46,-72 2,-56 48,-76 80,-130 92,-200 76,-268 28,-306"), .9).finish(matter::feather,
            plumage({-110, -310}, {110, -50}, 25, 17, [&](Point at) {  // barred below, pale above
        const bool bar = at.y > -236 && int(std::floor((at.y + 400) / 17)) % 2 == 0;
        const Colour down = mix(white, 0xf0c890, smooth(-270, -90, at.y) * .8 + smooth(-20, 90, at.x) * .3);
        return bar ? mix(down, 0x3a2430, .62) : down;
    }));
    for (int row = 0; row < 4; ++row)  // the near wing is folded
        for (int i = 0; i < 5 + row; ++i)
            feather(p, {{74. - i * 8 - row * 2, -276. + (3 - row) * 34 + i * 5}, {96. - i * 13 - row * 3, -12. - row * 52 - i * 9}, 17 - row * 1.5,
                        row == 0 ? Colour(0x14182c) : slate.deep, i % 2 ? slate.body : mix(slate.body, slate.light, .2 + row * .12), 5});
    const Point head{-12, -328};
    Clay(p).mass(oval(head, 47, 43, .1), .95).mass(strand({head + Point{10, 10}, {0, -270}}, 82, 104), .8).finish(matter::feather,
            all({filled(lit(head, 60, slate)), painted(blob({head + Point{-48, 8}, head + Point{-20, 10}, head + Point{8, 16}, head + Point{30, 44},
                    head + Point{24, 100},
                    head + Point{-60, 100}, head + Point{-50, 40}}), breast.light),
                 painted(leaf(head + Point{-16, 0}, head + Point{-12, 46}, 11), slate.deep)}));
    p.add(matter::horn, blob({{head + Point{-34, -14}, corner}, head + Point{-58, -10}, head + Point{-74, 10}, {head + Point{-68, 38}, corner},
            head + Point{-56, 20},
                              {head + Point{-32, 16}, corner}}), along(head + Point{-32, 0}, head + Point{-70, 26}, {0xffd030, 0xb8c0d8, 0x1c2438}));
    p.add(matter::horn, blob({{head + Point{-32, 16}, corner}, {head + Point{-56, 24}, corner}, {head + Point{-30, 28}, corner}}), 0x4a5474);
    merryEye(p, {.at = head + Point{-14, -6}, .size = 15, .iris = 0x6a3008, .lid = slate.deep, .gaze = {-.25, .05}, .hooded = .24, .lean = -.42});
    p.mark(drawn(disc(head + Point{-14, -6}, 16.5), 0xffd030, 3));
    p.add(matter::feather, strand({head + Point{-40, -16}, head + Point{-14, -27}, head + Point{16, -20}}, 9, 4), slate.deep);
}

}  // namespace art::greeter
