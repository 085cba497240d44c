// The scenery of the win celebrations: an army with torches climbs towards a fortress, whose gate is open.
#include "media/parts/Fittings.h"
#include "media/parts/Flames.h"
#include "media/parts/Masonry.h"
#include "media/parts/CelebrationParts.h"
#include "media/parts/Rock.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_brennark/Symbols.h"
#include "media/slots/WinSceneryParts.h"

namespace art::slot_brennark {

// Has the plain drawing signature because `backlit` takes it as a function. Walls are added from
// the back forwards: the long wall, the keep, then the two towers that overlap the long wall.
static void fortress(cairo_t* c) {
    Figure walls(c, winStage);
    // Adds one wall with merlons along its top. `wall.y` is the foot of the merlons, so the
    // stonework reaches `merlon` higher than the given area.
    const auto battlement = [&](const Area& wall, double merlon) {
        std::vector<Shape> stones{plate(wall)};
        // Merlons stand 1.6 of their width apart, leaving gaps of .6. The limit lets the last one
        // stick out past the end by less than .6 of a merlon: on a tower 130 wide with merlons of
        // 18 the fifth starts at 115.2 and ends at 133.2. The extra 2 in height sinks each into
        // the wall, so that the joined shape has no seam.
        for (double x = wall.x; x < wall.x + wall.w - merlon * .4; x += merlon * 1.6) stones.push_back(plate(x, wall.y - merlon, merlon, merlon + 2));
        walls.add(matter::stone, together(stones), down(wall.y, wall.y + wall.h, {0x9c74b8, 0xffb078}), ashlar(wall, merlon * 1.2, int(wall.x)));
    };
    battlement({-20, 250, 1000, 260}, 20);
    battlement({372, 150, 216, 300}, 17);
    // The two x values mirror each other, as 806 + 130 is 24 short of 960. Window and banner are
    // both centred on x + 65.
    for (const double x : {24., 806.}) {
        battlement({x, 130, 130, 380}, 18);
        walls.mark(plate(x + 57, 176, 16, 44, 8), 0xffc050);
        walls.add(matter::silk, facet({{x + 42, 244}, {x + 88, 244}, {x + 88, 372}, {x + 65, 350}, {x + 42, 372}}), 0xe02820,
                  painted(disc({x + 65, 286}, 13), 0xffc840));
    }
    // The open gate is centred on the keep at x 480 and is marked after the walls, since it is a
    // patch of light laid over them and not a hole.
    walls.mark(blob("410,470 | 410,340 430,286 480,262 530,286 550,340 550,470 |"), around(winLight, 150, {0xffffe0, 0xffd060, 0xff7820}));
    walls.canvas.put(c);
}

static void torchlight(Layer& scene, Point at, double size) {
    glowSpot(scene, at, size * 3.2, {0xff8020, .36});
    painted(leaf(at + Point{0, size * .5}, at - Point{0, size * .9}, size * .34), around(at, size * .8, {0xffffe0, 0xffc040, 0xff6010}))(scene);
}

// A soldier who looks at the gate. Only the larger ones, near the player, get an arm that holds the torch.
static void soldier(Layer& scene, Point at, double size, SeededRandom& random) {
    const auto node = [&](double x, double y, bool sharp = false) { return LinePoint(at + Point{x, y} * size, sharp); };
    // Every soldier takes exactly three random numbers, for coat, skin and torch, whatever the
    // size. One draw more or less would shift the stream and change all the soldiers after it.
    const Colour coat = random.between(0, 1) < .5 ? 0xb83828 : 0x3868b0, skin = random.between(0, 1) < .5 ? 0xf0a868 : 0xc07848;
    const bool torch = random.between(0, 1) < .42, near = size > 7;
    painted(blob({node(-1, 3, true), node(-.95, .8), node(-.4, .3), node(.4, .3), node(.95, .8), node(1, 3, true)}),
            down(at.y, at.y + size * 2, {{0, coat}, {1, 0x301420}}))(scene);
    // In the crowd of `festiveScene` the size passes 7 at about y 467, so rows above that show a
    // torch's flame without an arm.
    if (torch && near) {
        drawn(curve({node(.8, 1), node(1.3, .2), node(1.05, -.7)}), coat * .9, size * .34)(scene);
        painted(disc(node(1.04, -.8), size * .2), skin)(scene);
    }
    painted(plate(at.x - size * .3, at.y - size * .3, size * .6, size * .8, size * .2), skin * .6)(scene);
    painted(blob({node(-.6, .02, true), node(-.56, -.7), node(0, -1.24), node(.56, -.7), node(.6, .02, true), node(0, .2)}),
            down(at.y - size * 1.2, at.y + size * .2, {0xffd080, 0xa05c28, 0x4c2018}))(scene);
    if (near) drawn(curve({node(0, -1.2), node(.08, -.5), node(0, .12)}), {0x401808, .5}, size * .09)(scene);
    // The flame's foot lies .45 of a size below this point, at -.95, which is just inside the top
    // of the hand drawn at -.8.
    if (torch) torchlight(scene, node(1, -1.4), size * .9);
}

static void festiveScene(cairo_t* under) {
    Layer scene(under, winStage);
    sky(scene, {{0, 0x2c2c98}, {.35, 0x9848b8}, {.6, 0xff8060}, {1, 0xff9850}}, {winLight, 0xff9840, .9},
        {.colour = 0xff90a8, .amount = .4, .stretch = 4, .lowest = 330});
    stars(scene, 200, 240);
    backlit(scene, fortress, down(120, 520, {{0, {0x5c2c98, .28}}, {1, {0x803058, .08}}}), {0xffb060, .8}, {0, -1.6});
    glowSpot(scene, winLight, 330, {0xffa040, .9});
    // The beacons burn on the towers of `fortress`: 89 and 871 are the tower middles, and 112 is
    // the top of their merlons, 130 - 18. Moving a tower means moving these too.
    for (const Point at : Line("89,112 871,112")) {
        Figure beacon(scene, {at.x - 80, 0, 160, 160});
        bonfire(beacon, at, 60, 84);
        beacon.canvas.put(scene);
        glowSpot(scene, at - Point{0, 34}, 190, {0xff8028, .9});
    }
    // The fixed seed gives the same army on each call.
    SeededRandom random(7);
    for (double x = 4; x < 960; x += 33) torchlight(scene, {x, 238}, 7);
    // The soldiers come from both sides and fill the hill. The nearer ones are drawn larger, over those behind them.
    for (double y = 428; y < 650; y += 4 + (y - 420) * .07) {
        // Size and row distance both grow with y. At 428 a soldier has size 3.68 and the next row
        // follows 4.56 lower, while his coat hangs down 3 sizes, about 11, so the row in front
        // hides its lower edge.
        const double size = 3 + (y - 420) * .085;
        // Rows begin up to 10 left of the picture and run on to 970, which leaves no bare strip at
        // the sides. Shoulders are 2 sizes wide and steps 1.6 to 2.6, so some neighbours overlap
        // and others leave a gap.
        for (double x = random.between(-10, 0); x < 970; x += size * random.between(1.6, 2.6)) {
            soldier(scene, {x, y}, size, random);
        }
    }
    motes(scene, 120, {0, 60}, {960, 600}, {0xffb040, 0xff6020}, 4);
    grade(scene, .14, 1.14, .08);
    scene.put(under);
}

static void torchFlame(cairo_t* c, int number) {
    // Flames lie along the x axis, away from the origin. Even numbers are long and broad, odd ones
    // short and thin, and only multiples of four have their tip at -2, so the pattern repeats
    // after four.
    const double far = number % 2 ? 46 : 66, half = number % 2 ? 4 : 7;
    painted(blob({{10, 0, corner}, {far * .4, -half}, {far * .68, -half * .5}, {far, number % 4 ? 2. : -2., corner}, {far * .7, half * .5}, {far * .4, half}}),
            along({10, 0}, {far, 0}, {{0, {0xfffce0, .7}}, {.4, {0xffc040, .5}}, {1, {0xff4808, .1}}}))(c);
}

static void ember(cairo_t* c) {
    painted(disc({0, 0}, 20), fading({0, 0}, 20, {0xff6010, .6}))(c);
    painted(blob("-11,-3 | -3,-9 9,-6 | 12,3 2,9 | -9,6"), around({1, 0}, 13, {0xffffc8, 0xffa820, 0xc82808}))(c);
}

static void shieldPlanks(Figure& board, const Area& field) {
    board.add(matter::wood, plate(field.grown(6), 10), darkerAtEdges(field, 0x502410), [&](cairo_t* c) {
        // Draws the eight joints between nine planks. The limit drops the line that would fall on
        // the right edge; it would also drop the eighth joint in a field 81 wide or less.
        for (double x = field.x + field.w / 9; x < field.x + field.w - 9; x += field.w / 9) drawn(curve({{x, field.y - 9}, {x, field.y + field.h + 9}}),
                                                                                                  {0x0c0404, .7}, 3)(c);
    });
    board.add(matter::forged(metal::steel, 5), drawn(plate(field.grown(10), 14), 0xb0a8b8, 19));
    for (const Point at : placesAlong(edgeOf(field.grown(10)), 40)) rivet(board, at, 5, metal::bronze);
}

static void swordsInRock(cairo_t* c) {
    Figure rocks(c, Area{-20, -60, 460, 160});
    for (const auto& [foot, lean] : {std::pair{Point{244, 62}, .22}, {{312, 78}, -.16}, {{150, 44}, -.3}}) {
        // Sword parts are drawn upright with their foot at the origin, then moved to `foot` and
        // turned about it. Because all parts of a sword share this turn, blade, guard and grip
        // stay in line.
        const auto stuck = [&](const Shape& shape) { return turned(moved(shape, foot), foot, lean); };
        rocks.add(matter::chased(metal::silver, 3), stuck(facet("-5,8 5,8 5,-52 -5,-52")));
        rocks.add(matter::cast(metal::gold), stuck(together({plate(-16, -57, 32, 7, 3), disc({0, -80}, 5.4)})));
        rocks.add(matter::hide, stuck(plate(-3.4, -78, 6.8, 22, 2)), 0x8c2018);
    }
    // The rocks come after the swords so that they cover the points, which reach 8 below each
    // foot.
    for (const auto& [middle, half] : {std::pair{Point{20, 66}, 76.}, {{128, 84}, 62.}, {{228, 92}, 54.}, {{318, 98}, 42.}, {{392, 98}, 26.}})
        rocks.add(matter::stone, moved(scaled(blob("-1,.6 | -.84,-.2 -.4,-.5 .2,-.56 .76,-.26 1,.6 |"), {0, 0}, half, half), middle),
                  down(middle.y - half * .6, middle.y + half * .4, {0xd08858, 0x68404c, 0x2c1c2c}),
                  brokenRock({middle.x - half, middle.y - half, 2 * half, 2 * half}, half * .4, .6, int(half)));
    rocks.outline({0x14080c, .95}, 1.2);
    place(c, rocks.canvas, 3);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(16, torchFlame), .shower = tumbling(ember), .board = boardOf(shieldPlanks, 0x100608),
            .jackpotOrnament = {ornament::fan(15, ornament::tongue({0xfff0a0, 0xff9a1c, 0xe8380c})), signs::cut},
            .ground = swordsInRock};
}

}  // namespace art::slot_brennark
