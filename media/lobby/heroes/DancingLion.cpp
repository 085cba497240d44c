/*
 * Draws two lion-dance figures, a gold one upright with an ingot and a green one crouching over a
 * ball, from helpers for head, leg and cloth. Shapes stack in the order they are added, so each
 * lion begins with its tail, goes on to legs and body, and ends with lionHead, which covers the
 * top of the body. Inside the head, coordinates are in units of `size`, turned by `lean`; the
 * other helpers work in figure coordinates.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/Paws.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Actor.h"
#include "media/parts/Cloth.h"
#include "media/parts/Fur.h"
#include "media/parts/Scales.h"
#include "media/parts/Treasure.h"
#include "media/parts/Wool.h"

namespace art::greeter {

// The head of a dancing lion, made of paper and fur. Two dancers carry the lion.
static void lionHead(Figure& p, Point at, double size, double lean, const Hue& paper, const Hue& fringe, bool winks) {
    // Takes a point from head units to the figure: x runs along `lean`, y a quarter turn further.
    // With `at` {2, -282}, size 70 and no lean, on(0, -1) is {2, -352}.
    const auto on = [&](double x, double y) { return at + polar({0, 0}, lean, x * size) + polar({0, 0}, lean + pi / 2, y * size); };
    // The same mapping for a whole shape. It must scale and turn about the origin before it moves;
    // turned after the move, the shape would swing around the figure's origin instead of the
    // head's centre.
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, lean), at); };
    // Sets a lock every .17 head units along the line, each pointing away from the fan centre {0,
    // away}. A root at {0, -1.1} with `away` .1 and length .42 gets its tip at {0, -1.52}. Only
    // the angle is worked out in head units; `on` then adds the lean to both ends.
    const auto tufts = [&](const Line& line, double length, double away) {
        for (const Point root : placesAlong(line, .17)) {
            const double angle = angleOf({0, away}, root);
            lock(p, {.root = on(root.x, root.y), .tip = on(root.x + std::cos(angle) * length, root.y + std::sin(angle) * length), .halfWidth = size * .12,
                     .rootColour = fringe.body, .tipColour = mix(fringe.light, white, .5)});
        }
    };
    tufts({{-.9, .5}, {-1.06, 0}, {-.9, -.6}, {-.4, -1}, {0, -1.1}, {.4, -1}, {.9, -.6}, {1.06, 0}, {.9, .5}}, .42, .1);
    // Multiplying x by `side` gives both ears from one set of numbers. The last argument of the
    // leaf changes sign too, or both ears would curve the same way.
    for (const double side : {-1., 1.}) {
        p.add(matter::enamel, laid(leaf({side * .74, -.7}, {side * 1.44, -1.2}, .24, side * .1)), across(on(side * .7, -1.1), on(side * 1.4, -.6), fringe));
        p.mark(laid(leaf({side * .84, -.76}, {side * 1.3, -1.08}, .1, side * .05)), 0xfff0d0);
    }
    // The jaw hangs open below.
    p.add(matter::lacquered, laid(blob("-.74,.5 | -.7,1.1 0,1.3 .7,1.1 | .74,.5 |")), across(on(-.7, .6), on(.7, 1.2), paper),
          all({painted(laid(blob("-.6,.4 | -.56,.92 0,1.08 .56,.92 | .6,.4 |")), 0x7a0820), painted(laid(oval({0, .86}, .4, .28)), 0xff6a80)}));
    tufts({{-.6, 1.1}, {-.2, 1.24}, {.2, 1.24}, {.6, 1.1}}, .4, .2);
    Clay(p).mass(laid(blob("-1.1,-.06 -.9,-.7 0,-.94 .9,-.7 1.1,-.06 .94,.44 0,.58 -.94,.44")), .7).mass(laid(oval({0, .22}, .62, .36)),
          .8).finish(matter::lacquered, filled(lit(at, size, paper)));
    // The fan centre is high up at -.6, so this moustache hangs down instead of radiating:
    // straight down in the middle, and about 55 degrees below the horizontal at its outer ends.
    tufts({{-.7, .4}, {-.36, .52}, {0, .55}, {.36, .52}, {.7, .4}}, .24, -.6);
    for (const double x : {-.5, .5}) p.add(matter::porcelain, laid(leaf({x, .46}, {x * .96, .8}, .09)), white);
    p.add(matter::lacquered, laid(blob("-.3,-.04 -.16,-.13 0,-.09 .16,-.13 .3,-.04 .22,.16 0,.3 -.22,.16")),
          lit(on(0, .1), size * .4, {0x9a7080, 0x341824, 0x10060c}));
    for (const double side : {-1., 1.}) {
        // Only the eye on the positive side can wink. Its white turns to the colour of the paper
        // and the lid is fully hooded, so both have to follow `shut`.
        const bool shut = winks && side > 0;
        p.add(matter::lacquered, laid(disc({side * .5, -.24}, .4)), shut ? paper.body : Colour(white));
        merryEye(p, {.at = on(side * .5, -.24), .size = size * .35, .iris = 0x1460e0, .lid = paper.body, .gaze = {.1, -.1}, .hooded = shut ? 1. : .12});
        tufts({{side * .16, -.66}, {side * .5, -.74}, {side * .92, -.54}}, .17, .2);
        p.add(matter::lacquered, laid(disc({side * .92, .2}, .15)), mix(fringe.body, fringe.light, .3));
    }
    p.add(matter::cast(metal::gold), laid(strand({{0, -.8}, {.02, -1.2}, {.1, -1.5}}, .24, .06)));
    p.add(matter::gem, laid(disc({0, -.7}, .17)), around(on(-.05, -.76), size * .26, {0xffffff, 0x6af0ff, 0x1460c0}));
    for (const double side : {-1., 1.}) {
        // The wire comes before its ball, since the ball at {.52, -1.5} has to cover the wire's
        // end at {.5, -1.44}.
        p.mark(drawn(laid(curve({{side * .34, -.9}, {side * .5, -1.44}})), 0xffd060, size * .03));
        p.add(matter::felt, laid(disc({side * .52, -1.5}, .14)), side < 0 ? 0xff4a8au : 0x2ae0a0u);
    }
}

static void dancerLeg(Figure& p, Point hip, Point knee, Point foot, const Hue& silk, const Hue& fringe) {
    p.add(matter::silk, leg(hip, knee, foot, 50), across(knee - Point{30, 30}, knee + Point{30, 20}, silk));
    // Three rows of seven locks at 20, 50 and 80 percent of the shin. The roots spread 15 to each
    // side and the tips 21, so that the fringe flares.
    for (const double t : {.2, .5, .8})
        for (int i = -3; i <= 3; ++i) {
            const Point root = between(knee, foot, t) + Point{i * 5., 0};
            lock(p, {.root = root, .tip = root + Point{i * 2., 20}, .halfWidth = 5, .rootColour = fringe.body, .tipColour = white});
        }
    // The shoe points to the side on which the foot lies from the hip. A foot straight below its
    // hip, like the gold lion's standing one, points right.
    shoe(p, foot, std::cos(angleOf(hip, foot)) < 0 ? pi : 0, 34, {0xff9a8a, 0xe0243c, 0x6a0820});
}

static void lionCloth(Figure& p, const Line& spine, double width, const Hue& cloth, const Hue& fringe) {
    // The spine must run from the neck to the rump, as the strand narrows to .7 of its width at
    // the end. The scales take on more of the darker tone to the right: the share is .45 up to x
    // -60, .725 at 0 and 1 from 60 on.
    p.add(matter::silk, strand(spine, width, width * .7), across(spine.front() - Point{60, 60}, spine.back() + Point{40, 40}, cloth),
          scales({-150, -400}, {150, 10}, 19, pi / 2, [&](Point at) { return mix(cloth.light, cloth.body, .45 + .55 * smooth(-60, 60, at.x)); }));
    for (const Point at : placesAlong(spine, 17))
        for (const double side : {-1., 1.}) {
            const Point root = at + Point{side * width * .4, 8};
            lock(p, {.root = root, .tip = root + Point{side * 12, 26}, .halfWidth = 9, .rootColour = fringe.body, .tipColour = white});
        }
}

// The lion dances on one leg, and holds a gold ingot.
void goldenLion(Figure& p) {
    constexpr Hue paper{0xfff4a0, 0xffb81c, 0xa8480c}, fringe{0xff9a80, 0xf03020, 0x7a0a18}, shoes{0xff9a8a, 0xe0243c, 0x6a0820},
        jacket{0xff8a6a, 0xc8182c, 0x5a0818};
    p.add(matter::silk, strand({{-30, -96}, {-74, -80}, {-102, -104}, {-100, -140}}, 24, 11), paper.body);
    for (int i = 0; i < 7; ++i) lock(p, {.root = {-100, -134}, .tip = Point{-100, -134} + dial(-1.2 + i * .4, 32), .halfWidth = 9, .rootColour = fringe.body,
          .tipColour = white});
    // Both hips lie at y -100, above the lower edge of the trunk, so the trunk added next hides
    // where the legs begin.
    dancerLeg(p, {-22, -100}, {-46, -56}, {-22, -8}, paper, fringe);
    dancerLeg(p, {22, -100}, {84, -104}, {72, -46}, paper, fringe);
    const Shape trunk = blob("-50,-232 50,-232 | 66,-176 60,-120 | 44,-82 0,-74 -46,-84 | -62,-124 -66,-176");
    Clay(p).mass(trunk, .72).finish(matter::silk, all({filled(lit({-16, -160}, 110, jacket)),
          scales({-130, -260}, {130, 10}, 19, pi / 2, [&](Point at) { return mix(jacket.light, jacket.body, .5 + .5 * smooth(-60, 60, at.x)); })}));
    p.add(matter::cast(metal::gold), strand({{-52, -90}, {0, -80}, {51, -88}}, 9, 9));
    const Hue sleeve{0xfffad0, 0xffcc3a, 0xb8580c};
    const auto lifts = [&](double side) {
        return PawArm{.shoulder = {side * 52, -198}, .elbow = {side * 100, -150}, .paw = {side * 48, -112}, .width = 42, .coat = shoes, .sleeve = sleeve,
                      .cuff = fringe.light, .upright = side * .5, .weave = matter::silk};
    };
    // The ingot goes in before the arms, so that the paws, mirrored at x -48 and 48, close over
    // its sides.
    ingot(p, {0, -128}, 66, metal::gold);
    for (const double side : {-1., 1.}) holdingArm(p, lifts(side));
    lionHead(p, {2, -282}, 70, -.1, paper, fringe, false);
}

// The lion crouches, with a foot on its ball of ribbons.
void greenLion(Figure& p) {
    constexpr Hue paper{0xb0ffd8, 0x10b88a, 0x064a4c}, fringe{0xffd0f0, 0xe83a9a, 0x7a0c50};
    p.add(matter::silk, strand({{84, -110}, {118, -136}, {112, -186}}, 26, 10), paper.body);
    dancerLeg(p, {76, -70}, {106, -48}, {92, -6}, paper, fringe);
    dancerLeg(p, {40, -70}, {54, -40}, {44, -2}, paper, fringe);
    lionCloth(p, {{-24, -150}, {20, -158}, {62, -140}, {84, -100}, {82, -72}}, 92, paper, fringe);
    const Point ball{-78, -25};
    // The second ribbon's heights 13, 7, 15, 9 run against the first one's 4, 16, 6, 18, so the
    // two cross. Both start within the ball's radius and are added before it, which hides their
    // ends.
    for (const double rise : {0., 9.})
        p.add(matter::silk, moved(strand({{-14, 4 + rise}, {-34, 16 - rise}, {-50, 6 + rise}, {-66, 18 - rise}}, 8, 5), ball), rise > 0 ? 0xff3a4au : 0xffc82au);
    const auto net = [&](cairo_t* c) {
        // Ovals of full height but half-widths 2.6, 13 and 22.36 look like lines around a globe;
        // leaning them both ways makes the mesh.
        for (const double lean : {-.8, .8})
            for (const double wide : {.1, .5, .86}) drawn(turned(oval(ball, 26 * wide, 26), ball, lean), 0xffd860, 2)(c);
    };
    p.add(matter::silk, disc(ball, 26), lit(ball, 26, {0xffb0a0, 0xf0283c, 0x7a0820}), net);
    // This leg has to follow the ball: its foot at y -46 overlaps the ball's top at -51.
    dancerLeg(p, {-10, -80}, {-64, -90}, {-70, -46}, paper, fringe);
    lionHead(p, {-24, -156}, 74, -.16, paper, fringe, true);
}

}  // namespace art::greeter
