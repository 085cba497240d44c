// The studio: shapes, paints and kinds of matter, in words.
// A picture is a list of parts; each part says what it is made of, its shape and its paint.
#pragma once

#include "media/parts/Controls.h"

namespace lobby {

using namespace art;

struct Size { double w, h; };

using Shape = Draw;                   // traces a path
using Paint = Draw;                   // chooses what fills it
using Tones = std::vector<uint32_t>;  // 0xRRGGBB, at even distances

// Points on a smooth line: a list, or a text such as "10,20 30,40".
struct Run : std::vector<P> {
    using std::vector<P>::vector;
    Run(const char* text);
};

// 0 is up, then clockwise.
inline P polar(double angle, double distance) { return {distance * std::sin(angle), -distance * std::cos(angle)}; }
inline P operator+(P a, P b) { return {a.x + b.x, a.y + b.y}; }
inline P operator*(P a, double by) { return {a.x * by, a.y * by}; }

// ---- shapes
Shape outline(const std::string& points);            // closed and smooth, but for the points followed by a bar
Shape blob(Run points);                              // closed and smooth all round
Shape cut(std::vector<Run> runs);                    // closed; two runs meet in a corner
Shape facet(Run corners);                            // closed, straight edges
Shape disc(P centre, double radius);
Shape oval(P centre, double rx, double ry, double turn = 0);
Shape ring(P centre, double outer, double inner);
Shape plate(double x, double y, double w, double h, double corner);
Shape limb(Run spine, double from, double to);       // a line whose width changes from one end to the other
Shape blade(P from, P to, double width, double bend = 0);
Shape spark(P centre, int points, double outer, double inner, double turn = 0);
Shape wire(Run spine, double width);                 // round ends, one width
Shape line(Run points);                              // open, for `stroke`
Shape lettering(std::string text, Font font, P middle);
Shape together(std::vector<Shape> shapes);
Shape moved(P by, Shape shape);
Shape turned(double angle, P about, Shape shape);
Shape scaled(double x, double y, P about, Shape shape);
Shape mirrored(double axis, Shape shape);

// ---- paints
Paint plain(uint32_t colour, double alpha = 1);
Paint plain(C colour);
Paint along(P from, P to, Tones tones);
Paint down(double top, double bottom, Tones tones);
Paint down(double top, double bottom, Stops colours);
Paint glazed(double top, double bottom, const Hue& hue);   // from its light to its deep tone
Paint round(P centre, double radius, Tones tones);
Paint round(P centre, double radius, Stops colours);
Paint fading(P centre, double radius, C colour);     // full in the centre, nothing at the radius

void fill(cairo_t* c, const Shape& shape, const Paint& paint);
void stroke(cairo_t* c, const Shape& line, const Paint& paint, double width);
void clipped(cairo_t* c, const Shape& to, const Draw& draw);
void added(cairo_t* c, const Draw& light);           // light adds up instead of covering

// ---- matter
namespace metal {
extern const Stops& gold;
extern const Stops silver, steel, bronze, copper, roseGold, brass;
}

namespace matter {
extern const Mat skin, cloth, hide, wood, stone, petal, enamel, gem, porcelain, paper, doll;
Mat lacquer(double edge);                            // flat, with a round edge of that width
// The paint of a metal part tints it; without one it has the metal's own colour.
Mat cast(const Stops& metal);                        // rounded all over
Mat forged(const Stops& metal, double edge);         // flat, with a round edge of that width
Mat chased(const Stops& metal, double edge);         // flat, with a sharp slope of that width
}

class Picture : public Figure {
public:
    using Figure::Figure;

    // `detail` is drawn inside the part before the light falls on it.
    void add(const Mat& of, const Shape& shape, const Paint& paint, const Draw& detail = {});
    void add(const Mat& metal, const Shape& shape);
    // The part and its mirror image about the middle line.
    void twins(const Mat& of, const Shape& shape, const Paint& paint, const Draw& detail = {});
    void twins(const Mat& metal, const Shape& shape);

    void mark(const Shape& shape, const Paint& paint, double blur = 0);   // flat, as if painted on
    void twinMarks(const Draw& draw);                                     // what it paints, and its mirror image
    void glow(P centre, double radius, C colour);                         // light on what is there
    void lamp(P centre, double radius, C colour);                         // shines past the picture's edge
    void stamp(const Draw& draw);                                         // a finished thing, without its drop shadow

    Layer finished(C line, double width = 1.1);                           // with a dark line around it

private:
    struct Lamp { P centre; double radius; C colour; };
    std::vector<Lamp> lamps;  // lit last, so that the dark line doesn't frame their light
};

// ---- sizes
// Draws a picture that is laid out for `made` at another size: as large as it fits, sharp, in the middle.
Layer atSize(Size made, Size wanted, const std::function<Layer()>& draw);
Layer sheet(Size size);
void place(cairo_t* to, const Layer& picture, P at, double dropShadow = 0);
// The size at which the text is no wider than `room`.
Font fitted(const std::string& text, Font font, double room);

// Even random numbers that are the same on every run.
class Dice {
public:
    explicit Dice(unsigned seed) : source(seed) {}
    double between(double low, double high) { return low + (high - low) * unit(source); }

private:
    std::mt19937 source;
    std::uniform_real_distribution<double> unit{0, 1};
};

}  // namespace lobby
