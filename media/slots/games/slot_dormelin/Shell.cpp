#include "media/parts/Gems.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_dormelin/Symbols.h"

namespace art::slot_dormelin {

// One half of a shell. Its ribs run from the hinge to a rim that lies `reach` below the hinge, or above the hinge where
// `reach` is negative.
static void valve(Figure& figure, Point hinge, double reach, const Tones& tones) {
    for (double out : {1.36, 1.02, .68, .34, 0.})
        for (double side : {-1., 1.}) {
            const auto rim = [&](double angle, double far) { return hinge + Point{std::sin(angle) * 62, std::cos(angle) * reach} * far; };
            const double a = side * out;
            figure.add(matter::pearl, blob({{hinge, corner}, rim(a - .19, .88), rim(a, 1), rim(a + .19, .88)}), along(hinge, rim(a, 1), tones));
        }
}

// A clam. When closed, it stands on its hinge like a fan; when it opens, its front falls towards the player.
void clam(Figure& figure, Colour colour, double open) {
    const Tones outside{{0, colour * .6}, {.45, colour}, {.7, mix(colour, white, .5)}, {.8, colour}, {1, mix(colour, white, .6)}},
        inside{{0, colour * .5}, {.5, mix(colour, white, .45)}, {.85, 0xfff4f8}, {1, colour}};
    const Point hinge{75, lerp(112, 72, open)};
    const double front = lerp(-92, 42, open);
    for (const double side : {-1., 1.})
        if (open < .5) figure.add(matter::pearl, facet({hinge + Point{0, 6}, hinge + Point{side * 32, 4}, hinge + Point{side * 22, -20},
                                                        hinge + Point{0, -16}}), mix(colour, white, .3));
    valve(figure, hinge, lerp(-98, -66, open), inside);
    const auto heart = [&] {
        if (open < .2) return;
        figure.add(matter::wax, oval(hinge + Point{0, lerp(-24, 16, open)}, 34 * open, 12 * open), 0xff7a8c);
        pearl(figure, hinge - Point{0, lerp(44, 2, open)}, 22);
    };
    if (front < -4) heart();
    if (std::abs(front) > 4) valve(figure, hinge, front, front < 0 ? outside : inside);
    if (front >= -4) heart();
}

// The treasure in an opened shell, and its light on the shell.
static void treasureInShell(Figure& figure, Point at, double open) {
    if (open < .15) return;
    pearl(figure, at, 23 * open);
    figure.mark(star(at + Point{9, -10} * open, 4, 15 * open, 3 * open), white);
}

// A shell that winds to a point. Its treasure comes out of the opening.
void whelk(Figure& figure, Colour colour, double open) {
    figure.view({8, 13}, 130);  // draws the whelk as large as a clam
    const Colour pale = mix(colour, white, .55);
    const auto placed = [](const Shape& shape) { return moved(turned(shape, {0, 0}, -.5), {70, 70}); };
    for (int turn = 5; turn >= 0; turn--) {
        const double size = 40 * std::pow(.72, turn), x = -2 + 48 * (1 - std::pow(.7, turn)) * 1.25;
        figure.add(matter::pearl, placed(oval({x, -4}, size * .62, size, .12)), around({58, 56}, 90, {{0, pale}, {.5, colour}, {1, colour * .5}}),
                   drawn(placed(curve({{x - size * .2, -4 - size}, {x + size * .16, -4}, {x - size * .2, -4 + size}})), alpha(colour * .5, .6), 2.4));
    }
    for (int spike = 0; spike < 3; spike++) {
        const Point root{44. + spike * 13, 50. - spike * 6.4};
        figure.add(matter::pearl, leaf(root, root + Point{-6, -15 + spike * 1.4}, 5), pale);
    }
    figure.add(matter::pearl, placed(oval({-20, 16}, 31, 36, -.2)), colour);
    figure.add(matter::pearl, placed(oval({-21, 18}, 24, 29, -.2)), around({50, 88}, 44, {0xfff0e8, 0xff98a8, 0xa83058}));
    treasureInShell(figure, {lerp(60, 52, open), lerp(96, 84, open)}, open);
    figure.view();
}

void pearlShell(Figure& figure, double phase) {
    clam(figure, 0xff68a8, 1 - .22 * pulse(phase, 2));
    figure.shine({75, 68}, 40, {0xffffff, .2 + .5 * pulse(phase, 2)});
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 118});
    figure.outline({0x3c0830, .95});
}

}  // namespace art::slot_dormelin
