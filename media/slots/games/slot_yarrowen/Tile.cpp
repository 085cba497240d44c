// The cat.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_yarrowen/Symbols.h"

namespace art::slot_yarrowen {

static void heroFromNear(Figure& tile) { closeUp(tile, catCheers, {199, 120}, 126); }

GameLook tile() { return {"slot_yarrowen", "Summer Rain Garden", 0x2a6454, 0xff6a5c, metal::seaSilver, heroFromNear, typeface::history, "夏雨花园"}; }

}  // namespace art::slot_yarrowen
