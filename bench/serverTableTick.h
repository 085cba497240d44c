// Measures the longest tick of a hand at a table on the game server, including its drawing.
#pragma once

#include <string_view>

double longestTickAt(std::string_view table, double (*nowInMicroseconds)());
