// The cards of a video poker, each in its place. Where the game allows it, a touch marks a card.
#pragma once

#include "client/widget/cards/Card.h"
#include "engine/motion/Signal.h"
#include "engine/motion/Steps.h"
#include "records/skins/Picture.h"

#include <vector>

namespace poker {

using Cards = std::vector<std::string>;  // place by place; empty: face down
using Flags = std::vector<bool>;

class CardRow : public Node {
public:
    // All cards are face down at first, and untouchable. `markBelow` is how far its mark stands under a card's middle.
    CardRow(std::span<const Spot> middles, double cardScale, const Picture& mark = {}, double markBelow = 84);

    Signal<std::size_t> tapped;

    // Turns up the cards that lie face down, one after another from the left, `apart` seconds between them.
    void reveal(const Cards&, Done shown = {}, double apart = 0.3);
    void close(std::size_t place);  // turns the card face down at once
    void reset();

    void mark(std::size_t place, bool);
    Flags marked() const;

    void showWinners(const Flags&);  // they glow, the others go dark
    Node& card(std::size_t place) const;

private:
    class Place;
    std::vector<Place*> places;
};

}  // namespace poker
