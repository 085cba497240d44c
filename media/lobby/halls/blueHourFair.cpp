/*
 * Paints a fairground at dusk from back to front: sky, ridge, trees, lawn, path, small tents,
 * carousel, strings of bulbs, then the big wheel, a near tent and the figures. The scenes before
 * the lobby are handed to another painter at once. The big wheel is drawn apart and put down pale,
 * while the same tent painter serves both the small far tents and the large near one. Order
 * matters throughout, since each step covers or lights what is already there.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/HallLight.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/Carousel.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"

namespace art::hall {

namespace fair {

void bigWheel(Layer& picture, Point hub, double radius) {
    glowSpot(picture, hub, radius * 1.5, {0xff9a40, .34});
    constexpr int spokes = 14;
    // Two legs run from the hub down to y = 560, which does not depend on the radius; only their
    // spread does. With a radius of 186 each foot stands about 86 to its side.
    for (const double side : {-1., 1.}) drawn(curve({hub, {hub.x + side * radius * .46, 560}}), 0x1c2468, 11)(picture);
    for (const double reach : {1., .88}) drawn(disc(hub, radius * reach), 0x5a6ad8, reach == 1 ? 6 : 3)(picture);
    for (int i = 0; i < spokes; ++i) drawn(curve({hub, hub + dial(i * 2 * pi / spokes, radius)}), 0x4a58c0, 2.6)(picture);
    constexpr std::uint32_t cars[] = {0xff4a6a, 0xffc030, 0x2ac8a0, 0xc060ff};
    // The margin must hold the cars, whose lowest point hangs 32 below the rim: at a radius of 186
    // the area reaches 241.8 from the hub and the cars 218.
    Figure p(picture, Area{hub.x, hub.y, 0, 0}.grown(radius * 1.3));
    for (int i = 0; i < spokes; ++i) {
        const Point at = hub + dial(i * 2 * pi / spokes, radius);
        // The offsets are added to the rim point without being turned, so the cars hang upright
        // all round the wheel. Colours repeat every four cars; the last, i = 13, takes cars[1]
        // beside the first with cars[0], so neighbours differ even where the circle closes.
        p.add(matter::lacquered, blob({{at + Point{-15, 10}, corner}, {at + Point{15, 10}, corner}, at + Point{13, 26}, at + Point{0, 32}, at + Point{-13,
                26}}), cars[i % 4]);
        p.add(matter::lacquered, blob({{at + Point{-18, 10}, corner}, at + Point{0, -5}, {at + Point{18, 10}, corner}}), mix(cars[i % 4], white, .4));
    }
    p.outline({0x0c0c34, .8}, .9);
    // The cars go down before the lamps, so that the bulbs and their glow lie over them.
    p.canvas.put(picture);
    const auto lamp = [&](Point at, double size) {
        glowSpot(picture, at, size * 5, {0xffb040, .6});
        painted(disc(at, size * 1.2), around(at, size * 1.2, {0xffffff, 0xfff4b0, 0xffc040}))(picture);
    };
    // Three lamps for each spoke make 42, and every third one sits on a spoke.
    for (int i = 0; i < spokes * 3; ++i) lamp(hub + dial(i * 2 * pi / spokes / 3, radius * .94), 3.4);
    for (int i = 0; i < spokes; ++i)
        for (const double reach : {.3, .52, .74}) lamp(hub + dial(i * 2 * pi / spokes, radius * reach), 2.6);
    lamp(hub, 13);
}

// A tent that glows like a lamp of cloth.
void tent(Layer& picture, Point foot, double half, double high, Colour stripe) {
    glowSpot(picture, foot - Point{0, high * .4}, half * 2, {0xff8a30, .5});
    // The area reaches from 1.5 times the height above the foot to .2 below it, which leaves room
    // for the pole, whose tip is at 1.2.
    Figure p(picture, Area{foot.x - half * 1.3, foot.y - high * 1.5, half * 2.6, high * 1.7});
    const double eaves = foot.y - high * .52;
    constexpr int stripes = 8;
    for (int i = 0; i < stripes; ++i) {
        const double a = foot.x - half + i * 2 * half / stripes, b = a + 2 * half / stripes;
        // Draws the stripes together at the top: with half = 124 the outermost edge ends only 9.92
        // from the middle.
        const auto up = [&](double x) { return lerp(foot.x, x, .08); };
        const Colour cloth = i % 2 ? Colour(0xffc468) : stripe;
        // The wall stays narrower than the eaves, .9 of the width at its top and .94 at its foot,
        // so that the roof juts out over it.
        p.add(matter::cloth, facet({{lerp(foot.x, a, .9), eaves}, {lerp(foot.x, b, .9), eaves}, {lerp(foot.x, b, .94), foot.y}, {lerp(foot.x, a, .94),
                foot.y}}),
              around({foot.x, foot.y - high * .2}, half * 1.1, {{0, mix(cloth, 0xfff0b0, .7)}, {.5, mix(cloth, 0xffa030, .2)}, {1, cloth * .7}}));
        // The roof comes after the wall because the middle of each stripe hangs below the eaves by
        // .09 of the height, as a scallop that covers the wall's upper edge.
        p.add(matter::cloth, blob({{up(a), foot.y - high, corner}, {up(b), foot.y - high, corner}, {lerp(foot.x, b, .5), foot.y - high * .72}, {b, eaves,
                corner}, {(a + b) / 2, eaves + high * .09},
                                   {a, eaves, corner}, {lerp(foot.x, a, .5), foot.y - high * .72}}),
              down(foot.y - high, eaves, {{0, cloth * .62}, {1, mix(cloth, 0xffc050, .35)}}));
    }
    p.add(matter::wood, strand({{foot.x, foot.y - high * .97}, {foot.x, foot.y - high * 1.2}}, 4, 3), 0xc88a50);
    p.add(matter::silk, blob({{foot.x, foot.y - high * 1.16, corner}, {foot.x + 15, foot.y - high * 1.2}, {foot.x + 30, foot.y - high * 1.14, corner},
            {foot.x, foot.y - high * 1.07, corner}}), 0xffc030);
    p.outline({0x140828, .9}, 1.1);
    place(picture, p.canvas, 4);
    // A second glow after the cloth is placed, so that the light seems to shine through it; the
    // first one lies behind the tent.
    glowSpot(picture, foot - Point{0, high * .3}, half * 1.1, {0xff8a20, .6});
}

}  // namespace fair

void blueHourFair(Layer& picture, Scene scene) {
    using namespace fair;
    if (beforeLobby(scene)) return funfair(picture, scene);
    sky(picture, {{0, 0x0a1250}, {.34, 0x2438a0}, {.58, 0x8a54b8}, {.7, 0xff8a98}, {1, 0x1c1850}}, {{480, 470}, 0xff9a90, .4}, {.colour = 0x5a4ab0,
            .amount = .36, .stretch = 5, .lowest = 430, .seed = 21});
    stars(picture, 70, 250);
    constexpr double lawn = 478;
    ridge(picture, {.y = 458, .height = 34, .width = 210, .crest = 0x5c4a9c, .foot = 0x3c3c80, .fade = 60, .roughness = .2, .seed = 8});
    // The fixed seed gives the same trees at each painting. Spacing, size, leaves and tint all
    // draw on this one sequence, so one more or one less draw changes every tree after it.
    SeededRandom random(6);
    for (double x = -10; x < 980; x += random.between(14, 34)) {  // trees around the green, some with lamps in them
        const double size = random.between(14, 30);
        foliage(picture, random, {x, lawn - size * .5}, size * 1.1, size, 190, 2.6, 0x14204c, mix(0x2c6478, 0xc87888, random.between(0, .5)), {480, 420});
        if (size > 24) glowSpot(picture, {x, lawn - size * .6}, 16, {0xffb050, .8});
    }
    painted(plate(0, lawn, 960, 170), down(lawn, 640, {0x4c9c70, 0x1c5c60, 0x0c2c48}),
            turf({.horizon = lawn - 8, .bottom = 640, .light = 0x88d890, .shade = 0x0c3048}))(picture);
    painted(blob("452,478 | 508,478 | 560,520 760,650 | 200,650 | 400,520"), down(lawn, 640, {0xffc890, 0xa87878, 0x40406c}),
            sand({.horizon = lawn - 8, .bottom = 640, .light = 0xffd8a0, .shade = 0x3c2458}))(picture);
    for (const auto& [x, half, high] : {std::tuple{250., 30., 46.}, {330., 44., 70.}, {640., 46., 74.}, {712., 32., 50.}}) {
        contactShade({x, 497}, half * 1.2, 5, {0x08102c, .7})(picture);
        tent(picture, {x, 496}, half, high, x > 500 ? 0xd82c3c : 0x2a6ae0);
    }
    contactShade({480, 526}, 92, 10, {0x08102c, .7})(picture);
    carousel(picture, {480, 524}, 76);
    glowSpot(picture, {480, 490}, 150, {0xff9a40, .45});
    const Line poles{{250, 446}, {330, 420}, {480, 412}, {640, 417}, {712, 442}, {794, 430}};  // the tops of tents
    // Starts at 1 because each string hangs between a pole and the one before it: six poles, five
    // strings.
    for (std::size_t i = 1; i < poles.size(); ++i) motif::bulbString(picture, motif::sagging(poles[i - 1], poles[i], 12), 15, 2.4);
    // The edges are shaded before the wheel, the near tent and the figures, which therefore keep
    // their own brightness near the border.
    shadeEdges(picture, 0x08082c, .4);
    // On a layer of its own the wheel fades as one piece. Fading each part by itself would let the
    // spokes and legs show through the cars.
    Layer wheel = picture.blank();
    bigWheel(wheel, {104, 262}, 186);
    wheel.put(picture, .72);  // pale, so that buttons and tiles stand out from it
    tent(picture, {880, 556}, 124, 214, 0xe02838);
    // The lobby gets a single figure beside its games and ends here; the remaining scenes get the
    // horse and the ringmaster.
    if (scene == Scene::lobby) return lowHost(picture, greeter::ringmaster, -.3, 0x180818, {0xffc060, .9});
    putHero(picture, greeter::carouselHorse, {60, 548}, .5, 0x180818, {0xffc060, .8});
    putHero(picture, greeter::ringmaster, {894, 538}, -.43, 0x180818, {0xffd080, .8});
}

}  // namespace art::hall
