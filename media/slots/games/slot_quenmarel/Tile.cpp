// The kettle engine.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_quenmarel/Symbols.h"

namespace art::slot_quenmarel {

static void heroFromNear(Figure& tile) { closeUp(tile, roaringEngine, {92, 166}, 172); }

GameLook tile() { return {"slot_quenmarel", "Teakettle Express", 0x701f16, 0xffe2a4, metal::brass, heroFromNear, typeface::fairground, "茶壶快车"}; }

}  // namespace art::slot_quenmarel
