// The mule in its straw hat.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_wystravel/Symbols.h"

namespace art::slot_wystravel {

static void heroFromNear(Figure& tile) { closeUp(tile, muleCheers, {214, 100}, 130); }

GameLook tile() { return {"slot_wystravel", "Three Sign Creek", 0x4c4438, 0xffca3a, metal::copper, heroFromNear, typeface::saloon, "三牌溪谷"}; }

}  // namespace art::slot_wystravel
