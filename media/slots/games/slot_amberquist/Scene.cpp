// The background of the reels: an arena at noon and, in free games, by torchlight.
#include "media/parts/Architecture.h"
#include "media/parts/Flames.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_amberquist/Symbols.h"

namespace art::slot_amberquist {

// Bends the wall upwards towards both sides, as it is seen from the arena's sand.
static double rise(double x, double y) { return y - std::pow((x - 480) / 480, 2) * (400 - y) * .42; }

// Builds a band of wall between two heights, both bent by `rise`. The lower edge is listed from x
// = 980 back to -20, so that the outline runs round the band instead of crossing itself. For a top
// of 170 the edge stays at 170 in the middle and climbs to 170 - 230 * .42 = 73.4 at x = 0.
static Shape tier(double top, double bottom) {
    Line upper, lower;
    for (double x = -20; x <= 980; x += 50) upper.push_back({x, rise(x, top)}), lower.push_back({960 - x, rise(960 - x, bottom)});
    return blob(joined({upper, {upper.back(), lower.front()}, lower}));
}

void grandstands(cairo_t* scene, bool night) {
    const Colour marble = night ? 0x8a5468 : 0xfff0d4, gap = night ? 0xffa040 : 0x8a5a48;
    // The fixed seed gives the same crowd on every call, and `night` changes colours only. An
    // extra draw from `random` would move all spectators after it.
    SeededRandom random(3);
    painted(tier(170, 400), down(60, 400, {{0, marble}, {1, marble * .74}}))(scene);
    // The corner radius of 10 is half the width, which rounds the openings fully. They are 42
    // units high in the middle and nearly 60 at the sides, as `rise` stretches the wall there.
    for (double x = 4; x < 960; x += 34) painted(plate(x, rise(x + 10, 184), 20, rise(x, 226) - rise(x, 184), 10), gap)(scene);
    for (double y : {170., 228., 352.}) painted(tier(y, y + 7), mix(marble, 0xffb030, .55))(scene);
    painted(tier(240, 350), marble * .5)(scene);
    const Colour togas[] = {0xfff8e8, 0xe83c3c, 0x9a58f0, 0xffb838, 0xfff8e8, 0x48a0e8};
    // Rows go from the top down, so nearer spectators cover those behind. The 6 in the colour
    // index has to match the length of `togas`.
    for (double y = 248; y < 350; y += 11)
        for (double x = random.between(0, 8); x < 960; x += random.between(7, 11)) {
            const Point at{x, rise(x, y)};
            painted(oval(at, 4.4, 5), togas[int(random.between(0, 6))] * (night ? .5 : .92))(scene);
            painted(disc(at - Point{0, 6}, 2.5), Colour(0xe0a070) * (night ? .6 : 1))(scene);
        }
    for (double x = 60; x < 960; x += 120)
        painted(moved(facet("-15,0 15,0 15,36 0,28 -15,36"), {x, rise(x, 358)}), 0x7a2cd0, painted(disc({x, rise(x, 358) + 14}, 6), 0xffc838))(scene);
    // `rise` leaves y = 400 unchanged at every x, so the bent wall meets this straight edge
    // without a gap.
    painted(plate(0, 400, 960, 170), down(400, 570, night ? Tones{0x7a4438, 0x381828} : Tones{0xf8d088, 0xd08c38}))(scene);
    // The tracks are whole ellipses around the sand's far edge; the clip removes the halves that
    // would cross the wall.
    for (int track = 0; track < 9; track++)
        clipped(plate(0, 400, 960, 170), drawn(oval({480, 400}, 300. + track * 52, 26. + track * 17), {0x6a3410, .12}, 3))(scene);
}

void scene(cairo_t* under, bool night) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, night ? Tones{0x100830, 0x582078, 0xb04878, 0xb04878} : Tones{0x2c78e0, 0xb0e0ff, 0xffffff, 0xffffff},
        {{480, 60}, night ? 0xb064ffu : 0xfff0c0u, .5},
        {.colour = night ? 0x381458u : 0xffffffu, .amount = .35, .stretch = 4, .lowest = 170});
    if (night) stars(scene, 80, 150);
    grandstands(scene, night);
    Figure near(scene);
    for (double x : {21., 939.}) {
        column(near, {.foot = {x, 580}, .height = 380, .width = 54, .light = night ? 0xe8a888u : 0xfffaf0u,
                      .dark = night ? 0x582848u : 0xc0a088u, .metal = &metal::gold});
        laurel(near, {{x - 28, 420}, {x, 370}, {x + 28, 320}}, 24);
        // The fire starts at y = 182 and the bowl's rim lies at 178, so the bowl, added next,
        // hides the foot of the flames.
        bonfire(near, {x, 182}, 52, 96);
        near.add(matter::cast(metal::gold), moved(blob("-42,0 | 42,0 | 28,18 10,26 | -10,26 | -28,18"), {x, 178}));
        near.add(matter::silk, moved(blob("-24,0 | 24,0 | 24,150 | 0,130 | -24,150 |"), {x, 206}), down(206, 350, {0x9c48f0, 0x481088}),
                 all({painted(disc({x, 262}, 14), 0xffc838), painted(star({x, 262}, 8, 11, 5), 0x6820b8)}));
        // Goes straight to `scene`, while the columns gather in `near` until `place` below. The
        // glow therefore ends up behind them.
        if (night) glowSpot(scene, {x, 150}, 220, {0xff8a28, .6});
    }
    place(scene, near.canvas, 4);
    motes(scene, night ? 140 : 50, {0, 40}, {960, 540}, {0xffc850, night ? 0xff6a8au : 0xfff0c0u}, 3.6);
    grade(scene, .2, 1.2, night ? .2 : .08);
    scene.put(under);
}

}  // namespace art::slot_amberquist
