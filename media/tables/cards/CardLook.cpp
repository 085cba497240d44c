/*
 * Gathers one look for each game in games.list, by including that list twice with different
 * meanings of EACH, and finds a look by its id.
 */
#include "media/tables/cards/CardLook.h"

namespace art {

#define EACH(game) namespace game { CardLook look(); }
#include "media/tables/cards/games.list"
#undef EACH

const CardLook* cardLook(std::string_view id) {
    static const std::vector<CardLook> all{
#define EACH(game) game::look(),
#include "media/tables/cards/games.list"
#undef EACH
    };
    const auto found = std::ranges::find_if(all, [&](const CardLook& look) { return look.table.id == id; });
    return found == all.end() ? nullptr : &*found;
}

}  // namespace art
