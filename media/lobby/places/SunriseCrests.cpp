/*
 * Paints mountains at sunrise, from the far peaks to a meadow with a nest, a kestrel with a purse
 * and a falconer. The layers follow one another from back to front, with mist after each range of
 * peaks to set it apart. One sun position drives the sky and its rays, and also tells mountains
 * and firs which of their sides is lit. The peaks draw from one random generator, so their order
 * shapes them: a peak added early changes those after it. The scene decides whether coins fall and
 * how the falconer stands.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/Treasure.h"
#include "media/lobby/places/places.h"
#include "media/parts/Cloth.h"
#include "media/parts/Coins.h"
#include "media/parts/Ground.h"
#include "media/parts/Plants.h"
#include "media/parts/Rock.h"
#include "media/parts/Scenery.h"

namespace art {

namespace crests {

constexpr Point sun{480, 372};

// A mountain whose ridges fan out from its summit. The sides that face the sun are lit, and the others lie in the
// shade.
void peak(Layer& picture, Point top, double halfWidth, Colour shade, Colour lit, SeededRandom& random) {
    // One side of the mountain, from the summit down to 660, below the picture; a negative `reach`
    // gives the left side. The jitter is zero at the summit and reaches its full 13 at the fourth
    // step, so that both sides start from exactly the same point. The power of 1.08 makes the
    // slope bulge slightly: halfway out, it has come down by .47 of the drop.
    const auto slope = [&](double reach) {
        Line line;
        for (int i = 0; i <= 16; ++i)
            line.push_back(Point{top.x + reach * i / 16 + random.between(-13, 13) * std::min(1., i / 4.), lerp(top.y, 660, std::pow(i / 16., 1.08))});
        return line;
    };
    Line edge = slope(-halfWidth);
    const Line right = slope(halfWidth);
    // The right side is appended backwards, from its base up to the summit, which closes the
    // outline without a line across the mountain.
    edge.insert(edge.end(), right.rbegin(), right.rend());

    // Ridges run down from the summit like the folds of a cloth. One side of each faces the sun.
    const double towards = top.x < sun.x ? 1 : -1;
    // The margin of 20 at the sides holds the edge's jitter of 13. The layer ends at 660, just
    // where the slopes do.
    Layer rock(picture, {top.x - halfWidth - 20, top.y - 4, 2 * halfWidth + 40, 664 - top.y});
    painted(facet(edge), down(top.y, 640, {{0, mix(shade, white, .14)}, {.5, shade}, {1, mix(shade, lit, .3)}}))(rock);
    // `from` and `to` are steps sideways for each step down, so a face widens from the summit like
    // a ray. With 1.1 and a depth of 460 it gets 506 to the side, far past the mountain, and the
    // clip to `edge` cuts it off. The colour fades to nothing at `reach`, so no lower border
    // shows.
    const auto face = [&](double from, double to, Colour colour, double reach) {
        Line area{{top, corner}};
        Line back;
        for (int i = 1; i <= 9; ++i) {
            const double low = reach * i / 9;
            area.push_back({{top.x + low * from + random.between(-9, 9), top.y + low}, corner});
            back.push_back({{top.x + low * to + random.between(-7, 7), top.y + low + random.between(-4, 12)}, corner});
        }
        area.insert(area.end(), back.rbegin(), back.rend());
        clipped(facet(edge), painted(facet(area), down(top.y, top.y + reach, {{0, mix(colour, white, .25)}, {.6, colour}, {1, alpha(colour, 0)}})))(rock);
    };
    // Multiplied by `towards`, positive numbers lie on the sun's side, and the same faces serve
    // mountains to its left and right.
    for (const auto& [from, to, reach] : {std::tuple{.06, 1.1, 460.}, {-.34, -.16, 380.}, {-.72, -.5, 440.}}) face(towards * from, towards * to, lit, reach);
    // These darker folds lie within the first wide face, .06 to 1.1, and have to be painted after
    // it to be seen.
    for (const auto& [from, to, reach] : {std::tuple{.24, .36, 300.}, {.58, .7, 400.}}) face(towards * from, towards * to, mix(shade, lit, .25), reach);
    // The summit's cap of snow hangs down in tongues.
    Line cap;
    // Even steps hang 50 lower than odd ones, which makes the tongues, and 5 more for each step
    // outwards lets the cap follow the slope. Without jitter, it ends 124 below the summit in the
    // middle and 164 at the sides.
    for (int i = -8; i <= 8; ++i) cap.push_back({{top.x + i * 15., top.y + (i % 2 ? 74 : 124) + random.between(-12, 16) + std::abs(i) * 5}, corner});
    cap.push_back({top.x + 130, top.y - 10, corner});
    cap.push_back({top.x - 130, top.y - 10, corner});
    clipped(facet(edge), painted(facet(cap), 0x94a8e4))(rock);
    // The sunlit part of the snow, clipped to both cap and mountain. Its jagged border near the
    // summit leaves the blue shade on the side away from the sun.
    clipped(facet(edge), clipped(facet(cap), painted(facet({top - Point{towards * 3, 8}, top + Point{towards * 12, 50}, top + Point{-towards * 3, 100}, top + Point{towards * 16, 220},
            top + Point{towards * 200, 220}, top + Point{towards * 200, -8}}), 0xfff4e8)))(rock);
    carve(rock, {.width = 30, .ledge = 50, .light = mix(lit, white, .4), .shade = shade * .7, .strength = .2, .seed = int(top.x)});
    rock.put(picture);
}

// A nest on a rock close to the viewer.
void eyrie(Layer& picture, Point foot, double zoom) {
    // The nest is drawn around the origin, then put at `foot` with its `zoom`. The order gives it
    // depth: rock, back twigs, nestlings, gold, and last the front twigs, which overlap what sits
    // inside.
    placed([&](cairo_t* c) {
        Figure p(c, Area{-170, -190, 340, 240});
        p.add(matter::stone, blob("-160,60 | -140,-10 -90,-34 -20,-44 60,-38 110,-8 150,60 |"), across({-120, -40}, {120, 50},
                {0xf8c8a8, 0x9a7890, 0x3a3c64}), brokenRock({-170, -60, 340, 130}, 60, .45));
        for (int i = 0; i < 34; ++i) {
            // Steps of 61.8, wrapped at 148, scatter the twigs without a random generator: -74,
            // -12.2, 49.6, -36.6 and so on.
            const double x = -74 + std::fmod(i * 61.8, 148);
            p.add(matter::wood, wire({{x - 30, -50. + i % 5 * 6}, {x + 30, -44. + i * 3 % 7 * 5}}, 5), i % 2 ? 0xb8804a : 0x7a4c28);
        }
        for (const double side : {-1., 1.}) p.stamp(heroDrawing(greeter::nestling, {side * 38, -48}, side * .86, 0x3a2418));
        p.add(matter::cast(metal::gold), oval({0, -58}, 17, 22));
        for (const double x : {-66., -30., 30., 64.}) p.stamp([x](cairo_t* c) { starCoin(c, {x, -50}, 13, {.5, x, x}); });
        for (int i = 0; i < 16; ++i)
            p.add(matter::wood, wire({{-80. + i * 9, -40. + i % 3 * 5}, {-40. + i * 9, -34. + i % 4 * 5}}, 6), i % 2 ? 0xc89058 : 0x8a5a30);
        p.outline({0x1c1428, .9}, 1);
        place(c, p.canvas, 5);
    }, foot, zoom)(picture);
}

// Firs where the meadow ends; the far ones are paler in the haze.
void firs(Layer& picture) {
    SeededRandom random(21);
    // The rows go from far to near, so that near firs cover the far ones.
    for (const double near : {0., .5, 1.})
        for (double x = random.between(-10, 10); x < 980; x += random.between(20, 40) + near * 14) {
            const double high = random.between(56, 84) + near * 26, foot = 606 + near * 4, lean = x < sun.x ? 1 : -1;
            const Colour dark = mix(0x8a88a8, 0x1c4a50, .35 + near * .6), warm = mix(dark, 0xffc890, .42);
            // From the top tier down, so that a tier's tip lies over the skirt above. A tier is
            // .27 of the height long and the next starts .14 lower, which leaves no gaps. The last
            // one ends .03 above the foot.
            for (int tier = 0; tier < 6; ++tier) {
                const double top = foot - high * (1 - tier * .14), half = high * (.07 + tier * .035), low = top + high * .27;
                const Line skirt{{{x, top}, corner}, {{x + half, low}, corner}, {x + half * .4, low - 3}, {x, low + 2}, {x - half * .4, low - 3},
                                 {{x - half, low}, corner}};
                painted(blob(skirt), along({x + lean * half, 0}, {x - lean * half, 0}, {{0, warm}, {.5, dark}, {1, dark * .8}}))(picture);
            }
        }
}

// A meadow of Alpine flowers in front of the viewer, in the first sunlight.
void meadow(Layer& picture) {
    ridge(picture, {.y = 602, .height = 26, .width = 190, .crest = 0xc8d870, .foot = 0x2c7a48, .fade = 60, .roughness = .05, .seed = 6});
    grass(picture, {.blades = 1100, .y = 646, .rise = 6, .shortest = 12, .longest = 38, .tip = 0xd8ec7a, .foot = 0x2c7a3c});
    Figure p(picture, Area{0, 560, 960, 90});
    SeededRandom random(5);
    for (int i = 0; i < 60; ++i) {
        const Point at{random.between(0, 960), random.between(600, 638)};
        constexpr std::uint32_t colours[] = {0xffffff, 0x4a7aff, 0xff6a9a, 0xffd83a};
        // `i % 4` picks colour and form together: 8 goes with white, 5 with the other colours.
        // Flowers lower in the picture are nearer, and gain up to 4.6 in size.
        blossom(p, at, random.between(5, 7) + (at.y - 600) * .12, colours[i % 4], i % 4 ? 5 : 8, i);
    }
    p.canvas.put(picture);
}

// A purse with a hole, which hangs from the kestrel's talons.
void purse(Layer& picture, Point knot) {
    // A point grown by 90 gives a square of 180, centred 30 below the knot, with room around the
    // bag.
    Figure p(picture, Area{knot.x, knot.y + 30, 0, 0}.grown(90));
    p.add(matter::cloth, moved(blob("-6,4 | -30,26 -36,56 -18,74 18,74 36,56 30,26 | 6,4 |"), knot),
          lit(knot + Point{-8, 36}, 50, {0xffc8a0, 0xd0485a, 0x6a1430}),
          folds(knot - Point{0, 20}, .7, 110, 7, {0x6a1430, .5}, {0xffd8c0, .4}));
    p.add(matter::cloth, moved(blob("-6,6 | -20,-12 -8,-8 0,-15 8,-8 20,-12 | 6,6 |"), knot), 0xe86a6a);
    // The cord covers the place where bag and collar overlap.
    p.add(matter::cast(metal::gold), strand({knot + Point{-9, 4}, knot + Point{0, 7}, knot + Point{9, 4}}, 7, 7));
    p.stamp([&](cairo_t* c) { starCoin(c, knot + Point{0, 42}, 16, {.2, 1}); });
    p.outline({0x2a1c24, .9}, 1.1);
    place(picture, p.canvas, 5);
}

}  // namespace crests

void sunriseCrests(Layer& picture, Scene scene) {
    using crests::sun;
    sky(picture, {{0, 0x34487c}, {.25, 0x8a88b4}, {.45, 0xf7b48c}, {.62, 0xffdca8}, {1, 0xf7b48c}}, {sun, 0xffe0a8, .7},
        {.colour = 0xffd0b8, .amount = .3, .stretch = 5, .lowest = 330, .seed = 12});
    rays(picture, sun, 0xffe8c0, .22, 560);
    painted(disc(sun, 44), around(sun, 44, {0xffffff, 0xfffbe0, 0xffe8a0}))(picture);
    ridge(picture, {.y = 410, .height = 34, .width = 70, .crest = 0xb490a8, .foot = 0xf7c4a4, .roughness = .5, .seed = 4});
    SeededRandom random(11);
    // The far range is paler and narrower, and gets its mist before the near one is painted.
    for (const Point top : Line{"340,352 640,340 220,300 770,286"}) crests::peak(picture, top, 260, 0x7478a8, 0xffc0a0, random);
    mist(picture, 400, 560, 0xffd8c0, .8);
    for (const Point top : Line{"70,216 900,236"}) crests::peak(picture, top, 330, 0x3c5080, 0xf7a880, random);
    mist(picture, 500, 600, 0xe8b8b4, .5, 33);
    painted(plate(0, 560, 960, 80), down(560, 640, {{0, {0x5a6a98, 0}}, {1, 0x4a5a88}}))(picture);
    finishPlace(picture, scene, 0x26324f);
    crests::firs(picture);
    crests::meadow(picture);
    crests::eyrie(picture, {832, 616}, .8);
    constexpr Colour line = 0x2a1c24, light{0xffe8b0, .7};
    constexpr Point knot{780, 272};
    crests::purse(picture, knot);
    // The coins start 92 below the knot, clear of the bag, which ends at 74.
    if (scene == Scene::login)  // gold falls out of the purse; in the other scenes a board lies there
        shower(picture, {.path = {knot + Point{6, 92}, knot + Point{-10, 150}, knot + Point{16, 210}}, .spacing = 33, .from = 11, .to = 15,
                         .stray = 16, .seed = 3});
    putHero(picture, greeter::landingKestrel, {818, 350}, .74, line, light);
    const bool loading = scene == Scene::loading;
    // The shadow and the falconer share `foot`, so they move together. While loading, the falconer
    // is smaller and, by the negative zoom, mirrored.
    const Point foot{loading ? 128. : 98., 620};
    contactShade(foot, 84, 11, {0x0c2c20, .7})(picture);
    putHero(picture, greeter::foxFalconer, foot, loading ? -.61 : .88, line, light);
}

}  // namespace art
