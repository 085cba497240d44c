// The egret on its lotus.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_bervasque/Symbols.h"

namespace art::slot_bervasque {

static void heroFromNear(Figure& tile) { closeUp(tile, proudEgret, {185, 158}, 122); }

GameLook tile() { return {"slot_bervasque", "Lotus Mirror Pool", 0x126e66, 0xff9ccb, metal::roseGold, heroFromNear, typeface::myth, "荷花镜池"}; }

}  // namespace art::slot_bervasque
