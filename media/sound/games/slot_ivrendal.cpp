#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_ivrendal {

// A call for a ball of wool that grows.
static Clip growing(const World& world) { return motif(world, clarinet, {0, 2, 3, 5, 7, 8, 10, 12}, .11); }

void add(Packs& packs) {
    const Recipe spins = tenseSpin;
    addSlot(packs, "slot_ivrendal", {
        .world = {"felt city", 67, {0, 2, 4, 7, 9}, clarinet, pizzicato, accordion, woodBlock, 76, .15, "x..x.x..", hall, "G | Em7 | Cadd9 | D"},
        .own = {{"hong", calls(accordion, {5, 8, 10, 12, 15}, .1)},
                {"respin_win", growing},
                {"respin_start", spins},
                {"freegame_start", spins},
                {"freegame_change", calls(pizzicato, {0, 3, 5, 8, 10, 13}, .13)},
                {"freegame_end", totalAppears}}});
}

}  // namespace sound::slot_ivrendal
