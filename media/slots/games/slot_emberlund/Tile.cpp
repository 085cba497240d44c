// The ninja's eyes.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_emberlund/Symbols.h"

namespace art::slot_emberlund {

static void heroFromNear(Figure& tile) { closeUp(tile, leapingNinja, {84, 106}, 81); }

GameLook tile() { return {"slot_emberlund", "Emberroof Shadows", 0x221c26, 0xff5c20, metal::iron, heroFromNear, typeface::brush, "檐上夜影"}; }

}  // namespace art::slot_emberlund
