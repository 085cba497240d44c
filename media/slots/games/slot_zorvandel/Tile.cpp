// The racer in his bathtub.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_zorvandel/Symbols.h"

namespace art::slot_zorvandel {

static void heroFromNear(Figure& tile) { closeUp(tile, tubRaces, {110, 132}, 94); }

GameLook tile() { return {"slot_zorvandel", "Bathtub Downhill Cup", 0xc02a1a, 0x60f07c, metal::chrome, heroFromNear, typeface::sport, "浴缸速降赛"}; }

}  // namespace art::slot_zorvandel
