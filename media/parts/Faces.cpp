#include "media/parts/Faces.h"
#include "media/paint/Clay.h"
#include "media/parts/Eyes.h"

namespace art {

// Everything is placed in units of half a face width around the centre.
struct Frame {
    Point centre;
    double unit;
    Point at(double x, double y) const { return {centre.x + x * unit, centre.y + y * unit}; }
    Node node(double x, double y, bool sharp = false) const {
        return {centre.x + x * unit, centre.y + y * unit, sharp};
    }
    Shape both(const Shape& shape) const { return together({shape, mirrored(shape, centre.x)}); }
};

static Frame frameOf(const Face& face) { return {face.centre, face.size}; }

Shape headShape(const Face& face) {
    const Frame f = frameOf(face);
    const double jaw = (face.man ? .72 : .58) * face.jaw, chin = (face.man ? .34 : .22) * face.jaw, longer = face.chin;
    return blob({f.node(0, -1.3), f.node(.62, -1.12), f.node(.98, -.5), f.node(.98, .1), f.node(.86, .58),
                 f.node(jaw, .98 + longer / 2), f.node(chin, 1.3 + longer), f.node(0, 1.36 + longer), f.node(-chin, 1.3 + longer), f.node(-jaw, .98 + longer / 2),
                 f.node(-.86, .58), f.node(-.98, .1), f.node(-.98, -.5), f.node(-.62, -1.12)});
}

static void paintSkin(cairo_t* c, const Face& face) {
    const Frame f = frameOf(face);
    const double u = face.size;
    down(face.centre.y - 1.3 * u, face.centre.y + 1.36 * u,
         {{0, mix(face.skin, 0xffffff, .25)}, {.6, face.skin}, {1, mix(face.skin, face.blush, .25)}})(c);
    cairo_paint(c);
    for (int side : {-1, 1}) {
        Point cheek = f.at(side * .62, .48);
        painted(oval(cheek, u * .36, u * .26),
                around(cheek, u * .36, {{0, alpha(face.blush, .5)}, {1, alpha(face.blush, 0)}}))(c);
        Point lid = f.at(side * .46, -.12);
        if (!face.man)
            painted(oval(lid, u * .4, u * .3),
                    around(lid, u * .4, {{0, alpha(face.lidColour, .6)}, {1, alpha(face.lidColour, 0)}}))(c);
    }
}

static void skull(Figure& figure, const Face& face) {
    const Frame f = frameOf(face);
    const double u = face.size;
    Clay clay(figure);
    clay.mass(headShape(face), .5);
    clay.swell(f.both(oval(f.at(.55, .45), u * .36, u * .3)), u * .05);
    clay.swell(blob({f.node(-.07, -.1), f.node(.07, -.1), f.node(.17, .4), f.node(0, .5), f.node(-.17, .4)}), u * .12);
    clay.swell(f.both(oval(f.at(.46, 0), u * .32, u * .2)), -u * .05);
    clay.finish(matter::skin, [&](cairo_t* c) { paintSkin(c, face); });
}

static void oneEye(Figure& figure, const Face& face, int side) {
    const Frame f = frameOf(face);
    const double u = face.size, s = face.eyeSize;
    auto turnedSide = [&](const Shape& shape) { return side < 0 ? shape : mirrored(shape, face.centre.x); };
    const Point inner = f.at(-.46 + .24 * s, .06 + face.slant * .3), outer = f.at(-.46 - .3 * s, -.04 - face.slant * .7);
    Eye eye{.centre = f.at(side * .47, -.01),
            .radius = u * .21 * s,
            .bright = mix(face.iris, 0xffffff, .25),
            .dark = face.iris * .5,
            .lid = face.man ? face.skin : mix(face.skin, face.lidColour, .5),
            .rim = face.lashes,
            .pupil = .5,
            .rimWidth = u * .028,
            .closed = face.closed};
    eyeIn(figure, eye, turnedSide(almond(inner, outer, u * .2 * s, u * .13 * s)));
    // The upper lashes: a line that thickens outwards and ends in a wing.
    if (face.closed < .5) {
        Point wingTip = f.at(-.46 - .44 * s, -.17 - face.slant);
        Shape lashes{[=](cairo_t* c) {
            Point a = between(inner, outer, .25), b = between(inner, outer, .78);
            const double rise = u * .2 * s;
            cairo_move_to(c, inner.x, inner.y);
            cairo_curve_to(c, a.x, a.y - rise * 1.15, b.x, b.y - rise * 1.45, outer.x, outer.y);
            cairo_line_to(c, wingTip.x, wingTip.y);
            cairo_curve_to(c, b.x, b.y - rise * 2.1, a.x, a.y - rise * 1.5, inner.x, inner.y);
            cairo_close_path(c);
        }};
        if (!face.man) figure.mark(turnedSide(lashes), face.lashes);
    }
    const double weight = face.man ? .13 : .085;
    Shape brow = strand({f.at(-.2, -.36), f.at(-.48, -.36 - .12 * face.brows), f.at(-.84, -.32 - face.slant)}, u * weight, u * .03);
    figure.mark(turnedSide(brow), mix(face.lashes, face.skin, .15));
}

static void nose(Figure& figure, const Face& face) {
    const Frame f = frameOf(face);
    const double u = face.size;
    const Colour shade = mix(face.skin, 0x8a2c30, .5);
    figure.mark(drawn(together({curve({f.node(-.13, .44), f.node(-.05, .5), f.node(.05, .5), f.node(.13, .44)})}),
                      alpha(shade, .85), u * .045));
    painted(oval(f.at(-.02, .34), u * .05, u * .09),
            around(f.at(-.02, .34), u * .09, {{0, {0xffffff, .75}}, {1, {0xffffff, 0}}}))(figure.canvas);
}

static void mouth(Figure& figure, const Face& face) {
    const Frame f = frameOf(face);
    const double u = face.size, corner = (.3 + .08 * face.smile) * face.mouth, lift = .78 - .07 * face.smile;
    const Colour lips = face.man ? mix(face.skin, face.lips, .45) : face.lips;
    const double full = face.man ? .6 : 1;
    Shape shape{[=](cairo_t* c) {
        auto line = [&](double x1, double y1, double x2, double y2, double x, double y) {
            cairo_curve_to(c, f.at(x1 * face.mouth, 0).x, f.at(0, y1).y, f.at(x2 * face.mouth, 0).x, f.at(0, y2).y, f.at(x, 0).x, f.at(0, y).y);
        };
        cairo_move_to(c, f.at(-corner, 0).x, f.at(0, lift).y);
        line(-.2, lift - .02, -.1, .78 - .14 * full, 0, .78 - .06 * full);
        line(.1, .78 - .14 * full, .2, lift - .02, corner, lift);
        line(.16, .82 + .2 * full, -.16, .82 + .2 * full, -corner, lift);
        cairo_close_path(c);
    }};
    Matter gloss{.depth = .6, .ambient = .85, .diffuse = .5, .gloss = face.man ? .1 : .7, .focus = 16, .rim = 0};
    figure.add(gloss, shape,
               down(f.at(0, .7).y, f.at(0, .96).y, {{0, lips * .8}, {.45, lips}, {1, mix(lips, 0xffffff, .35)}}));
    figure.mark(drawn(curve({f.node(-corner - .02, lift - .01), f.node(-.12 * face.mouth, .81), f.node(.12 * face.mouth, .81),
                             f.node(corner + .02, lift - .01)}),
                      alpha(lips * .4, .9), u * .035));
}

void face(Figure& figure, const Face& face) {
    skull(figure, face);
    for (int side : {-1, 1}) oneEye(figure, face, side);
    nose(figure, face);
    mouth(figure, face);
}

void neck(Figure& figure, const Face& face, double shoulderY, double width) {
    const double x = face.centre.x, top = face.centre.y + face.size * .9;
    Shape shape = blob({{x - width * .5, top},
                        {x + width * .5, top},
                        {x + width * .5, lerp(top, shoulderY, .7)},
                        {x + width * .9, shoulderY + 4},
                        {x - width * .9, shoulderY + 4},
                        {x - width * .5, lerp(top, shoulderY, .7)}});
    figure.add(matter::skin, shape,
               down(top, shoulderY,
                    {{0, mix(face.skin, 0x8a3c40, .45)}, {.5, mix(face.skin, 0xb86a5c, .15)}, {1, face.skin}}));
}

}  // namespace art
