// The scenery of the win celebrations: a cheering village behind the finish, and soap bubbles over the street.
#include "media/paint/Noise.h"
#include "media/parts/Ground.h"
#include "media/parts/Motion.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_zorvandel/Symbols.h"

namespace art::slot_zorvandel {

// The far end of the street: the road's top edge lies here, and the sun, its glow and the tint of
// the houses are centred on it. If it moves, the road corners written out at y = 336 must follow.
constexpr Point finish{480, 336};

// A soap bubble. Only its edge has colours, and it mirrors the sun twice.
static void soapBubble(cairo_t* c, Point at, double size) {
    // Alpha climbs from .04 in the middle to .9 at the rim, so the scene behind shows through. The
    // measures are shares of size, which lets one drawing serve radii from 10 to 54.
    painted(disc(at, size),
            around(at, size,
                   {{0, {0xffffff, .04}}, {.6, {0xb0f0ff, .12}}, {.76, {0xffb0f0, .4}}, {.86, {0xfff0a0, .5}}, {.94, {0x70f0e8, .75}}, {1, {0xffffff, .9}}}))(
            c);
    painted(crescent(at, size * .82, -2.3, .16), {0xffffff, .75})(c);
    painted(oval(at + Point{-.42, -.46} * size, size * .17, size * .1, -.7), white)(c);
    painted(oval(at + Point{.44, .5} * size, size * .1, size * .06, -.7), {0xffffff, .85})(c);
}

// Dark people in front of the sun, who all wave in different ways.
static void crowdAgainstTheSun(Layer& scene, SeededRandom& random, double size, double foot) {
    // foot is the base line of the heads, not of the feet: the bodies run 9 sizes below the head.
    // The people get a layer of their own so that the light along their edges, added at the end,
    // leaves the scene behind them untouched.
    Layer people = scene.blank();
    for (const double side : {-1., 1.})
        for (double out = 500; out > 150 + foot * .2; out -= size * random.between(2.4, 3.2)) {
            // People stand from 500 out inwards to 150 + foot * .2, which keeps 236 free on each
            // side of the middle at foot 430. The term with .12 lifts the outer heads: at 500 out
            // they are 36 higher, so the row dips towards the middle.
            const Point head{480 + side * out, foot - (out - 200) * .12 + random.between(-.7, .7) * size};
            const Colour coat = mix(0x3c1850, 0x8c3458, random.between(0, 1));
            painted(blob({{head + Point{-size * 1.7, size * 9}, corner},
                          head + Point{-size * 1.6, size * 1.9},
                          head + Point{0, size * 1.1},
                          head + Point{size * 1.6, size * 1.9},
                          {head + Point{size * 1.7, size * 9}, corner}}),
                    coat)(people);
            for (const double arm : {-1., 1.}) {
                const Point shoulder = head + Point{arm * size * 1.3, size * 1.9},
                            hand = head + Point{arm * size * random.between(1.2, 2.2), -size * random.between(1.6, 3)};
                painted(strand({shoulder, between(shoulder, hand, .5) + Point{arm * size * .7, 0}, hand}, size * .8, size * .5), coat)(people);
                painted(disc(hand, size * .42), coat)(people);
            }
            painted(oval(head, size * .92, size * 1.1), coat * .9)(people);
            // The random number is drawn for everyone, hat or not, so changing the share of about
            // one in three leaves the rest of the crowd as it was.
            if (random.between(0, 1) < .34)
                painted(together({oval(head - Point{0, size * .7}, size * 1.5, size * .3),
                                  plate(head.x - size * .8, head.y - size * 1.6, size * 1.6, size, size * .3)}),
                        coat * .8)(people);
        }
    innerShadow(people, {0xffd890, 1}, {0, 1}, size * .1, 1.6);
    people.put(scene);
}

static void festiveScene(cairo_t* under) {
    Layer scene(under, {0, 0, 960, 640});
    sky(scene, {{0, 0x5838b0}, {.25, 0xf07890}, {.46, 0xffc070}, {1, 0xffe8a8}}, {finish, 0xffe8a0, 1},
        {.colour = 0xffa8a8, .amount = .4, .stretch = 3, .lowest = 320, .seed = 7});
    ridge(scene, {.y = 330, .height = 40, .crest = 0xd09878, .foot = 0x986048, .seed = 4});
    painted(facet("440,336 520,336 1160,640 -200,640"), down(336, 640, {0xffe8b8, 0xd09878, 0x80506c}),
            cobbles({.horizon = 330, .bottom = 650, .light = 0xfff4d8, .shade = 0x60305c}))(scene);
    painted(disc(finish, 230), fading(finish, 230, {0xfffbd8, 1}))(scene);
    Figure village(scene);
    constexpr std::uint32_t walls[] = {0xffe0a8, 0xffb098, 0xd8d0f0, 0xffe8c8, 0xf8c868};
    for (int i = 0; i < 4; i++)
        for (const int side : {-1, 1}) house(village, {480 + side * (160 + i * 74 + i * i * 14.), 360 + i * 34.}, .72 + i * .42, walls[(i + side + 3) % 5]);
    // Tints the houses alone, before they are placed: warm near the finish, turning to violet with
    // alpha .62 at a distance of 560.
    tint(village.canvas, filled(around(finish, 560, {{0, {0xffb060, .4}}, {.5, {0x8c4070, .42}}, {1, {0x401c60, .62}}})));
    place(scene, village.canvas);
    // One sequence serves both rows of the crowd and then the confetti, so a change to the crowd
    // also moves the paper. The smaller row comes first, and the larger one stands in front of it.
    SeededRandom random(6);
    crowdAgainstTheSun(scene, random, 10, 430);
    crowdAgainstTheSun(scene, random, 17, 500);
    Figure banner(scene);  // a banner across the street, from gable to gable
    banner.mark(drawn(together({curve("-10,74 90,96"), curve("870,96 970,74")}), 0x30183c, 4));
    const Shape cloth = blob("88,92 | 280,122 480,132 680,122 872,92 | 876,142 | 680,176 480,186 280,176 84,142 |");
    banner.add(matter::cloth, cloth, white, [](cairo_t* c) {
        for (int column = 0; column < 34; column++)
            for (int row = 0; row < 2; row++)
                if ((column + row) % 2) {
                    // Bends the board along the cloth: 34 columns of 23.3 run from 84 to about
                    // 876, and the sine lowers them by 0 at the ends and 40 in the middle. Column
                    // 17 lies at x = 480.1 and y = 132, which is the top edge of the cloth there.
                    const auto at = [&](double x, double y) { return Point{84 + x * 23.3, 92 + 40 * std::sin((84 + x * 23.3 - 84) / 792 * pi) + y * 26}; };
                    painted(facet({at(column, row), at(column + 1, row), at(column + 1, row + 1), at(column, row + 1)}), 0x20182c)(c);
                }
    });
    banner.outline({0x180c20, .9});
    place(scene, banner.canvas, 5);
    for (const auto& [x, y, size] : {std::tuple{150., 236., 46.},
                                     {268., 214., 22.},
                                     {66., 330., 26.},
                                     {826., 250., 54.},
                                     {716., 222., 24.},
                                     {908., 196., 22.},
                                     {380., 236., 17.},
                                     {560., 232., 30.}})
        soapBubble(scene, {x, y}, size);
    constexpr std::uint32_t papers[] = {0xf03428, 0xffd020, 0x28a0f8, 0x48e068, 0xffffff};
    for (int i = 0; i < 130; i++) {
        const Point at{random.between(0, 960), random.between(60, 600)};
        painted(turned(plate(at.x, at.y, random.between(5, 11), 5), at, random.between(0, pi)), papers[i % 5])(scene);
    }
    grade(scene, .12, 1.1, .08);
    scene.put(under);
}

static void bubbleRings(cairo_t* c) {
    for (const auto& [x, y, size] : {std::tuple{0., 0., 40.},
                                     {62., 12., 24.},
                                     {-48., 46., 28.},
                                     {-30., -60., 26.},
                                     {36., -56., 14.},
                                     {30., 66., 20.},
                                     {-72., -12., 16.},
                                     {70., -34., 11.},
                                     {-4., 82., 9.}}) {
        drawn(disc({x, y}, size), {0xc0fcff, .42}, 3)(c);
        // The gleam runs 4 inside the ring, along its left, so a ring must be larger than 4; the
        // smallest here is 9.
        drawn(arc({x, y}, size - 4, 2.4, 4.4), {0xffd8f8, .6}, 3.4)(c);
    }
}

static void chequeredBoard(cairo_t* c, const Area& at) {
    // The wheels set the margin of 36: their hubs lie 16 outside at, and with a radius of 17 they
    // reach 33. A smaller canvas could cut them off.
    Figure board(c, at.grown(36));
    const Area box = at.grown(20);
    board.add(matter::lacquer(3), plate(box, 6), white, chequers(box, 14));
    board.mark(drawn(plate(box.grown(-1), 6), 0xe82818, 3.4));
    board.add(matter::forged(metal::chrome, 3), plate(at.grown(-3), 6));
    board.mark(plate(at.grown(-7), 4), around(at.middle(), at.w * .62, {0x2c3c78, 0x181c48, 0x0c0c28}));
    for (const double x : {box.x + 4, box.x + box.w - 4})
        for (const double y : {box.y + 4, box.y + box.h - 4}) spokedWheel(board, {x, y}, 17, x + y);
    board.outline({0x100c1c, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void bathFoam(cairo_t* c) {
    Figure suds(c, Area{-30, -60, 500, 160});
    suds.add(matter::pearl, blob("-30,44 | 60,46 160,60 270,76 360,88 430,96 | 430,120 -30,120 |"), down(40, 96, {0xffffff, 0xd0e8ff}));
    foam(suds, "-20,40 60,44 150,60 240,74 330,88 410,96", 34, 5);
    foam(suds, "-20,74 70,78 160,90 240,100", 30, 9);
    place(c, suds.canvas, 3);
    // These go straight onto the target once the foam is placed, so the bubbles float in front of
    // it.
    for (const auto& [x, y, size] : {std::tuple{44., 20., 22.}, {116., 36., 15.}, {188., 56., 18.}, {262., 76., 10.}, {84., 66., 12.}})
        soapBubble(c, {x, y}, size);
}

WinScenery winScenery() {
    // The bubble sways sideways and swells as phase runs. The inner lambda refers to phase by
    // reference, so the figure has to run it before this call ends.
    return {.scene = festiveScene, .halo = bubbleRings, .shower = [](Figure& figure, double phase) {
                figure.mark([&](cairo_t* c) { soapBubble(c, {24 + 1.5 * swing(phase), 24}, 19 + 2 * pulse(phase, 2)); });
            }, .board = chequeredBoard,
            .jackpotOrnament = {ornament::fan(17, ornament::fold({{white, 0xe8ecf4, 0x90a0b8}, {0x606878, 0x20242c, 0x08090c}}, matter::silk, 0xffd860)), signs::notched},
            .ground = bathFoam};
}

}  // namespace art::slot_zorvandel
