// The game's tile in the lobby: a marmot who blows his horn before a peak.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_helvarine/Symbols.h"

namespace art::slot_helvarine {

static void tilePicture(Figure& figure) {
    figure.mark(disc({92, 68}, 58), down(10, 126, {0x48a8ff, 0xd0f0ff, 0xfff0b0}));
    figure.add(matter::leaf, blob("14,128 | 30,108 80,98 140,104 168,128 |"), down(98, 128, {0xb0f058, 0x38983c}));
    figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, marmot).put(c); }, {12, -1}));
}

TileLook tile() { return {"slot_helvarine", "Marmot Horn Meadow", 0x347a34, 0xff5a4c, metal::seaSilver, tilePicture, typeface::fairground, "旱獭号角"}; }

}  // namespace art::slot_helvarine
