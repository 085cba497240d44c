/*
 * Expands the list of games twice: to declare each tile function, then to call them in list order.
 */
#include "media/poker/tiles.h"

namespace art {

#define EACH(game) namespace game { GameLook tile(); }
#include "media/poker/games.list"
#undef EACH

std::vector<GameLook> pokerTiles() {
    return {
#define EACH(game) game::tile(),
#include "media/poker/games.list"
#undef EACH
    };
}

}  // namespace art
