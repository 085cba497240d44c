// The pictures of a pick on the reels: a tag on each cell that may be picked, and plates with free games.
#pragma once

#include "records/slots/ReelPickSpec.h"
#include "media/slots/Machine.h"

namespace art {

void addReelPick(Gallery& gallery, const SlotLook& look, const slots::ReelPickSpec& pick);
void gamesPlate(cairo_t* c, const SlotLook& look, int games, const Wanted& wanted);

}  // namespace art
