/*
 * Registers a marsh world with a melody of its own, a low horn call for wildWin, and the
 * ready-made coinTossed for moveCoin; no music is composed here.
 */
#include "media/sound/packs/TossSounds.h"

namespace sound::slot_fennoric {

void add(Packs& packs) {
    addSlot(packs, "slot_fennoric", {
        .world = {"marsh", 65, {0, 2, 4, 7, 9}, clarinet, pizzicato, horns, woodBlock, 62, .14, "X..xX.x.", grove, "F6 | D7 | Gm7 | C7",
                  {"C5:.75 D5:.25 F5:1 A5 F5 | F#5:.75 A5:.25 C6:1 A5:2 | Bb5:.75 A5:.25 G5:1 F5 D5 | E5:1 G5 Bb5 C6"}},
        .own = {{"wildWin", calls(horns, {-5, -2, -5, 0, 3}, .16)}, {"moveCoin", coinTossed}}});
}

}  // namespace sound::slot_fennoric
