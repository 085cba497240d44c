// Ribbons of silk that say what a hand of niu niu is worth: the better, the brighter.
#pragma once

#include "media/paint/Gallery.h"

namespace art {

void addBullRibbons(Gallery&);

}  // namespace art
