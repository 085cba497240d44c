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
    Drawing glow = {};  // of a fire, on the rock alone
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
    if (crag.glow) tint(rock, crag.glow);
    shadow(picture, rock, {0x0a1016, .5}, {0, 0}, 12);
    rock.put(picture);
}

// A brig under shortened sail that steers by the fire; `at` is the middle of its waterline.
void brig(Figure& p, Point at, double size) {
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, -.05), at); };
    const auto spar = [&](const Line& line, double width) { p.add(matter::wood, laid(strand(line, width, width * .5)), 0x5a3420); };
    spar({{-1.05, -.3}, {-1.62, -.62}}, .06);
    for (const auto& [x, tall] : {std::pair{.78, 1.36}, {.14, 1.72}, {-.54, 1.5}}) {
        spar({{x, 0}, {x, -tall}}, .07);
        for (int row = 0; row < 3; ++row) {
            const double top = -tall * (.94 - row * .28), high = tall * .25, half = .2 + row * .075;
            p.add(matter::cloth, laid(blob({{x - half, top, corner}, {x, top - .02}, {x + half, top, corner}, {x + half * 1.04 - .08, top + high * .5},
                                            {x + half * 1.14, top + high, corner}, {x - .04, top + high * .86}, {x - half * 1.14, top + high, corner},
                                            {x - half * 1.14 - .1, top + high * .5}})),
                  along(at - Point{size, 0}, at + Point{size, 0}, {0xffd8a0, 0xe8d4b8, 0x8c94a0}));
        }
    }
    p.add(matter::cloth, laid(facet("-1.5,-.6 -.6,-1.36 -.78,-.44")), 0xf4cc94);
    p.add(matter::wood, laid(blob("-1.2,-.36 | -.8,-.2 .4,-.18 .98,-.34 1.16,-.42 | 1.08,.02 .94,.2 | -.8,.2 | -1.04,0")),
          down(at.y - size * .4, at.y + size * .2, {0xa8643c, 0x3c2018}),
          drawn(laid(curve("-1.1,-.16 -.6,-.05 .5,-.04 1.1,-.2")), 0xf0c070, size * .05));
    for (double x = -.7; x < 1; x += .3) p.mark(laid(plate(x, .0, .1, .08)), 0xffc860);
    p.lamp(at + Point{size * 1.12, -size * .56}, size * .5, {0xffc060, .9});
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
    const Point fire{92, 264};
    sky(picture, {{0, 0x1c2c44}, {.3, 0x3c5a7c}, {.52, 0x9ab0c0}, {.62, 0xffd8a0}, {1, 0x4a5a66}},
        {{560, 350}, 0xffdca0, .5}, {.colour = 0x26344a, .amount = .62, .stretch = 3.2, .lowest = 420, .seed = 31});
    sea(picture, {.horizon = 384,
                  .bottom = 640,
                  .far = 0x9aa8ac,
                  .near = 0x14283c,
                  .lamp = {560, 350},
                  .light = 0xffe4b4,
                  .strength = .8,
                  .seed = 8});
    crag(picture, {"700,392 | 742,336 790,322 838,268 900,262 980,220 | 980,410 |", 0x7e909c, 0x5a6c78, 26, 4});
    mist(picture, 330, 420, 0xc8d4da, .5);
    crag(picture, {"980,480 | 926,498 880,548 828,566 790,610 760,650 | 980,650 |", 0x5e7080, 0x1c2830, 40, 9});
    crag(picture, {"-20,300 | 20,286 40,274 | 150,276 | 176,318 206,372 196,430 250,490 272,556 334,650 | -20,650 |",
                   0x74808c, 0x18222c, 46, 2,
                   filled(around(fire, 330, {{0, {0xffc868, .95}}, {.28, {0xff8a30, .66}}, {.6, {0xc84a18, .3}}, {1, {0xc84a18, 0}}}))});
    Dice waves(6);
    glitter(picture, waves, 292, 470, 640, 60, {0xff9a40, .6}, 90);
    Figure vessel(picture, {560, 200, 420, 340});
    brig(vessel, {806, 452}, 84);
    vessel.outline({0x141c28, .8}, 1);
    glitter(picture, waves, 806, 470, 560, 70, {0xffd8a0, .5}, 70);
    place(picture, vessel.canvas, 3);

    Figure beacon(picture, {0, 0, 960, 640});
    beacon.add(matter::cast(metal::iron), together({wire("64,272 48,300", 5), wire("120,272 136,300", 5)}));
    for (const auto& [x, height, flicker] : {std::tuple{-26., 56., -.7}, {27., 62., .7}, {-15., 98., -.5}, {16., 86., .5}, {0., 128., .3}})
        flame(beacon, fire + Point{x, 2}, height, flicker);
    beacon.add(matter::cast(metal::iron), blob("48,258 | 136,258 | 122,279 92,285 62,279 |"));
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
