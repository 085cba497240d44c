// Acacia Drumbeat: the animals at the waterhole, all wearing the same beads.
#pragma once
#include "media/slots/Symbol.h"
#include "media/parts/Ranks.h"

namespace art::cadrivex {

Layer acacia(double scale, double phase);
Layer lion(double scale, double phase);
Layer elephant(double scale, double phase);
Layer rhinoceros(double scale, double phase);
Layer crane(double scale, double phase);
Layer zebra(double scale, double phase);
Layer buffalo(double scale, double phase);

Layer scene(bool freeGames);
void beadsAndDrum(Figure& figure, const Foot& foot);  // the ornament of the letters

}  // namespace art::cadrivex
