// The background of the reels: a dusty road between two camps: at sunset and, in free games, by night.
#include "media/parts/Flames.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_brennark/Symbols.h"

namespace art::slot_brennark {

// Coordinates inside are in units of `size` with y growing downwards, and `foot` is the middle of
// the ground line. With size 44 at {150, 236} the cloth spans x 110.4 to 189.6, and the pole ends
// at y 236 - 1.32 * 44, about 178.
void tent(Figure& camp, Point foot, double size, Colour cloth) {
    const auto at = [&](double x, double y, bool sharp = true) { return LinePoint(foot + Point{x, y} * size, sharp); };
    // Peak and ground corners are sharp, while the two points halfway up are soft and pulled in to
    // .36. A straight wall would pass .45 there, so the cloth sags inwards.
    camp.add(matter::cloth, blob({at(0, -1), at(.36, -.5, false), at(.9, 0), at(-.9, 0), at(-.36, -.5, false)}), cloth, [&](cairo_t* c) {
        for (const double x : {-.5, .5}) drawn(curve({at(0, -1), at(x * .4, -.5, false), at(x, 0)}), cloth * .6, size * .05)(c);
        painted(blob({at(0, -.62), at(.2, 0), at(-.2, 0)}), cloth * .22)(c);
    });
    camp.add(matter::wood, wire({at(0, -1), at(0, -1.32)}, size * .05), 0x70401c);
    camp.add(matter::silk, facet({at(.02, -1.32), at(.5, -1.2), at(.02, -1.08)}), 0xe83020);
}

static void standard(Figure& camp, Point foot, double height, Colour cloth) {
    camp.add(matter::wood, wire({foot, foot - Point{0, height}}, height * .035), 0x5c3418);
    // The sign of `wide` makes the cloth fly towards the middle of the 960 wide scene. A height of
    // 190 gives 53.2 for a foot at x 62 and -53.2 at x 898.
    const double side = foot.x < 480 ? 1 : -1, wide = height * .28 * side, top = foot.y - height * .98;
    camp.add(matter::silk, blob({{foot.x, top, corner}, {foot.x + wide, top + 4, corner}, {foot.x + wide * .92, top + height * .3},
                                 {foot.x + wide * 1.05, top + height * .52, corner}, {foot.x + wide * .5, top + height * .44, corner},
                                 {foot.x, top + height * .56, corner}}),
             down(top, top + height * .5, {{0, mix(cloth, white, .2)}, {.5, cloth}, {1, cloth * .6}}),
             painted(disc({foot.x + wide * .5, top + height * .22}, height * .07), 0xffd860));
}

static void torch(Figure& camp, Point foot, double height) {
    camp.add(matter::wood, wire({foot, foot - Point{0, height}}, 8), 0x5c3418);
    // The iron basket comes after the pole, to cover its top end, and before the fire, which has
    // to stand in front of it.
    camp.add(matter::forged(metal::iron, 2), plate(foot.x - 9, foot.y - height - 6, 18, 14, 3));
    bonfire(camp, foot - Point{0, height + 2}, 22, 46);
}

// Paints from far to near, each step covering part of the one before, so the order of calls is the
// order of depth. The work happens on a layer of its own, which is put on `under` in the last
// step.
void scene(cairo_t* under, bool night) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, night ? Tones{0x0c0a24, 0x3c1840, 0xa83c28, 0xa83c28} : Tones{0x443c90, 0xd86080, 0xffb868, 0xffb868},
        {{700, 30}, night ? 0xff9060u : 0xffe0a0u, night ? .4 : .8}, {.colour = night ? 0x6c3040u : 0xff9878u, .amount = night ? .3 : .34, .lowest = 150});
    if (night) stars(scene, 120, 90);
    ridge(scene, {.y = 128, .height = 40, .width = 230, .crest = night ? 0x4c2444u : 0x8c5080u, .foot = night ? 0x8c3830u : 0xf0a080u, .fade = 90, .seed = 3});
    ridge(scene, {.y = 190, .height = 26, .width = 300, .crest = night ? 0x38222cu : 0x744858u, .foot = night ? 0x281820u : 0x5c3844u, .fade = 130, .seed = 8});
    ridge(scene, {.y = 330, .height = 14, .width = 300, .crest = night ? 0x3c2c20u : 0x6c5434u, .foot = night ? 0x18120cu : 0x342418u, .fade = 160, .seed = 5});
    // The turf is reckoned from a horizon at 300 but shown only from y 335 down, so the ridge at
    // 330 keeps its crest.
    clipped(plate(0, 335, sceneWidth, 240),
            turf({.horizon = 300, .bottom = sceneHeight, .light = night ? 0xa06840u : 0xf0b060u, .shade = night ? 0x0c0808u : 0x2c1c18u}))(scene);
    painted(blob("400,176 | 520,176 | 600,250 900,420 1100,570 | -140,570 | 60,420 360,250"),
            down(176, 570, night ? Tones{0xa05030, 0x4c2c20} : Tones{0xffc890, 0xa86840}),
            sand({.horizon = 168, .bottom = sceneHeight, .light = night ? 0xff9858u : 0xffe8c0u, .shade = night ? 0x180810u : 0x6c3424u}))(scene);
    Figure camp(scene);
    for (const double side : {0., 1.}) {
        // Distances are measured from the camp's own edge, so one set of numbers serves both
        // sides: 150 stays 150 on the left and becomes 810 on the right.
        const auto x = [&](double from) { return side > 0 ? 960 - from : from; };
        const Colour army = side > 0 ? 0x2c64c0 : 0xd02820;
        tent(camp, {x(150), 236}, 44, mix(army, 0xf4e0b8, .6));
        tent(camp, {x(30), 276}, 74, mix(army, 0xf4e0b8, .45));
        standard(camp, {x(62), 420}, 190, army);
        torch(camp, {x(20), 560}, night ? 130 : 230);
    }
    // The tint has to come before the camps are placed. Later it could no longer darken them
    // without touching the landscape.
    if (night) tint(camp.canvas, filled({0x401020, .28}));
    place(scene, camp.canvas, 3);
    // These spots follow the torches by hand: a pole of 230 from y 560 puts the fire's foot at 328
    // by day, one of 130 puts it at 428 by night, and the glow sits 18 above either. Change the
    // torch heights or their x of 20 together with this line.
    for (const double x : {20., 940.}) glowSpot(scene, {x, night ? 410. : 310.}, 190, {0xff8030, .6});
    mist(scene, 150, 330, night ? 0xb04828 : 0xffb888, night ? .3 : .35);
    if (night) motes(scene, 60, {0, 100}, {960, 540}, {0xffb040, 0xff6020}, 4);
    grade(scene, .14, 1.2, .08);
    scene.put(under);
}

}  // namespace art::slot_brennark
