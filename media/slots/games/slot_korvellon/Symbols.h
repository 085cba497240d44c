// Drawings for the slot Orchid River Barge: a festival on a southern river.
#pragma once

#include "media/slots/SlotLook.h"

namespace art::slot_korvellon {

void violetOrchid(Figure& figure, double phase);
void dancer(Figure& figure, double phase);
void whiteElephant(Figure& figure, double phase);
void riverHall(Figure& figure, double phase);
void fruitBoat(Figure& figure, double phase);

void elephantSprays(Figure& figure);  // shown beside the amount won
void dancerCheers(Figure& figure);

void orchid(Figure& figure, Point heart, double radius, double open = 1, Colour colour = 0xc838e8);
void goldenHall(Figure& figure);  // without its river, as large as a symbol
void dragonProw(Figure& barge);  // its neck rises from 66,316, its head looks to the right at 72,222
void scene(cairo_t* c, bool freeGames);

WinScenery winScenery();

}  // namespace art::slot_korvellon
