// The people who deal in the live rooms, one for each platform: head, shoulders, and cards in their hands.
#pragma once

#include "media/paint/Figure.h"

namespace art {

constexpr Size croupierField{130, 132};  // a table hides all below this field

// `which` counts from 0; after the last croupier the first comes again.
void croupier(cairo_t* c, int which, const Hue& waistcoat);

}  // namespace art
