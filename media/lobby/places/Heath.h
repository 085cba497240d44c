// Heather in bloom, and what stands in it.
#pragma once

#include "media/paint/Layer.h"

namespace art {

// Low hills behind each other, each in a bloom of its own, larger the nearer they are.
void heatherHills(Layer& picture, double horizon, double bottom);

void castleKeep(cairo_t* c);  // 110 wide and 120 high; the middle of its foot is 0,0

}  // namespace art
