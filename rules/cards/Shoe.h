// Several decks, shuffled together and dealt from the top.
#pragma once

#include "rules/cards/Card.h"

#include <functional>

namespace rules {

class Shoe {
public:
    using Chance = std::function<int(int limit)>;  // gives a number from 0 to below the limit

    Shoe() = default;  // a shoe without cards
    Shoe(int decks, const Chance& below);

    int left() const { return static_cast<int>(cards.size()); }
    Card draw();  // the shoe must have a card left

    // Turns the top card and discards as many as it shows, ten for a picture. The turned card comes first.
    Cards burn();

    // Puts these cards on top, in their order. They are taken from further down; one that has run out is added.
    void stack(const Cards& next);

private:
    Cards cards;  // the top one last
};

}  // namespace rules
