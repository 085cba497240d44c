#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"

namespace art {

namespace moor {

void spinyLeaf(Figure& p, Point stalk, double way, double length) {
    Line edge{{stalk, corner}};
    for (const double side : {1., -1.})
        for (int i = 1; i < 10; ++i) {
            const double t = side > 0 ? i / 10. : 1 - i / 10., wide = std::sin(t * pi) * length * (i % 2 ? .24 : .07);
            edge.push_back({stalk + dial(way, length * (t + i % 2 * .06)) + dial(way + pi / 2, side * wide), i % 2 == 1});
            if (i == 9 && side > 0) edge.push_back({stalk + dial(way, length * 1.1), corner});
        }
    const Point tip = stalk + dial(way, length);
    p.add(matter::cloth, blob(edge), along(stalk, tip, {0x2c7a4a, 0xb8e8a0}), drawn(curve({stalk, tip}), {0xe0ffe0, .7}, 2));
}

void thistle(Figure& p, Point root, Point head, double size) {
    const Line stem{root, between(root, head, .5) + Point{(root.x - head.x) * .2, 0}, head};
    p.add(matter::leaf, strand(stem, size * .3, size * .2), 0x4a9a54);
    double side = 1;
    for (const Point at : placesAlong(stem, size * 1.5))
        if (at.y > head.y + size * .6) spinyLeaf(p, at, (side = -side) * 1.05, size * 2.3);
    motif::thistleHead(p, head, size, (head.x - root.x) * .003);
}

void thistledown(cairo_t* c, Point at, double size, double turn) {
    painted(disc(at, size), fading(at, size, {0xffffff, .5}))(c);
    for (int i = 0; i < 17; ++i) drawn(curve({at, at + dial(turn + (i - 8) * .25, size)}), {0xffffff, .85}, .7)(c);
    painted(leaf(at, at + dial(turn + pi, size * .7), size * .07), 0x8a6a3a)(c);
}

}  // namespace moor

void lilacHeath(Layer& picture, Scene scene) {
    constexpr Point sun{150, 300};
    sky(picture, {{0, 0x5a5ad0}, {.24, 0xa890e8}, {.46, 0xffc8c0}, {.6, 0xffe8b8}, {1, 0xffe8b8}}, {sun, 0xffe0a8, .45},
        {.colour = 0xffe0d8, .amount = .4, .stretch = 4, .lowest = 300, .seed = 17});
    painted(disc(sun, 46), around(sun, 46, {{0, white}, {.8, 0xfff8d0}, {1, {0xffe8a0, 0}}}))(picture);
    // Heather to the horizon: each wave of the hills is darker than the one behind.
    constexpr std::pair<std::uint32_t, std::uint32_t> waves[] = {{0xd8b0d8, 0xf0c8c8}, {0xc090dc, 0xe0b0d8}, {0xb070d0, 0xc890dc}, {0x9a50bc, 0xb874d0},
                                                                 {0x7a389c, 0x9a54bc}, {0x54247c, 0x6a3090}};
    for (int i = 0; i < 6; ++i) {
        ridge(picture, {.y = 346. + i * i * 8.4, .height = 64. - i * 5, .width = 230. + i * 40, .crest = waves[i].first, .foot = waves[i].second,
                .fade = 70. + i * 12,
                        .roughness = .08, .seed = 12 + i});
        if (i < 5) mist(picture, 350 + i * i * 8.4, 420 + i * i * 9, 0xffd8d0, .34 - i * .05, 30 + i);
    }
    clipped(plate(0, 392, 960, 248), turf({.horizon = 350, .bottom = 640, .light = 0xe8a0f0, .shade = 0x3c1464, .size = .8}))(picture);
    glowSpot(picture, {170, 440}, 360, {0xff9a78, .2});

    Figure p(picture, {-60, 0, 1080, 720});
    if (scene != Scene::login) {
        moor::thistle(p, {850, 680}, {776, 470}, 28);
        moor::thistle(p, {930, 680}, {874, 310}, 44);
    }
    moor::thistle(p, {74, 700}, {146, 262}, 84);
    p.outline({0x1c1038, .5}, .8);
    standInLight(p.canvas, -1, {0xfff0b0, .9}, {0x3a1c6a, .5}, 4);
    place(picture, p.canvas, 5);
    Dice dice(11);
    for (int i = 0; i < 12; ++i)
        moor::thistledown(picture, {dice.between(160, 700), dice.between(60, 430)}, dice.between(7, i % 5 ? 14 : 26), dice.between(-.2, .9));
    settle(picture, scene, 0x372a57);
    if (scene == Scene::login) enter(picture, greeter::curiousCow, {820, 614}, 1, 0x3a1438, {0xffe8b0, .9}, -1);
    else
        enter(picture, scene, {{greeter::highlandCow, {832, 628}, 1.04}, 0x3a1408, {0xffe8d0, .5}});
}

}  // namespace art
