// Balls, cues and furniture that the game's symbols, scenes and tile share.
#pragma once

#include "media/paint/Figure.h"

namespace art::slot_cassiven {

const Tones mahogany{0xb8603a, 0x7a2c16, 0x3c1008};

// A billiard ball: 1 to 15 have their usual colours, with stripes on the higher ones, and 0 is white. `roll` moves the
// number on the ball sideways; at 1 the number is out of sight.
void poolBall(Figure& figure, Point centre, double radius, int number, double roll = 0);
void cue(Figure& figure, Point butt, Point tip, double width);
void dust(Figure& figure, Point centre, double radius, Colour colour, int seed = 1);

// ---- the room
void walls(Layer& scene);
void cueRack(Figure& figure, double x);
void greenTable(Figure& figure, Point near, double size);  // 600 units wide at size 1, its near edge's middle at `near`
void hangingLamp(Layer& scene, Point mouth, double width);  // `width` is half the width of its shade

}  // namespace art::slot_cassiven
