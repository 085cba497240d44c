/*
 * Paints the three sweets among the reel symbols, candy floss, a toffee apple and popcorn, from
 * back to front. Scattered details come from a random source that is built anew with a fixed seed
 * in each call, so they fall in the same pattern for all phases and do not flicker. The phase
 * moves only chosen parts, and the outline closes each drawing.
 */
#include "media/paint/Noise.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Cloth.h"
#include "media/slots/games/slot_rostavel/Symbols.h"

namespace art::slot_rostavel {

void candyFloss(Figure& figure, double phase) {
    const auto lean = [&](const Shape& shape) { return turned(shape, {75, 110}, .16 + .1 * swing(phase, 2)); };
    // The cone comes first so that the floss covers its upper rim.
    figure.add(matter::porcelain, lean(facet("58,76 88,76 75,131 71,131")), white, [&](cairo_t* c) {
        for (double y = 70; y < 134; y += 13) drawn(lean(curve({{54, y + 12}, {92, y}})), 0x14b8d8, 5.4)(c);
    });
    const Matter floss{.depth = .45, .ambient = .84, .diffuse = .4, .gloss = 0, .rim = .6, .bump = 1, .soft = 1.6};
    // This setting belongs to the figure and holds for whatever is added next. It is low for the
    // puffs, so that they blend into one cloud, and raised again before the bow.
    figure.contact.strength = .22;
    SeededRandom random(4);
    for (const Point at : Line("70,24 46,34 92,32 34,56 104,54 48,72 90,72 70,76 70,48")) {
        // Comparing with 48 picks out the last point, {70, 48}, the only one at that height. It
        // gets the large puff of 27, which covers the middle of the others.
        const double radius = (at.y == 48 ? 27 : 20) + 1.6 * pulse(phase, 2);
        // The gradient has one centre for all puffs and not one for each, so the heap is shaded as
        // a single ball.
        figure.add(floss, lean(disc(at, radius)), around({70, 34}, 66, {0xffe0f4, 0xff90cc, 0xe050c0}), [&](cairo_t* c) {
            for (int i = 0; i < 22; i++) {
                // The start is drawn in its own statement, before the radius, which fixes the
                // order of the random numbers.
                const double from = random.between(0, 7);
                drawn(lean(arc(at, random.between(5, radius), from, from + 1.6)), i % 3 ? Colour{0xffffff, .4} : Colour{0xc02898, .3}, .8)(c);
            }
        });
    }
    figure.contact.strength = .55;
    bow(figure, {74, 103}, 13, 0xffc828, .2 * swing(phase, 2));
    figure.outline({0x4c0840, .95});
}

void toffeeApple(Figure& figure, double phase) {
    // One value drives both the pool and the drips: from 0 to 4 it widens the pool's half width
    // from 48 to 52 and lowers three tips of the toffee by 4.
    const double drip = 4 * pulse(phase, 2);
    // The stick turns about its lower end, which the apple and the toffee hide.
    figure.add(matter::wood, turned(wire("78,50 92,6", 7), {78, 50}, .08 * swing(phase, 2)), 0xf0cc90);
    figure.add(matter::gem, oval({75, 120}, 48 + drip, 9), around({66, 116}, 50, {0xff4c3c, 0x980818}));
    figure.add(matter::gem, blob("76,45 | 96,37 116,48 122,76 110,106 92,120 75,118 58,120 40,106 28,76 34,48 56,37"),
               around({58, 58}, 76, {0xff7058, 0xe8102c, 0x80061c}));
    figure.add(matter::wax, blob({{76, 45, corner}, {96, 36}, {116, 47}, {121, 66}, {113, 64}, {107, 78 + drip}, {98, 64}, {88, 66}, {80, 86 + drip},
                                  {70, 66}, {58, 64}, {49, 76 + drip}, {41, 62}, {29, 66}, {34, 47}, {56, 36}}),
               down(36, 88, {0xffe090, 0xe89428, 0xb85c10}));
    SeededRandom random(7);
    for (int i = 0; i < 20; i++) {
        // The sprinkles are evenly spaced across, from x 40 to 108.4, and only their height and
        // angle are random.
        const Point at{40 + i * 3.6, random.between(45, 59)};
        figure.add(matter::wax, wire({at, polar(at, random.between(0, pi), 4)}, 2.4),
                   std::array{0xffffffu, 0x28d8f0u, 0xff58b0u, 0x78f048u}[std::size_t(i % 4)]);
    }
    figure.smudge(oval({44, 88}, 4, 11, -.35), {0xffffff, .65}, 1.2);
    greenLeaf(figure, {78, 42}, {46, 20}, 9, summerGreen, 3);
    figure.outline({0x34040c, .95});
}

// Three discs about a third of a turn apart, with unequal radii, so that a different turn makes a
// visibly different kernel.
static void kernel(Figure& figure, Point at, double size, double turn) {
    figure.add(matter::wax, together({disc(polar(at, turn, size * .5), size * .62), disc(polar(at, turn + 2.1, size * .5), size * .68),
                                      disc(polar(at, turn + 4.2, size * .5), size * .58)}),
               around(at, size * 1.1, {0xf0b030, 0xfff0b8, 0xfffdf0}));
}

void popcorn(Figure& figure, double phase) {
    int number = 0;
    for (const Point at : Line("74,20 58,26 92,25 44,38 106,37 66,34 84,36 36,51 114,51 54,46 98,47 76,48")) {
        // Only the first three kernels hop, timed by .25, .5 and .75, so they go one after
        // another. They are drawn before the rest and drop back behind them.
        const double hop = number < 3 ? 7 * moment(phase, .25 + .25 * number, .45) : 0;
        kernel(figure, at - Point{0, hop}, 11.5, number++ * 1.3);
    }
    const Shape box = blob("32,56 | 40,52 49,57 | 57,53 66,58 | 75,54 84,58 | 93,53 101,57 | 110,52 118,56 | 105,128 | 45,128 |");
    // The box comes after the heap and hides its lower part, so the popcorn seems to be inside.
    figure.add(matter::lacquer(4), box, 0xfffaf4, [](cairo_t* c) {
        // Five stripes fill the box exactly, 5 * 17.2 = 86 at the top and 5 * 12 = 60 at the
        // bottom. The red ones are 0, 2 and 4, so both outer stripes are red.
        for (const double i : {0., 2., 4.}) painted(facet({{32 + i * 17.2, 50}, {49.2 + i * 17.2, 50}, {57 + i * 12, 130}, {45 + i * 12, 130}}), 0xe81830)(c);
        filled(along({32, 0}, {118, 0}, {{0, {0x300840, .2}}, {.3, {0x300840, 0}}, {1, {0x300840, .35}}}))(c);
    });
    figure.add(matter::enamel, star({75, 91}, 14, 22, 18.5), 0x1c58d8);
    // A fifth of a turn brings a star with five points back onto itself, so the movement repeats
    // without a jump.
    figure.add(matter::chased(metal::gold, 4), turned(star({75, 91}, 5, 15, 6.6), {75, 91}, phase * fullTurn / 5));
    kernel(figure, {27, 119}, 10, 1);
    kernel(figure, {122, 121}, 9, 2);
    figure.outline({0x380c14, .95});
}

}  // namespace art::slot_rostavel
