#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art {

namespace deco {

constexpr double floorLine = 470;
const Matter inlay = matter::forged(metal::gold, 1.4);

// Blades of three lengths, the longest in the middle.
void steppedFan(Figure& p, Point foot, double size) {
    for (const int step : {4, 3, 2, 1, 0})
        for (const double side : {-1., 1.}) {
            const double way = side * step * .33, length = size * (1 - step * .11);
            const Shape blade = facet({foot, foot + dial(way - .16, length * .9), foot + dial(way, length), foot + dial(way + .16, length * .9)});
            p.add(inlay, blade);
            p.mark(scaled(blade, foot + dial(way, length * .66), .84, .84),
                   step % 2 ? around(foot, length, {0x0b0908, 0x2a2118}) : around(foot, length, {0xfff4c0, 0xf2b83c, 0x8a4a10}));
        }
    p.add(matter::cast(metal::gold), disc(foot, size * .14));
}

void portal(Figure& p) {
    const Point sun{480, floorLine};
    for (int step = 0; step < 4; ++step) {
        const double half = 250 - step * 17, top = 34 + step * 17;
        const Line left{{480 - half, floorLine}, {480 - half, top + 120}, {520 - half, top + 120}, {520 - half, top + 56},
                        {580 - half, top + 56},  {580 - half, top},       {480, top}};
        Line outline = left;
        for (auto node = left.rbegin(); node != left.rend(); ++node) outline.push_back({960 - node->x, node->y});
        p.mark(facet(outline), around(sun, 460, {{0, mix(0x3a2810, 0xb87820, step / 3.)}, {1, mix(0x060504, 0x20160c, step / 3.)}}));
        if (step == 3)
        if (step == 3)
            for (double way = -1.5; way < 1.55; way += .15)
                p.mark(clipped(facet(outline), painted(facet({sun, sun + dial(way - .02, 480), sun + dial(way + .02, 480)}), fading(sun, 440, {0xffd870,
                        .6}))));
        p.add(inlay, drawn(facet(outline), white, step % 3 ? 2 : 5));
    }
    steppedFan(p, sun - Point{0, 4}, 130);
}

// A cone of smoky light from under the ceiling, and where it falls.
void followSpot(Layer& picture, Point lamp, Point foot) {
    for (int soft = 0; soft < 8; ++soft) {
        const double top = 30 - soft * 3., wide = 138 - soft * 11.;
        added(painted(facet({lamp - Point{top, 0}, lamp + Point{top, 0}, foot + Point{wide, 0}, foot - Point{wide, 0}}),
                      down(0, foot.y, {{0, {0xfff0d0, .085}}, {1, {0xffe8c0, .05}}})))(picture);
    }
    painted(oval(foot, 146, 26), around(foot, 146, {{0, {0xfffbe8, .95}}, {.62, {0xffe8b8, .8}}, {.86, {0xf0b868, .4}}, {1, {0xf0b868, 0}}}))(picture);
}

}  // namespace deco

void decoBallroom(Layer& picture, Scene scene) {
    filled(around({480, 300}, 640, {0x2c1e14, 0x120c0a, 0x060406}))(picture);
    Figure p(picture, {0, 0, 960, 640});
    deco::portal(p);
    p.outline({0x000000, .6}, .6);
    p.canvas.put(picture);
    placed(painted(disc({0, 0}, 1), around({0, 0}, 1, {{0, {0x060404, .95}}, {.6, {0x060404, .85}}, {1, {0x060404, 0}}})),
           {480, 124}, 250, 92)(picture);  // the gold name needs a dark ground
    painted(plate(0, deco::floorLine, 960, 170), down(deco::floorLine, 640, {0x241a18, 0x0a0608}))(picture);
    const bool login = scene == Scene::login;
    const Point lady{132, 584}, sax{834, 584};
    if (login) {
        deco::followSpot(picture, {214, -10}, lady);
        deco::followSpot(picture, {746, -10}, sax);
    }
    settle(picture, scene, 0x0b0908);
    const Colour line = 0x0c0806, light = 0xfff0d0;
    if (!login) return enter(picture, scene, {{greeter::jazzLady, {136, 628}, 1.06}, line, light, {greeter::saxophonist, {836, 628}, 1}});
    enter(picture, greeter::jazzLady, lady, 1, line, light);
    enter(picture, greeter::saxophonist, sax, 1, line, light);
    Layer mirror = picture;  // the floor is black and polished
    reflect(mirror, lady.y + 2, .55, 0);
    fade(mirror, painted(plate(0, lady.y + 2, 960, 60), down(lady.y, 640, {{0, {0xffffff, .9}}, {1, {0xffffff, .3}}})));
    mirror.put(picture);
    motes(picture, 60, {40, 60}, {920, 520}, {0xffe8c0, 0xfff8e0}, 3);
}

}  // namespace art
