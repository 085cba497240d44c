// The row of cards in video poker. In some games the player can tap a card to mark it.
#pragma once

#include "client/widget/cards/Card.h"
#include "engine/motion/Signal.h"
#include "engine/motion/Steps.h"
#include "records/skins/Picture.h"

#include <vector>

namespace poker {

using Cards = std::vector<std::string>;  // the code of the card in each place; empty: the card is face down
using Flags = std::vector<bool>;

class CardRow : public Node {
public:
    // At first all cards are face down and can't be touched. `markBelow`: how far the mark stands below the middle of
    // its card.
    CardRow(std::span<const Spot> middles, double cardScale, const Picture& mark = {}, double markBelow = 84);

    Signal<std::size_t> tapped;

    // Turns up the cards that are still face down, one after another from the left, at intervals of `apart` seconds.
    void reveal(const Cards&, Done shown = {}, double apart = 0.3);
    void close(std::size_t place);  // turns the card face down at once, without motion
    void reset();

    void mark(std::size_t place, bool);
    Flags marked() const;

    void showWinners(const Flags&);  // the winning cards glow, and the others get dark
    Node& card(std::size_t place) const;

private:
    class Place;
    std::vector<Place*> places;
};

}  // namespace poker
