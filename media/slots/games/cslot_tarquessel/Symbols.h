// Dragon Yard Nine: the young beasts of Tarquessel's yard.
#pragma once
#include "media/parts/Ranks.h"
#include "media/slots/Symbol.h"

namespace art::cslot_tarquessel {

void dragonEgg(Figure& figure, double phase);
void smallDragon(Figure& figure, double phase);
void ironRobin(Figure& figure, double phase);
void mossBadger(Figure& figure, double phase);
void waterOtter(Figure& figure, double phase);
void griffinCub(Figure& figure, double phase);

void scalesAndJade(Figure& figure, const Foot& foot);  // the ornament of the letters

void scene(cairo_t* under, bool freeGames);

}  // namespace art::cslot_tarquessel
