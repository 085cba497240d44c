// Outlines, paints and drawings as values, so that a part of a picture reads as one sentence:
//     figure.add(matter::fur, oval({75, 60}, 40, 30), down(30, 90, {0xffe0a0, 0x8a4a10}));
#pragma once

#include <string>
#include <vector>

#include "media/paint/Layer.h"

namespace art {

// ---------------------------------------------------------------- lines

struct LinePoint : Point {
    bool corner = false;  // true: the line bends sharply here; false: it is smooth

    LinePoint(double x, double y, bool corner = false) : Point{x, y}, corner(corner) {}
    LinePoint(Point at, bool corner = false) : Point(at), corner(corner) {}
};
constexpr bool corner = true;

// A line's points, written as {{10, 20}, {30, 40, corner}}, or as text: "10,20 30,40 |". In the text, a bar turns the
// point before it into a corner.
class Line : public std::vector<LinePoint> {
public:
    using vector::vector;
    Line(std::initializer_list<LinePoint> points) : vector(points) {}
    Line(const char* points);
};

Line joined(const std::vector<Line>& lines);  // joins the lines end to end, with a corner at every joint
Line mirrored(Line line, double axis);
Line edgeOf(const Area& area);  // the outline of the area
Line placesAlong(const Line& line, double spacing);  // points at even distances, including both ends

// ---------------------------------------------------------------- shapes

struct Shape {
    Drawing trace;  // adds a path to the cairo context, and changes nothing else

    void operator()(cairo_t* c) const { trace(c); }
};

Shape blob(Line line);      // closed; smooth except at corners
Shape curve(Line line);     // open; smooth except at corners
Shape facet(Line corners);  // closed, straight edges
Shape disc(Point centre, double radius);
Shape oval(Point centre, double rx, double ry, double turn = 0);
Shape ring(Point centre, double outer, double inner);
Shape arc(Point centre, double radius, double from, double to);  // open
Shape plate(double x, double y, double w, double h, double corner = 0);
Shape plate(const Area& area, double corner = 0);
Shape strand(Line spine, double widthAtRoot, double widthAtTip);
Shape wire(Line spine, double width);  // one width, with round ends
Shape leaf(Point stalk, Point tip, double halfWidth, double bend = 0);
Shape star(Point centre, int points, double outer, double inner, double turn = 0);
Shape heart(Point centre, double halfWidth);
Shape crescent(Point centre, double radius, double turn, double thickness);  // `thickness` is from 0 to 1

// Lines that run across a strand, bent like rings around it: wrinkles or growth rings.
Shape rungs(Line spine, double widthAtRoot, double widthAtTip, int count, double bow = .25);

Shape together(std::vector<Shape> shapes);  // overlapping shapes make no holes
Shape moved(Shape shape, Point by);
Shape turned(Shape shape, Point pivot, double angle);
Shape scaled(Shape shape, Point pivot, double x, double y);
Shape mirrored(Shape shape, double axis = 75);  // by default mirrors at the middle line of a reel's symbol

// ---------------------------------------------------------------- paints

struct Paint {
    Drawing choose;  // sets the colour of the cairo context, and changes nothing else

    Paint(Colour colour);
    Paint(std::uint32_t rgb, double alpha = 1) : Paint(Colour(rgb, alpha)) {}
    explicit Paint(Drawing choose) : choose(std::move(choose)) {}
    void operator()(cairo_t* c) const { choose(c); }
};

Paint along(Point from, Point to, Tones tones);
Paint down(double top, double bottom, Tones tones);
Paint glazed(double top, double bottom, const Hue& hue);
Paint around(Point centre, double radius, Tones tones);
Paint around(Point centre, double inner, double outer, Tones tones);
Paint around(Point focus, Point centre, double radius, Tones tones);
Paint fading(Point centre, double radius, Colour colour);  // full colour in the centre, transparent at the radius

// ---------------------------------------------------------------- drawings

Drawing painted(Shape shape, Paint paint, Drawing details = {});  // details are cut off at the shape's edge
Drawing drawn(Shape line, Paint paint, double width);             // round ends and joints
Drawing filled(Paint paint);                                      // covers everything
Drawing clipped(Shape to, Drawing drawing);
Drawing added(Drawing light);  // the light is added to the colours below it, instead of covering them
// If `zoomY` is 0, it is the same as `zoomX`.
Drawing placed(Drawing drawing, Point at, double zoomX = 1, double zoomY = 0);
Drawing mirrored(Drawing drawing, double axis = 75);
Drawing all(std::vector<Drawing> drawings);

}  // namespace art
