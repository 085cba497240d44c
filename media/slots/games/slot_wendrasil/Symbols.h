// Drawings for the slot Glasswing Arbour, which is set in a greenhouse full of tame butterflies.
#pragma once

#include "media/parts/Plants.h"
#include "media/slots/SlotLook.h"

namespace art::slot_wendrasil {

void chrysalis(Figure& figure, double phase);
void gardener(Figure& figure, double phase);
void glasswing(Figure& figure, double phase);
void wateringCan(Figure& figure, double phase);
void passionFlower(Figure& figure, double phase);
void ladybird(Figure& figure, double phase);
void snail(Figure& figure, double phase);

// A butterfly, 136 units wide at size 1.
void butterfly(Figure& figure, Point middle, double size, double turn, double open, Colour edge);
void palmFrond(Figure& figure, Point root, double angle, double length, const LeafColours& colours);
void gardenHat(Figure& figure, Point brim, double size);

void gardenerCheers(Figure& figure);  // at the left of the amount won
void ladybirdCheers(Figure& figure);  // at the right of the amount won

const LeafColours hothouse{0x0c5428, 0x88e858};

void scene(cairo_t* c, bool freeGames);
void stainedWindow(Layer& scene, Point sun, double zoom = 1);

WinScenery winScenery();

}  // namespace art::slot_wendrasil
