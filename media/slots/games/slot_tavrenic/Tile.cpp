// The game's tile in the lobby: the mask of Brandeval, a drummer who calls the weather, over crossed drumsticks.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Brandeval.h"
#include "media/slots/TallWild.h"

namespace art::slot_tavrenic {

static void tilePicture(Figure& figure) { fillTile(figure, art::brandeval); }

TileLook tile() { return {"slot_tavrenic", "Stormdrum Valley", 0x34424e, 0xfff04c, metal::oldBronze, tilePicture, typeface::history, "雷鼓山谷"}; }

}  // namespace art::slot_tavrenic
