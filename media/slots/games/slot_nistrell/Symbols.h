// Drawings for the slot Praline Clocktower, which is set in a town of sweets.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_nistrell {

void cocoaPod(Figure& figure, double phase);
void towerCake(Figure& figure, double phase);
void creamSwan(Figure& figure, double phase);
void gingerbreadHouse(Figure& figure, double phase);
void macaroons(Figure& figure, double phase);
void cherryPraline(Figure& figure, double phase);
void candyCane(Figure& figure, double phase);

Shape icing(Point from, double width, double drip);  // icing that runs down from an edge, which begins at `from`
void cherry(Figure& figure, Point centre, double radius);
void peppermint(Figure& figure, Point centre, double radius, double turn = 0);
void clockCake(Figure& figure, Point foot, double size, double phase);  // 108 units high at size 1

void sugarHouse(Figure& figure, Point foot, double width, double height, Colour wall, Colour window, bool lit);
void scene(cairo_t* c, bool fountainNight);

void dancingGingerbread(Figure& figure);  // on 300 x 340 units
void setCheeringFigures(SlotLook& look);  // sets the figures that cheer beside the amount won
WinScenery winScenery();

}  // namespace art::slot_nistrell
