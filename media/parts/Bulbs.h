// Draws light bulbs, as on a market stall or a merry-go-round.
#pragma once
#include "media/paint/Figure.h"

namespace art {

void bulb(Figure& figure, Point centre, double radius, Colour colour);
void bulbString(Figure& figure, const Line& cable, double spacing, double radius, const std::vector<Colour>& colours);

// Draws a layer of lamps, and light around each of them.
void shineOut(Layer& scene, const Layer& lamps, double reach);

}  // namespace art
