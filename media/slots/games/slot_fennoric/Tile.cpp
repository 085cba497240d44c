// The bullfrog leads his band.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_fennoric/Symbols.h"

namespace art::slot_fennoric {

static void heroFromNear(Figure& tile) { closeUp(tile, bandmaster, {83, 152}, 136); }

GameLook tile() { return {"slot_fennoric", "Bullfrog Ballroom", 0x5e1f54, 0xc8f04a, metal::brass, heroFromNear, typeface::romance, "牛蛙舞厅"}; }

}  // namespace art::slot_fennoric
