#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"

namespace art {

namespace {

// Cloth with four-petalled rosettes, as wax leaves them.
void batik(cairo_t* c, const Area& area, Colour ground, Colour line) {
    painted(plate(area), ground)(c);
    const double step = 46;
    for (int row = 0; row * step / 2 < area.h + step; ++row)
        for (double x = area.x - (row % 2 ? step / 2 : 0); x < area.x + area.w + step; x += step) {
            const Point at{x, area.y + row * step / 2};
            for (int i = 0; i < 4; ++i) {
                const double way = pi / 4 + i * pi / 2;
                const Shape petal = leaf(at + dial(way, 3), at + dial(way, step * .46), step * .13);
                painted(petal, alpha(line, .5))(c);
                drawn(petal, alpha(line, .95), 1.3)(c);
                painted(disc(at + dial(way, step * .24), 1.8), ground)(c);
            }
            painted(disc(at, 2.6), line)(c);
        }
}

// The mountain that opens a shadow play: a leaf of pierced hide on a stick, in its middle a tree.
void shadowMountain(Figure& p, Point foot, double height) {
    const auto at = [&](double x, double y) { return Node{foot.x + x * height, foot.y - y * height}; };
    const auto sharp = [&](double x, double y) { return Node{foot.x + x * height, foot.y - y * height, true}; };
    const Shape edge = blob({sharp(-.2, .02), at(-.33, .2), at(-.27, .42), at(-.13, .62), at(-.07, .8), sharp(0, 1),
                             at(.07, .8), at(.13, .62), at(.27, .42), at(.33, .2), sharp(.2, .02)});
    p.add(matter::wood, strand({at(0, .1), at(0, -.2)}, height * .025, height * .015), 0x5a2c10);
    p.add(matter::forged(metal::gold, height * .02), edge);
    p.add(matter::enamel, scaled(edge, {foot.x, foot.y - height * .34}, .9, .9),
          down(foot.y - height, foot.y, {0xd8442a, 0x7a1c14, 0x2c0c0a}));
    const Matter gilt = matter::chased(metal::gold, height * .012);
    const auto leaves = [&](Point root, Point tip, int count) {  // a bough, and leaves in pairs along it
        p.add(gilt, strand({root, between(root, tip, .5) + Point{0, height * .012}, tip}, height * .016, height * .006));
        for (int i = 0; i < count; ++i)
            for (const double side : {-1., 1.}) {
                const Point at = between(root, tip, .3 + .7 * i / count);
                const double way = angleOf(root, tip) + side * .85;
                p.add(gilt, leaf(at, polar(at, way, height * (.062 - .004 * i)), height * .012, side * height * .006));
            }
        p.add(gilt, leaf(tip, polar(tip, angleOf(root, tip), height * .05), height * .013));
    };
    for (int i = 0; i < 6; ++i)
        for (const double side : {-1., 1.}) {
            const double y = .27 + i * .09, reach = .2 - i * .03;
            leaves(at(0, y), at(side * reach * .8, y + .07), i < 3 ? 4 : 2);
            p.add(matter::gem, disc(at(side * .03, y + .045), height * .011), i % 2 ? 0x3ad8b0 : 0xfff0c0);
        }
    p.add(gilt, strand({at(0, .06), at(0, .4), at(0, .86)}, height * .04, height * .008));
    p.add(gilt, leaf(at(0, .8), at(0, .94), height * .016));
    // The gate at its foot, between two wings.
    p.add(gilt, facet({at(-.07, .05), at(-.07, .13), at(0, .2), at(.07, .13), at(.07, .05)}));
    p.add(matter::enamel, facet({at(-.045, .05), at(-.045, .12), at(0, .165), at(.045, .12), at(.045, .05)}), 0x5a1410);
    for (const double side : {-1., 1.})
        for (int i = 0; i < 4; ++i)
            p.add(gilt, leaf(at(side * .08, .06), at(side * (.19 - i * .025), .075 + i * .045), height * .014, side * height * -.01));
}

}  // namespace

void batikVolcano(Layer& picture, Scene scene) {
    const Point crater{480, 214};
    sky(picture, {{0, 0x3a1810}, {.3, 0x9a4a1c}, {.55, 0xf0a04a}, {.72, 0xffdc9a}, {1, 0xb86a2c}},
        {{480, 250}, 0xffc070, .55}, {.colour = 0xc87a3a, .amount = .42, .stretch = 4, .lowest = 330, .seed = 6});
    plume(picture, {.foot = crater + Point{0, 12}, .height = 230, .width = 260, .drift = 190, .lit = 0xffc890, .shaded = 0x6a3c38});
    const Shape cone = blob({{-20, 470, true},
                             {200, 400},
                             {360, 296},
                             {446, 214, true},
                             {464, 222},
                             {496, 220},
                             {514, 214, true},
                             {600, 296},
                             {760, 400},
                             {980, 470, true},
                             {980, 650, true},
                             {-20, 650, true}});
    Layer mountain(picture, {0, 0, 960, 640});
    painted(cone, down(200, 470, {0x5a2a1e, 0x8a4a2c, 0xc88a4a}))(mountain);
    carve(mountain, {.width = 52, .ledge = 300, .light = 0xd89a64, .shade = 0x4a2018, .strength = .62, .seed = 3});
    mountain.put(picture);
    glowSpot(picture, crater, 90, {0xff6a1c, .8});
    mist(picture, 350, 460, 0xffe0b0, .6);
    ridge(picture, {.y = 450, .height = 46, .width = 120, .crest = 0x7a5a20, .foot = 0x3c2c10, .seed = 9});
    ridge(picture, {.y = 500, .height = 40, .width = 90, .crest = 0x4a3a14, .foot = 0x1c1208, .seed = 15});

    Layer cloth(picture, {0, 500, 960, 140});
    clipped(blob("-10,560 | 160,528 330,556 480,570 630,556 800,528 970,560 | 970,650 | -10,650 |"), [](cairo_t* c) {
        batik(c, {0, 500, 960, 140}, 0x4a200c, 0xf0cf90);
    })(cloth);
    shadow(picture, cloth, {0x140804, .7}, {0, -4}, 7);
    cloth.put(picture);
    Figure p(picture, {0, 0, 960, 640});
    shadowMountain(p, {92, 548}, 300);
    shadowMountain(p, {868, 548}, 300);
    place(picture, p.canvas, 8);
    motes(picture, 60, {0, 120}, {960, 600}, {0xffc060, 0xff7a2a}, 4);
    settle(picture, scene, 0x2a1408);
}

}  // namespace art
