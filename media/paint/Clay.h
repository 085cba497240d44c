// A body modelled like clay. Its masses flow into each other, swellings and creases are pressed into them, and then
// it is coloured and lit as one piece. For heads, trunks, fruit, pots.
#pragma once

#include "media/paint/Figure.h"

namespace art {

class Clay {
public:
    explicit Clay(Figure& figure);

    Clay& mass(const Shape& shape, double roundness = 1);  // 1 is a half ball, .4 a cushion
    Clay& swell(const Shape& shape, double height);        // a dome on the surface; below 0 a hollow
    Clay& crease(const Drawing& strokes, double depth, double softness = .6);  // strokes sink in, softly

    void finish(const Matter& matter, const Drawing& colours);  // colours are cut off at the edge

private:
    Figure& figure;
    Plane body;    // coverage
    Plane relief;  // in pixels
};

}  // namespace art
