// Measures a tick of a running light or a race, including its drawing.
#pragma once

#include <string_view>

// The median time of a tick in the busiest second of a round with this `outcome`, in microseconds. The round lasts from
// START until the win has been counted.
double boardTickTime(std::string_view game, const char* outcome);
