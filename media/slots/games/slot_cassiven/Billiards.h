// What symbols, room and tile have in common.
#pragma once

#include "media/paint/Figure.h"

namespace art::slot_cassiven {

const Tones mahogany{0xb8603a, 0x7a2c16, 0x3c1008};

// From 1 to 15 in the colours of the game, the higher ones striped; 0 is white. `roll` moves its number sideways, at 1 out of sight.
void poolBall(Figure& figure, Point centre, double radius, int number, double roll = 0);
void cue(Figure& figure, Point butt, Point tip, double width);
void dust(Figure& figure, Point centre, double radius, Colour colour, int seed = 1);

// ---- the room
void walls(Layer& scene);
void cueRack(Figure& figure, double x);
void greenTable(Figure& figure, Point near, double size);  // 600 units wide at size 1, its near edge's middle at `near`
void hangingLamp(Layer& scene, Point mouth, double width);  // half as wide as its shade

}  // namespace art::slot_cassiven
