// Draws plants and animals of the sea floor.
#pragma once
#include "media/paint/Figure.h"

namespace art {

void coral(Figure& figure, Point root, double height, Colour colour, int seed, double lean = 0);  // branching coral
void seaFan(Figure& figure, Point root, double height, Colour colour, int seed);
void anemone(Figure& figure, Point root, double size, Colour colour, double sway = 0);
void tubeSponge(Figure& figure, Point root, double height, Colour colour);
void scallop(Figure& figure, Point hingeAt, double radius, double turn,
             Colour colour);  // `turn` is the direction from the hinge to the shell's rim
void kelp(Figure& figure, Point root, double height, Colour dark, Colour light, int seed, double sway = 0);

Shape octopusShape(Point centre, double size, double wave = 0);  // a flat shape with spread arms, as on ancient pottery
Shape dolphinShape(Point centre, double length, double turn = 0);
Shape mantaShape(Point centre, double halfWidth, double beat = 0);  // a distant manta, seen from below

}  // namespace art
