// Drawings for the slot Jaguar Stairway: animals and treasures on the steps of an old temple.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_esquavar {

void jaguar(Figure& figure, double phase);
void macaw(Figure& figure, double phase);
void treeFrog(Figure& figure, double phase);

void stoneWheel(Figure& figure, double phase);
void cocoaPod(Figure& figure, double phase);
void obsidianMirror(Figure& figure, double phase);
void hibiscusFlower(Figure& figure, Point heart, double radius, double turn);
void hibiscus(Figure& figure, double phase);

Drawing rosettes(Point from, Point to, double size);
void jaguarHead(Figure& figure, double phase, double roar);     // on 150 x 134 units
void chestFur(Figure& figure, Point from, Point to, double half);
void macawsBody(Figure& figure, Point breast, double size);  // without wings
void scene(cairo_t* under, bool night);

void roaringJaguar(Figure& figure);
void cheeringMacaw(Figure& figure);

WinScenery winScenery();

}  // namespace art::slot_esquavar
