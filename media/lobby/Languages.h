// The round seals with one or two letters that stand for the languages in the login.
#pragma once

#include "media/paint/Figure.h"

namespace art {

void languageSeal(cairo_t* c, int row, Size size);  // `row` counts in the order of the login's list

}  // namespace art
