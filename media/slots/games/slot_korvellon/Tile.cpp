// The white elephant.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_korvellon/Symbols.h"

namespace art::slot_korvellon {

static void heroFromNear(Figure& tile) { closeUp(tile, elephantSprays, {87, 139}, 129); }

GameLook tile() { return {"slot_korvellon", "Orchid River Barge", 0x5a125c, 0xffcc44, metal::gold, heroFromNear, typeface::romance, "兰江画舫"}; }

}  // namespace art::slot_korvellon
