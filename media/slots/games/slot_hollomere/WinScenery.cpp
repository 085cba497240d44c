// The scenery of the win celebrations: the inside of a hive, with full honeycombs.
#include "media/parts/Plants.h"
#include "media/parts/CelebrationParts.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_hollomere/Symbols.h"

namespace art::slot_hollomere {

// The cells line a round shaft that leads into the light. With every row they are nearer, and larger.
static void festiveScene(cairo_t* under) {
    constexpr Point light{480, 320};
    constexpr int inARow = 14;
    // Fourteen cells fill the circle. A hexagon is the root of 3 times its radius wide, so half is
    // the radius of a cell, measured as an angle: about .26.
    constexpr double wide = 2 * pi / inARow, half = wide / 1.7320508;
    Layer scene(under, {0, 0, 960, 640});
    filled(around(light, 620, {{0, 0xfffbd8}, {.16, 0xffe070}, {.5, 0xe08c18}, {.78, 0x84400c}, {1, 0x381408}}))(scene);
    Figure comb(scene);
    comb.contact.strength = 0;
    for (int row = 0; row < 8; row++) {
        // Depth is the logarithm of the distance from the light. Rows stand 1.5 radii apart, as in
        // a flat honeycomb, so each row lies about 1.48 times as far out as the one before: 62,
        // 91, 135 and so on.
        const double depth = std::log(62.) + row * 1.5 * half, share = row / 7.;
        for (int i = 0; i < inARow; i++) {
            // Odd rows are shifted by half a cell, so that they fit into the gaps of their
            // neighbours.
            const double angle = (i + row % 2 * .5) * wide;
            const auto cell = [&](double size) {
                Line edge;
                for (int side = 0; side < 6; side++)
                    edge.push_back(polar(light, angle + half * size * std::sin(side * pi / 3), std::exp(depth + half * size * std::cos(side * pi / 3))));
                return facet(edge);
            };
            const Point near = polar(light, angle, std::exp(depth - half * .8)), far = polar(light, angle, std::exp(depth + half * .8));
            if (far.x < -80 || far.x > 1040 || far.y < -80 || far.y > 720) continue;
            // Along a row each fourth cell is empty, and the place shifts with the row: 0, 4, 8
            // and 12 in row 0, but 1, 5, 9 and 13 in row 1.
            const bool full = (i * 5 + row * 3) % 4 != 0;
            // The cells are dark enough for bees and queen to stand out.
            const Colour dim = mix(white, 0x84480c, std::min(1., share));
            const auto shaded = [&](Colour colour) { return Colour{colour.r * dim.r, colour.g * dim.g, colour.b * dim.b}; };
            comb.add(matter::wax, cell(.97), along(near, far, {{0, shaded(0xffe898)}, {1, shaded(0xe8a038)}}));
            comb.mark(cell(.8), along(near, far, full ? Tones{{0, shaded(0xd87808)}, {.5, shaded(0xffb020)}, {1, shaded(0xfff088)}}
                                                      : Tones{{0, shaded(0x6c2c08)}, {.6, shaded(0x8c4410)}, {1, shaded(0xe89830)}}));
            // The distance times half is the cell's radius in the scene, about 16 in row 0, so the
            // highlight grows with its cell.
            if (full) comb.mark(oval(polar(light, angle - half * .3, std::exp(depth + half * .35)), std::exp(depth) * half * .2, std::exp(depth) * half * .1,
                angle + 1.2), {0xffffff, .5 * (1 - share * .6)});
        }
    }
    comb.canvas.put(scene);
    // The background is dark enough for gold to stand out.
    filled(around(light, 600, {{0, {0xc03800, 0}}, {.3, {0xb83000, .34}}, {1, {0x480c40, .66}}}))(scene);
    glowSpot(scene, light, 300, {0xffe880, .6});
    rays(scene, light, 0xfff0a0, .5, 500);
    // The bees have a figure of their own, added after the darkening, so that they stay bright and
    // get an outline that leaves the cells alone.
    Figure bees(scene);
    for (const auto& [at, size, turn] : {std::tuple{Point{104, 190}, 4.6, .3}, {{862, 150}, 4., -.4}, {{236, 92}, 2.4, .2},
        {{724, 88}, 2.2, -.2}}) workerBee(bees, at, size, turn);
    bees.outline({0x301004, .9});
    place(scene, bees.canvas, 5);
    grade(scene, .12, 1.08, .08);
    scene.put(under);
}

static void cellOfLight(cairo_t* c, int number) {
    // Colours alternate by number, which closes without a seam because the wheel has six parts, an
    // even count.
    for (const auto& [far, size] : {std::pair{34., 15.}, {68., 15.}}) drawn(combCell({far, 0}, size), {number % 2 ? 0xfff0a0u : 0xffc830u, .55}, 3.4)(c);
    painted(combCell({68, 0}, 11), {0xffd850, .3})(c);
    // This cell fills the gap between two spokes: half-way between outer cells at 68 and 60
    // degrees apart, the distance is 68 * .866 = 59.
    painted(combCell(polar({0, 0}, pi / 6, 59), 11), {0xffe890, .22})(c);
}

static void barkBoard(cairo_t* c, const Area& field) {
    Figure board(c, field.grown(34));
    const Area rim = field.grown(14);
    // A fixed seed gives the same bark at each drawing. The edge draws its numbers before the
    // grain, so more edge points also change the grain.
    SeededRandom random(3);
    Line edge;
    const auto bark = [&](Point from, Point to) {
        for (const LinePoint& at : placesAlong({from, to}, 40)) edge.push_back(at + Point{random.between(-4, 4), random.between(-4, 4)});
        // The side's last place is dropped, because the next side begins at the same corner.
        edge.pop_back();
    };
    const Point corners[] = {{rim.x, rim.y}, {rim.x + rim.w, rim.y}, {rim.x + rim.w, rim.y + rim.h}, {rim.x, rim.y + rim.h}};
    for (int side = 0; side < 4; side++) bark(corners[side], corners[(side + 1) % 4]);
    board.add(matter::wood, blob(edge), down(rim.y, rim.y + rim.h, {0xc88448, 0x70401c}), [&](cairo_t* c) {
        for (int i = 0; i < 90; i++) {
            const Point at{random.between(rim.x, rim.x + rim.w), random.between(rim.y, rim.y + rim.h)};
            drawn(curve({at, at + Point{random.between(20, 60), random.between(-3, 3)}}), {0x401c08, .5}, random.between(1.4, 3))(c);
        }
    });
    board.add(matter::wood, plate(field.grown(2), 16), around(field.middle(), field.w * .6, {0x54280c, 0x341606, 0x180a02}));
    const double top = rim.y + 2;
    // The longest drop is 1.96 * 15 = 29 long, with a round end of about 6, so the gradient runs
    // to 34 below the edge.
    honey(board, honeyRun({{rim.x + 4, top}, {rim.x + rim.w * .5, top - 3}, {rim.x + rim.w - 4, top}}, 15), top - 10, top + 34);
    for (const double x : {rim.x + 6, rim.x + rim.w - 6}) workerBee(board, {x, rim.y + rim.h * .86}, 2.1, x < field.middle().x ? .5 : -.5);
    board.outline({0x240c04, .95}, 1.4);
    place(c, board.canvas, 6);
}

static void daisy(Figure& figure, Point heart, double radius) {
    for (int i = 0; i < 12; i++) figure.add(matter::petal, leaf(heart, polar(heart, i * pi / 6, radius), radius * .16), white);
    figure.add(matter::fur, disc(heart, radius * .3), 0xffc818);
}

static void honeyFlood(cairo_t* c) {
    Figure ground(c, Area{-20, -40, 460, 140});
    honey(ground, blob("-20,20 | 60,22 120,44 200,46 270,66 350,70 430,92 | 430,120 -20,120 |"), 18, 96);
    ground.mark(wire("6,34 60,36 112,54", 5), {0xffffff, .8});
    ground.mark(wire("206,60 258,76", 4), {0xffffff, .7});
    // The flowers shrink to the right, and each leaf comes before its daisy so that it lies
    // underneath.
    for (const auto& [at, size] : {std::pair{Point{24, 64}, 29.}, {{92, 76}, 24.}, {{156, 70}, 20.}, {{232, 84}, 19.}, {{312, 86}, 14.}}) {
        greenLeaf(ground, at, at + Point{size * 1.3, size * .4}, size * .3);
        daisy(ground, at, size);
    }
    ground.outline({0x401804, .9}, 1.2);
    place(c, ground.canvas, 3);
}

WinScenery winScenery() {
    // Named fields must keep the order in which WinScenery declares them.
    return {.scene = festiveScene, .halo = wheelOf(6, cellOfLight), .shower = tumbling(flatFlower(10, 20, .17, {0xf0f0ff, 0xffffff}, 0xffc818)),
        .board = barkBoard,
            .jackpotOrnament = {ornament::combs(hue::amber), signs::cut},
            .ground = honeyFlood};
}

}  // namespace art::slot_hollomere
