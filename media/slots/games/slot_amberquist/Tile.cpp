// The victor under his golden helmet.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_amberquist/Symbols.h"

namespace art::slot_amberquist {

static void heroFromNear(Figure& tile) { closeUp(tile, victor, {115, 133}, 104); }

GameLook tile() { return {"slot_amberquist", "Amber Charioteers", 0x9c5806, 0xb064ff, metal::gold, heroFromNear, typeface::history, "琥珀战车"}; }

}  // namespace art::slot_amberquist
