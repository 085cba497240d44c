#include "media/lobby/places/places.h"
#include "media/parts/Eyes.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/parts/Wings.h"

namespace art {

namespace {

void bulrush(Figure& p, Point foot, double height, double lean, double haze) {
    const Colour far = 0xdcd8a0;
    const Point tip = foot + Point{lean, -height};
    const double unit = height / 200;
    for (double side : {-1., 1.})
        greenLeaf(p, foot, foot + Point{side * 34 * unit + lean, -height * .8}, 5 * unit,
                  {mix(0x3c4a14, far, haze), mix(0xa8b84a, far, haze)}, side * 6 * unit);
    p.add(matter::leaf, strand({foot, between(foot, tip, .5) + Point{lean * .2, 0}, tip}, 4 * unit, 1.6 * unit),
          mix(0x7a8a2c, far, haze));
    p.add(matter::cloth, wire({between(foot, tip, .78), between(foot, tip, .93)}, 13 * unit), mix(0x8a4a1c, far, haze));
}

// On one leg; `foot` is where that stands in the water. It looks right.
void heron(Figure& p, Point foot) {
    const auto at = [&](double x, double y) { return foot + Point{x, y}; };
    const Matter horn = matter::horn;
    p.add(horn, strand({at(0, 6), at(2, -60), at(-4, -128)}, 5, 7), 0xc8a05a);
    p.add(horn, strand({at(6, -130), at(34, -96), at(8, -84)}, 7, 4.4), 0xc8a05a);
    for (int i = 0; i < 5; ++i) feather(p, {at(-34, -160), at(-92 - i * 4, -104 - i * 10), 8, 0x4a5a74, 0x8aa0bc});
    p.add(matter::feather, moved(blob("-62,-146 -46,-186 0,-206 42,-196 44,-166 20,-134 -20,-122"), foot),
          down(foot.y - 206, foot.y - 122, {0xe8f0f8, 0xa8b8cc, 0x6a7c94}));
    for (int row = 0; row < 3; ++row)
        for (int i = 0; i < 6; ++i)
            feather(p, {at(30 - i * 9, -186 + row * 7), at(-20 - i * 11 + row * 18, -130 - i * 2 - row * 9), 8,
                        0x5a6e8a, row == 2 ? 0xdce8f4 : 0x9ab0c8});
    p.add(matter::feather, strand({at(34, -180), at(58, -216), at(30, -252), at(44, -292), at(60, -306)}, 27, 14),
          along(at(20, 0), at(64, 0), {0xffffff, 0xc8d4e2}));
    p.add(matter::feather, moved(blob("44,-314 58,-328 78,-322 84,-310 70,-300 50,-300"), foot), 0xffffff);
    p.add(matter::feather, strand({at(66, -318), at(44, -326), at(10, -312), at(-8, -296)}, 9, 1.4), 0x1c2436);
    p.add(horn, moved(blob("80,-320 | 108,-314 146,-302 | 110,-304 80,-306 |"), foot),
          along(at(80, 0), at(146, 0), {0xffc84a, 0xe08a1c}));
    roundEye(p, {.centre = at(73, -314), .radius = 3.4, .bright = 0xfff08a, .dark = 0xc88a10, .lid = 0xe0e0e8});
}

}  // namespace

void morningMarsh(Layer& picture, Scene scene) {
    const Point sun{560, 262};
    sky(picture, {{0, 0x3c8c90}, {.26, 0x9ccc9c}, {.5, 0xffe8a8}, {.6, 0xffd890}, {1, 0x96a456}}, {sun, 0xfff4d0, .6},
        {.colour = 0xfff8e0, .amount = .3, .stretch = 5, .lowest = 280, .seed = 13});
    painted(disc(sun, 44), around(sun, 44, {{0, 0xffffff}, {.86, 0xfff6d8}, {1, {0xfff0c0, 0}}}))(picture);
    ridge(picture, {.y = 336, .height = 50, .width = 120, .crest = 0x8ab88a, .foot = 0xd8e0a0, .seed = 3});
    mist(picture, 280, 380, 0xfff8e0, .7);
    ridge(picture,
          {.y = 362, .height = 34, .width = 60, .crest = 0x5c9058, .foot = 0xb0c078, .roughness = .35, .seed = 8});
    sea(picture, {.horizon = 374,
                  .bottom = 640,
                  .far = 0xe8e0b0,
                  .near = 0x2c6450,
                  .lamp = sun,
                  .light = 0xffffff,
                  .strength = .7,
                  .seed = 4});
    reflect(picture, 376, .4, 4);
    mist(picture, 350, 440, 0xfffbe8, .6, 9);

    Figure back(picture, {0, 0, 960, 640}), front = Figure(picture, {0, 0, 960, 640});
    Dice dice(12);
    for (int i = 0; i < 16; ++i) {
        const double x = dice.between(0, 300);
        bulrush(back, {i % 2 ? x : 960 - x, dice.between(430, 470)}, dice.between(120, 190), dice.between(-14, 14), .5);
    }
    back.canvas.put(picture);
    mist(picture, 400, 500, 0xfffbe8, .5, 14);
    const bool tiled = scene == Scene::lobby;  // its head looks over the tiles then, and its beak ends before them
    const Point foot = tiled ? Point{60, 414} : Point{112, 556};
    front.stamp(placed([](cairo_t* c) {
        Figure bird(c, Area{-130, -350, 290, 370});
        heron(bird, {0, 0});
        bird.canvas.put(c);
    }, foot, tiled ? .66 : 1));
    for (int i = 0; i < 20; ++i) {
        const double x = i < 8 ? dice.between(-10, 50) : i < 10 ? dice.between(220, 280) : dice.between(690, 970);
        bulrush(front, {x, dice.between(600, 650)}, dice.between(210, 370), dice.between(-24, 24), 0);
    }
    place(picture, front.canvas, 6);
    for (double r : {34., 54., 76.})
        drawn(scaled(disc(foot, r), foot, 1, .16), {0xffffff, .5 - r / 200}, 1.6)(picture);
    motes(picture, 50, {0, 260}, {960, 600}, {0xfff8d0, 0xffffff}, 3.4);
    settle(picture, scene, 0x2a3316);
}

}  // namespace art
