// The heights and materials of all parts of a figure together. One lamp lights them as one body.
#pragma once

#include "media/paint/Light.h"

namespace art {

class Form {
public:
    Form(int columns, int rows) : heights(columns, rows), surfaces(heights.values.size()) {}

    // Adds a part on top of the others. The part follows the shape of larger things below it, and lies flat across
    // smaller ones.
    void lay(const Layer& part, const PixelBox& place, const Plane& relief, const Matter& of);
    // Adds parts that were put together elsewhere.
    void lay(const Form& group, const Plane& cover, const PixelBox& place);
    // Darkens the figure around a part that is about to be added. Skin keeps a warm colour in this shade.
    void darken(Layer& figure, const Layer& part, Point offset, double radius, double strength) const;
    void hide(const Layer& paint, const PixelBox& place);  // smooths the surface beneath paint that covers it

    // Lights the finished figure from one side. This gives it a dark half, dark creases, and shadows of its parts on
    // each other.
    void light(Layer& figure, const Light& light) const;

private:
    struct Surface {
        float round = 0;  // how rounded the surface is: little for a plate, 1 for a ball
        float flesh = 0, sheer = 0;
    };

    template <class SurfaceOf>
    void setSurfaces(const Plane& cover, const PixelBox& place, const SurfaceOf& surfaceOf);
    void layHeights(const Plane& cover, const PixelBox& place, const Plane& relief, double breadth);
    std::size_t indexOf(int x, int y) const { return std::size_t(y) * std::size_t(heights.columns) + std::size_t(x); }
    const Surface& surfaceAt(int x, int y) const { return surfaces[indexOf(x, y)]; }

    Plane heights;  // in pixels
    std::vector<Surface> surfaces;
};

// Draws a line around the whole figure. The line is a darker tone of the colours beside it, and thicker away from the
// lamp.
void contour(Layer& figure, Colour colour, double width, const Light& light);

}  // namespace art
