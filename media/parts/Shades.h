// Paints that give a thing its three tones, as if it was lit from the upper left.
#pragma once

#include "media/paint/Shape.h"

namespace art {

Paint across(Point from, Point to, const Hue& hue);
Paint lit(Point middle, double size, const Hue& hue);  // for round things

}  // namespace art
