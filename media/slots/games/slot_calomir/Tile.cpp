// The game's tile in the lobby: a laughing bat in a bowl.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_calomir/Symbols.h"

namespace art::slot_calomir {

static void tilePicture(Figure& figure) {
    pasted(figure, {150, 112}, {90, 46}, .92, [](Figure& bat) { laughingBat(bat, .1); });
    pasted(figure, {164, 140}, {90, 76}, .86, [](Figure& bowl) { wishingBowl(bowl, 3, 0); });
    figure.outline({0x200810, .95});
}

TileLook tile() { return {"slot_calomir", "Hundred Bat Bowl", 0x0c4c3a, 0xff7e2c, metal::gold, tilePicture, typeface::history, "百福宝盆"}; }

}  // namespace art::slot_calomir
