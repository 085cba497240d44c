// The dancer behind her fan.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_lissoma/Symbols.h"

namespace art::slot_lissoma {

static void heroFromNear(Figure& tile) { closeUp(tile, dancerCheers, {90, 93}, 107); }

GameLook tile() { return {"slot_lissoma", "Heartlock Waltz", 0x6c1c8a, 0xff9ccf, metal::roseGold, heroFromNear, typeface::romance, "心锁圆舞曲"}; }

}  // namespace art::slot_lissoma
