// The background of the reels: golden fields and, in free games, a violet storm over them.
#include "media/paint/Noise.h"
#include "media/parts/Cheering.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_nellovar/Symbols.h"

namespace art::slot_nellovar {

void scene(cairo_t* under, bool storm) {
    // Everything is gathered in this layer, so the grading at the end works on the finished
    // picture before it goes onto under.
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, storm ? Tones{0x181038, 0x583898, 0xe0a868} : Tones{0x2088f0, 0x90d8ff, 0xfff0b0},
        {storm ? Point{120, 30} : Point{-20, 250}, storm ? 0xb090ffu : 0xffc050u, storm ? .6 : .95},
        {.colour = storm ? 0x302058u : 0xffffffu, .amount = storm ? .8 : .3, .lowest = 300});
    if (storm)
        for (const Line& bolt : {Line("936,60 | 916,130 | 938,140 | 912,220 | 930,226 | 920,290"), Line("20,70 | 34,120 | 14,132 | 28,190")}) {
            // A broad, faint stroke gives the glow, and the thin white one over it the bolt.
            drawn(curve(bolt), {0xc0a0ff, .4}, 10)(scene);
            drawn(curve(bolt), white, 2.6)(scene);
        }
    if (!storm) {  // a storm far away
        placed([](cairo_t* c) {
            // The whirlwind gets a layer of its own so that the blue haze tints it and not the sky
            // behind.
            Layer far = drawnSymbol(c, hayTwister, .3, 3);
            tint(far, filled({0x90c8ff, .22}));
            far.put(c);
        }, {884, 129}, .5)(scene);
        rays(scene, {-20, 240}, 0xffe090, .35, 700);
    }
    ridge(scene, {.y = 300, .height = 14, .crest = storm ? 0x585848u : 0x88b048u, .foot = 0x788030, .roughness = 0});
    // The land is painted on its own canvas, so the tint further down leaves the sky alone.
    Figure farm(scene);
    barnAt(farm, {10, 336}, 0);
    farm.add(matter::leaf, blob("-20,336 | 480,330 980,322 | 980,590 | -20,590 |"), down(320, 520, {0xffe070, 0xd08820}),
             turf({.horizon = 318, .bottom = 570, .light = 0xfff4a0, .shade = 0x8a4c0c, .size = 1.4}));
    baleAt(farm, {924, 338}, 18, 0);
    // The cock and the cow look out of the wheat.
    if (!storm) {
        farm.stamp(placed(cheering(crowingCock, 0x3c1408), {14, 284}, .45));
        // Mirroring about 84 turns x into 168 - x: a point at 10 goes to 158 and lands at 878 +
        // 158 * .45, about 949, still inside the 960 units.
        farm.stamp(placed(mirrored(cheering(gladCow, 0x2c1c28), 84), {878, 318}, .45));
    }
    // The fixed seed gives the same field on each drawing. Another call to random in the loop
    // would move all the ears after it.
    SeededRandom random(9);
    for (int i = 0; i < 70; i++) {
        const double x = random.between(-6, 70);
        // Ears alternate between the left and right edges, leaving the middle free. Later ones
        // stand lower and are longer, from y 410 and 46 units to 534 and 80, so near ears overlap
        // far ones. In the storm they lean further.
        wheatEar(farm, {i % 2 ? x : 960 - x, 410 + i * 1.8}, -pi / 2 + random.between(-.15, .15) + (storm ? .5 : .28), 46 + i * .5);
    }
    tint(farm.canvas, storm ? filled({0x381870, .35}) : filled(along({0, 0}, {960, 0}, {{0, {0xffa030, .1}}, {1, {0xffa030, 0}}})));
    place(scene, farm.canvas, 2);
    grade(scene, .14, 1.06, .08);
    scene.put(under);
}

}  // namespace art::slot_nellovar
