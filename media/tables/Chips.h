// Betting chips, alone and in stacks.
#pragma once

#include "media/paint/Figure.h"

namespace art {

enum class ChipColour { white, red, blue, green, black, violet, amber, pink, teal };

// A chip with a light middle, on which the client writes the value in dark letters. `thickness` is a share of the
// radius.
void blankChip(cairo_t* c, Point centre, double radius, Colour colour, double thickness);

void chip(cairo_t* c, Point centre, double radius, const std::string& value, ChipColour colour);

// Several chips on top of each other. `foot` is the middle of the lowest.
void chipStack(cairo_t* c, Point foot, double radius, const std::string& value, ChipColour colour, int count);

}  // namespace art
