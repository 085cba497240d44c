// The rules of Big Two. Ranks rise from the 3 to the 2, suits from diamonds over clubs and hearts to spades.
#pragma once

#include "rules/cards/Card.h"

#include <span>

namespace rules::bigTwo {

inline constexpr Card opener{3, 'D'};

int orderOf(Card);  // the card's position among all cards from the weakest to the strongest, from 0 to 51

struct Play {
    enum Kind { single, pair, three, straight, flush, fullHouse, fourAndOne, straightFlush } kind;
    int top;  // if two plays are of the same kind, the one with the higher `top` wins

    int cards() const { return kind < straight ? kind + 1 : 5; }
    bool beats(const Play& other) const {
        return cards() == other.cards() && std::pair(kind, top) > std::pair(other.kind, other.top);
    }
};

std::optional<Play> classify(std::span<const Card>);

struct Trick {
    Cards last = {};     // the cards that must be beaten; empty if the player leads
    bool first = false;  // nobody has played a card in this hand yet, so the play must contain `opener`

    bool allows(std::span<const Card>) const;
};

// All legal plays, ordered by their number of cards, and then from the weakest to the strongest.
std::vector<Cards> legalPlays(Cards hand, const Trick&);

int penalty(int cardsLeft);  // what a loser pays, in stakes, by the number of cards left

}  // namespace rules::bigTwo
