// The pilot, the giant behind him.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_galdrift/Symbols.h"

namespace art::slot_galdrift {

static void heroFromNear(Figure& tile) { closeUp(tile, giantAndPilot, {117, 211}, 78); }

GameLook tile() { return {"slot_galdrift", "Four Against Fog", 0x0d5a6a, 0xffe9b8, metal::copper, heroFromNear, typeface::saloon, "雾中四侠"}; }

}  // namespace art::slot_galdrift
