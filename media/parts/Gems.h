// Draws stones, pearls and beads.
#pragma once
#include "media/paint/Figure.h"

namespace art {

void bead(Figure& figure, Point centre, double radius, Colour colour);
void pearl(Figure& figure, Point centre, double radius, Colour tint = 0xfff2ea);
void beadString(Figure& figure, const Line& line, double radius, const std::vector<Colour>& colours);

// A smooth stone in a metal setting.
void cabochon(Figure& figure, Point centre, double rx, double ry, Colour colour, const Tones& metal);

// A cut stone: a flat table in the middle, facets around it. The outline must be convex.
void cutGem(Figure& figure, const Line& outline, Colour colour, double table = .55);

}  // namespace art
