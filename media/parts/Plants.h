// Leaves, sprigs and flowers.
#pragma once
#include "media/paint/Matter.h"
#include "media/paint/Shape.h"

namespace art {

struct LeafColours { C dark, light; };
const LeafColours summerGreen{hex(0x0c4a3a), hex(0x5fd67a)}, olive{hex(0x3a4a1c), hex(0xb8cc6a)}, silverGreen{hex(0x2a5a54), hex(0xa8e0c0)};

void greenLeaf(Figure& figure, P stalk, P tip, double halfWidth, const LeafColours& colours = summerGreen, double bend = 0);
void sprig(Figure& figure, const std::vector<Node>& stem, double leafLength, const LeafColours& colours, double sway = 0);  // leaves in pairs

void rose(Figure& figure, P centre, double radius, C colour, double turn = 0);
void rosebud(Figure& figure, P centre, double radius, C colour, double turn = 0);
void blossom(Figure& figure, P centre, double radius, C colour, int petals = 5, double turn = 0);  // flat and open

}  // namespace art
