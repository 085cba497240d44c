// A sunken banquet hall. Daylight still falls through its windows.
#include "media/multiplayer/games/fishing_castrevel2_multiplayer/Scene.h"
#include "media/parts/Architecture.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "records/multiplayer/Fishing.h"

namespace art::fishing_castrevel2_multiplayer {

// Projects a place in the hall onto the screen. The place lies `right` of the middle line and `up` from the floor.
// `away` is the distance from the viewer: at 1 the floor meets the screen's lower edge, and at 2 everything is half as
// large.
static Point at(double right, double up, double away) { return {480 + right / away, 262 + (378 - up) / away}; }

// Outline of a pointed window. The sides run straight up to `top + half * 1.5` and then curve in
// to a tip slightly above `top`. With `top` 176 and `half` 30 the sides end at 221 and the tip
// lies at 167, so `top` is not the highest point.
static Shape lancet(double x, double top, double bottom, double half) {
    return blob({{x - half, bottom, corner}, {x - half, top + half * 1.5, corner}, {x - half * .62, top + half * .5}, {x, top - half * .3, corner},
                 {x + half * .62, top + half * .5}, {x + half, top + half * 1.5, corner}, {x + half, bottom, corner}});
}

// The wall is laid out in screen units and not through `at`. Its foot at 404 lies below the far
// edge of the floor, 262 + 378 / 2.9 = 392, so the floor has to be painted after it to hide the
// overlap.
static void farWall(cairo_t* c) {
    Figure wall(c);
    wall.add(matter::stone, plate(170, -20, 620, 424), down(0, 404, {0x2c78b8, 0x1c4c90}), [](cairo_t* c) {
        for (int row = 0; row < 18; ++row)
            for (double x = 170 + row % 2 * 26; x < 800; x += 52) drawn(plate(x, 24. * row - 20, 52, 24), {0x0c2c64, .35}, 1.4)(c);
    });
    // The glass comes first, then the bars, then the stone frame, which covers the ends of the
    // bars. `depths` repeats the middles 352 and 608 for its glows, so both places have to change
    // together.
    for (const double x : {352., 608.}) {
        wall.mark(lancet(x, 176, 352, 30), down(170, 352, {0xf4fff0, 0x8ae8f0, 0x3c9ad8}));
        for (const double y : {238., 296.}) wall.mark(drawn(curve({{x - 28, y}, {x + 28, y}}), 0x1c4c88, 3));
        wall.mark(drawn(curve({{x, 168}, {x, 350}}), 0x1c4c88, 3));
        wall.add(matter::stone, drawn(lancet(x, 176, 352, 30), 0x4c8cc4, 8));
    }
    roseWindow(wall, {480, 238}, 88, {0x7affe0, 0x58b8ff, 0xffd86a, 0xff7aa0, 0x9a8cff}, metal::gold);
    wall.canvas.put(c);
}

static void marble(cairo_t* c) {
    painted(facet({at(-2200, 0, 2.9), at(2200, 0, 2.9), {960, 640}, {0, 640}}), down(392, 640, {0x3a78b0, 0x2a5a98}))(c);
    for (int row = 0; row < 16; ++row)
        for (int column = -16; column < 16; ++column) {
            // `near` of one row is `far` of the next, so no gap opens between them. On the screen
            // a row is 378 * .13 / 2.9, about 17, high. The last one ends at 2.9 / 3.08 = .94,
            // which is y 663 and thus below the screen's edge at 640.
            const double far = 2.9 / (1 + row * .13), near = 2.9 / (1 + (row + 1) * .13), left = 130. * column;
            // For negative sums the remainder is -1, which still counts as true, so the chequer
            // runs on across the middle line.
            if ((row + column) % 2) painted(facet({at(left, 0, far), at(left + 130, 0, far), at(left + 130, 0, near), at(left, 0, near)}), {0x0c2c64, .62})(c);
        }
}

static void columns(cairo_t* c, double away, Colour light, Colour dark) {
    Figure pair(c);
    // Only the right capital is worked out; the arch mirrors it about x = 480. At `away` 1.5 it
    // lies at (781, 131), so `half` is 301 and the arch peaks at y -9, just above the screen.
    const Point capital = at(452, 575, away);
    for (const double side : {-1., 1.})
        column(pair, {.foot = at(side * 452, 0, away), .height = 570 / away, .width = 74 / away, .light = light, .dark = dark, .metal = &metal::oldBronze});
    const double rise = 210 / away, half = capital.x - 480;
    pair.add(matter::stone, drawn(curve({{480 - half, capital.y}, {480 - half * .86, capital.y - rise * .5},
                                         {480 - half * .45, capital.y - rise * .86}, {480, capital.y - rise, corner},
                                         {480 + half * .45, capital.y - rise * .86}, {480 + half * .86, capital.y - rise * .5},
                                         {480 + half, capital.y}}), light, 26 / away));
    pair.canvas.put(c);
}

// Banners with the hall's coat of arms: a crown over waves.
static void banners(cairo_t* c, double away) {
    Figure cloth(c);
    for (const double side : {-1., 1.}) {
        const Point top = at(side * 352, 560, away), foot = at(side * 352, 200, away);
        const double half = 52 / away;
        cloth.add(matter::silk, blob({{top.x - half, top.y, corner}, {top.x + half, top.y, corner},
                                      {top.x + half * .94, foot.y - half, corner}, {top.x, foot.y, corner}, {top.x - half * .94, foot.y - half, corner}}),
                  down(top.y, foot.y, {0xc82848, 0x7a1440}), folds({top.x, top.y - 60}, 1.2, foot.y - top.y + 60, 7, {0x3a0828, .5}, {0xff8aa0, .3}));
        const Point crest = between(top, foot, .42);
        cloth.add(matter::forged(metal::gold, 1.5),
                  facet({crest + Point{-.6, .3} * half, crest + Point{-.7, -.4} * half, crest + Point{-.3, 0} * half,
                         crest + Point{0, -.6} * half, crest + Point{.3, 0} * half, crest + Point{.7, -.4} * half, crest + Point{.6, .3} * half}));
        for (const double y : {.6, .9})
            cloth.add(matter::cast(metal::gold),
                      drawn(curve({crest + Point{-.6, y} * half, crest + Point{-.2, y - .16} * half, crest + Point{.2, y + .1} * half,
                                   crest + Point{.6, y - .06} * half}), white, 5 / away));
        cloth.add(matter::cast(metal::gold), plate(top.x - half * 1.15, top.y - 5 / away, half * 2.3, 9 / away, 4 / away));
    }
    cloth.canvas.put(c);
}

static void chair(Figure& figure, Point foot, double size) {
    const double half = size * .17;
    figure.add(matter::wood, lancet(foot.x, foot.y - size, foot.y, half), 0x6a4038);
    figure.add(matter::silk, lancet(foot.x, foot.y - size * .84, foot.y - size * .2, half * .66), 0x9a2c50);
    for (const double side : {-1., 1.}) figure.add(matter::cast(metal::gold), disc({foot.x + side * half, foot.y - size * .8}, size * .035));
}

static void banquet(cairo_t* c) {
    constexpr double high = 150, half = 150, near = 1.6, far = 2.6;
    Figure table(c);
    // Chairs go in from far to near and before the table, because later parts cover earlier ones.
    // At 250 high their backs still rise above the tabletop at 150.
    for (const double away : {2.4, 2.08, 1.8})
        for (const double side : {-1., 1.}) chair(table, at(side * 206, 0, away), 250 / away);
    const Point left = at(-half, high, near), right = at(half, high, near), floor = at(0, 0, near);
    table.add(matter::cloth, blob({{left, corner}, {right, corner}, {right.x + 14, floor.y, corner}, {480, floor.y + 10},
                                   {left.x - 14, floor.y, corner}}), down(left.y, floor.y, {0xc02c4c, 0x6a1438}),
              folds({480, left.y - 300}, 1.1, 480, 21, {0x3a0820, .5}, {0xff9ab0, .25}));
    table.add(matter::cloth, facet({at(-half, high, far), at(half, high, far), right, left}), down(340, left.y, {0xd85a74, 0xb03458}));
    table.mark(facet({at(-half * .34, high, far), at(half * .34, high, far), at(half * .34, high, near), at(-half * .34, high, near)}), {0xfff0d8, .75});
    table.add(matter::cast(metal::gold), drawn(curve({left, right}), white, 5));
    for (const double away : {2.3, 2., 1.75})
        for (const double side : {-1., 1.}) {
            // In this loop `plate` is a point and hides the drawing function of that name. It lies
            // 105 from the middle line and the glass 34 further in, at 71, clear of the pale
            // runner, which ends at 51.
            const Point plate = at(side * half * .7, high, away);
            table.add(matter::porcelain, oval(plate, 26 / away, 9 / away), 0xf0f4ff);
            table.add(matter::cast(metal::gold), drawn(oval(plate, 26 / away, 9 / away), white, 2));
            table.add(matter::glass, blob({{plate.x + side * -34 / away - 7 / away, plate.y - 26 / away, corner},
                {plate.x + side * -34 / away + 7 / away, plate.y - 26 / away, corner}, {plate.x + side * -34 / away, plate.y - 8 / away}}), 0xa8f0ff);
        }
    for (const double away : {2.3, 1.8}) candelabra(table, at(0, high, away), 120 / away, metal::gold);
    for (const auto& [aside, away, colour] : {std::tuple{-60., 1.7, 0xff6a8au}, {76., 2.1, 0xffb060u}})
        coral(table, at(aside, high, away), 60 / away, colour, int(away * 10));
    table.canvas.put(c);
}

// The plants get lower towards the middle, which keeps the view into the hall open. Their roots at
// 648 and 650 lie below the screen's edge at 640, so the cut ends do not show.
static void growth(cairo_t* c) {
    Figure reef(c);
    for (const double x : {30., 64., 906., 938.}) kelp(reef, {x, 650}, x < 50 || x > 920 ? 290 : 190, 0x0c4a50, 0x4cc890, int(x));
    enum Kind { branch, sponge, fan, flower };
    for (const auto& [x, height, kind, colour] : {std::tuple{10., 150., fan, 0xa868f0u}, {950., 170., fan, 0xf058b0u},
                                                  {74., 96., branch, 0xff6a58u}, {886., 110., branch, 0xffb838u},
                                                  {122., 62., sponge, 0xffc040u}, {842., 58., sponge, 0xa868f0u},
                                                  {158., 40., flower, 0xf058b0u}, {806., 44., flower, 0xff7a5au}}) {
        const Point root{x, 648};
        if (kind == branch) coral(reef, root, height, colour, int(x));
        if (kind == sponge) tubeSponge(reef, root, height, colour);
        if (kind == fan) seaFan(reef, root, height, colour, int(x));
        if (kind == flower) anemone(reef, root, height, colour);
    }
    reef.outline({0x04102c, .8});
    place(c, reef.canvas, 4);
}

// The back of the hall, soft and dim, so that the fish stand out.
static void depths(cairo_t* c) {
    filled(down(0, 640, {0x2c88cc, 0x1a5aa8, 0x0c2c6c}))(c);
    // A veil covers what is painted so far and nothing after it, and this makes the depth: the far
    // wall ends up under three veils, the banquet under one. At strength .14 the flat fill has an
    // opacity of .084.
    const auto haze = [c](double strength) {
        Layer veil(c);
        mist(veil, -200, 760, 0x2a80c4, strength);
        veil.put(c);
        filled({0x1a58a4, strength * .6})(c);
    };
    farWall(c);
    marble(c);
    haze(.14);
    columns(c, 2.1, 0x7ab0d8, 0x2c5c98);
    banners(c, 1.8);
    haze(.1);
    columns(c, 1.5, 0x6aa0d0, 0x1c4880);
    // The table stands further back than the columns at 1.5 but is painted after them. This works
    // because the chairs reach less than 150 from the middle line, while those columns stand 301
    // from it.
    banquet(c);
    haze(.1);
    // The first three spots repeat the places of the rose window and the lancets. The warm one
    // lies 100 above the tabletop, at the distance of the nearer candelabra. Painted any earlier,
    // they would be dulled by the last veil.
    for (const auto& [spot, radius, colour] : {std::tuple{Point{480, 238}, 210., Colour{0x7ae8ff, .5}}, {{352, 260}, 90., {0x7ae8ff, .3}},
                                               {{608, 260}, 90., {0x7ae8ff, .3}},
                                               {at(0, 250, 1.8), 190., {0xffb050, .6}}}) glowSpot(c, spot, radius, colour);
}

// Treasures on the floor: heaps of gold, a helmet, a sword.
static void hoard(cairo_t* c) {
    Figure gold(c);
    // The fixed seed gives the same heaps at each drawing. Both heaps use one sequence, so a
    // different number of coins in the first would rearrange the second.
    SeededRandom random(14);
    for (const auto& [x, foot, half] : {std::tuple{236., 604., 104.}, {716., 612., 120.}})
        for (int i = 0; i < 110; ++i) {
            // The greatest height falls off as a parabola, which shapes the heap. In the first
            // heap a coin can lie 52 above `foot` in the middle, .75 * 52 = 39 at `across` .5, and
            // 0 at the ends.
            const double across = random.between(-1, 1), up = random.between(0, 1) * (1 - across * across);
            const Point at{x + across * half, foot - up * half * .5};
            gold.mark(oval(at + Point{0, 2}, 11, 5.4, across * .5), 0x6a3c10);
            gold.mark(painted(oval(at, 11, 5, across * .5), along(at - Point{11, 4}, at + Point{11, 4}, {0xfff4b0, 0xf0b030, 0xa86410})));
        }
    gold.add(matter::cast(metal::steel), blob("690,566 | 690,528 714,506 742,516 752,546 | 752,570 724,560 |"));
    gold.mark(together({plate(704, 534, 36, 6, 3), plate(719, 534, 6, 26, 3)}), 0x10182c);
    gold.add(matter::silk, strand("716,508 696,488 670,492", 14, 4), 0xd82c48);
    gold.add(matter::chased(metal::silver, 2), facet("262,560 270,560 268,446 266,438 264,446"));
    gold.add(matter::cast(metal::gold), together({wire("246,552 286,552", 7), wire("266,552 266,576", 6)}));
    for (const auto& [x, y, colour] : {std::tuple{206., 572., 0xff3c5cu}, {292., 584., 0x3ce0a0u}, {662., 590., 0x58a0ffu}, {776., 580., 0xff3c5cu}})
        cutGem(gold, {{x - 10, y}, {x - 5, y - 9}, {x + 5, y - 9}, {x + 10, y}, {x, y + 11}}, colour, .4);
    place(c, gold.canvas, 5);
    filled({0x0c3c84, .04})(c);
}

// Paints the still background from back to front. The depths get a layer of their own so that the
// blur touches only them; the hoard, the nearest columns and the plants come later and stay sharp.
// Those columns, at .98, have their feet at y 648, just under the lower edge.
void hall(cairo_t* c) {
    Layer far(c);
    depths(far);
    blur(far, .6);
    far.put(c);
    filled(around({480, 230}, 620, {{0, {0x1c80d0, 0}}, {.3, {0x1468c0, .06}}, {.7, {0x0c50a8, .2}}, {1, {0x083888, .42}}}))(c);
    Layer day(c);  // daylight that falls through the windows and the waves above
    rays(day, {480, -140}, 0xc8f8ff, .5, 760, 9);
    day.put(c);
    hoard(c);
    columns(c, .98, 0x5c9cdc, 0x14407c);
    growth(c);
    // Darkens the rim alone: nothing changes within .6 * 640 = 384 of the middle, and in a lower
    // corner, 588 away, the opacity is about .24.
    filled(around({480, 300}, 640, {{0, {0x081c4c, 0}}, {.6, {0x081c4c, 0}}, {1, {0x04103a, .3}}}))(c);
}

// ---- what moves in the hall

static void coralledChandelier(Figure& figure) {
    const Point hook{125, 0};
    chandelier(figure, hook, 98, 190, metal::gold);
    for (const auto& [x, y, height, colour] : {std::tuple{44., 100., 30., 0xff6a8au}, {92., 116., 24., 0xffb838u},
                                               {164., 116., 28., 0xf058b0u}, {208., 98., 26., 0xff7a5au}})
        coral(figure, {x, y}, height, colour, int(x), x < 125 ? -.4 : .4);
}

// The net of light that waves throw on the ground. The light gathers along the borders of cells, and the pattern can be
// repeated in all directions.
static Colour rippleAt(double x, double y, double side) {
    constexpr int cells = 5;
    // Both bends have the period `side`, so they do not break the repeat at the edges. `side` is a
    // divisor and must not be 0.
    const double cell = side / cells, bentX = x + 7 * std::sin(2 * pi * y / side), bentY = y + 7 * std::sin(2 * pi * x / side);
    double nearest = side, second = side;
    for (int column = int(std::floor(bentX / cell)) - 1, right = column + 3; column < right; ++column)
        for (int row = int(std::floor(bentY / cell)) - 1, below = row + 3; row < below; ++row) {
            // Cells that lie `side` apart get the same seed and so the same spot: column -1
            // becomes 9 % 5 = 4. Adding 10 first keeps the remainder from being negative. The
            // place below uses the unwrapped column, which puts the copy beyond the edge where it
            // belongs.
            SeededRandom random((column + 2 * cells) % cells * cells + (row + 2 * cells) % cells);
            // Braces fix the order of the two draws, x before y. As arguments in parentheses they
            // could come in either order, and the pattern could differ between compilers.
            const double away = distance({bentX, bentY}, Point{(column + random.between(.1, .9)) * cell, (row + random.between(.1, .9)) * cell});
            // `second` needs the old `nearest`, so it is updated first. With 10 and 20 so far and
            // a new distance of 5 it becomes max(10, 5) = 10, and then `nearest` becomes 5; the
            // other way round both would be 5.
            second = std::min(second, std::max(nearest, away));
            nearest = std::min(nearest, away);
        }
    // This is 1 where both distances are equal. The sixth power keeps the lines thin: a tenth of a
    // cell off gives .53, half a cell only .016. Without the clamp the even power would turn
    // negative values into light.
    const double border = 1 - (second - nearest) / cell;
    return alpha(0xb8fff4, .3 * std::pow(std::clamp(border, 0., 1.), 6));
}

void addLights(Gallery& gallery) {
    using namespace multiplayer::fishing;
    gallery.add(chandelierPicture.key, [](cairo_t* c, const Wanted& wanted) {
        Figure figure(c, wanted.size);
        coralledChandelier(figure);
        figure.outline({0x081040, .8});
        figure.canvas.put(c);
    });
    gallery.add(ripplePicture.key, [](cairo_t* c, const Wanted& wanted) {
        Layer net(c);
        // Only the width goes in as the period, so the net repeats downwards only if the height is
        // a whole multiple of the width.
        perPixel(net, [&](double x, double y) { return rippleAt(x, y, wanted.size.w); });
        net.put(c);
    });
    gallery.add(beamPicture.key, [](cairo_t* c, const Wanted& wanted) {
        Layer beam(c);
        perPixel(beam, [&](double x, double y) {
            const double across = std::abs(2 * x / wanted.size.w - 1), along = y / wanted.size.h;
            // The light fades towards both sides, sets in over the first 12 % of the height and is
            // gone at the bottom. The noise depends on x alone, so its streaks run the length of
            // the beam.
            return alpha(0xb0f4ff, std::pow(smooth(1, 0, across), 1.4) * smooth(0, .12, along) * std::pow(1 - along, 1.3) * (.75 + .25 * noise(x / 9, 1)));
        });
        beam.put(c);
    });
    gallery.add(glowPicture.key, [](cairo_t* c, const Wanted& wanted) {
        const Point middle{wanted.size.w / 2, wanted.size.h / 2};
        painted(disc(middle, middle.x), around(middle, middle.x, {{0, {0xffd890, .9}}, {.25, {0xff9a3c, .4}}, {1, {0xff7a20, 0}}}))(c);
    });
    gallery.add(bubblePicture.key, [](cairo_t* c, const Wanted& wanted) {
        Figure figure(c, wanted.size);
        bubble(figure, {wanted.size.w / 2, wanted.size.h / 2}, wanted.size.w / 2 - 2);
        figure.canvas.put(c);
    });
}

}  // namespace art::fishing_castrevel2_multiplayer
