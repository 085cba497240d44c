#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Coins.h"
#include "media/parts/Folk.h"
#include "media/parts/Fur.h"

namespace art::greeter {

namespace king {

constexpr Hue coat{0xffd880, 0xf88c1c, 0x983408}, pale{0xffffff, 0xfff2dc, 0xd0a078};
constexpr Colour stripe = 0x30120c;

Drawing striped(Point from, double way, double length, double width, double bend = 0) {
    return painted(leaf(from, from + dial(way, length), width, bend), stripe);
}

void paw(Figure& p, Point at, double size) {
    Clay(p).mass(oval(at, size, size * .66), .8).mass(together({disc(at + Point{size * -.62, size * .24}, size * .38),
          disc(at + Point{0, size * .32}, size * .42),
            disc(at + Point{size * .62, size * .24}, size * .38)}), .9).finish(matter::fur, filled(lit(at, size * 1.2, pale)));
    for (const double x : {-.3, .3}) p.mark(drawn(curve({at + Point{x, .12} * size, at + Point{x * 1.1, .6} * size}), 0xa06844, size * .08));
    for (const double x : {-.64, 0., .64}) p.add(matter::horn, leaf(at + Point{x, .5} * size, at + Point{x * 1.1, .86} * size, size * .1), 0x3a2420);
}

void mask(Figure& p, Point face) {
    for (const double side : {-1., 1.}) {
        p.add(matter::fur, disc(face + Point{side * 47, -46}, 19), lit(face + Point{side * 47, -46}, 20, {coat.body, stripe, stripe}),
              painted(disc(face + Point{side * 45, -41}, 12), 0xffd0b0));
        for (int i = 0; i < 6; ++i)
            lock(p, {.root = face + Point{side * 42, -4 + i * 10.}, .tip = face + Point{side * (82 - i * 7.), 14 + i * 11.}, .halfWidth = 12,
                     .rootColour = pale.body, .tipColour = pale.light});
    }
    const auto both = [&](auto&& draw) { return all({draw(-1.), draw(1.)}); };
    // A broad bridge, heavy cheeks, and a white chin below them.
    Clay(p).mass(oval(face + Point{0, -10}, 62, 52), .7).mass(oval(face + Point{0, 56}, 27, 21), .8)
        .mass(blob({face + Point{-17, -34}, face + Point{17, -34},
            face + Point{22, 20}, face + Point{-22, 20}}), .5).mass(oval(face + Point{-20, 32}, 27, 21), .85).mass(oval(face + Point{20, 32}, 27, 21), .85)
        .crease(drawn(curve({face + Point{0, 22}, face + Point{0, 38}}), white, 3), 3)
        .finish(matter::fur, all({filled(lit(face, 76, coat)), dab(face + Point{0, 68}, 36, 26, pale.light), both([&](double side) {
            return all({dab(face + Point{side * 22, 32}, 32, 24, pale.light), dab(face + Point{side * 29, -28}, 19, 12, {0xffffff, .95}, side * -.3),
                        striped(face + Point{side * 13, -58}, pi - side * .2, 24, 5, side * 4),
                              striped(face + Point{side * 33, -52}, pi - side * .7, 22, 5, side * 4),
                        striped(face + Point{side * 62, -18}, -side * 1.75, 24, 5), striped(face + Point{side * 63, 0}, -side * 1.6, 24, 5),
                        striped(face + Point{side * 58, 18}, -side * 1.4, 19, 5)});
        }), striped(face + Point{0, -62}, pi, 28, 5)}));
    for (const double side : {-1., 1.})
        for (const double y : {26., 33.}) p.mark(disc(face + Point{side * (20 + (y - 26) * .8), y}, 1.6), {0x5a2c18, .8});
    p.mark(drawn(curve({face + Point{-45, 27}, face + Point{-38, 41}, face + Point{-19, 47}, face + Point{0, 38}, face + Point{19, 47},
          face + Point{38, 41}, face + Point{45, 27}}),
                 0x2a0c10, 3.4));
    laugh(p, {.lip = {face + Point{-25, 46}, face + Point{-12, 46}, face + Point{0, 39}, face + Point{12, 46}, face + Point{25, 46}}, .depth = 21,
          .teeth = .14, .fangs = true});
    p.add(matter::wax, blob({{face + Point{-15, 12}, corner}, face + Point{0, 8}, {face + Point{15, 12}, corner}, face + Point{6, 24},
          face + Point{-6, 24}}),
          lit(face + Point{0, 15}, 14, {0xffb8b0, 0xd8586a, 0x6a1c34}));
    for (const double side : {-1., 1.}) {  // ringed in black, slanting to the nose
        const Point eye = face + Point{side * 28, -13};
        const auto at = [&](double x, double y) { return Node(eye + Point{side * x, y}); };
        p.mark(blob({{at(-20, 15), corner}, at(-13, -3), at(2, -12), {at(18, -8), corner}, at(10, 8), at(-6, 9)}), stripe);
        eyeIn(p, {.centre = eye + Point{-1.5, -1}, .radius = 8, .bright = 0xffe060, .dark = 0xb06a08, .lid = coat.body, .pupil = .42, .rimWidth = .6},
              blob({{at(-13, 5), corner}, at(-4, -7), {at(14, -6), corner}, at(6, 5)}));
    }
    whiskers(p, face + Point{0, 32}, 74, 0xffffff);
}

}  // namespace king

// King of the hoard: he sits in it, one paw on the largest coin.
void coinTiger(Figure& p) {
    using namespace king;
    const Line tail{{56, -26}, {96, -40}, {98, -92}, {76, -130}, {92, -168}};
    p.add(matter::fur, strand(tail, 22, 17), lit({90, -90}, 60, coat), [&](cairo_t* c) {
        for (const Point at : placesAlong(tail, 17)) drawn(curve({at - Point{15, 2}, at + Point{15, 3}}), stripe, 6)(c);
        painted(disc(tail.back(), 17), stripe)(c);
    });
    p.add(matter::fur, disc(tail.back(), 10), stripe);
    for (const double side : {-1., 1.})  // haunches
        Clay(p).mass(oval({side * 50, -46}, 40, 46), .8).finish(matter::fur, all({filled(lit({side * 50, -50}, 50, coat)), [&](cairo_t* c) {
            for (int i = 0; i < 4; ++i) striped({side * 92, -72 + i * 17.}, -side * 1.4, 36, 5.5, side * 5)(c);
        }}));
    Clay(p).mass(blob({{-52, -222}, {52, -222}, {70, -170}, {58, -90}, {46, -20}, {-46, -20}, {-58, -90}, {-70, -170}}), .75).finish(matter::fur,
            all({filled(lit({0, -140}, 100, coat)), dab({0, -130}, 44, 100, pale.light), [&](cairo_t* c) {
        for (int i = 0; i < 7; ++i)
            for (const double side : {-1., 1.}) striped({side * 72, -204 + i * 23.}, -side * 1.8, 38 - i % 2 * 10., 6, side * 6)(c);
    }}));
    const auto foreleg = [&](const Line& bones) {
        p.add(matter::fur, together({disc(bones[0], 26), strand(bones, 52, 32)}), lit(bones[1] - Point{6, 10}, 52, coat), [&](cairo_t* c) {
            for (const double t : {.1, .3, .5, .65, .8, .95}) {
                const Point at = t < .5 ? between(bones[0], bones[1], t * 2) : between(bones[1], bones.back(), t * 2 - 1);
                striped(at - Point{26, 4}, 1.7, 22, 5)(c);
                striped(at + Point{26, -2}, -1.7, 20, 5)(c);
            }
        });
    };
    foreleg({{30, -176}, {42, -100}, {32, -22}});
    paw(p, {33, -12}, 27);
    p.stamp([](cairo_t* c) { starCoin(c, {-62, -44}, 46, {.16, .4, .2}); });
    foreleg({{-32, -178}, {-62, -140}, {-58, -98}});
    paw(p, {-58, -92}, 26);
    for (int i = 0; i < 30; ++i) {
        const double x = -100 + std::fmod(i * 61.8, 204);
        p.stamp([&](cairo_t* c) { starCoin(c, {x, -2 + i % 4 * 5.}, 15, {.9 + i % 3 * .16, i * 1.3, double(i)}); });
    }
    for (int i = -4; i <= 4; ++i)  // ruff
        lock(p, {.root = {i * 11., -222}, .tip = {i * 13., -186 - std::abs(i) * 3.}, .halfWidth = 13, .rootColour = pale.body, .tipColour = pale.light});
    const Point face{-4, -268};
    mask(p, face);
    const auto laid = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, .12), face + Point{6, -58}); };
    p.add(matter::cast(metal::gold), laid(blob("-33,6 | -40,-34 | -18,-16 | 0,-46 | 18,-16 | 40,-34 | 33,6 | 0,13")));
    for (const auto& [x, y, colour] : {std::tuple{-40., -36., 0xff2a5au}, {0., -48., 0x14d0e0u}, {40., -36., 0xff2a5au},
                                     {-17., -1., 0x2ac85au}, {0., 2., 0xff2a5au}, {17., -1., 0x2ac85au}})
        p.add(matter::gem, laid(disc({x, y}, 5.6)), colour);
}

}  // namespace art::greeter
