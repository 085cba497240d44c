// The round gate with its four lights.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_galdrift/Symbols.h"

namespace art::slot_galdrift {

static void litGate(Figure& figure) { figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, fourFlames).put(c); }, {19, -1})); }

GameLook tile() { return {"slot_galdrift", "Four Against Fog", 0x0d5a6a, 0xffe9b8, metal::copper, litGate, typeface::saloon}; }

}  // namespace art::slot_galdrift
