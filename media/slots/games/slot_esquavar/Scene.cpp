// Steps beside a waterfall in the mist and, in free games, among glow-worms.
#include "media/paint/Noise.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/slots/games/slot_esquavar/Symbols.h"

namespace art::slot_esquavar {

// Strands of water of every width, which break into spray at their foot.
static void waterfall(Layer& scene, bool night) {
    constexpr double left = 880, right = 972, top = -10, foot = 500;
    const Colour deep = night ? 0x185878 : 0x48a8c0, pale = night ? 0x78c8e0 : 0xe8fcff;
    Layer water = scene.blank();
    painted(plate(left, top, right - left, foot - top), along({left, 0}, {right, 0}, {{0, alpha(deep, .5)}, {.4, alpha(mix(deep, pale, .6), .95)}, {1, deep}}))(water);
    Dice random(8);
    for (int i = 0; i < 240; i++) {
        const double x = random.between(left, right), y = random.between(top - 20, foot - 60), length = random.between(30, 130), sway = random.between(-4, 4);
        painted(strand({{x, y}, {x + sway, y + length / 2}, {x + sway * 1.6, y + length}}, .4, random.between(.8, 4.6)),
                alpha(mix(deep, pale, random.between(0, 1)), random.between(.25, .85)))(water);
    }
    blur(water, .7);
    water.put(scene);
    vapour(scene, {.middle = {926, foot - 8}, .halfWidth = 86, .halfHeight = 44, .lit = pale, .shaded = mix(deep, pale, .4), .strength = .8});
}

void scene(cairo_t* under, bool night) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, night ? Tones{0x041028, 0x0c3848, 0x041820} : Tones{0xb0f0d8, 0x48a880, 0x145838},
        {{480, 0}, night ? 0x40a0c0u : 0xffffd8u, .7}, {.colour = white});
    Dice random(2);
    for (double x = 0; x < 1000; x += 80)
        foliage(scene, random, {x, random.between(30, 110)}, 80, 70, 240, 12, night ? 0x041820 : 0x0c5030, night ? 0x185858 : 0x78d060, {480, -100});
    waterfall(scene, night);
    Figure ruin(scene);
    for (int step = 0; step < 11; step++)
        ruin.add(matter::stone, plate(-10, 150. + step * 32, 70. + step * 9, 34, 3),
                 down(150. + step * 32, 184. + step * 32, {0xc8c8a0, 0x607050}),
                 spots(9, {0, 150. + step * 32}, {90, 162. + step * 32}, 2, 6, {0x489030, .7}, step));
    for (const Line& liana : {Line("14,-10 24,70 10,150"), Line("946,-10 934,80 950,190"), Line("330,-10 340,30 326,80"), Line("630,-10 620,30 634,80")})
        sprig(ruin, liana, 30, summerGreen);
    for (const double x : {0., 960.}) {
        for (int i = 0; i < 7; i++) greenLeaf(ruin, {x, 510}, polar({x, 510}, -.2 - i * .46, 110), 15, summerGreen, 8);
        hibiscusFlower(ruin, {x == 0 ? 30. : 930., 456}, 22, x);
    }
    if (night) tint(ruin.canvas, filled({0x041838, .6}));
    place(scene, ruin.canvas, 3);
    night ? motes(scene, 220, {0, 0}, {960, 520}, {0xd8ff60, 0x60ffc8}, 7) : mist(scene, 280, 460, 0xe8fff4, .4);
    grade(scene, .14, 1.08, .25);
    scene.put(under);
}

}  // namespace art::slot_esquavar
