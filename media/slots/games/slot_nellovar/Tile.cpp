// The cock crows.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_nellovar/Symbols.h"

namespace art::slot_nellovar {

static void heroFromNear(Figure& tile) { closeUp(tile, crowingCock, {103, 103}, 132); }

GameLook tile() { return {"slot_nellovar", "Weathercock Whirl", 0x7c6e1e, 0xa58cff, metal::steel, heroFromNear, typeface::saloon, "风信鸡"}; }

}  // namespace art::slot_nellovar
