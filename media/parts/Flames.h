// Fire, from a candle to a beacon.
#pragma once
#include "media/paint/Matter.h"
#include "media/paint/Shape.h"

namespace art {

struct Fire { C edge, body, core; };
const Fire warmFire{hex(0xe8380c), hex(0xff9a1c), hex(0xfff4b0)}, greenFire{hex(0x0c8a4a), hex(0x3cf08a), hex(0xe8ffd8)}, blueFire{hex(0x1c3ae0), hex(0x38b4ff), hex(0xeaffff)};

// One tongue; `flicker` from -1 to 1 bends it.
void flame(Figure& figure, P foot, double height, double flicker = 0, const Fire& fire = warmFire);

// Many tongues from a bed of coals.
void bonfire(Figure& figure, P foot, double width, double height, double flicker = 0, const Fire& fire = warmFire);

void candle(Figure& figure, P foot, double height, double width, C wax = hex(0xfff2e0), double flicker = 0);

}  // namespace art
