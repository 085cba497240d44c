// The scenery of the win celebrations: the sunset behind palms.
#include "media/parts/Reef.h"
#include "media/parts/CelebrationParts.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_islavent/Symbols.h"

namespace art::slot_islavent {

static void festiveScene(cairo_t* under) {
    constexpr Point sun{480, 372};
    Layer scene(under, {0, 0, 960, 640});
    sky(scene, {{0, 0x5038b8}, {.2, 0xc840a0}, {.45, 0xff7858}, {1, 0xffd888}}, {sun, 0xffd080, .8},
        {.colour = 0xffc0a0, .amount = .55, .stretch = 3, .lowest = 330, .seed = 6});
    rays(scene, sun, 0xffe8a0, .5, 620);
    painted(disc(sun, 110), around(sun, 110, {{0, 0xfffff0}, {.9, 0xffe080}, {1, {0xffd070, 0}}}))(scene);
    sea(scene, {.horizon = 404, .bottom = 640, .far = 0xe87868, .near = 0x0c5c88, .lamp = sun, .light = 0xfff0b0});
    for (const auto& [trunk, width, frond] : {std::tuple{Line("-30,640 20,420 120,210"), 34., 190.}, {Line("1000,640 930,400 852,176"), 32., 180.},
        {Line("1010,640 976,460 934,330"), 22., 120.}})
        backlit(scene, [&](cairo_t* c) {
            Figure tree(c, Area{-200, -100, 1360, 800});
            palmTree(tree, trunk, width, frond, trunk.back().x < 480 ? 26 : -26);
            tree.canvas.put(c);
        }, {0x301048, .86}, {0xffc070, .9}, {trunk.back().x < 480 ? 1.6 : -1.6, -.4});
    grade(scene, .12, 1.1, .08);
    scene.put(under);
}

static void gust(cairo_t* c, int number) {
    const double far = number % 2 ? 92 : 76;
    Line outer, inner;
    for (int i = 0; i <= 8; i++) {
        const double share = i / 8.;
        outer.push_back(polar({0, 0}, share * 1.9, 8 + share * far * .94));
        inner.push_back(polar({0, 0}, share * 1.9 - .34 * (1 - share * share), 8 + share * far * .94));
    }
    std::reverse(inner.begin(), inner.end());
    painted(blob(joined({outer, inner})), around({0, 0}, 98, {{0, {0xfffbe0, .7}}, {.6, {0xffe0a0, .4}}, {1, {0xffb080, .1}}}))(c);
}

static void hibiscus(cairo_t* c) {
    flatFlower(5, 21, .42, {0x9c0c48, 0xff3878, 0xff8cb8}, 0x7c0838)(c);
    drawn(curve({{0, 0}, {6, -6}, {13, -9}}), 0xffe060, 3)(c);
}

// A woven mat between four canes of bamboo.
static void palmMat(cairo_t* c, const Area& field) {
    Figure board(c, field.grown(34));
    board.add(matter::cloth, plate(field.grown(10), 4), around(field.middle(), field.w * .6, {0x0e5c64, 0x083c48, 0x042028}), [&](cairo_t* c) {
        for (int row = 0; row * 22 < field.h + 22; row++)
            for (int i = 0; i * 22 < field.w + 22; i++)
                if ((row + i) % 2) painted(plate(field.x - 10 + i * 22., field.y - 10 + row * 22., 22, 22, 3), {0x7cf0e0, .03})(c);
    });
    const double left = field.x - 8, right = field.x + field.w + 8, top = field.y - 8, foot = field.y + field.h + 8;
    const auto cane = [&](Point from, Point to) {
        board.add(matter::wood, wire({from, to}, 17), 0xe8d070);
        for (const Point knot : placesAlong({from, to}, 74)) board.add(matter::wood, wire({knot, knot}, 21), 0xc0a040);
    };
    cane({left - 8, top}, {right + 8, top});
    cane({left - 8, foot}, {right + 8, foot});
    cane({left, top - 8}, {left, foot + 8});
    cane({right, top - 8}, {right, foot + 8});
    for (const double x : {left, right})
        for (const double y : {top, foot})
            for (const double lean : {-1., 1.}) board.add(matter::cloth, wire({{x - 11, y - 11 * lean}, {x + 11, y + 11 * lean}}, 7), 0xff8858);
    board.outline({0x102028, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void beachFinds(cairo_t* c) {
    Figure ground(c, Area{-20, -40, 460, 140});
    ground.add(matter::hide, blob("-20,22 | 70,24 180,52 300,66 430,90 | 430,120 -20,120 |"), down(18, 98, {0xfff0c0, 0xe8a868}));
    const auto seaStar = [&](Point at, double size, Colour colour) {
        ground.add(matter::wax, star(at, 5, size, size * .44, at.x), colour, spots(18, at - Point{size, size}, at + Point{size, size}, 1, 2, {0xfff0d0, .9}));
    };
    seaStar({36, 52}, 34, 0xff5c48);
    scallop(ground, {112, 82}, 36, -1.7, 0xffa0b8);
    seaStar({178, 72}, 22, 0xffb030);
    scallop(ground, {248, 90}, 23, -1.3, 0x90e0f0);
    seaStar({318, 84}, 14, 0xff5c88);
    ground.outline({0x481c20, .9}, 1.2);
    place(c, ground.canvas, 3);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(8, gust), .shower = tumbling(hibiscus), .board = palmMat,
            .jackpotOrnament = {ornament::fan(15, ornament::frond({hue::green, hue::teal})), signs::arched},
            .ground = beachFinds};
}

}  // namespace art::slot_islavent
