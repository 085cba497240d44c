// The game's tile in the lobby: Ivrendal, a knitted giant, who waves above the houses.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Ivrendal.h"
#include "media/slots/games/slot_ivrendal/Symbols.h"

namespace art::slot_ivrendal {

static void tilePicture(Figure& figure) {
    figure.stamp(placed([](cairo_t* c) { drawnSymbol(c,
        [](Figure& tall, double phase) { ivrendal(tall, phase); tall.outline(0x241038, 1.6); }, 0, 3).put(c); }, {34, -1}, .78));
    for (int i = 0; i < 5; i++) {
        const double x = 24 + i * 27;
        feltHouse(figure, {x, 108. - (i == 2 ? -6 : i % 2 * 8), 24, 40},
                  i % 2 ? Hue{0x8cf0dc, 0x20b4a4, 0x086068} : Hue{0xffe48c, 0xfcb424, 0xa85c08}, i * 2 + 1);
    }
}

TileLook tile() { return {"slot_ivrendal", "Woolly Colossus", 0x5c40bc, 0xff6e5c, metal::brass, tilePicture, typeface::sweet, "长毛巨象"}; }

}  // namespace art::slot_ivrendal
