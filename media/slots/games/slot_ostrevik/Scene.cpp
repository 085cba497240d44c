// The backgrounds: a garden behind a round gate, at noon and, in free games, by the light of lanterns; a tree with gift
// boxes and a pavilion for the two bonuses.
#include "media/parts/Eaves.h"
#include "media/parts/Masonry.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_ostrevik/Symbols.h"

namespace art::slot_ostrevik {

// The wings are unit shapes about {0, 0}, stretched first, then tilted and moved, so that they
// fold along the butterfly's own axis and not the screen's. The sign of `side` mirrors one pair
// into the other. Beat 0 leaves the full width, beat 1 leaves .4 of it. The body goes on last,
// over the joint.
void butterfly(Figure& figure, Point centre, double size, double beat) {
    const auto placed = [&](const Shape& shape, double wide) { return moved(turned(scaled(shape, {0, 0}, size * wide, size), {0, 0}, .3), centre); };
    for (double side : {-1., 1.}) {
        const double wide = side * (1 - .6 * beat);
        figure.add(matter::petal, placed(blob("0,0 | .6,.1 .7,.55 .3,.7"), wide), 0xffb838);
        figure.add(matter::petal, placed(blob("0,0 | .3,-.6 .9,-.75 .9,-.15"), wide), around(centre, size, {0xe0ffff, 0x2898f8}),
                   painted(placed(disc({.68, -.45}, .12), wide), white));
    }
    figure.add(matter::fur, placed(oval({0, .05}, .09, .45), 1), 0x302048);
}

void lantern(Figure& figure, Point hook, double cord, double radius, double sway) {
    // The radius is added because the cord ends at the lantern's top: hook {26, 0}, cord 110 and
    // radius 20 put the centre at y = 130 when sway is 0.
    const Point middle = hook + dial(pi + .04 * sway, cord + radius);
    figure.mark(drawn(curve({hook, middle}), 0x401810, 1.6));
    silkTassel(figure, middle + Point{0, radius}, radius * 1.5, 0xffc040, sway);
    // The plate reaches 1.08 radii up and down, the body laid over it .92, so at radius 20 a gold
    // cap of 3.2 shows at either end.
    figure.add(matter::cast(metal::gold), plate(middle.x - radius * .42, middle.y - radius * 1.08, radius * .84, radius * 2.16, 2));
    figure.add(matter::enamel, oval(middle, radius, radius * .92), around(middle, radius, {0xffe080, 0xff5028, 0xc01020}),
               drawn(together({oval(middle, radius * .3, radius * .92), oval(middle, radius * .68, radius * .92)}), {0x900c10, .5}, 1.2));
}

// Night changes the colours and adds stars but moves no shape. The layers go from far to near, as
// the ridge at 370 must cover the foot of the one at 250.
static void garden(Layer& scene, bool night) {
    const SunOrMoon light{{480, 150}, night ? 0xc898ffu : 0xfff4d0u, .6};
    sky(scene, night ? Tones{0x140c40, 0x48206c, 0x983868} : Tones{0x58b8f0, 0xc8ecf8, 0xfff0e0}, light,
        {.colour = night ? 0x582c78u : 0xffffffu, .amount = .35, .lowest = 240});
    if (night) stars(scene, 100, 200);
    ridge(scene, {.y = 250, .height = 70, .width = 100, .crest = night ? 0x382860u : 0x78b0b8u, .foot = night ? 0x582c68u : 0xd0e8d8u});
    ridge(scene, {.y = 370, .height = 20, .crest = night ? 0x1c3848u : 0x68b858u, .foot = night ? 0x0c1828u : 0x1c6838u, .seed = 4});
}

static void moonGate(Layer& scene, bool night) {
    // The wall gets its own canvas because a hole is cut into it below; cut on the scene itself,
    // it would take the garden away too.
    Figure wall(scene);
    wall.add(matter::paper, plate(-10, 70, 980, 510), down(70, 570, night ? Tones{0x886098, 0x48284c} : Tones{0xb8f8e4, 0x48b0a0}),
             plaster({-10, 70, 980, 510}, 26, 4));
    wall.add(matter::stone, disc({480, 320}, 236), night ? 0x584878 : 0x8898a8, drawn(star({480, 320}, 28, 300, 100), {0x202030, .4}, 1.4));
    Layer opening = wall.canvas.blank();
    painted(disc({480, 320}, 212), white)(opening);
    // DEST_OUT erases the wall wherever the opening is opaque, so the white counts by its cover,
    // not its colour. The stone disc must be there already: 236 less 212 leaves a ring 24 wide.
    wall.canvas.merge(opening, CAIRO_OPERATOR_DEST_OUT);
    for (double x = -4; x < 970; x += 20) wall.add(matter::lacquered, plate(x, 50, 19, 32, 8), night ? 0x28485c : 0x288878);
    place(scene, wall.canvas, 5);
}

static void plumBoughs(Layer& scene) {
    Figure tree(scene);
    // The fixed seed repeats the same blossoms at each drawing. One more draw in the loop would
    // shift those that follow.
    SeededRandom random(9);
    for (const Line& bough : {Line("-10,520 26,400 12,260 40,130 110,30 220,8"), Line("970,520 940,420 952,280 930,110 850,24 750,6")}) {
        tree.add(matter::wood, strand(bough, 22, 4), 0x5a3020);
        for (const Point at : placesAlong(bough, 13))
            blossom(tree, at + Point{random.between(-20, 20), random.between(-14, 14)}, random.between(9, 15), mix(0xff68a0, 0xffe0ec, random.between(0, 1)));
    }
    place(scene, tree.canvas, 3);
}

static void lanternRow(Layer& scene, std::initializer_list<Point> hung) {
    Figure figure(scene);
    for (const Point at : hung) {
        // The 20 is the lantern's radius, so the glow sits on its centre; change both together.
        // Glows go straight to the scene and the lanterns wait on their own canvas, so a
        // neighbour's glow cannot wash over a lantern.
        glowSpot(scene, at + Point{0, 20}, 110, {0xff8030, .5});
        lantern(figure, {at.x, 0}, at.y, 20, 0);
    }
    figure.canvas.put(scene);
}

void scene(cairo_t* under, bool night) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    garden(scene, night);
    moonGate(scene, night);
    plumBoughs(scene);
    lanternRow(scene, {{26, 110}, {26, 240}, {934, 170}, {934, 320}});
    grade(scene, .18, 1.06, .08);
    scene.put(under);
}

// A landing stage by the pond, and the shadows of the boxes that stand on it.
static void landingStage(Layer& scene) {
    constexpr double back = 470, front = 580;
    Figure boards(scene);
    // Narrows the boards towards x = 480 with distance: x = -100 stays at the front edge but
    // becomes -18.8 at the back, still beyond the picture's left side. The seams use the same rule
    // and so converge with the edges.
    const auto across = [](double x, double y) { return Point{480 + (x - 480) * lerp(.86, 1, (y - back) / (front - back)), y}; };
    boards.add(matter::wood, facet({across(-100, back), across(1060, back), across(1060, front), across(-100, front)}),
               down(back, front, {0xffb878, 0xb8603c}), [&](cairo_t* c) {
        for (double x = -120; x < 1080; x += 58) drawn(curve({across(x, back), across(x, front)}), {0x602818, .75}, 2.2)(c);
    });
    boards.add(matter::lacquer(4), plate(-10, back - 7, 980, 12, 3), 0xe03848);
    place(scene, boards.canvas, 4);
    Figure shadows(scene);
    for (const auto& [foot, halfWidth] : {std::pair{Point{164, 524}, 104.}, {{470, 541}, 72}, {{784, 560}, 146}})
        shadows.smudge(oval(foot, halfWidth, 12), {0x401020, .6}, 7);
    shadows.canvas.put(scene);
}

// The background of the bonus. Four of the seven boxes hang on ribbons from a bough in bloom, three stand by the pond.
void giftTree(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    // Moved up by 70, the water's edge at 442 comes to 372, which leaves a strip of pond above the
    // landing stage at 470. The blur has to follow at once, before anything that should stay
    // sharp.
    placed(festiveScene, {0, -70})(scene);
    blur(scene, .5);
    landingStage(scene);
    Figure tree(scene);
    // The ribbons start at y = 20, at about the height of the bough, which is added later and
    // hides their upper ends.
    for (const Point knot : Line("125,92 311,84 536,112 795,88"))
        tree.add(matter::silk, wire({{knot.x + 4, 20}, {knot.x - 3, knot.y * .5}, {knot.x, knot.y}}, 6),
                 along({knot.x - 5, 0}, {knot.x + 5, 0}, {0xfff0a0, 0xf0b030, 0xa86010}));
    bloomingBough(tree, "-30,60 90,30 260,22 430,34 620,14 800,28 990,2", 26, 14, 0xff98c0);
    bloomingBough(tree, "70,34 30,110 12,210 -10,300", 13, 12, 0xffb0d0);
    bloomingBough(tree, "880,20 934,90 944,190 974,290", 13, 12, 0xffb0d0);
    place(scene, tree.canvas, 4);
    SeededRandom random(5);
    // The index serves as the angle in radians, which gives the petals different tilts without
    // another draw.
    for (int i = 0; i < 60; i++) painted(oval({random.between(0, 960), random.between(40, 560)}, random.between(3, 6), 2.6, i),
                                         {0xffd0e4, random.between(.4, .9)})(scene);
    grade(scene, .12, 1.08, .08);
    scene.put(under);
}

void bonusScene(cairo_t* under) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    garden(scene, true);
    moonGate(scene, true);
    glowSpot(scene, {480, 260}, 220, {0xffd8a0, .5});
    // At scale 2.5 the symbol's x = 75 lands at 479.5, the middle of the gate. The table comes
    // later and covers her from y = 400, which is 121.6 in the symbol's own units.
    placed([](cairo_t* c) { drawnSymbol(c, undravelAlone).put(c); }, {292, 96}, 2.5)(scene);
    Figure table(scene);
    table.add(matter::lacquer(6), facet("90,400 870,400 960,580 0,580"), down(400, 570, {0x781420, 0xc03030}),
              drawn(facet("100,412 860,412 940,590 20,590"), 0xffc860, 3));
    place(scene, table.canvas, 4);
    plumBoughs(scene);
    lanternRow(scene, {{130, 150}, {210, 220}, {750, 220}, {830, 150}});
    grade(scene, .2, 1.06, .08);
    scene.put(under);
}

}  // namespace art::slot_ostrevik
