// Golden roofs on the river's bank and, in free games, floating lights by night.
#include "media/parts/Flames.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_korvellon/Symbols.h"

namespace art::slot_korvellon {

static constexpr double bankLine = 370;

static Layer farBank(const Layer& scene, bool night) {
    Layer bank = scene.blank();
    Dice random(5);
    const Colour trees = night ? 0x0c0c30 : 0x3c2c58;
    for (double x = 0; x < 980; x += 36) foliage(bank, random, {x, bankLine - random.between(10, 44)}, 40, 34, 260, 5, trees * .6, trees * 1.5, {480, 200});
    struct Hall { double x, size; };
    for (Hall hall : {Hall{270, .9}, {690, .9}, {480, 1.6}, {60, 1.3}, {900, 1.3}})
        placed([&](cairo_t* c) {
            Figure figure(c, Size{150, 116});
            goldenHall(figure);
            tint(figure.canvas, filled(alpha(trees, night ? .45 : .14)));
            figure.canvas.put(c);
        }, Point{hall.x, bankLine} - Point{75, 114} * hall.size, hall.size)(bank);
    fade(bank, painted(plate(0, 0, sceneWidth, bankLine), white));
    return bank;
}

static void floatingLights(Layer& scene) {
    Dice random(9);
    Figure figure(scene);
    for (double y = bankLine + 16; y < 570; y += 5) {
        const Point at{random.between(0, 960), y};
        const double size = (y - 330) / 9;
        glowSpot(scene, at, size * 3.4, {0xffa038, .5});
        for (double a : {-1.3, 1.3, -.7, .7}) figure.add(matter::petal, leaf(at, at + dial(a, size), size * .28), 0xff88c8);
        flame(figure, at, size * 1.1);
    }
    figure.canvas.put(scene);
    for (int i = 0; i < 60; i++) {
        const Point at{random.between(0, 960), random.between(20, 260)};
        const double size = random.between(3, 9);
        glowSpot(scene, at, size * 3, {0xff9a38, .4});
        painted(plate(at.x - size * .6, at.y - size, size * 1.2, size * 1.7, size * .4), down(at.y - size, at.y + size, {0xf87828, 0xfff4b0}))(scene);
    }
}

static void orchidSprays(Layer& scene) {
    Figure figure(scene);
    for (double side : {-1., 1.}) {
        const auto at = [&](double out, double y) { return Point{480 + side * out, y}; };
        for (int i = 0; i < 4; i++) greenLeaf(figure, at(470, 590), at(470, 590) + dial(-side * i * .36, 170), 20, summerGreen, side * 12);
        for (const Line& stem : {Line{at(486, 250), at(452, 130), at(370, 76), at(270, 70)}, Line{at(470, 560), at(448, 480), at(456, 410)}}) {
            figure.add(matter::leaf, strand(stem, 6, 3), 0x48983c);
            int number = 0;
            for (Point place : placesAlong(stem, 52)) orchid(figure, place, 32 - number * 2, 1, number % 2 ? 0xff58b0 : 0xc838e8), number++;
        }
    }
    place(scene, figure.canvas, 3);
}

void scene(cairo_t* under, bool night) {
    const Lamp light{{480, 250}, night ? 0x6a48d8u : 0xffc070u, night ? .5 : .8};
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, night ? Tones{0x06041c, 0x1c1050, 0x48207c, 0x48207c} : Tones{0x5a2488, 0xd8589c, 0xffb878, 0xffb878}, light,
        {.colour = night ? 0x140c38u : 0xffb8b0u, .amount = .4, .stretch = 5, .lowest = 300});
    sea(scene, {.horizon = bankLine, .bottom = sceneHeight, .far = night ? 0x301c64u : 0xd8709cu, .near = night ? 0x040c24u : 0x14546cu,
                .lamp = light.at, .light = light.halo});
    const Layer bank = farBank(scene, night);
    bank.put(scene);
    Layer mirror = scene.blank();
    placed([&](cairo_t* c) { bank.put(c); }, {0, bankLine * 1.7}, 1, -.7)(mirror);
    blur(mirror, 3);
    mirror.put(scene, .45);
    if (night) floatingLights(scene);
    orchidSprays(scene);
    grade(scene, .2, 1.06, .34);
    scene.put(under);
}

}  // namespace art::slot_korvellon
