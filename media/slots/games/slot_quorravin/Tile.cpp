// The ringed compass, its needle glowing.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_quorravin/Study.h"

namespace art::slot_quorravin {

static void glowingCompass(Figure& figure) {
    figure.add(matter::gem, scaled(cloudScroll({90, 104}, 50), {90, 104}, 1.55, 1), 0x38d890);
    for (double x : {22., 158.}) tassel(figure, {x, 38}, 44);
    figure.add(matter::silk, wire("22,40 40,26 90,40 140,26 158,40", 3), cinnabar);
    compass(figure, {90, 64}, 59, .7);
}

GameLook tile() { return {"slot_quorravin", "Rosewood Compass", 0x5a2014, 0x4ee4a6, metal::oldBronze, glowingCompass, typeface::brush, "红木罗盘"}; }

}  // namespace art::slot_quorravin
