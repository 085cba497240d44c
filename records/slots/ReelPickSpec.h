// A bonus that is played on the reels. The player touches won cells of one symbol, and each cell shows the next prize
// of the list that the server has sent.
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots {

struct ReelPickSpec {
    Name             symbol;
    Art              hint = {};    // marks each cell that can still be picked
    Name             opened = {};  // a clip that replaces the symbol's clip after the touch
    double           rate = 12;
    Art              prize = {};  // a picture for each of the values
    Spot             prizeAt = {};  // counted from the cell's corner
    std::vector<int> values = {};
    Name             sound = {};
    double           after = 3;  // seconds from the last pick until the game continues
};

std::vector<Asset> assetsOf(const ReelPickSpec&, Extent cell);

}  // namespace slots
