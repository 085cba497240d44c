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
        painted(disc({0, 0}, 1), around({0, 0}, 1,
                                        {{0, colour}, {.3, alpha(colour, colour.a * .8)}, {.65, alpha(colour, colour.a * .25)}, {1, alpha(colour, 0)}}))(c);
        cairo_restore(c);
    };
}

namespace {

// Everything is placed in units of half a face width around the centre, on a ball that turns and nods; what lies in the
// middle of a face moves most, and the nose, which stands out, further than that.
class Features {
public:
    explicit Features(const Face& face)
        : face(face), u(face.size), aside(std::sin(face.turn)), shade(mix(face.skin * .62, 0x9c2c20, .35)), bright(mix(face.skin, 0xffece0, .6)) {}

    // What tells two people apart although nobody asked for it: between -1 and 1, and the same whenever they are drawn.
    double birthmark(int feature) const {
        const double person = 7.1 * face.iris.r + 3.7 * face.iris.g + 5.3 * face.lips.b + 2.9 * face.lashes.r + 4.3 * face.skin.g + 1.7 * face.jaw;
        return std::sin(person * (11 + 3 * feature) + feature);
    }

    Point at(double x, double y, double out = 0) const {
        const double depth = std::sqrt(std::max(0., 1 - x * x)) + out;
        return face.centre + Point{x * std::cos(face.turn) + depth * aside, y + depth * face.nod} * u;
    }
    Node node(double x, double y, bool sharp = false) const { return {at(x, y), sharp}; }

    Shape head() const;
    void skull(Figure& figure) const;
    void eye(Figure& figure, double side) const;
    void mouth(Figure& figure) const;

private:
    void paintSkin(cairo_t* c) const;
    void paintStage(cairo_t* c) const;
    void nose(Figure& figure) const;

    const Face& face;
    const double u, aside;
    const Colour shade, bright;
    const double noseWidth = 1 + .26 * birthmark(0), noseTip = .045 * birthmark(1);  // how much lower it ends
};

Shape Features::head() const {
    const double wide = lerp(1, face.jaw, .6), jaw = (face.man ? .74 : .6) * wide, chin = (face.man ? .34 : .2) * wide, longer = face.chin + face.nod * .4;
    // The cheek that turns away shows its bone below the hollow of the eye; the other jaw comes forward.
    const auto edge = [&](double side, double x, double y) {
        const double away = side * aside, hollow = std::max(0., away);
        const double bone = y < -.2 ? -.1 : y < .3 ? -.07 : y < .7 ? .06 : 0, forward = y < .3 ? 0 : y < .7 ? .12 : y < 1.1 ? .42 : .78;
        return Node(face.centre + Point{side * (x + hollow * bone + away * forward), y} * u);
    };
    Line outline{edge(1, 0, -1.3)};
    const Line half{{.62, -1.12}, {.98, -.5}, {.97, .04}, {.9, .5}, {jaw, .98 + longer / 2}, {chin, 1.29 + longer}};
    for (const Node& node : half) outline.push_back(edge(1, node.x, node.y));
    outline.push_back(edge(1, 0, 1.35 + longer));
    for (auto node = half.rbegin(); node != half.rend(); ++node) outline.push_back(edge(-1, node->x, node->y));
    return blob(outline);
}

void Features::paintSkin(cairo_t* c) const {
    const double rouge = face.man ? .25 : .45, far = std::abs(aside) * .5;
    const Colour beneathHair = mix(face.skin, shade, .7);
    const struct {
        double x, y, halfWidth, halfHeight;
        Colour colour;
    } strokes[] = {
        {-.25, -.5, .6, .36, alpha(bright, .6)},  // forehead
        {0, -1.15, 1.3, .44, alpha(beneathHair, .5)},
        {1, .5, .42, 1.1, alpha(shade, .5)},      // the cheek away from the lamp
        {.1, 1.42, .7, .28, alpha(shade, .35)},   // under the chin
        {-1.05, .85, .5, .4, alpha(shade, aside * 1.3)}, {1.05, .85, .5, .4, alpha(shade, -aside)},  // the jaw that comes forward
        {-.6, .5, .4, .34, alpha(face.blush, rouge)}, {.62, .5, .36, .34, alpha(face.blush, rouge)},
        {-.56, .34, .26, .16, alpha(bright, .7)}, {.52, .34, .2, .12, alpha(bright, .4)},  // cheekbones
        {-.2, -.02, .16, .26, alpha(shade, .4 - aside * .6)}, {.2, -.02, .17, .3, alpha(shade, .5 + far)},  // beside the nose
        {.13, .26, .12, .3, alpha(shade, .42 + far)}, {-.02, .12, .07 * noseWidth, .42, alpha(bright, .75)},
        {.02, .52 + noseTip, .26 * noseWidth, .1, alpha(shade, .6)},
        {0, 1.02, .22, .07, alpha(shade, .45)}, {-.04, 1.17, .18, .1, alpha(bright, .5)},  // below the mouth
    };
    along(at(-.9, -.9), at(.95, 1.1), {{0, bright}, {.5, mix(face.skin, bright, .45)}, {1, mix(face.skin, shade, .35)}})(c);
    cairo_paint(c);
    for (const auto& [x, y, halfWidth, halfHeight, colour] : strokes)
        dab(at(x, y), halfWidth * u, halfHeight * u, alpha(colour, std::clamp(colour.a, 0., 1.)))(c);
    paintStage(c);
    // Light from behind, along the cheek in the shade.
    drawn(head(), along(face.centre + Point{.35 * u, 0}, face.centre + Point{u, .1 * u},
                        {{0, {0xffc890, 0}}, {.5, {0xffc890, .1}}, {1, {0xffd8a8, .8}}}), u * .09)(c);
}

// What she puts on: colour on her lids, darkest at their outer corners, and on the stage red all around them.
void Features::paintStage(cairo_t* c) const {
    if (face.man && face.rouge == 0) return;
    for (const double side : {-1., 1.}) {
        if (face.rouge > 0) {
            dab(at(side * .55, .1), u * .44, u * .62, alpha(face.blush, .85 * face.rouge), side * -.35)(c);
            dab(at(side * .7, -.2), u * .3, u * .36, alpha(face.blush, .6 * face.rouge))(c);
        }
        if (face.man) continue;
        dab(at(side * .47, -.17), u * .36, u * .2, alpha(face.lidColour, .75), side * -.1)(c);
        dab(at(side * .7, -.2 - face.slant), u * .22, u * .15, alpha(mix(face.lidColour, face.lashes, .25), .7), side * -.5)(c);
    }
}

void Features::nose(Figure& figure) const {
    const Colour line = alpha(mix(shade, 0x40100c, .4), .85);
    for (const double side : {-1., 1.}) {
        const double away = std::max(0., side * aside), wide = (1 - away * 1.2) * noseWidth;
        figure.mark(oval(at(side * .075 * wide, .47 + noseTip, .12), u * .042 * wide, u * .024, side * -.3), line);
        figure.mark(drawn(curve({at(side * .15 * wide, .36 + noseTip, .08), at(side * .175 * wide, .43 + noseTip, .08),
                                 at(side * .13 * wide, .475 + noseTip, .1)}), alpha(shade, .42), u * .03));
    }
    // A half profile draws its ridge against the cheek beyond.
    const double side = aside < 0 ? -1 : 1, ridge = smooth(.16, .4, std::abs(aside));
    if (ridge > 0)
        figure.smudge(drawn(curve({at(side * .13, -.3), at(side * .07, -.06, .02), at(side * .07, .2, .12),
                                   at(side * .1, .36 + noseTip, .2), at(side * .05, .46 + noseTip, .16)}), alpha(shade * .85, .75 * ridge),
                                   u * .045), u * .014);
    figure.mark(dab(at(-.03, .35 + noseTip, .14), u * .075 * noseWidth, u * .06, {0xffffff, .75}));
}

void Features::skull(Figure& figure) const {
    Clay clay(figure);
    clay.mass(head(), .5);
    clay.swell(blob({at(-.08, -.1), at(.08, -.1), at(.16 * noseWidth, .4 + noseTip, .12), at(0, .5 + noseTip, .14),
                     at(-.16 * noseWidth, .4 + noseTip, .12)}), u * .1);
    clay.finish(matter::skin, [&](cairo_t* c) { paintSkin(c); });
    nose(figure);
}

void Features::eye(Figure& figure, double side) const {
    const double s = face.eyeSize, lift = face.slant, sunk = -.08;
    const Point inner = at(side * (.43 - .22 * s), .07 + lift * .3, sunk), outer = at(side * std::min(.97, .43 + .27 * s), -.01 - lift * .7, sunk);
    const double rise = u * (face.man ? .17 : .215) * s, fall = u * .13 * s;
    const Shape fold = almond(inner, outer, rise * 1.18, rise * -1.08);
    figure.mark(moved(fold, {0, -u * .08}), alpha(shade * .8, .6));
    // The eyes stay with the player when the head turns.
    const Point look = Point{face.gaze.x - aside * .34, face.gaze.y - face.nod * .5} * (u * .185 * s);
    eyeIn(figure,
          {.centre = at(side * .452, -.02, sunk) + look,
           .radius = u * .185 * s,
           .bright = mix(face.iris, 0xffffff, .25),
           .dark = face.iris * .5,
           .lid = mix(mix(face.skin, shade, .3), face.lidColour, face.man ? 0 : .6),
           .rim = mix(mix(face.skin, shade, .9), face.lashes, face.closed),
           .pupil = .46,
           .rimWidth = u * (.014 + .03 * face.closed),
           .closed = face.closed},
          almond(inner, outer, rise, fall));
    // The lashes follow the upper lid, thicken outwards and end in a wing.
    const double weight = face.man ? .3 : face.wing;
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
    const double middle = -.37 - .04 * face.brows;
    figure.smudge(leaf(at(side * .15, middle + .03 + .13 * face.frown), at(side * .86, middle + .03 - lift - .06 * face.frown),
                       u * (face.man ? .085 : .06), side * -u * (.13 * face.brows - .07 * face.frown)),
                  alpha(mix(face.lashes, face.skin, .08), .95), u * .012);
}

void Features::mouth(Figure& figure) const {
    const double half = (.27 + .09 * face.smile) * face.mouth * (1 + .08 * birthmark(2)), corners = .805 - .14 * face.smile,
        open = face.smile < .6 ? 0 : .06 + .2 * (face.smile - .6);
    const double full = (face.man ? .5 : 1) * (1 + .35 * birthmark(3)), bow = 1 + .9 * birthmark(4), raised = -.07 * face.wry, forward = .06;
    const Colour lips = face.man ? mix(face.skin, face.lips, .4) : face.lips;
    const auto spot = [&](double x, double y, bool sharp = false) { return Node(at(x, y + raised * x / half, forward), sharp); };
    const auto lip = [&](double bow, double top, double middle, double bottom) {  // both ends are the mouth's corners
        return blob({spot(-half, corners, true), spot(-half * .45, top), spot(-half * .14, top - .012 * bow), spot(0, top + .028 * bow),
                     spot(half * .14, top - .012 * bow), spot(half * .45, top), spot(half, corners, true), spot(half * .5, middle),
                     spot(0, bottom), spot(-half * .5, middle)});
    };
    if (open > 0) {
        const Shape gap = lip(0, .785, .8 + open * .8, .815 + open * 1.15);
        figure.mark(painted(gap, 0x5c1018, painted(moved(gap, {0, -u * open * .42}), 0xfffaf2)));
    }
    const Matter gloss{.depth = .6, .ambient = .88, .diffuse = .45, .gloss = face.man ? .1 : .5, .focus = 16, .rim = 0, .flesh = .6};
    const auto contact = figure.contact;
    figure.contact.strength = .12;  // the teeth stay white
    figure.add(gloss, lip(bow, .79 - .075 * full, .79, .8), down(at(0, .7).y, at(0, .82).y, {{0, lips * .92}, {1, lips * .78}}));
    figure.add(gloss, lip(0, .8 + open * .9, .83 + open + .075 * full, .845 + open * 1.1 + .085 * full),
               down(at(0, .8 + open).y, at(0, .96 + open).y, {{0, lips * .95}, {1, mix(lips, 0xffffff, .22)}}));
    figure.contact = contact;
    if (open == 0)
        figure.mark(drawn(curve({spot(-half, corners), spot(-half * .4, .8), spot(half * .4, .8), spot(half, corners)}), alpha(lips * .4, .85), u * .028));
    for (const double side : {-1., 1.}) figure.mark(dab(spot(side * (half + .03), corners), u * .06, u * .06, alpha(shade, .4)));
}

}  // namespace

Shape headShape(const Face& face) { return Features(face).head(); }

Point onHead(const Face& face, double x, double y) {
    const double aside = std::sin(face.turn), depth = std::sqrt(std::max(0., 1.25 - x * x - y * y / 2.4));
    return face.centre + Point{x + aside * depth * (x * aside > 0 ? .4 : 1), y} * face.size;  // little is seen of the side that turns away
}

Leaning::Leaning(Figure& figure, const Face& face, double angle) : canvas(figure.canvas) {
    cairo_get_matrix(canvas, &upright);
    cairo_matrix_t leaning = upright;
    const Point pivot = face.centre + Point{0, .35 * face.size};
    cairo_matrix_translate(&leaning, pivot.x, pivot.y);
    cairo_matrix_rotate(&leaning, angle);
    cairo_matrix_translate(&leaning, -pivot.x, -pivot.y);
    canvas.measure(leaning);
}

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
