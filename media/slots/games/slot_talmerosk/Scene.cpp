// The background of the reels: space near a neon-coloured planet. In free games, the inside of a comet's tail.
#include "media/paint/Noise.h"
#include "media/parts/Cheering.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/slots/games/slot_talmerosk/Symbols.h"

namespace art::slot_talmerosk {

// Streaks run outwards from {480, 280}, the point where scene puts the light in the tail. They
// begin at least 200 away from it, which keeps the middle clear; one that begins at 200 ends
// between 230 and 320. The fixed seed gives the same streaks at each drawing, and one streak in
// three is pink.
static void tailStreaks(Layer& scene) {
    SeededRandom random(7);
    for (int i = 0; i < 150; i++) {
        const double angle = random.between(0, 2 * pi), from = random.between(200, 520);
        const Point a = polar({480, 280}, angle, from), b = polar({480, 280}, angle, from * random.between(1.15, 1.6));
        added(painted(leaf(a, b, random.between(1, 4)), alpha(i % 3 ? 0x3fe8ff : 0xff78e8, .6)))(scene);
    }
}

// The dark side of a planet or moon, on which cities shine. Everything is lit from the upper right.
static void nightSide(Layer& scene, Point centre, double radius, int cities) {
    const Shape disk = disc(centre, radius);
    const Point sun = centre + Point{.62, -.5} * radius;
    // The paint is centred on the lit side, not on the disk: warm light fades out by .22 of its
    // reach, and shadow thickens from there to the far edge. It is translucent, so the planet has
    // to be on the scene already.
    clipped(disk, filled(around(sun, radius * 1.75, {{0, {0xfff4d0, .5}}, {.22, {0xfff4d0, 0}}, {.5, {0x08041c, .15}}, {.72, {0x08041c, .8}},
            {1, {0x04020c, .95}}})))(scene);
    SeededRandom random{int(radius)};
    for (int i = 0; i < cities; i++) {
        const Point at = centre + Point{-random.between(.2, .9), random.between(-.3, .8)} * radius;
        // Cities are left out near the rim and on the day side. In units of the radius, {-.6, .3}
        // is 1.46 from the sun and stays, while {-.2, 0} is .96 away and goes. No replacement is
        // drawn, so the number of cities is an upper limit.
        if (distance(at, centre) > radius * .94 || distance(at, sun) < radius * 1.15) continue;
        for (int lamp = 0; lamp < 6; lamp++) painted(disc(at + Point{random.between(-5, 5), random.between(-3, 3)}, .9), {0xffe080, .9})(scene);
    }
    drawn(arc(centre, radius - 1, -1.5, .35), {0xfffbe8, .8}, 2.4)(scene);
}

// Asteroids: the near ones are large and sharp, the far ones small and dim.
static void asteroids(Layer& scene) {
    SeededRandom random(12);
    for (int depth = 0; depth < 3; depth++) {
        // A belt has its own figure so that its blur leaves the others sharp. Depth 0 is the
        // farthest and is put down first: 34 small pieces with a blur of 1.4, then 22 with .7,
        // then 10 large ones with none.
        Figure belt(scene);
        for (int i = 0; i < 34 - depth * 12; i++) {
            const double t = random.between(0, 1), size = (2.2 + depth * 3.6) * random.between(.7, 1.5);
            // The belt rises from the lower left to the upper right as t goes from 0 to 1, with a
            // sine to bend it. The scatter widens with depth: 16, 32, then 48 to either side.
            const Point at{-10 + 980 * t, 520 - 410 * t + 60 * std::sin(t * 5) + random.between(-16, 16) * (1 + depth)};
            Line edge;
            for (int k = 0; k < 7; k++) edge.push_back(polar(at, k * 2 * pi / 7, size * random.between(.7, 1.15)));
            belt.add({.relief = Relief::chiselled, .edge = size * .6, .depth = .9, .gloss = .1}, facet(edge), mix(0x4c3880, 0xc8a8e8, .3 + depth * .3));
        }
        blur(belt.canvas, 1.4 - depth * .7);
        belt.canvas.put(scene);
    }
}

// The cat in his space suit, floating weightlessly.
static void catAfloat(Figure& figure) {
    const Paint suit = down(90, 190, {0xffffff, 0xb8c4f0});
    figure.add(matter::fur, strand("96,150 136,158 140,190 118,196", 15, 11), 0xff9c38);
    // The last point of a line gets the pink boot or glove, so a limb has to be written from the
    // body outwards. The body follows and covers the other ends.
    for (const Line& limb : {Line("52,146 44,170 54,186"), Line("90,146 106,166 122,160"), Line("44,108 20,122 10,104"), Line("98,108 124,100 132,76")}) {
        figure.add(matter::cloth, strand(limb, 25, 20), suit);
        figure.add(matter::lacquered, disc(limb.back(), 13), 0xff58a8);
    }
    figure.add(matter::cloth, blob("44,92 98,92 | 106,122 98,154 71,162 44,154 36,122"), suit, painted(plate(52, 112, 38, 22, 5), 0x283878));
    for (const double x : {61., 71., 81.}) figure.mark(disc({x, 123}, 4), x < 70 ? 0xff4858 : x < 80 ? 0xffe048 : 0x48f088);
    catHead(figure, .1);
    figure.outline({0x10082c, .95});
}

// Small worlds beside the reels: one with rings, one that has been hit often, and one with seas and clouds.
static void smallWorlds(Layer& scene) {
    // Draws a globe whose features are given in units of its radius: the at handed to them turns
    // {0, 0} into the middle and {1, 0} into the right edge. The glow takes the second tone, so
    // the ground needs at least two.
    const auto globe = [&](Point middle, double radius, const Tones& ground, const auto& features) {
        glowSpot(scene, middle, radius * 2.4, alpha(ground[1].colour, .6));
        Figure world(scene);
        const auto at = [=](double x, double y) { return middle + Point{x, y} * radius; };
        world.add(matter::pearl, disc(middle, radius), around(at(-.4, -.5), radius * 1.7, ground));
        features(world, at);
        world.outline({0x10082c, .95});
        place(scene, world.canvas, 2);
    };
    Figure ringed(scene);
    ringedPlanet(ringed, {931, 200}, 17, -.5);
    ringed.outline({0x10082c, .95});
    place(scene, ringed.canvas, 2);
    globe({933, 296}, 21, {0xffe8d0, 0xd89878, 0x704058}, [](Figure& world, const auto& at) {
        for (const auto& [x, y, size] : {std::tuple{-.35, -.3, .3}, {.42, .1, .24}, {-.2, .5, .2}, {.3, -.6, .14}, {-.74, .2, .13}}) {
            // The 21 repeats the radius of this globe, because at scales places but not sizes.
            const double wide = size * 21;
            world.add(matter::stone, oval(at(x, y), wide * 1.2, wide), 0xf0c8a8);
            world.mark(oval(at(x + .02, y + .05), wide * .86, wide * .66), 0x804858);
        }
    });
    globe({932, 398}, 25, {0xc8ffff, 0x30a0f0, 0x143c98}, [](Figure& world, const auto& at) {
        const Shape sphere = disc(at(0, 0), 24);
        world.mark(clipped(sphere, [&](cairo_t* c) {
            painted(together({blob({at(-.9, -.5), at(-.3, -.7), at(-.1, -.2), at(-.4, .1), at(-.5, .6), at(-.8, .1)}),
                              blob({at(.2, -.3), at(.8, -.4), at(.9, .2), at(.5, .7), at(.3, .2)})}), 0x58d070)(c);
            for (const double y : {-.55, .12, .66}) drawn(curve({at(-.9, y), at(-.2, y + .1), at(.3, y - .06), at(.9, y + .05)}), {0xffffff, .8}, 3)(c);
        }));
    });
}

void scene(cairo_t* under, bool inTail) {
    const SunOrMoon light{inTail ? Point{480, 280} : Point{800, 20}, inTail ? 0x3fe8ffu : 0xff58d0u, .8};
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, inTail ? Tones{0x0c3c88, 0x1478c0, 0x281880} : Tones{0x0c0630, 0x241060, 0x401480}, light,
        {.colour = inTail ? 0x58d8f8u : 0x7a2cc0u, .amount = .4, .stretch = 1.6, .lowest = 570});
    stars(scene, 320, 570);
    if (inTail) tailStreaks(scene);
    Figure things(scene);
    if (inTail) {
        // The tails reach 22 hundredths of the way towards the light in the middle. The remainder
        // of y by 13 varies the size without a random number: y = 470 gives 11 and y = 50 gives
        // 20.
        for (Point at : Line("30,60 930,50 20,330 940,280 60,470 910,450")) comet(things, at, between(at, {480, 280}, .22), 9 + std::fmod(at.y, 13));
    } else {
        for (const auto& [at, radius, colour] : {std::tuple{Point{900, 180}, 230., 0xff58c8u}, {Point{940, 120}, 120., 0xffd0a0u},
                {Point{60, 180}, 200., 0x5848ffu}})
            vapour(scene, {.middle = at, .halfWidth = radius, .halfHeight = radius * .7, .lit = colour, .shaded = 0x30107c, .strength = .6,
                           .seed = int(radius)});
        glowSpot(scene, {930, 110}, 200, {0xffa8e0, .7});
        asteroids(scene);
        Figure planets(scene);
        // The ringed planet has to reach the scene before nightSide darkens it. Both calls use the
        // same centre and radius, or shadow and cities would miss the disk.
        ringedPlanet(planets, {0, 500}, 150, .42);
        planets.canvas.put(scene);
        nightSide(scene, {0, 500}, 150, 30);
        // The buggy stands on the top of a small planet.
        things.stamp(placed([](cairo_t* c) { drawnSymbol(c, moonBuggy).put(c); }, {-2, 306}, .34));
        // The tug pulls a comet by a rope of light.
        const Line rope = "96,52 300,20 660,16 900,40";
        // Two strokes make the rope: a wide, faint one for the glow, then a thin, solid one for
        // the core.
        for (const double wide : {7., 2.4}) things.mark(drawn(curve(rope), {wide > 4 ? 0x3fe8ffu : 0xf0ffffu, wide > 4 ? .4 : 1}, wide));
        comet(things, {906, 42}, {1010, 6}, 20);
        things.mark(drawn(curve("40,60 10,96 38,128 24,168"), 0xffe048, 2.6));
        zoomed(things, {71, 100}, {26, 206}, .44, catAfloat, -.1);
        // The tug's bow points right in its own drawing; mirroring turns it left, away from the
        // comet that it pulls.
        things.stamp(mirrored([](cairo_t* c) {
            placed([](cairo_t* c) { drawnSymbol(c, [](Figure& it, double t) { tug(it, t); it.outline({0x10082c, .95}); }, .2).put(c); }, {4, 2}, .72)(c);
        }, 58));
    }
    // Although begun early, this figure is put down here, so that the tug, the cat and the comets
    // lie above the background.
    things.canvas.put(scene);
    grade(scene, .18, 1.12, .05);
    // These worlds come after the grading and so keep their own colours.
    if (!inTail) smallWorlds(scene);
    scene.put(under);
}

}  // namespace art::slot_talmerosk
