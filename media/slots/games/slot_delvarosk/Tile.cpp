// The game's tile in the lobby: a squid that hugs a trawler.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_delvarosk/Symbols.h"

namespace art::slot_delvarosk {

// The order of painting makes the hug: the first pair of arms goes behind head and hull, the
// second pair is laid across the finished boat, and the foam comes last to cover the hull below
// its waterline at y 122.
static void tilePicture(Figure& figure) {
    for (const char* arm : {"70,70 36,70 18,48 24,26 14,16", "110,70 146,68 162,46 156,26 166,16"}) tentacle(figure, arm, 18);
    squidHead(figure, {90, 58}, .84, 0);
    boat(figure, {90, 122}, .74, -.1);
    for (const char* arm : {"66,72 44,86 50,112 70,120 76,110", "114,72 136,84 130,108 112,116 106,106"}) tentacle(figure, arm, 16);
    foam(figure, "26,126 90,128 154,124", 6);
}

TileLook tile() { return {"slot_delvarosk", "Squall and Squid", 0x24363e, 0xff8a1e, metal::steel, tilePicture, typeface::sport, "风暴巨鱿"}; }

}  // namespace art::slot_delvarosk
