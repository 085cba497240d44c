// The butler.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_harrowel/Symbols.h"

namespace art::slot_harrowel {

static void heroFromNear(Figure& tile) { closeUp(tile, butlerCheers, {103, 88}, 125); }

GameLook tile() { return {"slot_harrowel", "Candlebat Manor", 0x3c1458, 0xff9a2e, metal::seaSilver, heroFromNear, typeface::castle, "烛蝠庄园"}; }

}  // namespace art::slot_harrowel
