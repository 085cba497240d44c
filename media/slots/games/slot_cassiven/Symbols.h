// Drawings for the slot Chalkdust Saloon: things from an old billiard room.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_cassiven {

void goldenBall(Figure& figure, double phase);
void crossedCues(Figure& figure, double phase);
void silverCup(Figure& figure, double phase);
void ballTriangle(Figure& figure, double phase);
void chalkCube(Figure& figure, double phase);
void tableLamp(Figure& figure, double phase);
void whiteGlove(Figure& figure, double phase);

void scene(cairo_t* c, bool freeGames);
void bonusScene(cairo_t* c);
void dressStage(SlotLook& look);  // sets the scene and the covers of the bonus stage

void billiardPlayer(Figure& figure);
void billiardPartner(Figure& figure);

WinScenery winScenery();

}  // namespace art::slot_cassiven
