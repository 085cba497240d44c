// Draws Solmere, a pirate captain with a spyglass.
#pragma once
#include "media/paint/Figure.h"

namespace art {

void solmere(Figure& figure, double phase);  // as large as a symbol on the reels
// Parts of Solmere's head, around 69,63. The face is 25 units wide to each side. Draw `solmeresHair` before the
// shoulders.
void solmeresHair(Figure& figure);
void solmeresHead(Figure& figure);
void solmereCheers(Figure& figure);          // with her cutlass raised, on 300 x 340 units

}  // namespace art
