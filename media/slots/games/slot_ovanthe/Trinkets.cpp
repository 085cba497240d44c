/*
 * Draws the ornaments among the symbols: an egg that opens, a key that turns, a hanging cage and a
 * swaying feather. Each symbol is laid out around x 75 and redrawn for a given `phase`, which
 * `pulse` and `swing` turn into lifts, widths and angles. Parts that move together pass through
 * one shared lambda or offset, and later parts cover earlier ones. The cage is a function of its
 * own, because the background hangs up an open one as well.
 */
#include "media/parts/Cloth.h"
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_ovanthe/Symbols.h"

namespace art::slot_ovanthe {

void jewelledEgg(Figure& figure, double phase) {
    const Shape egg = blob("75,12 98,26 112,62 102,94 75,106 48,94 38,62 52,26");
    // Negative is upwards: the lid rises by 9 when the pulse is 1.
    const double lift = -9 * pulse(phase);
    const Drawing trellis = [](cairo_t* c) {
        // Each curve is drawn twice, once mirrored about x 75, so the two sets cross and form the
        // lattice.
        for (double x = -30; x < 130; x += 22)
            for (const double side : {-1., 1.}) drawn(scaled(curve({{x, 8}, {x + 34, 52}, {x + 80, 110}}), {75, 0}, side, 1), 0xffe0b0, 1.8)(c);
    };
    const Paint enamel = around({62, 38}, 76, {0xffb0e0, 0xf03898, 0x880858});
    figure.addPair(matter::cast(metal::roseGold), strand("58,96 40,100 30,94 32,86", 8, 3));
    figure.mark(oval({75, 60}, 35, 9), 0xfff8c0);
    // Both halves are the same egg, cut at y 62. With a lift of -9 the lid's cut moves to 53 and
    // opens a gap of 9, in which the yellow oval marked before shows. The clip, the egg and the
    // trellis must all take the same offset, or the pattern would slide over the shell. The
    // enamel's gradient stays where it is, so the light does not move with the lid.
    for (const bool top : {false, true}) {
        const double by = top ? lift : 0;
        figure.add(matter::lacquered, clipped(top ? plate(0, -9, 150, 71 + by) : plate(0, 62, 150, 60),
                                              painted(moved(egg, {0, by}), enamel, placed(trellis, {0, by}))));
    }
    figure.add(matter::cast(metal::roseGold), wire("39,62 75,68 111,62", 9));
    beadString(figure, "42,62.6 75,68 108,62.6", 2.8, {0xfff4ec});
    cabochon(figure, {75, 68}, 8, 10, 0x2878ff, metal::roseGold);
    // These beads sit on the lid and so need its lift.
    for (const Point at : Line("75,36 58,44 92,44")) bead(figure, at + Point{0, lift}, 3.6, 0x70f0e0);
    pearl(figure, {75, 14 + lift * .8}, 6);
    figure.shine({75, 58}, 44, {0xfff0b0, .7 * pulse(phase)});
    nameplate(figure, "SCATTER", scatterViolet, metal::roseGold, {75, 118});
    figure.outline({0x38082c, .95});
    figure.halo({75, 60}, 64, {{0, {0xffd2ea, .9}}, {1, {0xffd2ea, 0}}});
}

// A winding key. Its two rings are large, so that players recognise the key even in a small picture.
void windingKey(Figure& figure, double phase) {
    // Narrowing the rings about the shaft at x 75 makes the key seem to turn. At a pulse of 1 they
    // have three quarters of their width, and a ring's centre goes from 40 to 48.75.
    const auto wound = [&](const Shape& shape) { return scaled(shape, {75, 0}, 1 - .25 * pulse(phase, 2), 1); };
    figure.add(matter::cast(metal::gold), together({wire("75,46 75,112", 17), plate(60, 74, 30, 9, 4)}));
    for (const double x : {40., 110.}) figure.add(matter::cast(metal::gold),
                                                  wound(together({ring({x, 36}, 35, 16), wire({{lerp(x, 75, .55), 44}, {75, 50}}, 18)})));
    cabochon(figure, {75, 46}, 15, 16, 0xff3c88, metal::gold);
    figure.shine({30 + 90 * phase, 30}, 30, {0xffffff, .8 * pulse(phase)});
    nameplate(figure, "WILD", wildGreen, metal::roseGold, {75, 118});
    figure.outline({0x3c1408, .95});
}

void cage(Figure& figure, Point hook, double size, bool open, double turn) {
    // The order matters: size and turn are applied about 0,0, which is the hook, and only then is
    // the cage moved into place. Moved first, it would swing around a distant point.
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, turn), hook); };
    // The bird and its perch come before the bars, so that the bars pass in front of them.
    if (!open) {
        figure.add(matter::wood, laid(wire("-24,90 24,90", 3)), 0xb87040);
        figure.add(matter::porcelain, laid(together({disc({-8, 62}, 10), oval({1, 77}, 15, 12, .4), leaf({8, 80}, {32, 72}, 5)})), 0xffe038,
                   painted(laid(leaf({-4, 72}, {18, 82}, 6)), 0xf8a018));
        figure.mark(laid(facet("-17,59 -25,63 -17,66")), 0xf06818);
        figure.mark(laid(disc({-11, 60}, 1.8)), 0x181020);
    }
    std::vector<Shape> bars{ring({0, 6}, 7, 4), disc({0, 16}, 5), wire("-40,50 0,47 40,50", 3)};
    // The three middle bars end at the hoop, which leaves an opening between -30 and 30. The
    // others reach 104 and vanish behind the base, which starts at 100 and is added later.
    for (const double x : {-42., -30., -16., 0., 16., 30., 42.}) {
        const bool door = std::abs(x) < 20;
        bars.push_back(door ? wire({{0, 18}, {x * .7, 28}, {x, 48}}, 2.4) : wire({{0, 18}, {x * .7, 28}, {x, 56}, {x, 104}}, 2.8));
    }
    // The door's leaf, hinged at -16 and standing open to the left.
    if (open) bars.push_back(wire("-16,48 | -50,56 | -50,104 | -16,100", 2.4));
    figure.add(matter::cast(metal::gold), laid(together(bars)));
    figure.add(matter::porcelain, laid(plate(-47, 100, 94, 20, 7)), white, [&](cairo_t* c) {
        for (double x = -36; x < 40; x += 18) painted(laid(star({x, 110}, 6, 7.4, 3)), cobalt)(c);
    });
}

void birdcage(Figure& figure, double phase) {
    const double turn = .1 * swing(phase, 2);
    // The dark backing turns about the same point and by the same angle as the cage, or it would
    // show beside the bars.
    figure.mark(turned(blob("33,108 | 33,60 46,33 75,23 104,33 117,60 117,108 |"), {75, 5}, turn), down(22, 108, {0x9848d8, 0x401878}));
    cage(figure, {75, 5}, 1.02, false, turn);
    bow(figure, {75, 24}, 15, 0xff68a8, swing(phase, 2));
    figure.outline({0x241030, .95});
}

void paintedFeather(Figure& figure, double phase) {
    // The feather leans by .72 and sways .14 about that. Everything drawn on it needs this lambda
    // too, including the barbs and the eye.
    const auto laid = [&](const Shape& shape) { return turned(shape, {75, 70}, .72 + .14 * swing(phase, 2)); };
    const Shape vane = blob("75,-8 | 96,10 104,40 | 96,48 | 103,54 98,78 | 88,82 | 94,88 75,114 | 56,92 50,72 | 58,68 | 47,60 47,34 56,8");
    figure.add(matter::porcelain, laid(vane), along({116, 16}, {46, 104}, {0xff8838, 0xffd848, 0xfff8e8}), [&](cairo_t* c) {
        for (double y = 30; y < 116; y += 8) drawn(laid(curve({{44, y - 26}, {75, y, corner}, {106, y - 26}})), {0xc04810, .55}, 1.2)(c);
        // From large to small, as each oval covers the middle of the one before and leaves a ring
        // of it.
        for (const auto& [radius, colour] : {std::pair{19., 0x18b8a8u}, {13., 0xfff0c0u}, {9., 0x2040c8u}})
            painted(laid(oval({75, 26}, radius * .9, radius * 1.15)), colour)(c);
    });
    figure.add(matter::cast(metal::roseGold), laid(strand("75,146 75,110 75,46", 6, 1.5)));
    figure.outline({0x381408, .95});
}

}  // namespace art::slot_ovanthe
