// The player's cards in a row, from which the player selects some. Selected cards are raised. A tap or a slide along
// the row raises cards that are down, and lowers raised ones. A slide along the tops of raised cards only lowers cards,
// and a slide along the lower edges of the others only raises them.
#pragma once

#include "client/widget/multiplayer/tableParts.h"

#include <map>
#include <set>

namespace multiplayer {

class Hand : public Node {
public:
    struct Layout {
        Spot top;      // the middle of the upper edge of the row while no card is raised
        double width;  // the greatest width of the row
        double scale = 1, pitch = 50, rise = 26;
    };

    explicit Hand(Layout layout) : layout(layout) { harmless(true); }  // only PLAY lays the chosen cards

    Signal<> changed;  // sent when the player has changed the selection

    // Sets the cards. Those that were in the hand before stay selected. A change ends a touch that is under way.
    void show(std::vector<std::string> names);
    void deal(Spot from);
    std::vector<std::string> selected() const;  // in the order of the row
    void select(const std::vector<std::string>&);

    const std::vector<std::string>& cards() const { return names; }
    Point spotOf(const std::string& name) const;  // a point on the stage where a finger reaches the card

protected:
    void touched(std::span<const Touch>) override;

private:
    double leftOf(std::size_t card) const;
    std::size_t cardAt(double x) const;
    std::vector<std::size_t> crossedBy(const Touch&) const;
    void settleFrom(const std::map<std::string, double>& lefts);
    void place(const std::vector<std::size_t>& shaded = {});

    const Layout layout;
    std::vector<std::string> names;
    std::set<std::string> raised;
    std::set<int> fingers;  // that touch the cards
};

}  // namespace multiplayer
