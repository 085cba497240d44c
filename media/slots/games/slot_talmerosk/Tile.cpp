// The game's tile in the lobby: the space tug from the front, with a comet behind it and the cat on its bridge.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_talmerosk/Symbols.h"

namespace art::slot_talmerosk {

static void tilePicture(Figure& figure) {
    comet(figure, {28, 34}, {-2, 4}, 14);
    zoomed(figure, {71, 92}, {90, 48}, .52, [](Figure& cat) { catHead(cat, 0); });
    zoomed(figure, {75, 76}, {90, 93}, .7, [](Figure& ship) { wildTugAlone(ship, 0); });
}

TileLook tile() { return {"slot_talmerosk", "Comet Tugboat", 0x150a3c, 0x3fe8ff, metal::steel, tilePicture, typeface::speed, "彗星拖船"}; }

}  // namespace art::slot_talmerosk
