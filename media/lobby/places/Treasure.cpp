/*
 * Paints gold, as a heap that lies or as a stream that falls. Both collect their coins in a
 * separate layer, so that shadow and glow are made from the whole mass and lie behind it, and the
 * layer is put down after them. Sparkles come last, straight onto the target, where no coin can
 * cover them. The seed fixes the random draws, and these depend on their order: one draw more or
 * less changes everything after it.
 */
#include "media/lobby/places/Treasure.h"

#include "media/paint/Figure.h"
#include "media/paint/Noise.h"
#include "media/parts/Coins.h"

namespace art {

namespace {

// A cut stone; its flat top has eight corners.
void cutStone(cairo_t* c, Point at, double size, Colour body) {
    // `i` counts eighths of a turn, and 8 lands on 0 again, so the last facet can ask for `i + 1`.
    // The factor of .8 flattens the stone, as if seen at a slant.
    auto corner = [&](int i, double distance) {
        const double angle = (i + .5) * pi / 4 + .2;
        return at + Point{std::cos(angle), .8 * std::sin(angle)} * (distance * size);
    };
    Figure stone(c, Area{at.x, at.y, 0, 0}.grown(size * 1.5));
    Line table;
    for (int i = 0; i < 8; i++) {
        // A facet is brightest where it looks at the lamp.
        const double light = .5 + .5 * std::cos((i + 1) * pi / 4 + 2.4);
        stone.mark(facet({corner(i, 1), corner(i + 1, 1), corner(i + 1, .56), corner(i, .56)}),
                   mix(body * .4, mix(body, white, .6), light));
        table.push_back(corner(i, .56));
    }
    stone.mark(facet(table), along(corner(5, .6), corner(1, .6), {{0, white}, {.5, body}}));
    stone.outline(body * .15, 1);
    place(c, stone.canvas, 3);
}

// How far the surface of the heap lies below its top, at the distance `x` from the middle.
double slope(const Heap& heap, double x) { return heap.height * std::pow(std::abs(x) / heap.halfWidth, 1.7); }

void shade(Layer& coins, const Heap& heap) {
    const Point lamp{heap.top.x - heap.halfWidth * .35, heap.top.y - 10};
    tint(coins, filled(around(lamp, heap.halfWidth * 1.5,
                              {{0, {0xfff0a0, .22}}, {.3, {0xffb030, .06}}, {1, {0x8a2a08, .5}}})));
}

void glints(cairo_t* c, const Heap& heap, SeededRandom& random) {
    for (int i = 0; i < 16; i++) {
        const double x = random.between(-.7, .7) * heap.halfWidth;
        const Point at{heap.top.x + x, heap.top.y + slope(heap, x) + random.between(8, 60)};
        const double size = random.between(6, 15);
        added(all({painted(disc(at, size), fading(at, size, {0xfff0b0, .8})),
                   painted(star(at, 4, size * 1.5, size * .12), white)}))(c);
    }
}

}  // namespace

void treasure(cairo_t* c, const Heap& heap) {
    constexpr std::uint32_t stones[] = {0xe8203c, 0x1fb45a, 0x2a7af0, 0xc03af0};
    constexpr double row = 12, radius = 25;
    SeededRandom random(heap.seed);
    // The margin of 50 holds the largest coin, 28, with its stray of 12 and its shadow.
    Layer coins(c, Area{heap.top.x - heap.halfWidth, heap.top.y, 2 * heap.halfWidth, heap.height}.grown(50));
    int laid = 0;
    // Rows go from the top down, so that lower coins lie over the ones behind. They are 12 apart
    // with coins of about 25 in radius, which leaves few gaps.
    for (double y = 0; y < heap.height; y += row) {
        for (double x = -heap.halfWidth; x < heap.halfWidth; x += radius * 1.15) {
            const Point at{heap.top.x + x + random.between(-12, 12), heap.top.y + y + random.between(-6, 6)};
            // Skips places above the heap's outline. With a height of 100, the surface halfway to
            // the side is 31 below the top, so rows 0, 12 and 24 are left out there and 36 is the
            // first with a coin.
            if (slope(heap, at.x - heap.top.x) > y + 4) continue;
            const bool upright = random.between(0, 1) < .16;
            const double tilt = upright ? random.between(.3, .7) : random.between(.95, 1.22);
            const double size = radius * random.between(.9, 1.12);
            cairo_set_operator(coins, CAIRO_OPERATOR_ATOP);  // a coin's shadow falls on the heap only
            painted(oval({at.x + 2, at.y + 8}, size * 1.1, size * .7), {0x1a0620, .42})(coins);
            // Without this the coin too would be confined to what is already painted, and an empty
            // layer would stay empty.
            cairo_set_operator(coins, CAIRO_OPERATOR_OVER);
            starCoin(coins, at, size, {tilt, pi / 2 + random.between(-.6, .6), random.between(-.5, .5)});
            // A stone follows every 17th coin that was really laid, and the colours take turns,
            // beginning with the second.
            if (++laid % 17 == 0) cutStone(coins, {at.x + 10, at.y - 4}, random.between(11, 16), stones[laid / 17 % 4]);
        }
    }
    shade(coins, heap);
    shadow(c, coins, {0xffb84a, .35}, {0, -4}, 20);
    coins.put(c);
    glints(c, heap, random);
}

void shower(Layer& picture, const Shower& of) {
    SeededRandom random(of.seed);
    Layer coins = picture.blank();
    const Line places = placesAlong(of.path, of.spacing);
    // Sparkles wait here until the coins are down; otherwise later coins would hide them.
    std::vector<Point> bright;
    for (std::size_t i = 0; i < places.size(); ++i) {
        const double t = double(i) / double(places.size()), radius = lerp(of.from, of.to, t) * random.between(.85, 1.15);
        // The stream spreads as it falls: the stray starts at .3 of its full size and grows to
        // nearly all of it.
        const Point at = places[i] + Point{random.between(-1, 1), random.between(-1, 1)} * (of.stray * (.3 + .7 * t));
        starCoin(coins, at, radius, {random.between(.15, 1.1), random.between(0, 2 * pi), random.between(0, 2 * pi)});
        if (i % 3 == 0) bright.push_back(at + Point{-radius, -radius} * .55);
    }
    shadow(picture, coins, {0x1c0818, .45}, {2, 6}, 5);
    shadow(picture, coins, {0xffd860, .6}, {0, 0}, 7);
    coins.put(picture);
    for (const Point at : bright)
        added(all({painted(disc(at, of.to * .7), fading(at, of.to * .7, {0xfff0b0, .8})), painted(star(at, 4, of.to * .9, of.to * .09), white)}))(picture);
}

}  // namespace art
