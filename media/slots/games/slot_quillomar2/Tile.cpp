// The octopus wears all the pearls.
#include "media/lobby/tiles/GameTile.h"
#include "media/slots/CloseUp.h"
#include "media/slots/games/slot_quillomar2/Symbols.h"

namespace art::slot_quillomar2 {

static void heroFromNear(Figure& tile) { closeUp(tile, octopusWithPearls, {201, 126}, 142); }

GameLook tile() { return {"slot_quillomar2", "Manta Pearl Fever", 0x0a68b0, 0xffd0e0, metal::seaSilver, heroFromNear, typeface::sport, "蝠鲼珍珠"}; }

}  // namespace art::slot_quillomar2
