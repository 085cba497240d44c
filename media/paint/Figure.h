// A thing made of lit parts, laid one upon the other from back to front.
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

    // One part: what it is made of, its outline, its paint, and what is drawn on it before the light falls.
    void add(const Matter& of, const Shape& shape, const Paint& paint = white, const Drawing& details = {});
    void add(const Matter& of, const Drawing& drawing);  // several shapes and colours as one piece
    void lay(const Layer& part, const Matter& of = {});  // a part that was lit elsewhere
    void lay(const Figure& group);                       // parts that were put together on a figure of their own
    void lay(const Layer& part, const Plane& relief, const Matter& of);  // a part that was lit elsewhere, with its heights in pixels

    // The part and its mirror image about the middle line.
    void twins(const Matter& of, const Shape& shape, const Paint& paint = white, const Drawing& details = {});

    // Without relief, as if painted on.
    void mark(const Drawing& drawing) { smudge(drawing, 0); }
    void mark(const Shape& shape, const Paint& paint) { mark(painted(shape, paint)); }
    void smudge(const Drawing& drawing, double blur);
    void smudge(const Shape& shape, const Paint& paint, double blur) { smudge(painted(shape, paint), blur); }

    void twinMarks(const Drawing& drawing);
    // A finished drawing, whose own shadow is left out, so that the figure's outline can go around it.
    void stamp(const Drawing& drawing);

    // Light on what is there, never beside it.
    void shine(const Drawing& light, double blur = 0);
    void shine(Point centre, double radius, Colour colour);

    void lamp(Point centre, double radius, Colour colour);       // shines past the edge; drawn by `outline`
    void halo(Point centre, double radius, const Tones& tones);  // behind everything drawn so far
    void outline(Colour colour, double width = 1.1);             // a line around it all; the last thing to do

    // Moves and zooms the whole drawing: `width` units from `corner` on now fill the canvas.
    void view(Point corner, double width);
    void view() { canvas.measure(units); }  // back to the units that the canvas began with

    // A drawing in a layer no larger than itself.
    Layer alone(const Drawing& drawing, double margin = 0) const;

    Layer canvas;
    Light light;
    struct {
        double blur = 2.2, strength = .4;
        Point offset{1.2, 2.2};
    } contact;  // the shadow of a part on those below

private:
    void touch(const Layer& part);  // darkens what lies around it
    double axis() const { return extentOf(canvas).middle().x; }  // the middle line

    cairo_matrix_t units;
    struct Lamp {
        Point centre;
        double radius;
        Colour colour;
    };
    std::vector<Lamp> lamps;
    Form form;
};

// Draws what is laid out for `made` as large as it fits into `wanted`, in its middle.
void fit(cairo_t* c, Size made, Size wanted, const Drawing& draw);

// Lays a finished figure or picture down, with a shadow `drop` units below it.
void place(cairo_t* c, const Layer& picture, double drop = 0);

}  // namespace art
