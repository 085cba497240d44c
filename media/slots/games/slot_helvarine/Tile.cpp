// The marmot blows his horn.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_helvarine/Symbols.h"

namespace art::slot_helvarine {

static void heroFromNear(Figure& tile) { closeUp(tile, marmotCheers, {77, 142}, 129); }

GameLook tile() { return {"slot_helvarine", "Marmot Horn Meadow", 0x347a34, 0xff5a4c, metal::seaSilver, heroFromNear, typeface::fairground, "旱獭号角"}; }

}  // namespace art::slot_helvarine
