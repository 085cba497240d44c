// The game's tile in the lobby: a green turtle with spread flippers.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Reef.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_dormelin/Symbols.h"

namespace art::slot_dormelin {

static void tilePicture(Figure& figure) {
    coral(figure, {24, 128}, 46, 0xff7a5a, 2);
    coral(figure, {156, 128}, 46, 0xffb838, 5);
    for (Point at : Line("24,24 36,10 152,16 164,32")) bubble(figure, at, 3 + at.y / 12);
    figure.stamp(placed([](cairo_t* c) { drawnSymbol(c, turtle).put(c); }, {15, -2}));
}

TileLook tile() { return {"slot_dormelin", "Turtle Reef Parade", 0x064a6c, 0xff7a5a, metal::seaSilver, tilePicture, typeface::fairground, "海龟巡游"}; }

}  // namespace art::slot_dormelin
