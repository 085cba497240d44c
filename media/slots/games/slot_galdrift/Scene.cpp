// The backgrounds: the square in front of the gate, the heroes' homes, and the wall of portholes for the bonus.
#include "media/parts/Architecture.h"
#include "media/parts/Fittings.h"
#include "media/parts/Ground.h"
#include "media/parts/Ivrendal.h"
#include "media/parts/Lamplighters.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_galdrift/Symbols.h"
#include "media/slots/games/slot_ivrendal/Symbols.h"
#include "media/slots/games/slot_jorrelin/Symbols.h"
#include "media/slots/games/slot_marrovex/Symbols.h"

namespace art::slot_galdrift {

// Gabled houses along the quay, some with a light.
static void quay(Layer& scene, double foot, double size, Colour wall, int seed) {
    // One seed gives one row of houses. Walls and windows draw from the same sequence, so an extra
    // draw anywhere changes the houses after it.
    SeededRandom random(seed);
    Figure houses(scene);
    // Houses are .7 to .95 of `size` wide but stand .8 apart, so some overlap and others leave a
    // narrow gap. With a size of 54 the step is 43.2 and the widths run from 37.8 to 51.3.
    for (double x = -20; x < sceneWidth; x += size * .8) {
        const double wide = size * random.between(.7, .95), high = size * random.between(1, 1.7);
        const Colour own = mix(wall, random.between(0, 1) < .5 ? 0xc8643a : 0x0c5a6a, random.between(.1, .35));
        // The wall goes 10 units below `foot`, so that what is drawn in front can cover its lower
        // edge. For the near row of the square that is the ground, which begins at 424 while the
        // walls end at 430.
        houses.add(matter::stone, plate(x, foot - high, wide, high + 10), down(foot - high, foot, {{0, own}, {1, own * .6}}), [&](cairo_t* c) {
            weathered({x, foot - high, wide, high + 10}, size * .1, seed + int(x))(c);
            for (double y = foot - high + size * .2; y < foot - size * .2; y += size * .34)
                for (const double at : {.2, .6})
                    painted(plate(x + wide * at, y, size * .14, size * .2, 2), random.between(0, 1) < .55 ? Paint(0xffe9b8) : Paint(own * .35))(c);
        });
        houses.add(matter::stone, facet({{x - 4, foot - high}, {x + wide / 2, foot - high - size * .5}, {x + wide + 4, foot - high}}), own * .55);
    }
    houses.canvas.put(scene);
}

// The flag for free games has no name here because the square looks the same in both modes.
void townSquare(cairo_t* under, bool) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    const SunOrMoon sun{{480, 120}, 0xffe9b8};
    sky(scene, {0x043044, 0x0c5a6a, 0x78b8ac, 0xffe9b8}, sun, {.colour = 0x1c6c78, .amount = .6, .lowest = 300});
    rays(scene, sun.at, 0xffe9b8, .5, 620);
    // Depth comes from the order: a small, pale row, then mist over it, then a larger and darker
    // row in front.
    quay(scene, 250, 54, 0x3c7c84, 3);
    mist(scene, 150, 330, 0xd8ece0, .8, 4);
    quay(scene, 420, 104, 0x1c5460, 8);
    painted(plate(0, 424, sceneWidth, 150), down(424, 570, {0x9cc0b8, 0x3c6468}))(scene);
    // The reflection has to follow the houses, which it mirrors, and come before the cobbles, so
    // that the stones lie over it.
    reflect(scene, 424, .45, 3);  // the square is wet after the rain
    // The horizon of the cobbles is 10 units above the clipped edge, so the line where the stones
    // would shrink to nothing stays out of the picture.
    clipped(plate(0, 424, sceneWidth, 150), cobbles({.horizon = 414, .bottom = sceneHeight, .light = 0xfff0cc, .shade = 0x0c2c34}))(scene);
    mist(scene, 300, 500, 0xbcdcd4, .6);
    Figure lamps(scene);
    for (const double x : {30., 930.}) lampPost(lamps, {x, 520}, 330, metal::copper, 0xffe9b8);
    lamps.canvas.put(scene);
    grade(scene, .2, 1.05, .08);
    scene.put(under);
}

static void stormyTerraces(Layer& scene) {
    sky(scene, {0x0c141c, 0x2c3c4c, 0x60746c, 0x8c9868}, {{700, 60}, 0xfff04c, .4}, {.colour = 0x141c28, .amount = .95, .stretch = 4, .lowest = 320});
    // Each bolt is drawn twice along the same four points, first as a wide, faint glow and then as
    // a thin, pale core. A change to one path must be made in the other.
    for (const double x : {40., 905.}) {
        const Line bolt{{x, 0}, {x + 22, 90}, {x - 14, 170}, {x + 16, 260}};
        drawn(facet(bolt), {0xfff04c, .35}, 22)(scene);
        drawn(curve({{x, 0, true}, {x + 22, 90, true}, {x - 14, 170, true}, {x + 16, 260, true}}), 0xffffd8, 5)(scene);
    }
    // The ridges go from back to front, each 52 units lower than the last and covering its foot.
    // The mix reaches .9 in the last row, so the nearest terrace is almost the darker tone.
    for (int row = 0; row < 6; row++)
        ridge(scene, {.y = 280. + row * 52, .height = 26, .width = 260, .crest = mix(0xb0c860, 0x4c7838, row * .18),
                      .foot = mix(0x3c5c3c, 0x14281c, row * .18), .fade = 40, .roughness = .08, .seed = 40 + row});
}

// A hero's home: the scene of the hero's own game, or a similar one.
void homeOf(cairo_t* under, Hero hero) {
    // Three heroes borrow a whole scene, which is drawn straight onto `under`. Brandeval is the
    // one who reaches the terraces below.
    if (hero == Hero::solmere) return slot_jorrelin::scene(under, false);
    if (hero == Hero::marrovex) return slot_marrovex::scene(under, marrovex.coat);
    if (hero == Hero::ivrendal) return slot_ivrendal::scene(under, false);
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    stormyTerraces(scene);
    grade(scene, .2, 1.08, .08);
    scene.put(under);
}

// A chart of the bay, and a rope on its hook.
static void gearOnTheWall(Figure& hull) {
    // The sheet and the marks on it turn about the same point, so they stay together. The rivets
    // further down aren't turned: their coordinates already allow for the tilt, with the right one
    // 6 units higher.
    const auto pinned = [](const Shape& shape) { return turned(shape, {834, 186}, -.06); };
    const Shape sheet = pinned(blob("780,146 | 834,150 888,146 | 891,186 887,226 | 834,222 781,227 | 778,186"));
    hull.smudge(moved(sheet, {4, 7}), {0x020a10, .6}, 4);
    hull.add(matter::paper, sheet, along({780, 146}, {888, 226}, {0xfff0c4, 0xe0b878}), all({
        painted(pinned(blob("770,140 | 826,140 | 818,158 832,168 814,182 800,180 796,200 776,206 |")), {0x6c9c58, .8}),
        painted(pinned(blob("896,196 | 868,200 856,214 862,232 | 896,232 |")), {0x6c9c58, .8}),
        drawn(pinned(together({curve("824,172 836,166 846,178 842,192"), curve("846,200 854,206 862,206")})), 0xb83828, 2.6),
        drawn(pinned(together({curve("862,160 862,182"), curve("851,171 873,171"), ring({862, 171}, 8, 6.4)})), 0x5c3c24, 1.6)}));
    for (const Point at : Line("787,156 883,150")) rivet(hull, at, 4, metal::brass);
    // The shadow goes down before the rope, moved by the same 4,7 as the chart's, so both seem lit
    // from one side. The number of strokes for the twist grows with the points of the path: 17
    // points give 51.
    const auto rope = [&](const Line& path) {
        hull.smudge(moved(wire(path, 8), {4, 7}), {0x020a10, .5}, 3);
        hull.add(matter::cloth, wire(path, 8), 0xe8c488, drawn(rungs(path, 9, 9, int(path.size()) * 3, .8), {0x70441c, .7}, 1.3));
    };
    // The coil is three ellipses, one and a half times as high as wide, from the largest to the
    // smallest. Each has 17 points, the last on top of the first, which closes the loop.
    for (const double wide : {27., 20., 13.}) {
        Line loop;
        for (int i = 0; i <= 16; i++) loop.push_back(Point{924, 190} + Point{wide * std::sin(i * pi / 8), -wide * 1.5 * std::cos(i * pi / 8)});
        rope(loop);
    }
    rope("908,172 924,180 940,172");
    rope("926,180 930,210 922,238 928,254");
    rivet(hull, {924, 150}, 6, metal::brass);
}

// The background of the bonus: a ship's side by night, with a dark hole behind each porthole that the player can pick.
void bonusScene(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    filled(down(0, sceneHeight, {0x1c7c90, 0x146478, 0x0c4458}))(scene);
    Figure hull(scene);
    // Planks are 328 wide at steps of 330, which leaves a seam of 2. Each row starts a third of a
    // plank further left, at -30, -140 or -250, so that seams don't meet in neighbouring rows.
    // Eleven rows end at 536, behind the top of the quay at 530.
    for (int row = 0; row < 11; row++)
        for (double x = -30 - row % 3 * 110; x < sceneWidth; x += 330) {
            const double y = row * 50 - 12;
            hull.add(matter::lacquer(2), plate(x, y, 328, 48, 2), down(y, y + 48, {0x3494a8, 0x1c6c88}), [=](cairo_t* c) {
                for (const double vein : {12., 21., 35.})
                    drawn(curve({{x, y + vein}, {x + 90, y + vein + 3}, {x + 190, y + vein - 4}, {x + 330, y + vein + 1}}), {0x0c4458, .4}, 1.4)(c);
            });
            for (const double end : {x + 11, x + 317})
                for (const double high : {y + 12, y + 36}) rivet(hull, {end, high}, 3.4, metal::brass);
        }
    hull.add(matter::wood, plate(-20, 530, 1000, 60, 3), down(530, 572, {0xa86c40, 0x5c3424}));  // the quay
    for (const auto& [x, half] : {std::pair{79., 66.}, {878., 58.}}) hull.smudge(oval({x, 552}, half, 9), {0x14080c, .7}, 5);
    // The holes form a grid of five columns and four rows, 120 units apart. Hole 7, for example,
    // is in column 2 of row 1, at 462.5,217.5. The tiles lie over these holes, so the grid can't
    // move without them.
    for (int i = 0; i < 20; i++) {
        const Point hole{222.5 + 120 * (i % 5), 97.5 + 120 * (i / 5)};
        hull.smudge(disc(hole + Point{3, 6}, 60), {0x020a10, .55}, 5);
        hull.add(matter::cast(metal::copper), ring(hole, 55, 47));
        // The dark disc is 1 unit larger than the ring's opening, so no hull shows between them.
        hull.mark(disc(hole, 48), around(hole + Point{5, 9}, 54, {0x0c3848, 0x062430, 0x020c12}));
    }
    for (const double x : {78., 882.}) {
        chain(hull, {{x, -20}, {x, 40}}, 20, metal::copper);
        hull.lamp({x, 92}, 150, {0xffb860, .3});
        // The lantern's middle is at 75 of its own units, which is 60 at this size; hence x - 60,
        // which hangs it under its chain. The glow is added first and so stays behind it.
        hull.stamp(placed([](cairo_t* c) { drawnSymbol(c, harbourLantern).put(c); }, {x - 60, 30}, .8));
    }
    gearOnTheWall(hull);
    // A hero who leans towards the portholes, and the thief.
    hull.stamp(placed([](cairo_t* c) {
        // The turn is about the top left corner of the figure, so it carries the feet left, by
        // some 20 units at a depth of 400, and the body leans right towards the holes.
        cairo_rotate(c, .05);
        Figure giant(c, Area{-10, -10, 170, 440});
        ivrendal(giant, .25);
        giant.outline({0x241038, .95}, 2);
        giant.canvas.put(c);
    }, {16, 168}, .94));
    hull.stamp(placed([](cairo_t* c) {
        Figure thief(c, Area{-10, -10, 170, 244});
        gessomir(thief, .2);
        thief.canvas.put(c);
    }, {796, 262}, 1.1));
    hull.outline({0x02141c, 0}, 0);
    hull.canvas.put(scene);
    grade(scene, .2, 1.08, .08);
    scene.put(under);
}

}  // namespace art::slot_galdrift
