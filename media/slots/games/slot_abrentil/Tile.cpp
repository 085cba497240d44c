// The submarine under its flag.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_abrentil/Symbols.h"

namespace art::slot_abrentil {

static void underWay(Figure& figure) {
    for (Point at : Line("24,40 36,22 154,36 162,56")) bubble(figure, at, 4 + std::fmod(at.y, 4));
    figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, submarine).put(c); }, {10, 6}, 1.07));
}

GameLook tile() { return {"slot_abrentil", "Periscope Plunder", 0x3a7866, 0xff9a5c, metal::copper, underWay, typeface::saloon, "潜艇夺宝"}; }

}  // namespace art::slot_abrentil
