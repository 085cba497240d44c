// What people and animals have in pairs, and what rises from their cups.
#pragma once

#include "media/parts/Eyes.h"
#include "media/parts/Hair.h"
#include "media/parts/Limbs.h"

namespace art {

// `eye.centre` lies between the two.
void eyePair(Figure& figure, const Eye& eye, double apart);
void slantedEyes(Figure& figure, const Eye& eye, double apart, double slant = .5);  // of cats and wolves
void whiskers(Figure& figure, Point nose, double length, Colour colour = white);

void ears(Figure& figure, const Face& face);
// Over the forehead, parted so far from its middle, from -1 to 1.
void partedHair(Figure& figure, const Face& face, const Hue& hair, double parting = 0);
// Shoulders in a robe that closes to the right, down to `foot`, and the neck above them.
void robe(Figure& figure, const Face& look, double foot, const Tones& cloth, Colour collar);
// Head and shoulders of somebody in a shirt, which reaches down to `foot`.
void halfLength(Figure& figure, const Face& face, const Hair& hair, double foot, const Hue& shirt);

void steam(Figure& figure, Point foot, double height, double phase);

}  // namespace art
