#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Fur.h"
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

// A shaggy cow looks up from her meal; 0,0 lies between her eyes, and she is some 250 wide.
void highlandCow(Figure& p) {
    const Tones coat{0xffc070, 0xe07a28, 0x8a3a10};
    const auto tuft = [&](Point root, Point tip, double half, double bend, bool light) {
        lock(p, {.root = root, .tip = tip, .halfWidth = half, .bend = bend, .rootColour = light ? 0xe88a34 : 0xb85a1c,
                 .tipColour = light ? 0xffd898 : 0xf0a04c});
    };
    Dice dice(7);
    p.add(matter::fur, blob("0,-30 -60,-18 -100,36 -122,120 -134,240 134,240 122,120 100,36 60,-18"), down(-30, 240, coat),
          hairs(2600, {-134, -30}, {134, 240}, {.colours = {0xffd08a, 0x8a3c10}, .length = 34, .thickness = 1.5, .strength = .7,
                                               .direction = [](Point at) { return pi / 2 - at.x / 420; }}));
    for (int i = 0; i < 30; ++i) {  // long locks over her chest and shoulders
        const Point root{dice.between(-100, 100), dice.between(40, 150)};
        tuft(root, root + Point{root.x * .16 + dice.between(-8, 8), dice.between(60, 100)}, dice.between(7, 12), dice.between(-12, 12), i % 2);
    }
    p.twins(matter::horn, strand("34,-42 78,-46 112,-62 124,-104", 23, 4), along({34, 0}, {126, 0}, {0xa87a4c, 0xfff0d0, 0xe8d8b8}));
    p.twins(matter::fur, leaf({48, -16}, {112, 4}, 19, 8), 0xd0702a);
    for (const double side : {-1., 1.})
        for (int i = 0; i < 4; ++i) tuft({side * (62. + i * 12), -8. + i * 3}, {side * (66. + i * 14), 34. + i * 2}, 7, 0, i % 2);
    p.add(matter::fur, blob("0,-66 -36,-58 -56,-10 -42,46 -36,80 0,96 36,80 42,46 56,-10 36,-58"), around({-12, -20}, 110, coat));
    p.add(matter::skin, blob("-36,62 -30,46 0,42 30,46 36,62 32,88 0,98 -32,88"), down(42, 98, {0xffd8c0, 0xf0a890, 0xb86a5c}));
    for (const double side : {-1., 1.}) {
        p.mark(oval({side * 16, 64}, 6.4, 4.6, side * .5), 0x5a2420);
        p.add(matter::glass, oval({side * 29, 10}, 9.5, 10.5), 0x1c0c08);
        p.mark(disc({side * 29 - 3, 6}, 3.6), white);
        p.mark(disc({side * 29 + 3, 14}, 1.6), {0xffffff, .8});
    }
    p.mark(drawn(curve("-20,82 0,88 20,82"), 0x6a2c28, 2.6));
    for (const int i : {-4, 4, -3, 3, -2, 2, -1, 1, 0})
        tuft({i * 5., -66. + i * i * .9}, {i * 14. + dice.between(-4, 4), 22. - (4 - std::abs(i)) * 6. + dice.between(-6, 8)}, 13, i * 4., i % 2 == 0);
    motif::thistleHead(p, {40, 92}, 17, .9);
    p.mark(drawn(curve("8,86 24,92 40,92"), 0x4a9a4a, 4));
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
    if (scene != Scene::login) moor::thistle(p, {850, 680}, {776, 470}, 28);
    moor::thistle(p, {930, 680}, {874, 310}, 44);
    p.outline({0x1c1038, .5}, .8);
    place(picture, p.canvas, 5);
    if (scene == Scene::login) motif::guest(picture, moor::highlandCow, {820, 470}, .98, 0x3a1408);
    for (int i = 0; i < 34; ++i)
        moor::thistledown(picture, {dice.between(20, 940), dice.between(20, 430)}, dice.between(7, i % 5 ? 14 : 26), dice.between(-.2, .9));
    settle(picture, scene, 0x372a57);
}

}  // namespace art
