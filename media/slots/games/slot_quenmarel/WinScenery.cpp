// The scenery of the win celebrations: a train arrives in a station hall, and its lamp shines through the steam.
#include "media/parts/Architecture.h"
#include "media/parts/Fittings.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/slots/WinSceneryParts.h"
#include "media/slots/games/slot_quenmarel/Symbols.h"

namespace art::slot_quenmarel {

// An arch of the station hall. `near` is 1 for the arch nearest to the viewer; `out` is the distance from the opening's
// edge.
static Line archAt(double near, double out) {
    // As `near` falls, the arches shrink towards the point {480, 372}, which gives the hall its
    // depth.
    const Point middle{480, 372 + 40 * near};
    // Width and height both grow by `out`, so a negative value gives a line inside the opening.
    const double half = 560 * near + out, high = 400 * near + out;
    // The line runs up the left leg, over the top and down the right one. The corner marks keep
    // the legs straight where the curve begins.
    Line arch{{middle.x - half, 900, corner}, {middle.x - half, middle.y, corner}};
    // Half an ellipse. Step 10 is the crown: for `near` 1 it lies at y 412 - 400 = 12. Steps 0 and
    // 20 are left out because they would repeat the ends of the legs.
    for (int i = 1; i < 20; i++) arch.push_back({middle.x - half * std::cos(i * pi / 20), middle.y - high * std::sin(i * pi / 20)});
    arch.insert(arch.end(), {{middle.x + half, middle.y, corner}, {middle.x + half, 900, corner}});
    return arch;
}

static void festiveScene(cairo_t* under) {
    Layer scene(under, winStage);
    filled(0x0c1030)(scene);
    // The nearest arch comes first, because each further one lies inside the opening before it and
    // has to be painted over that opening's light.
    for (const double near : {1.2, .84, .6, .43, .31}) {
        // Runs from about .17 for the nearest arch to .65 for the furthest, so the blue daylight
        // turns warmer with depth.
        const double bright = .2 / near;
        painted(blob(archAt(near, 0)), around(winLight, 700 * near, {{0, mix(0xffe8a8, 0xfff4c0, bright)}, {.6, mix(0x68b8e8, 0xffb870, bright)},
                                                                     {1, mix(0x2868b8, 0xd87858, bright)}}),
                [&](cairo_t* c) {
                    for (int i = -9; i <= 9; i++)  // panes of the roof
                        drawn(curve({winLight + dial(i * .16, 60), winLight + dial(i * .16, 900 * near)}), {0xffffff, .4}, 5 * near)(c);
                })(scene);
        Figure iron(scene);
        iron.add(matter::cast(metal::iron), drawn(curve(archAt(near, -12 * near)), 0x40b890, 22 * near));
        iron.add(matter::cast(metal::brass), drawn(curve(archAt(near, -27 * near)), white, 4 * near));
        // The tint goes on while the ironwork is still on its own canvas, so it leaves the light
        // behind the arch as it is.
        tint(iron.canvas, filled(alpha(mix(0x187058, 0xffb060, bright), .4)));
        place(scene, iron.canvas, 0);
    }
    painted(facet("440,400 520,400 1180,660 -220,660"), down(400, 640, {0xffe0a0, 0xd08850, 0x8c4c48}),
            [](cairo_t* c) {  // stone slabs, laid along the train
                // The joints are 5 apart at y 396 and 76 apart at y 664. Carried on upwards they
                // would meet near y 377, close to the point that the arches shrink to.
                for (int i = -12; i <= 12; i++) drawn(curve({{480. + i * 5, 396}, {480. + i * 76, 664}}), {0x8c4c38, .55}, 2.6)(c);
                for (double y = 404, gap = 5; y < 660; y += gap, gap *= 1.34)
                    all({drawn(curve({{-220, y}, {1180, y}}), {0x8c4c38, .55}, .6 + gap * .05),
                        drawn(curve({{-220, y + 2}, {1180, y + 2}}), {0xfff4d8, .5}, gap * .05)})(c);
            })(scene);
    Figure engine(scene);
    // The funnel reaches down to y 232 and the boiler starts at 184, so the boiler, added next,
    // hides the funnel's foot.
    engine.add(matter::cast(metal::brass), blob("448,150 | 440,116 | 520,116 | 512,150 | 506,232 | 454,232 |"));
    engine.add(matter::lacquer(12), disc({480, 322}, 138), around({480, 300}, 150, {0x1c8468, 0x0c4438, 0x04201c}));
    engine.add(matter::forged(metal::brass, 6), ring({480, 322}, 142, 128));
    for (int i = 0; i < 16; i++) engine.add(matter::cast(metal::gold), disc(Point{480, 322} + dial(i * pi / 8, 116), 5));
    place(scene, engine.canvas, 4);
    for (const auto& [x, y, wide, seed] : {std::tuple{250., 420., 210., 3}, {710., 410., 210., 5}, {110., 520., 240., 8}, {850., 520., 240., 9},
                                           {330., 190., 130., 12},
                                           {650., 180., 140., 14}, {480., 130., 120., 17}})
        vapour(scene, {.middle = {x, y}, .halfWidth = wide, .halfHeight = wide * .46, .lit = 0xffffff, .shaded = 0xe8b8b0, .strength = .7, .seed = seed});
    glowSpot(scene, {480, 320}, 600, {0xff9838, .2});
    // Three glows on one centre, each smaller and stronger, make a hot core with a wide soft edge.
    // They come after the steam so that the light lies over it.
    for (const auto& [reach, strength] : {std::pair{430., .34}, {170., .6}, {84., 1.}}) glowSpot(scene, {480, 300}, reach, {0xffd890, strength});
    Figure platform(scene);
    // A post of 420 on a foot at 600 ends at y 180. The glow below is set at 196 by hand and has
    // to be moved when the post's height changes.
    for (const double x : {64., 896.}) lampPost(platform, {x, 600}, 420, metal::iron, 0xffd880);
    place(scene, platform.canvas, 3);
    for (const double x : {64., 896.}) glowSpot(scene, {x, 196}, 130, {0xffb850, .7});
    // The grading comes last because it has to work on the whole picture, glows included. Only
    // then does the scene go onto the canvas underneath.
    grade(scene, .1, 1.08, .08);
    scene.put(under);
}

// A piece of the halo: a spoke of an engine's wheel, with its piece of the rim.
static void wheelSpoke(cairo_t* c, int) {
    painted(strand({dial(0, 16), dial(0, 84)}, 13, 7), around({0, 0}, 98, {{0, {0xfffae0, .36}}, {1, {0xffc070, .17}}}))(c);
    // Each arc covers pi / 14 on either side of the spoke, a fourteenth of the circle. This has to
    // match the 14 pieces asked for in winScenery, or the rim would show gaps or, being
    // translucent, overlaps.
    drawn(arc({0, 0}, 88, -pi / 2 - pi / 14, -pi / 2 + pi / 14), {0xffd898, .2}, 11)(c);
    drawn(arc({0, 0}, 20, -pi / 2 - pi / 14, -pi / 2 + pi / 14), {0xfff4d0, .29}, 7)(c);
}

static void punchedTicket(cairo_t* c) {
    painted(plate(-20, -10, 40, 20, 3), along({-20, 0}, {20, 0}, {0xfff4d8, 0xffc878}))(c);
    drawn(plate(-17, -7.4, 34, 14.8, 1), 0xb83828, 1.4)(c);
    painted(star({-7, 0}, 5, 5, 2.2), 0xb83828)(c);
    painted(disc({9, 0}, 3), 0x5c2018)(c);
}

// The board for the amount won: an enamelled sign, like those with a station's name.
static void enamelSign(Figure& board, const Area& field) {
    // Three plates, each smaller than the last, leave rims of 7 and 9 around the green middle.
    board.add(matter::lacquer(6), plate(field.grown(21), 20), 0xfff8e8);
    board.add(matter::enamel, plate(field.grown(14), 15), 0xb82c24);
    board.add(matter::lacquer(4), plate(field.grown(5), 10), darkerAtEdges(field, 0x145c48));
    board.mark(drawn(plate(field.grown(5), 10), 0xfff0d0, 3));
    for (const double x : {field.x - 6, field.x + field.w + 6})
        for (const double y : {field.y - 6, field.y + field.h + 6}) rivet(board, {x, y}, 8, metal::brass);
}

// The number alone decides how a case looks, so a case is the same each time it is drawn. Number 4
// gives hide 3, half width 37, half height 23 and no tilt. The looks repeat after 30 numbers. The
// number must not be negative, as it picks from the table.
static void luggage(Figure& heap, Point middle, int number) {
    constexpr std::uint32_t hides[] = {0xb05c28, 0x286c88, 0xd8a048, 0x8c2c34, 0x4c7848};
    const Colour hide = hides[number * 2 % 5];
    const double half = 32 + number % 3 * 5, high = 23 + number % 2 * 5;
    const auto placed = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, (number * 3 % 5 - 2) * .05), middle); };
    heap.add(matter::hide, placed(wire({{-9, -high}, {-7, -high - 8}, {7, -high - 8}, {9, -high}}, 4.4)), 0x5c2c14);
    // The straps are 90 long, more than the tallest case at 28 * 2 + 10 = 66, so they cross every
    // size.
    heap.add(matter::lacquer(5), placed(plate(-half, -high, half * 2, high * 2 + 10, 6)), hide,
             painted(placed(together({plate(-half * .62, -high, 8, 90), plate(half * .62 - 8, -high, 8, 90)})), hide * .5));
    // A strap is 8 wide, so the 4 puts the buckle on its middle line.
    for (const double x : {-half * .62 + 4, half * .62 - 4}) heap.add(matter::cast(metal::brass), placed(plate(x - 5, -high * .3, 10, 8, 2)));
}

static void steamAndLuggage(cairo_t* c) {
    heapOf(60, 78, luggage)(c);
    // The steam comes after the heap and veils the foot of the luggage.
    Layer steam(c);
    for (const auto& [x, y, wide] : {std::tuple{300., 84., 120.}, {60., 92., 130.}, {180., 96., 120.}})
        vapour(steam, {.middle = {x, y}, .halfWidth = wide, .halfHeight = 24, .lit = white, .shaded = 0xd8b0a0, .strength = .9, .seed = int(x)});
    steam.put(c);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(14, wheelSpoke), .shower = tumbling(punchedTicket), .board = boardOf(enamelSign),
            .jackpotOrnament = {ornament::gears({&metal::steel, &metal::brass, &metal::iron}), signs::arched},
            .ground = steamAndLuggage};
}

}  // namespace art::slot_quenmarel
