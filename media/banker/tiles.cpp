/*
 * Collects the lobby tiles of the banker games, in the order of `games.list`.
 */
#include "media/banker/tiles.h"

namespace art {

#define EACH(game) namespace game { GameLook tile(); }
#include "media/banker/games.list"
#undef EACH

std::vector<GameLook> bankerTiles() {
    return {
#define EACH(game) game::tile(),
#include "media/banker/games.list"
#undef EACH
    };
}

}  // namespace art
