// Solmere, pirate captain, with her spyglass.
#pragma once
#include "media/paint/Figure.h"

namespace art {

void solmere(Figure& figure, double phase);  // as large as a symbol

}  // namespace art
