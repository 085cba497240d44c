// A calm blue sea with goldfish, a ship's compass in a silver wheel, and a gull.
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Noise.h"
#include "media/parts/Cheering.h"
#include "media/tables/roulette/RouletteArt.h"
#include "media/tables/roulette/TiltedWheel.h"

namespace art::roulette_36a {

namespace {

// Paints a calm sea theme for a roulette with 37 pockets. look() joins the table's painters with
// its colours, and tile() gives the names and the sailing picture. These tones are the wheel's own
// and are separate from metal::silver, which look() passes by address. The gull and the goldfish
// are built from mirrored parts through small helpers that turn body coordinates into canvas ones,
// so a change to a helper moves both sides. Layering follows the order of the calls throughout.
const Tones silver{0xffffff, 0xc4d2ea, 0x6c80a4};

void waves(cairo_t* c) {
    for (int row = 0; row < 4; row++) {
        const double y = 16 + row * 30;
        // Starts and ends at the same height y, just beyond 0 and 120, with one rise and one dip
        // of 9 between.
        drawn(curve({{-4, y}, {26, y - 9}, {56, y}, {60, y}, {90, y + 9}, {124, y}}), woven, 4)(c);
    }
}

// A ship's compass under glass.
void compass(cairo_t* c) {
    painted(disc({}, 50), around({-14, -18}, {}, 52, {0xffffff, 0xc4d2ea, 0x5c7098}))(c);
    painted(disc({}, 44), around({-12, -16}, {}, 46, {0x8ad0ff, 0x1c60cc, 0x061c54}))(c);
    painted(disc({}, 36), around({-8, -10}, {}, 38, {0xffffff, 0xf4f0e0, 0xc8c0a8}))(c);
    // Each fourth tick is longer and thicker, which marks the eight directions of the rose, 45
    // degrees apart.
    for (int i = 0; i < 32; i++) drawn(curve({polar({}, i * pi / 16, i % 4 ? 32 : 29), polar({}, i * pi / 16, 35)}), 0x1c2c5c, i % 4 ? .8 : 1.8)(c);
    // The odd, short points come first and the even, long ones second, so the main directions lie
    // on top. Each point is two facets in different tones that meet in a ridge.
    for (const int first : {1, 0})
        for (int i = first; i < 8; i += 2) {
            const double angle = i * pi / 4;
            const Point tip = polar({}, angle, first ? 18 : 28);
            painted(facet({{0, 0}, polar({}, angle - pi / 4, 7), tip}), first ? 0x8ca4cc : 0x2c4484)(c);
            painted(facet({{0, 0}, polar({}, angle + pi / 4, 7), tip}), first ? 0xc8d8f0 : 0x6a88c8)(c);
        }
    // The needle's shadow goes first, then its halves and their common outline. The pale gloss
    // follows last because the glass lies above everything.
    painted(facet("1.5,3 -5,2 -2,-33"), {0, .35})(c);
    painted(facet("-4,0 4,0 0,-34"), 0xe82838)(c);
    painted(facet("-4,0 4,0 0,30"), 0xf4f8ff)(c);
    drawn(facet("-4,0 0,-34 4,0 0,30"), 0x1c2440, .9)(c);
    painted(oval({-10, -22}, 22, 12, -.5), {0xffffff, .34})(c);
}

// A gull in a sailor's cap lands on a post, with a chip in its beak.
void gull(cairo_t* c) {
    Figure bird(c, Area{-64, -120, 128, 180});
    bird.add(matter::wood, blob("-17,18 | 0,14 17,18 | 19,50 | 0,53 -19,50 |"), along({-18, 0}, {18, 0}, {0xe0ac70, 0x9c6430, 0x4c2a10}),
        drawn(together({curve("-9,20 -8,50"), curve("3,20 4,52"), curve("11,20 11,50")}), {0x301404, .4}, 1.3));
    for (const double y : {33., 39.}) bird.add(matter::cloth, wire({{-19, y}, {0, y + 3}, {19, y}}, 5), 0xf4e4c0);
    for (const double side : {-1., 1.}) {
        // Mirrors a point for the left wing: at(40, -58) becomes {-40, -58} when side is -1. The
        // wings are described once, for the right.
        const auto at = [side](double x, double y, bool sharp = false) { return LinePoint{side * x, y, sharp}; };
        const Point wrist = at(40, -58);
        const auto pinion = [&](Point root, Point tip) {
            bird.add(matter::feather, leaf(root, tip, 9, side * 2), along(root, tip, {{0, 0xffffff}, {.5, 0xdce8f6}, {.68, 0x8aa4c8}, {.76, 0x2c3c5c}, {1, 0x101c34}}));
        };
        // The root slides from the body to the wrist as the tips rise: a tip at -14 gives 0, one
        // at -41 gives .54 and one at -56 gives .84. The tips must stay between -14 and -64 for
        // the root to stay on that stretch.
        for (const Point tip : {at(44, -14), at(52, -27), at(58, -41), at(61, -56)}) pinion(between(at(12, -6), wrist, (-14 - tip.y) / 50), tip);
        // The outer feathers all fan out from the wrist.
        for (const Point tip : {at(62, -72), at(59, -89), at(50, -103), at(38, -112)}) pinion(wrist, tip);
        // Comes after the long feathers so that it covers their roots.
        bird.add(matter::feather, blob({at(8, 4), at(14, -24), at(28, -50), at(37, -67), at(44, -68), at(43, -50), at(35, -29), at(26, -9), at(16, 4)}),
            along(at(10, 0), wrist, {0xffffff, 0xe4eefa}));
        bird.add(matter::horn, strand({{side * 8, 8}, {side * 9, 17}}, 4, 4), 0xff9a28);
        bird.add(matter::horn, blob({{side * 9, 13}, {side * 17, 18}, {side * 10, 21}, {side * 3, 18}}), 0xff9a28);
    }
    bird.add(matter::feather, blob("0,-32 18,-24 23,-6 14,10 0,14 -14,10 -23,-6 -18,-24"), around({-8, -16}, 40, {0xffffff, 0xf4f8ff, 0xb8c8e0}));
    bird.add(matter::cloth, blob("-20,-24 0,-16 20,-24 | 22,-14 | 0,-6 -22,-14 |"), 0xe02c3c, drawn(curve("-21,-18 0,-10 21,-18"), white, 2.4));
    bird.add(matter::cloth, facet("7,-13 18,-16 26,11 14,15"), 0xe02c3c, drawn(together({curve("9,-3 22,-7"), curve("12,7 25,3")}), white, 3.4));
    bird.add(matter::feather, oval({0, -42}, 27, 24), around({-8, -50}, 38, {0xffffff, 0xfbfdff, 0xc4d2e8}));
    for (const double side : {-1., 1.}) {
        bird.smudge(oval({side * 19, -33}, 5, 3.4), {0xff7a70, .5}, 1.4);
        // The minus sign turns both eyes inwards, and the second value lowers them, so the gull
        // squints at the chip in its beak.
        livelyEye(bird, {side * 11.5, -46}, 8.4, 0x2a70c8, 0xb8c8e0, {-side * .3, .3}, .06);
    }
    // Lower beak, chip and upper beak must stay in this order, for the chip is held only by lying
    // between them.
    bird.add(matter::horn, blob("-8,-30 | 0,-26 8,-30 | 6,-20 0,-17 -6,-20"), 0xf08a1c);
    bird.add(matter::lacquer(1.6), disc({0, -19}, 12.5), 0xe02038, [](cairo_t* c) {
        // Six white marks, 60 degrees apart, run from 8.5 to 13, just past the chip's edge at
        // 12.5.
        for (int i = 0; i < 6; i++) drawn(curve({polar({0, -19}, i * pi / 3, 8.5), polar({0, -19}, i * pi / 3, 13)}), white, 4.4)(c);
        painted(disc({0, -19}, 6.4), 0xfff4dc)(c);
    });
    bird.add(matter::horn, blob("-11,-32 | 0,-42 11,-32 | 5,-25 0,-20 -5,-25"), 0xffc030);
    bird.add(matter::cloth, blob("-23,-63 | -28,-74 -11,-82 11,-82 28,-74 | 23,-63 | 0,-69 |"), white);
    bird.add(matter::cloth, blob("-22,-64 0,-71 22,-64 | 21,-56 | 0,-62 -21,-56 |"), 0x1c3c8c);
    bird.add(matter::cast(metal::gold), star({0, -67}, 5, 5.4, 2.4));
    bird.outline({0x0c1838, .9}, 1.5);
    bird.canvas.put(c);
}

// A calm sea from above, with a net of sunlight on the bottom.
void shallows(Layer& cloth) {
    Layer light(cloth);
    perPixel(light, [](double x, double y) {
        // Noise shifts the coordinates by a varying amount, which bends the straight cell borders.
        // The two nets take the shift in opposite directions along x, so they do not bend alike.
        const double bent = 18 * noise(x / 60, y / 60, 3), near = shardAt((x + bent) / 46, (y + bent) / 30, 5).edge,
            wide = shardAt((x - bent) / 78, (y + bent) / 52, 9).edge;
        // Light gathers where the edge value is near 0 and is gone at about .31 for the fine net
        // and .33 for the wide one. The cube makes it fall fast: at near = .1 the fine net drops
        // from .32 to about .10. Together they reach at most .52.
        return Colour(.75, .97, 1, .32 * std::pow(1 - std::min(1., near * 3.2), 3) + .2 * std::pow(1 - std::min(1., wide * 3), 3));
    });
    light.put(cloth);
}

// Goldfish that swim below the bets, and their shadows on the ground.
void shoal(Layer& cloth) {
    // The light goes down first, so the fish swim above it.
    shallows(cloth);
    SeededRandom chance(6);
    // Steps of 64 to 96 give 8 to 12 fish. As the smallest step exceeds the 60 of a fish's area,
    // neighbours do not overlap.
    for (double x = 130; x < 870; x += chance.between(64, 96)) {
        const double facing = chance.between(0, 1) < .3 ? -1 : 1, size = chance.between(.85, 1.15);
        Figure fish(cloth, Area{x - 30, 524, 60, 46});
        // Measures along the fish from its centre, so a facing of -1 turns it round. The tail
        // reaches 25 back, or 28.75 at the largest size, which still fits the 30 allowed on each
        // side.
        const auto at = [&](double along, double across, bool sharp = false) { return LinePoint(x + facing * along * size, 545 + across * size, sharp); };
        const bool pied = chance.between(0, 1) < .5;
        fish.add(matter::silk, blob({at(-12, 0), at(-24, -9, true), at(-20, 0), at(-25, 8, true)}), 0xffa040);
        for (const double side : {-1., 1.}) fish.add(matter::silk, leaf(at(4, side * 5), at(-5, side * 13), 3.2), 0xffb860);
        fish.add(matter::hide, blob({at(18, 0), at(11, -6), at(0, -7), at(-14, -2, true), at(-14, 2, true), at(0, 7), at(11, 6)}), pied ? 0xfffaf0u : 0xff7a28u,
            painted(together({disc(at(5, -2), 5 * size), disc(at(-7, 1), 4 * size)}), 0xf0501c));
        for (const double side : {-1., 1.}) fish.mark(disc(at(12.5, side * 3.4), 1.5), 0x101828);
        fish.outline({0x081c44, .7}, .9);
        place(cloth, fish.canvas, 7);
    }
}

// Two thin white frames along a field's edge.
void thinFrames(cairo_t* c, const Area& field, int) {
    // A negative growth shrinks the field, so the frames lie 3 and 6.5 inside its edge.
    drawn(plate(field.grown(-3), 5), {0xffffff, .55}, 1.5)(c);
    drawn(plate(field.grown(-6.5), 3), {0xffffff, .3}, 1)(c);
}

// The tile's picture: a wheel of silver and blue in front of a white sail.
void hero(Figure& p) {
    p.add(matter::wood, strand("92,100 92,2", 4, 2.6), down(2, 90, {0xf0d8b0, 0x8a6a48}));
    // The sails begin at 95 and 89, on either side of the mast at 92, so it stays visible between
    // them.
    Shape mainsail = blob("95,4 | 126,30 150,66 | 120,76 95,74 |"),
          foresail = blob("89,12 | 64,38 34,62 | 66,74 89,74 |");
    p.add(matter::cloth, mainsail, along({94, 10}, {146, 78}, {0xffffff, 0xf4f8ff, 0xa8c4e8}));
    p.add(matter::cloth, foresail, along({90, 10}, {42, 78}, {0xffffff, 0xdce8fa, 0x88a8d8}));
    p.add(matter::cloth, blob("92,2 | 104,6 116,4 | 104,12 92,12 |"), 0xe83a3a);
    // The names red and black stand for the two kinds of pocket, not for their tint: here both are
    // blues, while look() keeps red number fields.
    const TiltedWheelLook marble{.pockets = 37,
                                 .metal = metal::seaSilver,
                                 .rim = {0xffffff, 0xc8d6e6, 0x7a8ea8},
                                 .cone = {0x8ad0ff, 0x2a6ac8, 0x0c2a6a},
                                 .red = 0x2a8af0,
                                 .black = 0x0e2a5a,
                                 .zero = 0xe8ecf4};
    tiltedWheel(p, marble, {90, 76}, 66, 21);
}

}  // namespace

TileLook tile() { return {"roulette_36a", "Blue Marble Roulette", 0x1f62b8, 0xe6ecf2, metal::seaSilver, hero, typeface::sport, "蓝云石轮盘",
                          "Roulette Cẩm Thạch", {}, "รูเล็ต หินอ่อน"}; }

roulette::Look look() {
    constexpr roulette::Numbers numberFields{.red = {0xf04058, 0xb80c2c, 0x580414}, .black = {0x3c5490, 0x0c1c4c, 0x040a20}, .engraving = thinFrames,
                                             .outside = {0x6ad0f4, 0x1c84bc, 0x0a3c70}};
    return {{"roulette_36a", 0x2c98c8, 0x0a3c78, 0x9fe4ff, &metal::silver, planked({0xe0a868, 0xc08848, 0xa87038}, 19, {0xfff4dc, .7}), waves, typeface::sport},
            silver, compass, gull, numberFields, shoal, true};
}

}  // namespace art::roulette_36a
