// The game's tile in the lobby: a weathercock on a whirlwind.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Whirlwind.h"
#include "media/slots/games/slot_nellovar/Symbols.h"

namespace art::slot_nellovar {

static void tilePicture(Figure& figure) {
    whirlwind(figure, {{90, 84}, 44, 62, {0xf0e8f8, 0xb8a0f0, 0x604898}});
    figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, copperCock).put(c); }, {19, 2}, .95));
}

TileLook tile() { return {"slot_nellovar", "Weathercock Whirl", 0x7c6e1e, 0xa58cff, metal::steel, tilePicture, typeface::saloon, "风信鸡"}; }

}  // namespace art::slot_nellovar
