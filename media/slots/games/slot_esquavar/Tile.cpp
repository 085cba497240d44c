// The jaguar roars.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_esquavar/Symbols.h"

namespace art::slot_esquavar {

static void heroFromNear(Figure& tile) { closeUp(tile, roaringJaguar, {102, 157}, 125); }

GameLook tile() { return {"slot_esquavar", "Jaguar Stairway", 0x0e6a34, 0xff4c2c, metal::gold, heroFromNear, typeface::myth, "美洲豹天梯"}; }

}  // namespace art::slot_esquavar
