#include "media/parts/Faces.h"
#include "media/paint/Clay.h"
#include "media/parts/Eyes.h"

namespace art {

Drawing dab(Point at, double halfWidth, double halfHeight, Colour colour, double turn) {
    return [=](cairo_t* c) {
        cairo_save(c);
        cairo_translate(c, at.x, at.y);
        cairo_rotate(c, turn);
        cairo_scale(c, halfWidth, halfHeight);
        painted(disc({0, 0}, 1), around({0, 0}, 1, {{0, colour}, {.3, alpha(colour, colour.a * .8)}, {.65, alpha(colour, colour.a * .25)}, {1, alpha(colour, 0)}}))(c);
        cairo_restore(c);
    };
}

namespace {

// Everything is placed in units of half a face width around the centre; what lies in the middle of a head moves most
// when it turns.
class Features {
public:
    explicit Features(const Face& face)
        : face(face), u(face.size), shade(mix(face.skin * .62, 0x9c2c20, .35)), bright(mix(face.skin, 0xffece0, .6)) {}

    Point at(double x, double y) const { return face.centre + Point{x + face.turn * std::max(0., 1 - x * x), y} * u; }
    Node node(double x, double y, bool sharp = false) const { return {at(x, y), sharp}; }

    Shape head() const;
    void skull(Figure& figure) const;
    void eye(Figure& figure, double side) const;
    void mouth(Figure& figure) const;

private:
    void paintSkin(cairo_t* c) const;

    const Face& face;
    const double u;
    const Colour shade, bright;
};

Shape Features::head() const {
    const double wide = lerp(1, face.jaw, .6), jaw = (face.man ? .74 : .6) * wide, chin = (face.man ? .34 : .2) * wide, longer = face.chin;
    return blob({node(0, -1.3), node(.62, -1.12), node(.98, -.5), node(.97, .1), node(.87, .56), node(jaw, .98 + longer / 2),
                 node(chin, 1.29 + longer), node(0, 1.35 + longer), node(-chin, 1.29 + longer), node(-jaw, .98 + longer / 2),
                 node(-.87, .56), node(-.97, .1), node(-.98, -.5), node(-.62, -1.12)});
}

void Features::paintSkin(cairo_t* c) const {
    const double rouge = face.man ? .25 : .45;
    const Colour lid = alpha(face.lidColour, face.man ? 0 : .5), beneathHair = mix(face.skin, shade, .7);
    const struct {
        double x, y, halfWidth, halfHeight;
        Colour colour;
    } strokes[] = {
        {-.25, -.5, .6, .36, alpha(bright, .6)},  // forehead
        {0, -1.15, 1.3, .44, alpha(beneathHair, .5)},
        {1, .5, .42, 1.1, alpha(shade, .5)},      // the cheek away from the lamp
        {.1, 1.42, .7, .28, alpha(shade, .35)},   // under the chin
        {-.6, .5, .4, .34, alpha(face.blush, rouge)}, {.62, .5, .36, .34, alpha(face.blush, rouge)},
        {-.56, .34, .26, .16, alpha(bright, .7)}, {.52, .34, .2, .12, alpha(bright, .4)},  // cheekbones
        {-.2, -.02, .16, .26, alpha(shade, .4)}, {.2, -.02, .17, .3, alpha(shade, .5)},    // beside the nose
        {.13, .26, .12, .3, alpha(shade, .42)}, {-.02, .12, .07, .42, alpha(bright, .75)}, {.02, .52, .26, .1, alpha(shade, .6)},
        {0, 1.02, .22, .07, alpha(shade, .45)}, {-.04, 1.17, .18, .1, alpha(bright, .5)},  // below the mouth
        {-.45, -.17, .36, .2, lid}, {.45, -.17, .36, .2, lid},
    };
    along(at(-.9, -.9), at(.95, 1.1), {{0, bright}, {.5, mix(face.skin, bright, .45)}, {1, mix(face.skin, shade, .35)}})(c);
    cairo_paint(c);
    for (const auto& [x, y, halfWidth, halfHeight, colour] : strokes) dab(at(x, y), halfWidth * u, halfHeight * u, colour)(c);
    // Light from behind, along the cheek in the shade.
    drawn(head(), along(at(.35, 0), at(1, .1), {{0, {0xffc890, 0}}, {.5, {0xffc890, .1}}, {1, {0xffd8a8, .8}}}), u * .09)(c);
}

void Features::skull(Figure& figure) const {
    Clay clay(figure);
    clay.mass(head(), .5);
    clay.swell(blob({node(-.08, -.1), node(.08, -.1), node(.17, .4), node(0, .5), node(-.17, .4)}), u * .1);
    clay.finish(matter::skin, [&](cairo_t* c) { paintSkin(c); });
    const Colour line = alpha(mix(shade, 0x40100c, .4), .85);
    for (const double side : {-1., 1.}) {
        figure.mark(oval(at(side * .075, .47), u * .042, u * .024, side * -.3), line);
        figure.mark(drawn(curve({node(side * .15, .36), node(side * .175, .43), node(side * .13, .475)}), alpha(shade, .42), u * .03));
    }
    figure.mark(dab(at(-.03, .36), u * .07, u * .06, {0xffffff, .8}));
}

void Features::eye(Figure& figure, double side) const {
    const double s = face.eyeSize, lift = face.slant;
    const Point inner = at(side * (.43 - .22 * s), .07 + lift * .3), outer = at(side * (.43 + .27 * s), -.01 - lift * .7);
    const double rise = u * (face.man ? .17 : .215) * s, fall = u * .13 * s;
    const Shape fold = almond(inner, outer, rise * 1.18, rise * -1.08);
    figure.mark(moved(fold, {0, -u * .08}), alpha(shade * .8, .6));
    eyeIn(figure,
          {.centre = at(side * .452, -.02),
           .radius = u * .185 * s,
           .bright = mix(face.iris, 0xffffff, .25),
           .dark = face.iris * .5,
           .lid = mix(mix(face.skin, shade, .3), face.lidColour, face.man ? 0 : .4),
           .rim = mix(mix(face.skin, shade, .9), face.lashes, face.closed),
           .pupil = .46,
           .rimWidth = u * (.014 + .03 * face.closed),
           .closed = face.closed},
          almond(inner, outer, rise, fall));
    // The lashes follow the upper lid, thicken outwards and end in a wing.
    const double weight = face.man ? .3 : 1;
    const Point tip = outer + Point{side * .11, -.09 - lift * .3} * (u * weight);
    const Shape lashes{[=](cairo_t* c) {
        const Point a = between(inner, outer, .2), b = between(inner, outer, .75);
        cairo_move_to(c, inner.x, inner.y);
        cairo_curve_to(c, a.x, a.y - rise * 1.1, b.x, b.y - rise * 1.35, outer.x, outer.y);
        cairo_line_to(c, tip.x, tip.y);
        cairo_curve_to(c, b.x, b.y - rise * (1.42 + .36 * weight), a.x, a.y - rise * (1.18 + .1 * weight), inner.x, inner.y);
        cairo_close_path(c);
    }};
    if (face.closed < .5) figure.mark(lashes, mix(face.lashes, 0x1a0a0c, .4));
    figure.smudge(leaf(at(side * .17, -.36), at(side * .84, -.35 - lift), u * (face.man ? .07 : .048), side * -u * .13 * face.brows),
                  alpha(mix(face.lashes, face.skin, .18), .92), u * .015);
}

void Features::mouth(Figure& figure) const {
    const double half = (.27 + .09 * face.smile) * face.mouth, corners = .805 - .14 * face.smile, open = face.smile < .6 ? 0 : .06 + .2 * (face.smile - .6);
    const double full = face.man ? .5 : 1;
    const Colour lips = face.man ? mix(face.skin, face.lips, .4) : face.lips;
    const auto lip = [&](double bow, double top, double middle, double bottom) {  // both ends are the mouth's corners
        return blob({node(-half, corners, true), node(-half * .45, top), node(-half * .14, top - .012 * bow), node(0, top + .028 * bow),
                     node(half * .14, top - .012 * bow), node(half * .45, top), node(half, corners, true), node(half * .5, middle), node(0, bottom), node(-half * .5, middle)});
    };
    if (open > 0) {
        const Shape gap = lip(0, .785, .8 + open * .8, .815 + open * 1.15);
        figure.mark(painted(gap, 0x5c1018, painted(moved(gap, {0, -u * open * .42}), 0xfffaf2)));
    }
    const Matter gloss{.depth = .6, .ambient = .88, .diffuse = .45, .gloss = face.man ? .1 : .5, .focus = 16, .rim = 0, .flesh = .6};
    const auto contact = figure.contact;
    figure.contact.strength = .12;  // the teeth stay white
    figure.add(gloss, lip(1, .79 - .075 * full, .79, .8), down(at(0, .7).y, at(0, .82).y, {{0, lips * .92}, {1, lips * .78}}));
    figure.add(gloss, lip(0, .8 + open * .9, .83 + open + .075 * full, .845 + open * 1.1 + .085 * full),
               down(at(0, .8 + open).y, at(0, .96 + open).y, {{0, lips * .95}, {1, mix(lips, 0xffffff, .22)}}));
    figure.contact = contact;
    if (open == 0) figure.mark(drawn(curve({node(-half, corners), node(-half * .4, .8), node(half * .4, .8), node(half, corners)}), alpha(lips * .4, .85), u * .028));
    for (const double side : {-1., 1.}) figure.mark(dab(at(side * (half + .03), corners), u * .06, u * .06, alpha(shade, .4)));
}

}  // namespace

Shape headShape(const Face& face) { return Features(face).head(); }

void face(Figure& figure, const Face& face) {
    const Features features(face);
    features.skull(figure);
    for (const double side : {-1., 1.}) features.eye(figure, side);
    features.mouth(figure);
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
                    {{0, mix(face.skin, 0x8a3428, .6)}, {.5, mix(face.skin, 0xa84c38, .3)}, {1, mix(face.skin, 0xb86a5c, .1)}}));
}

}  // namespace art
