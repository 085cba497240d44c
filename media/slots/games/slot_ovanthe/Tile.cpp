// The game's tile in the lobby: a singing wind-up nightingale.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Plants.h"
#include "media/slots/games/slot_ovanthe/Symbols.h"

namespace art::slot_ovanthe {

// Perch, blossoms and bird are laid in that order, so the bird stands in front. At size 1.14 it is
// about 148 units long. The phase is fixed, as the picture gets none.
static void tilePicture(Figure& figure) {
    figure.add(matter::cast(metal::roseGold), wire("30,120 90,114 156,120", 6));
    for (const Point at : Line("36,114 148,112 130,122")) blossom(figure, at, 11, 0xff90c0, 5, at.x);
    windUpBird(figure, {92, 70}, 1.14, .12);
    for (const Point at : Line("14,74 28,96"))
        figure.add(matter::cast(metal::gold), moved(together({oval({0, 0}, 5.4, 4, -.4), wire("4,-1 4,-18 | 11,-12", 2.4)}), at));
}

// The values are matched to TileLook's fields by position, so their order matters.
TileLook tile() { return {"slot_ovanthe", "Porcelain Aviary", 0x3a48a8, 0xffd2ea, metal::roseGold, tilePicture, typeface::romance, "青花百鸟"}; }

}  // namespace art::slot_ovanthe
