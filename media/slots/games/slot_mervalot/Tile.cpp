// The salamander is out of its flask.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_mervalot/Symbols.h"

namespace art::slot_mervalot {

static void heroFromNear(Figure& tile) { closeUp(tile, freeSalamander, {99, 96}, 121); }

GameLook tile() { return {"slot_mervalot", "Greenglass Salamander", 0x0e5c3c, 0xc0ff3c, metal::copper, heroFromNear, typeface::myth, "翠璃火蜥"}; }

}  // namespace art::slot_mervalot
