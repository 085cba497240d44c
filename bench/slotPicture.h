// Measures how much longer than usual the slowest picture of a slot takes to draw, from loading the game to the end of
// a minute of play. Ticks aren't included. Without a display, the processor draws, which takes some milliseconds a
// picture.
#pragma once

#include <string_view>

double slowestFrameExcess(std::string_view slot);  // in milliseconds of the thread that draws
