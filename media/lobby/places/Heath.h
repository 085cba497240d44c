// Hills with heather in bloom, and a castle on them.
#pragma once

#include "media/paint/Layer.h"

namespace art {

// Low hills behind each other. Each is in another colour, and the nearer ones are larger.
void heatherHills(Layer& picture, double horizon, double bottom);

void castleKeep(cairo_t* c);  // 110 wide and 120 high; the middle of its foot is 0,0

}  // namespace art
