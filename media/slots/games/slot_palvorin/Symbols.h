// Toyshop Snapshot: a photographer's toyshop.
#pragma once

#include "media/sculpt/Sculpture.h"
#include "media/slots/SlotLook.h"

namespace art::slot_palvorin {

void flashingCamera(Figure& figure, double phase);
void windUpBallerina(Figure& figure, double phase);
void bonbon(Figure& figure, double phase);
void teddy(Figure& figure, double phase);
void rockingHorse(Figure& figure, double phase);
void snapshot(Figure& figure, double phase);

void ballerina(Figure& figure, double phase);                // without her name plate
void bearsHead(Figure& figure, Point middle, double size);   // 84 units wide at size 1
void bearsHead(Sculpture& sculpture, const Joint& joint, double size, double laugh = .3);
void seatedBear(Sculpture& sculpture, const Joint& seat, double size, double wave);  // 134 units high at size 1
void camera(Figure& figure, Point lens, double size);        // 100 units wide at size 1
void camera(Sculpture& sculpture, const Joint& lens, double size);
void block(Figure& figure, Point middle, double side, Colour colour, double turn = 0);
void toyOnShelf(Figure& shop, Point foot, int kind);  // one of eight
void soldier(Figure& shop, Point foot, int role, double stride);  // of tin, in one of six
void scene(cairo_t* c, bool freeGames);

void cheer(SlotLook& look);  // who stand beside what is won
Triumph triumph();

}  // namespace art::slot_palvorin
