// A picture of one thing, such as an animal or a chest. It is put together from back to front out of parts that are
// lit.
#pragma once

#include "media/paint/Form.h"
#include "media/paint/Matter.h"
#include "media/paint/Shape.h"

namespace art {

class Figure {
public:
    explicit Figure(cairo_t* under) : Figure(under, extentOf(under)) {}
    Figure(cairo_t* under, Area area);
    Figure(cairo_t* under, const Size& size) : Figure(under, Area{0, 0, size.w, size.h}) {}

    // Adds a part. `details` are drawn on the part before it is lit.
    void add(const Matter& of, const Shape& shape, const Paint& paint = white, const Drawing& details = {});
    void add(const Matter& of, const Drawing& drawing);  // adds several shapes and colours as one piece
    void lay(const Layer& part, const Matter& of = {});  // adds a part that is already lit
    void lay(const Figure& group);                       // adds parts that were put together on another figure
    // Adds a part that is already lit, with its heights in pixels.
    void lay(const Layer& part, const Plane& relief, const Matter& of);

    // Adds a part and its mirror image on the other side of the middle line.
    void addPair(const Matter& of, const Shape& shape, const Paint& paint = white, const Drawing& details = {});

    // Draws something flat, as if painted on the figure.
    void mark(const Drawing& drawing) { smudge(drawing, 0); }
    void mark(const Shape& shape, const Paint& paint) { mark(painted(shape, paint)); }
    void smudge(const Drawing& drawing, double blur);
    void smudge(const Shape& shape, const Paint& paint, double blur) { smudge(painted(shape, paint), blur); }

    void markPair(const Drawing& drawing);
    // Adds a finished drawing without its shadow, so that the figure's outline can go around the drawing.
    void stamp(const Drawing& drawing);

    // Adds light to the parts that are drawn already, but not to the space around them.
    void shine(const Drawing& light, double blur = 0);
    void shine(Point centre, double radius, Colour colour);

    // A lamp whose light also falls on the space around the figure. The light is drawn by `outline`.
    void lamp(Point centre, double radius, Colour colour);
    void halo(Point centre, double radius, const Tones& tones);  // lies behind everything drawn so far
    void outline(Colour colour, double width = 1.1);             // draws a line around the whole figure; call it last

    // Moves and enlarges everything that is drawn from now on: the part of the picture that begins at `corner` and is
    // `width` units wide fills the canvas.
    void view(Point corner, double width);
    void view() { canvas.useUnits(units); }  // returns to the original units

    // Draws on a new layer that is no larger than the drawing.
    Layer alone(const Drawing& drawing, double margin = 0) const;

    Layer canvas;
    Light light;
    struct {
        double blur = 2.2, strength = .4;
        Point offset{1.2, 2.2};
    } contact;  // the shadow that a part throws on the parts below

private:
    void darkenAround(const Layer& part);  // darkens the figure around the new part
    double axis() const { return extentOf(canvas).middle().x; }  // x of the vertical middle line

    cairo_matrix_t units;
    struct Lamp {
        Point centre;
        double radius;
        Colour colour;
    };
    std::vector<Lamp> lamps;
    Form form;
};

// Draws something that was designed for the size `made`, as large as possible, in the middle of `wanted`.
void fit(cairo_t* c, Size made, Size wanted, const Drawing& draw);

// Draws a finished figure or picture with a shadow `drop` units below it.
void place(cairo_t* c, const Layer& picture, double drop = 0);

}  // namespace art
