// What a tick of a running light or a race costs, with its drawing.
#pragma once

#include <string_view>

// In microseconds: the median of the busiest second of a round that ends with `outcome`, from START until the count is
// over.
double boardTickTime(std::string_view game, const char* outcome);
