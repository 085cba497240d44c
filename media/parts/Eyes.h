// Draws eyes that can blink.
#pragma once
#include "media/paint/Figure.h"

namespace art {

struct Eye {
    Point centre;
    double radius;        // radius of the iris
    Colour bright, dark;  // colours of the iris: its lower middle, its edge
    Colour lid;           // colour of the eyelid
    Colour white = 0xfffaf0;
    Colour rim = 0x1c0a10;
    double pupil = .48;  // radius of the pupil, as a share of the iris
    double slit = 1;     // width of the pupil: 1 is round, .4 a cat's slit
    double rimWidth = 1.4;
    double closed = 0;  // 1: the eye is shut
};

void roundEye(Figure& figure, const Eye& eye);  // for owls, fish and frogs, whose iris fills the eye
void eyeIn(Figure& figure, const Eye& eye, const Shape& opening);

Shape almond(Point innerCorner, Point outerCorner, double rise,
             double fall);  // `rise` and `fall` count from the line between the corners

}  // namespace art
