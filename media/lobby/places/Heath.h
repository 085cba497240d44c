// Heather in bloom, and who lives there.
#pragma once

#include "media/paint/Layer.h"

namespace art {

// Low hills behind each other, each in a bloom of its own, larger the nearer they are.
void heatherHills(Layer& picture, double horizon, double bottom);

void castleKeep(cairo_t* c);  // 110 wide and 120 high, on 0,0

}  // namespace art
