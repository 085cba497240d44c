// Deals one hand of a game without a table. `deck` has the names of the cards or tiles that are dealt first.
#pragma once

#include "operator/multiplayer/Round.h"

namespace standin::multiplayer {

inline std::unique_ptr<Round> dealtForTest(std::string_view game, Money stake, const std::vector<Money>& deposits,
                                           const std::string& deck = "", const Json& memory = Json::object()) {
    Deal deal{{}, stake, Random(3), memory, deck};
    for (const Money deposit : deposits) deal.players.push_back({int(deal.players.size()) + 1, deposit});
    auto round = rulesOf(game)->deal(deal);
    round->begin();
    return round;
}

}  // namespace standin::multiplayer
