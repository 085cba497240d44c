// The school yard among bamboo and, in free games, the waterfall by moonlight.
#include "media/paint/Noise.h"
#include "media/parts/Cloth.h"
#include "media/parts/Eaves.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/slots/games/slot_rasventh/Symbols.h"

namespace art::slot_rasventh {

void scene(cairo_t* under, bool night) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, night ? Tones{0x0c1848, 0x285898, 0x4888b0} : Tones{0x98d8d0, 0xf0f8c0, 0xd8e890},
        {{340, 24}, night ? 0xc0e0ffu : 0xfff8c8u, .7}, {.colour = white, .amount = .15});
    if (night) fullMoon(scene, {340, 26}, 20);
    ridge(scene, {.y = 70, .height = 50, .width = 120, .crest = night ? 0x284878u : 0x78b088u, .foot = night ? 0x102040u : 0xc8e0a0u,
                  .fade = 260, .roughness = .4});
    if (night)
        for (const double x : {0., 890.}) {
            painted(plate(x, 60, 70, 440), along({x, 0}, {x + 70, 0}, {0x68a8e0, 0xe0f8ff, 0x78b8e8}),
                    folds({x + 35, -900}, .06, 1500, 13, {0x2868b0, .4}, {0xffffff, .6}))(scene);
        }
    if (night)
        for (const double x : {35., 925.})  // spray
            vapour(scene, {.middle = {x, 452}, .halfWidth = 130, .halfHeight = 64, .lit = white, .shaded = 0x88b8e8, .strength = .8});
    ridge(scene, {.y = 450, .height = 6, .crest = night ? 0x58a0d0u : 0xe0c888u, .foot = night ? 0x184070u : 0x987848u});
    clipped(plate(0, 456, sceneWidth, 120),
            sand({.horizon = 446, .bottom = 570, .light = night ? 0xb0e0ffu : 0xfff8d0u, .shade = night ? 0x0c2858u : 0x685838u}))(scene);
    mist(scene, 330, 500, night ? 0xd0f0ff : 0xf8ffd8, .6);
    Figure grove(scene);
    if (!night)
        for (const double x : {40., 920.}) {
            grove.add(matter::paper, plate(x - 70, 372, 140, 84), 0xfff4dc, painted(plate(x - 70, 436, 140, 20), 0x888070));
            tiledRoof(grove, {x, 378}, 100, 30, 0x586878);
        }
    Dice random(4);
    for (const double x : {8., 50., 120., 210., 750., 840., 908., 950.}) {
        const double lean = random.between(-18, 18);
        if (night && (x == 50 || x == 908)) continue;
        bambooCane(grove, {x, 520}, {x + lean, -10}, random.between(11, 17));
        for (double y = random.between(0, 40); y < 330; y += 74) bambooLeaves(grove, {x + lean * (1 - y / 520), y}, random.between(0, 1) < .5 ? .5 : 2.6, 50);
    }
    if (night) tint(grove.canvas, filled({0x0c2058, .55}));
    place(scene, grove.canvas, 3);
    grade(scene, .14, 1.06, .25);
    scene.put(under);
}

}  // namespace art::slot_rasventh
