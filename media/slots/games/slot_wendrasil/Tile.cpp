// The game's tile in the lobby: a butterfly with glass wings on a straw hat.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_wendrasil/Symbols.h"

namespace art::slot_wendrasil {

static void tilePicture(Figure& figure) {
    gardenHat(figure, {90, 116}, 1.25);
    butterfly(figure, {92, 57}, .85, .1, 1, 0xff6830);
}

TileLook tile() { return {"slot_wendrasil", "Glasswing Arbour", 0x1f7434, 0xffb4e6, metal::copper, tilePicture, typeface::history, "玻璃蝶花亭"}; }

}  // namespace art::slot_wendrasil
