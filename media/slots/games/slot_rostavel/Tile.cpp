// The carousel horse.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_rostavel/Symbols.h"

namespace art::slot_rostavel {

static void heroFromNear(Figure& tile) { closeUp(tile, neighingHorse, {105, 104}, 120); }

GameLook tile() { return {"slot_rostavel", "Seafront Carousel", 0x42168a, 0xff4c94, metal::chrome, heroFromNear, typeface::fairground, "海滨木马"}; }

}  // namespace art::slot_rostavel
