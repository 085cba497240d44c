#include "media/boards/games/race_zanterrow/Parts.h"
#include "media/paint/Noise.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"

namespace art::race_zanterrow {

void lilyPad(Figure& figure, Point middle, double radius, double notch, double squash) {
    Line edge{{Point{}, corner}};
    for (int i = 0; i <= 10; ++i) edge.push_back({polar({}, notch + .18 + (2 * pi - .36) * i / 10, radius), i % 10 == 0});
    const auto put = [=](const Shape& shape) { return moved(scaled(shape, {}, 1, squash), middle); };
    figure.add(matter::lacquer(2), put(blob(edge)), around(middle, radius, {0xa8e858, 0x4cb040, 0x2a8438}), [=](cairo_t* c) {
        for (int i = 1; i < 9; ++i) drawn(put(curve({Point{}, polar({}, notch + 2 * pi * i / 9, radius * .86)})), {0xe0ffb0, .45}, 1.2)(c);
    });
}

void waterLily(Figure& figure, Point middle, double radius, Colour colour) {
    for (const double share : {1., .68})
        for (int i = 0; i < 8; ++i)
            figure.add(matter::petal, leaf(middle, polar(middle, (i + share * 1.5) * pi / 4, radius * share), radius * .2),
                       around(middle, radius, {{.2, white}, {1, colour}}));
    figure.add(matter::wax, disc(middle, radius * .2), 0xffd040);
}

void pondBed(cairo_t* c) {
    Layer bed(c, Area{0, 0, 960, 640});
    filled(around({480, 320}, 560, {0x0c9cc4, 0x14b8cc, 0x64e0c0}))(bed);
    Dice dice(2);
    for (int i = 0; i < 420; ++i) {
        const Point at{dice.between(100, 860), dice.between(0, 640)};
        const double size = dice.between(4, 14), near = smooth(120, 420, distance(at, {480, 320}));
        painted(oval(at, size, size * .7, at.x), i % 3 ? Colour{0x065a7c, .06 + .12 * near} : Colour{0xc8f0c0, .06 + .2 * near})(bed);
    }
    for (int i = 0; i < 150; ++i) {
        const Point root{170 + 630 * noise(i / 6 * 3.1, 1) , 640 * noise(7, i / 6 * 2.7) * 1.6 - 190};
        painted(leaf(root, polar(root, dice.between(0, 2 * pi), dice.between(20, 46)), 3, 5), {0x0a6448, .3})(bed);
    }
    blur(bed, 1.2);
    bed.put(c);
}

void ripples(cairo_t* c) {
    Layer light(c);
    perPixel(light, [](double x, double y) {
        const auto net = [=](int seed) { return 1 - smooth(0, .05, std::abs(fractalNoise(x / 84, y / 56, 2, seed) - .5)); };
        return Colour{0xd8fff4, std::round(12 * (net(1) + net(2))) / 170};  // few steps keep its file small
    });
    light.put(c);
}

// The ropes between the lanes, and the finish.
void surface(cairo_t* c, bool dusk) {
    filled(dusk ? along({0, 0}, {960, 640}, {{0, {0xff8a3c, .22}}, {.45, {0x4c1ca0, .22}}, {1, {0x0c1468, .28}}}) : Paint(0x60e0d8, .1))(c);
    Figure floats(c, Size{960, 640});
    for (int lane = 0; lane <= 5; ++lane) {
        const double y = 79 + 100.5 * lane;
        floats.mark(plate(100, y - .6, 760, 1.2), {0xfff0c8, .8});
        const Colour swimmer = skinOf(std::min(lane + 1, boards::pond::racers)).body;  // who has the lane beneath it
        floats.add(matter::lacquered, [=](cairo_t* c) {
            for (int i = 0; i < 24; ++i) painted(oval({170. + 28 * i, y}, 9, 5.4), i % 2 ? Colour(0xffffff) : swimmer)(c);
        });
    }
    place(c, floats.canvas, 2);
    for (int i = 0; i < 100; ++i)
        painted(plate(138 + 10 * (i % 2), 80 + 10.05 * (i / 2), 10, 10.05), (i + i / 2) % 2 ? Colour{0xffffff, .9} : Colour{0x101828, .8})(c);
}

static void bank(Figure& land, double edge, double outside, int seed) {
    Line shore{{outside, -20, corner}};
    for (double y = -20; y <= 660; y += 34)
        shore.push_back({edge + 14 * (noise(y / 40, seed) - .5) + (outside < 0 ? 1 : -1) * 70 * smooth(250, 350, std::abs(y - 330)), y});
    shore.push_back({outside, 660, corner});
    land.add(matter::stone, moved(blob(shore), {outside < 0 ? 7. : -7., 0}), 0xc8a868);
    land.add(matter::stone, blob(shore), along({edge, 0}, {outside, 0}, {0x8ad040, 0x3a9430}), [=](cairo_t* c) {
        Dice dice(seed);
        for (int i = 0; i < 900; ++i) {
            const Point at{lerp(outside, edge, dice.between(0, 1.4)), dice.between(0, 650)};
            painted(leaf(at, at + Point{dice.between(-6, 6), -13}, 1.4), i % 2 ? Colour{0xd0f870, .55} : Colour{0x186428, .45})(c);
        }
    });
}

static void reeds(Figure& land, Point root, double lean) {
    for (int i = -2; i <= 2; ++i) land.add(matter::leaf, leaf(root + Point{i * 3., 0}, root + Point{i * 13 + lean, -58. + 5 * i * i}, 3.4, i * 2), 0x4cb040);
    land.add(matter::fur, wire({root + Point{lean * .8, -48}, root + Point{lean, -66}}, 8), 0x7a4420);
}

// Worn flat by generations of frogs, mossy at its foot, with a ring in the racer's colour.
static void startStone(Figure& land, Point at, const Hue& hue) {
    land.add(matter::stone, blob({at + Point{-54, 6}, at + Point{-38, -18}, at + Point{4, -27}, at + Point{42, -17}, at + Point{54, 8}, at + Point{30, 28}, at + Point{-26, 29}}),
             down(at.y - 28, at.y + 30, {0xf0e4c4, 0xa89878, 0x5c6c40}), [=](cairo_t* c) {
                 for (int i = 0; i < 60; ++i) {
                     const Point moss = polar(at + Point{0, 4}, i * 2.4, 34 + 22 * noise(i * 1.7, at.y));
                     painted(oval({moss.x, at.y + (moss.y - at.y) * .62 + 5}, 5, 3), i % 3 ? Colour{0x5ca838, .6} : Colour{0x2c6a24, .5})(c);
                 }
             });
    land.add(matter::stone, oval(at - Point{0, 3}, 39, 18), 0xe8dcc0, drawn(oval(at - Point{0, 3}, 32, 13.5), mix(hue.body, white, .15), 4));
}

void banks(cairo_t* c, bool dusk) {
    Figure land(c, Area{0, 0, 960, 640});
    Dice dice(dusk ? 9 : 4);
    for (double x = 220; x < 770; x += dice.between(40, 84))
        for (const double y : {dice.between(10, 44), dice.between(614, 636)}) {
            lilyPad(land, {x, y}, dice.between(22, 32), x + y);
            if (dice.between(0, 1) < .4) waterLily(land, {x + 4, y - 3}, 20, dusk ? 0xffd060 : 0xff7ab8);
        }
    // While bets are laid, these hide the one who rests behind the game's sign.
    for (const auto& [x, y, radius] : {std::tuple{596., 150., 30.}, {556., 84., 30.}, {580., 116., 42.}}) lilyPad(land, {x, y}, radius, x);
    waterLily(land, {566, 92}, 23, dusk ? 0xffd060 : 0xff7ab8);
    bank(land, 124, -20, dusk ? 3 : 5);
    bank(land, 828, 980, dusk ? 8 : 6);
    for (int lane = 0; lane < boards::pond::racers; ++lane) {
        startStone(land, {880, 150. + 100 * lane}, skinOf(lane + 1));
        blossom(land, {942, 106. + 100 * lane}, 9, lane % 2 ? 0xffffff : 0xffd040);
        blossom(land, {22. + 12 * (lane % 2), 184. + 100 * lane}, 9, lane % 2 ? 0xff9ac8 : 0xffffff);
    }
    for (const Point root : Line{"30,76 150,70 810,72 930,70 60,650 170,654 790,654 920,652"}) reeds(land, root, root.x < 480 ? 8 : -8);
    if (dusk) tint(land.canvas, filled(along({0, 0}, {960, 640}, {{0, {0x0c4058, .45}}, {1, {0x041c50, .62}}})));
    place(c, land.canvas, 4);
    for (int racer = 1; const Spot at : boards::pond::numberAt[dusk]) {
        numberDisc(c, racer, skinOf(racer), {at.x + 26, at.y + 26}, 20);
        ++racer;
    }
    for (int i = 0; dusk && i < 36; ++i) {
        const Point at{i % 2 ? dice.between(0, 190) : dice.between(770, 960), dice.between(0, 640)};
        painted(disc(at, 10), around(at, 10, {{0, white}, {.2, {0xf0ff70, .8}}, {1, {0xf0ff70, 0}}}))(c);
    }
}

// A breaker, seen from above: it rolls to the right, curls over in lit foam and drags lace behind it.
void wave(cairo_t* c) {
    const auto behindAt = [](double x, double y) {
        return 298 - 36 * std::pow((y - 320) / 320, 2) + 10 * std::sin(y / 61) + 16 * (fractalNoise(y / 40, 3, 3, 3) - .5) - x;
    };
    const auto heightAt = [&](double x, double y) {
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
        const double slope = heightAt(x + 1, y) - heightAt(x - 1, y), fall = heightAt(x, y + 1) - heightAt(x, y - 1);
        const double light = (1 + .42 * slope + .5 * fall) / std::sqrt(1 + .25 * (slope * slope + fall * fall));
        const Colour froth = toneAt({0x4ca4c8, 0xb4e8f4, 0xffffff, 0xffffff}, std::clamp(.1 + .6 * light, 0., 1.));
        const double body = smooth(-3, 3, behind + 10 * tatter) * (1 - smooth(110, 285, behind + 60 * (streak - .5)));
        return alpha(mix(mix(mix(glass, white, .45 * smooth(.5, .75, streak)), white, lace), froth, foam), body * .96);
    });
    shadow(c, water, {0x04304c, .6}, {8, 5}, 5);
    water.put(c);
    Dice dice(3);
    for (int drop = 0; drop < 60; ++drop) {
        const double y = dice.between(4, 636), ahead = dice.between(0, 1) * dice.between(6, 46), size = dice.between(1.2, 3.4) * (1 - ahead / 70);
        const Point at{std::min(336., behindAt(0, y) + ahead), y};
        painted(oval(at, size * 1.5, size), around(at - Point{size * .3, size * .3}, size * 1.6, {0xffffff, 0x9ce4f0}))(c);
    }
}

void whirlpool(cairo_t* c) {
    Layer water(c);
    perPixel(water, [](double x, double y) {
        const double r = distance({170, 170}, {x, y}) / 168, arm = std::sin(4 * angleOf({170, 170}, {x, y}) + 22 * std::sqrt(r));
        return alpha(mix(mix(0x041c40, 0x1a8cc0, r), white, smooth(.4, .9, arm) * smooth(.05, .5, r)), 1 - smooth(.7, 1, r));
    });
    water.put(c);
}

}  // namespace art::race_zanterrow
