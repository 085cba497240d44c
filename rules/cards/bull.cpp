#include "rules/cards/bull.h"

#include <algorithm>
#include <array>

namespace rules::bull {

static int pointsOf(Card card) { return std::min(10, card.rank); }

// The two cards that make the bull. If the sum of two cards ends in the same digit as the sum of all five, the other
// three make a multiple of ten.
static std::optional<std::array<Card, 2>> deciding(Five cards) {
    int sum = 0;
    for (const Card card : cards) sum += pointsOf(card);
    for (std::size_t one = 0; one < cards.size(); ++one)
        for (std::size_t other = 0; other < one; ++other)
            if ((pointsOf(cards[one]) + pointsOf(cards[other])) % 10 == sum % 10)
                return std::array{cards[other], cards[one]};
    return std::nullopt;
}

int bullOf(Five cards) {
    const auto two = deciding(cards);
    if (!two) return noBull;
    const int last = (pointsOf(two->front()) + pointsOf(two->back())) % 10;
    return last == 0 ? doubleBull : last;
}

Cards laidOut(Five cards) {
    Cards laid(cards.begin(), cards.end());
    if (const auto two = deciding(cards))
        std::ranges::stable_partition(laid, [&](Card card) { return std::ranges::count(*two, card) == 0; });
    return laid;
}

int factorAgainst(Five bank, Five hand) {
    const auto height = [](Card card) { return std::pair(card.rank, std::string_view("DCHS").find(card.suit)); };
    const auto strength = [&](Five five) {
        return std::pair(bullOf(five), height(std::ranges::max(five, {}, height)));
    };
    const auto odds = [](int bull) { return bull == doubleBull ? mostOdds : bull >= 7 ? 2 : 1; };
    return strength(hand) > strength(bank) ? odds(bullOf(hand)) : -odds(bullOf(bank));
}

}  // namespace rules::bull
