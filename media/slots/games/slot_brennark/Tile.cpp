// Tessalin and Corbaxe, blades crossed.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_brennark/Symbols.h"

namespace art::slot_brennark {

static void bladesCrossed(Figure& figure) {
    for (const bool axeman : {true, false}) {
        const Drawing fighter = placed([=](cairo_t* c) { duelist(c, {200, 430}, axeman, Deed::fights, .6); }, {axeman ? 92. : -24., 10}, .52);
        figure.stamp(clipped(plate(12, -20, 156, 240), fighter));  // hair and belts stay within the frame
    }
}

GameLook tile() { return {"slot_brennark", "Torchlight Banners", 0x3c4a1c, 0xf04a30, metal::bronze, bladesCrossed, typeface::history, "火炬战旗"}; }

}  // namespace art::slot_brennark
