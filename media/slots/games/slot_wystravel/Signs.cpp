/*
 * Draws the sign, nugget and rock symbols in a field about 150 units wide. The two sign symbols
 * share one board and one foot and differ in what they put between them, while nuggets and planks
 * are also building blocks for other drawings. Later calls cover earlier ones, so each picture is
 * built from back to front. Nothing is kept between calls: phase, t or split alone gives the
 * moment of the movement.
 */
#include "media/paint/Text.h"
#include "media/paint/Typeface.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_wystravel/Symbols.h"

namespace art::slot_wystravel {

// The outline is written for radius 1 around the origin, so it has to be scaled and turned there
// before it is moved to its place. The relief grows with the radius, too, so that large and small
// nuggets look equally thick.
void nugget(Figure& figure, Point centre, double radius, double turn) {
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, radius, radius), {0, 0}, turn), centre); };
    figure.add(matter::chased(metal::gold, radius * .4), laid(facet("-1,.1 -.8,-.46 -.36,-.56 -.1,-.86 .46,-.76 .66,-.36 1,-.1 .88,.5 .3,.76 -.56,.68")));
    // A small nugget stays a bare outline: the ore cart at size .44 asks for a radius of 14 * .44
    // = 6.16 and gets no lumps, at 1.1 it asks for 15.4 and gets them.
    if (radius < 12) return;
    for (const char* lump : {"-.78,.06 -.6,-.34 -.16,-.3 -.06,.16 -.42,.44", "-.1,-.6 .36,-.62 .52,-.24 .16,-.04", ".1,.16 .56,-.08 .8,.3 .36,.6"})
        figure.add(matter::chased(metal::gold, radius * .2), laid(facet(lump)));
}

void plank(Figure& figure, const Shape& shape, Colour wood) {
    const Area all = extentOf(figure.canvas);
    // The grain is laid over the whole canvas, not fitted to the shape, so its lines lie at the
    // same heights for all planks on one canvas. Each line bows by 2 * sin(y) in the middle, which
    // keeps neighbours from running parallel.
    figure.add(matter::lacquer(2), shape, wood, [&](cairo_t* c) {
        for (double y = all.y; y < all.y + all.h; y += 5.4)
            drawn(curve({{all.x, y}, {all.middle().x, y + 2 * std::sin(y)}, {all.x + all.w, y}}), alpha(wood * .5, .45), .9)(c);
    });
}

void signEmblem(Figure& figure, int kind, Point centre, double size) {
    // Only shapes go through this. Nuggets, the gradient of the burst and the thin lines of the
    // scale have to take centre and size by hand. Any kind but 1 and 2 ends in the last branch.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), centre); };
    if (kind == 1) {
        for (const Point at : Line("-18,-11 18,-11 0,-17")) nugget(figure, centre + at * size, 14 * size, at.x);
        figure.add(matter::lacquer(2), laid(together({facet("-31,-6 31,-6 24,21 -24,21"), plate(-34, -8, 68, 7, 2)})), 0x3878c8);
        for (const double x : {-15., 15.}) figure.add(matter::cast(metal::steel), laid(ring({x, 22}, 9, 3)));
    } else if (kind == 2) {
        figure.add(matter::wax, laid(star({0, 6}, 10, 36, 19)), around(centre, 36 * size, {0xfff060, 0xff7018}));
        figure.add(matter::glass, laid(together({wire("0,-25 0,14", 15), disc({0, 18}, 13)})), white,
                   all({painted(laid(together({wire("0,-21 0,14", 7), disc({0, 18}, 9.4)})), 0xf01828),
                        drawn(laid(rungs("5,-22 5,6", 5, 5, 4, 0)), 0x304060, size)}));
    } else {
        figure.add(matter::wood, laid(wire("-22,27 14,-20", 7)), 0xb84820);
        figure.add(matter::chased(metal::silver, 3), laid(blob("-22,-26 | 2,-31 20,-23 31,-6 35,14 | 22,-4 10,-16 -4,-23")));
        for (int i = 0; i < 4; i++) figure.add(matter::leaf, laid(turned(heart({-22, -8}, 5.6), {-22, -1}, i * pi / 2 + .5)), 0x28c048);
    }
}

static void board(Figure& figure, double turn, Colour wood) {
    figure.add(matter::wood, plate(67, 6, 16, 116, 3), 0x9c6030);
    // The pivot lies on the middle line of the post, which stands still, and the nails share the
    // turn so that they stay in the corners of the board.
    const auto laid = [&](const Shape& shape) { return turned(shape, {75, 52}, turn); };
    plank(figure, laid(facet("10,16 120,16 144,52 120,88 10,88 16,70 9,58 16,40")), wood);
    for (const Point at : Line("24,25 24,79 116,25 116,79")) figure.add(matter::cast(metal::iron), laid(disc(at, 3.4)));
}

static void footOfSign(Figure& figure) {
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x201004, .95});
}

void signpost(Figure& figure, double phase) {
    board(figure, -.05 + .1 * swing(phase, 2), 0xf0c078);
    figure.mark(lettering("?", typeface::saloon.at(66 + 8 * pulse(phase, 2)), {72, 52}), 0x8c2810);
    footOfSign(figure);
    figure.halo({75, 58}, 66, {{0, {0xffca3a, .8}}, {1, {0xffca3a, 0}}});
}

void turnedSign(Figure& figure, int kind, double t) {
    // The sign shakes until the question mark drops off and an emblem appears.
    board(figure, .16 * swing(t, 4) * (1 - t), mix(0xf0c078, 0xfff0c8, smooth(.2, .5, t)));
    // The letter shrinks as it falls: at t = .4 its size is 66 * .12 = 7.9 and it has dropped 9.6
    // units. The limit must stay below 1 / 2.2, about .45, where the size would reach zero.
    if (t < .4) figure.mark(lettering("?", typeface::saloon.at(66 * (1 - t * 2.2)), {72, 52 + 60 * t * t}), 0x8c2810);
    figure.mark(star({72, 52}, 12, 62 * moment(t, .45, .5) + 1, 20 * moment(t, .45, .5)), {0xfff080, .9});
    if (t > .35) signEmblem(figure, kind, {72, 52}, 1.1 * smooth(.35, .7, t) + .15 * moment(t, .75, .4));
    footOfSign(figure);
}

void wildNugget(Figure& figure, double phase) {
    nugget(figure, {75, 62 - 4 * pulse(phase, 2)}, 56, .06 * swing(phase, 2));
    figure.shine({30 + 90 * phase, 50}, 36, {0xffffff, .6 * pulse(phase)});
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 118});
    figure.outline({0x301404, .95});
    int number = 0;
    for (const Point at : Line("40,30 112,34 96,80")) figure.mark(star(at, 4, 10 + 8 * moment(phase, .25 + .25 * number++, .4), 2), white);
}

// Here kind is used directly as an index, so it must be 0 to 4, unlike the kinds of emblem, which
// start at 1. A negative width in the table mirrors the rock.
void boulder(Figure& figure, double split, int kind) {
    struct Build {
        double wide, high, turn;  // compared with the first kind of rock
        const char* veins[2];
        std::uint32_t gem;
    };
    constexpr Build builds[] = {{1, 1, 0, {"26,72 | 42,80 | 48,68 | 70,72", "84,98 | 98,92 | 104,102 | 122,96"}, 0x30b8ff},
                                {-.86, 1.08, .05, {"34,112 | 42,92 | 56,88 | 60,66", "90,44 | 96,60 | 112,64 | 116,82"}, 0xff3c70},
                                {1.1, .8, -.04, {"24,92 | 44,84 | 56,94 | 74,86", "86,70 | 100,62 | 112,72 | 126,68"}, 0xffb020},
                                {-1.04, .9, .1, {"40,50 | 50,66 | 44,80 | 58,98", "88,112 | 96,96 | 112,98 | 118,78"}, 0x38e070},
                                {.8, .96, -.12, {"30,78 | 46,64 | 62,70 | 70,52", "88,78 | 92,94 | 108,92 | 116,110"}, 0xb458ff}};
    const Build& build = builds[kind];
    for (const double side : {-1., 1.}) {
        const Line half = side < 0 ? "76,26 44,32 22,62 18,100 34,122 72,124 80,98 68,76 82,52"
            : "76,26 108,36 128,66 132,104 116,122 72,124 80,98 68,76 82,52";
        // Both halves share the crack line and fit together at split 0. As split grows, each turns
        // about the common foot and shrinks towards its own outer foot, to .58 at split 1, which
        // opens the gap. A mirrored rock has its left half on the right, so turn and outer foot
        // change sign with the width.
        const auto laid = [&](const Shape& shape) {
            return scaled(turned(scaled(shape, {75, 124}, build.wide, build.high), {75, 124}, build.turn + side * .34 * split * (build.wide < 0 ? -1 : 1)),
                          {75 + side * (build.wide < 0 ? -50 : 50), 124}, 1 - .42 * split, 1 - .42 * split);
        };
        figure.add({.relief = Relief::chiselled, .edge = 15, .depth = .9, .gloss = .14, .rim = .8, .bump = 1.6}, laid(facet(half)),
                   down(26, 124, {0xd8b8b0, 0x786878, 0x443850}));
        const Line vein = build.veins[side > 0];
        figure.shine(drawn(laid(curve(vein)), {build.gem, .8}, 14), 4);
        for (const auto& [light, thick] : {std::pair{Colour(build.gem), 3.}, {Colour(0xfffff0), 1.2}}) figure.mark(drawn(laid(curve(vein)), light, thick));
        for (const Point root : {vein[1], vein[2]})
            for (const auto& [lean, high] : {std::pair{-.75, 23.}, {.65, 25.}, {-.05, 33.}}) {
                // Measures along the crystal with y and across it with x, both in parts of its
                // height. The base at -.1 sinks behind the root: 3.3 units for a height of 33.
                const auto at = [&](double x, double y) { return root + dial(lean, y * high) + dial(lean + pi / 2, x * high); };
                figure.add(matter::gem, laid(facet({at(-.14, -.1), at(-.21, .7), at(-.03, 1), at(.21, .62), at(.14, -.1)})), build.gem);
                figure.mark(drawn(laid(curve({at(-.03, .94), at(.04, .6), at(.02, .1)})), {0xffffff, .6}, 1.2));
            }
    }
    if (split > .3) {
        // The radius passes 12 at split = 2/3, so from there on these nuggets have lumps.
        for (const Point at : Line("50,116 98,116 74,118 62,104 86,104 75,92")) nugget(figure, at, 6 + 9 * split, at.x);
        for (int i = -3; i <= 3; i++) {  // shards
            const Point at = Point{75, 96} + dial(i * .42, 40 + 36 * split);
            figure.add({.relief = Relief::chiselled, .edge = 3, .depth = .8}, turned(facet({at + Point{-6, -3}, at + Point{2, -7}, at + Point{7, 2},
                    at + Point{-2, 6}}), at, i * 1.3), 0x988090);
        }
    }
    figure.outline({0x140c18, .95});
    // Gold and dust around the broken rock.
    if (split > 0) figure.halo({75, 84}, 72, {{0, {0xffe070, split}}, {.5, {0xd89858, .7 * split}}, {1, {0xc89870, 0}}});
}

}  // namespace art::slot_wystravel
