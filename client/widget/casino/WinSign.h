// A large sign that shows the sum of a win of many times the stakes. It appears in turning light, beside the areas that
// have won.
#pragma once

#include "engine/display/Node.h"
#include "records/Money.h"
#include "records/skins/Picture.h"

#include <vector>

namespace tables {

// Returns the place nearest to the middle of `room` where the sign covers none of `taken`. If there is no such place,
// returns the middle of `room`.
Spot freePlace(Extent sign, const Area& room, const std::vector<Area>& taken);

class WinSign : public Node {
public:
    WinSign(Money, const Area& room, const std::vector<Area>& taken);  // takes no touches

    void leave();  // moves to the middle of the table, which is empty by then, and disappears

protected:
    void build() override;

private:
    Node *light = nullptr, *sum = nullptr;
};

}  // namespace tables
