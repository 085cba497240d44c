// A base class for visits to games in which players lay cards from their hands.
#pragma once

#include "client/widget/multiplayer/Hand.h"
#include "tour/multiplayer/TableVisit.h"

namespace multiplayer {

class ClimbingVisit : public TableVisit {
public:
    using TableVisit::TableVisit;

protected:
    virtual std::size_t hints(const Hand&) const = 0;  // how many different hints the client can give now

    // Looks at two hints, takes them back, and lays these cards.
    void lay(const std::vector<std::string>& cards) {
        const Hand& hand = *world.find<Hand>();
        press(translate("hint"));
        const auto first = hand.selected();
        must(!first.empty(), "the hint raises nothing");
        press(translate("hint"));
        must((hand.selected() == first) == (hints(hand) == 1), "a further hint isn't the next");
        tapAt({480, 110});
        must(!tryToPress(translate("play")), "nothing can be played");
        for (const std::string& card : cards) tapAt(hand.spotOf(card));
        press(translate("play"));
    }
};

}  // namespace multiplayer
