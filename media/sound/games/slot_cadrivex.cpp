/*
 * Registers the savannah world and one extra cue, a kalimba run of six notes.
 */
#include "media/sound/packs/SlotSounds.h"

namespace sound::slot_cadrivex {

void add(Packs& packs) {
    addSlot(packs, "slot_cadrivex", {
        .world = world("savannah"),
        .own = {{"animalWin", calls(kalimba, {5, 8, 7, 10, 8, 13}, .1)}}});
}

}  // namespace sound::slot_cadrivex
