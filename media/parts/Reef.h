// What grows and lies on the sea floor.
#pragma once
#include "media/paint/Matter.h"
#include "media/paint/Shape.h"

namespace art {

void coral(Figure& figure, P root, double height, C colour, int seed, double lean = 0);  // branching
void seaFan(Figure& figure, P root, double height, C colour, int seed);
void anemone(Figure& figure, P root, double size, C colour, double sway = 0);
void tubeSponge(Figure& figure, P root, double height, C colour);
void scallop(Figure& figure, P hingeAt, double radius, double turn, C colour);  // `turn` points to the shell's rim
void kelp(Figure& figure, P root, double height, C dark, C light, int seed, double sway = 0);

Shape octopusShape(P centre, double size, double wave = 0);  // arms spread, as on old pottery
Shape dolphinShape(P centre, double length, double turn = 0);
Shape mantaShape(P centre, double halfWidth, double beat = 0);  // a distant one, from below

}  // namespace art
