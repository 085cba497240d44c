// The scenery of the win celebrations: the bay at noon, seen from high above, with lemons before the sun.
#include "media/parts/Panels.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/paint/Noise.h"
#include "media/slots/games/slot_solvetta/Lemons.h"
#include "media/slots/games/slot_solvetta/Symbols.h"

namespace art::slot_solvetta {

constexpr Point glare{480, 336};

static void lemonBough(Figure& tree, SeededRandom& random) {
    const Line bough{{-40, 150}, {60, 92}, {190, 84}, {330, 40}};
    tree.add(matter::wood, strand(bough, 22, 5), 0x6c4424);
    for (const Point at : placesAlong(bough, 12))
        greenLeaf(tree, at, polar(at, random.between(-2.4, 2.6), random.between(56, 92)), random.between(13, 19), {0x0c5c28, 0xb8f048}, 5);
    for (const auto& [x, y, size] : {std::tuple{46., 190., 52.}, {142., 160., 44.}, {236., 128., 36.}}) {
        greenLeaf(tree, {x, y - size}, {x - size * 1.2, y - size * .7}, 15, lemonGreen);
        lemon(tree, {x, y}, size, pi / 2 + (x - 140) * .002);
        greenLeaf(tree, {x, y - size}, {x + size * 1.3, y - size * 1.1}, 15, lemonGreen);
    }
    blossom(tree, {96, 112}, 20, 0xfffafc);
    blossom(tree, {196, 92}, 17, 0xfffafc);
}

static void festiveScene(cairo_t* under) {
    Layer scene(under, {0, 0, 960, 640});
    sky(scene, {{0, 0x0c48c8}, {.3, 0x38a0ff}, {.6, 0xc0f0ff}, {1, 0xe8fcff}}, {glare, 0xfff0a8, .9},
        {.colour = white, .amount = .3, .stretch = 4, .lowest = 350, .seed = 12});
    ridge(scene, {.y = 362, .height = 26, .width = 190, .crest = 0x70a8e0, .foot = 0xa8d0f0, .seed = 5});
    sea(scene, {.horizon = 376, .bottom = 640, .far = 0x48c8e8, .near = 0x0c58b8, .lamp = glare, .light = 0xfffbd8});
    for (const double side : {-1., 1.}) {  // headlands on both sides
        Layer cape = scene.blank();
        // `x` counts outwards from the middle, so one outline serves both sides. The terms with
        // `side` make the two unlike: the left cape starts at y 166 and reaches in to x 188, the
        // right one starts at 234 and reaches in to 712.
        const auto at = [&](double x, double y, bool sharp = false) { return LinePoint{480 + side * x, y, sharp}; };
        painted(blob({at(500, 200 + side * 34, true), at(420, 232 + side * 40), at(352, 316), at(300, 340), at(262 - side * 30, 400, true), at(340, 414),
                      at(500, 430, true)}),
                down(210, 450, {0x78b0a0, 0x98a0b8, 0x5870a8}))(cape);
        carve(cape, {.width = 34, .ledge = 40, .light = 0xffe8b8, .shade = 0x486898, .strength = .5});
        cape.put(scene);
    }
    // Comes after sea and headlands so that the light spills over them. This glow, the sky's sun
    // and the sea's lamp all use `glare` and so stay in line.
    painted(disc(glare, 250), fading(glare, 250, {0xfffce0, .9}))(scene);
    Figure tree(scene);
    SeededRandom random(8);
    lemonBough(tree, random);
    place(scene, tree.canvas, 5);
    Figure far(scene);
    // The second bough has the same path but other leaves, as `random` runs on from the first. The
    // normal view is put back before the canvas is used, and mirroring at x 480 then brings the
    // bough in from the right.
    far.view({-30, 10}, 1240);
    lemonBough(far, random);
    far.view();
    mirrored([&](cairo_t* c) { place(c, far.canvas, 4); }, 480)(scene);
    grade(scene, .12, 1.08, .08);
    scene.put(under);
}

// One ninth of the wheel, lying along the x axis, where dial(pi / 2) points. The segment covers
// about .54 of the 2 * pi / 9 = .70 radians that each piece has, which leaves a gap to the next,
// while the arc covers the full ninth, so that nine arcs join into a ring. Another count in
// wheelOf() needs other angles here.
static void slicePiece(cairo_t* c, int) {
    painted(blob({{13, 0, corner},
                  LinePoint(dial(pi / 2 - .27, 62)),
                  LinePoint(dial(pi / 2 - .26, 82)),
                  {88, 0},
                  LinePoint(dial(pi / 2 + .26, 82)),
                  LinePoint(dial(pi / 2 + .27, 62))}),
            along({10, 0}, {90, 0}, {{0, {0xffffff, .1}}, {.7, {0xffffd0, .16}}, {1, {0xfff8a0, .2}}}))(c);
    drawn(arc({0, 0}, 96, -pi / 9, pi / 9), {0xfff8a0, .3}, 4)(c);
}

static void lemonFlower(cairo_t* c) {
    for (int i = 0; i < 5; i++) {
        // 1.2566 is 2 * pi / 5, a fifth of a turn for each petal.
        const Point tip = dial(i * 1.2566, 20);
        painted(leaf({0, 0}, tip, 8), along({0, 0}, tip, {0xffe8f0, 0xffffff}))(c);
        drawn(leaf({0, 0}, tip, 8), {0xc08098, .6}, 1)(c);
    }
    painted(disc({0, 0}, 6), 0xffc418)(c);
}

// The board for the amount won: painted tiles in a copper frame.
static void tiledBoard(cairo_t* c, const Area& at) {
    Figure board(c, at.grown(36));
    constexpr double wide = 30;
    const Area outer = at.grown(20);
    board.add(matter::forged(metal::copper, 4), plate(outer.grown(2), 5));
    board.add(matter::lacquer(2), plate(outer.grown(-3), 2), glaze, [&](cairo_t* c) {
        const auto tile = [&](Point middle) {
            painted(star(middle, 8, wide * .44, wide * .25), cobalt)(c);
            painted(disc(middle, wide * .17), 0xffc828)(c);
        };
        // Rounds to the nearest whole number of tiles, then stretches them to fit. An outer width
        // of 640 gives 21 columns of 634 / 21 = 30.2; the 6 is the plate's inset of 3 on both
        // sides.
        const int columns = int(outer.w / wide + .5), rows = int(outer.h / wide + .5);
        const double w = (outer.w - 6) / columns, h = (outer.h - 6) / rows;
        for (int i = 0; i < columns; i++)
            for (const double y : {outer.y + 3 + wide / 2 - 3, outer.y + outer.h - wide / 2}) {
                tile({outer.x + 3 + w * (i + .5), y});
                drawn(curve({{outer.x + 3 + w * i, y - wide}, {outer.x + 3 + w * i, y + wide}}), {0x6c7890, .8}, 1.4)(c);
            }
        // The first and last row are left out because the loop above has already painted the
        // corners.
        for (int i = 1; i + 1 < rows; i++)
            for (const double x : {outer.x + wide / 2, outer.x + outer.w - wide / 2}) {
                tile({x, outer.y + 3 + h * (i + .5)});
                drawn(curve({{x - wide, outer.y + 3 + h * i}, {x + wide, outer.y + 3 + h * i}}), {0x6c7890, .8}, 1.4)(c);
            }
    });
    // Has to follow the tiles: their joint lines run on to 25 inside `at`, and this plate, which
    // starts 5 inside, covers the ends.
    board.add(matter::forged(metal::copper, 3), plate(at.grown(-5), 5));
    field(board.canvas, at.grown(-9), 4, {0x4c88e8, 0x0c2c70, 0x061840});
    board.outline({0x0a1450, .95}, 1.4);
    place(c, board.canvas, 6);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(9, slicePiece), .shower = tumbling(lemonFlower), .board = tiledBoard,
            .jackpotOrnament = {ornament::fan(17, ornament::broadLeaf({hue::green, {0xfff8a0, 0xffd020, 0xc08808}})), signs::rounded},
            .ground = heapOf(62, 76, [](Figure& heap, Point at, int number) {
                // Leaf and lemon turn by their number, not by chance. The leaf comes first, and
                // its length of 46 against the lemon's size of 33 lets the tip show.
                greenLeaf(heap, at, at + dial(number * 2., 46), 12, lemonGreen);
                lemon(heap, at, 33, number * 1.7);
            })};
}

}  // namespace art::slot_solvetta
