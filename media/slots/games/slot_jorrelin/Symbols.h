// Drawings for the slot Solmere's Broadside: pirates off a palm coast at sunset.
#pragma once

#include "media/parts/Solmere.h"
#include "media/slots/SlotLook.h"

namespace art::slot_jorrelin {

void seaChest(Figure& figure, double phase);
void macaw(Figure& figure, double phase);
void theJorrelin(Figure& figure, double phase);
void cannon(Figure& figure, double phase);

void shipUnderSail(Figure& figure, double wind);  // the ship without her sea, as large as a symbol
void sternLantern(Figure& figure, Point at, double glow = 120);
void keg(Figure& figure, Point foot, double size);  // 76 units high at size 1
void rope(Figure& figure, const Line& line, double width);
void scene(cairo_t* c, bool freeGames);

WinScenery winScenery();

}  // namespace art::slot_jorrelin
