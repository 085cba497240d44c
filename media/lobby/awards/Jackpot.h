// What celebrates a jackpot or a prize.
#pragma once

#include "media/paint/Figure.h"
#include "media/paint/Words.h"

namespace art {

void prizeRays(cairo_t* c, const Hue& night, Size size);  // hides a wheel behind what it has drawn
void chestRays(cairo_t* c, Size size);     // without the night, for other chests stand near
void jackpotBoard(cairo_t* c, Size size);  // its sunken field waits for the amount
void congratulation(cairo_t* c, const Words&, Size size);

constexpr int lightFrames = 8, fireworkFrames = 10;
void light(cairo_t* c, int frame, Size size);  // rays behind a prize
void fireworks(cairo_t* c, int frame, Size size);

}  // namespace art
