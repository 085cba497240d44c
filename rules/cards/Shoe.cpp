/*
 * Keeps the cards in a vector whose end is the top, so that drawing is a `pop_back`.
 */
#include "rules/cards/Shoe.h"

#include <algorithm>
#include <cassert>

namespace rules {

Shoe::Shoe(int decks, const Chance& below) {
    const Cards one = deck();
    for (int i = 0; i < decks; ++i) cards.insert(cards.end(), one.begin(), one.end());
    // A Fisher-Yates shuffle: each place, from the last down, gets one of the cards up to and
    // including its own.
    for (int i = cardsLeft() - 1; i > 0; --i)
        std::swap(cards[static_cast<std::size_t>(i)], cards[static_cast<std::size_t>(below(i + 1))]);
}

Card Shoe::draw() {
    assert(!cards.empty());
    const Card top = cards.back();
    cards.pop_back();
    return top;
}

Cards Shoe::burn() {
    Cards burnt{draw()};
    for (int count = std::min(burnt.front().rank, 10); count > 0; --count) burnt.push_back(draw());
    return burnt;
}

void Shoe::stack(const Cards& next) {
    for (const Card card : next)
        if (const auto found = std::ranges::find(cards, card); found != cards.end()) cards.erase(found);
    // Reversed, so that the first of `next` ends up last and is drawn first.
    cards.insert(cards.end(), next.rbegin(), next.rend());
}

}  // namespace rules
