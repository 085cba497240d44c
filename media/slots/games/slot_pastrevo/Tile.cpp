// The game's tile in the lobby: a camel, hung with lanterns.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_pastrevo/Symbols.h"

namespace art::slot_pastrevo {

static void tilePicture(Figure& figure) {
    figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, camel).put(c); }, {14, 4}));
    figure.add(matter::wood, wire("120,30 146,16 166,20", 3.4), 0x8c5020);
    for (const Point hook : Line("164,20 30,42 108,84")) lantern(figure, hook, 10);
}

TileLook tile() { return {"slot_pastrevo", "Datepalm Caravan", 0xb0641a, 0x1fb094, metal::copper, tilePicture, typeface::myth, "椰枣商队"}; }

}  // namespace art::slot_pastrevo
