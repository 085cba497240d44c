// The scenery of the win celebrations: the billiard room after the last game, with the lamps still lit over the table.
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/slots/games/slot_cassiven/Billiards.h"
#include "media/slots/games/slot_cassiven/Symbols.h"
#include "media/slots/WinSceneryParts.h"

namespace art::slot_cassiven {

static void festiveScene(cairo_t* under) {
    Layer scene(under, winStage);
    // Walls and racks are drawn in the room's own coordinates inside this call. Everything after
    // it uses those of the win stage, which is why the table and lamps carry larger sizes.
    enlargedScene(scene, [](Layer& room) {
        walls(room);
        Figure racks(room);
        for (const double x : {70., 790.}) cueRack(racks, x);
        place(room, racks.canvas, 5);
    });
    // Darkens the edges but leaves the middle clear. It comes before the table and the lamps, so
    // these keep their full brightness.
    filled(around(winLight, 600, {{0, {0x302008, 0}}, {.5, {0x081008, .16}}, {1, {0x020604, .5}}}))(scene);
    Figure table(scene);
    greenTable(table, {480, 590}, 1.42);
    place(scene, table.canvas, 10);
    for (const auto& [x, y, half, seed] : {std::tuple{170., 240., 250., 4}, {800., 200., 260., 9}, {480., 330., 300., 12}})
        vapour(scene, {.middle = {x, y}, .halfWidth = half, .halfHeight = half * .42, .lit = 0xfff0c0, .shaded = 0x50705c, .strength = .2, .seed = seed});
    for (const double x : {120., 840.}) hangingLamp(scene, {x, 150}, 92);
    hangingLamp(scene, {480, 176}, 176);
    glowSpot(scene, {480, 470}, 420, {0xffe0a0, .4});
    motes(scene, 90, {160, 180}, {800, 560}, {0xfff0c8}, 3.4);
    grade(scene, .16, 1.14, .08);
    scene.put(under);
}

// Even numbers give the larger balls at distance 48, odd ones the smaller at 34. As 8 is even,
// number % 8 keeps that parity, so the two rings never share a colour.
static void ballOfLight(cairo_t* c, int number) {
    constexpr Colour colours[] = {0xffd430, 0x50a0ff, 0xff5058, 0xb070f0, 0xff9840, 0x50d880, 0xe05068, 0xf8f4e0};
    const Point at{number % 2 ? 34. : 48., 0};
    const double size = number % 2 ? 3.4 : 5;
    painted(disc(at, size), around(at - Point{2, 2}, size * 1.2, {{0, {0xffffff, .7}}, {.4, alpha(mix(colours[number % 8], white, .3), .75)},
                                                                  {1, alpha(mix(colours[number % 8], white, .2), .7)}}))(c);
    painted(disc(at, size * .45), {0xffffff, .5})(c);
}

// The three faces meet at (0, -1), and their falling brightness makes the cube. It is centred on
// the origin, 19 up and 19 down, which suits a piece that tumbles.
static void cubeOfChalk(cairo_t* c) {
    painted(facet("0,-19 17,-10 0,-1 -17,-10"), 0x70d0ff)(c);
    painted(disc({0, -10}, 6), 0x2c88d8)(c);
    painted(facet("-17,-10 0,-1 0,19 -17,9"), 0x2468c8)(c);
    painted(facet("17,-10 0,-1 0,19 17,9"), 0x143c88)(c);
    painted(star({-8.4, 5}, 5, 5.4, 2.4), white)(c);
}

static void slateBoard(Figure& board, const Area& field) {
    board.add(matter::lacquer(8), plate(field.grown(20), 14), down(field.y - 20, field.y + field.h + 20, mahogany));
    board.add(matter::forged(metal::brass, 2), drawn(plate(field.grown(4), 6), white, 4));
    board.add(matter::lacquer(2), plate(field.grown(2), 5), darkerAtEdges(field, 0x2c4840));
    for (const Point at : placesAlong(edgeOf(field.grown(12)), 74)) board.add(matter::pearl, star(at, 4, 7.4, 3.8), 0xfff4e0);
}

// The heap is also drawn mirrored, at the right, so the balls must not show their numbers.
static void anyBall(Figure& heap, Point middle, int number) { poolBall(heap, middle, 23, 1 + number * 4 % 15, 1); }

// The balls of the heap take 1 + number * 4 % 15, so 0, 1 and 4 become 1, 5 and 2. This runs
// through 1 to 15 and never gives 0, the white ball.
WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(16, ballOfLight), .shower = tumbling(cubeOfChalk), .board = boardOf(slateBoard, 0x140804),
            .jackpotOrnament = {ornament::theatre(hue::red, {0xfff0a0}), signs::rounded},
            .ground = heapOf(42, 60, anyBall)};
}

}  // namespace art::slot_cassiven
