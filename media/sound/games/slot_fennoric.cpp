#include "media/sound/packs/TossSounds.h"

namespace sound::slot_fennoric {

void add(Packs& packs) {
    addSlot(packs, "slot_fennoric", {
        .world = {"marsh", 65, {0, 2, 4, 7, 9}, clarinet, pizzicato, horns, woodBlock, 62, .14, "X..xX.x.", grove, "F6 | D7 | Gm7 | C7"},
        .own = {{"wildWin", calls(horns, {-5, -2, -5, 0, 3}, .16)}, {"moveCoin", coinTossed}}});
}

}  // namespace sound::slot_fennoric
