#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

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

}  // namespace

void morningMarsh(Layer& picture, Scene scene) {
    const Point sun{800, 286};
    sky(picture, {{0, 0x4a6a8a}, {.2, 0xa8a890}, {.38, 0xffd080}, {.52, 0xffb050}, {1, 0xc89048}}, {sun, 0xffe8b0, .6},
        {.colour = 0xfff0c8, .amount = .25, .stretch = 6, .lowest = 250, .seed = 13});
    ridge(picture, {.y = 352, .height = 34, .width = 160, .crest = 0xc0a878, .foot = 0xf0d8a0, .seed = 3});
    sea(picture, {.horizon = 374, .bottom = 640, .far = 0xf0d090, .near = 0x24483c, .lamp = sun, .light = 0xfff0b0, .strength = .5, .seed = 4});
    Layer path = picture.blank();  // still and golden
    for (const double half : {60., 90., 130.})
        painted(blob({{sun.x - half * .5, 380, corner}, {sun.x + half * .5, 380, corner}, {sun.x + half * 1.2, 650, corner}, {sun.x - half * 1.5, 650,
                corner}}),
                down(374, 640, {{0, {0xffc050, .3}}, {1, {0xff9a30, .1}}}))(path);
    blur(path, 22);
    path.put(picture, 1, CAIRO_OPERATOR_ADD);
    mist(picture, 270, 400, 0xfff0cc, .7);
    glowSpot(picture, sun, 190, {0xffa040, .3});
    painted(disc(sun, 74), down(212, 360, {{0, 0xfffdf0}, {.5, 0xfff8d8}, {.8, {0xfff0c0, .8}}, {1, {0xfff0c0, 0}}}))(picture);  // half sunk in fog
    mist(picture, 350, 450, 0xfff0d0, .8, 9);

    Layer reeds = picture.blank();  // near us, and dark
    Figure p(reeds, extentOf(reeds));
    for (const auto& [x, height, lean] : {std::tuple{922., 470., 14.}, {968., 620., -30.}, {944., 300., -46.}}) bulrush(p, {x, 680}, height, lean, 0);
    p.canvas.put(reeds);
    tint(reeds, filled({0x14180c, .86}));
    blur(reeds, 1.8);
    reeds.put(picture);
    motes(picture, 40, {0, 260}, {960, 600}, {0xfff8d0, 0xffe0a0}, 3.4);
    settle(picture, scene, 0x2a3316);
    constexpr Point foot{104, 566};
    enter(picture, greeter::fishingHeron, foot, .98, 0x141c38, 0xffe090);
    Layer water = picture;  // gives him back
    reflect(water, foot.y, .62, 5);
    fade(water, painted(plate(0, foot.y, 360, 80), along({170, 0}, {350, 0}, {{0, white}, {1, {0xffffff, 0}}})));
    water.put(picture);
    for (const double r : {30., 52., 78.}) drawn(scaled(disc(foot, r), foot, 1, .16), {0xfff0c0, .7 - r / 160}, 1.8)(picture);
}

}  // namespace art
