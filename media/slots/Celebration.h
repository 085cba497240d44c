// What shines behind totals, jackpots and prizes: the game's own scene by night.
#pragma once

#include "media/slots/Machine.h"

namespace art {

Layer byNight(cairo_t* c, const SlotLook& look, Point lit);  // of 960 x 570, a little out of focus

// The first two of the game's symbols look over a board's corners, where its title leaves them room.
void onlookers(cairo_t* c, const SlotLook& look, Size board, double title);

void addCelebration(Gallery& gallery, const SlotGame& game);

}  // namespace art
