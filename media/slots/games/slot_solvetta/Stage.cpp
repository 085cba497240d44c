// Lemons on their tree; the one that is picked falls open.
#include "media/parts/Citrus.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_solvetta/Lemons.h"
#include "media/slots/games/slot_solvetta/Symbols.h"

namespace art::slot_solvetta {

static void stalkLeaves(Figure& figure) {
    for (double side : {-1., 1.}) greenLeaf(figure, {75, 16}, {75 + side * 46, 22}, 10, lemonGreen, side * -5);
}

static void hangingLemon(Figure& figure, double phase) {
    const double sway = .1 * swing(phase);
    lemon(figure, Point{75, 14} + dial(pi + sway, 57), 57, pi / 2 + sway);
    stalkLeaves(figure);
    figure.outline({0x3c2802, .95});
}

static void openingLemon(Figure& figure, double t) {
    if (t < .6) lemon(figure, {75, 71}, 57 * (1 - .3 * t), pi / 2);
    if (t > .1) citrusSlice(figure, {75, 72}, 56 * smooth(0, .7, t), 0xffd414, 0xffe850, t);
    stalkLeaves(figure);
    figure.outline({0x3c2802, .95});
}

void dressStage(SlotLook& look) {
    look.bonusScene = lemonTree;
    look.covers = {{hangingLemon, openingLemon}};
}

}  // namespace art::slot_solvetta
