// The scenery of the win celebrations: a ballroom at midnight, where one couple still dances on the gallery.
#include "media/parts/Architecture.h"
#include "media/parts/Plants.h"
#include "media/parts/CelebrationParts.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_lissoma/Palette.h"
#include "media/slots/games/slot_lissoma/Symbols.h"

namespace art::slot_lissoma {

// The numbers are captured by copy because the path is built after this call has returned. Half
// the width is also the radius of the arch: with foot 470, half 236 and height 446 the arc's
// centre lies at y 260 and its top at 24, which is foot less height.
static Shape tallWindow(double x, double foot, double half, double high) {
    return {[=](cairo_t* c) {
        // Without a new sub-path, cairo_arc would first draw a line from whatever point the
        // context was left at.
        cairo_new_sub_path(c);
        cairo_arc(c, x, foot - high + half, half, pi, 2 * pi);
        cairo_line_to(c, x + half, foot);
        cairo_line_to(c, x - half, foot);
        cairo_close_path(c);
    }};
}

static void festiveScene(cairo_t* under) {
    constexpr Point moon{480, 250};
    constexpr double floor = 470;
    Layer scene(under, {0, 0, 960, 640});
    filled(around({480, 320}, 640, {{0, 0xd85898}, {.4, 0x8c2870}, {.8, 0x3c1048}, {1, 0x1c0828}}))(scene);
    // Behind the great window the garden lies in moonlight.
    const Shape glass = tallWindow(480, floor, 236, 446);
    // The garden gets a layer of its own and reaches the scene through the clip, so nothing of it
    // shows on the walls. The frame is drawn later on the same shape and covers the edge of the
    // clip.
    clipped(glass, [&](cairo_t* c) {
        Layer garden(c, Area{0, 0, 960, 640});
        sky(garden, {{0, 0x24288c}, {.4, 0x7c68d8}, {.75, 0xffb0d8}, {1, 0xffd8c8}}, {moon, 0xffe8f0, 1},
            {.colour = 0xc898f0, .amount = .25, .stretch = 4, .lowest = 330});
        fullMoon(garden, moon, 132, 0xfffbf0, 0xf0c8e0);
        ridge(garden, {.y = 410, .height = 30, .width = 70, .crest = 0x7850a8, .foot = 0x50307c, .roughness = .4});
        garden.put(c);
    })(scene);
    Figure hall(scene);
    hall.light = candleLight();
    const Matter rose = matter::cast(metal::roseGold);
    hall.add(rose, drawn(glass, white, 15));
    for (const double x : {362., 598.}) hall.add(rose, wire({{x, floor}, {x, 68}}, 7));
    hall.add(rose, wire({{244, 262}, {716, 262}}, 7));
    // The gallery with its own lit window.
    hall.add(matter::cast(metal::roseGold), drawn(tallWindow(866, 306, 74, 262), white, 10));
    hall.mark(tallWindow(866, 306, 74, 262), around({866, 200}, 170, {0xfffbe0, 0xffc878, 0xf07870}));
    hall.canvas.put(scene);
    // The hall with its lit window must be in the scene before the couple, who stand in front of
    // that window, and the balustrade comes later so that it stands before them.
    backlit(scene, [](cairo_t* c) { couple(c, {858, 304}, 196, -.05, 0xff4a88); }, {0x380c38, .84}, {0xfff0c0, 1}, {1.6, -.6});
    Figure front(scene);
    front.light = candleLight();
    // Balusters run from y 306 to 366. The rail from 298 to 311 and the stone slab from 362 on are
    // added afterwards to cover both ends.
    for (double x = 778; x < 980; x += 27) front.add(rose,
        blob({{x - 4, 306}, {x - 9, 332}, {x - 4, 350}, {x - 7, 366}, {x + 7, 366}, {x + 4, 350}, {x + 9, 332}, {x + 4, 306}}));
    front.add(rose, plate(762, 298, 230, 13, 5));
    front.add(matter::stone, plate(752, 362, 240, 22, 4), down(362, 384, {0xffc8d8, 0x8c3c78}));
    curtain(front, -60, 178, -10, floor + 20, 0xb81850, false);
    chandelier(front, {118, -10}, 122, 176, metal::roseGold);
    front.canvas.put(scene);
    glowSpot(scene, {118, 130}, 210, {0xffb060, .6});
    // The floor is painted over all that hangs below y 470, such as the curtain's lower end. The
    // reflection has to follow it, or the floor would hide it, and the motes come after both.
    painted(plate(0, floor, 960, 170), down(floor, 640, {0xc86098, 0x2c0c3c}))(scene);
    reflect(scene, floor, .55, 2);
    motes(scene, 60, {0, 40}, {960, 560}, {0xffe0b0, blushPink}, 4.4);
    grade(scene, .14, 1.1, .08);
    scene.put(under);
}

static void laceLoop(cairo_t* c, int) {
    const Colour thread{0xffe4f0, .34};
    for (const auto& [far, half] : {std::pair{30., 10.}, {56., 14.}, {82., 15.}}) {
        drawn(oval({far, 0}, half * .8, half), thread, 2.4)(c);
        painted(disc({far, 0}, half * .3), thread)(c);
    }
    // The wheel has 14 loops, so the step between them is pi/7, and a heart at half of that sits
    // midway between two loops. This angle must change along with the number given to the wheel.
    painted(heart(polar({0, 0}, pi / 14, 70), 6), thread)(c);
}

static void rosePetal(cairo_t* c) {
    painted(blob("-19,2 | -12,-12 4,-15 18,-6 | 20,2 8,13 -8,12"), around({-6, -6}, 30, {0xffc0d8, 0xf03c78, 0xa01048}))(c);
    drawn(curve("-17,2 0,-2 16,-3"), {0xffe0ec, .6}, 1.6)(c);
}

// The amount won stands on a mirror in a silver frame.
static void silverMirror(cairo_t* c, const Area& field) {
    Figure board(c, field.grown(34));
    board.light = candleLight();
    const Area rim = field.grown(15);
    std::vector<Shape> scrolls{plate(rim, 24)};
    // For a rim 560 wide the step is 40, and x runs from 40 to 520 within the rim: 13 scrolls on
    // both edges. The limit lies 10 beyond the last one, so rounding cannot drop it. The step is
    // positive only if the rim is wider than 80.
    for (double x = rim.x + 40; x < rim.x + rim.w - 30; x += (rim.w - 80) / 12)
        for (const double y : {rim.y, rim.y + rim.h}) scrolls.push_back(oval({x, y}, 15, 5));
    board.add(matter::forged(metal::silver, 6), together(scrolls));
    board.add(matter::cast(metal::roseGold), drawn(plate(field.grown(5), 16), white, 4));
    board.add(matter::enamel, plate(field.grown(3), 15), around(field.middle(), field.w * .6, {0x6c1c58, 0x400e3c, 0x1c0620}), [&](cairo_t* c) {
        // The upper ends are shifted right by half the field's height, which makes the stripes
        // slant, and they run 9 past the field so that their ends do not show on the glass.
        for (const auto& [x, wide] : {std::pair{.1, 60.}, {.24, 18.}})  // stripes of light, as a mirror reflects them
            painted(facet({{field.x + field.w * x + field.h * .5, field.y - 9}, {field.x + field.w * x + field.h * .5 + wide, field.y - 9},
                {field.x + field.w * x + wide - 30, field.y + field.h + 9}, {field.x + field.w * x - 30, field.y + field.h + 9}}), {0xffd0f0, .07})(c);
    });
    for (const double x : {rim.x + 10, rim.x + rim.w - 10})
        for (const double y : {rim.y + 10, rim.y + rim.h - 10}) {
            for (const double turn : {.2, 1.4, 2.9, 4.4}) greenLeaf(board, {x, y}, polar({x, y}, turn, 31), 7);
            rose(board, {x, y}, 20, 0xf0386a, x);
        }
    board.outline({0x20061c, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void thrownRoses(Figure& heap, Point at, int number) {
    const Colour colours[] = {0xe8204c, 0xff86b4, 0xfff0e4, 0xf0386a};
    greenLeaf(heap, at, at + dial(number * 1.7, 34), 8);
    // The number varies size and colour without chance, so a rose looks the same on a redraw.
    // Number 5 gives radius 20 + 2 * 3 = 26 and colour 15 % 4 = 3. Numbers must not be negative,
    // since they lead to an index.
    rose(heap, at, 20 + number % 3 * 3, colours[number * 3 % 4], number);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(14, laceLoop), .shower = tumbling(rosePetal), .board = silverMirror,
            .jackpotOrnament = {ornament::fan(17, ornament::fold({hue::pink, {white, 0xffe8f4, 0xd098b8}}, matter::silk, 0xffd860)), signs::pointed},
            .ground = heapOf(36, 66, thrownRoses)};
}

}  // namespace art::slot_lissoma
