// The helmswoman.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_gelvanor/Symbols.h"

namespace art::slot_gelvanor {

static void heroFromNear(Figure& tile) { closeUp(tile, helmswomanCheers, {95, 118}, 114); }

GameLook tile() { return {"slot_gelvanor", "Bronze Oar Voyage", 0xa04a1a, 0x23b4e0, metal::oldBronze, heroFromNear, typeface::history, "铜桨远航"}; }

}  // namespace art::slot_gelvanor
