// Drawings for the slot Scarab River Ferry: an old river kingdom of sandstone and lotus.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_istrevan {

void scatterScarab(Figure& figure, double phase);
void riverQueen(Figure& figure, double phase);
void catStatue(Figure& figure, double phase);
void reedBoat(Figure& figure, double phase);
void boatsSail(Figure& figure, double rock);
void boatsHull(Figure& figure, double rock, double phase);  // the hull as it lies on the water
void crocodile(Figure& figure, double phase);
void lotusColumn(Figure& figure, double phase);
void oilLamp(Figure& figure, double phase);

void queenCheers(Figure& figure);  // shown beside the amount won
void crocodileCheers(Figure& figure);

void wingedScarab(Figure& figure, double phase);  // without its name plate
void lotus(Figure& figure, Point foot, double size, Colour colour);
void pillar(Figure& figure, Point foot, double height, double width);
void bonusScene(cairo_t* c);
void scene(cairo_t* c, bool freeGames);

WinScenery winScenery();

}  // namespace art::slot_istrevan
