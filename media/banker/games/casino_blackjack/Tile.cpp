#include "media/banker/games/casino_blackjack/Cellar.h"
#include "media/lobby/tiles/GameTile.h"

namespace art::casino_blackjack {

GameLook tile() { return {"casino_blackjack", "Blackjack", 0x14683c, 0xf4c84a, metal::gold, hero, typeface::romance, "二十一点", "Xì Dách", {}, "แบล็กแจ็ก"}; }

}  // namespace art::casino_blackjack
