// The lemon plays.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_solvetta/Symbols.h"

namespace art::slot_solvetta {

static void heroFromNear(Figure& tile) { closeUp(tile, lemonPlays, {92, 105}, 138); }

GameLook tile() { return {"slot_solvetta", "Lemon Bay Terrace", 0xa06a08, 0x2f7cff, metal::copper, heroFromNear, typeface::romance, "柠檬海湾"}; }

}  // namespace art::slot_solvetta
