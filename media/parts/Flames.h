// Draws fire, from a candle to a beacon.
#pragma once
#include "media/paint/Figure.h"

namespace art {

struct Fire {
    Colour edge, body, core;
};
const Fire warmFire{0xe8380c, 0xff9a1c, 0xfff4b0};

// One flame. `flicker` bends it, from -1 to 1.
void flame(Figure& figure, Point foot, double height, double flicker = 0, const Fire& fire = warmFire);

// Many flames over a bed of coals.
void bonfire(Figure& figure, Point foot, double width, double height, double flicker = 0, const Fire& fire = warmFire);

void candle(Figure& figure, Point foot, double height, double width, Colour wax = 0xfff2e0, double flicker = 0);

}  // namespace art
