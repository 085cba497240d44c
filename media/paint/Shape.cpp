#include "media/paint/Shape.h"

namespace art {

P polar(P centre, double angle, double distance) { return {centre.x + std::cos(angle) * distance, centre.y + std::sin(angle) * distance}; }

P between(P a, P b, double t) { return {lerp(a.x, b.x, t), lerp(a.y, b.y, t)}; }

double angleOf(P from, P to) { return std::atan2(to.y - from.y, to.x - from.x); }

double distance(P a, P b) { return std::hypot(b.x - a.x, b.y - a.y); }

// Where the curve heads at a node. The nearer neighbour has more to say, so uneven spacing makes no bulges.
static P heading(const Node& before, const Node& at, const Node& after) {
    double back = std::hypot(at.x - before.x, at.y - before.y) + 1e-9;
    double ahead = std::hypot(after.x - at.x, after.y - at.y) + 1e-9;
    double x = (at.x - before.x) / back * ahead + (after.x - at.x) / ahead * back;
    double y = (at.y - before.y) / back * ahead + (after.y - at.y) / ahead * back;
    double length = std::hypot(x, y) + 1e-9;
    return {x / length, y / length};
}

static P straight(const Node& a, const Node& b) {
    double length = std::hypot(b.x - a.x, b.y - a.y) + 1e-9;
    return {(b.x - a.x) / length, (b.y - a.y) / length};
}

static void trace(cairo_t* c, const std::vector<Node>& nodes, bool closed) {
    const int count = int(nodes.size());
    auto node = [&](int i) { return closed ? nodes[size_t((i + count) % count)] : nodes[size_t(std::clamp(i, 0, count - 1))]; };
    cairo_move_to(c, nodes[0].x, nodes[0].y);
    for (int i = 0; i < (closed ? count : count - 1); i++) {
        Node a = node(i), b = node(i + 1);
        // Handles as long as a third of their own segment, else near nodes would make loops.
        double handle = std::hypot(b.x - a.x, b.y - a.y) * .36;
        bool starts = !closed && i == 0, ends = !closed && i == count - 2;
        P out = a.corner || starts ? straight(a, b) : heading(node(i - 1), a, b);
        P in = b.corner || ends ? straight(a, b) : heading(a, b, node(i + 2));
        cairo_curve_to(c, a.x + out.x * handle, a.y + out.y * handle, b.x - in.x * handle, b.y - in.y * handle, b.x, b.y);
    }
    if (closed) cairo_close_path(c);
}

Shape blob(std::vector<Node> nodes) {
    return [=](cairo_t* c) { trace(c, nodes, true); };
}

Shape curve(std::vector<Node> nodes) {
    return [=](cairo_t* c) { trace(c, nodes, false); };
}

Shape facet(std::vector<P> corners) {
    return [=](cairo_t* c) { poly(c, corners); };
}

Shape oval(P centre, double rx, double ry, double turn) {
    return [=](cairo_t* c) { ell(c, centre.x, centre.y, rx, ry, turn); };
}

Shape disc(P centre, double radius) { return oval(centre, radius, radius); }

Shape plate(double x, double y, double w, double h, double rounding) {
    return [=](cairo_t* c) { rrect(c, x, y, w, h, rounding); };
}

Shape strand(std::vector<P> spine, double widthAtRoot, double widthAtTip) {
    return [=](cairo_t* c) { taper(c, spine, widthAtRoot, widthAtTip); };
}

Shape leafShape(P stalk, P tip, double halfWidth, double bend) {
    return [=](cairo_t* c) { leaf(c, stalk, tip, halfWidth, bend); };
}

Shape crescent(P centre, double radius, double turn, double thickness) {
    return [=](cairo_t* c) {
        cairo_save(c);
        cairo_translate(c, centre.x, centre.y);
        cairo_rotate(c, turn);
        double inner = radius * (1 - 2 * thickness);
        cairo_new_sub_path(c);
        cairo_arc(c, 0, 0, radius, -PI / 2, PI / 2);
        cairo_curve_to(c, inner * 1.3, radius * .62, inner * 1.3, -radius * .62, 0, -radius);
        cairo_close_path(c);
        cairo_restore(c);
    };
}

Shape heart(P centre, double halfWidth) {
    return [=](cairo_t* c) {
        double s = halfWidth, x = centre.x, y = centre.y;
        cairo_move_to(c, x, y - s * .42);
        cairo_curve_to(c, x + s * .22, y - s * 1.02, x + s, y - s * .98, x + s, y - s * .28);
        cairo_curve_to(c, x + s, y + s * .28, x + s * .3, y + s * .62, x, y + s);
        cairo_curve_to(c, x - s * .3, y + s * .62, x - s, y + s * .28, x - s, y - s * .28);
        cairo_curve_to(c, x - s, y - s * .98, x - s * .22, y - s * 1.02, x, y - s * .42);
        cairo_close_path(c);
    };
}

Shape starShape(P centre, int points, double outer, double inner, double turn) {
    return [=](cairo_t* c) { star(c, centre.x, centre.y, points, outer, inner, turn); };
}

// The same line through the points that `taper` takes.
static P onSpine(const std::vector<P>& spine, double t) {
    const int last = int(spine.size()) - 1;
    const int piece = std::min(last - 1, int(t * last));
    const double u = t * last - piece;
    auto at = [&](int i) { return spine[size_t(std::clamp(i, 0, last))]; };
    P a = at(piece - 1), b = at(piece), c = at(piece + 1), d = at(piece + 2);
    auto mixed = [&](double a, double b, double c, double d) {
        return .5 * (2 * b + (c - a) * u + (2 * a - 5 * b + 4 * c - d) * u * u + (3 * b - a - 3 * c + d) * u * u * u);
    };
    return {mixed(a.x, b.x, c.x, d.x), mixed(a.y, b.y, c.y, d.y)};
}

Shape rungs(std::vector<P> spine, double widthAtRoot, double widthAtTip, int count, double bow) {
    return [=](cairo_t* c) {
        for (int i = 1; i <= count; i++) {
            double t = double(i) / (count + 1), half = lerp(widthAtRoot, widthAtTip, t) / 2;
            double heading = angleOf(onSpine(spine, t - .01), onSpine(spine, t + .01));
            P middle = onSpine(spine, t);
            P left = polar(middle, heading - PI / 2, half), right = polar(middle, heading + PI / 2, half);
            P pull = polar({0, 0}, heading, half * bow * 2);
            cairo_move_to(c, left.x, left.y);
            cairo_curve_to(c, lerp(left.x, right.x, .3) + pull.x, lerp(left.y, right.y, .3) + pull.y, lerp(left.x, right.x, .7) + pull.x,
                lerp(left.y, right.y, .7) + pull.y, right.x, right.y);
        }
    };
}

Shape together(std::vector<Shape> shapes) {
    return [=](cairo_t* c) {
        for (auto& shape : shapes) shape(c);
    };
}

// The path is made under a changed matrix and keeps its place when the matrix goes back.
static Shape under(Shape shape, cairo_matrix_t change) {
    return [=](cairo_t* c) {
        cairo_matrix_t before;
        cairo_get_matrix(c, &before);
        cairo_transform(c, &change);
        shape(c);
        cairo_set_matrix(c, &before);
    };
}

Shape mirrored(Shape shape, double axis) { return under(shape, {-1, 0, 0, 1, 2 * axis, 0}); }

Shape turned(Shape shape, P pivot, double angle) {
    double s = std::sin(angle), k = std::cos(angle);
    return under(shape, {k, s, -s, k, pivot.x - pivot.x * k + pivot.y * s, pivot.y - pivot.x * s - pivot.y * k});
}

Shape scaled(Shape shape, P pivot, double sx, double sy) { return under(shape, {sx, 0, 0, sy, pivot.x * (1 - sx), pivot.y * (1 - sy)}); }

Shape moved(Shape shape, double dx, double dy) { return under(shape, {1, 0, 0, 1, dx, dy}); }

Tone plain(C colour) {
    return [=](cairo_t* c) { src(c, colour); };
}

Tone down(double top, double bottom, Stops stops) {
    return [=](cairo_t* c) { lin(c, 0, top, 0, bottom, stops); };
}

Tone along(P from, P to, Stops stops) {
    return [=](cairo_t* c) { lin(c, from.x, from.y, to.x, to.y, stops); };
}

Tone around(P centre, double radius, Stops stops) {
    return [=](cairo_t* c) { rad(c, centre.x, centre.y, 0, radius, stops); };
}

Draw painted(Shape shape, Tone tone, Draw details) {
    return [=](cairo_t* c) {
        cairo_save(c);
        cairo_new_path(c);
        shape(c);
        tone(c);
        if (!details) {
            cairo_fill(c);
            cairo_restore(c);
            return;
        }
        cairo_clip(c);
        cairo_paint(c);
        details(c);
        cairo_restore(c);
    };
}

Draw drawn(Shape line, C colour, double width) {
    return [=](cairo_t* c) {
        cairo_save(c);
        cairo_new_path(c);
        line(c);
        cairo_set_line_cap(c, CAIRO_LINE_CAP_ROUND);
        cairo_set_line_join(c, CAIRO_LINE_JOIN_ROUND);
        cairo_set_line_width(c, width);
        src(c, colour);
        cairo_stroke(c);
        cairo_restore(c);
    };
}

Draw all(std::vector<Draw> drawings) {
    return [=](cairo_t* c) {
        for (auto& drawing : drawings) drawing(c);
    };
}

void shine(Figure& figure, P centre, double radius, C colour) {
    Stops fade{{0, colour}, {.4, al(colour, colour.a * .45)}, {1, al(colour, 0)}};
    figure.flat(painted(disc(centre, radius), around(centre, radius, fade)), 0, CAIRO_OPERATOR_ADD, true);
}

void glow(Figure& figure, const Shape& shape, C colour, double spread) {
    figure.flat(painted(shape, plain(colour)), spread, CAIRO_OPERATOR_ADD, true);
}

void halo(Figure& figure, P centre, double radius, const Stops& stops) {
    Layer light = figure.blank();
    painted(disc(centre, radius), around(centre, radius, stops))(light.c);
    // It fades before the canvas ends, or its edge would show as a straight line.
    const double fade = 16;
    cairo_set_operator(light.c, CAIRO_OPERATOR_DEST_IN);
    for (bool across : {false, true}) {
        const double end = across ? light.w : light.h, share = fade / end;
        Stops mask{{0, hex(0xffffff, 0)}, {share * .5, hex(0xffffff, .3)}, {share, hex(0xffffff)}, {1 - share, hex(0xffffff)},
            {1 - share * .5, hex(0xffffff, .3)}, {1, hex(0xffffff, 0)}};
        lin(light.c, light.x, light.y, light.x + (across ? end : 0), light.y + (across ? 0 : end), mask);
        cairo_paint(light.c);
    }
    light.put(figure.acc.c, 1, CAIRO_OPERATOR_DEST_OVER);
}

}  // namespace art
