#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"

namespace art {

namespace garden {

constexpr Point gate{480, 320};
constexpr double opening = 340;

void pagoda(Layer& picture, Point foot) {
    for (int floor = 0; floor < 5; ++floor) {
        const double half = 30 - floor * 4., y = foot.y - floor * 22;
        painted(plate(foot.x - half * .55, y - 22, half * 1.1, 24), 0x101a44)(picture);
        painted(blob({{foot.x - half - 6, y - 22, corner}, {foot.x - half * .6, y - 20}, {foot.x, y - 30, corner},
                      {foot.x + half * .6, y - 20}, {foot.x + half + 6, y - 22, corner}, {foot.x, y - 13}}), 0x0a1234)(picture);
        painted(plate(foot.x - 2.5, y - 11, 5, 8), 0xffd890)(picture);
    }
    drawn(curve({{foot.x, foot.y - 116}, {foot.x, foot.y - 138}}), 0x0a1234, 2)(picture);
}

void wall(Layer& picture) {
    Layer plaster = picture.blank();
    perPixel(plaster, [](double x, double y) {
        const double out = distance({x, y}, gate) - opening;
        if (out < 0) return Colour{0, 0};
        return mix(0x4a5a98, 0x10183c, smooth(0, 240, out)) * (.9 + .2 * fractalNoise(x / 50, y / 50, 3));
    });
    plaster.put(picture);
    Figure p(picture, Area{100, 0, 760, 640});
    constexpr int stones = 28;
    for (int i = 0; i < stones; ++i) {
        const double from = i * 2 * pi / stones + .004, to = (i + 1) * 2 * pi / stones - .004, half = (from + to) / 2;
        p.add(matter::stone,
              blob({{polar(gate, from, opening - 4), corner}, polar(gate, half, opening - 4), {polar(gate, to, opening - 4), corner},
                    {polar(gate, to, opening + 30), corner}, polar(gate, half, opening + 30), {polar(gate, from, opening + 30), corner}}),
              around(gate, opening - 4, opening + 30, {0xc8cce0, 0x6a76a8, 0x4a568c}));
    }
    p.canvas.put(picture);
}

void plumBranch(Layer& picture) {
    Figure p(picture, Area{0, 0, 960, 640});
    const Line boughs[] = {"970,40 880,84 | 800,92 720,150 | 640,158 570,206", "880,84 852,170 | 790,232 778,300",
                           "800,92 | 740,56 650,62", "720,150 | 716,204 680,246", "-10,560 60,500 | 84,420 150,380", "60,500 | 140,506 196,470"};
    const double widths[] = {26, 13, 10, 7, 18, 9};
    for (int i = 0; const Line& bough : boughs) p.add(matter::wood, strand(bough, widths[i++], 2.5), 0x3a2434);
    Dice dice(5);
    for (const Line& bough : boughs)
        for (const Point along : placesAlong(bough, 24)) {
            const Point at = along + Point{dice.between(-12, 12), dice.between(-14, 14)};
            if (dice.between(0, 1) < .3)
                p.add(matter::petal, disc(at, 4), 0xe85a86);
            else
                blossom(p, at, dice.between(9, 15), mix(0xffb0c8, 0xfff0f0, dice.between(0, 1)), 5, dice.between(0, 1));
        }
    p.canvas.put(picture);
}

// The moon's own rabbit has baked a cake for the feast. 0,0 lies between its eyes; it is some 150 wide.
void rabbit(Figure& p) {
    const Tones coat{0xffffff, 0xf4f0ff, 0xb8b4e0};
    p.add(matter::fur, disc({62, 152}, 19), 0xffffff);
    for (const auto& [side, lean] : {std::pair{-1., 6.}, {1., 22.}}) {
        p.add(matter::fur, leaf({side * 20, -26}, {side * (26 + lean), -142 + lean}, 19, side * -4), coat.front().colour);
        p.add(matter::fur, leaf({side * 21, -36}, {side * (26 + lean * .9), -128 + lean}, 10, side * -3), 0xffa8c0);
    }
    p.add(matter::silk, blob("0,40 -44,58 -66,110 -62,172 0,186 62,172 66,110 44,58"), down(40, 186, {0x5a8aff, 0x2a48c8, 0x101c6a}), [](cairo_t* c) {
        for (const Point at : Line{"-44,150 44,150 -52,104 52,104 0,168"}) motif::cloudCurls(at, 15, {0xffd870, .9})(c);
    });
    p.add(matter::cast(metal::gold), strand("-40,60 0,92 40,60", 6, 6));
    p.add(matter::fur, blob("0,-44 -42,-38 -62,-6 -62,24 -38,46 0,52 38,46 62,24 62,-6 42,-38"), around({-18, -24}, 90, coat));
    for (const double side : {-1., 1.}) {
        p.smudge(oval({side * 42, 22}, 13, 8), {0xff7a9a, .65}, 3);
        p.add(matter::glass, oval({side * 26, 0}, 11.5, 14.5), around({side * 26, 8}, 16, {0xff6a8a, 0xa81c4a, 0x3a0820}));
        p.mark(oval({side * 26 - 3.6, -5.4}, 4.2, 5.2), white);
        p.mark(disc({side * 26 + 4, 6}, 2), {0xffffff, .8});
    }
    p.add(matter::petal, blob("-7,17 | 0,14 7,17 | 0,25"), 0xff6a8a);
    p.mark(drawn(curve("-11,31 -5,34 0,27 | 5,34 11,31"), 0x6a4a78, 2));
    p.add(matter::wax, star({0, 112}, 12, 36, 32), around({-10, 100}, 50, {0xffe08a, 0xe89a3c, 0x9a5014}));
    p.add(matter::wax, disc({0, 112}, 24), around({-8, 104}, 32, {0xffd070, 0xd8842c, 0x9a5014}));
    for (int i = 0; i < 6; ++i) p.add(matter::wax, leaf(Point{0, 112} + dial(i * pi / 3, 4), Point{0, 112} + dial(i * pi / 3, 20), 5.4), 0xffe8a8);
    p.twins(matter::fur, oval({40, 112}, 17, 14, .5), 0xffffff);
    p.twins(matter::fur, oval({34, 182}, 28, 15), 0xffffff);
}

}  // namespace garden

void moonGate(Layer& picture, Scene scene) {
    constexpr Point moon{480, 250};
    sky(picture, {0x0a1236, 0x16224e, 0x3a4c8c, 0x16224e}, {moon, 0xf6ead0, .5}, {.colour = 0x8a98c8, .amount = .15, .stretch = 5});
    stars(picture, 160, 420);
    glowSpot(picture, moon, 330, {0xf6ead0, .35});
    fullMoon(picture, moon, 186, 0xfff6dc, 0xd0c8b8);
    for (const auto& [at, size] : {std::pair{Point{300, 350}, 62.}, {{668, 318}, 48.}})
        painted(motif::cloudScroll(at, size), down(at.y - size * .6, at.y + size * .3, {{0, {0xb8c4e8, .9}}, {1, {0x5a6cac, .8}}}),
                motif::cloudCurls(at, size, {0x2c3c78, .6}))(picture);
    ridge(picture, {.y = 440, .height = 44, .width = 110, .crest = 0x34447e, .foot = 0x5a6aa4, .seed = 3});
    if (scene != Scene::lobby) garden::pagoda(picture, {236, 468});  // its foot alone would hang under a card
    ridge(picture, {.y = 478, .height = 16, .width = 150, .crest = 0x141e48, .foot = 0x1c2a5c, .seed = 9});
    sea(picture, {.horizon = 496, .bottom = 640, .far = 0x2c3c78, .near = 0x0a1234, .lamp = moon, .light = 0xf6ead0});
    garden::wall(picture);
    garden::plumBranch(picture);
    // Beside the scroll of the login; in the corner of a lobby; upon the board that waits.
    const auto [at, zoom] = scene == Scene::lobby ? std::pair{Point{104, 190}, .46}
        : scene == Scene::loading ? std::pair{Point{164, 351}, .8} : std::pair{Point{122, 424}, 1.12};
    motif::guest(picture, garden::rabbit, at, zoom, 0x141a48, {0xfff0c8, .8});
    motes(picture, 26, {120, 160}, {860, 600}, {0xffc8d8}, 3);
    settle(picture, scene, 0x080d22);
}

}  // namespace art
