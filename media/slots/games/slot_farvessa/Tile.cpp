// The game's tile in the lobby: a tiger's head over two boxing gloves.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/TallWild.h"
#include "media/slots/games/slot_farvessa/Symbols.h"

namespace art::slot_farvessa {

static void tilePicture(Figure& figure) {
    fillTile(figure, tigerHead, 122);
    for (const double side : {-1., 1.}) boxingGlove(figure, {90 + side * 54, 102}, .48, side * .5, 0xe82028);
}

TileLook tile() { return {"slot_farvessa", "Tigerglove Arena", 0x0f6e7c, 0xffb222, metal::gold, tilePicture, typeface::sport, "虎拳擂台"}; }

}  // namespace art::slot_farvessa
