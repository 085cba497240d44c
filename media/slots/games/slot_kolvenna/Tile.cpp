// The largest of the dolls.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_kolvenna/Symbols.h"

namespace art::slot_kolvenna {

static void heroFromNear(Figure& tile) { closeUp(tile, motherCheers, {86, 185}, 140); }

GameLook tile() { return {"slot_kolvenna", "Nesting Doll Fair", 0xa8142e, 0x4cd8e4, metal::gold, heroFromNear, typeface::fairground, "套娃集市"}; }

}  // namespace art::slot_kolvenna
