// The people who deal in the live rooms, one for each platform: head, shoulders, and cards in their hands.
#pragma once

#include "media/paint/Figure.h"

namespace art {

constexpr Size croupierField{130, 132};  // they end at its lower edge, where a table hides them

void croupier(cairo_t* c, int which, const Hue& waistcoat);  // from 0, and again from the first one after the last

}  // namespace art
