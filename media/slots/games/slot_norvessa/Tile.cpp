// The game's tile in the lobby: a white cat that raises its paw.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Eaves.h"
#include "media/slots/TallWild.h"
#include "media/slots/games/slot_norvessa/Symbols.h"

namespace art::slot_norvessa {

static void tilePicture(Figure& figure) {
    bloomingBough(figure, "30,124 20,80 24,42", 7, 11, 0xff90b8);
    bloomingBough(figure, "150,124 164,90 164,60", 7, 10, 0xff90b8);
    fillTile(figure, whiteCat);
}

TileLook tile() { return {"slot_norvessa", "Cherry Lane Cat", 0x3c86c4, 0xff9cc4, metal::seaSilver, tilePicture, typeface::sweet, "樱花巷猫"}; }

}  // namespace art::slot_norvessa
