// The elephant trumpets.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_cadrivex/Symbols.h"

namespace art::slot_cadrivex {

static void heroFromNear(Figure& tile) { closeUp(tile, jubilantElephant, {97, 146}, 122); }

GameLook tile() { return {"slot_cadrivex", "Acacia Drumbeat", 0x6e3a0c, 0xf2dfa5, metal::copper, heroFromNear, typeface::saloon, "草原鼓声"}; }

}  // namespace art::slot_cadrivex
