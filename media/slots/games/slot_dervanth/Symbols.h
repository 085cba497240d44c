// Drawings for the slot Swan Lance Tourney: two rivals, their judge and their colours.
#pragma once

#include "media/parts/Faces.h"
#include "media/slots/Symbol.h"
#include "media/slots/WinScenery.h"

namespace art::slot_dervanth {

void blackKnight(Figure& figure, double phase);
void whiteKnight(Figure& figure, double phase);
void marisel(Figure& figure, double phase);
void charger(Figure& figure, double phase);
void shield(Figure& figure, double phase);
void pennant(Figure& figure, double phase);

Face swanKnight(Point centre, double size, double smile, double turn);
void helmetedHead(Figure& figure, const Face& look, double crest = .036);

void swan(Figure& figure, Point breast, double size, double wings = 0);  // facing left, 60 units wide at size 1

void pavilion(Figure& figure, Point foot, double size, Colour stripe);  // 196 units high at size 1

void scene(cairo_t* c, bool roseGarden);
void joustingGroundByTorchlight(cairo_t* c);

void triumphantKnight(Figure& figure);
void cheeringBride(Figure& figure);

WinScenery winScenery();

}  // namespace art::slot_dervanth
