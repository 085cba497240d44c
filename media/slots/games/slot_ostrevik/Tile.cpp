// The game's tile in the lobby: a pear-shaped lute, with a butterfly.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_ostrevik/Symbols.h"

namespace art::slot_ostrevik {

static void tilePicture(Figure& figure) { figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, lute).put(c); }, {20, 2})); }

TileLook tile() { return {"slot_ostrevik", "Lute Garden Gifts", 0x741c46, 0xffc890, metal::seaSilver, tilePicture, typeface::brush, "琵琶园献礼"}; }

}  // namespace art::slot_ostrevik
