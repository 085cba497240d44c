// The game's tile in the lobby: a cake in the shape of a clock tower.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_nistrell/Symbols.h"

namespace art::slot_nistrell {

static void tilePicture(Figure& figure) {
    for (const double x : {22., 158.}) {
        figure.add(matter::porcelain, wire({{lerp(x, 90, .3), 118}, {x, 66}}, 4), white);
        peppermint(figure, {x, 60}, 17);
    }
    clockCake(figure, {90, 126}, 1.12, 0);
}

TileLook tile() { return {"slot_nistrell", "Praline Clocktower", 0x4e2412, 0xff9ab8, metal::gold, tilePicture, typeface::sweet, "果仁糖钟楼"}; }

}  // namespace art::slot_nistrell
