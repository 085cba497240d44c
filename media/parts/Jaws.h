// Fangs and throats for open jaws, and a dragon's head.
#pragma once
#include "media/paint/Figure.h"

namespace art {

void fangs(Figure& figure, std::initializer_list<Line> teeth, double width);
void throat(Figure& figure, const Shape& mouth, const Line& tongue);

// In profile, on 200 x 200 units: it looks to the right with open jaws, and its neck begins at (80, 110).
void dragonHead(Figure& figure, const Hue& hide, double closed = 0);

}  // namespace art
