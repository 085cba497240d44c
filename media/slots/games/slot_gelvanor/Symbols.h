// Drawings for the slot Bronze Oar Voyage: the gear of bronze-age sailors. The painted eye of their ship watches over
// all of it.
#pragma once
#include "media/parts/Ranks.h"
#include "media/slots/Symbol.h"
#include "media/slots/WinScenery.h"

namespace art::slot_gelvanor {

void wreath(Figure& figure, double phase);
void helmswoman(Figure& figure, double phase);          // head and shoulders
void helmswomanStanding(Figure& figure, double phase);  // fills a reel: 150 x 402
void helmswomanCheers(Figure& figure);                  // on 300 x 340 units
void ship(Figure& figure, double phase);
void hornBow(Figure& figure, double phase);
void jar(Figure& figure, double phase);
void shield(Figure& figure, double phase);
void sword(Figure& figure, double phase);

void waveBorder(Figure& figure, const Foot& foot);  // the ornament of the letters

void scene(cairo_t* c, bool freeGames);
WinScenery winScenery();

}  // namespace art::slot_gelvanor
