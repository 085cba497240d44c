// Drawings for the slot Rosewood Compass, which is set in the study of a man who finds lucky places for houses.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_quorravin {

void jadeToad(Figure& figure, double phase);
void jadeCarp(Figure& figure, double phase);
void carpAlone(Figure& figure, double phase);  // only the fish
void redEnvelope(Figure& figure, double phase);
void ringedCompass(Figure& figure, double phase);
void tiedCoins(Figure& figure, double phase);
void bottleGourd(Figure& figure, double phase);
void featherFan(Figure& figure, double phase);

void compassMaker(Figure& figure);  // on 300 x 340 units
void gladToad(Figure& figure);      // on 300 x 340 units
void scene(cairo_t* c, bool freeGames);
void bonusScene(cairo_t* c);
void dressStage(SlotLook& look);  // sets the background of the bonus, and the envelopes that the player picks

void setCheeringFigures(SlotLook& look);  // sets the figures that cheer beside the amount won
WinScenery winScenery();

}  // namespace art::slot_quorravin
