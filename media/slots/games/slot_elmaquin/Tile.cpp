// The game's tile in the lobby: a brass lamp that pours out violet smoke.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_elmaquin/Symbols.h"

namespace art::slot_elmaquin {

static void tilePicture(Figure& figure) {
    smoke(figure, "25,70 18,48 42,30 84,26 122,28 146,26", 32, 0xb058f8);
    figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, [](Figure& lamp, double) { oilLamp(lamp, metal::gold, 0x18c8d8); }).put(c); }, {10, 8}, 1.04));
}

TileLook tile() { return {"slot_elmaquin", "Saffron Smoke Bazaar", 0x14297e, 0xffb224, metal::gold, tilePicture, typeface::myth, "藏红花集市"}; }

}  // namespace art::slot_elmaquin
