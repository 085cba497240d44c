// The cove under the moon and, in free games, the cave behind it.
#include "media/parts/Gems.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_jorrelin2/Symbols.h"

namespace art::slot_jorrelin2 {

static void rockArch(Layer& scene, bool cave) {
    Layer rock = scene.blank();
    const Paint stone = down(0, sceneHeight, cave ? Tones{0x382048, 0x6a4038} : Tones{0x283868, 0x141c3c});
    const Shape side = facet("-10,-10 150,-10 120,22 78,40 62,96 36,130 48,210 26,280 52,370 44,430 120,500 190,580 -10,580");
    painted(together({side, mirrored(side, 480)}), stone)(rock);
    Dice random(4);
    for (double x = 60; cave && x < 900; x += random.between(24, 48))
        painted(facet({{x - 30, -10}, {x + 30, -10}, {x + 8, 24}, {x, random.between(40, 96)}, {x - 9, 20}}), stone)(rock);
    carve(rock, {.width = 26, .ledge = 44, .light = cave ? 0xe8a858u : 0x7898d8u, .shade = 0x080818});
    place(scene, rock, 5);
}

static void cove(Layer& scene) {
    const Lamp moon{{170, 50}, 0x98c0ff, .8};
    sky(scene, {0x0c1444, 0x284898, 0x4888b8, 0x4888b8}, moon, {.colour = 0x5070b0, .amount = .35, .stretch = 5, .lowest = 260});
    stars(scene, 170, 280);
    fullMoon(scene, moon.at, 30);
    sea(scene, {.horizon = 280, .bottom = sceneHeight, .far = 0x285888, .near = 0x0c5870, .lamp = moon.at, .light = 0xc8e0ff});
    for (const Point top : Line("800,26 836,16")) {  // the ship lies at anchor, her masts above the reels
        drawn(together({curve({top, top + Point{0, 280}}), curve({top + Point{-14, 18}, top + Point{14, 18}}),
                        curve({top + Point{-20, 44}, top + Point{20, 44}})}), 0x0c1430, 3)(scene);
        painted(facet({top, top + Point{20, 5}, top + Point{0, 10}}), 0xffc25a)(scene);
    }
    painted(blob("-10,470 | 200,490 480,520 760,490 970,470 | 970,580 | -10,580 |"), down(470, 570, {0xa89880, 0x584858}))(scene);
}

void scene(cairo_t* under, bool cave) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    cave ? filled(around({480, 340}, 560, {0xffd870, 0xc07028, 0x482040}))(scene) : cove(scene);
    if (cave) rays(scene, {480, 420}, 0xffe090, .5, 600);
    rockArch(scene, cave);
    Figure shore(scene);
    Dice random(9);
    for (const double side : {-1., 1.}) {
        const auto at = [&](double out, double y) { return Point{480 + side * out, y}; };
        for (const double out : {410., 440., 466.}) seaweed(shore, {at(out, -4), at(out + 8, 30), at(out - 6, out * .7 - 226)}, 6);
        for (int i = 0; cave && i < 130; i++) {
            const double y = 330 + i * 1.3;
            shore.add(matter::forged(metal::gold, 2), oval(at(484 - random.between(0, y - 320) * .7, y), 10, 6, random.between(-.6, .6)));
        }
        for (const double y : {120., 220., 310.}) {
            if (cave) cutGem(shore, {at(478, y), at(466, y - 44), at(452, y - 54), at(447, y - 36), at(460, y + 6)}, y == 220 ? 0xd860ff : 0x48e8e0);
            shore.lamp(at(462, y - 24), 44, cave ? Colour{0x80e0ff, .3} : Colour{0x58c8ff, .12});
        }
    }
    hoard(shore, {480, 540}, 1.2);
    shore.outline({0x0c0818, .6});
    place(scene, shore.canvas, 3);
    motes(scene, 70, {0, 0}, {960, 480}, {0xffd870, cave ? 0xfff4c0u : 0x88e8ffu}, 3);
    grade(scene, .18, 1.06, .25);
    scene.put(under);
}

}  // namespace art::slot_jorrelin2
