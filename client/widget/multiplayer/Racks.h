// Thirteen cards in rows of three, five and five, from the front to the back. Two change places when they are tapped
// one after the other, or when one is dragged onto the other.
#pragma once

#include "client/widget/multiplayer/kit.h"

#include <array>

namespace multiplayer {

class Racks : public Node {
public:
    Racks();

    Signal<> changed;  // the player has let two cards change places

    void show(const std::vector<std::string>& names);  // ends a touch that is under way, if it changes anything
    void deal(Spot from);
    void tell(int row, std::string_view words, std::uint32_t colour);

    const std::vector<std::string>& cards() const { return names; }
    Point spotOf(const std::string& name) const;  // where a finger reaches it, on the stage

protected:
    void touched(std::span<const Touch>) override;
    Rect touchArea() const override;  // also where a card is only on its way

private:
    static constexpr int none = -1;

    int cardAt(Point own) const;
    void drop(int onto);
    void swap(int one, int other);
    void settle();

    std::array<Node*, 3> labels;
    Node& row;
    std::vector<std::string> names;
    std::vector<Image*> images;  // in the order of the names
    int finger = none, held = none, chosen = none;
};

}  // namespace multiplayer
