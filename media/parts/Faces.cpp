/*
 * Paints a human face from a `Face` description, as layers of soft dabs and smooth outlines.
 * `face` builds one `Features`, which works out the sine of the turn and the shade colours once,
 * and then draws skull, nose, eyes and mouth over each other in that order. Features are placed by
 * `at`, which shifts them as the head turns, while the outline stays near the centre and moves
 * just its chin. `onHead` offers a similar projection to other drawings, and `Leaning` tilts
 * whatever is drawn during its lifetime.
 */
#include "media/parts/Faces.h"
#include "media/paint/Clay.h"

namespace art {

// Shade is the skin darkened and then pulled 30% towards a red brown, since plain darkening would
// look grey.
Colour shadeOf(const Face& face) { return mix(face.skin * .6, 0xa03824, .3); }

// The gradient is made for a unit circle and stretched by the transformation, which turns it into
// an ellipse. Its opacity falls over .8 and .25 to 0, so no edge shows. Neither half size may be
// 0: cairo rejects such a scale and the context stays in an error state.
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

// Draws a face. All lengths are in half widths of the face, as in `onHead`.
class Features {
public:
    explicit Features(const Face& face) : face(face), u(face.size), aside(std::sin(face.turn)), ink(mix(face.lashes, 0x2a1014, .5)),
                                          shade(shadeOf(face)) {}

    Shape head() const;
    void skull(Figure& figure) const;
    void nose(Figure& figure) const;
    void eye(Figure& figure, double side) const;
    void mouth(Figure& figure) const;

private:
    // Where a point of the face lies when the head turns like a ball. Both eyes stay visible.
    Point at(double x, double y) const {
        // With `turn` .2, `aside` is about .2: the middle of the face moves right by .125, while
        // the edge at 1 lands on .98 and the one at -1 on -.96. The `max` keeps the root real for
        // points beyond the edge. Nodding moves everything down alike.
        return face.centre + Point{x * (x * aside > 0 ? 1 - .3 * std::abs(aside) : 1) + .6 * aside * std::sqrt(std::max(0., 1.1 - x * x)),
            y + .4 * face.nod} * u;
    }
    // A small difference between people, from -1 to 1. It is computed from the face's colours, so a person looks the
    // same in every picture.
    double birthmark(int feature) const {
        // The width of the jaw counts as well as the colours, so changing any of these values also
        // changes the person's other proportions. Each trait passes its own number; two traits
        // that shared one would vary together.
        const double person = 7.1 * face.iris.r + 3.7 * face.iris.g + 5.3 * face.lips.b + 2.9 * face.lashes.r + 4.3 * face.skin.g + 1.7 * face.jaw;
        return std::sin(person * (11 + 3 * feature) + feature);
    }
    // Closing is a switch here: up to .5 the eye is drawn fully open. A sly face winks with the
    // eye on the side that turns away, and with neither if it looks straight ahead.
    bool shut(double side) const { return face.closed > .5 || (face.mood == Mood::sly && side * aside > 0); }
    void brow(Figure& figure, double side) const;
    void lidColours(cairo_t* c) const;

    // Kept by reference, so the `Face` must outlive this object.
    const Face& face;
    const double u, aside;
    const Colour ink, shade;
};

// Lists the outline from the crown down the right side and up the left, in mirrored pairs. It
// ignores `nod`: the features slide down inside an outline that stays.
Shape Features::head() const {
    struct Bones {
        double cheek, jaw, longer;  // additions to the widths of cheeks and jaw, and to the length of the face
    };
    const Bones kind = [&]() -> Bones {
        switch (face.skull) {
            case Skull::usual: return {};
            case Skull::round: return {.04, .06, -.03};
            case Skull::square: return {0, face.man ? .07 : .05, .02};
            case Skull::slender: return {-.05, -.06, .1};
            case Skull::heart: return {.03, -.12, .03};
        }
        return {};
    }();
    // `jaw` is an addition to the outline, not a width. A man with a square skull and `jaw` 1.2
    // gets .06 + .024 + .07 = .154 before his birthmark, which puts the corner of the jaw at .914
    // and the side of the chin at .56.
    const double cheek = .92 + kind.cheek + .02 * birthmark(5), chin = .16 * aside,
                 jaw = (face.man ? .06 : -.03) + .12 * (face.jaw - 1) + kind.jaw + .045 * birthmark(6),
                 low = .24 + kind.longer + .05 * birthmark(7) + .4 * face.chin;
    // A point of the outline: the chin moves as the head turns, the crown doesn't.
    const auto edge = [&](double x, double y) {
        // The shift grows with the square of `y`: a quarter of it at .5, all of it from 1 down,
        // none above the centre.
        return LinePoint(face.centre + Point{x + chin * std::pow(std::clamp(y, 0., 1.), 2), y} * u);
    };
    const double jawY = .7 + low / 2, chinY = .9 + low;
    return blob({edge(0, -1.3), edge(.64, -1.14), edge(.98, -.6), edge(1, 0), edge(cheek, .42), edge(.76 + jaw, jawY), edge(.44 + jaw * .8, chinY),
                 edge(0, 1.05 + low), edge(-.44 - jaw * .8, chinY), edge(-.76 - jaw, jawY), edge(-cheek, .42), edge(-1, 0), edge(-.98, -.6),
                 edge(-.64, -1.14)});
}

// Make-up: colour on women's eyelids, and stage make-up all around the eyes.
void Features::lidColours(cairo_t* c) const {
    // Runs while the skin is painted, so the eyes drawn later cover the middle of these dabs and
    // leave the colour around them. The turn is multiplied by `side` to mirror it.
    for (const double side : {-1., 1.}) {
        if (face.rouge > 0) dab(at(side * .56, .06), u * .42, u * .5, alpha(face.blush, .8 * face.rouge), side * -.35)(c);
        if (!face.man && !shut(side)) dab(at(side * .46, -.16), u * .3, u * .13, alpha(face.lidColour, .5), side * .15)(c);
    }
}

// The head without features, painted in broad soft strokes: hollows are warm and dark, and raised parts are light.
void Features::skull(Figure& figure) const {
    const Colour rosy = mix(face.skin, face.blush, .24), light = mix(face.skin, white, .75);
    const double bones = face.man ? 1.3 : 1;
    Clay(figure).mass(head(), .5).finish(matter::skin, [&](cairo_t* c) {
        // Takes a place already in the figure's units, but sizes in half widths of the face.
        const auto lay = [&](Point place, double wide, double high, Colour colour, double turn = 0) { dab(place, wide * u, high * u, colour, turn)(c); };
        filled(around(face.centre + Point{-.35, -.3} * u, u * 2.1, {{0, mix(face.skin, white, .45)}, {.5, mix(face.skin, white, .08)}, {1, rosy}}))(c);
        lay(face.centre - Point{0, 1.2 * u}, 1.3, .4, alpha(rosy * .86, .6));  // beneath the hair
        for (const double side : {-1., 1.}) {
            lay(at(side * .3, -.1), .24, .2, alpha(shade, .2 * bones));  // the eye sockets
            // Placed from the centre and not through `at`, because this hollow belongs to the
            // outline, which doesn't shift with the features.
            lay(face.centre + Point{side * .98, .62} * u, .3, .7, alpha(shade, .12 * bones), side * .3);  // beneath the cheekbones
            lay(at(side * .64, .36), .34, .22, alpha(face.blush, face.man ? .32 : .55), side * -.4);
            // The -.06 isn't mirrored: on both cheeks the light sits a little to the left, where
            // it comes from.
            lay(at(side * .6 - .06, .2), .22, .1, alpha(light, .6), side * -.35);
            lay(at(side * .44, -.44), .24, .07, alpha(light, .4));  // below the brows
        }
        lay(at(.02, .99), .24, .08, alpha(shade, .3));
        lay(at(-.03, 1.14), .2, .11, alpha(light, .4));
        lidColours(c);
    });
}

void Features::nose(Figure& figure) const {
    struct Tip {
        double wide, low, bridge;
    };
    const Tip tip = [&]() -> Tip {
        switch (face.nose) {
            case Nose::usual: return {1, 0, 1};
            case Nose::straight: return {.9, .01, 1.2};
            case Nose::snub: return {1.05, -.05, .6};
            case Nose::hooked: return {1.05, .06, 1.7};
            case Nose::broad: return {1.35, .02, .8};
        }
        return {};
    }();
    // The birthmark changes the width by at most 13%, and `foot` stays between .39 and .56, so the
    // division by it in `put` is sound.
    const double wide = (face.man ? .2 : .155) * tip.wide * (1 + .13 * birthmark(0)), foot = .47 + tip.low + .03 * birthmark(1);
    // The tip moves farther than the face as the head turns, since the nose stands out.
    const double ahead = .16 * aside;
    // Facing straight ahead counts as turned to the right, since the light comes from the left.
    const double shaded = aside < 0 ? -1 : 1;  // the side of the nose's bridge that lies in the shade
    // Adds the tip's lead gradually: nothing at eye level or above, half of it halfway down, all
    // of it from `foot` on.
    const auto put = [&](double x, double y) { return at(x + ahead * std::clamp(y / foot, 0., 1.), y); };
    // The shade's strength is capped at a `bridge` of 1.2, or a hooked nose would get a dark
    // stripe; the highlight on the bridge below isn't capped.
    figure.smudge(blob({put(shaded * .2, -.3), put(shaded * .1, -.08), put(shaded * .09, .2), put(shaded * wide * 1.05, foot - .1), put(shaded * wide * .5, foot - .03),
                        put(shaded * .03, .1), put(shaded * .06, -.12)}), alpha(shade, .3 * std::min(1.2, tip.bridge)), .035 * u);
    figure.mark(dab(put(0, foot + .05), wide * 1.25 * u, .07 * u, alpha(shade, .4)));  // the nose's shadow
    figure.mark(dab(put(0, foot - .09), wide * u, .11 * u, alpha(mix(face.skin, face.blush, .55), .6)));
    for (const double side : {-1., 1.}) {
        figure.mark(drawn(curve({put(side * wide * .86, foot - .13), put(side * wide * 1.04, foot - .05), put(side * wide * .72, foot)}),
                          alpha(shade * .9, .45), .03 * u));
        figure.mark(oval(put(side * wide * .46, foot), wide * .27 * u, .026 * u, side * -.3), alpha(shade * .5, .5));
    }
    figure.mark(drawn(curve({put(-wide * .2, foot + .012), put(0, foot + .03), put(wide * .2, foot + .012)}), alpha(shade * .8, .35), .025 * u));
    figure.mark(dab(put(-.03, foot - .12), .075 * u, .06 * u, {0xffffff, .85}));
    figure.mark(dab(put(-.025, .04), .045 * u, .24 * u, {0xffffff, .4 * tip.bridge}));
}

void Features::brow(Figure& figure, double side) const {
    const bool scowls = face.mood == Mood::scowling;
    // Scowling replaces both `brows` and `frown`. It lowers the brow from -.48, the usual height,
    // to -.3.
    const double high = -.43 - (scowls ? -.13 : .05 * face.brows) - .02 * birthmark(8), stern = scowls ? .14 : face.frown * .1,
                 thick = (face.man ? .072 : .045) * (1 + .2 * birthmark(9)), arch = face.man ? .07 : .1;
    const auto edge = [&](double x, double y, bool sharp = false) { return LinePoint(at(side * x, high + y), sharp); };
    // `y` grows downwards, so a positive `stern` pulls the inner end down and the tip up. With
    // `frown` -1 the inner end rises by .1 and the tip sinks by .05, which looks touched.
    const double inner = stern - .01, middle = stern * .4 - arch * .8, tip = .05 - stern * .5 - face.slant;
    figure.smudge(blob({edge(.18, inner - thick * .4), edge(.36, middle - thick), edge(.6, -arch - thick), edge(.86, tip, true),
                        edge(.6, thick - arch), edge(.36, middle + thick), edge(.2, inner + thick * .7)}), alpha(ink, .95), .006 * u);
}

void Features::eye(Figure& figure, double side) const {
    struct Cut {
        double wide, high, droop;
    };
    const Cut cut = [&]() -> Cut {
        switch (face.eyes) {
            case EyeCut::usual: return {1, 1, 0};
            case EyeCut::almond: return {1.06, .92, -.03};
            case EyeCut::round: return {.98, 1.1, 0};
            case EyeCut::narrow: return {1.05, .76, -.04};
            case EyeCut::drooping: return {1, .9, .06};
        }
        return {};
    }();
    // `far` is above 0 just for the eye that turns away, which loses up to 35% of its width. The
    // root tempers `eyeSize`: a value of 4 doubles width and height.
    const double far = std::max(0., side * aside), size = std::sqrt(face.eyeSize) * (face.man ? .92 : 1.04), lift = face.slant - cut.droop + .025 * birthmark(12),
                 across = .275 * size * cut.wide * (1 - .35 * far) * u, high = .185 * size * cut.high * (1 + .08 * birthmark(10)) * u;
    const Point eye = at(side * (.44 + .015 * birthmark(11)), .02);
    brow(figure, side);
    // Coordinates of the lids: `along` runs from -1 at the nose to 1 at the outer corner on either
    // side, and `y` counts in half heights. The lift is 0 at the inner corner and grows outwards,
    // so a slant turns the eye about that corner.
    const auto lid = [&](double along, double y) { return eye + Point{side * along * across, y * high - lift * .35 * (along + 1) * u}; };
    // A shut eye is its lashes and a faint line beneath; returning here leaves out the eyeball and
    // the crease above.
    if (shut(side)) {
        figure.mark(strand({lid(-1, .3), lid(-.5, -.25), lid(.3, -.3), lid(1.05, .35)}, .045 * u, .075 * u), ink);
        figure.mark(drawn(curve({lid(-.7, 1), lid(0, .8), lid(.7, 1)}), alpha(shade, .5), .03 * u));
        return;
    }
    const Line upper{lid(-1, .4), lid(-.6, -.58), lid(.05, -1), lid(.62, -.66), lid(1, .1)};
    const Line lower{lid(1, .1), lid(.55, .58), lid(-.1, .72), lid(-.65, .62)};
    // `lower[0]` is the same point as `upper[4]` and is left out, because it would double the
    // corner.
    const Shape ball = blob({{upper[0], corner}, upper[1], upper[2], upper[3], {upper[4], corner}, lower[1], lower[2], lower[3]});
    // The last term is the lift of the lids at `along` 0, so the iris follows a slanted eye. For a
    // woman with usual eyes its top lies .207 above the eye's middle and the lid's peak about
    // .192, hence the lid cuts it off.
    const Point iris = eye + Point{(face.gaze.x * .3 - aside * .06) * across, (-.2 + face.gaze.y * .2) * high - lift * .35 * u};
    // Depends on neither the cut nor the turn, so the iris stays a circle of the same size in a
    // narrow or turned eye.
    const double radius = .162 * size * u;
    const auto round = [&](Point middle, double share) { return disc(iris + middle * radius, radius * share); };
    // The upper lid covers the top of the iris, and throws its shadow on the eyeball.
    figure.mark(painted(ball, down(eye.y - high, eye.y + high, {{0, 0xd0c8d8}, {.4, 0xffffff}, {1, 0xf8f2f4}}), all({
        painted(round({0, 0}, 1), face.iris * .42),
        painted(round({0, .06}, .82), down(iris.y - radius, iris.y + radius, 
                                           {{0, face.iris * .45}, {.5, face.iris * .95}, {1, mix(face.iris * 1.4, white, .1)}})),
        painted(round({0, 0}, .46), 0x140810),
        drawn(moved(curve(upper), {0, .03 * u}), {0x301020, .3}, .07 * u),
        painted(round({-.34, -.28}, .3), white), painted(round({.36, .4}, .13), {0xffffff, .8})})));
    figure.mark(drawn(curve(lower), alpha(shade * .8, .55), .025 * u));
    // Lashes grow thicker outwards; a woman's end in a tip.
    const double thick = face.man ? .08 : .105;
    // With `wing` 1 the tip ends at 1.26 along and .3 above the middle; a man's lashes stop at the
    // corner.
    const Point end = face.man ? Point(upper[4]) : lid(1.12 + .14 * face.wing, -.3 * face.wing);
    figure.mark(strand({upper[0], upper[1], upper[2], upper[3], end}, thick * .5 * u, thick * u), ink);
    figure.mark(drawn(curve({lid(-.8, -.7), lid(-.05, -1.62), lid(.98, -.6)}), alpha(shade * .75, .6), .03 * u));
}

// A closed mouth is two lips and the line between them. Teeth are one soft shape.
void Features::mouth(Figure& figure) const {
    const bool laughs = face.mood == Mood::laughing || face.mood == Mood::shouting, stern = face.mood == Mood::scowling;
    // One number drives the whole mouth. A scowl fixes it at -.5, laughing and shouting at 1, and
    // a sly face smiles at least .75, whatever `smile` says.
    const double joy = stern ? -.5 : laughs ? 1 : std::clamp(face.smile, face.mood == Mood::sly ? .75 : 0., 1.);
    // The mouth stays closed up to a `joy` of .5, which is the default smile, and is fully open
    // from .74.
    const double open = smooth(.5, .74, joy), half = ((laughs ? .39 : .35) + .08 * joy + .025 * birthmark(14)) * face.mouth;
    // Lips get 26% thinner as the mouth opens, since a smile stretches them.
    const double full = (face.man ? .85 : 1.15) * (1 + .15 * birthmark(15)) * (1 - .26 * open);
    const double gap = open * (face.mood == Mood::shouting ? .4 : laughs ? .37 : .08 + .2 * joy + .025 * birthmark(13));
    const double rise = stern ? -.05 : .045 + .035 * joy;  // how far the corners of the mouth rise
    const auto place = [&](double x, double y) {
        // The rise goes with the square of `x`, so it lifts both corners and leaves the middle;
        // `wry` is linear and lifts the right corner as much as it lowers the left.
        return at(.02 + .1 * aside + x * half, .75 + .02 * birthmark(4) - .05 * gap + y - rise * x * x - .03 * face.wry * x);
    };
    const Colour lip = face.man ? mix(face.skin * .84, face.lips, .45) : face.lips;
    const Line seam{place(-1, 0), place(-.5, .012), place(0, .022), place(.5, .012), place(1, 0)};
    // Lower lip, opening and teeth are the same shape at different depths. They share the seam as
    // their upper edge, so they fit together at any expression.
    const auto below = [&](double deep) {  // the part of the open mouth below the upper lip
        return blob({{seam[0], corner}, seam[1], seam[2], seam[3], {seam[4], corner}, place(.68, deep * .72), place(.3, deep + .01),
                     place(-.3, deep + .01), place(-.68, deep * .72)});
    };
    const auto from = [&](double top, double bottom, Tones tones) { return down(place(0, top).y, place(0, bottom).y, std::move(tones)); };
    for (const double side : {-1., 1.}) figure.mark(dab(place(side * 1.14, -.01), .07 * u, .09 * u, alpha(shade, .4 * std::abs(joy))));
    // The lower lip is painted from the seam down, and the opening then covers all but its lowest
    // strip. The upper lip comes after both and hides where they start.
    figure.mark(painted(below(gap + .105 * full), from(gap, gap + .11, {{0, lip * .88}, {.5, mix(lip, white, .14)}, {1, lip * .85}}),
                        dab(place(-.14, gap + .055), .13 * u, .03 * u, {0xffffff, face.man ? .2 : .55})));
    if (open > 0)
        figure.mark(painted(below(gap), from(0, gap, {0x781022, 0xa01830}),
                            all({painted(oval(place(0, gap * 1.05), half * .62 * u, gap * .36 * u), 0xf87080),
                                 painted(below(std::min(gap * .52, .125)), from(0, .1, {0xf0e6de, 0xfffcf6}))})));
    figure.mark(blob({{seam[0], corner}, place(-.5, -.045 * full), place(-.16, -.075 * full), place(0, -.055 * full), place(.16, -.075 * full),
                      place(.5, -.045 * full), {seam[4], corner}, seam[3], seam[2], seam[1]}), lip * .8);
    if (open == 0) figure.mark(drawn(curve(seam), mix(lip * .45, ink, .3), .035 * u));
}

}  // namespace

Shape headShape(const Face& face) { return Features(face).head(); }

Point onHead(const Face& face, double x, double y) {
    const double aside = std::sin(face.turn), depth = std::sqrt(std::max(0., 1.25 - x * x - y * y / 2.4));
    // The side that turns away gets narrower.
    return face.centre + Point{x + aside * depth * (x * aside > 0 ? .4 : 1), y} * face.size;
}

// Keeps the current matrix and sets one that turns about a point .35 half widths below the centre.
// Cairo applies the last step first: pivot to the origin, turn, and back. The destructor restores
// the kept matrix, so nested objects must end in reverse order.
Leaning::Leaning(Figure& figure, const Face& face, double angle) : canvas(figure.canvas) {
    cairo_get_matrix(canvas, &upright);
    cairo_matrix_t leaning = upright;
    const Point pivot = face.centre + Point{0, .35 * face.size};
    cairo_matrix_translate(&leaning, pivot.x, pivot.y);
    cairo_matrix_rotate(&leaning, angle);
    cairo_matrix_translate(&leaning, -pivot.x, -pivot.y);
    canvas.useUnits(leaning);
}

void face(Figure& figure, const Face& face) {
    // The skull must come first, because it covers the whole head; each eye brings its own brow.
    const Features features(face);
    features.skull(figure);
    features.nose(figure);
    for (const double side : {-1., 1.}) features.eye(figure, side);
    features.mouth(figure);
}

void neck(Figure& figure, const Face& face, double shoulderY, double width) {
    // The neck starts at .9, above the chin at about 1.29, so draw it before the face, which then
    // hides its upper edge. It stays half a width to each side for 70% of the way and then flares
    // to .9 at the shoulders. Its darkest tone is at the top, in the shade of the chin.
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
