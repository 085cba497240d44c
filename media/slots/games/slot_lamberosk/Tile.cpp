// The game's tile in the lobby: a dinosaur that guards an egg.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_lamberosk/Symbols.h"

namespace art::slot_lamberosk {

static void tilePicture(Figure& figure) {
    for (const Line& stem : {Line("60,128 24,104 8,66"), Line("130,128 162,104 172,66")}) frond(figure, stem, 15, 0x58d048);
    thunderjawHead(figure, {98, 56}, 1.08, .36);
    speckledEgg(figure, {44, 106}, .48, -.2);
}

TileLook tile() { return {"slot_lamberosk", "Thunderjaw Nursery", 0x40660e, 0xff6c20, metal::bronze, tilePicture, typeface::fairground, "恐龙乐园"}; }

}  // namespace art::slot_lamberosk
