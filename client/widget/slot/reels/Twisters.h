// Whirlwinds that travel from the middle reel to those that turn wild.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "records/slots/fiftyLines.h"

class Twisters : public Node {
public:
    // All flights end when the first twister arrives. Then `arrived` is called. If none of the columns has a twister,
    // `arrived` is never called.
    Twisters(const slots::TwisterSpec&, const std::vector<int>& columns, Done arrived);

    double seconds() const { return shortest; }  // until the first twister arrives; 0: none flies

private:
    double shortest = 0;
};
