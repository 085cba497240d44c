// The sheriff's hat, hung on his star.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_fravoskel/Symbols.h"

namespace art::slot_fravoskel {

static void hatOnStar(Figure& figure) {
    sheriffsStar(figure, {90, 80}, 54);
    sheriffsHat(figure, {88, 43}, .66);
}

GameLook tile() { return {"slot_fravoskel", "Telegraph Gulch", 0x8a4416, 0xffe8b0, metal::iron, hatOnStar, typeface::saloon, "电报峡谷"}; }

}  // namespace art::slot_fravoskel
