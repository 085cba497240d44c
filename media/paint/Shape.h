// Outlines and fills as values, so that a part of a picture reads as one sentence:
//     figure.part(matter::fur(), painted(oval({75, 60}, 40, 30), down(30, 90, {{0, sand}, {1, umber}})));
#pragma once
#include "media/paint/Toolkit.h"

namespace art {

using Shape = Draw;  // adds a path, nothing else
using Tone = Draw;   // sets the colour source, nothing else

struct Node {
    double x = 0, y = 0;
    bool corner = false;  // the outline breaks here instead of flowing through

    Node() = default;
    Node(double x, double y, bool corner = false) : x(x), y(y), corner(corner) {}
    Node(P at, bool corner = false) : x(at.x), y(at.y), corner(corner) {}
};
constexpr bool corner = true;

P polar(P centre, double angle, double distance);
P between(P a, P b, double t);
double angleOf(P from, P to);
double distance(P a, P b);

Shape blob(std::vector<Node> nodes);             // closed, smooth but for its corners
Shape curve(std::vector<Node> nodes);            // the same, open
Shape facet(std::vector<P> corners);             // closed, straight edges
Shape oval(P centre, double rx, double ry, double turn = 0);
Shape disc(P centre, double radius);
Shape plate(double x, double y, double w, double h, double rounding);
Shape strand(std::vector<P> spine, double widthAtRoot, double widthAtTip);
Shape leafShape(P stalk, P tip, double halfWidth, double bend = 0);
Shape crescent(P centre, double radius, double turn, double thickness);  // thickness 0 to 1
Shape heart(P centre, double halfWidth);
Shape starShape(P centre, int points, double outer, double inner, double turn = 0);

// Lines across a strand, bowed like rings around it: wrinkles, segments, growth rings.
Shape rungs(std::vector<P> spine, double widthAtRoot, double widthAtTip, int count, double bow = .25);

Shape together(std::vector<Shape> shapes);
Shape mirrored(Shape shape, double axis = 75);
Shape turned(Shape shape, P pivot, double angle);
Shape scaled(Shape shape, P pivot, double sx, double sy);
Shape moved(Shape shape, double dx, double dy);

Tone plain(C colour);
Tone down(double top, double bottom, Stops stops);
Tone along(P from, P to, Stops stops);
Tone around(P centre, double radius, Stops stops);

Draw painted(Shape shape, Tone tone, Draw details = {});  // details are cut off at the shape's edge
Draw drawn(Shape line, C colour, double width);           // round caps and joins
Draw all(std::vector<Draw> drawings);

// Light on top of what is there: a soft spot, and the blurred glow of a shape.
void shine(Figure& figure, P centre, double radius, C colour);
void glow(Figure& figure, const Shape& shape, C colour, double spread);
void halo(Figure& figure, P centre, double radius, const Stops& stops);  // behind everything drawn so far

}  // namespace art
