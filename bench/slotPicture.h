// The longest picture of a slot's first minute, from its loading on, beyond the usual one: what is a halt. Its tick
// isn't counted. Without a display the processor draws, and takes some milliseconds for each.
#pragma once

#include <string_view>

double longestPictureOf(std::string_view slot);  // in milliseconds of the thread that draws
