#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Architecture.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/parts/Wings.h"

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

// Half a face for the ball: one cheek plain, the other in lozenges, and a plume.
void mask(Figure& p, Point at, double size, double lean, Colour silk, Colour plume) {
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, lean), at); };
    const auto place = [&](double x, double y) { return at + Point{x * std::cos(lean) - y * std::sin(lean), x * std::sin(lean) + y * std::cos(lean)} * size; };
    const double way = lean > 0 ? 1 : -1;
    const Shape face = laid(blob("-1.08,-.56 | -.62,-.64 -.24,-.52 0,-.38 .24,-.52 .62,-.64 1.08,-.56 | 1,0 .76,.4 .42,.44 .2,.28 0,.46 | "
                                 "-.2,.28 -.42,.44 -.76,.4 -1,0"));
    p.add(matter::cast(metal::gold), strand({place(way * .98, 0), place(way * 1.12, 1), place(way * 1.1, 2.5)}, size * .09, size * .06));
    for (int i = 8; i >= 0; --i) {
        const double fan = (i - 3.4) * .2 * way;
        feather(p, {place(way * -.1, -.4), place(way * -.1 + std::sin(fan) * (1.5 + i % 2 * .2), -.4 - std::cos(fan) * (1.75 - i % 2 * .3)), size * .17,
                    plume * .5, mix(plume, white, i % 2 * .4), size * .2 * way});
    }
    p.add(matter::forged(metal::gold, size * .05), face);
    const Drawing lozenges = [&](cairo_t* c) {
        for (int row = -5; row < 5; ++row)
            for (int column = 0; column < 8; ++column)
                painted(laid(facet({{column * .18 * way, row * .26 + column % 2 * .13}, {(column + 1) * .18 * way, row * .26 + .13 + column % 2 * .13},
                                    {column * .18 * way, row * .26 + .26 + column % 2 * .13}, {(column - 1) * .18 * way, row * .26 + .13 + column % 2 * .13}})),
                        column % 2 ? Colour(0xffe6a0) : silk)(c);
    };
    p.add(matter::porcelain, scaled(face, at, .92, .9), along(place(-1, 0), place(1, 0), {0xfffaf0, 0xf4e4d0}), lozenges);
    for (const double side : {-1., 1.}) {
        const Shape eye = leaf({side * .16, .06}, {side * .8, -.16}, .17, side * .06);
        p.add(matter::cast(metal::gold), laid(scaled(eye, {side * .46, -.04}, 1.24, 1.4)));
        p.mark(laid(eye), 0x12103a);
        p.add(matter::cast(metal::gold), drawn(laid(curve({{side * .1, -.3}, {side * .5, -.44}, {side * .9, -.34}, {side * .86, -.2}})), white, size * .04));
    }
    p.add(matter::gem, laid(facet("0,-.44 .13,-.22 0,.02 -.13,-.22")), plume);
}

}  // namespace mirrors

void mirrorHall(Layer& picture, Scene scene) {
    using mirrors::floorLine;
    filled(down(0, floorLine, {0xb08a4c, 0xf4e2b8, 0xd8b478}))(picture);
    for (double x = -480; x < 1440; x += 30)
        for (double lean : {-300., 300.}) drawn(curve({{x, 0}, {x + lean, floorLine}}), {0x9a6c2c, .2}, 1.2)(picture);
    mirrors::endless(picture, 480, 196, 34, {480, 350});
    for (const double side : {-1., 1.}) mirrors::endless(picture, 480 + side * 366, 88, 74, {480 + side * 340, 380});

    Figure p(picture, {0, 0, 960, 640});
    for (const double x : {242., 718.}) {
        column(p, {{x, floorLine}, floorLine - 14, 40, 0xfff4e0, 0x9a7448, &metal::gold});
        candelabra(p, {x, 300}, 74, metal::gold);
    }
    p.add(matter::forged(metal::gold, 4), plate(-10, -4, 980, 18));
    for (const double x : {114., 846.})
        for (const auto& [aside, size] : {std::pair{-38., 10.}, {38., 10.}, {0., 19.}})
            p.add(matter::chased(metal::silver, 7), star({x + aside, 40 + std::abs(aside) * .25}, 4, size * 1.2, size * .7), 0xffe4ec);
    place(picture, p.canvas, 3);

    painted(plate(0, floorLine, 960, 160), down(floorLine, 640, {0xdcc090, 0x2c2a64}))(picture);
    reflect(picture, floorLine, .6, 0);
    mirrors::parquet(picture);
    drawn(curve({{0, floorLine}, {960, floorLine}}), 0xb8863a, 2.4)(picture);
    Figure masks(picture, {-60, -60, 1080, 760});
    const double held = scene == Scene::loading ? 232 : 330;  // clear of the board that waits
    if (scene != Scene::lobby) {  // tiles would hide all but their feathers
        mirrors::mask(masks, {128, held}, 92, -.16, 0x2a3ab0, 0x3a6af0);
        mirrors::mask(masks, {832, held}, 92, .16, 0xb01c5c, 0xf04a8a);
    }
    masks.outline({0x12103a, .9}, 1.4);
    place(picture, masks.canvas, 8);
    motes(picture, 80, {0, 0}, {960, 560}, {0xffffff, 0xfff0c8}, 4);
    settle(picture, scene, 0x1c1a50);
}

}  // namespace art
