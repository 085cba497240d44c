// Several decks, shuffled together and dealt from the top.
#pragma once

#include "rules/cards/Card.h"

#include <functional>

namespace rules {

class Shoe {
public:
    using Chance = std::function<int(int limit)>;  // returns a random number from 0 to limit - 1

    Shoe() = default;
    Shoe(int decks, const Chance& below);

    int cardsLeft() const { return static_cast<int>(cards.size()); }
    Card draw();  // the shoe mustn't be empty

    // Turns the top card, and discards as many further cards as its rank, or ten for a picture card. Returns all of
    // them, the turned card first.
    Cards burn();

    // Puts these cards on top, in their order. They are taken from the rest of the shoe; a card that isn't there any
    // more is added.
    void stack(const Cards& next);

private:
    Cards cards;  // the top card is the last
};

}  // namespace rules
