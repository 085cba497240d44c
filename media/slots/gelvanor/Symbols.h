// Bronze Oar Voyage: the gear of bronze-age sailors. The painted eye of their ship watches over all of it.
#pragma once
#include "media/slots/Symbol.h"
#include "media/parts/Ranks.h"

namespace art::gelvanor {

Layer wreath(double scale, double phase);
Layer helmswoman(double scale, double phase);          // head and shoulders
Layer helmswomanStanding(double scale, double phase);  // fills a reel: 150 x 402
Layer ship(double scale, double phase);
Layer hornBow(double scale, double phase);
Layer jar(double scale, double phase);
Layer shield(double scale, double phase);
Layer sword(double scale, double phase);

void waveBorder(Figure& figure, const Foot& foot);  // the ornament of the letters

Layer scene(bool freeGames);

}  // namespace art::gelvanor
