// Drawings for the slot Greenglass Salamander, which is set in an alchemist's tower.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_mervalot {

void burningStar(Figure& figure, double phase);
void salamander(Figure& figure, double phase);
void copperStill(Figure& figure, double phase);
void mandrake(Figure& figure, double phase);
void hourglass(Figure& figure, double phase);
void mortar(Figure& figure, double phase);
void starChart(Figure& figure, double phase);

void salamanderFlask(Figure& figure, double phase);  // as large as a symbol
void phial(Figure& figure, Point foot, double size, Colour brew, int kind);
void greenSmoke(Figure& figure, const Line& path, double width);

void scene(cairo_t* c, bool freeGames);

void setCheeringFigures(SlotLook& look);  // sets the figures that cheer beside the amount won
WinScenery winScenery();

}  // namespace art::slot_mervalot
