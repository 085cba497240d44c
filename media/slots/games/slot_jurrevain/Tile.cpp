// The pilot has brought the post.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_jurrevain/Symbols.h"

namespace art::slot_jurrevain {

static void heroFromNear(Figure& tile) { closeUp(tile, pilotCheers, {92, 122}, 116); }

GameLook tile() { return {"slot_jurrevain", "Postbag Aviators", 0x2478b8, 0xff5c2a, metal::steel, heroFromNear, typeface::sport, "飞行邮差"}; }

}  // namespace art::slot_jurrevain
