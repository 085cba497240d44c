// The shop's shelves in the morning and, in free games, after closing time, when the tin drummers march.
#include "media/parts/Bulbs.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_palvorin/Symbols.h"

namespace art::slot_palvorin {

static void drummer(Figure& shop, Point foot, double stride) {
    const auto put = [&](const Shape& shape) { return moved(shape, foot); };
    shop.add(matter::lacquered, put(together({wire({{-4, -22}, {-4 - stride, -3}}, 7), wire({{4, -22}, {4 + stride, -3}}, 7)})), 0x3058d0);
    shop.add(matter::lacquered, put(plate(-10, -44, 20, 25, 5)), 0xe82838, drawn(put(together({curve("-9,-43 9,-24"), curve("9,-43 -9,-24")})), white, 2));
    shop.add(matter::porcelain, put(disc({0, -50}, 8)), 0xffd0a8, painted(put(together({disc({-3, -49}, 1.2), disc({3, -49}, 1.2)})), 0x201020));
    shop.add(matter::lacquered, put(plate(-8, -70, 16, 17, 4)), 0x282848, painted(put(disc({0, -62}, 3)), 0xffd040));
    shop.add(matter::lacquer(2), put(plate(3, -30, 17, 13, 3)), 0xffd040);
}

static void toyOnShelf(Figure& shop, Point foot, int kind) {
    if (kind % 3 == 0) return bearsHead(shop, foot - Point{0, 22}, .72);
    if (kind % 3 == 1)
        return shop.add(matter::lacquered, disc(foot - Point{0, 25}, 25), 0xfff4e0,
                        painted(star(foot - Point{4, 29}, 5, 34, 10), kind % 2 ? 0x28a8f0 : 0xf84050));
    block(shop, foot + Point{-14, -13}, 26, 0xf84050);
    block(shop, foot + Point{15, -13}, 26, 0x28a8f0);
    block(shop, foot + Point{0, -39}, 26, 0x38b848, .08);
}

void scene(cairo_t* under, bool closed) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    filled(down(0, sceneHeight, closed ? Tones{0x302878, 0x181440} : Tones{0xa8f4e0, 0x58c8b8}))(scene);
    for (double x = 0; x < 960; x += 48) painted(plate(x, 0, 24, sceneHeight), {0xffffff, closed ? .05 : .25})(scene);
    for (const double y : {94., 214., 334., 454.})  // beneath each shelf
        painted(plate(0, y + 10, sceneWidth, 70), down(y + 10, y + 80, {{0, {0x0c3040, .55}}, {1, {0x0c3040, 0}}}))(scene);
    Figure shop(scene);
    int kind = 0;
    for (const double y : {94., 214., 334., 454.}) {
        for (double x = 34; x < 960; x += 81) closed ? drummer(shop, {x, y}, kind++ % 2 ? 6 : 1) : toyOnShelf(shop, {x, y}, kind++);
        kind++;
        shop.add(matter::lacquer(3), plate(-10, y, 980, 12), closed ? 0x7a5060 : 0xfff4e4);
    }
    for (int stripe = 0; stripe < 20; stripe++)
        shop.add(matter::cloth, plate(stripe * 48., -30, 48, 52, 22), Colour(stripe % 2 ? 0xfff4f0 : 0xf04888) * (closed ? .55 : 1));
    shop.outline({0x281030, .5}, .9);
    place(scene, shop.canvas, 4);
    Figure lights(scene);
    if (closed) bulbString(lights, "-10,14 120,34 240,16 480,24 720,16 840,34 970,14", 40, 6, {0xffd860, 0x7ff0d0, 0xff80b8});
    lights.canvas.put(scene);
    closed ? motes(scene, 110, {0, 0}, {960, 500}, {0xffe890, 0x7ff0d0}, 4) : rays(scene, {40, -60}, 0xfff4d0, .25, 700);
    grade(scene, .12, 1.05, .25);
    scene.put(under);
}

}  // namespace art::slot_palvorin
