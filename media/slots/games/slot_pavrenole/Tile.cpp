// The game's tile in the lobby: a peacock that spreads its tail.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/TallWild.h"
#include "media/slots/games/slot_pavrenole/Symbols.h"

namespace art::slot_pavrenole {

static void tilePicture(Figure& figure) { fillTile(figure, peacock, 130); }

TileLook tile() { return {"slot_pavrenole", "Thousand Lamp Peacock", 0x07665e, 0x5a9cff, metal::gold, tilePicture, typeface::myth, "千灯孔雀"}; }

}  // namespace art::slot_pavrenole
