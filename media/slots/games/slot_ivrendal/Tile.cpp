// Ivrendal greets the town.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Cheering.h"
#include "media/parts/Ivrendal.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_ivrendal/Symbols.h"

namespace art::slot_ivrendal {

static void towering(Figure& figure) {
    zoomed(figure, {75, 7}, {90, 18}, 1.08, [](Figure& giant) { ivrendalTowering(giant, .25); });
}
static void heroFromNear(Figure& tile) { closeUp(tile, towering, {88, 107}, 156); }

GameLook tile() { return {"slot_ivrendal", "Woolly Colossus", 0x5c40bc, 0xff6e5c, metal::brass, heroFromNear, typeface::sweet, "长毛巨象"}; }

}  // namespace art::slot_ivrendal
