// What comes with the years: beards, and grey hair.
#pragma once
#include "media/parts/Hair.h"

namespace art {

// Short, along the jaw from ear to ear, with a moustache; the mouth stays free. It comes after the face.
void trimmedBeard(Figure& figure, const Face& face, const Hue& hair);

namespace hairHue {
constexpr Hue grey{0xe8e6ee, 0x9c98a8, 0x545060};
}  // namespace hairHue

}  // namespace art
