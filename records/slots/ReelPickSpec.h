// A bonus on the reels themselves: the won cells of one symbol take a touch, and show the server's next prize.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

struct ReelPickSpec {
    Name             symbol;
    Art              hint = {};    // in the middle of each cell that may be picked
    Name             opened = {};  // a clip, in place of the symbol's
    double           rate = 12;
    Art              prize = {};  // a picture for each of the values
    Spot             prizeAt = {};  // from the cell's corner
    std::vector<int> values = {};
    Name             sound = {};
    double           after = 3;  // seconds from the last pick until the game goes on
};

std::vector<Asset> assetsOf(const ReelPickSpec&, Extent cell);

}  // namespace slots
