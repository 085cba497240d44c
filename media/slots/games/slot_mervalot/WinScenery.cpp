// The scenery of the win celebrations: an open furnace with a green fire.
#include "media/paint/Noise.h"
#include "media/parts/Flames.h"
#include "media/parts/Gems.h"
#include "media/parts/Scenery.h"
#include "media/slots/WinSceneryParts.h"
#include "media/slots/games/slot_mervalot/Symbols.h"

namespace art::slot_mervalot {

// The arch, its hewn stones, their glow and the side pillars are all measured from this point.
constexpr Point vault{480, 430};  // the centre of the arch over the furnace's mouth

// A point on an ellipse with half axes 324 and 304, both widened by out. As y grows downwards,
// angles from pi to two pi run from left over the top to right: pi gives {156, 430}, one and a
// half pi gives {480, 126}.
static Point onMouth(double angle, double out) { return {vault.x + std::cos(angle) * (324 + out), vault.y + std::sin(angle) * (304 + out)}; }

// Builds the scene on a layer of its own, from the glow at the back to the motes in front, and
// puts it on the canvas below in the last step, after grading the whole.
static void festiveScene(cairo_t* under) {
    Layer scene(under, winStage);
    filled(around(winLight, 460, {{0, 0xfcffd0}, {.22, 0xc8f878}, {.5, 0x2cb45c}, {.8, 0x08683c}, {1, 0x043828}}))(scene);
    Figure fire(scene);
    bonfire(fire, {480, 634}, 600, 460, .2, {0x18b058, 0x90f060, 0xfcffd0});
    fire.canvas.put(scene, .9);

    // The wall has its own figure so that the mouth can be cut out of it without erasing the fire,
    // which is already on the scene.
    Figure wall(scene);
    const Paint stone = around(winLight, 560, {{0, 0xa8e0a0}, {.55, 0x8874c8}, {.8, 0x6048a8}, {1, 0x3c2878}});
    // The outline goes down to 670, below the wall's lower edge at 660, so no strip of stone is
    // left under the opening.
    Line mouth{{onMouth(pi, 0).x, 670, corner}};
    for (int i = 0; i <= 24; i++) mouth.push_back(onMouth(pi + i * pi / 24, 0));
    mouth.push_back({onMouth(0, 0).x, 670, corner});
    // A fixed seed gives the same pattern of light and dark stones at each drawing.
    SeededRandom random(6);
    wall.add(matter::stone, plate(-10, -10, 980, 670), stone, [&](cairo_t* c) {
        // Odd rows start 36 further left, about half of the 74 step, so that the joints do not
        // line up. Stones of 70 by 34 in steps of 74 by 38 leave joints of 4.
        for (int row = 0; row < 18; row++)
            for (double x = row % 2 * -36; x < 970; x += 74) painted(plate(x + 2, row * 38 + 2, 70, 34, 5),
                                                                     alpha(random.between(0, 1) < .5 ? black : white, .07))(c);
    });
    for (int i = 0; i < 19; i++) {  // hewn stones around the furnace's mouth, red hot on the inside
        // With 19 stones, number 9 sits exactly at the top, and it juts out 66 instead of 50 as
        // the keystone. The .008 taken off at both ends leaves a joint of about 5 at this radius.
        const double from = pi + i * pi / 19 + .008, to = pi + (i + 1) * pi / 19 - .008, out = i == 9 ? 66 : 50;
        wall.add(matter::stone, facet({onMouth(from, 0), onMouth(from, out), onMouth(to, out), onMouth(to, 0)}),
                 around(vault, 390, {{0, 0xf8ffb0}, {.8, 0xe8ffa0}, {.9, 0x90e070}, {1, 0x48b878}}));
    }
    for (const double side : {-1., 1.})
        for (double y = vault.y + 3; y < 640; y += 52)
            wall.add(matter::stone, plate(side < 0 ? onMouth(pi, 50).x : onMouth(0, 0).x, y, 50, 49, 3), 0x58987c);
    Layer opening = wall.canvas.blank();
    painted(blob(mouth), white)(opening);
    // DEST_OUT erases the wall where the opening is opaque, so the white itself never shows. The
    // stones must be on the wall before this, and the wall goes to the scene after it.
    wall.canvas.merge(opening, CAIRO_OPERATOR_DEST_OUT);
    place(scene, wall.canvas, 0);

    Figure shelves(scene);
    for (const double side : {-1., 1.}) {
        const double x = 480 + side * 436;
        shelves.add(matter::wood, plate(x - 60, 268, 120, 13, 3), 0x7c4c28);
        phial(shelves, {x, 269}, 118, side < 0 ? 0xff4890 : 0x38c8ff, side < 0 ? 1 : 0);
        // The glow goes straight to the scene, while shelf and bottle wait in their own figure
        // until the loop is over; thus it shines from behind them.
        glowSpot(scene, {x, 230}, 100, side < 0 ? Colour(0xff4890, .5) : Colour(0x38c8ff, .5));
    }
    place(scene, shelves.canvas, 4);
    motes(scene, 90, {20, 70}, {940, 560}, {0xe8ff90, white}, 5, 3);
    grade(scene, .12, 1.1, .08);
    scene.put(under);
}

static void greenTongue(cairo_t* c, int number) {
    // Even tongues are longer and wider than odd ones, and an even number of them on the wheel
    // lets the two kinds alternate all the way round. The tips lean to one side, and the colour
    // fades to nothing at 98, the reach of the long ones.
    const double far = number % 2 ? 74 : 98, wide = number % 2 ? .16 : .24;
    painted(blob({{0, 0, corner}, dial(-wide, far * .34), dial(-wide * .4, far * .64), {dial(wide * 1.9, far), corner}, dial(wide * 1.5, far * .62),
                  dial(wide, far * .34)}),
            around({0, 0}, 98, {{0, {0xfcffd0, .35}}, {.45, {0xa8ff60, .24}}, {1, {0x18b058, 0}}}))(c);
}

static void glassDrop(cairo_t* c) {
    painted(blob("0,-20 | 9,-2 10,9 0,17 -10,9 -9,-2"), around({-3, 6}, 20, {0xf8ffd0, 0x70f070, 0x0c8048}))(c);
    painted(oval({-4, 5}, 2.4, 5, .3), {0xffffff, .9})(c);
}

// The board for the amount won: a dark pane, and leaded panes of many colours around it.
static void leadedGlass(Figure& board, const Area& field) {
    const Area pane = field.grown(1);
    constexpr std::uint32_t panes[] = {0x28d070, 0xffb830, 0x18a0a0, 0xc8f040, 0x0c8850, 0xf06828};
    board.add(matter::lacquer(3), plate(field.grown(21), 12), 0x141c20);
    board.add(matter::lacquer(4), plate(pane, 4), darkerAtEdges(field, 0x0e6c48));
    int number = 0;
    // As 5 and 6 share no factor, the colours come in the order 0, 5, 4, 3, 2, 1, so all six
    // appear before one returns. The count runs on from edge to edge.
    const auto set = [&](double x, double y, double w, double h) { board.add(matter::glass, plate(x + 1.5, y + 1.5, w - 3, h - 3, 3),
                                                                             panes[number++ * 5 % 6]); };
    // The panes are stretched to fill the side: a width of 300 gives 6 panes of 50. Below 46 the
    // count is 0, the loop does not run and nothing is divided by it.
    const int across = int(pane.w / 46), high = int(pane.h / 46);
    for (const double y : {pane.y - 17, pane.y + pane.h + 1})
        for (int i = 0; i < across; i++) set(pane.x + i * pane.w / across, y, pane.w / across, 16);
    for (const double x : {pane.x - 17, pane.x + pane.w + 1})
        for (int i = 0; i < high; i++) set(x, pane.y + i * pane.h / high, 16, pane.h / high);
    // The stones sit in the corners, which the rows of panes leave empty, at the middle of the 16
    // wide strips.
    for (const double x : {pane.x - 9, pane.x + pane.w + 9})
        for (const double y : {pane.y - 9, pane.y + pane.h + 9}) cabochon(board, {x, y}, 10, 10, 0xf04820, metal::copper);
}

static void glassGem(Figure& heap, Point middle, int number) {
    constexpr std::uint32_t colours[] = {0x28d870, 0xc8f838, 0x10a8a0, 0xffb028, 0x48e8b0};
    Line edge;
    // Corners 0 and 3 lie nearer to the middle than the other four, which makes the hexagon
    // uneven; adding the number, as radians, turns neighbouring gems differently.
    for (int side = 0; side < 6; side++) edge.push_back({middle + dial(side * pi / 3 + number, side % 3 ? 21 : 17), corner});
    cutGem(heap, edge, colours[number % 5]);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(12, greenTongue), .shower = tumbling(glassDrop), .board = boardOf(leadedGlass),
            .jackpotOrnament = {ornament::fan(21, ornament::pipe({{0xffd0a0, 0xd07030, 0x6a2c10}, {0xd0ffb0, 0x40b040, 0x0c5020}})), signs::cut},
            .ground = heapOf(36, 86, glassGem)};
}

}  // namespace art::slot_mervalot
