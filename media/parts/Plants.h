// Draws leaves, sprigs and flowers.
#pragma once
#include "media/paint/Figure.h"

namespace art {

struct LeafColours {
    Colour dark, light;
};
const LeafColours summerGreen{0x0c4a3a, 0x5fd67a}, olive{0x3a4a1c, 0xb8cc6a}, silverGreen{0x2a5a54, 0xa8e0c0};

void greenLeaf(Figure& figure, Point stalk, Point tip, double halfWidth, const LeafColours& colours = summerGreen,
               double bend = 0);

// One petal that points away from the flower's heart.
struct Petal {
    double from, to, halfWidth;  // distances from the flower's heart
    Tones tones;
    double fullest = .7;  // where the petal is widest, from 0 to 1
};

void petal(Figure& figure, Point heart, double angle, const Petal& look);
void sprig(Figure& figure, const Line& stem, double leafLength, const LeafColours& colours,
           double sway = 0);  // leaves grow in pairs

void rose(Figure& figure, Point centre, double radius, Colour colour, double turn = 0);
void rosebud(Figure& figure, Point centre, double radius, Colour colour, double turn = 0);
void blossom(Figure& figure, Point centre, double radius, Colour colour, int petals = 5,
             double turn = 0);  // a flat, open flower

}  // namespace art
