// What a tick of a board game costs, with its drawing.
#pragma once

#include <string_view>

// In microseconds: the median of the busiest second of that scripted round, from START until the count is over.
double boardTickTime(std::string_view game, const char* outcome);
