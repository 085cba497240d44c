// The game's tile in the lobby: a salamander, curled up in a flask.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_mervalot/Symbols.h"

namespace art::slot_mervalot {

static void tilePicture(Figure& figure) {
    phial(figure, {22, 126}, 42, 0xff4890, 1);
    phial(figure, {158, 126}, 42, 0x38c8ff, 0);
    figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, salamanderFlask).put(c); }, {15, 3}));
}

TileLook tile() { return {"slot_mervalot", "Greenglass Salamander", 0x0e5c3c, 0xc0ff3c, metal::copper, tilePicture, typeface::myth, "翠璃火蜥"}; }

}  // namespace art::slot_mervalot
