// The game's tile in the lobby: a sheriff and his star.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/TallWild.h"
#include "media/slots/games/slot_fravoskel/Symbols.h"

namespace art::slot_fravoskel {

static void tilePicture(Figure& figure) { fillTile(figure, sheriff, 106); }

TileLook tile() { return {"slot_fravoskel", "Telegraph Gulch", 0x8a4416, 0xffe8b0, metal::iron, tilePicture, typeface::saloon, "电报峡谷"}; }

}  // namespace art::slot_fravoskel
