// The antlered spirit of the forest.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_velmoriad/Symbols.h"

namespace art::slot_velmoriad {

static void forestSpirit(Figure& figure) {
    zoomed(figure, {75, 62}, {90, 70}, 1.14, [](Figure& it) { spiritInLeaves(it, .1); });
}

GameLook tile() {
    return {"slot_velmoriad", "Owlmoon Grove", 0x1a3a86, 0x7cf8b8, metal::gold, forestSpirit, typeface::myth, "月夜鸮林"};
}

}  // namespace art::slot_velmoriad
