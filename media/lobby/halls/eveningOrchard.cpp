/*
 * Paints an orchard against a low sun for the home scene only; every other scene goes to the
 * orange grove. Trees are painted over sky, ridge and grass, and a thin dark wash over everything
 * comes last.
 */
#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/Setting.h"
#include "media/lobby/places/places.h"
#include "media/paint/Noise.h"
#include "media/parts/Scenery.h"

namespace art::hall {

void eveningOrchard(Layer& picture, Scene scene) {
    if (scene != Scene::home) return orangeGrove(picture, scene);
    const Point sun{600, 300};
    sky(picture, {{0, 0x5a2c14}, {.3, 0xe07a24}, {.5, 0xffc068}, {1, 0x1c3410}}, {sun, 0xffa050, .6}, {.colour = 0xe89a40, .amount = .2, .stretch = 5,
            .lowest = 330, .seed = 4});
    ridge(picture, {.y = 344, .height = 30, .width = 200, .crest = 0x8a9a30, .foot = 0x3c5a1c, .fade = 70, .seed = 3});
    painted(plate(0, 400, 960, 240), down(400, 600, {0x4a6a1c, 0x1c3410}))(picture);
    // One seeded sequence runs through all the trees, so changing their order or number alters the
    // leaves of those that follow.
    Dice dice(7);
    struct Tree {
        Point crown;
        double size;
    };
    for (const auto& [crown, size] : {Tree{{380, 356}, 40}, {{520, 352}, 36}, {{700, 356}, 42}, {{840, 352}, 40}, {{300, 380}, 66}, {{930, 372}, 78}, {{16,
            350}, 104}}) {
        painted(strand({crown + Point{0, size * 1.7}, crown + Point{3, size * .8}, crown}, size * .24, size * .14), 0x3a2010)(picture);
        foliage(picture, dice, crown, size, size * .86, int(size * 8), 3 + size * .05, 0x10300c, 0x7ab830, sun);
        for (int i = 0; i < 14; ++i) {
            // Turning 2.4 radians each time while the distance grows with a square root spreads
            // the fruit evenly instead of crowding the middle. For size 40 the distances run from
            // about 6.4 to 33.
            const Point at = crown + dial(i * 2.4, size * .84 * std::sqrt((i + .5) / 14));
            painted(disc(at, size * .085), around(at - Point{2, 2}, size * .13, {0xffe890, 0xff9a1c, 0xb84a08}))(picture);
        }
    }
    shadedEdges(picture, 0x1a0e04, 1);
    filled({0x1a0e04, .2})(picture);
}

}  // namespace art::hall
