/*
 * Paints the still scenery of the frogs' pond, from the ground under the water up to the banks and
 * the breaking wave. Water and light are computed pixel by pixel from noise in a Layer, while
 * plants, stones and ropes are shapes gathered in a Figure or painted straight onto a surface.
 * Noise seeds and random seeds are fixed, so a picture comes out the same on each run. Within a
 * picture the helpers draw from one random sequence, so an added or reordered draw changes what
 * follows it. Order is also depth: shadows come first, and dusk is laid on before the things that
 * must glow.
 */
#include "media/boards/games/race_zanterrow/Parts.h"
#include "media/paint/Noise.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"

namespace art::race_zanterrow {

// The outline starts at the centre and runs round the rim, but leaves out .18 radians on both
// sides of `notch`, a slit of about 21 degrees. The first and last rim points are corners, which
// keeps the slit sharp.
void lilyPad(Figure& figure, Point middle, double radius, double notch, double squash) {
    Line edge{{Point{}, corner}};
    for (int i = 0; i <= 10; ++i) edge.push_back({polar({}, notch + .18 + (2 * pi - .36) * i / 10, radius), i % 10 == 0});
    // The pad is built round the origin, flattened there and only then moved. In the other order
    // the squash would also shift its position.
    const auto put = [=](const Shape& shape) { return moved(scaled(shape, {}, 1, squash), middle); };
    figure.add(matter::lacquer(2), put(blob(edge)), around(middle, radius, {0xa8e858, 0x4cb040, 0x2a8438}), [=](cairo_t* c) {
        // Eight veins, 40 degrees apart. Vein 0 is left out because it would run along the notch.
        for (int i = 1; i < 9; ++i) drawn(put(curve({Point{}, polar({}, notch + 2 * pi * i / 9, radius * .86)})), {0xe0ffb0, .45}, 1.2)(c);
    });
}

void waterLily(Figure& figure, Point middle, double radius, Colour colour) {
    // The outer ring is drawn first, so the smaller one lies on top. The share also turns the
    // ring: the outer starts at 1.5 x 45 = 67.5 degrees, the inner at about 46, so inner petals
    // fall near the gaps.
    for (const double share : {1., .68})
        for (int i = 0; i < 8; ++i)
            figure.add(matter::petal, leaf(middle, polar(middle, (i + share * 1.5) * pi / 4, radius * share), radius * .2),
                       around(middle, radius, {{.2, white}, {1, colour}}));
    figure.add(matter::wax, disc(middle, radius * .2), 0xffd040);
}

// Boulders that the current has rounded. `deep` says how much water is over them.
static void boulders(Layer& bed, Point middle, int count, double size, double deep, SeededRandom& random) {
    for (int i = 0; i < count; ++i) {
        // Values in braces are computed from left to right, so x takes its random number before y.
        // The heap is more than twice as wide as it is high.
        const Point at = middle + Point{random.between(-2.4, 2.4) * size, random.between(-1, 1) * size};
        const double wide = size * random.between(.3, 1), high = wide * random.between(.5, .7), turn = random.between(-.4, .4);
        const Colour stone = i % 3 == 0 ? 0xd8c090 : i % 3 == 1 ? 0x88a498 : 0xb0b488, water = 0x0c88b8;
        painted(oval(at + Point{wide * .3, high * .5}, wide * 1.06, high, turn), {0x04486c, .35})(bed);
        // The light's centre sits up and to the left, opposite the shadow. Each tone is mixed with
        // the water's colour by `deep`, so at .5 a stone is half water and loses its contrast.
        painted(oval(at, wide, high, turn), around(at - Point{wide * .4, high * .5}, wide * 1.7, {{0, mix(mix(stone, white, .5), water, deep)},
            {.5, mix(stone, water, deep)},
                                                                                                  {1, mix(stone * .45, water, deep)}}))(bed);
    }
}

static void waterweed(Layer& bed, Point root, double length, int seed) {
    for (const Point fall : {Point{9, 12}, Point{}})  // the weed's shadow on the ground is drawn first
        for (int blade = 0; blade < 9; ++blade) {
            // Noise, not the random generator, shapes the blades: it gives both passes the same
            // values, so each shadow fits its blade. The angles fan out from -2.6 to about -.5,
            // which points upwards because y grows downwards.
            const double angle = -2.6 + blade * .26 + .3 * noise(blade * 1.7, seed), reach = length * (.6 + .5 * noise(seed, blade * 2.3));
            const Point from = root + fall, tip = polar(from, angle, reach), bend = polar(between(from, tip, .5), angle + pi / 2,
                reach * .16 * (blade % 2 ? 1 : -1));
            painted(strand({from, bend, tip}, 6, 1.6), fall.x > 0 ? Paint(0x04486c, .22) : along(from, tip, {{0, {0x0c6c50, .8}}, {1, {0x9cec80, .8}}}))(bed);
        }
}

// The bottom of the pond: shallow and sandy at both banks, deep and blue in its hollows, with sunbeams that reach it.
void pondBed(cairo_t* c) {
    Layer bed(c, Area{0, 0, 960, 640});
    perPixel(bed, [](double x, double y) {
        // Zero at the banks and 1 from 250 units inwards. The noise shifts the distance, so the
        // shallows have a ragged edge.
        const double shore = smooth(0, 250, std::min(x - 110, 850 - x) + 110 * (fractalNoise(x / 110, y / 80, 3, 4) - .5));
        const double hollow = fractalNoise(x / 180, y / 110, 4, 12) - .42, grain = fractalNoise(x / 9, y / 7, 2, 8) - .5;
        // Zero is the shallowest tone and 1 the deepest. With no hollow or grain a bank gets .2, a
        // sandy green, and the middle .2 + .5 = .7, a deep blue. Hollows can push the sum out of
        // range, hence the clamp.
        const Colour water = toneAt({{0, 0xa8e4b8}, {.25, 0x58d4c4}, {.6, 0x14accc}, {1, 0x0c7cb8}}, std::clamp(.2 + .5 * shore + .8 * hollow + .1 * grain,
            0., 1.));
        // The noise hardly changes along lines where x + .6y is constant, so its bright spots
        // stretch into slanting beams.
        return mix(water, 0xe8fff0, .22 * smooth(.5, .72, fractalNoise((x + .6 * y) / 64, 3 + y / 900, 2, 7)));
    });
    SeededRandom random(5);
    // The last number is `deep`. It is .2 or .25 near the banks and .4 to .52 further in, in
    // keeping with the ground's colours.
    for (const auto& [x, y, size, deep] : {std::tuple{196., 130., 19., .2}, {214., 420., 22., .25}, {176., 560., 17., .2}, {760., 226., 20., .2},
        {742., 508., 23., .25}, {366., 332., 18., .5},
                                           {604., 420., 17., .5}, {478., 128., 16., .52}, {486., 566., 20., .45}, {664., 96., 15., .4}, {318., 226., 12., .5}})
        boulders(bed, {x, y}, 7, size, deep, random);
    // The root's x is the seed for the blades, so clumps with an equal x have the same fan and
    // differ in length alone.
    for (const Point root : Line{"246,166 188,330 262,520 700,152 776,380 690,584 404,262 566,330 420,496 566,196 330,610 640,476"})
        waterweed(bed, root, random.between(40, 66), int(root.x));
    blur(bed, 1);
    bed.put(c);
}

// The net of light that waves throw on the ground.
void ripples(cairo_t* c) {
    Layer light(c);
    perPixel(light, [](double x, double y) {
        // Bright where the noise crosses .5 and dark from .06 away, which turns the noise's
        // contour into a thin line. Where two nets cross, the opacity is 24 / 88, about .27.
        const auto net = [=](int seed) { return 1 - smooth(0, .06, std::abs(fractalNoise(x / 84, y / 56, 2, seed) - .5)); };
        // Only a few steps of transparency, to keep the file small.
        return Colour{0xe8fff4, std::round(12 * (net(1) + net(2))) / 88};
    });
    light.put(c);
}

// The ropes between the lanes, and the finish.
void surface(cairo_t* c, bool dusk) {
    filled(dusk ? along({0, 0}, {960, 640}, {{0, {0xff8a3c, .22}}, {.45, {0x4c1ca0, .22}}, {1, {0x0c1468, .28}}}) : Paint(0x60e0d8, .1))(c);
    Figure floats(c, Size{960, 640});
    // Five lanes need six ropes, at y from 79 to 581.5. The last has no lane below it, so the
    // racer's number is capped before the colour is looked up.
    for (int lane = 0; lane <= 5; ++lane) {
        const double y = 79 + 100.5 * lane;
        floats.mark(plate(100, y - .6, 760, 1.2), {0xfff0c8, .8});
        // The colour of the frog that swims in the lane below.
        const Colour swimmer = skinOf(std::min(lane + 1, boards::pond::racers)).body;
        floats.add(matter::lacquered, [=](cairo_t* c) {
            for (int i = 0; i < 24; ++i) painted(oval({170. + 28 * i, y}, 9, 5.4), i % 2 ? Colour(0xffffff) : swimmer)(c);
        });
    }
    place(c, floats.canvas, 2);
    // Two columns of 50 squares. Adding the row to i swaps the colours from row to row: squares 0
    // and 1 are dark and white, 2 and 3 white and dark.
    for (int i = 0; i < 100; ++i)
        painted(plate(138 + 10 * (i % 2), 80 + 10.05 * (i / 2), 10, 10.05), (i + i / 2) % 2 ? Colour{0xffffff, .9} : Colour{0x101828, .8})(c);
}

// The sign of `outside` tells which bank this is: negative for the left one. It decides which way
// the land bulges and where the sand shows.
static void bank(Figure& land, double edge, double outside, int seed) {
    Line shore{{outside, -20, corner}};
    // Within 250 units of y = 330 the shore only wavers round `edge`. Beyond that it swells by up
    // to 70 towards the water, which rounds the pond's corners.
    for (double y = -20; y <= 660; y += 34)
        shore.push_back({edge + 14 * (noise(y / 40, seed) - .5) + (outside < 0 ? 1 : -1) * 70 * smooth(250, 350, std::abs(y - 330)), y});
    shore.push_back({outside, 660, corner});
    // The same outline in sand, moved 7 units towards the water and drawn first, so a strip of
    // beach shows beside the grass.
    land.add(matter::stone, moved(blob(shore), {outside < 0 ? 7. : -7., 0}), 0xc8a868);
    land.add(matter::stone, blob(shore), along({edge, 0}, {outside, 0}, {0x8ad040, 0x3a9430}), [=](cairo_t* c) {
        SeededRandom random(seed);
        for (int i = 0; i < 900; ++i) {
            // The factor goes past 1 so that grass also reaches the swollen corners: on the left
            // bank, x runs to about 182 though the edge is 124.
            const Point at{lerp(outside, edge, random.between(0, 1.4)), random.between(0, 650)};
            painted(leaf(at, at + Point{random.between(-6, 6), -13}, 1.4), i % 2 ? Colour{0xd0f870, .55} : Colour{0x186428, .45})(c);
        }
    });
}

static void reeds(Figure& land, Point root, double lean) {
    // Five blades fan out, the middle one 58 units tall and the outer ones 58 - 20 = 38.
    for (int i = -2; i <= 2; ++i) land.add(matter::leaf, leaf(root + Point{i * 3., 0}, root + Point{i * 13 + lean, -58. + 5 * i * i}, 3.4, i * 2), 0x4cb040);
    land.add(matter::fur, wire({root + Point{lean * .8, -48}, root + Point{lean, -66}}, 8), 0x7a4420);
}

// A stone where a frog starts. It is worn flat, mossy at its foot, and has a ring in the racer's colour.
static void startStone(Figure& land, Point at, const Hue& hue) {
    land.add(matter::stone, blob({at + Point{-54, 6}, at + Point{-38, -18}, at + Point{4, -27}, at + Point{42, -17}, at + Point{54, 8}, at + Point{30, 28},
        at + Point{-26, 29}}),
             down(at.y - 28, at.y + 30, {0xf0e4c4, 0xa89878, 0x5c6c40}), [=](cairo_t* c) {
                 for (int i = 0; i < 60; ++i) {
                     // Steps of 2.4 radians scatter the dabs without visible spokes.
                     const Point moss = polar(at + Point{0, 4}, i * 2.4, 34 + 22 * noise(i * 1.7, at.y));
                     painted(oval({moss.x, at.y + (moss.y - at.y) * .62 + 5}, 5, 3), i % 3 ? Colour{0x5ca838, .6} : Colour{0x2c6a24, .5})(c);
                 }
             });
    land.add(matter::stone, oval(at - Point{0, 3}, 39, 18), 0xe8dcc0, drawn(oval(at - Point{0, 3}, 32, 13.5), mix(hue.body, white, .15), 4));
}

void banks(cairo_t* c, bool dusk) {
    Figure land(c, Area{0, 0, 960, 640});
    SeededRandom random(dusk ? 9 : 4);
    for (double x = 220; x < 770; x += random.between(40, 84))
        for (const double y : {random.between(10, 44), random.between(614, 636)}) {
            // The sum x + y serves as an angle in radians. Any value will do, since angles repeat,
            // and it turns each notch differently.
            lilyPad(land, {x, y}, random.between(22, 32), x + y);
            if (random.between(0, 1) < .4) waterLily(land, {x + 4, y - 3}, 20, dusk ? 0xffd060 : 0xff7ab8);
        }
    // The banks come after the lily pads and cover those that reach under the shore.
    bank(land, 124, -20, dusk ? 3 : 5);
    bank(land, 828, 980, dusk ? 8 : 6);
    for (int lane = 0; lane < boards::pond::racers; ++lane) {
        startStone(land, {880, 150. + 100 * lane}, skinOf(lane + 1));
        blossom(land, {942, 106. + 100 * lane}, 9, lane % 2 ? 0xffffff : 0xffd040);
        blossom(land, {22. + 12 * (lane % 2), 184. + 100 * lane}, 9, lane % 2 ? 0xff9ac8 : 0xffffff);
    }
    for (const Point root : Line{"30,76 150,70 810,72 930,70 60,650 170,654 790,654 920,652"}) reeds(land, root, root.x < 480 ? 8 : -8);
    // Only the land is darkened here. The number discs and the fireflies are painted on `c`
    // afterwards, so they stay bright.
    if (dusk) tint(land.canvas, filled(along({0, 0}, {960, 640}, {{0, {0x0c4058, .45}}, {1, {0x041c50, .62}}})));
    place(c, land.canvas, 4);
    for (int racer = 1; const Spot at : boards::pond::numberAt[dusk]) {
        numberDisc(c, racer, skinOf(racer), {at.x + 26, at.y + 26}, 20);
        ++racer;
    }
    // By day the loop ends at once. Odd lights go over the left bank and even ones over the right,
    // 18 each.
    for (int i = 0; dusk && i < 36; ++i) {
        const Point at{i % 2 ? random.between(0, 190) : random.between(770, 960), random.between(0, 640)};
        painted(disc(at, 10), around(at, 10, {{0, white}, {.2, {0xf0ff70, .8}}, {1, {0xf0ff70, 0}}}))(c);
    }
}

// A breaker, seen from above. It rolls to the right, curls over in lit foam and drags lace behind it.
void wave(cairo_t* c) {
    // How far a point lies behind the wave's front: 0 at the front, negative ahead of it. Without
    // the ripple and noise the front is at x = 298 in the middle and 262 at both ends, so it bows
    // forwards.
    const auto behindAt = [](double x, double y) {
        return 298 - 36 * std::pow((y - 320) / 320, 2) + 10 * std::sin(y / 61) + 16 * (fractalNoise(y / 40, 3, 3, 3) - .5) - x;
    };
    const auto heightAt = [&](double x, double y) {
        // A rounded ridge from 8 units ahead of the front to 56 behind it, highest at 24. Outside
        // it `roll` is negative, so it is cut to 0 before the square root.
        const double roll = 1 - std::pow((behindAt(x, y) - 24) / 32, 2);
        return 26 * std::sqrt(std::max(0., roll)) + 17 * fractalNoise(x / 17, y / 17, 4, 4);
    };
    Layer water(c);
    perPixel(water, [&](double x, double y) {
        const double behind = behindAt(x, y), streak = fractalNoise(x / 90, y / 7, 3, 4), tatter = fractalNoise(x / 18, y / 13, 4, 6) - .5;
        const Colour glass = mix(mix(0x0c5c94, 0x8cf8f0, smooth(96, 50, behind)), 0x1c98b8, smooth(70, 160, behind));
        const double veins = 1 - smooth(.01, .06, std::abs(fractalNoise((x + behind * .2) / 44, y / 30, 3, 9) - .5));
        const double lace = .8 * veins * smooth(50, 84, behind) * (1 - smooth(130, 260, behind));
        const double foam = 1 - smooth(44, 62, behind + 90 * tatter);
        // Differences across two pixels, thus twice the true slope, which the factor .25 below
        // makes up for. Slopes that face up and to the left become brighter.
        const double slope = heightAt(x + 1, y) - heightAt(x - 1, y), fall = heightAt(x, y + 1) - heightAt(x, y - 1);
        const double light = (1 + .42 * slope + .5 * fall) / std::sqrt(1 + .25 * (slope * slope + fall * fall));
        const Colour froth = toneAt({0x4ca4c8, 0xb4e8f4, 0xffffff, 0xffffff}, std::clamp(.1 + .6 * light, 0., 1.));
        // The front edge is sharp, about 6 units wide, while the back thins out between 110 and
        // 285 in streaks.
        const double body = smooth(-3, 3, behind + 10 * tatter) * (1 - smooth(110, 285, behind + 60 * (streak - .5)));
        return alpha(mix(mix(mix(glass, white, .45 * smooth(.5, .75, streak)), white, lace), froth, foam), body * .96);
    });
    shadow(c, water, {0x04304c, .6}, {8, 5}, 5);
    water.put(c);
    SeededRandom random(3);
    for (int drop = 0; drop < 60; ++drop) {
        // The product of two random numbers keeps most drops near the front, and those further
        // ahead are smaller. As x is subtracted last in behindAt, asking at x = 0 gives the
        // front's own position.
        const double y = random.between(4, 636), ahead = random.between(0, 1) * random.between(6, 46), size = random.between(1.2, 3.4) * (1 - ahead / 70);
        const Point at{std::min(336., behindAt(0, y) + ahead), y};
        painted(oval(at, size * 1.5, size), around(at - Point{size * .3, size * .3}, size * 1.6, {0xffffff, 0x9ce4f0}))(c);
    }
}

void whirlpool(cairo_t* c) {
    Layer water(c);
    perPixel(water, [](double x, double y) {
        // Four arms, and a whole number of them hides the jump where the angle starts again. The
        // root winds them tighter near the centre.
        const double r = distance({170, 170}, {x, y}) / 168, arm = std::sin(4 * angleOf({170, 170}, {x, y}) + 22 * std::sqrt(r));
        // The foam fades out towards the eye, which stays dark, and the whole disc is transparent
        // at r = 1, so the square layer shows no edge.
        return alpha(mix(mix(0x041c40, 0x1a8cc0, r), white, smooth(.4, .9, arm) * smooth(.05, .5, r)), 1 - smooth(.7, 1, r));
    });
    water.put(c);
}

}  // namespace art::race_zanterrow
