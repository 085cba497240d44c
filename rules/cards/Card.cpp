/*
 * Builds a deck and translates between cards and their two-letter names.
 */
#include "rules/cards/Card.h"

#include <sstream>

namespace rules {
namespace {
// A letter's position is its rank less 1. The ten is a T, so that every name has two characters.
constexpr std::string_view rankLetters = "A23456789TJQK", suitLetters = "SHCD";
}

Cards deck() {
    Cards cards;
    for (int rank = 1; rank <= 13; ++rank)
        for (const char suit : suitLetters) cards.push_back({rank, suit});
    return cards;
}

std::string nameOf(Card card) { return {rankLetters[static_cast<std::size_t>(card.rank - 1)], card.suit}; }

std::optional<Card> cardNamed(std::string_view name) {
    if (name.size() != 2) return std::nullopt;
    const auto rank = rankLetters.find(name[0]);
    if (rank == std::string_view::npos || suitLetters.find(name[1]) == std::string_view::npos) return std::nullopt;
    return Card{static_cast<int>(rank) + 1, name[1]};
}

std::optional<Cards> cardsNamed(std::string_view names) {
    Cards cards;
    // Splits at any white space. An empty text gives an empty list, not a failure.
    std::istringstream words{std::string(names)};
    for (std::string name; words >> name;) {
        const auto card = cardNamed(name);
        if (!card) return std::nullopt;
        cards.push_back(*card);
    }
    return cards;
}

}  // namespace rules
