// Drawings for the slot Jorrelin's Night Cove: Solmere lands to bury her gold.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_jorrelin2 {

void glowingChest(Figure& figure, double phase);
void goldenSails(Figure& figure, double phase);
void dagger(Figure& figure, double phase);
void tornMap(Figure& figure, double phase);
void anchor(Figure& figure, double phase);
void shipsWheel(Figure& figure, double phase);

// The two figures that cheer beside the amount won.
void smugglerCheers(Figure& figure);
void chestOverflows(Figure& figure);

void ship(Figure& figure, double phase);  // without her name plate
void hoard(Figure& figure, Point foot, double size);  // the chest, 120 units wide at size 1
void seaweed(Figure& figure, const Line& stem, double width);
void scene(cairo_t* c, bool freeGames);

WinScenery winScenery();

}  // namespace art::slot_jorrelin2
