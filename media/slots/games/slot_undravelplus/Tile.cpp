// Undravel between the curtains.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_undravelplus/Symbols.h"

namespace art::slot_undravelplus {

static void singerOnStage(Figure& figure) { figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, singer).put(c); }, {15, 0})); }

GameLook tile() { return {"slot_undravelplus", "Opera of Sleeves", 0x9c0e20, 0xffe8a6, metal::gold, singerOnStage, typeface::romance}; }

}  // namespace art::slot_undravelplus
