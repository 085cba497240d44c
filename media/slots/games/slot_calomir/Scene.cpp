// The jade hall, which turns to red gold in free games, and the treasury behind it.
#include "media/parts/Scenery.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_calomir/Symbols.h"

namespace art::slot_calomir {

static void hallWall(Layer& scene, const Hue& wall) {
    filled(around({480, 90}, 640, {{0, mix(wall.body, wall.light, .55)}, {.45, wall.body * .8}, {1, wall.deep * .5}}))(scene);
    for (int row = 0; row < 12; row++)
        for (double x = row % 2 * 26; x < 990; x += 52) drawn(disc({x, row * 52.}, 36), alpha(wall.light, .16), 2)(scene);
    rays(scene, {480, 60}, 0xfff0b0, .3, 480);
}

static void pillars(Layer& scene, const Hue& stone) {
    Figure hall(scene);
    for (const double x : {54., 906.}) {
        hall.add(matter::lacquered, plate(x - 30, -20, 60, 620),
                 along({x - 30, 0}, {x + 30, 0}, {{0, stone.body}, {.3, mix(stone.body, stone.light, .5)}, {1, stone.deep}}));
        for (double y = 110; y < 460; y += 84) {
            hall.add(matter::cast(metal::gold), cloudScroll({x + (int(y) / 84 % 2 ? 14 : -14), y + 40}, 19));
            flyingBat(hall, {x, y}, 27, int(y) / 84 % 2 * .5);
        }
        for (const double y : {52., 476.}) hall.add(matter::forged(metal::gold, 4), together({plate(x - 38, y, 76, 13, 4), plate(x - 34, y + 16, 68, 8, 3)}));
    }
    place(scene, hall.canvas, 5);
}

void scene(cairo_t* under, bool freeGames) {
    const Hue green{0x98ffd0, 0x14885c, 0x043024}, red{0xffc060, 0xc82018, 0x480410};
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    hallWall(scene, freeGames ? red : green);
    pillars(scene, freeGames ? Hue{0xffe890, 0xf08818, 0x883008} : Hue{0xe0fff0, 0x38c088, 0x0c583c});
    motes(scene, freeGames ? 130 : 50, {0, 0}, {960, 500}, {0xffe080, 0xffa040}, 3.4);
    grade(scene, .18, 1.06, .26);
    scene.put(under);
}

void treasury(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    hallWall(scene, {0xffb070, 0x70142c, 0x200418});
    pillars(scene, {0xe0fff0, 0x38c088, 0x0c583c});
    Dice random(4);
    Figure hoard(scene);
    for (double y = 450; y < 590; y += 17)
        for (const double side : {-1., 1.})
            for (double out = 490; out > 430 - (y - 450) * .95; out -= 27) {
                const Point at{480 + side * out + random.between(-6, 6), y + random.between(-5, 5)};
                random.between(0, 1) < .25 ? ingot(hoard, at, 27, metal::gold) : holedCoin(hoard, at, 16, metal::gold, at.x);
            }
    place(scene, hoard.canvas, 3);
    motes(scene, 110, {0, 0}, {960, 560}, {0xffe080, 0xffa040}, 3.4);
    grade(scene, .18, 1.06, .26);
    scene.put(under);
}

}  // namespace art::slot_calomir
