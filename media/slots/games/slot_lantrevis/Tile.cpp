// The fiddler under his green hat.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_lantrevis/Symbols.h"

namespace art::slot_lantrevis {

static void heroFromNear(Figure& tile) { closeUp(tile, fiddlerCheers, {88, 92}, 122); }

GameLook tile() { return {"slot_lantrevis", "Five Pot Rainbow", 0x0f7430, 0xffd63c, metal::gold, heroFromNear, typeface::myth, "五罐彩虹"}; }

}  // namespace art::slot_lantrevis
