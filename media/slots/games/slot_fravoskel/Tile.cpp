// The sheriff lifts his hat.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_fravoskel/Symbols.h"

namespace art::slot_fravoskel {

static void heroFromNear(Figure& tile) { closeUp(tile, cheeringSheriff, {103, 74}, 88); }

GameLook tile() { return {"slot_fravoskel", "Telegraph Gulch", 0x8a4416, 0xffe8b0, metal::iron, heroFromNear, typeface::saloon, "电报峡谷"}; }

}  // namespace art::slot_fravoskel
