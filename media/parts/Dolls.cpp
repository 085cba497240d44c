#include "media/parts/Dolls.h"

#include "media/paint/Clay.h"

namespace art {

namespace {

// Everything in half widths of the face, as `onHead` takes it.
class Doll {
public:
    explicit Doll(const Face& face) : face(face), u(face.size), aside(std::sin(face.turn)), ink(mix(face.lashes, 0x2a1014, .5)) {}

    void skull(Figure& figure) const {
        const double jaw = (face.man ? .08 : 0) + .12 * (face.jaw - 1), chin = .16 * aside;
        const auto edge = [&](double x, double y) { return Node(face.centre + Point{x, y} * u); };
        const Colour rosy = mix(face.skin, face.blush, .24);
        Clay(figure)
            .mass(blob({edge(0, -1.3), edge(.64, -1.14), edge(1, -.6), edge(1.02, 0), edge(1.01, .38), edge(.76 + jaw, .78), edge(.35 + jaw + chin, 1.01),
                        edge(chin, 1.06), edge(-.35 - jaw + chin, 1.01), edge(-.76 - jaw, .78), edge(-1.01, .38), edge(-1.02, 0), edge(-1, -.6),
                        edge(-.64, -1.14)}), .5)
            .finish(matter::skin, [&](cairo_t* c) {
                filled(around(edge(-.35, -.3), u * 2.1, {{0, mix(face.skin, white, .6)}, {.5, mix(face.skin, white, .12)}, {1, rosy}}))(c);
                dab(edge(0, -1.2), 1.3 * u, .4 * u, alpha(rosy * .86, .6))(c);  // beneath the hair
                for (const double side : {-1., 1.}) {
                    dab(at(side * .7, .5), .36 * u, .27 * u, alpha(face.blush, face.man ? .55 : .8))(c);
                    dab(at(side * .7 - .1, .4), .13 * u, .08 * u, {0xffffff, .5})(c);
                }
            });
    }

    void nose(Figure& figure) const {
        const double wide = face.man ? 1.4 : 1;
        figure.smudge(oval(at(.01, .38), .12 * wide * u, .085 * wide * u), mix(face.skin, face.blush, .5), .03 * u);
        figure.mark(dab(at(-.03, .35), .07 * wide * u, .05 * wide * u, {0xffffff, .9}));
    }

    void brow(Figure& figure, double side) const {
        const double high = -.54 - (face.mood == Mood::scowling ? -.12 : .05 * face.brows), stern = face.mood == Mood::scowling ? .16 : face.frown * .12;
        figure.mark(drawn(curve({at(side * .32, high - .04 + stern), at(side * .5, high - .08), at(side * .7, high + .04 - stern * .5)}), alpha(ink, .85),
                          (face.man ? .11 : .065) * u));
    }

    void eye(Figure& figure, double side) const {
        const double far = std::max(0., side * aside), size = face.eyeSize * (face.man ? .9 : 1), across = .275 * size * (1 - .35 * far) * u,
                     high = .34 * size * u;
        const Point eye = at(side * .47, .05);
        brow(figure, side);
        const bool winks = face.mood == Mood::sly && far > 0;
        if (winks || face.closed > .5) {
            figure.mark(drawn(curve({eye + Point{-across, high * .36}, eye + Point{-across * .55, -high * .22}, eye + Point{across * .55, -high * .22},
                                     eye + Point{across, high * .36}}), ink, .1 * u));
            return;
        }
        const Point iris = eye + Point{(face.gaze.x * .2 - aside * .06) * across, (.05 + face.gaze.y * .2) * high};
        const Shape ball = oval(eye, across, high);
        const auto round = [&](Point middle, double share) { return oval(iris + middle * u, across * share, high * share); };
        figure.mark(painted(ball, down(eye.y - high, eye.y, {0xd8d0e4, 0xffffff}), all({
            painted(round({0, 0}, .9), down(iris.y - high * .8, iris.y + high * .8, {{0, face.iris * .3}, {.5, face.iris}, {1, mix(face.iris * 2, 0xffd8a0, .25)}})),
            painted(round({0, -.01}, .54), 0x140810),
            painted(round({-.08 * size, -.11 * size}, .3), white), painted(round({.08 * size, .12 * size}, .15), {0xffffff, .9})})));
        figure.mark(drawn(ball, alpha(ink, .6), .035 * u));
        const Point outer = eye + Point{side * across * 1.04, -high * .2};
        figure.mark(drawn(curve({eye + Point{-side * across, -high * .2}, eye + Point{-side * across * .6, -high * .82}, eye + Point{side * across * .1, -high * 1.02},
                                 eye + Point{side * across * .75, -high * .74}, outer}), ink, (face.man ? .06 : .09) * u));
        if (!face.man)
            figure.mark(leaf(outer - Point{side * .1, .1} * u, outer + Point{side * .17, -.12} * (u * face.wing), .055 * u, side * -.05 * u), ink);
    }

    void mouth(Figure& figure) const {
        const bool laughs = face.mood == Mood::laughing || face.mood == Mood::shouting, stern = face.mood == Mood::scowling;
        const double half = (laughs ? .44 : .34) * face.mouth, deep = laughs ? .4 : .32, corners = laughs ? .52 : .54;
        const auto place = [&](double x, double y) { return at(.02 + x * half, corners + y - .025 * face.wry * x); };
        const Line lip{place(-1, 0), place(-.5, .06), place(0, .08), place(.5, .06), place(1, 0)};
        if (stern || (!laughs && face.smile < .6 && face.mood != Mood::sly)) {
            const double bow = stern ? -.07 : .1;
            figure.mark(drawn(curve({place(-.8, 0), place(0, bow), place(.8, 0)}), mix(face.lips, ink, .45), .075 * u));
            return;
        }
        const Shape gape = blob({{lip[0], corner}, lip[1], lip[2], lip[3], {lip[4], corner}, place(.74, deep * .68), place(.3, deep), place(-.3, deep),
                                 place(-.74, deep * .68)});
        figure.mark(painted(gape, 0x8c1428, all({painted(oval(place(0, deep * 1.05), half * .66 * u, deep * .5 * u), 0xff7888),
                                                 drawn(moved(curve(lip), {0, .02 * u}), 0xfffdf8, .15 * u)})));
        figure.mark(drawn(gape, mix(face.lips, ink, .5), .04 * u));
    }

private:
    // A ball that turns; both eyes stay in sight.
    Point at(double x, double y) const {
        return face.centre + Point{x * (x * aside > 0 ? 1 - .3 * std::abs(aside) : 1) + .6 * aside * std::sqrt(std::max(0., 1.1 - x * x)), y + .4 * face.nod} * u;
    }

    const Face& face;
    const double u, aside;
    const Colour ink;
};

}  // namespace

void dollFace(Figure& figure, const Face& face) {
    const Doll doll(face);
    doll.skull(figure);
    doll.nose(figure);
    for (const double side : {-1., 1.}) doll.eye(figure, side);
    doll.mouth(figure);
}

void dollTrunk(Figure& figure, const Face& face, double foot, const Hue& cloth, const Drawing& dress, const Matter& weave) {
    const double u = face.size, broad = face.man ? 1.12 : 1;
    const auto at = [&](double x, double y, bool sharp = false) { return Node(face.centre + Point{x, y} * u, sharp); };
    figure.add(matter::skin, strand({at(0, .8), at(0, 1.1), at(0, 1.5)}, u * .5 * broad, u * .66 * broad), mix(face.skin, face.blush, .34));
    const Node left(face.centre.x - 1.2 * broad * u, foot, corner), right(face.centre.x + 1.2 * broad * u, foot, corner);
    Line half{at(.27, 1.14, true), at(.6 * broad, 1.25), at(.94 * broad, 1.52), at(1.08 * broad, 2.1)}, outline{half.begin(), half.end()};
    outline.push_back(right);
    outline.push_back(left);
    for (auto place = half.rbegin(); place != half.rend(); ++place) outline.push_back({{2 * face.centre.x - place->x, place->y}, place->corner});
    outline.push_back(at(0, 1.42));
    figure.add(weave, blob(outline), along(at(-1, 1.1), at(.9, 3), {{0, mix(cloth.body, cloth.light, .7)}, {.4, cloth.body}, {1, cloth.deep}}), dress);
}

LargeHead::LargeHead(Figure& figure, const Face& face, double zoom, double sunk) : canvas(figure.canvas) {
    cairo_get_matrix(canvas, &small);
    cairo_matrix_t large = small;
    const Point chin = face.centre + Point{0, 1.08 * face.size};
    cairo_matrix_translate(&large, chin.x, chin.y + sunk * face.size);
    cairo_matrix_scale(&large, zoom, zoom);
    cairo_matrix_translate(&large, -chin.x, -chin.y);
    canvas.measure(large);
}

}  // namespace art
