// The ladybird queen.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_wendrasil/Symbols.h"

namespace art::slot_wendrasil {

static void heroFromNear(Figure& tile) { closeUp(tile, ladybirdCheers, {195, 133}, 128); }

GameLook tile() { return {"slot_wendrasil", "Glasswing Arbour", 0x1f7434, 0xffb4e6, metal::copper, heroFromNear, typeface::history, "玻璃蝶花亭"}; }

}  // namespace art::slot_wendrasil
