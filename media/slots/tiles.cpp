/*
 * One list of games yields both the declarations of the tile functions and the vector built from
 * their results.
 */
#include "media/slots/tiles.h"

namespace art {

#define EACH(game) namespace game { GameLook tile(); }
#include "media/slots/games.list"
#undef EACH

const std::vector<GameLook>& slotTiles() {
    static const std::vector<GameLook> all{
#define EACH(game) game::tile(),
#include "media/slots/games.list"
#undef EACH
    };
    return all;
}

}  // namespace art
