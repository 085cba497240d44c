#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/Shades.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"

namespace art {

namespace moor {

// Cushions of heather in long drifts of one colour, larger the nearer they are.
void heather(Layer& picture, Dice& dice) {
    for (double y = 408; y < 690; y += 5 + (y - 400) * .1) {
        const double size = 9 + (y - 400) * .2, haze = smooth(520, 400, y) * .6;
        const double path = 500 + 70 * std::sin((y - 400) / 44), free = (y - 396) * .26;
        for (double x = -size; x < 960 + size; x += size * 1.1) {
            const Point at{x + dice.between(-.4, .4) * size, y + dice.between(-.2, .2) * size};
            if (std::abs(at.x - path) < free + size * .6) continue;
            const double kind = smooth(.36, .64, noise(x / 420, y / 60, 4)), sun = smooth(620, 60, std::abs(at.x - 480));
            const Colour dark = mix(mix(0x6a2a9a, 0xa0307a, kind), 0xc8b8f0, haze), light = mix(mix(mix(0xc890ff, 0xff9ad0, kind), 0xffe8d8, sun * .4),
                                                                                                0xf0e4ff, haze);
            painted(oval(at, size * 1.1, size * .62), mix(dark, light, .25))(picture);
            foliage(picture, dice, at, size, size * .56, int(30 + size * 4), 1 + size * .045, dark, light, {480, -200});
        }
    }
}

// By a lake under the hill; sheep graze before it.
void castleByLake(Layer& picture, Dice& dice) {
    painted(oval({742, 408}, 190, 13), down(396, 420, {0xfff4f0, 0xa8c0f8}))(picture);
    Figure p(picture, Area{600, 290, 300, 140});
    const auto tower = [&](double x, double wide, double high) {
        p.add(matter::stone, plate(x, 404 - high, wide, high), across({x, 0}, {x + wide, 0}, {0xfff0f4, 0xb0a0d0, 0x6a5a9a}));
        for (double at = x; at < x + wide - 3; at += 7) p.add(matter::stone, plate(at, 398 - high, 4.4, 8), 0xb0a0d0);
        for (double y = 412 - high; y < 396; y += 17) p.mark(plate(x + wide * .4, y, 3.4, 8, 1.6), 0xffe08a);
    };
    tower(700, 74, 44), tower(690, 20, 72), tower(768, 22, 62), tower(724, 24, 92);
    p.mark(facet({{736, 306}, {736, 290}, {758, 297}}), 0xe0304a);
    p.canvas.put(picture);
    for (int i = 0; i < 9; ++i) {
        const Point at{dice.between(560, 900), dice.between(424, 446)};
        painted(oval(at, 9, 6.4), around(at - Point{3, 3}, 11, {0xffffff, 0xe4dcf4}))(picture);
        painted(oval(at + Point{i % 2 ? 9. : -9., -1}, 3.6, 3), 0x2c2434)(picture);
        for (const double x : {-4., 4.}) drawn(curve({at + Point{x, 5}, at + Point{x, 10}}), 0x2c2434, 1.6)(picture);
    }
}

// Stones laid on each other, along the path.
void dryWall(Layer& picture, Dice& dice) {
    Figure p(picture, Area{0, 420, 480, 120});
    for (double x = -10; x < 420; x += 17) {
        const double foot = 516 - x * .17, size = 12 - x * .012;
        for (int row = 0; row < 3; ++row)
            p.add(matter::stone, oval({x + row % 2 * 8 + dice.between(-2, 2), foot - row * size * 1.2}, size, size * .7, dice.between(-.2, .2)),
                  mix(0x8a82a8, 0xd0c4e0, dice.between(0, 1)));
    }
    p.canvas.put(picture);
}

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
    sky(picture, {{0, 0x4a6ee0}, {.3, 0x9ab4f8}, {.58, 0xf0e4ff}, {1, 0xffffff}}, {{480, 20}, 0xfffff0, .55},
        {.colour = white, .amount = .55, .stretch = 2.6, .lowest = 350, .seed = 17});
    Layer rainbow = picture.blank();
    for (int i = 0; const std::uint32_t colour : {0xff4a5a, 0xffa02a, 0xfff04a, 0x4ae06a, 0x3aa0ff, 0xa05af0})
        drawn(disc({520, 470}, 400 - 10 * i++), colour, 11)(rainbow);
    blur(rainbow, 4);
    rainbow.put(picture, .5);
    ridge(picture, {.y = 320, .height = 90, .width = 200, .crest = 0x9a90d8, .foot = 0xdcd0f8, .roughness = .3, .seed = 12});
    ridge(picture, {.y = 372, .height = 46, .width = 240, .crest = 0x9468cc, .foot = 0xc8b0ec, .seed = 5});
    ridge(picture, {.y = 404, .height = 16, .width = 200, .crest = 0x9ac088, .foot = 0xf0dcb0, .fade = 60, .seed = 9});
    Dice dice(11);
    moor::castleByLake(picture, dice);
    moor::heather(picture, dice);
    moor::dryWall(picture, dice);
    mist(picture, 370, 440, 0xf4ecff, .45);

    Figure p(picture, {-60, 0, 1080, 720});
    moor::thistle(p, {150, 690}, {236, 470}, 30);
    moor::thistle(p, {20, 690}, {34, 330}, 42);
    moor::thistle(p, {70, 700}, {142, 286}, 74);  // near us
    if (scene != Scene::login) moor::thistle(p, {850, 680}, {776, 470}, 28);
    moor::thistle(p, {930, 680}, {874, 310}, 44);
    p.outline({0x1c1038, .5}, .8);
    place(picture, p.canvas, 5);
    for (int i = 0; i < 34; ++i)
        moor::thistledown(picture, {dice.between(20, 940), dice.between(20, 430)}, dice.between(7, i % 5 ? 14 : 26), dice.between(-.2, .9));
    settle(picture, scene, 0x372a57);
    if (scene == Scene::login) {
        Figure life(picture, {0, 0, 960, 640});
        for (const auto& [x, y, size, colour] : {std::tuple{270., 216., 17., 0xff8a1au}, {704., 176., 15., 0xff5ac8u}, {238., 380., 14., 0x3a9affu}})
            greeter::butterfly(life, {x, y}, size, colour);
        life.canvas.put(picture);
        greeter::joins(picture, greeter::lamb, {636, 638}, .62, 0x2a1c38, {0xffe8d0, .6});
    }
    enter(picture, scene, {{greeter::highlandCow, {832, 628}, 1.04}, {}, 0x3a1408, {0xffe8d0, .5}});
}

}  // namespace art
