// The tiger, his gloves up.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_farvessa/Symbols.h"

namespace art::slot_farvessa {

static void heroFromNear(Figure& tile) { closeUp(tile, punchingTiger, {98, 157}, 118); }

GameLook tile() { return {"slot_farvessa", "Tigerglove Arena", 0x0f6e7c, 0xffb222, metal::gold, heroFromNear, typeface::sport, "虎拳擂台"}; }

}  // namespace art::slot_farvessa
