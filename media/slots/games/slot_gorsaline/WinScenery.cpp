// The scenery of the win celebrations: wet asphalt, and a city full of neon lights ahead.
#include "media/paint/Noise.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_gorsaline/Symbols.h"

namespace art::slot_gorsaline {

// Both the houses and the road are drawn towards this point, so moving it moves the vanishing
// point of the whole picture.
constexpr Point cityEnd{480, 400};  // where the road ends

// Houses on both sides of the road; `high` is a roof's height at the picture's edge.
static void avenue(Layer& scene, double side) {
    // Each side has its own fixed seed, so the two differ but look the same at every drawing.
    SeededRandom random(side > 0 ? 5 : 8);
    // Everything shrinks towards cityEnd in proportion to `out`, the distance from the middle. At
    // 480, the picture's edge, y equals `high`; a roof given as -40 stands at 400 - 440 / 2 = 180
    // when `out` is 240.
    const auto at = [&](double out, double high) { return Point{480 + side * out, cityEnd.y + (high - cityEnd.y) * out / 480}; };
    // The houses run from far to near, and each begins where the one before ends: 130 to 170, 170
    // to 222 and so on. The last goes on to 500, past the edge, so that no gap is left there.
    for (const auto& [near, far, high] : {std::tuple{170., 130., 120.}, {222., 170., -40.}, {290., 222., 90.}, {380., 290., -90.}, {500., 380., 20.}}) {
        const Colour wall = mix(0x140838, 0x3c1470, (500 - near) / 400);
        painted(facet({at(far, high), at(near, high), at(near, 640), at(far, 640)}),
            along(at(far, 0), at(near, 0), {{0, mix(wall, 0xff3ca8, .22)}, {1, wall}}))(scene);
        const double column = (near - far) / 5;
        for (int i = 0; i < 5; i++)
            for (double y = high + 40; y < 380; y += 46)
                if (random.between(0, 1) < .62) {
                    // A window takes the middle .6 of its column. In the nearest house a column is
                    // 24 wide, so the window is 14.4 with 9.6 to the next.
                    const double from = far + (i + .2) * column, to = from + column * .6;
                    painted(facet({at(from, y), at(to, y), at(to, y + 24), at(from, y + 24)}),
                        {random.between(0, 1) < .6 ? 0xffd890u : 0x78e8ffu, .75})(scene);
                }
        // The two nearest houses, at 380 and 500, divide by 4 and get pink; the three behind them
        // get blue. The tube grows thicker as the house comes nearer.
        neonTube(scene, curve({{at(near, 400), corner}, {at(near, high), corner}, {at(far, high), corner}}), int(near) % 4 ? neonBlue : neonPink,
            2 + near / 160);
    }
    neonTube(scene, side < 0 ? flamingo({48, 196}, 1.5) : cocktail({906, 190}, 1.4), side < 0 ? neonPink : Colour(0x40ffb0), 5);
}

static void festiveScene(cairo_t* under) {
    constexpr Point sun{480, 352};
    constexpr double size = 300;
    Layer scene(under, {0, 0, 960, 640});
    filled(down(0, cityEnd.y, {{0, 0x0c0630}, {.4, 0x4c0c8c}, {.8, 0xe8309c}, {1, 0xff8a5c}}))(scene);
    stars(scene, 120, 200, 6);
    glowSpot(scene, sun, 470, {0xff3ca8, .55});
    // The sun has its own layer because DEST_OUT erases whatever the gaps cover. Done on the scene
    // itself, it would cut holes into the sky; here the sky shows through the stripes. Only the
    // opacity of the white paint matters.
    Layer ball = scene.blank(), gaps = scene.blank();
    painted(disc(sun, size), down(sun.y - size, cityEnd.y, {0xfff8a8, 0xffc050, 0xff5c88, 0xe8208c}))(ball);
    // The gaps widen from 3 to 18.4 towards the horizon, and the last ends at 396.4, just above
    // the road at 400.
    for (int i = 0; i < 8; i++) painted(plate(0, 196 + i * 26., 960, 3 + i * 2.2), white)(gaps);
    ball.merge(gaps, CAIRO_OPERATOR_DEST_OUT);
    ball.put(scene);
    for (const double side : {-1., 1.}) avenue(scene, side);
    painted(plate(0, cityEnd.y, 960, 240), down(cityEnd.y, 640, {0x2c1058, 0x080818}))(scene);
    // The reflection comes after the sun, the houses and the road surface. The lane lines and
    // dashes follow it and so lie crisp on top.
    reflect(scene, cityEnd.y, .5, 5);
    const auto lane = [&](double bottom) { return curve({cityEnd, {480 + bottom, 650}}); };
    neonTube(scene, lane(-470), neonPink, 5);
    neonTube(scene, lane(470), neonBlue, 5);
    // Six dashes, each 1.5 times as far down the road as the one before and ending at 1.25 times
    // its own start. Their width grows with the same share, so they keep the perspective of the
    // lanes.
    for (double near = .08; near < .9; near *= 1.5) {
        const auto dash = [&](double share, double half) { return Point{480 + half * share, lerp(cityEnd.y, 650, share)}; };
        painted(facet({dash(near, -12), dash(near, 12), dash(near * 1.25, 12), dash(near * 1.25, -12)}), {0xffffff, .9})(scene);
    }
    grade(scene, .12, 1.1, .08);
    scene.put(under);
}

// A speedometer with its needle in the red.
static void speedometer(cairo_t* c, int) {
    constexpr double from = -2.3, to = 2.3;
    const Paint blue = Colour{neonBlue.r, neonBlue.g, neonBlue.b, .45}, red = Colour{neonPink.r, neonPink.g, neonPink.b, .7};
    // dial measures from the top and arc from the right, hence the quarter turn taken off each
    // angle here.
    drawn(arc({0, 0}, 92, from - pi / 2, 1.4 - pi / 2), blue, 4)(c);
    drawn(arc({0, 0}, 92, 1.4 - pi / 2, to - pi / 2), red, 6)(c);
    // The 21 marks stand .23 apart, and every fifth is longer and thicker. The red begins above
    // 1.4, so the last four marks, 17 to 20, are red.
    for (int i = 0; i <= 20; i++) {
        const double angle = lerp(from, to, i / 20.);
        drawn(curve({dial(angle, i % 5 ? 76 : 64), dial(angle, 86)}), angle > 1.4 ? red : blue, i % 5 ? 2 : 4.4)(c);
    }
    // The needle is a thin triangle: its tip lies at 1.9, inside the red, and its base reaches 5
    // to either side of the hub.
    painted(facet({dial(1.9 + pi / 2, 5), dial(1.9, 84), dial(1.9 - pi / 2, 5)}), {0xffffff, .6})(c);
}

static void winnersFlag(cairo_t* c) {
    drawn(curve({{-15, 19}, {-13, -17}}), 0xffc848, 3.4)(c);
    const Shape cloth = blob("-13,-17 | -2,-20 8,-14 19,-17 | 18,6 | 8,9 -2,3 -13,6 |");
    // The chequered area is a little larger than the cloth on all sides, so that no wave of its
    // edge stays plain white.
    painted(cloth, white, chequers({-14, -21, 35, 32}, 6.4))(c);
    drawn(cloth, 0x14141c, 1.4)(c);
}

static void tubeBoard(cairo_t* under, const Area& field) {
    Layer board(under);
    painted(plate(field.grown(17), 34), around(field.middle(), field.w * .62, {0x241250, 0x140a38, 0x08061c}))(board);
    neonTube(board, plate(field.grown(13), 30), neonPink, 5);
    neonTube(board, plate(field.grown(3), 22), neonBlue, 2.6);
    // The clips are centred on the pink tube, which runs 13 outside the field, and are painted
    // after it so that they seem to grip it. If that distance changes, both must change.
    for (const double x : {field.x - 13, field.x + field.w + 13})  // clips that hold the neon tubes
        for (const double share : {.3, .7}) painted(plate(x - 6, field.y + field.h * share, 12, 9, 2), 0xd8dcf0)(board);
    place(under, board, 6);
}

static void tyre(Figure& heap, Point at, int number) {
    // `number` alone decides how a tyre lies, so the heap looks the same each time. Number 4 gives
    // a tilt of 0, the rounder .96 and a blue line; number 5 gives .5, .8 and pink. The pattern
    // repeats after six.
    const double half = 35, turn = number % 3 * .5 - .5, flat = number % 2 ? .8 : .96;
    const auto round = [&](double size) { return oval(at, half * size, half * size * flat, turn); };
    heap.add(matter::lacquered, round(1), 0x343448, all({drawn(round(.9), {0x0c0c18, .8}, 3), drawn(round(.76), number % 2 ? neonPink : neonBlue, 2.4)}));
    heap.add(matter::cast(metal::chrome), round(.6));
    heap.mark(round(.46), 0x181828);
    // The spokes are shortened by `flat` as well, to 14 on a flat tyre, so that they stay within
    // the rim.
    for (int i = 0; i < 5; i++) heap.add(matter::cast(metal::chrome), wire({at, at + dial(i * 2 * pi / 5 + turn, half * .5 * flat)}, 5));
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(1, speedometer), .shower = tumbling(winnersFlag), .board = tubeBoard,
            .jackpotOrnament = {ornament::theatre({0xd080ff, 0x6818d0, 0x200860}, {0x40f0ff, 0xff50c0}), signs::cut},
            .ground = heapOf(60, 72, tyre)};
}

}  // namespace art::slot_gorsaline
