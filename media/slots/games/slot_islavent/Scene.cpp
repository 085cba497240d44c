// The white beach and, in free games, a violet squall.
#include "media/paint/Noise.h"
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_islavent/Symbols.h"

namespace art::slot_islavent {

void scene(cairo_t* under, bool squall) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, squall ? Tones{0x281058, 0x7848b8, 0xe8a0d0} : Tones{0x20a0f0, 0xa8ecff, 0xffffff},
        {{640, 20}, squall ? 0xd0a0ffu : 0xfffce0u, .7}, {.colour = squall ? 0x482878u : 0xffffffu, .amount = squall ? .75 : .35, .lowest = 260});
    sea(scene, {270, 440, squall ? 0x483898u : 0x1088d0u, squall ? 0x4890b8u : 0x68f8e0u, {930, 20}, white});
    ridge(scene, {.y = 408, .height = 12, .crest = white, .foot = white, .roughness = .5});
    ridge(scene, {.y = 420, .height = 10, .crest = squall ? 0xc8b0c8u : 0xfff8e0u, .foot = squall ? 0x887098u : 0xf0d098u, .roughness = 0, .seed = 4});
    Figure beach(scene);
    const double wind = squall ? 34 : 0;
    palmTree(beach, {{26, 470}, {12, 260}, {44 + wind, 70}}, 26, 110, wind);
    palmTree(beach, {{930, 470}, {946, 260}, {904 + wind, 64}}, 26, 110, wind);
    beach.add(matter::wax, star({22, 482}, 5, 17, 7.4, .3), 0xff6048);
    scallop(beach, {938, 492}, 22, -1.7, 0xffa8b8);
    if (squall) tint(beach.canvas, filled({0x382070, .4}));
    place(scene, beach.canvas, 3);
    Dice random(3);
    for (int i = 0; squall && i < 260; i++) {
        const Point at{random.between(0, 960), random.between(0, 520)};
        drawn(curve({at, at + Point{18, 22}}), {0xf0e0ff, .35}, 1)(scene);
    }
    grade(scene, .12, 1.06, .2);
    scene.put(under);
}

}  // namespace art::slot_islavent
