// The game's tile in the lobby: a chariot with a rearing horse.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/TallWild.h"
#include "media/slots/games/slot_amberquist/Symbols.h"

namespace art::slot_amberquist {

static void tilePicture(Figure& figure) { fillTile(figure, chariot); }

TileLook tile() { return {"slot_amberquist", "Amber Charioteers", 0x9c5806, 0xb064ff, metal::gold, tilePicture, typeface::history, "琥珀战车"}; }

}  // namespace art::slot_amberquist
