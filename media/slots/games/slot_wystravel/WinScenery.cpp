// The scenery of the win celebrations: a mountain that glows with gold from within. Its creek carries gold, too.
#include "media/parts/Fittings.h"
#include "media/parts/Motion.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_wystravel/Symbols.h"

namespace art::slot_wystravel {

constexpr Point lode{480, 336};

// Paints from back to front on a layer of its own, so that grade at the end works on the finished
// picture before it is put on the canvas below.
static void festiveScene(cairo_t* under) {
    Layer scene(under, {0, 0, 960, 640});
    sky(scene, {{0, 0x241454}, {.25, 0x843878}, {.46, 0xf07848}, {1, 0xffc060}}, {{480, 250}, 0xffb060, .7},
        {.colour = 0xe06878, .amount = .4, .stretch = 4, .lowest = 300, .seed = 14});
    ridge(scene, {.y = 250, .height = 110, .width = 130, .crest = 0x5c3878, .foot = 0xf09070, .fade = 190, .roughness = .5, .seed = 6});
    // The mountain gets a separate layer because carve is handed a whole layer; run on the scene,
    // it would be given the sky and the ridge as well.
    Layer mountain = scene.blank();
    painted(blob("90,470 | 180,400 250,290 | 330,240 | 390,150 | 440,130 476,96 | 520,118 560,170 | 640,214 | 700,300 780,380 880,470 | 960,640 | 0,640 |"),
            down(90, 520, {0x7c4468, 0x4c2848, 0x241428}))(mountain);
    carve(mountain, {.width = 66, .ledge = 70, .light = 0xffa068, .shade = 0x180c24, .strength = .85, .seed = 5});
    mountain.put(scene);
    for (const auto& [path, width, seed] : {std::tuple{Line("450,250 430,200 462,150 474,110"), 12., 3}, {Line("540,270 600,240 650,260 700,330"), 10., 5},
                                            {Line("410,280 350,270 300,300 250,360"), 10., 8}})
        vein(scene, path, width, seed);
    glowSpot(scene, lode, 380, {0xff9828, .9});
    // The gradient reaches 190, just beyond the farthest corners of the opening: (352, 470) lies
    // about 185 from the lode. The posts and the beam then cover its edges.
    painted(blob("352,470 | 352,370 392,294 480,268 568,294 608,370 608,470 |"),
            around(lode, 190, {{0, 0xfffff0}, {.4, 0xffe878}, {.8, 0xffa828}, {1, 0xd86010}}))(scene);
    Figure timber(scene);
    for (const double x : {344., 616.}) timber.add(matter::wood, plate(x - 17, 276, 34, 208), 0x7c4824);
    plank(timber, facet("306,258 654,254 650,290 310,292"), 0x8c5428);
    timber.outline({0x241008, .9});
    place(scene, timber.canvas, 5);
    // One generator serves the flecks and then the firs. Each fleck takes three numbers, so 780
    // are used up before the first tree, and changing the number of flecks changes the trees, too.
    SeededRandom random(7);
    Layer creek = scene.blank();
    painted(blob("420,466 | 540,466 | 600,510 760,560 900,650 | 40,650 | 200,570 380,520"), down(466, 640, {0xfffbd0, 0xffc838, 0xc87018}))(creek);
    tint(creek, [&](cairo_t* c) {
        for (int i = 0; i < 260; i++) {
            // Flecks grow and spread towards the viewer: at y = 466 they are 3.6 to 18 wide and
            // stray up to 57 from the middle, at y = 640 they are 21 to 105 wide and stray up to
            // 440.
            const double y = random.between(466, 640), wide = (y - 430) * random.between(.1, .5);
            painted(oval({480 + random.between(-1, 1) * (y - 440) * 2.2, y}, wide, wide * .07 + .8), i % 3 ? Colour(0xffffe0, .6) : Colour(0x8c4410, .5))(c);
        }
    });
    creek.put(scene);
    // The first entry sets the types for the whole list, so its numbers need their decimal points;
    // as integers they would make the fields integers.
    for (const auto& [x, foot, high] : {std::tuple{60., 560., 440.}, {160., 560., 300.}, {910., 570., 460.}, {806., 556., 280.}}) {
        Layer tree = scene.blank();
        fir(tree, {x, foot}, high, 0x2c5c50, random);
        innerShadow(tree, {0xffc060, .8}, {x < 480 ? -1.6 : 1.6, 0}, 1.2, 1.2);
        tree.put(scene);
    }
    for (const Point at : Line("250,590 720,600 640,540 330,556")) painted(star(at, 4, 16, 2.4), white)(scene);
    motes(scene, 120, {200, 120}, {760, 600}, {0xffe070, white}, 5);
    grade(scene, .14, 1.1, .08);
    scene.put(under);
}

// A piece of the halo: the bottom of a pan in which gold is washed.
static void swirledPan(cairo_t* c, int number) {
    // Half of a twelfth of a turn, which must match the 12 given to wheelOf, or the pieces gap or
    // overlap. The brightness runs .02, .12, .22, .12 and then repeats; as 12 is a multiple of 4,
    // the wheel closes without a break.
    const double half = pi / 12, bright = .02 + .2 * std::pow(std::sin(number * pi / 4), 2);
    const auto at = [&](double turn, double far) { return LinePoint(polar({0, 0}, turn, far), corner); };
    painted(facet({at(-half, 8), at(-half, 70), at(half, 70), at(half, 8)}), {0xffe8a0, bright})(c);
    for (const double far : {77., 86., 95.}) drawn(arc({0, 0}, far, -half, half), {0xffd860, bright + .2}, 5)(c);
}

// The frame stands 19 outside the given area, and the canvas another 19 outside that, which leaves
// room for the beam that juts out and for the outline. The posts are 25 wide, so they reach 6 into
// the area and hide the edge of the dark panel.
static void mineTimber(cairo_t* c, const Area& at) {
    Figure board(c, at.grown(38));
    const Area box = at.grown(19);
    board.mark(plate(at.grown(4)), around(at.middle(), at.w * .62, {0x50301c, 0x2c1814, 0x140a0c}));
    plank(board,
          facet({{box.x - 3, box.y + box.h - 22},
                 {box.x + box.w + 3, box.y + box.h - 24},
                 {box.x + box.w + 1, box.y + box.h + 2},
                 {box.x - 1, box.y + box.h}}),
          0xa86834);
    for (const double x : {box.x, box.x + box.w - 25}) {
        board.add(matter::wood, facet({{x + 1, box.y}, {x + 24, box.y}, {x + 25, box.y + box.h}, {x, box.y + box.h}}),
                  along({x, 0}, {x + 25, 0}, {0xd89050, 0x8c5024}),
                  drawn(together({curve({{x + 7, box.y}, {x + 9, box.y + box.h}}), curve({{x + 16, box.y}, {x + 14, box.y + box.h}})}), {0x3c1808, .6}, 1.6));
    }
    plank(board, facet({{box.x - 3, box.y - 10}, {box.x + box.w + 2, box.y - 7}, {box.x + box.w + 3, box.y + 21}, {box.x - 2, box.y + 19}}), 0xc88440);
    for (const double x : {box.x + 13, box.x + box.w - 13})
        for (const double y : {box.y + 8, box.y + box.h - 11}) {
            // These signs point both arms of a bracket towards the middle, so one piece of code
            // serves all four corners. The outer bolts sit 6 short of the ends of the arms.
            const double in = x < at.middle().x ? 1 : -1, up = y < at.middle().y ? 1 : -1;
            board.add(matter::forged(metal::iron, 3), together({wire({{x, y}, {x + in * 34, y}}, 12), wire({{x, y}, {x, y + up * 32}}, 12)}), 0xa0a0b0);
            for (const Point bolt : {Point{x, y}, {x + in * 28, y}, {x, y + up * 26}}) rivet(board, bolt, 3.6, metal::steel);
        }
    board.outline({0x200c04, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void goldInTheCreek(cairo_t* c) {
    // The radius stays between 23 and 33, large enough for lumps. The water follows and is
    // translucent, so the lower part of the heap shines through.
    heapOf(56, 76, [](Figure& heap, Point at, int number) { nugget(heap, at, 28 + 5 * std::sin(number * 2.), number * 1.3); })(c);
    Figure water(c, Area{-20, 20, 480, 90});
    water.add(matter::glass, blob("-30,62 | 40,56 100,66 170,60 250,74 330,76 438,92 | 438,120 -30,120 |"),
              down(56, 96, {{0, {0x98f0ff, .75}}, {1, {0x1470a8, .85}}}));
    for (const Point at : Line("40,74 140,80 250,86")) water.mark(drawn(oval(at, 26, 5), {0xffffff, .7}, 1.6));
    place(c, water.canvas, 1);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(12, swirledPan), .shower = [](Figure& figure, double phase) {
                // One full turn per phase, so the nugget ends as it began and can tumble on
                // without a jump.
                nugget(figure, {24, 24}, 19, fullTurn * phase);
                figure.mark(star({18, 17}, 4, 3 + 9 * pulse(phase, 2), 1.6), white);
                figure.outline({0x3c1c04, .9}, 1);
            }, .board = mineTimber,
            .jackpotOrnament = {ornament::fan(19, ornament::crystal({0xffb020, 0xffd860, 0xa050f0})), signs::notched},
            .ground = goldInTheCreek};
}

}  // namespace art::slot_wystravel
