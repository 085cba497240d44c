// A large sign with the sum of a win that is many times the stakes, in turning light, beside the areas that have won.
#pragma once

#include "engine/display/Node.h"
#include "records/Money.h"
#include "records/skins/Picture.h"

#include <vector>

namespace tables {

// The place nearest to the middle of `room` where the sign covers none of `taken`. If there is none, the middle of
// `room`.
Spot freePlace(Extent sign, const Area& room, const std::vector<Area>& taken);

class WinSign : public Node {
public:
    WinSign(Money, const Area& room, const std::vector<Area>& taken);  // takes no touches

    void leave();  // moves to the table's middle, which is empty now, and disappears

protected:
    void build() override;

private:
    Node *light = nullptr, *sum = nullptr;
};

}  // namespace tables
