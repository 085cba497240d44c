#include "rules/cards/bull.h"

#include <algorithm>

namespace rules::bull {

int bullOf(Five cards) {
    const auto points = [&](std::size_t card) { return std::min(10, cards[card].rank); };
    const int last = (points(0) + points(1) + points(2) + points(3) + points(4)) % 10;
    for (std::size_t one = 0; one < cards.size(); ++one)
        for (std::size_t other = 0; other < one; ++other)
            if ((points(one) + points(other)) % 10 == last) return last == 0 ? doubleBull : last;
    return noBull;
}

bool beats(Five cards, Five other) {
    const auto height = [](Card card) { return std::pair(card.rank, std::string_view("DCHS").find(card.suit)); };
    const auto strength = [&](Five five) {
        return std::pair(bullOf(five), height(std::ranges::max(five, {}, height)));
    };
    return strength(cards) > strength(other);
}

int oddsOf(int bull) { return bull == doubleBull ? mostOdds : bull >= 7 ? 2 : 1; }

}  // namespace rules::bull
