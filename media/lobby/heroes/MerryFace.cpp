/*
 * Paints a stylised face, with large eyes, a small nose and a broad mouth, from the settings in a
 * Face. merryFace builds one short-lived Merry, which works out the shared tones and the sideways
 * turn once, and then calls its drawing methods. The skull has to come first, since it fills the
 * whole face and the features are laid on it.
 */
#include "media/lobby/heroes/MerryFace.h"

#include "media/lobby/heroes/Beast.h"

namespace art {

namespace {

// Everything in half widths of the face, as `onHead` takes it.
class Merry {
public:
    explicit Merry(const Face& face)
        : face(face), u(face.size), aside(std::sin(face.turn)), shade(mix(face.skin * .62, 0x9c2c20, .35)), bright(mix(face.skin, 0xfff0e4, .5)),
          ink(mix(face.lashes, 0x1a0a0c, .4)) {}

    void skull(Figure& p) const {
        Clay(p).mass(headShape(face), .5).finish(matter::skin, [&](cairo_t* c) {
            filled(along(at(-.9, -.9), at(.95, 1.1), {{0, bright}, {.5, mix(face.skin, bright, .45)}, {1, mix(face.skin, shade, .3)}}))(c);
            dab(face.centre - Point{0, 1.15 * u}, 1.3 * u, .44 * u, alpha(mix(face.skin, shade, .7), .5))(c);  // beneath the hair
            for (const double side : {-1., 1.}) {
                dab(at(side * .64, .42), .36 * u, .27 * u, alpha(face.blush, face.man ? .45 : .6))(c);
                dab(at(side * .6, .24), .2 * u, .1 * u, alpha(bright, .6))(c);
            }
            dab(at(.12, .3), .2 * u, .22 * u, alpha(shade, .2))(c);
        });
    }

    void nose(Figure& p) const {
        const double wide = face.man ? 1.35 : 1;
        p.smudge(oval(at(.02, .35), .13 * wide * u, .1 * wide * u), mix(face.skin, face.blush, .3), .03 * u);
        p.mark(dab(at(-.03, .31), .08 * wide * u, .055 * wide * u, {0xffffff, .85}));
        p.mark(drawn(curve({at(-.1 * wide, .41), at(.02, .47), at(.13 * wide, .41)}), alpha(shade * .8, .75), .035 * u));
    }

    void eye(Figure& p, double side) const {
        // Narrows only the eye on the side the face turns to; for the other, `far` is 0. A turn of
        // .25 has a sine of .247, so the far eye keeps 1 - .5 * .247 = 88 percent of its width.
        const double far = std::max(0., side * aside), size = face.eyeSize * (face.man ? .8 : .82), across = .25 * size * (1 - .5 * far) * u,
                     high = .285 * size * u;
        const Point eye = at(side * .43, -.03);
        // A sly face winks with its far eye, so one seen straight on keeps both eyes open.
        const bool winks = face.mood == Mood::sly && far > 0;
        const double lifted = face.mood == Mood::shouting ? .1 : winks ? -.06 : .03;
        p.smudge(leaf(eye + Point{-side * across * .9, -high - (.12 + lifted) * u}, eye + Point{side * across * 1.5, -high - (.07 + lifted) * u},
                      (face.man ? .1 : .062) * u, side * -.14 * u), alpha(ink, .95), .012 * u);
        // The brow is already drawn; a shut eye adds just one arc and skips lid, iris and lashes.
        // `closed` counts only from 1 upwards: at .9 the eye is still drawn fully open.
        if (winks || face.closed >= 1) {
            p.mark(drawn(curve({eye + Point{-across * 1.1, high * .3}, eye + Point{0, -high * .32}, eye + Point{across * 1.1, high * .3}}), ink, .085 * u));
            return;
        }
        if (!face.man) p.mark(dab(eye - Point{0, high * .75}, across * 1.7, high * .75, alpha(face.lidColour, .32)));
        // The turn moves the iris back the other way, so a face with no gaze of its own keeps
        // looking towards the viewer.
        const Point iris = eye + Point{(face.gaze.x * .3 - aside * .16) * across, (face.gaze.y * .3 + .06) * high};
        const double round = .232 * size * u;
        // The contact setting belongs to the figure and is shared with whatever is drawn later. It
        // is lowered for the eyeball alone and must be put back, so no return may slip in between.
        const auto contact = p.contact;
        p.contact.strength = .12;  // no rings around the eyes
        p.add({.depth = .3, .ambient = .97, .diffuse = .15, .gloss = 0, .rim = 0, .shade = 0}, oval(eye, across, high), down(eye.y - high, eye.y + high * .4,
                {0xdcd4ea, 0xffffff}), all({
            painted(oval(iris, round * .94, round * 1.06), around(iris + Point{0, round * .5}, round * 1.5, {{0, mix(face.iris, white, .55)}, {.5, face.iris},
                                                                                                             {1, face.iris * .3}})),
            painted(disc(iris, round * .62), 0x0c0612), painted(disc(iris + Point{-.36, -.4} * round, round * .32), white),
            painted(disc(iris + Point{.36, .42} * round, round * .15), {0xffffff, .9})}));
        p.contact = contact;
        const Point inner = eye + Point{-side * across * 1.02, -high * .1}, outer = eye + Point{side * across * 1.08, -high * .24};
        p.mark(drawn(curve({inner, eye + Point{-side * across * .6, -high * .82}, eye + Point{side * across * .2, -high * 1.03}, outer}), ink,
                     (face.man ? .06 : .085) * u));
        if (!face.man)
            for (const auto& [x, y] : {std::pair{.17, -.05}, {.15, -.16}})
                p.mark(leaf(outer - Point{side * .05, 0} * u, outer + Point{side * x, y} * (u * face.wing), .035 * u, side * -.03 * u), ink);
    }

    void mouth(Figure& p) const {
        // Those three moods open the mouth whatever the smile; in other moods it takes a smile
        // above .6.
        const bool laughs = face.mood == Mood::laughing, calls = face.mood == Mood::shouting,
                open = laughs || calls || face.mood == Mood::sly || face.smile > .6;
        const double half = (laughs ? .46 : calls ? .34 : .37) * face.mouth, corners = calls ? .7 : .64,
                wry = .06 * face.wry - (face.mood == Mood::sly ? .05 : 0);
        const double deep = laughs ? .46 : calls ? .44 : .24;
        // Here x counts in half widths of the mouth and y from the height of its corners. `wry`
        // tilts the line: a sly face with no `wry` of its own gets -.05, which lifts the corner at
        // -1 by .05 and lowers the other as much.
        const auto place = [&](double x, double y) { return at(x * half, corners + y - x * wry); };
        const Line lip{place(-1, 0), place(-.5, .09), place(0, .115), place(.5, .09), place(1, 0)},
            below{place(-1, 0), place(-.74, .09 + deep * .6), place(0, .11 + deep), place(.74, .09 + deep * .6), place(1, 0)};
        const Colour lips = face.man ? mix(face.skin, face.lips, .45) : face.lips;
        if (!open) {
            p.mark(drawn(curve(lip), lips, .1 * u));
            p.mark(drawn(curve(lip), lips * .45, .035 * u));
            return;
        }
        // Goes along the upper lip and back along the lower one. Both lines share their end
        // points, so below[0] and below[4] are left out; otherwise each corner would appear twice.
        const Shape gape = blob({{lip[0], corner}, lip[1], lip[2], lip[3], {lip[4], corner}, below[3], below[2], below[1]});
        // The middle of the tongue lies .05 below the lowest point of the opening, so only its
        // upper part shows. The teeth are a thick stroke along the upper lip, cut off by the same
        // outline.
        p.mark(painted(gape, 0x5a0c1c, all({painted(oval(place(0, .16 + deep), half * .62 * u, deep * .46 * u), 0xf0607a),
                                            drawn(moved(curve(lip), {0, .035 * u}), 0xfffdf8, .22 * u)})));
        // The upper lip comes second, so it lies on top where the two meet at the corners.
        for (const Line& edge : {below, lip}) p.mark(drawn(curve(edge), lips, (face.man ? .035 : .06) * u));
    }

private:
    Point at(double x, double y) const { return onHead(face, x, y); }

    // Held by reference, so the Face must outlive this object; merryFace keeps to that by using it
    // within one call.
    const Face& face;
    const double u, aside;
    const Colour shade, bright, ink;
};

}  // namespace

void merryFace(Figure& p, const Face& face) {
    const Merry merry(face);
    merry.skull(p);
    for (const double side : {-1., 1.}) merry.eye(p, side);
    merry.nose(p);
    merry.mouth(p);
}

}  // namespace art
