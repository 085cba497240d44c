// The scenery of the win celebrations: a marsh where lit water lilies hang between old trees.
#include "media/parts/Bulbs.h"
#include "media/parts/Gems.h"
#include "media/parts/Plants.h"
#include "media/parts/CelebrationParts.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_fennoric/Symbols.h"
#include "media/slots/WinSceneryParts.h"

namespace art::slot_fennoric {

// Supplies the scenery for win celebrations: a backdrop, a halo, falling notes, a sign board, a
// jackpot ornament and the heap along the ground. winScenery hands them over as one bundle of
// functions, to be called when a celebration is drawn. The backdrop is built on its own layer from
// far to near, with the hanging lilies lit before the water mirrors them. Halo and note are drawn
// around the origin and leave their placing to the caller.
static void lilyChandelier(Layer& scene, Point heart, double size) {
    Figure lily(scene);
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), heart); };
    lily.add(matter::leaf, wire({{heart.x + 8, -10}, {heart.x - 5, heart.y * .4}, heart}, size * .07), 0x58a030);
    // Petals go from the widest turn to the upright one, which ends on top of the others.
    for (const double turn : {1.9, 1.5, 1.05, .55, 0.})
        for (const double side : {-1., 1.}) {
            // The upright petal would be drawn twice in the same place, so one side is skipped:
            // four pairs and one make nine.
            if (turn == 0 && side > 0) continue;
            lily.add(matter::petal, laid(turned(blob("0,.1 | .2,-.3 .2,-.7 0,-1.05 | -.2,-.7 -.2,-.3"), {0, 0}, side * turn)),
                     around(heart, size * 1.05, {0xfffcd0, 0xffd8e8, 0xf070b0}));
        }
    for (const double turn : {-1.9, -1.05, 0., 1.05, 1.9}) {
        const Point tip = heart + dial(turn, size * 1.08);
        lily.mark(leaf(tip + Point{0, size * .06}, tip - Point{0, size * .26}, size * .07), around(tip, size * .2, {0xffffff, 0xffe070, 0xff9020}));
    }
    for (const auto& [x, drop] : {std::pair{-.5, .62}, {0., .9}, {.5, .62}})
        beadString(lily, {heart + Point{x, .16} * size, heart + Point{x * 1.04, drop} * size}, size * .045, {0xe8ff90, 0xffffff});
    lily.outline({0x300c3c, .8}, 1);
    // The lily still waits on its own canvas, so this wide glow falls behind it. The smaller glow
    // after put lies over the petals.
    glowSpot(scene, heart, size * 3.4, {0xffc060, .7});
    lily.canvas.put(scene);
    glowSpot(scene, heart - Point{0, size * .3}, size * 1.5, {0xfff0a0, .5});
}

static void festiveScene(cairo_t* under) {
    constexpr double floor = 474;
    Layer scene(under, winStage);
    sky(scene, {0x1c0c4c, 0x5c2070, 0xb04878, 0x385870}, {winLight, 0xffd080, .9}, {});
    ridge(scene, {.y = 420, .height = 60, .width = 60, .crest = 0x502860, .foot = 0x783c68, .fade = 60, .roughness = .7, .seed = 5});
    mist(scene, 320, 470, 0xffb0a0, .5);
    const auto trees = [](const std::vector<std::pair<const char*, double>>& limbs) {
        // The limbs are captured by copy because the list given to trees is gone by the time the
        // returned function runs; a reference would then be invalid.
        return [=](cairo_t* c) {
            for (const auto& [limb, width] : limbs) {
                // Only the left half is listed; each limb tapers to .16 of its width and is
                // mirrored about x 480.
                const Drawing both = painted(strand(limb, width, width * .16), 0x4c2c50);
                both(c);
                mirrored(both, 480)(c);
            }
        };
    };
    // The thin, distant trees come first and the thick ones, up to 124 wide against 50, stand
    // before them.
    backlit(scene, trees({{"262,520 254,380 270,240 330,130 430,70", 50.}, {"262,500 300,512 340,530", 28.}, {"258,300 220,210 160,150", 22.}}),
            {0x7c3494, .5}, {0xffc890, .8}, {2, -1});
    backlit(scene, trees({{"30,680 62,470 40,300 80,140 200,30 360,-20", 124.}, {"60,560 130,610 210,650", 60.}, {"44,330 -10,220 -40,150", 50.}}),
            {0x542078, .6}, {0xffb878, .95}, {2.4, -1});
    lilyChandelier(scene, {480, 176}, 60);
    for (const double x : {176., 784.}) lilyChandelier(scene, {x, 176}, 70);
    // Mirrors what has been painted so far, so trees and lilies must come earlier. The water's
    // tint and the pads follow, and the pads get no reflection.
    reflect(scene, floor, .92, 4);
    painted(plate(0, floor, 960, 170), down(floor, 640, {{0, {0x20807c, .2}}, {1, {0x0c4c64, .7}}}))(scene);
    Figure pads(scene);
    for (const auto& [x, y, half] : {std::tuple{330., 520., 46.}, {620., 512., 40.}, {470., 590., 70.}, {250., 590., 60.}, {720., 586., 64.}}) {
        pads.add(matter::leaf, lilyPad({x, y}, half, half * .28), 0x389848);
        blossom(pads, {x + half * .3, y - half * .12}, half * .3, 0xffb0d8, 9);
    }
    place(scene, pads.canvas, 3);
    motes(scene, 190, {0, 60}, {960, 600}, {0xe0ff60, 0xfff8a0}, 5);
    grade(scene, .14, 1.14, .08);
    scene.put(under);
}

// A gramophone record. Light slides over its grooves in two places.
static void gramophoneRecord(cairo_t* c) {
    // Draws nine grooves, from radius 20 to 63.2.
    for (double far = 20; far < 64; far += 5.4) drawn(disc({0, 0}, far), {0xfff0e0, .34}, 1.6)(c);
    for (const double turn : {0., pi})
        for (const double half : {.42, .2})
            painted(facet({{0, 0}, polar({0, 0}, turn - half, 64), polar({0, 0}, turn + half, 64)}),
                    around({0, 0}, 64, {{0, {0xffffff, 0}}, {.3, {0xffe8d0, .14}}, {1, {0xffd8f0, .14}}}))(c);
    painted(ring({0, 0}, 15, 3), {0xff80b8, .5})(c);
}

static void goldenNote(cairo_t* c) {
    const Shape note = together({oval({-6, 12}, 7.4, 5.4, -.4), plate(-.6, -16, 3, 28, 1), blob("1,-17 | 6,-8 14,-5 12,6 | 11,-1 1,-5 |")});
    // The outline goes first: the fill then hides its inner half and leaves about 1.7 units around
    // the note.
    drawn(note, 0x3c0c3c, 3.4)(c);
    painted(note, down(-17, 18, {0xffffff, 0xfff6a0, 0xffd838}))(c);
}

static void showBoard(Figure& board, const Area& field) {
    board.add(matter::lacquer(6), plate(field.grown(20), 22), down(field.y - 20, field.y + field.h + 20, {0x389848, 0x145c34}));
    for (const double out : {20., 3.}) board.add(matter::forged(metal::brass, 2), drawn(plate(field.grown(out), out + 2), white, 4.4));
    board.add(matter::lacquer(2), plate(field.grown(1), 4), darkerAtEdges(field, 0x541c58));
    int number = 0;
    // The bulbs run 11.5 outside the field, midway between the brass frames at 20 and 3, and
    // alternate between two colours.
    for (const Point at : placesAlong(edgeOf(field.grown(11.5)), 33)) bulb(board, at, 6.4, number++ % 2 ? 0xffe070 : 0xff90c8);
}

static void padsAtTheEdge(Figure& heap, Point middle, int number) {
    heap.add(matter::leaf, lilyPad(middle, 46, 17), around(middle, 48, {0xa8f068, 0x48a840, 0x14602c}));
    // The two remainders are independent: pad 12 gets both a blossom and a frog, which is drawn
    // over it. In 15 consecutive pads there are five blossoms and three frogs.
    if (number % 3 == 0) blossom(heap, middle + Point{0, -9}, 21, 0xffb0d8, 9, number);
    if (number % 5 == 2) frogsHead(heap, middle + Point{0, -6}, .5, .5);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = gramophoneRecord, .shower = tumbling(goldenNote), .board = boardOf(showBoard, 0x08180c),
            .jackpotOrnament = {ornament::fan(17, ornament::petal({0x9840d0, 0xe0b0ff, 0xffffff})), signs::rounded},
            .ground = heapOf(50, 52, padsAtTheEdge)};
}

}  // namespace art::slot_fennoric
