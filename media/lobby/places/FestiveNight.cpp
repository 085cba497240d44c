/*
 * Paints a treasure hall at night with a round window, then sparks, drifting coins and heaps of
 * treasure over it. Colour grading comes after these but before the two heroes and the middle heap
 * of the loading scene, so it does not change those. The loading scene has a wider window and
 * smaller heroes that stand farther out.
 */
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"

#include "media/lobby/places/Treasure.h"
#include "media/paint/Noise.h"
#include "media/parts/Architecture.h"
#include "media/parts/Coins.h"
#include "media/parts/Scenery.h"

namespace art {

namespace {

constexpr Point roundWindow{480, 232};

// Columns and curtains around a round window, through which the moon shines on the gold.
void treasureHall(Layer& picture, double opening) {
    filled(along({0, 0}, {960, 0}, {0x1c0858, 0x5a20b8, 0x8a3ce0, 0x5a20b8, 0x1c0858}))(picture);
    // Every second row is shifted by 27, half the distance between leaves, so the pattern is
    // staggered.
    for (double x = -20; x < 980; x += 54)  // damask
        for (int row = 0; row < 13; ++row) painted(leaf({x + row % 2 * 27, row * 50. - 4}, {x + row % 2 * 27, row * 50. + 40}, 10), {0xd090ff, .13})(picture);
    // The night sky is painted on a whole layer and then clipped to the window, so the sky, stars
    // and moon need no limits of their own.
    Layer outside = picture.blank();
    sky(outside, {0x0c1458, 0x3050b8, 0x9a70e0}, {roundWindow, 0xfff0c0, .6}, {.colour = 0x8a90e0, .amount = .35});
    stars(outside, 260, 460);
    fullMoon(outside, roundWindow + Point{120, -70}, 74, 0xfffbe0, 0xd0c8e8);
    clipped(disc(roundWindow, opening), [&](cairo_t* c) { outside.put(c); })(picture);
    rays(picture, roundWindow, 0xfff0c8, .34, 560);
    Figure p(picture, {-60, -60, 1080, 760});
    // The ring starts 4 inside the opening and so hides the cut edge of the sky. The gems sit at
    // `opening + 7`, the middle between -4 and 18.
    p.add(matter::cast(metal::gold), ring(roundWindow, opening + 18, opening - 4));
    for (int i = 0; i < 24; ++i) p.add(matter::gem, disc(roundWindow + dial(i * pi / 12, opening + 7), 6.6), i % 2 ? 0xff4a9au : 0x3ae0ffu);
    // With an opening of 286 the window reaches from 194 to 766, so columns at 226 and 734 would
    // stand in front of it. At 214 it ends at 266 and 694, and they fit beside it.
    if (opening < 250)
        for (const double x : {226., 734.}) column(p, {{x, 590}, 600, 54, 0xd8b0ff, 0x3a1480, &metal::gold});
    // Eight steps rise by 21 but are 24 high, so each overlaps the one below by 3 and no wall
    // shows between. The half width shrinks from 420 to 182.
    for (int step = 0; step < 8; ++step) {  // golden stairs that lead up to the name
        const double half = 420 - step * 34., y = 620 - step * 21.;
        p.add(matter::cast(metal::gold), plate(480 - half, y, 2 * half, 24, 4), step % 2 ? 0xffe0a0 : 0xffffff);
    }
    for (const double x : {40., 920.}) column(p, {{x, 620}, 660, 74, 0xe8c8ff, 0x4a1c98, &metal::gold});
    curtain(p, -40, 210, -40, 560, 0xb8186c, false);
    curtain(p, 750, 1000, -40, 560, 0xb8186c, true);
    place(picture, p.canvas, 6);
}

void glitter(cairo_t* c, int count, int seed) {
    SeededRandom random(seed);
    for (int i = 0; i < count; i++) {
        Point at{random.between(0, 960), random.between(0, 640)};
        // The third power pushes most values down: .5 gives a size of .75, while .9 gives about
        // 1.96. The range is .5 to 2.5.
        double size = .5 + 2 * std::pow(random.between(0, 1), 3);  // only a few sparks are large
        added(all({painted(disc(at, size * 3), fading(at, size * 3, {0xffe0a0, .6})),
                   painted(star(at, 4, size * 2.4, size * .4), {0xfff6d8, .9})}))(c);
    }
}

struct DriftingCoin {
    Point at;
    double radius;
    CoinPose pose;
    double blur;
};

void drift(cairo_t* c, const std::vector<DriftingCoin>& coins) {
    for (const DriftingCoin& coin : coins) {
        // The layer covers only the coin's surroundings. The margin grows with the blur so that
        // its soft edge is not cut off: radius 13 with blur 1 gives 18.2 + 3 = 21.2.
        Layer layer(c, Area{coin.at.x, coin.at.y, 0, 0}.grown(coin.radius * 1.4 + coin.blur * 3));
        starCoin(layer, coin.at, coin.radius, coin.pose);
        blur(layer, coin.blur);
        // The shadow is taken from the blurred coin, so both are equally soft, and it is painted
        // first so that the coin lies on top.
        shadow(c, layer, {0x0c0628, .5}, {3, 8}, 6);
        layer.put(c);
    }
}

// Coins all around the picture. The farther a coin is, the more it is blurred.
const std::vector<DriftingCoin> allAround{
    {{214, 92}, 13, {.8, .4, .2}, 1}, {{742, 84}, 12, {.7, 2.4, -.2}, 1}, {{286, 214}, 11, {1, 1.2, .3}, .8},
    {{690, 236}, 12, {.9, -.6, .2}, .8}, {{62, 66}, 21, {.9, .9, .1}, .4},
    {{906, 60}, 20, {.95, 2.2, -.1}, .4},
};

}  // namespace

void festiveNight(Layer& picture, Scene scene) {
    treasureHall(picture, scene == Scene::loading ? 286 : 214);  // the window surrounds the brand's name
    glitter(picture, 110, 8);
    drift(picture, allAround);
    for (const double x : {60., 900.}) treasure(picture, {{x, 520}, 250, 120, int(x) % 31});
    // What is painted after this line keeps its own colours, so a new part of the background
    // belongs above it and a figure below.
    grade(picture, .10, 1.1, .16);
    constexpr Colour line = 0x3a0c1c, light{0xffd060, .8};
    const bool loading = scene == Scene::loading;
    if (loading) treasure(picture, {{480, 560}, 200, 90, 12});
    // Both heroes move outwards and shrink during loading, which leaves more of the middle free.
    putHero(picture, greeter::lampGenie, loading ? Point{104, 600} : Point{146, 610}, loading ? .74 : 1.06, line, light);
    putHero(picture, greeter::coinTiger, loading ? Point{880, 626} : Point{812, 624}, loading ? .66 : 1.05, line, light);
}

}  // namespace art
