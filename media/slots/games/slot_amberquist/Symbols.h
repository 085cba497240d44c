// Drawings for the slot Amber Charioteers: the rulers and riches of an empire of marble and amber.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_amberquist {

void amberBee(Figure& figure, double phase);
void emperor(Figure& figure, double phase);
void empress(Figure& figure, double phase);
void perchedEagle(Figure& figure, double phase);
void chariot(Figure& figure, double phase);
void curvedHorn(Figure& figure, double phase);
void grapeDish(Figure& figure, double phase);
void coinPouch(Figure& figure, double phase);
void goblet(Figure& figure, double phase);
void sealedScroll(Figure& figure, double phase);

void laurel(Figure& figure, const Line& bough, double leafLength);  // a bough with golden leaves
void scene(cairo_t* c, bool freeGames);
void grandstands(cairo_t* c, bool night);  // the arena with its spectators, on 960 x 570 units

void eaglesHead(Figure& figure);  // from the side, on 300 x 340 units; `eaglesFace` is drawn over it
void eaglesFace(Figure& figure);
void victor(Figure& figure);
void eagleWithLaurel(Figure& figure);

WinScenery winScenery();

}  // namespace art::slot_amberquist
