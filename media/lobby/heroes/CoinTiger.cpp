#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Coins.h"
#include "media/parts/Folk.h"
#include "media/parts/Fur.h"

namespace art::greeter {

// King of the hoard, he lies on his coins and throws them up.
void coinTiger(Figure& p) {
    constexpr Hue coat{0xffe08a, 0xff9420, 0xa83c08}, pale{0xffffff, 0xfff4dc, 0xd8a878};
    constexpr Colour stripe = 0x3a140c;
    const auto striped = [&](Point from, double way, double length, double width) { return painted(leaf(from, from + dial(way, length), width, width * .6),
                                                                                                   stripe); };
    p.add(matter::fur, strand({{90, -80}, {136, -100}, {142, -160}, {112, -184}, {118, -214}}, 27, 20), lit({120, -140}, 60, coat), [&](cairo_t* c) {
        for (const Point at : placesAlong({{90, -80}, {136, -100}, {142, -160}, {112, -184}, {118, -214}}, 22))
            drawn(curve({at - Point{18, 2}, at + Point{18, 4}}), stripe, 7)(c);
    });
    Clay(p).mass(blob({{-50, -150}, {40, -160}, {110, -120}, {126, -60}, {100, -6}, {-60, -6}, {-84, -70}}), .8).finish(matter::fur,
            all({filled(lit({20, -90}, 120, coat)), [&](cairo_t* c) {
        for (int i = 0; i < 6; ++i) striped({40 + i * 17., -160 + i * 11.}, pi + .2, 56, 8)(c);
        for (int i = 0; i < 4; ++i) striped({70 + i * 17., -6}, -.2, 34, 6)(c);
    }}));
    for (int i = 0; i < 40; ++i) {
        const double x = -126 + std::fmod(i * 61.8, 256);
        p.stamp([&](cairo_t* c) { starCoin(c, {x, -8 + i % 5 * 5.}, 17, {.9 + i % 3 * .16, i * 1.3, double(i)}); });
    }
    // One arm under his chin, one in the air.
    const auto paw = [&](const Line& arm, double turn) {
        const Point at = arm.back();
        p.add(matter::fur, strand(arm, 56, 42), lit(arm[1], 60, coat), [&](cairo_t* c) {
            for (const double t : {.35, .55, .75}) {
                const Point mid = between(arm[1], at, t), side = polar({0, 0}, angleOf(arm[1], at) + pi / 2, 24);
                drawn(curve({mid - side, mid - side * .2}), stripe, 7)(c);
            }
        });
        Clay(p).mass(disc(at, 27), .8).mass(together({disc(polar(at, turn - .7, 20), 12), disc(polar(at, turn, 23), 13), disc(polar(at, turn + .7, 20), 12)}),
                                            .9).finish(matter::fur, filled(lit(at, 30, pale)));
        for (const double toe : {-.7, 0., .7}) {
            const double way = turn + toe;
            if (toe < .7) p.mark(drawn(curve({polar(at, way + .35, 14), polar(at, way + .35, 30)}), 0xb87850, 3));
            p.add(matter::horn, leaf(polar(at, way, 27), polar(at, way, 42), 4), 0x4a2c28);
        }
    };
    paw({{-30, -140}, {-82, -78}, {-74, -44}, {-40, -34}}, .2);
    paw({{62, -104}, {116, -150}, {104, -232}}, -pi / 2);
    const Point face{-14, -176};
    for (const double side : {-1., 1.}) {
        p.add(matter::fur, disc(face + Point{side * 62, -62}, 26), lit(face + Point{side * 62, -62}, 26, coat),
              painted(disc(face + Point{side * 60, -56}, 15), 0xffb0a8));
        for (int i = 0; i < 6; ++i)
            lock(p, {.root = face + Point{side * 58, -14 + i * 12.}, .tip = face + Point{side * (102 - i * 5.), 6 + i * 15.}, .halfWidth = 14,
                     .rootColour = pale.body, .tipColour = pale.light});
    }
    Clay(p).mass(oval(face, 82, 74), .75).mass(oval(face + Point{-26, 34}, 38, 29), .8).mass(oval(face + Point{26, 34}, 38, 29), .8).finish(matter::fur,
            all({filled(lit(face, 96, coat)),
        dab(face + Point{-27, 36}, 46, 34, pale.light), dab(face + Point{27, 36}, 46, 34, pale.light), dab(face + Point{-36, -26}, 24, 18, {0xffffff, .8}),
            dab(face + Point{36, -26}, 24, 18, {0xffffff, .8}), [&](cairo_t* c) {
            striped(face + Point{0, -76}, pi, 40, 7)(c);
            for (const double side : {-1., 1.}) {
                striped(face + Point{side * 20, -74}, pi - side * .3, 30, 6)(c);
                for (const double y : {-22., 2., 26.}) striped(face + Point{side * 84, y}, -side * 1.5, 30, 6)(c);
            }
        }}));
    laugh(p, {.lip = {face + Point{-50, 20}, face + Point{-24, 42}, face + Point{0, 34}, face + Point{24, 42}, face + Point{52, 18}}, .depth = 40,
              .teeth = .12, .fangs = true});
    p.add(matter::wax, blob({{face + Point{-17, 16}, corner}, face + Point{0, 10}, {face + Point{17, 16}, corner}, face + Point{0, 34}}),
          lit(face + Point{0, 20}, 16, {0xffc0c0, 0xf0607a, 0x8a1c40}));
    merryEye(p, {.at = face + Point{-34, -14}, .size = 20, .iris = 0x2ac85a, .lid = coat.body, .gaze = {-.1, -.1}, .hooded = .08, .lean = .1});
    merryEye(p, {.at = face + Point{34, -14}, .size = 20, .iris = 0x2ac85a, .lid = coat.body, .gaze = {-.1, -.1}, .hooded = .08, .lean = -.1});
    whiskers(p, face + Point{0, 26}, 96, 0xffffff);
    // His crown has slipped.
    const auto laid = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, .3), face + Point{20, -72}); };
    p.add(matter::cast(metal::gold), laid(blob("-42,4 | -50,-44 | -22,-20 | 0,-58 | 22,-20 | 50,-44 | 42,4 | 0,12")));
    for (const auto& [x, y, colour] : {std::tuple{-50., -46., 0xff2a5au}, {0., -60., 0x14d0e0u}, {50., -46., 0xff2a5au},
                                     {-22., -4., 0x2ac85au}, {0., 0., 0xff2a5au}, {22., -4., 0x2ac85au}})
        p.add(matter::gem, laid(disc({x, y}, 6.6)), colour);
    for (const auto& [x, y, r] : {std::tuple{92., -286., 21.}, {128., -320., 17.}, {60., -332., 19.}, {104., -372., 15.}, {30., -300., 13.}})
        p.stamp([x = x, y = y, r = r](cairo_t* c) { starCoin(c, {x, y}, r, {.5, x, y}); });
}

}  // namespace art::greeter
