// How much longer than usual the slowest picture of a slot takes to draw, from its loading until a minute of play has
// passed. Ticks aren't counted. Without a display the processor draws, which takes some milliseconds a picture.
#pragma once

#include <string_view>

double longestPictureOf(std::string_view slot);  // in milliseconds of the thread that draws
