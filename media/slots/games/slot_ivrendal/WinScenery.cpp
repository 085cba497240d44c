// The scenery of the win celebrations: a felt town by night, with lamps in every window, and a button as the moon.
#include "media/parts/Bulbs.h"
#include "media/parts/Scenery.h"
#include "media/parts/Wool.h"
#include "media/slots/games/slot_ivrendal/Symbols.h"

namespace art::slot_ivrendal {

// Works from back to front: sky, moon, two rows of houses, lights, and then a grade over the
// finished layer before it is put on the canvas.
static void festiveScene(cairo_t* under) {
    constexpr Point moon{480, 322};
    Layer scene(under, {0, 0, 960, 640});
    painted(plate(0, 0, 960, 640), down(0, 560, {0x18104c, 0x4430a0, 0xb85cb0}), stitches({0, 0, 960, 640}, 24, {0x0c0830, .3}))(scene);
    glowSpot(scene, moon, 470, {0xffb860, .8});
    Figure sky(scene);
    sewnButton(sky, moon, 236, 0xffc040, 0xfff2d8, .3);
    place(scene, sky.canvas, 6);
    const Hue felts[] = {{0xffa088, 0xf45c48, 0x982430}, {0x8cf0dc, 0x20b4a4, 0x086068}, {0xffb4dc, 0xe84c9c, 0x8c145c}, {0xa8c8ff, 0x4880f0, 0x1c3490},
        {0xffe48c, 0xfcb424, 0xa85c08}};
    // The felt is an index into the table above and also feeds the seeds, so reordering the table
    // changes the walls but not the choice of lamps.
    struct House { Area at; int felt; };
    const std::vector<House> rows[] = {{{{196, 400, 92, 260}, 3}, {{300, 446, 80, 200}, 0}, {{392, 470, 76, 180}, 1}, {{480, 462, 80, 190}, 2},
        {{572, 440, 84, 210}, 3}, {{668, 390, 92, 260}, 1}},
                                       {{{-34, 200, 142, 460}, 1}, {{116, 316, 106, 340}, 2}, {{738, 300, 108, 350}, 4}, {{852, 176, 144, 480}, 0}}};
    for (int row = 0; row < 2; row++) {
        Figure houses(scene);
        for (const auto& [at, felt] : rows[row]) feltHouse(houses, at, felts[felt], felt + row);
        // The back row comes first and takes more of the night, .58 against .42. The lamps follow
        // the tint of their row, or they would be dimmed too.
        tint(houses.canvas, filled({0x24146c, row ? .42 : .58}));
        place(scene, houses.canvas, 5);
        for (const auto& [at, felt] : rows[row]) lampsIn(scene, at, felt);
    }
    Figure lights(scene);
    bulbString(lights, "-20,40 130,112 300,70 480,54 660,70 830,112 980,40", 42, 10, {0xffd040, 0xff6880, 0x60e8d8});
    place(scene, lights.canvas, 3);
    grade(scene, .12, 1.1, .08);
    scene.put(under);
}

// The yarn of a ball: three windings that cross.
static void windings(cairo_t* c, int number) {
    const Colour yarn = number == 0 ? 0xffc0a0 : number == 1 ? 0xfff0b0 : 0xff98c8;
    // The curves run from -97 to 97, and the disc of 96 trims their ends to a round edge.
    clipped(disc({0, 0}, 96), [&](cairo_t* c) {
        for (int i = -3; i <= 3; i++) drawn(curve({{-97, i * 26. - 10}, {0, i * 26. + 16}, {97, i * 26. - 10}}), alpha(yarn, .3), 9)(c);
    })(c);
}

static void flyingButton(cairo_t* c) {
    painted(disc({0, 0}, 18), around({-5, -6}, 26, {0xffb0a0, 0xf45c48, 0xa82c38}))(c);
    drawn(disc({0, 0}, 12.5), {0x8c1c2c, .8}, 1.6)(c);
    // The holes lie 5.4 from the middle on the diagonals, close to the ends of the thread's cross
    // at 5.7, so the stitches run from hole to hole.
    for (int i = 0; i < 4; i++) painted(disc(dial(pi / 4 + i * pi / 2, 5.4), 2.3), 0x5c1020)(c);
    drawn(together({curve({{-4, -4}, {4, 4}}), curve({{-4, 4}, {4, -4}})}), 0xfff2d8, 1.8)(c);
}

// A knitted panel that still hangs on its needle.
static void knittedPanel(cairo_t* c, const Area& field) {
    // The canvas must hold what stands out of the field. The needle's knobs reach 27 above it and
    // 21 to the sides, within the 34 given here.
    Figure board(c, field.grown(34));
    const Area rim = field.grown(13);
    // The fringe goes in before the panel, which covers its upper 6. A step of 15 makes x / 15
    // rise by one, so the two colours alternate.
    for (double x = rim.x + 8; x < rim.x + rim.w - 4; x += 15) board.add(matter::wax, wire({{x, rim.y + rim.h - 6}, {x + 2, rim.y + rim.h + 9}}, 6),
        int(x / 15) % 2 ? 0xfff2d8 : 0xfcb424);
    board.add(matter::knitted, plate(rim, 14), 0xf05848, stitches(rim, 13, {0x8c1c2c, .7}));
    board.add(matter::knitted, plate(field.grown(1), 8), around(field.middle(), field.w * .6, {0x3c2c80, 0x281c5c, 0x140c34}),
        stitches(field, 18, {0x080420, .34}));
    const double needle = rim.y - 3;
    board.add(matter::wood, wire({{rim.x, needle}, {rim.x + rim.w, needle}}, 9), 0xe8b470);
    for (double x = rim.x + 12; x < rim.x + rim.w - 6; x += 24) board.add(matter::wax, wire({{x, needle - 6}, {x + 5, needle + 7}}, 7), 0xf47060);
    for (const double x : {rim.x + 3, rim.x + rim.w - 3}) board.add(matter::lacquered, disc({x, needle}, 11), 0x20b4a4);
    board.outline({0x180c30, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void woolBasket(Figure& heap, Point at, int number) {
    const Hue yarns[] = {{0xffa088, 0xf45c48, 0x982430}, {0x8cf0dc, 0x20b4a4, 0x086068}, {0xffe48c, 0xfcb424, 0xa85c08}, {0xffb4dc, 0xe84c9c, 0x8c145c}};
    // Steps of 3 through four hues give 0, 3, 2, 1, so neighbours differ; the sizes repeat as 29,
    // 32, 35. The number must not be negative, as it forms an index.
    yarnBall(heap, at, 29 + number % 3 * 3, yarns[number * 3 % 4], number * 1.3);
}

WinScenery winScenery() {
    // The named fields must stay in the order in which WinScenery declares them.
    return {.scene = festiveScene, .halo = wheelOf(3, windings), .shower = tumbling(flyingButton), .board = knittedPanel,
        .jackpotOrnament = {ornament::fan(17, ornament::fold({hue::pink, hue::amber, hue::teal, hue::violet}, matter::cloth, white)), signs::rounded},
        .ground = heapOf(52, 74, woolBasket)};
}

}  // namespace art::slot_ivrendal
