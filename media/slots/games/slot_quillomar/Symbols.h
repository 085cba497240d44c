// Drawings for the slot Manta Moonrise. Its sea animals all glow a little in the same sea green.
#pragma once
#include "media/slots/SlotLook.h"

namespace art::slot_quillomar {

void moonWave(Figure& figure, double phase);
void manta(Figure& figure, double phase);
void starryBack(Figure& figure, double phase);  // one cell of the cover that hides whole reels in free games
void lanternFish(Figure& figure, double phase);
void nautilus(Figure& figure, double phase);
void jellyfish(Figure& figure, double phase);
void glassFloat(Figure& figure, double phase);
void seaPen(Figure& figure, double phase);

void scene(cairo_t* c, bool freeGames);

void setCheeringFigures(SlotLook& look);  // sets the figures that cheer beside the amount won
WinScenery winScenery();

}  // namespace art::slot_quillomar
