// The background of the reels: a steep village street. In free games, the finish line in confetti.
#include "media/parts/Cheering.h"
#include "media/parts/Ground.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/slots/games/slot_zorvandel/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_zorvandel {

// The remainder wraps a running counter round the five colours, so callers can pass an index that
// keeps growing: 7 gives 7 % 5 = 2, the blue. The number must not be negative, since -1 % 5 is -1
// in C++ and would read before the array.
static Colour festive(int number) {
    constexpr std::uint32_t colours[] = {0xf03428, 0xffd020, 0x28a0f8, 0x48e068, 0xffffff};
    return colours[number % 5];
}

// Draws the string first and the pennants over it. The counter moves on by one at a time, so that
// neighbours differ in colour.
static void bunting(Figure& figure, const Line& line) {
    figure.mark(drawn(curve(line), 0x3c2c28, 1.6));
    int number = 0;
    for (const Point at : placesAlong(line, 27))
        figure.add(matter::cloth, facet({at + Point{-10, 0}, at + Point{10, 0}, at + Point{0, 24}}), festive(number++));
}

// The shapes are given in house units and go through at, which scales and places them. Line widths
// do not pass through it, so they are multiplied by size here; otherwise far houses would get
// strokes as thick as near ones.
static void window(Figure& figure, const std::function<Shape(const Shape&)>& at, Point corner, double size) {
    const auto [x, y] = corner;
    for (const double shutter : {x - 10, x + 21})
        figure.add(matter::wood, at(plate(shutter, y - 1, 10, 30, 1)), 0x38806c,
                   drawn(at(rungs({{shutter + 5, y}, {shutter + 5, y + 28}}, 10, 10, 7, 0)), {0x10302c, .7}, size));
    figure.add(matter::enamel, at(plate(x, y, 22, 28, 2)), 0x3c6890, all({painted(at(facet({{x, y}, {x + 22, y}, {x, y + 22}})), {0xd8f4ff, .6}),
                                                                          drawn(at(together({plate(x, y, 22, 28),
                                                                              curve({{x + 11, y}, {x + 11, y + 28}}),
                                                                              curve({{x, y + 12}, {x + 22, y + 12}})})), 0xfffaf0, 2.4 * size)}));
    for (int i = 0; i < 7; i++) figure.mark(at(disc({x - 2 + i * 4.4, y + 26 + i % 2 * 2}, 3.6)), i % 3 ? 0xf04868 : 0x58a848);
    figure.add(matter::wood, at(plate(x - 5, y + 28, 32, 7, 2)), 0x9c5830);
}

void house(Figure& figure, Point foot, double size, Colour wall) {
    // Scales about the origin before moving, so foot itself is not multiplied. Foot is the point
    // 0,0 of the house: the walls reach 50 units to each side of it, 20 below it and 180 up to the
    // ridge.
    const auto at = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    // The box round the wall in scene coordinates, because the gradient and the weathering are not
    // passed through at.
    const Area front{foot.x - 50 * size, foot.y - 180 * size, 100 * size, 200 * size};
    figure.add(matter::paper, at(facet("-50,20 -50,-130 0,-180 50,-130 50,20")),
               along({front.x, 0}, {front.x + front.w, 0}, {{0, mix(wall, white, .2)}, {.5, wall}, {1, wall * .78}}),
               all({weathered(front, 11 * size, int(foot.x)), painted(at(facet("-50,-130 0,-180 50,-130 50,-112 0,-162 -50,-112")), {0x3c1c30, .35}),
                    drawn(at(curve("-50,-66 50,-66 | 50,-128 | -50,-128")), 0x6c3c24, 5 * size)}));
    for (const double side : {-1., 1.})  // tiles, from the eaves to the ridge
        for (int i = 0; i < 9; i++) {
            // Tile 0 sits at the eaves and tile 8 next to the ridge; tile 4 on the right lands at
            // 32.5,-151. Working upwards lets each tile overlap the one below. The slope rises 62
            // over a run of 59, an angle of about .81, so the turn of .8 lays the tiles along it.
            const Point tile = between({side * 62, -120}, {side * 3, -182}, i / 8.);
            figure.add(matter::wood, at(turned(plate(tile.x - 7, tile.y - 7, 14, 15, 4), tile, side * .8)),
                       mix(0xa83420, 0xf07048, noise(i, side, int(foot.x))));
        }
    for (const Point corner : Line("-34,-114 12,-114 -34,-50 -11,-160")) window(figure, at, corner, size);
    figure.add(matter::stone, at(plate(6, -2, 36, 10, 2)), 0xa89c94);
    figure.add(matter::wood, at(plate(12, -50, 24, 50, 10)), 0x287858,
               drawn(at(together({plate(16, -42, 16, 16, 3), plate(16, -20, 16, 14, 2)})), {0x0c3024, .7}, 1.6 * size));
    figure.add(matter::cast(metal::gold), at(disc({32, -23}, 2)));
}

static void bale(Figure& figure, Point middle, double size) {
    figure.add(matter::fur, plate(middle.x - size, middle.y - size * .55, 2 * size, size * 1.1, size * .2), 0xf0c858, [=](cairo_t* c) {
        for (const double side : {-.45, .45}) painted(plate(middle.x + side * size, middle.y - size, size * .07, 2 * size), 0x9c5c18)(c);
    });
}

static void hill(Layer& scene, bool evening) {
    sky(scene, evening ? Tones{0x5838b8, 0xf87888, 0xffd080, 0xffd080} : Tones{0x1c80e8, 0x88d4ff, 0xe0f8ff, 0xe0f8ff}, {{620, 60}, 0xfff4c8, .6},
        {.colour = evening ? 0xffc0b0u : 0xffffffu, .amount = .35, .lowest = 200});
    ridge(scene, {.y = 150, .height = 36, .crest = 0x78c868, .foot = 0x389048});
    // The fixed seed gives the same trees on every redraw. They all share one sequence, so an
    // extra draw in the loop changes the trees that follow.
    SeededRandom random(3);
    for (double x = 6; x < sceneWidth; x += random.between(34, 90)) {
        const double size = random.between(11, 20);
        foliage(scene, random, {x, 158 + random.between(0, 26)}, size * 1.2, size, 110, 3, 0x1c5c38, evening ? 0xf0a868 : 0xa0dc60, {x - 60, 0});
    }
}

static void balloons(Figure& figure, double side) {
    const Point knot{480 + side * 452, 330};
    for (int i = 0; const auto& [x, y, size] : {std::tuple{436., 92., 27.}, {474., 116., 30.}, {444., 160., 30.}, {478., 196., 28.}, {448., 232., 27.}}) {
        // side mirrors the bunch about x = 480: the first balloon lands at 44 and at 916. The
        // right bunch hangs 14 lower and starts two colours later, so the two are not exact mirror
        // images.
        const Point at{480 + side * x, y + (side > 0 ? 14 : 0)};
        figure.mark(drawn(curve({at + Point{0, size}, between(at, knot, .6) + Point{side * 5, 0}, knot}), {0xffffff, .8}, 1.4));
        const Colour rubber = festive(i + (side > 0 ? 2 : 0));
        figure.add(matter::wax,
                   together({oval(at, size * .88, size * 1.06), facet({at + Point{-4, size * 1.14}, at + Point{0, size}, at + Point{4, size * 1.14}})}),
                   around(at - Point{.3, .4} * size, size * 1.6, {{0, mix(rubber, white, .5)}, {.45, rubber}, {1, rubber * .5}}));
        i++;
    }
}

// A dog that waves the carts on.
static void flagWaver(Figure& figure) {
    constexpr Colour patch = 0x8c4c20;
    const Paint coat = around({130, 90}, 190, {0xfff0c8, 0xf4b050, 0xb87028});
    const Beast him{.neck = {150, 176}, .size = 44, .coat = coat, .pads = 0xff98a8};
    // This paw is drawn before the trunk and lies behind it. The other one waits until the flag
    // and its stick are done, so that it closes over the stick.
    raisedPaw(figure, him, -1, {-1.6, .2}, {-1.45, -1});
    beastTrunk(figure, him, 345);
    figure.add(matter::silk, blob("106,160 | 150,178 194,160 | 192,182 150,228 108,182"), 0xe82828, chequers({100, 150, 100, 80}, 11));
    for (const double side : {-1., 1.})
        figure.add(matter::fur, moved(scaled(blob("30,80 60,82 71,122 60,152 42,132"), {0, 0}, side, 1), {150, 0}), patch);
    figure.add(matter::fur, blob("150,68 187,79 200,116 188,152 150,167 112,152 100,116 113,79"), coat,
               all({painted(oval({150, 118}, 15, 60), 0xfffaf0), painted(oval({175, 113}, 21, 23), patch)}));
    for (const double side : {-1., 1.}) livelyEye(figure, {150 + side * 23, 114}, 13, 0x784018, 0xf0b868, {.1, .1}, .08);
    figure.add(matter::fur, oval({150, 144}, 32, 21), white);
    laughingMouth(figure, {150, 149}, 21, 1);
    figure.add(matter::lacquered, blob("138,128 150,124 162,128 158,137 150,142 142,137"), 0x281820);
    figure.add(matter::hide, wire("106,92 150,80 194,92", 8), 0x40303c);
    for (const double side : {-1., 1.}) {
        figure.add(matter::cast(metal::chrome), oval({150 + side * 18, 81}, 19, 15));
        figure.add(matter::glass, oval({150 + side * 18, 81}, 14, 10.6), down(70, 92, {0xe0faff, 0x28a0f0}));
    }
    figure.add(matter::wood, wire("216,110 156,-70", 8), 0xe0b068);
    const Area flag{84, -74, 72, 48};
    figure.add(matter::silk, plate(flag), white, chequers(flag, 12));
    raisedPaw(figure, him, 1, {1.7, .3}, {1.4, -1.25});
    figure.outline({0x141834, .95});
}

void street(Layer& scene, bool evening) {
    hill(scene, evening);
    clipped(plate(0, 170, sceneWidth, 400), turf({.horizon = 150, .bottom = 570, .light = 0xb8f078, .shade = 0x1c5c38}))(scene);
    painted(facet("450,120 510,120 1040,570 -80,570"), down(120, 570, {0xd8c8b0, 0x8c7c78}),
            cobbles({.horizon = 118, .bottom = 570, .light = 0xfff4e0, .shade = 0x3c2c3c, .size = .8}))(scene);
    Figure village(scene);
    constexpr std::uint32_t walls[] = {0xffe8b0, 0xffb8a0, 0xc8e8f8, 0xfff8e8, 0xf8d060};
    for (int i = 0; i < 5; i++)
        for (const int side : {-1, 1}) {
            // Runs from the far end to the near one, so that nearer houses cover farther ones. The
            // squares make the steps grow: house 0 stands 110 from the middle at y = 140 with size
            // .5, house 4 stands 454 away at y = 388 with size 1.58.
            const Point foot{480 + side * (110 + i * 50 + i * i * 9.), 140 + i * 26 + i * i * 9.};
            // The 3 keeps the index positive on the left, where side is -1. The two houses of a
            // pair are two colours apart, so they never match.
            house(village, foot, .5 + i * .27, walls[(i + side + 3) % 5]);
            bale(village, foot + Point{-side * 10., 34. + i * 16}, 14 + i * 9);
        }
    bunting(village, "-10,14 240,52 480,16");
    bunting(village, "480,16 720,52 970,14");
    // Tints the village alone, while it is still on its own canvas; hill and road keep their
    // colours.
    tint(village.canvas, filled(along({0, 0}, {480, 0}, {{0, {0x402060, .1}}, {1, {0x402060, .05}}})));
    place(scene, village.canvas, 2);
}

void scene(cairo_t* under, bool freeGames) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    street(scene, freeGames);
    Figure village(scene);
    for (const double side : {-1., 1.}) balloons(village, side);
    if (freeGames) {
        for (const double x : {30., 930.}) {  // the posts of the finish, wound in red
            // Slanted red bands, 26 high and repeated every 52, rise 24 to the right. They are 40
            // wide on a post of 34, so their ends lie outside its edges.
            village.add(matter::lacquered, plate(x - 17, 20, 34, 520, 6), white, [x](cairo_t* c) {
                for (double y = 0; y < 560; y += 52) painted(facet({{x - 20, y + 24}, {x + 20, y}, {x + 20, y + 26}, {x - 20, y + 50}}), 0xe82818)(c);
            });
            village.add(matter::forged(metal::steel, 4), plate(x - 28, 516, 56, 26, 6));
        }
        village.add(matter::cloth, plate(0, -4, 960, 40), white, chequers({0, -4, 960, 40}, 20));
    }
    place(scene, village.canvas, 2);
    if (!freeGames) {  // the bathtub on one side of the street, and the dog with the flag on the other side
        vapour(scene, {.middle = {30, 494}, .halfWidth = 70, .halfHeight = 20, .lit = white, .shaded = 0xa8d0f0, .strength = .95, .seed = 5});
        Figure race(scene);
        zoomed(race, {75, 70}, {46, 452}, .6, [](Figure& it) { bathtubCart(it, 0); }, .06);
        zoomed(race, {150, 340}, {931, 512}, .5, flagWaver);
        place(scene, race.canvas, 4);
    }
    SeededRandom random(7);
    // The count is 0 outside free games. Turning by up to half a circle is enough, since a
    // rectangle looks the same after that.
    for (int i = 0; i < (freeGames ? 700 : 0); i++) {
        const Point at{random.between(0, sceneWidth), random.between(0, sceneHeight)};
        painted(turned(plate(at.x, at.y, 8, 4), at, random.between(0, pi)), festive(i))(scene);
    }
    // Grading waits until everything is on the layer, so that it treats the whole picture alike;
    // only then does the result go to the caller's surface.
    grade(scene, .15, 1.1, .05);
    scene.put(under);
}

}  // namespace art::slot_zorvandel
