/*
 * Paints a river town at dusk, hung with lanterns. The order matters around the water: bridge,
 * houses and the lantern rows behind them are drawn first, then the water and its reflection, and
 * only after that the bank, the boats and the nearest lanterns. Heights in the town are measured
 * from the waterline quay. The scene decides which lantern rows hang, how the picture is darkened
 * and where otter, cargo or koi appear.
 */
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Masonry.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art {

namespace town {

// Houses, water, reflection and bank follow this height, but the bridge's outline has 452 written
// into it and must be changed by hand.
constexpr double quay = 452;
// lanterns and the small boats choose with a fixed 7, so the list's length and those numbers
// belong together.
const std::uint32_t silks[] = {0xff3a2a, 0xffa928, 0xf0409a, 0x28c8a8, 0xffd84a, 0xa05af0, 0xff6a1c};

void tiledRoof(Figure& p, double left, double right, double eaves, double height, double haze) {
    const Drawing tiles = [&](cairo_t* c) {
        // The lines between the tiles lean 14 percent towards the roof's middle at the top. On the
        // bridge, one that starts at x = 404 ends at 414.6.
        for (double x = left - 20; x < right + 20; x += height * .2)
            drawn(curve({{lerp(x, (left + right) / 2, .14), eaves - height}, {x, eaves + 4}}), {0x0a0620, .45}, height * .05)(c);
    };
    // This is how far the corners stick out. For the bridge's height of 22 it is 9.9, and the tips
    // curl up to 6.6 above the eaves.
    const double out = height * .45;
    p.add(matter::lacquer(2),
          blob({{left - out, eaves - height * .3, corner}, {left + out * .2, eaves - height * .45}, {left + out * .7, eaves - height * 1.1, corner},
                {(left + right) / 2, eaves - height}, {right - out * .7, eaves - height * 1.1, corner}, {right - out * .2, eaves - height * .45},
                {right + out, eaves - height * .3, corner}, {right, eaves, corner}, {left, eaves, corner}}),
          down(eaves - height, eaves, {{0, mix(0x34284a, 0x4a4c98, haze)}, {1, mix(0x9a4428, 0x4a4c98, haze)}}), tiles);
}

void house(Figure& p, double left, double wide, int floors, double haze) {
    // A house left of the middle, 480, shows its gable on its right side, one on the right shows
    // it on the left, so both face the river. storey is the unit for heights; a floor takes 1.2 of
    // it.
    const double storey = wide * .52, side = left + wide / 2 < 480 ? 1 : -1, near = side > 0 ? left + wide : left;
    const double whole = floors * storey * 1.2;
    // The house's gable wall looks down the river, and lies in shadow.
    p.mark(facet({{near, quay - whole}, {near + side * wide * .13, quay - whole}, {near + side * wide * .13, quay - 3}, {near, quay}}),
           down(quay - whole, quay, {{0, mix(0x34182c, 0x4a4c98, haze)}, {1, mix(0x7a4030, 0x5a5898, haze)}}));
    for (int floor = 0; floor < floors; ++floor) {
        const double foot = quay - floor * storey * 1.2, top = foot - storey * 1.2;
        const Area wall{left, top, wide, foot - top};
        p.mark(painted(plate(wall), down(top, foot, {{0, mix(0x6a3c1c, 0x4a4c98, haze)}, {1, mix(0xf0b03c, 0x6a5c98, haze)}}),
                       weathered(wall, wide * .09, int(left) + floor)));
        for (int i = 0; i < 3; ++i) {
            // The middle opening on the ground floor is the door: it is .78 storeys high and so
            // reaches the floor. The windows start at the same height but end .32 storeys above
            // the floor.
            const Area window{left + wide * (.1 + i * .29), foot - storey * .78, wide * .22, storey * (floor == 0 && i == 1 ? .78 : .46)};
            p.mark(plate(window.grown(wide * .014)), mix(0x3a1c14, 0x4a4c98, haze));
            p.mark(painted(plate(window), around(window.middle(), window.h, {0xfff4c0, 0xffb03a}), [&](cairo_t* c) {
                for (double share : {.33, .66}) {
                    painted(plate(window.x + window.w * share, window.y, wide * .008, window.h), 0x5a2c14)(c);
                    painted(plate(window.x, window.y + window.h * share, window.w, wide * .008), 0x5a2c14)(c);
                }
            }));
        }
    }
    for (const double post : {left, left + wide * .96})
        p.mark(plate(post, quay - whole, wide * .04, whole), mix(0x4a1c14, 0x4a4c98, haze));
    // Roofs wait until the walls are done, to cover the joints. In storeys, a lower roof spans
    // about .98 to 1.27: it hides the joint at 1.2 and misses the window tops at .78 and the next
    // sills at 1.52.
    for (int floor = 1; floor <= floors; ++floor)
        tiledRoof(p, left - 5, left + wide + 5, quay - (floor * 1.2 - .22) * storey, storey * (floor == floors ? .56 : .26), haze);
}

void bridge(Figure& p) {
    p.add(matter::stone, blob("380,452 | 380,428 | 480,406 580,428 | 580,452 | 540,452 | 480,422 420,452 |"), 0x6a5078);
    // The posts grow longer away from the middle because the deck slopes down: 32 at x = 480, 41.8
    // at x = 410. The roof comes afterwards and covers their tops.
    for (double x = 410; x <= 550; x += 20) p.mark(plate(x - 1.5, 380, 3, 32 + std::abs(x - 480) * .14), 0x8a2c24);
    tiledRoof(p, 404, 556, 384, 22, .25);
}

// The river's bank: hewn stones of unequal height, with steps down to the water.
void embankment(Layer& picture, double left, double right) {
    Figure stones(picture, {0, quay - 20, 960, 60});
    // The seed depends on left, so the two banks get different stones.
    SeededRandom random(int(left) + 3);
    for (double x = left; x < right;) {
        // A stone is at least 16 wide, which makes sure that the loop ends. The last one may reach
        // past right.
        const double wide = random.between(16, 34), top = quay - random.between(1, 5), foot = quay + random.between(7, 13);
        stones.add(matter::stone, plate(x, top, wide - 1, foot - top, 2.5), mix(0x7a6084, 0xc8905c, random.between(0, .8)));
        x += wide;
    }
    stones.canvas.put(picture);
}

void hull(Figure& p, Point at, double size, double facing) {
    // The shape is scaled around 0,0 and only then moved. In the other order, a facing of -1 would
    // throw the boat to the far side of the picture instead of turning it round.
    p.add(matter::wood, moved(scaled(blob("-1.5,-.34 | -.8,-.08 .6,-.08 1.7,-.46 | 1.2,.24 .7,.34 -.9,.34 -1.3,.16"), {0, 0}, size * facing, size), at),
          0x8a4a24);
}

// A boat full of lanterns for sale.
void cargo(Layer& picture, Point at) {
    putHero(picture, greeter::lanternHeap, at, .42, 0x140c28, {0xffb060, .6});
    Figure p(picture, Area{at.x, at.y, 0, 0}.grown(110));
    // The hull comes after the heap, so the lanterns seem to lie inside the boat.
    hull(p, at, 44, 1);
    p.outline({0x140c28, .8}, 1);
    place(picture, p.canvas, 4);
}

// A boat with a roof of mats. Its bow points to the right if `facing` is 1, to the left if it is -1.
void sampan(Figure& p, Point at, double size, double facing) {
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size * facing, size), at); };
    hull(p, at, size, facing);
    p.add(matter::cloth, laid(blob("-.86,-.06 | -.8,-.56 -.2,-.72 .44,-.56 .52,-.06 |")), 0xd8a050);
    for (const double rib : {-.5, -.16, .2}) p.mark(drawn(laid(curve({{rib, -.68}, {rib + .03, -.08}})), {0x6a3c14, .7}, size * .05));
    // The glow and the lantern hang over the bow, so their x turns with facing. For the boat at
    // 782 with size 42 and facing -1 it is about 741.
    p.lamp(at + Point{size * facing * .98, -size * .52}, size * 1.3, {0xffa040, .7});
    motif::silkLantern(p, at + Point{size * facing * .98, -size * .5}, size * .2, 0xff4a2a);
}

void lanterns(Layer& picture, const Line& line, double spacing, double size, SeededRandom& random) {
    drawn(curve(line), 0x0a0a24, 1.2)(picture);
    for (const Point hook : placesAlong(line, spacing)) {
        // Lanterns differ in size by .8 to 1.15 and hang 1.2 to 2 of their own sizes below the
        // string. The string's sag therefore isn't the lowest point of a row.
        const double own = size * random.between(.8, 1.15);
        const Point at = hook + Point{0, own * random.between(1.2, 2)};
        const Colour silk = silks[int(random.between(0, 7))];
        drawn(curve({hook, at}), 0x0a0a24, 1)(picture);
        glowSpot(picture, at, own * 3.2, alpha(mix(silk, 0xffa040, .5), .36));
        // Each lantern is put on the picture before the next begins, so the next one's glow also
        // falls on it.
        Figure p(picture, Area{at.x, at.y, 0, 0}.grown(own * 2.4));
        motif::silkLantern(p, at, own, silk);
        p.canvas.put(picture);
    }
}

}  // namespace town

void lanternTown(Layer& picture, Scene scene) {
    using motif::sagging;
    sky(picture, {{0, 0x0c1240}, {.34, 0x33438f}, {.56, 0x8a64a8}, {.7, 0xf0a080}, {1, 0x33438f}}, {{480, 400}, 0xffb070, .35},
        {.colour = 0x6a68b0, .amount = .3, .stretch = 4, .lowest = 360, .seed = 6});
    stars(picture, 220, 280);
    ridge(picture, {.y = 400, .height = 40, .width = 150, .crest = 0x544c98, .foot = 0x8a6aa0, .seed = 7});
    Figure p(picture, {0, 0, 960, 640});
    town::bridge(p);
    // Far houses come first and the haze drops to 0 at the nearest, which covers the edges of
    // those behind it.
    for (const auto& [left, wide, floors, haze] : {std::tuple{322., 68., 1, .45}, {236., 92., 2, .3}, {126., 122., 1, .12}, {-24., 164., 2, 0.}}) {
        town::house(p, left, wide, floors, haze);
        // The right bank mirrors the left, but one and two floors swap places. The house at 236
        // with two floors faces one at 632 with one floor. The widest keeps two on both sides.
        town::house(p, 960 - left - wide, wide, wide > 150 ? 2 : 3 - floors, haze);
    }
    p.canvas.put(picture);
    SeededRandom random(4);
    town::lanterns(picture, sagging({250, 322}, {710, 322}, 22), 26, 6, random);
    for (double left : {-10., 640.}) town::lanterns(picture, sagging({left, 372}, {left + 330, 372}, 14), 33, 8, random);
    const bool marked = scene == Scene::loading;  // during loading, the brand's logo hangs in the middle
    // A row that is left out also draws no random numbers, so lanterns and small boats drawn later
    // look different during loading.
    if (!marked) town::lanterns(picture, sagging({110, 246}, {850, 246}, 30), 44, 10, random);
    painted(plate(0, town::quay, 960, 190), down(town::quay, 640, {0x2c3478, 0x0a1034}))(picture);
    // What should show in the water must be on the picture by now. The bank follows, and its
    // stones cover the waterline.
    reflect(picture, town::quay, .72, 9);
    for (const double left : {-8., 588.}) town::embankment(picture, left, left + 380);
    Figure moored(picture, {0, 380, 960, 200});
    town::sampan(moored, {782, 480}, 42, -1);
    moored.outline({0x140c28, .8}, 1);
    place(picture, moored.canvas, 4);

    if (!marked) town::lanterns(picture, sagging({-10, 130}, {970, 130}, 36), 70, 16, random);
    for (double side : {-1., 1.}) town::lanterns(picture, sagging({480 + side * 452, 20}, {480 + side * 130, -36}, 22), 82, 30, random);
    Figure boats(picture, {0, 440, 960, 200});
    for (int i = 0; i < 14; ++i) {
        // The boats come nearer row by row, from y = 490 to 620, and grow from 5 to 14.1.
        const Point at{random.between(20, 940), 490. + i * 10};
        const double size = 5 + i * .7;
        // The glow goes straight to the picture while the boats wait in their Figure. So no glow
        // lies over a boat, not even that of a nearer neighbour.
        glowSpot(picture, at, size * 4, {0xffa040, .5});
        boats.mark(moved(scaled(facet("-1.3,-.6 -.6,-.2 0,-.7 .6,-.2 1.3,-.6 .8,.6 -.8,.6"), {0, 0}, size, size), at),
                   around(at, size * 1.3, {{0, 0xfffbe0}, {1, town::silks[i % 7]}}));
    }
    boats.canvas.put(picture);
    // Darker, so that lanterns and windows don't outshine the buttons.
    if (scene == Scene::home) filled({0x141a4c, .1})(picture);
    if (scene == Scene::lobby) {  // the picture stays as sharp as the otter in it, but gets darker than the tiles
        filled({0x0c1238, .3})(picture);
        grade(picture, .14, 1.12, .12);
    } else {
        finishPlace(picture, scene, 0x10183f);
    }
    const auto otter = [&](Point foot, double zoom) { putHero(picture, greeter::lanternOtter, foot, zoom, 0x140c28, {0xffb060, .6}); };
    if (scene == Scene::home) {
        town::cargo(picture, {68, 526});
        otter({886, 532}, .42);
    } else if (scene == Scene::lobby) {  // the cargo takes a place in the second row of tiles, the otter the edge
        town::cargo(picture, {178, 472});
        otter({902, 541}, .31);
    } else {
        // This branch serves the scenes other than home and lobby. While loading, the otter is
        // smaller and stands nearer the edge.
        marked ? otter({110, 622}, .68) : otter({138, 614}, .87);
        for (const auto& [x, y, size] : {std::tuple{838., 604., 1.15}, {734., 622., -.8}})
            putHero(picture, greeter::leapingKoi, {x, y}, size, 0x140c28, {0xffb060, .7});
    }
}

}  // namespace art
