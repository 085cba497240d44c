// The player's thirteen cards in rows of three, five and five, from the front to the back. Two cards change places if
// the player taps one and then the other, or drags one onto the other.
#pragma once

#include "client/widget/multiplayer/tableParts.h"

#include <array>

namespace multiplayer {

class Racks : public Node {
public:
    Racks();

    Signal<> changed;  // sent when the player has let two cards change places

    void show(const std::vector<std::string>& names);  // sets the cards; a change ends a touch that is under way
    void deal(Spot from);                              // lets the cards fly to their places, one after another
    static constexpr double dealSeconds = 0.9;
    void setLabel(int row, std::string_view words, std::uint32_t colour);

    const std::vector<std::string>& cards() const { return names; }
    Point spotOf(const std::string& name) const;  // a point on the stage where a finger reaches the card

protected:
    void touched(std::span<const Touch>) override;
    Rect touchArea() const override;  // includes all three rows, even while cards still fly there

private:
    static constexpr int none = -1;

    int cardAt(Point own) const;
    void drop(int onto);
    void swap(int one, int other);
    void settle();

    std::array<Node*, 3> labels;
    Node& cardLayer;
    std::vector<std::string> names;
    std::vector<Image*> images;  // in the order of the names
    int finger = none, held = none, chosen = none;
    bool drags = false;  // true: the finger has moved farther than in a tap
};

}  // namespace multiplayer
