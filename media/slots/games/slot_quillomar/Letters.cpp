/*
 * Lines a letter's foot with eleven bubbles that rise and sink with the phase, and adds a large
 * one at the right for odd ranks and at the left for even ones.
 */
#include "media/paint/Noise.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_quillomar/Symbols.h"

namespace art::slot_quillomar {

void bubbles(Figure& figure, const Foot& foot) {
    // Seeded by rank, so each frame repeats the same draws.
    Dice dice(foot.rank + 3);
    const int count = 11;
    for (int i = 0; i < count; i++) {
        double t = double(i) / (count - 1), radius = 3 + 5.5 * dice.between(0, 1) * (i % 3 == 0 ? 1 : .55);
        double rise = 26 * dice.between(0, 1) * pulse(foot.phase);
        bubble(figure, {lerp(foot.left, foot.right, t), foot.y - 4 - 5 * dice.between(0, 1) - rise}, radius);
    }
    const double side = foot.rank % 2 ? foot.right - 7 : foot.left + 7;
    bubble(figure, {side, foot.y - 10}, 10.5 + pulse(foot.phase, 2));
}

}  // namespace art::slot_quillomar
