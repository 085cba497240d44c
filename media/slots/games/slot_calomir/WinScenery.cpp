// The scenery of the win celebrations: the moon behind a garden's gate, with bats flying around it.
#include "media/parts/Eaves.h"
#include "media/parts/Plants.h"
#include "media/parts/CelebrationParts.h"
#include "media/parts/Scenery.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_calomir/Symbols.h"
#include "media/slots/WinSceneryParts.h"

namespace art::slot_calomir {

// The picture is built from far to near: sky, moon, bats, clouds, then the wall with its round
// opening, which hides whatever lies outside the gate.
static void festiveScene(cairo_t* under) {
    constexpr Point moon{480, 300};
    constexpr double gate = 424;
    Layer scene(under, winStage);
    sky(scene, {0x04143c, 0x0c4468, 0x208c80, 0x0c5c54}, {moon, 0xffd070, .9}, {.colour = 0x1c5c78, .amount = .42, .stretch = 4, .lowest = 470, .seed = 4});
    stars(scene, 180, 380);
    fullMoon(scene, moon, 196, 0xfff0a0, 0xf0a030);
    glowSpot(scene, moon, 330, {0xffc050, .5});
    Figure flight(scene);
    for (const auto& [x, y, half, beat] : {std::tuple{196., 70., 56., .5}, {764., 70., 56., -.3}})
        flyingBat(flight, {x, y}, half, beat);
    flight.outline({0x30040c, .9}, 1.4);
    place(scene, flight.canvas, 7);
    Figure clouds(scene);
    // The middle cloud is the largest and lowest and is drawn last, in front of the two beside it.
    // The gradient runs from .6 of the size above the centre to .4 below, so it scales with each
    // cloud.
    for (const auto& [x, y, size] : {std::tuple{250., 560., 150.}, {730., 570., 160.}, {480., 610., 190.}}) {
        const Shape cloud = cloudScroll({x, y}, size);
        clouds.add(matter::wax, cloud, down(y - size * .6, y + size * .4, {0xd0fff0, 0x48a898, 0x0c5458}));
    }
    clouds.canvas.put(scene);
    // The wall is one path of a plate and a circle. The circle is traced backwards because Cairo's
    // default winding rule leaves a hole where two outlines run in opposite directions; traced the
    // same way, it would be filled.
    const Shape opening = disc(winLight, gate), wall{[=](cairo_t* c) {
        plate(-20, -20, 1000, 680)(c);
        // Without a new sub-path, Cairo would join the plate's last point to the start of the arc
        // with a straight line.
        cairo_new_sub_path(c);
        cairo_arc_negative(c, winLight.x, winLight.y, gate, 2 * pi, 0);
    }};
    Figure garden(scene);
    garden.add(matter::stone, wall, around(winLight, 660, {{0, 0x28a078}, {.64, 0x1c7c60}, {1, 0x042c28}}));
    garden.add(matter::forged(metal::gold, 6), drawn(opening, white, 22));
    // The gold rim is 22 wide on radius 424 and ends at 435. This red one is 13 wide on radius 441
    // and begins at 434.5, so the two overlap by half a unit and no wall shows between them.
    garden.add(matter::lacquered, drawn(disc(winLight, gate + 17), 0xc8202c, 13));
    for (const char* bough : {"-10,250 46,170 60,90 150,34", "970,230 912,160 896,84 812,30"}) bloomingBough(garden, bough, 13, 15, 0xffa0c0);
    place(scene, garden.canvas, 10);
    motes(scene, 70, {60, 40}, {900, 600}, {0xffe8a0, 0xffc860}, 5);
    grade(scene, .14, 1.14, .08);
    scene.put(under);
}

// Even numbers give a larger bat further out, odd ones a smaller bat nearer in. The origin itself
// is moved up by `away`, so the bat can be drawn at 0,0, and the caller's matrix stays moved
// afterwards.
static void batOfLight(cairo_t* c, int number) {
    const double away = number % 2 ? 34 : 52;
    cairo_translate(c, 0, -away);
    painted(batShape({0, 0}, number % 2 ? 9 : 14, .3), {0xfff0a8, .55})(c);
}

// The shape is centred on the origin, so that it turns about its own middle when the context is
// rotated.
static void paperBat(cairo_t* c) {
    const Shape bat = batShape({0, 0}, 20, .2);
    painted(bat, along({-16, -10}, {16, 10}, {0xff6848, 0xe01c28, 0x9c0c20}))(c);
    painted(together({disc({-9, -2}, 2.2), disc({9, -2}, 2.2), leaf({0, 0}, {0, 6}, 1.6)}), 0xffd860)(c);
}

// Three plates lie inside one another, grown by 17, 6 and 3 units. The gold line is 4 wide and
// covers 4 to 8 units outside the field, so red lacquer shows on both sides of it.
static void goldenCorners(Figure& board, const Area& field) {
    board.add(matter::lacquer(6), plate(field.grown(17), 18), down(field.y - 17, field.y + field.h + 17, {0xd82830, 0x8c0c20}));
    board.add(matter::forged(metal::gold, 2), drawn(plate(field.grown(6), 10), white, 4));
    board.add(matter::lacquer(3), plate(field.grown(3), 9), darkerAtEdges(field, 0x6c1030));
    const Point middle = field.middle();
    for (const Point at : edgeOf(field.grown(6))) {
        // `x` and `y` point from the corner towards the middle, so one outline serves all corners
        // by mirroring. At the top left both are 1: the tile reaches 14 units outwards and 44
        // along each edge.
        const double x = at.x < middle.x ? 1 : -1, y = at.y < middle.y ? 1 : -1;
        const Shape tile = blob({{at.x - x * 14, at.y - y * 14, corner}, {at.x + x * 44, at.y - y * 14, corner}, {at.x + x * 30, at.y + y * 6},
                                 {at.x + x * 14, at.y + y * 14},
                                 {at.x + x * 6, at.y + y * 30}, {at.x - x * 14, at.y + y * 44, corner}});
        board.add(matter::forged(metal::gold, 3), tile, white, painted(batShape(at + Point{x * 6, y * 6}, 17, 0), 0xc01420));
    }
}

static void ingotOrPeach(Figure& heap, Point middle, int number) {
    // Numbers 0, 3, 6 and so on become peaches, the others ingots. The leaves are drawn before the
    // fruit, which covers their inner ends.
    if (number % 3) return ingot(heap, middle, 26, metal::gold);
    greenLeaf(heap, middle + Point{4, -10}, middle + Point{26, -20}, 6);
    greenLeaf(heap, middle + Point{-4, -10}, middle + Point{-24, -16}, 6);
    heap.add(matter::wax, moved(blob("0,19 | -17,10 -21,-4 -12,-18 | 0,-14 | 12,-18 21,-4 17,10"), middle),
             around(middle + Point{-5, 8}, 32, {0xfff0c0, 0xffa890, 0xf04868}));
    heap.mark(drawn(curve({middle + Point{0, -13}, middle + Point{4, 2}, middle + Point{0, 17}}), {0xc02850, .6}, 1.8));
}

WinScenery winScenery() {
    // Designated initialisers must keep the order in which WinScenery declares its members. The
    // local drawings are passed on as functions, so nothing is painted here.
    return {.scene = festiveScene, .halo = wheelOf(10, batOfLight), .shower = tumbling(paperBat), .board = boardOf(goldenCorners, 0x20040c),
            .jackpotOrnament = {ornament::fan(17, ornament::fold({{0xc0ffe0, 0x30b080, 0x0c5040}}, matter::porcelain, 0xffd860)), signs::arched},
            .ground = heapOf(40, 58, ingotOrPeach)};
}

}  // namespace art::slot_calomir
