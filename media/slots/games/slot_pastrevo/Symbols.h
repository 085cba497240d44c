// Drawings for the slot Datepalm Caravan, in which merchants and a thief travel between oases.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_pastrevo {

void tent(Figure& figure, double phase);
void rockDoor(Figure& figure, double phase);
void palmGrove(Figure& figure, double phase);
void guide(Figure& figure, double phase);
void camel(Figure& figure, double phase);
void thiefsHead(Figure& figure, double glance);  // with its middle at (74, 52)
void thief(Figure& figure, double phase);

void datePalm(Figure& figure, Point foot, Point crown, double size, double sway = 0);
void lantern(Figure& figure, Point hook, double size);
struct Load {
    Colour cloth;
    Hue hide;     // colour of the camel that carries the load
    double rest;  // how far the camel's eyes are open while the player chooses
};
// A camel that lies under its load, from which the player picks one. While `open` goes from 0 to 1, the chest on its
// back opens, and the camel looks up.
void restingCamel(Figure& figure, const Load& load, double phase, double open = 0);

void scene(cairo_t* c, bool freeGames);
void bonusScene(cairo_t* c);

void laughingCamel(Figure& figure);       // on 300 x 340 units
void rejoicingGuide(Figure& figure);      // on 300 x 480 units, down to his feet
void setCheeringFigures(SlotLook& look);  // sets the figures that cheer beside the amount won
WinScenery winScenery();

}  // namespace art::slot_pastrevo
