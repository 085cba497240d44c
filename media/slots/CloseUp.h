// A game's hero seen from near, for its tile.
#pragma once

#include "media/paint/Figure.h"

namespace art {

// Who cheers on 300 x 340 units; `face` lies in the middle above the title, where so much of the figure's height has room.
void closeUp(Figure& tile, void (*who)(Figure&), Point face, double height);

}  // namespace art
