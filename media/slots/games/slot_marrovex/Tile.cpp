// The game's tile in the lobby: Marrovex, a pilot, flies towards the player.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Lamplighters.h"

namespace art::slot_marrovex {

static void tilePicture(Figure& figure) {
    figure.stamp(placed([](cairo_t* c) {
        Figure pilot(c, {0, 0, flightWidth, flightHeight});
        inFlight(pilot, marrovex, {.flap = .4, .aims = 1});
        pilot.outline(0x280c14, 1.8);
        pilot.canvas.put(c);
    }, {-9, 0}, .68));
}

TileLook tile() { return {"slot_marrovex", "Winged Lamplighters", 0xa83c34, 0x7cdcff, metal::brass, tilePicture, typeface::saloon, "飞翼点灯人"}; }

}  // namespace art::slot_marrovex
