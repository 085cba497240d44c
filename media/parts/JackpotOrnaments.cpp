/*
 * Makes outlines for sign plates and large ornaments to stand behind a sign. The sign functions
 * derive their corners from the height of the given area and return a shape. The ornaments return
 * a `Drawing`, a closure made by `standing` that paints the whole thing on a canvas of its own,
 * outlines it, and then sets it on the target with a glow behind. Nothing is painted until that
 * closure runs, so what it refers to has to live that long.
 */
#include "media/parts/JackpotOrnaments.h"

#include "media/parts/Bulbs.h"
#include "media/parts/Eaves.h"
#include "media/parts/Fittings.h"
#include "media/parts/Motion.h"

namespace art {

// ---------------------------------------------------------------- signs

namespace signs {

// A plate with four equal corners. `cornerLine` is the line of the upper left one.
static Shape withCorners(const Area& at, const Line& cornerLine) {
    // `cornerLine` runs from the left edge to the upper edge. Its mirror image is reversed, so
    // that the points go on clockwise to the right edge. The lower half is the upper one reversed
    // and flipped around the middle height: with `at.y` = 0 and a height of 100, a point at y = 24
    // gets a partner at 76. Without the reversals the outline would cross itself.
    const Line upper = joined({cornerLine, mirrored(Line(cornerLine.rbegin(), cornerLine.rend()), at.middle().x)});
    Line lower(upper.rbegin(), upper.rend());
    for (LinePoint& node : lower) node.y = 2 * at.middle().y - node.y;
    return blob(joined({upper, lower}));
}

Shape rounded(const Area& at) { return plate(at, at.h * .32); }
Shape notched(const Area& at) {
    const double in = at.h * .24;
    // The middle point is .7 of `in` from both edges, about one `in` from the corner of the area,
    // so the notch is close to a quarter circle scooped out of the plate.
    return withCorners(at, {{at.x, at.y + in, corner}, {at.x + in * .7, at.y + in * .7}, {at.x + in, at.y, corner}});
}
Shape cut(const Area& at) {
    const double in = at.h * .3;
    return withCorners(at, {{at.x, at.y + in, corner}, {at.x + in, at.y, corner}});
}
Shape pointed(const Area& at) {
    const double in = at.h * .3;
    // The line starts at the middle height, so its image in the lower half begins at the same
    // place and the sides close to a point instead of a straight edge.
    return withCorners(at, {{at.x, at.middle().y, corner}, {at.x + in * .6, at.y + at.h * .3}, {at.x + in * .8, at.y, corner}});
}
Shape arched(const Area& at) {
    // Top and bottom differ, so `withCorners` can't be used. For a height of 100, `in` is 20: the
    // arch springs from y = 16, the shoulders slope down to 34, and the lower corners are cut by
    // 20.
    const double in = at.h * .2, right = at.x + at.w, foot = at.y + at.h;
    return blob({{at.x, at.y + in * 1.7, corner}, {at.x + in, at.y + in * .8, corner}, {at.middle().x, at.y}, {right - in, at.y + in * .8, corner},
                 {right, at.y + in * 1.7, corner}, {right, foot - in, corner}, {right - in, foot, corner}, {at.x + in, foot, corner}, {at.x, foot - in, corner}});
}

}  // namespace signs

// ---------------------------------------------------------------- built things

namespace ornament {

constexpr Point heart{380, 300};  // the point from which ribs spread

static Drawing standing(std::function<void(Figure& thing)> draw, Colour line = 0x180c14) {
    // `draw` and `line` are copied into the closure, as it outlives this call.
    return [=](cairo_t* c) {
        // The canvas starts at -40 on both axes, which leaves a margin for the outline and glow of
        // things that reach past 0.
        Figure thing(c, Area{-40, -40, 840, 688});
        thing.contact.blur = 4;
        draw(thing);
        // The outline is added before the canvas is used for the glow and the final placing, so
        // both include it.
        thing.outline(alpha(line, .95), 2);
        shadow(c, thing.canvas, {0xffe9a0, .7}, {0, 0}, 9, 1.4);  // light from behind
        place(c, thing.canvas, 6);
    };
}

Drawing fan(int count, const Rib& rib, bool middleOnTop) {
    return standing([=](Figure& thing) {
        constexpr double spread = 1.56;
        // Paints ribs from both ends in turn. With `count` = 7, `in` from 0 to 6 gives the numbers
        // 0, 6, 1, 5, 2, 4, 3, so the middle rib comes last and lies on top; without `middleOnTop`
        // the order is reversed.
        for (int step = 0; step < count; step++) {
            const int in = middleOnTop ? step : count - 1 - step;  // 0 is the outermost rib
            const int number = in % 2 ? count - 1 - in / 2 : in / 2;
            // Maps the numbers evenly to angles from -1.56 to 1.56, just short of level on both
            // sides. `count` must be at least 2, because one rib would divide zero by zero.
            const double angle = spread * (2. * number / (count - 1) - 1);
            cairo_t* c = thing.canvas;
            // A rib is drawn from the origin in its own upright coordinates. The saved state has
            // to be restored before the next rib, or the rotations would add up.
            cairo_save(c);
            cairo_translate(c, heart.x, heart.y);
            // The length passed to the rib is 278 straight up and nears 368 at the sides. The
            // exponent 3 fills out the shoulders: at 45 degrees it gives about 349, where an
            // ellipse would give 314.
            cairo_rotate(c, angle);
            // The ribs end on a curve between an oval and a rectangle.
            rib(thing, std::pow(std::pow(std::abs(std::sin(angle)) / 368, 3) + std::pow(std::cos(angle) / 278, 3), -1. / 3), number);
            cairo_restore(c);
        }
    });
}

Drawing wheel(Colour wood, const Tones& metal) {
    // `metal` is captured by reference, so the caller's object must outlive the returned drawing.
    return standing([=, &metal](Figure& wheel) {
        const Point hub = heart + Point{0, 30};
        constexpr int spokes = 14;
        constexpr double rim = 242;
        // The stops at .68 and .78 of 330 lie 224 and 257 from the hub, inside the rim, which runs
        // from 218 to 266, so the light edge falls on the rim.
        const Paint turned = around(hub, 330, {{0, wood * .7}, {.68, wood}, {.78, mix(wood, white, .3)}, {1, wood * .8}});
        for (int i = 0; i < spokes; i++) {
            // The half step keeps a spoke from pointing straight up; the first stands about 13
            // degrees to the side. The rivets below repeat this expression to sit on the spokes.
            const double angle = (i + .5) * fullTurn / spokes;
            const auto at = [&](double far, double beside = 0) { return LinePoint(hub + dial(angle, far) + dial(angle + pi / 2, beside)); };
            wheel.add(matter::wood, blob({at(0, -9), at(rim, -9), at(rim + 30, -8), at(rim + 52, -15), at(rim + 66, -12), at(rim + 70, 0), at(rim + 66, 12),
                                          at(rim + 52, 15), at(rim + 30, 8), at(rim, 9), at(0, 9)}), turned);
            wheel.add(matter::cast(metal), wire({at(rim + 30, -10), at(rim + 30, 10)}, 9));
        }
        // The rim follows the spokes and covers them where they cross, which leaves their outer
        // ends as handles.
        wheel.add(matter::wood, ring(hub, rim + 24, rim - 24), turned);
        for (const double edge : {rim + 21, rim - 21}) wheel.add(matter::cast(metal), drawn(disc(hub, edge), white, 7));
        for (int i = 0; i < spokes; i++) rivet(wheel, hub + dial((i + .5) * fullTurn / spokes, rim), 9, metal);
    });
}

static void gear(Figure& figure, Point hub, double radius, const Tones& metal, double turn) {
    // The number of teeth follows the radius, to keep their size alike on all gears: 164 gives 23
    // teeth, 84 gives 12.
    const int teeth = int(radius / 7);
    std::vector<Shape> body{ring(hub, radius * .86, radius * .58), ring(hub, radius * .3, radius * .1)};
    for (int i = 0; i < teeth; i++) {
        const double angle = turn + i * fullTurn / teeth, half = pi / teeth;
        const auto at = [&](double off, double far) { return LinePoint(hub + dial(angle + off * half, radius * far), corner); };
        // A tooth narrows from .62 to .42 of half a pitch on either side. Its foot at .8 of the
        // radius lies within the outer ring, which ends at .86, so that no gap shows.
        body.push_back(facet({at(-.62, .8), at(-.42, 1), at(.42, 1), at(.62, .8)}));
    }
    // The spokes run from .26 to .64, so that both ends sink into the rings, the inner of which
    // ends at .3 and the outer of which begins at .58.
    for (int i = 0; i < 6; i++) body.push_back(wire({hub + dial(turn + i * fullTurn / 6, radius * .26), hub + dial(turn + i * fullTurn / 6, radius * .64)}, radius * .12));
    figure.add(matter::forged(metal, 4), together(std::move(body)));
}

Drawing gears(const std::vector<const Tones*>& metals) {
    // The closure copies the list but not the tones it points to, so these must outlive the
    // drawing. The list must not be empty, since its size is a divisor.
    return standing([=](Figure& works) {
        std::size_t number = 0;
        for (const auto& [x, y, radius] : {std::tuple{380., 184., 164.}, {214., 112., 84.}, {552., 118., 90.}, {106., 190., 88.}, {662., 186., 84.}, {148., 300., 70.},
                                           {622., 300., 70.}})
            gear(works, {x, y}, radius, *metals[number % metals.size()], .37 * double(number)), number++;
    });
}

Drawing theatre(const Hue& front, const std::vector<Colour>& lamps) {
    return standing([=](Figure& house) {
        std::size_t number = 0;
        // The walls go from the tallest and narrowest to the lowest and widest, so that later ones
        // stand in front. `lamps` must hold at least one colour, and its cycle continues from wall
        // to wall.
        for (const auto& [half, top, corner] : {std::tuple{150., 18., 60.}, {236., 56., 44.}, {306., 104., 36.}, {364., 152., 30.}}) {
            const Area wall{heart.x - half, top, 2 * half, 400 - top};
            house.add(matter::forged(metal::gold, 5), plate(wall, corner));
            house.add(matter::lacquer(5), plate(wall.grown(-8), corner - 8), down(top, top + 150, {{0, front.light}, {.5, front.body}, {1, front.deep}}));
            const double in = 22, left = wall.x + in, right = wall.x + wall.w - in, round = std::max(10., corner - in), over = top + in;
            Line row = placesAlong({{left + round, over}, {right - round, over}}, 27);
            for (double y = over + round; y < 380; y += 27) row.insert(row.end(), {{left, y}, {right, y}});
            // The rows stop where the rounding begins, so a wide rounding gets a lamp of its own.
            // A point .3 of the radius in from both sides lies almost on the arc. `round` is 38,
            // 22, 14 and 10 here, so the first two walls qualify.
            if (round > 14) row.insert(row.end(), {{left + round * .3, over + round * .3}, {right - round * .3, over + round * .3}});
            for (const Point at : row) bulb(house, at, 7.5, lamps[number++ % lamps.size()]);
        }
    });
}

Drawing eaves(Colour tiles, Colour lamps) {
    return standing([=](Figure& house) {
        for (const double side : {-1., 1.}) {
            // The lamps aren't lit (`false`), so that their paper keeps its full colour.
            paperLamp(house, {heart.x + side * 206, 134}, 15, lamps, false);
            paperLamp(house, {heart.x + side * 338, 240}, 21, lamps, false);
        }
        // The upper storey comes before the lower one, whose wall and roof then cover its foot.
        house.add(matter::wood, plate(heart.x - 180, 60, 360, 100), tiles * .5);
        tiledRoof(house, {heart.x, 98}, 232, 76, tiles);
        house.add(matter::wood, plate(heart.x - 290, 150, 580, 230), tiles * .5);
        tiledRoof(house, {heart.x, 190}, 346, 88, tiles);
    });
}

static void dome(Figure& house, Point foot, double half, const Hue& hue) {
    // Measures in units of `half` from the middle of the foot, with y upwards, so one outline fits
    // domes of any size.
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(foot + Point{x, -y} * half, sharp); };
    const Line left{at(-.78, 0, true), at(-1.06, .46), at(-.9, .98), at(-.42, 1.44), at(-.1, 1.86)};
    // The left side is mirrored and reversed to run down the right, with the tip between them
    // given just once. For `half` = 56 the tip is 117.6 above the foot.
    const Shape onion = blob(joined({left, {at(0, 2.1, true)}, mirrored(Line(left.rbegin(), left.rend()), foot.x)}));
    house.add(matter::enamel, onion, along(at(-1, 0), at(1, 0), {{0, hue.light}, {.4, hue.body}, {1, hue.deep}}), [&](cairo_t* c) {
        // `x` scales the whole course of a rib, so the middle one is straight, the outer ones
        // bulge with the dome, and all meet at the tip.
        for (const double x : {-.86, -.44, 0., .44, .86})
            drawn(curve({at(x * .8, 0), at(x * 1.08, .5), at(x * .6, 1.3), at(0, 2.1)}), {0xffd860, .9}, half * .05)(c);
    });
    house.add(matter::cast(metal::gold), together({wire({at(0, 2), at(0, 2.44)}, half * .07), disc(at(0, 2.1), half * .1), disc(at(0, 2.46), half * .07)}));
    house.add(matter::forged(metal::gold, 3), plate(foot.x - half * .86, foot.y - half * .08, half * 1.72, half * .2, 3));
}

Drawing domes(const std::vector<Hue>& hues, const Hue& walls) {
    return standing([=](Figure& house) {
        std::size_t number = 0;
        // The dome follows its own wall and covers the upper edge. `hues` must not be empty, as
        // its size is a divisor.
        for (const auto& [x, foot, half] : {std::tuple{380., 160., 56.}, {206., 150., 52.}, {554., 150., 52.}, {72., 214., 56.}, {688., 214., 56.}}) {
            house.add(matter::lacquer(4), plate(x - half * .8, foot, half * 1.6, 380 - foot), along({x - half, 0}, {x + half, 0}, {{0, walls.light}, {.5, walls.body}, {1, walls.deep}}),
                      [&](cairo_t* c) {
                          for (const double side : {-.36, .36})
                              painted(blob({{x + side * half - 8, foot + 60, corner}, {x + side * half - 8, foot + 34}, {x + side * half, foot + 20, corner},
                                            {x + side * half + 8, foot + 34}, {x + side * half + 8, foot + 60, corner}}), 0xffe070)(c);
                      });
            dome(house, {x, foot}, half, hues[number++ % hues.size()]);
        }
    });
}

Drawing combs(const Hue& wax) {
    return standing([=](Figure& hive) {
        constexpr double size = 35;
        for (int row = 0; row < 9; row++)
            for (int i = 0; i < 14; i++) {
                // Odd rows shift by half a cell. Six-sided cells of this size would touch at steps
                // of 1.73 and 1.5, so 1.76 and 1.52 leave a thin gap.
                const Point at{-20 + (i + .5 * (row % 2)) * size * 1.76, 58 + row * size * 1.52};
                // Keeps the cells whose centre lies in an ellipse around `heart` and no more than
                // 60 below it.
                const double off = std::hypot((at.x - heart.x) / 352, (at.y - heart.y) / 282);
                if (off > 1 || at.y > heart.y + 60) continue;
                const auto cell = [&](double share) {
                    Line edge;
                    for (int side = 0; side < 6; side++) edge.push_back(LinePoint(at + dial(side * pi / 3, size * share), corner));
                    return facet(edge);
                };
                hive.add(matter::wax, cell(1), mix(wax.light, wax.body, .3));
                // Leaves one cell in four of a row empty, and shifts the gap from row to row: in
                // row 0 at `i` = 0, 4, 8 and 12, in row 1 at 1, 5, 9 and 13.
                const bool full = (row * 5 + i * 3) % 4 > 0;
                hive.add(full ? matter::gem : matter::lacquer(3), cell(.74), around(at - Point{8, 10}, size * 1.1, {{0, wax.light}, {.5, wax.body}, {1, full ? wax.deep : wax.deep * .4}}));
            }
    }, 0x3c1804);
}

static Shape arch(Point foot, double size) {
    // The factor .707 places a point at 45 degrees on the curve. The ends run straight down for
    // another 46 units.
    const double x = 356 * size, y = 308 * size;
    return blob({{foot.x - x, foot.y + 46, corner}, {foot.x - x, foot.y}, {foot.x - x * .707, foot.y - y * .707}, {foot.x, foot.y - y}, {foot.x + x * .707, foot.y - y * .707},
                 {foot.x + x, foot.y}, {foot.x + x, foot.y + 46, corner}});
}

Drawing rainbow(const Hue& clouds) {
    return standing([=](Figure& sky) {
        const Point foot{heart.x, 330};
        double out = 1;
        // Each arch is a filled shape over the one before, so just a strip of .058 of its size
        // remains visible, about 21 units wide at the foot and 18 at the top. The order of the
        // colours is therefore from the outside in.
        for (const std::uint32_t colour : {0xff4058u, 0xff9028u, 0xffe038u, 0x58e048u, 0x38b0ffu, 0x9858f0u}) {
            sky.add(matter::lacquer(5), arch(foot, out), colour);
            out -= .058;
        }
        // Fills the inside of the last band, at .652 of the full size, with the colour of the
        // clouds.
        sky.add(matter::lacquer(4), arch(foot, out), clouds.body);
        for (const double side : {-1., 1.})
            for (const auto& [x, y, radius] : {std::tuple{300., 226., 44.}, {324., 250., 44.}, {252., 236., 42.}, {312., 286., 52.}, {270., 280., 56.}})
                sky.add(matter::petal, disc({heart.x + side * x, y}, radius), around({heart.x + side * x - 12, y - 16}, radius * 1.3, {{0, clouds.light}, {1, mix(clouds.light, clouds.body, .5)}}));
    });
}

}  // namespace ornament

}  // namespace art
