// Drawings for the slot Lion Noodle Street, which is set in a street of kitchens at New Year.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_orvissant {

void dancingLion(Figure& figure, double phase);
void laughingMask(Figure& figure, double phase);
void redLantern(Figure& figure, double phase);
void coinString(Figure& figure, double phase);
void longNoodles(Figure& figure, double phase);
void firecrackers(Figure& figure, double phase);
void luckSign(Figure& figure, double phase);

void lionHead(Figure& figure, double phase);  // as large as a symbol
void maskHead(Figure& figure, double phase);  // as large as a symbol
void lantern(Figure& figure, Point middle, double radius, double sway = 0);

void scene(cairo_t* c, bool freeGames);

void setCheeringFigures(SlotLook& look);  // sets the figures that cheer beside the amount won
WinScenery winScenery();

}  // namespace art::slot_orvissant
