// The scenery of the win celebrations: a hall full of candles, with the moon behind its rose window.
#include "media/parts/Flames.h"
#include "media/parts/Masonry.h"
#include "media/parts/Motion.h"
#include "media/parts/CelebrationParts.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_harrowel/Symbols.h"

namespace art::slot_harrowel {

constexpr Point moonAt{480, 330};

// Stone ribs that hold a round window.
static Shape tracery(Point centre, double radius) {
    // Twelve spokes run to .72 of the radius, and between each two sits a ring centred at that
    // distance. Neighbouring centres are 2 * .72 * sin(pi / 12), about .373 of the radius, apart,
    // so half of .187 makes the rings just meet. For a radius of 300 that is 112 and 56. Change
    // .72 and .187 only together.
    std::vector<Shape> ribs{ring(centre, radius * 1.04, radius * .95), ring(centre, radius * .36, radius * .31)};
    for (int i = 0; i < 12; i++) {
        const double angle = i * pi / 6;
        ribs.push_back(wire({centre + dial(angle, radius * .33), centre + dial(angle, radius * .72)}, radius * .036));
        const Point head = centre + dial(angle + pi / 12, radius * .72);
        const double half = radius * .187;
        ribs.push_back(ring(head, half + radius * .02, half - radius * .02));
    }
    return together(ribs);
}

// Built from far to near: wall, glass, moon, stone ribs, bats and then candles. The ribs must
// follow the moon, since they stand dark against it.
static void festiveScene(cairo_t* under) {
    Layer scene(under, {0, 0, 960, 640});
    painted(plate(0, 0, 960, 640), around(moonAt, 600, {{0, 0x5c44a8}, {.5, 0x2c1c60}, {1, 0x0c0828}}), ashlar({0, 0, 960, 640}, 62, 4))(scene);
    constexpr double half = 300;
    painted(disc(moonAt, half), around(moonAt, half, {0xa8b8ff, 0x4c50c0, 0x1c1858}))(scene);
    fullMoon(scene, moonAt + Point{0, -12}, 214, 0xfffae0, 0xe0c8e8);
    backlit(scene, painted(tracery(moonAt, half), 0x2c1848), {0x2c1848, .2}, {0xc8c8ff, .9}, {0, 1.5});
    // The first entry spells out its type because the list takes it from there. Each entry holds
    // the place, the half width and the tilt of a bat.
    for (const auto& [at, size, turn] : {std::tuple{Point{262, 150}, 84., -.3}, {{694, 120}, 66., .26}, {{566, 70}, 34., -.2}})
        painted(turned(batShape(at, size), at, turn), 0x160828)(scene);
    // Candles as thick as columns, each of its own height.
    Figure lights(scene);
    for (const auto& [x, top, wide] : {std::tuple{204., 420., 44.}, {152., 322., 50.}, {86., 240., 62.}, {18., 146., 72.}, {750., 440., 42.},
        {806., 334., 52.}, {872., 218., 64.}, {944., 170., 66.}}) {
        // The glow goes directly into the scene, but the candles are placed only after the loop,
        // so all the glows lie behind all the candles.
        glowSpot(scene, {x, top - wide * 1.2}, wide * 3, {0xff9028, .4});
        // The foot is at y 660, below the picture's edge at 640, so no candle shows its base.
        // Taking top from 660 makes the candle end at that height: a top of 420 gives 240.
        candle(lights, {x, 660}, 660 - top, wide, 0xa888c0, (x - 480) * .0006);
        lights.lamp({x, top - wide}, wide * 1.6, {0xffb040, .4});
    }
    lights.outline({0x140624, .8});
    place(scene, lights.canvas, 4);
    grade(scene, .14, 1.08, .08);
    scene.put(under);
}

// One beam of the wheel, drawn outwards from the origin. The colours alternate with number, and as
// winScenery asks for 12, an even count, no two neighbours match where the circle closes. The spot
// sits at pi / 12, half the angle between two beams, and so falls in the gap.
static void lancetOfLight(cairo_t* c, int number) {
    const Colour pane = number % 2 ? 0xffd8a0 : 0xd8b0ff;
    painted(leaf({22, 0}, {96, 0}, 15), along({22, 0}, {96, 0}, {{0, alpha(pane, .5)}, {1, alpha(pane, .12)}}))(c);
    painted(disc(polar({0, 0}, pi / 12, 84), 7), alpha(pane, .3))(c);
}

// A paper bat that beats its wings and never turns its edge to the player.
static void paperBat(Figure& figure, double phase) {
    const Point middle{24, 24};
    // The wings fold by narrowing the whole bat about its middle. Where the pulse is 1 the half
    // width is 22 * .7 = 15.4. The tilt comes after the scaling, so the bat narrows along its own
    // wings.
    const Shape bat = turned(scaled(batShape(middle, 22), middle, 1 - .3 * pulse(phase, 4), 1.1), middle, .3 * swing(phase, 2));
    figure.add(matter::paper, bat, down(12, 34, {0xffc848, 0xf05818}));
    figure.outline({0x481008, .9});
}

// An empty picture frame, with a cobweb in its upper right corner and a silver bat on each corner.
static void emptyPortrait(cairo_t* c, const Area& field) {
    Figure board(c, field.grown(34));
    const Area rim = field.grown(19);
    board.add(matter::forged(metal::silver, 8), plate(rim, 12));
    board.add(matter::lacquer(4), plate(field.grown(9), 6), 0x3c1c58);
    // Seventeen studs sit along the top and the bottom, from 26 inside one end to 26 inside the
    // other. The limit of 20 leaves room so that rounding cannot drop the last one. For a rim 372
    // wide the step is 20. The rim has to be wider than 52, as the step must be positive.
    for (double x = rim.x + 26; x < rim.x + rim.w - 20; x += (rim.w - 52) / 16)
        for (const double y : {rim.y + 5.5, rim.y + rim.h - 5.5}) board.add(matter::cast(metal::silver), oval({x, y}, 9, 3.4));
    board.add(matter::cloth, plate(field.grown(4), 4), around(field.middle(), field.w * .6, {0x4c2c88, 0x281450, 0x100828}));
    const Point nook{field.x + field.w + 4, field.y - 4};
    std::vector<Shape> web;
    // Five threads fan out over a quarter turn from the corner. The arcs below join neighbouring
    // threads and are pulled in to .86 of their distance halfway, which makes them sag towards the
    // corner.
    for (int i = 0; i < 5; i++) web.push_back(curve({nook, polar(nook, pi / 2 + i * pi / 8, 62)}));
    for (const double far : {22., 38., 54.})
        for (int i = 0; i < 4; i++) web.push_back(curve({polar(nook, pi / 2 + i * pi / 8, far), polar(nook, pi / 2 + (i + .5) * pi / 8, far * .86),
            polar(nook, pi / 2 + (i + 1) * pi / 8, far)}));
    for (const Shape& thread : web) board.mark(drawn(thread, {0xe8f0ff, .5}, 1.2));
    for (const double x : {rim.x + 8, rim.x + rim.w - 8})
        for (const double y : {rim.y + 8, rim.y + rim.h - 8}) board.add(matter::cast(metal::silver), batShape({x, y}, 25));
    board.outline({0x140624, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void drippingCandles(cairo_t* c) {
    Figure ground(c, Area{-20, -60, 460, 160});
    SeededRandom random(9);
    // The back row is added first, starts 12 further right and is taller, so its candles show
    // between and above those of the front row.
    for (int row = 1; row >= 0; row--)
        for (double x = -4 + row * 12; x < 400; x += random.between(32, 46)) {
            // Candles get shorter to the right but never below 8. With the random factor at 1, a
            // back candle at x 215 is 30 * .536 + 8, about 24 high. The loop's limit of 400 keeps
            // 1 - x / 430 above 0, which the fractional power needs.
            const double high = (row ? 30 : 14) * std::pow(1 - x / 430, .9) * random.between(.7, 1.2) + 8;
            candle(ground, {x, 96}, high, random.between(16, 23), row ? 0xf0dcc8 : 0xfff4e4, random.between(-.4, .4));
            ground.lamp({x, 84 - high}, 28, {0xffa838, .5});
        }
    ground.outline({0x240c20, .95}, 1.2);
    place(c, ground.canvas, 3);
}

// Hands over the drawings as functions, to be called later with their own canvas or phase. The 12
// beams here belong with the pi / 12 in lancetOfLight.
WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(12, lancetOfLight), .shower = paperBat, .board = emptyPortrait,
            .jackpotOrnament = {ornament::fan(21, ornament::pipe({{0xf0e8ff, 0x9080c0, 0x302050}})), signs::arched},
            .ground = drippingCandles};
}

}  // namespace art::slot_harrowel
