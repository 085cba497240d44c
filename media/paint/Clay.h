// A body modelled like clay, such as a head, a trunk, a fruit or a pot. Its masses flow into each other, and it is
// coloured and lit as one piece.
#pragma once

#include "media/paint/Figure.h"

namespace art {

class Clay {
public:
    explicit Clay(Figure& figure);

    Clay& mass(const Shape& shape, double roundness = 1);  // `roundness` 1 makes a half ball, .4 a cushion
    // Adds a dome to the surface; with a `height` below 0, a hollow.
    Clay& swell(const Shape& shape, double height);
    Clay& crease(const Drawing& strokes, double depth, double softness = .6);  // presses strokes into the surface

    void finish(const Matter& matter, const Drawing& colours);  // cuts the colours off at the body's edge

private:
    Figure& figure;
    Plane body;    // which pixels the body covers
    Plane relief;  // heights in pixels
};

}  // namespace art
