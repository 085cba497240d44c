// The background of the reels: a lane at noon and, in free games, at dusk with paper lamps.
#include "media/paint/Noise.h"
#include "media/parts/Eaves.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_norvessa/Symbols.h"

namespace art::slot_norvessa {

// Everything is painted on a layer of its own and reaches under only at the end, so that grade()
// changes this picture and not what was there before.
void scene(cairo_t* under, bool dusk) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, dusk ? Tones{0x282068, 0xb04888, 0xffa070} : Tones{0x48a0f0, 0xc0e8ff, 0xfff0f4},
        {{480, 60}, dusk ? 0xff9060u : 0xffffffu, .5}, {.colour = dusk ? 0xff90a0u : 0xffffffu, .amount = .3});
    // One source serves foliage and petals in turn, so another draw in between would shift all the
    // petals after it.
    SeededRandom random(8);
    for (const double x : {10., 950.}) foliage(scene, random, {x, 270}, 110, 90, 700, 7, dusk ? 0x702860 : 0xe070a0, dusk ? 0xf088a8 : 0xffe8f0, {480, 0});
    ridge(scene, {.y = 430, .height = 2, .crest = dusk ? 0x885868u : 0xd8c8c0u, .foot = dusk ? 0x382040u : 0x988890u});
    clipped(plate(0, 432, sceneWidth, 140),
            cobbles({.horizon = 424, .bottom = 570, .light = dusk ? 0xffb0a0u : 0xffffffu, .shade = dusk ? 0x201030u : 0x504858u, .size = .8}))(scene);
    Figure lane(scene);
    shopFront(lane, {22, 452}, 0x2858b8, 0, dusk);
    shopFront(lane, {938, 452}, 0x28985c, 0, dusk);
    // The cats' height of 340 depends on the shops: the upper roof is set at 452 - 96 = 356. Move
    // both together.
    roofCat(lane, {27, 340}, 21, {0xffe0a0, 0xffb048, 0xe07820}, 0xb04808);
    roofCat(lane, {932, 340}, 21, {0xffffff, 0xf0f0ff, 0xc0c0e0}, 0x504860);
    for (const Line& bough : {Line("-10,150 40,90 130,30 330,8"), Line("-5,30 40,20 80,-4"), Line("970,160 920,96 830,30 620,8"), Line("965,40 920,24 880,-4")})
        bloomingBough(lane, bough, 13, 13, 0xff90b8);
    // The tint has to come before the lamps. It darkens shops, cats and boughs, while the lamps
    // keep their full glow.
    if (dusk) tint(lane.canvas, filled({0x401860, .3}));
    for (const Point at : Line("30,170 930,178")) {
        lane.mark(drawn(curve({at - Point{0, 70}, at}), 0x301818, 1.4));
        paperLamp(lane, at, 18, 0xff7098, dusk);
    }
    place(scene, lane.canvas, 3);
    for (int i = 0; i < 140; i++) painted(oval({random.between(0, 960), random.between(0, 520)}, 4, 2.2, i), 0xffd0e4)(scene);
    grade(scene, .12, 1.06, .08);
    scene.put(under);
}

}  // namespace art::slot_norvessa
