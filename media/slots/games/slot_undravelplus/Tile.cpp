// The game's tile in the lobby: the singer Undravel between two curtains.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Cloth.h"
#include "media/slots/games/slot_undravelplus/Symbols.h"

namespace art::slot_undravelplus {

static void tilePicture(Figure& figure) {
    // The outline is the left curtain, and addPair sets it on both sides; it narrows to about 14
    // units at the band that holds it, near y = 88.
    figure.addPair(matter::silk, blob("2,0 | 58,0 | 46,46 21,86 | 30,108 34,130 | 0,130 | 1,108 7,88 | 8,46"), 0xe02038,
                   folds({-10, -20}, .9, 170, 9, {0x50000c, .5}, {0xff9080, .3}));
    figure.addPair(matter::cast(metal::gold), wire("6,89 14,90 23,85", 5.4));
    // The singer comes last and so stands in front of both curtains.
    figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, singer).put(c); }, {15, 0}));
}

TileLook tile() { return {"slot_undravelplus", "Opera of Sleeves", 0x9c0e20, 0xffe8a6, metal::gold, tilePicture, typeface::romance, "水袖戏台"}; }

}  // namespace art::slot_undravelplus
