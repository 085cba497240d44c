// The tug, with a comet in tow.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_talmerosk/Symbols.h"

namespace art::slot_talmerosk {

static void hauling(Figure& figure) {
    comet(figure, {40, 40}, {8, 10}, 15);
    figure.mark(drawn(curve("46,50 58,68 80,76"), 0xffe080, 2.6));
    figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, tug).put(c); }, {36, 26}, .92));
}

GameLook tile() { return {"slot_talmerosk", "Comet Tugboat", 0x150a3c, 0x3fe8ff, metal::steel, hauling, typeface::speed, "彗星拖船"}; }

}  // namespace art::slot_talmerosk
