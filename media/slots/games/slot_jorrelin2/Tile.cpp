// The smuggler laughs.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_jorrelin2/Symbols.h"

namespace art::slot_jorrelin2 {

static void heroFromNear(Figure& tile) { closeUp(tile, smugglerCheers, {98, 133}, 114); }

GameLook tile() { return {"slot_jorrelin2", "Jorrelin's Night Cove", 0x1c2656, 0xffc25a, metal::seaSilver, heroFromNear, typeface::myth, "海盗夜湾"}; }

}  // namespace art::slot_jorrelin2
