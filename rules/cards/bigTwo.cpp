/*
 * Recognises plays of Big Two, compares them and lists the legal ones. `classify` gives a play its
 * kind and deciding card, `Trick::allows` compares that with the last play, and `legalPlays` tries
 * subsets of the hand against `allows`.
 */
#include "rules/cards/bigTwo.h"

#include "rules/cards/poker.h"

#include <algorithm>
#include <bit>

namespace rules::bigTwo {

// The 3 becomes 0, the ace 11 and the 2 becomes 12, so 3D is 0 and 2S is 51.
int orderOf(Card card) { return (card.rank + 10) % 13 * 4 + int(std::string_view("DCHS").find(card.suit)); }

std::optional<Play> classify(std::span<const Card> cards) {
    if (cards.empty() || cards.size() == 4 || cards.size() > 5) return std::nullopt;
    const poker::Hand hand = poker::handOf(cards);
    int top = 0;
    for (const Card card : cards)
        if (poker::bitOf(card) & hand.main) top = std::max(top, orderOf(card));
    // Works only as long as both enums list the kinds from the straight upwards in the same order.
    if (hand.kind >= poker::Kind::straight)
        return Play{Play::Kind(int(hand.kind) - int(poker::Kind::straight) + Play::straight), top};
    const bool alike = std::popcount(hand.main) == 1 && hand.kickers == 0;
    return alike ? std::optional(Play{Play::Kind(cards.size() - 1), top}) : std::nullopt;
}

bool Trick::allows(std::span<const Card> cards) const {
    // An empty `last` is no play, so whoever leads may choose any kind.
    const auto play = classify(cards), before = classify(last);
    return play && (!before || play->beats(*before)) && (!first || std::ranges::count(cards, opener) > 0);
}

std::vector<Cards> legalPlays(Cards hand, const Trick& trick) {
    std::ranges::sort(hand, {}, orderOf);
    std::vector<Cards> plays;
    // Each bit stands for a card: 13 cards have 8191 choices. The shift needs a hand of fewer than
    // 32 cards.
    for (unsigned chosen = 1; chosen < 1u << hand.size(); ++chosen) {
        const auto count = std::size_t(std::popcount(chosen));
        if (count > 5 || (!trick.last.empty() && count != trick.last.size())) continue;
        Cards cards;
        for (std::size_t i = 0; i < hand.size(); ++i)
            if (chosen >> i & 1) cards.push_back(hand[i]);
        if (trick.allows(cards)) plays.push_back(std::move(cards));
    }
    std::ranges::stable_sort(plays, {}, [](const Cards& cards) {
        // Never empty, since `allows` has accepted these cards.
        const Play play = *classify(cards);
        return std::pair(play.kind, play.top);
    });
    return plays;
}

int penalty(int cardsLeft) { return cardsLeft * (cardsLeft == 13 ? 3 : cardsLeft >= 10 ? 2 : 1); }

}  // namespace rules::bigTwo
