// Silk ribbons with the names of the hands of niu niu. The ribbon's colour shows how good the hand is.
#pragma once

#include "media/paint/Gallery.h"

namespace art {

void addBullRibbons(Gallery&);

}  // namespace art
