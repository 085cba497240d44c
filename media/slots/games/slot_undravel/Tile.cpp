// Undravel throws one sleeve high.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_undravel/Symbols.h"

namespace art::slot_undravel {

static void heroFromNear(Figure& tile) { closeUp(tile, singerCheers, {101, 122}, 88); }

GameLook tile() { return {"slot_undravel", "Teahouse of Undravel", 0x146048, 0xffb38c, metal::gold, heroFromNear, typeface::romance, "清韵茶楼"}; }

}  // namespace art::slot_undravel
