// Small animals and things that stand beside the main figures. They are about 100 high, and 0,0 is the ground or the
// water below them.
#pragma once

#include "media/lobby/heroes/heroes.h"
#include "media/paint/Layer.h"

namespace art::greeter {

Hero moonKit, bearCub, monkey;
Hero blackKitten, whiteKitten, luckyCat;
Hero lamb, nestling, duckling, frogKing;
Hero hatchling;    // peeps out of its egg
Hero seaSerpent;   // 240 wide, looks to the left
Hero leapingKoi;   // leaps to the left
Hero whale;        // looks to the left, 200 wide
Hero ghost;        // 120 high
Hero pinata;       // a donkey of paper on its string
Hero dozingPup;  // a sleeping seal, 130 wide

void butterfly(Figure&, Point middle, double size, Colour colour);

void gull(Figure&, Point breast, double span, double lean = 0);  // flies; with a span below 0 it looks to the right

// Draws a small animal with its shadow on the ground.
void joins(Layer& picture, Hero& who, Point foot, double zoom, Colour line, Colour light = {0, 0});

}  // namespace art::greeter
