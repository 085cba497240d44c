// Silk ribbons that name the value of a niu niu hand. The better the hand, the brighter the ribbon.
#pragma once

#include "media/paint/Gallery.h"

namespace art {

void addBullRibbons(Gallery&);

}  // namespace art
