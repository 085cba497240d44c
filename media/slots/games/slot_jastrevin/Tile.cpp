// The white bear roars.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_jastrevin/Symbols.h"

namespace art::slot_jastrevin {

static void heroFromNear(Figure& tile) { closeUp(tile, bearRoars, {99, 107}, 107); }

GameLook tile() { return {"slot_jastrevin", "Snowbear Gathering", 0x2c88b8, 0xe0fbff, metal::seaSilver, heroFromNear, typeface::sweet, "雪熊聚会"}; }

}  // namespace art::slot_jastrevin
