// A whirlwind in its sun hat.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_islavent/Symbols.h"

namespace art::slot_islavent {

static void heroFromNear(Figure& tile) { closeUp(tile, windPlays, {84, 111}, 114); }

GameLook tile() { return {"slot_islavent", "Strolling Whirlwinds", 0x128c94, 0xffe28c, metal::seaSilver, heroFromNear, typeface::romance, "漫步旋风"}; }

}  // namespace art::slot_islavent
