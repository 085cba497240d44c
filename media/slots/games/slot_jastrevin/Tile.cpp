// The game's tile in the lobby: a white bear that waves.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/TallWild.h"
#include "media/slots/games/slot_jastrevin/Symbols.h"

namespace art::slot_jastrevin {

static void tilePicture(Figure& figure) {
    snowflake(figure, {24, 50}, 20, .2);
    fillTile(figure, whiteBear, 140);
}

TileLook tile() { return {"slot_jastrevin", "Snowbear Gathering", 0x2c88b8, 0xe0fbff, metal::seaSilver, tilePicture, typeface::sweet, "雪熊聚会"}; }

}  // namespace art::slot_jastrevin
