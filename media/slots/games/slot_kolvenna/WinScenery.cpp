// The scenery of the win celebrations: the winter market by night, under the domes of an old town.
#include "media/parts/Bulbs.h"
#include "media/parts/Masonry.h"
#include "media/parts/CelebrationParts.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_kolvenna/Symbols.h"

namespace art::slot_kolvenna {

// A dome around which two colours wind up to its golden tip.
static void twistedDome(Figure& town, Point eaves, double half, Colour first, Colour second) {
    // Dome shapes are written in units of the half width, with the origin at the middle of the
    // eaves and negative y upwards. They are scaled about that origin first and only then moved,
    // so one drawing serves domes of each size.
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, half, half), eaves); };
    // The towers share one ground height whatever their eaves. The plate starts 4 above the eaves
    // and is 480 - eaves.y high, so it always ends at y 476, behind the town wall.
    const double foot = 480;
    town.add(matter::stone, plate(eaves.x - half * .72, eaves.y - 4, half * 1.44, foot - eaves.y),
        along(eaves - Point{half * .7, 0}, eaves + Point{half * .7, 0}, {0xe87858, 0xa83c40, 0x501840}), [&](cairo_t* c) {
        ashlar({eaves.x - half, eaves.y, 2 * half, foot - eaves.y}, half * .3, int(eaves.x))(c);
        painted(placed(plate(-.8, 0, 1.6, .16)), 0xffe8d0)(c);
        // Rows of windows repeat every 1.5 half widths until one would start within .8 of a half
        // width from the foot, which is a window's own height. With half 68 and eaves 196 the
        // limit is 425.6, so rows start at 224.6 and 326.6 and a third at 428.6 is left out.
        for (double y = .42; eaves.y + y * half < foot - half * .8; y += 1.5)
            for (const double x : {-.36, .36}) {
                painted(placed(blob({{x - .17, y + .8, corner}, {x - .17, y + .2}, {x, y}, {x + .17, y + .2}, {x + .17, y + .8, corner}})), 0xffe090)(c);
                drawn(placed(blob({{x - .17, y + .8, corner}, {x - .17, y + .2}, {x, y}, {x + .17, y + .2}, {x + .17, y + .8, corner}})), 0xfff0e0,
                    half * .05)(c);
            }
    });
    town.add(matter::lacquered, placed(blob("0,-2.2 | .12,-1.84 .5,-1.4 .98,-.92 .98,-.5 .66,0 | -.66,0 | -.98,-.5 -.98,-.92 -.5,-1.4 -.12,-1.84")), first,
        [&](cairo_t* c) {
        // Each band is .24 wide at the foot and the step is .44, so .2 of the first colour shows
        // between two bands. All of them meet at the tip. They lean to the right on the way up, so
        // the count has to start well left of the dome: the band at x -1.76 has come in to about
        // -.81 by y -1.2.
        for (int i = -4; i < 6; i++) {
            const double x = i * .44;
            painted(placed(blob({{x, .1, corner}, {x + .3, -.6}, {x * .7 + .42, -1.2}, {.06, -2.2, corner}, {x * .7 + .2, -1.2}, {x + .04, -.6},
                {x - .24, .1, corner}})), second)(c);
        }
    });
    town.add(matter::petal, placed(blob("-.99,-.84 -.7,-1.22 -.34,-1.54 -.3,-1.36 -.52,-1.1 -.7,-.78")), 0xf0f8ff);
    town.add(matter::cast(metal::gold), placed(together({strand("0,-2.1 0,-2.62", .1, .03), disc({0, -2.28}, .11)})));
}

// Paints from back to front on a layer of its own: sky, stars, town, snow, bulbs and drifting
// motes. The grade comes after all of them, so it changes the picture as a whole before the layer
// is put on the caller's canvas.
static void festiveScene(cairo_t* under) {
    Layer scene(under, {0, 0, 960, 640});
    sky(scene, {{0, 0x080c40}, {.4, 0x2c3ca0}, {.72, 0xb868b8}, {1, 0xffb888}}, {{480, 340}, 0xffc070, .9},
        {.colour = 0x5060b8, .amount = .3, .stretch = 4, .lowest = 330});
    stars(scene, 160, 280);
    Figure town(scene);
    twistedDome(town, {480, 196}, 68, 0xffc028, 0xe82838);
    twistedDome(town, {320, 262}, 50, 0xf8f0e8, 0x2070d8);
    twistedDome(town, {648, 254}, 52, 0x28b070, 0xf8f0e8);
    twistedDome(town, {108, 212}, 72, 0x18a068, 0xffd040);
    twistedDome(town, {862, 206}, 70, 0x2868e0, 0xfff4ec);
    // The wall is added after the towers because it has to hide their lower ends at y 476; it
    // covers y 372 to 482 and runs past both sides of the picture.
    town.add(matter::stone, [](cairo_t* c) {
        const Paint brick = down(350, 470, {0xd86c58, 0x5c2040});
        painted(plate(-10, 372, 980, 110), brick, ashlar({-10, 372, 980, 110}, 30, 5))(c);
        // Each merlon is 28 wide in a step of 44, which leaves gaps of 16. Its notch dips from y
        // 348 to 360.
        for (double x = -6; x < 970; x += 44) painted(moved(facet("0,0 0,-26 14,-14 28,-26 28,0"), {x, 374}), brick)(c);
    });
    // The snow on the merlons uses the same start and step as the loop above, and its points
    // follow the notch: 348 is 374 - 26, and 361 is just below the dip at 360. Change both loops
    // together, or the snow slides off the wall.
    for (double x = -6; x < 970; x += 44) town.mark(wire({{x + 2, 348}, {x + 14, 361}, {x + 26, 348}}, 5), 0xf4f8ff);
    town.outline({0x180828, .8});
    place(scene, town.canvas, 4);
    ridge(scene, {.y = 452, .height = 10, .width = 260, .crest = 0xf4f4ff, .foot = 0x5878c0, .fade = 190, .roughness = 0});
    // The bulbs get a second figure, made after the town has been outlined and placed, so they
    // hang in front of the snow and take no dark outline.
    Figure lights(scene);
    bulbString(lights, "-20,360 90,404 190,384 300,412 390,388 480,414 570,388 660,412 770,384 870,404 980,360", 34, 8, {0xffd040, 0xff5060, 0x50e0f0});
    lights.canvas.put(scene);
    motes(scene, 130, {0, 0}, {960, 600}, {0xffffff}, 4.4);
    grade(scene, .14, 1.1, .08);
    scene.put(under);
}

// Even numbers give a long petal with its bead at 95, odd ones a short petal with its bead at 74.
// The wheel is built with 16, an even count, so long and short can alternate all the way round.
static void rosettePetal(cairo_t* c, int number) {
    const bool large = number % 2 == 0;
    // The gradient ends at 88 for both lengths. A short petal stops at 64, two thirds of the way,
    // and so never reaches the full end colour.
    painted(blob({{16, 0, corner}, {large ? 60. : 44., large ? -15. : -9.}, {large ? 88. : 64., 0}, {large ? 60. : 44., large ? 15. : 9.}}),
            along({16, 0}, {88, 0}, {{0, large ? Colour(0xff9080, .6) : Colour(0xffe080, .6)},
                {1, large ? Colour(0xffd0a0, .25) : Colour(0xa0f0ff, .3)}}))(c);
    painted(disc({large ? 95. : 74., 0}, 4), {0xfff0c0, .5})(c);
}

static void folkFlower(cairo_t* c) {
    for (const double side : {-1., 1.}) painted(leaf({side * 6, 8}, {side * 22, 15}, 5), 0x28a860)(c);
    flatFlower(6, 18, .42, {0xffe060, 0xff4050, 0xc81030}, 0xfff4e0)(c);
}

static void lacquerTray(cairo_t* c, const Area& field) {
    Figure board(c, field.grown(34));
    const Area rim = field.grown(17);
    board.add(matter::lacquer(7), plate(rim, 38), 0x2c1018);
    board.add(matter::cast(metal::gold), drawn(plate(field.grown(9), 31), white, 4));
    board.add(matter::enamel, plate(field.grown(5), 28), around(field.middle(), field.w * .6, {0x4c0c20, 0x2c0814, 0x100408}));
    for (const double x : {rim.x + 20, rim.x + rim.w - 20})
        for (const double y : {rim.y + 20, rim.y + rim.h - 20}) {
            // These signs turn the leaf offsets towards the middle of the tray, so one list serves
            // four corners. At the top left {52, -8} runs right and slightly up; at the bottom
            // right it becomes {-52, 8}.
            const double inX = x < field.middle().x ? 1 : -1, inY = y < field.middle().y ? 1 : -1;
            // The sum of an offset picks the colour: 52 - 8 = 44 is above 30 and gives a long
            // green leaf, 34 - 12 = 22 a short golden one. The flower is marked afterwards, over
            // the point where the four leaves start.
            for (const Point to : {Point{52, -8}, {-8, 52}, {34, -12}, {-12, 34}})
                board.add(matter::enamel, leaf({x, y}, {x + inX * to.x, y + inY * to.y}, 7), to.x + to.y > 30 ? 0x28a860 : 0xffc838);
            board.mark(placed(flatFlower(7, 21, .4, {0xffe060, 0xff4050, 0xc81030}, 0xfff4e0), {x, y}));
        }
    board.outline({0x140408, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void snowAndGingerbread(cairo_t* c) {
    Figure ground(c, Area{-20, -40, 460, 140});
    // This is the rear drift, on which the cakes stand. Its shape goes down to y 120 while the
    // figure's area ends at 100, so the underside stays out of the picture.
    ground.add(matter::petal, blob("-20,24 | 60,26 150,52 270,70 430,91 | 430,120 -20,120 |"), down(20, 98, {0xffffff, 0xa8c4f0}));
    const auto cake = [&](const Shape& shape, const Shape& icing, Point heart, double size) {
        ground.add(matter::wood, shape, 0xb8602c);
        ground.mark(drawn(icing, white, size * .11));
        ground.add(matter::petal, disc(heart, size * .2), 0xff4860);
    };
    // Cake and icing are turned by the same angle about the same point, which keeps the icing, at
    // .74 of the size, an even distance inside the edge.
    const auto cakeHeart = [&](Point at, double size, double turn) { cake(turned(heart(at, size), at, turn), turned(heart(at, size * .74), at, turn), at,
        size); };
    const auto cakeStar = [&](Point at, double size) { cake(star(at, 6, size, size * .62, .2), star(at, 6, size * .74, size * .44, .2), at, size); };
    // The cakes shrink from 37 to 15 as they follow the slope down to the right.
    cakeHeart({36, 44}, 37, -.2);
    cakeStar({112, 62}, 30);
    cakeHeart({184, 72}, 25, .24);
    cakeStar({252, 80}, 20);
    cakeHeart({316, 86}, 15, -.1);
    // The front drift has to come after the cakes, since it covers their lower edges and makes
    // them stand in the snow.
    ground.add(matter::petal, blob("-20,78 | 70,74 170,90 280,92 360,97 | 360,120 -20,120 |"), down(74, 98, {0xffffff, 0xc8dcff}));
    ground.outline({0x301420, .85}, 1.2);
    place(c, ground.canvas, 3);
}

// Nothing is painted here. The function only gathers the painters above, with the petal and the
// flower wrapped by wheelOf and tumbling, for the celebration to call.
WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(16, rosettePetal), .shower = tumbling(folkFlower), .board = lacquerTray,
            .jackpotOrnament = {ornament::domes({hue::red, hue::blue, hue::green}, {white, 0xe8ecff, 0x98a0d0}), signs::arched},
            .ground = snowAndGingerbread};
}

}  // namespace art::slot_kolvenna
