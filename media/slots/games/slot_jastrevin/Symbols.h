// Drawings for the slot Snowbear Gathering: the animals of the ice.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_jastrevin {

void whiteBear(Figure& figure, double phase);
void bearRoars(Figure& figure);  // shown beside the amount won
void penguinCheers(Figure& figure);
void silverWolf(Figure& figure, double phase);
void snowyOwl(Figure& figure, double phase);

void snowflake(Figure& figure, Point middle, double radius, double turn);
void snowCrystal(Figure& figure, double phase);
void seaLion(Figure& figure, double phase);
void blueWhale(Figure& figure, double phase);
void penguin(Figure& figure, double phase);

void scene(cairo_t* under, bool night);

WinScenery winScenery();

}  // namespace art::slot_jastrevin
