// The peacock before his wheel.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_pavrenole/Symbols.h"

namespace art::slot_pavrenole {

static void heroFromNear(Figure& tile) { closeUp(tile, dancingPeacock, {85, 138}, 154); }

GameLook tile() { return {"slot_pavrenole", "Thousand Lamp Peacock", 0x07665e, 0x5a9cff, metal::gold, heroFromNear, typeface::myth, "千灯孔雀"}; }

}  // namespace art::slot_pavrenole
