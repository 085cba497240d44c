// Marrovex, who flies on canvas wings and lights the stars.
#pragma once
#include "media/paint/Figure.h"

namespace art {

void marrovex(Figure& figure, double phase);  // as large as a symbol

// In full flight, his lamp held out to the left; on 260 x 190 units. The phase is a beat of his wings.
void marrovexFlying(Figure& figure, double phase);

// One wing, with its root at the shoulder; `side` 1 points to the right. `lift` from -1 to 1 raises its tips.
void canvasWing(Figure& figure, Point shoulder, double side, double size, double lift);

}  // namespace art
