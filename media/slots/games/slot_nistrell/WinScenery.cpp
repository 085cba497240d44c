// The scenery of the win celebrations: the town of sweets at dusk. The clock and all windows are lit.
#include "media/parts/Scenery.h"
#include "media/slots/WinSceneryParts.h"
#include "media/slots/games/slot_nistrell/Symbols.h"

namespace art::slot_nistrell {

// Stacks the clock from back to front round `heart`: tower, dark disc, gold ring, lit face, rim of
// sweets. The radii depend on each other: the face of 228 covers the inner edge of the ring, and
// the sweets at 247 still fit on the disc of 262. The shading of tower and disc uses fixed stage
// coordinates, so it does not follow if `heart` moves.
static void greatClock(Figure& tower) {
    static constexpr Point heart = winLight;
    tower.add(matter::lacquer(8), plate(heart.x - 190, heart.y, 380, 400, 4), along({290, 0}, {670, 0}, {0x8c4c2c, 0x5c2c18, 0x2c1010}));
    tower.add(matter::lacquer(10), disc(heart, 262), along({220, 70}, {740, 600}, {0x9c5c38, 0x5c2c18, 0x2c1010}));
    tower.add(matter::cast(metal::gold), drawn(disc(heart, 232), white, 9));
    tower.add(matter::enamel, disc(heart, 228), around(heart, 230, {{0, 0xfffdf0}, {.7, 0xfff0b8}, {1, 0xffc468}}), [](cairo_t* c) {
        // The bars share their outer end at radius 216 (186 + 30). Every third is 52 long instead
        // of 34 and so reaches further inwards, to 164 instead of 182.
        for (int hour = 0; hour < 12; hour++)
            painted(moved(turned(plate(-9, -30, 18, hour % 3 ? 34. : 52., 8), {0, 0}, hour * pi / 6), heart + dial(hour * pi / 6, 186)), 0x5c2814)(c);
        // Angles are in radians from twelve: the short, thick hand stands a little past ten and
        // the long one just past one, so the clock shows roughly ten past ten.
        for (const auto& [path, far, wide] : {std::tuple{-.9, 110., 15.}, {.62, 160., 11.}}) drawn(curve({heart, heart + dial(path, far)}), 0x5c2814, wide)(c);
    });
    // Steps of pi / 12 put the even sweets, the peppermints, at the hours and the cherries halfway
    // between them.
    for (int i = 0; i < 24; i++) i % 2 ? cherry(tower, heart + dial(i * pi / 12, 247), 10) : peppermint(tower, heart + dial(i * pi / 12, 247), 13);
}

// Paints from far to near into a layer of its own and puts that on `under` at the end, so the
// final grading works on the finished scene and not on what `under` held before.
static void festiveScene(cairo_t* under) {
    Layer scene(under, winStage);
    sky(scene, {{0, 0x101c60}, {.4, 0x3050b0}, {.7, 0xb878c8}, {1, 0xb878c8}}, {winLight, 0xffd890, .9}, {.colour = 0x6078d0, .amount = .3, .lowest = 300});
    stars(scene, 170, 260);
    // Each row gets its own canvas, so that its dusk tint is applied before the row joins the
    // scene and leaves sky and tower alone. The far row takes .5 and the near one .28, which makes
    // distance look bluer.
    const auto row = [&](std::initializer_list<std::tuple<double, double, double, double, std::uint32_t>> houses, double dusk) {
        Figure town(scene);
        for (const auto& [x, foot, wide, high, wall] : houses) sugarHouse(town, {x, foot}, wide, high, wall, 0xffdc68, true);
        tint(town.canvas, filled({0x1c2c88, dusk}));
        place(scene, town.canvas, 2);
    };
    row({{170, 560, 120, 260, 0x68d8a8}, {790, 560, 120, 270, 0xa888f0}}, .5);
    Figure tower(scene);
    greatClock(tower);
    place(scene, tower.canvas, 5);
    row({{58, 640, 150, 310, 0xff7ca4}, {906, 640, 146, 330, 0xf8b048}}, .28);
    // The glows come after the rows, so no dusk tint dims them. They are stage coordinates, four
    // for each of the four houses; if a house is moved, its four points must move too.
    for (const Point window : Line("26,400 92,400 26,534 92,534 876,378 940,378 876,508 940,508 156,360 196,360 156,460 196,460 764,356 804,356 764,457 804,457"))
        glowSpot(scene, window, 52, {0xffc050, .62});
    motes(scene, 120, {0, 70}, {960, 600}, {white, 0xd8e8ff}, 5, 3);  // sugar falls like snow
    grade(scene, .1, 1.1, .08);
    scene.put(under);
}

// One mark of the wheel, drawn round the origin. Every third is longer, as on the clock face. The
// light fades out at 98, so a long mark dissolves, while a short one stops at 74 with some colour
// left.
static void hourMark(cairo_t* c, int number) {
    const Tones gold{{0, {0xfffce0, .36}}, {.6, {0xffd878, .24}}, {1, {0xff9850, 0}}};
    painted(facet({dial(-.02, 8), dial(-.1, number % 3 ? 74. : 98.), dial(.1, number % 3 ? 74. : 98.), dial(.02, 8)}), around({0, 0}, 98, gold))(c);
    painted(disc(dial(pi / 12, 52), 4), {0xfff4c8, .23})(c);
}

static void fallingPraline(cairo_t* c) {
    painted(plate(-15, -13, 30, 26, 8), along({-14, -14}, {14, 14}, {0xc07848, 0x6c3418, 0x381408}))(c);
    drawn(curve("-10,6 -5,-7 0,6 5,-7 10,6"), 0xfff0e0, 2.6)(c);
    painted(disc({0, -2}, 4), 0xff4878)(c);
}

// The board for the amount won: a bar of dark chocolate, with icing that has run over its edge.
static void chocolateBar(Figure& board, const Area& field) {
    board.add(matter::lacquer(9), plate(field.grown(20), 26), along({field.x, field.y}, {field.x + field.w, field.y + field.h},
                                                                    {0xa05c34, 0x60301c, 0x30140c}));
    board.add(matter::lacquer(5), plate(field.grown(4), 14), darkerAtEdges(field, 0x5c2818));
    std::vector<Shape> icing{wire({{field.x - 8, field.y - 13}, {field.x + field.w + 8, field.y - 13}}, 19)};
    int drop = 0;
    // `drop * 7 % 5 * 4` runs through 0, 8, 16, 4, 12 and repeats, which makes the drips uneven
    // yet the same each time.
    for (double x = field.x - 6; x < field.x + field.w + 8; x += 19) icing.push_back(wire({{x, field.y - 12}, {x, field.y - 6 + drop++ * 7 % 5 * 4}}, 16));
    board.add(matter::porcelain, together(std::move(icing)), 0xffe8f0);
    constexpr std::uint32_t sprinkles[] = {0xff4878, 0x38c8f0, 0xffd030, 0x58d878};
    // `drop` goes on from the number of drips, so the first sprinkle's turn and colour depend on
    // the width of the board. The comma raises it after the sprinkle is added, so turn and colour
    // use the same value.
    const auto strew = [&](Point at) { board.add(matter::lacquered, moved(turned(plate(-6, -2.6, 12, 5.2, 2.6), {0, 0}, drop * 1.3), at),
                                                 sprinkles[drop % 4]), drop++; };
    for (double x = field.x + 10; x < field.x + field.w; x += 37) strew({x, field.y - 15}), strew({x, field.y + field.h + 12});
    // The sides start 34 below the top of the field, clear of the icing and its drips.
    for (double y = field.y + 34; y < field.y + field.h; y += 37) strew({field.x - 12, y}), strew({field.x + field.w + 12, y});
}

// number % 4 picks the kind and number / 4 % 4 the colour: 9 is a macaroon (1) in yellow (2).
// `number` must not be negative, or the colour index could fall before the table.
static void sweet(Figure& heap, Point middle, int number) {
    constexpr std::uint32_t colours[] = {0xff88b0, 0x90e0c0, 0xffd060, 0xb898f8};
    const auto placed = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, number * .7), middle); };
    switch (number % 4) {
        case 0: return peppermint(heap, middle, 21, number);
        case 1:  // a macaroon
            for (const double y : {8., -8.}) heap.add(matter::wax, placed(plate(-21, y - 7, 42, 15, 7)), colours[number / 4 % 4]);
            return heap.add(matter::porcelain, placed(plate(-19, -3, 38, 6, 3)), 0xfff8ec);
        case 2: return heap.add(matter::wax, placed(plate(-18, -15, 36, 30, 9)), 0x7c3c1c, drawn(placed(curve("-13,7 -6,-8 0,7 6,-8 13,7")), 0xfff0e0, 3.4));
        default:
            heap.add(matter::silk, placed(together({facet("-12,0 -30,-13 -30,13"), facet("12,0 30,-13 30,13")})), colours[number / 4 % 4]);
            return heap.add(matter::gem, placed(oval({0, 0}, 17, 14)), colours[number / 4 % 4],
                            drawn(placed(together({curve("-6,-14 -2,14"), curve("6,-14 10,14")})), white, 4));
    }
}

WinScenery winScenery() {
    // The 12 marks belong with hourMark(), whose dot at pi / 12 lies halfway to the next of
    // twelve.
    return {.scene = festiveScene, .halo = wheelOf(12, hourMark), .shower = tumbling(fallingPraline), .board = boardOf(chocolateBar),
            .jackpotOrnament = {ornament::fan(17, ornament::cane({0xe82040, 0x28b048})), signs::rounded},
            .ground = heapOf(42, 88, sweet)};
}

}  // namespace art::slot_nistrell
