/*
 * Paints cartoon eyes onto a figure as vector paths and gradients. Both entry points end in
 * `eyeIn`, which marks the dark rim and then fills the opening with white, iris, shadow,
 * highlights and lids, in that order. The lids come from the opening's bounding box, so any
 * outline can blink, be it the disc of `roundEye` or the curve of `almond`. Sizes inside the eye
 * are shares of the iris radius, while the lids are measured against the box.
 */
#include "media/parts/Eyes.h"

namespace art {
namespace {

void iris(cairo_t* c, const Eye& eye) {
    const auto [x, y] = eye.centre;
    const double r = eye.radius;
    // The gradient's starting point sits .3 of a radius below the centre, which puts the bright
    // tone low in the iris, as if light fell through from above.
    around({x, y + r * .3}, {x, y}, r,
           {{0, mix(eye.bright, 0xffffff, .35)}, {.45, eye.bright}, {.82, eye.dark}, {1, eye.dark * .35}})(c);
    oval({x, y}, r, r)(c);
    cairo_fill(c);
    // The 32 rays form one path with a single stroke, so their translucent colour doesn't add up
    // where neighbours touch.
    for (int i = 0; i < 32; i++) {
        Point from = polar(eye.centre, i * pi / 16, r * .45), to = polar(eye.centre, i * pi / 16, r * .85);
        cairo_move_to(c, from.x, from.y);
        cairo_line_to(c, to.x, to.y);
    }
    cairo_set_line_width(c, r * .05);
    Paint(alpha(eye.dark * .6, .4))(c);
    cairo_stroke(c);
    // A slit pupil is also taller: with `pupil` .48 and `slit` .4 it is .19 by .72 of the radius,
    // against .48 by .5 for a round one.
    painted(oval(eye.centre, r * eye.pupil * eye.slit, r * eye.pupil * (eye.slit < 1 ? 1.5 : 1.05)), 0x0a0508)(c);
}

void highlights(cairo_t* c, const Eye& eye) {
    const auto [x, y] = eye.centre;
    const double r = eye.radius;
    painted(oval({x - r * .32, y - r * .36}, r * .27, r * .22, -.5), {0xffffff, .97})(c);
    painted(oval({x + r * .36, y + r * .38}, r * .13, r * .12), {0xffffff, .65})(c);
}

struct Box {
    double left, top, right, bottom;
};

// Measures a shape by laying its path without painting it. The path is cleared before, so that
// leftovers don't count, and after, so that the next fill doesn't pick it up. The caller's own
// current path is lost.
Box boundsOf(cairo_t* c, const Shape& shape) {
    Box box;
    cairo_new_path(c);
    shape(c);
    cairo_path_extents(c, &box.left, &box.top, &box.right, &box.bottom);
    cairo_new_path(c);
    return box;
}

// The upper lid comes down over three quarters of the eye, where the lower lid meets it.
void closeLids(cairo_t* c, const Eye& eye, const Box& box) {
    // With a box from 0 to 100 the lids meet at 72. Half closed, the upper lid stands at 36 and
    // the lower one still waits at 102, outside the opening; at 1 both are at 72.
    const double meeting = lerp(box.top, box.bottom, .72), sag = (box.right - box.left) * .14 * eye.closed;
    const double upper = lerp(box.top, meeting, eye.closed),
                 lower = lerp(box.bottom + 2, upper, smooth(.5, 1, eye.closed));
    // Runs from right to left and relies on the current point already being at the right end, at
    // `y - sag`. The sag grows with `closed`, so a lid that has hardly moved is almost straight.
    auto edge = [&](double y) {
        cairo_curve_to(c, lerp(box.left, box.right, .7), y + sag, lerp(box.left, box.right, .3), y + sag, box.left - 2,
                       y - sag);
    };
    cairo_rectangle(c, box.left - 2, lower, box.right - box.left + 4, box.bottom + 3 - lower);
    Paint(eye.lid * .9)(c);
    cairo_fill(c);

    cairo_move_to(c, box.left - 2, box.top - 2);
    cairo_line_to(c, box.right + 2, box.top - 2);
    cairo_line_to(c, box.right + 2, upper - sag);
    edge(upper);
    cairo_close_path(c);
    down(box.top, upper + 1, {{0, eye.lid * .9}, {.5, mix(eye.lid, 0xffffff, .12)}, {1, eye.lid * .75}})(c);
    cairo_fill(c);
    // The fill used up the path, so the edge is laid again, this time left open: the stroke then
    // follows the lid's margin and not its sides.
    cairo_move_to(c, box.right + 2, upper - sag);
    edge(upper);
    Paint(eye.rim)(c);
    cairo_set_line_width(c, eye.rimWidth * 1.5);
    cairo_stroke(c);
}

}  // namespace

void eyeIn(Figure& figure, const Eye& eye, const Shape& opening) {
    // A shut eye has no dark rim, only the line where the lids meet.
    figure.mark(drawn(opening, mix(eye.rim, eye.lid * .8, eye.closed), eye.rimWidth * 2));
    // The highlights come after the shadow so that it doesn't dim them, and the lids come last
    // because they must cover everything else.
    figure.mark([&](cairo_t* c) {
        const Box box = boundsOf(c, opening);
        painted(opening, down(box.top, box.bottom, {{0, eye.white * .8}, {.5, eye.white}}), [&](cairo_t* inside) {
            iris(inside, eye);
            // The upper lid throws a shadow on the ball.
            down(box.top, lerp(box.top, box.bottom, .55), {{0, {0x100410, .42}}, {1, {0x100410, 0}}})(inside);
            cairo_paint(inside);
            highlights(inside, eye);
            if (eye.closed > 0) closeLids(inside, eye, box);
        })(c);
    });
}

void roundEye(Figure& figure, const Eye& eye) { eyeIn(figure, eye, disc(eye.centre, eye.radius)); }

// Rise and fall are measured straight up and down, even if the corners lie at different heights.
// The factors 1.1 to 1.4 make up for a Bézier curve staying short of its control points: the upper
// edge peaks at about .94 of `rise`.
Shape almond(Point inner, Point outer, double rise, double fall) {
    return {[=](cairo_t* c) {
        Point a = between(inner, outer, .25), b = between(inner, outer, .78);
        cairo_move_to(c, inner.x, inner.y);
        cairo_curve_to(c, a.x, a.y - rise * 1.1, b.x, b.y - rise * 1.4, outer.x, outer.y);
        cairo_curve_to(c, b.x, b.y + fall * 1.3, a.x, a.y + fall * 1.3, inner.x, inner.y);
        cairo_close_path(c);
    }};
}

}  // namespace art
