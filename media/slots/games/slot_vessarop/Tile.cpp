// The pomegranate bursts with rubies.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_vessarop/Symbols.h"

namespace art::slot_vessarop {

static void heroFromNear(Figure& tile) { closeUp(tile, rubiesBurst, {213, 194}, 142); }

GameLook tile() { return {"slot_vessarop", "Ruby Rind Market", 0x7a0a2a, 0xffe04a, metal::chrome, heroFromNear, typeface::fairground, "红宝果市"}; }

}  // namespace art::slot_vessarop
