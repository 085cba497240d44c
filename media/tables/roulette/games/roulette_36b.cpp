// A library with inlaid rosewood.
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Noise.h"
#include "media/parts/Plants.h"
#include "media/tables/roulette/Companions.h"
#include "media/tables/roulette/RouletteArt.h"
#include "media/tables/roulette/TiltedWheel.h"

namespace art::roulette_36b {

namespace {

// Tones from light to dark that look() passes on for the table. The tile's wheel has a constant of
// the same name within hero(), so a change here leaves the tile as it is.
const Tones rosewood{0xb0503c, 0x6a2018, 0x34090a};

void roses(cairo_t* c) {
    // The rings go inwards, so each lies over the one before it: `far` is 30, 20, then 10, which
    // puts the ovals 18.6, 12.4 and 6.2 from the centre. The turn of .6 per ring keeps petals from
    // lining up.
    for (int ring = 0; ring < 3; ring++)
        for (int i = 0; i < 5; i++) {
            const double angle = i * 2 * pi / 5 + ring * .6, far = 30 - ring * 10.;
            painted(oval(polar({60, 60}, angle, far * .62), far * .52, far * .40, angle), woven)(c);
        }
    for (double angle : {.4, 2.5, 4.6})
        painted(leaf(polar({60, 60}, angle, 28), polar({60, 60}, angle, 50), 7), woven)(c);
}

// A porcelain camellia with curled petals, beginning with the outer ones. Each petal has a light edge and a shaded
// root.
void camellia(cairo_t* c) {
    painted(disc({}, 50), around({}, 50, {0x5a1020, 0x38060f, 0x1c0208}))(c);
    // The eight leaves come before the petals, which cover their inner parts. The outermost petals
    // end 44 from the centre and the leaves at 50, so the tips still show.
    for (int i = 0; i < 8; i++) {
        // The variable hides the function of the same name within the loop, hence the full
        // `art::leaf`.
        const Shape leaf = art::leaf(polar({}, i * pi / 4 + .2, 20), polar({}, i * pi / 4 + .2, 50), 10, 3);
        painted(leaf, around({}, 50, {0x063c20, 0x2c8c54, 0x8ad8a0}))(c);
        drawn(curve({polar({}, i * pi / 4 + .2, 30), polar({}, i * pi / 4 + .2, 47)}), {0xd0ffd8, .5}, .8)(c);
    }
    // Distance of the tips, half the width and number of petals for each row. The order matters,
    // since later rows are painted over earlier ones.
    const std::tuple<double, double, int> rows[] = {{44, 17, 8}, {36, 15, 7}, {28, 12.5, 6}, {20, 10, 5}, {13, 7, 4}};
    for (int row = 0; const auto& [far, half, count] : rows) {
        row++;
        for (int i = 0; i < count; i++) {
            const double angle = i * 2 * pi / count + row * .62;
            // Places a point in the petal's own measure: `out` is a share of its length and
            // `aside` a share of its half width. In the first row, at(.6, -1) lies 26.4 outwards
            // and 17 to one side.
            const auto at = [&](double out, double aside) { return polar(polar({}, angle, far * out), angle + pi / 2, half * aside); };
            const Shape petal = blob({{at(.1, -.4)}, at(.6, -1), at(.94, -.72), at(1, -.2), at(.95, .1), at(1, .4), at(.9, .85), at(.55, 1), {at(.1, .4)}});
            // The shifted dark copy has to come first, so that only a thin shadow is left beside
            // the petal, also on the rows below.
            painted(moved(petal, {.8, 1.4}), {0x4a0420, .5})(c);
            // The colours run from a quarter of the row's distance to its tips, 11 to 44 for the
            // first row, so small petals get the full range too.
            painted(petal, around({}, far * .25, far, {{0, 0x8c0c3c}, {.45, 0xe8487c}, {.8, 0xffa0bc}, {1, 0xfff0f0}}))(c);
            // These repeat the outline's points from .9 outwards; if the petal's shape changes,
            // they must change with it.
            drawn(curve({at(.94, -.72), at(1, -.2), at(.95, .1), at(1, .4), at(.9, .85)}), {0xfffaf4, .9}, 1.1)(c);
        }
    }
    // Covers the roots of the innermost petals, which begin only 1.3 from the centre.
    painted(disc({}, 6), around({-1, -2}, 7, {0xffc0d0, 0xd83468, 0x7a0c34}))(c);
    for (const Point dew : {Point{-22, -18}, {18, 26}, {30, -8}, {-8, 34}}) {
        painted(disc(dew, 2.1), {0xffffff, .5})(c);
        painted(disc(dew - Point{.6, .7}, .8), white)(c);
    }
}

void rose(Figure& p, Point at, double size) {
    const Colour shade = 0x0c4a2a, light = 0x7ad86a;
    // Both leaves are added before the petals, so that the blossom hides where they start.
    greenLeaf(p, at, at + Point{-1.5, .5} * size, size * .42, {shade, light}, 2);
    greenLeaf(p, at, at + Point{.4, -1.5} * size, size * .40, {shade, light}, 2);
    const Tones rows[] = {
        {0x8a0c34, 0xe84a78, 0xffb0c8}, {0x9c0f3c, 0xf05a88, 0xffc0d4}, {0xb01848, 0xff7aa0, 0xffd8e4}};
    for (int row = 0; row < 3; row++) {
        // Rows of 6, 5 and 4 petals draw closer and get smaller. At size 12, the first row's
        // centres are 6.72 out with a width of 7.44, the last row's 1.92 out with 5.04.
        int count = 6 - row;
        double far = size * (.56 - .2 * row), wide = size * (.62 - .1 * row);
        for (int i = 0; i < count; i++) {
            double a = i * 2 * pi / count + row * .7;
            // The gradient starts at the blossom's centre, not the petal's, so every petal is
            // darkest towards the heart.
            p.add(matter::petal, oval(at + dial(a, far), wide, wide * .8, a),
                  along(at, at + dial(a, 1.1 * size), rows[row]));
        }
    }
    p.add(matter::petal, disc(at, size * .24), 0xd0245a);
    Line curl{at + Point{-.12, 0} * size, at + Point{0, -.13} * size, at + Point{.12, .02} * size,
              at + Point{0, .1} * size};
    p.mark([&](cairo_t* c) { drawn(curve(curl), 0x6a0828, 1.4)(c); });
}

// A white cat in rose-coloured silk that holds out a rose.
void whiteCat(cairo_t* c) {
    roulette::croupierCat(c, {.middle = roulette::catsHead, .size = 32, .coat = {0xffffff, 0xf8eef4, 0xc8a8c0}, .leftEar = 0xfff8fa, .rightEar = 0xe8d0dc, .iris = 0x2f9ae8, .winks = 1},
        {0xffb0cc, 0xe84a84, 0x8c1c48}, [](cairo_t* c) {
            // The area reaches from -24 to 24 across and from -24 to 40 down, which leaves room
            // for the stem's end at 34 and for the rose's leaves, which reach up to -20.
            Figure flower(c, Area{-24, -24, 48, 64});
            flower.add(matter::leaf, strand("0,0 2,14 -1,34", 3.4, 3), 0x3c9a48);
            rose(flower, {2, -2}, 12);
            flower.canvas.put(c);
        });
}

// The damask cloth, lit by candles in both lower corners.
void damask(Layer& cloth) {
    // Odd rows start 60 further right, half of the step of 120, so that the motifs are staggered.
    // Even rows have nine, the first and last centred on the cloth's edges, and odd rows eight.
    for (int row = 0; row < 6; row++)
        for (double x = row % 2 ? 60 : 0; x <= 960; x += 120) {
            const Point at{x, 130 + row * 84.};
            // Mirrors the scroll and the small leaf about the motif's middle.
            for (const double side : {-1., 1.}) {
                painted(strand({at + Point{0, 40}, at + Point{side * 26, 16}, at + Point{side * 18, -14}, at + Point{side * 3, -8}}, 7, 2),
                    {0xffd0d8, .12})(cloth);
                painted(leaf(at + Point{side * 8, 20}, at + Point{side * 36, 38}, 6, side * 2), {0xffd0d8, .12})(cloth);
            }
            painted(leaf(at + Point{0, 10}, at - Point{0, 34}, 10), {0xffd0d8, .14})(cloth);
        }
    // Each glow reaches 460, to 490 from the left and 470 from the right, so that they just meet
    // in the middle. They come last and tint the pattern too.
    for (const double x : {30., 930.}) filled(fading({x, 560}, 460, {0xffb060, .3}))(cloth);
}

// Roses in a row between the bets and the rail.
void garland(Layer& cloth) {
    Figure flowers(cloth, Area{0, 520, 960, 60});
    Line stem;
    for (double x = 112; x <= 880; x += 32) stem.push_back({x, 545 + 3 * std::sin(x / 20)});
    flowers.add(matter::leaf, wire(stem, 2.6), 0x2c7a3c);
    // The fixed seed gives the leaves the same lengths each time the cloth is drawn.
    SeededRandom chance(5);
    for (const LinePoint& knot : stem)
        for (const double side : {-1., 1.})
            greenLeaf(flowers, knot, knot + Point{chance.between(8, 15), side * 10}, 4, {0x0c4a2a, 0x7ad86a}, side);
    // Every third of the 25 knots, from the second on, gets a rose: eight of them, 96 apart from
    // 144 to 816, which is even about the middle of the 960 wide cloth.
    for (std::size_t i = 1; i < stem.size(); i += 3) rose(flowers, stem[i], 12);
    flowers.outline({0x2c0410, .8}, 1);
    place(cloth, flowers.canvas, 3);
}

void candle(Figure& p) {
    // Built from the foot upwards: the brass ends at about 70, where the candle's body, from 38 to
    // 70, stands on it, and the flame's lower end at 36 is just above.
    p.add(matter::cast(metal::brass), strand("34,100 34,70", 9, 5));
    p.add(matter::cast(metal::brass), oval({34, 69}, 11, 4));
    p.add(matter::porcelain, plate(28, 38, 12, 32, 3), along({28, 0}, {40, 0}, {0xfff4dc, 0xf4d8b0, 0xa87858}));
    p.add(matter::porcelain, blob("28,40 | 26,50 29,54 | 31,46 32,40 |"), 0xffeccc);  // wax that runs down the candle
    p.add(matter::gem, blob("34,36 | 27,28 30,18 35,6 | 40,18 41,28"), down(6, 36, {0xff7a1a, 0xffc83a, 0xfffbe0}));
    p.lamp({34, 24}, 26, {0xffc860, .65});
}

// The tile's picture: a wheel of inlaid rosewood between a candle and a rose.
void hero(Figure& p) {
    // The order sets what lies in front: the wheel reaches over the candle's edge, and the rose
    // over the wheel's.
    candle(p);
    const TiltedWheelLook rosewood{.pockets = 37,
                                   .metal = metal::roseGold,
                                   .rim = {0xd8707a, 0x8a2c3a, 0x3c0e18},
                                   .cone = {0xffc0b8, 0xb04a5c, 0x5a1a2a},
                                   .red = 0xe84a78,
                                   .black = 0x3a1420,
                                   .zero = 0x3a9a5a};
    tiltedWheel(p, rosewood, {96, 76}, 66, 21);
    rose(p, {146, 100}, 19);
}

}  // namespace

TileLook tile() { return {"roulette_36b", "Rosewood Roulette", 0xc4617a, 0xffd0c0, metal::roseGold, hero, typeface::romance, "红木轮盘",
                          "Roulette Gỗ Trắc", {}, "รูเล็ต ไม้พะยูง"}; }

roulette::Look look() {
    constexpr roulette::Numbers jet{.red = {0xf03c58, 0xb40c30, 0x54041a}, .black = {0x54444c, 0x1e1418, 0x080406},
                                    .green = {0x6cb480, 0x2c6c48, 0x0c3820}, .outside = {0xff9cbc, 0xbc3a6c, 0x600e38}};
    // The damask has to be painted before the garland, which would otherwise get the pattern and
    // the candlelight on top.
    return {{"roulette_36b", 0x9c3450, 0x3c0c1e, 0xffe48a, &metal::roseGold, wooden({0x8c3c34, 0x54181a, 0x2c080c}), roses, typeface::romance},
            rosewood, camellia, whiteCat, jet, [](Layer& cloth) { damask(cloth), garland(cloth); }};
}

}  // namespace art::roulette_36b
