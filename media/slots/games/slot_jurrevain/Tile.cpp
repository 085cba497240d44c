// The red biplane in a steep turn.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/games/slot_jurrevain/Symbols.h"

namespace art::slot_jurrevain {

static void steepTurn(Figure& figure) {
    envelope(figure, {24, 24}, 15, -.4);
    envelope(figure, {156, 108}, 15, .3);
    biplane(figure, {90, 78}, .92, -.22, 0);
}

GameLook tile() { return {"slot_jurrevain", "Postbag Aviators", 0x2478b8, 0xff5c2a, metal::steel, steepTurn, typeface::sport, "飞行邮差"}; }

}  // namespace art::slot_jurrevain
