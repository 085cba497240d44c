// What grows and lies on the sea floor.
#pragma once
#include "media/paint/Figure.h"

namespace art {

void coral(Figure& figure, Point root, double height, Colour colour, int seed, double lean = 0);  // branching
void seaFan(Figure& figure, Point root, double height, Colour colour, int seed);
void anemone(Figure& figure, Point root, double size, Colour colour, double sway = 0);
void tubeSponge(Figure& figure, Point root, double height, Colour colour);
void scallop(Figure& figure, Point hingeAt, double radius, double turn,
             Colour colour);  // `turn` points to the shell's rim
void kelp(Figure& figure, Point root, double height, Colour dark, Colour light, int seed, double sway = 0);

Shape octopusShape(Point centre, double size, double wave = 0);  // arms spread, as on old pottery
Shape dolphinShape(Point centre, double length, double turn = 0);
Shape mantaShape(Point centre, double halfWidth, double beat = 0);  // a distant one, from below

}  // namespace art
