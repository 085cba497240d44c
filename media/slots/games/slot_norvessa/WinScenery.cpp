// The scenery of the win celebrations: the lane by night, between cherry trees and paper lamps.
#include "media/paint/Noise.h"
#include "media/parts/Eaves.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/slots/WinSceneryParts.h"
#include "media/slots/games/slot_norvessa/Symbols.h"

namespace art::slot_norvessa {

// The lane is built from far to near on its own layer, then graded and put on under in one go.
static void festiveScene(cairo_t* under) {
    Layer scene(under, winStage);
    sky(scene, {{0, 0x0c1048}, {.3, 0x2c2880}, {.52, 0xd05c98}, {1, 0x301c50}}, {winLight, 0xffd8b0, 1}, {});
    stars(scene, 140, 260);
    fullMoon(scene, {480, 300}, 96, 0xfffae8, 0xffd8c0);
    painted(facet("430,390 530,390 1100,660 -140,660"), down(390, 640, {{0, 0xffe0c0}, {.3, 0xb87898}, {1, 0x2c2058}}))(scene);
    SeededRandom random(9);
    for (int row = 6; row >= 0; row--) {  // rows from the far end of the lane to the viewer
        // Near is the scale of a row: 1 / 3.62 = .28 for the farthest and 1 / .62 = 1.61 for the
        // nearest. Positions are taken from {480, 372} and multiplied by it, so the rows run
        // towards that point. Dim goes from 1 far away to 0 in front and blends the colours to
        // match.
        const double near = 1 / (.62 + row * .5), dim = row / 6.;
        Figure trees(scene);
        for (const double side : {-1., 1.}) {
            const Point foot{480 + side * 330 * near, 372 + 150 * near}, crown{480 + side * 296 * near, 372 - 196 * near};
            trees.add(matter::wood, strand({foot, between(foot, crown, .5) + Point{side * 26 * near, 0}, crown}, 34 * near, 18 * near),
                      mix(0x2c1838, 0xa05878, dim));
            for (const auto& [x, y, size] : {std::tuple{40., 20., 1.}, {-76., -12., .9}, {-10., -60., 1.1}, {80., -50., .9}})
                foliage(trees.canvas, random, crown + Point{side * x, y} * near, 104 * near * size, 64 * near * size, int(500 + 700 * near),
                        std::max(2.4, 5.6 * near),
                        mix(0x782868, 0xe88cb0, dim), mix(0xff9cc8, 0xffe8e8, dim), winLight);
        }
        // The trees go in before this row's lamps, and the next, nearer row then covers both.
        trees.canvas.put(scene);
        Figure lamps(scene);
        for (const double side : {-1., 1.}) {
            const Point at{480 + side * 214 * near, 372 - 62 * near};
            lamps.mark(drawn(curve({at - Point{0, 90 * near}, at}), 0x301828, 1.6 * near));
            paperLamp(lamps, at, 23 * near, row % 2 ? 0xff7848 : 0xff5878, true);
            // The glow is painted straight on the scene, while the lamps wait in their own figure
            // until the loop is done. So the light falls on the trees but lies behind the lamps.
            glowSpot(scene, at, 96 * near, {0xff9850, .7});
        }
        lamps.canvas.put(scene);
    }
    for (int i = 0; i < 150; i++) painted(oval({random.between(0, 960), random.between(70, 620)}, random.between(2, 6), 2.4, i),
                                          {0xffd0e4, random.between(.4, 1)})(scene);
    grade(scene, .1, 1.1, .08);
    scene.put(under);
}

// A piece of the halo: one of five petals, with a notch at its tip.
static void greatPetal(cairo_t* c, int) {
    // The petal is widest at .5 to either side. Five of them stand 1.26 apart, which leaves a gap
    // of about .26 between neighbours. The notch comes from the sharp point at 84 between two tips
    // at 97.
    painted(blob({{0, 0, corner}, dial(-.5, 44), dial(-.46, 82), {dial(-.14, 97), corner}, {dial(0, 84), corner}, {dial(.14, 97), corner},
                  dial(.46, 82), dial(.5, 44)}),
            around({0, 0}, 98, {{0, {0xffffff, .41}}, {.4, {0xffb8d8, .27}}, {1, {0xff78b0, .05}}}))(c);
    for (const double turn : {-.2, 0., .2}) drawn(curve({dial(turn, 8), dial(turn, 46)}), {0xfff0a0, .23}, 1.4)(c);
}

static void cherryPetal(cairo_t* c) { painted(blob("-17,0 | -6,-11 12,-10 | 9,-1 | 16,6 2,11 |"),
                                              along({-16, -4}, {16, 6}, {0xff78a8, 0xffc8dc, 0xffffff}))(c); }

// The board for the amount won: a curtain of dyed cloth on a rod, like those in front of shops.
static void shopCurtain(Figure& board, const Area& field) {
    // The cloth reaches 12 past the field at both sides, 8 above and 18 below, so the amount stays
    // clear of the hem and the rod.
    const double left = field.x - 12, wide = field.w + 24, top = field.y - 8, foot = field.y + field.h + 18;
    // A loop starts at .3 of its fifth and is .4 of a fifth wide, so it hangs in the middle,
    // between the slits below. Cloth and rod are added later and leave only a short piece of it to
    // be seen.
    for (int i = 0; i < 5; i++) board.add(matter::cloth, plate(left + (i + .3) * wide / 5, top - 16, wide * .08, 26, 2), 0x283c88);
    board.add(matter::cloth, plate(left, top, wide, foot - top, 3), darkerAtEdges(field, 0x304c9c), [&](cairo_t* c) {
        painted(plate(left, foot - 15, wide, 20), 0xf8f0f4)(c);
        for (int i = 1; i < 5; i++) drawn(curve({{left + i * wide / 5, foot - 44}, {left + i * wide / 5, foot}}), {0x040818, .9}, 3)(c);
    });
    board.add(matter::wood, plate(left - 9, top - 17, wide + 18, 13, 6), down(top - 17, top - 4, {0xe8a868, 0x8c5028}));
    for (const double x : {left - 6, left + wide + 6}) board.add(matter::cast(metal::brass), disc({x, top - 10}, 9));
    // Side points outwards, so -side * 18 shifts the small blossom towards the middle. It comes
    // first and lies under the large one.
    for (const double side : {-1., 1.}) {
        const Point at{field.middle().x + side * (field.w / 2 - 2), field.y + 8};
        blossom(board, at + Point{-side * 18, 10}, 12, 0xff90b8, 5, 1);
        blossom(board, at, 19, 0xff78a8);
    }
}

static void driftedPetals(cairo_t* c) {
    Figure drift(c, Area{-20, -20, 460, 110});
    SeededRandom random(5);
    drift.add(matter::petal, slope(84), along({0, 10}, {420, 90}, {0xffb8d4, 0xd86c9c}));
    for (int i = 0; i < 420; i++) {
        // The heap falls from 84 at the left to about 37 at x = 220. max() keeps petals left of 0
        // from rising above 84, and since x ends at 420 the base of the power stays above zero.
        const double x = random.between(-10, 420), high = 84 * std::pow(1 - std::max(0., x) / 440, 1.2);
        // The root draws the petals towards the surface, where they are seen. Going up to 1.05
        // lets a few lie just above the edge, so that it looks loose.
        const Point at{x, 92 - high * std::sqrt(random.between(0, 1.05))};
        painted(leaf(at, at + dial(random.between(0, 6), random.between(9, 17)), random.between(3, 6)), mix(0xff80b0, 0xffffff, random.between(0, 1)))(drift.canvas);
    }
    for (const auto& [x, y, size] : {std::tuple{34., 30., 26.}, {104., 52., 20.}, {196., 66., 17.}}) blossom(drift, {x, y}, size, 0xff78a8, 5, x);
    place(c, drift.canvas, 3);
}

// Gathers the drawings above for the celebration; none of them runs here. The named fields must
// stay in the order in which WinScenery declares them.
WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(5, greatPetal), .shower = tumbling(cherryPetal), .board = boardOf(shopCurtain),
            .jackpotOrnament = {ornament::eaves(0x5870c8, 0xff80a0), signs::notched},
            .ground = driftedPetals};
}

}  // namespace art::slot_norvessa
