// The lion of the dance.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_orvissant/Symbols.h"

namespace art::slot_orvissant {

static void heroFromNear(Figure& tile) { closeUp(tile, rearingLion, {80, 112}, 138); }

GameLook tile() { return {"slot_orvissant", "Lion Noodle Street", 0xac101a, 0xffd436, metal::gold, heroFromNear, typeface::brush, "醒狮面街"}; }

}  // namespace art::slot_orvissant
