// A body that is put together from rounded masses, as if modelled in clay: a head, a fruit or a pot. The masses blend
// into each other, and the body is coloured and lit as one piece.
#pragma once

#include "media/paint/Figure.h"

namespace art {

class Clay {
public:
    explicit Clay(Figure& figure);

    // Adds a mass; with a `roundness` of 1 it is like half a ball, with .4 like a cushion.
    Clay& mass(const Shape& shape, double roundness = 1);
    // Adds a dome to the surface; with a `height` below 0, a hollow.
    Clay& swell(const Shape& shape, double height);
    Clay& crease(const Drawing& strokes, double depth, double softness = .6);  // presses strokes into the surface

    void finish(const Matter& matter, const Drawing& colours);  // `colours` is cut off at the body's edge

private:
    Figure& figure;
    Plane body;    // which pixels the body covers, from 0 to 1
    Plane relief;  // heights in pixels
};

}  // namespace art
