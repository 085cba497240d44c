/*
 * Paints a ballroom whose mirrors repeat themselves into the distance, with a shining floor,
 * confetti and two masked guests. The wall and all that stands against it are finished first,
 * because the floor reflects the picture as it is at that moment. The parquet, confetti, candles
 * and guests come later and have no reflection. The helpers share one floor line, on which the
 * mirrors and columns stand and where the floor's perspective begins.
 */
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/places/places.h"
#include "media/parts/Architecture.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art {

namespace mirrors {

constexpr double floorLine = 486;

// An ellipse of height 1.6 * half closes the top of a plate that starts at the ellipse's middle.
// `bottom` must therefore lie below top + .8 * half, or the plate's height turns negative.
Shape arch(double x, double half, double top, double bottom) {
    return together({plate(x - half, top + half * .8, 2 * half, bottom - top - half * .8), oval({x, top + half * .8}, half, half * .8)});
}

// A mirror opposite another mirror. It shows the same arch and chandelier again and again, each time smaller and paler.
void endless(Layer& picture, double x, double half, double top, Point vanishing) {
    Figure frame(picture, {0, 0, 960, 640});
    // The frame is 11 larger than the glass and is placed first, so the glass painted next leaves
    // just its rim visible.
    frame.add(matter::forged(metal::gold, 6), arch(x, half + 11, top - 11, floorLine));
    place(picture, frame.canvas, 3);
    constexpr int depths = 4;
    const auto zoomOf = [](int depth) { return std::pow(.64, depth); };
    // The zooms are 1, .64, .41 and .26, and `far` runs from 0 to 1, so `depths` must be at least
    // 2. Larger arches come first, and the smaller ones are painted into them. `vanishing` has to
    // lie inside the arch to keep them nested.
    for (int depth = 0; depth < depths; ++depth) {
        const double zoom = zoomOf(depth), far = depth / (depths - 1.);
        const auto deep = [&](const Shape& shape) { return scaled(shape, vanishing, zoom, zoom); };
        if (depth > 0)
            painted(deep(arch(x, half + 9, top - 9, floorLine)), along({x - half, top}, {x + half, floorLine}, {0xfff4c8, 0xd8a040, 0xffe8a0}))(picture);
        painted(deep(arch(x, half, top, floorLine)),
                around(vanishing, 380 * zoom, {{0, mix(0x6a70c0, 0xfff6dc, far)}, {1, mix(0x1a1c58, 0xf4d49a, far)}}))(picture);
    }
    // The chandeliers go the other way, from the deepest to the nearest, so that the nearest hangs
    // in front. The last arch gets none. `hook` follows the same scaling as the arches: in the
    // middle mirror it moves from y 34 to about 148 at depth 1.
    for (int depth = depths - 2; depth >= 0; --depth) {
        const double zoom = zoomOf(depth);
        const Point hook = vanishing + (Point{x, top} - vanishing) * zoom;
        Figure p(picture, {0, 0, 960, 640});
        chandelier(p, hook, 120 * zoom, std::min(half * 1.45, 210.) * zoom, metal::gold);
        p.outline({0x6a3a20, .5}, .5);
        glowSpot(picture, hook + Point{0, 100 * zoom}, half * zoom, {0xffd890, .22});
        p.canvas.put(picture, 1 - depth * .24);
    }
    for (const double at : {-.5, -.2})
        clipped(arch(x, half, top, floorLine),
                drawn(curve({{x + half * at + 120, top}, {x + half * at - 120, floorLine}}), {0xffffff, .1}, at < -.3 ? 34 : 10))(picture);
}

void parquet(cairo_t* c) {
    // `near` must stay below about 9.5, where the divisor reaches zero. Row 0 starts at the floor
    // line; at 6 the zoom is 2.7 and y is 741, past the picture's lower edge, so the floor is
    // covered.
    const auto at = [](double across, double near) {
        const double zoom = 1 / (1 - near * .105);
        return Point{480 + across * 60 * zoom, floorLine + 150 * (zoom - 1)};
    };
    for (int row = 0; row < 6; row += 1)
        for (int column = -9; column <= 9; ++column)
            painted(facet({at(column, row), at(column + .5, row + .5), at(column, row + 1), at(column - .5, row + .5)}), {0x24225c, .34})(c);
}

// Coloured paper that falls on the ball.
void confetti(Layer& picture) {
    constexpr std::uint32_t colours[] = {0xffd040, 0xff6aa0, 0x6ad0ff, 0xffffff, 0xffa82a};
    SeededRandom random(9);
    Figure p(picture, {0, 0, 960, 640});
    for (int i = 0; i < 120; ++i) {
        const double x = random.between(0, 236), turn = random.between(0, pi);
        // Pieces alternate between the two sides and stay within 236 of the edges, which keeps the
        // middle free.
        const Point at{i % 2 ? x : 960 - x, random.between(0, 600)};
        p.mark(turned(plate(at.x - 5, at.y - 3, random.between(7, 12), random.between(3, 7), 1), at, turn), colours[i % 5]);
    }
    place(picture, p.canvas, 4);
}

}  // namespace mirrors

void mirrorHall(Layer& picture, Scene scene) {
    using mirrors::floorLine;
    filled(down(0, floorLine, {0xb08a4c, 0xf4e2b8, 0xd8b478}))(picture);
    // The lines start far outside the picture because they lean by 300 to either side; the two
    // leans cross into a lattice.
    for (double x = -480; x < 1440; x += 30)
        for (double lean : {-300., 300.}) drawn(curve({{x, 0}, {x + lean, floorLine}}), {0x9a6c2c, .2}, 1.2)(picture);
    mirrors::endless(picture, 480, 196, 34, {480, 350});
    for (const double side : {-1., 1.}) mirrors::endless(picture, 480 + side * 366, 88, 74, {480 + side * 340, 380});

    Figure p(picture, {0, 0, 960, 640});
    // The columns fill the gaps between the mirror frames, for example from x 213 to 273 on the
    // left. Their height of floorLine - 14 brings them up to the cornice's lower edge.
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
    // The reflection needs the painted floor below it and the finished wall above it. The parquet
    // comes afterwards, so its pattern lies over the mirrored hall.
    reflect(picture, floorLine, .6, 0);
    mirrors::parquet(picture);
    drawn(curve({{0, floorLine}, {960, floorLine}}), 0xb8863a, 2.4)(picture);
    motes(picture, 80, {0, 0}, {960, 560}, {0xffffff, 0xfff0c8}, 4);
    finishPlace(picture, scene, 0x1c1a50);
    mirrors::confetti(picture);
    const auto dances = [&](greeter::DrawHero& who, double x, double zoom) {
        contactShade({x, 626}, 110 * zoom, 10, {0x0c0a2c, .7})(picture);
        putHero(picture, who, {x, 632}, zoom, 0x12103a, {0xffe8b0, .8});
    };
    const bool loading = scene == Scene::loading;  // during loading, all guests stand below the loading board
    if (loading) {  // candles line the floor on both sides of the guests
        // Shade and glow go onto the picture at once while the candelabra wait in `lights`, so no
        // glow falls over a neighbouring candelabrum.
        Figure lights(picture, {0, 0, 960, 640});
        for (const auto& [aside, foot, height] : {std::tuple{196., 548., 112.}, {276., 580., 140.}, {372., 622., 176.}})
            for (const double side : {-1., 1.}) {
                const Point at{480 + side * aside, foot};
                contactShade(at, height * .3, 6, {0x0c0a2c, .7})(picture);
                glowSpot(picture, at - Point{0, height * .74}, height * .8, {0xffc878, .4});
                candelabra(lights, at, height, metal::gold);
            }
        place(picture, lights.canvas, 3);
    }
    dances(greeter::maskedLady, loading ? 404. : 124., loading ? .5 : .94);
    dances(greeter::maskedFox, loading ? 558. : 826., loading ? .53 : .98);
}

}  // namespace art
