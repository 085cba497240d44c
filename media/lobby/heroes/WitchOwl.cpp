/*
 * Paints an owl in a witch's hat who rides a broom and holds a key in her beak. The picture is
 * built from back to front: wings and tail, body, broom, claws, head, key, beak and hat, so that
 * each part hides the roots of those before it. The whole figure leans about the saddle's centre,
 * while the head has a further tilt and its own coordinates. The broom's lamp allows for the lean
 * by its own sum, so saddle and climb serve both functions.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Faces.h"
#include "media/parts/Wings.h"

namespace art::greeter {

static constexpr Face saddle{.centre = {0, -110}, .size = 1};
static constexpr double climb = -.13;  // how far the owl leans back on the broom

// The broom has its bristles behind, and a lantern that swings from its handle.
static void broom(Figure& p) {
    const Line stick{{-92, -22}, {0, -10}, {92, -22}, {160, -50}};
    for (int i = 0; i < 13; ++i) {
        // Runs from -1 to 1 across the 13 bristles. They fan out from 5 to 34 on either side, and
        // the middle ones reach furthest back, to -176 against -160 at the edges.
        const double t = i / 12. * 2 - 1;
        p.add(matter::wood, strand({{-84, -22 + t * 5}, {-120, -28 + t * 22}, {-176 + std::abs(t) * 16, -34 + t * 34}}, 8, 2.6), i % 2 ? 0xf0b450 : 0xb8702c);
    }
    p.add(matter::silk, strand({{-98, -38}, {-94, -8}}, 13, 13), 0x5ae83a);
    p.add(matter::wood, strand(stick, 15, 10), 0x9a5a34);
    const Point hook{150, -46}, flame = hook + Point{2, 42};
    p.mark(drawn(curve({hook, hook + Point{2, 20}}), 0xffd060, 2.4));
    // The light's place is worked out by turning the flame about the saddle by climb, at an
    // unchanged distance. The flame lies about 185 from there, so the light moves by some 24. A
    // new climb carries over by itself.
    p.lamp(polar(saddle.centre, angleOf(saddle.centre, flame) + climb, distance(saddle.centre, flame)), 74, {0xffb030, .7});
    p.add(matter::glass, disc(flame, 17), around(flame, 19, {{0, white}, {.4, 0xffec80}, {1, 0xff8a18}}));
    p.add(matter::cast(metal::gold), together({plate(flame.x - 12, flame.y - 22, 24, 8, 3), plate(flame.x - 12, flame.y + 14, 24, 7, 3)}));
    for (const double x : {-9., 9.}) p.mark(drawn(curve({flame + Point{x, -16}, flame + Point{x * 1.7, 0}, flame + Point{x, 16}}), 0xa8641c, 2.6));
}

// An owl who rides her broom, with the key to the crypt in her beak.
void witchOwl(Figure& p) {
    constexpr Hue plume{0xe0c8ff, 0x8a5ad0, 0x2c1458}, breast{0xfff0e0, 0xe8c8c0, 0x8a5a90}, felt{0x9a7ae0, 0x3a2470, 0x140a30},
        horn{0xffe890, 0xf0a020, 0x8a4408};
    // Stays in scope to the end of the function, so the parts below are drawn under it.
    const Leaning upwards(p, saddle, climb);
    for (const double side : {-1., 1.})  // three rows of feathers beat the air
        for (int row = 0; row < 3; ++row)
            for (int i = 7 - row; i >= 0; --i) {
                const Point root{side * 46, -196.};
                const double angle = side * (.55 + i * .215), length = (146 - row * 37) * (1 - i * .05);
                feather(p, {root, root + dial(angle, length), 17 - row * 2., mix(plume.deep, 0x1c5a3a, .3),
                            row == 0 ? plume.body : i % 2 ? plume.light : mix(plume.body, plume.light, .5), side * -8});
            }
    for (const int i : {-2, -1, 0, 1, 2}) feather(p, {{i * 8. - 20, -50}, {i * 15. - 62, 14 + i * 5.}, 14, plume.deep, plume.body});
    Clay(p).mass(blob("-52,-210 0,-226 52,-210 78,-142 72,-84 38,-36 0,-26 -38,-36 -72,-84 -78,-142"), .8).finish(matter::feather, filled(lit({0, -130}, 110, plume)));
    // The colour callback keeps the middle of the breast light and blends towards the plumage at
    // the sides, so the patch has no hard border.
    p.add(matter::feather, blob("-36,-196 0,-204 36,-196 56,-140 50,-88 26,-50 0,-44 -26,-50 -50,-88 -56,-140"), lit({0, -130}, 80, breast),
          plumage({-60, -206}, {60, -30}, 22, 17, [&](Point at) { return mix(breast.light, plume.body,
                                                                             smooth(0, 70, std::abs(at.x)) * .8 + (int(at.y) / 17 % 2) * .12); }));
    // Between body and claws: the stick passes in front of the owl, and the claws drawn next close
    // over it.
    broom(p);
    for (const double side : {-1., 1.})
        for (const int i : {-1, 0, 1})
            p.add(matter::horn, strand({{side * 28., -34}, {side * 30. + i * 9, -14}, {side * 30. + i * 14, 2}}, 13, 5), lit({side * 28, -20}, 26, horn));
    // The head tilts, and has two discs of feathers.
    constexpr double tilt = -.2;
    // Head coordinates, with the origin at the middle of the face. It places points only; a shape
    // with a direction of its own, like the oval of the head, needs tilt as well.
    const auto at = [&](double x, double y) { return Point{0, -232} + polar({0, 0}, tilt, x) + polar({0, 0}, tilt + pi / 2, y); };
    for (const double side : {-1., 1.}) p.add(matter::feather, leaf(at(side * 34, -30), at(side * 84, -84), 19, side * 8), lit(at(side * 60, -60), 40, plume));
    Clay(p).mass(oval(at(0, 0), 78, 60, tilt), .8).finish(matter::feather, filled(lit(at(0, 0), 84, plume)));
    for (const double side : {-1., 1.}) {
        const Point eye = at(side * 32, -4);
        // 22 steps of .2856 make one full turn. The eye comes afterwards and covers the roots.
        for (int i = 0; i < 22; ++i) feather(p, {eye, eye + dial(i * .2856, 39), 7, breast.deep, i % 2 ? breast.light : breast.body});
        // The two sides differ on purpose: one eye is wide open under a steep brow, the other more
        // hooded under a flat one.
        merryEye(p, {.at = eye, .size = 25, .iris = 0xffb414, .lid = plume.body, .gaze = {.16, .06}, .hooded = side < 0 ? .02 : .3,
                     .lean = side < 0 ? 0 : .14});
        p.add(matter::feather, leaf(at(side * 8, side < 0 ? -26. : -20.), at(side * 72, side < 0 ? -62. : -34.), 9, side * (side < 0 ? 14 : 4)),
              mix(plume.light, white, .5));
    }
    // The key hangs from the owl's beak.
    const Point key = at(0, 44);
    p.add(matter::cast(metal::gold), together({ring(key, 15, 8), wire({key + Point{0, 14}, key + Point{0, 58}}, 6), plate(key.x, key.y + 42, 15, 6),
                                               plate(key.x, key.y + 53, 18, 6)}));
    p.add(matter::horn, blob({{at(-13, 14), corner}, at(0, 6), {at(13, 14), corner}, at(8, 32), {at(0, 44), corner}, at(-8, 32)}), lit(at(0, 20), 18, horn));
    // Turns about the hat's own origin first and then moves it onto the head; the other way round
    // would swing it away from its place. Gradients are not passed through this, so they are given
    // in head coordinates.
    const auto laid = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, tilt - .08), at(4, -46)); };
    p.add(matter::cloth, laid(oval({0, 0}, 76, 17)), across(at(-70, -60), at(70, -30), felt));
    p.add(matter::cloth, laid(blob("-44,0 | -28,-50 -10,-96 | 30,-126 62,-112 | 34,-100 28,-70 44,0 | 0,10")), across(at(-50, -120), at(50, -60), felt),
          [&](cairo_t* c) {
        for (const auto& [x, y] : {std::pair{-10., -60.}, {14., -40.}, {20., -96.}})
            drawn(laid(curve({{x - 16, y}, {x, y + 6}, {x + 18, y - 4}})), alpha(felt.deep, .7), 4)(c);
    });
    // The hat band hides the seam between the cone and the brim.
    p.add(matter::silk, laid(blob("-45,2 | -40,-18 | 0,-9 38,-18 | 45,2 | 0,12")), 0x5ae83a);
    p.add(matter::cast(metal::gold), laid(ring({0, -3}, 15, 9)));
    p.shine({0, 10}, 130, {0x5aff6a, .4});
}

}  // namespace art::greeter
