// All creatures that swim in the hall. They look to the right. `phase` runs from 0 to 1 during one stroke, and the last
// picture leads to the first. The client also bends the bodies.
#pragma once

#include "media/paint/Figure.h"

namespace art::fishing_castrevel2_multiplayer {

void minnow(Figure&, double phase);
void veiltail(Figure&, double phase);
void puffer(Figure&, double phase);
void seahorse(Figure&, double phase);
void squid(Figure&, double phase);
void jellyfish(Figure&, double phase);
void eel(Figure&, double phase);
void swordfish(Figure&, double phase);
void ray(Figure&, double phase);
void angler(Figure&, double phase);
void nautilus(Figure&, double phase);
void crab(Figure&, double phase);
void shark(Figure&, double phase);
void narwhal(Figure&, double phase);
void dragonturtle(Figure&, double phase);

}  // namespace art::fishing_castrevel2_multiplayer
