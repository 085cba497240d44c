// The bonus stage: lemons on their tree. If the player picks a lemon, it falls open.
#include "media/parts/Citrus.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_solvetta/Lemons.h"
#include "media/slots/games/slot_solvetta/Symbols.h"

namespace art::slot_solvetta {

static void stalkLeaves(Figure& figure) {
    for (double side : {-1., 1.}) greenLeaf(figure, {75, 16}, {75 + side * 46, 22}, 10, lemonGreen, side * -5);
}

// A lemon on the tree. `kind` selects one that leans left, one that hangs upright, or one that leans right and has a
// blossom.
static void hangingLemon(Figure& figure, int kind, double phase) {
    const double lean = (kind - 1) * .3 + .1 * swing(phase), size = kind == 1 ? 57 : 52;
    const Point middle = Point{75, 14} + dial(pi - lean, size);
    // A glow shows that the lemon can be picked.
    figure.smudge(disc(middle, 50), {0xfff070, .3 + .25 * pulse(phase)}, 6);
    figure.smudge(oval(middle + Point{9, 14}, size * .7, size * .9), {0x021808, .55}, 7);
    lemon(figure, middle, size, pi / 2 - lean);
    stalkLeaves(figure);
    if (kind == 2) blossom(figure, {120, 13}, 12, 0xfff4f8);
}

// The lemon's halves spring apart, so that there is room for the prize between them.
static void openingLemon(Figure& figure, double t) {
    const double apart = smooth(.15, .8, t);
    if (t < .25) {
        lemon(figure, {75, 71}, 57, pi / 2);
    } else {
        for (int i = 0; i < 12; i++) {
            const double angle = i * pi / 6 + .2;
            figure.mark(moved(turned(leaf({0, -6}, {0, 7}, 3.4), {0, 0}, angle + pi / 2), polar({75, 58}, angle, 26 + 34 * apart)), {0xfff060, .95});
        }
        for (const double side : {-1., 1.}) {
            const Point at{75 + side * 35 * apart, 56 - 10 * apart};
            figure.add(matter::wax, oval(at + Point{side * 7, 3}, 30, 34, side * .3), 0xe8a810);
            citrusSlice(figure, at, 32, 0xffd414, 0xffe850, side * .4 * apart);
        }
    }
    stalkLeaves(figure);
    figure.outline({0x3c2802, .95});
}

void dressStage(SlotLook& look) {
    look.bonusScene = bonusScene;
    for (int kind = 0; kind < 3; kind++)
        look.covers.push_back({[kind](Figure& figure, double phase) { hangingLemon(figure, kind, phase); }, openingLemon});
}

}  // namespace art::slot_solvetta
