// The squid.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_delvarosk/Symbols.h"

namespace art::slot_delvarosk {

static void heroFromNear(Figure& tile) { closeUp(tile, squidWithItsCatch, {90, 170}, 132); }

GameLook tile() { return {"slot_delvarosk", "Squall and Squid", 0x24363e, 0xff8a1e, metal::steel, heroFromNear, typeface::sport, "风暴巨鱿"}; }

}  // namespace art::slot_delvarosk
