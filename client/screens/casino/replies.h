// Reads and checks the server's replies to betting tables, so that no widget has to read JSON.
#pragma once

#include "client/widget/casino/DrawResult.h"

#include <optional>

namespace tables {

Setup decodeInit(const TableSpec&, const Json& reply);
// Empty: refused or unreadable. `sent`: the player's bets, for a reply that doesn't list them.
std::optional<DrawResult> decodeDraw(const TableSpec&, const Json& reply, const Bets& sent = {});

// The bets at a shared table. Empty: the reply doesn't list them, and the known bets stay.
struct PolledBets {
    std::optional<Bets> confirmed, others;
};
struct PlacedBets {
    Money accepted;
    Bets confirmed;
    std::optional<Bets> others;
};
PolledBets decodePoll(const Json& reply);
std::optional<PlacedBets> decodePlaced(const Json& reply);  // empty: refused or unreadable

// For the files in families/. An empty result means that the reply contains another type of value.
std::optional<Bets> betsOf(const Json& map);  // also empty if the map is missing
std::optional<Bets> betsOrNone(const Json& map);
std::optional<std::vector<std::string>> textsOf(const Json& list);  // numbers are converted to text
std::vector<std::string> partsOf(const Json&);                      // the texts of a list, or a single text
std::vector<std::string> namesIn(const Json&);                      // the names in a list, or in a single text
PastRounds pastOf(const Json& list);

}  // namespace tables
