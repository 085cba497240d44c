// The scenery of the win celebrations: the lit window of the closed toyshop, full of toys that look out.
#include "media/parts/Bulbs.h"
#include "media/parts/Cheering.h"
#include "media/parts/Scenery.h"
#include "media/slots/WinSceneryParts.h"
#include "media/slots/games/slot_palvorin/Symbols.h"

namespace art::slot_palvorin {

// Everything is painted into a layer of its own, from back to front, and reaches `under` in the
// last step, so the final grading works on the scene alone.
static void festiveScene(cairo_t* under) {
    Layer scene(under, winStage);
    filled(around(winLight, 580, {{0, 0xfffbe0}, {.25, 0xffd878}, {.55, 0xf07848}, {.85, 0x9c2858}, {1, 0x4c1448}}))(scene);
    rays(scene, winLight, 0xfff0b0, .5, 460);
    const auto toys = [&](std::initializer_list<std::tuple<int, double, double, double>> shown, double dark) {
        Figure shop(scene);
        // The shelves of a whole row go in before its toys, so no shelf can cover a neighbour's
        // toy. Each is 180 wide and centred on its toy: at x 262 it spans 172 to 352, at x 372 it
        // spans 282 to 462, and the overlap makes one long board.
        for (const auto& [kind, x, foot, zoom] : shown) shop.add(matter::lacquer(3), plate(x - 90, foot - 2, 180, 13, 3), 0xc07058);
        for (const auto& [kind, x, foot, zoom] : shown) zoomed(shop, {0, 0}, {x, foot}, zoom, [&](Figure& shop) { toyOnShelf(shop, {0, 0}, kind); });
        shop.outline({0x481430, .9}, 1.6);
        // The tint follows the outline, so the outlines take on the dusk as well.
        tint(shop.canvas, filled(around(winLight, 640, {{0, {0xffa040, .1}}, {1, {0x3c1048, dark}}})));
        place(scene, shop.canvas, 5);
    };
    // The far row must come first, being smaller (zoom 1.6 to 2) and tinted more strongly at the
    // rim (.5 against .34); the near row is then placed over it.
    toys({{3, 262, 226, 1.6}, {6, 372, 226, 1.9}, {1, 480, 226, 2.}, {2, 592, 226, 1.7}, {5, 704, 226, 1.9}}, .5);
    toys({{5, 92, 420, 2.6}, {4, 868, 420, 2.5}, {0, 82, 272, 2.1}, {7, 880, 272, 2.1}}, .34);
    // The window's frame as seen from the street, with an awning and a string of lights.
    Figure front(scene);
    for (const double x : {-14., 950.}) front.add(matter::lacquer(5), plate(x, 60, 24, 600, 3), 0x186878);
    // Sixteen stripes of 60 cover x 0 to 960. Change the count and the width together.
    for (int stripe = 0; stripe < 16; stripe++)
        front.add(matter::cloth, plate(stripe * 60., 30, 60, 84, 26), down(60, 114, stripe % 2 ? Tones{0xd8c0e0, 0xfff4f0} : Tones{0x981850, 0xf04888}));
    place(scene, front.canvas, 6);
    Figure lights(scene);
    bulbString(lights, "-10,118 120,136 240,122 360,138 480,124 600,138 720,122 840,136 970,118", 40, 6.4, {0xffd860, 0x7ff0d0, 0xff80b8});
    lights.canvas.put(scene);
    grade(scene, .08, 1.08, .08);
    scene.put(under);
}

// A piece of the halo: a blade of a camera's shutter.
static void shutterBlade(cairo_t* c, int number) {
    // The gradient ends at 98, just past the outer corners at 97, so the blade has nearly faded at
    // its rim. Odd and even numbers differ in tint, which calls for an even count of blades if
    // neighbours are to differ all round.
    painted(facet({dial(0, 22), dial(.9, 34), dial(.95, 97), dial(.2, 97)}), around({0, 0}, 98,
            {{0, {0xffffff, .35}}, {.6, {number % 2 ? 0xfff0b0u : 0xffd0e0u, .21}}, {1, {0xffb0c0, .02}}}))(c);
    drawn(curve({dial(0, 22), dial(.2, 97)}), {0xffffff, .23}, 2)(c);
}

static void printedPhoto(cairo_t* c) {
    painted(plate(-16, -18, 32, 37, 2), 0xfffaf4)(c);
    painted(plate(-13, -15, 26, 24, 1), down(-15, 9, {0x58c8f8, 0xd8f4ff}))(c);
    painted(oval({0, 1}, 8, 8), 0xf0a048)(c);
    painted(together({disc({-7, -6}, 3.6), disc({7, -6}, 3.6)}), 0xd88030)(c);
    painted(together({disc({-3, 0}, 1.3), disc({3, 0}, 1.3)}), 0x301018)(c);
}

// The board for the amount won: a page of a photograph album, held at its corners.
static void albumPage(Figure& board, const Area& field) {
    board.add(matter::paper, plate(field.grown(21), 4), 0xfff4e8);
    for (double x = field.x - 16; x < field.x + field.w + 18; x += 12)  // the page's rough edge
        for (const double y : {field.y - 21, field.y + field.h + 21}) board.mark(disc({x, y}, 3), 0xe8c8c0);
    board.add(matter::lacquer(3), plate(field.grown(7), 3), darkerAtEdges(field, 0x8c2460));
    for (const double side : {-1., 1.})
        for (const double end : {-1., 1.}) {
            // The tip lies 12 outside the field, between the panel's edge at 7 and the page's at
            // 21. The signs turn both legs of 44 inwards, so each corner hides 44 - 24 = 20 units
            // along the field's own edges.
            const Point tip = field.middle() + Point{side * (field.w / 2 + 12), end * (field.h / 2 + 12)};
            board.add(matter::paper, facet({tip, tip - Point{side * 44, 0}, tip - Point{0, end * 44}}), 0x28c0b0);
            board.mark(drawn(curve({tip - Point{side * 33, 0}, tip - Point{0, end * 33}}), {0xffffff, .7}, 2.4));
        }
}

static void toyBrick(Figure& heap, Point middle, int number) {
    constexpr std::uint32_t colours[] = {0xf84050, 0x28a8f0, 0xffc028, 0x38b848, 0xb060e8};
    // Steps of 3 through 5 colours use all five before one returns: 0, 3, 1, 4, 2. The lean has
    // seven values from -.39 to .39; number 1 gives (5 - 3) * .13 = .26. The number must not be
    // negative, or the index leaves the array.
    block(heap, middle, 42, colours[number * 3 % 5], (number * 5 % 7 - 3) * .13);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(8, shutterBlade), .shower = tumbling(printedPhoto), .board = boardOf(albumPage),
            .jackpotOrnament = {ornament::fan(17, ornament::cane({0xe82040, 0x2878f0, 0xffb010, 0x28b048})), signs::rounded},
            .ground = heapOf(44, 86, toyBrick)};
}

}  // namespace art::slot_palvorin
