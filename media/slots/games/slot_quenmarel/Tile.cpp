// The game's tile in the lobby: the front of a steaming engine that looks like a kettle.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_quenmarel/Symbols.h"

namespace art::slot_quenmarel {

static void tilePicture(Figure& figure) { figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, kettleEngine).put(c); }, {10, 6}, 1.06)); }

TileLook tile() { return {"slot_quenmarel", "Teakettle Express", 0x701f16, 0xffe2a4, metal::brass, tilePicture, typeface::fairground, "茶壶快车"}; }

}  // namespace art::slot_quenmarel
