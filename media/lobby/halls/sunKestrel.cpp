/*
 * Paints a morning valley around one point, kestrel::sun, which the sky, the rays, the glow and
 * the disc share, so that moving it moves them all. Scenes before the lobby get another picture.
 * The lobby itself gets the landscape only, while the remaining scenes also get the nest, the crag
 * and the falconer in front of it.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/HallLight.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/places.h"
#include "media/parts/Ground.h"
#include "media/parts/Rock.h"
#include "media/parts/Scenery.h"
#include "media/parts/Shades.h"

namespace art::hall {

namespace kestrel {

constexpr Point sun{480, 214};

// A kestrel's nest. Its young look out in places that no button covers.
void nest(Figure& p, Point at) {
    SeededRandom random(12);
    // The young come first, so that the twigs cover their lower parts.
    for (const double side : {-1., 1.}) p.stamp(heroDrawing(greeter::nestling, at + Point{side * 36, 4}, side * .8, 0x3a2418));
    for (int i = 0; i < 90; ++i) {  // twigs
        // The square lifts the ends of the nest into a bowl: by 12.4 at x 88, by nothing in the
        // middle.
        const double x = random.between(-88, 88), y = random.between(0, 34) - x * x * .0016;
        p.add(matter::wood, strand({at + Point{x - 24, y}, at + Point{x, y + random.between(-5, 9)}, at + Point{x + 24, y + random.between(-9, 5)}}, 5, 2),
              mix(0x5a3018, 0xd8a060, random.between(0, 1)));
    }
}

}  // namespace kestrel

void sunKestrel(Layer& picture, Scene scene) {
    using namespace kestrel;
    if (beforeLobby(scene)) return sunriseCrests(picture, scene);
    sky(picture, {{0, 0x3a58b8}, {.3, 0xb880b8}, {.52, 0xffa060}, {.7, 0xffd890}, {1, 0x1c2450}}, {sun, 0xffd070, .9},
        {.colour = 0xc87880, .amount = .2, .stretch = 5, .lowest = 380, .seed = 3});
    // Eighteen wedges pi / 9 apart close the circle. Each is .14 wide, which leaves gaps of about
    // .21.
    for (int i = 0; i < 18; ++i)
        added(painted(facet({sun, sun + dial(i * pi / 9 - .07, 900), sun + dial(i * pi / 9 + .07, 900)}), fading(sun, 620, {0xffd880, .3})))(picture);
    ridge(picture, {.y = 436, .height = 120, .width = 170, .crest = 0x8a84c8, .foot = 0x4a54a0, .fade = 130, .roughness = .6, .seed = 12});
    ridge(picture, {.y = 540, .height = 70, .width = 130, .crest = 0x4458b4, .foot = 0x1c2c74, .fade = 90, .roughness = .6, .seed = 21});
    shadeEdges(picture, 0x0a0c30, .3);
    glowSpot(picture, sun, 300, {0xffb848, .6});
    // This comes after the edges are shaded, so that the disc keeps its full light.
    painted(disc(sun, 118), around(sun, 118, {{0, 0xfffce8}, {.8, 0xfff0a8}, {.97, 0xffd050}, {1, {0xffc030, 0}}}))(picture);
    ridge(picture, {.y = 602, .height = 14, .width = 210, .crest = 0xa8cc50, .foot = 0x2c7a48, .fade = 70, .roughness = .05, .seed = 6});
    grass(picture, {.blades = 900, .y = 646, .rise = 4, .shortest = 10, .longest = 32, .tip = 0xa8d850, .foot = 0x1c6a34});
    if (scene == Scene::lobby) return;
    contactShade({796, 622}, 110, 13, {0x0c2c14, .7})(picture);
    // The nest spans x 684 to 908 and just fits this area, so the two must move together.
    Figure young(picture, {680, 480, 240, 150});
    nest(young, {796, 585});
    young.outline({0x1c0c14, .95}, 1.2);
    place(picture, young.canvas, 5);
    Figure crag(picture, {250, 500, 450, 140});
    crag.add(matter::stone, blob("262,660 | 306,606 | 352,582 374,546 | 420,536 470,530 | 540,538 566,566 | 610,582 650,612 | 690,660 |"), across({380, 540}, {600, 640}, {0xf8c8a8, 0x8a7098, 0x34386a}),
             brokenRock({260, 520, 430, 130}, 54, .45));
    crag.outline({0x1c0c14, .95}, 1.2);
    place(picture, crag.canvas, 5);
    // The shade and the falconer share this point. It lies a little below the crag's upper edge,
    // so that the figure stands on the top and not behind it.
    const Point foot{440, 548};
    contactShade(foot, 84, 9, {0x14082c, .8})(picture);
    putHero(picture, greeter::foxFalconer, foot, .9, 0x1c0c14, {0xffe0a0, .9});
}

}  // namespace art::hall
