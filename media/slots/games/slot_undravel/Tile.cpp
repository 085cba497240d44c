// The game's tile in the lobby: the singer Undravel throws one sleeve high.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Busts.h"
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_undravel/Symbols.h"

namespace art::slot_undravel {

static void tilePicture(Figure& figure) {
    figure.add(matter::lacquer(3), disc({90, 72}, 58), 0xffe0b0, drawn(disc({90, 72}, 55), 0xa83828, 7));
    pasted(figure, {150, 110}, {90, 66}, 1.2, [](Figure& bust) {
        bust.stamp(placed([](cairo_t* c) { drawnSymbol(c, singer, 0, 3).put(c); }, {18, 3}, .76));
        endBelow(bust, 107);
    });
}

TileLook tile() { return {"slot_undravel", "Teahouse of Undravel", 0x146048, 0xffb38c, metal::gold, tilePicture, typeface::romance, "清韵茶楼"}; }

}  // namespace art::slot_undravel
