// The backgrounds: a misty pool before sunrise, whose lotuses are lit from within in free games, and a pool with koi
// for the bonus.
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_bervasque/Symbols.h"

namespace art::slot_bervasque {

// Paints the sky, hills and water for both backgrounds, from the farthest to the nearest. The haze
// colour ends the sky and colours the foot of both ridges, so the hills melt into the distance.
static void stillWater(Layer& scene, double horizon, bool night) {
    // The light hangs 30 above the horizon. The same position goes to the sky and to the sea, so
    // the gleam on the water matches the light above it.
    const SunOrMoon light{{480, horizon - 30}, night ? 0x6878d8u : 0xffd8b0u, .7};
    const Colour haze = night ? 0x283878 : 0xe8a8c0;
    sky(scene, {{0, night ? 0x080c34 : 0x6868c8}, {horizon / sceneHeight, night ? 0x303878 : 0xffc0b8}, {1, haze}}, light,
        {.colour = haze, .amount = .35, .stretch = 5, .lowest = horizon});
    if (night) stars(scene, 110, horizon);
    ridge(scene, {.y = horizon - 38, .height = 50, .width = 90, .crest = mix(haze, 0x385888, .5), .foot = haze, .fade = 70, .seed = 4});
    ridge(scene, {.y = horizon - 8, .height = 22, .width = 120, .crest = mix(haze, 0x185058, .75), .foot = haze, .fade = 50, .seed = 7});
    sea(scene, {.horizon = horizon, .bottom = sceneHeight, .far = night ? 0x203068u : 0xffc0c0u, .near = night ? 0x041820u : 0x10a8b8u,
                .lamp = light.at, .light = light.halo, .strength = night ? .4 : .75});
    // The mist comes last to soften the seam between shore and water: for a horizon of 110 it lies
    // from 80 to 180.
    mist(scene, horizon - 30, horizon + 70, night ? 0x8898e0 : 0xfff0f0, .55);
}

// Lines both edges of the pool with pads and flowers and leaves the middle free for the reels or
// the stage. The fixed seed keeps the plants in place from one drawing to the next; one more
// random call would shift the plants that follow.
static void lotusBanks(Layer& scene, double top, bool night) {
    SeededRandom random(9);
    // Pads and flowers have separate canvases, so that no later pad covers a flower and the night
    // tint reaches the pads alone.
    Figure pads(scene), flowers(scene);
    // Rows move apart towards the viewer: from y 190 the next step is 40.9. Pads and flowers grow
    // with y in the same way.
    for (double y = top; y < 600; y += 20 + y * .11)
        for (const double side : {-1., 1.}) {
            for (const double out : {400., 470.})
                lilyPad(pads, {480 + side * (out + random.between(-14, 14)), y + random.between(-8, 8)}, 26 + y * .06, .4, random.between(0, 6));
            if (random.between(0, 1) < .25) continue;
            // The flower stands between the two columns of pads, on the left at x 18 to 36.
            const Point foot{480 + side * random.between(444, 462), y - 4};
            lotus(flowers, foot, 24 + y * .05, lotusPink, random.between(.4, 1));
            if (night) flowers.lamp(foot - Point{0, 16}, 56, {0xffb890, .6});
        }
    if (night) tint(pads.canvas, filled({0x081038, .6}));
    place(scene, pads.canvas, 2);
    flowers.outline({0x480828, .5}, .7);
    flowers.canvas.put(scene);
}

static void willows(Layer& scene, Colour leaves) {
    SeededRandom random(2);
    // Strands hang from the top at both edges and get longer outwards: at 390 from the middle a
    // strand is 30 to 45 long, at 481 it is 121 to 181. Each leaf reaches 17 down but the next
    // starts after 7, so they overlap without gaps.
    for (const double side : {-1., 1.})
        for (double out = 390; out < 484; out += 13) {
            const double x = 480 + side * out, length = (out - 360) * random.between(1, 1.5);
            for (double y = -6; y < length; y += 7)
                painted(leaf({x, y}, {x + random.between(-9, 9), y + 17}, 2.6), leaves * random.between(.6, 1.2))(scene);
        }
}

void scene(cairo_t* under, bool freeGames) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    stillWater(scene, 110, freeGames);
    lotusBanks(scene, 190, freeGames);
    willows(scene, freeGames ? 0x14404c : 0x48a868);
    if (freeGames) motes(scene, 90, {0, 0}, {960, 500}, {0xffe0a0, 0xff9ccb}, 3.6);
    // The grading comes after the plants and motes, so that it treats the finished picture as a
    // whole.
    grade(scene, .16, 1.2, .08);
    scene.put(under);
}

// A koi, seen through the water.
static void koi(Figure& pond, Point at, double size, double turn, Colour spots) {
    // The fish is drawn round the origin with its head to the right, then scaled, turned and
    // moved. A turn near pi, such as 2.7, makes it swim to the left.
    const auto swims = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, turn), at); };
    const Shape body = swims(strand("34,0 18,-5 -8,0 -34,8", 21, 5));
    // Fins and tail come before the body, which covers their roots.
    pond.add(matter::petal, swims(together({leaf({14, -6}, {2, -24}, 6, 3), leaf({14, 6}, {0, 22}, 6, -3), leaf({-30, 7}, {-58, 0}, 7, 4),
                                            leaf({-30, 7}, {-54, 22}, 7, -4)})), mix(spots, white, .5));
    pond.add(matter::wax, together({body, swims(disc({33, 0}, 10.4))}), 0xfffaf0,
             painted(swims(together({oval({30, -3}, 9, 7), oval({4, -4}, 11, 8), oval({-20, 6}, 8, 6)})), spots));
    for (const double y : {-6., 6.}) pond.mark(swims(disc({37, y}, 2)), 0x180c18);
}

// A red bridge on the far shore, with a pavilion at each end.
static void moonBridge(Figure& shore, double water) {
    // Gives a curve of the wanted height with both ends on the water. A rise of 44 gives the deck
    // and 60 the handrail, so the two meet at the ends.
    const auto arch = [&](double rise) { return Line{{300, water}, {390, water - rise * .74}, {480, water - rise}, {570, water - rise * .74}, {660, water}}; };
    // Each bank reaches 16 units under its end of the bridge: the left one ends at 316, while the
    // bridge starts at 300.
    for (const double side : {-1., 1.})  // the banks that the bridge joins
        shore.add(matter::leaf, blob({{480 + side * 164, water + 4, corner}, {480 + side * 178, water - 7}, {480 + side * 250, water - 10}, {480 + side * 310, water - 6},
                                      {480 + side * 336, water + 4, corner}}), down(water - 10, water + 4, {0x90d070, 0x307850}));
    // In the middle a post reaches 44 + 17 = 61 above the water, just past the rail at 60. The
    // deck and the rail are drawn later and so pass in front of the posts.
    for (const Point post : placesAlong(arch(44), 22)) shore.add(matter::lacquered, wire({post, post - Point{0, 17}}, 4), 0xd82c24);
    shore.add(matter::lacquered, drawn(curve(arch(44)), 0xe83828, 9));
    shore.add(matter::lacquered, drawn(curve(arch(60)), 0xff5c38, 4));
    for (const double x : {232., 728.}) {
        for (const double side : {-26., 0., 26.}) shore.add(matter::lacquered, plate(x + side - 3, water - 48, 6, 50), 0xd82c24);
        shore.add(matter::wax, blob({{x - 50, water - 42, corner}, {x - 26, water - 58}, {x, water - 84, corner}, {x + 26, water - 58},
                                     {x + 50, water - 42, corner},
                                     {x, water - 50}}), 0x209878);
        shore.add(matter::cast(metal::gold), disc({x, water - 85}, 4.4));
    }
}

void bonusScene(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    constexpr double horizon = 196;
    stillWater(scene, horizon, false);
    Figure shore(scene);
    moonBridge(shore, horizon + 4);
    shore.outline({0x48102c, .7}, .9);
    shore.canvas.put(scene);
    Layer below = shore.canvas;
    // The mirror line must be the same height that moonBridge got as its water, or the reflection
    // would come away from the shore.
    reflect(below, horizon + 4, .7, 3);
    below.put(scene, .6);
    Figure fish(scene);
    // The first entry names std::tuple and so fixes the element type; the others can then be plain
    // braces.
    for (const auto& [at, size, turn, spots] : {std::tuple{Point{300, 372}, .8, .4, 0xff5020u}, {{628, 388}, .86, 2.7, 0xff3838u},
                                                {{474, 470}, 1., -.3, 0xff8818u},
                                                {{200, 500}, 1.1, -.6, 0xff3838u}, {{840, 440}, 1., 3.5, 0xff5020u}, {{764, 522}, 1.1, .2, 0xff8818u}})
        koi(fish, at, size, turn, spots);
    // The blue tint goes over the fish before they are placed, so they seem to lie under water.
    // The pads follow later and float above them.
    tint(fish.canvas, filled({0x3090a0, .22}));
    place(scene, fish.canvas, 7);
    lotusBanks(scene, 250, false);
    willows(scene, 0x48a868);
    glowSpot(scene, {480, 190}, 420, {0xffc890, .4});
    motes(scene, 40, {100, 200}, {860, 500}, {0xfff0d0}, 2.6);
    grade(scene, .16, 1.14, .1);
    scene.put(under);
}

}  // namespace art::slot_bervasque
