// Whirlwinds that travel from the middle reel to those that turn wild.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "records/slots/fiftyLines.h"

class Twisters : public Node {
public:
    // The first to arrive ends all flights. `arrived` comes then, and never if none of the columns has a twister.
    Twisters(const slots::TwisterSpec&, const std::vector<int>& columns, Done arrived);

    double seconds() const { return shortest; }  // until the first arrives; 0: none flies

private:
    double shortest = 0;
};
