// Drawings for the slot Woolly Colossus: a friendly giant grows in a city of felt.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_ivrendal {

void farIvrendal(Figure& figure, double phase);  // his chin stays above the name plate of a symbol
void wavingHand(Figure& figure, double phase);
void ballOfWool(Figure& figure, double phase);
void pompomGerm(Figure& figure, double phase);
void cosyMug(Figure& figure, double phase);
void feltTaxi(Figure& figure, double phase);
void helicopter(Figure& figure, double phase);

void colossus(Figure& figure, double phase);  // three cells high, over the roofs
void feltCloud(Figure& figure, Point at, double width);
void feltHouse(Figure& figure, const Area& at, const Hue& felt, int seed);
void lampsIn(Layer& scene, const Area& house, int seed);  // lamps behind some of the house's windows
void scene(cairo_t* c, bool freeGames);

WinScenery winScenery();

}  // namespace art::slot_ivrendal
