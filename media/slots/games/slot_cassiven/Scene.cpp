// The backgrounds: a billiard room and, for the bonus, its trick-shot table from above.
#include "media/parts/Cheering.h"
#include "media/parts/Coins.h"
#include "media/parts/Limbs.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/parts/Shades.h"
#include "media/slots/games/slot_cassiven/Billiards.h"
#include "media/slots/games/slot_cassiven/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_cassiven {

// Dividing x by 5 but y by 90 stretches the noise into upright streaks. ATOP lays them only where
// the layer already holds paint, so the clear parts stay clear; called on an empty layer, this
// would leave nothing.
static void woodGrain(Layer& layer) {
    Layer grain = layer.blank();
    perPixel(grain, [](double x, double y) { return Colour{0x140402, .45 * fractalNoise(x / 5, y / 90, 3)}; });
    grain.put(layer, 1, CAIRO_OPERATOR_ATOP);
}

void walls(Layer& scene) {
    filled(down(0, 300, {0x0c1c14, 0x1c4430, 0x2c5a3c}))(scene);
    for (int row = 0; row < 8; row++)
        for (double x = row % 2 * 30; x < 990; x += 60)
            painted(together({star({x, row * 40.}, 4, 13, 4), ring({x, row * 40.}, 17, 16)}), {0xd8c070, .13})(scene);
    // The woodwork gets a figure of its own so that the grain clings to it and not to the
    // wallpaper. That is why woodGrain comes after the last panel but before the canvas is placed
    // on the scene.
    Figure panels(scene);
    panels.add(matter::lacquer(3), plate(-10, 290, 980, 140), down(290, 430, mahogany));
    for (double x = 8; x < 960; x += 96) panels.add(matter::lacquer(6), plate(x, 312, 80, 96, 2), down(312, 408, {0x9a4424, 0x4a160a}));
    panels.add(matter::lacquered, plate(-10, 284, 980, 14), 0x8a3c1c);
    woodGrain(panels.canvas);
    place(scene, panels.canvas, 3);
    painted(plate(0, 428, 960, 150), down(428, 570, {0x200a04, 0x5a2810}))(scene);
    // The floor boards run towards the middle of the back wall: a line that ends at x 1000 below
    // starts at 480 + 520 * .45 = 714 above. The loop goes far beyond the picture's width because
    // this pull would otherwise leave the upper corners bare.
    for (double x = -1200; x < 2200; x += 110) drawn(curve({{480 + (x - 480) * .45, 428}, {x, 580}}), {0x100402, .6}, 1.6)(scene);
}

void cueRack(Figure& figure, double x) {
    for (double y : {196., 396.}) figure.add(matter::lacquer(3), plate(x - 46, y, 92, 16, 4), down(y, y + 16, mahogany));
    // Neighbouring cues end at y 140 and 152 in turn. They cover both wooden bars, and the brass
    // strip drawn after them lies across the cues as if it held them.
    for (int i = 0; i < 4; i++) cue(figure, {x - 31 + i * 21, 400}, {x - 31 + i * 21, 140. + i % 2 * 12}, 9);
    figure.add(matter::cast(metal::brass), plate(x - 44, 201, 88, 4, 2));
}

// near is the middle of the top's near edge, and each measure is taken from there and multiplied
// by size, so a table can be moved or scaled without a change to its parts.
void greenTable(Figure& figure, Point near, double size) {
    const auto at = [&](double x, double y) { return near + Point{x, y} * size; };
    // Gives the table top drawn in by in units, more at the near edge than at the far one to keep
    // the perspective. With 0 it is the whole wooden top; with 18 the half-widths shrink from 190
    // to 172 and from 300 to 267.6, which leaves the rail showing round the cloth.
    const auto top = [&](double in) { return facet({at(-190 + in, -96 + in * .4), at(190 - in, -96 + in * .4), at(300 - in * 1.8, -in * .7),
                                                    at(-300 + in * 1.8, -in * .7)}); };
    for (double x : {-250., 250.}) figure.add(matter::lacquered, strand({at(x, 30), at(x, 70), at(x, 120)}, 56 * size, 28 * size), 0x5a200e);
    figure.add(matter::lacquer(4), facet({at(-300, 0), at(300, 0), at(290, 44), at(-290, 44)}), down(near.y, near.y + 44 * size, {0x7a2c16, 0x2c0c06}));
    figure.add(matter::lacquer(3), top(0), 0x9a4020);
    figure.mark(top(18), around(at(0, -52), 280 * size, {0x48d880, 0x169050, 0x085030}));
    for (Point pocket : {at(-174, -88), at(174, -88), at(-262, -14), at(262, -14)}) figure.mark(oval(pocket, 15 * size, 6 * size), 0x080404);
    // The table's place picks the first ball, so tables differ but look the same at each drawing.
    // For x 480 the remainder is 4, and steps of 3 give 7, 10, 13, 0, 3, 6; six such steps modulo
    // 16 never repeat a number.
    int number = int(near.x) % 7;
    for (Point ball : Line("-70,-76 40,-68 120,-58 -150,-44 -10,-40 170,-32")) poolBall(figure, at(ball.x, ball.y), 10 * size, number = (number + 3) % 16);
}

void hangingLamp(Layer& scene, Point mouth, double width) {
    // The beam has its own layer because it is blurred and then added as light: it brightens what
    // is behind it instead of covering it. So whatever the lamp should light must be in the scene
    // before this call.
    Layer beam = scene.blank();
    painted(facet({mouth + Point{-width * .8, 0}, mouth + Point{width * .8, 0}, mouth + Point{width * 3.4, 400}, mouth + Point{-width * 3.4, 400}}),
            down(mouth.y, mouth.y + 400, {{0, {0xffe0a0, .34}}, {1, {0xffe0a0, 0}}}))(beam);
    blur(beam, 10);
    beam.put(scene, 1, CAIRO_OPERATOR_ADD);
    Figure figure(scene, {mouth.x - width * 2, 0, width * 4, mouth.y + width * 2});
    // Lets the shade be described in units of its half-width with the mouth at the origin. Scaling
    // has to come before the move, or the position would be scaled too.
    const auto sized = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, width, width), mouth); };
    figure.add(matter::cast(metal::brass), plate(mouth.x - 2, -5, 4, mouth.y - width * .7));
    figure.add(matter::cast(metal::brass), sized(blob("-1,0 | -.8,-.4 -.3,-.66 -.16,-.9 | .16,-.9 | .3,-.66 .8,-.4 1,0 |")));
    figure.mark(sized(oval({0, 0}, .96, .16)), around(mouth, width, {0xffffff, 0xffe8a0, 0xe09a30}));
    place(scene, figure.canvas);
    glowSpot(scene, mouth, width * 2.4, {0xffd080, .5});
}

// Builds the room from back to front: walls, racks, the small far table, the two near ones. Lamps
// follow because their beams add to what is there, and the mist and motes hang before all of it.
static void room(Layer& scene) {
    walls(scene);
    Figure figure(scene);
    for (double x : {52., 908.}) cueRack(figure, x);
    greenTable(figure, {480, 420}, .62);
    for (double x : {110., 850.}) greenTable(figure, {x, 560}, 1);
    place(scene, figure.canvas, 4);
    for (double x : {60., 270., 480., 690., 900.}) hangingLamp(scene, {x, x == 60 || x == 900 ? 122. : 100.}, 44);
    mist(scene, 120, 330, 0xd8e0c0, .14);
    motes(scene, 70, {0, 110}, {960, 480}, {0xf4e6c0}, 2.4);
}

// The whole trick-shot table, with its far rail beneath the signs.
void bonusScene(cairo_t* under) {
    constexpr Point lamp{560, 330};
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    walls(scene);
    painted(plate(0, 0, sceneWidth, sceneHeight), {0x040806, .1})(scene);
    Figure figure(scene);
    figure.add(matter::lacquer(12), plate(4, 88, 952, 500, 40), along({0, 60}, {300, 700}, {0xc86838, 0x8a3418, 0x4c180a}), [](cairo_t* c) {
        // The fixed seed gives the same grain at each drawing. Two strokes in three go to the far
        // rail, the third to the near one: 60 and 30 of the 90.
        SeededRandom random(6);
        for (int i = 0; i < 90; i++) {
            const double x = random.between(0, 900), y = i % 3 ? random.between(90, 128) : random.between(552, 572);
            drawn(curve({{x, y}, {x + 70, y + random.between(-2, 2)}, {x + 150, y}}), {0x300c04, .4}, 1.3)(c);
        }
    });
    figure.add(matter::lacquer(7), plate(38, 122, 884, 430, 10), down(122, 160, {0x24b468, 0x0a5c34}));
    // Kept as a shape because it is used three times: to fill the table, and to clip both the
    // shade of the rails and the pools of lamplight so that neither spills onto the wood.
    const Shape cloth = plate(58, 146, 844, 390);
    figure.mark(painted(cloth, around(lamp, 620, {{0, 0x30b068}, {.3, 0x1c9454}, {.7, 0x08582f}, {1, 0x02200f}}),
                        all({spots(9000, {56, 140}, {904, 570}, .4, .9, {0xd8ffe0, .09}),
                             drawn(together({curve("250,140 250,600"), arc({250, 316}, 80, pi / 2, pi * 1.5)}), {0xf4e6c0, .35}, 2)})));
    // The rails stand up from the cloth and throw their shade on it.
    figure.smudge(clipped(cloth, all({drawn(curve("50,142 910,142"), {0x001408, .85}, 26), drawn(curve("54,140 54,600"), {0x001408, .85}, 30),
                                      drawn(curve("906,140 906,600"), {0x001408, .5}, 12), drawn(curve("50,538 910,538"), {0x001408, .5}, 10)})), 5);
    for (const Point pocket : Line("46,130 480,126 914,130 46,550 480,562 914,550")) {
        figure.add(matter::forged(metal::brass, 5), disc(pocket, 46));
        figure.mark(disc(pocket, 37), around(pocket + Point{5, 12}, 43, {{0, 0x5c2c10}, {.4, 0x180a04}, {1, 0x000000}}));
    }
    for (const Point sight : Line("155,107 263,107 372,107 588,107 697,107 805,107 155,561 263,561 372,561 588,561 697,561 805,561 22,240 22,360 22,450 938,240 938,360 938,450"))
        figure.add(matter::pearl, star(sight, 4, 8, 4), 0xfff4e0);
    // The finished table must be in the scene before the light is added to it. Cue, hands and
    // chalk are drawn in a second figure afterwards, so these pools don't wash over them.
    figure.canvas.put(scene);
    for (const double x : {300., 690.})  // two lamps hang over the table
        clipped(cloth, added(placed(painted(disc({0, 0}, 1), fading({0, 0}, 1, {0xa8e890, .55})), {x, 330}, 260, 190)))(scene);

    Figure shot(scene);
    for (const auto& [place, size, turn] : {std::tuple{Point{209, 100}, .34, .1}, {Point{934, 300}, .36, -.4}}) {
        shot.smudge(oval(place + Point{12, 16}, 44 * size, 30 * size), {0x001408, .7}, 6);
        // Cairo applies the last call to the points first: the symbol is shifted so that its point
        // (75, 67) is the origin, then scaled, turned and moved to place. In another order it
        // would swing away from its shadow.
        shot.stamp([&](cairo_t* c) {
            cairo_translate(c, place.x, place.y);
            cairo_rotate(c, turn);
            cairo_scale(c, size, size);
            cairo_translate(c, -75, -67);
            drawnSymbol(c, chalkCube).put(c);
        });
    }
    shot.smudge(oval({266, 350}, 42, 32, .5), {0x001408, .75}, 7);
    shot.smudge(wire("-260,446 190,368", 20), {0x001408, .5}, 7);
    poolBall(shot, {250, 330}, 38, 0);
    // One gloved hand lies on the cloth and bears the cue, the other one pushes it.
    const Point wrist{76, 306};
    shot.smudge(wire({{10, 276}, wrist + Point{6, 16}, {140, 352}}, 40), {0x001408, .6}, 7);
    shot.add(matter::skin, openHand({wrist, .42, 88, 0xfff8f0, 1, .2}));
    shot.add(matter::cloth, strand({{-50, 236}, {10, 270}, wrist}, 62, 44), across({0, 234}, {-20, 296}, {0xc080ff, 0x9048d8, 0x481088}));
    shot.add(matter::cloth, wire({wrist + Point{-12, 19}, wrist + Point{8, -20}}, 13), 0xd8c8f0);
    // The cue goes over the open hand and under the holding arm, so it must stay between the two
    // calls. Its line falls .16 per unit of x: it passes the grip at (34, 363) and, carried on
    // past the tip, x 250 at y 328.4, close to the centre of the white ball at 330. If one end
    // moves, the grip and the ball have to move with it.
    cue(shot, {-260, 410}, {190, 338}, 34);
    holdingArm(shot, {-90, 560}, {-68, 470}, {34, 363}, 54, 0xfff8f0, along({-60, 470}, {40, 560}, {0xa050e0, 0x481088}));
    place(scene, shot.canvas);
    grade(scene, .2, 1.14, .1);
    scene.put(under);
}

// The flag is left unnamed because free games show the same room. The picture is built and graded
// in a layer of its own, so the grading touches nothing that was under it.
void scene(cairo_t* under, bool) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    room(scene);
    grade(scene, .2, 1.2, .08);
    scene.put(under);
}

}  // namespace art::slot_cassiven
