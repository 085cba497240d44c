// The genie is free.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_elmaquin/Symbols.h"

namespace art::slot_elmaquin {

static void heroFromNear(Figure& tile) { closeUp(tile, freedGenie, {114, 117}, 106); }

GameLook tile() { return {"slot_elmaquin", "Saffron Smoke Bazaar", 0x14297e, 0xffb224, metal::gold, heroFromNear, typeface::myth, "藏红花集市"}; }

}  // namespace art::slot_elmaquin
