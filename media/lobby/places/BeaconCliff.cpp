#include "media/lobby/places/places.h"
#include "media/parts/Flames.h"
#include "media/parts/Scenery.h"

namespace art {

namespace {

struct Crag {
    const char* outline;
    Colour light, shade;
    double width;
    int seed;
};

void crag(Layer& picture, const Crag& crag) {
    Layer rock(picture, {0, 0, 960, 640});
    painted(blob(crag.outline), down(120, 640, {{0, crag.light}, {1, crag.shade}}))(rock);
    carve(rock, {.width = crag.width,
                 .ledge = 64,
                 .light = mix(crag.light, white, .25),
                 .shade = mix(crag.light, crag.shade, .8),
                 .strength = .42,
                 .seed = crag.seed});
    shadow(picture, rock, {0x0a1016, .5}, {0, 0}, 12);
    rock.put(picture);
}

void rain(cairo_t* c) {
    Dice dice(4);
    for (int i = 0; i < 420; ++i) {
        const Point at{dice.between(-40, 960), dice.between(-30, 640)};
        const double length = dice.between(14, 44);
        drawn(curve({at, at + Point{-length * .22, length}}), {0xd8e8f4, dice.between(.05, .2)},
              dice.between(.6, 1.3))(c);
    }
}

}  // namespace

void beaconCliff(Layer& picture, Scene scene) {
    const Point fire{146, 196};
    sky(picture, {{0, 0x26323c}, {.3, 0x4c5e6c}, {.56, 0xa8b8c0}, {.66, 0xd8dcd8}, {1, 0x4a5a66}},
        {{560, 350}, 0xfff0d8, .35}, {.colour = 0x2a343e, .amount = .72, .stretch = 3.2, .lowest = 420, .seed = 31});
    sea(picture, {.horizon = 384,
                  .bottom = 640,
                  .far = 0x8a9ca8,
                  .near = 0x16222c,
                  .lamp = {560, 350},
                  .light = 0xf4f0e4,
                  .strength = .8,
                  .seed = 8});
    crag(picture, {"700,392 | 742,336 790,322 838,268 900,262 980,220 | 980,410 |", 0x7e909c, 0x5a6c78, 26, 4});
    mist(picture, 330, 420, 0xc8d4da, .5);
    crag(picture, {"980,330 | 900,352 870,410 812,432 786,506 730,540 700,650 | 980,650 |", 0x5e7080, 0x1c2830, 40, 9});
    crag(picture, {"-20,236 | 40,214 92,204 | 206,208 | 226,262 250,330 238,404 286,470 300,548 352,650 | -20,650 |",
                   0x6c7c88, 0x161f28, 46, 2});

    Figure beacon(picture, {0, 0, 960, 640});
    beacon.add(matter::cast(metal::iron), together({wire("112,206 92,236", 5), wire("180,206 200,236", 5)}));
    for (const auto& [x, height, flicker] : {std::tuple{-30., 66., -.7}, {31., 74., .7}, {-18., 118., -.5}, {19., 104., .5}, {0., 156., .3}})
        flame(beacon, fire + Point{x, 2}, height, flicker);
    beacon.add(matter::cast(metal::iron), blob("98,190 | 194,190 | 178,212 146,218 114,212 |"));
    glowSpot(picture, fire + Point{0, -40}, 330, {0xff7a24, .55});
    beacon.canvas.put(picture);
    glowSpot(picture, fire + Point{0, -50}, 120, {0xffb060, .5});
    Dice dice(3);
    for (int i = 0; i < 60; ++i) {
        const double rise = dice.between(0, 1);
        glowSpot(picture, fire + Point{40 * rise + dice.between(-50, 70) * rise, -60 - 190 * rise}, dice.between(2, 5),
                 {0xffa040, 1 - rise * .7});
    }
    rain(picture);
    settle(picture, scene, 0x1a2229);
}

}  // namespace art
