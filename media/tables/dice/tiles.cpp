/*
 * Includes games.list twice, first to declare every listed tile(), then to collect their results
 * in list order.
 */
#include "media/tables/dice/tiles.h"

namespace art {

#define EACH(game) namespace game { GameLook tile(); }
#include "media/tables/dice/games.list"
#undef EACH

std::vector<GameLook> diceTiles() {
    return {
#define EACH(game) game::tile(),
#include "media/tables/dice/games.list"
#undef EACH
    };
}

}  // namespace art
