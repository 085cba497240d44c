// Mist on the pool before sunrise; in free games its lotuses are lit from within.
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_bervasque/Symbols.h"

namespace art::slot_bervasque {

static void stillWater(Layer& scene, double horizon, bool night) {
    const Lamp light{{480, horizon - 30}, night ? 0x6878d8u : 0xffd8b0u, .7};
    const Colour haze = night ? 0x283878 : 0xe8a8c0;
    sky(scene, {{0, night ? 0x080c34 : 0x6868c8}, {horizon / sceneHeight, night ? 0x303878 : 0xffc0b8}, {1, haze}}, light,
        {.colour = haze, .amount = .35, .stretch = 5, .lowest = horizon});
    if (night) stars(scene, 110, horizon);
    ridge(scene, {.y = horizon - 38, .height = 50, .width = 90, .crest = mix(haze, 0x385888, .5), .foot = haze, .fade = 70, .seed = 4});
    ridge(scene, {.y = horizon - 8, .height = 22, .width = 120, .crest = mix(haze, 0x185058, .75), .foot = haze, .fade = 50, .seed = 7});
    sea(scene, {.horizon = horizon, .bottom = sceneHeight, .far = night ? 0x203068u : 0xffb8b0u, .near = night ? 0x041820u : 0x087888u,
                .lamp = light.at, .light = light.halo, .strength = night ? .4 : .75});
    mist(scene, horizon - 30, horizon + 70, night ? 0x8898e0 : 0xfff0f0, .55);
}

static void lotusBanks(Layer& scene, double top, bool night) {
    Dice random(9);
    Figure pads(scene), flowers(scene);
    for (double y = top; y < 600; y += 20 + y * .11)
        for (const double side : {-1., 1.}) {
            for (const double out : {400., 470.})
                lilyPad(pads, {480 + side * (out + random.between(-14, 14)), y + random.between(-8, 8)}, 26 + y * .06, .4, random.between(0, 6));
            if (random.between(0, 1) < .25) continue;
            const Point foot{480 + side * random.between(444, 462), y - 4};
            lotus(flowers, foot, 24 + y * .05, lotusPink, random.between(.4, 1));
            if (night) flowers.lamp(foot - Point{0, 16}, 56, {0xffb890, .6});
        }
    if (night) tint(pads.canvas, filled({0x081038, .6}));
    place(scene, pads.canvas, 2);
    flowers.outline({0x480828, .5}, .7);
    flowers.canvas.put(scene);
}

static void willows(Layer& scene, Colour leaves) {
    Dice random(2);
    for (const double side : {-1., 1.})
        for (double out = 390; out < 484; out += 13) {
            const double x = 480 + side * out, length = (out - 360) * random.between(1, 1.5);
            for (double y = -6; y < length; y += 7)
                painted(leaf({x, y}, {x + random.between(-9, 9), y + 17}, 2.6), leaves * random.between(.6, 1.2))(scene);
        }
}

void scene(cairo_t* under, bool freeGames) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    stillWater(scene, 110, freeGames);
    lotusBanks(scene, 190, freeGames);
    willows(scene, freeGames ? 0x14404c : 0x48a868);
    if (freeGames) motes(scene, 90, {0, 0}, {960, 500}, {0xffe0a0, 0xff9ccb}, 3.6);
    grade(scene, .16, 1.06, .24);
    scene.put(under);
}

void budPool(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    stillWater(scene, 196, false);
    lotusBanks(scene, 250, false);
    willows(scene, 0x48a868);
    glowSpot(scene, {480, 190}, 420, {0xffc890, .4});
    motes(scene, 40, {100, 200}, {860, 500}, {0xfff0d0}, 2.6);
    grade(scene, .16, 1.06, .24);
    scene.put(under);
}

}  // namespace art::slot_bervasque
