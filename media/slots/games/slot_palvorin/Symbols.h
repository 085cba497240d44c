// Drawings for the slot Toyshop Snapshot, which is set in a photographer's toyshop.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_palvorin {

void flashingCamera(Figure& figure, double phase);
void windUpBallerina(Figure& figure, double phase);
void bonbon(Figure& figure, double phase);
void teddy(Figure& figure, double phase);
void rockingHorse(Figure& figure, double phase);
void snapshot(Figure& figure, double phase);

void ballerina(Figure& figure, double phase);                // without her name plate
void bearsHead(Figure& figure, Point middle, double size);   // 84 units wide at size 1
void camera(Figure& figure, Point lens, double size);        // 100 units wide at size 1
void block(Figure& figure, Point middle, double side, Colour colour, double turn = 0);
void toyOnShelf(Figure& shop, Point foot, int kind);  // `kind` selects one of eight toys
void scene(cairo_t* c, bool freeGames);

void setCheeringFigures(SlotLook& look);  // sets the figures that cheer beside the amount won
WinScenery winScenery();

}  // namespace art::slot_palvorin
