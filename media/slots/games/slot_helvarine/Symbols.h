// Drawings for the slot Marmot Horn Meadow: a mountain pasture with bells.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_helvarine {

void goldenBell(Figure& figure, double phase);
void hornPlayer(Figure& figure, double phase);
void cow(Figure& figure, double phase);
void cuckooClock(Figure& figure, double phase);
void cheese(Figure& figure, double phase);
void edelweiss(Figure& figure, double phase);
void feltHat(Figure& figure, double phase);

void marmot(Figure& figure, double phase);  // with his horn, without his name plate
void marmotCheers(Figure& figure);  // shown beside the amount won
void cowCheers(Figure& figure);
void woollyStar(Figure& figure, Point heart, double radius);  // an edelweiss
void gentian(Figure& figure, Point stalk, double angle, double length);
void chalet(Figure& meadow, Point foot, bool evening);
void fir(Figure& meadow, Point foot, double height);
void scene(cairo_t* c, bool freeGames);

WinScenery winScenery();

}  // namespace art::slot_helvarine
