// What the longest tick of a hand takes at a table on the game server, drawing included.
#pragma once

#include <string_view>

double longestTickAt(std::string_view table, double (*microseconds)());
