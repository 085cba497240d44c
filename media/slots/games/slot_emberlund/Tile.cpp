// The game's tile in the lobby: a ninja who crouches on the ridge of a roof, before the moon.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_emberlund/Symbols.h"

namespace art::slot_emberlund {

static void tilePicture(Figure& figure) {
    figure.add(matter::enamel, disc({90, 60}, 56), around({76, 40}, 72, {0xffe8a0, 0xffa030, 0xf05014}));
    figure.add(matter::stone, blob("8,112 | 30,116 44,108 | 136,108 | 150,116 172,112 | 158,130 | 22,130 |"), 0x545c88);
    const SymbolArt hero = [](Figure& ninja, double) { crouchingNinja(ninja, nightSuit, 0xf02430, 0); };
    figure.stamp(placed([&](cairo_t* c) { drawnSymbol(c, hero).put(c); }, {26, 0}, .85));
}

TileLook tile() { return {"slot_emberlund", "Emberroof Shadows", 0x221c26, 0xff5c20, metal::iron, tilePicture, typeface::brush, "檐上夜影"}; }

}  // namespace art::slot_emberlund
