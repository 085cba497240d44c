/*
 * Paints an arctic sea under northern lights, with icebergs and small animals, and separately an
 * icy edge for a lobby's lower bar. iceFloe() builds its picture from the sky down to the water,
 * then adds icebergs and animals; scenes before the lobby go to moonlitSkerries(). snowyEdge()
 * shares nothing with it: it gathers ice, icicles, snow and a seal pup in one figure, so that one
 * outline goes round them together, and puts that on the given canvas.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/HallLight.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/Skerries.h"
#include "media/lobby/places/places.h"
#include "media/paint/Noise.h"
#include "media/parts/Scenery.h"

namespace art::hall {

namespace northern {

// A sea of long, clear waves.
void swell(Layer& picture, double horizon) {
    SeededRandom random(8);
    // Rows lie 10% further apart each time, and the waves' length, height and gaps are multiples
    // of the same step, which gives the perspective. The first row has waves 25 to 70 long, the
    // second 27.5 to 77.
    for (double y = horizon + 6, step = 5; y < 560; y += step, step *= 1.1)
        for (double x = random.between(-120, 0); x < 980;) {
            const double wide = random.between(5, 14) * step, high = step * .22;
            painted(leaf({x, y}, {x + wide, y + high * .3}, step * .09, -high), along({x, y}, {x + wide, y}, {{0, {0xb8f4ff, 0}}, {.4, {0xd0f8ff, random.between(.3, .7)}}, {1, {0xb8f4ff, 0}}}))(picture);
            x += wide + random.between(3, 14) * step;
        }
}

// A distant iceberg, lit from one side, with its reflection.
void berg(Layer& picture, Point foot, double half, double high) {
    // y counts upwards from the waterline. A negative half mirrors the iceberg: the one at x = 250
    // uses -70 so that its lit side, like that of the two on the right, faces the light at x =
    // 480.
    const auto at = [&](double x, double y) { return foot + Point{x * half, -y * high}; };
    const Shape whole = facet({at(-1, 0), at(-.82, .34), at(-.56, .42), at(-.34, .86), at(-.12, 1), at(.1, .72), at(.34, .78), at(.6, .4), at(.84, .3), at(1, 0)});
    const Shape shaded = facet({at(-.12, 1), at(.1, .72), at(.34, .78), at(.6, .4), at(.84, .3), at(1, 0), at(.2, 0), at(.06, .34), at(-.1, .5)});
    // The ice is needed twice, upright and as a reflection, so it is finished on a layer of its
    // own first.
    Layer ice = picture.blank(), mirrored = picture.blank();
    painted(whole, down(foot.y - high, foot.y, {0xc8f0fc, 0x6ab4e0, 0x3a80c0}))(ice);
    painted(shaded, down(foot.y - high, foot.y, {0x5a98d0, 0x2c64a8, 0x1c4a8c}))(ice);
    carve(ice, {.width = high * .3, .ledge = high * .2, .light = 0xe0fcff, .shade = 0x1c4a8c, .strength = .4, .seed = int(high)});
    // Flips the ice about its waterline and flattens it to .55. The offset must stay 1 plus that
    // factor: with the foot at 388, 388 * 1.55 - 388 * .55 is 388 again, and a top at 276 lands at
    // about 450.
    placed([&](cairo_t* c) { ice.put(c); }, {0, foot.y * 1.55}, 1, -.55)(mirrored);
    blur(mirrored, 3);
    mirrored.put(picture, .4);
    ice.put(picture);
    mist(picture, foot.y - high * .3, foot.y + 4, 0x5ab0e0, .3);
}

// Small animals on the ice and in the water. Each is no larger than a game's tile, so a tile in the same place hides
// it.
void company(Layer& picture) {
    constexpr Colour line = 0x0a2448, light{0x8affe0, .5};
    putHero(picture, greeter::whale, {652, 484}, .55, line, light);
    Figure floe(picture, {750, 480, 170, 50});
    floe.add(matter::wax, blob("768,500 | 800,490 850,488 898,498 | 890,512 862,518 800,518 776,512 |"), down(488, 518, {0xffffff, 0xc8f0ff, 0x4a9ad0}));
    floe.outline({0x0a2448, .8}, 1);
    place(picture, floe.canvas, 3);
    // The seal's foot at y 502 falls on the floe, which spans 490 to 518, so the floe has to be
    // placed first.
    putHero(picture, greeter::clappingSeal, {832, 502}, .45, line, light);
}

}  // namespace northern

void iceFloe(Layer& picture, Scene scene) {
    if (beforeLobby(scene)) return moonlitSkerries(picture, scene);
    filled(down(90, 360, {0x0c1450, 0x1c2c90, 0x2a6ac0}))(picture);
    stars(picture, 90, 300);
    northernLights(picture, 318, 1500);
    ridge(picture, {.y = 348, .height = 40, .width = 110, .crest = 0x8ac0e8, .foot = 0x1c4a7a, .fade = 40, .roughness = .6, .seed = 9});
    sea(picture, {.horizon = 362, .bottom = 640, .far = 0x2a8ac8, .near = 0x0c2c78, .lamp = {480, 340}, .light = 0xa0ffe0, .strength = .7, .seed = 4});
    // The water is blurred before the waves and icebergs are added, so those stay sharp. The
    // horizon, 362, is repeated in sea(), here and in swell(), and has to be changed in each.
    blurWater(picture, 362, 4, 0x0c2c78);
    northern::swell(picture, 362);
    for (const auto& [x, y, half, high] : {std::tuple{250., 374., -70., 46.}, {590., 372., 58., 36.}, {730., 388., 150., 112.}})
        northern::berg(picture, {x, y}, half, high);
    shadeEdges(picture, 0x020a20, .4);
    // The animals come after the edges are darkened and so keep their full brightness.
    northern::company(picture);
}

void snowyEdge(cairo_t* c, Size bar) {
    constexpr double top = 34;
    // The figure reaches 20 units past the bar on both sides, as do the ice and snow, so their
    // outlined ends fall outside it.
    Figure p(c, Area{-20, 0, bar.w + 40, bar.h + 20});
    p.add(matter::glass, plate(-20, top + 8, bar.w + 40, bar.h), down(top, bar.h, {0x8ad8f8, 0x2a7ab8, 0x0c3468}), [&](cairo_t* c) {
        SeededRandom random(3);
        for (int i = 0; i < 26; ++i) {  // cracks and light in the ice
            const Point at{random.between(0, bar.w), random.between(top + 20, bar.h)};
            drawn(curve({{at, corner}, {at + Point{random.between(10, 40), random.between(-12, 12)}, corner}, {at + Point{random.between(40, 80), random.between(-20,
                    20)}, corner}}), {0xe8fcff, .35}, 1.4)(c);
        }
    });
    for (double x = 6; x < bar.w; x += 23) {
        // The sine varies the icicles without a random generator, from 13 to 26 long. At x = 6 the
        // length is 13 + 13 * .87, about 24.
        const double length = 13 + 13 * std::abs(std::sin(x * .7));
        p.add(matter::glass, facet({{x - 6, top + 12}, {x + 6, top + 12}, {x, top + 14 + length}}), 0xb8f0ff);
    }
    // One closed outline: along the uneven top to the right, then back along the lower edge. The
    // lower points stay between y 42 and 52, and the ice begins at 42, so no gap opens between
    // them.
    Line snow{{-20, top + 18, corner}};
    for (double x = -20; x <= bar.w + 20; x += 24) snow.push_back({x, top - 6 + 4 * std::sin(x * .05) + 3 * std::sin(x * .17)});
    snow.push_back({bar.w + 20, top + 18, corner});
    for (double x = bar.w + 20; x >= -20; x -= 24) snow.push_back({x, top + 13 + 5 * std::sin(x * .21)});
    p.add(matter::wax, blob(snow), down(top - 12, top + 20, {0xffffff, 0xe8f6ff, 0xa8d0f0}));
    // The dark background of the player's name.
    p.mark(plate(60, 41, 220, 26, 13), along({60, 0}, {280, 0}, {{0, {0x06182c, .85}}, {.5, {0x06182c, .7}}, {1, {0x06182c, 0}}}));
    // This place is fixed, while ice and snow follow bar.w, so the seal doesn't move with the
    // bar's width.
    p.stamp(heroDrawing(greeter::sealPup, {786, 102}, .6, 0x0a2448));  // a seal pup lies on the snow
    p.outline({0x0a2448, .85}, 1.1);
    p.canvas.put(c);
}

}  // namespace art::hall
