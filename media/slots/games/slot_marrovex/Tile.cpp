// The moth lights the way.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_marrovex/Symbols.h"

namespace art::slot_marrovex {

static void heroFromNear(Figure& tile) { closeUp(tile, cheeringMoth, {60, 14}, 78); }

GameLook tile() { return {"slot_marrovex", "Winged Lamplighters", 0xa83c34, 0x7cdcff, metal::brass, heroFromNear, typeface::saloon, "飞翼点灯人"}; }

}  // namespace art::slot_marrovex
