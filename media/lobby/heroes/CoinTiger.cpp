/*
 * Paints a crowned tiger that dances on one leg under an arc of coins. Parts are laid from back to
 * front: tail, legs, body, arms, coins, ruff, face and crown, and each paw follows its limb to
 * cover the end. The helpers in `king` share one palette, so coat, paws and face match, and they
 * place their details around the point they are given. Face and crown hang on a single point,
 * while the ruff has fixed coordinates and would stay behind if that point moved.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Coins.h"
#include "media/parts/Folk.h"
#include "media/parts/Fur.h"

namespace art::greeter {

namespace king {

constexpr Hue coat{0xffd880, 0xf88c1c, 0x983408}, pale{0xffffff, 0xfff2dc, 0xd0a078};
constexpr Colour stripe = 0x30120c;

// Returns a Drawing instead of painting at once, so a stripe can be listed in a finish, as on the
// face, or run directly on a cairo context, as on the body.
Drawing striped(Point from, double angle, double length, double width, double bend = 0) {
    return painted(leaf(from, from + dial(angle, length), width, bend), stripe);
}

// Every offset is a share of `size`, so a paw keeps its shape at any scale. The lines at .3 fall
// between the toes, whose centres are at 0 and .62, and the claws sit at the toes' ends.
void paw(Figure& p, Point at, double size) {
    Clay(p).mass(oval(at, size, size * .66), .8).mass(together({disc(at + Point{size * -.62, size * .24}, size * .38),
          disc(at + Point{0, size * .32}, size * .42),
            disc(at + Point{size * .62, size * .24}, size * .38)}), .9).finish(matter::fur, filled(lit(at, size * 1.2, pale)));
    for (const double x : {-.3, .3}) p.mark(drawn(curve({at + Point{x, .12} * size, at + Point{x * 1.1, .6} * size}), 0xa06844, size * .08));
    for (const double x : {-.64, 0., .64}) p.add(matter::horn, leaf(at + Point{x, .5} * size, at + Point{x * 1.1, .86} * size, size * .1), 0x3a2420);
}

// Ears and cheek fur come first, because the skull has to cover their roots; eyes, mouth, nose and
// whiskers go on top of the finished fur.
void mask(Figure& p, Point face) {
    for (const double side : {-1., 1.}) {
        p.add(matter::fur, disc(face + Point{side * 47, -46}, 19), lit(face + Point{side * 47, -46}, 20, {coat.body, stripe, stripe}),
              painted(disc(face + Point{side * 45, -41}, 12), 0xffd0b0));
        for (int i = 0; i < 6; ++i)
            lock(p, {.root = face + Point{side * 42, -4 + i * 10.}, .tip = face + Point{side * (82 - i * 7.), 14 + i * 11.}, .halfWidth = 12,
                     .rootColour = pale.body, .tipColour = pale.light});
    }
    // Runs `draw` for the left and the right side and joins the results into one Drawing. So
    // `draw` has to return a Drawing and multiply its x offsets by the side it is given.
    const auto both = [&](auto&& draw) { return all({draw(-1.), draw(1.)}); };
    // The tiger's muzzle: a broad bridge, heavy cheeks, and a white chin below them.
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
    laugh(p, {.lip = {face + Point{-33, 43}, face + Point{-16, 48}, face + Point{0, 41}, face + Point{16, 48}, face + Point{33, 43}}, .depth = 34,
              .teeth = .16, .fangs = true});
    p.add(matter::wax, blob({{face + Point{-15, 12}, corner}, face + Point{0, 8}, {face + Point{15, 12}, corner}, face + Point{6, 24},
          face + Point{-6, 24}}),
          lit(face + Point{0, 15}, 14, {0xffb8b0, 0xd8586a, 0x6a1c34}));
    for (const double side : {-1., 1.}) {  // eyes ringed in black, slanting to the nose
        const Point eye = face + Point{side * 28, -13};
        // Since x is multiplied by `side`, negative x points to the nose on both eyes. The inner
        // corner at y 15 lies lower than the outer one at -8, which gives the slant.
        const auto at = [&](double x, double y) { return LinePoint(eye + Point{side * x, y}); };
        p.mark(blob({{at(-20, 15), corner}, at(-13, -3), at(2, -12), {at(18, -8), corner}, at(10, 8), at(-6, 9)}), stripe);
        merryEye(p, {.at = eye + Point{0, -1}, .size = 13, .iris = 0xe89a10, .lid = coat.body, .gaze = {-.16, .04}, .hooded = .05, .lean = side * .12});
    }
    whiskers(p, face + Point{0, 32}, 74, 0xffffff);
}

}  // namespace king

// A tiger with a crown, who dances on one leg and juggles gold coins.
void coinTiger(Figure& p) {
    using namespace king;
    const Line tail{{44, -104}, {92, -88}, {112, -122}, {98, -158}, {124, -186}};
    p.add(matter::fur, strand(tail, 24, 17), lit({90, -130}, 60, coat), [&](cairo_t* c) {
        for (const Point at : placesAlong(tail, 17)) drawn(curve({at - Point{15, 2}, at + Point{15, 3}}), stripe, 6)(c);
        painted(disc(tail.back(), 17), stripe)(c);
    });
    // The strand is 17 wide at its end, and this disc of radius 10 gives it a fuller dark tip.
    p.add(matter::fur, disc(tail.back(), 10), stripe);
    // Takes exactly three bones: root, joint and end. The root gets a disc to round it off; the
    // other end stays open for a paw.
    const auto limb = [&](const Line& bones, double root, double end) {
        p.add(matter::fur, together({disc(bones[0], root / 2), strand(bones, root, end)}), lit(bones[1] - Point{6, 10}, 96, coat), [&](cairo_t* c) {
            for (const double t : {.16, .34, .66, .84}) {
                const bool upper = t < .5;
                // Values of t below .5 lie on the first bone, the others on the second, and each
                // half is stretched to 0..1: t .34 is .68 along the first, t .66 is .32 along the
                // second.
                const Point at = upper ? between(bones[0], bones[1], t * 2) : between(bones[1], bones[2], t * 2 - 1);
                const double angle = upper ? angleOf(bones[0], bones[1]) : angleOf(bones[1], bones[2]);
                for (const double side : {-1., 1.}) {
                    // A share of .56 of the width, not .5, starts the stripe just outside the
                    // limb's edge, so no bare rim is left. Legs, with roots over 60, get stripes
                    // half way to the middle; on the thinner arms they go .82 of the way.
                    const Point edge = polar(at, angle + side * pi / 2, lerp(root, end, t) * .56);
                    painted(leaf(edge, between(edge, at, root > 60 ? .5 : .82), 5), stripe)(c);
                }
            }
        });
    };
    limb({{22, -96}, {42, -58}, {26, -20}}, 72, 40);
    paw(p, {20, -12}, 30);
    limb({{-24, -92}, {-78, -104}, {-74, -58}}, 70, 38);
    paw(p, {-78, -44}, 28);
    Clay(p).mass(blob({{-50, -222}, {48, -222}, {58, -176}, {42, -130}, {58, -84}, {18, -58}, {-36, -66}, {-62, -112}, {-70, -170}}), .75).finish(matter::fur,
            all({filled(lit({-10, -150}, 100, coat)), dab({-14, -130}, 42, 78, pale.light, .1), [&](cairo_t* c) {
        // Six rows go down the flanks from y -200 to -80. Lengths alternate between 34 and 24, and
        // both sides point inwards.
        for (int i = 0; i < 6; ++i)
            for (const double side : {-1., 1.}) striped({side * 62 - 4, -200 + i * 24.}, -side * 1.8, 34 - i % 2 * 10., 6, side * 6)(c);
    }}));
    limb({{-44, -194}, {-98, -178}, {-108, -230}}, 54, 36);
    paw(p, {-110, -246}, 27);
    limb({{42, -196}, {92, -206}, {100, -262}}, 54, 36);
    paw(p, {102, -278}, 27);
    const Line flight{{-112, -286}, {-112, -346}, {-76, -402}, {-16, -426}, {46, -416}, {92, -376}, {106, -326}};
    // The pose is worked out from the coin's place, so it varies along the arc yet is the same on
    // every drawing. At x -16, 1.12 leaves .12 after the remainder, which makes .42; the value
    // stays from .3 to below .8.
    for (const Point at : flight) p.stamp([&](cairo_t* c) { starCoin(c, at, 21, {.3 + std::fmod(std::abs(at.x) * .07, .5), at.y * .1, at.x * .02}); });
    for (int i = -4; i <= 4; ++i)  // the fur's ruff
        lock(p, {.root = {i * 11., -222}, .tip = {i * 13., -186 - std::abs(i) * 3.}, .halfWidth = 13, .rootColour = pale.body, .tipColour = pale.light});
    const Point face{-4, -268};
    mask(p, face);
    // The crown is outlined around 0,0, so it must be turned there before it is moved to the head.
    // The jewels go through the same steps and therefore stay on its points and band.
    const auto laid = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, .12), face + Point{6, -58}); };
    p.add(matter::cast(metal::gold), laid(blob("-33,6 | -40,-34 | -18,-16 | 0,-46 | 18,-16 | 40,-34 | 33,6 | 0,13")));
    for (const auto& [x, y, colour] : {std::tuple{-40., -36., 0xff2a5au}, {0., -48., 0x14d0e0u}, {40., -36., 0xff2a5au},
                                       {-17., -1., 0x2ac85au}, {0., 2., 0xff2a5au}, {17., -1., 0x2ac85au}})
        p.add(matter::gem, laid(disc({x, y}, 5.6)), colour);
}

}  // namespace art::greeter
