#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"

namespace art {

namespace {

// The guardian's face in the middle of the tree.
void guardian(Figure& p, Point at, double size) {
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), at); };
    const Matter gilt = matter::forged(metal::gold, size * .12);
    for (const double side : {-1., 1.})
        for (const double way : {.5, 1., 1.5}) p.add(gilt, laid(leaf(dial(side * way, .6), dial(side * way, 1.9), .3, side * -.16)));
    p.add(gilt, laid(blob("-.95,-.5 0,-1.1 .95,-.5 1.05,.2 .7,.85 0,1.05 -.7,.85 -1.05,.2")));
    p.add(matter::enamel, laid(blob("-.66,.3 | 0,.2 .66,.3 | .46,.84 0,.96 -.46,.84")), 0x9a1020);
    for (const double x : {-.5, -.2, .2, .5})
        p.add(matter::porcelain, laid(facet({{x - .14, .25}, {x + .14, .25}, {x, std::abs(x) > .4 ? .76 : .5}})), 0xfffae8);
    for (const double side : {-1., 1.}) {
        p.add(matter::porcelain, laid(oval({side * .42, -.2}, .3, .2)), 0xfff0c0);
        p.add(matter::gem, laid(disc({side * .36, -.14}, .13)), 0x7a0c10);
        p.add(gilt, laid(blob({{side * .1, -.18, corner}, {side * .4, -.46}, {side * .76, -.22, corner}, {side * .42, -.2}})));  // a heavy lid
        p.add(matter::porcelain, laid(strand({{side * .44, .56}, {side * .74, .5}, {side * .8, .16}}, .22, .05)), 0xfffae8);  // tusks
        p.add(gilt, laid(strand({{side * .06, -.42}, {side * .4, -.7}, {side * .92, -.5}}, .3, .12)));
    }
    p.add(gilt, laid(disc({0, .08}, .2)));
}

// The mountain that opens a shadow play: a leaf of hide on a stick, carved all over.
void shadowMountain(Figure& p, Point foot, double height) {
    const auto at = [&](double x, double y) { return Node{foot.x + x * height, foot.y - y * height}; };
    const auto sharp = [&](double x, double y) { return Node{foot.x + x * height, foot.y - y * height, true}; };
    const Shape edge = blob({sharp(-.2, .02), at(-.33, .2), at(-.27, .42), at(-.13, .62), at(-.07, .8), sharp(0, 1),
                             at(.07, .8), at(.13, .62), at(.27, .42), at(.33, .2), sharp(.2, .02)});
    const Tones halfWidths{{0, {.2, 0, 0}}, {.2, {.32, 0, 0}}, {.42, {.26, 0, 0}}, {.62, {.13, 0, 0}}, {.8, {.07, 0, 0}}, {1, {0, 0, 0}}};
    p.add(matter::wood, strand({at(0, .1), at(0, -.2)}, height * .025, height * .015), 0x5a2c10);
    p.add(matter::forged(metal::gold, height * .02), edge);
    p.add(matter::enamel, scaled(edge, {foot.x, foot.y - height * .34}, .9, .93),
          down(foot.y - height, foot.y, {0xff5a2a, 0xc01c2c, 0x4a0c2c}));
    const Matter gilt = matter::forged(metal::gold, height * .007);
    // Leaves in rows that sweep up and outwards from the trunk, and a jewel between every few.
    for (int row = 0; row < 16; ++row) {
        const double y = .22 + row * .046, half = toneAt(halfWidths, y + .03).r - .03;
        for (double x = .034 + row % 2 * .022; x < half; x += .046)
            for (const double side : {-1., 1.}) {
                const Point root = at(side * x, y), tip = polar(root, -pi / 2 + side * (.35 + x * 3.6), height * .068);
                p.add(matter::cast(metal::gold), leaf(root, tip, height * .017, side * height * .012), 0xfff0c0);
                if ((row + int(x * 100)) % 3 == 0) p.add(matter::gem, disc(at(side * (x + .028), y + .004), height * .01), row % 2 ? 0x3af0d0 : 0xfff0c0);
            }
    }
    p.add(matter::cast(metal::gold), strand({at(0, .18), at(0, .5), at(0, .95)}, height * .05, height * .012));
    guardian(p, at(0, .46), height * .088);
    // Stairs lead to the gate at its foot, between two wings.
    for (const double side : {-1., 1.})
        for (int i = 0; i < 6; ++i)
            p.add(gilt, leaf(at(side * .07, .06), at(side * (.27 - i * .028), .07 + i * .036), height * .017, side * height * -.012));
    for (int step = 0; step < 3; ++step)
        p.add(gilt, plate(foot.x - height * (.12 - step * .015), foot.y - height * (.05 + step * .016), height * (.24 - step * .03), height * .018, 1));
    p.add(gilt, facet({at(-.095, .09), at(-.095, .18), at(-.12, .185), at(0, .28), at(.12, .185), at(.095, .18), at(.095, .09)}));
    p.add(matter::enamel, facet({at(-.06, .09), at(-.06, .17), at(0, .215), at(.06, .17), at(.06, .09)}), down(foot.y - height * .2, foot.y - height * .08,
            {0x3af0d0, 0x0a7a8a}));
    p.add(gilt, strand({at(0, .09), at(0, .21)}, height * .01, height * .01));
}

// Lava wells out of the crater, runs down in two rivers, and falls in arcs.
void lava(Layer& picture, Point crater, double size) {
    Layer fire = picture.blank();
    const auto stream = [&](const Line& way, double width) {
        Line along;
        for (const Node& node : way) along.push_back({crater + node * size, node.corner});
        painted(strand(along, width * size, width * size * 1.5), down(crater.y, crater.y + 190 * size, {{0, 0xfff8c0}, {.4, 0xffb02a}, {.8, 0xf0501c}, {1,
                {0xd83010, 0}}}))(fire);
    };
    painted(oval(crater + Point{0, 5} * size, 31 * size, 8 * size), around(crater, 32 * size, {{0, 0xfff8c0}, {.6, 0xffd060}, {1, {0xff8a2a, .2}}}))(fire);
    stream("-6,6 -26,44 -20,84 -62,130 -86,216", 12);
    stream("16,8 40,40 66,82 70,130 110,216", 11);
    painted(blob({{crater + Point{-13, 7} * size, corner}, crater + Point{-12, -40} * size, crater + Point{-20, -84} * size, {crater + Point{0, -112} * size,
            corner},
                  crater + Point{18, -80} * size, crater + Point{12, -40} * size, {crater + Point{13, 7} * size, corner}}),
            down(crater.y - 110 * size, crater.y, {0xffb040, 0xfff0a0, 0xfff8c0}))(fire);
    for (const auto& [x, high] : {std::pair{-58., 92.}, {-34., 116.}, {-78., 60.}, {40., 108.}, {66., 84.}, {86., 52.}})  // it falls in arcs
        painted(strand({crater, crater + Point{x * .3, -high * .74} * size, crater + Point{x * .72, -high} * size, crater + Point{x * 1.1, -high * .72} * size,
                        crater + Point{x * 1.36, -high * .1} * size}, 11 * size, 1),
                along(crater, crater + Point{x * 1.4, 0} * size, {{0, 0xfff0a0}, {.6, 0xffa030}, {1, {0xf0401c, .3}}}))(fire);
    glowSpot(picture, crater, 190 * size, {0xff6a1c, .9});
    shadow(picture, fire, {0xff4a0c, .8}, {0, 0}, 9 * size, 1.4);
    fire.put(picture);
    for (const double wide : {40., 62.})
        placed(painted(disc({0, 0}, 1), fading({0, 0}, 1, {0xfff4b0, .95})), crater + Point{0, 3} * size, wide * size, wide * .6 * size)(picture);
    Dice dice(5);
    for (int i = 0; i < 60; ++i) glowSpot(picture, crater + dial(dice.between(-1.1, 1.1), dice.between(40, 170) * size), dice.between(3, 9), {0xffa030, .9});
}

}  // namespace

void batikVolcano(Layer& picture, Scene scene) {
    constexpr Point crater{800, 168};
    constexpr double size = 1.8;
    const bool waits = scene == Scene::loading;
    sky(picture, {{0, 0x0c0618}, {.24, 0x2a0c2c}, {.46, 0x7a1c24}, {.62, 0xd84a1c}, {.76, 0xff9a40}, {1, 0x3a1418}},
        {crater, 0xff7a30, .5}, {.colour = 0x4a1420, .amount = .5, .stretch = 4, .lowest = 330, .seed = 6});
    plume(picture, {.foot = crater + Point{0, 12}, .height = 230, .width = 300, .drift = -190, .lit = 0xe0502c, .shaded = 0x200c1c});
    const Shape cone = moved(scaled(blob("-400,256 | -180,186 -70,82 | -34,0 | -16,8 16,6 | 34,0 | 76,82 190,186 | 480,256 | 480,436 | -400,436 |"),
                                    {0, 0}, size * .9, size), crater);
    Layer mountain(picture, {0, 0, 960, 640});
    painted(cone, down(crater.y, crater.y + 260 * size, {0x4a1418, 0x341018, 0x1c0a14}))(mountain);
    carve(mountain, {.width = 80, .ledge = 300, .light = 0x8a3424, .shade = 0x14060c, .strength = .6, .seed = 3});
    mountain.put(picture);
    lava(picture, crater, size);
    mist(picture, 400, 500, 0xd8481c, .4);

    painted(plate(0, 522, 960, 120), down(522, 640, {0x4a2024, 0x1c0c14}), ashlar({0, 522, 960, 118}, 120, 4))(picture);  // wet stone, red from the lava
    for (const double x : {690., 800., 920.})
        placed(painted(disc({0, 0}, 1), fading({0, 0}, 1, {0xff6a20, .75})), {x, 560}, x == 800 ? 120 : 60, 70)(picture);
    drawn(curve({{0, 522}, {960, 522}}), {0xff8a40, .7}, 2.4)(picture);
    Figure p(picture, {0, 0, 960, 640});
    if (waits) shadowMountain(p, {88, 572}, 270);  // left of the board
    else shadowMountain(p, {124, 580}, 380);
    standInLight(p.canvas, 1, {0xffa040, .9}, {0x1c0614, .7}, 4);
    place(picture, p.canvas, 8);
    motes(picture, 70, {0, 120}, {960, 600}, {0xffc060, 0xff7a2a}, 4);
    settle(picture, scene, 0x1c0a10);
    Layer dancer = picture.blank();  // dark before the fire, her edge burning
    enter(dancer, greeter::courtDancer, {waits ? 876. : 830., waits ? 632. : 630.}, waits ? .7 : 1.12, 0x1c060c);
    tint(dancer, filled({0x2a0814, .14}));
    standInLight(dancer, -1, 0xffb050, {0x1c0614, .4}, 3.4);
    dancer.put(picture);
}

}  // namespace art
