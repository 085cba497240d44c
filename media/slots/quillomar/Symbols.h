// Manta Moonrise: what swims under the moon. All glow a little in the same sea green.
#pragma once
#include "media/slots/Symbol.h"
#include "media/parts/Ranks.h"

namespace art::quillomar {

Layer moonWave(double scale, double phase);
Layer manta(double scale, double phase);
Layer starryBack(double scale, double phase);  // covers whole reels, cell by cell
Layer lanternFish(double scale, double phase);
Layer nautilus(double scale, double phase);
Layer jellyfish(double scale, double phase);
Layer glassFloat(double scale, double phase);
Layer seaPen(double scale, double phase);

void bubbles(Figure& figure, const Foot& foot);  // the ornament of the letters

Layer scene(bool freeGames);

}  // namespace art::quillomar
