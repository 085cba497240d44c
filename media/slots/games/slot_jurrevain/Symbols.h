// Drawings for the slot Postbag Aviators: propeller pilots who carry the mail.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_jurrevain {

void loopingBiplane(Figure& figure, double phase);
void pilot(Figure& figure, double phase);
void seaplane(Figure& figure, double phase);
void radioOperator(Figure& figure, double phase);
void flightMap(Figure& figure, double phase);
void wingedBadge(Figure& figure, double phase);

void pilotCheers(Figure& figure);  // shown beside the amount won
void operatorCheers(Figure& figure);

// A biplane, seen from the front, 140 units wide at size 1.
void biplane(Figure& figure, Point nose, double size, double bank, double phase);
void envelope(Figure& figure, Point middle, double halfWidth, double turn);
void cloudBank(Layer& scene, Point middle, double size, Colour light, Colour shade);
Drawing airmailStripes(const Area& over, double width);

void scene(cairo_t* c, bool freeGames);

WinScenery winScenery();

}  // namespace art::slot_jurrevain
