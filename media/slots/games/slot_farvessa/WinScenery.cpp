// The scenery of the win celebrations: the arena as a boxer sees it from the ring: ropes, lamps, and the flashes of
// cameras.
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_farvessa/Symbols.h"
#include "media/slots/WinSceneryParts.h"

namespace art::slot_farvessa {

static void festiveScene(cairo_t* under) {
    Layer scene(under, winStage);
    enlargedScene(scene, [](Layer& people) { crowd(people, true); });
    // The veil thickens outwards from .3 to .7, so the crowd sinks into the dark away from
    // winLight.
    filled(around(winLight, 600, {{0, {0x302078, .3}}, {.5, {0x281868, .46}}, {1, {0x140c38, .7}}}))(scene);
    SeededRandom random(11);
    for (int i = 0; i < 20; i++) {
        const Point at{random.between(10, 950), random.between(130, 400)};
        const double size = random.between(5, 12);
        glowSpot(scene, at, size * 2.4, {0xc8e8ff, .7});
        painted(star(at, 4, size, size * .1, random.between(0, .4)), white)(scene);
    }
    painted(facet("150,470 810,470 1060,650 -100,650"), down(470, 640, {0x48d0e0, 0x0c5878}))(scene);
    placed(added(painted(disc({0, 0}, 1), fading({0, 0}, 1, {0xfff4d0, .8}))), {480, 560}, 460, 90)(scene);
    Figure ring(scene);
    // The outer ends drop by (y - 300) * .34, so the side ropes spread towards the viewer: the top
    // one falls about 15 units, from 344 to 359, the lowest about 44.
    for (const auto& [y, colour] : {std::pair{344., 0xe82028}, {386., 0xfffaf0}, {428., 0x2868e0}})
        ring.add(matter::silk, wire({{-30, y + (y - 300) * .34}, {150, y, corner}, {480, y + 8}, {810, y, corner}, {990, y + (y - 300) * .34}}, 10), colour);
    for (const double x : {150., 810.}) {
        ring.add(matter::cast(metal::steel), plate(x - 8, 300, 16, 190, 6));
        ring.add(matter::lacquered, plate(x - 19, 320, 38, 134, 14), x < 480 ? 0xe82028 : 0x2868e0, painted(star({x, 386}, 5, 13, 6), white));
    }
    // The truss that carries the lamps.
    for (const double y : {96., 118.}) ring.add(matter::cast(metal::steel), wire({{-20, y}, {980, y}}, 7));
    // Each zigzag ends where the next begins, 34 units on, so the step and the points have to
    // change together.
    for (double x = -16; x < 980; x += 34) ring.add(matter::cast(metal::steel), wire({{x, 96}, {x + 17, 118}, {x + 34, 96}}, 4));
    place(scene, ring.canvas, 5);
    for (const double x : {70., 234., 398., 562., 726., 890.}) {
        // A layer of its own lets the blur soften this beam and leave the ring sharp. The screen
        // operator does not darken what lies below, so beams that cross grow brighter.
        Layer beam = scene.blank();
        const double towards = 480 + (x - 480) * .5;
        painted(facet({{x - 20, 138}, {x + 20, 138}, {towards + 130, 620}, {towards - 130, 620}}),
                down(138, 620, {{0, {0xfff0c0, .22}}, {1, {0xffd070, 0}}}))(beam);
        blur(beam, 6);
        scene.merge(beam, CAIRO_OPERATOR_SCREEN);
        // The lamp's figure covers x - 50 to x + 50 and y 90 to 180, so a larger lamp needs a
        // larger Area. It comes after the beam to hide the beam's start at y 138.
        Figure lamp(scene, Area{x - 50, 90, 100, 90});
        lamp.add(matter::cast(metal::steel), facet({{x - 16, 112}, {x + 16, 112}, {x + 28, 140}, {x - 28, 140}}), 0x8890a8);
        lamp.mark(oval({x, 140}, 27, 8), 0xfffff0);
        lamp.canvas.put(scene);
        glowSpot(scene, {x, 142}, 90, {0xfff0c0, .6});
    }
    grade(scene, .14, 1.14, .08);
    scene.put(under);
}

static void crossedLights(cairo_t* c, int number) {
    // Neighbouring lights differ in colour as long as their count is even, such as the 4 given to
    // wheelOf.
    const Colour light = number % 2 ? 0x80f0ff : 0xffd860;
    painted(facet({{0, 0}, polar({0, 0}, -.15, 96), polar({0, 0}, .15, 96)}),
            around({0, 0}, 96, {{0, {0xffffff, .6}}, {.5, alpha(light, .45)}, {1, alpha(light, .05)}}))(c);
    painted(oval({58, 0}, 6, 8.6), {0xffffff, .3})(c);
}

// A piece of confetti whose two sides differ in colour.
static void confetti(Figure& figure, double phase) {
    // The strip's height follows the cosine but keeps at least .16 of its 14 units, so it does not
    // vanish edge on. The colour changes at phase .25 and .75, when the strip is thinnest, and by
    // phase 1 the spin has made two whole turns, so the motion repeats without a jump.
    const double turn = 2 * pi * phase, flat = std::cos(turn);
    const Shape strip = scaled(facet("-17,-7 17,-7 17,7 -17,7"), {0, 0}, 1, std::max(.16, std::abs(flat)));
    figure.add(matter::paper, moved(turned(strip, {0, 0}, turn * 2 + .5), {24, 24}), flat > 0 ? 0xffb820 : 0x18b8d0);
}

static void ropesAndPosts(Figure& board, const Area& field) {
    board.add(matter::lacquer(2), plate(field.grown(6), 4), darkerAtEdges(field, 0x14546c));
    for (const auto& [out, colour] : {std::pair{4., 0x2868e0}, {11., 0xfffaf0}, {18., 0xe82028}}) board.add(matter::silk,
                                                                                                            drawn(plate(field.grown(out), 6), colour, 5.6));
    int number = 0;
    for (const Point at : edgeOf(field.grown(4))) {
        // The first four points of the edge get a post; the loop stops if there is a fifth.
        if (number == 4) break;
        board.add(matter::lacquered, plate(at.x - 17, at.y - 19, 34, 36, 11), number++ % 2 ? 0x2868e0 : 0xe82028,
                  painted(star(at, 5, 12, 5.4), white));
    }
}

static void glovesAndTowels(Figure& heap, Point middle, int number) {
    // Numbers 0, 3, 6 and so on become towels, the rest gloves. The sine scatters the turns within
    // 1.3 either way yet gives the same heap each time: number 1 turns by about 1.29, number 2 by
    // about -.33.
    if (number % 3) return boxingGlove(heap, middle, .42, 1.3 * std::sin(number * 1.7), number % 2 ? 0xe82028 : 0x2878e0);
    heap.add(matter::cloth, moved(blob("-40,-4 | -34,-18 0,-22 34,-16 | 42,2 | 36,18 0,14 -36,20 |"), middle), 0xfffaf0, [&](cairo_t* c) {
        for (const double x : {-26., -18.}) drawn(curve({middle + Point{x, -26}, middle + Point{x - 4, 24}}), 0x18a0c0, 4)(c);
        drawn(curve({middle + Point{-40, 3}, middle + Point{0, -3}, middle + Point{40, 4}}), {0x5c7080, .5}, 2)(c);
    });
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(4, crossedLights), .shower = confetti, .board = boardOf(ropesAndPosts, 0x080c1c),
            .jackpotOrnament = {ornament::theatre(hue::blue, {0xffffff, 0xffe080}), signs::cut},
            .ground = heapOf(50, 54, glovesAndTowels)};
}

}  // namespace art::slot_farvessa
