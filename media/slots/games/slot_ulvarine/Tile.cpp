// The keeper holds the cup.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_ulvarine/Symbols.h"

namespace art::slot_ulvarine {

static void heroFromNear(Figure& tile) { closeUp(tile, keeperCheers, {216, 160}, 90); }

GameLook tile() { return {"slot_ulvarine", "Floodlight Keeper", 0x17369c, 0x6cf44c, metal::seaSilver, heroFromNear, typeface::sport, "灯下门将"}; }

}  // namespace art::slot_ulvarine
