// Big Two. Ranks rise from the 3 to the 2, suits from diamonds over clubs and hearts to spades.
#pragma once

#include "rules/cards/Card.h"

#include <span>

namespace rules::bigTwo {

inline constexpr Card opener{3, 'D'};

int orderOf(Card);  // 0 to 51

struct Play {
    enum Kind { single, pair, three, straight, flush, fullHouse, fourAndOne, straightFlush } kind;
    int top;  // of two of one kind the higher wins

    int cards() const { return kind < straight ? kind + 1 : 5; }
    bool beats(const Play& other) const {
        return cards() == other.cards() && std::pair(kind, top) > std::pair(other.kind, other.top);
    }
};

std::optional<Play> classify(std::span<const Card>);

struct Trick {
    Cards last = {};     // to be beaten; none: the player leads
    bool first = false;  // of the hand: it must hold the opener

    bool allows(std::span<const Card>) const;
};

std::vector<Cards> legalPlays(Cards hand, const Trick&);  // by their number of cards, then the weakest first

int penalty(int cardsLeft);  // in stakes

}  // namespace rules::bigTwo
