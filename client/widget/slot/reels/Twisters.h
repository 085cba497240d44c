// Whirlwinds that fly from the middle reel to the reels that turn wild.
#pragma once

#include "client/widget/slot/Playfield.h"
#include "records/slots/fiftyLines.h"

class Twisters : public Node {
public:
    // When the first whirlwind arrives, all of them disappear and `arrived` is called. If there is no whirlwind for any
    // of these columns, `arrived` is never called.
    Twisters(const slots::TwisterSpec&, const std::vector<int>& columns, Done arrived);

    double seconds() const { return shortest; }  // the seconds until the first whirlwind arrives; 0: there is none

private:
    double shortest = 0;
};
