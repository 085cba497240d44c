// The scenery of the win celebrations: an open giant shell in a grotto. The amount won lies in it like a pearl. The
// double-up has a similar background.
#include "media/parts/Gems.h"
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/WinSceneryParts.h"
#include "media/slots/games/slot_quillomar2/Symbols.h"

namespace art::slot_quillomar2 {

// Draws the shell as a fan of ribs around the hinge, with the middle rib pointing straight up.
// `reach` sets the length of that rib, and the lining is coloured by distance from the hinge, so
// the bands of colour run on from rib to rib.
void greatShell(Layer& scene, Point hinge, double reach, const Tones& lining) {
    constexpr int ribs = 13;
    // A flat material, since the shell's ribs would otherwise look like balloons.
    constexpr Matter nacre{.depth = .5, .ambient = .84, .diffuse = .45, .gloss = .5, .focus = 22, .rim = .8};
    Figure shell(scene);
    // The even ribs are drawn first and the odd ones over their edges.
    for (int pass = 0; pass < 2; pass++)
        for (int i = pass; i < ribs; i += 2) {  // every second rib lies deeper
            // The 6 is the index of the middle rib and has to change with `ribs`. Each step
            // outwards shortens a rib by 9, so with a reach of 612 the outermost have 558. A rib
            // is .23 wide but its neighbour is only .185 away, so they overlap and leave no gaps.
            const double angle = (i - 6) * .185, half = .115, far = reach - std::abs(i - 6) * 9.;
            shell.add(nacre, blob({{hinge + dial(angle - half * .5, 120), corner}, hinge + dial(angle - half, far * .7),
                                   hinge + dial(angle - half * 1.02, far * .94),
                                   hinge + dial(angle, far * 1.02), hinge + dial(angle + half * 1.02, far * .94), hinge + dial(angle + half, far * .7),
                                   {hinge + dial(angle + half * .5, 120), corner}}), around(hinge, reach * 1.03, lining), [&](cairo_t* c) {
                // The arcs are centred on the hinge, not on the rib, so they meet across
                // neighbouring ribs.
                for (double ring = 300; ring < reach; ring += 42) drawn(arc(hinge, ring, -pi, 0), {0xffffff, .2}, 4)(c);
                for (const double groove : {-.56, 0., .56})
                    drawn(curve({hinge + dial(angle + half * groove * .6, 130), hinge + dial(angle + half * groove, far * 1.02)}), {0x9058c8, .15}, 4)(c);
            });
        }
    shell.outline(0x30286c, 3);
    place(scene, shell.canvas, 6);
}

// The background of the double-up.
void shellStage(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    filled(around({480, 260}, 620, {{0, 0x58c8f8}, {.6, 0x2070c8}, {1, 0x10388c}}))(scene);
    greatShell(scene, {480, 650}, 612, {{.2, 0xfff0e8}, {.5, 0xffc0d8}, {.74, 0xe088d8}, {.9, 0x8c78e8}, {1, 0x78e0f8}});
    // A veil over the finished shell: a pale glow in the middle, clear at .35 of the radius, then
    // darker blue towards the edges.
    filled(around({480, 250}, 600, {{0, {0xffd8f0, .3}}, {.35, {0x301870, 0}}, {1, {0x101c60, .3}}}))(scene);
    Figure air(scene);
    risingBubbles(air, {22, 60, 900, 940});
    air.canvas.put(scene);
    motes(scene, 70, {20, 20}, {940, 540}, {white, 0xffd0f0}, 4, 3);
    grade(scene, .08, 1.1, .08);
    scene.put(under);
}

static void festiveScene(cairo_t* under) {
    Layer scene(under, winStage);
    filled(around(winLight, 620, {{0, 0x88f0ff}, {.45, 0x1c90c8}, {.75, 0x0c3c84}, {1, 0x081448}}))(scene);
    rays(scene, {480, 40}, 0xc8fcff, .8, 560);
    greatShell(scene, {480, 700}, 618, {{.2, 0xfff8ec}, {.5, 0xffd8d0}, {.7, 0xf8a8d0}, {.86, 0xb088e8}, {1, 0x70c8e8}});
    // The smaller glow lies on top of the larger, so the light is strongest close to its centre.
    for (const auto& [reach, strength] : {std::pair{330., .3}, {170., .34}}) glowSpot(scene, winLight, reach, {0xfff0d8, strength});
    // The grotto around the shell.
    Layer rock = scene.blank();
    painted(together({blob("-20,40 | 190,40 150,92 84,120 60,196 30,240 20,330 -20,380 |"),
                      blob("980,40 | 770,40 812,96 874,118 900,190 926,246 940,330 980,390 |"),
                      blob("-20,420 | 26,470 60,540 130,590 170,660 | -20,660 |"), blob("980,420 | 930,476 900,544 832,590 790,660 | 980,660 |")}),
            around(winLight, 600, {{0, 0x3888b8}, {.7, 0x14447c}, {1, 0x081c4c}}))(rock);
    carve(rock, {.width = 44, .ledge = 46, .light = 0x68c8f0, .shade = 0x040c30, .strength = .45});
    place(scene, rock, 5);
    Figure air(scene);
    SeededRandom random(6);
    for (int i = 0; i < 46; i++) {
        // Bubbles alternate between the two sides, 23 each. The space between x 170 and x 790
        // stays free for the shell and the amount.
        const bool left = i % 2;
        bubble(air, {left ? random.between(20, 170) : random.between(790, 940), random.between(70, 600)}, random.between(3, 12));
    }
    air.canvas.put(scene);
    motes(scene, 60, {20, 70}, {940, 600}, {white, 0xffe0f0}, 4, 3);
    grade(scene, .08, 1.1, .08);
    scene.put(under);
}

// One string of the halo: eight pearls, from 18 to 93.6 units out, growing from 3.2 to about 6.1.
// The angle increases with the distance, which bends the string, and strings with odd numbers are
// turned by a further .04.
static void pearlString(cairo_t* c, int number) {
    for (int i = 0; i < 8; i++) {
        const double far = 18 + i * 10.8, size = 3.2 + i * .42;
        const Point at = dial(.05 * i + number % 2 * .04, far);
        painted(disc(at, size), around(at - Point{size * .3, size * .3}, size * 1.2, {{0, {0xffffff, .49}}, {.6, {0xfff0e8, .35}}, {1, {0xffc0d8, .17}}}))(c);
    }
}

static void loosePearl(cairo_t* c) {
    painted(disc({0, 0}, 15), around({-5, -5}, 22, {0xffffff, 0xfff0ec, 0xe8b8d8, 0x9080c8}))(c);
    painted(oval({-5, -6}, 4, 3, -.6), white)(c);
}

static void motherOfPearl(Figure& board, const Area& field) {
    const Tones sheen{0xffffff, 0xffd8e8, 0xc8e8ff, 0xfff4d8, 0xe0c8ff, 0xd0fff0, 0xffd8e0};
    // The line is 20 wide and centred 11 outside the field, so it covers from 1 to 21 units out.
    // The lacquer plate reaches 3 units out and overlaps its inner edge, which leaves no gap
    // between them.
    board.add(matter::pearl, drawn(plate(field.grown(11), 32), along({field.x, field.y}, {field.x + field.w, field.y + field.h}, sheen), 20));
    board.add(matter::lacquer(5), plate(field.grown(3), 24), darkerAtEdges(field, 0x14589c));
    board.mark(drawn(plate(field.grown(3), 24), {0xffffff, .8}, 2.4));
    for (const double x : {field.x - 9, field.x + field.w + 9})
        for (const double part : {.3, .5, .7}) pearl(board, {x, field.y + field.h * part}, part == .5 ? 11 : 8);
}

static void spongesAndPearls(cairo_t* c) {
    Figure reef(c, Area{-30, -60, 480, 150});
    tubeSponge(reef, {26, 76}, 84, 0xffb838);
    tubeSponge(reef, {96, 84}, 62, 0xff7898);
    coral(reef, {150, 86}, 64, 0xff6858, 4);
    // Drawn after the sponges and the coral, so the sand covers their feet.
    reef.add(matter::fur, slope(46), along({0, 40}, {400, 90}, {0xfff0c8, 0xe0b888, 0x8098b0}));
    scallop(reef, {236, 88}, 32, -1.4, 0xffa8c0);
    SeededRandom random(4);
    for (int i = 0; i < 40; i++) {
        // The heap is 50 high at the left and falls to about 4 at x = 380. Clamping x at 0 keeps
        // it from growing higher than 50 further left. Since x stays below 420, the base of the
        // power stays positive.
        const double x = random.between(-10, 380), high = 50 * std::pow(1 - std::max(0., x) / 420, 1.1);
        pearl(reef, {x, 88 - high * random.between(.2, 1)}, random.between(6, 13), i % 4 ? 0xfff2ea : 0xffc8e0);
    }
    reef.outline(0x0c2048, 1);
    place(c, reef.canvas, 2);
}

// Gathers the drawings above into the scenery that `dress` stores in the look. They are passed as
// functions, so nothing is painted here.
WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(18, pearlString), .shower = tumbling(loosePearl), .board = boardOf(motherOfPearl),
            .jackpotOrnament = {ornament::fan(17, ornament::fold({{0xfff0fa, 0xf0a8d0, 0xa05090}}, matter::pearl, white)), signs::pointed},
            .ground = spongesAndPearls};
}

}  // namespace art::slot_quillomar2
