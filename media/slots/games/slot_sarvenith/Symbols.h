// Drawings for the slot Cinderscale Keep, which is set in a kingdom below a dragon's volcano.
#pragma once

#include "media/slots/Symbol.h"
#include "media/slots/WinScenery.h"

namespace art::slot_sarvenith {

void volcano(Figure& figure, double phase);
void dragon(Figure& figure, double phase);
void knight(Figure& figure, double phase);
void lady(Figure& figure, double phase);
void keep(Figure& figure, double phase);
void treasure(Figure& figure, double phase);
void map(Figure& figure, double phase);

void falcon(Figure& figure, double spread);  // looks left, on 150 x 134 units
void dragonHead(Figure& figure, Point at, double size, double gape);  // facing left, 100 units long at size 1
void dragonWing(Figure& figure, Point shoulder, double size, double turn, double side = 1);
void tower(Figure& figure, Point foot, double width, double height, Colour stone, Colour window);

void dragonRises(Figure& figure);  // at the left of the amount won
void ladyCheers(Figure& figure);   // at the right of the amount won

void scene(cairo_t* c, bool lavaNight);

WinScenery winScenery();

}  // namespace art::slot_sarvenith
