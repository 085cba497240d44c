#include "rules/cards/bigTwo.h"

#include <algorithm>
#include <bit>

namespace rules::bigTwo {

namespace {

int suitOrder(Card card) { return int(std::string_view("DCHS").find(card.suit)); }

// The ten straights of poker, by the card at their upper end.
std::optional<int> straightTop(std::span<const Card> cards) {
    for (int last = 5; last <= 14; ++last) {
        const auto find = [&](int rank) { return std::ranges::find(cards, (rank - 1) % 13 + 1, &Card::rank); };
        int held = 0;
        while (held < 5 && find(last - held) != cards.end()) ++held;
        if (held == 5) return last * 4 + suitOrder(*find(last));
    }
    return std::nullopt;
}

}  // namespace

int orderOf(Card card) { return (card.rank + 10) % 13 * 4 + suitOrder(card); }

std::optional<Play> classify(std::span<const Card> cards) {
    if (cards.empty() || cards.size() == 4 || cards.size() > 5) return std::nullopt;
    const auto alike = [&](Card card) { return int(std::ranges::count(cards, card.rank, &Card::rank)); };
    const Card main = std::ranges::max(cards, {}, [&](Card card) { return std::pair(alike(card), orderOf(card)); });
    const auto as = [&](Play::Kind kind) { return Play{kind, orderOf(main)}; };
    if (cards.size() < 5)
        return alike(main) == std::ssize(cards) ? std::optional(as(Play::Kind(cards.size() - 1))) : std::nullopt;

    if (alike(main) == 4) return as(Play::fourAndOne);
    if (alike(main) == 3 && alike(std::ranges::min(cards, {}, alike)) == 2) return as(Play::fullHouse);
    const bool suited = std::ranges::count(cards, main.suit, &Card::suit) == 5;
    if (const auto top = alike(main) == 1 ? straightTop(cards) : std::nullopt)
        return Play{suited ? Play::straightFlush : Play::straight, *top};
    return suited ? std::optional(as(Play::flush)) : std::nullopt;
}

bool Trick::allows(std::span<const Card> cards) const {
    const auto play = classify(cards), before = classify(last);
    return play && (!before || play->beats(*before)) && (!first || std::ranges::count(cards, opener) > 0);
}

std::vector<Cards> legalPlays(Cards hand, const Trick& trick) {
    std::ranges::sort(hand, {}, orderOf);
    std::vector<Cards> plays;
    for (unsigned chosen = 1; chosen < 1u << hand.size(); ++chosen) {
        const auto count = std::size_t(std::popcount(chosen));
        if (count > 5 || (!trick.last.empty() && count != trick.last.size())) continue;
        Cards cards;
        for (std::size_t i = 0; i < hand.size(); ++i)
            if (chosen >> i & 1) cards.push_back(hand[i]);
        if (trick.allows(cards)) plays.push_back(std::move(cards));
    }
    std::ranges::stable_sort(plays, {}, [](const Cards& cards) {
        const Play play = *classify(cards);
        return std::pair(play.kind, play.top);
    });
    return plays;
}

int penalty(int cardsLeft) { return cardsLeft * (cardsLeft == 13 ? 3 : cardsLeft >= 10 ? 2 : 1); }

}  // namespace rules::bigTwo
