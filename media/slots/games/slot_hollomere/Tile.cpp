// The bear has found the honey.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_hollomere/Symbols.h"

namespace art::slot_hollomere {

static void heroFromNear(Figure& tile) { closeUp(tile, bearFeasts, {222, 143}, 128); }

GameLook tile() { return {"slot_hollomere", "Honeybark Hollow", 0x8a4a06, 0xffe46a, metal::gold, heroFromNear, typeface::sweet, "蜂蜜树洞"}; }

}  // namespace art::slot_hollomere
