// An old town at dusk, over whose roofs the ravens race.
#include "media/boards/games/race_altravenn/Parts.h"
#include "media/paint/Noise.h"
#include "media/parts/OldTown.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"

namespace art::race_altravenn {

// The ground repeats after this width, so anything that crosses its end is drawn at both ends.
constexpr double loop = 1664;

// A row of houses with towers among them, seen through haze.
struct Quarter {
    double foot, rise;  // the height of the street's middle line, and how far the street climbs and falls
    double size;        // a gable's width
    double tower;       // the distance from one tower to the next
    Colour air;
    double haze;
    int seed;
};

// Draws one row into a layer of its own, towers first and then the houses that overlap them, so
// that the haze at the end colours this row and nothing already in the scene.
static void quarter(Layer& scene, const Quarter& row) {
    constexpr Colour tiles[] = {0x5a6cc8, 0xc84c5c, 0x3c8c94, 0x8a58b8, 0xd87848}, walls[] = {0xf0c8a0, 0xe8b0a0, 0xd8b8c8, 0xf0d8b0};
    // The row's seed fixes every draw, so a row looks the same each time it is painted. An extra
    // draw put in anywhere shifts all those after it and changes the rest of the row.
    SeededRandom random(row.seed);
    Layer houses = scene.blank();
    // One full wave fits in the loop, so the street has the same height at 0 and at 1664 and the
    // seam doesn't step. The seed, taken as radians, only moves the wave along.
    const auto street = [&](double x) { return row.foot + row.rise * std::sin(2 * pi * x / loop + row.seed); };
    // Calls draw for each copy, one loop apart, that touches the strip from 0 to 1664. With a
    // reach of 138, a tower at 1600 is drawn at 1600 and again at -64, where its right part shows
    // at the left end.
    const auto stand = [&](double x, double reach, const std::function<void(double)>& draw) {
        for (const double turn : {-loop, 0., loop})
            if (x + turn + reach > 0 && x + turn - reach < loop) draw(x + turn);
    };
    bool square = false;
    // Round and square towers take turns, beginning with a round one. With a distance of 900 the
    // first stands at 360, the second between 1080 and 1440, and a third would be past the end, so
    // that row has two.
    for (double x = row.tower * .4; x < loop; x += row.tower * random.between(.8, 1.2), square = !square) {
        // The x of 0 is a blank that the lambda below fills in. The braces matter: they make the
        // draws run from left to right, while the order in a call with parentheses would be open.
        Tower tower{{0, street(x) + row.size}, row.size * random.between(.62, .8), row.size * random.between(3, 3.8), walls[int(random.between(0, 3.99))] * .92,
                    tiles[int(random.between(0, 4.99))], int(x)};
        stand(x, 3 * row.size, [&](double at) {
            // Only x changes between copies. Height, size and colours were drawn once beforehand,
            // so both halves of a tower at the seam belong together.
            tower.foot.x = at;
            square ? squareTower(houses, tower) : roundTower(houses, tower);
        });
    }
    for (double x = 0; x < loop - row.size;) {
        const double gable = row.size * random.between(.85, 1.15), length = row.size * random.between(.7, 1.9);
        TownHouse one{{0, street(x) + row.size * random.between(.9, 1.2)}, gable, length, row.size * random.between(1.3, 1.9), row.size * random.between(.75, 1),
                      walls[int(random.between(0, 3.99))], tiles[int(random.between(0, 4.99))], int(x) + row.seed, random.between(0, 1) > .6};
        // A house is at most 1.15 + 1.9 = 3.05 sizes long, so a reach of 3.5 doesn't miss one that
        // crosses an end.
        stand(x, 3.5 * row.size, [&](double at) {
            // A mirrored house is anchored at the far end of its plot, so that it fills the same
            // stretch of street as one that isn't mirrored.
            one.foot.x = at + (one.mirrored ? gable + length : 0);
            townHouse(houses, one);
        });
        // The step is shorter than the house, so neighbours overlap by 2 to 20 percent and no gap
        // opens between them. It is also above zero, which ends the loop.
        x += (gable + length) * random.between(.8, .98);
    }
    // The haze thickens towards the street. With .62 it goes from about .5 at the roofs to .81 at
    // the foot; the cap keeps the lower value from passing 1 in a thicker haze.
    tint(houses, filled(down(row.foot - 4 * row.size, row.foot + row.size,
                             {{0, alpha(row.air, row.haze * .8)}, {1, alpha(row.air, std::min(1., row.haze * 1.3))}})));
    houses.put(scene);
}

// A balloon with guests who watch the race. It has the colours of the racer for whom they cheer.
static void balloon(Layer& scene, Point at, double size, int racer) {
    const Hue& hue = silksOf(racer);
    // The parts are drawn about the origin at size 1. Scaling must come before moving, or the
    // balloon's place would be scaled too.
    const auto put = [=](const Shape& shape) { return moved(scaled(shape, {}, size, size), at); };
    Figure figure(scene, Area{at.x - 60 * size, at.y - 60 * size, 120 * size, 130 * size});
    figure.add(matter::silk, put(blob("0,-42 24,-34 35,-12 26,10 | 9,26 | -9,26 | -26,10 -35,-12 -24,-34")), glazed(at.y - 42 * size, at.y + 26 * size, hue),
        [&](cairo_t* c) {
        for (const double x : {-22., 0., 22.}) painted(put(blob({{x * .2, -44, corner}, {x - 5, -12}, {x * .3 - 2, 28, corner}, {x * .3 + 2, 28, corner},
            {x + 5, -12}})), {0xfff4d8, .9})(c);
        drawn(put(curve("-36,-4 0,4 36,-4")), 0xffd45c, 4 * size)(c);
    });
    figure.mark(drawn(put(together({curve("-9,26 -7,40"), curve("9,26 7,40")})), 0x5a2c40, 1.2));
    for (const double x : {-4., 4.}) {
        // The guest on the left wears the racer's own colour and the one on the right the next
        // racer's: 2 and 3 for racer 2. This suits the racers 1 to 5 that ground() passes.
        figure.add(matter::feather, put(disc({x, 37}, 5)), silksOf(racer % 6 + (x > 0)).body);
        figure.mark(put(disc({x + 1.4, 36}, 1.8)), white), figure.mark(put(disc({x + 2, 36}, 1)), 0x180c20);
        figure.add(matter::horn, put(facet({{x + 4, 36}, {x + 9, 38}, {x + 4, 40}})), 0xffb030);
    }
    // The basket comes after the guests and hides them from 40 downwards, so they seem to stand in
    // it.
    figure.add(matter::wood, put(plate(-10, 40, 20, 13, 3)), 0xc8803c);
    figure.canvas.put(scene);
}

// Mist in the lanes between the houses, from edge to edge and over the seam.
static void laneMist(Layer& scene, double y, double height, Colour lit, Colour shaded, int seed) {
    SeededRandom random(seed);
    for (int i = 0; i < 9; ++i) {
        // The nine banks are about 185 apart and reach at least 130 to either side, so neighbours
        // overlap and the mist has no holes.
        const double x = loop * i / 9, wide = random.between(130, 220);
        const Vapour bank{{0, y + random.between(-10, 10)}, wide, height * random.between(.7, 1.2), lit, shaded, .85, seed + i};
        for (const double turn : {-loop, 0., loop}) {
            cairo_save(scene);
            // The canvas is moved and the bank stays at x = 0, so the copies at both ends come
            // from identical input and meet at the seam.
            cairo_translate(scene, x + turn, 0);
            if (std::abs(x + turn - loop / 2) < loop / 2 + wide) vapour(scene, bank);
            cairo_restore(scene);
        }
    }
}

// Painted from far to near, each step covering part of the last. The balloons hang before the
// farthest houses and behind the two nearer rows. Moon, clouds and balloons are placed well inside
// 0 to 1664, so they need no second copy.
void ground(Layer& scene) {
    const Point moon{620, 170};
    painted(plate(0, 0, loop, 640), down(0, 560, {{0, 0x1c1c68}, {.28, 0x5c3cac}, {.52, 0xd85c98}, {.7, 0xff9a78}, {.9, 0xffdc9a}}))(scene);
    stars(scene, 110, 190);
    filled(fading(moon, 330, {0xffe8d0, .5}))(scene);
    fullMoon(scene, moon, 104, 0xfffbe8, 0xe8c8c0);
    // Clouds, lit from below.
    for (const auto& [x, y, wide] : {std::tuple{250., 268., 150.}, {860., 250., 190.}, {1010., 284., 120.}, {1330., 262., 170.}})
        vapour(scene, {.middle = {x, y}, .halfWidth = wide, .halfHeight = wide * .2, .lit = 0xffb8a0, .shaded = 0x9c4ca8, .strength = .75, .seed = int(x)});
    ridge(scene, {.y = 436, .height = 36, .width = 277, .crest = 0xc86aa8, .foot = 0xffb0a0, .fade = 120, .roughness = .1, .seed = 4});
    quarter(scene, {470, 14, 26, 150, 0xe87aa0, .62, 3});
    laneMist(scene, 500, 30, 0xffe8d8, 0xf0a0a8, 20);
    for (const auto& [x, y, size, racer] : {std::tuple{150., 110., 1.15, 2}, {400., 210., .7, 3}, {900., 96., 1.05, 4}, {1120., 220., .75, 1}, {1440., 120., 1.2, 5}})
        balloon(scene, {x, y}, size, racer);
    quarter(scene, {548, 16, 46, 360, 0xb05ca0, .4, 8});
    laneMist(scene, 588, 34, 0xffe0e8, 0xa870b8, 40);
    // The street's middle line lies on the lower edge of the sky at 640, and the feet of these
    // houses fall below it, so the row is cut off there.
    quarter(scene, {640, 10, 74, 900, 0x3c2070, .34, 5});
}

// The air behind a raven's wings: two streams that close and fade, and sparks of the evening light.
void slipstream(Layer& scene, double phase) {
    // The streams get their own layer because the blur below must not soften the scene or the
    // sparks.
    Layer air = scene.blank();
    for (const double side : {-1., 1.}) {
        Line stream;
        for (int i = 0; i <= 6; ++i) {
            const double back = i / 6.;
            // The streams start 24 above and below the middle and end 9 from it. The wave is
            // multiplied by back, so it is nothing at the wings and strongest at the tail, and it
            // repeats when phase grows by 1.
            stream.push_back({238 - 210 * back, 54 + side * (24 - 15 * back) + 5 * back * std::sin(2 * pi * (phase + back) + side)});
        }
        painted(strand(stream, 15, 1), along({20, 0}, {238, 0}, {{0, {0xffffff, 0}}, {.6, {0xfff0dc, .3}}, {.84, {0xffffff, .5}}, {1, {0xffffff, 0}}}))(air);
    }
    blur(air, 2.4);
    air.put(scene);
    for (int i = 0; i < 9; ++i) {
        // Steps of .618 scatter the ages, and fmod starts a spark anew when it reaches 1. By then
        // its size and opacity have sunk to 0, so its end isn't seen.
        const double age = std::fmod(phase + i * .618, 1);
        painted(star({226 - 190 * age, 28 + 54 * noise(i * 3.1, 2)}, 4, 7 * (1 - age), 1.4, age * 3), {0xffe8a0, 1 - age})(scene);
    }
}

void paddock(Layer& scene) {
    painted(plate(0, 0, 960, 330), down(0, 330, {0x2a1a5c, 0x7456a8, 0xe07a8c, 0xffc070}))(scene);
    stars(scene, 60, 120);
    quarter(scene, {250, 8, 40, 210, 0xb05ca0, .5, 12});
    quarter(scene, {330, 8, 66, 500, 0x6a4098, .12, 15});
    // The veil grows from .1 to solid, so the feet of the houses sink into one plain colour at the
    // lower edge.
    filled(down(240, 330, {{0, {0x5c3c9c, .1}}, {1, 0x5c3c9c}}))(scene);
}

// The tower at the finish, with a lantern on top. The client shows only the lower half of the picture.
void lanternTower(Figure& figure) {
    const Paint stone = along({90, 0}, {210, 0}, {0xffd090, 0xd08860, 0x6c3c68});
    figure.add(matter::stone, facet("104,270 196,270 208,362 92,362"), stone, [](cairo_t* c) {
        // Nine squares to a row is an odd number, so i % 2 alone gives a chequer: square 8 is
        // light, and square 9, which begins the next row, is dark.
        for (int i = 0; i < 36; ++i) painted(plate(90 + 14. * (i % 9), 300 + 14. * (i / 9), 14, 14), i % 2 ? 0x241434 : 0xfff4e0)(c);
    });
    figure.add(matter::glass, plate(108, 196, 84, 76, 12), around({150, 236}, 56, {0xffffff, 0xffe080, 0xf08418}));
    figure.add(matter::cast(metal::bronze),
               together({wire("108,196 108,272", 6), wire("134,196 134,272", 3), wire("166,196 166,272", 3), wire("192,196 192,272", 6)}));
    figure.add(matter::stone, together({plate(88, 268, 124, 14, 3), blob("90,202 | 110,170 150,140 | 190,170 210,202 |")}), stone);
    figure.lamp({150, 236}, 130, lanternLight);
}

// The finish: a curtain of lanterns on cords, and their light in the mist.
void lanternCurtain(cairo_t* c, const Wanted& wanted) {
    constexpr double first = 26, last = 399;  // the last lantern ends where the client's finish line ends
    const auto [width, height] = wanted.size;
    const double middle = width / 2;
    Layer light(c, Area{0, 0, width, height});
    // The glow fades to the sides here, and the mask on the next line fades it at top and bottom.
    // That needs a separate layer, as the mask would otherwise fade what c already holds.
    filled(along({0, 0}, {width, 0}, {{0, {0xffd080, 0}}, {.5, {0xffe8b0, .6}}, {1, {0xffd080, 0}}}))(light);
    fade(light, filled(down(0, height, {{0, {0, 0}}, {.12, black}, {.75, black}, {1, {0, 0}}})));
    light.put(c);
    Figure lanterns(c, wanted.size);
    lanterns.add(matter::cloth, wire({{middle, -8}, {middle, last}}, 3), 0x8a3c2c);
    lanterns.add(matter::silk, strand({{middle, last + 16}, {middle, height - 2}}, 5, 11), 0xe8402c);
    for (int i = 0; i < 8; ++i) {
        // Eight lanterns have seven gaps, hence the 7: they hang about 53.3 apart, with the first
        // at 26 and the last at 399.
        const Point at{middle, lerp(first, last, i / 7.)};
        lanterns.add(matter::glass, oval(at, 15, 18), around(at, 20, {0xfffbe0, i % 2 ? 0xff9a3cu : 0xffc840u, i % 2 ? 0xd83c1cu : 0xe87c14u}),
                     drawn(rungs({at - Point{0, 18}, at + Point{0, 18}}, 30, 30, 4, 0), {0x8a2c10, .4}, 1.2));
        lanterns.add(matter::cast(metal::gold), together({plate(at.x - 7, at.y - 21, 14, 5, 2), plate(at.x - 7, at.y + 16, 14, 5, 2)}));
    }
    lanterns.outline({0x3c1420, .8});
    place(c, lanterns.canvas, 2);
}

// A perch whose ribbon is blown back at the start.
void perch(Figure& figure, double open) {
    figure.add(matter::cast(metal::bronze), together({wire("35,116 35,190", 5), wire("4,142 100,142", 6), disc({102, 142}, 6), curve("35,176 52,152 76,144")}));
    figure.add(matter::stone, plate(16, 184, 38, 12, 3), 0xe0a070);
    // With open at 0 the ribbon hangs straight down to 188. At 1 its tip has turned by 1.5 radians
    // to about {60, 149}, nearly level, and its middle lags behind with 1.2, which bends it.
    figure.add(matter::silk, strand({{102, 146}, polar({102, 146}, pi / 2 + 1.2 * open, 20) + Point{-4, 0},
                                     polar({102, 146}, pi / 2 + 1.5 * open, 42)}, 7, 3), lanternLight);
}

}  // namespace art::race_altravenn
