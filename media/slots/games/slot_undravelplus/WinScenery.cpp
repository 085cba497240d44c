// The scenery of the win celebrations: a golden phoenix spreads his wings over a whole theatre stage.
#include "media/parts/Architecture.h"
#include "media/parts/Cloth.h"
#include "media/parts/Motion.h"
#include "media/parts/Panels.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_undravelplus/Symbols.h"

namespace art::slot_undravelplus {

// Middle of both the background glow and the rays; moving it moves both.
constexpr Point limelight{480, 336};

static void goldenPhoenix(Figure& bird) {
    for (const double side : {-1., 1.})
        phoenixWing(bird, {480 + side * 36, 330}, side, 500, 1.5);
    // The crest leans to one side: the angles run from -.48 to 1.08, and the middle plume is
    // longest with 62 against 47 at the ends. For a negative odd i, i % 2 is -1, which still
    // counts as true, so the colours alternate on both sides.
    for (int i = -3; i <= 3; i++) {  // the plumes on the phoenix's head
        const Point tip = Point{470, 128} + dial(i * .26 + .3, 62 - std::abs(i) * 5.);
        bird.add(matter::silk, strand({{474, 146}, between({474, 146}, tip, .6) + Point{i * 3., 0}, tip}, 4, 6), 0xffc840);
        bird.add(matter::enamel, disc(tip, 9), i % 2 ? 0x20b8a8 : 0xe82848);
        bird.add(matter::cast(metal::gold), disc(tip, 4));
    }
    const Line neck{{480, 620}, {486, 420}, {500, 296}, {508, 232}, {488, 184}, {472, 160}};
    bird.add(matter::feather, strand(neck, 150, 25), down(140, 400, {0xffe070, 0xff9020, 0xd83818}), [&](cairo_t* c) {
        // The arcs grow with the width of the neck: radius 20 at y = 160, 112 at y = 620.
        for (const Point at : placesAlong(neck, 12)) drawn(arc(at, 20 + (at.y - 160) * .2, .2, pi - .2), {0xa03808, .6}, 2.4)(c);
    });
    bird.add(matter::feather, blob("434,154 452,132 482,130 502,148 500,172 478,184 450,174"), around({460, 142}, 60, {0xfff4b0, 0xffc838, 0xe87818}));
    bird.add(matter::horn, blob("446,148 | 414,152 404,166 | 424,166 446,170 |"), 0xd83020);
    bird.mark(leaf({452, 154}, {474, 146}, 5.4, -2), 0x3c0818);
    bird.mark(disc({462, 150}, 2.4), white);
}

static void festiveScene(cairo_t* under) {
    Layer scene(under, {0, 0, 960, 640});
    filled(around(limelight, 620, {{0, 0xff9858}, {.2, 0xc02c3c}, {.5, 0x600c34}, {1, 0x1c0418}}))(scene);
    rays(scene, limelight, 0xffb870, .4, 560);
    Figure bird(scene);
    goldenPhoenix(bird);
    bird.outline({0x400810, .8}, 1.2);
    // Without an offset the shadow becomes a golden halo around the bird. It has to be drawn
    // before the bird is placed, or it would lie over the feathers.
    shadow(scene, bird.canvas, {0xffc050, .9}, {0, 0}, 16, 1.4);
    place(scene, bird.canvas);
    Figure stage(scene);
    stage.add(matter::wood, plate(-10, 500, 980, 150), down(500, 640, {0xffc078, 0x9c4820, 0x501c10}), [](cairo_t* c) {
        for (double x = -500; x < 1500; x += 84) drawn(curve({{480 + (x - 480) * .6, 498}, {x, 640}}), {0x401008, .6}, 2.4)(c);
    });
    for (const bool right : {false, true}) curtain(stage, right ? 800 : -30, right ? 990 : 160, -20, 600, 0xc0142c, right);
    // The stage is placed over the bird, so its floor hides the lower end of the neck, which runs
    // on to y = 620.
    place(scene, stage.canvas, 8);
    glowSpot(scene, {480, 520}, 300, {0xffb060, .5});
    motes(scene, 90, {100, 60}, {860, 500}, {0xffe8a0, white}, 5);
    grade(scene, .14, 1.08, .08);
    scene.put(under);
}

static void fanPleat(cairo_t* c, int number) {
    // A pleat is pi / 10 wide, so the 20 that winScenery asks of wheelOf close the circle exactly;
    // change both together. Their number should stay even, as long and short pleats take turns.
    const double half = pi / 20, far = number % 2 ? 98 : 94;
    const auto at = [&](double turn, double out) { return LinePoint(polar({0, 0}, turn, out), corner); };
    painted(facet({at(-half, 16), at(-half, far), at(half, far), at(half, 16)}),
            around({0, 0}, 98,
                   number % 2 ? Tones{{0, {0xffffff, 0}}, {.7, {0xffe8a8, .08}}, {1, {0xffc840, .3}}}
                              : Tones{{0, {0xffb0c0, 0}}, {.7, {0xff6888, .06}}, {1, {0xffc840, .2}}}))(c);
    drawn(curve({at(half, 12), at(half, 97)}), {0xfff4d0, .4}, 1.2)(c);
}

static void thrownFan(cairo_t* c) {
    constexpr Point pivot{0, 12};
    const auto at = [&](double fold, double far) { return LinePoint(polar(pivot, -pi / 2 + fold * .27, far), corner); };
    // Goes along the outer edge and back along the inner one in steps of one fold. The bounds used
    // below end in .5, which a double holds exactly, so both loops reach their last point.
    const auto pleats = [&](double from, double to, double inner, double outer) {
        Line edge;
        for (double fold = from; fold <= to; fold++) edge.push_back(at(fold, outer));
        for (double fold = to; fold >= from; fold--) edge.push_back(at(fold, inner));
        return facet(edge);
    };
    drawn(pleats(-3.5, 3.5, 0, 23), 0x5c0828, 3)(c);
    for (int i = -3; i <= 3; i++) painted(pleats(i - .5, i + .5, 0, 23), i % 2 ? 0xff5890 : 0xffc8dc)(c);
    painted(pleats(-3.5, 3.5, 18.5, 23), 0xffd050)(c);
    painted(disc(pivot, 2.6), 0xffd050)(c);
}

// The board for the amount won: the front of a small stage, with cloth that is gathered above and tassels at its posts.
static void stageFront(cairo_t* c, const Area& at) {
    Figure board(c, at.grown(38));
    const Area box = at.grown(17);
    board.add(matter::forged(metal::gold, 6), plate(box, 6));
    board.add(matter::enamel, drawn(plate(at.grown(7), 5), 0xc01430, 9));
    field(board.canvas, at.grown(-2), 4, {0xa02858, 0x38082c, 0x1c0418});
    // Fits as many swags as can have at least 74 units each: a box 500 wide gets 6 of 83.3. A box
    // narrower than 74 gets none, and the loop doesn't run.
    const int swags = int(box.w / 74);
    const double wide = box.w / swags;
    for (int i = 0; i < swags; i++) {
        const double x = box.x + i * wide, y = box.y - 8;
        board.add(matter::silk,
                  blob({{x - 2, y, corner}, {x + wide + 2, y, corner}, {x + wide * .84, y + 21}, {x + wide / 2, y + 30}, {x + wide * .16, y + 21}}),
                  down(y, y + 30, {0xff6058, 0xc81028, 0x780818}),
                  drawn(together({arc({x + wide / 2, y - 18}, 30, .6, pi - .6), arc({x + wide / 2, y - 16}, 38, .6, pi - .6)}), {0x58040c, .5}, 2));
        board.add(matter::cast(metal::gold),
                  wire({{x, y + 6}, {x + wide * .2, y + 24}, {x + wide / 2, y + 31}, {x + wide * .8, y + 24}, {x + wide, y + 6}}, 4));
    }
    // The bar follows the swags and covers their upper edge: it reaches from 13 to 2 above the
    // box, and they begin 8 above it.
    board.add(matter::forged(metal::gold, 3), plate(box.x - 4, box.y - 13, box.w + 8, 11, 5));
    for (const double x : {box.x + 2, box.x + box.w - 2}) silkTassel(board, {x, box.y + 24}, 52, 0xffc030);
    board.outline({0x200408, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void thrownFlowers(Figure& heap, Point at, int number) {
    const Colour colours[] = {0xff5090, 0xffffff, 0xe81c3c, 0xffc838, 0xff90c0};
    // The leaf comes first and, at 42 long, sticks out from under a flower of 28 or 27. Its
    // direction follows from the number, so the leaves scatter without random numbers.
    greenLeaf(heap, at, at + dial(number * 2.3, 42), 11);
    // Every third flower is a rose while the colours repeat after five, so the same pair returns
    // after 15. number must not be negative, as it indexes the table.
    if (number % 3 == 0) return rose(heap, at, 28, colours[number % 5], number);
    blossom(heap, at, 27, colours[number % 5], 6, number);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(20, fanPleat), .shower = tumbling(thrownFan), .board = stageFront,
            .jackpotOrnament = {ornament::fan(19, ornament::plume({{0xffe060, 0xff7a10, 0xa01808}, {0xff9070, 0xd82030, 0x600818}})), signs::pointed},
            .ground = heapOf(54, 74, thrownFlowers)};
}

}  // namespace art::slot_undravelplus
