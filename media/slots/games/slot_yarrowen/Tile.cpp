// The game's tile in the lobby: a cat under a red paper umbrella.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Busts.h"
#include "media/parts/Cheering.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_yarrowen/Symbols.h"

namespace art::slot_yarrowen {

static void tilePicture(Figure& figure) {
    umbrellaTop(figure, {90, 62}, 64, 0xe82c28);
    pasted(figure, {150, 110}, {90, 66}, 1.2, [](Figure& bust) {
        pasted(bust, {300, 340}, {33, 79}, .67, catCheers);
        endBelow(bust, 107);
    });
    for (const Point at : Line("20,24 160,20 12,84 170,70")) drop(figure, at, 17, 0x78d8ff);
}

TileLook tile() { return {"slot_yarrowen", "Summer Rain Garden", 0x2a6454, 0xff6a5c, metal::seaSilver, tilePicture, typeface::history, "夏雨花园"}; }

}  // namespace art::slot_yarrowen
