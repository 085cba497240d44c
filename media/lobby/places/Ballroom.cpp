/*
 * Paints a golden ballroom as the background of a scene, from back to front. The wall's pattern
 * and glow go straight into the picture, then one `Figure` collects portal, pillars, fans and
 * chandeliers, so that they get their outline together. Once that figure is in the picture, the
 * floor can reflect it. Treasure and musicians come after `finishPlace`, and the scene decides
 * where the musicians stand and how large they are.
 */
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/Deco.h"
#include "media/lobby/places/Treasure.h"
#include "media/lobby/places/places.h"
#include "media/parts/Architecture.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art {

namespace deco {

const Matter inlay = matter::forged(metal::gold, 1.4);

// A fan whose blades get shorter in steps from the middle to both sides.
void steppedFan(Figure& p, Point foot, double size) {
    // The outer blades come first, so that the middle one lies on top. Each step takes 11 % off
    // the length: with a size of 130, the middle blade has 130 units and the outermost 130 * .56 =
    // 72.8.
    for (const int step : {4, 3, 2, 1, 0})
        for (const double side : {-1., 1.}) {
            const double angle = side * step * .33, length = size * (1 - step * .11);
            const Shape blade = facet({foot, foot + dial(angle - .16, length * .9), foot + dial(angle, length), foot + dial(angle + .16, length * .9)});
            p.add(inlay, blade);
            // The copy at .84 of the size leaves the gold blade visible as a rim.
            p.mark(scaled(blade, foot + dial(angle, length * .66), .84, .84),
                   step % 2 ? around(foot, length, {0x0b0908, 0x2a2118}) : around(foot, length, {0xfff4c0, 0xf2b83c, 0x8a4a10}));
        }
    p.add(matter::cast(metal::gold), disc(foot, size * .14));
}

void portal(Figure& p) {
    const Point sun{480, floorLine};
    for (int step = 0; step < 4; ++step) {
        // Each step lies inside the one before: the half widths are 250, 233, 216 and 199, the
        // tops 34, 51, 68 and 85. `left` runs from the floor to the middle of the top, and the
        // loop below adds it backwards, mirrored at x 480, to complete the outline.
        const double half = 250 - step * 17, top = 34 + step * 17;
        const Line left{{480 - half, floorLine}, {480 - half, top + 120}, {520 - half, top + 120}, {520 - half, top + 56},
                        {580 - half, top + 56},  {580 - half, top},       {480, top}};
        Line outline = left;
        for (auto node = left.rbegin(); node != left.rend(); ++node) outline.push_back({960 - node->x, node->y});
        p.mark(facet(outline), around(sun, 460, {{0, mix(0x3a2810, 0xb87820, step / 3.)}, {1, mix(0x060504, 0x20160c, step / 3.)}}));
        if (step == 3)
            p.mark(clipped(facet(outline), [&](cairo_t* c) {
                // The rays are longer than the portal is high, so they are clipped to its
                // innermost step.
                for (double angle = -1.5; angle < 1.55; angle += .1)
                    painted(facet({sun, sun + dial(angle - .012, 480), sun + dial(angle + .012, 480)}), fading(sun, 480, 0xffd870))(c);
            }));
        p.add(inlay, drawn(facet(outline), white, step % 3 ? 2 : 5));
    }
    steppedFan(p, sun - Point{0, 4}, 130);
}

void pilaster(Figure& p, double x) {
    p.add(matter::lacquer(4), plate(x - 26, 0, 52, floorLine), along({x - 26, 0}, {x + 26, 0}, {0x3a3028, 0x14100c, 0x060504}));
    for (double off : {-14., 0., 14.}) p.add(inlay, plate(x + off - 1.6, 60 + std::abs(off) * 1.6, 3.2, 370));
    // The bars are 80, 68 and 56 wide, the widest at the ceiling and at the floor, so that they
    // form a stepped capital and a matching base.
    for (int step = 0; step < 3; ++step)
        for (double y : {step * 14., floorLine - 14 - step * 14}) p.add(inlay, plate(x - 40 + step * 6, y, 80 - step * 12, 11));
}

void floorInlay(cairo_t* c) {
    const Point root{480, floorLine - 40};
    for (int i = -9; i <= 9; ++i)
        painted(facet({root, root + dial(pi - i * .17 - .045, 900), root + dial(pi - i * .17 + .045, 900)}),
                around(root, 60, 420, {{0, {0xffd860, .1}}, {1, {0xffe890, .34}}}))(c);
    // Flattening to .3 turns the circle of radius 330 into an oval of 330 by 99, a ring that lies
    // on the floor.
    for (const double reach : {110., 190.}) drawn(scaled(disc({480, floorLine}, reach * 3), {480, floorLine}, 1, .3), {0xffe090, .5}, 2.4)(c);
    drawn(curve({{0, floorLine}, {960, floorLine}}), 0xc8922a, 2)(c);
    constexpr std::uint32_t confetti[] = {0xffd040, 0xff5a7a, 0x5af0e0, 0xffffff};
    // `fmod` scatters the confetti without a random source, so it lies in the same places each
    // time: piece 6 lands at 1006.2 - 960 = 46.2.
    for (int i = 0; i < 90; ++i) painted(oval({std::fmod(i * 167.7, 960), floorLine + 20 + std::fmod(i * 61.3, 150)}, 4, 2, i), confetti[i % 4])(c);
}

}  // namespace deco

void decoBallroom(Layer& picture, Scene scene) {
    filled(around({480, 300}, 640, {0x6a4a1c, 0x2c1e10, 0x120c08}))(picture);
    for (int row = 0; row < 24; ++row)
        for (double x = row % 2 * 22; x < 980; x += 44) drawn(arc({x, row * 20.}, 22, .1, pi - .1), {0xf2c14e, .16}, 1.1)(picture);
    for (double x : {112., 848.}) glowSpot(picture, {x, 360}, 190, {0xffb040, .3});
    Figure p(picture, {0, 0, 960, 640});
    deco::portal(p);
    for (double x : {16., 208., 752., 944.}) deco::pilaster(p, x);
    for (double x : {112., 848.}) {
        for (double off : {-9., 0., 9.}) p.add(deco::inlay, plate(x + off - 2, 392, 4, 60 - std::abs(off) * 2.4));
        deco::steppedFan(p, {x, 392}, 88);
        p.add(deco::inlay, plate(x - 1.5, 0, 3, 80));
        chandelier(p, {x, -6}, 150, 150, metal::gold);
    }
    p.outline({0x000000, .6}, .6);
    p.canvas.put(picture);
    placed(painted(disc({0, 0}, 1), around({0, 0}, 1, {{0, {0x060404, .95}}, {.6, {0x060404, .85}}, {1, {0x060404, 0}}})),
           {480, 124}, 250, 92)(picture);  // a dark patch behind the golden name
    painted(plate(0, deco::floorLine, 960, 170), down(deco::floorLine, 640, {0x5a3c14, 0x241808}))(picture);
    // The room has to be in the picture by now, since this mirrors what is above the floor line.
    // The inlay follows, so that its rays and confetti lie on top of the reflection.
    reflect(picture, deco::floorLine, .7, 0);
    deco::floorInlay(picture);
    motes(picture, 70, {0, 0}, {960, 520}, {0xffe09a, 0xfff8e0}, 4);
    finishPlace(picture, scene, 0x0b0908);
    treasure(picture, {{480, 566}, 236, 74, 5});
    // During loading, the musicians stand farther outside, beside the loading board.
    const bool loading = scene == Scene::loading;
    // `putCast` gets `Scene::login` in both cases; the places and sizes for loading are chosen
    // here in its arguments.
    putCast(picture, Scene::login, {{greeter::flamingo, {loading ? 96. : 150., 624}, loading ? .66 : 1.04},
                                    {greeter::bulldog, {loading ? 884. : 840., 626}, loading ? .62 : 1}, 0x0c0806, {0xffc850, .8}});
}

}  // namespace art
