// The background of the reels: streets of felt beneath clouds of cotton. In free games, the town is seen from the
// giant's height.
#include "media/parts/Scenery.h"
#include "media/parts/Shades.h"
#include "media/parts/Wool.h"
#include "media/slots/games/slot_ivrendal/Symbols.h"

namespace art::slot_ivrendal {

constexpr Colour thread = 0xfff2d8;

// Each hue runs from light to deep. The houses take their index modulo the size of the table, but
// highAbove picks entries 1 and 3 directly, so at least four hues must stay.
static const Hue felts[] = {{0xffa088, 0xf45c48, 0x982430}, {0x8cf0dc, 0x20b4a4, 0x086068}, {0xffe48c, 0xfcb424, 0xa85c08},
                            {0xffb4dc, 0xe84c9c, 0x8c145c}, {0xa8c8ff, 0x4880f0, 0x1c3490}};

// A window of felt, arched at the top, with its lower edge on `foot`.
static Shape feltWindow(Point foot, double wide) {
    const auto at = [&](double x, double up, bool sharp = false) { return LinePoint(foot + Point{x, -up} * wide, sharp); };
    // Just the two lower points are sharp, so one smooth line runs over the arch. With wide at 20,
    // the crown lies 26 above the foot.
    return blob({at(-.5, 0, corner), at(-.5, .8), at(0, 1.3), at(.5, .8), at(.5, 0, corner)});
}

// The middles of the lower edges of a house's windows.
static std::vector<Point> sillsOf(const Area& house) {
    std::vector<Point> sills;
    // This share of the width must be the same in feltHouse and lampsIn, or windows and lamps no
    // longer fit the rows spaced here.
    const double pane = house.w * .21;
    // The first sill leaves 18 below the wall's top for the eaves, plus the height of one window.
    // A house 100 wide has panes of 21, its first sills 45.3 below the top and further ones every
    // 48.3; a wall that is too low gets none.
    for (double y = house.y + 18 + pane * 1.3; y < house.y + house.h; y += pane * 2.3)
        for (const double share : {.28, .72}) sills.push_back({house.x + house.w * share, y});
    return sills;
}

static void windowWithFlowers(Figure& figure, Point sill, double pane, bool lit, const Hue& trim, Colour box) {
    figure.add(matter::felt, feltWindow(sill + Point{0, pane * .12}, pane * 1.36), mix(trim.light, thread, .3));
    figure.mark(painted(feltWindow(sill, pane), down(sill.y - pane * 1.3, sill.y, lit ? Tones{0xfff8c8, 0xffc860} : Tones{0x281c60, 0x5848a0}),
                        drawn(together({curve({sill - Point{0, pane * 1.4}, sill}), curve({sill - Point{pane / 2, pane * .6}, sill - Point{-pane / 2, pane * .6}})}),
                              thread, 1.8)));
    figure.add(matter::felt, plate(sill.x - pane * .78, sill.y, pane * 1.56, pane * .24, 2), box);
    for (const double x : {-.5, -.17, .17, .5}) figure.add(matter::felt, disc(sill + Point{x, -.02} * pane, pane * .13), x > 0 ? 0xff88b8 : 0xffe070);
}

// Scallops of felt, sewn on row by row from the eaves up.
static void scallopedRoof(Figure& figure, Point peak, double half, double height, const Hue& felt) {
    constexpr int rows = 4;
    for (int row = 0; row < rows; row++) {
        // Both low and high are measured down from the peak. At a height of 60 the first row spans
        // 60 to 45 and the second 45.9 to 30, so a row overlaps the one under it and no gap shows.
        // The width shrinks with low, which keeps the slope straight.
        const double low = height * (1 - .94 * row / rows), high = height * (1 - (row + 1.) / rows), wide = half * low / height, step = half * .3;
        const auto at = [&](double x, double down) { return peak + Point{x, down}; };
        std::vector<Shape> scales{facet({at(-wide, low), at(-half * high / height, high), at(half * high / height, high), at(wide, low)})};
        for (double x = step / 2 - wide; x < wide; x += step) scales.push_back(oval(at(x, low), step * .52, step * .44));
        figure.add(matter::felt, together(scales), across(at(-wide, low), at(wide, low), felt));
    }
}

// The area is the wall alone: the roof rises above it by half its width, so callers must leave
// that room. Parts go in from back to front, and what varies comes from the seed and the position,
// so a house looks the same on each redraw.
void feltHouse(Figure& figure, const Area& at, const Hue& felt, int seed) {
    const double peak = at.y - at.w * .5;
    // Offsets 2 and 4 keep roof and trim apart in a table of five; seed 3 gives entries 0 and 2.
    // The wall's felt comes from the caller and may match either.
    const Hue& roof = felts[std::size_t(seed + 2) % std::size(felts)];
    const Hue& trim = felts[std::size_t(seed + 4) % std::size(felts)];
    const Area stack{at.x + at.w * (seed % 2 ? .68 : .2), peak + at.w * .06, at.w * .14, at.w * .36};
    figure.add(matter::knitted, plate(stack, 3), trim.body, stitches(stack, 7, {0x200838, .4}));
    figure.add(matter::felt, plate(at, 4), across({at.x, at.y}, {at.x + at.w, at.y}, felt),
               all({fuzz(at, white, seed), filled(down(at.y, at.y + at.w * .2, {{0, {0x200838, .5}}, {1, {0x200838, 0}}}))}));
    SeededRandom random(seed + int(at.x));
    for (int patch = 0; patch < 3; patch++) {  // patches on the wall
        const Area cloth{at.x + random.between(.04, .66) * at.w, at.y + at.w * random.between(.5, 3), at.w * random.between(.2, .3), at.w * random.between(.2, .34)};
        // All four draws are made before this test, so a dropped patch does not shift the ones
        // after it. Across the wall no test is needed, since .66 + .3 stays below 1.
        if (cloth.y + cloth.h > at.y + at.h) continue;
        figure.add(matter::knitted, plate(cloth, 3), felts[std::size_t(seed + patch) % std::size(felts)].body, stitches(cloth, 8, {0x200838, .35}));
        seam(figure, {{cloth.x, cloth.y}, {cloth.x + cloth.w, cloth.y}, {cloth.x + cloth.w, cloth.y + cloth.h}}, thread, 3.4);
    }
    for (const Point sill : sillsOf(at)) windowWithFlowers(figure, sill, at.w * .21, (int(sill.y) + seed + int(sill.x)) % 3, trim, roof.body);
    // The eaves stand out 9 at each side and reach 10 below the wall's top, which hides its upper
    // edge.
    scallopedRoof(figure, {at.x + at.w / 2, peak}, at.w / 2 + 9, at.w * .5 + 10, roof);
    sewnButton(figure, {at.x + at.w / 2, at.y - at.w * .13}, at.w * .09, roof.deep, thread, seed);
}

// Paints straight onto the layer, over a finished house, so it needs the same area as that house
// and has to follow any tint, which would dull the lamps. Whether feltHouse drew a window lit
// plays no part here: a sum of 945 gives a lamp, 948 gives none.
void lampsIn(Layer& scene, const Area& house, int seed) {
    const double pane = house.w * .21;
    for (const Point sill : sillsOf(house))
        if ((int(sill.y) * 3 + seed * 2 + int(sill.x)) % 5 < 2) {
            const Point middle = sill - Point{0, pane * .55};
            painted(feltWindow(sill, pane), around(middle, pane, {0xfff4a8, 0xffa828}))(scene);
            glowSpot(scene, middle, pane * 2.2, {0xff9028, .5});
        }
}

static void cotton(Layer& scene, Point at, double width, Colour light, Colour shade, int seed) {
    SeededRandom random(seed);
    Figure cloud(scene);
    cloud.mark(oval(at, width / 2, width * .1), shade);
    for (int i = 0; i < 11; i++) {  // puffs are drawn from both ends to the middle
        // The place runs -1, .9, -.8 and so on to 0, so the big puffs in the middle come last and
        // lie on top. The last factor takes a radius from .7 at the ends to 1.3 in the middle.
        const double place = (i % 2 ? 1 : -1) * (1 - i / 10.), radius = width * random.between(.09, .13) * (1.3 - .6 * place * place);
        const Point middle = at + Point{place * width * .42, -width * .06 * (1.7 - 1.2 * place * place)};
        cloud.smudge(disc(middle, radius), around(middle - Point{radius * .3, radius * .5}, radius * 1.5,
                                                  {{0, light}, {.45, mix(light, shade, .25)}, {1, shade}}), width * .004);
    }
    place(scene, cloud.canvas, 3);
}

static void bunting(Figure& figure, const Line& cord) {
    figure.add(matter::wax, wire(cord, 2.4), thread);
    const Line places = placesAlong(cord, 27);
    // The two ends of the cord carry no flag. Adding to i, rather than subtracting from the
    // unsigned size, keeps an empty list from wrapping round.
    for (std::size_t i = 1; i + 1 < places.size(); i++) {
        const Point at = places[i];
        figure.add(matter::felt, facet({at + Point{-9, 0}, at + Point{9, 0}, at + Point{0, 19}}), felts[i % std::size(felts)].body);
    }
}

static void balloon(Figure& air, Point at, double size) {
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), at); };
    for (const double x : {-9., 9.}) air.mark(placed(wire({{x * 1.6, 34}, {x, 58}}, 2)), thread);
    air.add(matter::felt, placed(plate(-12, 56, 24, 17, 4)), 0xc87838);
    air.add(matter::felt, placed(blob("0,-44 30,-34 42,-2 28,24 12,40 | -12,40 | -28,24 -42,-2 -30,-34")), 0xff6a52, [&](cairo_t* c) {
        for (const auto& [x, colour] : {std::pair{-30., 0xffc22eu}, {0., 0x20b4a4u},
                                        {30., 0xffc22eu}}) painted(placed(leaf({x * .3, -46}, {x * .36, 42}, 9.)), colour)(c);
        // The stroke is laid on after the shape is scaled, so its width needs the factor too; at
        // size .8 it is 2.4.
        drawn(placed(curve("-40,0 0,9 40,0")), thread, 3 * size)(c);
    });
}

static void overTheRoofs(Layer& scene) {
    Figure air(scene);
    balloon(air, {54, 221}, .8);
    place(scene, air.canvas, 3);
    placed([](cairo_t* c) { drawnSymbol(c, helicopter).put(c); }, {886, 186}, .46)(scene);
}

static void street(Layer& scene) {
    for (int row = 0; row < 3; row++) {
        if (row == 2) overTheRoofs(scene);
        Figure houses(scene);
        std::vector<std::pair<Area, int>> homes;
        const double width = 62. + row * 22, foot = 330. + row * 130;
        for (int i = 0; i * (width + 7) < 1040; i++) {
            // Roofs vary by up to 59 and grow towards both sides of the scene. The first house of
            // the first row has x = -30 and a rise of 90 + 0 + 19.16, so its wall starts near y =
            // 221.
            const double x = i * (width + 7) - 30 - row * 21, rise = 90 + (i * 37 + row * 23) % 60 + std::abs(x + width / 2 - 480) * .04;
            homes.push_back({{x, foot - rise, width, rise + 160}, i + row * 3});
            feltHouse(houses, homes.back().first, felts[std::size_t(i * 2 + row) % std::size(felts)], i + row * 3);
        }
        // Farther rows take more violet: .6, then .4, then .2. The tint must come before the
        // lamps, and each row needs its own figure so that its tint colours no other row.
        tint(houses.canvas, filled({0x5c38c0, .6 - row * .2}));
        place(scene, houses.canvas, 2);
        for (const auto& [at, seed] : homes) lampsIn(scene, at, seed);
    }
}

static void kite(Figure& air, Point at, double turn, const Hue& felt) {
    const auto placed = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, turn), at); };
    air.mark(drawn(placed(curve("0,26 -8,44 8,60 -6,78")), thread, 2));
    for (const Point bow : Line("-7,42 6,58 -5,74")) air.add(matter::felt,
                                                             placed(together({leaf(bow, bow + Point{-9, -4}, 3), leaf(bow, bow + Point{9, 4}, 3)})), felt.light);
    air.add(matter::felt, placed(facet("0,-28 20,-4 0,28 -20,-4")), felt.body);
    air.add(matter::felt, placed(facet("0,-28 20,-4 0,-4")), felt.light);
    seam(air, {{at.x, at.y - 24}, {at.x, at.y + 22}}, thread, 4);
}

// The giant's view: clouds around his shoulders, the roofs of his town far below.
static void highAbove(Layer& scene) {
    for (int row = 0; row < 3; row++) {
        Figure town(scene);
        const double width = 24. + row * 8, foot = 432. + row * 40;
        for (int i = 0; i * (width + 3) < 1000; i++) {
            const double x = i * (width + 3) - 10 - row * 9;
            // The index keeps counting through the gap, so its limits can move without changing
            // the houses that remain.
            if (x > 130 && x < 810) continue;  // no roofs behind the reels
            feltHouse(town, {x, foot - 12 - i * 7 % 16, width, 90}, felts[std::size_t(i * 2 + row) % std::size(felts)], i + row * 3);
        }
        tint(town.canvas, filled({0x8cb8ff, .5 - row * .2}));
        place(scene, town.canvas, 2);
    }
    Figure air(scene);
    for (const auto& [x, y, width] : {std::tuple{66., 402., 170.}, {906., 414., 180.}, {10., 330., 120.}, {950., 318., 130.}, {80., 150., 110.},
                                      {880., 140., 120.}}) feltCloud(air, {x, y}, width);
    balloon(air, {46, 232}, .94);
    kite(air, {918, 206}, .4, felts[3]);
    kite(air, {940, 258}, -.2, felts[1]);
    feltCloud(air, {914, 478}, 150);
    place(scene, air.canvas, 3);
}

void scene(cairo_t* under, bool freeGames) {
    // Everything is drawn into this layer first, since grade has to work on the finished picture
    // before it goes to the canvas beneath.
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    filled(down(0, 460, freeGames ? Tones{0x4c9cf4, 0xa4dcff, 0xffe4ec} : Tones{0x4838b0, 0x9070e8, 0xffb8a8}))(scene);
    Figure sky(scene);
    if (freeGames) sewnButton(sky, {866, 62}, 40, 0xffc22e, 0xfff6d0, .2);
    sky.canvas.put(scene);
    for (int i = 0; i < 6; i++)
        cotton(scene, {i * 190. + 30, 38. + i * 47 % 70}, 150. + i * 31 % 60, freeGames ? 0xffffffu : 0xffd0e8u, freeGames ? 0xd4e4ffu : 0xb088f8u, i);
    if (freeGames) {
        highAbove(scene);
    } else {
        street(scene);
        Figure flags(scene);
        bunting(flags, "-20,84 150,128 330,92 480,110 630,92 810,128 980,84");
        place(scene, flags.canvas, 3);
    }
    grade(scene, .1, 1.06, .08);
    scene.put(under);
}

}  // namespace art::slot_ivrendal
