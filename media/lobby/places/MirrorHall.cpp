#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/Shades.h"
#include "media/lobby/places/places.h"
#include "media/parts/Architecture.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art {

namespace mirrors {

constexpr double floorLine = 486;

Shape arch(double x, double half, double top, double bottom) {
    return together({plate(x - half, top + half * .8, 2 * half, bottom - top - half * .8), oval({x, top + half * .8}, half, half * .8)});
}

// A mirror that faces another: the same arch and chandelier again and again, each smaller and paler.
void endless(Layer& picture, double x, double half, double top, Point vanishing) {
    Figure frame(picture, {0, 0, 960, 640});
    frame.add(matter::forged(metal::gold, 6), arch(x, half + 11, top - 11, floorLine));
    place(picture, frame.canvas, 3);
    constexpr int depths = 8;
    const auto zoomOf = [](int depth) { return std::pow(.76, depth); };
    for (int depth = 0; depth < depths; ++depth) {
        const double zoom = zoomOf(depth), far = depth / (depths - 1.);
        const auto deep = [&](const Shape& shape) { return scaled(shape, vanishing, zoom, zoom); };
        if (depth > 0)
            painted(deep(arch(x, half + 9, top - 9, floorLine)), along({x - half, top}, {x + half, floorLine}, {0xfff4c8, 0xd8a040, 0xffe8a0}))(picture);
        painted(deep(arch(x, half, top, floorLine)),
                around(vanishing, 380 * zoom, {{0, mix(0x6a70c0, 0xfff6dc, far)}, {1, mix(0x1a1c58, 0xf4d49a, far)}}))(picture);
    }
    for (int depth = depths - 2; depth >= 0; --depth) {
        const double zoom = zoomOf(depth);
        const Point hook = vanishing + (Point{x, top} - vanishing) * zoom;
        Figure p(picture, {0, 0, 960, 640});
        chandelier(p, hook, 120 * zoom, std::min(half * 1.45, 210.) * zoom, metal::gold);
        p.outline({0x6a3a20, .5}, .5);
        glowSpot(picture, hook + Point{0, 100 * zoom}, half * zoom, {0xffd890, .22});
        p.canvas.put(picture, 1 - depth * .11);
    }
    for (const double at : {-.5, -.2})
        clipped(arch(x, half, top, floorLine),
                drawn(curve({{x + half * at + 120, top}, {x + half * at - 120, floorLine}}), {0xffffff, .1}, at < -.3 ? 34 : 10))(picture);
}

void parquet(cairo_t* c) {
    const auto at = [](double across, double near) {
        const double zoom = 1 / (1 - near * .105);
        return Point{480 + across * 60 * zoom, floorLine + 150 * (zoom - 1)};
    };
    for (int row = 0; row < 6; row += 1)
        for (int column = -9; column <= 9; ++column)
            painted(facet({at(column, row), at(column + .5, row + .5), at(column, row + 1), at(column - .5, row + .5)}), {0x24225c, .34})(c);
}

// It sweeps down from a lit door to the front, where its banister begins.
void staircase(Layer& picture) {
    painted(plate(740, 0, 240, 640), down(0, 640, {0x1c1c58, 0x2c2c78, 0x14143c}))(picture);
    Figure p(picture, Area{660, -20, 340, 720});
    p.add(matter::forged(metal::gold, 4), plate(736, -10, 15, 680));
    const Shape door = arch(884, 46, 96, 262);
    p.add(matter::forged(metal::gold, 5), arch(884, 56, 84, 264));
    p.mark(door, around({884, 220}, 130, {0xffffff, 0xfff0b0, 0xf0a040}));
    p.lamp({884, 190}, 150, {0xffc060, .8});
    constexpr int steps = 15;
    Line rails[2];
    for (int i = 0; i < steps; ++i) {
        const double t = std::pow((i + 1.) / steps, 1.5), y = 262 + 400 * t, half = 50 + 128 * t, x = 884 - 26 * std::sin(t * pi) - 24 * t;
        const double high = 9 + 36 * t, bow = half * .1;
        const auto slab = [&](double inner, double top, double foot) {
            return blob({{x - half * inner, top, corner}, {x, top + bow * inner}, {x + half * inner, top, corner}, {x + half * inner, foot, corner},
                         {x, foot + bow * inner}, {x - half * inner, foot, corner}});
        };
        p.add(matter::lacquer(1.6), slab(1, y - high, y), along({x - half, 0}, {x + half, 0}, {0xffffff, 0xd8d0f0, 0x7a78b8}));
        p.mark(slab(1, y - high, y - high * .62), {0xfffaf0, .75});
        p.mark(slab(.56, y - high, y), down(y - high, y, {0xc81c3c, 0x7a0c28}));
        p.mark(slab(.56, y - high, y - high * .7), {0xff7a7a, .5});
        for (const int right : {0, 1}) rails[right].push_back(Point{x + (right ? half : -half), y - high - 8 - 30 * t});
    }
    for (const Line& rail : rails) {
        for (const Node& top : rail) {
            const double t = (top.y - 240) / 400;
            p.add(matter::porcelain, strand({top, top + Point{0, 22 + 62 * t}}, 3 + 9 * t, 4 + 12 * t), across(top - Point{6, 0}, top + Point{8, 0},
                    {white, 0xe0dcf4, 0x7a78b0}));
        }
        p.add(matter::cast(metal::gold), strand(rail, 5, 17));
    }
    p.canvas.put(picture);
    glowSpot(picture, {884, 250}, 240, {0xffb050, .4});
}

void banister(Layer& picture) {
    Figure p(picture, Area{660, 420, 340, 260});
    const Line rail{{734, 588}, {790, 566}, {866, 554}, {980, 550}};
    for (const Point at : placesAlong(rail, 38))
        p.add(matter::porcelain, moved(blob("-8,0 | -12,44 -7,70 -13,100 | 13,100 | 7,70 12,44 8,0 |"), at), across(at - Point{14, 0}, at + Point{14, 0},
                {white, 0xe0dcf4, 0x7a78b0}));
    p.add(matter::porcelain, strand(rail, 26, 30), down(510, 584, {0xffffff, 0xe8e0f8, 0x8a84c0}));
    p.add(matter::porcelain, plate(716, 584, 40, 100, 3), along({716, 0}, {756, 0}, {0xffffff, 0xd8d4f0, 0x7a78b0}));
    p.add(matter::cast(metal::gold), disc({736, 566}, 20));
    p.outline({0x14103c, .7}, 1);
    place(picture, p.canvas, 6);
}

}  // namespace mirrors

void mirrorHall(Layer& picture, Scene scene) {
    using mirrors::floorLine;
    filled(down(0, floorLine, {0xb08a4c, 0xf4e2b8, 0xd8b478}))(picture);
    for (double x = -480; x < 1440; x += 30)
        for (double lean : {-300., 300.}) drawn(curve({{x, 0}, {x + lean, floorLine}}), {0x9a6c2c, .2}, 1.2)(picture);
    mirrors::endless(picture, 480, 196, 34, {480, 350});
    mirrors::endless(picture, 114, 88, 74, {140, 380});

    Figure p(picture, {0, 0, 960, 640});
    for (const double x : {242., 718.}) {
        column(p, {{x, floorLine}, floorLine - 14, 40, 0xfff4e0, 0x9a7448, &metal::gold});
        candelabra(p, {x, 300}, 74, metal::gold);
    }
    p.add(matter::forged(metal::gold, 4), plate(-10, -4, 980, 18));
    for (const double x : {114.})
        for (const auto& [aside, size] : {std::pair{-38., 10.}, {38., 10.}, {0., 19.}})
            p.add(matter::chased(metal::silver, 7), star({x + aside, 40 + std::abs(aside) * .25}, 4, size * 1.2, size * .7), 0xffe4ec);
    place(picture, p.canvas, 3);

    painted(plate(0, floorLine, 960, 160), down(floorLine, 640, {0xdcc090, 0x2c2a64}))(picture);
    reflect(picture, floorLine, .6, 0);
    mirrors::parquet(picture);
    drawn(curve({{0, floorLine}, {960, floorLine}}), 0xb8863a, 2.4)(picture);
    painted(plate(0, 0, 262, 640), along({0, 0}, {262, 0}, {{0, {0x141458, .8}}, {.8, {0x1c1c68, .62}}, {1, {0x1c1c68, 0}}}))(picture);
    mirrors::staircase(picture);
    motes(picture, 50, {0, 0}, {960, 560}, {0xffffff, 0xfff0c8}, 4);
    settle(picture, scene, 0x1c1a50);
    const bool waits = scene == Scene::loading;  // clear of the board
    enter(picture, greeter::maskedGentleman, {856, 580}, waits ? .6 : .9, 0x12103a, {0xffe0a0, .9}, 1);
    mirrors::banister(picture);
    enter(picture, greeter::maskedLady, {waits ? 120. : 146., 648}, waits ? .7 : 1.16, 0x12103a, {0xffe0a0, .9});
}

}  // namespace art
