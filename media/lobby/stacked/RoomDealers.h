// The dealers of the live rooms, one for each platform: head, shoulders, and hands with cards or chips.
#pragma once

#include "media/paint/Figure.h"

namespace art {

constexpr Size dealerField{130, 132};  // a table hides everything below this field

// `which` counts from 0. After the last dealer, the first one is used again.
void roomDealer(cairo_t* c, int which, const Hue& waistcoat);

}  // namespace art
