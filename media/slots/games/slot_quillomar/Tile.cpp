// The manta leaps.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_quillomar/Symbols.h"

namespace art::slot_quillomar {

static void heroFromNear(Figure& tile) { closeUp(tile, leapingManta, {91, 142}, 114); }

GameLook tile() { return {"slot_quillomar", "Manta Moonrise", 0x04304e, 0x54f0e0, metal::seaSilver, heroFromNear, typeface::sport, "月升蝠鲼"}; }

}  // namespace art::slot_quillomar
