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

// What a mood does to lids, brows and mouth.
struct Expression {
    double smile, frown, wry;
    double closed[2];           // the left eye and the right one
    double squeezed[2] = {};    // from below, as when one laughs
    double lifted[2] = {};      // the brows
    double open = 0;            // the mouth, in half widths of the face
    double corners = .765, upper = .74;  // how far down the mouth's corners and its upper lip lie
    double half;                // the mouth's width

    explicit Expression(const Face& face) : smile(face.smile), frown(face.frown), wry(face.wry), closed{face.closed, face.closed} {
        const int far = face.turn < 0 ? 0 : 1;
        switch (face.mood) {
            case Mood::plain:
                open = smile < .6 ? 0 : .07 + .42 * (smile - .6);
                squeezed[0] = squeezed[1] = .5 * smooth(.7, 1, smile);
                lifted[0] = lifted[1] = .03 * smile;
                break;
            case Mood::laughing:
                smile = 1, open = .38, upper = .68;
                squeezed[0] = squeezed[1] = 1;
                lifted[0] = lifted[1] = .1;
                frown = std::min(frown, -.2);
                break;
            case Mood::shouting:
                smile = .3, open = .42, upper = .64, corners = .79;
                lifted[0] = lifted[1] = frown > 0 ? 0 : .12;
                break;
            case Mood::sly:
                smile = .72, open = .1, wry = far ? 1.1 : -1.1;
                closed[far] = 1, squeezed[far] = 1;
                lifted[1 - far] = .14, lifted[far] = -.05;
                break;
            case Mood::scowling:
                smile = -.5, frown = std::max(frown, 1.15);
                for (double& lid : closed) lid = std::max(lid, .22);
                break;
        }
        corners -= .17 * smile + (face.mood == Mood::laughing ? .06 : 0);
        half = (.26 + .13 * std::abs(smile) + (open > .3 ? .03 : 0)) * face.mouth;
    }
};

// Everything is placed in units of half a face width around the centre, on a ball that turns and nods; what lies in the
// middle of a face moves most, and the nose, which stands out, further than that.
class Features {
public:
    explicit Features(const Face& face)
        : face(face), mien(face), u(face.size), aside(std::sin(face.turn)), shade(mix(face.skin * .62, 0x9c2c20, .35)),
          bright(mix(face.skin, 0xffece0, .6)) {}

    // What tells two people apart although nobody asked for it: between -1 and 1, and the same whenever they are drawn.
    double birthmark(int feature) const {
        const double person = 7.1 * face.iris.r + 3.7 * face.iris.g + 5.3 * face.lips.b + 2.9 * face.lashes.r + 4.3 * face.skin.g + 1.7 * face.jaw;
        return std::sin(person * (11 + 3 * feature) + feature);
    }

    Point at(double x, double y, double out = 0) const {
        const double depth = std::sqrt(std::max(0., 1 - x * x)) + out;
        double across = x * std::cos(face.turn) + .9 * depth * aside;
        // The half that turns away is narrower, and ends before the cheek does.
        if (x * aside > 0) {
            const double middle = .9 * aside * (1 + out), rim = (aside > 0 ? .93 : -.93) - .2 * aside;
            across = lerp(across, middle + (rim - middle) * std::abs(x), smooth(.08, .36, std::abs(aside)));
        }
        return face.centre + Point{across, y + depth * face.nod} * u;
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
    void brow(Figure& figure, double side) const;

    struct Bones {
        double cheek, jaw, chin, longer;  // what is added to their widths, and to the length of the face
    };
    Bones bones() const;
    struct Bridge {
        double width, tip, hook, ball;  // `tip` is how much lower it ends
    };
    Bridge bridge() const;

    const Face& face;
    const Expression mien;
    const double u, aside;
    const Colour shade, bright;
    const Bridge ridge = bridge();
};

Features::Bones Features::bones() const {
    switch (face.skull) {
        case Skull::born: return {.03 * birthmark(5), .07 * birthmark(6), .06 * birthmark(7), .05 * birthmark(8)};
        case Skull::round: return {.06, .14, .12, -.07};
        case Skull::square: return {0, face.man ? .14 : .09, face.man ? .22 : .14, -.02};
        case Skull::slender: return {-.07, -.07, -.03, .16};
        case Skull::heart: return {.05, -.1, -.08, .03};
    }
    return {};
}

Features::Bridge Features::bridge() const {
    switch (face.nose) {
        case Nose::born: return {1 + .26 * birthmark(0), .045 * birthmark(1), .3 * std::max(0., birthmark(9)), 1 + .2 * birthmark(4)};
        case Nose::straight: return {.95, 0, .1, 1};
        case Nose::snub: return {1.05, -.07, -.5, 1.25};
        case Nose::hooked: return {1.1, .08, 1, 1.05};
        case Nose::broad: return {1.5, .02, .1, 1.5};
    }
    return {};
}

Shape Features::head() const {
    const Bones own = bones();
    const double wide = lerp(1, face.jaw, .6), jaw = ((face.man ? .7 : .58) + own.jaw) * wide, chin = ((face.man ? .3 : .17) + own.chin) * wide,
                 longer = face.chin + own.longer + face.nod * .4 + .3 * std::max(0., mien.open - .16);
    // Of the cheek that turns away one sees the hollow of the eye, its bone, and how it runs to the chin, which comes along.
    struct Place {
        double x, y, away, near;  // how far the turn moves it on the far side and on the near one
    };
    const Place half[] = {{.62, -1.12, 0, 0}, {.97, -.56, -.1, 0}, {.965, -.12, -.32, 0}, {.97 + own.cheek, .22, -.06, -.04},
                          {.86 + own.cheek, .58, -.07, .02}, {jaw, .92 + longer / 2, .1, .22}, {chin, 1.2 + longer, .7, .7}};
    const auto edge = [&](double side, const Place& place) {
        const double away = side * aside;
        const double shift = away > 0 ? place.away * away : place.near * away;
        return Node(face.centre + Point{side * (place.x + shift), place.y} * u);
    };
    Line outline{Node(face.centre + Point{0, -1.3} * u)};
    for (const Place& place : half) outline.push_back(edge(1, place));
    outline.push_back(face.centre + Point{.72 * aside, 1.26 + longer} * u);
    for (auto place = std::rbegin(half); place != std::rend(half); ++place) outline.push_back(edge(-1, *place));
    return blob(outline);
}

void Features::paintSkin(cairo_t* c) const {
    const double rouge = face.man ? .16 : .32, far = std::abs(aside) * .5, joy = std::max(0., mien.smile) * .25;
    const Colour beneathHair = mix(face.skin, shade, .7);
    const struct {
        double x, y, halfWidth, halfHeight;
        Colour colour;
    } strokes[] = {
        {-.25, -.5, .6, .36, alpha(bright, .6)},  // forehead
        {0, -1.15, 1.3, .44, alpha(beneathHair, .5)},
        {1, .6, .5, 1.1, alpha(shade, .5)},       // the cheek away from the lamp
        {.1, 1.42, .7, .28, alpha(shade, .35)},   // under the chin
        {-1.05, .85, .5, .4, alpha(shade, aside * 1.3)}, {1.05, .85, .5, .4, alpha(shade, -aside)},  // the jaw that comes forward
        {-.62, .48, .46, .36, alpha(face.blush, rouge + joy)}, {.64, .48, .42, .36, alpha(face.blush, rouge + joy)},
        {-.56, .34, .26, .16, alpha(bright, .7)}, {.52, .34, .2, .12, alpha(bright, .4)},  // cheekbones
        {-.2, -.02, .16, .26, alpha(shade, .24 - aside * .4)}, {.2, -.02, .17, .3, alpha(shade, .3 + far * .7)},  // beside the nose
        {.13, .26, .12, .3, alpha(shade, .26 + far * .6)}, {-.02, .12, .07 * ridge.width, .42, alpha(bright, .75)},
        {.02, .52 + ridge.tip, .26 * ridge.width, .1, alpha(shade, .6)},
        {0, .95 + mien.open, .2, .06, alpha(shade, .35)}, {-.04, 1.08 + mien.open * .6, .16, .09, alpha(bright, .5)},  // below the mouth
    };
    along(at(-.9, -.9), at(.95, 1.1), {{0, bright}, {.5, mix(face.skin, bright, .45)}, {1, mix(face.skin, shade, .35)}})(c);
    cairo_paint(c);
    for (const auto& [x, y, halfWidth, halfHeight, colour] : strokes)
        dab(at(x, y), halfWidth * u, halfHeight * u, alpha(colour, std::clamp(colour.a, 0., 1.)))(c);
    paintStage(c);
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
    const Colour line = alpha(mix(shade, 0x40100c, .2), .6);
    const double low = ridge.tip, wide = ridge.width, ball = ridge.ball;
    for (const double side : {-1., 1.}) {
        const double seen = (1 - std::max(0., side * aside) * 1.2) * wide;
        figure.mark(oval(at(side * .08 * seen, .47 + low, .12), u * .04 * seen, u * .024, side * -.3), line);
        figure.mark(drawn(curve({at(side * .16 * seen, .34 + low, .08), at(side * .195 * seen, .42 + low, .08),
                                 at(side * .14 * seen, .48 + low, .1)}), alpha(shade * .9, .4), u * .035));
    }
    // A half profile draws its ridge against the cheek beyond.
    const double side = aside < 0 ? -1 : 1, profile = smooth(.12, .36, std::abs(aside));
    if (profile > 0)
        figure.smudge(drawn(curve({at(side * .13, -.3), at(side * .06, -.08, .02 + .1 * ridge.hook), at(side * .07, .14, .12 + .12 * ridge.hook),
                                   at(side * .1 * ball, .36 + low, .2), at(side * .05, .47 + low, .16)}), alpha(shade * .85, .42 * profile),
                                   u * .045), u * .014);
    figure.mark(dab(at(-.03, .34 + low, .14), u * .09 * ball, u * .07 * ball, {0xffffff, .75}));
}

void Features::skull(Figure& figure) const {
    Clay clay(figure);
    clay.mass(head(), .5);
    clay.swell(blob({at(-.08, -.1), at(.08, -.1), at(.16 * ridge.width, .4 + ridge.tip, .12), at(0, .5 + ridge.tip, .14),
                     at(-.16 * ridge.width, .4 + ridge.tip, .12)}), u * .1 * ridge.ball);
    clay.finish(matter::skin, [&](cairo_t* c) { paintSkin(c); });
    nose(figure);
}

void Features::brow(Figure& figure, double side) const {
    const double middle = -.42 - .04 * face.brows - mien.lifted[side > 0], stern = mien.frown;
    figure.smudge(leaf(at(side * (.15 - .03 * std::max(0., stern)), middle + .03 + .16 * stern), at(side * .86, middle + .03 - face.slant - .08 * stern),
                       u * (face.man ? .105 : .066), side * -u * (.13 * face.brows - .07 * stern)),
                  alpha(mix(face.lashes, face.skin, .08), .95), u * .012);
}

void Features::eye(Figure& figure, double side) const {
    struct Cut {
        double rise, fall, droop, size;
    };
    const auto cut = [&]() -> Cut {
        switch (face.eyes) {
            case EyeCut::born: return {1 + .1 * birthmark(10), 1 + .15 * birthmark(11), .035 * birthmark(12), 1};
            case EyeCut::almond: return {1, 1, 0, 1};
            case EyeCut::round: return {1.15, 1.3, 0, .97};
            case EyeCut::narrow: return {.68, .75, -.03, 1.03};
            case EyeCut::drooping: return {.9, 1.1, .1, 1};
        }
        return {};
    }();
    const double s = (face.man ? 1.25 : 1.38) * std::sqrt(face.eyeSize) * cut.size, lift = face.slant - cut.droop, sunk = -.08, low = .05, squeezed = mien.squeezed[side > 0],
                 closed = mien.closed[side > 0];
    const Point inner = at(side * (.43 - .22 * s), .07 + low + lift * .3, sunk), outer = at(side * std::min(.93, .43 + .27 * s), -.01 + low - lift * .7, sunk);
    const double narrow = std::clamp(distance(inner, outer) / (.5 * s * u), .6, 1.);  // the eye beyond the nose
    const double rise = u * (face.man ? .18 : .225) * s * cut.rise, fall = u * .13 * s * cut.fall * (1 - 1.1 * squeezed);
    const Colour dark = mix(face.lashes, 0x1a0a0c, .4);
    brow(figure, side);
    if (squeezed >= 1) {  // only the arch is left where the lids meet, and the cheek pushes up from below
        const Point wing = outer + Point{side * .05, .05} * u, below = inner + Point{0, .04 * u};
        const double arch = rise * .85 * (.35 + .65 * narrow);
        const Shape lid = curve({below, between(inner, outer, .22) - Point{0, arch * .8}, between(inner, outer, .52) - Point{0, arch},
                                 between(inner, outer, .82) - Point{0, arch * .62}, wing});
        figure.mark(dab(between(inner, outer, .5) + Point{0, u * .2}, u * .3 * narrow, u * .1, alpha(bright, .6)));
        figure.smudge(drawn(lid, alpha(shade * .7, .5), u * .12), u * .03);
        figure.mark(drawn(lid, dark, u * (face.man ? .065 : .08)));
        return;
    }
    const Shape fold = almond(inner, outer, rise * 1.18, rise * -1.08);
    figure.mark(moved(fold, {0, -u * .08}), alpha(shade * .8, .6));
    // The eyes stay with the player when the head turns.
    const double radius = u * .21 * s * (.5 + .5 * cut.rise) * (.4 + .6 * narrow);
    const Point look = Point{face.gaze.x - aside * .34, face.gaze.y - face.nod * .5} * radius;
    eyeIn(figure,
          {.centre = between(inner, outer, .5) + Point{0, -.05 * u} + look,
           .radius = radius,
           .bright = mix(face.iris, 0xffffff, .25),
           .dark = face.iris * .5,
           .lid = mix(mix(face.skin, shade, .3), face.lidColour, face.man ? 0 : .6),
           .rim = mix(mix(face.skin, shade, .9), face.lashes, closed),
           .pupil = .46,
           .rimWidth = u * (.014 + .03 * closed),
           .closed = closed},
          almond(inner, outer, rise, fall));
    // The lashes follow the upper lid, thicken outwards and end in a wing.
    const double weight = (face.man ? .3 : face.wing) * narrow;
    const Point tip = outer + Point{side * .11, -.09 - lift * .3} * (u * weight);
    const Shape lashes{[=](cairo_t* c) {
        const Point a = between(inner, outer, .2), b = between(inner, outer, .75);
        cairo_move_to(c, inner.x, inner.y);
        cairo_curve_to(c, a.x, a.y - rise * 1.1, b.x, b.y - rise * 1.35, outer.x, outer.y);
        cairo_line_to(c, tip.x, tip.y);
        cairo_curve_to(c, b.x, b.y - rise * (1.42 + .36 * weight), a.x, a.y - rise * (1.18 + .1 * weight), inner.x, inner.y);
        cairo_close_path(c);
    }};
    if (closed < .5) figure.mark(lashes, dark);
}

void Features::mouth(Figure& figure) const {
    const double half = mien.half * (1 + .08 * birthmark(2)), corners = mien.corners, upper = mien.upper, open = mien.open;
    const double full = (face.man ? .4 : open > 0 ? .62 : 1) * (1 + .35 * birthmark(3)), bow = 1 + .9 * birthmark(4), raised = -.07 * mien.wry, forward = .06;
    const Colour lips = face.man ? mix(face.skin, face.lips, .4) : face.lips;
    const auto spot = [&](double x, double y, bool sharp = false) { return Node(at(x, y + raised * x / half, forward), sharp); };
    const auto lip = [&](double bow, double top, double middle, double bottom) {  // both ends are the mouth's corners
        return blob({spot(-half, corners, true), spot(-half * .45, top), spot(-half * .14, top - .012 * bow), spot(0, top + .028 * bow),
                     spot(half * .14, top - .012 * bow), spot(half * .45, top), spot(half, corners, true), spot(half * .55, middle),
                     spot(0, bottom), spot(-half * .55, middle)});
    };
    if (open > 0) {
        const double row = std::min(open * .75, .16);
        figure.mark(painted(lip(0, upper - .005, upper + .01 + open * .8, upper + .025 + open * 1.15), 0x4c0c18, [&](cairo_t* c) {
            painted(oval(at(0, upper + open * 1.16, forward), u * half * .62, u * open * .4), 0xe85a6c)(c);
            painted(lip(0, upper - .08, upper + row, upper + row * 1.25), down(at(0, upper).y, at(0, upper + row * 1.2).y, {0xfffdf8, 0xe8dcd8}))(c);
        }));
    }
    const Matter gloss{.depth = .6, .ambient = .88, .diffuse = .45, .gloss = face.man ? .1 : .5, .focus = 16, .rim = 0, .flesh = .6};
    const auto contact = figure.contact;
    figure.contact.strength = .12;  // the teeth stay white
    figure.add(gloss, lip(bow, upper - .075 * full, upper, upper + .01), down(at(0, upper - .09).y, at(0, upper + .03).y, {{0, lips * .92}, {1, lips * .78}}));
    figure.add(gloss, lip(0, upper + .01 + open * .9, upper + .04 + open + .075 * full, upper + .055 + open * 1.1 + .085 * full),
               down(at(0, upper + .01 + open).y, at(0, upper + .17 + open).y, {{0, lips * .95}, {1, mix(lips, 0xffffff, .22)}}));
    figure.contact = contact;
    if (open == 0)
        figure.mark(drawn(curve({spot(-half, corners), spot(-half * .4, corners + .02), spot(half * .4, corners + .02), spot(half, corners)}), alpha(lips * .4, .85), u * .028));
    for (const double side : {-1., 1.}) figure.mark(dab(spot(side * (half + .03), corners), u * .06, u * .06, alpha(shade, .4)));
    if (mien.smile > .8 || mien.open > .3)  // the folds from the nose down, which laughing draws
        for (const double side : {-1., 1.})
            figure.smudge(drawn(curve({at(side * .26, .46), at(side * (half + .06), .62), at(side * (half + .1), .8)}),
                                alpha(shade * .9, face.man ? .45 : .18), u * .03), u * .015);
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
