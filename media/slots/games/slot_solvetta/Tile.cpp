// The game's tile in the lobby: a smiling sun on a painted plate.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_solvetta/Lemons.h"

namespace art::slot_solvetta {

static void tilePicture(Figure& figure) {
    paintedPlate(figure, {90, 65}, 61, 0);
    lemonTwig(figure, {42, 100}, 2.7, 18);
    lemonTwig(figure, {138, 100}, pi - 2.7, 18);
}

TileLook tile() { return {"slot_solvetta", "Lemon Bay Terrace", 0xa06a08, 0x2f7cff, metal::copper, tilePicture, typeface::romance, "柠檬海湾"}; }

}  // namespace art::slot_solvetta
