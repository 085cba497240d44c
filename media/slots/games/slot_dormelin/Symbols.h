// Drawings for the slot Turtle Reef Parade: the animals of a coral reef.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_dormelin {

void pearlShell(Figure& figure, double phase);
void octopus(Figure& figure, double phase);
void turtle(Figure& figure, double phase);
void shark(Figure& figure, double phase);
void angelfish(Figure& figure, double phase);
void starfish(Figure& figure, double phase);
void seahorse(Figure& figure, double phase);

void laughingOctopus(Figure& figure, double phase);  // without its name plate
void clam(Figure& figure, Colour colour, double open);  // as large as a symbol
void whelk(Figure& figure, Colour colour, double open);
void scene(cairo_t* c, bool freeGames);
void bonusScene(cairo_t* c);
void dressStage(SlotLook& look);  // sets the scene and the covers of the bonus stage

void leadingTurtle(Figure& figure);
void wavingOctopus(Figure& figure);

WinScenery winScenery();

}  // namespace art::slot_dormelin
