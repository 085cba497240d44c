// The shop's shelves in the morning and, in free games, after closing time, when the tin drummers march.
#include "media/parts/Bulbs.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_palvorin/Symbols.h"

namespace art::slot_palvorin {

void scene(cairo_t* under, bool closed) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    filled(down(0, sceneHeight, closed ? Tones{0x302878, 0x181440} : Tones{0x2c8c88, 0x0c3c50}))(scene);
    for (double x = 0; x < 960; x += 48) painted(plate(x, 0, 24, sceneHeight), {0xa0fff0, closed ? .05 : .1})(scene);
    for (const double y : {94., 214., 334., 454.})  // beneath each shelf
        painted(plate(0, y + 10, sceneWidth, 70), down(y + 10, y + 80, {{0, {0x082838, .6}}, {1, {0x082838, 0}}}))(scene);
    for (const double y : {94., 214., 334., 454.})  // each has a lamp of its own
        for (double x = 34; x < 960; x += 81) glowSpot(scene, {x, y - 34}, 62, {0xffd890, closed ? .16 : .5});
    Figure shop(scene);
    int kind = 0;
    for (const double y : {94., 214., 334., 454.}) {
        for (double x = 34; x < 960; x += 81) {
            const int role = (kind * 5 + int(y) / 50) % 6;
            closed && role != 4 ? soldier(shop, {x, y}, role, kind % 2 ? 6 : 1) : toyOnShelf(shop, {x, y}, kind);
            kind++;
        }
        kind++;
        shop.add(matter::lacquer(3), plate(-10, y, 980, 12), closed ? 0x5c3038 : 0x9c5028);
        shop.add(matter::cast(metal::gold), plate(-10, y + 9, 980, 3));
    }
    for (int stripe = 0; stripe < 20; stripe++)
        shop.add(matter::cloth, plate(stripe * 48., -30, 48, 52, 22), Colour(stripe % 2 ? 0xfff0dc : 0xb01c48) * (closed ? .55 : 1));
    shop.outline({0x281030, .5}, .9);
    place(scene, shop.canvas, 4);
    Figure lights(scene);
    if (closed) bulbString(lights, "-10,14 120,34 240,16 480,24 720,16 840,34 970,14", 40, 6, {0xffd860, 0x7ff0d0, 0xff80b8});
    lights.canvas.put(scene);
    closed ? motes(scene, 110, {0, 0}, {960, 500}, {0xffe890, 0x7ff0d0}, 4) : rays(scene, {40, -60}, 0xfff4d0, .25, 700);
    grade(scene, .12, 1.05, .08);
    scene.put(under);
}

}  // namespace art::slot_palvorin
