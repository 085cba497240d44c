// The gingerbread man laughs.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_nistrell/Symbols.h"

namespace art::slot_nistrell {

static void heroFromNear(Figure& tile) { closeUp(tile, dancingGingerbread, {81, 88}, 112); }

GameLook tile() { return {"slot_nistrell", "Praline Clocktower", 0x4e2412, 0xff9ab8, metal::gold, heroFromNear, typeface::sweet, "果仁糖钟楼"}; }

}  // namespace art::slot_nistrell
