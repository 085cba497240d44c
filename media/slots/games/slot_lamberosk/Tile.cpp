// Thunderjaw roars.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_lamberosk/Symbols.h"

namespace art::slot_lamberosk {

static void heroFromNear(Figure& tile) { closeUp(tile, thunderjawCheers, {76, 124}, 121); }

GameLook tile() { return {"slot_lamberosk", "Thunderjaw Nursery", 0x40660e, 0xff6c20, metal::bronze, heroFromNear, typeface::fairground, "恐龙乐园"}; }

}  // namespace art::slot_lamberosk
