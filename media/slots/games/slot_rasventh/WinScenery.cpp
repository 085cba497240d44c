// The scenery of the win celebrations: dawn behind the school among bamboo, with white mist in the yard.
#include "media/parts/Eaves.h"
#include "media/parts/CelebrationParts.h"
#include "media/parts/Scenery.h"
#include "media/slots/WinSceneryParts.h"
#include "media/slots/games/slot_rasventh/Symbols.h"

namespace art::slot_rasventh {

// The layers go down from back to front, so a later call covers an earlier one and moving a call
// changes what stands in front. They gather in a layer of their own, which reaches the caller's
// canvas only with the last put, after grade has worked on the finished picture.
static void festiveScene(cairo_t* under) {
    Layer scene(under, winStage);
    sky(scene, {{0, 0x1c8c70}, {.3, 0x80d870}, {.55, 0xffe878}, {1, 0xffd860}}, {winLight, 0xfffad0, .9}, {});
    painted(disc({480, 290}, 186), around({480, 290}, 186, {{0, 0xfffdf0}, {.93, 0xfff0a8}, {1, {0xffe890, 0}}}))(scene);
    // Plants canes in pairs, left and right of x = 480, and keeps `free` units clear on both sides
    // of it. With 22 canes and free = 90 a pair gets a slot 390 / 11 = 35.5 wide. The random part
    // stays within .7 of a slot, so the outermost foot lies at most 469.4 from the middle.
    const auto grove = [&](int canes, double free, double width, Colour shade, double hidden, int seed) {
        Figure bamboo(scene);
        SeededRandom random(seed);
        for (int i = 0; i < canes; i++) {
            const double side = i % 2 ? 1 : -1, out = free + (480 - free) * (i / 2 + random.between(0, .7)) / (canes / 2.), x = 480 + side * out;
            // Multiplied by side, a positive lean tips the cane towards the middle on either side.
            // The range reaches further inwards (30) than outwards (20).
            const double lean = random.between(-20, 30) * side;
            bambooCane(bamboo, {x, 660}, {x - lean, 20}, width * random.between(.8, 1.2));
            for (double y = random.between(60, 200); y < 430; y += random.between(90, 220))
                bambooLeaves(bamboo, {x - lean * (640 - y) / 620, y}, random.between(0, 1) < .5 ? .6 : 2.4, width * random.between(2, 3.4));
        }
        backlit(scene, [&](cairo_t* c) { bamboo.canvas.put(c); }, alpha(shade, hidden), {0xfff8b0, .8}, {0, -.6});
    };
    // From far to near the canes get fewer and thicker and the clear middle wider: 22, 14 and 6
    // canes, widths 9, 17 and 34, gaps 90, 290 and 400. That makes the depth and leaves the school
    // in view.
    grove(22, 90, 9, 0xc8dc90, .8, 3);
    mist(scene, 200, 480, 0xffec90, .5, 4);
    backlit(scene, [](cairo_t* c) {
        Figure school(c);
        school.add(matter::wood, together({plate(250, 170, 16, 500), plate(694, 170, 16, 500), plate(330, 170, 12, 500), plate(618, 170, 12, 500)}), 0x8c3020);
        // The school's doors, which are open a little. Their paper is still grey in the dawn.
        for (const double side : {-1., 1.})
            for (const double from : {14., 78.}) {
                // The left doors subtract their own width of 60, so both sides mirror each other:
                // from = 14 gives 406 to 466 and 494 to 554, which leaves a gap of 28 in the
                // middle.
                const Area door{side < 0 ? 480 - from - 60 : 480 + from, 262, 60, 420};
                school.add(matter::paper, plate(door), 0xc8a070);
                for (double y = door.y; y < door.y + 240; y += 40)
                    for (double x = door.x + 5; x < door.x + 50; x += 17.6) school.mark(plate(x, y + 6, 14, 34), 0xfff4c0);
                school.add(matter::wood, drawn(plate(door), 0x7c3020, 5));
            }
        school.add(matter::wood, plate(330, 240, 300, 18, 3), 0x8c3020);
        tiledRoof(school, {480, 176}, 330, 74, 0x3c6860);
        school.canvas.put(c);
    }, {0x3c8050, .3}, 0xfff4b0, {0, -1.4});
    grove(14, 290, 17, 0x5c9850, .5, 8);
    mist(scene, 330, 560, 0xfff0a0, .5, 9);
    rays(scene, {480, 290}, 0xfff4b0, .25, 620);
    grove(6, 400, 34, 0x1c4424, .42, 12);
    motes(scene, 60, {20, 80}, {940, 600}, {0xfffcd0, white}, 5, 3);
    grade(scene, .12, 1.3, .08);
    scene.put(under);
}

// A piece of the halo: a whirled sash, wider towards its end.
static void whirledSash(cairo_t* c, int number) {
    // Nine points make a spiral that ends at radius 10 + 8 * 10.4 = 93.2, just inside the
    // gradient's 98. Odd and even numbers get different colours, so the count given to wheelOf
    // should stay even, or two equal colours meet where the wheel closes.
    Line path;
    for (int i = 0; i <= 8; i++) path.push_back(dial(i * .16, 10 + i * 10.4));
    painted(strand(path, 3, 25), around({0, 0}, 98, {{0, {0xfffce8, .35}}, {.4, number % 2 ? Colour(0xffffff, .29) : Colour(0xff7050, .29)},
                                                     {1, number % 2 ? Colour(0xffe8a0, .06) : Colour(0xff4030, .09)}}))(c);
}

static void bambooLeaf(cairo_t* c) {
    painted(leaf({-20, 3}, {20, -3}, 6.4, 3), along({-20, 0}, {20, 0}, {0x2c7820, 0x78c838, 0xd8f078}))(c);
    drawn(curve("-19,3 0,2 18,-3"), {0xf4ffc0, .8}, 1.3)(c);
}

// The board for the amount won: dark planks, with pupils' belts tied around them.
static void beltBoard(Figure& board, const Area& field) {
    board.add(matter::wood, plate(field.grown(17), 5), darkerAtEdges(field, 0x8c5c30), [&](cairo_t* c) {
        for (int plank = 1; plank < 5; plank++) {
            const double y = field.y + plank * field.h / 5;
            drawn(curve({{field.x - 20, y}, {field.x + field.w + 20, y}}), {0x140804, .5}, 2.4)(c);
        }
    });
    // This panel covers the planks inside the field, so their seams show only in the rim around
    // it.
    board.add(matter::lacquer(3), plate(field.grown(-2), 4), darkerAtEdges(field, 0x34401c));
    constexpr std::uint32_t belts[] = {0xfff8e8, 0xffc830, 0x38a048, 0x2868d0, 0xe83028};
    for (int i = 0; i < 5; i++)
        for (const double side : {-1., 1.}) {
            // The half step puts a belt on the middle of its plank: with h = 100 the belts sit at
            // 10, 30, 50, 70 and 90, the seams at 20, 40, 60 and 80. The loose ends come first, so
            // that band and knot cover their upper ends.
            const double x = field.middle().x + side * (field.w / 2 + 9), y = field.y + field.h * (i + .5) / 5;
            const Colour belt = belts[i];
            board.add(matter::cloth, together({strand({{x, y}, {x - side * 3, y + 14}, {x + side * 5, y + 27}}, 6, 9),
                                               strand({{x, y}, {x + side * 8, y + 12}, {x + side * 10, y + 22}}, 6, 9)}), belt * .85);
            board.add(matter::cloth, plate(x - 12, y - 7, 24, 13, 3), belt);
            board.add(matter::cloth, plate(x - 5, y - 9, 10, 17, 4), mix(belt, white, .25));
        }
}

static void stonesAndShoots(cairo_t* c) {
    Figure yard(c, Area{-30, -60, 480, 150});
    for (const auto& [x, top, wide] : {std::tuple{24., -40., 15.}, {66., -14., 12.}, {190., 16., 10.}}) {
        bambooCane(yard, {x, 90}, {x + 6, top}, wide);
        for (const double angle : {-.5, -2.4, .2}) bambooLeaves(yard, {x + 5, top + 24}, angle, wide * 3.4);
    }
    int number = 0;
    // The stones follow the shoots and hide their feet. The last two are small and lie lowest, in
    // front of the big ones. The counter tilts neighbours in the list opposite ways.
    for (const auto& [x, y, half, high] : {std::tuple{330., 86., 34., 16.}, {250., 80., 46., 24.}, {150., 76., 56., 32.}, {36., 66., 72., 42.},
                                           {96., 92., 50., 24.}, {210., 96., 44., 18.}})
        yard.add(matter::stone, oval({x, y}, half, high, number++ % 2 ? .06 : -.06),
                 along({x - half, y - high}, {x + half, y + high}, {0xd8dcc8, 0x90a088, 0x48584c}),
                 painted(oval({x - half * .3, y - high * .7}, half * .8, high * .5), {0x80b838, .6}));
    yard.outline(0x142010, 1);
    place(c, yard.canvas, 3);
}

WinScenery winScenery() {
    // The designated members have to keep the order in which WinScenery declares them, or the code
    // doesn't compile.
    return {.scene = festiveScene, .halo = wheelOf(8, whirledSash), .shower = tumbling(bambooLeaf), .board = boardOf(beltBoard),
            .jackpotOrnament = {ornament::fan(21, ornament::pipe({hue::green}, 46)), signs::notched},
            .ground = stonesAndShoots};
}

}  // namespace art::slot_rasventh
