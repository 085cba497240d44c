// The lord under his crescent.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_balvessor/Symbols.h"

namespace art::slot_balvessor {

static void heroFromNear(Figure& tile) { closeUp(tile, victoriousLord, {122, 144}, 120); }

GameLook tile() { return {"slot_balvessor", "Ricegold Banner", 0xa43012, 0xf6e4b4, metal::gold, heroFromNear, typeface::history, "金稻丰年"}; }

}  // namespace art::slot_balvessor
