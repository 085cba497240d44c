// The game's tile in the lobby: a mask, half sun and half moon.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_mornavelle/Symbols.h"

namespace art::slot_mornavelle {

static void tilePicture(Figure& figure) {
    const SymbolArt hero = [](Figure& figure, double) { mask(figure, House::sun, House::moon, 0); };
    figure.stamp(placed([&](cairo_t* c) { drawnSymbol(c, hero).put(c); }, {7.5, 0}, 1.1));
}

TileLook tile() { return {"slot_mornavelle", "Eclipse Court Masks", 0x221a6a, 0xffd254, metal::gold, tilePicture, typeface::romance, "日蚀假面"}; }

}  // namespace art::slot_mornavelle
