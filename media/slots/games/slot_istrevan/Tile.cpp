// The queen on her ferry.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_istrevan/Symbols.h"

namespace art::slot_istrevan {

static void heroFromNear(Figure& tile) { closeUp(tile, queenCheers, {94, 123}, 103); }

GameLook tile() { return {"slot_istrevan", "Scarab River Ferry", 0x1c4a6a, 0xf2b03c, metal::gold, heroFromNear, typeface::myth, "圣甲虫渡口"}; }

}  // namespace art::slot_istrevan
