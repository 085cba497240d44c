// A transparent sheet to draw on. Drawing functions get a cairo context, which says where the units lie and how many
// pixels they have. So no function needs to know the scale, and everything is sharp at any size.
#pragma once

#include <cairo.h>

#include <cstdint>
#include <functional>

#include "media/paint/Colour.h"
#include "media/paint/Geometry.h"
#include "media/paint/Plane.h"

namespace art {

using Drawing = std::function<void(cairo_t*)>;

double scaleOf(cairo_t* c);  // pixels for each unit
Area extentOf(cairo_t* c);   // the area that can be drawn on, in units

struct PixelBox {
    int left, top, columns, rows;
};

class Layer {
public:
    Layer(Area area, double scale);    // a picture on its own
    Layer(cairo_t* under, Area area);  // a layer that will be drawn on `under`, and has pixels of the same size
    Layer(PixelBox box, cairo_t* under);
    explicit Layer(cairo_t* under) : Layer(under, extentOf(under)) {}
    Layer(const Layer& other);
    Layer(Layer&& other) noexcept;
    Layer& operator=(Layer other) noexcept;
    ~Layer();

    operator cairo_t*() const { return c; }
    Layer blank() const;  // an empty layer of the same size and place

    // Draws the layer on `to`, in the place where the layer was created. If the coordinates of `to` have been moved
    // since then, the layer moves with them.
    void put(cairo_t* to, double strength = 1, cairo_operator_t how = CAIRO_OPERATOR_OVER) const;

    // Draws a layer of the same size on this one, pixel on pixel, whatever the coordinates are.
    void merge(const Layer& other, cairo_operator_t how = CAIRO_OPERATOR_OVER);
    void shift(int columns, int rows);                   // moves the picture to the right and down, in pixels
    void useUnits(const cairo_matrix_t& unitsToPixels);  // changes the coordinates, but not the pixels

    Plane coverage() const;
    double scale() const { return pixelsPerUnit; }
    int columns() const;
    int rows() const;
    std::uint32_t* row(int y);  // premultiplied ARGB; call `changed` after writing
    const std::uint32_t* row(int y) const;
    void changed();
    Point unitsAt(double column, double row) const;
    PixelBox boxOn(const Layer& other) const;  // this layer's place on the layer for which it was created

private:
    friend Layer coloured(const Plane&, const Layer&, Colour, double);
    Layer(const cairo_matrix_t& matrix, int columns, int rows);
    void place(const cairo_matrix_t& unitsToPixels);

    cairo_matrix_t matrix, back;  // from units to pixels, and from pixels to units
    double pixelsPerUnit;
    cairo_surface_t* surface;
    cairo_t* c;
};

// ---- light and shade around a layer

// Draws the layer's shape in one colour, blurred. A `gain` above 1 makes the shadow denser.
void shadow(cairo_t* to, const Layer& of, Colour colour, Point offset, double blur, double gain = 1,
            cairo_operator_t how = CAIRO_OPERATOR_OVER);
void innerShadow(Layer& layer, Colour colour, Point offset, double blur, double gain = 1);

// ---- changes to the whole layer

// Computes every pixel from its place in units. Set `add` if the layer will be drawn with CAIRO_OPERATOR_ADD.
void perPixel(Layer& layer, const std::function<Colour(double x, double y)>& colour, bool add = false);

void blur(Layer& layer, double radius);
void tint(Layer& layer, const Drawing& colours);  // paints only where the layer isn't transparent
void fade(Layer& layer, const Drawing& mask);     // keeps only what the mask covers
void grade(Layer& layer, double contrast, double saturation, double vignette);

Layer coloured(const Plane& coverage, const Layer& like, Colour colour, double gain = 1);
// Returns a white layer of all places that lie at least `by` inside the layer's outline.
Layer inset(const Layer& layer, double by);

}  // namespace art
