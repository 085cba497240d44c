// Jack, queen and king: half a figure above, and the same half upside down below it.
#pragma once

#include "media/tables/Cards.h"

namespace art {

void court(cairo_t* c, const Area& field, const Card& card);

}  // namespace art
