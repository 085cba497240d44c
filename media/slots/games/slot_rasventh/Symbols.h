// Drawings for the slot Bamboo Sash School: the teachers of a fencing school, and the things with which their pupils
// practise.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_rasventh {

void tessalinOnGuard(Figure& figure, double phase);
void tessalinStriking(Figure& figure, double phase);
void oldMaster(Figure& figure, double phase);

void bambooCane(Figure& figure, Point foot, Point top, double width);
void bambooLeaves(Figure& figure, Point twig, double angle, double length);
void bronzeGong(Figure& figure, double phase);
void strawDummy(Figure& figure, double phase);
void woodenSword(Figure& figure, double phase);
void bambooHat(Figure& figure, double phase);
void teaBowl(Figure& figure, double phase);

void pandaHead(Figure& figure, Point middle, double size, bool asleep);  // `size` is half its width
void panda(Figure& figure, Point seat, double size, bool asleep);        // with a twig to chew

void scene(cairo_t* under, bool night);

void merryMaster(Figure& figure);  // the old master, who looks to the right
void setCheeringFigures(SlotLook& look);  // sets the figures that cheer beside the amount won
WinScenery winScenery();

}  // namespace art::slot_rasventh
