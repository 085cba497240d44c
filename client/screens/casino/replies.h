// What the operator tells a betting table, checked and turned into its own words. Nothing behind this reads replies.
#pragma once

#include "client/widget/casino/Outcome.h"

#include <optional>

namespace tables {

Opening decodeInit(const TableSpec&, const Json& reply);
std::optional<Outcome> decode(const TableSpec&, const Json& reply);  // none: the draw has failed

int itemOf(const Json& reply);  // the prize of a draw; 0: none

// Bets at a shared table. What a poll doesn't tell stays as it is.
struct Polled {
    std::optional<Bets> confirmed, others;
};
struct BetPlaced {
    Money accepted;
    Bets confirmed;
    std::optional<Bets> others;
};
Polled decodePoll(const Json& reply);
std::optional<BetPlaced> decodePlaced(const Json& reply);  // none: the bet has failed

// For the families. Nothing: the reply holds something else.
std::optional<Bets> betsOf(const Json& map);  // also nothing where the map is missing
std::optional<Bets> betsOrNone(const Json& map);
std::optional<std::vector<std::string>> textsOf(const Json& list);  // numbers as their text
std::vector<std::string> partsOf(const Json&);                      // the texts in a list, or the only one
std::vector<std::string> namesIn(const Json&);                      // the texts in a list, or those that one text holds
Past pastOf(const Json& list);

}  // namespace tables
