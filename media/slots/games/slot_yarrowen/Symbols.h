// Drawings for the slot Summer Rain Garden: plants, animals and things around a quiet garden house.
#pragma once

#include "media/slots/Symbol.h"
#include "media/slots/WinScenery.h"

namespace art::slot_yarrowen {

void stoneLantern(Figure& figure, double phase);
void heron(Figure& figure, double phase);
void waterSpout(Figure& figure, double phase);
void carp(Figure& figure, double phase);
void iris(Figure& figure, double phase);
void dwarfPine(Figure& figure, double phase);

void paperDoor(Figure& figure, double phase);
void foldingFan(Figure& figure, double phase);
void sandals(Figure& figure, double phase);
void teaCup(Figure& figure, double phase);
void umbrella(Figure& figure, double phase);

void sideUmbrella(Figure& figure, Colour paper, double open, double lean);  // `open` from 0 to 1
void umbrellaTop(Figure& figure, Point middle, double radius, Colour paper);

void heronCheers(Figure& figure);  // at the left of the amount won
void catCheers(Figure& figure);  // at the right of the amount won

void scene(cairo_t* c, bool freeGames);

WinScenery winScenery();

}  // namespace art::slot_yarrowen
