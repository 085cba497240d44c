// A transparent sheet to draw on. Everything is drawn through a cairo context, whose matrix says where the units
// lie and how many pixels they have; so nothing needs to be told its scale, and all is sharp at any size.
#pragma once

#include <cairo.h>

#include <cstdint>
#include <functional>

#include "media/paint/Colour.h"
#include "media/paint/Geometry.h"
#include "media/paint/Plane.h"

namespace art {

using Drawing = std::function<void(cairo_t*)>;

double scaleOf(cairo_t* c);  // pixels a unit
Area extentOf(cairo_t* c);   // what can be drawn on, in units

struct PixelBox {
    int left, top, columns, rows;
};

class Layer {
public:
    Layer(Area area, double scale);    // a picture of its own
    Layer(cairo_t* under, Area area);  // to be put on `under`, pixel on pixel
    Layer(PixelBox box, cairo_t* under);
    explicit Layer(cairo_t* under) : Layer(under, extentOf(under)) {}
    Layer(const Layer& other);
    Layer(Layer&& other) noexcept;
    Layer& operator=(Layer other) noexcept;
    ~Layer();

    operator cairo_t*() const { return c; }
    Layer blank() const;  // an empty one of the same extent

    // Puts the layer where it was drawn, or wherever the units of `to` have been moved since.
    void put(cairo_t* to, double strength = 1, cairo_operator_t how = CAIRO_OPERATOR_OVER) const;

    // Puts a sheet of the same extent upon this one, pixel on pixel, whatever has happened to the units since.
    void merge(const Layer& other, cairo_operator_t how = CAIRO_OPERATOR_OVER);
    void shift(int columns, int rows);                  // moves the picture to the right and down, in pixels
    void measure(const cairo_matrix_t& unitsToPixels);  // the same pixels in other units

    Plane coverage() const;
    double scale() const { return pixelsPerUnit; }
    int columns() const;
    int rows() const;
    std::uint32_t* row(int y);  // premultiplied ARGB; call `changed` after writing
    const std::uint32_t* row(int y) const;
    void changed();
    Point unitsAt(double column, double row) const;
    PixelBox boxOn(const Layer& other) const;  // its place on the sheet that it was made for

private:
    friend Layer coloured(const Plane&, const Layer&, Colour, double);
    Layer(const cairo_matrix_t& matrix, int columns, int rows);
    void place(const cairo_matrix_t& unitsToPixels);

    cairo_matrix_t matrix, back;  // from units to pixels, and from those to units
    double pixelsPerUnit;
    cairo_surface_t* surface;
    cairo_t* c;
};

// ---- light and shade that a layer throws

// The layer's outline in one colour, blurred; `gain` above 1 makes it fuller.
void shadow(cairo_t* to, const Layer& of, Colour colour, Point offset, double blur, double gain = 1,
            cairo_operator_t how = CAIRO_OPERATOR_OVER);
void innerShadow(Layer& layer, Colour colour, Point offset, double blur, double gain = 1);

// ---- changes to the whole layer

// Computes every pixel from its place in units. With `add` the layer is meant for CAIRO_OPERATOR_ADD.
void perPixel(Layer& layer, const std::function<Colour(double x, double y)>& colour, bool add = false);

void blur(Layer& layer, double radius);
void tint(Layer& layer, const Drawing& colours);  // paints only where something is
void fade(Layer& layer, const Drawing& mask);     // keeps what the mask covers
void grade(Layer& layer, double contrast, double saturation, double vignette);

Layer coloured(const Plane& coverage, const Layer& like, Colour colour, double gain = 1);
Layer inset(const Layer& layer, double by);  // what lies further than `by` inside its outline, in white

}  // namespace art
