// The game's tile in the lobby: a whirlwind in a sun hat.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/TallWild.h"
#include "media/slots/games/slot_islavent/Symbols.h"

namespace art::slot_islavent {

static void tilePicture(Figure& figure) {
    for (const double side : {-1., 1.}) palmFrond(figure, {90, 126}, {90 + side * 84, 100}, 13);
    fillTile(figure, laughingWind, 150);
}

TileLook tile() { return {"slot_islavent", "Strolling Whirlwinds", 0x128c94, 0xffe28c, metal::seaSilver, tilePicture, typeface::romance, "漫步旋风"}; }

}  // namespace art::slot_islavent
