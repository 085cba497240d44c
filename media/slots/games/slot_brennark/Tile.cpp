// Tessalin before a burning banner.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Tessalin.h"
#include "media/slots/games/slot_brennark/Symbols.h"
#include "media/slots/TallWild.h"

namespace art::slot_brennark {

static void bladesCrossed(Figure& figure) {
    heroOf(figure, [](Figure& her, double) { tessalin(her, {}); }, 190);
}

GameLook tile() { return {"slot_brennark", "Torchlight Banners", 0x3c4a1c, 0xf04a30, metal::bronze, bladesCrossed}; }

}  // namespace art::slot_brennark
