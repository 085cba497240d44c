// Columns on the river's bank, and the chamber with painted stars.
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_istrevan/Symbols.h"

namespace art::slot_istrevan {

void starChamber(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    filled(down(0, 230, {0x0c1458, 0x1c40a8}))(scene);
    for (int row = 0; row < 5; row++)
        for (int i = 0; i < 17; i++) painted(star({i * 60. + row % 2 * 30, 18. + row * 38}, 5, 12, 3.4), 0xffd870)(scene);
    Figure room(scene);
    room.add(matter::stone, plate(-10, 216, 980, 160), down(216, 370, {0xd8a058, 0xa06c34}), ashlar({-10, 216, 980, 160}, 80));
    room.add(matter::lacquer(3), plate(-10, 190, 980, 30), 0x148890);
    for (int i = 0; i < 24; i++) lotus(room, {20. + i * 40, 216}, 22, i % 2 ? 0xff7858 : 0xffd060);
    room.add(matter::stone, plate(-10, 352, 980, 40), down(352, 392, {0xf0c880, 0x8a5828}));
    room.mark(painted(plate(0, 392, 960, 180), down(392, 570, {0x4c2c18, 0xa87038}), [](cairo_t* c) {
        for (double i = -8; i <= 8; i++) drawn(curve({{480 + i * 80, 392}, {480 + i * 150, 570}}), {0x201008, .5}, 2)(c);
        for (double y : {420., 464., 526.}) drawn(curve({{0, y}, {960, y}}), {0x201008, .5}, 2)(c);
    }));
    for (double x : {62., 898.}) pillar(room, {x, 400}, 310, 70);
    room.canvas.put(scene);
    reflect(scene, 396, .3, 0);  // in the polished floor
    for (double x : {62., 898.}) glowSpot(scene, {x, 260}, 260, {0xff9830, .28});
    grade(scene, .2, 1.06, .5);
    scene.put(under);
}

// Its free games play before the same scene.
void scene(cairo_t* under, bool) {
    const Lamp sun{{480, 60}, 0xffd880};
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, {0x2c88c8, 0xffd8a0, 0xffa860, 0xffa860}, sun, {.colour = 0xfff0d8, .amount = .3, .stretch = 5, .lowest = 220});
    ridge(scene, {.y = 270, .height = 26, .width = 220, .crest = 0xf0b868, .foot = 0xb87038});
    sea(scene, {.horizon = 320, .bottom = sceneHeight, .far = 0x58b8c8, .near = 0x0c4878, .lamp = sun.at, .light = sun.halo});
    Figure bank(scene);
    for (double side : {-1., 1.}) {
        pillar(bank, {480 + side * 452, 470}, 380, 52);
        for (int i = 0; i < 3; i++) lotus(bank, {480 + side * (470 - i * 26), 492. + i % 2 * 10}, 34, i % 2 ? 0x68a8ff : 0xff78b0);
    }
    place(scene, bank.canvas, 4);
    placed([](cairo_t* c) { drawnSymbol(c, wingedScarab).put(c); }, {400, 0}, .8)(scene);
    grade(scene, .2, 1.08, .3);
    scene.put(under);
}

}  // namespace art::slot_istrevan
