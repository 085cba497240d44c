// Tessalin on guard.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/TallWild.h"
#include "media/slots/games/slot_rasventh/Symbols.h"

namespace art::slot_rasventh {

static void tessalinFromNear(Figure& figure) { heroOf(figure, tessalinOnGuard, 112); }

GameLook tile() { return {"slot_rasventh", "Bamboo Sash School", 0x5a7c1a, 0xff4a3c, metal::oldBronze, tessalinFromNear, typeface::brush, "竹林武馆"}; }

}  // namespace art::slot_rasventh
