// Solmere, pirate captain, with her spyglass.
#pragma once
#include "media/paint/Figure.h"

namespace art {

void solmere(Figure& figure, double phase);  // as large as a symbol
// Her head alone, around 69,63 and with a face of 25 units to either side; `solmeresHair` comes before the shoulders.
void solmeresHair(Figure& figure);
void solmeresHead(Figure& figure);
void solmereCheers(Figure& figure);          // with her cutlass in the air, on 300 x 340 units

}  // namespace art
