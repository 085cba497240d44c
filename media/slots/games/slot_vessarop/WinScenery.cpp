// The scenery of the win celebrations: a market lane at sunrise. The sun shines through the awnings.
#include "media/paint/Noise.h"
#include "media/parts/Ground.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_vessarop/Fruit.h"
#include "media/slots/games/slot_vessarop/Symbols.h"

namespace art::slot_vessarop {

// The point where the lane vanishes; sun, glow and stalls are laid out around it. The ground's
// outline repeats it as 480,336, so the two have to be changed together.
constexpr Point laneEnd{480, 336};

static void festiveScene(cairo_t* under) {
    Layer scene(under, {0, 0, 960, 640});
    sky(scene, {{0, 0x6c2c88}, {.26, 0xf05878}, {.46, 0xffa850}, {1, 0xffe8b0}}, {laneEnd, 0xffe8a0, 1},
        {.colour = 0xff9890, .amount = .35, .stretch = 4, .lowest = 330, .seed = 8});
    painted(facet("480,336 1500,640 -540,640"), down(336, 640, {0xffe0a0, 0xc87858, 0x703448}),
            cobbles({.horizon = 330, .bottom = 650, .light = 0xfff0c8, .shade = 0x581c30}))(scene);
    painted(disc(laneEnd, 210), fading(laneEnd, 210, {0xfff4c0, 1}))(scene);
    painted(disc(laneEnd, 66), around(laneEnd, 66, {{0, 0xffffff}, {.85, 0xfffbd8}, {1, {0xfff0a0, 0}}}))(scene);
    constexpr int stripes = 17;
    // Turns a stripe's number into its scale: .3 for the farthest and about 2.1 for number 16.
    // Each step enlarges by the same factor, which gives the lane its depth.
    const auto near = [](double number) { return .3 * std::pow(1.13, number); };
    for (int i = 0; i < stripes; i++)  // the awnings' stripes, from the lane's far end towards the viewer
        for (const double side : {-1., 1.}) {
            // Takes x and y as they are at scale 1 and draws them in towards laneEnd. A post at x
            // = 214 stands 64 units from the middle at depth 0 and about 454 at depth 16. The
            // depth may be a fraction.
            const auto at = [&](double depth, double x, double y, bool sharp = true) { return LinePoint(laneEnd + Point{side * x, y} * near(depth), sharp); };
            const double lit = 1 - i / double(stripes);
            // Each stripe gets its own Figure and is put onto the scene at once, so nearer stripes
            // cover farther ones and the tint below stays within this stripe.
            Figure stall(scene);
            // Every third stripe carries a stall. It is 2.6 stripes deep, which leaves a gap of .4
            // before the next one.
            if (i % 3 == 0) {
                stall.add(matter::wood, facet({at(i, 250, 96), at(i + 2.6, 250, 96), at(i + 2.6, 250, 210), at(i, 250, 210)}), mix(0x6c2030, 0xd07838, lit));
                stall.add(matter::wood, wire({at(i, 214, -110), at(i, 214, 230)}, 9 * near(i)), mix(0x401428, 0xa05030, lit));
                // The row at the back is the highest and comes first, so that the front rows lie
                // over it.
                for (int row = 2; row >= 0; row--)
                    for (int k = 0; k < 4; k++)
                        fruit(stall, FruitKind((i / 3 + int(side > 0) * 2) % 5), at(i + .3 + k * .62, 262 + row * 26, 88 - row * 20), 17 * near(i + k * .5),
                              k * 1.3);
                // The tint has to come before the awning, whose colours already get darker through
                // `lit`.
                tint(stall.canvas, filled({0x481030, .42 * (1 - lit)}));
            }
            const bool red = i % 2;
            const Colour cloth = red ? mix(0xb0142c, 0xff5840, lit) : mix(0xe0a890, 0xfff0c8, lit);
            stall.mark(facet({at(i, 214, -118), at(i + 1, 214, -118), at(i + 1, 620, -470), at(i, 620, -470)}),
                       along(at(i, 214, -118), at(i, 620, -470), {{0, cloth}, {1, cloth * .62}}));
            // The point in the middle of the hem is the only one that isn't a corner, which makes
            // the scallop round.
            stall.add(matter::cloth, blob({at(i, 214, -120), at(i + 1, 214, -120), at(i + 1, 214, -92), at(i + .5, 214, -76, false), at(i, 214, -92)}), cloth);
            stall.canvas.put(scene);
        }
    glowSpot(scene, laneEnd, 330, {0xffb050, .45});
    motes(scene, 90, {100, 90}, {860, 560}, {0xffe8a0, white}, 5);
    grade(scene, .14, 1.1, .08);
    scene.put(under);
}

// One chamber of the halo, drawn along the x axis; winScenery makes a wheel of six from it.
// `number` shifts the seeds a little, so that the chambers differ.
static void seedChamber(cairo_t* c, int number) {
    painted(blob({{10, 0, corner},
                  LinePoint(polar({0, 0}, -.36, 60)),
                  LinePoint(polar({0, 0}, -.4, 82)),
                  {90, 0},
                  LinePoint(polar({0, 0}, .4, 82)),
                  LinePoint(polar({0, 0}, .36, 60))}),
            {0xffe0b0, .26})(c);
    for (int ring = 0; ring < 5; ring++)
        for (int i = 0; i <= ring; i++) {
            // Ring n holds n + 1 seeds, spread evenly around the axis. The .6 keeps ring 0 from
            // dividing by zero: its single seed gets 0 * 1.2 = 0. In ring 4 the seeds reach .31 to
            // either side, or .35 with the shift, which is still inside the chamber's .4.
            const Point at = polar({0, 0}, (i - ring / 2.) * (.72 / (ring + .6)) + .04 * std::sin(number * 5. + i), 24 + ring * 14);
            painted(oval(at, 6.6, 5, angleOf({0, 0}, at)), around(at - Point{2, 2}, 8, {{0, {0xffd0d0, .7}}, {1, {0xf01848, .5}}}))(c);
        }
}

static void cherryPair(cairo_t* c) {
    drawn(together({curve("-10,6 -4,-10 6,-20"), curve("11,8 10,-8 6,-20")}), 0x3c7c20, 2.6)(c);
    painted(leaf({6, -20}, {-14, -18}, 5), 0x58b038)(c);
    for (const Point at : Line("-10,8 11,10")) {
        // There is no Figure here to draw an outline, so a disc one unit larger makes the dark
        // rim.
        painted(disc(at, 10.6), 0x50041c)(c);
        painted(disc(at, 9.6), around(at - Point{3, 4}, 13, {0xff90a0, 0xf01840, 0x90042c}))(c);
        painted(oval(at - Point{3.6, 4}, 2.6, 1.8, -.6), white)(c);
    }
}

// The board for the amount won: a slate in a crate, like those on which prices are written.
static void slateInCrate(cairo_t* c, const Area& at) {
    // The drawing area is larger than the crate, because leaves and outline reach beyond the wood.
    Figure board(c, at.grown(38));
    const Area box = at.grown(18);
    SeededRandom random(7);
    board.mark(painted(plate(at.grown(4), 3), around(at.middle(), at.w * .62, {0x34403c, 0x1c2826, 0x101816}), [&](cairo_t* c) {
        for (int i = 0; i < 26; i++) {  // traces of chalk that was wiped off
            const Point from{random.between(at.x, at.x + at.w), random.between(at.y, at.y + at.h)};
            drawn(curve({from, from + Point{60, -14}, from + Point{130, 4}}), {0xd8f0e8, .035}, random.between(8, 22))(c);
        }
    }));
    // The light runs across the narrow side of the wood and the grain along its length, so both
    // depend on `upright`.
    const auto slat = [&](const Area& wood, bool upright) {
        board.add(matter::lacquer(2.4), plate(wood, 3),
                  upright ? along({wood.x, 0}, {wood.x + wood.w, 0}, {0xf0b868, 0xb87034}) : down(wood.y, wood.y + wood.h, {0xf0b868, 0xb87034}),
                  [&](cairo_t* c) {
                      for (int i = 0; i < 9; i++) {
                          const double t = random.between(0, 1);
                          drawn(upright ? curve({{wood.x + t * wood.w, wood.y}, {wood.x + t * wood.w + 2, wood.y + wood.h}})
                                        : curve({{wood.x, wood.y + t * wood.h}, {wood.x + wood.w, wood.y + t * wood.h + 2}}), {0x502008, .45}, 1.2)(c);
                      }
                  });
    };
    slat({box.x - 4, box.y + 2, box.w + 8, 22}, false);
    slat({box.x - 4, box.y + box.h - 22, box.w + 8, 22}, false);
    // The upright slats come after the level ones and cover their ends; the nails sit where the
    // two cross.
    for (const double x : {box.x - 1, box.x + box.w - 23}) {
        slat({x, box.y - 6, 24, box.h + 12}, true);
        for (const double y : {box.y + 7, box.y + 18, box.y + box.h - 17, box.y + box.h - 6}) board.add(matter::cast(metal::steel), disc({x + 12, y}, 3.2));
    }
    for (const double side : {-1., 1.})
        greenLeaf(board, {at.middle().x + side * (box.w / 2 - 4), box.y - 2}, {at.middle().x + side * (box.w / 2 - 58), box.y - 12}, 9);
    board.outline({0x2c0c04, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void marketFruit(Figure& heap, Point at, int number) {
    const double size = 28 + 4 * std::sin(number * 2.);
    // Numbers 3, 9, 15 and so on become a split pomegranate, which `fruit` doesn't offer. The
    // others go through the sorts as 0, 3, 1, 4, 2, so two that follow each other differ.
    if (number % 6 == 3) return splitPomegranate(heap, at, size, .5);
    fruit(heap, FruitKind(number * 3 % 5), at, size, number * 1.9);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(6, seedChamber), .shower = tumbling(cherryPair), .board = slateInCrate,
            .jackpotOrnament = {ornament::fan(17, ornament::fold({hue::red, {white, 0xfff4e8, 0xd0a898}}, matter::cloth, 0xffd860)), signs::rounded},
            .ground = heapOf(56, 76, marketFruit)};
}

}  // namespace art::slot_vessarop
