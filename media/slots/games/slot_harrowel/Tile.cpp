// The game's tile in the lobby: the butler, a bat with candles.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_harrowel/Symbols.h"

namespace art::slot_harrowel {

static void tilePicture(Figure& figure) {
    figure.mark(disc({84, 64}, 58), down(6, 122, {0xffe8a0, 0xff9a2e}));
    figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, batWithCandles).put(c); }, {18, 3}));
}

TileLook tile() { return {"slot_harrowel", "Candlebat Manor", 0x3c1458, 0xff9a2e, metal::seaSilver, tilePicture, typeface::castle, "烛蝠庄园"}; }

}  // namespace art::slot_harrowel
