// Eyes that look at the player and can blink.
#pragma once
#include "media/paint/Figure.h"

namespace art {

struct Eye {
    Point centre;
    double radius;        // of the iris
    Colour bright, dark;  // iris, from its lower middle to its edge
    Colour lid;           // what comes down when it blinks
    Colour white = 0xfffaf0;
    Colour rim = 0x1c0a10;
    double pupil = .48;  // share of the radius
    double slit = 1;     // 1 round, .4 a cat's
    double rimWidth = 1.4;
    double closed = 0;  // 1 is shut
};

void roundEye(Figure& figure, const Eye& eye);  // the iris fills the opening: owls, fish, frogs
void eyeIn(Figure& figure, const Eye& eye, const Shape& opening);

Shape almond(Point innerCorner, Point outerCorner, double rise,
             double fall);  // rise above, fall below the line between the corners

}  // namespace art
