// Solmere, pirate captain, with her spyglass.
#pragma once
#include "media/paint/Figure.h"

namespace art {

void solmere(Figure& figure, double phase);  // as large as a symbol
void solmereCheers(Figure& figure);          // with her cutlass in the air, on 300 x 340 units

}  // namespace art
