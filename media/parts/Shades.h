// Paints a thing in its three tones, as light from the upper left shades it.
#pragma once

#include "media/paint/Shape.h"

namespace art {

Paint across(Point from, Point to, const Hue& hue);
Paint lit(Point middle, double size, const Hue& hue);  // for what is round

}  // namespace art
