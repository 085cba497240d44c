// The scenery of the win celebrations: a clearing with a very large moon, and a stag in front of it.
#include "media/parts/Motion.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_velmoriad/Symbols.h"

namespace art::slot_velmoriad {

// The sky's glow, the moon, the light on the leaves and the test that keeps foliage away from the
// moon share this point. The stag and the trees use a literal 480 as their middle.
constexpr Point greatMoonAt{480, 300};

// One antler, 200 units high. It rises from its root at (0, 0) and leans to the right.
static Shape antler() {
    // The four tines start close to the main beam and are joined with it into one shape, so a
    // gradient runs across the whole antler.
    return together({strand("0,0 30,-40 74,-66 100,-110 92,-170 70,-204", 17, 2), strand("16,-24 12,-62 26,-96", 11, 1.5),
                     strand("52,-56 50,-104 34,-146", 10, 1.5), strand("88,-86 128,-100 156,-136", 10, 1.5), strand("98,-130 130,-156 140,-190", 9, 1.5)});
}

static void lordOfTheForest(Layer& scene) {
    Layer stag = scene.blank();
    // Joins a right half with its mirror image about x = 480. The head and body start at x 478,
    // two past that axis, so the halves overlap and leave no seam.
    const auto both = [](const Shape& shape) { return together({shape, mirrored(shape, 480)}); };
    const Paint coat = down(130, 640, {0x5898e0, 0x3868b8, 0x284c98});
    painted(both(moved(antler(), {494, 246})), 0x3c70b8)(stag);
    painted(both(leaf({500, 252}, {556, 232}, 13)), coat)(stag);
    painted(both(blob("478,236 | 500,240 512,262 504,300 496,330 478,338 |")), coat)(stag);
    painted(both(blob("478,300 | 500,314 510,362 540,396 562,446 556,510 542,570 538,650 | 508,650 | 504,580 494,530 478,520 |")), coat)(stag);
    // The pale rim has to come while the stag is alone on its layer, so that it follows the stag's
    // outline. The eyes are painted afterwards and stay free of it.
    innerShadow(stag, {0xd8fcff, 1}, {0, 1}, 2, 1.6);
    for (const double x : {464., 496.}) painted(disc({x, 274}, 4.4), 0xe0ffff)(stag);
    stag.put(scene);
    for (const double x : {464., 496.}) glowSpot(scene, {x, 274}, 16, {0x80f0ff, .9});
}

static void festiveScene(cairo_t* under) {
    Layer scene(under, {0, 0, 960, 640});
    sky(scene, {{0, 0x3c28a0}, {.35, 0x3c70d0}, {.7, 0x58c8d8}, {1, 0x48a0c0}}, {greatMoonAt, 0xa8ecff, 1},
        {.colour = 0x5098c0, .amount = .35, .stretch = 4, .lowest = 420, .seed = 4});
    stars(scene, 200, 300);
    fullMoon(scene, greatMoonAt, 246, 0xdceffc, 0x94b8dc);
    SeededRandom random(11);
    // The far pass ends with its mist and the stag, and the near pass is painted over both. The
    // stag thus stands between the two pairs of trees.
    for (const bool near : {false, true}) {  // trees lean in from both sides and leave the moon free
        const Colour wood = near ? 0x203074 : 0x3878b0;
        Layer trees = scene.blank();
        std::vector<Point> tips;
        for (const double side : {-1., 1.}) {
            const double x = 480 + side * (near ? 456 : 330);
            painted(strand({{x + side * 30, 660}, {x, 480}, {x - side * 16, 300}, {x + side * 10, 140}, {x - side * 20, -30}}, near ? 92 : 40,
                           near ? 44 : 18),
                    wood)(trees);
            // Boughs of the right tree start from pi and those of the left from 0, so both point
            // inwards and up. Two forks give 7 tips for each of the three boughs; the two outward
            // ones below add 3 each, which makes 27 a tree.
            for (const auto& [y, up] : {std::pair{230., .5}, {150., .9}, {70., 1.2}})
                limb(trees, random, {x - side * 10, y}, side > 0 ? pi + up * .7 : -up * .7, near ? 170 : 110, near ? 24 : 11, wood, 2, tips);
            for (const double y : {160., 60.}) limb(trees, random, {x, y}, side > 0 ? -.6 : pi + .6, 120, 16, wood, 1, tips);
        }
        // Far leaves keep 250 from the moon's centre, just outside its radius of 246. Near ones
        // may come to 210 and overlap its rim.
        for (const Point tip : tips)
            if (distance(tip, greatMoonAt) > (near ? 210 : 250)) foliage(trees, random, tip, near ? 44 : 28, near ? 26 : 18, near ? 90 : 60, near ? 7 : 5, wood,
                    near ? 0x50d0a8 : 0x80d8e0, greatMoonAt);
        trees.put(scene);
        mist(scene, near ? 460 : 330, near ? 600 : 520, 0xa8ecf8, near ? .3 : .55, near ? 4 : 9);
        if (!near) lordOfTheForest(scene);
    }
    grass(scene, {.blades = 900, .y = 640, .rise = 40, .shortest = 20, .longest = 60, .tip = 0x58d0a0, .foot = 0x104058});
    motes(scene, 80, {0, 90}, {960, 600}, {0xe0ff90, 0x90f8ff}, 6);
    grade(scene, .2, 1.1, .08);
    scene.put(under);
}

static void antlerOfLight(cairo_t* c, int) {
    // The antler's tip lies about .33 to the right of straight up, so this turn lays it along the
    // x axis. At .4 of its size it is 86 long, and the move by 14 leaves the hub free and brings
    // the tip to about 100, near the gradient's radius of 98.
    painted(moved(turned(scaled(antler(), {0, 0}, .4, .4), {0, 0}, pi / 2 - .35), {14, 0}),
            around({0, 0}, 98, {{0, {0xffffff, .2}}, {.5, {0xb0f8ff, .4}}, {1, {0x60c8ff, .3}}}))(c);
}

static void fireflyGlow(Figure& figure, double phase) {
    const double beat = pulse(phase, 2), lit = .55 + .45 * pulse(phase);
    figure.mark(painted(disc({24, 24}, 23), fading({24, 24}, 23, {0xd0ff60, .75 * lit})));
    // A beat of 0 puts a wing's tip 12 to the side at y 10, a beat of 1 puts it 15 to the side at
    // y 18.
    for (const double side : {-1., 1.}) figure.mark(leaf({24, 20}, {24 + side * (12 + 3 * beat), 10 + 8 * beat}, 4), {0xe8ffff, .8});
    figure.add(matter::wax, oval({24, 20}, 3.4, 5), 0x38482c);
    figure.mark(oval({24, 28}, 4.6, 6.4), around({24, 28}, 7, {0xffffe8, 0xf0ff70, 0xa0e020}));
}

// The board for the amount won: an old stone, with runes that shine in the moonlight.
static void runeStone(cairo_t* c, const Area& at) {
    // The figure is 19 larger than the stone on each side, which leaves room for the outline and
    // for moss beyond the edge.
    Figure board(c, at.grown(38));
    const Area box = at.grown(19);
    const double right = box.x + box.w, foot = box.y + box.h;
    SeededRandom random(5);
    board.add(matter::stone,
              blob({{box.x + 8, box.y + 4},
                    {box.x + box.w * .3, box.y - 3},
                    {box.x + box.w * .7, box.y + 3},
                    {right - 8, box.y - 2},
                    {right + 2, box.y + 14},
                    {right - 2, box.middle().y},
                    {right + 2, foot - 12},
                    {right - 12, foot + 2},
                    {box.x + box.w * .6, foot - 3},
                    {box.x + box.w * .3, foot + 3},
                    {box.x + 10, foot},
                    {box.x - 2, foot - 14},
                    {box.x + 2, box.middle().y},
                    {box.x - 2, box.y + 14}}),
              down(box.y, foot, {0xa8b4d8, 0x606c9c, 0x3c4470}), [&](cairo_t* c) {
                  for (int i = 0; i < 900; i++)
                      painted(disc({random.between(box.x, right), random.between(box.y, foot)}, random.between(.6, 2.4)),
                              i % 2 ? Colour(0x283058, .35) : Colour(0xd8e4ff, .3))(c);
              });
    // The dark plate is 2 smaller on each side than this pale one, which remains visible as a thin
    // frame.
    board.mark(plate(at.grown(1), 12), {0xb0c0f0, .6});
    board.mark(plate(at.grown(-1), 11), around(at.middle(), at.w * .6, {0x103c5c, 0x0a2444, 0x061230}));
    const Line signs[] = {"-2,5 | -2,-5 | 3,-1 | -2,1 |", "0,5 | 0,-5 |", "-4,5 | 0,-5 | 4,5 |", "-3,-5 | 3,5 | 3,-5 | -3,5 |", "0,5 | 0,-1 | -4,-5 |"};
    const auto sign = [&](Point where, int which) {
        const Shape rune = moved(curve(signs[which % 5]), where);
        board.mark(drawn(rune, {0x40d8ff, .7}, 4));
        board.mark(drawn(rune, 0xe8ffff, 1.8));
        board.lamp(where, 16, {0x48d8ff, .45});
    };
    int number = 0;
    // number runs on from the foot to the sides, so the five signs keep taking turns. For a box
    // 438 wide, x offsets 46 to 358 give seven signs here, and the sides begin with sign 7 % 5 =
    // 2. A box no higher than 90 gets none at the sides.
    for (double x = box.x + 46; x < right - 30; x += 52) sign({x, foot - 10}, number++);
    for (double y = box.y + 50; y < foot - 40; y += 42)
        for (const double x : {box.x + 10, right - 10}) sign({x, y}, number++);
    for (const double side : {-1., 1.})  // moss on the stone's upper corners
        for (int i = 0; i < 190; i++) {
            // The power crowds the moss towards the corner: a draw of .5 becomes .33. Moss hangs
            // down by up to 15 at the corner and not at all at its inner end.
            const double along = std::pow(random.between(0, 1), 1.6), x = side < 0 ? box.x + along * box.w * .3 : right - along * box.w * .3;
            const double hangs = random.between(0, 1) * 15 * (1 - along);
            board.mark(oval({x, box.y - 2 + hangs}, random.between(2, 5), random.between(2, 4)), mix(0x1c6048, 0xa0f890, random.between(0, 1) * (1 - hangs / 22)));
        }
    board.outline({0x060c24, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void mossAndMushrooms(cairo_t* c) {
    Figure moss(c, Area{-20, -40, 480, 140});
    SeededRandom random(6);
    moss.add(matter::leaf, blob("-30,24 | 50,26 130,44 240,62 330,80 430,93 | 430,120 -30,120 |"), down(20, 96, {0x3c9870, 0x145048, 0x082830}));
    for (int i = 0; i < 500; i++) {
        const double x = random.between(-20, 420), y = 26 + x * .16 + random.between(0, 60);
        moss.mark(oval({x, y}, random.between(2, 6), random.between(1.6, 4)), mix(0x0c4840, 0x98f0a0, random.between(0, 1) * smooth(90, 20, y - x * .1)));
    }
    const Tones cyan{0xeaffff, 0x4fe6f4, 0x1464b4}, pink{0xffeaff, 0xf07af0, 0x7a1fa8};
    // The colour of a mushroom and of its lamp depends on x: 84 and 216 are multiples of 4 and
    // give pink, while 30, 150 and 122 give cyan. Moving a mushroom can therefore change its
    // colour, and both tests must stay alike.
    for (const auto& [x, y, size, lean] :
         {std::tuple{30., 66., 46., -.2}, {84., 76., 34., .3}, {150., 84., 26., -.3}, {216., 90., 20., .4}, {122., 92., 18., .1}}) {
        moss.lamp({x, y - size}, size * 1.4, {int(x) % 4 ? 0x48d8ffu : 0xe060ffu, .5});
        mushroom(moss, {x, y}, size, int(x) % 4 ? cyan : pink, lean);
    }
    moss.outline({0x04141c, .9}, 1.2);
    place(c, moss.canvas, 3);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(9, antlerOfLight), .shower = fireflyGlow, .board = runeStone,
            .jackpotOrnament = {ornament::fan(17, ornament::broadLeaf({{0xa0d8ff, 0x3068c0, 0x101c5c}, {0xd0a8ff, 0x7840c0, 0x2c1058}})), signs::cut},
            .ground = mossAndMushrooms};
}

}  // namespace art::slot_velmoriad
