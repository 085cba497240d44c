// The heroes of the game tiles. Each stands on a field of 180 x 130 and is told by its outline alone.
#pragma once

#include "media/paint/Figure.h"

namespace art {

void forestSpirit(Figure& p);    // slot_velmoriad
void sunsetElephant(Figure& p);  // slot_cadrivex
void moonManta(Figure& p);       // slot_quillomar
void heartLocket(Figure& p);     // slot_lissoma
void oaredShip(Figure& p);       // slot_gelvanor

void salonWheel(Figure& p);    // roulette_36
void sailWheel(Figure& p);     // roulette_36a
void roseWheel(Figure& p);     // roulette_36b
void sunMoonWheel(Figure& p);  // roulette_24
void clockWheel(Figure& p);    // roulette_12

}  // namespace art
