// The camel laughs.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_pastrevo/Symbols.h"

namespace art::slot_pastrevo {

static void heroFromNear(Figure& tile) { closeUp(tile, laughingCamel, {80, 110}, 132); }

GameLook tile() { return {"slot_pastrevo", "Datepalm Caravan", 0xb0641a, 0x1fb094, metal::copper, heroFromNear, typeface::myth, "椰枣商队"}; }

}  // namespace art::slot_pastrevo
