// The face of a thing that isn't supposed to have one: fruit, kettles, boats.
#pragma once
#include "media/paint/Figure.h"

namespace art {

struct JollyFace {
    Point middle;
    double size;  // half its width
    Colour blush = 0xff6a50;
    double closed = 0;  // the eyes
    double laughs = 0;  // from 0, a smile, to 1
};

void jollyFace(Figure& figure, const JollyFace& face);

}  // namespace art
