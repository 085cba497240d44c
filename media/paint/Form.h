// All parts of a figure as one body: how high they stand together, and what a single lamp makes of them.
#pragma once

#include "media/paint/Light.h"

namespace art {

class Form {
public:
    Form(int columns, int rows) : heights(columns, rows), surfaces(heights.values.size()) {}

    // A part lies on those below. It follows what is broader than itself and bridges what is not.
    void lay(const Layer& part, const PixelBox& place, const Plane& relief, const Matter& of);
    void lay(const Form& group, const Plane& cover, const PixelBox& place);  // parts that were put together elsewhere
    // What a part darkens right around itself, before it lies there itself; shade on flesh stays warm.
    void darken(Layer& figure, const Layer& part, Point offset, double radius, double strength) const;
    void hide(const Layer& paint, const PixelBox& place);  // smooths what lies beneath paint that covers it

    // Light from one side on the finished figure: its shaded half, creases, and shadows of parts on others.
    void light(Layer& figure, const Light& light) const;

private:
    struct Surface {
        float round = 0;  // how rounded the shape is there: little for a plate, 1 for a ball
        float flesh = 0, sheer = 0;
    };

    template <class SurfaceOf>
    void clothe(const Plane& cover, const PixelBox& place, const SurfaceOf& surfaceOf);
    void settle(const Plane& cover, const PixelBox& place, const Plane& relief, double breadth);
    std::size_t indexOf(int x, int y) const { return std::size_t(y) * std::size_t(heights.columns) + std::size_t(x); }
    const Surface& surfaceAt(int x, int y) const { return surfaces[indexOf(x, y)]; }

    Plane heights;  // in pixels
    std::vector<Surface> surfaces;
};

// A line around it all, in a darker tone of what lies beside it, thicker away from the lamp.
void contour(Layer& figure, Colour colour, double width, const Light& light);

}  // namespace art
