// Steps beside a waterfall in the mist and, in free games, among glow-worms.
#include "media/paint/Noise.h"
#include "media/parts/Cloth.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_esquavar/Symbols.h"

namespace art::slot_esquavar {

void scene(cairo_t* under, bool night) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, night ? Tones{0x041028, 0x0c3848, 0x041820} : Tones{0xb0f0d8, 0x48a880, 0x145838},
        {{480, 0}, night ? 0x40a0c0u : 0xffffd8u, .7}, {.colour = white});
    Dice random(2);
    for (double x = 0; x < 1000; x += 80)
        foliage(scene, random, {x, random.between(30, 110)}, 80, 70, 240, 12, night ? 0x041820 : 0x0c5030, night ? 0x185858 : 0x78d060, {480, -100});
    painted(plate(890, 90, 80, 420), along({890, 0}, {970, 0},
        night ? Tones{0x185878, 0x68c0d8, 0x185878} : Tones{0x78d0e0, 0xffffff, 0x90e0e8}),
        folds({930, -900}, .06, 1500, 15, {0x2890b8, .4}, {0xffffff, .5}))(scene);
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
