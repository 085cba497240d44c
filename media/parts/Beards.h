// What comes with the years: beards, lines and grey hair.
#pragma once
#include "media/parts/Hair.h"

namespace art {

// These come after the face and leave the mouth free. Both beards run from ear to ear and have a moustache.
void moustache(Figure& figure, const Face& face, const Hue& hair);
void beard(Figure& figure, const Face& face, const Hue& hair, double length);  // below the chin
void trimmedMoustache(Figure& figure, const Face& face, const Hue& hair);
void trimmedBeard(Figure& figure, const Face& face, const Hue& hair);

void laughLines(Figure& figure, const Face& face, double depth = 1);  // on the face, below its hair

namespace hairHue {
constexpr Hue grey{0xe8e6ee, 0x9c98a8, 0x545060}, silver{0xffffff, 0xd8d8e4, 0x787888};
}  // namespace hairHue

}  // namespace art
