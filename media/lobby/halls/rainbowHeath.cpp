#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/HallLight.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/Heath.h"
#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art::hall {

namespace heath {

// A rainbow, just after the rain.
void rainbow(Layer& picture) {
    constexpr std::uint32_t bands[] = {0xff5a6a, 0xffa03a, 0xffe84a, 0x5ae07a, 0x4ab0ff, 0xa86aff};
    Layer bow = picture.blank();
    for (int i = 0; const std::uint32_t colour : bands) drawn(arc({480, 470}, 436 - i++ * 11., pi, 2 * pi), {colour, .62}, 12)(bow);
    blur(bow, 3);
    bow.put(picture);
}

}  // namespace heath

void rainbowHeath(Layer& picture, Scene scene) {
    using namespace heath;
    if (beforeLobby(scene)) return lilacHeath(picture, scene);
    sky(picture, {{0, 0x1c3c9a}, {.24, 0x3a7ae8}, {.5, 0x9ac8ff}, {.66, 0xffe0c8}, {1, 0x2a2040}}, {{480, 420}, 0xfff0c8, .5},
        {.colour = white, .amount = .42, .stretch = 3, .lowest = 380, .seed = 23});
    rainbow(picture);
    ridge(picture, {.y = 372, .height = 70, .width = 190, .crest = 0x6a8ad8, .foot = 0xa8a0e0, .fade = 100, .roughness = .35, .seed = 4});
    ridge(picture, {.y = 404, .height = 22, .width = 240, .crest = 0x5aa872, .foot = 0x7a5ab0, .fade = 60, .seed = 9});
    heatherHills(picture, 414, 620);
    const bool listed = scene == Scene::lobby;
    if (listed) {  // in a list of games, a castle stands at the rainbow's end, right of the tiles and above their arrow
        const Point keep{902, 350};
        painted(blob("760,440 | 800,392 850,354 900,346 970,350 | 970,440 |"), down(346, 430, {0xb4dc84, 0x5aa872, 0x3a7a64}),
                [](cairo_t* c) {
            SeededRandom random(9);
            for (int i = 0; i < 34; ++i) {  // woods around the castle, thicker towards the foot of its hill
                const double high = std::sqrt((i + .5) / 34), x = random.between(770, 968), size = random.between(6, 13);
                foliage(c, random, {x, lerp(372, 438, high) + (900 - x) * .12}, size * 1.2, size, 120, 1.9, 0x1c5448, 0xb8e07c, {700, 200});
            }
        })(picture);
        glowSpot(picture, keep - Point{0, 30}, 80, {0xffb850, .25});
        placed(castleKeep, keep, .8)(picture);
    }
    // Old trees on the far shore. The whole scene is mirrored in the loch.
    SeededRandom random(6);
    for (double x = 180; x < 800; x += random.between(10, 30)) {
        const double size = random.between(5, 13) * (x > 400 && x < 560 ? .6 : 1);
        foliage(picture, random, {x, 424 - size * .6}, size * 1.2, size, 110, 1.6, 0x284c64, 0x88c088, {480, 380});
    }
    constexpr double shore = 427;
    Layer water = picture;
    painted(plate(0, shore, 960, 60), down(shore, 480, {0xb8d8ff, 0x3c70d0}))(water);
    reflect(water, shore, .8, 2.4);
    const Shape loch = blob("150,430 | 330,426 480,424 660,426 840,430 | 880,452 720,480 560,486 470,482 360,486 190,474");
    clipped(loch, [&](cairo_t* c) {
        water.put(c);
        glowSpot(c, {480, shore}, 170, {0xfff0d0, .6});  // the sky's light on the water
        for (int i = 0; i < 60; ++i) {
            const Point from{random.between(190, 800), random.between(430, 476)};
            drawn(curve({from, from + Point{random.between(14, 60), .6}}), {0xf0fcff, .3}, 1)(c);
        }
    })(picture);
    heatherHills(picture, 456, 640);  // hills on this side of the loch
    shadeEdges(picture, 0x0c0a24, .4);
    // A dark background for the line with the lobby's news.
    painted(plate(0, 0, 960, 84), down(0, 84, {{0, {0x0c1e60, .96}}, {.4, {0x0c1e60, .86}}, {1, {0x0c1e60, 0}}}))(picture);
    greeter::putCritter(picture, greeter::lamb, {52, 534}, .72, 0x2a1c38, {0xffe8d0, .6});
    grade(picture, .08, 1.2, 0);
    // Below a list, the cow stands under the arrow that turns the list's pages.
    putHero(picture, greeter::highlandCow, {listed ? 905. : 888., listed ? 534. : 532.}, listed ? .33 : .44, 0x1c1020, {0xffc860, .9});
}

}  // namespace art::hall
