// Draws a laughing face on things that have none, such as fruit, kettles and boats.
#pragma once
#include "media/paint/Figure.h"

namespace art {

struct JollyFace {
    Point middle;
    double size;  // half the face's width
    Colour blush = 0xff6a50;
    double closed = 0;  // how far the eyes are closed
    double laughs = 0;  // from 0, a smile, to 1, a laugh
};

void jollyFace(Figure& figure, const JollyFace& face);

}  // namespace art
