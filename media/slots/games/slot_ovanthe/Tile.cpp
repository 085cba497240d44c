// The porcelain robin sings.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_ovanthe/Symbols.h"

namespace art::slot_ovanthe {

static void heroFromNear(Figure& tile) { closeUp(tile, freeRobin, {98, 126}, 118); }

GameLook tile() { return {"slot_ovanthe", "Porcelain Aviary", 0x3a48a8, 0xffd2ea, metal::roseGold, heroFromNear, typeface::romance, "青花百鸟"}; }

}  // namespace art::slot_ovanthe
