// The game's tile in the lobby: a pot of gold that wears a green hat.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_lantrevis/LuckyThings.h"

namespace art::slot_lantrevis {

static void tilePicture(Figure& figure) {
    figure.mark(rainbow({90, 104}, 86, 24));
    for (double x : {22., 158.}) clover(figure, {x, 108}, 19, 3, x);
    goldHeap(figure, {90, 64}, 48);
    pot(figure, {90, 65}, 44, metal::gold);
    greenHat(figure, {95, 43}, 43, .18);
}

TileLook tile() { return {"slot_lantrevis", "Five Pot Rainbow", 0x0f7430, 0xffd63c, metal::gold, tilePicture, typeface::myth, "五罐彩虹"}; }

}  // namespace art::slot_lantrevis
