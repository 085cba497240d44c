// The pictures of jack, queen and king. Each has half a figure at the top, and the same half upside down at the bottom.
#pragma once

#include "media/tables/Cards.h"

namespace art {

void court(cairo_t* c, const Area& field, const Card& card);

}  // namespace art
