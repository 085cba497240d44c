// Draws single feathers, and rows of feathers.
#pragma once
#include "media/paint/Figure.h"

namespace art {

struct Feather {
    Point quill, tip;
    double halfWidth;
    Colour dark, light;  // colours at the quill and at the tip
    double bend = 0;
};

void feather(Figure& figure, const Feather& feather);

// Rows of rounded feathers that overlap like roof tiles, as details of a painted shape.
Drawing plumage(Point from, Point to, double width, double height, std::function<Colour(Point)> colour);

// A feather that drifts through the air, around 0, 0 and 40 long.
Drawing flatFeather(Colour dark, Colour light);

}  // namespace art
