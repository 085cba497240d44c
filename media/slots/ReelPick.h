// The pictures of a bonus in which the player picks cells of the reels: a tag for each cell that can be picked, and
// plates with the number of free games that the player has won.
#pragma once

#include "records/slots/ReelPickSpec.h"
#include "media/slots/Machine.h"

namespace art {

void addReelPick(Gallery& gallery, const SlotLook& look, const slots::ReelPickSpec& pick);
void gamesPlate(cairo_t* c, const SlotLook& look, int games, const Wanted& wanted);

}  // namespace art
