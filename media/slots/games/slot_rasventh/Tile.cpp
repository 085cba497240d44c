// The game's tile in the lobby: Tessalin, a captain with a sword, between two bamboo canes.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/TallWild.h"
#include "media/slots/games/slot_rasventh/Symbols.h"

namespace art::slot_rasventh {

static void tilePicture(Figure& figure) {
    for (const double side : {-1., 1.}) {
        bambooCane(figure, {90 + side * 56, 130}, {90 + side * 70, 14}, 10);
        bambooLeaves(figure, {90 + side * 66, 46}, pi / 2 - side * .3, 36);
    }
    fillTile(figure, tessalinOnGuard, 150);
}

TileLook tile() { return {"slot_rasventh", "Bamboo Sash School", 0x5a7c1a, 0xff4a3c, metal::oldBronze, tilePicture, typeface::brush, "竹林武馆"}; }

}  // namespace art::slot_rasventh
