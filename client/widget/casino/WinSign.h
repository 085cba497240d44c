// Tells a win of many times the stakes across the table: a large sum in turning light, beside all that has paid.
#pragma once

#include "engine/display/Node.h"
#include "records/Money.h"
#include "records/skins/Picture.h"

#include <vector>

namespace tables {

// The place nearest to the room's middle that leaves all of `taken` free; the room's middle if there is none.
Spot freePlace(Extent sign, const Area& room, const std::vector<Area>& taken);

class WinSign : public Node {
public:
    WinSign(Money, const Area& room, const std::vector<Area>& taken);  // it takes no touch

    void leave();  // over the table's middle, which is empty now; soon it is gone

protected:
    void build() override;

private:
    Node *light = nullptr, *sum = nullptr;
};

}  // namespace tables
