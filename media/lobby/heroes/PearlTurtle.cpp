#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/places/Shells.h"
#include "media/parts/Faces.h"
#include "media/parts/Gems.h"
#include "media/parts/Scales.h"

namespace art::greeter {

namespace turtle {

constexpr Hue skin{0xd0fff0, 0x34c8a8, 0x0a5a6c}, shell{0xffb468, 0xe05a34, 0x6a1c34}, belly{0xfff0b8, 0xf8cc80, 0xb0704c};
constexpr Matter wet{.depth = .8, .ambient = .68, .gloss = .5, .focus = 14, .rim = 1};

Drawing freckles(Point from, Point to) { return spots(26, from, to, 2.4, 6, {0x0c6a70, .4}); }

void flipper(Figure& p, const Line& outline, Point light) {
    p.add(wet, blob(outline), lit(light, 76, skin), freckles(light - Point{60, 60}, light + Point{60, 60}));
}

void carapace(Figure& p) {
    p.add(matter::horn, oval({0, -152}, 122, 136), lit({-20, -200}, 190, shell), [](cairo_t* c) {
        for (int i = 0; i < 22; ++i) {
            const Point way = dial(i * pi / 11, 1);
            drawn(curve({{way.x * 96, -152 + way.y * 110}, {way.x * 124, -152 + way.y * 138}}), {0x7a2840, .8}, 4)(c);
        }
        drawn(oval({0, -152}, 98, 112), {0x7a2840, .7}, 4)(c);
    });
}

void head(Figure& p) {
    const Point at{0, -300};
    Clay(p).mass(oval(at, 66, 58), .8).mass(oval(at + Point{-26, 22}, 38, 30), .8).mass(oval(at + Point{26, 22}, 38, 30), .8)
        .finish(wet, all({filled(lit(at - Point{10, 14}, 84, skin)), dab(at + Point{0, 28}, 52, 26, alpha(0xf0ffd8, .8)), spots(12, at - Point{50, 56}, at + Point{50, -30}, 3, 6, {0x0c6a70, .4})}));
    for (const double side : {-1., 1.}) {
        merryEye(p, {.at = at + Point{side * 30, -8}, .size = 19, .iris = 0x8a4ad0, .lid = skin.body, .gaze = {.1, .04}, .hooded = .08});
        p.smudge(oval(at + Point{side * 44, 18}, 10, 7), {0xff6a8a, .6}, 3);
        p.mark(oval(at + Point{side * 6, 9}, 2.4, 3), skin.deep);
    }
    laugh(p, {.lip = {at + Point{-32, 22}, at + Point{-16, 30}, at + Point{0, 32}, at + Point{16, 30}, at + Point{32, 22}}, .depth = 20, .teeth = 0});
    for (const auto& [x, y, r] : {std::tuple{-40., -46., 6.}, {-24., -54., 7.5}, {24., -54., 7.5}, {40., -46., 6.}}) pearl(p, at + Point{x, y}, r);
    p.add(matter::wax, star(at + Point{0, -62}, 5, 24, 11, 0), 0xff8a5a);
    pearl(p, at + Point{0, -61}, 7);
}

}  // namespace turtle

// It has found the largest pearl of the sea, and won't let go.
void pearlTurtle(Figure& p) {
    using namespace turtle;
    for (const double side : {-1., 1.})
        flipper(p, {{side * 40, -66}, {side * 84, -52}, {side * 112, -12}, {side * 100, 2}, {side * 62, -6}, {side * 30, -30}}, {side * 70, -36});
    carapace(p);
    p.add(matter::wax, oval({0, -140}, 88, 108), lit({-16, -170}, 130, belly), [](cairo_t* c) {
        for (const double y : {-200., -160., -120., -80.}) drawn(curve({{-90, y - 8}, {0, y + 6}, {90, y - 8}}), {0xb07a50, .7}, 3)(c);
        drawn(curve({{0, -250}, {0, -30}}), {0xb07a50, .7}, 3)(c);
    });
    const Point treasure{0, -118};
    largePearl(p, treasure, 66);
    Clay(p).mass(blob("-36,-290 36,-290 52,-246 84,-222 60,-196 0,-212 -60,-196 -84,-222 -52,-246"), .7)
        .mass(blob("-46,-236 -104,-210 -130,-160 -112,-112 -74,-88 -34,-90 -28,-106 -58,-122 -76,-148 -60,-190"), .8)
        .mass(blob("46,-236 104,-210 130,-160 112,-112 74,-88 34,-90 28,-106 58,-122 76,-148 60,-190"), .8)
        .finish(wet, all({filled(lit({-20, -190}, 150, skin)), freckles({-130, -230}, {-70, -100}), freckles({70, -230}, {130, -100})}));
    for (const Point at : placesAlong("-44,-246 -24,-222 0,-214 24,-222 44,-246", 13)) pearl(p, at, 6.8);
    posed(p, head, {0, -260}, {0, -262}, .06);
}

}  // namespace art::greeter
