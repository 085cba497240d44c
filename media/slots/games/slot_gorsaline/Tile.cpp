// The driver has won.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_gorsaline/Symbols.h"

namespace art::slot_gorsaline {

static void heroFromNear(Figure& tile) { closeUp(tile, driverCheers, {106, 114}, 125); }

GameLook tile() { return {"slot_gorsaline", "Neon Gearshift", 0x161f33, 0xff2ecb, metal::chrome, heroFromNear, typeface::speed, "霓虹飞车"}; }

}  // namespace art::slot_gorsaline
