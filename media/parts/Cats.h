// Draws a laughing cat's head.
#pragma once

#include "media/paint/Figure.h"

namespace art {

struct Cat {
    Point middle;
    double size;  // half the width of the head
    Tones coat;
    Colour leftEar, rightEar;
    std::function<void(Point middle, double size, cairo_t* c)> markings = {};
    Colour iris = 0x30b060;
    bool blissful = false;  // eyes shut with joy
    double winks = 0;       // how far the right eye is closed
};
void laughingCat(Figure& figure, const Cat& cat);

}  // namespace art
