// The languages of the login, as round seals with a letter or two.
#pragma once

#include "media/paint/Figure.h"

namespace art {

void languageSeal(cairo_t* c, int row, Size size);  // `row` counts in the order of the login's list

}  // namespace art
