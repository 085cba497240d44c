// The heroes of the game tiles. Each stands on a field of 180 x 130 and is told by its outline alone.
#pragma once

#include "media/paint/Studio.h"

namespace lobby {

using namespace art;

void forestSpirit(Picture& p);   // slot_velmoriad
void sunsetElephant(Picture& p); // slot_cadrivex
void moonManta(Picture& p);      // slot_quillomar
void heartLocket(Picture& p);    // slot_lissoma
void oaredShip(Picture& p);      // slot_gelvanor

void salonWheel(Picture& p);     // roulette_36
void sailWheel(Picture& p);      // roulette_36a
void roseWheel(Picture& p);      // roulette_36b
void sunMoonWheel(Picture& p);   // roulette_24
void clockWheel(Picture& p);     // roulette_12

}  // namespace lobby
