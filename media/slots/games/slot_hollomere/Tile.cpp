// The game's tile in the lobby: a golden hive that wears a crown.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_hollomere/Symbols.h"

namespace art::slot_hollomere {

static void tilePicture(Figure& figure) {
    honey(figure, honeyRun("34,114 90,118 146,114", 8), 108, 132);
    figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, crownedHive).put(c); }, {15, 3}));
}

TileLook tile() { return {"slot_hollomere", "Honeybark Hollow", 0x8a4a06, 0xffe46a, metal::gold, tilePicture, typeface::sweet, "蜂蜜树洞"}; }

}  // namespace art::slot_hollomere
