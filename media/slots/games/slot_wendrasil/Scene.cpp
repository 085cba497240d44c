// The greenhouse at noon; in free games lanterns hang among its leaves.
#include <algorithm>

#include "media/parts/Scenery.h"
#include "media/slots/games/slot_wendrasil/Symbols.h"

namespace art::slot_wendrasil {

void palmFrond(Figure& figure, Point root, double angle, double length, const LeafColours& colours) {
    const double droop = angle > 0 ? 1 : -1;
    const Line rib{root, root + dial(angle, length * .55), root + dial(angle + droop * .35, length)};
    std::vector<Shape> blades;
    for (const Point at : placesAlong(rib, 11))
        for (const double side : {-1., 1.})
            blades.push_back(leaf(at, at + dial(angle + droop * .3 + side * .9, length * .3 * (1.15 - distance(at, root) / length * .7)), 4.4));
    figure.add(matter::leaf, together(blades), along(root, rib.back(), {{0, colours.dark}, {1, colours.light}}));
}

// White ribs that meet in a dome over the reels, and the panes between them.
static void dome(Layer& scene, Colour paint, Colour glass) {
    constexpr Point top{480, -150};
    const auto rib = [&](double foot) { return Line{{foot, 580}, {foot, 240}, {lerp(foot, 480, .18), 90}, {lerp(foot, 480, .6), -60}, top}; };
    const double feet[] = {-60, 6, 88, 200, 340, 480, 620, 760, 872, 954, 1020};
    for (int i = 0; i + 1 < 11; i++)
        painted(blob(joined({rib(feet[i]), [&] { Line back = rib(feet[i + 1]); std::ranges::reverse(back); return back; }()})),
                down(0, 570, {{0, alpha(glass, i % 2 ? .2 : .06)}, {1, alpha(glass, 0)}}))(scene);
    std::vector<Shape> bars;
    for (const double foot : feet) bars.push_back(strand(rib(foot), foot < 100 || foot > 860 ? 11 : 6, 3));
    for (const double y : {96., 206., 330.}) bars.push_back(wire({{-10, y + 10}, {240, y - 14}, {480, y - 24}, {720, y - 14}, {970, y + 10}}, 5));
    Figure iron(scene);
    iron.add(matter::enamel, together(bars), paint);
    for (const double x : {12., 948.})
        for (const double y : {106., 216., 340.}) iron.add(matter::enamel, together({ring({x, y}, 12, 8), disc({x, y}, 4)}), paint);
    place(scene, iron.canvas, 3);
}

static void fountain(Figure& figure, Point foot) {
    const auto at = [&](const char* line) { return moved(blob(line), foot); };
    const Paint marble = along({foot.x - 40, 0}, {foot.x + 40, 0}, {0xffffff, 0xd8e4e0, 0x889c98});
    for (const double side : {-1., 1.})
        for (const double reach : {14., 27., 38.})
            figure.mark(strand({foot + Point{0, -126}, foot + Point{side * reach * .5, -148 + reach * .4}, foot + Point{side * reach, -70 + reach * .5}}, 2.4,
                    4), {0xd8f8ff, .85});
    figure.add(matter::porcelain, at("-7,0 | 7,0 | 5,-40 11,-64 5,-86 | -5,-86 | -11,-64 -5,-40"), marble);
    figure.add(matter::porcelain, at("-22,-86 | 22,-86 | 14,-74 0,-70 -14,-74"), marble);
    figure.add(matter::porcelain, at("-5,-86 | 5,-86 | 4,-120 | -4,-120 |"), marble);
    figure.add(matter::porcelain, at("-44,-44 | 44,-44 | 30,-22 0,-14 -30,-22"), marble);
    figure.add(matter::glass, oval(foot + Point{0, -44}, 41, 6), 0x88dcf0);
    figure.add(matter::porcelain, at("-40,-4 | 40,-4 | 46,14 | -46,14 |"), marble);
}

// Three kinds of large leaves, so near that one could touch them.
static void nearLeaves(Figure& figure, double side) {
    const auto x = [&](double fromEdge) { return side < 0 ? fromEdge : 960 - fromEdge; };
    for (const auto& [from, y, turn, length] : {std::tuple{-10., 300., .9, 96.}, {-10., 330., 1.5, 92.}, {-6., 278., .3, 84.}}) {  // banana leaves
        const Point root{x(from), y}, tip = root + dial(-side * turn, length);
        greenLeaf(figure, root, tip, 21, {0x0c6030, 0xc0f070}, side * 8);
    }
    for (const auto& [from, y, turn] : {std::tuple{0., 480., .5}, {6., 500., 1.2}, {-4., 470., -.1}}) {  // monstera, with its cuts
        const Point heart = Point{x(from), y} + dial(-side * turn, 34);
        const auto laid = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, -side * turn), heart); };
        figure.add(matter::leaf,
                laid(blob("0,30 | 22,34 40,14 | 24,10 | 42,-4 | 26,-6 | 36,-24 | 18,-20 | 0,-46 | -18,-20 | -36,-24 | -26,-6 | -42,-4 | -24,10 | -40,14 -22,34")),
                   down(heart.y - 44, heart.y + 34, {0x58c858, 0x0c6038}), drawn(laid(together({curve("0,30 0,-40"), curve("0,12 26,0"), curve("0,12 -26,0"),
                           curve("0,-4 20,-16"), curve("0,-4 -20,-16")})), {0xd0ff98, .7}, 1.6));
    }
}

static void glassLantern(Layer& scene, Point middle) {
    glowSpot(scene, middle, 96, {0xffb050, .7});
    Figure lantern(scene, Area{middle.x, middle.y, 0, 0}.grown(70));
    lantern.mark(moved(facet("-14,-16 14,-16 10,18 -10,18"), middle), around(middle, 22, {0xffffff, 0xffe080, 0xff9830}));
    lantern.add(matter::cast(metal::copper),
                moved(together({facet("0,-30 18,-15 -18,-15"), plate(-12, 17, 24, 4), wire("0,-28 0,-60", 2), wire("-14,-16 -10,18", 2),
                                wire("14,-16 10,18", 2)}), middle));
    lantern.canvas.put(scene);
}

void scene(cairo_t* under, bool freeGames) {
    const Point sun{300, 0};
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    sky(scene, freeGames ? Tones{0x141448, 0x483078, 0x182838} : Tones{0x68c0ff, 0xd8f8f0, 0x88d890},
        {sun, freeGames ? 0x8878d8u : 0xfffce0u, .6}, {.colour = white, .amount = freeGames ? 0 : .3, .lowest = 160});
    if (freeGames) stars(scene, 110, 130);
    Dice random(5);
    for (int row = 0; row < 3; row++) {  // the garden outside, out of focus
        Layer far = scene.blank();
        for (double x = -20; x < 1000; x += 70)
            foliage(far, random, {x + random.between(-20, 20), 330 + row * 90.}, 70, 90 - row * 10, 160, 12, mix(0x0c5830, 0x58c8a0, .5 - row * .2),
                    mix(0x58c848, 0xd8ff98, .6 - row * .25), sun);
        blur(far, 5 - row);
        if (freeGames) tint(far, filled({0x100c38, .5}));
        far.put(scene);
    }
    dome(scene, freeGames ? 0x7878a8 : 0xf8fff8, freeGames ? 0x6070c0 : 0xe0fcff);
    if (!freeGames) {
        rays(scene, {480, -60}, 0xfffce0, .5, 560);
        for (const double x : {20., 90., 840., 920.}) added(painted(facet({{x, 0}, {x + 34, 0}, {x + 104, 520}, {x + 30, 520}}),
                down(0, 520, {{0, {0xfff8c8, .28}}, {1, {0xfff8c8, 0}}})))(scene);
    }
    Figure plants(scene);
    const Colour blooms[] = {0xff78c0, 0xffd838, 0xfff4f8, 0xff7040};
    for (const double side : {-1., 1.}) {
        for (const double angle : {.5, 1.1, 1.7}) palmFrond(plants, {480 + side * 494, 96}, -side * angle, 110, hothouse);
        nearLeaves(plants, side);
        for (int i = 0; const double y : {250., 372., 396., 540.}) blossom(plants, {480 + side * (432 + 12 * (i % 3)), y}, 13 + i % 2 * 4, blooms[i % 4]),
                i++;
    }
    fountain(plants, {38, 500});
    for (int i = 0; const Point at : Line("110,24 322,16 646,18 852,22")) butterfly(plants, at, .27, i % 2 ? .5 : -.4, 1, blooms[i % 2 * 3]), i++;
    butterfly(plants, {30, 196}, .5, .4, .9, 0xff6830);
    butterfly(plants, {928, 430}, .5, -.5, .8, 0xf048a0);
    if (freeGames) tint(plants.canvas, filled({0x100c38, .42}));
    place(scene, plants.canvas, 3);
    if (freeGames) for (const Point at : Line("50,48 910,48 22,220 938,220 22,400 938,400")) glassLantern(scene, at);
    motes(scene, 60, {0, 0}, {960, 500}, {0xfff8b0, 0xffb4e6}, freeGames ? 4 : 2.4);
    grade(scene, .16, 1.06, .24);
    scene.put(under);
}

}  // namespace art::slot_wendrasil
