// The games that the service has, and where the lobby lists them.
#pragma once

#include "records/Brand.h"

#include <set>
#include <string>
#include <string_view>
#include <vector>

namespace standin {
struct Game {
    std::string_view id;
    std::string_view type;         // "singleplayer", "multiplayer" or "syncres"
    std::string_view group, list;  // where the game stands in the lobby's reply
};

const std::vector<Game>& allGames();
const Game* gameOf(std::string_view id);

// The tab that lists the game ("slot", "casino" or "arcade"), in lobbies whose tabs stand for types of games.
std::string_view tabOf(const Game& game);

// The remote paths of all packs that the brand's client may request: first the lobby's, then those of the games in the
// order in which a player sees them.
std::vector<std::string> packPaths(const Brand& brand, std::string_view platform, std::string_view language);
std::set<std::string, std::less<>> packPaths(const Brand& brand);  // for all platforms and languages
}  // namespace standin
