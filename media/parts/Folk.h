// Draws parts that many people and animals share: eyes, ears, whiskers, hair and robes. Also draws the steam above a
// cup.
#pragma once

#include "media/parts/Eyes.h"
#include "media/parts/Hair.h"
#include "media/parts/Limbs.h"

namespace art {

// Two eyes, `apart` from each other; `eye.centre` lies between them.
void eyePair(Figure& figure, const Eye& eye, double apart);
void slantedEyes(Figure& figure, const Eye& eye, double apart, double slant = .5);  // for cats and wolves
void whiskers(Figure& figure, Point nose, double length, Colour colour = white);

void ears(Figure& figure, const Face& face);
// Hair over the forehead. `parting` is where it parts, from -1 at the left to 1 at the right.
void partedHair(Figure& figure, const Face& face, const Hue& hair, double parting = 0);
// Neck and shoulders in a robe that closes to the right, down to the height `foot`.
void robe(Figure& figure, const Face& look, double foot, const Tones& cloth, Colour collar);
// Head and shoulders of a person in a shirt, down to the height `foot`.
void halfLength(Figure& figure, const Face& face, const Hair& hair, double foot, const Hue& shirt);

void steam(Figure& figure, Point foot, double height, double phase);

}  // namespace art
