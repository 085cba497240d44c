/*
 * Builds outlines, colours and pictures as small functions that run later on a cairo context. A
 * Shape adds a path in the current coordinates, a Paint sets the colour source, and a Drawing such
 * as `painted` or `drawn` brings both together and paints. Lines of points become smooth curves,
 * strands or rows of places. Each result holds copies of its inputs, so it can be kept, reused and
 * nested in another one. Shapes don't clear the path, so the drawings call `cairo_new_path` before
 * they trace one.
 */
#include "media/paint/Shape.h"

#include <array>
#include <sstream>

namespace art {

// ---------------------------------------------------------------- lines

Line::Line(const char* points) {
    // Words are split at spaces, so "0,0 4,2 | 8,0" gives three points, and the second one is a
    // corner. The bar needs spaces around it and a point before it, since it marks the point read
    // last. `std::stod` throws if a word doesn't begin with a number.
    std::istringstream words(points);
    for (std::string word; words >> word;) {
        if (word == "|") {
            back().corner = true;
            continue;
        }
        const std::size_t comma = word.find(',');
        emplace_back(std::stod(word.substr(0, comma)), std::stod(word.substr(comma + 1)));
    }
}

// Puts lines end to end and makes every joint a corner. Needs at least one line, and no line may
// be empty.
Line joined(const std::vector<Line>& lines) {
    Line result;
    // Looks at the end of `result` as it is at the moment of the call, so it must be asked before
    // the next line is inserted.
    auto meets = [&](Point at) { return !result.empty() && distance(result.back(), at) < 1e-9; };
    for (const Line& line : lines) {
        const bool again = meets(line.front());
        if (!result.empty()) result.back().corner = true;
        const std::size_t joint = result.size();
        // If the line begins where the last one ended, `again` counts as 1 and skips the doubled
        // point. Otherwise both points stay, and a straight or curved piece bridges the gap
        // between two corners.
        result.insert(result.end(), line.begin() + again, line.end());
        if (!again) result[joint].corner = true;
    }
    result.back().corner = true;
    // A round trip ends on its first point. The copy is dropped because a closed outline returns
    // to the start by itself, and a piece of length 0 would have no direction.
    if (meets(result.front())) result.pop_back();
    return result;
}

// The points keep their order, so an outline that ran clockwise now runs anticlockwise. With the
// axis at 10, x = 3 becomes 17.
Line mirrored(Line line, double axis) {
    for (LinePoint& node : line) node.x = 2 * axis - node.x;
    return line;
}

// A point between `b` and `c` on a curve through all four points.
static Point through(Point a, Point b, Point c, Point d, double t) {
    // A Catmull-Rom curve: t = 0 gives exactly `b` and t = 1 exactly `c`. The slope at `b` is half
    // the way from `a` to `c`, so neighbouring pieces meet without a kink.
    auto mixed = [=](double a, double b, double c, double d) {
        return .5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
    };
    return {mixed(a.x, b.x, c.x, d.x), mixed(a.y, b.y, c.y, d.y)};
}

static Point onSpine(const Line& spine, double t) {
    const int last = int(spine.size()) - 1, piece = std::clamp(int(t * last), 0, std::max(0, last - 1));
    auto at = [&](int i) { return spine[std::size_t(std::clamp(i, 0, last))]; };
    return through(at(piece - 1), at(piece), at(piece + 1), at(piece + 2), t * last - piece);
}

// ---------------------------------------------------------------- shapes

static Point headed(Point from, Point to) { return (to - from) * (1 / (distance(from, to) + 1e-9)); }

// The direction of a line at one of its points. The nearer neighbour counts more, so that uneven distances between
// points make no bulges.
static Point heading(const LinePoint& before, const LinePoint& at, const LinePoint& after) {
    const double back = distance(before, at) + 1e-9, ahead = distance(at, after) + 1e-9;
    // With the neighbours 1 and 3 away, the near step is multiplied by 3 and the far one by 1/3.
    // Their lengths become 3 and 1, so the near one has three times the weight.
    return headed({0, 0}, (at - before) * (ahead / back) + (after - at) * (back / ahead));
}

static void trace(cairo_t* c, const Line& line, bool closed) {
    const int count = int(line.size());
    // In a closed line the index wraps round, so the last piece leads back to the first point.
    // Adding `count` keeps the remainder from being negative for i = -1. In an open line the index
    // stops at the ends.
    auto node = [&](int i) { return line[std::size_t(closed ? (i + count) % count : std::clamp(i, 0, count - 1))]; };
    cairo_move_to(c, line[0].x, line[0].y);
    for (int i = 0; i < (closed ? count : count - 1); i++) {
        const LinePoint a = node(i), b = node(i + 1);
        const bool starts = !closed && i == 0, ends = !closed && i == count - 2;
        // The handles of the curve are about a third as long as the piece of line between two points. Longer ones would
        // make loops where points lie close together.
        const double handle = distance(a, b) * .36;
        // At a corner or a free end the handle points straight at the other point. A piece between
        // two corners therefore becomes a straight line.
        const Point leave = a + (a.corner || starts ? headed(a, b) : heading(node(i - 1), a, b)) * handle;
        const Point arrive = b - (b.corner || ends ? headed(a, b) : heading(a, b, node(i + 2))) * handle;
        cairo_curve_to(c, leave.x, leave.y, arrive.x, arrive.y, b.x, b.y);
    }
    if (closed) cairo_close_path(c);
}

Shape blob(Line line) {
    return {[line = std::move(line)](cairo_t* c) { trace(c, line, true); }};
}

Shape curve(Line line) {
    return {[line = std::move(line)](cairo_t* c) { trace(c, line, false); }};
}

static void straight(cairo_t* c, const std::vector<Point>& corners, bool closed) {
    // Without a current point, cairo treats the first `cairo_line_to` as a move. Otherwise a line
    // would lead here from whatever was traced before.
    cairo_new_sub_path(c);
    for (Point corner : corners) cairo_line_to(c, corner.x, corner.y);
    if (closed) cairo_close_path(c);
}

Shape facet(Line corners) {
    return {[points = std::vector<Point>(corners.begin(), corners.end())](cairo_t* c) { straight(c, points, true); }};
}

Shape disc(Point centre, double radius) { return oval(centre, radius, radius); }

// Traces the path while the coordinates are changed by `change`. The path keeps its place when the old coordinates are
// restored.
static void traceUnder(cairo_t* c, const cairo_matrix_t& change, const Drawing& trace) {
    cairo_matrix_t before;
    cairo_get_matrix(c, &before);
    cairo_transform(c, &change);
    trace(c);
    cairo_set_matrix(c, &before);
}

static Shape under(Shape shape, const cairo_matrix_t& change) {
    return {[shape = std::move(shape), change](cairo_t* c) { traceUnder(c, change, shape.trace); }};
}

Shape oval(Point centre, double rx, double ry, double turn) {
    const double s = std::sin(turn), k = std::cos(turn);
    // The order is xx, yx, xy, yy, x, y. The unit circle is first stretched, then turned, then
    // moved to the centre. Neither radius may be 0, because cairo rejects a matrix that can't be
    // inverted and the context stays in an error state.
    const cairo_matrix_t place{k * rx, s * rx, -s * ry, k * ry, centre.x, centre.y};
    return {[place](cairo_t* c) {
        traceUnder(c, place, [](cairo_t* c) {
            cairo_new_sub_path(c);
            cairo_arc(c, 0, 0, 1, 0, 2 * pi);
            cairo_close_path(c);
        });
    }};
}

Shape ring(Point centre, double outer, double inner) {
    return {[=](cairo_t* c) {
        cairo_new_sub_path(c);
        cairo_arc(c, centre.x, centre.y, outer, 0, 2 * pi);
        cairo_close_path(c);
        cairo_new_sub_path(c);
        // The inner circle runs the other way, so the windings cancel out and a fill leaves the
        // hole empty.
        cairo_arc_negative(c, centre.x, centre.y, inner, 2 * pi, 0);
        cairo_close_path(c);
    }};
}

// An open piece, meant for a stroke. Angles grow clockwise, since y points down, and cairo adds
// full turns to `to` while it is less than `from`.
Shape arc(Point centre, double radius, double from, double to) {
    return {[=](cairo_t* c) {
        cairo_new_sub_path(c);
        cairo_arc(c, centre.x, centre.y, radius, from, to);
    }};
}

Shape plate(double x, double y, double w, double h, double corner) {
    // A corner can't be rounder than half the shorter side: a plate of 10 by 4 with corner 5 gets
    // 2. The arcs need no lines between them, because cairo joins each one to the end of the last.
    const double r = std::max(0., std::min({corner, w / 2, h / 2}));
    return {[=](cairo_t* c) {
        cairo_new_sub_path(c);
        cairo_arc(c, x + w - r, y + r, r, -pi / 2, 0);
        cairo_arc(c, x + w - r, y + h - r, r, 0, pi / 2);
        cairo_arc(c, x + r, y + h - r, r, pi / 2, pi);
        cairo_arc(c, x + r, y + r, r, pi, 1.5 * pi);
        cairo_close_path(c);
    }};
}

Shape plate(const Area& area, double corner) { return plate(area.x, area.y, area.w, area.h, corner); }

// The outline of a strand along `spine`, whose width changes from root to tip.
static std::vector<Point> edgesOf(const Line& spine, double widthAtRoot, double widthAtTip) {
    const int last = (int(spine.size()) - 1) * 8;  // a curve gets eight straight pieces between two of its points
    std::vector<Point> middle, edge;
    for (int i = 0; i <= last; i++) middle.push_back(onSpine(spine, double(i) / last));
    auto beside = [&](int i, double side) {
        // The direction is taken from the point before to the point after, so both sides bend
        // evenly. At the ends the point itself replaces the missing one.
        const Point along = headed(middle[std::size_t(std::max(0, i - 1))], middle[std::size_t(std::min(last, i + 1))]);
        const double half = lerp(widthAtRoot, widthAtTip, double(i) / last) / 2 * side;
        return middle[std::size_t(i)] + Point{-along.y * half, along.x * half};
    };
    for (int i = 0; i <= last; i++) edge.push_back(beside(i, 1));
    for (int i = last; i >= 0; i--) edge.push_back(beside(i, -1));
    return edge;
}

Shape strand(Line spine, double widthAtRoot, double widthAtTip) {
    // The outline is computed once, when the shape is made, and not at each trace.
    return {[edge = edgesOf(spine, widthAtRoot, widthAtTip)](cairo_t* c) { straight(c, edge, true); }};
}

Shape wire(Line spine, double width) {
    // The discs make the ends round. They overlap the strand, which is why the parts go through
    // `together`.
    return together({strand(spine, width, width), disc(spine.front(), width / 2), disc(spine.back(), width / 2)});
}

Shape leaf(Point stalk, Point tip, double halfWidth, double bend) {
    // `stalk` and `tip` must differ, because their distance is a divisor.
    const Point direction = tip - stalk, across = Point{-direction.y, direction.x} * (1 / distance(stalk, tip));
    auto at = [=](double t, double aside) { return stalk + direction * t + across * aside; };
    // These are handles, which the curve doesn't touch. Without a bend, each side swells to about
    // .58 of `halfWidth`. The bend is added with the same sign on both sides, so it curves the
    // whole leaf instead of widening it.
    const Point right = at(.12, halfWidth * .75 + bend), farRight = at(.7, halfWidth * .8 + bend);
    const Point left = at(.12, -halfWidth * .75 + bend), farLeft = at(.7, -halfWidth * .8 + bend);
    return {[=](cairo_t* c) {
        cairo_move_to(c, stalk.x, stalk.y);
        cairo_curve_to(c, right.x, right.y, farRight.x, farRight.y, tip.x, tip.y);
        cairo_curve_to(c, farLeft.x, farLeft.y, left.x, left.y, stalk.x, stalk.y);
        cairo_close_path(c);
    }};
}

Shape star(Point centre, int points, double outer, double inner, double turn) {
    Line corners;
    // Outer and inner corners take turns, beginning with an outer one. Five points make ten
    // corners, 36 degrees apart.
    for (int i = 0; i < 2 * points; i++)
        corners.push_back(centre + dial(turn + i * pi / points, i & 1 ? inner : outer));
    return facet(corners);
}

Shape heart(Point centre, double halfWidth) {
    return {[=](cairo_t* c) {
        const double s = halfWidth, x = centre.x, y = centre.y;
        // Starts in the notch and runs clockwise by way of the lower tip. The left half repeats
        // the numbers of the right half with x reversed, so a change must be made in both. Above
        // and below the widest place the handles lie straight up and down, which keeps the sides
        // smooth.
        cairo_move_to(c, x, y - s * .42);
        cairo_curve_to(c, x + s * .22, y - s * 1.02, x + s, y - s * .98, x + s, y - s * .28);
        cairo_curve_to(c, x + s, y + s * .28, x + s * .3, y + s * .62, x, y + s);
        cairo_curve_to(c, x - s * .3, y + s * .62, x - s, y + s * .28, x - s, y - s * .28);
        cairo_curve_to(c, x - s, y - s * .98, x - s * .22, y - s * 1.02, x, y - s * .42);
        cairo_close_path(c);
    }};
}

Shape crescent(Point centre, double radius, double turn, double thickness) {
    // `thickness` is a share of the diameter. With radius 10 and thickness .25, `inner` is 5 and
    // the moon is about 5 wide in the middle. At .5 the inner side is straight, which gives a half
    // moon; above that it bulges outwards.
    const double inner = radius * (1 - 2 * thickness);
    Shape moon{[=](cairo_t* c) {
        cairo_new_sub_path(c);
        cairo_arc(c, 0, 0, radius, -pi / 2, pi / 2);
        // The middle of such a curve reaches three quarters of its handles, and 1.3 * .75 is about
        // 1. So the curve passes close to `inner`.
        cairo_curve_to(c, inner * 1.3, radius * .62, inner * 1.3, -radius * .62, 0, -radius);
        cairo_close_path(c);
    }};
    // The moon is traced around the origin, so it must be turned before it is moved.
    return moved(turned(moon, {0, 0}, turn), centre);
}

Shape rungs(Line spine, double widthAtRoot, double widthAtTip, int count, double bow) {
    return {[=](cairo_t* c) {
        for (int i = 1; i <= count; i++) {
            // Dividing by `count + 1` leaves both ends of the spine free: three rungs lie at .25,
            // .5 and .75.
            const double t = double(i) / (count + 1), half = lerp(widthAtRoot, widthAtTip, t) / 2;
            const double heading = angleOf(onSpine(spine, t - .01), onSpine(spine, t + .01));
            // Both handles shift along the spine by this much, and the middle of the rung follows
            // by three quarters of it. With half = 4 and bow = .5 the handles move by 4 and the
            // middle by 3. A negative bow bends the rungs the other way.
            const Point middle = onSpine(spine, t), pull = polar({0, 0}, heading, half * bow * 2);
            const Point left = polar(middle, heading - pi / 2, half), right = polar(middle, heading + pi / 2, half);
            const Point first = between(left, right, .3) + pull, second = between(left, right, .7) + pull;
            cairo_move_to(c, left.x, left.y);
            cairo_curve_to(c, first.x, first.y, second.x, second.y, right.x, right.y);
        }
    }};
}

// ---------------------------------------------------------------- shapes made of others

namespace {

// One unbroken run of straight pieces. `closed` tells whether cairo had closed it, so that it can
// be traced again in the same way.
struct Contour {
    std::vector<Point> points;
    bool closed = false;
};

// Replaces the current path of `c`, so a caller who still needs that path must copy it first. How
// many points a curve gets depends on the tolerance and the scale of the context.
std::vector<Contour> contoursOf(cairo_t* c, const Shape& shape) {
    cairo_new_path(c);
    shape(c);
    cairo_path_t* path = cairo_copy_path_flat(c);
    std::vector<Contour> contours;
    // A step is a header followed by its points, and `length` counts both. In a flat path, moves
    // and lines have one point each, in `step[1]`, and a close has none. Cairo may put a move
    // after a close, so a contour can consist of a single point.
    for (int i = 0; i < path->num_data; i += path->data[i].header.length) {
        const cairo_path_data_t* step = path->data + i;
        if (step->header.type == CAIRO_PATH_MOVE_TO) contours.emplace_back();
        if (step->header.type == CAIRO_PATH_CLOSE_PATH)
            contours.back().closed = true;
        else
            contours.back().points.push_back({step[1].point.x, step[1].point.y});
    }
    cairo_path_destroy(path);
    return contours;
}

// Gives twice the area, with a sign: positive if the points run clockwise on the screen, where y
// points down. The unit square 0,0 1,0 1,1 0,1 gives 2. A single point gives 0.
double areaOf(const Contour& contour) {
    double area = 0;
    for (std::size_t i = 0; i < contour.points.size(); i++) {
        const Point a = contour.points[i], b = contour.points[(i + 1) % contour.points.size()];
        area += a.x * b.y - b.x * a.y;
    }
    return area;
}

}  // namespace

Line edgeOf(const Area& area) {
    const double right = area.x + area.w, foot = area.y + area.h;
    // The first corner is repeated at the end, so that the line also covers the fourth side when
    // it is used as an open one.
    return {{area.x, area.y, corner}, {right, area.y, corner}, {right, foot, corner}, {area.x, foot, corner}, {area.x, area.y, corner}};
}

Line placesAlong(const Line& line, double spacing) {
    // The context only serves to flatten the curve; nothing is painted.
    cairo_t* c = cairo_create(cairo_recording_surface_create(CAIRO_CONTENT_ALPHA, nullptr));
    cairo_set_tolerance(c, .02);
    // Cairo turns the curve into short straight pieces.
    const std::vector<Point> points = contoursOf(c, curve(line)).front().points;
    // The context holds its own reference to the surface, so the one from the creation is released
    // here. This must come first, while the context can still be asked for its surface.
    cairo_surface_destroy(cairo_get_target(c));
    cairo_destroy(c);
    double length = 0;
    for (std::size_t i = 1; i < points.size(); i++) length += distance(points[i - 1], points[i]);
    // The spacing is adjusted so that a place falls on both ends. A length of 10 with spacing 3
    // gives three steps of 3.33 and thus four places. `spacing` must be greater than 0.
    const double pieces = std::max(1., std::round(length / spacing)), step = length / pieces;
    Line places{points.front()};
    double walked = 0;
    for (std::size_t i = 1; i < points.size(); i++) {
        const double piece = distance(points[i - 1], points[i]);
        // `places.size()` is also the number of the next place, so its distance from the start is
        // `step` times that. One long piece can hold several places. The small allowance keeps
        // rounding errors from losing the last one.
        while (double(places.size()) <= pieces && walked + piece >= step * double(places.size()) - 1e-6)
            places.push_back(
                between(points[i - 1], points[i], piece > 0 ? (step * double(places.size()) - walked) / piece : 1));
        walked += piece;
    }
    return places;
}

// A fill would leave holes where a clockwise and an anticlockwise outline overlap. So all outlines are turned to run
// clockwise.
Shape together(std::vector<Shape> shapes) {
    return {[shapes = std::move(shapes)](cairo_t* c) {
        // `contoursOf` clears the path, so whatever the caller has traced so far is saved here and
        // put back before the new outlines are added.
        cairo_path_t* before = cairo_copy_path(c);
        std::vector<Contour> all;
        for (const Shape& shape : shapes) {
            std::vector<Contour> contours = contoursOf(c, shape);
            double area = 0;
            // The sum over the whole shape decides, and its contours are reversed together. The
            // hole of a ring thus keeps running against the outer circle and stays open, even if
            // the ring was mirrored.
            for (const Contour& contour : contours) area += areaOf(contour);
            for (Contour& contour : contours) {
                if (area < 0) std::reverse(contour.points.begin(), contour.points.end());
                all.push_back(std::move(contour));
            }
        }
        cairo_new_path(c);
        cairo_append_path(c, before);
        cairo_path_destroy(before);
        for (const Contour& contour : all) straight(c, contour.points, contour.closed);
    }};
}

Shape moved(Shape shape, Point by) { return under(std::move(shape), {1, 0, 0, 1, by.x, by.y}); }

Shape turned(Shape shape, Point pivot, double angle) {
    const double s = std::sin(angle), k = std::cos(angle);
    // The last two numbers move the pivot back to where it was before the turn. Positive angles
    // turn clockwise on the screen.
    return under(std::move(shape),
                 {k, s, -s, k, pivot.x - pivot.x * k + pivot.y * s, pivot.y - pivot.x * s - pivot.y * k});
}

Shape scaled(Shape shape, Point pivot, double x, double y) {
    // The offset keeps the pivot in place: with pivot 10 and factor 2 it is -10, so 10 stays 10
    // and 12 becomes 14. No factor may be 0, as the matrix must be invertible.
    return under(std::move(shape), {x, 0, 0, y, pivot.x * (1 - x), pivot.y * (1 - y)});
}

Shape mirrored(Shape shape, double axis) { return under(std::move(shape), {-1, 0, 0, 1, 2 * axis, 0}); }

// ---------------------------------------------------------------- paints

Paint::Paint(Colour colour)
    : choose([=](cairo_t* c) { cairo_set_source_rgba(c, colour.r, colour.g, colour.b, colour.a); }) {}

// `create` is a plain function pointer, so the lambdas passed in can't capture anything and get
// their numbers through `places`.
static Paint gradient(cairo_pattern_t* (*create)(const std::array<double, 6>&), std::array<double, 6> places,
                      Tones tones) {
    return Paint([=, tones = std::move(tones)](cairo_t* c) {
        cairo_pattern_t* pattern = create(places);
        for (const Tone& tone : tones)
            cairo_pattern_add_color_stop_rgba(pattern, tone.at, tone.colour.r, tone.colour.g, tone.colour.b,
                                              tone.colour.a);
        // Cairo ties the pattern to the coordinates that hold at this moment, so a gradient moves
        // and grows with a drawing that is placed elsewhere. The context keeps its own reference,
        // so ours can be released at once.
        cairo_set_source(c, pattern);
        cairo_pattern_destroy(pattern);
    });
}

Paint along(Point from, Point to, Tones tones) {
    auto create = [](const std::array<double, 6>& p) { return cairo_pattern_create_linear(p[0], p[1], p[2], p[3]); };
    // A linear gradient needs four of the six numbers; the other two become 0 and are not read.
    return gradient(create, {from.x, from.y, to.x, to.y}, std::move(tones));
}

Paint down(double top, double bottom, Tones tones) { return along({0, top}, {0, bottom}, std::move(tones)); }

Paint glazed(double top, double bottom, const Hue& hue) {
    return down(top, bottom, Tones{{0, mix(hue.body, hue.light, .5)}, {.5, hue.body}, {1, hue.deep}});
}

static Paint radial(Point from, double inner, Point to, double outer, Tones tones) {
    auto create = [](const std::array<double, 6>& p) {
        return cairo_pattern_create_radial(p[0], p[1], p[2], p[3], p[4], p[5]);
    };
    return gradient(create, {from.x, from.y, inner, to.x, to.y, outer}, std::move(tones));
}

Paint around(Point centre, double radius, Tones tones) { return radial(centre, 0, centre, radius, std::move(tones)); }

Paint around(Point centre, double inner, double outer, Tones tones) {
    return radial(centre, inner, centre, outer, std::move(tones));
}

// The colours start from a point off the centre, like the highlight on a ball. Keep `focus` inside
// the circle; outside it, the gradient becomes a cone that leaves some places unpainted.
Paint around(Point focus, Point centre, double radius, Tones tones) {
    return radial(focus, 0, centre, radius, std::move(tones));
}

Paint fading(Point centre, double radius, Colour colour) {
    // Falls quickly at first and then slowly: an opacity of .8 is down to .36 at .4 of the radius.
    // The last tone must be fully transparent, because cairo continues it beyond the circle.
    return around(centre, radius, Tones{{0, colour}, {.4, alpha(colour, colour.a * .45)}, {1, alpha(colour, 0)}});
}

// ---------------------------------------------------------------- drawings

Drawing painted(Shape shape, Paint paint, Drawing details) {
    return [=](cairo_t* c) {
        cairo_save(c);
        cairo_new_path(c);
        shape(c);
        paint(c);
        if (details) {
            // The clip uses up the path, so the shape is filled by painting everything inside the
            // clip. The details are confined to the shape in the same way, until `cairo_restore`
            // lifts the clip.
            cairo_clip(c);
            cairo_paint(c);
            details(c);
        } else {
            cairo_fill(c);
        }
        cairo_restore(c);
    };
}

Drawing drawn(Shape line, Paint paint, double width) {
    return [=](cairo_t* c) {
        cairo_save(c);
        cairo_new_path(c);
        line(c);
        // Round caps make an open line longer by half its width at each end.
        cairo_set_line_cap(c, CAIRO_LINE_CAP_ROUND);
        cairo_set_line_join(c, CAIRO_LINE_JOIN_ROUND);
        cairo_set_line_width(c, width);
        paint(c);
        cairo_stroke(c);
        cairo_restore(c);
    };
}

// Covers everything within the current clip, so it suits the details of `painted` or the inside of
// `clipped`. The context isn't saved, and the paint stays set afterwards.
Drawing filled(Paint paint) {
    return [=](cairo_t* c) {
        paint(c);
        cairo_paint(c);
    };
}

Drawing clipped(Shape to, Drawing drawing) {
    return [=](cairo_t* c) {
        cairo_save(c);
        cairo_new_path(c);
        to(c);
        // A new clip is cut with the one already in force, so nested clips can only get smaller.
        // It also empties the path for the drawing that follows.
        cairo_clip(c);
        drawing(c);
        cairo_restore(c);
    };
}

Drawing added(Drawing light) {
    return [=](cairo_t* c) {
        cairo_save(c);
        // Colours are summed with what lies below, so they can only brighten it. The drawings in
        // here that save and restore the context inherit this operator.
        cairo_set_operator(c, CAIRO_OPERATOR_ADD);
        light(c);
        cairo_restore(c);
    };
}

static Drawing under(Drawing drawing, const cairo_matrix_t& change) {
    return [=](cairo_t* c) {
        cairo_save(c);
        // Unlike with a shape, the change stays in force while the drawing paints, so line widths
        // and gradients are stretched too.
        cairo_transform(c, &change);
        drawing(c);
        cairo_restore(c);
    };
}

Drawing placed(Drawing drawing, Point at, double zoomX, double zoomY) {
    // A `zoomY` of 0 means the same zoom as across: 2 and 0 give 2 both ways. `zoomX` itself must
    // not be 0.
    return under(std::move(drawing), {zoomX, 0, 0, zoomY == 0 ? zoomX : zoomY, at.x, at.y});
}

Drawing mirrored(Drawing drawing, double axis) { return under(std::move(drawing), {-1, 0, 0, 1, 2 * axis, 0}); }

Drawing all(std::vector<Drawing> drawings) {
    return [=](cairo_t* c) {
        // Later drawings cover earlier ones, so the order goes from back to front.
        for (const Drawing& drawing : drawings) drawing(c);
    };
}

}  // namespace art
