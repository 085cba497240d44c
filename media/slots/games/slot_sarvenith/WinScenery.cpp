// The scenery of the win celebrations: a dragon with spread wings, who stands in lava. Fire shines through the wings.
#include "media/paint/Noise.h"
#include "media/parts/Fittings.h"
#include "media/parts/Motion.h"
#include "media/parts/Panels.h"
#include "media/parts/Scales.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/slots/games/slot_sarvenith/Symbols.h"

namespace art::slot_sarvenith {

// One centre serves the wing colours, the light in the sky, the bright disc and the lamp over the
// lava. Moving it moves them all together, but the wings are mirrored about x 480 on their own.
constexpr Point fire{480, 336};

// Draws each wing as one glowing membrane with dark bones on top. `at` takes x as a distance from
// the middle line: 226 gives 706 for side 1 and 254 for side -1.
static void spreadWings(Figure& dragon) {
    for (const double side : {-1., 1.}) {
        const auto at = [&](double x, double y, bool sharp = false) { return LinePoint{480 + side * x, y, sharp}; };
        const LinePoint wrist = at(226, 88);
        // These four tips repeat corners of the membrane's outline below. Change both together, or
        // the finger bones end off the edge of the skin.
        const LinePoint tips[] = {at(478, 118), at(484, 254), at(388, 366), at(254, 428)};
        dragon.mark(blob({at(10, 300, corner), at(60, 208), at(136, 146), at(226, 88, corner), at(360, 78), at(478, 118, corner), at(424, 184),
                          at(484, 254, corner), at(404, 280), at(388, 366, corner), at(306, 352), at(254, 428, corner), at(150, 390), at(10, 410, corner)}),
                    around(fire, 500, {{0, 0xfff0a0}, {.22, 0xffb838}, {.5, 0xf05830}, {.8, 0xb02050}, {1, 0x701860}}));
        for (int i = 0; i < 4; i++) {
            // The middle of each bone is pushed outwards and up, less for each lower finger. For
            // side 1 and i 0, the midpoint of 706,88 and 958,118 is 832,103, and the bend lies at
            // 840,91.
            const Point bend = between(wrist, tips[i], .5) + Point{side * 8, -12. + i * 3};
            dragon.add(matter::hide, strand({wrist, bend, tips[i]}, 15, 3), 0x4c1014);
        }
        dragon.add(matter::hide, strand({at(16, 420), at(46, 300), at(140, 146), wrist}, 120, 20), 0x4c1014);
        dragon.add(matter::horn, leaf(wrist, wrist + Point{side * 12, -44}, 8), 0x301018);
    }
}

// Paints from back to front: sky and fire, then wings, neck and head, then the lava, which covers
// the foot of the neck, and last the mist, smoke and sparks. Wings and neck are separate figures,
// so that the neck can be darkened without dulling the wings.
static void festiveScene(cairo_t* under) {
    Layer scene(under, {0, 0, 960, 640});
    sky(scene, {{0, 0x281868}, {.28, 0x7838a8}, {.55, 0xf07878}, {1, 0xffc868}}, {fire, 0xffd078, 1},
        {.colour = 0xa050a0, .amount = .45, .stretch = 2, .lowest = 430, .seed = 6});
    painted(disc(fire, 280), fading(fire, 280, {0xfff0a0, .95}))(scene);
    Figure dragon(scene);
    spreadWings(dragon);
    Figure neck(scene);
    const Line spine{{480, 700}, {490, 470}, {494, 340}, {478, 236}, {428, 166}, {352, 150}, {304, 158}};
    for (const Point at : placesAlong(spine, 24)) neck.add(matter::horn, leaf(at + Point{14, 4}, at + Point{56 - at.y * .03, -20}, 12), 0x208878);
    neck.add(matter::hide, strand(spine, 250, 34), 0xe87428, [&](cairo_t* c) {
        scales({250, 150}, {640, 640}, 13, 1.5, [](Point) { return Colour(0xc85018); })(c);
        // The belly is the spine moved left, further at the foot than near the head. A node at y
        // 470 moves by 6 + 38 * 300 / 520, about 28 units. The rungs take the same line and widths
        // as the belly strand, so keep the two calls in step.
        Line belly = spine;
        for (LinePoint& node : belly) node.x -= lerp(6, 44, (node.y - 170) / 520);
        painted(strand(belly, 120, 14), 0xffd890)(c);
        drawn(rungs(belly, 120, 14, 26), 0xa85018, 2.4)(c);
    });
    constexpr Point head{296, 140};  // the dragon's head, above the amount won
    dragonHead(neck, head, 1.42, .42);
    // Darkens neck and head to a near silhouette against the fire. The bright edge must follow the
    // tint, which would otherwise dull it too.
    tint(neck.canvas, filled({0x3c0c1c, .74}));
    innerShadow(neck.canvas, {0xffc860, .95}, {0, 0}, 2.2, 1.6);
    dragon.lay(neck.canvas);
    place(scene, dragon.canvas);
    // These spots go straight on the scene, after the tint, and so keep their full brightness.
    // Their offset from `head` belongs to the head's size of 1.42.
    for (const double size : {26., 8.}) glowSpot(scene, head - Point{13, 11}, size, {0xffe060, 1});
    Layer lava(scene, {0, 440, 960, 200});  // the lava in which the dragon stands
    sea(lava, {.horizon = 440, .bottom = 640, .far = 0xffa038, .near = 0x902050, .lamp = fire, .light = 0xfff0a0});
    lava.put(scene);
    mist(scene, 410, 470, 0xffc060, .7);
    for (const auto& [x, seed] : {std::pair{60., 4}, {900., 9}})
        vapour(scene, {.middle = {x, 60}, .halfWidth = 190, .halfHeight = 70, .lit = 0xf090b0, .shaded = 0x482070, .strength = .8, .seed = seed});
    motes(scene, 170, {0, 60}, {960, 600}, {0xffa030, 0xffe080}, 5, 3);
    grade(scene, .14, 1.1, .08);
    scene.put(under);
}

// A piece of the halo: rows of glowing scales, as on the dragon's back.
static void burningScales(cairo_t* c, int number) {
    // Odd pieces have scales at 44 and 74.8, even ones at 58 and 98.6, so that the rows of
    // neighbouring pieces are staggered. Each scale grows with its distance while its strength
    // falls, from about .33 at 44 to .22 at 98.6.
    for (double far = number % 2 ? 44 : 58; far < 100; far *= 1.7)
        painted(moved(turned(scaled(blob("0,-.5 .5,-.4 | .42,.14 0,.58 | -.42,.14 -.5,-.4 |"), {0, 0}, far * .4, far * .62), {0, 0}, -pi / 2), {far * .86, 0}),
                along({far * .5, 0}, {far * 1.2, 0}, {{0, {0xff8020, 0}}, {1, {0xffe890, .42 - far * .002}}}))(c);
}

static void ember(cairo_t* c) {
    painted(disc({0, 0}, 21), fading({0, 0}, 21, {0xff7020, .6}))(c);
    painted(facet("-10,-3 -2,-9 8,-5 10,4 0,9 -8,5"), around({-2, -2}, 12, {0xfffbd0, 0xffb030, 0xe03c08}))(c);
}

// The board for the amount won: charred wood that glows in its cracks.
static void charredBoard(cairo_t* c, const Area& at) {
    Figure board(c, at.grown(36));
    const double left = at.x - 14, right = at.x + at.w + 14, top = at.y - 14, foot = at.y + at.h + 14;
    board.add(matter::forged(metal::iron, 8), plate(left, top, right - left, foot - top, 8), 0x8c8088, [&](cairo_t* c) {
        // The fixed seed gives the same cracks at each drawing. All cracks draw from this one
        // generator in turn, so another loop or a changed order alters those that follow.
        SeededRandom random(4);
        // A crack has six steps, each off course by up to 7 units both ways. The wide red stroke
        // goes first and shows as a glow beside the narrow yellow one.
        const auto crack = [&](Point from, Point step) {
            Line path{from};
            for (int i = 0; i < 6; i++) path.push_back({path.back() + step + Point{random.between(-7, 7), random.between(-7, 7)}, corner});
            drawn(curve(path), {0xd83008, .9}, 4)(c);
            drawn(curve(path), 0xffd060, 1.6)(c);
        };
        for (double x = left + 30; x < right - 60; x += 120)
            for (const double y : {top + 8, foot - 8}) crack({x + random.between(0, 40), y}, {10, 0});
        for (double y = top + 40; y < foot - 50; y += 96)
            for (const double x : {left + 8, right - 8}) crack({x, y}, {0, 9});
    });
    // The dark field starts 19 units inside the plate's edge and covers cracks that wander
    // inwards, which keeps the ground for the amount calm.
    field(board.canvas, at.grown(-5), 6, {0x8c3818, 0x280c10, 0x0e0406});
    for (const double x : {left + 9, right - 9})
        for (const double y : {top + 9, foot - 9}) rivet(board, {x, y}, 7, metal::bronze);
    board.outline({0x100408, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void lavaCrust(cairo_t* c) {
    painted(blob("-20,6 | 90,30 210,56 320,76 430,90 | 430,110 -20,110 |"), down(6, 90, {0xfff0a0, 0xff9020, 0xd83008}))(c);
    heapOf(54, 72, [](Figure& heap, Point at, int number) {
        Line edge;
        // Seven corners, 20 to 30 units from the middle. `number` turns the ring and shifts the
        // sine, so that the lumps differ without any random numbers, and its remainder by 3 picks
        // one of three shades.
        for (int i = 0; i < 7; i++) edge.push_back(LinePoint(polar(at, i * fullTurn / 7 + number, 25 + 5 * std::sin(number * 3. + i * 2)), true));
        heap.add({.relief = Relief::chiselled, .edge = 12, .depth = .9, .gloss = .15}, facet(edge), mix(0x2c1c24, 0x5c3430, number % 3 / 2.),
                 drawn(curve({LinePoint(edge[0], true), LinePoint(at, true), LinePoint(edge[3], true)}), {0xff7018, .9}, 2.6));
    })(c);
}

WinScenery winScenery() {
    // An even number of pieces suits burningScales, which alternates between odd and even ones.
    return {.scene = festiveScene, .halo = wheelOf(16, burningScales), .shower = tumbling(ember), .board = charredBoard,
            .jackpotOrnament = {ornament::fan(15, ornament::tongue({0xfff0a0, 0xff8010, 0xc01808})), signs::cut},
            .ground = lavaCrust};
}

}  // namespace art::slot_sarvenith
