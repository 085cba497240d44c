/*
 * Collects the tiles in the order of games.list, which is included twice: to declare each game's
 * function, then to call it.
 */
#include "media/boards/tiles.h"

namespace art {

#define EACH(game) namespace game { GameLook tile(); }
#include "media/boards/games.list"
#undef EACH

std::vector<GameLook> boardTiles() {
    return {
#define EACH(game) game::tile(),
#include "media/boards/games.list"
#undef EACH
    };
}

}  // namespace art
