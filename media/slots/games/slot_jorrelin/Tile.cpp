// The game's tile in the lobby: Captain Solmere with her spyglass, before the setting sun.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_jorrelin/Symbols.h"

namespace art::slot_jorrelin {

static void tilePicture(Figure& figure) {
    figure.mark(disc({90, 68}, 58), down(10, 126, {0xfff0a0, 0xffa030, 0xe83824}));
    figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, solmere).put(c); }, {19, -1}));
}

TileLook tile() { return {"slot_jorrelin", "Solmere's Broadside", 0x84280e, 0x3fe0cc, metal::gold, tilePicture, typeface::saloon, "海盗炮舰"}; }

}  // namespace art::slot_jorrelin
