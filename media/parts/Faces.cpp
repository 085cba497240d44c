#include "media/parts/Faces.h"
#include "media/paint/Clay.h"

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

// Everything in half widths of the face, as `onHead` takes it.
class Features {
public:
    explicit Features(const Face& face) : face(face), u(face.size), aside(std::sin(face.turn)), ink(mix(face.lashes, 0x2a1014, .5)) {}

    Shape head() const;
    void skull(Figure& figure) const;
    void nose(Figure& figure) const;
    void eye(Figure& figure, double side) const;
    void mouth(Figure& figure) const;

private:
    // A ball that turns; both eyes stay in sight.
    Point at(double x, double y) const {
        return face.centre + Point{x * (x * aside > 0 ? 1 - .3 * std::abs(aside) : 1) + .6 * aside * std::sqrt(std::max(0., 1.1 - x * x)),
            y + .4 * face.nod} * u;
    }
    // What tells two people apart although nobody asked for it: between -1 and 1, and the same whenever they are drawn.
    double birthmark(int feature) const {
        const double person = 7.1 * face.iris.r + 3.7 * face.iris.g + 5.3 * face.lips.b + 2.9 * face.lashes.r + 4.3 * face.skin.g + 1.7 * face.jaw;
        return std::sin(person * (11 + 3 * feature) + feature);
    }
    bool shut(double side) const { return face.closed > .5 || (face.mood == Mood::sly && side * aside > 0); }
    void brow(Figure& figure, double side) const;
    void lidColours(cairo_t* c) const;

    const Face& face;
    const double u, aside;
    const Colour ink;
};

Shape Features::head() const {
    struct Bones {
        double cheek, jaw, longer;  // what is added to their widths, and to the length of the face
    };
    const Bones own = [&]() -> Bones {
        switch (face.skull) {
            case Skull::born: return {.02 * birthmark(5), .05 * birthmark(6), .04 * birthmark(7)};
            case Skull::round: return {.04, .06, -.03};
            case Skull::square: return {0, face.man ? .12 : .07, 0};
            case Skull::slender: return {-.05, -.06, .1};
            case Skull::heart: return {.03, -.12, .03};
        }
        return {};
    }();
    const double cheek = .94 + own.cheek, jaw = (face.man ? .02 : -.12) + .12 * (face.jaw - 1) + own.jaw, chin = .16 * aside,
                 low = .24 + own.longer + .4 * face.chin;
    const auto edge = [&](double x, double y) { return Node(face.centre + Point{x, y} * u); };
    return blob({edge(0, -1.3), edge(.64, -1.14), edge(1, -.6), edge(1.02, 0), edge(cheek, .38), edge(.76 + jaw, .78 + low / 2),
        edge(.35 + jaw + chin, 1.01 + low),
                 edge(chin, 1.06 + low), edge(-.35 - jaw + chin, 1.01 + low), edge(-.76 - jaw, .78 + low / 2), edge(-cheek, .38), edge(-1.02, 0), edge(-1, -.6),
                 edge(-.64, -1.14)});
}

// What she puts on: colour on her lids, and on the stage red all around them.
void Features::lidColours(cairo_t* c) const {
    for (const double side : {-1., 1.}) {
        if (face.rouge > 0) dab(at(side * .56, .06), u * .42, u * .5, alpha(face.blush, .8 * face.rouge), side * -.35)(c);
        if (!face.man && !shut(side)) dab(at(side * .5, -.28), u * .34, u * .18, alpha(face.lidColour, .7), side * .15)(c);
    }
}

void Features::skull(Figure& figure) const {
    const Colour rosy = mix(face.skin, face.blush, .24);
    Clay(figure).mass(head(), .5).finish(matter::skin, [&](cairo_t* c) {
        filled(around(face.centre + Point{-.35, -.3} * u, u * 2.1, {{0, mix(face.skin, white, .6)}, {.5, mix(face.skin, white, .12)}, {1, rosy}}))(c);
        dab(face.centre - Point{0, 1.2 * u}, 1.3 * u, .4 * u, alpha(rosy * .86, .6))(c);  // beneath the hair
        for (const double side : {-1., 1.}) {
            dab(at(side * .7, .44), .36 * u, .22 * u, alpha(face.blush, face.man ? .32 : .5), side * -.4)(c);
            dab(at(side * .68 - .08, .34), .13 * u, .07 * u, {0xffffff, .45}, side * -.4)(c);
        }
        lidColours(c);
    });
}

void Features::nose(Figure& figure) const {
    struct Tip {
        double wide, high, low;
    };
    const Tip tip = [&]() -> Tip {
        switch (face.nose) {
            case Nose::born: return {1 + .18 * birthmark(0), 1 + .15 * birthmark(4), .02 * birthmark(1)};
            case Nose::straight: return {.85, 1.3, .01};
            case Nose::snub: return {1.05, .95, -.04};
            case Nose::hooked: return {1.05, 1.6, .05};
            case Nose::broad: return {1.45, 1.15, .02};
        }
        return {};
    }();
    const double wide = (face.man ? 1.35 : 1.05) * tip.wide;
    const Colour shade = mix(face.skin * .62, face.blush, .3);
    const double lit = aside < 0 ? -1 : 1;  // the side of its bridge that lies in the shade
    figure.smudge(blob({at(lit * .15, -.16), at(lit * .1, .1), at(lit * .13 * wide, .34), at(lit * .05, .3), at(lit * .06, -.05)}), alpha(shade, .4), .03 * u);
    figure.smudge(oval(at(.01, .39 + tip.low), .13 * wide * u, .085 * wide * tip.high * u), mix(face.skin, face.blush, .5), .03 * u);
    figure.mark(drawn(curve({at(-.13 * wide, .38 + tip.low), at(-.07 * wide, .45 + tip.low), at(0, .44 + tip.low), at(.07 * wide, .45 + tip.low),
                             at(.13 * wide, .38 + tip.low)}), alpha(shade * .8, .75), .04 * u));
    figure.mark(dab(at(-.03, .34 + tip.low), .07 * wide * u, .05 * wide * u, {0xffffff, .9}));
    figure.mark(dab(at(-.02, .08), .04 * u, .2 * u, {0xffffff, .45}));
}

void Features::brow(Figure& figure, double side) const {
    const bool scowls = face.mood == Mood::scowling;
    const double high = -.4 - (scowls ? -.1 : .06 * face.brows), stern = scowls ? .16 : face.frown * .12;
    figure.mark(drawn(curve({at(side * .21, high - .01 + stern), at(side * .5, high - .08), at(side * .77, high + .06 - stern * .5 - face.slant)}),
                      alpha(ink, .92), (face.man ? .13 : .075) * u));
}

void Features::eye(Figure& figure, double side) const {
    struct Cut {
        double wide, high, droop;
    };
    const Cut cut = [&]() -> Cut {
        switch (face.eyes) {
            case EyeCut::born: return {1 + .04 * birthmark(11), 1 + .05 * birthmark(10), .03 * birthmark(12)};
            case EyeCut::almond: return {1.04, .94, -.03};
            case EyeCut::round: return {1.02, 1.05, 0};
            case EyeCut::narrow: return {1.05, .78, -.04};
            case EyeCut::drooping: return {1, .94, .07};
        }
        return {};
    }();
    const double far = std::max(0., side * aside), size = std::sqrt(face.eyeSize) * (face.man ? .88 : 1.02), lift = face.slant - cut.droop,
                 across = .235 * size * cut.wide * (1 - .35 * far) * u, high = .17 * size * cut.high * u;
    const Point eye = at(side * .44, .02);
    brow(figure, side);
    const auto lid = [&](double along, double y) { return eye + Point{side * along * across, y * high - lift * .35 * (along + 1) * u}; };
    if (shut(side)) {
        figure.mark(drawn(curve({lid(-1, .5), lid(-.5, -.2), lid(.5, -.2), lid(1, .5)}), ink, .09 * u));
        return;
    }
    const Line upper{lid(-1, .35), lid(-.62, -.55), lid(0, -1), lid(.62, -.72), lid(1, .05)};
    const Shape ball = blob({{upper[0], corner}, upper[1], upper[2], upper[3], {upper[4], corner}, lid(.55, .78), lid(-.1, 1), lid(-.7, .8)});
    const Point iris = eye + Point{(face.gaze.x * .3 - aside * .06) * across, (-.06 + face.gaze.y * .2) * high - lift * .35 * u};
    const double radius = .158 * size * u;
    const auto round = [&](Point middle, double share) { return disc(iris + middle * radius, radius * share); };
    // The upper lid covers a little of the iris, and throws its shade on the ball.
    figure.mark(painted(ball, down(eye.y - high, eye.y + high, {{0, 0xb8b0cc}, {.45, 0xffffff}, {1, 0xf4eef4}}), all({
        painted(round({0, 0}, 1), face.iris * .35),
        painted(round({0, .04}, .84), down(iris.y - radius, iris.y + radius, {{0, face.iris * .5}, {.5, face.iris}, {1, face.iris * 1.5}})),
        painted(round({0, 0}, .48), 0x140810),
        painted(round({-.34, -.36}, .3), white), painted(round({.36, .42}, .14), {0xffffff, .8})})));
    figure.mark(drawn(curve({lid(1, .05), lid(.55, .78), lid(-.1, 1), lid(-.7, .8)}), alpha(ink, .35), .03 * u));
    figure.mark(drawn(curve(upper), ink, (face.man ? .065 : .085) * u));
    figure.mark(drawn(curve({lid(-.85, -.75), lid(-.1, -1.65), lid(1, -.8)}), alpha(mix(face.skin * .5, 0x8c2c20, .3), .55), .03 * u));
    if (!face.man)
        figure.mark(leaf(upper[4] - Point{side * .1, .05} * u, upper[4] + Point{side * .15, -.11} * (u * face.wing), .05 * u, side * -.05 * u), ink);
}

void Features::mouth(Figure& figure) const {
    const bool laughs = face.mood == Mood::laughing || face.mood == Mood::shouting, stern = face.mood == Mood::scowling;
    const double half = (laughs ? .44 : .34) * face.mouth, deep = laughs ? .4 : .32, corners = laughs ? .62 : .66;
    const auto place = [&](double x, double y) { return at(.02 + x * half, corners + y - .025 * face.wry * x); };
    if (stern || (!laughs && face.smile < .6 && face.mood != Mood::sly)) {
        const double bow = stern ? -.07 : .1;
        if (!face.man)
            figure.mark(blob({{place(-.76, .01), corner}, place(-.24, bow - .09), place(0, bow - .06), place(.24, bow - .09), {place(.76, .01), corner},
                              place(.3, bow + .09), place(-.3, bow + .09)}), face.lips);
        figure.mark(drawn(curve({place(-.8, 0), place(0, bow), place(.8, 0)}), mix(face.lips, ink, .45), .075 * u));
        return;
    }
    const Line lip{place(-1, 0), place(-.5, .06), place(0, .08), place(.5, .06), place(1, 0)};
    const Shape gape = blob({{lip[0], corner}, lip[1], lip[2], lip[3], {lip[4], corner}, place(.74, deep * .68), place(.3, deep), place(-.3, deep),
                             place(-.74, deep * .68)});
    if (!face.man) figure.mark(drawn(gape, face.lips, .1 * u));
    figure.mark(painted(gape, 0x8c1428, all({painted(oval(place(0, deep * 1.05), half * .66 * u, deep * .5 * u), 0xff7888),
                                             drawn(moved(curve(lip), {0, .02 * u}), 0xfffdf8, .15 * u)})));
    figure.mark(drawn(gape, mix(face.lips, ink, .5), .04 * u));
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
    features.nose(figure);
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
