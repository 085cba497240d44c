// The game's tile in the lobby: a diving parrot that holds up a ruby.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Busts.h"
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_abrentil/Symbols.h"

namespace art::slot_abrentil {

static void tilePicture(Figure& figure) {
    pasted(figure, {150, 110}, {90, 66}, 1.2, [](Figure& bust) {
        zoomed(bust, {150, 170}, {97, 82}, .58, surfacedParrot);
        endBelow(bust, 107);
    });
}

TileLook tile() { return {"slot_abrentil", "Periscope Plunder", 0x3a7866, 0xff9a5c, metal::copper, tilePicture, typeface::saloon, "潜艇夺宝"}; }

}  // namespace art::slot_abrentil
