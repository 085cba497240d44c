// Drawings for the slot Honeybark Hollow: a bees' kingdom inside an old oak.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_hollomere {

void goldenHive(Figure& figure, double phase);
void queenBee(Figure& figure, double phase);
void bearCub(Figure& figure, double phase);
void honeyJar(Figure& figure, double phase);
void sunflower(Figure& figure, double phase);
void drummer(Figure& figure, double phase);
void honeyDipper(Figure& figure, double phase);

void queen(Figure& figure, double phase, double arms);  // without her name plate; at `arms` 1 her arms are raised
void queenCheers(Figure& figure);  // shown beside the amount won
void bearFeasts(Figure& figure);

void crownedHive(Figure& figure, double phase);  // as large as a symbol
void workerBee(Figure& figure, Point middle, double size, double turn);
Shape combCell(Point middle, double radius);
Shape honeyRun(const Line& edge, double width);  // honey along an edge, with drops that hang from it
void honey(Figure& figure, const Shape& shape, double top, double bottom);

void scene(cairo_t* c, bool freeGames);

WinScenery winScenery();

}  // namespace art::slot_hollomere
