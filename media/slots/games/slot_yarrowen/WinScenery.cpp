// The scenery of the win celebrations: wet leaves after the rain. Each drop on them shows the garden and a rainbow
// upside down.
#include "media/paint/Noise.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/slots/WinSceneryParts.h"
#include "media/slots/games/slot_yarrowen/Symbols.h"

namespace art::slot_yarrowen {

// Middle of the light patch, a little below the centre of the 960 by 640 picture.
constexpr Point clearing{480, 336};

// A drop of water that hangs from `tip`.
static void gardenDrop(cairo_t* c, Point tip, double size) {
    // The round part is centred 1.5 sizes below the tip and ends at 2.5 sizes. A drop of size 20
    // is therefore 50 high.
    const Point middle = tip + Point{0, size * 1.5};
    const Shape water = blob({{tip, corner},
                              tip + Point{size * .3, size * .52},
                              middle + Point{size * .94, -size * .24},
                              middle + Point{size * .84, size * .56},
                              middle + Point{0, size},
                              middle + Point{-size * .84, size * .56},
                              middle + Point{-size * .94, -size * .24},
                              tip + Point{-size * .3, size * .52}});
    const double top = tip.y, foot = middle.y + size;
    // The garden stands on its head: leaves are green at the top, the bright horizon lies a little
    // below the middle, and the sky is blue at the foot.
    painted(water, down(top, foot, {{0, 0x1c6c50}, {.4, 0x3ca050}, {.56, 0xd8f088}, {.66, 0xfffbd0}, {.85, 0x98e0ff}, {1, 0x50a8e8}}), [&](cairo_t* c) {
        // The radius shrinks before each use, so the bows run from .935 of the size for red to
        // .595 for blue. y grows downwards, so the angles from .3 to pi - .3 give the lower half
        // of the circle, a rainbow that hangs upside down.
        double radius = size * 1.02;
        for (const Colour colour : {0xff5040, 0xffb030, 0xfff870, 0x60e080, 0x58a0ff})
            drawn(arc(middle - Point{0, size * .5}, radius -= size * .085, .3, pi - .3), alpha(colour, .85), size * .09)(c);
        // Clear up to two thirds of the radius and dark at the rim, which rounds the drop. It lies
        // over the rainbow and dims the ends of it too.
        filled(around(middle - Point{size * .1, 0}, size * 1.25, {{0, {0xffffff, 0}}, {.66, {0x0c4850, 0}}, {1, {0x042c38, .8}}}))(c);
        painted(oval(middle + Point{size * .2, size * .66}, size * .5, size * .2), {0xffffff, .55})(c);
    })(c);
    // The rim is at least 1 wide, which takes effect for sizes below 25. At size 38 it is 1.52.
    drawn(water, {0xf0ffff, .75}, std::max(1., size * .04))(c);
    painted(oval(middle + Point{-size * .42, -size * .34}, size * .2, size * .3, .5), white)(c);
    painted(disc(middle + Point{-size * .26, size * .1}, size * .07), white)(c);
}

static void festiveScene(cairo_t* under) {
    Layer scene(under, {0, 0, 960, 640});
    // Uses the garden after the rain, with its rainbow. The name needs its namespace because the
    // local layer is also called `scene`.
    enlargedScene(scene, [](Layer& garden) { slot_yarrowen::scene(garden, true); });
    painted(disc(clearing, 230), fading(clearing, 230, {0xfffce0, .5}))(scene);
    SeededRandom random(5);
    for (int i = 0; i < 50; i++) {  // light on wet twigs
        const Point at{random.between(0, 960), random.between(80, 620)};
        const double size = random.between(6, 26);
        // Each spot is brightest at .85 of its radius and not in the middle, like a light that is
        // out of focus.
        added(painted(disc(at, size), around(at, size, {{0, {0xffffc0, .1}}, {.85, {0xffffc0, .22}}, {1, {0xffffc0, 0}}})))(scene);
    }
    Figure leaves(scene);
    const LeafColours wet{0x0c6448, 0xa8f068};
    // Each row holds the foot of a leaf, its tip, half its width and its bend. The feet lie
    // outside the picture, so no cut stem shows. The first row fixes the types of the tuple, so
    // its numbers must be written as doubles.
    for (const auto& [x, y, toX, toY, half, bend] : {std::tuple{-60., 30., 250., 116., 46., -20.},
                                                     {-50., 150., 130., 206., 42., -16.},
                                                     {-40., -50., 360., 30., 44., -14.},
                                                     {1020., 10., 730., 100., 44., 18.},
                                                     {1010., 130., 820., 208., 46., 18.},
                                                     {1000., -60., 580., 16., 40., 10.}})
        greenLeaf(leaves, {x, y}, {toX, toY}, half, wet, bend);
    innerShadow(leaves.canvas, {0xfdffc8, .8}, {0, -1}, 1.6, 1.3);
    place(scene, leaves.canvas, 6);
    // Six of the drops hang from leaf tips, each 2 above the tip so that no gap shows: the leaf
    // that ends at (250, 116) has its drop at (250, 114). If a leaf moves, its drop must move as
    // well. The drops at x = 62 and 906 hang from no tip.
    for (const auto& [x, y, size] : {std::tuple{250., 114., 34.},
                                     {130., 204., 27.},
                                     {62., 108., 17.},
                                     {360., 28., 24.},
                                     {730., 98., 38.},
                                     {820., 206., 25.},
                                     {906., 116., 18.},
                                     {580., 14., 27.}}) {
        // The glow is centred near the round part of the drop and is painted first, so it shines
        // from behind.
        glowSpot(scene, {x, y + size * 1.6}, size * 2, {0xfff8b0, .35});
        gardenDrop(scene, {x, y}, size);
    }
    grade(scene, .12, 1.1, .08);
    scene.put(under);
}

// The halo: rings on water where drops have fallen.
static void rings(cairo_t* c) {
    // Each ring is made of 24 arcs, so that its brightness can change along the way, from .14 at
    // the start to .6 half way round and back. An arc is pi / 11 long at steps of pi / 12, so
    // neighbours overlap and leave no gaps. `from` turns the bright side of each ring to a
    // different place.
    for (const auto& [far, wide, from] : {std::tuple{22., 5., .2}, {40., 6., 1.9}, {60., 6., 3.8}, {80., 5., 5.2}, {94., 4., .9}})
        for (int i = 0; i < 24; i++) {
            const double at = from + i * pi / 12;
            drawn(arc({0, 0}, far, at, at + pi / 11), {0xf0ffff, .14 + .46 * std::pow(std::sin(i * pi / 24), 3)}, wide)(c);
        }
}

static void wetSlate(cairo_t* c, const Area& at) {
    Figure board(c, at.grown(38));
    const Area box = at.grown(19);
    const double right = box.x + box.w, foot = box.y + box.h;
    SeededRandom random(9);
    Line edge;
    const auto along = [&](Point from, Point to) {
        // Places a rough point about every 34 along a side, shifted by up to 3 each way. The end
        // point is left out because the next side begins with it, so no corner comes twice. A side
        // shorter than 34 would add no point at all.
        const int steps = int(distance(from, to) / 34);
        for (int i = 0; i < steps; i++) edge.push_back({between(from, to, double(i) / steps) + Point{random.between(-3, 3), random.between(-3, 3)}, true});
    };
    along({box.x, box.y}, {right, box.y});
    along({right, box.y}, {right, foot});
    along({right, foot}, {box.x, foot});
    along({box.x, foot}, {box.x, box.y});
    board.add({.relief = Relief::chiselled, .edge = 9, .depth = .9, .gloss = .5, .focus = 14}, facet(edge), down(box.y, foot, {0x7c98a8, 0x486070, 0x2c4050}));
    // The dark field keeps 1 inside the area asked for, while the rough slate reaches about 19
    // beyond it.
    board.mark(plate(at.grown(-1), 6), around(at.middle(), at.w * .62, {0x1c4454, 0x102c3c, 0x081824}));
    // Three leaves fan out from each lower corner, mirrored by `side`. Only the one with a turn of
    // 1.3 is 56 long, the others 40.
    for (const double side : {-1., 1.})
        for (const double turn : {-.3, .5, 1.3})
            greenLeaf(board, {at.middle().x + side * (box.w / 2 - 8), foot - 8},
                      Point{at.middle().x + side * (box.w / 2 - 8), foot - 8} + dial(-side * turn, turn > 1 ? 56 : 40), 10, {0x0c6448, 0x98e860});
    for (int i = 0; i < 60; i++) {  // drops of rain on the leaves
        // Every third bead goes to the left or right edge, the others to the top or bottom, and
        // odd or even i chooses between the two. Of the 60 beads, each upright side gets 10 and
        // each level side 20.
        const bool upright = i % 3 == 0;
        const Point bead{upright ? (i % 2 ? box.x + 9 : right - 9) : random.between(box.x + 6, right - 6),
                         upright ? random.between(box.y, foot - 40) : (i % 2 ? box.y + 9 : foot - 9) + random.between(-5, 5)};
        const double size = random.between(1.6, 5);
        board.mark(painted(disc(bead, size), around(bead + Point{1, 1.4}, size * 1.4, {{0, {0xe8ffff, .9}}, {1, {0x2c5468, .8}}})));
        board.mark(disc(bead - Point{.34, .4} * size, size * .26), white);
    }
    board.outline({0x06141c, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void broadLeaves(cairo_t* c) {
    // The canvas ends at y = 100, and all leaves start at 108, so their feet are cut off below the
    // edge. Later rows cover earlier ones.
    Figure bed(c, Area{-30, -60, 490, 160});
    for (const auto& [x, toX, toY, half] : {std::tuple{330., 420., 66., 16.},
                                            {250., 350., 44., 24.},
                                            {200., 250., 20., 27.},
                                            {120., 190., 4., 32.},
                                            {60., 96., -18., 32.},
                                            {0., 10., -6., 32.},
                                            {230., 310., 74., 22.},
                                            {130., 240., 54., 28.},
                                            {40., 140., 34., 32.},
                                            {-20., 56., 34., 32.}})
        greenLeaf(bed, {x, 108}, {toX, toY}, half, {0x0c5c48, 0xb0f078}, (toX - x) * .12);
    bed.outline({0x042c20, .9}, 1.2);
    place(c, bed.canvas, 3);
    // These drops are painted after the leaves have been placed, so they stay free of the dark
    // outline.
    for (const auto& [x, y, size] : {std::tuple{98., 14., 11.}, {184., 36., 9.}, {60., 62., 12.}, {136., 66., 8.}, {250., 66., 8.}, {310., 82., 6.}}) {
        painted(oval({x, y}, size, size * .84), around({x + 2, y + 3}, size * 1.4, {{0, 0xf0ffd0}, {.6, 0x78c860}, {1, 0x0c5038}}))(c);
        painted(oval({x - size * .36, y - size * .36}, size * .26, size * .2), white)(c);
    }
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = rings, .shower = [](Figure& figure, double phase) {
                // From the tip at y = 4, a drop of size 15.5 reaches down to y = 42.75.
                figure.mark([](cairo_t* c) { gardenDrop(c, {24, 4}, 15.5); });
                figure.mark(star({18, 22}, 4, 2 + 6 * pulse(phase), 1.4), white);
            }, .board = wetSlate,
            .jackpotOrnament = {ornament::fan(17, ornament::petal({0x2888d0, 0xa0e0ff, 0xffffff})), signs::rounded},
            .ground = broadLeaves};
}

}  // namespace art::slot_yarrowen
