// Comet Tugboat: a small space tug hauls comets home.
#pragma once

#include "media/sculpt/Sculpture.h"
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

void tug(Figure& figure, double phase);  // without its name
void ringedPlanet(Figure& figure, Point centre, double radius, double tilt);
void comet(Figure& figure, Point head, Point tail, double radius);
void catInHelmet(Sculpture& cat, const Joint& joint, double size, double closed, double laugh);  // 92 units wide at size 1
void spacesuit(Sculpture& cat, Vec neck, Vec left, Vec right);                                 // the gloves from the neck
void glint(Figure& figure, Point middle, double size);                                          // on the helmet's pane
void wildTugAlone(Figure& figure, double phase, double laugh = 0);                              // without its name
void catCheers(Figure& figure);  // at the left of what is won
void tugCheers(Figure& figure);  // at its right

void scene(cairo_t* c, bool freeGames);

Triumph triumph();

}  // namespace art::slot_talmerosk
