// The owl.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_velmoriad/Symbols.h"

namespace art::slot_velmoriad {

static void heroFromNear(Figure& tile) { closeUp(tile, swoopingOwl, {153, 168}, 115); }

GameLook tile() { return {"slot_velmoriad", "Owlmoon Grove", 0x1a3a86, 0x7cf8b8, metal::gold, heroFromNear, typeface::myth, "月夜鸮林"}; }

}  // namespace art::slot_velmoriad
