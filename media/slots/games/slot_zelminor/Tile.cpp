// The blue god laughs.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_zelminor/Symbols.h"

namespace art::slot_zelminor {

static void heroFromNear(Figure& tile) { closeUp(tile, blueGodCheers, {105, 117}, 102); }

GameLook tile() { return {"slot_zelminor", "Midnight Gate Drums", 0x7c0e4c, 0xffd02c, metal::gold, heroFromNear, typeface::brush, "午夜城门鼓"}; }

}  // namespace art::slot_zelminor
