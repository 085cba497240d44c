// The jade toad.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_quorravin/Symbols.h"

namespace art::slot_quorravin {

static void heroFromNear(Figure& tile) { closeUp(tile, gladToad, {214, 194}, 136); }

GameLook tile() { return {"slot_quorravin", "Rosewood Compass", 0x5a2014, 0x4ee4a6, metal::oldBronze, heroFromNear, typeface::brush, "红木罗盘"}; }

}  // namespace art::slot_quorravin
