// Drawings for the slot Lemon Bay Terrace, which is set in gardens above a warm bay in summer.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_solvetta {

void sunPlate(Figure& figure, double phase);
void crownedLemon(Figure& figure, double phase);
void scooter(Figure& figure, double phase);
void accordion(Figure& figure, double phase);
void lemonIce(Figure& figure, double phase);
void glazedJug(Figure& figure, double phase);
void strawHat(Figure& figure, double phase);

void crownedLemonAlone(Figure& figure, double phase);  // without its name plate
void lemonPlays(Figure& figure);  // at the left of the amount won
void scooterLeaps(Figure& figure);  // at the right of the amount won

void scene(cairo_t* c, bool freeGames);
void bonusScene(cairo_t* c);
void dressStage(SlotLook& look);  // sets the background of the bonus, and the lemons that the player picks

WinScenery winScenery();

}  // namespace art::slot_solvetta
