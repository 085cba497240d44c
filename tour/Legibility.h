// What a player can't read: words that lie on other words, or run out of their box.
#pragma once

#include "engine/display/Node.h"

#include <map>
#include <string>

class Legibility {
public:
    void tick(const Node& stage);  // throws when unreadable words have stood still for a while

private:
    int ticks = 0;
    std::map<std::string, int> complaints;  // at how many looks in a row each has been found
};
