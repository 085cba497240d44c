/*
 * Gathers the looks of all games in `games.list` and finds one by its id. The list is included
 * twice, first to declare each game's look() and then to call it, so a game needs only its line
 * there.
 */
#include "media/tables/roulette/RouletteArt.h"

namespace art {

#define EACH(game) namespace game { roulette::Look look(); }
#include "media/tables/roulette/games.list"
#undef EACH

namespace roulette {

const Look* lookOf(std::string_view id) {
    // Built at the first call and kept, so the returned pointers stay valid until the program
    // ends.
    static const std::vector<Look> all{
#define EACH(game) game::look(),
#include "media/tables/roulette/games.list"
#undef EACH
    };
    const auto found = std::ranges::find(all, id, &Look::id);
    return found == all.end() ? nullptr : &*found;
}

}  // namespace roulette

}  // namespace art
