#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"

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
    const Matter wire = matter::cast(metal::gold);
    p.add(wire, strand({at(0, .08), at(0, .4), at(0, .86)}, height * .035, height * .008));
    for (int i = 0; i < 6; ++i) {
        const double y = .26 + i * .09, reach = .2 - i * .03;
        for (double side : {-1., 1.}) {
            p.add(wire, strand({at(0, y), at(side * reach * .6, y + .01), at(side * reach, y + .07),
                                at(side * reach * .8, y + .1)},
                               height * .018, height * .01));
            p.add(matter::gem, disc(at(side * reach * .78, y + .105), height * .014), i % 2 ? 0x3ad8b0 : 0xfff0c0);
        }
    }
    for (double side : {-1., 1.})  // the gate at its foot
        p.add(wire, strand({at(side * .04, .06), at(side * .13, .07), at(side * .15, .17), at(side * .06, .2)},
                           height * .02, height * .02));
}

void smoke(Layer& picture, Point crater) {
    Layer plume(extentOf(picture), picture.scale() / 2);
    perPixel(plume, [&](double x, double y) {
        const double rise = (crater.y + 12 - y) / crater.y;
        const double drift = crater.x + 170 * rise * rise + 30 * (fractalNoise(y / 70, 3, 3, 5) - .5);
        const double wide = 18 + 170 * std::max(0., rise), off = (x - drift) / wide;
        const double body =
            smooth(1, .25, std::abs(off)) * smooth(0, .08, rise) * (.3 + 1.2 * fractalNoise(x / 46, y / 34, 5, 8));
        return alpha(mix(0xffd8a8, 0x8a5448, smooth(0, .9, rise + off * .3)), std::clamp(body, 0., .92));
    });
    plume.put(picture);
}

}  // namespace

void batikVolcano(Layer& picture, Scene scene) {
    const Point crater{480, 214};
    sky(picture, {{0, 0x3a1810}, {.3, 0x9a4a1c}, {.55, 0xf0a04a}, {.72, 0xffdc9a}, {1, 0xb86a2c}},
        {{480, 250}, 0xffc070, .55}, {.colour = 0xc87a3a, .amount = .42, .stretch = 4, .lowest = 330, .seed = 6});
    smoke(picture, crater);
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
    carve(mountain, {.width = 52, .ledge = 300, .light = 0xd89a64, .shade = 0x4a2018, .strength = .3, .seed = 3});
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
    shadowMountain(p, {142, 560}, 430);
    shadowMountain(p, {818, 560}, 430);
    place(picture, p.canvas, 8);
    motes(picture, 60, {0, 120}, {960, 600}, {0xffc060, 0xff7a2a}, 4);
    settle(picture, scene, 0x2a1408);
}

}  // namespace art
