// The scenery of the win celebrations: the arena at noon, in amber light that falls through awnings.
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/slots/games/slot_amberquist/Symbols.h"
#include "media/slots/WinSceneryParts.h"

namespace art::slot_amberquist {

// Strips of cloth that hang from the outer wall towards the arena's middle, where the sky stays open.
static void awnings(Layer& scene) {
    // Maps an angle and a distance to a point on ellipses around (480, 410). Angle 0 points
    // straight up and positive angles lean right; `far` = 1 is 470 units sideways or 330 upwards.
    // At angle 0 and .84 the point is (480, 132.8).
    const auto at = [](double angle, double far) { return Point{480 + 470 * far * std::sin(angle), 410 - 330 * far * std::cos(angle)}; };
    Figure cloths(scene);
    // Fourteen strips of .21 radians reach 1.47 to either side, a little short of horizontal.
    // Taking .012 off both edges leaves a gap of .024 between neighbours. For negative odd strips
    // `% 2` gives -1, which still counts as true, so the colours alternate across the middle.
    for (int strip = -7; strip < 7; strip++) {
        const double from = strip * .21 + .012, to = (strip + 1) * .21 - .012, middle = (from + to) / 2;
        const Colour own = strip % 2 ? 0xffa828 : 0xffe49c;
        // The inner edge runs from .84 at the corners to .91 in the middle, which makes it sag.
        // The outer end at 2.2 lies at y = -316 for angle 0, well above y = 0. The gradient must
        // share its centre with `at` for the light to follow the strips.
        cloths.add(matter::silk, blob({{at(from, .84), corner}, at(middle, .91), {at(to, .84), corner}, {at(to, 2.2), corner}, {at(from, 2.2), corner}}),
                   around({480, 410}, 700, {{.34, mix(own, white, .55)}, {.6, own}, {1, own * .78}}), [&](cairo_t* c) {
                       for (const double fold : {.3, .7}) drawn(curve({at(lerp(from, to, fold), .8), at(lerp(from, to, fold), 2.2)}), alpha(own * .5, .3),
                                                                7)(c);
                   });
    }
    cloths.outline({0x9c5010, .6});
    place(scene, cloths.canvas, 7);
}

static void festiveScene(cairo_t* under) {
    constexpr Point gate{480, 396};
    Layer scene(under, winStage);
    sky(scene, {0x58a8f0, 0xfff0c0, 0xffe0a0}, {winLight, 0xfff0b8, 1}, {});
    // Lowering the stands by 76 brings the edge of the sand to 476, where the light from the gate
    // fades out at 478.
    placed([](cairo_t* c) { grandstands(c, false); }, {0, 76})(scene);
    // Light that falls out of the arena's gate.
    painted(blob({{gate.x - 84, 478, corner}, {gate.x - 84, 380}, {gate.x, 300}, {gate.x + 84, 380}, {gate.x + 84, 478, corner}}),
            down(300, 478, {{0, 0xfffbe0}, {.6, 0xffe8a8}, {1, {0xffe090, 0}}}))(scene);
    // This tint lies under the awnings and colours the stands; the one after them starts clear in
    // the middle and darkens the rim, awnings included.
    filled(around(winLight, 640, {{0, {0xffd070, .1}}, {.4, {0xe88818, .2}}, {1, {0x8c3808, .4}}}))(scene);
    glowSpot(scene, winLight, 330, {0xffd880, .7});
    rays(scene, winLight, 0xffe090, .5, 420);
    awnings(scene);
    filled(around(winLight, 640, {{0, {0x9c4010, 0}}, {.5, {0x9c4010, .04}}, {1, {0x641c20, .62}}}))(scene);
    motes(scene, 90, {0, 100}, {960, 600}, {0xfff0b0, 0xffc850}, 5);
    grade(scene, .12, 1.14, .08);
    scene.put(under);
}

// Draws one eighth of the wheel: a spoke and a rim arc of pi / 4, so eight turned copies close the
// circle. The arc has to change with the 8 in `winScenery`. Only number 0 draws the hub, because
// eight translucent rings on one spot would add up to a much stronger one.
static void chariotWheel(cairo_t* c, int number) {
    const Paint light = around({0, 0}, 52, {{0, {0xfff4c0, .5}}, {1, {0xffd468, .55}}});
    painted(together({leaf({9, 0}, {30, 0}, 3.6), leaf({24, 0}, {42, 0}, 3)}), light)(c);
    drawn(arc({0, 0}, 46, -pi / 8, pi / 8), light, 7.5)(c);
    if (number == 0) painted(ring({0, 0}, 12, 6), light)(c);
}

static void laurelLeaf(cairo_t* c) {
    painted(leaf({-20, 4}, {20, -4}, 8, 2), along({-16, -8}, {16, 8}, {0xe0f088, 0x74a830, 0x2c5c18}))(c);
    drawn(curve("-21,4.4 0,.6 17,-3"), 0xf4ffc0, 1.5)(c);
}

static void marbleTablet(Figure& board, const Area& field) {
    board.add(matter::lacquer(5), plate(field.grown(20), 6), down(field.y, field.y + field.h, {0xfffcf4, 0xe4d4c4}), [&](cairo_t* c) {
        Layer veins(c, field.grown(24));
        // The power of 14 leaves colour only where the noise is close to .5, which gives thin
        // veins: noise of .5 has an alpha of .7, noise of .45 only .7 * .9^14 = .16. The layer is
        // grown by 24, more than the tablet's 20, so the veins reach its edge.
        perPixel(veins, [](double x, double y) { return alpha(0x9c7860,
                                                              .7 * std::pow(1 - std::abs(2 * fractalNoise(x / 70 + y / 90, y / 50, 4, 6) - 1), 14)); });
        veins.put(c);
    });
    board.add(matter::forged(metal::gold, 2), drawn(plate(field.grown(7), 4), white, 4));
    board.add(matter::lacquer(3), plate(field.grown(2), 3), darkerAtEdges(field, 0x4c1c60));
    for (const Point at : edgeOf(field.grown(11))) {
        board.add(matter::forged(metal::gold, 3), star(at, 8, 13, 9));
        cabochon(board, at, 5, 5, 0xff9818, metal::gold);
    }
}

// All variety comes from `number`, so the heap looks the same each time. Sizes repeat after three
// roses and colours after five: number 7 has size 17 and the third colour.
static void thrownRose(Figure& heap, Point middle, int number) {
    constexpr Colour colours[] = {0xe81c38, 0xff7c98, 0xfff0e8, 0xf03048, 0xffb040};
    greenLeaf(heap, middle, polar(middle, number * 2.1, 27), 7);
    rose(heap, middle, 15 + number % 3 * 2, colours[number % 5], number);
}

static void dustAndRoses(cairo_t* c) {
    Layer ground(c, {-20, -60, 460, 160});
    vapour(ground, {.middle = {30, 50}, .halfWidth = 260, .halfHeight = 70, .lit = 0xfff0c0, .shaded = 0xd89850, .strength = .9});
    // The dust must be put down before the heap is drawn, so that the roses lie on top of it.
    ground.put(c);
    heapOf(34, 54, thrownRose)(c);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(8, chariotWheel), .shower = tumbling(laurelLeaf), .board = boardOf(marbleTablet, 0x2c1408),
            .jackpotOrnament = {ornament::fan(19, ornament::plume({{0xfff0b0, 0xe8a030, 0x8a4a10}})), signs::pointed},
            .ground = dustAndRoses};
}

}  // namespace art::slot_amberquist
