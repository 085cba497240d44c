/*
 * Paints flooded rice terraces at dawn, with a volcano and a hazy village in the distance and
 * bamboo at both edges. Far things come first, and the light is settled before the bamboo, the
 * near hut and the figures are painted, so these keep their full colours. Scenes before the lobby
 * are handed to riceTerraces. The lobby itself gets smaller figures, further out, and a row of
 * ducklings.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/HallLight.h"
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/Paddies.h"
#include "media/lobby/places/places.h"
#include "media/parts/Palms.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"

namespace art::hall {

namespace terraces {

// The sky, the disc, the glints on the paddies and the late glow all take their light from here,
// so the sun can be moved in one place.
constexpr Point sun{480, 318};

void bamboo(Layer& picture) {
    for (const auto& [x, wide] : {std::pair{8., 17.}, {34., 12.}, {952., 18.}, {926., 12.}}) {
        painted(plate(x - wide / 2, 0, wide, 560), along({x - wide / 2, 0}, {x + wide / 2, 0}, {0x3c7a34, 0x1c4a24, 0x08200f}))(picture);
        // The first joint depends on the stem's width, at 57 for a stem of 17 and at 52 for one of
        // 12, so the joints of neighbours do not line up.
        for (double y = 40 + wide; y < 560; y += 74) painted(plate(x - wide / 2 - 1.5, y, wide + 3, 5, 2), 0x0a2412)(picture);
        // Leaves point towards the middle of the picture from both edges. Their reach goes through
        // 34, 43 and 52 and their fall alternates between 16 and 28, which keeps the row from
        // looking regular.
        const double side = x < 480 ? 1 : -1;
        for (int i = 0; i < 7; ++i) {
            const Point root{x, 70. + i * 46};
            painted(leaf(root, root + Point{side * (34 + i % 3 * 9), 16. + i % 2 * 12}, 6, 4), i % 2 ? 0x2a6a30 : 0x14401c)(picture);
        }
    }
}

}  // namespace terraces

void mirrorTerraces(Layer& picture, Scene scene) {
    using namespace terraces;
    if (beforeLobby(scene)) return riceTerraces(picture, scene);
    sky(picture, {{0, 0x2c58b8}, {.26, 0x80a8e8}, {.44, 0xffc8a0}, {.54, 0xffe8b0}, {1, 0x6a98c0}}, {sun, 0xffd080, .8}, {.colour = 0xf0a8b0, .amount = .3,
            .stretch = 5, .lowest = 330, .seed = 6});
    painted(disc(sun, 46), 0xfffbe0)(picture);
    volcano(picture, {{716, 352}, 1.05, {0x5c60a8, 0x9878b0, 0xf0b8a8}, 0xf8c8b8, 0x484c90});
    // The foot is set by hand above the volcano at x 716 and has to be moved along with it.
    plume(picture, {.foot = {715, 154}, .height = 96, .width = 70, .drift = -120, .lit = 0xffe0c8, .shaded = 0xa890c0, .strength = .6});
    ridge(picture, {.y = 334, .height = 60, .width = 230, .crest = 0x6a70a8, .foot = 0xc890a8, .fade = 70, .roughness = .2, .seed = 12});
    // Palms and huts stand at y 356, a little below the upper edge of the paddies at 350, which
    // are painted later and lie over their feet.
    Figure village(picture, {0, 200, 960, 200});
    for (const auto& [x, high, lean] : {std::tuple{120., 84., 14.}, {150., 62., -8.}, {182., 74., 18.}, {560., 46., 8.}, {584., 58., -10.}, {820., 80., -16.},
            {846., 58., 8.}, {872., 92., -10.}})
        palm(village, {x, 356}, high, lean);
    for (const auto& [x, size] : {std::pair{222., .36}, {612., .3}, {788., .4}}) stiltHut(village, {x, 356}, size);
    village.outline({0x3c2850, .4}, .6);
    tint(village.canvas, filled({0xd09098, .42}));  // the village lies in the haze of the morning
    village.canvas.put(picture);
    paddies(picture, {.top = 350, .bottom = 530, .water = {{0, 0xffec9c}, {.26, 0xffb078}, {.6, 0xc878b0}, {1, 0x3c58b4}},
                      .rim = {0xb8e05a, 0x2c7a34, 0x0c3420}, .haze = 0xe8b0a0, .sun = sun, .glint = {0xfffbe0, .9}});
    // The gradient is made as a round one of radius 1 and then stretched to 560 by 420, which
    // turns it into an oval around {480, 420}.
    dimmed(placed(filled(around({0, 0}, 1, {{0, 0xffffff}, {.4, 0xf0d8e8}, {1, 0xa8b8f0}})), {480, 420}, 560, 420))(picture);
    glowSpot(picture, sun, 340, {0xffb040, .6});
    shadeEdges(picture, 0x0a2040, .3);
    bamboo(picture);
    Figure p(picture, {0, 200, 960, 400});
    stiltHut(p, {300, 452}, 1.1);
    p.outline({0x2a1430, .6}, 1);
    place(picture, p.canvas, 4);
    constexpr Colour line = 0x1c1424, light{0xffe0a0, .9};
    // In the lobby, tiles leave only the edges free, and a strip at the bottom.
    const bool tiled = scene == Scene::lobby;
    // The ducklings follow one another in the strip at the bottom, each smaller than the one
    // before, from .33 down to .25.
    if (tiled)
        for (const auto& [x, size] : {std::pair{560., .33}, {524., .27}, {496., .26}, {469., .25}})
            greeter::putCritter(picture, greeter::duckling, {x, 531}, size, line, light);
    // In the lobby both figures shrink and step outwards, the buffalo from .46 to .37 and the
    // runner from .52 to .4, to keep clear of the tiles.
    putHero(picture, greeter::waterBuffalo, {tiled ? 904. : 896., 550}, tiled ? -.37 : -.46, line, light);
    putHero(picture, greeter::kiteRunner, {tiled ? 50. : 66., 548}, tiled ? .4 : .52, line, light);
}

}  // namespace art::hall
