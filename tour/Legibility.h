// A check for texts that a player can't read, because they lie on other texts, or run out of their box or the
// stage.
#pragma once

#include "engine/display/Node.h"

#include <map>
#include <string>

class Legibility {
public:
    void tick(const Node& stage);  // throws when a text has been unreadable for a while

private:
    int ticks = 0;
    std::map<std::string, int> complaints;  // in how many checks in a row each problem was found
};
