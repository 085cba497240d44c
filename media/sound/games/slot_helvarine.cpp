#include "media/sound/packs/TossSounds.h"

namespace sound::slot_helvarine {

void add(Packs& packs) {
    addSlot(packs, "slot_helvarine", {
        .world = world("alps"),
        .own = {{"spinning", spinsWith(accordion)},
                {"wildWin", calls(horns, {-2, 0, 2, 3, 2, 0}, .2)},
                {"scatterWin", calls(cowBell, {5, 3, 5, 8}, .14)},
                {"moveCoin", coinTossed}}});
}

}  // namespace sound::slot_helvarine
