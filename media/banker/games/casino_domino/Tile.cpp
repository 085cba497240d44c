#include "media/banker/games/casino_domino/CountingHouse.h"
#include "media/lobby/tiles/GameTile.h"

namespace art::casino_domino {

GameLook tile() { return {"casino_domino", "Banker Dominoes", 0x4c2a6c, 0xf4e6c4, metal::gold, hero, typeface::saloon, "庄家骨牌",
                          "Domino Nhà Cái", "Domino Bandar", "โดมิโน เจ้ามือ"}; }

}  // namespace art::casino_domino
