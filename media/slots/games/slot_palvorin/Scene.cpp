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
    const auto put = [&](const Shape& shape) { return moved(shape, foot); };
    switch (kind % 8) {
        case 0: return bearsHead(shop, foot - Point{0, 22}, .72);
        case 1:
            return shop.add(matter::lacquered, put(disc({0, -25}, 25)), 0xfff4e0, painted(star(foot - Point{4, 29}, 5, 34, 10), 0xf84050));
        case 2:
            block(shop, foot + Point{-14, -13}, 26, 0xf84050);
            block(shop, foot + Point{15, -13}, 26, 0x28a8f0);
            return block(shop, foot + Point{0, -39}, 26, 0x38b848, .08);
        case 3:  // a rocket
            for (const double side : {-1., 1.}) shop.add(matter::lacquered, put(facet({{side * 9, -26}, {side * 24, 0}, {side * 8, -6}})), 0xf83848);
            shop.add(matter::lacquered, put(blob("-13,-8 | -16,-34 0,-68 16,-34 13,-8 |")), 0xfff8f0, painted(put(plate(-20, -24, 40, 9)), 0x28a8f0));
            return shop.add(matter::gem, put(disc({0, -39}, 6.4)), 0x38c8ff);
        case 4:  // an engine
            shop.add(matter::lacquered, put(together({plate(-28, -38, 24, 32, 4), plate(-8, -28, 34, 22, 8), plate(12, -44, 9, 18, 2)})), 0x28a858);
            shop.add(matter::lacquer(2), put(plate(-32, -43, 32, 7, 3)), 0xffc828);
            for (const double x : {-18., 2., 20.}) shop.add(matter::lacquered, put(disc({x, -8}, 8)), 0xf84050);
            return;
        case 5:  // a duck on wheels
            shop.add(matter::lacquered, put(together({oval({-4, -20}, 24, 14), disc({14, -40}, 12)})), 0xffd830);
            shop.add(matter::lacquered, put(facet("24,-43 37,-37 24,-34")), 0xff7820);
            shop.mark(put(disc({17, -43}, 2.2)), 0x201020);
            for (const double x : {-16., 10.}) shop.add(matter::lacquered, put(disc({x, -5}, 6)), 0x28a8f0);
            return;
        case 6:  // a drum
            shop.add(matter::lacquered, put(plate(-25, -38, 50, 36, 5)), 0xe82c58,
                     drawn(put(curve("-25,-36 | -12,-4 | 0,-36 | 12,-4 | 25,-36")), 0xffe070, 2.6));
            return shop.add(matter::porcelain, put(oval({0, -38}, 26, 8)), 0xfffaf0);
        default:  // a robot
            shop.add(matter::forged(metal::steel, 3), put(together({plate(-17, -36, 34, 28, 4), plate(-12, -60, 24, 21, 4), plate(-12, -8, 9, 8),
                                                                    plate(3, -8, 9, 8)})));
            shop.add(matter::gem, put(together({disc({-5, -50}, 3.6), disc({5, -50}, 3.6)})), 0xffd030);
            shop.add(matter::lacquered, put(disc({0, -22}, 6)), 0xf84050);
    }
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
