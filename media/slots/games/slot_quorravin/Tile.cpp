// The game's tile in the lobby: a jade toad, and a compass behind it.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Busts.h"
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_quorravin/Ornaments.h"
#include "media/slots/games/slot_quorravin/Symbols.h"

namespace art::slot_quorravin {

static void tilePicture(Figure& figure) {
    for (double x : {22., 158.}) tassel(figure, {x, 38}, 44);
    figure.add(matter::silk, wire("22,40 40,26 90,40 140,26 158,40", 3), cinnabar);
    compass(figure, {90, 52}, 56, .7);
    pasted(figure, {150, 110}, {90, 66}, 1.2, [](Figure& bust) {
        pasted(bust, {300, 340}, {119, 35}, .68, gladToad);
        endBelow(bust, 107);
    });
}

TileLook tile() { return {"slot_quorravin", "Rosewood Compass", 0x5a2014, 0x4ee4a6, metal::oldBronze, tilePicture, typeface::brush, "红木罗盘"}; }

}  // namespace art::slot_quorravin
