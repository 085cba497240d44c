// Silk ribbons with the names of the hands of niu niu. The better the hand, the brighter the ribbon.
#pragma once

#include "media/paint/Gallery.h"

namespace art {

void addBullRibbons(Gallery&);

}  // namespace art
