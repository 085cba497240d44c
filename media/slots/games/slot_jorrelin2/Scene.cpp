// The background of the reels: a cove under the moon and, in free games, the cave behind it.
#include "media/parts/Cheering.h"
#include "media/parts/Gems.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_jorrelin/Symbols.h"
#include "media/slots/games/slot_jorrelin2/Symbols.h"

namespace art::slot_jorrelin2 {

// Sky, moon, reflection and glitter all take their place from this point, so they move together.
constexpr Point moonAt{186, 40};

// The rock is made on a layer of its own, so that carving and tinting work on the stone and not on
// the view behind it. Only then is it placed on the scene.
static void rockArch(Layer& scene, bool cave) {
    Layer rock = scene.blank();
    const Paint stone = down(0, sceneHeight, cave ? Tones{0x482858, 0x8a4c38} : Tones{0x4c68c0, 0x283480});
    const Shape side = facet("-10,-10 66,-10 50,14 56,40 40,70 48,110 30,160 40,220 22,290 44,370 36,430 120,500 190,580 -10,580");
    // The right side is the left one mirrored about x 480, so a change to the outline keeps the
    // opening symmetrical.
    const Shape arch = together({side, mirrored(side, 480)});
    painted(arch, stone)(rock);
    SeededRandom random(4);
    // The condition on cave keeps these stalactites out of the cove. Neighbours lie 24 to 48 apart
    // but are 60 wide at the root, so they merge into one ceiling.
    for (double x = 60; cave && x < 900; x += random.between(24, 48))
        painted(facet({{x - 30, -10}, {x + 30, -10}, {x + 8, 24}, {x, random.between(40, 96)}, {x - 9, 20}}), stone)(rock);
    carve(rock, {.width = 26, .ledge = 44, .light = cave ? 0xe8a858u : 0x7898d8u, .shade = 0x080818});
    tint(rock, drawn(arch, cave ? Colour(0xffc868, .7) : Colour(0xb8dcff, .75), 5));  // light on the arch's edge
    place(scene, rock, 5);
}

// The ship lies at anchor where the bay opens, with a light in every window.
static void atAnchor(Layer& scene) {
    const auto drawShip = [](cairo_t* c) {
        Figure far(c, Area{-10, -10, 170, 140});
        ship(far, 0);
        tint(far.canvas, filled({0x141c48, .3}));
        // The windows are lit after the tint, which would otherwise dull them like the hull.
        for (const Point pane : Line("19,82 54,100 74,100 94,100 112,98")) far.lamp(pane, 11, 0xffd860);
        far.outline({0x080c28, 1}, 1.2);
        far.canvas.put(c);
    };
    placed(drawShip, {738, 0}, .68)(scene);
    // The ship's light on the water: bands below her middle, at about 789, that narrow from 22 to
    // 10 in half width.
    for (int i = 0; i < 5; i++) painted(oval({790. + 9 * std::sin(i * 2.), 84. + i * 7}, 22 - i * 3, 1.6), {0xffd860, .5})(scene);
}

static void cove(Layer& scene) {
    const SunOrMoon moon{moonAt, 0x98c0ff, .9};
    constexpr double horizon = 76;
    // The tones are used up by .16 because the sea hides what lies below the horizon at 76. The
    // moon's disc, 33 in radius around y 40, ends just above that line.
    sky(scene, {{0, 0x102060}, {.1, 0x3864b8}, {.16, 0x88c0e0}, {1, 0x88c0e0}}, moon, {.colour = 0x6c90d0, .amount = .3, .stretch = 6, .lowest = 70});
    stars(scene, 60, 60);
    fullMoon(scene, moon.at, 33);
    sea(scene, {.horizon = horizon, .bottom = sceneHeight, .far = 0x3c78b0, .near = 0x0c3c68, .lamp = moon.at, .light = 0xe8f4ff, .strength = 1.2});
    SeededRandom random(3);
    glitter(scene, random, moonAt.x, horizon, 420, 44, {0xf4fbff, .9}, 130);
    atAnchor(scene);
    painted(blob("-10,470 | 200,490 480,520 760,490 970,470 | 970,580 | -10,580 |"), down(470, 570, {0xc0a888, 0x584858}))(scene);
}

// A crab with a coin.
static void richCrab(Figure& shore, Point at) {
    const auto placed = [&](const Shape& shape) { return moved(shape, at); };
    const Colour shell = 0xff4830;
    for (const double side : {-1., 1.}) {
        // Mirrors a part about the crab's own middle first and moves it afterwards. In the other
        // order the left claw would be thrown across the picture.
        const auto own = [&](const Shape& shape) { return placed(scaled(shape, {0, 0}, side, 1)); };
        for (const double y : {4., 9., 14.}) shore.add(matter::wax, own(wire({{10, y - 2}, {21, y - 4}, {24, y + 6}}, 3)), shell * .8);
        shore.add(matter::wax, own(together({wire("14,-2 22,-8 20,-17", 5), blob("14,-18 | 12,-30 20,-36 | 20,-27 | 27,-34 29,-24 23,-15 |")})), shell);
        shore.add(matter::wax, own(wire("5,-8 6,-16", 3)), shell);
        shore.mark(all({painted(own(disc({6, -18}, 4.6)), white), painted(own(disc({5.4, -18}, 2.3)), 0x180c1c)}));
    }
    // The shell comes after legs, claws and eye stalks, and covers their inner ends.
    shore.add(matter::wax, placed(oval({0, 2}, 19, 13)), down(at.y - 11, at.y + 15, {{0, 0xff9068}, {.5, shell}, {1, 0xa81430}}));
    shore.mark(drawn(placed(curve("-6,5 0,9 6,5")), 0x600c20, 2));
}

// Crystals that grow from the rock, and light it.
static void crystals(Figure& figure, Point root, double side, Colour colour, double size) {
    figure.shine(root, 78 * size, alpha(colour, .75));
    // The longest crystal stands last in the list, and so in front of the others.
    for (const auto& [lean, length, wide] : {std::tuple{-.5, 34., 9.}, {1.25, 36., 9.}, {.1, 52., 11.}, {.85, 50., 12.}, {.48, 68., 14.}}) {
        // along runs up the crystal and across at right angles to it, both in units of size. lean
        // is the angle above the horizontal, and side turns the whole crystal left or right.
        const auto at = [&](double along, double across) { return root + Point{side * std::cos(lean),
                -std::sin(lean)} * (along * size) + Point{std::sin(lean), side * std::cos(lean)} * (across * size); };
        const Line prism{at(-6, -wide), at(length * .74, -wide * 1.1), at(length, 0), at(length * .74, wide * 1.1), at(-6, wide)};
        figure.add(matter::gem, facet(prism), along(root, at(length, 0), {{0, colour * .5}, {.5, colour}, {1, mix(colour, white, .6)}}),
                   all({painted(facet({at(-6, -wide), at(length * .74, -wide * 1.1), at(length, 0), at(length * .7, -wide * .2), at(-6, -wide * .2)}),
                                {0xffffff, .35}),
                        drawn(curve({at(-6, -wide * .2), at(length * .7, -wide * .2), at(length, 0)}), {0xffffff, .6}, 1.4)}));
    }
    // The stone is added after the crystals to hide their lower ends, which start 6 behind the
    // root.
    figure.add(matter::stone, blob({root + Point{-side * 12, -18} * size, root + Point{side * 10, -12} * size, root + Point{side * 14, 6} * size,
                                    root + Point{side * 6, 20} * size,
                                    root + Point{-side * 14, 20} * size}), mix(0x5c3448, colour, .3));
    figure.lamp(root + Point{side * 30, -16} * size, 50 * size, alpha(colour, .4));
}

// Paints the far view first, either the cave's glow or the whole cove, then the rock that frames
// it, then everything on the shore as one figure. That way the shore gets a single outline before
// it is placed, and grading at the end covers the complete picture.
void scene(cairo_t* under, bool cave) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    cave ? filled(around({480, 340}, 560, {0xffd870, 0xc07028, 0x482040}))(scene) : cove(scene);
    if (cave) rays(scene, {480, 420}, 0xffe090, .5, 600);
    rockArch(scene, cave);
    Figure shore(scene);
    SeededRandom random(9);
    for (const double side : {-1., 1.}) {
        const auto at = [&](double out, double y) { return Point{480 + side * out, y}; };
        // The weed hangs from the upper edge and grows longer towards the sides: its tip is at y
        // 61 for 410 and at about 100 for 466.
        for (const double out : {410., 440., 466.}) seaweed(shore, {at(out, -4), at(out + 8, 30), at(out - 6, out * .7 - 226)}, 6);
        for (int i = 0; i < 130; i++) {
            // heap is how far a coin lies below the top of the pile, and the next line lets it
            // stray inwards by up to .7 of that. In the cave the pile widens from 7 to about 124.
            // Later coins lie lower and in front.
            const double y = (cave ? 330 : 410) + i * (cave ? 1.3 : .7), heap = y - (cave ? 320 : 396);
            shore.add(matter::forged(metal::gold, 2), oval(at(484 - random.between(0, heap) * .7, y), 10, 6, random.between(-.6, .6)));
        }
        if (!cave)
            zoomed(shore, {0, 0}, at(460, 262), .8, [](Figure& figure) { slot_jorrelin::sternLantern(figure, {0, 0}); });
    }
    if (cave)
        for (const auto& [x, y, colour, size] : {std::tuple{4., 150., 0x48e8e0u, .8}, {2., 300., 0xd860ffu, .66}, {954., 120., 0xff70b0u, .66},
                                                 {958., 262., 0x48b8ffu, .9}})
            crystals(shore, {x, y}, x < 480 ? 1 : -1, colour, size);
    if (!cave) zoomed(shore, {0, 0}, {19, 406}, .58, [](Figure& figure) { richCrab(figure, {0, 0}); });
    // The hoard goes in after the side heaps and the crab, so that it lies in front of them.
    hoard(shore, {480, 540}, 1.2);
    shore.outline({0x0c0818, .6});
    place(scene, shore.canvas, 3);
    motes(scene, 70, {0, 0}, {960, 480}, {0xffd870, cave ? 0xfff4c0u : 0x88e8ffu}, 3);
    grade(scene, .18, 1.06, .08);
    scene.put(under);
}

}  // namespace art::slot_jorrelin2
