// Drawings for the slot Acacia Drumbeat: the animals at the waterhole, all wearing the same beads.
#pragma once
#include "media/slots/Symbol.h"
#include "media/slots/WinScenery.h"

namespace art::slot_cadrivex {

void acacia(Figure& figure, double phase);
void lion(Figure& figure, double phase);
void elephant(Figure& figure, double phase);
void rhinoceros(Figure& figure, double phase);
void crane(Figure& figure, double phase);
void zebra(Figure& figure, double phase);
void buffalo(Figure& figure, double phase);

void trumpetingElephant(Figure& figure);  // head and ears, around a symbol's middle line

void scene(cairo_t* c, bool freeGames);

void jubilantElephant(Figure& figure);
void chargingRhinoceros(Figure& figure);

WinScenery winScenery();

}  // namespace art::slot_cadrivex
