// Measures how much longer the slowest frame of a slot takes to draw than the median frame, while the game loads and is
// played for a minute. Ticks aren't included. Without a display, the processor draws, which takes some milliseconds a
// frame.
#pragma once

#include <string_view>

double slowestFrameExcess(std::string_view slot);  // in milliseconds of processor time, in the thread that draws
