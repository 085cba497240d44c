// Drawings for the slot Manta Pearl Fever, in which divers search a sunlit bay for pearls.
#pragma once
#include "media/parts/Faces.h"
#include "media/slots/SlotLook.h"

namespace art::slot_quillomar2 {

void lampRing(Figure& figure, double phase);
void goldenPearl(Figure& figure, double phase);
void starryManta(Figure& figure, double phase);
void helmetDiver(Figure& figure, double phase);
void pearlClam(Figure& figure, double phase);
void moray(Figure& figure, double phase);
void urchin(Figure& figure, double phase);
void sponge(Figure& figure, double phase);
void netBag(Figure& figure, double phase);
void sunkenCoin(Figure& figure, double phase);

// A clam on 200 x 170 units; `open` from 0 to 1. `pearl`: whether a pearl lies in it.
void giantClam(Figure& figure, double open, bool pearl);

// A shark on 320 x 180 units, which swims to the right. Its tail beats once while the phase runs.
void grinningShark(Figure& figure, double phase);

void helmet(Figure& figure, const Face& her);  // around her head, with the collar beneath
void scene(cairo_t* under, bool fever);
void risingBubbles(Figure& water, std::initializer_list<double> columns);
void bonusScene(cairo_t* under);  // background of the bonus: a cave on the sea floor
void shellStage(cairo_t* under);  // background of the double-up, in which the player looks for a pearl

void setCheeringFigures(SlotLook& look);  // sets the figures that cheer beside the amount won
WinScenery winScenery();

}  // namespace art::slot_quillomar2
