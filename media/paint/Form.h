// All parts of a figure as one body: how high they stand together, and what a single lamp makes of them.
#pragma once

#include "media/paint/Light.h"

namespace art {

class Form {
public:
    Form(int columns, int rows) : heights(columns, rows), round(columns, rows) {}

    // A part lies on those below. It follows what is broader than itself and bridges what is not.
    void lay(const Layer& part, const PixelBox& place, const Plane& relief);
    void hide(const Layer& paint, const PixelBox& place);  // what lies beneath paint that covers it

    // Light from one side on the finished figure: its shaded half, creases, and shadows of parts on others.
    void light(Layer& figure, const Light& light) const;

private:
    void settle(const Plane& cover, const PixelBox& place, const Plane& relief, double breadth);

    Plane heights;  // in pixels
    Plane round;    // how far the shape there is a body's rather than a plate's
};

// A line around it all, in a darker tone of what lies beside it, thicker away from the lamp.
void contour(Layer& figure, Colour colour, double width, const Light& light);

}  // namespace art
