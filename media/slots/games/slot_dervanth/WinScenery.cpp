// The scenery of the win celebrations: the evening after a joust. Tents shine like lanterns at a lake with swans.
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_dervanth/Symbols.h"
#include "media/slots/WinSceneryParts.h"

namespace art::slot_dervanth {

// Builds the background from back to front in a layer of its own and supplies the loose pieces
// that go with it; winScenery() at the end ties them together. The background is a complete
// picture, whereas the lance, the feather, the board and the hedge are drawn in small coordinates
// of their own and handed over as functions. In the background the order carries the effect: what
// the lake should mirror is painted before the reflection, and the swans and drifting lights
// follow it. Random generators start from fixed seeds, so a repeated drawing gives the same
// picture.
static void festiveScene(cairo_t* under) {
    constexpr double shore = 462;
    Layer scene(under, winStage);
    sky(scene, {{0, 0x1c1450}, {.3, 0x6c3490}, {.55, 0xf07890}, {.72, 0xffd098}, {1, 0xffd098}}, {winLight + Point{0, 40}, 0xffd890, .9},
        {.colour = 0xd85c90, .amount = .36, .stretch = 6, .lowest = 360, .seed = 5});
    stars(scene, 120, 200);
    ridge(scene, {.y = 424, .height = 50, .width = 130, .crest = 0x5c3878, .foot = 0xa85c88, .fade = 60, .seed = 6});
    ridge(scene, {.y = 450, .height = 12, .width = 90, .crest = 0x2c2848, .foot = 0x2c2848, .roughness = .4, .seed = 2});
    // The two small tents stand behind the shore line at 462, the two large ones in front of it
    // with their feet at 474. The large ones come last so that they overlap what is further away.
    for (const auto& [x, foot, size, stripe] : {std::tuple{262., 456., .62, 0xf0a028u}, {704., 456., .66, 0x3090c8u}, {100., 474., 1.9, 0x2058d8u},
                                                {862., 474., 1.9, 0xd01c38u}}) {
        // The light sits 74 units above the foot at size 1. For a large tent that is 474 - 74 *
        // 1.9 = 333.4.
        const Point heart{x, foot - 74 * size};
        Figure tent(scene);
        pavilion(tent, {x, foot}, size, stripe);
        // Warm in the middle and dark violet towards the rim, this makes the cloth look lit from
        // within. It comes before the outline, which therefore keeps its own colour.
        tint(tent.canvas, filled(around(heart, 130 * size, {{0, {0xfff0a0, .5}}, {.45, {0xffa038, .3}}, {1, {0x28104c, .66}}})));
        tent.outline({0x200c38, .8}, 1.2);
        tent.canvas.put(scene);
        // This goes into the scene and not into the tent's canvas, so the light also spills over
        // the surroundings.
        glowSpot(scene, heart, 190 * size, {0xff9838, .4});
    }
    reflect(scene, shore, .96, 4);
    // Darkens the mirrored picture so that it reads as deep water. The cover grows from .55 at the
    // shore to .8 at 640.
    painted(plate(0, shore, 960, 180), down(shore, 640, {{0, {0x482468, .55}}, {1, {0x180c48, .8}}}))(scene);
    SeededRandom random(9);
    glitter(scene, random, 480, shore + 4, 610, 130, 0xffc070, 40);
    // The swans lie so low that no board cuts through them: a board ends above them, and the name of a prize hides them
    // completely.
    const auto afloat = [](Point breast, double size, double wings) {
        // Captures by value, because the returned function runs after the parameters of afloat are
        // gone.
        return [=](cairo_t* c) {
            Figure bird(c, winStage);
            swan(bird, breast, size, wings);
            place(c, bird.canvas, 6);
        };
    };
    afloat({366, 584}, .9, .25)(scene);
    // Mirrored at the middle of the 960 wide stage: 352 becomes 608, and this swan faces right,
    // away from the first one.
    mirrored(afloat({352, 585}, .84, .5), 480)(scene);
    motes(scene, 80, {0, 160}, {960, 620}, {0xffe0a0, 0xffc0d8}, 5);
    grade(scene, .12, 1.14, .08);
    scene.put(under);
}

// One spoke of the halo, lying along the x axis and starting 8 units out. Odd numbers give a short
// lance of 50 and even ones a long lance of 68; the even count of twelve in winScenery() lets the
// two lengths alternate all the way round. The widening between 20 and 24 is the hand guard.
static void lanceOfLight(cairo_t* c, int number) {
    const double far = number % 2 ? 50 : 68;
    const Paint light = along({8, 0}, {far, 0}, {{0, {0xfff8e0, .4}}, {1, {0xffe8a8, .6}}});
    painted(together({facet({{8, -1.4}, {20, -1.8}, {20, -5}, {24, -4}, {far, -.6}, {far, .6}, {24, 4}, {20, 5}, {20, 1.8}, {8, 1.4}}), disc({far, 0}, 1.8)}),
            light)(c);
}

static void swansFeather(cairo_t* c) {
    painted(blob("-18,6 | -8,-6 8,-11 20,-9 | 16,1 4,8 -10,9"), along({-16, 8}, {18, -10}, {0xc8d0f0, 0xffffff, 0xffffff}))(c);
    drawn(curve("-22,10 -12,3 4,-3 16,-8"), 0x8c94c0, 1.5)(c);
    drawn(together({curve("-4,1 2,6"), curve("6,-4 12,1"), curve("-2,0 -4,-6")}), {0x98a0cc, .6}, 1)(c);
}

// The outline runs clockwise: along the top, down the right side, then back along the foot in
// scallops from right to left. The last scallop ends at the left edge, where the shape closes.
static void scallopedPennant(Figure& board, const Area& field) {
    const double left = field.x - 8, right = field.x + field.w + 8, foot = field.y + field.h;
    Line edge{{left, field.y - 6, corner}, {right, field.y - 6, corner}, {right, foot, corner}};
    // A scallop is about 66 wide, and the rounded count makes them fit exactly. A field 400 wide
    // gives 6 scallops over 416 units, each 69.3 wide. The count is at least 1 from a width of 33
    // on.
    const int scallops = int(std::round(field.w / 66));
    const double wide = (right - left) / scallops;
    for (int i = 0; i < scallops; i++) {
        const double from = right - i * wide;
        edge.push_back({from - wide * .16, foot + 14});
        edge.push_back({from - wide / 2, foot + 22});
        edge.push_back({from - wide * .84, foot + 14});
        edge.push_back({from - wide, foot, corner});
    }
    board.add(matter::lacquer(3), blob(edge), darkerAtEdges(field, 0x24489c), drawn(blob(edge), 0xf0c048, 9));
    board.add(matter::cast(metal::silver), wire({{left - 12, field.y - 9}, {right + 12, field.y - 9}}, 10));
    for (const double x : {left - 12, right + 12}) board.add(matter::cast(metal::gold), disc({x, field.y - 9}, 9));
    // Nine loops, the first 18 units from the left end and the last 18 from the right. That margin
    // keeps rounding errors in the sum from losing the last one. They come after the rod so that
    // they wrap over it.
    for (double x = left + 18; x < right; x += (right - left - 36) / 8) board.add(matter::silk, plate(x - 7, field.y - 17, 14, 16, 4), 0xd82038);
}

static void roseHedge(cairo_t* c) {
    Layer hedge(c, {-20, -40, 460, 140});
    SeededRandom random(6);
    // The bushes shrink and sink towards the right, so the hedge tapers off. Each gets a dark mass
    // first and then sparser bright leaves on top.
    for (const auto& [x, y, half] : {std::tuple{20., 56., 60.}, {110., 66., 54.}, {200., 76., 44.}, {290., 84., 32.}, {360., 90., 22.}}) {
        foliage(hedge, random, {x, y}, half * 1.1, half * .8, 220, 9, 0x04201c, 0x2c8048, {300, -60});
        foliage(hedge, random, {x, y + 4}, half, half * .6, 90, 8, 0x105030, 0x90dc68, {300, -60});
    }
    hedge.put(c);
    // The roses have a figure of their own so that the dark outline follows the flowers and not
    // the leaves.
    Figure roses(c, Area{-20, -40, 460, 140});
    for (const auto& [x, y, size, colour] : {std::tuple{26., 32., 23., 0xf02850u}, {84., 50., 19., 0xfff4f0u}, {40., 76., 20., 0xff88a8u},
                                             {138., 40., 17., 0xf02850u},
                                             {142., 78., 21., 0xf02850u}, {200., 62., 18., 0xfff4f0u}, {258., 74., 16., 0xf02850u},
                                             {314., 82., 12., 0xff88a8u}})
        rose(roses, {x, y}, size, colour, x);
    roses.outline({0x28040c, .9}, 1);
    place(c, roses.canvas, 3);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(12, lanceOfLight), .shower = tumbling(swansFeather), .board = boardOf(scallopedPennant, 0x100c2c),
            .jackpotOrnament = {ornament::fan(17, ornament::fold({{0xb0c0ff, 0x3858d0, 0x142070}, {white, 0xf0ecff, 0xa8a0d0}}, matter::silk, 0xffd860)), signs::cut},
            .ground = roseHedge};
}

}  // namespace art::slot_dervanth
