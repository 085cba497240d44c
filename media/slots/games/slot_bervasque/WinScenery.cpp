// The scenery of the win celebrations: a pool by night. One lotus is open, larger than all the others, with light
// inside.
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_bervasque/Symbols.h"
#include "media/slots/WinSceneryParts.h"

namespace art::slot_bervasque {

// Paints the upper half first, then mirrors it at the waterline and darkens the water. What is
// added after the mirroring has no reflection.
static void festiveScene(cairo_t* under) {
    constexpr double waterLine = 540;
    Layer scene(under, winStage);
    sky(scene, {0x04082c, 0x101c5c, 0x2c3c88}, {winLight, 0xff90b8, .6}, {.colour = 0x283078, .amount = .3, .stretch = 5, .lowest = 400});
    stars(scene, 240, 420);
    ridge(scene, {.y = 470, .height = 50, .width = 110, .crest = 0x182868, .foot = 0x304488, .fade = 80, .seed = 4});
    Figure flower(scene);
    // The foot lies 26 below the waterline, so the flower seems to rise out of the water.
    lotus(flower, {480, 566}, 960, 0xf0388c, 1);
    tint(flower.canvas, filled(around(winLight + Point{0, 50}, 520,
                                      {{0, {0xfff0b0, .4}}, {.3, {0xff80a8, 0}}, {.62, {0xc0186c, .35}}, {1, {0x28106c, .8}}})));
    flower.outline({0x300840, .8}, 1.6);
    // CAIRO_OPERATOR_ADD adds the colour to what is there, so the shadow becomes a glow. It must
    // come before the flower to stay behind it.
    shadow(scene, flower.canvas, {0xff60a0, .45}, {0, 0}, 14, 1, CAIRO_OPERATOR_ADD);
    flower.canvas.put(scene);
    painted(disc({480, 170}, 250), around({480, 170}, 250, {{0, 0xfffcec}, {.5, 0xfff0d0}, {.76, {0xffdcd0, .85}}, {1, {0xffb0c8, 0}}}))(scene);
    glowSpot(scene, winLight + Point{0, 40}, 330, {0xffd080, .7});
    // The reflection is made from the scene as it stands here, with sky, flower and light. The
    // motes come later and float over the water unmirrored.
    Layer below = scene;
    reflect(below, waterLine, 1, 5);
    below.put(scene);
    painted(plate(0, waterLine, 960, 100), down(waterLine, 640, {{0, {0x0c2868, .3}}, {1, {0x041038, .8}}}))(scene);
    motes(scene, 110, {0, 40}, {960, 600}, {0xffe0a0, 0xff9ccb}, 5);
    grade(scene, .12, 1.14, .08);
    scene.put(under);
}

static void petalOfLight(cairo_t* c, int number) {
    // Long and short rays alternate. With the 12 petals of the wheel this also works out where the
    // last meets the first; an odd count would put two of the same length side by side.
    const double far = number % 2 ? 50 : 68;
    painted(scaled(blob("0,0 | .3,-.16 .68,-.15 1,0 | .68,.15 .3,.16"), {0, 0}, far, far),
            around({0, 0}, far, {{0, {0xfff0c0, .5}}, {.6, {0xff98c0, .3}}, {.92, {0xffe0f0, .34}}, {1, {0xff70b0, .1}}}))(c);
}

static void lotusPetal(cairo_t* c) {
    painted(blob("-19,3 | -8,-10 8,-9 20,0 | 9,10 -7,11"), along({-19, 0}, {20, 0}, {0xfff4c8, 0xffe8f4, 0xff88b8}))(c);
    drawn(curve("-16,3 0,2 15,1"), {0xf05898, .6}, 1.4)(c);
}

static void jadeMirror(Figure& board, const Area& field) {
    // The board is layered from the outside in: jade to 19 beyond the field, a metal line, then
    // dark lacquer to 2 beyond it.
    board.add(matter::wax, plate(field.grown(19), 30), along({field.x, field.y}, {field.x + field.w, field.y + field.h}, {0xb0f4d0, 0x30a080, 0x147060}),
              [&](cairo_t* c) {
        Layer clouds(c, field.grown(24));
        // Dividing x by 60 but y by 40 stretches the clouds sideways by half. Noise below .5 stays
        // clear, so the jade shows between them.
        perPixel(clouds, [](double x, double y) { return alpha(0xe8fff0, .5 * smooth(.5, .75, fractalNoise(x / 60, y / 40, 4, 2))); });
        clouds.put(c);
    });
    board.add(matter::forged(metal::roseGold, 2), drawn(plate(field.grown(5), 18), white, 5));
    board.add(matter::lacquer(2), plate(field.grown(2), 16), darkerAtEdges(field, 0x162858));
    // The foot is 11 below the point on the edge and the flower is 30 high, so it straddles the
    // border.
    for (const Point at : edgeOf({field.x + 4, field.y + 4, field.w - 8, field.h - 8})) lotus(board, at + Point{0, 11}, 30, lotusPink, 1);
}

static void padsAndLotuses(Figure& heap, Point middle, int number) {
    // Each pad's notch turns 2 radians further than the last, so neighbours do not look alike.
    lilyPad(heap, middle, 44, .4, number * 2.);
    // Every third pad, from number 1 on, carries a flower. Number 1 opens to .8 and number 4 to
    // .6.
    if (number % 3 == 1) lotus(heap, middle, 42, lotusPink, .6 + .2 * (number % 2));
}

// Mostly hands over functions that draw one piece, such as a ray or a petal; the helpers round
// them arrange the copies.
WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(12, petalOfLight), .shower = tumbling(lotusPetal), .board = boardOf(jadeMirror, 0x08282c),
            .jackpotOrnament = {ornament::fan(17, ornament::petal({0xe0388e, 0xff90c8, 0xffe0f0})), signs::pointed},
            .ground = heapOf(52, 52, padsAndLotuses)};
}

}  // namespace art::slot_bervasque
