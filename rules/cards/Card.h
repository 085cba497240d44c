// A playing card, for the rules of games.
#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace rules {

struct Card {
    int rank = 1;     // the ace is 1, the king 13
    char suit = 'S';  // S, H, C or D

    bool operator==(const Card&) const = default;
};

using Cards = std::vector<Card>;

Cards deck();

// A card's name in requests and replies, such as "AS" or "TD".
std::string nameOf(Card);
std::optional<Card> cardNamed(std::string_view name);
std::optional<Cards> cardsNamed(std::string_view names);  // such as "9S 5H KD"; nothing if one of them is no card

}  // namespace rules
