// The pictures that celebrate a jackpot or a prize: rays, fireworks and boards.
#pragma once

#include "media/paint/Figure.h"
#include "media/paint/Words.h"

namespace art {

void prizeRays(cairo_t* c, const Hue& rayHue, Size size);  // rays that hide the wheel behind the prize
void chestRays(cairo_t* c, Size size);                     // rays behind an opened chest, which leave the others in sight
void jackpotBoard(cairo_t* c, Size size);                  // the client writes the amount into its sunken field
void congratulation(cairo_t* c, const Words&, Size size);

constexpr int lightFrames = 8, fireworkFrames = 10;
void prizeLight(cairo_t* c, int frame, Size size);  // rays behind a prize
void fireworks(cairo_t* c, int frame, Size size);

}  // namespace art
