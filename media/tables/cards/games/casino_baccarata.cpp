// A room of white tiles with cobalt flowers, porcelain vases, and a cobalt-blue cloth.
#include "media/paint/Text.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/tables/Cards.h"
#include "media/tables/cards/CardLook.h"
#include "media/tables/Hosts.h"
#include "media/tables/cards/CardScenery.h"

namespace art::casino_baccarata {

namespace {

// Draws a baccarat room of blue and white porcelain and hands it over through two functions:
// tile() describes the entry tile and look() the table. The shapes from paintedFlower() and
// scroll() carry no colour, so vases, wall tiles, cloth border and card fields reuse them in
// cobalt or glaze. scene() paints from back to front, wall, table, blurred reflections, then
// vessels, and that order decides what covers what. Scatter comes from seeds fixed in the
// functions, so a repaint gives the same picture.
constexpr Colour cobalt = 0x2450b0, wash = 0x8aa8e4, glaze = 0xf8fbff;
constexpr Hue cobaltGlaze{0x5a88e0, 0x2450b0, 0x10246c};

// The heart ends at .16 of the radius and the eight petals start at .26, which leaves bare ground
// between them. With radius 10 that is a dot of 1.6 and petals from 2.6 to 10.
Shape paintedFlower(Point at, double radius) {
    std::vector<Shape> petals{disc(at, radius * .16)};
    for (int i = 0; i < 8; i++) petals.push_back(leaf(polar(at, i * pi / 4, radius * .26), polar(at, i * pi / 4, radius), radius * .22));
    return together(petals);
}

// Walks eleven points inwards and turns .9 radians a step, so the coil ends after 9 radians,
// almost one and a half turns. Dividing by 12 rather than 10 leaves the last point at a sixth of
// the radius instead of on the centre. A `facing` of -1 winds it the other way.
Shape scroll(Point at, double radius, double facing) {
    Line coil;
    for (int i = 0; i <= 10; i++) coil.push_back(polar(at, facing * i * .9, radius * (1 - i / 12.)));
    return strand(coil, radius * .3, radius * .12);
}

// A vase, 60 wide and 90 high. Its mouth lies at `mouth`.
void vase(Figure& figure, Point mouth, double zoom) {
    const Line side{"0,0 | 17,0 | 11,10 13,20 28,34 30,52 21,76 16,85 | 20,90 | 0,90"};
    // The mirror image also runs from mouth to foot, so it is reversed before joining: down one
    // side, then up the other. Otherwise the outline would jump back to the mouth and cross the
    // vase.
    Line back = mirrored(side, 0);
    std::ranges::reverse(back);
    // Drawn around a mouth at 0,0; placed() then moves and scales outline and pattern together.
    // Cobalt comes first, the side shading over it, and the white gloss last so that the shading
    // does not dull it.
    const Drawing pattern = all({
        painted(together({plate(-30, 1, 60, 3), plate(-30, 20, 60, 2), plate(-30, 78, 60, 12), paintedFlower({0, 50}, 16)}), cobalt),
        [](cairo_t* c) {
            for (int i = -3; i <= 3; i++) painted(leaf({i * 5., 22}, {i * 8.5, 34}, 3), cobalt)(c);
            for (const double side : {-1., 1.})
                for (const Point at : Line{"23,46 17,67"}) painted(scroll({at.x * side, at.y}, 7, side), mix(cobalt, wash, .3))(c);
        },
        painted(plate(-34, 0, 68, 92), along({-32, 0}, {32, 0}, {{0, {0x2c4890, .35}}, {.3, {0x2c4890, 0}}, {.55, {0x2c4890, .06}}, {1, {0x14286c, .62}}})),
        painted(strand("-13,34 -17,46 -13,62", 6, 2), {0xffffff, .85})});
    figure.add(matter::porcelain, placed(painted(blob(joined({side, back})), glaze, pattern), mouth, zoom));
}

void redPlum(Figure& figure, SeededRandom& chance, const Line& bough, double blossom) {
    figure.add(matter::wood, strand(bough, blossom * 1.7, 1.6), 0x6a3c30);
    for (const Point at : placesAlong(bough, blossom * 3.1)) {
        // The braces fix that x is drawn before y; as plain function arguments the order would be
        // up to the compiler. Since the boughs share `chance`, an extra draw here shifts the
        // blossoms that follow.
        const Point heart = at + Point{chance.between(-1.4, 1.4), chance.between(-1.7, 1.7)} * blossom;
        const double size = blossom * chance.between(.75, 1.25);
        for (int i = 0; i < 5; i++) figure.mark(disc(polar(heart, i * 2 * pi / 5, size * .62), size * .56), mix(0xd01c34, 0xff7078, chance.between(0, 1)));
        figure.mark(disc(heart, size * .26), 0xffe070);
    }
}

// A bluebird as round as a bead. `facing` is 1 if it looks to the right, -1 if it looks to the left.
void bluebird(Figure& figure, Point foot, double facing) {
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint{foot.x + x * facing, foot.y + y, sharp}; };
    figure.add(matter::feather, strand({at(-12, -12), at(-24, -6), at(-36, 4)}, 8, 5), cobalt);
    figure.add(matter::feather, oval(at(0, -17), 18, 17), around(at(2, -12), 24, {0xffffff, 0xf4f8ff, 0x9cb8f0}));
    figure.add(matter::feather, blob({at(-14, -25), at(-6, -34), at(6, -35.5), at(16, -26, true), at(6, -27), at(-6, -24)}), 0x3c74e8);
    figure.add(matter::feather, blob({at(-6, -21), at(-3, -12), at(-12, -5), at(-27, -3, true), at(-17, -17)}), 0x3c74e8,
               drawn(together({curve({at(-7, -12), at(-20, -5)}), curve({at(-7, -16), at(-18, -10)})}), glaze, 1.3));
    figure.smudge(oval(at(4, -12), 4, 3), {0xff6080, .7}, 1.2);
    figure.mark(disc(at(8, -19), 4), 0x14183c);
    // The glint is shifted outside at(), so it sits up and to the left whichever way the bird
    // looks.
    figure.mark(disc(at(8, -19) + Point{-1.2, -1.4}, 1.5), white);
    figure.add(matter::horn, facet({at(15, -19), at(23, -15), at(15, -12)}), 0xffb020);
}

// Two birds on the branches in the tall vase.
void lovebirds(Figure& figure) {
    SeededRandom chance(3);
    // The second and third boughs start on points of the first, 210,124 and 84,92, so they seem to
    // grow out of it.
    for (const char* bough : {"46,100 84,92 140,118 210,124 286,112 344,118", "210,124 246,98 286,92", "84,92 104,78 128,76"})
        redPlum(figure, chance, bough, 5.6);
    bluebird(figure, {156, 122}, 1);
    bluebird(figure, {205, 125}, -1);
    figure.add(matter::lacquered, heart({181, 88}, 7), 0xf02848);
}

// A low round jar with gold in its cracks, and a branch of red plum blossoms in it.
void plumJar(Figure& figure, Point foot) {
    const auto inPlace = [&](const char* line) { return moved(blob(line), foot); };
    SeededRandom chance(5);
    // The boughs are copied because their points are shifted below, and the elements of a braced
    // list are const. The first two start beneath the rim at -72, so the jar, added afterwards,
    // hides their ends.
    for (Line bough : {Line{"0,-66 -10,-96 8,-122 26,-138"}, {"0,-66 14,-92 40,-104 66,-126"}, {"-6,-92 -30,-108 -44,-132"}}) {
        for (LinePoint& node : bough) node.x += foot.x, node.y += foot.y;
        redPlum(figure, chance, bough, 3.5);
    }
    figure.add(matter::porcelain, inPlace("-16,-72 | 16,-72 | 15,-64 42,-50 46,-26 28,-3 | -28,-3 | -46,-26 -42,-50 -15,-64"), glaze, all({
        painted(moved(together({plate(-50, -66, 100, 4), plate(-50, -12, 100, 3), plate(-50, -7, 100, 5), paintedFlower({-12, -36}, 19),
            scroll({20, -34}, 9, 1),
                                scroll({-34, -22}, 7, -1)}), foot), cobalt),
        painted(plate(foot.x - 50, foot.y - 76, 100, 80), along(foot - Point{46, 0}, foot + Point{46, 0},
                {{0, {0x2c4890, .35}}, {.3, {0x2c4890, 0}}, {.55, {0x2c4890, .06}}, {1, {0x14286c, .62}}})),
        drawn(moved(together({curve("14,-64 | 22,-52 | 16,-44 | 28,-30 | 24,-16 | 34,-8"), curve("28,-30 | 44,-34")}), foot), 0xf0b838, 1.8),
        painted(moved(strand("-26,-54 -32,-40 -28,-24", 7, 2), foot), {0xffffff, .85})}));
}

// A wall of shiny cream tiles. Some have gold in their cracks.
void tiledWall(Layer& stage) {
    constexpr double side = 40;
    painted(plate(0, 60, 960, 220), 0x9c8c74)(stage);
    // The tiles get their own layer so that illuminate() lights them but not the joints. Those are
    // the base colour on the stage, bare in strips 2 wide because a tile is drawn 1 short on its
    // four sides.
    Layer tiles(stage, Area{0, 60, 960, 220});
    SeededRandom chance(8);
    for (double y = 88; y < 270; y += side)
        for (double x = -8; x < 960; x += side) {
            const Colour clay = mix(0xfffaf0, 0xf0e4cc, chance.between(0, 1));
            painted(plate(x + 1, y + 1, side - 2, side - 2, 3), along({x, y}, {x + side, y + side}, {{0, white}, {.4, clay}, {1, clay * .86}}))(tiles);
            const Point middle{x + side / 2, y + side / 2};
            // Chequers the wall. The first tile gives (-8 + 88) / 40 = 2, even, and gets scrolls;
            // its right neighbour gives 3 and gets a flower. The two starting values keep the sum
            // on multiples of 40.
            if (int(x + y) / int(side) % 2) painted(paintedFlower(middle, 9), alpha(cobalt, .5))(tiles);
            else for (const double turn : {0., pi}) painted(turned(scroll(middle + Point{7, 0}, 6, 1), middle, turn), alpha(cobalt, .34))(tiles);
        }
    illuminate(tiles, matter::lacquer(2));
    tiles.put(stage);
    // Drawn once the tiles are back on the stage, so the tile lighting does not reach the gold.
    for (const char* crack : {"236,90 | 250,108 | 244,126 | 262,150", "250,108 | 270,112 | 284,104", "706,92 | 698,110 | 712,128 | 704,152",
        "698,110 | 680,118"})
        drawn(curve(crack), 0xe8ac30, 2)(stage);
    painted(plate(0, 60, 960, 28), down(60, 88, {0x3460c4, 0x16307c}))(stage);
    for (double x = 14; x < 960; x += 28) painted(scroll({x, 79}, 6.5, 1), glaze)(stage);
    painted(plate(0, 87, 960, 2.4), 0xf0b838)(stage);
    glowSpot(stage, {330, 110}, 260, {0xfff0c0, .35});
    filled(along({0, 0}, {960, 0}, {{0, {0x1c2860, .3}}, {.3, {0x1c2860, 0}}, {.7, {0x1c2860, .05}}, {1, {0x1c2860, .42}}}))(stage);
}

void clothBorder(cairo_t* c) {
    for (const double inwards : {22., 46.}) drawn(curve(farEdge(inwards)), alpha(glaze, .8), 1.8)(c);
    for (int i = 0; const Point at : placesAlong(farEdge(34), 24))
        painted(i++ % 2 ? scroll(at, 8, 1) : paintedFlower(at, 10), alpha(glaze, .75))(c);
}

void scene(Layer& stage) {
    tiledWall(stage);
    tableTop(stage, {0x1a3c98, 0x060f34, glaze, &metal::gold, clothBorder});
    // Soft reflections, in their own layer because the blur would otherwise smear the table too.
    // Their centres at x 46 and 880 must follow the vessels below if those move.
    Layer mirror(stage, Area{0, 200, 960, 120});
    for (const double x : {46., 880.}) painted(oval({x, 244}, 54, 12), {0x020820, .6})(mirror);
    blur(mirror, 4);
    mirror.put(stage);
    Figure vessels(stage, Area{0, 70, 960, 250});
    // The birds' bough goes in before the vase so that the porcelain covers its start at 46,100.
    lovebirds(vessels);
    vase(vessels, {46, 96}, 1.62);
    plumJar(vessels, {880, 244});
    vessels.outline({0x10205c, .8});
    place(stage, vessels.canvas, 4);
}

// The dealer: a cat of white porcelain with blue flowers.
void porcelainCat(Figure& figure, Luck luck) {
    const Point middle = hostsHead + Point{0, 4};
    constexpr double size = 36;
    // Turns face units into picture points: at(1, 0) lies 36 to the right of the middle. Changing
    // `size` rescales ears, face and markings together.
    const auto at = [=](double x, double y, bool sharp = false) { return LinePoint(middle + Point{x, y} * size, sharp); };
    for (const double side : {-1., 1.})
        figure.add(matter::porcelain, blob({at(side * .98, -.2, true), at(side * 1.08, -.84), at(side * .98, -1.3, true), at(side * .52, -1.04), at(side * .12, -.74, true)}), white,
            painted(blob({at(side * .86, -.46, true), at(side * .95, -.84), at(side * .9, -1.12, true), at(side * .62, -.92), at(side * .42, -.74, true)}), cobalt));
    furryFace(figure, {.middle = middle, .size = size, .coat = {0xffffff, 0xf6f9ff, 0xa8b8e0}, .iris = 0x2c6ae0, .nose = 0x2450b0, .markings = [=](cairo_t* c) {
        for (int i = 0; i < 6; i++) painted(leaf(at(0, -.62), polar(at(0, -.62), i * pi / 3 + .5, size * .2), size * .07), cobalt)(c);
        painted(disc(at(0, -.62), size * .05), 0xffc838)(c);
        for (const double side : {-1., 1.}) {
            drawn(curve({at(side * .16, -.52), at(side * .44, -.62), at(side * .64, -.52), at(side * .58, -.42)}), cobalt, size * .05)(c);
            for (const double y : {.08, .3, .5}) drawn(curve({at(side * 1.08, y), at(side * .9, y + .02)}), cobalt, size * .06)(c);
        }
    }}, luck);
}

// A dress of white silk with a high collar.
void collaredDress(Figure& figure) {
    figure.add(matter::silk, blob("86,74 | 110,80 134,74 | 138,92 110,100 82,92"), 0xfafcff, drawn(curve("84,80 110,88 136,80"), cobalt, 4));
    for (const double side : {-1., 1.}) blossom(figure, {110 + side * 42, 94}, 7, 0x4a7cf0);
    figure.add(matter::pearl, disc({110, 97}, 4), 0xf0b838);
}

// A field: a glazed plate with a white rim.
void surface(cairo_t* c, const Area& area, double corner, const Hue& hue) {
    // The rim is 7% of the height but at most 9: a field 60 high gets 4.2.
    const double rim = std::min(9., area.h * .07);
    Figure dish(c, area.grown(2));
    dish.add(matter::lacquer(rim * .6), plate(area, corner), glaze, [&](cairo_t* c) {
        drawn(plate(area, corner), hue.body, rim * .45)(c);
        // The corner shrinks with the inset to keep the rim even round the bends, with 2 as the
        // floor for a rim wider than the corner. The gradient reaches past the field at both ends,
        // so the field shows its stretch from 30% to 80%.
        painted(plate(area.grown(-rim), std::max(2., corner - rim)), glazed(area.y - area.h * .6, area.y + area.h * 1.4, hue))(c);
        // Low fields and those with fully rounded ends stop here, with just rim and glaze.
        if (area.h < 50 || corner * 2 >= area.h) return;
        drawn(plate(area.grown(-rim - 4), corner - rim), alpha(glaze, .7), 1.2)(c);
        if (area.h < 110) return;  // words fill a small field
        const Point at{area.x + rim + 22, area.y + rim + 22};
        const Shape sprig = together({paintedFlower(at, 14), scroll(at + Point{25, -5}, 8, -1), scroll(at + Point{-4, 25}, 8, 1)});
        for (const Shape& side : {sprig, mirrored(sprig, area.middle().x)}) painted(side, alpha(glaze, .4))(c);
    });
    dish.canvas.put(c);
}

// A crane that flies to the left with raised wings.
void crane(cairo_t* c) {
    // Filling before outlining lets a later feather hide the lines beneath it. So the far wing
    // comes before the body and the near wing after it.
    const auto inked = [&](const Shape& shape, Colour fill) {
        painted(shape, fill)(c);
        drawn(shape, cobalt, 1.3)(c);
    };
    drawn(together({curve("104,86 130,98 156,102"), curve("102,90 126,106 150,114")}), cobalt, 1.8)(c);
    for (int i = 0; i < 7; i++) inked(leaf({78, 76}, polar({78, 76}, -2.05 + i * .13, 60 - i * 3), 5), i < 3 ? cobalt : glaze);
    for (int i = 0; i < 4; i++) inked(leaf({98, 82}, polar({98, 82}, -.15 + i * .2, 32), 5), cobalt);
    inked(oval({84, 82}, 25, 11, .15), glaze);
    for (int i = 0; i < 9; i++) inked(leaf({82, 80}, polar({82, 80}, -1.25 + i * .125, 72 - i * 3.6), 5.5), i % 2 ? cobalt : wash);
    for (int i = 0; i < 6; i++) inked(leaf({80, 82}, polar({80, 82}, -1.25 + i * .2, 40 - i * 2), 5), glaze);
    painted(together({strand("66,80 52,78 44,66 32,62", 10, 5), oval({30, 62}, 6.5, 4.6), strand("26,62 6,66", 3.6, .6)}), cobalt)(c);
    painted(oval({30, 58.5}, 3.6, 2), 0xd8303c)(c);
}

void wovenCrane(cairo_t* c) {
    // The overlapping feathers are joined in a layer first and faded once. Drawing each at half
    // strength would let the ones beneath show through.
    Layer thread(c);
    crane(thread);
    thread.put(c, .5);
}

// The tile's picture: a painted vase that holds a fan of cards.
void hero(Figure& figure) {
    const Card hand[] = {{ace, Suit::spade}, {8, Suit::heart}, {king, Suit::club}, {9, Suit::diamond}};
    // The angles are -.63, -.21, .21 and .63 radians, even about zero. The pivot at 90,104 lies 54
    // below the vase's mouth, and the vase is added last, so the cards seem to stand in it.
    for (int i = 0; i < 4; i++) {
        const double turn = (i - 1.5) * .42;
        figure.stamp([&](cairo_t* c) { card(c, Point{90, 104} + dial(turn, 66), 46, hand[i], turn); });
    }
    vase(figure, {90, 50}, .84);
}

// The light on a winner's field: golden cracks in the porcelain.
void winnersLight(cairo_t* c, Size size) {
    const double x = size.w / 2;
    const auto at = [&](double across, double down) { return LinePoint{x + across * size.w * .5, down * size.h, corner}; };
    Layer veins(c);
    // Each later vein starts on a point of an earlier one, such as -.04,.3, so the branches
    // connect. Such a point has to be moved in both places.
    for (const Line& vein : {Line{at(0, 0), at(.1, .16), at(-.04, .3), at(.12, .48), at(0, .66), at(.1, .84), at(-.02, 1)},
                             Line{at(-.04, .3), at(-.3, .42), at(-.26, .58), at(-.56, .74), at(-.5, .88), at(-.74, 1)},
                             Line{at(.12, .48), at(.38, .56), at(.36, .7), at(.64, .82), at(.7, 1)}, Line{at(-.26, .58), at(-.2, .76), at(-.34, 1)},
                             Line{at(.36, .7), at(.3, .86), at(.4, 1)}, Line{at(.1, .16), at(.28, .24), at(.34, .38)}})
        for (std::size_t i = 1; i < vein.size(); i++) drawn(curve({vein[i - 1], vein[i]}), white, 7. - double(i) * .7)(veins);
    // The glow takes its form from the veins but is laid down before them, so it stays behind the
    // gold.
    shadow(c, veins, 0xffb820, {}, 8, 2);
    illuminate(veins, matter::cast(metal::gold));
    veins.put(c);
}

}  // namespace

TileLook tile() { return {"casino_baccarata", "Porcelain Baccarat", 0x9ab4e8, 0x2450b0, metal::silver, hero, typeface::myth, "青花百家乐",
                          "Baccarat Sứ Lam", {}, "บาคาร่า ลายคราม"}; }

CardLook look() {
    const AnimalHost host{{0xffffff, 0xe4ecff, 0x8c9cd0}, {0xffffff, 0xf6f9ff, 0xa8b8e0}, cobalt, porcelainCat, collaredDress, fanOfCards({white, 0xf4f8ff, cobalt})};
    // The painters are passed by name, not called. Designated initialisers must keep the order in
    // which CardLook declares its members.
    return {.table = tableLookOf(tile(), polished({0x6a98f0, 0x1c409c, 0x0c2060}), 0x5a88e0, 0x2448c0, 0xffe060, &typeface::history),
            .back = {white, 0xf4f8ff, cobalt}, .ground = cobaltGlaze,
            .sides = {{0x5a98f0, 0x2460c8, 0x12308c}, {0xf08070, 0xb42c38, 0x600e1c}}, .tie = {0x70d4a8, 0x1c8a68, 0x0a4a3a},
            .scene = scene, .surface = surface, .emblems = {{"table_icon", wovenCrane}}, .onlookers = {{"dealer", animalDealer(host)}}, .beam = winnersLight};
}

}  // namespace art::casino_baccarata
