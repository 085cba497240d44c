// The golden phoenix rises.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_calomir/Symbols.h"

namespace art::slot_calomir {

static void phoenixOverBats(Figure& figure) {
    for (const double x : {20., 160.}) flyingBat(figure, {x, 96}, 18, 0);
    figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, treasure("A", inGold)).put(c); }, {15, 0}));
}

GameLook tile() { return {"slot_calomir", "Hundred Bat Bowl", 0x0c4c3a, 0xff7e2c, metal::gold, phoenixOverBats, typeface::history, "百福宝盆"}; }

}  // namespace art::slot_calomir
