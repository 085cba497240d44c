// Title, colours, metal and hero of every game, as its tile shows them. Most games keep theirs with their art.
#include "media/fourd/Tile.h"
#include "media/lobby/heroes/Heroes.h"
#include "media/lobby/tiles/GameTile.h"

namespace art {

// The lists are read twice, with two meanings of `EACH`: here each game's `tile` is declared in a
// namespace of the game's name, and below it is called. A listed game thus needs a definition of
// that function, or the program does not link.
#define EACH(game) namespace game { GameLook tile(); }
#include "media/slots/games.list"
#include "media/tables/cards/games.list"
#include "media/tables/dice/games.list"
#include "media/banker/games.list"
#include "media/poker/games.list"
#include "media/boards/games.list"
#include "media/multiplayer/games.list"
// This game is written out by hand, here and again in the vector, because the call needs the
// declaration.
EACH(roulette_36_syncres)
#undef EACH

const std::vector<GameLook>& gameLooks() {
    // Built at the first call and then kept, so the returned reference stays valid. The entries
    // have the order in which they are written and included.
    static const std::vector<GameLook> all{
        {"roulette_36", "Roulette", 0x24a566, 0xf4e6a0, metal::gold, salonWheel, typeface::history},
        {"roulette_36a", "Blue Marble Roulette", 0x1f62b8, 0xe6ecf2, metal::seaSilver, sailWheel, typeface::sport},
        {"roulette_36b", "Rosewood Roulette", 0xc4617a, 0xffd0c0, metal::roseGold, roseWheel, typeface::romance},
        {"roulette_24", "Day-and-Night Roulette", 0x5a3fb4, 0xffb84a, metal::gold, sunMoonWheel, typeface::myth},
        {"roulette_12", "Clockface Roulette", 0xb07a2c, 0xf6ead0, metal::brass, clockWheel, typeface::saloon},
        lotteryTile(),
#define EACH(game) game::tile(),
#include "media/slots/games.list"
#include "media/tables/cards/games.list"
#include "media/tables/dice/games.list"
#include "media/banker/games.list"
#include "media/poker/games.list"
#include "media/boards/games.list"
#include "media/multiplayer/games.list"
EACH(roulette_36_syncres)
#undef EACH
    };
    return all;
}

}  // namespace art
