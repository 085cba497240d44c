#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art {

namespace {

// A brig under shortened sail that steers by the fire; `at` is the middle of its waterline.
void brig(Figure& p, Point at, double size) {
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, -.16), at); };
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
    for (const auto& [x, tall] : {std::pair{.78, 1.36}, {.14, 1.72}, {-.54, 1.5}})  // flags
        p.add(matter::silk, laid(blob({{x, -tall, corner}, {x + .2, -tall - .08}, {x + .42, -tall + .02}, {x + .56, -tall - .03, corner},
                                       {x + .4, -tall + .14}, {x, -tall + .12, corner}})), 0xf0303c);
    p.lamp(at + Point{size * 1.12, -size * .56}, size * .5, {0xffc060, .9});
}

// Up on the tower: its blazing lantern, and the gallery around that.
void lampRoom(cairo_t* picture) {
    constexpr std::uint32_t dark = 0x0a0c24;
    const Matter iron = matter::cast(metal::iron);
    Figure p(picture, Area{-60, 60, 420, 640});
    p.add(matter::porcelain, blob("-20,560 | 230,560 | 214,700 | -20,700 |"), along({-20, 0}, {230, 0}, {0x5a6090, 0xd8d0e0, 0x6a6490}), [](cairo_t* c) {
        painted(blob("-20,600 | 110,612 240,600 | 240,700 | -20,700 |"), along({-20, 0}, {230, 0}, {0x5a1430, 0xd82c34, 0x5a1030}))(c);
    });
    p.mark(plate(4, 232, 204, 316), around({106, 360}, 190, {0xffffff, 0xfff8c0, 0xffc84a, 0xf07a1c}));
    for (int i = -3; i <= 3; ++i) p.mark(drawn(oval({106, 360}, 76, 26. + std::abs(i) * 26), {0xffffff, .5}, 5));  // the lens
    for (const double x : {4., 72., 140., 208.}) p.add(iron, wire({{x, 226}, {x, 552}}, x == 4 || x == 208 ? 13 : 8), 0x4a2c30);
    for (const double y : {340., 446.}) p.add(iron, wire({{4, y}, {208, y}}, 6), 0x4a2c30);
    p.add(matter::lacquered, blob("-16,236 | 0,168 60,132 106,124 152,132 212,168 228,236 | 106,252 |"), along({-16, 0}, {228, 0}, {0x6a1028, 0xe83430,
            0xff7a3c}));
    p.add(matter::cast(metal::brass), disc({106, 116}, 16));
    p.add(iron, strand("-24,238 106,256 236,238", 14, 14), 0xa86a4a);
    p.outline({dark, .9}, 1.4);
    place(picture, p.canvas, 7);
    glowSpot(picture, {106, 360}, 330, {0xffb04a, .55});
    clipped(plate(-60, 0, 480, 574), [](cairo_t* c) { enter(c, greeter::lookout, {204, 672}, .92, dark, 0xffe090, -1); })(picture);  // he stands on the gallery
    Figure rail(picture, Area{-60, 440, 420, 260});
    for (double x = -14; x < 290; x += 50) rail.add(iron, wire({{x, 494}, {x, 566}}, 8), 0xd88a6a);
    rail.add(iron, strand("-40,492 120,496 282,488", 15, 13), 0xff8a6a);
    rail.add(iron, strand("-40,530 120,533 280,528", 7, 7), 0xd86a5a);
    rail.add(matter::stone, blob("-40,560 | 130,566 290,558 | 276,588 | 130,598 -40,590 |"), down(556, 600, {0x9a6a70, 0x2a2448}));
    rail.outline({dark, .9}, 1.2);
    standInLight(rail.canvas, 1, {0xffe0a0, .5}, {dark, .4});
    place(picture, rail.canvas, 5);
}

void rain(cairo_t* c) {
    Dice dice(4);
    for (int i = 0; i < 420; ++i) {
        const Point at{dice.between(-40, 960), dice.between(-30, 640)};
        const double length = dice.between(14, 44);
        drawn(curve({at, at + Point{-length * .22, length}}), {0xd8e8f4, dice.between(.03, .12)},
              dice.between(.6, 1.3))(c);
    }
}

}  // namespace

void beaconCliff(Layer& picture, Scene scene) {
    constexpr double horizon = 400;
    sky(picture, {{0, 0x040a2c}, {horizon / 640 * .5, 0x14286a}, {horizon / 640 * .86, 0x5a5a9a}, {horizon / 640, 0xd89a8a}, {1, 0x0c1c3c}},
        {{640, horizon - 20}, 0xe8a888, .4}, {.colour = 0x141a40, .amount = .5, .stretch = 3.2, .lowest = horizon + 30, .seed = 31});
    sea(picture, {.horizon = horizon, .bottom = 640, .far = 0x7a6a90, .near = 0x061c3c, .lamp = {820, horizon - 30}, .light = 0xffe4b4, .strength = 1,
                  .seed = 8});
    mist(picture, horizon - 40, horizon + 30, 0x9a88a8, .4);
    constexpr Point ship{820, 476};
    constexpr double size = 112;
    const double aside = scene == Scene::loading ? -96 : -30;  // the tower, clear of the larger name
    for (int soft = 0; soft < 12; ++soft)  // one broad beam, from the lamp to the ship
        added(painted(facet({{180 + aside, 322. + soft * 3}, {990, 290. + soft * 11}, {990, 550. - soft * 11}, {180 + aside, 398. - soft * 3}}),
                      along({150, 0}, {990, 0}, {{0, {0xffc860, .075}}, {.5, {0xffc070, .045}}, {1, {0xffc880, .035}}})))(picture);
    Dice waves(6);
    glitter(picture, waves, ship.x, ship.y + 4, ship.y + 110, size, {0xffe0b0, .7}, 110);
    Figure vessel(picture, {560, 60, 460, 500});
    brig(vessel, ship, size);
    vessel.outline({0x141c38, .9}, 1.2);
    standInLight(vessel.canvas, -1, {0xfff4c8, .9}, {0x0a1038, .7});
    clipped(plate(0, 0, 960, ship.y + size * .11), [&](cairo_t* c) { place(c, vessel.canvas, 2); })(picture);
    Figure spray(picture, {560, 60, 460, 560});
    foam(spray, {ship + Point{-1.5, .16} * size, ship + Point{-.2, .2} * size, ship + Point{1.3, .1} * size}, size * .12, 5);
    spray.canvas.put(picture);
    rain(picture);
    settle(picture, scene, 0x1a2229);
    placed(lampRoom, {aside, 0})(picture);
}

}  // namespace art
