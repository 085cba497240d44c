/*
 * Draws five symbols for the feast: a lantern, a string of coins, a bowl of noodles, firecrackers
 * and a sign with a character. Depth comes only from the order of the calls, so some things are
 * drawn in two passes, such as the cords behind and before the coins. The lantern is also a
 * building block for other scenes, and so takes its place and size as arguments. Each symbol calls
 * outline once its solid parts are there; only the burning spark of the firecrackers follows it.
 */
#include "media/paint/Text.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_orvissant/Symbols.h"

namespace art::slot_orvissant {

static void luckyKnot(Figure& figure, Point middle, double size) {
    std::vector<Shape> loops;
    // Six loops lie 60 degrees apart, shifted by half a step. Their middles are at .78 of the size
    // and they reach .4 further, so the knot takes up 1.18 times the size given: almost 13 for
    // size 11.
    for (int i = 0; i < 6; i++) loops.push_back(ring(middle + dial((i + .5) * pi / 3, size * .78), size * .4, size * .16));
    figure.add(matter::silk, together(loops), 0xf02030);
    figure.add(matter::silk, star(middle, 4, size * .86, size * .6), 0xff3840, [&](cairo_t* c) {
        // Each pair of off and slope gives a line through {0, off}, rising or falling by 1 on
        // either side. The four cross in a lattice; their ends lie outside the star and are cut
        // off by it.
        for (const double off : {-.28, .28})
            for (const double slope : {-1., 1.})
                drawn(curve({middle + Point{-1, off - slope} * size, middle + Point{1, off + slope} * size}), 0xffd860, size * .1)(c);
    });
}

// Every measure is a share of the radius, so the same drawing serves for tiny lamps and for a
// whole symbol. The sway moves only the tassel; a caller who wants the body to swing must shift
// the middle. The tassel comes first, so that the body covers its top.
void lantern(Figure& figure, Point middle, double radius, double sway) {
    const double high = radius * .76;
    silkTassel(figure, middle + Point{0, high + radius * .16}, radius * .5, 0xffc828, sway);
    figure.add(matter::silk, oval(middle, radius, high), around(middle, radius, {0xfff0a0, 0xff7828, 0xf01820, 0xb00818}), [&](cairo_t* c) {
        // The ovals share the lantern's full height and differ only in width, which makes them
        // look like ribs bent round a globe.
        for (const double share : {.2, .55, .83}) drawn(oval(middle, radius * share, high), {0xffd860, .85}, radius * .03)(c);
    });
    // Each cap is .2 of the radius high and starts .1 above the edge, so half of it lies on the
    // silk and half outside.
    for (const double side : {-1., 1.})
        figure.add(matter::forged(metal::gold, radius * .06),
                   plate(middle.x - radius * .38, middle.y + side * high - radius * .1, radius * .76, radius * .2, radius * .05));
}

void redLantern(Figure& figure, double phase) {
    const double sway = 3 * swing(phase, 2);
    figure.add(matter::cast(metal::gold), ring({75, 11}, 8, 5));
    // The ring above stays still while the lantern moves. The tassels get twice the sway with the
    // opposite sign, so they trail: at a sway of 3 the body is at x 78 and the tassels receive -6.
    lantern(figure, {75 + sway, 57}, 52, -2 * sway);
    for (const double side : {-1., 1.}) silkTassel(figure, {75 + side * 40 + sway, 92}, 24, 0xffc828, -2 * sway);
    figure.shine({75, 57}, 44, {0xfff0a0, .15 + .4 * pulse(phase, 2)});
    figure.outline({0x380408, .95});
}

void coinString(Figure& figure, double phase) {
    const double jingle = swing(phase, 3);
    figure.add(matter::silk, together({wire("75,14 42,76", 4), wire("75,14 108,76", 4)}), 0x18b880);
    for (const double side : {-1., 1.}) silkTassel(figure, {75 + side * 56, 100}, 28, 0x18b880, 3 * jingle);
    // The two outer coins move in opposite directions, one down while the other goes up. The coins
    // overlap, so the order of these four calls decides which lies on top.
    holedCoin(figure, {42, 82 + jingle}, 31, metal::gold, -.3);
    holedCoin(figure, {108, 82 - jingle}, 31, metal::gold, .3);
    holedCoin(figure, {75, 52}, 33, metal::gold, .15 * jingle);
    holedCoin(figure, {75, 102}, 27, metal::gold, pi / 4);
    // A second length of cord, added after the coins, runs across their middles. With the first
    // one behind them, the coins look threaded.
    figure.add(matter::silk, together({wire("75,52 75,14", 4), wire("42,82 58,96 75,102 92,96 108,82", 4)}), 0x18b880);
    luckyKnot(figure, {75, 15}, 11);
    figure.outline({0x381804, .95});
}

void longNoodles(Figure& figure, double phase) {
    const double lift = 5 * pulse(phase, 2);
    const Colour dough = 0xffe088, cobalt = 0x1c50c8;
    figure.add(matter::porcelain, plate(54, 116, 42, 13, 4), cobalt);
    figure.add(matter::porcelain, oval({75, 72}, 62, 18), white, painted(oval({75, 73}, 56, 14), 0xb86018));
    // The rear chopstick comes before the noodles and the other one after them, so that the
    // noodles hang between the two.
    figure.add(matter::lacquered, strand({{144, 8 - lift}, {44, 22 - lift}}, 6, 3), 0x14946c);
    for (int i = 0; i < 7; i++)
        figure.add(matter::wax, wire({{34. + i * 5, 78}, {44. + i * 6, 62. + i % 3 * 3}, {66. + i * 6, 64. + i % 2 * 4}, {78. + i * 5, 80}}, 4), dough);
    for (int i = 0; i < 6; i++) {
        const double x = 60 + i * 4.6;
        // The noodles stand 4.6 apart at the top but 7 apart at the foot: the tops go from 60 to
        // 83, the feet from 54 to 89. Only the tops take lift, so the noodles stretch while their
        // feet stay in the broth. Each top is .7 higher than the last, which roughly follows the
        // slope of the rear chopstick.
        figure.add(matter::wax, wire({{x, 20 - i * .7 - lift}, {x + 2, 36}, {x - 3 + i * .6, 54}, {x - 6 + i * 2.4, 74}}, 4.2), dough);
    }
    figure.add(matter::lacquered, strand({{146, 20 - lift}, {44, 29 - lift}}, 6, 3), 0x14946c);
    for (const double turn : {-1.2, -.6}) greenLeaf(figure, {40, 76}, Point{40, 76} + dial(turn, 30), 8);
    figure.add(matter::porcelain, oval({108, 68}, 16, 11, -.4), white, painted(oval({109, 68}, 8, 6, -.4), 0xffa010));
    // The front of the bowl must follow its contents, because it hides the lower ends of what
    // stands in it.
    figure.add(matter::porcelain, blob("13,72 | 40,84 75,87 110,84 137,72 | 126,102 98,120 52,120 24,102"),
               down(72, 122, {0xffffff, 0xd0e0f8}), [&](cairo_t* c) {
        drawn(curve("13,77 40,89 75,92 110,89 137,77"), cobalt, 4)(c);
        for (const Point at : placesAlong("26,94 48,103 75,106 102,103 124,94", 17)) drawn(moved(curve("-7,5 -4,-4 4,-5 5,2 0,2"), at), cobalt, 2.4)(c);
    });
    figure.outline({0x141c40, .95});
}

void firecrackers(Figure& figure, double phase) {
    const Line fuse = "26,122 52,96 78,62 104,38 120,22";
    figure.add(matter::cloth, wire(fuse, 4), 0x28a868);
    int number = 0;
    for (const Point at : placesAlong("48,100 70,73 98,43", 22))
        for (const double side : {-1., 1.}) {
            // The stretch of fuse with the crackers leans .72 radians from upright, 50 across for
            // 57 up. Adding pi points back down the fuse, and side opens the pair by 1.15 to
            // either side of that. number++ % 3 - 1 runs through -1, 0, 1, so neighbours swing
            // differently and every third one keeps still.
            const double turn = .72 + pi + side * (1.15 + .1 * swing(phase, 3) * (number++ % 3 - 1));
            // A cracker is drawn upright with its fuse end at {0, 0}. It has to be turned there
            // before it is moved, or it would swing round the wrong point.
            const auto laid = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, turn), at); };
            figure.add(matter::lacquered, laid(plate(-8.4, -46, 16.8, 44, 3)), 0xff3830, painted(laid(star({0, -24}, 4, 6.4, 3)), 0xffe060));
            figure.add(matter::cast(metal::gold), laid(together({plate(-9, -47, 18, 6.4, 2), plate(-9, -9, 18, 5.4, 2)})));
        }
    figure.outline({0x300404, .95});
    const double flare = 17 + 4 * pulse(phase, 4);
    figure.halo({122, 22}, 22, {{0, {0xffe070, .9}}, {1, {0xff8020, 0}}});
    // In one full phase the star of nine points turns by exactly one point, so the end of the loop
    // looks like its start.
    figure.mark(star({122, 22}, 9, flare, flare * .36, phase * fullTurn / 9), around({122, 22}, flare, {0xffffff, 0xfff080, 0xff9018}));
}

void luckSign(Figure& figure, double phase) {
    const auto laid = [&](const Shape& shape) { return turned(shape, {75, 66}, .12 * swing(phase, 2)); };
    // The plate is set on its corner first and then swung with the rest. Half a side of 46 puts
    // the corners about 65 from the middle, a little less for the rounding.
    const auto square = [&](double half) { return laid(turned(plate(75 - half, 66 - half, 2 * half, 2 * half, 5), {75, 66}, pi / 4)); };
    for (const double x : {16., 134.}) silkTassel(figure, {x, 72}, 34, 0x18b880, 3 * swing(phase, 2));
    figure.add(matter::forged(metal::gold, 3), square(46));
    figure.add(matter::enamel, square(41), around({75, 60}, 60, {0xfff0a8, 0xffc838, 0xf09818}), drawn(square(37), 0xd01020, 1.6));
    const Font brush{"Noto Serif CJK SC Bold", 56};
    figure.add(matter::lacquer(1.6), [&](cairo_t* c) {
        // The character is centred before it is turned, so it keeps its place on the swinging
        // sign. The stroke of the same colour below makes it bolder.
        const Shape sign = laid(lettering("福", brush, centred("福", brush, {75, 66})));
        all({painted(sign, 0xd00c20), drawn(sign, 0xd00c20, 1.6)})(c);
    });
    figure.outline({0x381004, .95});
}

}  // namespace art::slot_orvissant
