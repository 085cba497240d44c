// The musician and her lute.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_ostrevik/Symbols.h"

namespace art::slot_ostrevik {

static void heroFromNear(Figure& tile) { closeUp(tile, gladMusician, {207, 112}, 108); }

GameLook tile() { return {"slot_ostrevik", "Lute Garden Gifts", 0x741c46, 0xffc890, metal::seaSilver, heroFromNear, typeface::brush, "琵琶园献礼"}; }

}  // namespace art::slot_ostrevik
