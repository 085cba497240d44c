// The pictures of a pick on the reels: a tag for each cell that may be picked, and plates with the number of free games
// that were won.
#pragma once

#include "records/slots/ReelPickSpec.h"
#include "media/slots/Machine.h"

namespace art {

void addReelPick(Gallery& gallery, const SlotLook& look, const slots::ReelPickSpec& pick);
void gamesPlate(cairo_t* c, const SlotLook& look, int games, const Wanted& wanted);

}  // namespace art
