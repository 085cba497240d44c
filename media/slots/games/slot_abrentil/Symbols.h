// Drawings for the slot Periscope Plunder: buccaneers in a copper submarine.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_abrentil {

void periscope(Figure& figure, double phase);
void wildSubmarine(Figure& figure, double phase);
void galleon(Figure& figure, double phase);
void divingParrot(Figure& figure, double phase);
void coralCannon(Figure& figure, double phase);
void strongbox(Figure& figure, double phase);

void submarine(Figure& figure, double phase);  // without its name plate
void wreck(Figure& figure, double sway);       // the galleon without its sand
void porthole(Figure& figure, Point centre, double radius);
void divingHelmet(Figure& figure, double call, double closed = 0);  // with the parrot in it, on 150 x 134 units
void scene(cairo_t* c, bool freeGames);

void surfacedParrot(Figure& figure);
void breachingSubmarine(Figure& figure);

WinScenery winScenery();

}  // namespace art::slot_abrentil
