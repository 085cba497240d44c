// Head and shoulders on a reel's cell.
#pragma once

#include "media/paint/Figure.h"

namespace art {

// Ends what is drawn in a bow below, like a bust of marble; draw the outline after that.
void endBelow(Figure& figure, double foot = 131);

}  // namespace art
