// One bat of the hundred has found the bowl.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_calomir/Symbols.h"

namespace art::slot_calomir {

static void heroFromNear(Figure& tile) { closeUp(tile, luckyBat, {195, 160}, 118); }

GameLook tile() { return {"slot_calomir", "Hundred Bat Bowl", 0x0c4c3a, 0xff7e2c, metal::gold, heroFromNear, typeface::history, "百福宝盆"}; }

}  // namespace art::slot_calomir
