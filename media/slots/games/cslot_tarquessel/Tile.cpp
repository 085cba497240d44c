// The little dragon holds its pearl.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/cslot_tarquessel/Symbols.h"

namespace art::cslot_tarquessel {

static void heroFromNear(Figure& tile) { closeUp(tile, flyingDragon, {200, 143}, 120); }

GameLook tile() { return {"cslot_tarquessel", "Dragon Yard Nine", 0x143a6e, 0x2fc890, metal::gold, heroFromNear, typeface::myth, "龙庭九宫"}; }

}  // namespace art::cslot_tarquessel
