// The green turtle.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_dormelin/Symbols.h"

namespace art::slot_dormelin {

static void heroFromNear(Figure& tile) { closeUp(tile, leadingTurtle, {94, 169}, 128); }

GameLook tile() { return {"slot_dormelin", "Turtle Reef Parade", 0x064a6c, 0xff7a5a, metal::seaSilver, heroFromNear, typeface::fairground, "海龟巡游"}; }

}  // namespace art::slot_dormelin
