// The scenery of the win celebrations: a full stadium, with all floodlights on the winner and paper falling from the
// stands.
#include "media/paint/Noise.h"
#include "media/parts/Bulbs.h"
#include "media/parts/Cloth.h"
#include "media/parts/Motion.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_ulvarine/Symbols.h"

namespace art::slot_ulvarine {

// Paints the set for a win: a stadium backdrop, a fifth of a football-shaped halo, a scrap of gold
// paper, a scoreboard and a strip of turf. winScenery hands these functions over in one record,
// and they run when its user calls them. The point below ties the backdrop together: the beams end
// there, and both the blue darkness and the pale glow are centred on it.
constexpr Point spotlit{480, 336};

// An array of lamps as wide as a house, and its beam.
static void lampWall(Layer& scene, Point at, double size) {
    // across is the beam's direction, turned a quarter and cut to length 1, so that size and 190
    // are true half widths. From {86, 150} the beam is {394, 186}, about 436 long. The lamps must
    // not stand on spotlit itself, or that length would be 0.
    const Point beam = spotlit - at;
    const Point across = Point{-beam.y, beam.x} * (1 / std::hypot(beam.x, beam.y));
    added(painted(facet({at + across * size, at - across * size, spotlit - across * 190, spotlit + across * 190}),
                  along(at, spotlit, {{0, {0xd0e8ff, .5}}, {.6, {0x90b8ff, .14}}, {1, {0xb0d0ff, .02}}})))(scene);
    Figure lamps(scene, Area{at.x, at.y, 0, 0}.grown(size * 1.6));
    lamps.add(matter::forged(metal::steel, 3), plate(at.x - size, at.y - size * .6, size * 2, size * 1.2, 6), 0x607090);
    for (int i = 0; i < 15; i++) {
        // Five columns and three rows: i = 0 lies .76 size left of the middle and .36 above it, i
        // = 7 exactly in it. The outer lamps reach .92 size sideways, just inside the plate.
        const Point lamp = at + Point{(i % 5 - 2) * .38, (i / 5 - 1) * .36} * size;
        lamps.mark(painted(disc(lamp, size * .16), around(lamp, size * .16, {0xffffff, 0xf0f8ff, 0xa8d0ff})));
    }
    lamps.canvas.put(scene);
    glowSpot(scene, at, size * 2.4, {0xd0e8ff, .8});
}

static void festiveScene(cairo_t* under) {
    Layer scene(under, {0, 0, 960, 640});
    // The stadium is painted 570 high and stretched to 640, so its touchline moves from 420 down
    // to about 472.
    placed([](cairo_t* c) {
        Layer ground(c, {0, 0, 960, 570});
        stadium(ground, true, 96, 420);
        ground.put(c);
    }, {0, 0}, 1, 640 / 570.)(scene);
    // Outside the floodlights, the crowd looks like a sea of blue telephone screens.
    filled(around(spotlit, 640, {{0, {0x3080ff, .2}}, {.4, {0x1c48b8, .6}}, {1, {0x142890, .78}}}))(scene);
    // The flashes and the papers further down draw from one seeded sequence, so another number of
    // flashes also moves the papers.
    SeededRandom random(9);
    for (int i = 0; i < 90; i++) {
        const Point at{random.between(0, 960), random.between(150, 440)};
        painted(star(at, 4, random.between(4, 9), 1.4), {0xffffff, random.between(.5, 1)})(scene);
        if (i % 3 == 0) glowSpot(scene, at, 14, {0xd8e8ff, .7});
    }
    painted(disc(spotlit, 260), fading(spotlit, 260, {0xc8e0ff, .55}))(scene);
    for (const auto& [at, size] : {std::pair{Point{86, 150}, 50.}, {Point{874, 150}, 50.}, {Point{300, 106}, 34.}, {Point{660, 106}, 34.}})
        lampWall(scene, at, size);
    Figure paper(scene);
    const Colour colours[] = {0xffd028, 0xf03048, 0xffffff, 0x38a0ff};
    for (int i = 0; const double x : {190., 392., 560., 764.}) {  // falling streamers
        Line path;
        // Lengths lie between 160 and 300. Over its nine points a streamer also drifts 72 units
        // outwards, away from the middle of the scene.
        const double length = 230 + 70 * std::sin(x);
        for (int k = 0; k < 9; k++) path.push_back({x + 24 * std::sin(k * 1.7 + x) + k * (x < 480 ? -9. : 9.), -20 + length * k / 8});
        ribbon(paper, path, 11, colours[i++ % 4]);
    }
    place(scene, paper.canvas, 4);
    for (int i = 0; i < 220; i++) {
        const Point at{random.between(0, 960), random.between(0, 600)};
        painted(turned(plate(at.x, at.y, random.between(5, 12), 5), at, random.between(0, pi)), colours[i % 4])(scene);
    }
    grade(scene, .14, 1.1, .08);
    scene.put(under);
}

// A piece of the halo: one of the panels around the middle panel of a football.
static void ballPanel(cairo_t* c, int) {
    // One unit of fifths is a fifth of a turn. The seam's last branch ends at .73, which is -.27
    // in the next panel, and so meets that panel's corner.
    const auto at = [](double fifths, double out) { return LinePoint(polar({0, 0}, fifths * fullTurn / 5, out), corner); };
    painted(facet({{0, 0}, at(-.5, 31), at(.5, 31)}), {0xe8f4ff, .3})(c);
    painted(facet({at(0, 62), at(.27, 80), at(.17, 98), at(-.17, 98), at(-.27, 80)}), {0xe8f4ff, .34})(c);
    drawn(together({curve({at(.5, 31), at(.5, 56)}), curve({at(.5, 56), at(.27, 80)}), curve({at(.5, 56), at(.73, 80)})}), {0xffffff, .5}, 3)(c);
}

static void goldPaper(cairo_t* c) {
    painted(facet("-18,-9 16,-12 19,8 -15,12"), along({-18, -10}, {18, 10}, {0xfff4b0, 0xffc020, 0xf08010}))(c);
    drawn(facet("-18,-9 16,-12 19,8 -15,12"), {0x6c2c04, .7}, 1.4)(c);
}

static void scoreboard(cairo_t* c, const Area& at) {
    Figure board(c, at.grown(36));
    const Area box = at.grown(19);
    board.add(matter::forged(metal::steel, 6), plate(box, 9), 0x90a0c0);
    board.mark(plate(at.grown(6), 5), 0x0c1018);
    board.mark(painted(plate(at.grown(2), 4), around(at.middle(), at.w * .6, {0x10203c, 0x0a1428, 0x050a14}), [&](cairo_t* c) {
        for (double y = at.y + 4; y < at.y + at.h; y += 9)  // the scoreboard's unlit lamps
            for (double x = at.x + 4; x < at.x + at.w; x += 9) painted(disc({x, y}, 1.7), {0x5080c0, .26})(c);
    }));
    // A box 440 wide gives 10 steps and so 11 bulbs in a row, 41.2 apart. The box must be at least
    // 44 wide, because the number of steps is a divisor below.
    const int lamps = int(box.w / 44);
    for (int i = 0; i <= lamps; i++)
        for (const double y : {box.y + 6, box.y + box.h - 7}) {
            const Point lamp{box.x + 14 + i * (box.w - 28) / lamps, y};
            bulb(board, lamp, 6, i % 2 ? 0xffe050 : 0xffffff);
            board.lamp(lamp, 17, {0xffe890, .6});
        }
    board.outline({0x040814, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void cupTurf(cairo_t* c) {
    Figure turf(c, Area{-20, -40, 480, 140});
    turf.add(matter::leaf, blob("-30,26 | 60,30 170,50 290,70 430,92 | 430,120 -30,120 |"), down(20, 96, {0x78e048, 0x2c9c30, 0x0c5020}));
    SeededRandom random(4);
    for (int i = 0; i < 300; i++) {
        // The blades follow the upper edge of the turf, which falls to the right: 28 at x = 0, but
        // 28 + 41.6 + 20 = 89.6 at x = 400.
        const double x = random.between(-20, 420), y = 28 + x * x * .00026 + x * .05 + random.between(0, 56);
        turf.mark(leaf({x, y + 8}, {x + random.between(-5, 5), y - random.between(6, 16)}, 2.2), mix(0x1c7c28, 0xc8ff70, random.between(0, 1)));
    }
    ribbon(turf, "150,66 190,52 214,72 250,60 282,82 320,78", 12, 0xf03048);
    ribbon(turf, "-10,70 40,86 90,68 140,90 190,84", 13, 0xffd028);
    football(turf, {62, 36}, 34, white, 0x1c2038, .4);
    turf.outline({0x04200c, .9}, 1.2);
    place(c, turf.canvas, 3);
}

WinScenery winScenery() { return {.scene = festiveScene, .halo = wheelOf(5, ballPanel), .shower = tumbling(goldPaper), .board = scoreboard,
                                  .jackpotOrnament = {ornament::fan(17, ornament::fold({hue::blue, {0xfff0a0, 0xffc020, 0xa06808}}, matter::silk, white)), signs::arched},
                                  .ground = cupTurf}; }

}  // namespace art::slot_ulvarine
