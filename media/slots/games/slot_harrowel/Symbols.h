// Drawings for the slot Candlebat Manor: a haunted house with good manners.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_harrowel {

void midnightClock(Figure& figure, double phase);
void butler(Figure& figure, double phase);
void blackCat(Figure& figure, double phase);
void raven(Figure& figure, double phase);
void mirror(Figure& figure, double phase);
void armchair(Figure& figure, double phase);
void spiderBrooch(Figure& figure, double phase);

void butlerCheers(Figure& figure);  // shown beside the amount won
void catCheers(Figure& figure);

void batWithCandles(Figure& figure, double phase);  // the butler without his name plate
Shape batShape(Point centre, double halfWidth);
void scene(cairo_t* c, bool freeGames);

WinScenery winScenery();

}  // namespace art::slot_harrowel
