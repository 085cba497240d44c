// The scenery of the win celebrations: a town by night, seen from the air. The lamps are lit from the square outwards.
#include "media/paint/Noise.h"
#include "media/parts/Bulbs.h"
#include "media/parts/Lamplighters.h"
#include "media/parts/Scenery.h"
#include "media/slots/WinSceneryParts.h"
#include "media/slots/games/slot_marrovex/Symbols.h"

namespace art::slot_marrovex {

// The streets leave the square at equal angles, a fourteenth of a full circle apart. A street
// number of 13.5 therefore lies between street 13 and street 0.
constexpr int streets = 14;

struct DistantPlace {
    Point at;
    double size;  // how large things look at this distance; 1 is full size
};

// A place in the town. `street` is the number of a street that leads away from the square; a fraction lies between two
// streets. `far` is the distance from the square.
static DistantPlace inTown(double street, double far) {
    // `nearer` is a perspective divide. A place in front of the square (sine above 0) grows and
    // slides down the picture, one behind it shrinks towards the horizon at y 150. With far 230
    // and sine 1 it is 1 / .5 = 2, so y becomes 150 + 372 = 522; at the square itself it is 1 and
    // y is 336. The floor of .36 keeps the divisor above zero for far places in front and limits
    // the size to about 2.8.
    const double angle = (street + .4) * 2 * pi / streets, nearer = 1 / std::max(.36, 1 - far * std::sin(angle) / 460);
    return {{480 + far * std::cos(angle) * nearer, 150 + 186 * nearer}, nearer};
}

// All houses draw from one seeded generator: first the colour, then one draw for each window. An
// extra draw here, or another order of houses, changes the look of every house after it.
static void house(cairo_t* c, const DistantPlace& there, double size, SeededRandom& random) {
    const double wide = size * there.size, lit = std::exp(-distance(there.at, winLight) / 260);
    constexpr std::uint32_t tiles[] = {0xe0485c, 0x2898b0, 0xa05cd8, 0xf0903c};
    // The cast cuts off the fraction, so the upper bound of 3.99 keeps the index within the four
    // colours.
    const Colour tile = tiles[std::size_t(random.between(0, 3.99))], wall = mix(0x443c98, 0xffc078, lit), roof = mix(tile * .62, tile, lit);
    const auto at = [&](double x, double y) { return LinePoint(there.at + Point{x, y} * wide, corner); };
    painted(facet({at(-.5, 0), at(-.5, -.8), at(.5, -.8), at(.5, 0)}), down(there.at.y - wide * .8, there.at.y, {{0, wall}, {1, wall * .5}}))(c);
    // The eaves reach down to -.74, a little below the wall's top at -.8, so that no gap shows
    // between them.
    painted(facet({at(-.62, -.74), at(-.34, -1.3), at(.34, -1.3), at(.62, -.74)}), roof)(c);
    // Near the light `lit` is almost 1, the limit passes .9 and both windows shine. Far from it
    // the limit sinks to .16 and few windows are lit.
    for (const double x : {-.32, .1})
        if (random.between(0, .9) < lit + .16) painted(facet({at(x, -.28), at(x, -.6), at(x + .22, -.6), at(x + .22, -.28)}), 0xffdc70)(c);
}

// A house so near that its tiles, chimney, door and shutters can be seen.
static void nearHouse(cairo_t* c, Point foot, double wide, Colour tile, Colour wall, bool awake) {
    // The house is designed 100 units wide with its foot at the origin and y running upwards as
    // negative numbers; `placed` scales it and moves it to `foot`. Later parts cover earlier ones,
    // so the chimney comes first and the roof hides its lower end.
    Figure house(c);
    const auto placed = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, wide / 100, wide / 100), foot); };
    house.add(matter::stone, placed(plate(18, -142, 17, 50, 2)), 0xa86c5c);
    // `placed` changes shapes but not paints. The ends of a gradient and the widths of lines must
    // therefore be worked out from `foot` and `wide` by hand, as here and at the roof.
    house.add(matter::paper, placed(facet("-50,0 -50,-80 50,-80 50,0")),
              along(foot - Point{wide / 2, 0}, foot + Point{wide / 2, 0}, {{0, mix(wall, white, .3)}, {.5, wall}, {1, wall * .55}}));
    house.add(matter::wood, placed(facet("-63,-72 -36,-130 36,-130 63,-72")),
              down(foot.y - 1.3 * wide, foot.y - .7 * wide, {{0, mix(tile, white, .3)}, {1, tile * .7}}),
              drawn(placed(together({curve("-54,-87 54,-87"), curve("-47,-101 47,-101"), curve("-41,-115 41,-115")})), {0x1c0c34, .5}, wide * .024));
    const Colour pane = awake ? 0xffe07c : 0x3c3c84;
    for (const double x : {-40., 17.}) {
        house.add(matter::wood, placed(plate(x - 4, -61, 31, 33, 2)), 0xfff0d8);
        const Shape bars = together({curve({{x + 11.5, -58}, {x + 11.5, -31}}), curve({{x, -45}, {x + 23, -45}})});
        house.add(matter::enamel, placed(plate(x, -57, 23, 25, 1)), pane, drawn(placed(bars), 0x6c3c38, wide * .022));
        if (awake) house.lamp(foot + Point{x + 11, -44} * (wide / 100), wide * .3, {0xffc850, .5});
    }
    house.add(matter::wood, placed(plate(-10, -46, 22, 47, 8)), tile * .75);
    house.add(matter::cast(metal::gold), placed(disc({7, -22}, 2.4)));
    house.outline({0x180c30, .9}, 1.4);
    place(c, house.canvas, 4);
}

// In the left half of the stage the drawing is mirrored about its own middle, so two pilots at
// either side become each other's mirror image. The lambda holds `who` by reference and has to be
// drawn before this function returns, as it is in the last line.
void pilot(Layer& scene, const Lamplighter& who, Point at, double zoom) {
    const Drawing flying = [&](cairo_t* c) {
        Figure pilot(c, {0, 0, flightWidth, flightHeight});
        inFlight(pilot, who, {.flap = .6, .aims = 1});
        pilot.outline(0x180c20, 1.8);
        pilot.canvas.put(c);
    };
    placed(at.x < 480 ? mirrored(flying, flightWidth / 2) : flying, at, zoom)(scene);
}

// Painted from back to front. The lanes have a layer of their own so that the blur touches nothing
// else, and the lamps wait on another until houses and mist are done, since they would otherwise
// be covered.
static void festiveScene(cairo_t* under) {
    Layer scene(under, winStage), lanes = scene.blank(), lamps = scene.blank();
    sky(scene, {{0, 0x141458}, {.15, 0x6c3098}, {.25, 0xff8c70}, {1, 0x302468}}, {winLight, 0xffc060, .7}, {});
    stars(scene, 190, 150);
    painted(plate(-10, 158, 980, 500), around(winLight, 600, {{0, 0xffd070}, {.18, 0xd87050}, {.45, 0x6c3c88}, {1, 0x2c2468}}))(scene);
    // The haze between town and sky.
    painted(plate(-10, 116, 980, 90), down(116, 206, {{0, {0x582c5c, 0}}, {.47, 0x582c5c}, {1, {0x582c5c, 0}}}))(scene);
    std::vector<DistantPlace> houses;
    for (int street = 0; street < streets; street++) {
        Line path;
        // The steps grow with the distance, which gives 21 points from 20 to about 1735 and keeps
        // them close together near the square.
        for (double far = 20; far < 1800; far *= 1.25) path.push_back(inTown(street, far).at);
        drawn(curve(path), around(winLight, 520, {{0, 0xfff0b0}, {.5, {0xffa840, .8}}, {1, {0xff8030, 0}}}), 8)(lanes);
        // The product and remainder are taken from left to right: street 1 gives 5 % 7 * 120 = 600
        // and is lit up to 900, street 3 gives 120 and is lit up to 420. So the light has come
        // farther in some streets than in others.
        for (double far = 60; far < 300 + street * 5 % 7 * 120; far *= 1.16) {  // lamps that are lit already
            const DistantPlace there = inTown(street, far);
            painted(disc(there.at - Point{0, 8} * there.size, 2.3 * there.size), 0xfff4c0)(lamps);
        }
        for (double far = 74; far < 2200; far *= 1.19)
            for (int between = std::clamp(int(far / 110), 1, 9), i = 1; i <= between; i++) houses.push_back(inTown(street + i / (between + 1.), far));
    }
    blur(lanes, 2);
    lanes.put(scene);
    // A size of 1.9 belongs to y 503. Whatever stands lower is dropped and leaves the foreground
    // to the detailed houses, whose feet begin at y 540.
    std::erase_if(houses, [](const DistantPlace& there) { return there.size > 1.9; });
    // A smaller y is farther away, so nearer houses are painted later and cover those behind them.
    std::ranges::sort(houses, {}, [](const DistantPlace& there) { return there.at.y; });
    for (SeededRandom random(4); const DistantPlace& there : houses) house(scene, there, 33, random);
    mist(scene, 130, 230, 0xc878a8, .4, 5);
    shineOut(scene, lamps, 3);
    constexpr std::uint32_t tiles[] = {0xe0485c, 0x2898b0, 0xf0903c, 0xa05cd8};
    // The first four feet are the back row, with houses 84 wide; the six of the front row are 100
    // wide and come later to overlap them. Houses 3 and 8 are asleep.
    for (int number = 0; const Point foot : Line("262,540 372,556 588,556 698,540 210,618 318,632 426,640 534,640 642,632 750,618")) {
        nearHouse(scene, foot, number < 4 ? 84 : 100, tiles[number % 4], number % 3 ? 0xf0a868 : 0xc088b0, number % 5 != 3);
        number++;
    }
    pilot(scene, brastel, {-18, 78}, .62);
    pilot(scene, dessavell, {792, 84}, .6);
    grade(scene, .1, 1.1, .08);
    scene.put(under);
}

// A piece of the halo: prisms, as in the lens of a lighthouse.
static void prisms(cairo_t* c, int number) {
    // A wedge spans about .3 radians, while a sixteenth of a circle is .39, so dark gaps remain
    // between neighbours. The colours alternate with `number`, which closes without two equal
    // neighbours because the wheel has an even count.
    for (const auto& [from, to, bright] : {std::tuple{12., 32., .34}, {36., 60., .2}, {64., 96., .1}})
        painted(facet({dial(-.15, from), dial(.15, from), dial(.16, to), dial(-.16, to)}), alpha(number % 2 ? 0xffdc80 : 0xff9c38, bright))(c);
}

// Drawn around the origin. The glow lies under the wings, and the body comes last to cover the
// place where they meet.
static void mothOfLight(cairo_t* c) {
    painted(disc({0, 0}, 20), fading({0, 0}, 20, {0xffe080, .7}))(c);
    for (const double side : {-1., 1.}) {
        painted(leaf({0, 2}, {side * 11, 13}, 5), 0xffc860)(c);
        painted(leaf({0, 1}, {side * 18, -10}, 7, side * 3), 0xfffae0)(c);
        painted(disc({side * 11, -6}, 2.4), 0xe86828)(c);
    }
    painted(oval({0, 1}, 2.2, 8), 0x8c4818)(c);
}

static void lanternGlass(Figure& board, const Area& field) {
    const double left = field.x, right = field.x + field.w, top = field.y, foot = field.y + field.h;
    board.add(matter::forged(metal::brass, 4), blob({{left - 8, top, corner}, {left + 70, top - 22}, {field.middle().x, top - 29}, {right - 70, top - 22},
                                                     {right + 8, top, corner}}));
    board.add(matter::lacquer(5), plate(field.grown(8), 24), darkerAtEdges(field, 0x28448c));
    board.add(matter::forged(metal::brass, 5), drawn(plate(field.grown(11), 28), white, 17));
    for (const double x : {left - 9, right + 9})
        for (double y = top + 40; y < foot - 20; y += 44) board.add(matter::cast(metal::gold), disc({x, y}, 4.4));
}

static void cloudTops(cairo_t* c) {
    Figure bank(c, Area{-60, -40, 500, 130});
    for (const auto& [x, y, wide] : {std::tuple{270., 96., 230.}, {170., 90., 250.}, {40., 82., 300.}, {110., 104., 300.}})
        cloudPuffs(bank, {x, y}, wide, 0xfff0dc, 0x7864b8, int(x));
    place(c, bank.canvas, 3);
}

WinScenery winScenery() {
    return {.scene = festiveScene, .halo = wheelOf(16, prisms), .shower = tumbling(mothOfLight), .board = boardOf(lanternGlass),
            .jackpotOrnament = {ornament::gears({&metal::brass, &metal::copper, &metal::bronze}), signs::notched},
            .ground = cloudTops};
}

}  // namespace art::slot_marrovex
