// Corbaxe laughs.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_brennark/Symbols.h"

namespace art::slot_brennark {

static void heroFromNear(Figure& tile) { closeUp(tile, cheeringCorbaxe, {185, 106}, 94); }

GameLook tile() { return {"slot_brennark", "Torchlight Banners", 0x3c4a1c, 0xf04a30, metal::bronze, heroFromNear, typeface::history, "火炬战旗"}; }

}  // namespace art::slot_brennark
