// The game's tile in the lobby: a leaping carousel horse.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Bulbs.h"
#include "media/slots/games/slot_rostavel/Symbols.h"

namespace art::slot_rostavel {

static void tilePicture(Figure& figure) {
    bulbString(figure, "6,10 44,20 90,10 136,20 174,10", 19, 3.4, {0xffd84a, 0x48e0ff});
    figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, leapingHorse).put(c); }, {11, 3}, 1.05));
}

TileLook tile() { return {"slot_rostavel", "Seafront Carousel", 0x42168a, 0xff4c94, metal::chrome, tilePicture, typeface::fairground, "海滨木马"}; }

}  // namespace art::slot_rostavel
