/*
 * Hands a spec to the `gallery` function of the game whose name in `games.list` equals its id.
 */
#include "media/boards/BoardArt.h"

namespace art {

#define EACH(game) namespace game { Gallery gallery(const boards::BoardSpec&, std::size_t table); }
#include "media/boards/games.list"
#undef EACH

Gallery boardGallery(const boards::BoardSpec& spec, std::size_t table) {
#define EACH(game) if (spec.id == #game) return game::gallery(spec, table);
#include "media/boards/games.list"
#undef EACH
    // An id that is not in the list gets an empty gallery.
    return {};
}

}  // namespace art
