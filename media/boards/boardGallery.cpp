#include "media/boards/BoardArt.h"

namespace art {

#define EACH(game) namespace game { Gallery gallery(const boards::BoardSpec&); }
#include "media/boards/games.list"
#undef EACH

Gallery boardGallery(const boards::BoardSpec& spec) {
#define EACH(game) if (spec.id == #game) return game::gallery(spec);
#include "media/boards/games.list"
#undef EACH
    return {};
}

}  // namespace art
