// The scenery of the win celebrations: a harbour in space, whose cranes are lit by a captured comet.
#include "media/paint/Noise.h"
#include "media/parts/Bulbs.h"
#include "media/parts/Motion.h"
#include "media/parts/Panels.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_talmerosk/Symbols.h"

namespace art::slot_talmerosk {

// The comet's middle, shared by the sky's light, the start of the tail and the glow, so that they
// stay on one point.
constexpr Point core{480, 336};

// A mast with its boom, from which a lamp hangs.
static void harbourCrane(Figure& crane) {
    // Builds a lattice beam from two parallel bars, wide apart, and a zigzag between them. The
    // number of fields is rounded down and they are stretched to fit: the mast is 544 long and 44
    // wide, which gives 12. A beam shorter than its width gets no zigzag.
    const auto truss = [&](Point from, Point to, double wide) {
        const Point across = dial(angleOf(from, to), wide / 2);
        std::vector<Shape> bars{wire({from + across, to + across}, 7), wire({from - across, to - across}, 7)};
        const int fields = int(distance(from, to) / wide);
        for (int i = 0; i < fields; i++) {
            // The side alternates, so a strut starts on the bar where the one before it ended.
            const double side = i % 2 ? 1 : -1;
            bars.push_back(wire({between(from, to, double(i) / fields) + across * side, between(from, to, (i + 1.) / fields) - across * side}, 4));
        }
        crane.add(matter::cast(metal::steel), together(bars));
    };
    truss({66, 640}, {66, 96}, 44);
    truss({20, 128}, {262, 128}, 28);
    crane.add(matter::cast(metal::steel), together({wire({{66, 70}, {250, 122}}, 4), wire({{66, 70}, {-20, 120}}, 4)}));
    crane.add(matter::porcelain, plate(28, 150, 76, 54, 10), 0xd8e4ff, painted(plate(40, 162, 52, 20, 5), 0xffe080));
    crane.mark(drawn(curve({{236, 140}, {236, 186}}), 0xa8c0e8, 3));
    crane.add(matter::lacquered, plate(214, 186, 44, 34, 8), 0xff7038, painted(plate(214, 198, 44, 8), 0xfff0c0));
}

static void festiveScene(cairo_t* under) {
    Layer scene(under, {0, 0, 960, 640});
    sky(scene, {0x060220, 0x180a50, 0x3c1888, 0x180a48}, {core, 0x58d8ff, 1}, {.colour = 0x7a34d0, .amount = .4, .stretch = 1.4, .lowest = 640});
    stars(scene, 260, 600);
    // The tail gets its own layer so that the blur spares sky and stars, and its strands are mixed
    // before their light is added to the scene.
    Layer tail = scene.blank();
    // Eleven strands fan out from the comet, 74 wide in the middle and 34 at the outermost. For a
    // negative odd i the remainder is -1, which still counts as odd, so the colours alternate on
    // both sides.
    for (int i = -5; i <= 5; i++)
        painted(strand({core, {690 + i * 6., 190 + i * 20.}, {1010 + i * 10., -10 + i * 46.}}, 70, 74 - std::abs(i) * 8.),
                along(core, {980, 20}, {{0, {0xf0ffff, .4}}, {.4, {0x48d8ff, .26}}, {.8, {i % 2 ? 0xa050ffu : 0x40a0ffu, .2}}, {1, {0xff60d0, .12}}}))(tail);
    blur(tail, 7);
    tail.put(scene, 1, CAIRO_OPERATOR_ADD);
    // A planet below the harbour, whose edge is lit by the comet.
    constexpr Point globe{480, 1490};
    painted(disc(globe, 1010), around(globe, 1010, {{0, 0x0c1450}, {.9, 0x0c1c68}, {.97, 0x1c50b0}, {1, 0x80f0ff}}))(scene);
    SeededRandom random(4);
    for (int i = 0; i < 240; i++) {
        const double x = random.between(0, 960), y = random.between(530, 640);
        painted(disc({x, y}, random.between(.8, 2)), {0xffd880, .8})(scene);
    }
    painted(disc(core, 230), fading(core, 230, {0xd8fcff, 1}))(scene);
    painted(disc(core, 92), around(core, 92, {{0, 0xffffff}, {.6, 0xf0ffff}, {.86, 0xa0f0ff}, {1, {0x58d0ff, 0}}}))(scene);
    Figure crane(scene);
    harbourCrane(crane);
    // The shade is heaviest at the left and eases towards the boom's end, which is nearer the
    // comet. It has to be finished before the crane is placed, since the second pier uses the same
    // canvas.
    tint(crane.canvas, filled(along({0, 0}, {280, 0}, {{0, {0x100840, .8}}, {1, {0x281870, .4}}})));
    innerShadow(crane.canvas, {0x90f0ff, .9}, {-1, -1}, 1.2, 1.5);
    place(scene, crane.canvas);
    placed(mirrored([&](cairo_t* c) { place(c, crane.canvas); }, 480), {275, 130}, .72, .84)(scene);  // the next pier
    // The last two lamps are the first two carried over to the mirrored crane: {66, 70} goes to x
    // = (960 - 66) * .72 + 275 = 919 and y = 70 * .84 + 130 = 189. They have to be worked out
    // again if the crane or its placing changes.
    for (const Point lamp : Line("66,70 236,204 797,301 919,189")) glowSpot(scene, lamp, 46, {0xff7040, .9});
    grade(scene, .14, 1.12, .08);
    scene.put(under);
}

// The halo: three orbits, each with a body that leaves a trail of light.
static void orbits(cairo_t* c) {
    Layer light(c);
    for (const auto& [radius, start, colour] : {std::tuple{44., .4, 0x70f0ffu}, {68., 2.8, 0xff80e0u}, {90., 5., 0xffe080u}}) {
        drawn(disc({0, 0}, radius), {0xb0e8ff, .4}, 2.4)(light);
        // The trail runs back from the body in 18 pieces. They are .12 long but only .1 apart, so
        // the overlap closes the gaps; width and strength fall from piece to piece.
        for (int i = 0; i < 18; i++) drawn(arc({0, 0}, radius, start - i * .1 - .12, start - i * .1), alpha(colour, .8 * (1 - i / 18.)), 7 - i * .3)(light);
        painted(disc(polar({0, 0}, start, radius), 8), around(polar({0, 0}, start, radius), 8, {{0, {0xffffff, .9}}, {1, alpha(colour, .7)}}))(light);
    }
    light.put(c);
}

static void brightStar(cairo_t* c) {
    painted(disc({0, 0}, 22), fading({0, 0}, 22, {0x58d8ff, .5}))(c);
    const Shape five = star({0, 0}, 5, 17, 8.4);
    // The strokes are centred on the star's edge and the fill covers their inner halves. What
    // remains is a light rim of 1.2 inside a dark one of 1.3.
    drawn(five, 0x1c3ca0, 5)(c);
    drawn(five, 0xfff0a0, 2.4)(c);
    painted(five, around({-3, -4}, 20, {0xfffff0, 0xffe870, 0xffb020}))(c);
}

static void airlock(cairo_t* c, const Area& at) {
    // The figure is 16 larger than the hull on each side, which leaves room for the outline and
    // the glow of the lamps.
    Figure board(c, at.grown(36));
    const Area hull = at.grown(20);
    const auto bevelled = [](const Area& a, double cut) {
        return facet({{a.x + cut, a.y}, {a.x + a.w - cut, a.y}, {a.x + a.w, a.y + cut}, {a.x + a.w, a.y + a.h - cut}, {a.x + a.w - cut, a.y + a.h},
                      {a.x + cut, a.y + a.h}, {a.x, a.y + a.h - cut}, {a.x, a.y + cut}});
    };
    board.add(matter::forged(metal::silver, 5), bevelled(hull, 34), 0xb8c8f0);
    board.add(matter::enamel, bevelled(hull.grown(-6), 31), 0xffc828, [&](cairo_t* c) {  // warning stripes
        // A stripe leans right by the hull's height, so the first has to start that far to the
        // left or the upper left corner would stay bare. The next panel covers the middle, which
        // leaves the stripes as a border 12 wide.
        for (double x = hull.x - hull.h - 40; x < hull.x + hull.w; x += 40)
            painted(facet({{x, hull.y + hull.h}, {x + 20, hull.y + hull.h}, {x + 20 + hull.h, hull.y}, {x + hull.h, hull.y}}), 0x241c40)(c);
    });
    board.add(matter::forged(metal::silver, 3), bevelled(at.grown(2), 24), 0x90a0d0);
    board.mark(bevelled(at.grown(-4), 20), around(at.middle(), at.w * .6, {0x182c78, 0x0c1650, 0x060a2c}));
    board.mark(drawn(bevelled(at.grown(-7), 19), {0x48d8ff, .7}, 2));
    // The hull is 20 larger than the board's area, so 21 sets the lamps 1 inside the corners of
    // that area.
    for (const double x : {hull.x + 21, hull.x + hull.w - 21})
        for (const double y : {hull.y + 21, hull.y + hull.h - 21}) {
            bulb(board, {x, y}, 9, 0x58f0ff);
            board.lamp({x, y}, 30, {0x58e8ff, .7});
        }
    board.outline({0x080420, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void moonDust(cairo_t* c) {
    Figure dust(c, Area{-20, -30, 480, 130});
    const auto dune = [&](const char* line, const Tones& tones) { dust.add(matter::stone, blob(line), down(8, 96, tones)); };
    const auto crater = [&](Point at, double wide) {
        dust.add(matter::stone, oval(at, wide, wide * .34), 0xe8dcff);
        // The floor is flatter than the rim and a little lower, so more of the far wall shows: for
        // a width of 32, about 5.1 above and 1.9 below.
        dust.mark(oval(at + Point{0, wide * .05}, wide * .78, wide * .23), down(at.y - wide * .2, at.y + wide * .25, {0x382c64, 0x9c8cc8}));
    };
    dune("-30,14 | 50,8 130,34 230,60 340,82 440,92 | 440,120 -30,120 |", {0xf4ecff, 0xb0a0d8, 0x5c4c90});
    crater({66, 32}, 32);
    crater({196, 66}, 26);
    dune("-30,52 | 40,54 120,70 200,84 300,94 | 300,120 -30,120 |", {0xffffff, 0xc8b8e8, 0x7464a8});
    crater({112, 80}, 18);
    SeededRandom random(3);
    for (int i = 0; i < 12; i++) {
        const double x = random.between(0, 330), size = random.between(4, 11);
        // The term x * .2 lets the stones follow the slope: y lies between 26 and 40 at x = 0, and
        // between 92 and 106 at x = 330.
        dust.add({.relief = Relief::chiselled, .edge = 5, .depth = .9, .gloss = .1}, star({x, 20 + x * .2 + random.between(6, 20)}, 6, size, size * .8),
                 0x9484c0);
    }
    dust.outline({0x181040, .9});
    place(c, dust.canvas, 3);
}

WinScenery winScenery() { return {.scene = festiveScene, .halo = orbits, .shower = tumbling(brightStar), .board = airlock,
                                  .jackpotOrnament = {ornament::fan(21, ornament::ray(metal::chrome)), signs::cut},
                                  .ground = moonDust}; }

}  // namespace art::slot_talmerosk
