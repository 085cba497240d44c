// The background of the reels: a white beach by day and, in free games, on the night of a party.
#include "media/parts/Flames.h"
#include "media/parts/Plants.h"
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_islavent/Symbols.h"

namespace art::slot_islavent {

// A monkey on a palm tree.
static void monkey(Figure& beach, Point at) {
    constexpr double size = 1.2;
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), at); };
    constexpr Colour coat = 0xb8642c, face = 0xffe0b0;
    beach.add(matter::fur, placed(wire("12,34 26,48 32,36 24,30", 5)), coat);
    beach.add(matter::fur, placed(together({oval({10, 18}, 14, 21), wire("8,30 -8,36 -16,30", 9), wire("8,10 -8,4 -16,10", 8)})), coat,
              painted(placed(oval({14, 20}, 7, 13)), face));
    for (const double side : {-1., 1.}) beach.add(matter::fur, placed(disc({12 + side * 17, -14}, 6.4)), coat,
                  painted(placed(disc({12 + side * 17, -14}, 3.6)), face));
    beach.add(matter::fur, placed(disc({12, -15}, 16.5)), coat,
              painted(placed(together({disc({7, -17}, 7.4), disc({17, -17}, 7.4), oval({12, -7}, 11, 8)})), face));
    for (const double x : {7.4, 16.6}) beach.mark(all({painted(placed(oval({x, -17}, 2.7, 3.6)), 0x28100c), painted(placed(disc({x - .8, -18.4}, 1)), white)}));
    beach.mark(all({painted(placed(blob("5,-8 | 12,-6 19,-8 | 12,2")), 0x98182c), painted(placed(oval({12, -11}, 2.2, 1.4)), 0x582010)}));
}

// A surfboard that stands upright in the sand.
static void surfboard(Figure& beach, Point middle, double lean, Colour colour, Colour stripe) {
    const auto placed = [&](const Shape& shape) { return turned(moved(shape, middle), middle, lean); };
    const Shape board = placed(blob("0,-92 | 17,-62 22,-10 18,50 10,82 0,88 -10,82 -18,50 -22,-10 -17,-62"));
    beach.add(matter::lacquered, board, colour, all({painted(placed(plate(-30, -34, 60, 13)), white), painted(placed(plate(-30, -16, 60, 26)), stripe),
                                                     painted(placed(plate(-30, 15, 60, 7)), white), drawn(placed(curve("0,-92 0,88")), {0xffffff, .8}, 2.4),
                                                     drawn(board, white, 5)}));
    blossom(beach, middle + Point{0, 46}, 13, white);
}

// Torches, and strings of paper lamps.
static void party(Figure& beach) {
    for (const double x : {34., 924.}) {
        beach.lamp({x, 330}, 130, {0xff9028, .7});
        beach.add(matter::wood, wire({{x, 350}, {x, 500}}, 8), 0xd0904c, drawn(rungs({{x, 350}, {x, 500}}, 12, 12, 6, 0), 0x603010, 2));
        bonfire(beach, {x, 352}, 30, 62, x * .01);
        beach.add(matter::cast(metal::copper), blob({{x - 15, 346, corner}, {x + 15, 346, corner}, {x + 7, 366, corner}, {x - 7, 366, corner}}));
    }
    for (const Line& cord : {Line("-6,118 26,142 70,126"), Line("890,126 934,142 966,118")}) {
        beach.mark(drawn(curve(cord), 0x201030, 1.6));
        int number = 0;
        for (const Point at : placesAlong(cord, 22)) {
            const Colour paper = number % 3 == 0 ? 0xff5070 : number % 3 == 1 ? 0xffc030 : 0x50e0a8;
            beach.add(matter::paper, oval(at + Point{0, 13}, 11, 12), around(at + Point{0, 12}, 14, {{0, mix(paper, white, .8)}, {1, paper}}),
                      drawn(rungs({at + Point{0, 2}, at + Point{0, 25}}, 24, 24, 4, 0), {0x601030, .4}, 1));
            beach.lamp(at + Point{0, 13}, 26, alpha(paper, .7));
            number++;
        }
    }
}

void scene(cairo_t* under, bool night) {
    const Point moon{56, 158};
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, night ? Tones{0x0c1058, 0x3c2c98, 0xd060a0} : Tones{0x20a0f0, 0xa8ecff, 0xffffff},
        {night ? moon : Point{640, 20}, night ? 0xffe0b0u : 0xfffce0u, .8},
        {.colour = night ? 0x5840a0u : 0xffffffu, .amount = .35, .lowest = 260});
    if (night) stars(scene, 200, 240), fullMoon(scene, moon, 42, 0xfff4d0, 0xf0c898);
    sea(scene, {270, 440, night ? 0x5048a8u : 0x1088d0u, night ? 0x103080u : 0x68f8e0u, night ? moon : Point{930, 20}, night ? 0xffe8b0u : 0xffffffu});
    if (night) {
        SeededRandom random(5);
        glitter(scene, random, moon.x, 272, 404, 26, {0xfff0c0, .9}, 60);
    }
    ridge(scene, {.y = 408, .height = 12, .crest = white, .foot = white, .roughness = .5});
    ridge(scene, {.y = 420, .height = 10, .crest = night ? 0xffb070u : 0xfff8e0u, .foot = night ? 0x905068u : 0xf0d098u, .roughness = 0, .seed = 4});
    Figure beach(scene);
    palmTree(beach, {{26, 470}, {12, 260}, {44, 70}}, 26, 110, 0);
    palmTree(beach, {{930, 470}, {946, 260}, {904, 64}}, 26, 110, 0);
    monkey(beach, {26, 213});  // the monkey sits between the lines' numbers of two rows
    if (!night) surfboard(beach, {21, 398}, -.06, 0xff4060, 0xffd030), surfboard(beach, {940, 398}, .06, 0x18b8d8, 0xff9028);
    beach.stamp(placed(mirrored([](cairo_t* c) { drawnSymbol(c, toucan).put(c); }), {892, 210}, .42));
    if (night) tint(beach.canvas, filled({0x241860, .32}));
    beach.add(matter::wax, star({22, 482}, 5, 17, 7.4, .3), 0xff6048);
    scallop(beach, {938, 492}, 22, -1.7, 0xffa8b8);
    if (night) party(beach);
    place(scene, beach.canvas, 3);
    grade(scene, .12, 1.1, .05);
    scene.put(under);
}

}  // namespace art::slot_islavent
