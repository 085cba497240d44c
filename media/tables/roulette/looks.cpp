#include "media/tables/roulette/RouletteArt.h"

namespace art {

#define EACH(game) namespace game { roulette::Look look(); }
#include "media/tables/roulette/games.list"
#undef EACH

namespace roulette {

const Look* lookOf(std::string_view id) {
    static const std::vector<Look> all{
#define EACH(game) game::look(),
#include "media/tables/roulette/games.list"
#undef EACH
    };
    const auto found = std::ranges::find(all, id, &Look::id);
    return found == all.end() ? nullptr : &*found;
}

void foot(Figure& marker, const Tones& metal) { marker.add(matter::forged(metal, 2), oval({27.5, 48.5}, 17, 5.4)); }

}  // namespace roulette

}  // namespace art
