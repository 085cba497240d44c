// The game's tile in the lobby: a goalkeeper, stretched in the air.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_ulvarine/Symbols.h"

namespace art::slot_ulvarine {

TileLook tile() { return {"slot_ulvarine", "Floodlight Keeper", 0x17369c, 0x6cf44c, metal::seaSilver, keeperInTheAir, typeface::sport, "灯下门将"}; }

}  // namespace art::slot_ulvarine
