// The scenery of the win celebrations: the sunset between the towers of a river gate.
#include "media/parts/Masonry.h"
#include "media/parts/CelebrationParts.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_istrevan/Symbols.h"

namespace art::slot_istrevan {

// Builds one tower of the gate; side is -1 for the left and 1 for the right. Distances count
// outwards from the middle at x 480, so one set of numbers serves both. The far edge at 520 lies
// beyond the picture, which is 960 wide.
static void pylon(Layer& scene, double side) {
    const auto at = [&](double out, double y) { return Point{480 + side * out, y}; };
    Figure tower(scene);
    tower.add(matter::stone, facet({at(228, 84), at(520, 84), at(520, 432), at(190, 432)}), along(at(200, 0), at(500, 0), {0xffc070, 0xb86440, 0x502448}),
        [&](cairo_t* c) {
        // The courses of stone take a plain area that at does not mirror, so its left edge is
        // chosen by side: -40 to 300, or 660 to 1000.
        ashlar({side < 0 ? -40. : 660., 84, 340, 350}, 78, side > 0 ? 3 : 7)(c);
        painted(facet({at(228, 84), at(240, 84), at(202, 432), at(190, 432)}), {0xfff0b0, .8})(c);
    });
    tower.add(matter::enamel, facet({at(226, 66), at(520, 66), at(520, 92), at(230, 92)}), 0x148890, [&](cairo_t* c) {
        for (int i = 0; i < 22; i++) painted(facet({at(222 + i * 14., 92), at(229 + i * 14., 68), at(236 + i * 14., 92)}), i % 2 ? 0xffd060 : 0xf05838)(c);
    });
    tower.add(matter::stone, blob({{at(228, 68), corner}, at(222, 50), {at(206, 34), corner}, {at(520, 34), corner}, {at(520, 68), corner}}),
              along(at(206, 0), at(500, 0), {0xffd890, 0xd08048, 0x6c3050}));
    // A mast as high as the gate, with the river's colours.
    tower.add(matter::wood, wire({at(196, 432), at(196, -10)}, 9), along(at(190, 0), at(202, 0), {0xffd890, 0x7c3c20}));
    // The streamers fly from the mast towards the middle. They are 22 high at the mast and start
    // 24 apart, which leaves a gap of 2.
    for (const auto& [y, silk] : {std::pair{40., 0xf04830u}, {64., 0x18b8c8u}})
        tower.add(matter::silk, blob({{at(196, y), corner}, at(160, y + 4), at(126, y - 6), {at(86, y + 8), corner}, {at(104, y + 20), corner},
            {at(88, y + 32), corner}, at(126, y + 16), at(160, y + 26), {at(196, y + 22), corner}}), silk);
    tower.outline({0x301028, .8});
    place(scene, tower.canvas, 4);
}

// Works from the sky forwards. The order matters at the water: what stands before the reflection
// is mirrored, and what follows is not.
static void festiveScene(cairo_t* under) {
    constexpr Point sun{480, 330};
    constexpr double horizon = 430;
    Layer scene(under, {0, 0, 960, 640});
    sky(scene, {{0, 0x24207c}, {.3, 0xa84890}, {.5, 0xff8850}, {1, 0xffd070}}, {sun, 0xffe090, 1},
        {.colour = 0xff7860, .amount = .3, .stretch = 6, .lowest = 340, .seed = 12});
    // The disc reaches down to y 458, and the water painted later from 430 covers its foot. The
    // last tenth of the radius fades out to soften the rim.
    painted(disc(sun, 128), around(sun, 128, {{0, 0xfffce0}, {.9, 0xffd860}, {1, {0xffc050, 0}}}))(scene);
    ridge(scene, {.y = 416, .height = 12, .width = 200, .crest = 0xc86050, .foot = 0x8c3c58, .fade = 30, .roughness = 0});
    for (const double side : {-1., 1.}) pylon(scene, side);
    for (const double side : {-1., 1.})  // stone cats
        backlit(scene, [&](cairo_t* c) {
            cairo_translate(c, 480 + side * 384, 126);
            // A negative scale flips the right cat, so the two mirror each other. Cairo applies
            // the last call to the points first: the symbol's middle at x 75 moves to 0, is
            // scaled, and then lands at 96 or 864.
            cairo_scale(c, -side * 2.3, 2.3);
            cairo_translate(c, -75, 0);
            drawnSymbol(c, catStatue).put(c);
        }, {0x2c1030, .5}, {0xffd080, .95}, {-side * 2, -.4});
    painted(plate(0, horizon, 960, 210), down(horizon, 640, {0xe88058, 0x14306c}))(scene);
    // Runs after the towers and cats and before the boats, which lie below the horizon.
    reflect(scene, horizon, .6, 5);
    SeededRandom random(4);
    glitter(scene, random, sun.x, horizon + 4, 630, 90, {0xfff0b0, .9}, 70);
    // The smaller boat comes first because it is farther away. The point {75, 118} of the symbol
    // lands on foot: for the first boat the drawing starts at {240, 375.6}.
    for (const auto& [foot, size] : {std::pair{Point{300, 470}, .8}, {{664, 490}, 1.05}}) {
        backlit(scene, placed([](cairo_t* c) { drawnSymbol(c, reedBoat).put(c); }, foot - Point{75, 118} * size, size), {0x301038, .7}, {0xffd080, .9},
            {0, -1.4});
        glowSpot(scene, foot - Point{0, 30} * size, 60, {0xffb040, .8});
    }
    grade(scene, .12, 1.1, .08);
    scene.put(under);
}

// One feather of the halo. The feathers are too short to reach the stone cats.
static void sunsFeather(cairo_t* c, int number) {
    // The disc belongs to number 0 alone, since drawing it for all the feathers would pile up its
    // half-transparent colour. Even feathers end at 43 and odd ones at 50.
    if (number == 0) painted(disc({0, 0}, 30), {0xffe070, .5})(c);
    const double far = number % 2 ? 50 : 43;
    painted(leaf({24, 0}, {far, 0}, 4.4), along({24, 0}, {far, 0}, {{0, {0xffd860, .6}}, {1, {0xfff0c0, .1}}}))(c);
}

// Drawn around the origin, from -20 to 20, so that a turn about the origin spins the petal about
// its own middle.
static void lotusPetal(cairo_t* c) {
    painted(leaf({-20, 0}, {20, 0}, 10, 2), along({-20, 0}, {20, 0}, {0xfff4e0, 0x68b0ff, 0x2050e0}))(c);
    drawn(curve({{-16, 0}, {0, 1}, {16, 0}}), {0xffffff, .6}, 1.2)(c);
}

// A papyrus whose ends are rolled up on gilded rods.
static void papyrus(cairo_t* c, const Area& field) {
    // The margin of 34 has to hold the rods, which reach 20 above the field and half their width
    // of 13 beyond that.
    Figure board(c, field.grown(34));
    board.add(matter::paper, plate(field.grown(11), 2), 0xf0cc88);
    board.add(matter::paper, plate(field.grown(2), 2), around(field.middle(), field.w * .6, {0x1c4878, 0x102c50, 0x081428}), [&](cairo_t* c) {
        SeededRandom random(7);
        for (int i = 0; i < 70; i++) {  // fibres
            // Values in braces are evaluated from left to right, so x is always drawn before y and
            // the fibres repeat with the seed.
            const Point at{random.between(field.x, field.x + field.w), random.between(field.y, field.y + field.h)};
            drawn(curve({at, at + Point{random.between(30, 90), 0}}), {0x8cc0ff, .06}, 2)(c);
        }
    });
    // Both the step and the divisor for the colour are 22, so neighbours alternate. For a field at
    // x 100 the first triangles start at 108 and 130, which give 4 and 5. Change the two numbers
    // together.
    for (double x = field.x + 8; x < field.x + field.w - 8; x += 22)
        for (const double y : {field.y - 6, field.y + field.h + 6}) board.mark(facet({{x, y + 3}, {x + 7, y - 4}, {x + 14, y + 3}}),
            int(x / 22) % 2 ? 0xd84830 : 0x1890a0);
    for (const double x : {field.x - 8, field.x + field.w + 8}) {
        board.add(matter::cast(metal::gold), wire({{x, field.y - 20}, {x, field.y + field.h + 16}}, 13));
        // The roll covers the middle of the rod and leaves its ends showing.
        board.add(matter::paper, plate(x - 12, field.y - 13, 24, field.h + 26, 10),
            along({x - 12, 0}, {x + 12, 0}, {0xd8a860, 0xfff0c8, 0xc08c48, 0x80502c}));
    }
    board.outline({0x1c1008, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void riverBank(cairo_t* c) {
    Figure bank(c, Area{-20, -60, 460, 160});
    for (const auto& [foot, head] : {std::pair{Point{2, 80}, Point{-6, 24}}, {{222, 92}, {230, 40}}, {{262, 94}, {276, 60}}}) {
        bank.add(matter::leaf, strand({foot, between(foot, head, .5) - Point{4, 0}, head}, 7, 4), 0x48a838);
        std::vector<Shape> tuft;
        // Eleven blades, .26 apart, spread from -1.3 to 1.3 around the head.
        for (int i = -5; i <= 5; i++) tuft.push_back(leaf(head, head + dial(i * .26, 30), 2.6));
        bank.add(matter::leaf, together(tuft), around(head, 30, {0x389830, 0xc8e860}));
    }
    // The water comes after the papyrus, so that the stems rise out of it, and before the flowers,
    // which float on it. Its surface falls from y 54 at the left to 91 at the right.
    bank.add(matter::glass, blob("-20,54 | 90,60 220,72 330,80 430,91 | 430,120 -20,120 |"), down(54, 98, {0x40b8d0, 0x0c3c74}));
    for (const auto& [foot, size, colour] : {std::tuple{Point{40, 84}, 46., 0xff78b0u}, {{112, 88}, 38., 0x68a8ffu}, {{180, 90}, 34., 0xfff0e0u},
        {{250, 92}, 27., 0xff78b0u}, {{318, 94}, 20., 0x68a8ffu}}) {
        bank.add(matter::leaf, oval(foot + Point{6, 1}, size * .9, size * .16), 0x2c9848);
        lotus(bank, foot, size, colour);
    }
    bank.outline({0x0c2030, .9}, 1.2);
    place(c, bank.canvas, 3);
}

// Hands over the painters of this file as functions; none of the painting happens here.
WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(24, sunsFeather), .shower = tumbling(lotusPetal), .board = papyrus,
            .jackpotOrnament = {ornament::fan(17, ornament::fold({{0x70d8ff, 0x1068c8, 0x082c70}, {0xffe890, 0xe0a020, 0x80500c}}, matter::enamel, 0xffe8a0)), signs::notched},
            .ground = riverBank};
}

}  // namespace art::slot_istrevan
