// The scenery of the win celebrations: one large golden firework over the city wall.
#include "media/paint/Noise.h"
#include "media/parts/Eaves.h"
#include "media/parts/Motion.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_zelminor/Symbols.h"

namespace art::slot_zelminor {

// The light in the sky, the halo of radius 200 and the two large crowns share this point. Move it
// here rather than in one of them, or the light no longer comes from the burst.
constexpr Point rocket{480, 316};

// A firework whose sparks rise, slow down and sink.
void goldenCrown(Layer& scene, Point middle, double radius, int trails, const Tones& light) {
    // The number of trails is also the seed, so a crown looks the same each time it is drawn. A
    // trail takes three random numbers in turn, for its angle, its reach and the size of its star;
    // one more draw in the loop would change the trails after it.
    SeededRandom random(trails);
    Layer fire = scene.blank(), glow = scene.blank();
    for (int i = 0; i < trails; i++) {
        const double angle = i * 2 * pi / trails + random.between(-.05, .05), reach = radius * random.between(.72, 1), sinks = reach * .34;
        Line path;
        // The power term slows the spark: at t = .12 it has covered about .2 of its reach already.
        // Its fall grows with t squared, up to .34 of the reach. Steps of .11 lead from .12 to 1
        // in nine points, and the limit of 1.01 keeps rounding from dropping the last one, which
        // becomes the tip.
        for (double t = .12; t <= 1.01; t += .11) path.push_back(polar(middle, angle, reach * (1 - std::pow(1 - t, 1.7))) + Point{0, sinks * t * t});
        painted(strand(path, radius * .006, radius * .021), around(middle, radius * 1.2, light))(fire);
        const Point tip = path.back();
        painted(star(tip, 4, radius * random.between(.02, .05), radius * .006), mix(light.back().colour, white, .75))(fire);
    }
    // The last tone colours the glow and, mixed with white, the stars at the tips, so light
    // mustn't be empty. The glow is added first to brighten the sky, and the sharp sparks go on
    // top.
    shadow(glow, fire, light.back().colour, {0, 0}, radius * .03, 1.6);
    glow.put(scene, .9, CAIRO_OPERATOR_ADD);
    fire.put(scene);
}

static void festiveScene(cairo_t* under) {
    Layer scene(under, {0, 0, 960, 640});
    sky(scene, {{0, 0x0a0628}, {.4, 0x341058}, {.7, 0x9c2060}, {1, 0xf07048}}, {rocket, 0xffc868, .7},
        {.colour = 0x6c2868, .amount = .45, .stretch = 2.4, .lowest = 420, .seed = 11});
    stars(scene, 130, 260);
    goldenCrown(scene, {132, 150}, 108, 34, {{0, {0xff5080, 0}}, {.5, {0xff4078, .9}}, {1, 0xff90b0}});
    goldenCrown(scene, {838, 140}, 116, 36, {{0, {0x40e8c0, 0}}, {.5, {0x30d8b0, .9}}, {1, 0xa0ffe8}});
    painted(disc(rocket, 200), fading(rocket, 200, {0xffd890, .8}))(scene);
    goldenCrown(scene, rocket, 420, 92, {{0, {0xffffe0, .9}}, {.4, 0xffd860}, {.8, 0xffb030}, {1, 0xffe080}});
    goldenCrown(scene, rocket, 230, 40, {{0, {0xffffff, .3}}, {.6, 0xff9870}, {1, 0xffe0c0}});
    // The wall comes after the crowns because their sparks sink below its top at y 428: one that
    // flies straight down with the full reach of 420 would end at 316 + 420 * 1.34, about 879.
    Layer wall = scene.blank();
    std::vector<Shape> stones{plate(-10, 452, 980, 200)};
    for (double x = -6; x < 960; x += 46) stones.push_back(plate(x, 428, 28, 30));
    painted(together(stones), down(428, 640, {0x7c3058, 0x3c1440, 0x180828}))(wall);
    // The integer division turns y into a row number, whose parity shifts the row by half a brick:
    // 470 gives 19 and starts at x = 0, 494 gives 20 and starts at -30.
    tint(wall, [](cairo_t* c) {
        for (double y = 470; y < 640; y += 24)
            for (double x = int(y) / 24 % 2 * 30. - 30; x < 960; x += 60) drawn(plate(x, y, 60, 24), {0x180820, .5}, 2)(c);
    });
    innerShadow(wall, {0xffd070, .95}, {0, 2}, 1.6, 1.4);
    wall.put(scene);
    for (const double side : {-1., 1.}) {  // the wall's corner towers
        Figure tower(scene);
        const double x = 480 + side * 392;
        tower.add(matter::stone, plate(x - 74, 352, 148, 300), 0x5c2450);
        tower.add(matter::paper, plate(x - 60, 300, 120, 54), 0xffc860, [&](cairo_t* c) {
            for (double bar = x - 60; bar < x + 64; bar += 20) painted(plate(bar - 2, 300, 4, 54), 0x6c1428)(c);
        });
        tiledRoof(tower, {x, 302}, 104, 44, 0x3c4c88);
        tiledRoof(tower, {x, 252}, 70, 34, 0x3c4c88);
        for (const double lamp : {-82., 82.}) paperLamp(tower, {x + lamp, 326}, 13, 0xff3020, true);
        // The tint waits for roofs and lamps so that the tower darkens as a whole, and the rim
        // light follows so that it isn't dulled. Its sideways offset changes sign with side, which
        // makes the towers mirror images.
        tint(tower.canvas, filled({0x180830, .32}));
        innerShadow(tower.canvas, {0xffd070, .9}, {side * 1.4, 1}, 1.2, 1.4);
        place(scene, tower.canvas);
    }
    motes(scene, 130, {60, 60}, {900, 600}, {0xffe080, 0xffb050}, 5);
    grade(scene, .14, 1.1, .08);
    scene.put(under);
}

static void drumSkinPiece(cairo_t* c, int number) {
    const Point stud{92, 0};
    painted(disc(stud, 6.4), around(stud - Point{2, 2}, 8, {{0, {0xffffff, .9}}, {1, {0xffb828, .55}}}))(c);
    // A piece covers pi / 18 to either side of the x axis, 20 degrees in all, which fits the 18
    // pieces that winScenery asks for: change both together. The arcs start .01 early to overlap
    // the neighbour, or a hairline gap could show.
    for (const auto& [far, wide] : {std::pair{79., 5.}, {56., 2.4}}) drawn(arc({0, 0}, far, -pi / 18 - .01, pi / 18), {0xffe0a0, .46}, wide)(c);
    if (number % 3 == 0) painted(leaf({16, 0}, {52, 0}, 10, number % 2 ? 5 : -5), {0xff7058, .45})(c);
}

// A square of red and gold paper, which falls from the sky. Such paper is burnt for the gods at New Year.
static void luckPaper(cairo_t* c) {
    painted(turned(plate(-15, -15, 30, 30, 1), {0, 0}, pi / 4), 0x6c0414)(c);
    painted(turned(plate(-13.6, -13.6, 27.2, 27.2, 1), {0, 0}, pi / 4), along({-16, -16}, {16, 16}, {0xff7058, 0xe01830}))(c);
    painted(turned(plate(-8, -8, 16, 16), {0, 0}, pi / 4), along({-9, -9}, {9, 9}, {0xfff8c0, 0xffc020, 0xe88c10}))(c);
}

static void studdedLeaf(cairo_t* c, const Area& at) {
    Figure board(c, at.grown(36));
    const Area box = at.grown(20);
    board.add(matter::lacquer(4), plate(box, 5), down(box.y, box.y + box.h, {0xf03040, 0xb80c28, 0x780418}));
    board.mark(plate(at.grown(-4), 3), around(at.middle(), at.w * .62, {0x680c28, 0x38061c, 0x1c0210}));
    board.mark(drawn(plate(at.grown(-4), 3), 0xffc840, 2.4));
    // The studs are at least 40 apart: a box 400 wide gives ten columns and nine studs, one 430
    // wide still ten, now 43 apart. The ends are left to the corner pieces, and a side under 80
    // gets none.
    const int columns = int(box.w / 40), rows = int(box.h / 40);
    const auto stud = [&](Point middle) {
        board.smudge(disc(middle + Point{2, 4}, 8.4), {0x200008, .7}, 2.4);
        board.add(matter::cast(metal::gold), disc(middle, 7.6));
    };
    for (int i = 1; i < columns; i++)
        for (const double y : {box.y + 11, box.y + box.h - 11}) stud({box.x + i * box.w / columns, y});
    for (int i = 1; i < rows; i++)
        for (const double x : {box.x + 11, box.x + box.w - 11}) stud({x, box.y + i * box.h / rows});
    for (const double x : {box.x, box.x + box.w})
        for (const double y : {box.y, box.y + box.h}) {
            // Both factors point from the corner towards the middle, so one outline serves the
            // four corners: at the upper right, from(46, -3) lies 46 to the left and 3 above. The
            // arms can reach the nearest studs and are therefore drawn after them.
            const double in = x < at.middle().x ? 1 : -1, up = y < at.middle().y ? 1 : -1;
            const auto from = [&](double a, double b) { return LinePoint{x + in * a, y + up * b}; };
            board.add(matter::forged(metal::gold, 3), blob({{from(-3, -3), corner},
                                                            {from(46, -3), corner},
                                                            from(44, 10),
                                                            from(28, 14),
                                                            from(24, 24),
                                                            from(14, 28),
                                                            from(10, 44),
                                                            {from(-3, 46), corner}}));
            board.add(matter::enamel, disc(from(11, 11), 5), 0x20b8a0);
        }
    board.outline({0x200410, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void drumsInAHeap(Figure& heap, Point at, int number) {
    // The sine tilts neighbouring drums differently, by at most .35 either way, but gives a number
    // the same tilt each time: number 1 gets .35 * sin(2.1), about .3.
    const double wide = 34, turn = .35 * std::sin(number * 2.1);
    const auto placed = [&](const Shape& shape) { return turned(moved(shape, at), at, turn); };
    const Hue coat = number % 3 == 1 ? Hue{0x68f0d0, 0x109880, 0x044840} : Hue{0xff8058, 0xe02030, 0x680418};
    heap.add(matter::lacquered, placed(blob("-32,-12 | -38,8 -28,30 | 28,30 | 38,8 32,-12 |")),
             along(at - Point{wide, 0}, at + Point{wide, 0}, {{0, coat.light}, {.5, coat.body}, {1, coat.deep}}));
    for (int i = -3; i <= 3; i++) heap.add(matter::cast(metal::gold), placed(disc({i * 10., 2 - std::abs(i) * 1.6}, 3.2)));
    heap.add(matter::forged(metal::gold, 2), placed(oval({0, -13}, 34, 12)));
    heap.add(matter::hide, placed(oval({0, -14}, 29, 9)), around(at - Point{8, 20}, 40, {0xffffff, 0xffe8c0, 0xe0a868}));
}

WinScenery winScenery() {
    return {.scene = festiveScene,
            .halo = wheelOf(18, drumSkinPiece),
            .shower = tumbling(luckPaper),
            .board = studdedLeaf,
            .jackpotOrnament = {ornament::fan(21, ornament::pipe({{0xff9080, 0xe02028, 0x700810}}, 60)), signs::cut},
            .ground = heapOf(66, 70, drumsInAHeap)};
}

}  // namespace art::slot_zelminor
