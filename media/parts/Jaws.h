// Draws fangs and throats for open jaws, and a dragon's head.
#pragma once
#include "media/paint/Figure.h"

namespace art {

void fangs(Figure& figure, std::initializer_list<Line> teeth, double width);
void throat(Figure& figure, const Shape& mouth, const Line& tongue);

// A dragon's head in profile on 200 x 200 units, which looks to the right with open jaws. The neck begins at (80, 110).
void dragonHead(Figure& figure, const Hue& hide, double closed = 0);

}  // namespace art
