// The game's tile in the lobby: a winged scarab that holds the sun.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_istrevan/Symbols.h"

namespace art::slot_istrevan {

static void tilePicture(Figure& figure) { figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, wingedScarab).put(c); }, {11, 4}, 1.05)); }

TileLook tile() { return {"slot_istrevan", "Scarab River Ferry", 0x1c4a6a, 0xf2b03c, metal::gold, tilePicture, typeface::myth, "圣甲虫渡口"}; }

}  // namespace art::slot_istrevan
