// The game's tile in the lobby: a horse in its rider's colours.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/TallWild.h"
#include "media/slots/games/slot_dervanth/Symbols.h"

namespace art::slot_dervanth {

static void tilePicture(Figure& figure) { fillTile(figure, charger); }

TileLook tile() { return {"slot_dervanth", "Swan Lance Tourney", 0x1f5ab4, 0xffe9a0, metal::seaSilver, tilePicture, typeface::history, "天鹅骑士"}; }

}  // namespace art::slot_dervanth
