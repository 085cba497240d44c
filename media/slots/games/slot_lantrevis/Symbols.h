// Drawings for the slot Five Pot Rainbow: the lucky things of green hills after the rain.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_lantrevis {

void rainbowPot(Figure& figure, double phase);
void fiddler(Figure& figure, double phase);
void ringWithHands(Figure& figure, double phase);
void horseshoe(Figure& figure, double phase);
void luckyClover(Figure& figure, double phase);
void harp(Figure& figure, double phase);
void trinityKnot(Figure& figure, double phase);

void fiddlerCheers(Figure& figure);  // shown beside the amount won
void potCheers(Figure& figure);

void scene(cairo_t* c, bool freeGames);
void bonusScene(cairo_t* c);
void dressStage(SlotLook& look);  // sets the scene and the covers of the bonus stage

WinScenery winScenery();

}  // namespace art::slot_lantrevis
