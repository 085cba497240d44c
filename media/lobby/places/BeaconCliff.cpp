/*
 * Paints a lighthouse on a cliff at dusk, with its beams, a ship at sea and, in the loading scene,
 * a boat full of gold. `beaconCliff` sets the horizon and the tower and derives the lamp from
 * them, and beams, firelight and lighthouse have to agree on that point. It paints from back to
 * front: sky and beams, coast, sea, crags, ship, tower, and after `finishPlace` the figures and
 * treasure near the viewer. Ship and boat are each drawn whole in a `Figure` and cut off below the
 * waterline, then foam hides the cut.
 */
#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/places.h"
#include "media/lobby/promotions/pieces.h"
#include "media/paint/Noise.h"
#include "media/parts/Coins.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"

namespace art {

namespace {

struct Crag {
    Line outline;
    Colour light, shade;
    double width;
    int seed;
    Drawing glow = {};  // the light of a fire, which falls only on the rock
};

void crag(Layer& picture, const Crag& crag) {
    // The rock gets its own layer, so that carving and firelight change the rock alone. The shadow
    // is made from the finished layer and goes into the picture before it, which keeps it behind
    // the rock.
    Layer rock(picture, {0, 0, 960, 640});
    painted(blob(crag.outline), down(120, 640, {{0, crag.light}, {1, crag.shade}}))(rock);
    carve(rock, {.width = crag.width,
                 .ledge = 64,
                 .light = mix(crag.light, white, .25),
                 .shade = mix(crag.light, crag.shade, .8),
                 .strength = .7,
                 .seed = crag.seed});
    // The glow is optional: a crag without one, like the right one in `beaconCliff`, skips this
    // step. It follows the carving, so that the light also colours the ledges.
    if (crag.glow) tint(rock, crag.glow);
    shadow(picture, rock, {0x0a1016, .5}, {0, 0}, 12);
    rock.put(picture);
}

// A sailing ship that steers towards the fire. `at` is the middle of its waterline.
void brig(Figure& p, Point at, double size) {
    // The ship is described around the middle of its waterline at 0,0, with y negative above the
    // water. Scaling and tilting happen around that point before the move, so the ship leans
    // without drifting from `at`.
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, -.16), at); };
    const auto spar = [&](const Line& line, double width) { p.add(matter::wood, laid(strand(line, width, width * .5)), 0x5a3420); };
    spar({{-1.05, -.3}, {-1.62, -.62}}, .06);
    for (const auto& [x, tall] : {std::pair{.78, 1.36}, {.14, 1.72}, {-.54, 1.5}}) {
        spar({{x, 0}, {x, -tall}}, .07);
        for (int row = 0; row < 3; ++row) {
            // Each mast carries three sails, from top to bottom. They start .28 of its height
            // apart and are .25 high, which leaves a small gap; the half width grows from .2 to
            // .275 and .35.
            const double top = -tall * (.94 - row * .28), high = tall * .25, half = .2 + row * .075;
            p.add(matter::cloth, laid(blob({{x - half, top, corner}, {x, top - .02}, {x + half, top, corner}, {x + half * 1.04 - .08, top + high * .5},
                                            {x + half * 1.14, top + high, corner}, {x - .04, top + high * .86}, {x - half * 1.14, top + high, corner},
                                            {x - half * 1.14 - .1, top + high * .5}})),
                  along(at - Point{size, 0}, at + Point{size, 0}, {0xffd8a0, 0xe8d4b8, 0x8c94a0}));
        }
    }
    p.add(matter::cloth, laid(facet("-1.5,-.6 -.6,-1.36 -.78,-.44")), 0xf4cc94);
    p.add(matter::wood, laid(blob("-1.2,-.36 | -.8,-.2 .4,-.18 .98,-.34 1.16,-.42 | 1.08,.02 .94,.2 | -.8,.2 | -1.04,0")),
          down(at.y - size * .4, at.y + size * .2, {0xa8643c, 0x3c2018}),
          drawn(laid(curve("-1.1,-.16 -.6,-.05 .5,-.04 1.1,-.2")), 0xf0c070, size * .05));
    for (double x = -.7; x < 1; x += .3) p.mark(laid(plate(x, .0, .1, .08)), 0xffc860);
    // These are the masts' places and heights from the loop above once more; both lists have to
    // change together, or the flags will float beside the masts.
    for (const auto& [x, tall] : {std::pair{.78, 1.36}, {.14, 1.72}, {-.54, 1.5}})  // flags
        p.add(matter::silk, laid(blob({{x, -tall, corner}, {x + .2, -tall - .08}, {x + .42, -tall + .02}, {x + .56, -tall - .03, corner},
                                       {x + .4, -tall + .14}, {x, -tall + .12, corner}})), 0xf0303c);
}

// A white and red lighthouse with a fire in its lantern. Its beams are already drawn on the sky.
void lighthouse(Figure& p, Point foot, double height) {
    // Measures are shares of the tower's height, counted from its foot. The lantern's light sits
    // at .81, and `beaconCliff` uses the same share to place the beams, so the two have to stay
    // equal.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, height, height), foot); };
    const auto across = [&](const Tones& tones) { return along(foot - Point{height * .16, 0}, foot + Point{height * .16, 0}, tones); };
    const Matter iron = matter::cast(metal::iron);
    p.add(matter::porcelain, laid(blob("-.17,0 | -.13,-.3 -.098,-.72 | .098,-.72 | .13,-.3 .17,0 |")), across({0xfff0dc, 0xffffff, 0xb8a8b8, 0x5a5a7c}),
          [&](cairo_t* c) {
        // The red bands reach .2 to each side, more than the tower's .17 at its foot, so that they
        // run over both edges at every height.
        for (const double y : {-.1, -.36, -.62})
            painted(laid(blob({{-.2, y, true}, {0, y + .024}, {.2, y, true}, {.2, y - .13, true}, {0, y - .106}, {-.2, y - .13, true}})),
                                                         across({0xff6a4a, 0xf0342c, 0x9a1428, 0x5a0c2c}))(c);
    });
    for (const double y : {-.24, -.5}) {
        p.add(matter::lacquer(1.6), laid(together({plate(-.03, y, .06, .06), disc({0, y}, .03)})), 0x6a3a2c);
        p.mark(laid(together({plate(-.02, y, .04, .055), disc({0, y}, .02)})), 0xffd870);
        p.lamp(foot + Point{0, y} * height, height * .08, {0xffb84a, .6});
    }
    p.add(matter::wood, laid(blob("-.04,0 | -.042,-.08 0,-.115 .042,-.08 .04,0 |")), 0x7a3a1c);
    p.add(matter::forged(metal::iron, height * .01), laid(plate(-.14, -.75, .28, .036, .008)));
    // The lit panes come first, so that the bars and the roof added after them stand out dark
    // against the light.
    p.mark(laid(plate(-.076, -.88, .152, .13)), around(foot - Point{0, height * .81}, height * .12, {0xffffff, 0xfff4a0, 0xffa82a}));
    for (const double x : {-.076, -.03, .03, .076}) p.add(iron, laid(wire({{x, -.75}, {x, -.885}}, .01)));
    // Six posts from -.13 to .13. The limit of .14 leaves room for rounding, so that the last post
    // is not lost.
    for (double x = -.13; x < .14; x += .052) p.add(iron, laid(wire({{x, -.75}, {x, -.8}}, .008)));
    p.add(iron, laid(wire("-.135,-.8 .135,-.8", .01)));
    p.add(matter::lacquered, laid(blob("-.105,-.88 | -.08,-.95 0,-.99 .08,-.95 .105,-.88 |")), across({0xff8a5a, 0xe8342c, 0x6a0c24}));
    p.add(matter::cast(metal::gold), laid(strand("0,-.98 0,-1.06", .016, .006)));
    p.lamp(foot - Point{0, height * .81}, height * .34, {0xffd070, .9});
}

// A rowing boat that lies low in the water under its gold.
void skiff(Layer& picture, Point at) {
    SeededRandom random(3);
    glitter(picture, random, at.x, at.y + 16, 640, 130, {0xffd070, .8}, 60);
    Figure p(picture, Area{at.x, at.y, 0, 0}.grown(170));
    const auto laid = [&](const Shape& shape) { return moved(shape, at); };
    p.add(matter::wood, laid(blob("-136,-40 | -70,-54 70,-54 138,-46 | 70,-8 -70,-6")), 0x4a2414);
    for (int row = 0; row < 6; ++row)
        for (double x = -92 + row * 5; x < 92 - row * 5; x += 17) {
            // The square term bends each row into a heap: a coin at x 92 lies about 36 units lower
            // than one in the middle. The near side of the hull is added after the coins and
            // covers the lowest of them.
            const Point coin = at + Point{x + random.between(-5, 5), -70 + row * 10 + x * x * .0042};
            p.stamp([&](cairo_t* c) { starCoin(c, coin, 15, {random.between(.5, 1.15), random.between(0, 6), x}); });
        }
    p.add(matter::wood, laid(blob("-140,-44 | -80,-20 0,-14 80,-22 142,-52 | 126,-6 96,24 | 0,32 -92,24 | -124,-6")),
          down(at.y - 40, at.y + 30, {0xe0442c, 0x9a1c20, 0x3c0c1c}),
          all({drawn(laid(curve("-132,-20 -80,0 0,6 80,-2 134,-26")), {0x3a0810, .6}, 3),
               drawn(laid(curve("-120,-2 -80,14 0,20 80,12 122,-8")), {0x3a0810, .6}, 3)}));
    p.add(matter::wood, laid(strand("-142,-44 -80,-20 0,-14 80,-22 144,-52", 10, 10)), 0xf0b468);
    p.outline({0x141428, .9}, 1.2);
    // The hull reaches 32 units below `at`, and the cut at 18 removes the part under water. The
    // foam below is drawn unclipped at 14 to 22, across that cut.
    clipped(plate(0, 0, 960, at.y + 18), [&](cairo_t* c) { place(c, p.canvas, 3); })(picture);
    Figure wash(picture, Area{at.x, at.y, 0, 0}.grown(170));
    foam(wash, {at + Point{-124, 16}, at + Point{0, 22}, at + Point{122, 14}}, 6, 8);
    wash.canvas.put(picture);
}

void beams(Layer& picture, Point lamp) {
    // Five wedges with growing widths are added on top of each other. The middle of a beam gets
    // the light of all five, up to 5 * .17 = .85, and the outermost strip that of one, which makes
    // the edge soft. The beam to the left is short, since the lamp stands near that side of the
    // picture.
    for (const auto& [angle, reach] : {std::pair{1.42, 900.}, {-1.75, 300.}})
        for (const double half : {.03, .048, .066, .084, .102})  // the beams are brightest in their middle
            added(painted(facet({lamp, lamp + dial(angle - half, reach), lamp + dial(angle + half, reach)}), fading(lamp, reach * .8, {0xfff0b0, .17})))(picture);
    glowSpot(picture, lamp, 190, {0xffb04a, .8});
}

}  // namespace

void beaconCliff(Layer& picture, Scene scene) {
    constexpr double horizon = 384, high = 306;
    // The lamp comes out at y 424 - 306 * .81 = 176.14, the middle of the light that `lighthouse`
    // draws for this foot and height.
    const Point tower{126, 424}, lamp = tower - Point{0, high * .81};
    // The colour stops are tied to the horizon: 384 / 640 = .6 is the brightest one, so the sky's
    // glow moves along when `horizon` changes.
    sky(picture, {{0, 0x102468}, {horizon / 640 * .5, 0x3a58b0}, {horizon / 640 * .82, 0xe8906a}, {horizon / 640, 0xffe0a0}, {1, 0x4a5a66}},
        {{600, horizon - 20}, 0xffdca0, .6}, {.colour = 0x343a64, .amount = .5, .stretch = 3.2, .lowest = horizon + 30, .seed = 31});
    // The beams belong to the sky, so coast, sea and crags painted after them cover whatever falls
    // on their places.
    beams(picture, lamp);
    // A distant coast on the horizon.
    ridge(picture, {.y = horizon - 8, .height = 26, .width = 210, .crest = 0xa87890, .foot = 0xf0b090, .fade = 40, .seed = 5});
    sea(picture, {.horizon = horizon, .bottom = 640, .far = 0xe8b090, .near = 0x0c3c5c, .lamp = {600, horizon - 30}, .light = 0xffe4b4, .strength = 1,
                  .seed = 8});
    mist(picture, horizon - 50, horizon + 40, 0xffd8b8, .5);
    crag(picture, {"-20,446 | 20,420 60,414 | 190,416 | 232,452 262,500 | 276,560 330,640 420,716 560,780 | -20,800 |",
                   0x8a7a8c, 0x1c2440, 54, 2,
                   filled(around(lamp + Point{0, 150}, 300, {{0, {0xffb060, .7}}, {.5, {0xe87a3c, .4}}, {1, {0xc84a18, 0}}}))});
    crag(picture, {"980,540 | 936,552 880,570 812,580 746,592 692,602 656,630 | 630,740 | 980,800 |", 0x7a86a8, 0x1c2840, 40, 9});

    const bool loading = scene == Scene::loading;
    // The ship sails above the loading board, or beside the login's form.
    const Point ship = loading ? Point{492, 394} : Point{250, 404};
    const double size = loading ? 58 : 36;
    SeededRandom random(6);
    // The glitter lies on the water before the ship is placed, so the hull covers the part behind
    // it.
    glitter(picture, random, ship.x, ship.y + 4, ship.y + 60, size, {0xffe0b0, .7}, 70);
    Figure vessel(picture, {0, 60, 960, 500});
    brig(vessel, ship, size);
    vessel.outline({0x141c38, .9}, 1.2);
    // The hull goes down to .2 of the size, and the cut at .11 leaves the rest under water: at a
    // size of 58 and y 394 the ship ends at 400.4.
    clipped(plate(0, 0, 960, ship.y + size * .11), [&](cairo_t* c) { place(c, vessel.canvas, 2); })(picture);
    Figure spray(picture, {0, 60, 960, 560});
    foam(spray, {ship + Point{-1.3, .16} * size, ship + Point{-.2, .2} * size, ship + Point{1.2, .1} * size}, size * .1, 5);
    spray.canvas.put(picture);

    Figure beacon(picture, {-60, 0, 400, 640});
    lighthouse(beacon, tower, high);
    beacon.outline({0x141428, .9}, 1.2);
    place(picture, beacon.canvas, 5);
    finishPlace(picture, scene, 0x1a2229);
    // The chest is drawn in its last frame, since frames count from 0. Like the figures below, it
    // comes after `finishPlace` and lies over its result.
    placed([](cairo_t* c) { promo::goldChest(c, promo::chestFrames - 1); }, {-12, 488}, .58)(picture);
    putHero(picture, greeter::sealPup, {218, 622}, -.66, 0x0c1830, {0xffc890, .6});
    if (scene == Scene::login) {
        Figure gulls(picture, {0, 0, 960, 640});
        for (const auto& [x, y, span, lean] : {std::tuple{246., 250., 74., .1}, {226., 330., -52., -.1}, {742., 112., 60., .2}, {896., 124., -44., 0.}})
            greeter::gull(gulls, {x, y}, span, lean);
        gulls.outline({0x1c2440, .8}, .9);
        place(picture, gulls.canvas, 4);
    }
    // The boat comes before the keeper, so that the keeper stands in front where they overlap.
    if (loading) skiff(picture, {478, 592});
    putHero(picture, greeter::lightKeeper, Point{loading ? 867. : 810., 632}, loading ? .72 : 1.06, 0x14141c, {0xffc060, .6});
}

}  // namespace art
