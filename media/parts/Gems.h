// Stones, pearls and beads.
#pragma once
#include "media/paint/Matter.h"
#include "media/paint/Shape.h"

namespace art {

void bead(Figure& figure, P centre, double radius, C colour);
void pearl(Figure& figure, P centre, double radius, C tint = hex(0xfff2ea));
void beadString(Figure& figure, const std::vector<Node>& line, double radius, const std::vector<C>& colours);

// A smooth stone in a metal setting.
void cabochon(Figure& figure, P centre, double rx, double ry, C colour, const Stops& metal);

// A cut stone: a flat table in the middle, facets around it. The outline must be convex.
void cutGem(Figure& figure, const std::vector<P>& outline, C colour, double table = .55);

// Evenly spaced places on a curve, for beads, rivets, leaves.
std::vector<P> placesAlong(const std::vector<Node>& line, double spacing);

}  // namespace art
