// The game's tile in the lobby: a bathtub on wheels, in mid-air.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_zorvandel/Symbols.h"

namespace art::slot_zorvandel {

static void tilePicture(Figure& figure) {
    for (const double y : {62., 80., 98.}) figure.mark(strand({{34, y}, {4, y + 8}}, 5, 1), white);
    figure.stamp([](cairo_t* c) {
        cairo_save(c);
        cairo_translate(c, 14, 20);
        cairo_rotate(c, -.2);
        drawnSymbol(c, bathtubCart).put(c);
        cairo_restore(c);
    });
}

TileLook tile() { return {"slot_zorvandel", "Bathtub Downhill Cup", 0xc02a1a, 0x60f07c, metal::chrome, tilePicture, typeface::sport, "浴缸速降赛"}; }

}  // namespace art::slot_zorvandel
