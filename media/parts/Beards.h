// Draws signs of age on a face: beards, lines and grey hair.
#pragma once
#include "media/parts/Hair.h"

namespace art {

// Draw a beard after the face. Beards leave the mouth free. `beard` and `trimmedBeard` run from ear to ear and include
// a moustache.
void moustache(Figure& figure, const Face& face, const Hue& hair);
void beard(Figure& figure, const Face& face, const Hue& hair, double length);  // `length` counts from the chin
void trimmedMoustache(Figure& figure, const Face& face, const Hue& hair);
void trimmedBeard(Figure& figure, const Face& face, const Hue& hair);

void laughLines(Figure& figure, const Face& face, double depth = 1);  // draw them on the face, before its hair

namespace hairHue {
constexpr Hue grey{0xe8e6ee, 0x9c98a8, 0x545060}, silver{0xffffff, 0xd8d8e4, 0x787888};
}  // namespace hairHue

}  // namespace art
