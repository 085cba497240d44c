// The cat in its space suit.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_talmerosk/Symbols.h"

namespace art::slot_talmerosk {

static void heroFromNear(Figure& tile) { closeUp(tile, catCheers, {96, 132}, 135); }

GameLook tile() { return {"slot_talmerosk", "Comet Tugboat", 0x150a3c, 0x3fe8ff, metal::steel, heroFromNear, typeface::speed, "彗星拖船"}; }

}  // namespace art::slot_talmerosk
