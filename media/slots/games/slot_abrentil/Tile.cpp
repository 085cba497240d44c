// The parrot in his diving helmet.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_abrentil/Symbols.h"

namespace art::slot_abrentil {

static void heroFromNear(Figure& tile) { closeUp(tile, surfacedParrot, {91, 127}, 94); }

GameLook tile() { return {"slot_abrentil", "Periscope Plunder", 0x3a7866, 0xff9a5c, metal::copper, heroFromNear, typeface::saloon, "潜艇夺宝"}; }

}  // namespace art::slot_abrentil
