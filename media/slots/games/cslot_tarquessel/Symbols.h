// Drawings for the slot Dragon Yard Nine: the young beasts of Tarquessel's yard.
#pragma once
#include "media/slots/Symbol.h"
#include "media/slots/WinScenery.h"

namespace art::cslot_tarquessel {

void dragonEgg(Figure& figure, double phase);
void smallDragon(Figure& figure, double phase);
void ironRobin(Figure& figure, double phase);
void mossBadger(Figure& figure, double phase);
void waterOtter(Figure& figure, double phase);
void griffinCub(Figure& figure, double phase);

void badgerWithBasket(Figure& figure, double phase);

void host(Figure& figure);  // Tarquessel with his staff, on 280 x 280 units
void grownDragon(Figure& figure, double progress);  // on 640 x 380 units; flies in while `progress` runs from 0 to 1

void scene(cairo_t* under, bool freeGames);

void joyfulBadger(Figure& figure);
void flyingDragon(Figure& figure);

WinScenery winScenery();

}  // namespace art::cslot_tarquessel
