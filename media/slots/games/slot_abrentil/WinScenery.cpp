// The scenery of the win celebrations: the sea, seen through the largest window of a submarine.
#include "media/parts/Fittings.h"
#include "media/parts/Ground.h"
#include "media/parts/Motion.h"
#include "media/parts/Reef.h"
#include "media/parts/CelebrationParts.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_abrentil/Symbols.h"
#include "media/slots/WinSceneryParts.h"

namespace art::slot_abrentil {

// A fish around `at`, which swims to the left, or to the right where `facing` is -1.
static void fish(Figure& shoal, Point at, double size, double facing, Colour colour) {
    // Scaled about the origin first and moved afterwards; the other order would also scale the
    // position. The fish is drawn with its nose at x = -26, so a negative `facing` mirrors it to
    // look right.
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, facing * size, size), at); };
    // Tail and fins go under the body, which hides their roots.
    shoal.add(matter::silk, placed(together({facet("16,0 34,-13 29,0 34,13"), blob("-8,-9 | 4,-20 14,-8 |"), blob("-4,8 | 4,16 10,6 |")})), colour * .8);
    // The gradient is given in the coordinates of the scene, not of the fish, so it has to follow
    // `at` and `size` by itself to span the body from back to belly.
    shoal.add(matter::silk, placed(blob("-26,1 | -12,-12 6,-10 22,0 | 6,10 -12,11 |")),
              down(at.y - 12 * size, at.y + 12 * size, {{0, mix(colour, white, .5)}, {.5, colour}, {1, colour * .6}}),
              drawn(placed(together({curve("-6,-14 -3,0 -6,14"), curve("7,-14 10,0 7,14")})), Colour{0xffffff, .8}, 3.4 * size));
    // The pupil sits .6 further towards the nose than the white. Both go through `placed`, so the
    // gaze turns with the fish.
    shoal.mark(placed(disc({-16, -2}, 2.8)), white);
    shoal.mark(placed(disc({-16.6, -2}, 1.6)), 0x101828);
}

// The window, with the bright sea behind its glass.
static void festiveScene(cairo_t* under) {
    // Half the width and half the height of the window. The hole in the hull and the rim around it
    // both use them and must stay in step.
    constexpr double wide = 428, high = 262;
    Layer scene(under, winStage);
    filled(around(winLight, 560, {{0, 0xfffbd8}, {.2, 0xa0fce0}, {.5, 0x28b8d0}, {.8, 0x1478b8}, {1, 0x0c4888}}))(scene);
    rays(scene, {480, 20}, {0xe8ffe8, 1}, .5, 620);
    Figure life(scene);
    constexpr std::uint32_t colours[] = {0xff8c20, 0xffd030, 0xff5878};
    // Counts on through both loops, so neighbours in the sequence differ in colour: the first pair
    // gets colours 0 and 1, the second 2 and 0, the third 1 and 2.
    int number = 0;
    // Each entry gives two fish, mirrored about the light. `side` is also their `facing`, so those
    // on the left swim right and those on the right swim left, all towards the middle.
    for (const auto& [at, size] : {std::pair{Point{366, -80}, 1.1}, {Point{332, -24}, .8}, {Point{374, 26}, .9}, {Point{284, -190}, .9},
                                   {Point{212, -222}, .7}})
        for (const double side : {-1., 1.}) fish(life, winLight + Point{side * at.x, at.y}, size, side, colours[number++ % 3]);
    // The fixed seed gives the same bubbles each time the scene is drawn.
    SeededRandom random(5);
    for (int i = 0; i < 22; i++) bubble(life, {480 + (i % 2 ? 1 : -1) * random.between(260, 400), random.between(110, 460)}, random.between(4, 11));
    life.canvas.put(scene);

    // The hull is first painted as a whole wall and then pierced, so seams and rivets need no
    // regard for the window.
    Layer hull = scene.blank();
    filled(down(0, 640, {0x3c88a0, 0x1c4c70}))(hull);
    for (double y = 34; y < 640; y += 58) {
        drawn(curve({{-10, y}, {970, y}}), {0x04182c, .7}, 4)(hull);
        drawn(curve({{-10, y + 4}, {970, y + 4}}), {0xc8fff8, .3}, 2)(hull);
        for (double x = 22; x < 960; x += 62) painted(disc({x, y + 26}, 3.4), {0xffc878, .9})(hull);
    }
    // Only the coverage of this oval counts, not its colour: DEST_OUT takes away the hull wherever
    // the oval is opaque. This must happen before the shadow is made, or the edge of the window
    // would cast none on the sea.
    Layer opening = hull.blank();
    painted(oval(winLight, wide, high), white)(opening);
    hull.merge(opening, CAIRO_OPERATOR_DEST_OUT);
    shadow(scene, hull, {0x021828, .8}, {0, 10}, 14);
    hull.put(scene);
    Figure rim(scene);
    // The stroke is 46 wide and centred on the cut, so 23 units on either side hide the raw edge
    // of the hull. The gold ring lies 25 further in and, being 7 wide, straddles the inner edge of
    // the brass.
    rim.add(matter::forged(metal::brass, 10), drawn(oval(winLight, wide, high), white, 46));
    rim.add(matter::cast(metal::gold), drawn(oval(winLight, wide - 25, high - 25), white, 7));
    // The half step keeps rivets off the exact ends of the axes. `turn` is the parameter of the
    // ellipse, not an even step along it, so the rivets stand closer together at the left and
    // right than above and below.
    for (int i = 0; i < 28; i++) {
        const double turn = (i + .5) * fullTurn / 28;
        rivet(rim, winLight + Point{std::cos(turn) * wide, std::sin(turn) * high}, 8, metal::copper);
    }
    rim.outline({0x0c1828, .9}, 1.6);
    place(scene, rim.canvas, 7);
    motes(scene, 60, {0, 70}, {960, 600}, {0xe8ffc8, 0xffe8a0}, 4);
    // Called once everything is in the layer and before the layer goes to `under`, so it applies
    // to the scene as a whole.
    grade(scene, .08, 1.1, .08);
    scene.put(under);
}

// The same drawing as the helm of Triumph.cpp. Both are static, as are the bubbles and the sea
// floor below, so a change made here doesn't reach the other celebration.
static void helm(cairo_t* c, int) {
    const Paint light = around({0, 0}, 68, {{0, {0xfff4c0, .5}}, {.7, {0xffe8a0, .5}}, {1, {0xffb060, .2}}});
    painted(together({plate(10, -1.8, 30, 3.6), leaf({46, 0}, {66, 0}, 4)}), light)(c);
    drawn(arc({0, 0}, 43, -pi / 8, pi / 8), light, 6)(c);
}

static void risingBubble(Figure& figure, double phase) {
    bubble(figure, {21 + 2 * swing(phase), 27}, 16 + swing(phase, 2));
    bubble(figure, {38, 11 + 2 * swing(phase)}, 7);
}

// Differs from its namesake in Triumph.cpp only in the paint of the lacquer, which is
// darkerAtEdges here and calm there.
static void steelHatch(Figure& board, const Area& field) {
    board.add(matter::forged(metal::steel, 7), plate(field.grown(20), 36), 0xb8d8d0);
    board.add(matter::lacquer(4), plate(field.grown(2), 22), darkerAtEdges(field, 0x14585c));
    for (const Point at : placesAlong(edgeOf(field.grown(11)), 36)) rivet(board, at, 4.8, metal::copper);
}

// The order matters: sand over the feet of cannon and coral, then shells and starfish on top of
// the sand.
static void seaFloor(cairo_t* c) {
    Figure floor(c, Area{-20, -40, 460, 140});
    floor.stamp(standing(coralCannon, {286, 82}, .74));
    coral(floor, {20, 40}, 60, 0xff7058, 3);
    floor.add(matter::hide, slope(58), down(20, 90, {0xf8e8b0, 0xb89468}), art::sand({.horizon = -30, .bottom = 120, .light = 0xfffce0, .shade = 0x7c5c3c}));
    for (const auto& [at, size, colour] : {std::tuple{Point{60, 66}, 22., 0xff9070u}, {{132, 74}, 16., 0xffd0e0u}, {{206, 80}, 20., 0xf8b850u},
                                           {{376, 86}, 13., 0xff90b0u}})
        scallop(floor, at, size, -pi / 2 + .3 * std::sin(at.x), colour);
    floor.add(matter::hide, scaled(star({166, 68}, 5, 19, 8, .4), {166, 68}, 1, .62), 0xff6038);
    place(c, floor.canvas, 3);
}

// The 8 must fit the arc in `helm`, which covers an eighth of the rim. Designated initialisers
// have to keep the order in which the struct declares its members.
WinScenery winScenery() { return {.scene = festiveScene, .halo = wheelOf(8, helm), .shower = risingBubble, .board = boardOf(steelHatch, 0x04181c),
                                  .jackpotOrnament = {ornament::wheel(0xe0b050, metal::copper), signs::rounded},
                                  .ground = seaFloor}; }

}  // namespace art::slot_abrentil
