// The dragon.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_sarvenith/Symbols.h"

namespace art::slot_sarvenith {

static void heroFromNear(Figure& tile) { closeUp(tile, dragonRises, {209, 129}, 119); }

GameLook tile() { return {"slot_sarvenith", "Cinderscale Keep", 0x7c1408, 0xffb428, metal::iron, heroFromNear, typeface::myth, "火鳞城堡"}; }

}  // namespace art::slot_sarvenith
