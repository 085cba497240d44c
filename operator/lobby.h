// The common parts of all lobbies' replies.
#pragma once

#include "operator/Action.h"
#include "operator/games.h"

namespace standin {
inline constexpr std::string_view passwordPattern = "^([a-zA-Z0-9]{6,12})$";

// A table for several players. Each game has the same tables.
struct TableLimits {
    int id;
    Money least, most;  // the least and the highest bet
};
std::optional<TableLimits> tableWithId(std::int64_t id);  // private tables included

// All notices as one text, which begins with the notice number `first`.
std::string noticeIn(std::string_view language, std::size_t first);
Json newsFor(Player& player, const Context& context);  // the members `notice` and `transaction`
Json entryOf(const Game& game, const Context& context);
bool isFeatured(const Game& game);
std::vector<Game> firstList(const Brand& brand);  // the games that the brand's lobby shows first
int playersOnline(std::string_view id, Clock::Time now);

// Replies to the actions "getplatformlist" and "playgame" of the module `thirdparty`.
Json platformList();
Json platformGame(const Json& fields, const Context& context);
}  // namespace standin
