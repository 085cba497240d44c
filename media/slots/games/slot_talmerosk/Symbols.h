// Drawings for the slot Comet Tugboat, in which a small space tug pulls comets home.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_talmerosk {

void scatterPlanet(Figure& figure, double phase);
void catAstronaut(Figure& figure, double phase);
void wildTug(Figure& figure, double phase);
void asteroid(Figure& figure, double phase);
void moonBuggy(Figure& figure, double phase);
void glassGarden(Figure& figure, double phase);
void radarDish(Figure& figure, double phase);
void fuelCell(Figure& figure, double phase);

void tug(Figure& figure, double phase);  // without its name plate
void ringedPlanet(Figure& figure, Point centre, double radius, double tilt);
void comet(Figure& figure, Point head, Point tail, double radius);
void catHead(Figure& figure, double phase);  // the cat's head in its helmet
void wildTugAlone(Figure& figure, double phase);  // without its name plate
void catCheers(Figure& figure);  // at the left of the amount won
void tugCheers(Figure& figure);  // at the right of the amount won

void scene(cairo_t* c, bool freeGames);

WinScenery winScenery();

}  // namespace art::slot_talmerosk
