/*
 * Decorates the foot of a letter symbol with a swaying string of beads and a drum that beats at
 * one end, on the left for even ranks and on the right for odd ones.
 */
#include "media/parts/Motion.h"
#include "media/slots/games/slot_cadrivex/Palette.h"
#include "media/slots/games/slot_cadrivex/Symbols.h"

namespace art::slot_cadrivex {

void beadsAndDrum(Figure& figure, const Foot& foot) {
    const bool drumLeft = foot.rank % 2 == 0;
    const double y = foot.y - 8, sag = 7 + 2 * swing(foot.phase, 2);
    const double middle = (foot.left + foot.right) / 2;
    // Two loops hang from the middle: with sag 7 their lowest points lie 5.6 below it.
    beadString(figure,
               {{foot.left, y - 3},
                {lerp(foot.left, middle, .5), y + sag * .8},
                {middle, y},
                {lerp(middle, foot.right, .5), y + sag * .8},
                {foot.right, y - 3}},
               3, beadColours);
    const Point centre{drumLeft ? foot.left + 5 : foot.right - 5, y - 2};
    drum(figure, centre, 12.5 + .8 * pulse(foot.phase, 3));
}

}  // namespace art::slot_cadrivex
