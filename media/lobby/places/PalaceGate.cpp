#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Fur.h"
#include "media/parts/Scenery.h"

namespace art {

namespace palace {

const Matter gilt = matter::cast(metal::gold);

// What stands left of the middle is seen again on the right.
Point side(double way, double fromMiddle, double y) { return {480 + way * fromMiddle, y}; }

void leaves(Layer& picture) {
    Figure p(picture, Area{170, 100, 620, 490});
    for (const double left : {184., 482.})
        p.add(matter::lacquer(5), plate(left, 112, 296, 470), down(112, 582, {0x7a0a10, 0xd01a1e, 0xc4161c, 0x8a0c12}));
    for (const double way : {-1., 1.}) {
        for (int row = 0; row < 7; ++row)
            for (int column = 0; column < 5; ++column)
                if (row != 4 || column > 1) p.add(gilt, disc(side(way, 42 + column * 54, 172 + row * 58), 10.5));
        motif::lionKnocker(p, side(way, 66, 410), 34);
        p.add(matter::forged(metal::gold, 3), plate(way < 0 ? 188 : 486, 552, 288, 22));
    }
    p.canvas.put(picture);
    painted(plate(477, 112, 6, 470), along({477, 0}, {483, 0}, {0x3a0608, 0xffe8a0, 0x3a0608}))(picture);
}

void beams(Layer& picture) {
    Figure p(picture, Area{0, 0, 960, 640});
    for (const double way : {-1., 1.}) {
        const double x = side(way, 326, 0).x;
        p.add(matter::lacquered, plate(x - 30, 60, 60, 530), down(60, 590, {0x6a080e, 0xb8141a, 0x8a0c12}));
        p.add(matter::stone, plate(x - 42, 571, 84, 24, 4), 0x9a5c44);
    }
    p.add(matter::lacquer(3), plate(-10, 62, 980, 56), down(62, 118, {0x083838, 0x12706a}));
    for (double x = 0; x < 960; x += 160) {
        p.add(matter::forged(metal::gold, 2), facet({{x + 8, 90}, {x + 28, 68}, {x + 132, 68}, {x + 152, 90}, {x + 132, 112}, {x + 28, 112}}));
        p.mark(facet({{x + 13, 90}, {x + 30, 72}, {x + 130, 72}, {x + 147, 90}, {x + 130, 108}, {x + 30, 108}}),
               down(72, 108, {0x0c2058, 0x1c4aa8}));
        p.add(gilt, motif::cloudScroll({x + 78, 91}, 26), white, motif::cloudCurls({x + 78, 91}, 26, 0x6a3404));
    }
    p.add(matter::lacquer(2), plate(-10, 34, 980, 30), 0x5a080c);
    for (double x = 0; x <= 960; x += 32) {
        p.add(matter::porcelain, plate(x - 13, -20, 26, 58, 12), down(0, 38, {0x8a4a08, 0xf0b030}));
        p.add(matter::forged(metal::gold, 3), disc({x, 34}, 13));
        p.mark(ring({x, 34}, 7.5, 5), {0x6a3404, .7});
    }
    p.canvas.put(picture);
}

void firecrackers(Layer& picture, double x, Dice& dice) {
    Figure p(picture, Area{x - 60, 110, 120, 440});
    p.mark(drawn(curve({{x, 118}, {x, 500}}), 0xe8b040, 2));
    for (double y = 486; y > 300; y -= 15)
        for (const double way : {-1., 1.}) {
            const Point root{x + way * 3, y}, tip = root + dial(way * dice.between(2, 2.3), 34);
            p.add(matter::lacquered, strand({root, tip}, 12, 12), 0xf0281e);
            p.add(gilt, strand({between(root, tip, .78), between(root, tip, .92)}, 12.6, 12.6));
        }
    p.canvas.put(picture);
    glowSpot(picture, {x, 524}, 70, {0xffc060, .8});
    for (int i = 0; i < 26; ++i) {
        const double way = dice.between(0, 2 * pi);
        drawn(curve({Point{x, 524} + dial(way, 8), Point{x, 524} + dial(way, dice.between(18, 52))}), {0xfff4c0, .8}, 1.2)(picture);
    }
}

// A dancing lion, 250 wide; 0,0 lies between its eyes.
void lion(Figure& p, const Hue& cloth) {
    p.twins(matter::silk, blob("6,180 | 58,176 54,226 50,250 | 14,250 |"), down(176, 250, {0xffe07a, 0xf0a81c, 0x9a5a08}));  // who dances beneath it
    p.twins(matter::fur, oval({34, 226}, 29, 11), 0xffffff);
    p.twins(matter::lacquered, oval({38, 250}, 24, 11), 0xd8182c);
    p.add(matter::silk, blob("-100,40 | 100,40 | 112,130 92,190 | 62,178 | 30,198 | 0,182 | -30,198 | -62,178 | -92,190 -112,130"),
          down(40, 190, {{0, cloth.light}, {.4, cloth.body}, {1, cloth.deep}}), [](cairo_t* c) {
        for (int row = 0; row < 4; ++row)
            for (double x = -110 + row % 2 * 16; x < 112; x += 32) drawn(arc({x, 76 + row * 27.}, 16, .2, pi - .2), {0xfff4b0, .9}, 3.4)(c);
    });
    mane(p, {.centre = {0, 10}, .width = 126, .top = 104, .bottom = 104, .inner = .62, .count = 40, .halfWidth = 13, .rootColour = 0xffe8c0,
             .tipColour = 0xffffff});
    p.twins(matter::silk, leaf({62, -52}, {122, -84}, 20, 6), 0xffb81c);
    p.twins(matter::silk, leaf({66, -54}, {110, -78}, 10, 4), 0xff6aa0);
    p.add(matter::lacquered, blob("0,-86 -50,-76 -86,-38 -92,10 -80,52 0,66 80,52 92,10 86,-38 50,-76"),
          around({-20, -40}, 130, {{0, cloth.light}, {.5, cloth.body}, {1, cloth.deep}}));
    p.add(matter::lacquer(5), blob("-78,44 | -40,34 0,38 40,34 78,44 | 72,92 40,112 0,118 -40,112 -72,92"),
          down(36, 118, {{0, cloth.light}, {.5, cloth.body}, {1, cloth.deep}}));
    p.mark(blob("-66,50 | -34,42 0,46 34,42 66,50 | 58,84 30,98 0,102 -30,98 -58,84"), down(44, 102, {0x2a0410, 0x7a0c2c}));
    p.add(matter::petal, blob("-30,82 | 0,68 30,82 | 24,108 0,122 -24,108"), 0xff7a9a);
    for (double x = -50; x < 56; x += 20) p.add(matter::porcelain, plate(x - 8, 43 + std::abs(x) * .06, 16, 15, 4), 0xfffaf0);
    for (int i = -5; i <= 5; ++i)
        lock(p, {.root = {i * 13., 108. - std::abs(i) * 3}, .tip = {i * 17., 158. - std::abs(i) * 5}, .halfWidth = 8, .rootColour = 0xfff0d8,
                 .tipColour = 0xffffff});
    p.add(matter::cast(metal::gold), blob("-30,24 | -20,4 0,-2 20,4 30,24 | 14,34 0,30 -14,34"));
    for (const double side : {-1., 1.}) {
        p.add(matter::fur, oval({side * 44, -16}, 37, 32), 0xffffff);
        p.add(matter::porcelain, oval({side * 44, -14}, 29, 25), 0xffffff);
        p.add(matter::glass, disc({side * 41, -12}, 16.5), around({side * 41, -4}, 18, {0x5ad0ff, 0x1c3a9a, 0x080c2c}));
        p.mark(disc({side * 41 - 5, -18}, 6), white);
        p.mark(disc({side * 41 + 5, -5}, 2.6), {0xffffff, .8});
        p.add(matter::cast(metal::gold), strand({{side * 12, -38}, {side * 42, -56}, {side * 82, -40}}, 15, 7));
        p.add(matter::fur, disc({side * 74, 38}, 13), 0x3ad8a8);
        p.mark(drawn(arc({side * 74, 38}, 7, 0, 5), {0xffffff, .8}, 2));
    }
    p.add(matter::forged(metal::gold, 4), disc({0, -58}, 21));
    p.add(matter::glass, disc({0, -58}, 14), around({-4, -64}, 20, {0xffffff, 0xa8e8ff, 0x2a7ac8}));
    p.add(matter::lacquered, leaf({0, -78}, {0, -132}, 15), down(-132, -78, {0xffe89a, 0xffa81c}));
    for (const double side : {-1., 1.}) {
        p.add(matter::cast(metal::gold), strand({{side * 26, -76}, {side * 40, -104}, {side * 34, -120}}, 3, 2));
        p.add(matter::fur, disc({side * 34, -124}, 13), side < 0 ? 0x3ad8a8 : 0xff6ab0);
    }
}

}  // namespace palace

void palaceGate(Layer& picture, Scene scene) {
    painted(plate(0, 0, 960, 640), down(0, 640, {0x2a0406, 0x7a0e12, 0x4a080a}))(picture);
    palace::leaves(picture);
    for (int step = 0; step < 3; ++step)
        painted(plate(0, 586 + step * 18., 960, 18), down(586 + step * 18., 604 + step * 18., {0xc89a78, 0x7a4a3a, 0x3a1a14}))(picture);
    painted(plate(0, 112, 960, 90), down(112, 200, {{0, {0x1a0204, .7}}, {1, {0x1a0204, 0}}}))(picture);
    palace::beams(picture);
    Dice dice(8);
    for (const double way : {-1., 1.}) {
        palace::firecrackers(picture, 480 + way * 420, dice);
        for (const auto& [fromMiddle, y, size] : {std::tuple{288., 176., 36.}, {404., 190., 56.}}) {
            const Point at = palace::side(way, fromMiddle, y);
            drawn(curve({{at.x, 112}, at}), 0xe8b040, 2)(picture);
            glowSpot(picture, at, size * 3.4, {0xff8a30, .5});
            Figure p(picture, Area{at.x, at.y, 0, 0}.grown(size * 2.4));
            motif::silkLantern(p, at, size, 0xff2a1c);
            p.canvas.put(picture);
        }
    }
    const bool tiled = scene == Scene::lobby;  // then there is a corner left above the tiles
    const bool waits = scene == Scene::loading;  // they stand upon the board then
    for (const double way : {-1., 1.}) {
        if (tiled && way > 0) continue;
        const Hue cloth = way < 0 ? Hue{0xffe88a, 0xffb01c, 0xb85a0a} : Hue{0x8affc8, 0x12b088, 0x065048};
        motif::guest(picture, [&](Figure& p) { palace::lion(p, cloth); },
                     tiled ? Point{110, 182} : waits ? palace::side(way, 338, 336) : palace::side(way, 358, 406), tiled ? .43 : waits ? .66 : .84,
                     0x3a0410, {0xffc84a, .9});
    }
    motes(picture, 70, {0, 130}, {960, 620}, {0xffd060, 0xfff1ae}, 4);
    settle(picture, scene, 0x3a0608);
}

}  // namespace art
