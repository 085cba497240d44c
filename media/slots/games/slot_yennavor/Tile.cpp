// The hare in its summer coat.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_yennavor/Symbols.h"

namespace art::slot_yennavor {

static void heroFromNear(Figure& tile) { closeUp(tile, summerHare, {96, 133}, 120); }

GameLook tile() { return {"slot_yennavor", "The Fourcoat Hare", 0x2a5cb8, 0xffa03a, metal::gold, heroFromNear, typeface::myth, "四季灵兔"}; }

}  // namespace art::slot_yennavor
