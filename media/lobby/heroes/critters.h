// Small animals and things that stand beside the main figures. They are about 100 high, and 0,0 is the ground or the
// water below them.
#pragma once

#include "media/lobby/heroes/heroes.h"
#include "media/paint/Layer.h"

namespace art::greeter {

DrawHero moonKit, bearCub, monkey;
DrawHero blackKitten, whiteKitten, luckyCat;
DrawHero lamb, nestling, duckling, frogKing;
DrawHero hatchling;   // peeps out of its egg
DrawHero seaSerpent;  // 240 wide, looks to the left
DrawHero leapingKoi;  // leaps to the left
DrawHero whale;       // looks to the left, 200 wide
DrawHero ghost;       // 120 high
DrawHero pinata;      // a donkey of paper on its string
DrawHero dozingPup;   // a sleeping seal, 130 wide

void butterfly(Figure&, Point middle, double size, Colour colour);

void gull(Figure&, Point breast, double span, double lean = 0);  // flies; with a span below 0 it looks to the right

// Draws a small animal with its shadow on the ground.
void putCritter(Layer& picture, DrawHero& who, Point foot, double zoom, Colour line, Colour light = {0, 0});

}  // namespace art::greeter
