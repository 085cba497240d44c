#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"

namespace art {

namespace moor {

// Cushions of heather, larger the nearer they are.
void heather(Layer& picture, Dice& dice) {
    for (double y = 408; y < 680; y += 5 + (y - 400) * .12) {
        const double size = 9 + (y - 400) * .2, haze = smooth(500, 400, y) * .5;
        const double path = 500 + 70 * std::sin((y - 400) / 44), free = (y - 396) * .26;
        for (double x = -size; x < 960 + size; x += size * 1.3) {
            const Point at{x + dice.between(-.4, .4) * size, y + dice.between(-.2, .2) * size};
            if (std::abs(at.x - path) < free + size * .6) continue;
            const double kind = noise(x / 130, y / 26, 4);
            const Colour dark = kind < .3 ? 0x2c6a34 : 0x54288a, light = kind < .3 ? 0xa8d86a : kind < .62 ? 0xd8a0ff : 0xff9ae0;
            painted(oval(at, size, size * .5), mix(dark, 0xc8b8f0, haze))(picture);
            foliage(picture, dice, at, size, size * .56, int(30 + size * 4), 1 + size * .045, mix(dark, 0xc8b8f0, haze),
                    mix(light, 0xe0d4ff, haze), {480, -200});
        }
    }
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
    p.add(matter::leaf, blob(edge), along(stalk, tip, {0x1c5a3c, 0x7ac880}), drawn(curve({stalk, tip}), {0xe0ffe0, .7}, 2));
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
    ridge(picture, {.y = 320, .height = 90, .width = 200, .crest = 0x9a90d8, .foot = 0xdcd0f8, .roughness = .3, .seed = 12});
    ridge(picture, {.y = 372, .height = 46, .width = 240, .crest = 0x9468cc, .foot = 0xc8b0ec, .seed = 5});
    ridge(picture, {.y = 404, .height = 16, .width = 200, .crest = 0x9ac088, .foot = 0xf0dcb0, .fade = 60, .seed = 9});
    Dice dice(11);
    moor::heather(picture, dice);
    mist(picture, 370, 440, 0xf4ecff, .45);

    Figure p(picture, {-60, 0, 1080, 720});
    moor::thistle(p, {110, 680}, {190, 440}, 30);
    moor::thistle(p, {40, 680}, {84, 270}, 46);
    moor::thistle(p, {850, 680}, {776, 470}, 28);
    moor::thistle(p, {930, 680}, {874, 310}, 44);
    p.outline({0x1c1038, .5}, .8);
    place(picture, p.canvas, 5);
    for (int i = 0; i < 34; ++i)
        moor::thistledown(picture, {dice.between(20, 940), dice.between(20, 430)}, dice.between(7, i % 5 ? 14 : 26), dice.between(-.2, .9));
    settle(picture, scene, 0x372a57);
}

}  // namespace art
