// Drawings for the slot Strolling Whirlwinds: the winds, and their island.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_islavent {

void laughingWind(Figure& figure, double phase);
void strollingWind(Figure& figure, double phase);
void windPlays(Figure& figure);  // shown beside the amount won
void toucanToasts(Figure& figure);

void singingConch(Figure& figure, double phase);
void toucan(Figure& figure, double phase);
void palmFrond(Figure& figure, Point stalk, Point tip, double half);
void palmTree(Figure& figure, const Line& trunk, double width, double frond, double wind);
void bentPalm(Figure& figure, double phase);
void paperKite(Figure& figure, double phase);
void coconutDrink(Figure& figure, double phase);
void hammock(Figure& figure, double phase);

void scene(cairo_t* under, bool night);

WinScenery winScenery();

}  // namespace art::slot_islavent
