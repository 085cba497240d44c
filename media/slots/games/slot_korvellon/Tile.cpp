// The game's tile in the lobby: a white elephant under a garland of orchids.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_korvellon/Symbols.h"

namespace art::slot_korvellon {

static void tilePicture(Figure& figure) {
    for (Point at : placesAlong("14,108 14,56 40,20 90,14 140,20 166,56 166,108", 23)) orchid(figure, at, 13.5);
    figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, whiteElephant).put(c); }, {23, 11}, .89));
}

TileLook tile() { return {"slot_korvellon", "Orchid River Barge", 0x5a125c, 0xffcc44, metal::gold, tilePicture, typeface::romance, "兰江画舫"}; }

}  // namespace art::slot_korvellon
