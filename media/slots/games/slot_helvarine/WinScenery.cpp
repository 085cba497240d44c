// The scenery of the win celebrations: the first sunlight on the highest peak, above a valley that is still dark.
#include "media/parts/Cheering.h"
#include "media/parts/Plants.h"
#include "media/parts/CelebrationParts.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_helvarine/Symbols.h"

namespace art::slot_helvarine {

// A peak with one side in the sun, and the other in the blue of the night.
static void greatPeak(Layer& scene, Point top, double half, double high, Colour sunlit, Colour shaded) {
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, half, high), top); };
    Layer rock = scene.blank();
    painted(placed(facet("0,0 .1,.06 .2,.22 .26,.24 .5,.54 .6,.58 1.1,1.1 -1.1,1.1 -.62,.62 -.52,.5 -.3,.34 -.2,.16 -.08,.08")),
            down(top.y, top.y + high, {{0, sunlit}, {.5, mix(sunlit, 0xc84878, .55)}, {1, 0x58408c}}),
            painted(placed(facet("-1,-.1 1,-.1 .7,.6 .52,.44 .4,.62 .27,.4 .14,.56 .03,.36 -.1,.5 -.2,.32 -.32,.46 -.42,.34 -.7,.6")), mix(sunlit, white, .72)))(rock);
    Line edge{{1.2, 1.1, corner}, {1.2, 0, corner}};
    // The border between sun and shade drifts to the right on its way down and wavers with the
    // noise. The waver fades in over the first fifth, so the border starts exactly at the summit.
    // The half width also feeds the noise, which gives peaks of different widths different
    // borders.
    for (double y = 0; y < 1.12; y += .025) edge.push_back({y * .16 + .34 * (fractalNoise(y * 5, half, 4, 3) - .5) * smooth(0, .2, y), y, corner});
    Layer shade = rock.blank();
    painted(placed(facet(edge)), down(top.y, top.y + high, {{0, shaded * 1.3}, {1, shaded}}))(shade);
    blur(shade, 1.6);
    // ATOP paints only where there is rock, so the shade may reach past the outline, and its blur
    // leaves no haze in the sky.
    rock.merge(shade, CAIRO_OPERATOR_ATOP);
    carve(rock, {.width = half * .15, .ledge = 60, .light = 0xfff0d0, .shade = 0x2c2c70, .strength = .16});
    rock.put(scene);
}

static void festiveScene(cairo_t* under) {
    constexpr Point sun{480, 336};
    Layer scene(under, {0, 0, 960, 640});
    sky(scene, {{0, 0x1c4ca8}, {.3, 0x60a0e0}, {.55, 0xffc8a0}, {1, 0xffe0b0}}, {{250, 320}, 0xffe0a0, .55},
        {.colour = 0xffa890, .amount = .25, .stretch = 5, .lowest = 330});
    greatPeak(scene, {60, 206}, 250, 280, 0xffb098, 0x4c5ca8);
    greatPeak(scene, {884, 176}, 260, 300, 0xff9c88, 0x40509c);
    greatPeak(scene, {520, 44}, 430, 420, 0xffd070, 0x34489c);
    rays(scene, {250, 320}, 0xffe0a0, .3, 560);
    mist(scene, 330, 450, 0xffe0d0, .7, 7);
    ridge(scene, {.y = 452, .height = 26, .width = 300, .crest = 0x2c7878, .foot = 0x14404c, .roughness = .1, .seed = 4});
    Layer woods(scene);
    // The firs go from small to large, so the tall ones at the edges stand in front. Each is lit
    // from the side that faces the middle, x 480.
    for (const auto& [foot, high] : {std::pair{Point{206, 548}, 190.}, {{764, 548}, 180.}, {{118, 556}, 300.}, {{862, 556}, 280.}, {{16, 566}, 420.},
        {{950, 566}, 440.}})
        backlit(woods, [&](cairo_t* c) {
            // The area leaves room round the tree: boughs reach about .28 of the height to each
            // side, and half is given. The trunk goes a little below the foot, so .05 remains
            // there.
            Figure tree(c, Area{foot.x - high / 2, foot.y - high * 1.15, high, high * 1.2});
            fir(tree, foot, high);
            tree.canvas.put(c);
        }, {0x0c3044, .66}, {0xffd8a0, .6}, {foot.x < 480 ? 1. : -1., 0});
    woods.put(scene);
    ridge(scene, {.y = 520, .height = 18, .width = 260, .crest = 0x3c8c48, .foot = 0x0c3428, .roughness = .05, .seed = 9});
    Figure village(scene);
    for (const Point foot : Line("300,514 380,524 452,510 560,520 636,512"))
        zoomed(village, {0, 0}, foot, .56, [](Figure& figure) { chalet(figure, {0, 0}, true); });
    place(scene, village.canvas, 3);
    glowSpot(scene, sun, 330, {0xffe0a0, .3});
    grade(scene, .12, 1.1, .08);
    scene.put(under);
}

// Drawn along the x axis, beginning 12 from the origin, for the wheel to repeat. Even rays are
// long and wide, odd ones short. The wheel needs an even count, such as its 16, or two long rays
// would meet where the circle closes.
static void woollyRay(cairo_t* c, int number) {
    painted(leaf({12, 0}, {number % 2 ? 66. : 97., 0}, number % 2 ? 9 : 12), along({12, 0}, {97, 0}, {{0, {0xfffbe0, .65}}, {1, {0xffffff, .2}}}))(c);
    painted(disc({10, 0}, 4), {0xffe060, .8})(c);
}

static void carvedBoard(cairo_t* c, const Area& field) {
    // The margin of 34 is set by the corner stars: they sit 8 outside the field and have a radius
    // of 24, so they reach 32.
    Figure board(c, field.grown(34));
    const Area rim = field.grown(13);
    std::vector<Shape> scallops{plate(rim, 8)};
    const double step = rim.w / 18;
    // Starts half a step in, which gives 18 scallops along the top and the bottom. With a rim 360
    // wide the step is 20, and discs of radius 8.4 leave gaps of 3.2. The nail loop below repeats
    // these bounds, so both must change together.
    for (double x = rim.x + step / 2; x < rim.x + rim.w; x += step) {
        scallops.push_back(disc({x, rim.y}, step * .42));
        scallops.push_back(disc({x, rim.y + rim.h}, step * .42));
    }
    board.add(matter::wood, together(scallops), down(rim.y, rim.y + rim.h, {0xf0b870, 0xb8743c}), [&](cairo_t* c) {
        for (double x = rim.x + step / 2; x < rim.x + rim.w; x += step)
            for (const double y : {rim.y - 1, rim.y + rim.h + 1}) painted(disc({x, y}, 3), 0x6c3414)(c);
    });
    board.add(matter::lacquer(3), plate(field.grown(5), 5), 0xd02830);
    board.add(matter::wood, plate(field, 3), around(field.middle(), field.w * .6, {0x5c3018, 0x3c1c0c, 0x1c0c04}), [&](cairo_t* c) {
        // Five joints divide the field into six planks.
        for (int plank = 1; plank < 6; plank++) {
            const double y = field.y + plank * field.h / 6;
            drawn(curve({{field.x, y}, {field.x + field.w, y}}), {0x0c0402, .6}, 3)(c);
        }
    });
    for (const double x : {rim.x + 5, rim.x + rim.w - 5})
        for (const double y : {rim.y + 5, rim.y + rim.h - 5}) woollyStar(board, {x, y}, 24);
    board.outline({0x240c04, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void flowerMeadow(cairo_t* c) {
    Figure meadow(c, Area{-20, -40, 460, 140});
    meadow.add(matter::leaf, blob("-20,22 | 80,26 190,50 310,72 430,90 | 430,120 -20,120 |"), down(16, 100, {0xa8e858, 0x2c8c38}));
    // The fixed seed keeps the meadow the same at each drawing.
    SeededRandom random(4);
    for (int row = 0; row < 4; row++)
        for (double x = 4 + row * 9; x < 400; x += 42) {
            // The rows slope down to the right with the ground. In the last row y is 81 plus .15
            // of x, so from about x 74 on it passes 92 and the flowers there are left out.
            const Point at{x + random.between(-7, 7), 30 + x * .15 + row * 17};
            if (at.y > 92) continue;
            greenLeaf(meadow, at, at + Point{random.between(-16, 16), -22}, 4);
            const int kind = int(x + row * 3) % 4;
            kind == 0 ? woollyStar(meadow, at, 19) : kind == 1 ? gentian(meadow, at + Point{0, 8}, -1.5, 24) : blossom(meadow, at, 11,
                kind == 2 ? 0xff4858 : 0xffd838);
        }
    meadow.outline({0x082c14, .9}, 1.2);
    place(c, meadow.canvas, 3);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(16, woollyRay), .shower = tumbling(flatFlower(8, 20, .2, {0xf0ffe8, 0xffffff}, 0xffd030)),
        .board = carvedBoard,
            .jackpotOrnament = {ornament::fan(17, ornament::petal({0xc8d080, 0xf4f8e8, 0xffffff})), signs::rounded},
            .ground = flowerMeadow};
}

}  // namespace art::slot_helvarine
